import CirclePlus from 'lucide-react-native/icons/circle-plus'
import type { PropsWithChildren } from 'react'

import { isDateCurrent } from '@/core/time/dates'
import type { CalendarDate } from '@/core/time/dates'
import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { TextLink } from '@/ui/buttons/TextLink'
import { appColors } from '@/ui/theme/colors'
import { rem } from '@/ui/theme/units'
import { ListPage } from '../../log/components/ListPage'
import { formatFullDate } from '../../log/logDates'

export type DayListTexts =
  `app.logs.${'temperature' | 'weight' | 'sleepLogsList' | 'bloodPressureLogsList'}`

type Props = PropsWithChildren<{
  texts: DayListTexts
  day: CalendarDate
  onLog: () => void
  onBack: () => void
}>

export const DayList = ({ texts, day, onLog, onBack, children }: Props) => (
  <ListPage
    title={`${texts}.title.${isDateCurrent(day) ? 'today' : 'otherDay'}`}
    subtitle={formatFullDate(day)}
    textAlign="center"
    footer={
      <>
        <PrimaryButton
          leftTitleAccessory={<CirclePlus color={appColors.primary_white} size={rem(20)} />}
          onPress={onLog}
          title={`${texts}.logButton`}
        />
        <TextLink onPress={onBack} title={`${texts}.back`} />
      </>
    }
  >
    {children}
  </ListPage>
)
