import X from 'lucide-react-native/icons/x'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated'

import type { TranslationKey } from '@/i18n/types'
import { buildSettings } from '@/platform/buildSettings'
import { LinearGradient } from '@/platform/gradient'
import { useMeasuredHeight } from '../hooks/useMeasuredHeight'
import { CornerButton } from '../modal/CornerButton'
import { CustomSafeArea } from '../screen/CustomSafeArea'
import { useCloseSheet } from '../sheets/closing'
import { LocalisedText } from '../text/LocalisedText'
import { appColors } from '../theme/colors'
import { bottomGradientColors, topGradientColors } from '../theme/gradientColors'
import { Spacing } from '../theme/spacing'
import { DoneButton } from './DoneButton'
import type { Identity, PickerOption } from './options'
import { PickerList } from './PickerList'
import { SearchRow } from './SearchRow'
import { SelectButton } from './SelectButton'

export type PickerListSheetContentProps = {
  data: readonly PickerOption[]
  selectedItemsIds: readonly Identity[]
  /** Called with the identity of a pressed row; what that changes is up to the caller. */
  onSelectItem: (identity: Identity) => void
  title?: TranslationKey
  subtitle?: TranslationKey
  multiselect?: boolean
  enableSearch?: boolean
  searchPlaceholder?: TranslationKey
  /** The button under the list slides in with the first choice. */
  animatedSelect?: boolean
  hasCloseButton?: boolean
  testID?: string
}

// White from where the button begins, so that no row shows beside it.
const BEHIND_BUTTON = [0, 0.25] as const

const isE2E = Boolean(buildSettings.IS_E2E_ENV)

export function PickerListSheetContent({
  data,
  selectedItemsIds,
  onSelectItem,
  title,
  subtitle,
  multiselect = false,
  enableSearch = false,
  searchPlaceholder,
  animatedSelect = false,
  hasCloseButton = false,
  testID,
}: PickerListSheetContentProps) {
  const close = useCloseSheet()
  const [searchText, setSearchText] = useState('')
  const [headerHeight, measureHeader] = useMeasuredHeight()
  const [footerHeight, measureFooter] = useMeasuredHeight()
  const isAnythingChosen = selectedItemsIds.length > 0
  const isFooterShown = isAnythingChosen || !animatedSelect

  const footerStyle = useAnimatedStyle(() => ({
    opacity: withTiming(isFooterShown ? 1 : 0, { duration: 200 }),
    transform: [{ translateY: withTiming(isFooterShown ? 0 : 50, { duration: 150 }) }],
  }))

  return (
    <>
      <PickerList
        coveredBottom={footerHeight}
        coveredTop={headerHeight}
        data={data}
        multiselect={multiselect}
        onClose={multiselect || isE2E ? undefined : close}
        onSelectItem={onSelectItem}
        searchText={searchText}
        selectedItemsIds={selectedItemsIds}
        testID={testID}
      />
      <View onLayout={measureHeader} style={styles.header} testID="bottomsheetHeader">
        {hasCloseButton && (
          <CornerButton label="app.general.close" onPress={close} side="right">
            <X color={appColors.primary_blue} size={25} />
          </CornerButton>
        )}
        <View style={styles.titles}>
          {title && <LocalisedText translationKey={title} typography="h2" textAlign="center" />}
          {subtitle && (
            <LocalisedText
              translationKey={subtitle}
              typography="smallDescription"
              textAlign="center"
              marginTop={4}
            />
          )}
          {isE2E && <DoneButton onPress={close} testID={testID && `${testID}E2EDoneButton`} />}
          {enableSearch && (
            <SearchRow
              onChangeText={setSearchText}
              placeholder={searchPlaceholder}
              testID={testID}
              text={searchText}
            />
          )}
        </View>
        <LinearGradient colors={topGradientColors} style={styles.headerEdge} />
      </View>
      <Animated.View
        onLayout={measureFooter}
        pointerEvents="box-none"
        style={[styles.footer, footerStyle]}
      >
        <LinearGradient
          colors={bottomGradientColors}
          locations={BEHIND_BUTTON}
          pointerEvents="none"
          style={StyleSheet.absoluteFill}
        />
        <CustomSafeArea pointerEvents="box-none">
          <View pointerEvents="box-none" style={multiselect ? styles.buttonPlace : styles.strip}>
            {multiselect && isAnythingChosen && <SelectButton testID={testID} />}
          </View>
        </CustomSafeArea>
      </Animated.View>
    </>
  )
}

const styles = StyleSheet.create({
  header: { position: 'absolute', top: 0, left: 0, right: 0 },
  titles: {
    paddingTop: 16,
    paddingBottom: 8,
    paddingHorizontal: Spacing.screenX,
    backgroundColor: appColors.background_white,
  },
  headerEdge: { height: 5 },
  footer: { position: 'absolute', bottom: 0, left: 0, right: 0 },
  strip: { height: 15 },
  // Keeps the room of the button, so that rows stay under the finger when it comes.
  buttonPlace: { minHeight: 76, justifyContent: 'flex-end' },
})
