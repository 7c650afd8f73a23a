/** Lets no click do anything whose press began where the function says yes. */
export type GuardClicks = (isGuarded: (x: number, y: number) => boolean) => void
