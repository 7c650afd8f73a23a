import { findBundles } from '@e2e/support/bundles'
import { APP_BUILD } from './bench'
import { printFigure, printHeading } from './figures'

export function measureBundles() {
  printHeading('Bundles of the browser build')
  for (const { name, bytes } of findBundles(APP_BUILD)) printFigure(bytes / 1000, `kB  ${name}`)
}
