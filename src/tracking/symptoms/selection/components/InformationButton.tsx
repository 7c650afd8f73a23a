import Info from 'lucide-react-native/icons/info'
import { useDispatch } from 'react-redux'

import { setCurrentModal } from '@/core/modals/actions'
import { I18n } from '@/i18n/I18n'
import { IconButton } from '@/ui/buttons/IconButton'
import type { FavouriteLogType } from '../../../log/types'

const kinds = {
  PROGRAM: { modal: 'PRIORITY_SYMPTOM_INFORMATION_MODAL', color: 'primary_plum' },
  USER: { modal: 'FAVORITE_SYMPTOM_INFORMATION_MODAL', color: 'primary_blue' },
} as const

type Props = Pick<FavouriteLogType, 'favouriteType'> & { name: string }

/** Tells why a symptom is among the prioritised ones. */
export function InformationButton({ favouriteType, name }: Props) {
  const dispatch = useDispatch()
  const { modal, color } = kinds[favouriteType]
  return (
    <IconButton
      Icon={Info}
      label={I18n.t('app.logs.selectSymptom.whyPrioritised', { name })}
      color={color}
      onPress={() => dispatch(setCurrentModal(modal))}
    />
  )
}
