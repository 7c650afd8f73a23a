import type { LayoutAnimationConfig } from 'react-native'

const opacity = (type: 'easeInEaseOut' | 'easeOut' | 'linear') =>
  ({ type, property: 'opacity' }) as const

const fade = (duration: number): LayoutAnimationConfig => ({
  duration,
  create: opacity('easeInEaseOut'),
  update: opacity('easeInEaseOut'),
  delete: opacity('easeInEaseOut'),
})

function spring(property: 'scaleXY' | 'scaleY'): LayoutAnimationConfig {
  const bounce = { type: 'spring', springDamping: 0.7 } as const
  return {
    duration: 500,
    create: { ...bounce, property },
    update: bounce,
    delete: { ...bounce, property, initialVelocity: 0.1 },
  }
}

/** How rows and panels come, move and go. */
export const layoutAnimations = {
  CustomOpacityLayout: fade(500),
  QuickOpacityLayout: fade(300),
  CustomSpringLayout: spring('scaleXY'),
  CustomSpringLayoutY: spring('scaleY'),
  ScheduleAnimation: { duration: 250, create: opacity('easeOut'), update: opacity('easeOut') },
  BiometricsButtonAnimation: fade(300),
  BreathingModalAnimation: {
    duration: 300,
    create: { type: 'easeOut', property: 'scaleXY' },
    update: opacity('easeOut'),
    delete: { type: 'easeOut', property: 'scaleXY' },
  },
  CompleteProfileAnimation: { duration: 500, delete: opacity('easeOut') },
  VerticalExpandAnimation: {
    duration: 200,
    create: { ...opacity('linear'), delay: 100 },
    update: { type: 'linear' },
    delete: { ...opacity('linear'), duration: 100 },
  },
} satisfies Record<string, LayoutAnimationConfig>
