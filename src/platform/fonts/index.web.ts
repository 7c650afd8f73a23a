import { faces } from './faces'

const faceRule = ([name, file]: [string, unknown]) =>
  `@font-face{font-family:"${name}";src:url("${file}");font-display:swap}`

/** The browser fetches a face when a text first needs it, and draws the text meanwhile. */
export async function loadFonts() {
  const style = document.createElement('style')
  style.textContent = Object.entries(faces).map(faceRule).join('')
  document.head.append(style)
}
