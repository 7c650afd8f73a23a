import { api } from './url'

test('a value of dots does not climb the path', () => {
  expect(() => api`api/v1/articles/${'..'}`).toThrow()
  expect(api`api/v1/articles/${'a..b'}`).toBe('https://api.test/api/v1/articles/a..b')
})
