import { Linking } from 'react-native'

import { deepLinks } from '../deepLinks'
import { isSafeLink } from './isSafeLink'
import { isAppLink } from './schemes'

/** Opens a link, outside the app unless it is the app's own; fails when nothing can, or should. */
export async function openLink(url: string) {
  if (!isSafeLink(url)) throw new Error('This kind of link is not opened')
  if (isAppLink(url)) return deepLinks.openInApp(url)
  await Linking.openURL(url)
}
