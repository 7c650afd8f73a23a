import { StyleSheet } from 'react-native'
import { useSelector } from 'react-redux'

import { writeToSupport } from '@/platform/mail'
import { pressableText } from '@/platform/pressableText'
import { ScreenContainer } from '@/ui/screen/ScreenContainer'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { VerticalSpacing } from '@/ui/theme/spacing'
import { rem, vrem } from '@/ui/theme/units'
import { useScreenTracking } from '../../analytics/useScreenTracking'
import { HostChooserEntry } from '../../config/components/HostChooserEntry'
import { getDownTime } from '../selectors'
import { DowntimePicture } from './DowntimePicture'

/** Stands in place of the whole app while the backend is down. */
export function Downtime() {
  useScreenTracking()
  const { maintenanceUntil } = useSelector(getDownTime)
  const kind = maintenanceUntil ? 'maintenance' : 'unanticipated'

  return (
    <ScreenContainer
      backgroundColor="background_purple_4"
      barStyle="light-content"
      contentWrapperType="ScrollView"
      containerStyles={styles.content}
      testID="DownTimeScreen"
    >
      <HostChooserEntry style={styles.picture}>
        <DowntimePicture />
      </HostChooserEntry>
      <LocalisedText
        translationKey={`app.downTime.${kind}.header`}
        typography="h1"
        role="heading"
        {...centred}
        marginBottom={VerticalSpacing.m}
      />
      <LocalisedText
        translationKey={`app.downTime.${kind}.details`}
        options={{ maintenanceUntil: maintenanceUntil || '' }}
        typography="description"
        {...centred}
        marginBottom={VerticalSpacing.m}
      />
      <LocalisedText translationKey="app.downTime.contact" typography="description" {...centred} />
      <LocalisedText
        translationKey="app.downTime.email_html"
        typography="descriptionSemiBold"
        {...centred}
        {...pressableText(() => writeToSupport('Ostiva-App-Support'))}
        style={styles.mailbox}
      />
    </ScreenContainer>
  )
}

const centred = { color: 'primary_white', textAlign: 'center' } as const

const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: rem(44) },
  picture: { height: vrem(220), marginBottom: vrem(30) },
  mailbox: { paddingVertical: 13 },
})
