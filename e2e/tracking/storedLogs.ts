import type { LogData, LogEntry } from '@/tracking/log/types'
import { patients } from '@backend/accounts/patients'
import type { Favourites } from '@backend/tracking/favouriteRoutes'
import type { Control } from '@e2e/support/Control'

/** The identifier of its type, the time on the patient's clock ("2026-06-17T09:15"), its values. */
export type Seed = [type: string, time: string, data: LogData]

const { email } = patients.empty

/** Gives logs to the patient who has nothing yet. */
export const seedLogs = (control: Control, ...seeds: Seed[]) =>
  control.send(
    'POST',
    `logs/${email}`,
    seeds.map(([logTypeIdentifier, time, data]) => ({
      logTypeIdentifier,
      data,
      date: `${time}:00.000Z`,
    })),
  )

/** That patient's logs as the backend has them, the latest first. */
export const readLogs = (control: Control): Promise<LogEntry[]> =>
  control.send('GET', `logs/${email}`)

/** Changes that patient's favourites, and tells what they are then. */
export const changeFavourites = (
  control: Control,
  change: Partial<Favourites> = {},
): Promise<Favourites> => control.send('PATCH', `favourites/${email}`, change)
