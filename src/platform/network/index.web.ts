export const isConnected = async () => navigator.onLine
