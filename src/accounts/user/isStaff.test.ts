function isStaffIn(build: object, email: string): boolean {
  const { buildSettings } = globalThis
  globalThis.buildSettings = { ...buildSettings!, ...build }
  let isStaff = false
  jest.isolateModules(() => {
    isStaff = require('./isStaff').isStaff(email)
  })
  globalThis.buildSettings = buildSettings
  return isStaff
}

test.each([
  ['ann@example.org', {}, false],
  ['ann@example.org', { STAFF_EMAIL_DOMAIN: '' }, false],
  ['ann@example.org', { SECOND_STAFF_EMAIL_DOMAIN: 'example.org' }, true],
  ['ann@example.org.uk', { STAFF_EMAIL_DOMAIN: 'example.org' }, false],
])('%s in a build with %j', (email, build, isStaff) => {
  expect(isStaffIn(build, email)).toBe(isStaff)
})
