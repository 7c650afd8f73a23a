import { MessageModal } from '@/ui/modal/MessageModal'
import type { ModalFrame } from '@/ui/modal/useModal'
import { GlobePicture } from '@/ui/pictures/GlobePicture'

const texts = 'app.common.timezone.timezoneChangedModal'

type Props = ModalFrame & { timezone: string; scheduleAdjusted: boolean }

export const TimezoneChangeConfirmationModal = ({
  timezone,
  scheduleAdjusted,
  ...frame
}: Props) => (
  <MessageModal
    {...frame}
    Picture={GlobePicture}
    title={`${texts}.title`}
    titleTypography="h3"
    paragraphs={[`${texts}.description_schedule_${scheduleAdjusted ? 'adjusted' : 'kept'}_html`]}
    options={{ timezone }}
    testID="timezoneChangeConfirmationModal"
  />
)
