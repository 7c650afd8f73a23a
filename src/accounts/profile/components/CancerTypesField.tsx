import type { ComponentProps } from 'react'
import { StyleSheet } from 'react-native'
import { useDispatch } from 'react-redux'

import { useHasFailed } from '@/core/requests/useHasFailed'
import { FormPickerListField } from '@/ui/pickers/FormPickerListField'
import { LoadFailure } from '@/ui/screen/LoadFailure'
import { VerticalSpacing } from '@/ui/theme/spacing'
import { getCancerTypesRequest } from '../cancerTypes/requests'
import type { CancerTypeRecord } from '../cancerTypes/types'

type PickerProps = ComponentProps<typeof FormPickerListField<true>>

type Props = Pick<PickerProps, 'onChangeEffect' | 'validateOnTouchImmediately'> & {
  catalogue: CancerTypeRecord[]
  texts: 'app.completeProfile.diagnosisDetails' | 'app.settings.cancerAndPersonalDetails'
}

/** Without the catalogue no cancer type can be chosen, so it can be asked for again. */
export function CancerTypesField({ catalogue, texts, ...follower }: Props) {
  const dispatch = useDispatch()
  const hasFailed = useHasFailed(getCancerTypesRequest)
  return (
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
      {hasFailed && catalogue.length === 0 && (
        <LoadFailure onRetry={() => dispatch(getCancerTypesRequest())} style={styles.failure} />
      )}
    </>
  )
}

const styles = StyleSheet.create({ failure: { marginTop: VerticalSpacing.s } })
