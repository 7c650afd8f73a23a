import X from 'lucide-react-native/icons/x'

import { I18n } from '@/i18n/I18n'
import type { IconButtonProps } from './IconButton'
import { IconButton } from './IconButton'

export const CloseButton = (props: Partial<IconButtonProps>) => (
  <IconButton Icon={X} label={I18n.t('app.general.close')} {...props} />
)
