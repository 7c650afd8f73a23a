import { isNewerVersion } from './isNewerVersion'

test.each([
  ['3.10.0', '3.9.9', true],
  ['3.9.9', '3.10.0', false],
  ['10.0.0', '9.9.9', true],
  ['3.10', '3.10.0', false],
  ['3.10.0.1', '3.10', true],
  ['3.10.0', '3.10.0', false],
  ['4.0.0-beta', '3.10.0', false],
  ['3.10.0', '3.9-beta', false],
  ['3.10.0', '', false],
  [null, '3.10.0', false],
])('%s is newer than %s: %s', (version, than, expected) => {
  expect(isNewerVersion(version, than)).toBe(expected)
})
