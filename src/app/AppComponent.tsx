import { PortalProvider } from '@gorhom/portal'
import { SafeAreaProviderCompat } from '@react-navigation/elements'
import { NavigationContainer } from '@react-navigation/native'
import { Platform, StyleSheet } from 'react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'

import { BiometricsAvailabilityHandler } from '../accounts/biometrics/components/BiometricsAvailabilityHandler'
import { TokenUpdateGate } from '../accounts/user/TokenUpdateGate'
import { InactiveScreen } from '../core/activity/InactiveScreen'
import { useAppState } from '../core/activity/useAppState'
import { LoadingContainer } from '../core/loading/components/LoadingContainer'
import { globalNavigationRef } from '../core/navigation/globalNavigation'
import { PermissionsManagerContainer } from '../core/permissions/components/PermissionsManagerContainer'
import { buildSettings } from '../platform/buildSettings'
import { GestureRoot } from '../platform/gestureRoot'
import { KeyboardProvider } from '../platform/keyboard'
import { APIHostRehydrationGate } from '../core/config/APIHostRehydrationGate'
import { isDevelopment } from '../core/config/environment'
import { LocaleManager } from '../i18n/LocaleManager'
import { ToastNotification } from '../ui/toast/ToastNotification'
import { followFirstScreen } from './followFirstScreen'
import { ModalsManagerContainer } from './ModalsManagerContainer'
import { AppNavigator } from './navigators/AppNavigator'
import { navigationTheme } from './navigationTheme'
import { reportLostNavigation } from './reportLostNavigation'
import { useActivityCycle } from './useActivityCycle'
import { useLateCode } from './useLateCode'

// The title of a browser's tab is the page's own.
const documentTitle = { enabled: false }

function LateShowcase() {
  const Showcase = useLateCode()?.getShowcase()
  return Showcase && <Showcase />
}

export function AppComponent() {
  const appState = useAppState()
  useActivityCycle(appState)

  return (
    <GestureRoot style={styles.root}>
      <TokenUpdateGate>
        <LocaleManager appState={appState}>
          <APIHostRehydrationGate>
            <SafeAreaProvider initialMetrics={SafeAreaProviderCompat.initialMetrics}>
              <KeyboardProvider>
                <PortalProvider>
                  <NavigationContainer
                    documentTitle={documentTitle}
                    navigationInChildEnabled
                    onReady={followFirstScreen}
                    onStateChange={followFirstScreen}
                    onUnhandledAction={reportLostNavigation}
                    ref={globalNavigationRef}
                    theme={navigationTheme}
                  >
                    {Platform.OS === 'ios' && appState !== 'active' && <InactiveScreen />}
                    {isDevelopment && buildSettings.SHOWCASE ? <LateShowcase /> : <AppNavigator />}
                    <LoadingContainer appState={appState} />
                    <PermissionsManagerContainer />
                    <ModalsManagerContainer />
                    <ToastNotification />
                    <BiometricsAvailabilityHandler />
                  </NavigationContainer>
                </PortalProvider>
              </KeyboardProvider>
            </SafeAreaProvider>
          </APIHostRehydrationGate>
        </LocaleManager>
      </TokenUpdateGate>
    </GestureRoot>
  )
}

const styles = StyleSheet.create({ root: { flex: 1 } })
