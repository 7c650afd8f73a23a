import { device } from '@/platform/device'
import { isNewerVersion } from './isNewerVersion'
import type { WithVersion } from './types'

export const getLatestVersion = ({ version }: WithVersion) => version.latest
export const getVersionReleaseNotes = ({ version }: WithVersion) => version.releaseNotes

/** Whether the backend no longer serves the installed version. */
export const getIsUpdateRequired = ({ version }: WithVersion) =>
  isNewerVersion(version.minimum, device.appVersion)

/** Whether there is a newer version that the user has not been told about. */
export const getIsUpdateToOffer = ({ version }: WithVersion) => {
  const { latest, latestVersionPrompt } = version
  const isNews = !latestVersionPrompt || isNewerVersion(latest, latestVersionPrompt)
  return isNews && isNewerVersion(latest, device.appVersion)
}
