import { Alert } from 'react-native'

import type { AskInSystemDialog } from './types'

export const askInSystemDialog: AskInSystemDialog = ({ title, message, confirm, cancel }) =>
  new Promise((resolve) =>
    Alert.alert(title, message, [
      { text: cancel, style: 'cancel', onPress: () => resolve(false) },
      { text: confirm, onPress: () => resolve(true) },
    ]),
  )
