import { createContext } from 'react'
import type { RefCallback } from 'react'
import type { HostInstance } from 'react-native'

/** Reports each heading to the component around it: a modal takes its name from the first. */
export const MeetHeading = createContext<RefCallback<HostInstance> | undefined>(undefined)
