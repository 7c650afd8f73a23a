// Runs first, to note the zone in which the engine is going to reckon dates.
import '@/platform/phoneZone'

import { LogBox } from 'react-native'
import { enableFreeze } from 'react-native-screens'

import { isDevelopment } from '@/core/config/environment'

const silent = () => {}

LogBox.ignoreAllLogs()
// What the app writes to the console of a release is for nobody to read.
if (!isDevelopment) Object.assign(console, { log: silent, warn: silent, error: silent })
// Screens out of view are not drawn again until they are shown.
enableFreeze()
