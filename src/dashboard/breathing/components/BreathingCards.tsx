import { StyleSheet, View } from 'react-native'

import { Carousel, carouselItemWidth } from '@/ui/cards/Carousel'
import { PressableCard } from '@/ui/cards/PressableCard'
import { BlockTitle } from '@/ui/text/BlockTitle'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { rem } from '@/ui/theme/units'
import { breathingCards } from '../breathingCards'
import type { BreathingCard } from '../breathingCards'
import { previews } from '../pictures/Previews'

function Card({ card, onPress }: { card: BreathingCard; onPress: () => void }) {
  const Preview = previews[card.id]
  return (
    <PressableCard onPress={onPress} style={styles.card} testID={card.id}>
      <View style={styles.picture}>
        <Preview />
      </View>
      <View style={styles.texts}>
        <LocalisedText translationKey={card.label} typography="smallDescriptionSemiBold" />
        <LocalisedText translationKey={card.description} typography="smallDescription" />
        <LocalisedText
          translationKey="app.dashboard.breathingCard.start"
          typography="smallDescriptionSemiBoldItalic"
          color="primary_purple"
          marginTop="auto"
        />
      </View>
    </PressableCard>
  )
}

export const BreathingCards = ({ onItemPress }: { onItemPress: (card: BreathingCard) => void }) => (
  <View>
    <BlockTitle label="app.dashboard.breathingCard.header" />
    <Carousel>
      {breathingCards.map((card) => (
        <Card key={card.id} card={card} onPress={() => onItemPress(card)} />
      ))}
    </Carousel>
  </View>
)

const styles = StyleSheet.create({
  card: { flexDirection: 'row', width: carouselItemWidth, minHeight: rem(110) },
  picture: {
    width: rem(110),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: appColors.background_plum_1,
  },
  texts: { flex: 1, paddingHorizontal: rem(20), paddingVertical: rem(16) },
})
