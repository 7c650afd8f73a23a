import { AlertText } from '../text/AlertText'
import { keyOrText } from '../text/keyOrText'
import type { LocalisedTextProps } from '../text/LocalisedText'
import { Spacing } from '../theme/spacing'

type Props = Pick<LocalisedTextProps, 'textAlign'> & {
  /** A translation key, or a finished text. */
  error?: string
}

/** Says below a field what is wrong with it, if anything is. */
export const FieldError = ({ error, textAlign }: Props) =>
  !!error && (
    <AlertText
      {...keyOrText(error)}
      typography="smallDescription"
      color="accent_redAlert"
      marginTop={Spacing.s}
      textAlign={textAlign}
    />
  )
