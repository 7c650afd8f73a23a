import { faces } from './faces'

const flags: string = require('country-flag-emoji-polyfill/dist/TwemojiCountryFlags.woff2')

const faceRule = ([name, file]: [string, unknown]) =>
  `@font-face{font-family:"${name}";src:url("${file}");font-display:swap}`

// Phones draw the flags of countries; many browsers show two letters in their place.
const flagRule = (name: string) =>
  `@font-face{font-family:"${name}";src:url("${flags}");unicode-range:U+1F1E6-1F1FF}`

/** The browser fetches a face when a text first needs it, and draws the text meanwhile. */
export async function loadFonts() {
  const style = document.createElement('style')
  style.textContent = [
    ...Object.entries(faces).map(faceRule),
    ...Object.keys(faces).map(flagRule),
  ].join('')
  document.head.append(style)
}
