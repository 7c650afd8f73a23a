import { memo } from 'react'
import { View } from 'react-native'
import type { LayoutChangeEvent } from 'react-native'

import { I18n } from '@/i18n/I18n'
import { useLocale } from '@/i18n/useLocale'
import { HighlightedText } from '../search/HighlightedText'
import { splitAtMatch } from '../search/matching'
import { isTagActive } from '../tagFilter'
import type { ArticleTag, ListedTag, SelectedTags } from '../types'
import { Chip, letteringOf } from './Chip'

type Props = {
  item: ListedTag
  selectedTags: SelectedTags
  onTagPress: (tag: ArticleTag) => void
  onTagLayout?: (event: LayoutChangeEvent) => void
  highlightedText?: string
}

export const Tag = memo(
  ({ item, selectedTags, onTagPress, onTagLayout, highlightedText = '' }: Props) => {
    useLocale()
    const label = I18n.t(item.title)
    const isActive = isTagActive(selectedTags, item)
    return (
      <View
        onLayout={onTagLayout}
        testID={`categories-tag-${label}-${isActive ? 'active' : 'inactive'}`}
      >
        <Chip
          isActive={isActive}
          label={label}
          onPress={() => onTagPress(item)}
          testID={isActive ? 'activeTag' : undefined}
        >
          <HighlightedText
            color={letteringOf(isActive)}
            highlight={isActive ? 'secondary_plum' : 'primary_plum'}
            runs={splitAtMatch(label, highlightedText)}
            typography="extraSmallDescriptionSemiBold"
          />
        </Chip>
      </View>
    )
  },
)
Tag.displayName = 'Tag'
