import NetInfo from '@react-native-community/netinfo'

/** Whether the phone has a network connection; unknown counts as connected. */
export const isConnected = async () => (await NetInfo.fetch()).isConnected !== false
