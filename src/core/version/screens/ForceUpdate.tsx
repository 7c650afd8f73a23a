import { StyleSheet, View } from 'react-native'

import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { UpdatePicture } from '@/ui/pictures/UpdatePicture'
import { ScreenContainer } from '@/ui/screen/ScreenContainer'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { VerticalSpacing } from '@/ui/theme/spacing'
import { vrem } from '@/ui/theme/units'

type Props = {
  releaseNotes: string | null
  installedVersion: string
  onUpdate: () => void
}

/** Stands in place of an app that is too old for the backend. */
export const ForceUpdate = ({ releaseNotes, installedVersion, onUpdate }: Props) => (
  <ScreenContainer
    backgroundColor="background_plum_1"
    contentWrapperType="KeyboardAwareScrollView"
    containerStyles={styles.content}
    testID="ForceUpdateScreen"
  >
    <View style={styles.picture}>
      <UpdatePicture size={vrem(200)} />
    </View>
    <LocalisedText
      translationKey="app.forceUpdate.header"
      typography="h1"
      role="heading"
      textAlign="center"
      marginVertical={VerticalSpacing.m}
    />
    <LocalisedText
      {...(releaseNotes
        ? { verbatim: releaseNotes }
        : { translationKey: 'app.forceUpdate.description' })}
      typography="smallDescription"
      textAlign="center"
      marginBottom={VerticalSpacing.m}
    />
    <PrimaryButton onPress={onUpdate} title="app.forceUpdate.button" />
    <LocalisedText
      translationKey="app.forceUpdate.appVersion"
      options={{ version: installedVersion }}
      typography="extraSmallDescription"
      textAlign="center"
      style={styles.version}
    />
  </ScreenContainer>
)

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  picture: { alignItems: 'center', marginVertical: VerticalSpacing.xxxl },
  version: { marginTop: 'auto', paddingTop: VerticalSpacing.m, marginBottom: VerticalSpacing.m },
})
