/** The service that runs the surveys and knows the devices. Nothing here fails for its caller. */
export type ProductAnalytics = {
  identify: (userId: string) => void
  /** Forgets the user and goes on as somebody unknown. */
  reset: () => void
  capture: (eventName: string, properties?: Record<string, unknown>) => void
  /** Tells which screen stands; later events carry its name. */
  screen: (name: string) => void
}
