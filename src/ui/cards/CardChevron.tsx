import ChevronRight from 'lucide-react-native/icons/chevron-right'

import { appColors } from '../theme/colors'
import { rem } from '../theme/units'

export const CardChevron = () => <ChevronRight color={appColors.primary_blue} size={rem(23)} />
