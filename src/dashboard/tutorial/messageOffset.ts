import { rem } from '@/ui/theme/units'

export const tutorialMessageWidth = rem(300)
export const tutorialMessageMargin = rem(10)

/** How far the message moves from above its element: to the window's edge on that element's side. */
export function getTutorialMessageOffset(center: number, windowWidth: number) {
  const reach = tutorialMessageWidth / 2 + tutorialMessageMargin
  // A measured centre is off by a fraction of a point.
  const fromMiddle = Math.round(center - windowWidth / 2)
  if (fromMiddle === 0) return 0
  return fromMiddle > 0 ? windowWidth - reach - center : reach - center
}
