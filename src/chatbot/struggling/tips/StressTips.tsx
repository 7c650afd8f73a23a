import { StyleSheet, View } from 'react-native'

import { device } from '@/platform/device'
import { Carousel, carouselItemWidth } from '@/ui/cards/Carousel'
import { entireScreenWidth, rem, vrem } from '@/ui/theme/units'
import { chatSidePadding } from '../../components/sizes'
import { Break, Plans, SelfCare, Smile, Talking } from '../pictures/TipMotifs'
import { StressTip } from './StressTip'

const strugglingArticlesList = [
  { texts: 'app.chats.strugglingArticles.first', Motif: SelfCare },
  { texts: 'app.chats.strugglingArticles.second', Motif: Break },
  { texts: 'app.chats.strugglingArticles.third', Motif: Talking },
  { texts: 'app.chats.strugglingArticles.fourth', Motif: Plans },
  { texts: 'app.chats.strugglingArticles.fifth', Motif: Smile },
] as const

const sidePadding = rem(29)
const itemWidth = device.isTablet ? carouselItemWidth : entireScreenWidth - 2 * sidePadding

export const StressTips = () => (
  <View style={styles.edgeToEdge}>
    <Carousel itemWidth={itemWidth} sidePadding={sidePadding}>
      {strugglingArticlesList.map((tip) => (
        <StressTip key={tip.texts} {...tip} width={itemWidth} />
      ))}
    </Carousel>
  </View>
)

const styles = StyleSheet.create({
  edgeToEdge: { marginTop: vrem(25), marginHorizontal: -chatSidePadding },
})
