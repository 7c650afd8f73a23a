import { appSchemes, schemeOf } from './schemes'

const schemes = ['http', 'https', 'mailto', 'tel', 'sms', ...appSchemes]

/** Other schemes can run scripts, read files or start parts of other apps. */
export const isSafeLink = (url: string) => schemes.includes(schemeOf(url))
