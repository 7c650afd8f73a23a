import type { Arbitrary } from 'fast-check'

import type { Patient } from '../patient'

/** One thing that may happen, and how its random value is made. */
export type Deed<Given> = {
  given: Arbitrary<Given>
  happens: (patient: Patient, given: Given) => Promise<unknown>
}

export const deed = <Given>(given: Deed<Given>['given'], happens: Deed<Given>['happens']) =>
  ({ given, happens }) as Deed<unknown>
