import CalendarCheck from 'lucide-react-native/icons/calendar-check'
import CalendarDays from 'lucide-react-native/icons/calendar-days'
import CalendarRange from 'lucide-react-native/icons/calendar-range'
import CalendarSync from 'lucide-react-native/icons/calendar-sync'
import Pill from 'lucide-react-native/icons/pill'

import { appColors } from '@/ui/theme/colors'
import { nonCyclicFrequencies } from '../../../carePlan/frequencies'
import { asOption } from '../../choices'

const pictures = {
  asRequired: Pill,
  dailyCalendar: CalendarDays,
  everyXDays: CalendarSync,
  specificDays: CalendarCheck,
  calendar: CalendarRange,
}

export const frequencyOptions = nonCyclicFrequencies.map((frequency) => {
  const Picture = pictures[frequency.picture]
  return {
    ...asOption(frequency),
    icon: ({ width }: { width: number }) => <Picture color={appColors.primary_plum} size={width} />,
  }
})
