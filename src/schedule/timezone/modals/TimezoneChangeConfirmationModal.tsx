import { StyleSheet, View } from 'react-native'

import { CustomModal } from '@/ui/modal/CustomModal'
import { GlobePicture } from '@/ui/pictures/GlobePicture'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { Spacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'

const texts = 'app.common.timezone.timezoneChangedModal'

type Props = { timezone: string; scheduleAdjusted: boolean; onClose: () => void }

export const TimezoneChangeConfirmationModal = ({ timezone, scheduleAdjusted, onClose }: Props) => (
  <CustomModal
    isModalVisible
    onClosePress={onClose}
    testID="timezoneChangeConfirmationModal"
    withCloseButton
  >
    <View style={styles.body}>
      <GlobePicture size={rem(100)} />
      <LocalisedText
        translationKey={`${texts}.title`}
        typography="h3"
        textAlign="center"
        role="heading"
      />
      <LocalisedText
        translationKey={`${texts}.description_schedule_${scheduleAdjusted ? 'adjusted' : 'kept'}_html`}
        options={{ timezone }}
        typography="description"
        textAlign="center"
      />
    </View>
  </CustomModal>
)

const styles = StyleSheet.create({
  body: { alignItems: 'center', gap: Spacing.m, paddingVertical: Spacing.xxl },
})
