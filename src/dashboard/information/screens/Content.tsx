import { useEffect, useLayoutEffect } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'

import { clearContent } from '@/content/pages/actions'
import { getShownContent } from '@/content/pages/selectors'
import { Loading } from '@/core/loading/components/Loading'
import type { ScreenProps } from '@/core/navigation/types'
import { animateNextLayout } from '@/ui/animation/animateNextLayout'
import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { Markdown } from '@/ui/markdown/Markdown'
import { appColors } from '@/ui/theme/colors'
import { sideDashboardPadding, VerticalSpacing } from '@/ui/theme/spacing'

/** Shows the page that its opener has asked for with `getContent`. */
export function Content({ navigation }: ScreenProps<'Content' | 'LearnAboutTheApp'>) {
  const dispatch = useDispatch()
  const page = useSelector(getShownContent)

  useEffect(() => () => void dispatch(clearContent()), [dispatch])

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
