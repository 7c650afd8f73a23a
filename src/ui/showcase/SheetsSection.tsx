/*
 * Shows bottom sheets in modal and inline form, each opened by a button through its own ref. Modal
 * sheets are opened with present(), inline ones with snapToIndex(0), the first of their snap
 * points. Every sheet holds a list of lines that can grow while the sheet is open, which changes
 * the height of its content. Only the regular modal reports back: its onChange feeds the text that
 * tells where it rests.
 */
import type BottomSheet from '@gorhom/bottom-sheet'
import type { BottomSheetModal } from '@gorhom/bottom-sheet'
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { PrimaryButton } from '../buttons/PrimaryButton'
import { DynamicHeightBottomSheet } from '../sheets/DynamicHeightBottomSheet'
import { DynamicHeightBottomSheetModal } from '../sheets/DynamicHeightBottomSheetModal'
import { DynamicScrollableBottomSheet } from '../sheets/DynamicScrollableBottomSheet'
import { DynamicScrollableBottomSheetModal } from '../sheets/DynamicScrollableBottomSheetModal'
import { RegularBottomSheet } from '../sheets/RegularBottomSheet'
import { RegularBottomSheetModal } from '../sheets/RegularBottomSheetModal'
import { LocalisedText } from '../text/LocalisedText'
import { appColors } from '../theme/colors'

const Opener = ({ name, onPress }: { name: string; onPress: () => void }) => (
  <PrimaryButton externalStyles={styles.opener} onPress={onPress} verbatimTitle={name} />
)

/**
 * Each sheet has its own instance and so its own count; lengthening one list leaves the others
 * alone. `first` only seeds the state, and a later change of the prop would have no effect.
 * Starting from 3, one press of "More" gives 7 lines and the next gives 11.
 */
function Lines({ first }: { first: number }) {
  const [count, setCount] = useState(first)
  return (
    <View style={styles.lines}>
      {Array.from({ length: count }, (_, index) => (
        <LocalisedText key={index} verbatim={`Line ${index + 1}`} typography="description" />
      ))}
      <Opener name="More" onPress={() => setCount(count + 4)} />
    </View>
  )
}

/**
 * The refs are null until their sheets have mounted, hence the optional calls: a press before that
 * does nothing. A ref's type must match its sheet, because present() belongs to the modal kind.
 */
export function SheetsSection() {
  const regular = useRef<BottomSheet>(null)
  const dynamic = useRef<BottomSheet>(null)
  const scrollable = useRef<BottomSheet>(null)
  const regularModal = useRef<BottomSheetModal>(null)
  const dynamicModal = useRef<BottomSheetModal>(null)
  const scrollableModal = useRef<BottomSheetModal>(null)
  // Has no number until the regular modal first calls onChange, so the text reads "Regular modal
  // rests at undefined" at the start.
  const [restsAt, setRestsAt] = useState<number>()

  return (
    <>
      <Opener name="Regular modal" onPress={() => regularModal.current?.present()} />
      <Opener name="Dynamic modal" onPress={() => dynamicModal.current?.present()} />
      <Opener name="Scrollable modal" onPress={() => scrollableModal.current?.present()} />
      <LocalisedText verbatim={`Regular modal rests at ${restsAt}`} marginTop={8} />
      <RegularBottomSheetModal
        ref={regularModal}
        accessibilityLabel="Regular modal"
        onChange={setRestsAt}
        snapPoints={['30%', '70%']}
      >
        <Lines first={3} />
      </RegularBottomSheetModal>
      <DynamicHeightBottomSheetModal ref={dynamicModal} accessibilityLabel="Dynamic modal">
        <Lines first={3} />
      </DynamicHeightBottomSheetModal>
      <DynamicScrollableBottomSheetModal
        ref={scrollableModal}
        accessibilityLabel="Scrollable modal"
      >
        <Lines first={50} />
      </DynamicScrollableBottomSheetModal>

      <View style={styles.screen}>
        <Opener name="Regular" onPress={() => regular.current?.snapToIndex(0)} />
        <Opener name="Dynamic" onPress={() => dynamic.current?.snapToIndex(0)} />
        <Opener name="Scrollable" onPress={() => scrollable.current?.snapToIndex(0)} />
        <RegularBottomSheet ref={regular} accessibilityLabel="Regular" snapPoints={['50%']}>
          <Lines first={3} />
        </RegularBottomSheet>
        <DynamicHeightBottomSheet ref={dynamic} accessibilityLabel="Dynamic">
          <Lines first={3} />
        </DynamicHeightBottomSheet>
        <DynamicScrollableBottomSheet ref={scrollable} accessibilityLabel="Scrollable">
          <Lines first={50} />
        </DynamicScrollableBottomSheet>
      </View>
    </>
  )
}

/**
 * `screen` gives the inline sheets a box of fixed height to live in; the modals are rendered
 * outside it.
 */
const styles = StyleSheet.create({
  opener: { marginTop: 8 },
  lines: { padding: 16, gap: 4 },
  screen: {
    height: 360,
    marginTop: 16,
    backgroundColor: appColors.background_purple_1,
  },
})
