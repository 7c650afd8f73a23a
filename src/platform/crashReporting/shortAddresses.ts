const ADDRESS = /\b([a-z][a-z\d+.-]*:\/\/|(?=www\.))(?:[^\s/?#'"]*@)?([^\s/?#'"]*)[^\s'"]*/gi
const CONTACT = /\b(mailto|tel|sms):[^\s'"]+/gi

/**
 * Leaves each address in a text its scheme and host. The rest can tell what its reader is ill with,
 * or hold a code.
 */
export const withShortAddresses = (text: string) =>
  text.replace(ADDRESS, '$1$2').replace(CONTACT, '$1:')
