import { Share } from 'react-native'

import type { SharedText } from './types'

/** Opens the phone's share sheet; tells what the user did with it. */
export const shareText = ({ title, subject, message }: SharedText): Promise<{ action: string }> =>
  Share.share({ title, message }, { dialogTitle: title, subject })
