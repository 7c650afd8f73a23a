import { FlatList } from 'react-native'

import { ArticleCard } from '@/content/articles/components/ArticleCard'
import { articlesListStyles } from '@/content/articles/components/articlesListStyles'
import type { Article } from '@/content/articles/types'
import type { ArticlePresses } from '@/content/articles/useArticlePresses'

export const ProjectArticles = ({
  articles,
  ...presses
}: ArticlePresses & { articles: Article[] }) => (
  <FlatList
    contentContainerStyle={articlesListStyles.contentContainerStyle}
    data={articles}
    initialNumToRender={10}
    keyExtractor={({ articleId }) => String(articleId)}
    renderItem={({ item }) => <ArticleCard item={item} {...presses} />}
    style={articlesListStyles.container}
    testID="projectArticlesList"
  />
)
