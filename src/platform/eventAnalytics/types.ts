type Properties = Record<string, unknown>

/** The event-analytics service. Nothing here fails for its caller. */
export type EventAnalytics = {
  trackWithProperties: (eventName: string, properties: Properties) => void
  /** The next event of that name carries the time since. */
  timeEvent: (eventName: string) => void
  identify: (userId: string) => void
  /** Sets properties of the identified user. */
  set: (properties: Properties) => void
  /** Takes a phone's push token off the identified user: the form of iOS, and that of Android. */
  removePushDeviceToken: (pushToken: string) => void
  clearPushRegistrationId: (pushToken: string) => void
  /** Forgets the user and goes on as somebody unknown. */
  reset: () => void
}
