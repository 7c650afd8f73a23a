import { PermissionsAndroid, Platform } from 'react-native'
import GoogleFit, { BucketUnit, Scopes } from 'react-native-google-fit'

import { endOfDay, startOfDay } from '@/core/time/days'
import { buildSettings } from '../buildSettings'
import { EMPTY_DAY, googleFitErrors } from './types'
import type { HealthStore } from './types'

const ANDROID_10 = 29
const ESTIMATED_STEPS = 'com.google.android.gms:estimated_steps'

// Without scopes the library asks for write and location access.
const googleFitOptions = { scopes: [Scopes.FITNESS_ACTIVITY_READ, Scopes.FITNESS_BODY_READ] }

const isInstalled = () =>
  new Promise<boolean>((resolve, reject) =>
    GoogleFit.isAvailable((error, isThere) =>
      error ? reject(new Error(String(error))) : resolve(isThere),
    ),
  )

async function mayCountSteps() {
  const { ACTIVITY_RECOGNITION } = PermissionsAndroid.PERMISSIONS
  if (Number(Platform.Version) < ANDROID_10) return true
  if (await PermissionsAndroid.check(ACTIVITY_RECOGNITION)) return true
  return (await PermissionsAndroid.request(ACTIVITY_RECOGNITION)) === 'granted'
}

const REFUSAL = { success: false, message: googleFitErrors.AUTH_CANCELLED }

let wasRefused = false

async function authorise() {
  const answer = (await mayCountSteps()) ? await GoogleFit.authorize(googleFitOptions) : REFUSAL
  wasRefused = 'message' in answer && answer.message === REFUSAL.message
  if ('message' in answer) throw new Error(answer.message)
}

export const googleFit: HealthStore = {
  isHealthKitAvailable: isInstalled,
  initializeHealthKit: authorise,
  async resumeHealthKit() {
    // Leaving Google's dialog brings the app to the front, whose sync would open it again.
    if (wasRefused) throw new Error(REFUSAL.message)
    await authorise()
  },
  async getStepCount(day) {
    const sources = await GoogleFit.getDailyStepCountSamples({
      startDate: startOfDay(day).toISOString(),
      endDate: endOfDay(day).toISOString(),
      bucketUnit: BucketUnit.DAY,
      bucketInterval: 1,
    })
    const estimated = sources.find(({ source }) => source === ESTIMATED_STEPS)
    if (!estimated) throw new Error('Google Fit has no estimated steps')
    return estimated.steps.find(({ date }) => date === day)?.value ?? EMPTY_DAY
  },
  async openHealthKitApp() {
    if (await isInstalled()) GoogleFit.openFit()
  },
  disconnectHealthKit: async () => GoogleFit.disconnect(),
  storePage: buildSettings.GOOGLE_FIT_STORE_LINK,
}
