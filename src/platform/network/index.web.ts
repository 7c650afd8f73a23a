export const isConnected = async () => navigator.onLine

export function onReconnection(callBack: () => void) {
  addEventListener('online', callBack)
  return () => removeEventListener('online', callBack)
}
