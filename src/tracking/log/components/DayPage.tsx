import Plus from 'lucide-react-native/icons/plus'
import type { PropsWithChildren } from 'react'
import { useSelector } from 'react-redux'

import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import { isDateCurrent } from '@/core/time/dates'
import type { CalendarDate } from '@/core/time/dates'
import { formatFullDate } from '@/core/time/formats'
import { dayInWords } from '@/schedule/logging/timeInWords'
import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { TextLink } from '@/ui/buttons/TextLink'
import { appColors } from '@/ui/theme/colors'
import { rem } from '@/ui/theme/units'
import { getSelectedLogDate } from '../selectors'
import type { DayListTexts } from '../types'
import { DayFailure } from './DayFailure'
import { ListPage } from './ListPage'
import { listStyles } from './typeList'

type Props = PropsWithChildren<{
  texts: DayListTexts
  day: CalendarDate
  hasHeading?: boolean
  addButton: { title: string; onPress: () => void }
}>

/** A new log is of the selected day, which is named where the list is that of another. */
function useAddTitle(title: string, listedDay: CalendarDate) {
  const day = useSelector(getSelectedLogDate)
  return day === listedDay ? title : `${title} ${dayInWords(day)}`
}

export const backToDailyLog = () => globalNavigate(Route.Track)

/** The logs of one kind on one day, with the ways to another log and back to the daily log. */
export const DayPage = ({ texts, day, hasHeading = true, addButton, children }: Props) => (
  <ListPage
    title={hasHeading ? `${texts}.title.${isDateCurrent(day) ? 'today' : 'otherDay'}` : undefined}
    subtitle={formatFullDate(day)}
    footer={
      <>
        <PrimaryButton
          leftTitleAccessory={<Plus color={appColors.primary_white} size={rem(20)} />}
          onPress={addButton.onPress}
          verbatimTitle={useAddTitle(addButton.title, day)}
        />
        <TextLink onPress={backToDailyLog} title={`${texts}.back`} />
      </>
    }
  >
    <DayFailure day={day} style={listStyles.failure} />
    {children}
  </ListPage>
)
