import { StyleSheet } from 'react-native'

import { I18n } from '@/i18n/I18n'
import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { CustomModal } from '@/ui/modal/CustomModal'
import { ModalBody } from '@/ui/modal/ModalBody'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { Spacing } from '@/ui/theme/spacing'
import { textRoom } from '@/ui/theme/typography'
import { rem, vrem } from '@/ui/theme/units'
import { FeelingScale } from '../components/FeelingScale'

const SLIDER_WIDTH = rem(140)
// On a small phone with large texts, the words beside the slider need more room than it does.
const SLIDER_HEIGHT = Math.max(vrem(380), textRoom(290))
const ROOM_FOR_VALUE = textRoom(20)

type Props = {
  value: number
  isSaving: boolean
  onChange: (value: number) => void
  onSave: () => void
  onClose: () => void
}

export const FeelingModal = ({ value, isSaving, onChange, onSave, onClose }: Props) => (
  <CustomModal isModalVisible onClosePress={onClose} testID="logFeelingModal" withCloseButton>
    <ModalBody>
      <LocalisedText
        translationKey="app.logs.feelingModal.title"
        marginBottom={Spacing.m}
        role="heading"
        typography="h2"
      />
      <LocalisedText
        translationKey="app.logs.feelingModal.topLabel"
        color="accent_green"
        style={styles.end}
        typography="smallDescriptionSemiBold"
      />
      <FeelingScale
        accessibilityLabel={I18n.t('app.logs.feelingModal.title')}
        cursorSize={50}
        height={SLIDER_HEIGHT}
        hideSliderLabels
        onChange={onChange}
        value={value}
        width={SLIDER_WIDTH}
        wrapperStyle={styles.slider}
      />
      <LocalisedText
        translationKey="app.logs.feelingModal.bottomLabel"
        color="accent_redAlert"
        style={styles.end}
        typography="smallDescriptionSemiBold"
      />
    </ModalBody>
    <PrimaryButton isActive={!isSaving} onPress={onSave} title="app.general.save" />
  </CustomModal>
)

const styles = StyleSheet.create({
  slider: { marginRight: ROOM_FOR_VALUE },
  end: {
    alignSelf: 'flex-end',
    marginRight: ROOM_FOR_VALUE,
    width: SLIDER_WIDTH,
    textAlign: 'center',
  },
})
