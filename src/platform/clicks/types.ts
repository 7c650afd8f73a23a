/** Lets no click do anything whose press began in a guarded place, or which a guarded key has made. */
export type GuardClicks = (
  isGuarded: (x: number, y: number) => boolean,
  areKeysGuarded: () => boolean,
) => void
