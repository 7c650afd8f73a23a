import { createContext } from 'react'
import type { RefCallback } from 'react'
import type { HostInstance } from 'react-native'

/** Tells what lies around a text of each heading in it: a modal takes its name from the first. */
export const MeetHeading = createContext<RefCallback<HostInstance> | undefined>(undefined)
