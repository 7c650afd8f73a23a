import { openLink } from '.'
import { Linking } from 'react-native'

import { deepLinks } from '../deepLinks'

test('a link of the app in a text opens in the app, and is not handed to the phone', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true)
  const onOpenStart = jest.fn()
  deepLinks.subscribe({ onOpenStart, onOpenComplete() {} })
  await openLink('Ostiva://mycare')
  await openLink('https://example.org/')
  expect(onOpenStart.mock.calls).toEqual([['Ostiva://mycare']])
  expect(openURL.mock.calls).toEqual([['https://example.org/']])
})
