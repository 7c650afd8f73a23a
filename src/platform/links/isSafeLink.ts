// The last ones are the app's own, with those of its earlier releases.
const schemes = ['http', 'https', 'mailto', 'tel', 'sms', 'ostiva', 'torvanel', 'dorrowbank']

/** Other schemes can run scripts, read files or start parts of other apps. */
export const isSafeLink = (url: string) =>
  schemes.includes(url.slice(0, url.indexOf(':')).toLowerCase())
