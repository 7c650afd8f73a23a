import { HeaderShownContext } from '@react-navigation/elements'
import { useContext } from 'react'
import type { PropsWithChildren } from 'react'
import { StatusBar, StyleSheet } from 'react-native'
import type { StatusBarStyle, StyleProp, ViewStyle } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'

import { appColors } from '../theme/colors'
import type { AppColor } from '../theme/colors'
import { Spacing } from '../theme/spacing'
import { ContentWrapper } from './ContentWrapper'
import type { ContentWrapperType } from './ContentWrapper'

type Props = PropsWithChildren<{
  backgroundColor?: AppColor
  statusBarBackgroundColor?: AppColor
  barStyle?: StatusBarStyle
  contentWrapperType?: ContentWrapperType
  containerStyles?: StyleProp<ViewStyle>
  extraHeight?: number
  testID?: string
}>

/** The frame of a full screen: its colours, its safe area and what its content lies in. */
export function ScreenContainer({
  backgroundColor = 'background_purple_3',
  statusBarBackgroundColor = backgroundColor,
  barStyle = 'dark-content',
  contentWrapperType = 'View',
  containerStyles,
  extraHeight,
  testID,
  children,
}: Props) {
  const isBelowHeader = useContext(HeaderShownContext)
  const colored = (color: AppColor) => [styles.fill, { backgroundColor: appColors[color] }]
  return (
    <SafeAreaView edges={isBelowHeader ? [] : ['top']} style={colored(statusBarBackgroundColor)}>
      <StatusBar barStyle={barStyle} />
      <SafeAreaView edges={['bottom', 'left', 'right']} style={colored(backgroundColor)}>
        <ContentWrapper
          contentWrapperType={contentWrapperType}
          extraHeight={extraHeight}
          styles={[styles.content, containerStyles]}
          testID={testID}
        >
          {children}
        </ContentWrapper>
      </SafeAreaView>
    </SafeAreaView>
  )
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { width: '100%', paddingHorizontal: Spacing.screenX },
})
