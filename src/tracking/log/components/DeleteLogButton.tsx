import Trash from 'lucide-react-native/icons/trash'

import { I18n } from '@/i18n/I18n'
import { IconButton } from '@/ui/buttons/IconButton'

type Props = {
  /** Tells this log from the others of its list, for those who hear it: its time, or its name. */
  log: string
  onPress: () => void
  testID?: string
}

export const DeleteLogButton = ({ log, ...touchable }: Props) => (
  <IconButton
    Icon={Trash}
    label={I18n.t('app.logs.log.delete', { log })}
    strokeWidth={1.5}
    {...touchable}
  />
)
