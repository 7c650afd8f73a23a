import type { ComponentProps } from 'react'

import { RetryLink } from '@/ui/buttons/RetryLink'
import { FormPickerListField } from '@/ui/pickers/FormPickerListField'
import type { CancerTypeRecord } from '../cancerTypes/types'

export type CatalogueProps = { catalogue: CancerTypeRecord[]; onReloadCatalogue: () => void }

type PickerProps = ComponentProps<typeof FormPickerListField<true>>

type Props = CatalogueProps &
  Pick<PickerProps, 'onChangeEffect' | 'validateOnTouchImmediately'> & {
    texts: 'app.completeProfile.diagnosisDetails' | 'app.settings.cancerAndPersonalDetails'
  }

/** Without the catalogue no cancer type can be chosen, so it can be asked for again. */
export const CancerTypesField = ({ catalogue, onReloadCatalogue, texts, ...follower }: Props) => (
  <>
    <FormPickerListField
      {...follower}
      name="cancerTypes"
      testID="diagnosisCancerType"
      data={catalogue}
      multiselect
      enableSearch
      animatedSelect
      fieldName={`${texts}.typeOfCancer.name`}
      placeholder={`${texts}.typeOfCancer.placeholder`}
      title={`${texts}.typeOfCancer.title`}
    />
    {catalogue.length === 0 && <RetryLink onRetry={onReloadCatalogue} />}
  </>
)
