import isAlike from 'fast-deep-equal'

import type { CancerTypeRecord } from '@/accounts/profile/cancerTypes/types'
import { formatEthnicity } from '@/accounts/profile/options'
import type {
  CompleteProfileState,
  PersonalData,
  ProfileCancerType,
} from '@/accounts/profile/types'
import { withCatalogueIds } from '@/accounts/profile/withCatalogueIds'
import { formatCalendarDate } from '@/core/time/dates'
import { toInstant } from '@/core/time/instants'
import { withNewer } from '@/ui/form/useNewerValues'
import type { Renewal } from '@/ui/form/useNewerValues'

type Diagnosis = Omit<ProfileCancerType, 'cancerType'>

/** The values of the form. Diagnoses are found by `diagnosisKey`. */
export type Details = PersonalData & {
  cancerTypes: string[]
  diagnoses: Record<string, Diagnosis>
}

/** The form reads signs and bare numbers in a field's name as a path; an id may hold any. */
export const diagnosisKey = (cancerType: string) =>
  `of_${cancerType.replace(/[^a-z0-9]/gi, (sign) => `_${sign.charCodeAt(0)}_`)}`

/** A form's field is empty by an empty text: without a value it would show its first one again. */
export const asFields = ({ diagnosisDate, cancerStage }: Diagnosis = {}) => ({
  diagnosisDate: diagnosisDate ?? '',
  cancerStage: cancerStage ?? '',
})

export const detailsOf = (history: ProfileCancerType[], personalData: PersonalData): Details => ({
  ...personalData,
  cancerTypes: history.map(({ cancerType }) => cancerType),
  diagnoses: Object.fromEntries(
    history.map((entry) => [diagnosisKey(entry.cancerType), asFields(entry)]),
  ),
})

/** The form's values as the account has them. */
export const knownDetails = (
  { cancerTypes, personalData }: Pick<CompleteProfileState, 'cancerTypes' | 'personalData'>,
  catalogue: CancerTypeRecord[],
) =>
  detailsOf(withCatalogueIds(cancerTypes, catalogue), {
    ...personalData,
    ethnicity: formatEthnicity(personalData.ethnicity) ?? '',
  })

const entriesOf = ({ cancerTypes, diagnoses }: Details) =>
  cancerTypes.map((cancerType) => ({
    cancerType,
    ...asFields(diagnoses[diagnosisKey(cancerType)]),
  }))

/** The open form after the account has changed: each type that was added or removed here stays so. */
export function withNewerDetails(
  typed: Details,
  { opened, newer }: Renewal<Details>,
  catalogue: CancerTypeRecord[],
): Details {
  // The types may bear plain names until the catalogue comes, and would pass for others.
  const [now, before] = [typed, opened].map((details) =>
    detailsOf(withCatalogueIds(entriesOf(details), catalogue), details),
  )
  const isChosen = (type: string) => {
    const isHere = now.cancerTypes.includes(type)
    const isChanged = isHere !== before.cancerTypes.includes(type)
    return isChanged ? isHere : newer.cancerTypes.includes(type)
  }
  const types = new Set([...newer.cancerTypes, ...now.cancerTypes])
  return {
    ...withNewer(now, { opened: before, newer }),
    cancerTypes: [...types].filter(isChosen),
  }
}

/** A day that was picked is sent as a moment; one that came as a day stays so. */
const dateAsSent = (date: string) => (date.includes('T') ? toInstant(date) : date)

const historyOf = (details: Details) =>
  entriesOf(details).map(({ cancerType, diagnosisDate, cancerStage }): ProfileCancerType => ({
    cancerType,
    ...(diagnosisDate && { diagnosisDate: dateAsSent(diagnosisDate) }),
    ...(cancerStage && { cancerStage }),
  }))

/** The form's values as the account takes them. */
const asSent = (details: Details) => ({
  cancerTypes: historyOf(details),
  ...(details.dateOfBirth && { dob: details.dateOfBirth }),
  ...(details.gender && { gender: details.gender }),
  ...(details.ethnicity && { ethnicity: details.ethnicity }),
})

type Sent = ReturnType<typeof asSent>

/** Only what was changed in the form: the account may hold something newer of all else. */
export function profileChange(details: Details, known: Details): Partial<Sent> {
  const stored: Sent = asSent(known)
  const isChanged = ([field, value]: [string, unknown]) =>
    !isAlike(value, stored[field as keyof Sent])
  return Object.fromEntries(Object.entries(asSent(details)).filter(isChanged))
}

/** What analytics are told of a save. */
export const eventProperties = (details: Details) => ({
  ...Object.fromEntries(
    historyOf(details).flatMap(({ cancerType, diagnosisDate, cancerStage }, index) => [
      [`Type of cancer ${index + 1}`, cancerType],
      [`Date of Diagnosis (${cancerType})`, diagnosisDate],
      [`Current Stage (${cancerType})`, cancerStage],
    ]),
  ),
  'Date of Birth': formatCalendarDate(details.dateOfBirth),
  Gender: details.gender,
  Ethnicity: details.ethnicity || undefined,
})
