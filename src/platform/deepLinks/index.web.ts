import { onBrowserEvent } from '../browserEvent'
import { plainLinks } from './plainLinks'

/** /?link=ostiva://mycare opens the app with a link; the window's event "link" brings one later. */
export const deepLinks = plainLinks({
  getOpeningLink: async () => new URLSearchParams(location.search).get('link'),
  onLink: (listener) => onBrowserEvent('link', (link) => listener(String(link))),
})
