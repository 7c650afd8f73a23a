import { useEffect, useLayoutEffect } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'

import { clearContent } from '@/content/pages/actions'
import { LEARN_ABOUT_THE_APP_CONTENT } from '@/content/pages/links'
import { getContentPage, getShownContent } from '@/content/pages/selectors'
import { Loading } from '@/core/loading/components/Loading'
import { Route } from '@/core/navigation/routes'
import type { ScreenProps } from '@/core/navigation/types'
import { animateNextLayout } from '@/ui/animation/animateNextLayout'
import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { Markdown } from '@/ui/markdown/Markdown'
import { appColors } from '@/ui/theme/colors'
import { sideDashboardPadding, VerticalSpacing } from '@/ui/theme/spacing'

const getInstructions = getContentPage(LEARN_ABOUT_THE_APP_CONTENT)

/** Shows the instructions, or the page that a link has asked for; either may open above the other. */
export function Content({ navigation, route }: ScreenProps<'Content' | 'LearnAboutTheApp'>) {
  const dispatch = useDispatch()
  const isLinked = route.name === Route.Content
  const page = useSelector(isLinked ? getShownContent : getInstructions)

  useEffect(() => {
    if (isLinked) return () => void dispatch(clearContent())
  }, [dispatch, isLinked])

  const isLoaded = !!page
  useLayoutEffect(() => {
    if (isLoaded) animateNextLayout('CustomOpacityLayout')
  }, [isLoaded])

  if (!page) return <Loading isLoading />
  return (
    <ScrollView
      contentContainerStyle={styles.page}
      nestedScrollEnabled
      showsVerticalScrollIndicator={false}
      style={styles.screen}
      testID="learnAboutTheAppContentView"
    >
      <Markdown markdownBody={page.body ?? ''} />
      <PrimaryButton
        externalStyles={styles.back}
        onPress={() => navigation.goBack()}
        title="app.general.back"
      />
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  screen: { backgroundColor: appColors.background_white },
  page: { padding: sideDashboardPadding },
  back: { alignSelf: 'center', marginTop: VerticalSpacing.l },
})
