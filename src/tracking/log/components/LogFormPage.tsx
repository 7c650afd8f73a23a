import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'

import { globalGoBack } from '@/core/navigation/globalNavigation'
import type { TextOptions, TranslationKey } from '@/i18n/types'
import { FormButtons } from '@/ui/form/FormButtons'
import { ContentWrapper } from '@/ui/screen/ContentWrapper'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { Spacing, VerticalSpacing } from '@/ui/theme/spacing'
import { useSaveShield } from '@/ui/touch/useSaveShield'

type Props = PropsWithChildren<{
  title: TranslationKey
  titleOptions?: TextOptions
  saveTitle?: TranslationKey
  canSave: boolean
  onSave: () => void
  testID?: string
}>

/** The page on which a log is entered: a question, the fields, Save and Cancel. */
export function LogFormPage({ title, canSave, onSave, testID, children, ...texts }: Props) {
  useSaveShield()
  return (
    <View style={styles.page}>
      <ContentWrapper
        contentWrapperType="KeyboardAwareScrollView"
        styles={styles.content}
        testID={testID}
      >
        <LocalisedText
          translationKey={title}
          options={texts.titleOptions}
          role="heading"
          textAlign="center"
          typography="h1"
        />
        {children}
        <FormButtons
          button={{
            title: texts.saveTitle ?? 'app.general.save',
            isActive: canSave,
            onPress: onSave,
          }}
          cancel={{ onPress: globalGoBack }}
        />
      </ContentWrapper>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: appColors.background_purple_3 },
  content: {
    flexGrow: 1,
    paddingHorizontal: Spacing.l,
    paddingTop: VerticalSpacing.xl,
    paddingBottom: VerticalSpacing.s,
  },
})
