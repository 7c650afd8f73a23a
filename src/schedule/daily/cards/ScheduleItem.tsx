import { memo } from 'react'
import { StyleSheet, View } from 'react-native'

import { I18n } from '@/i18n/I18n'
import { useLocale } from '@/i18n/useLocale'
import { cardFrame } from '@/ui/cards/cardFrame'
import { SpokenText } from '@/ui/text/SpokenText'
import { CardBody } from './CardBody'
import { CardHeader } from './CardHeader'
import { cardStateOf, timesOnPhone, timesWhereLogged } from './cardState'
import type { CardState, LoggableItem, Timing } from './cardState'
import { GroupButton } from './GroupButton'
import { AppointmentDetails, DoseDetails } from './ItemDetails'
import { ReportLink } from './ReportLink'
import { StateMark } from './StateMark'
import { useReaderPlace } from './useReaderPlace'

/** What the list gives to each of its cards. */
export type CardProps = {
  timing: Timing
  allowFreeText: boolean
  /** Its clock tells when an item is due: after a flight each card is drawn anew. */
  phoneZone: string
  showTimezones: boolean
  /** Its own log is on the way. */
  isAwaited: boolean
  onItemPress: (item: LoggableItem) => void
}

type Props = CardProps & {
  item: LoggableItem
  isBeingLogged: boolean
  hideHeader?: boolean
  /** Opens all doses of its group at once. */
  onGroupPress?: () => void
  /** Offers the report for the care team. */
  onSaveReportPress?: () => void
  /** Another card continues its frame. */
  joinsAbove?: boolean
  joinsBelow?: boolean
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
  const card = useReaderPlace(props.isAwaited)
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
    <View
      style={[
        cardFrame.card,
        props.joinsAbove && styles.joinsAbove,
        props.joinsBelow && styles.joinsBelow,
      ]}
      testID={`loggedSchedule-${name}`}
    >
      {!props.hideHeader && (
        <CardHeader
          button={
            props.onGroupPress && (
              <GroupButton isLogged={item.isLogged} onPress={props.onGroupPress} time={due} />
            )
          }
          mark={<StateMark isPulsing={isDose && timing === 'overdue'} state={state} />}
          stateText={stateText}
          testID={`timeHeader-${type}`}
          time={due}
        />
      )}
      <CardBody
        ref={card}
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

const styles = StyleSheet.create({
  joinsAbove: { borderTopLeftRadius: 0, borderTopRightRadius: 0 },
  joinsBelow: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0, borderBottomWidth: 0 },
})
