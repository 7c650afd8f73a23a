import { Linking } from 'react-native'

import { isSafeLink } from './isSafeLink'

/** Opens a link outside the app; fails when nothing can open it, or nothing should. */
export async function openLink(url: string) {
  if (!isSafeLink(url)) throw new Error('This kind of link is not opened')
  await Linking.openURL(url)
}
