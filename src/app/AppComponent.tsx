import { BottomSheetModalProvider } from '@gorhom/bottom-sheet'
import { SafeAreaProviderCompat } from '@react-navigation/elements'
import { NavigationContainer } from '@react-navigation/native'
import { Platform } from 'react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'

import { BiometricsAvailabilityHandler } from '@/accounts/biometrics/components/BiometricsAvailabilityHandler'
import { TokenUpdateGate } from '@/accounts/user/TokenUpdateGate'
import { InactiveScreen } from '@/core/activity/InactiveScreen'
import { useAppState } from '@/core/activity/useAppState'
import { APIHostRehydrationGate } from '@/core/config/APIHostRehydrationGate'
import { isDevelopment } from '@/core/config/environment'
import { LoadingContainer } from '@/core/loading/components/LoadingContainer'
import { globalNavigationRef } from '@/core/navigation/globalNavigation'
import { LocaleManager } from '@/i18n/LocaleManager'
import { BranchContainer } from '@/notifications/links/BranchContainer'
import { PushNotificationsManager } from '@/notifications/PushNotificationsManager'
import { buildSettings } from '@/platform/buildSettings'
import { KeyboardProvider } from '@/platform/keyboard'
import { TimezoneManager } from '@/schedule/timezone/components/TimezoneManager'
import { StepsDataManagerContainer } from '@/tracking/steps/sync/StepsDataManagerContainer'
import { ToastNotification } from '@/ui/toast/ToastNotification'
import { shieldStep } from '@/ui/touch/hastyPresses'
import { TouchRoot } from '@/ui/touch/TouchRoot'
import { ModalsManagerContainer } from './ModalsManagerContainer'
import { navigationTheme } from './navigationTheme'
import { AppNavigator } from './navigators/AppNavigator'
import { PermissionsManagerContainer } from './PermissionsManagerContainer'
import { reportLostNavigation } from './reportLostNavigation'
import { startServicesOnFirstScreen } from './startServices'
import { useActivityCycle } from './useActivityCycle'

// The title of a browser's tab is the page's own.
const documentTitle = { enabled: false }

function LazyShowcase() {
  const { Showcase } = require('@/ui/showcase/Showcase')
  return <Showcase />
}

function meetNewScreen() {
  shieldStep()
  startServicesOnFirstScreen()
}

export function AppComponent() {
  const appState = useAppState()
  useActivityCycle(appState)

  return (
    <TouchRoot>
      <TokenUpdateGate>
        <LocaleManager appState={appState}>
          <APIHostRehydrationGate>
            <TimezoneManager appState={appState}>
              <SafeAreaProvider initialMetrics={SafeAreaProviderCompat.initialMetrics}>
                <KeyboardProvider>
                  <BottomSheetModalProvider>
                    <NavigationContainer
                      documentTitle={documentTitle}
                      onReady={startServicesOnFirstScreen}
                      onStateChange={meetNewScreen}
                      onUnhandledAction={reportLostNavigation}
                      ref={globalNavigationRef}
                      theme={navigationTheme}
                    >
                      {Platform.OS === 'ios' && appState !== 'active' && <InactiveScreen />}
                      {isDevelopment && buildSettings.SHOWCASE ? (
                        <LazyShowcase />
                      ) : (
                        <AppNavigator />
                      )}
                      <PushNotificationsManager appState={appState} />
                      <BranchContainer appState={appState} />
                      <LoadingContainer appState={appState} />
                      <StepsDataManagerContainer appState={appState} />
                      <PermissionsManagerContainer />
                      <ModalsManagerContainer />
                      <ToastNotification />
                      <BiometricsAvailabilityHandler />
                    </NavigationContainer>
                  </BottomSheetModalProvider>
                </KeyboardProvider>
              </SafeAreaProvider>
            </TimezoneManager>
          </APIHostRehydrationGate>
        </LocaleManager>
      </TokenUpdateGate>
    </TouchRoot>
  )
}
