import NetInfo from '@react-native-community/netinfo'
import type { NetInfoState } from '@react-native-community/netinfo'

/** Unknown counts as connected. */
const hasConnection = (state: NetInfoState) => state.isConnected !== false

/** Whether the phone has a network connection. */
export const isConnected = async () => hasConnection(await NetInfo.fetch())

/** Calls back each time that the connection returns. Ends with the function that it gives. */
export function onReconnection(callBack: () => void) {
  let wasConnected = true
  return NetInfo.addEventListener((state) => {
    const isBack = !wasConnected && hasConnection(state)
    wasConnected = hasConnection(state)
    if (isBack) callBack()
  })
}
