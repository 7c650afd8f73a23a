import { findChromium } from '@e2e/support/findChromium'

console.log(`The journeys run in ${findChromium()}`)
