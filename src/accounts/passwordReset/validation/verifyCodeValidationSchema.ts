import { object, string } from 'yup'

export const verifyCodeValidationSchema = object({
  resetCode: string()
    .required('app.login.verifyCode.errors.code.required')
    .length(4, 'app.login.verifyCode.errors.code.length')
    .matches(/^[0-9]*$/, 'app.login.verifyCode.errors.code.digits'),
})
