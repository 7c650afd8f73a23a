import { readFileSync } from 'node:fs'
import { networkInterfaces } from 'node:os'
import { runInNewContext } from 'node:vm'

/** Where a phone on the same network, and any simulator, finds this machine. */
function ownAddress(platform: string) {
  const addresses = Object.values(networkInterfaces()).flat()
  const onNetwork = addresses.find((address) => address?.family === 'IPv4' && !address.internal)
  return onNetwork?.address ?? (platform === 'android' ? '10.0.2.2' : 'localhost')
}

/** The settings of the browser build, with the stand-in where a phone can reach it. */
export function phoneSettings(platform: string, port: number): Record<string, string | undefined> {
  const page = { location: { search: '' }, URLSearchParams, buildSettings: {} }
  runInNewContext(readFileSync('public/settings.js', 'utf8'), page)
  const standIn = `http://${ownAddress(platform)}:${port}/`
  return {
    ...page.buildSettings,
    API_HOST: standIn,
    API_HOST_LOCAL: standIn,
    FITBIT_AUTH_PAGE: `${standIn}services/fitbit/authorize`,
  }
}
