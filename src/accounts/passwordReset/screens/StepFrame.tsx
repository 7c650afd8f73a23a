import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'

import type { TextOptions, TranslationKey } from '@/i18n/types'
import { Logo } from '@/ui/pictures/Logo'
import { ScreenContainer } from '@/ui/screen/ScreenContainer'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { VerticalSpacing } from '@/ui/theme/spacing'
import { vrem } from '@/ui/theme/units'

type Props = PropsWithChildren<{
  title: TranslationKey
  description: TranslationKey
  options?: TextOptions
  extraHeight?: number
}>

/** The frame that the steps of a password reset share. */
export const StepFrame = ({ title, description, options, extraHeight, children }: Props) => (
  <ScreenContainer
    backgroundColor="background_plum_1"
    contentWrapperType="KeyboardAwareScrollView"
    containerStyles={styles.content}
    extraHeight={extraHeight}
  >
    <View style={styles.logo}>
      <Logo size={vrem(100)} />
    </View>
    <LocalisedText
      translationKey={title}
      typography="h1"
      marginVertical={VerticalSpacing.s}
      role="heading"
      textAlign="center"
    />
    <LocalisedText
      translationKey={description}
      options={options}
      typography="description"
      textAlign="center"
    />
    {children}
  </ScreenContainer>
)

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingVertical: VerticalSpacing.xl },
  logo: { alignItems: 'center' },
})
