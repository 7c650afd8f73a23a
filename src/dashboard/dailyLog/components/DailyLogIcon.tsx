import FaceNeutral from 'lucide-react-native/icons/face-neutral'
import FaceFrowning from 'lucide-react-native/icons/face-slightly-frowning'
import FaceSmiling from 'lucide-react-native/icons/face-slightly-smiling'

import { nameBesideLog } from '@/tracking/log/classNames'
import { LogClassIcon } from '@/tracking/log/components/LogClassIcon'
import { appColors } from '@/ui/theme/colors'
import type { CurrentLogs } from '../currentLogs'

function faceOf({ isLogged, logs }: CurrentLogs) {
  const value = isLogged ? Number(logs[0].data.value) : 1
  if (value <= 0.33) return FaceFrowning
  return value <= 0.66 ? FaceNeutral : FaceSmiling
}

/** The picture of a class; that of the feelings looks as the user last felt. */
export const DailyLogIcon = ({ item }: { item: CurrentLogs }) => (
  <LogClassIcon
    logClass={item.logType}
    {...(item.logType === 'FEELING' && { Icon: faceOf(item) })}
    {...(item.isLogged && {
      tint: appColors.background_white,
      name: nameBesideLog(item.logType),
    })}
  />
)
