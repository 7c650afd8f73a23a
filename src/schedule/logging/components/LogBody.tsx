import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'

import { formatTime, isDateCurrent } from '@/core/time/dates'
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
    /** Is told if it is on another day than today. */
    due?: DateLike
  }
>

/** What a modal is about, under the picture that its card has, and what there is to say of it. */
export const LogBody = ({ type, due, children, ...heading }: Props) => (
  <ModalBody>
    <View style={styles.heading}>
      <ItemPicture size={rem(52)} type={type} />
      <LocalisedText {...heading} typography="h1" role="heading" textAlign="center" />
      {due && !isDateCurrent(due) && (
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
