import { writeToSupport } from '.'
import { Linking } from 'react-native'

test('a phone without a mail app is no mistake of the app', async () => {
  const open = jest.spyOn(Linking, 'openURL').mockRejectedValue(new Error('No activity found'))
  await expect(writeToSupport('Verify mobile')).resolves.toBeUndefined()
  expect(open).toHaveBeenCalledWith(expect.stringMatching(/^mailto:.*\?subject=Verify%20mobile$/))
})
