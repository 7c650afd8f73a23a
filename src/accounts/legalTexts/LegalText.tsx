import { useEffect, useLayoutEffect } from 'react'
import type { ComponentType } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import type { ScrollViewProps, StyleProp, ViewStyle } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'

import { getContentRequest } from '@/content/pages/requests'
import { getContentPage } from '@/content/pages/selectors'
import { animateNextLayout } from '@/ui/animation/animateNextLayout'
import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { Markdown } from '@/ui/markdown/Markdown'
import { Spinner } from '@/ui/screen/Spinner'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { VerticalSpacing } from '@/ui/theme/spacing'
import type { LegalTextName } from './legalTexts'
import { legalTexts } from './legalTexts'
import { WebNotice } from './WebNotice'

type Props = {
  name: LegalTextName
  /** Adds a button that agrees to the text, once the text has come. */
  onAcceptPress?: () => void
  textStyle?: StyleProp<ViewStyle>
  /** What the text scrolls in. */
  Page?: ComponentType<ScrollViewProps>
}

/** One of the texts that a user agrees to, as the backend has it now. */
export function LegalText({ name, onAcceptPress, textStyle, Page = ScrollView }: Props) {
  const { contentLink, testID } = legalTexts[name]
  const page = useSelector(getContentPage(contentLink))
  const dispatch = useDispatch()

  useEffect(() => {
    dispatch(getContentRequest({ contentLink }))
  }, [contentLink, dispatch])

  const isLoaded = !!page
  useLayoutEffect(() => {
    if (isLoaded) animateNextLayout('CustomOpacityLayout')
  }, [isLoaded])

  if (!page) return <Spinner />
  return (
    <>
      <Page bounces={false} contentContainerStyle={[styles.text, textStyle]} testID={testID}>
        <LocalisedText verbatim={page.header} typography="h1" role="heading" />
        {name === 'privacyPolicy' && <WebNotice />}
        <Markdown markdownBody={page.body ?? ''} />
      </Page>
      {onAcceptPress && (
        <PrimaryButton
          externalStyles={styles.accept}
          onPress={onAcceptPress}
          testID="privacyModalAccept"
          title="app.common.privacyPolicy.accept"
        />
      )}
    </>
  )
}

const styles = StyleSheet.create({
  text: { gap: VerticalSpacing.s, paddingBottom: VerticalSpacing.l },
  accept: { marginTop: VerticalSpacing.m },
})
