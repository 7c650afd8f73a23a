import { StyleSheet, View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'

import { useTrackEvent } from '@/core/analytics/useTrackEvent'
import { setCurrentModal } from '@/core/modals/actions'
import { useQueuedModal } from '@/core/modals/useQueuedModal'
import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import { CustomModal } from '@/ui/modal/CustomModal'
import { ModalBody } from '@/ui/modal/ModalBody'
import { ModalButtons } from '@/ui/modal/ModalButtons'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { Spacing } from '@/ui/theme/spacing'
import { setSelectedLogSymptom } from '../../../log/actions'
import { getSymptoms } from '../../../log/catalogueSelectors'
import { getLogSymptomData } from '../../../log/draftSelectors'
import { getTextColorByValueOnSymptom } from '../../grades/grades'

const texts = 'app.logs.symptomsLogsList'
const noteLook = { color: 'primary_blueOpaque', typography: 'smallDescription' } as const

export function EditSymptomsModal() {
  const dispatch = useDispatch()
  const trackEvent = useTrackEvent()
  const { frame, close } = useQueuedModal('EDIT_SYMPTOM_MODAL')
  const log = useSelector(getLogSymptomData)
  const type = useSelector(getSymptoms).find(({ logTypeId }) => logTypeId === log.logTypeId)

  const edit = () => {
    trackEvent('submitEditSymptoms')
    close()
    if (type) dispatch(setSelectedLogSymptom(type))
    requestAnimationFrame(() => globalNavigate(Route.EditSymptomSeverity, { editMode: true }))
  }
  const askToDelete = () => {
    close()
    requestAnimationFrame(() => dispatch(setCurrentModal('DELETE_SYMPTOM_MODAL')))
  }

  return (
    <CustomModal {...frame} withCloseButton>
      <ModalBody>
        <View style={styles.heading}>
          <LocalisedText
            verbatim={log.logTypeName}
            role="heading"
            style={styles.name}
            typography="h2"
          />
          {log.data?.grade !== undefined && (
            <LocalisedText
              translationKey={`${texts}.grade`}
              color={getTextColorByValueOnSymptom(log)}
              options={{ value: log.data.grade }}
              typography="h2"
            />
          )}
        </View>
        {!!log.data?.notes && (
          <>
            <LocalisedText translationKey={`${texts}.notes`} marginTop={Spacing.m} {...noteLook} />
            <LocalisedText verbatim={log.data.notes} {...noteLook} />
          </>
        )}
      </ModalBody>
      <ModalButtons
        button={{ title: `${texts}.edit`, onPress: edit }}
        link={{ title: `${texts}.delete`, onPress: askToDelete }}
      />
    </CustomModal>
  )
}

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', flexWrap: 'wrap', columnGap: Spacing.m },
  name: { flexGrow: 1, flexShrink: 1 },
})
