export const tick = () => undefined
