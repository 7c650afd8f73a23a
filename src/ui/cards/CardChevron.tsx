import ChevronRight from 'lucide-react-native/icons/chevron-right'

import { appColors } from '../theme/colors'

export const CardChevron = () => <ChevronRight color={appColors.primary_blue} size={23} />
