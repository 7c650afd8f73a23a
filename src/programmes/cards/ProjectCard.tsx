import { StyleSheet, View } from 'react-native'

import type { UserProject } from '@/accounts/user/types'
import { Cover } from '@/content/articles/components/Cover'
import { I18n } from '@/i18n/I18n'
import { CardChevron } from '@/ui/cards/CardChevron'
import { cardFrame } from '@/ui/cards/cardFrame'
import { carouselItemWidth } from '@/ui/cards/Carousel'
import { PressableCard } from '@/ui/cards/PressableCard'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { rem } from '@/ui/theme/units'
import { getProjectPeriod } from '../period'

function periodLine({ dateConsentGiven, projectPeriod }: UserProject) {
  const period = getProjectPeriod(dateConsentGiven, projectPeriod)
  const isOpenEnded = !!period && !projectPeriod
  return isOpenEnded ? I18n.t('app.programmes.single.from', { postfix: period }) : period
}

type Props = { project: UserProject; onPress: () => void }

export const ProjectCard = ({ project, onPress }: Props) => (
  <PressableCard onPress={onPress} style={styles.card} testID={`project_${project.projectId}`}>
    <Cover address={project.imageThumbnailUrl} style={styles.thumbnail} />
    <View style={[cardFrame.row, cardFrame.text]}>
      <View style={[cardFrame.text, styles.texts]}>
        <LocalisedText verbatim={project.name} typography="smallDescriptionSemiBold" />
        <LocalisedText
          verbatim={periodLine(project)}
          typography="extraSmallDescription"
          numberOfLines={2}
        />
        <LocalisedText
          translationKey="app.dashboard.projectsFeed.readMore"
          typography="smallDescriptionSemiBold"
          color="primary_purple"
        />
      </View>
      <CardChevron />
    </View>
  </PressableCard>
)

const styles = StyleSheet.create({
  card: { flexDirection: 'row', width: carouselItemWidth },
  thumbnail: { width: rem(110), backgroundColor: appColors.background_plum_1 },
  texts: { gap: rem(6) },
})
