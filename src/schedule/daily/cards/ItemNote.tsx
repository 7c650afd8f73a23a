import { LocalisedText } from '@/ui/text/LocalisedText'
import { rem } from '@/ui/theme/units'

type Props = {
  note?: string | null
  /** Whether the user may write notes. If not, this one is from the time when that was allowed. */
  allowFreeText: boolean
  /** Its beginning is enough; the whole can be read elsewhere. */
  isShortened?: boolean
  textAlign?: 'center'
}

export function ItemNote({ note, allowFreeText, isShortened = false, textAlign }: Props) {
  if (!note) return null
  const placing = { marginTop: rem(4), textAlign }
  return allowFreeText ? (
    <LocalisedText
      {...placing}
      verbatim={note}
      typography="smallDescriptionItalic"
      numberOfLines={isShortened ? 2 : undefined}
    />
  ) : (
    <LocalisedText
      {...placing}
      translationKey="app.mycare.logAppointment.keptNote_html"
      options={{ note }}
      typography="smallDescription"
      numberOfLines={isShortened ? 3 : undefined}
    />
  )
}
