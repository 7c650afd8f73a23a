import type { SharedText } from './types'

/** A browser without a share sheet keeps the text on the clipboard. */
export async function shareText({ title, message }: SharedText): Promise<{ action: string }> {
  if ('share' in navigator) await navigator.share({ title, text: message })
  else await (navigator as Navigator).clipboard.writeText(message)
  return { action: 'sharedAction' }
}
