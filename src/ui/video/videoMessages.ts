export const videoEvents = ['play', 'pause', 'ended', 'error', 'dimensions'] as const

export type VideoMessage = { eventType: (typeof videoEvents)[number]; data?: unknown }

/** Reads what the page of a video says; anything else that a page may say is nothing. */
export function readVideoMessage(text: string): VideoMessage | undefined {
  try {
    const message = JSON.parse(text)
    return videoEvents.includes(message?.eventType) ? message : undefined
  } catch {
    return undefined
  }
}

/** The shape of a video, once its page has told a sound size. */
export function getAspectRatio(size: unknown) {
  const { width, height } = (size ?? {}) as { width?: unknown; height?: unknown }
  const isSound = typeof width === 'number' && typeof height === 'number' && width > 0 && height > 0
  return isSound ? width / height : undefined
}
