import { yupResolver } from '@hookform/resolvers/yup'

import { signUpValidationSchema } from './signUpValidationSchema'

const valid = {
  firstName: 'Ann',
  lastName: 'Lee',
  userEmail: 'Ann@Example.org',
  password: 'Secret-1!',
  confirmPassword: 'Secret-1!',
  privacyPolicy: true,
  eula: true,
  emailSubscription: false,
}

/** The message that a form shows under each field. */
async function messagesFor(change: Partial<typeof valid>) {
  const resolve = yupResolver(signUpValidationSchema)
  const options = { fields: {}, shouldUseNativeValidation: false }
  const { errors } = await resolve({ ...valid, ...change }, undefined, options)
  return Object.fromEntries(Object.entries(errors).map(([field, { message }]) => [field, message]))
}

const password = (text: string) => ({ password: text, confirmPassword: text })
const missing = (name: string) => ({ password: `app.general.errors.password.${name}` })
const required = 'app.general.errors.required'

test.each([
  ['complete', {}, {}],
  ['an empty password', password(''), { ...missing('required'), confirmPassword: required }],
  ['a short password without digits', password('Secre-!'), missing('minLength')],
  ['six letters and an emoji', password('Secr1!😀'), {}],
  ['only accented small letters', password('ÉCLAT-éàü-1!'), missing('lowerCase')],
  ['no capital', password('secret-1!'), missing('upperCase')],
  ['neither digit nor special character', password('Secretive'), missing('number')],
  ['a hyphen as the only special character', password('Secret-12'), missing('specialSymbol')],
  ['a tab in the password', password('Secret\t1!'), missing('whitespace')],
  ['no repetition', { confirmPassword: '' }, { confirmPassword: required }],
  [
    'another repetition',
    { confirmPassword: 'Secret-1?' },
    { confirmPassword: 'app.login.signUp.fields.password.confirmError' },
  ],
  [
    'a name of blanks',
    { firstName: '  ' },
    { firstName: 'app.login.signUp.errors.firstNameRequired' },
  ],
  ['half an address', { userEmail: 'ann@' }, { userEmail: 'app.login.signUp.errors.invalidEmail' }],
  ['no address', { userEmail: '' }, { userEmail: 'app.login.signUp.errors.emailRequired' }],
  [
    'no consent',
    { privacyPolicy: false, eula: false },
    { privacyPolicy: required, eula: required },
  ],
])('%s', async (_, change, messages) => {
  expect(await messagesFor(change)).toEqual(messages)
})
