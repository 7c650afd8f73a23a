import Plus from 'lucide-react-native/icons/plus'
import type { ComponentProps, PropsWithChildren } from 'react'

import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import { isDateCurrent } from '@/core/time/dates'
import type { CalendarDate } from '@/core/time/dates'
import { formatFullDate } from '@/core/time/formats'
import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { TextLink } from '@/ui/buttons/TextLink'
import { appColors } from '@/ui/theme/colors'
import { rem } from '@/ui/theme/units'
import type { DayListTexts } from '../types'
import { DayFailure } from './DayFailure'
import { ListPage } from './ListPage'
import { listStyles } from './typeList'

type Props = PropsWithChildren<{
  texts: DayListTexts
  day: CalendarDate
  hasHeading?: boolean
  addButton: ComponentProps<typeof PrimaryButton>
}>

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
          {...addButton}
        />
        <TextLink onPress={backToDailyLog} title={`${texts}.back`} />
      </>
    }
  >
    <DayFailure day={day} style={listStyles.failure} />
    {children}
  </ListPage>
)
