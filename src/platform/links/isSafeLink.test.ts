import { isSafeLink } from './isSafeLink'

test.each([
  ['https://example.org/a?b=c:d', true],
  ['HTTP://example.org', true],
  ['mailto:care@example.org', true],
  ['tel:+441234', true],
  ['ostiva://mycare', true],
  ['javascript:alert(1)', false],
  ['java\nscript:alert(1)', false],
  ['file:///data/store.db', false],
  ['intent://scan#Intent;end', false],
  ['data:text/html,https://example.org', false],
  ['example.org', false],
  ['/privacy', false],
])('%j opens: %s', (url, opens) => {
  expect(isSafeLink(url)).toBe(opens)
})
