import ArrowLeft from 'lucide-react-native/icons/arrow-left'
import ArrowRight from 'lucide-react-native/icons/arrow-right'
import { useEffect, useRef, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native'

import { device } from '@/platform/device'
import { RoundButton } from '@/ui/buttons/RoundButton'
import { OnboardingPagePicture1 } from '@/ui/pictures/OnboardingPagePicture1'
import { OnboardingPagePicture2 } from '@/ui/pictures/OnboardingPagePicture2'
import { OnboardingPagePicture3 } from '@/ui/pictures/OnboardingPagePicture3'
import { entireScreenWidth, rem, TOUCH_SIZE, vrem } from '@/ui/theme/units'
import { onboardingData } from '../onboardingData'
import { CarouselPage } from './CarouselPage'
import { PaginationDots } from './PaginationDots'

const GAP = rem(20)
const pageWidth = device.isTablet ? rem(350) : entireScreenWidth - 2 * GAP
const snapToInterval = pageWidth + GAP
const pictures = [OnboardingPagePicture1, OnboardingPagePicture2, OnboardingPagePicture3]
const pageCount = onboardingData.length

// How long the pages lie still before a swipe counts as ended.
const REST_TIME = 150

type Props = {
  onStep: (step: number, isStepBack: boolean) => void
  /** Called when the user goes on from the last page. */
  onFinish: () => void
}

/** Pages that are turned by a swipe or by the arrows below them. */
export function Carousel({ onStep, onFinish }: Props) {
  const pages = useRef<ScrollView>(null)
  const resting = useRef<ReturnType<typeof setTimeout>>(undefined)
  const [currentItem, setCurrentItem] = useState(0)

  useEffect(() => () => clearTimeout(resting.current), [])

  const goToItem = (item: number, isStepBack = false) => {
    clearTimeout(resting.current)
    setCurrentItem(item)
    onStep(item, isStepBack)
  }
  const turnTo = (item: number, isStepBack = false) => {
    pages.current?.scrollTo({ x: item * snapToInterval })
    goToItem(item, isStepBack)
  }
  const goOn = () => {
    const next = currentItem + 1
    if (next < pageCount) turnTo(next)
    else if (next === pageCount) {
      goToItem(next)
      onFinish()
    }
  }
  const followSwipe = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const item = Math.round(nativeEvent.contentOffset.x / snapToInterval)
    clearTimeout(resting.current)
    resting.current = setTimeout(() => {
      if (item !== currentItem) goToItem(item)
    }, REST_TIME)
  }

  return (
    <>
      <ScrollView
        ref={pages}
        contentContainerStyle={styles.pages}
        decelerationRate="fast"
        horizontal
        onScroll={followSwipe}
        pagingEnabled
        scrollEventThrottle={16}
        showsHorizontalScrollIndicator={false}
        snapToInterval={snapToInterval}
        style={styles.list}
      >
        {onboardingData.map(({ id, title, text }, index) => (
          <View key={id} style={styles.page}>
            <CarouselPage Picture={pictures[index]} title={title} text={text} width={pageWidth} />
          </View>
        ))}
      </ScrollView>
      <View style={styles.controls}>
        {currentItem > 0 ? (
          <RoundButton
            Icon={ArrowLeft}
            label="app.general.previous"
            color="primary_purple"
            onPress={() => turnTo(currentItem - 1, true)}
          />
        ) : (
          <View style={styles.noArrow} />
        )}
        <PaginationDots amount={pageCount} currentItem={currentItem} />
        <RoundButton
          Icon={ArrowRight}
          label="app.general.next"
          color="primary_purple"
          onPress={goOn}
          testID="onboardingButton"
        />
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  list: { flex: 1, width: '100%', marginTop: vrem(16) },
  // The last page, too, comes to lie at the left edge.
  pages: { paddingRight: entireScreenWidth - snapToInterval },
  page: { height: '100%', paddingLeft: GAP },
  controls: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    alignSelf: 'stretch',
    paddingHorizontal: rem(44),
    paddingVertical: vrem(14),
  },
  noArrow: { width: TOUCH_SIZE },
})
