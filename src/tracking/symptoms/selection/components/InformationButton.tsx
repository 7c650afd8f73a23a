import Info from 'lucide-react-native/icons/info'
import { TouchableOpacity } from 'react-native'
import { useDispatch } from 'react-redux'

import { setCurrentModal } from '@/core/modals/actions'
import { I18n } from '@/i18n/I18n'
import { appColors } from '@/ui/theme/colors'
import { rem } from '@/ui/theme/units'
import { listStyles } from '../../../log/components/typeList'
import type { FavouriteLogType } from '../../../log/types'

const kinds = {
  PROGRAM: { modal: 'PRIORITY_SYMPTOM_INFORMATION_MODAL', color: appColors.primary_plum },
  USER: { modal: 'FAVORITE_SYMPTOM_INFORMATION_MODAL', color: appColors.primary_blue },
} as const

type Props = Pick<FavouriteLogType, 'favouriteType'> & { name: string }

/** Tells why a symptom is among the prioritised ones. */
export function InformationButton({ favouriteType, name }: Props) {
  const dispatch = useDispatch()
  const { modal, color } = kinds[favouriteType]
  return (
    <TouchableOpacity
      accessibilityLabel={I18n.t('app.logs.selectSymptom.whyPrioritised', { name })}
      accessibilityRole="button"
      onPress={() => dispatch(setCurrentModal(modal))}
      style={listStyles.iconButton}
    >
      <Info color={color} size={rem(22)} />
    </TouchableOpacity>
  )
}
