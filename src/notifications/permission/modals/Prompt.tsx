import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import type { TranslationKey } from '@/i18n/types'
import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { TextLink } from '@/ui/buttons/TextLink'
import { CustomModal } from '@/ui/modal/CustomModal'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { VerticalSpacing } from '@/ui/theme/spacing'

type Answer = { onPress: () => void; testID?: string }

type Props = {
  title: TranslationKey
  paragraphs: TranslationKey[]
  picture?: ReactNode
  confirm: Answer & { title: TranslationKey }
  /** Without it, the prompt has no way out but its button. */
  skip?: Answer
}

/** Asks for something that reminders need of the phone. */
export function Prompt({ title, paragraphs, picture, confirm, skip }: Props) {
  return (
    <CustomModal
      containerStyle={styles.card}
      isModalVisible
      onClosePress={skip?.onPress}
      withCloseButton={!!skip}
    >
      <LocalisedText translationKey={title} typography="h2" role="heading" textAlign="center" />
      {paragraphs.map((paragraph) => (
        <LocalisedText
          key={paragraph}
          translationKey={paragraph}
          typography="description"
          textAlign="center"
          marginTop={VerticalSpacing.m}
        />
      ))}
      {picture && <View style={styles.picture}>{picture}</View>}
      <PrimaryButton {...confirm} externalStyles={styles.confirm} />
      {skip && <TextLink {...skip} role="button" title="app.general.skip" />}
    </CustomModal>
  )
}

const styles = StyleSheet.create({
  card: { paddingTop: VerticalSpacing.xxl, paddingBottom: VerticalSpacing.m },
  picture: { alignItems: 'center', marginTop: VerticalSpacing.l },
  confirm: { width: '100%', marginBottom: VerticalSpacing.s },
})
