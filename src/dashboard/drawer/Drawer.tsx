/*
 * Renders the side menu: the version of the app, the logo and a button for each row of drawerData
 * that isOffered lets through. A press closes the drawer and hands the row to the function from
 * useNavigateToScreen, which decides what happens. The menu looks the same for each kind of row
 * and knows of no exceptions but the dividing line.
 */
import { useDrawerStatus } from '@react-navigation/drawer'
import { Fragment, memo, useRef } from 'react'
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { device } from '@/platform/device'
import { useDialogKeys } from '@/platform/dialogKeys'
import { Logo } from '@/ui/pictures/Logo'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { rem, vrem } from '@/ui/theme/units'
import { drawerData, isOffered } from './drawerData'
import { useNavigateToScreen } from './useNavigateToScreen'

/**
 * Only closeDrawer is asked for, so any object with that method will do in place of the full
 * navigation prop.
 */
type Props = { navigation: { closeDrawer: () => void } }

/** The side menu of the signed-in app. */
export const Drawer = memo(function Drawer({ navigation }: Props) {
  useScreenTracking('Drawer')
  const pressRow = useNavigateToScreen()
  const menu = useRef<View>(null)
  // useDrawerStatus throws outside a drawer navigator, so this component can be rendered only
  // within one. The ref is passed whole, as menu.current is still null during the first render.
  useDialogKeys(menu, useDrawerStatus() === 'open', navigation.closeDrawer)

  return (
    <SafeAreaView style={styles.drawer} testID="sideMenu">
      <View ref={menu} style={styles.menu} tabIndex={-1}>
        <ScrollView contentContainerStyle={styles.content}>
          <LocalisedText verbatim={`Version ${device.appVersion}`} style={styles.version} />
          <View style={styles.logo}>
            <Logo size={rem(112)} />
          </View>
          {drawerData.filter(isOffered).map((row) => (
            <Fragment key={row.id}>
              <TouchableOpacity
                accessibilityRole="button"
                onPress={() => {
                  // Closing comes first and holds for each row, also for those that open no
                  // screen, so the menu is not left lying over what the press brings up.
                  navigation.closeDrawer()
                  pressRow(row)
                }}
                style={styles.row}
                testID={`${row.id}Button`}
              >
                <row.Icon color={appColors.primary_blue} size={rem(24)} />
                <LocalisedText translationKey={`app.drawer.${row.id}`} typography="description" />
              </TouchableOpacity>
              {'hasUnderline' in row && <View style={styles.divider} />}
            </Fragment>
          ))}
        </ScrollView>
      </View>
    </SafeAreaView>
  )
})

/**
 * The minHeight of a row is a plain 48 and not a rem value, so the area to touch does not depend
 * on how rem scales.
 */
const styles = StyleSheet.create({
  drawer: { flex: 1, backgroundColor: appColors.background_purple_3 },
  // It takes the keyboard's focus as it opens, which needs no frame.
  menu: { flex: 1, outlineStyle: 'solid', outlineWidth: 0 },
  content: { padding: rem(20) },
  version: { fontSize: rem(12), opacity: 0.5 },
  logo: { marginVertical: vrem(16) },
  row: { flexDirection: 'row', alignItems: 'center', gap: rem(12), minHeight: 48 },
  divider: {
    height: vrem(1),
    marginVertical: vrem(8),
    backgroundColor: appColors.border_gray_1,
  },
})
