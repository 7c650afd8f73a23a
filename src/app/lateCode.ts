// All that the first screens do without. A browser fetches it in a second script, and it must stay
// one: what two such scripts share, the bundler puts before the first screen.
export { modalsScheme } from './modalsScheme'
export { screensScheme } from './screensScheme'

export const getShowcase = () => require('../ui/showcase/Showcase').Showcase
