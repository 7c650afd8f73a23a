import { useCallback, useMemo } from 'react'

import { appColors } from '@/ui/theme/colors'
import type { AppColor } from '@/ui/theme/colors'
import { HeaderLeftButton } from './HeaderLeftButton'
import { HeaderTitleContainer } from './HeaderTitleContainer'
import type { HeaderTitle } from './HeaderTitleContainer'

export type HeaderChoices = HeaderTitle & {
  headerBackgroundColor?: AppColor
  headerShadowVisible?: boolean
  showLeftButton?: boolean
  /** The left button opens the side menu. */
  isLeftButtonMenu?: boolean
  /** What the left button does instead of going back. */
  onLeftButtonPress?: () => void
  headerShown?: boolean
  presentation?: 'formSheet'
  testID?: string
  gestureEnabled?: boolean
  swipeEnabled?: boolean
}

/** The options of a screen, of whichever navigator, from what its header is to show. */
export function useStackScreenOptions({
  title,
  verbatimTitle,
  headerBackgroundColor = 'background_purple_1',
  headerShadowVisible = true,
  showLeftButton = true,
  isLeftButtonMenu = false,
  onLeftButtonPress,
  headerShown = true,
  presentation,
  testID = '',
  gestureEnabled = true,
  swipeEnabled = true,
}: HeaderChoices) {
  const headerTitle = useCallback(
    () => <HeaderTitleContainer title={title} verbatimTitle={verbatimTitle} />,
    [title, verbatimTitle],
  )
  const headerLeft = useCallback(
    () =>
      showLeftButton && (
        <HeaderLeftButton isButtonMenu={isLeftButtonMenu} onPress={onLeftButtonPress} />
      ),
    [isLeftButtonMenu, onLeftButtonPress, showLeftButton],
  )
  const headerStyle = useMemo(
    () => ({
      backgroundColor: appColors[headerBackgroundColor],
      borderBottomWidth: 1,
      borderBottomColor: appColors.border_gray_2,
    }),
    [headerBackgroundColor],
  )
  return {
    title: verbatimTitle ?? title ?? '',
    headerTitle,
    headerLeft,
    headerStyle,
    headerShown,
    headerShadowVisible,
    headerTitleAlign: 'center',
    headerBackVisible: false,
    presentation,
    gestureEnabled,
    swipeEnabled,
    tabBarButtonTestID: testID,
    tabBarAccessibilityLabel: testID,
  } as const
}
