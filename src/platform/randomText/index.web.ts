export const randomText = () => crypto.randomUUID()
