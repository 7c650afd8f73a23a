import type { ProfileCancerType } from './types'

export type DiagnosisDetails = { cancerTypes: string[]; dateOfBirth: string; gender: string }

/**
 * The form's values as the account takes them. The account replaces its cancer types by those
 * sent, so each one known already keeps its date and stage.
 */
export const diagnosisChange = (
  { cancerTypes, dateOfBirth, gender }: DiagnosisDetails,
  known: ProfileCancerType[],
) => ({
  cancerTypes: cancerTypes.map(
    (id) => known.find(({ cancerType }) => cancerType === id) ?? { cancerType: id },
  ),
  ...(dateOfBirth && { dob: dateOfBirth }),
  ...(gender && { gender }),
})
