import { LocalisedText } from '../../../ui/text/LocalisedText'
import { keyOrText } from '../../../ui/text/keyOrText'

/** A screen's title: a translation key, or a text that is shown as it is. */
export const HeaderTitleContainer = ({ title }: { title: string }) => (
  <LocalisedText
    {...keyOrText(title)}
    typography="headerTitleStyle"
    role="heading"
    numberOfLines={1}
  />
)
