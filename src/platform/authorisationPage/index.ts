import { openLink } from '../links'

/** Opens another service's page of consent, which comes back by a link into the app. */
export const openAuthorisationPage = (url: string) => openLink(url)
