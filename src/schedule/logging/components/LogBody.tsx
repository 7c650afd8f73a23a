import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'

import { formatTime } from '@/core/time/dates'
import type { DateLike } from '@/core/time/dates'
import { formatDayAndMonth, onOneLine } from '@/core/time/formats'
import { ModalBody } from '@/ui/modal/ModalBody'
import { LocalisedText } from '@/ui/text/LocalisedText'
import type { LocalisedTextProps } from '@/ui/text/LocalisedText'
import { Spacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'
import { ItemPicture } from '../../daily/cards/ItemPicture'
import type { PicturedType } from '../../daily/cards/ItemPicture'

type Props = PropsWithChildren<
  LocalisedTextProps & {
    type: PicturedType
    /** When the item is due. Its date is named: after midnight, "today" may mean last evening. */
    due?: DateLike
  }
>

/** The heading of a modal about a dose or an appointment, above its other words. */
export const LogBody = ({ type, due, children, ...heading }: Props) => (
  <ModalBody>
    <View style={styles.heading}>
      <ItemPicture size={rem(52)} type={type} />
      <LocalisedText {...heading} typography="h1" role="heading" textAlign="center" />
      {due && (
        <LocalisedText
          translationKey="app.mycare.logAppointment.scheduledTime"
          options={{ time: formatTime(due), date: onOneLine(formatDayAndMonth(due)) }}
          typography="descriptionSemiBold"
          textAlign="center"
        />
      )}
    </View>
    {children}
  </ModalBody>
)

const styles = StyleSheet.create({ heading: { alignItems: 'center', gap: Spacing.s } })
