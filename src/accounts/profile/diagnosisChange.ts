import type { CancerTypeRecord } from './cancerTypes/types'
import type { ProfileCancerType } from './types'
import { withCatalogueIds } from './withCatalogueIds'

export type DiagnosisDetails = { cancerTypes: string[]; dateOfBirth: string; gender: string }

/**
 * The form's values as the account takes them. The account replaces its cancer types by those
 * sent, so each one known already keeps its date and stage. The form may hold plain names still.
 */
export const diagnosisChange = (
  { cancerTypes, dateOfBirth, gender }: DiagnosisDetails,
  known: ProfileCancerType[],
  catalogue: CancerTypeRecord[],
) => ({
  cancerTypes: withCatalogueIds(cancerTypes, catalogue).map(
    (chosen) => known.find(({ cancerType }) => cancerType === chosen.cancerType) ?? chosen,
  ),
  ...(dateOfBirth && { dob: dateOfBirth }),
  ...(gender && { gender }),
})
