import { memo } from 'react'
import type { ReactNode } from 'react'
import { View } from 'react-native'
import type { StyleProp, ViewStyle } from 'react-native'

import { I18n } from '@/i18n/I18n'
import { useLocale } from '@/i18n/useLocale'
import { cardFrame } from '@/ui/cards/cardFrame'
import { SpokenText } from '@/ui/text/SpokenText'
import { CardBody } from './CardBody'
import { CardHeader } from './CardHeader'
import { cardStateOf, timesOnPhone, timesWhereLogged } from './cardState'
import type { CardState, LoggableItem, Timing } from './cardState'
import { AppointmentDetails, DoseDetails } from './ItemDetails'
import { ReportLink } from './ReportLink'
import { StateMark } from './StateMark'

/** What the list gives to each of its cards. */
export type CardProps = {
  timing: Timing
  allowFreeText: boolean
  /** Its clock tells when an item is due: after a flight each card is drawn anew. */
  phoneZone: string
  showTimezones: boolean
  onItemPress: (item: LoggableItem) => void
}

type Props = CardProps & {
  item: LoggableItem
  isBeingLogged: boolean
  hideHeader?: boolean
  groupButton?: ReactNode
  /** Offers the report for the care team. */
  onSaveReportPress?: () => void
  /** In place of the card's own frame. */
  medGroupStyle?: StyleProp<ViewStyle>
}

const textColors = {
  logging: 'primary_blueOpaque',
  taken: 'primary_blue',
  skipped: 'primary_blueOpaque',
  missed: 'accent_redAlert',
} as const

function stateTextOf(state: CardState, isDose: boolean, time: string) {
  if (state === 'logged' || (state === 'taken' && !isDose)) return undefined
  if ((state === 'taken' || state === 'skipped') && !time) return undefined
  return {
    translationKey: `app.mycare.scheduleItem.loggedText.${state}`,
    options: { time },
    color: textColors[state],
  } as const
}

/** An item without a state text shows by its mark alone how it stands. */
function wordOfMark(state: CardState, isDose: boolean, timing: Timing) {
  const texts = 'app.mycare.scheduleItem.loggedText'
  if (state === 'taken' && !isDose) return I18n.t(`${texts}.attended`)
  if (state !== 'logged') return ''
  if (timing === 'ahead') return I18n.t(`${texts}.upcoming`)
  return isDose ? I18n.t(`${texts}.overdue`) : ''
}

/** The card of one dose or one appointment. */
export const ScheduleItem = memo(function ScheduleItem({
  item,
  timing,
  isBeingLogged,
  ...props
}: Props) {
  useLocale()
  const { type, title } = item
  const isDose = type === 'medication'
  const state = cardStateOf(item, timing, isBeingLogged)
  const { due, logged } = props.showTimezones
    ? timesWhereLogged(item, props.phoneZone)
    : timesOnPhone(item)
  const stateText = stateTextOf(state, isDose, logged)
  const stateWords = stateText
    ? I18n.t(stateText.translationKey, stateText.options)
    : wordOfMark(state, isDose, timing)
  const name = `${type}-${title}-status_${state}`

  return (
    <View style={props.medGroupStyle ?? cardFrame.card} testID={`loggedSchedule-${name}`}>
      {!props.hideHeader && (
        <CardHeader
          button={props.groupButton}
          mark={<StateMark isPulsing={isDose && timing === 'overdue'} state={state} />}
          stateText={stateText}
          testID={`timeHeader-${type}`}
          time={due}
        />
      )}
      <CardBody
        disabled={isBeingLogged}
        onPress={() => props.onItemPress(item)}
        testID={`details-${name}`}
        type={type}
      >
        <SpokenText text={[due, stateWords].filter(Boolean).join(', ')} />
        {isDose ? (
          <DoseDetails allowFreeText={props.allowFreeText} item={item} />
        ) : (
          <AppointmentDetails allowFreeText={props.allowFreeText} item={item} />
        )}
      </CardBody>
      {props.onSaveReportPress && <ReportLink onPress={props.onSaveReportPress} />}
    </View>
  )
})
