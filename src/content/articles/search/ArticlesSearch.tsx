import { useLayoutEffect } from 'react'
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native'

import { useCustomHardwareBackButton } from '@/core/navigation/useCustomHardwareBackButton'
import { contains } from '@/core/searching/contains'
import { I18n } from '@/i18n/I18n'
import { keepingKeyboard, KeyboardAvoidingView } from '@/platform/keyboard'
import { animateNextLayout } from '@/ui/animation/animateNextLayout'
import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { TextLink } from '@/ui/buttons/TextLink'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { defaultScrollPadding, VerticalSpacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'
import { Tag } from '../tagRow/Tag'
import { tagList } from '../tags'
import type { Article, ArticleId, ArticleTag, SelectedTags } from '../types'
import { CategoryHeader } from './CategoryHeader'
import { FoundArticles } from './FoundArticles'
import { usePaced } from './usePaced'

const REDRAW_INTERVAL = 400

type Props = {
  articleList: Article[]
  searchQuery: string
  /** What was sought when the articles were found. */
  answeredQuery?: string
  selectedTags: SelectedTags
  isLastPage: boolean
  isListMissing: boolean
  onArticlePress: (articleId: ArticleId) => void
  onAuthorPress: (author: string) => void
  onTagPress: (tag: ArticleTag) => void
  searchNextPage: () => void
  onDonePress: () => void
}

const closeKeyboard = () => Keyboard.dismiss()

/** Takes the library's place while the user searches. */
export function ArticlesSearch({ articleList, searchQuery, answeredQuery, ...props }: Props) {
  const highlightedText = usePaced(searchQuery, REDRAW_INTERVAL)
  const isSearching = highlightedText !== ''
  const isAnswer = highlightedText === answeredQuery
  const tags = tagList.filter(({ title }) => contains(I18n.t(title), highlightedText))
  useCustomHardwareBackButton({ onBackEvent: closeKeyboard })
  useLayoutEffect(() => animateNextLayout(), [articleList, highlightedText])

  return (
    <KeyboardAvoidingView
      behavior="padding"
      keyboardVerticalOffset={defaultScrollPadding}
      style={styles.view}
    >
      <ScrollView {...keepingKeyboard} contentContainerStyle={styles.page}>
        {isSearching && (
          <FoundArticles
            articleList={articleList}
            highlightedText={highlightedText}
            isAnswer={isAnswer}
            onArticlePress={props.onArticlePress}
            onAuthorPress={props.onAuthorPress}
          />
        )}
        {isSearching && isAnswer && articleList.length > 1 && !props.isLastPage && (
          <TextLink onPress={props.searchNextPage} role="button" title="app.articles.search.more" />
        )}
        {tags.length > 0 && <CategoryHeader label="app.articles.search.categories" />}
        <View style={styles.tags}>
          {tags.map((tag) => (
            <Tag
              key={tag.id}
              highlightedText={highlightedText}
              item={tag}
              onTagPress={props.onTagPress}
              selectedTags={props.selectedTags}
            />
          ))}
        </View>
        {articleList.length === 0 && tags.length === 0 && !props.isListMissing && (
          <LocalisedText
            translationKey="app.articles.search.empty"
            options={{ query: highlightedText }}
            typography="description"
            textAlign="center"
            marginTop={VerticalSpacing.xxl}
            marginHorizontal={rem(30)}
          />
        )}
        <PrimaryButton
          externalStyles={styles.done}
          onPress={props.onDonePress}
          title="app.general.done"
        />
      </ScrollView>
    </KeyboardAvoidingView>
  )
}

const styles = StyleSheet.create({
  view: { flex: 1, backgroundColor: appColors.background_white },
  page: { paddingBottom: VerticalSpacing.xxl },
  tags: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: rem(25), paddingTop: rem(5) },
  done: { width: rem(200), minWidth: 0 },
})
