import { ScrollView, StyleSheet, View } from 'react-native'

import { PressableCard } from '@/ui/cards/PressableCard'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { Spacing, VerticalSpacing } from '@/ui/theme/spacing'
import { entireScreenWidth, rem } from '@/ui/theme/units'
import { Cover } from '../../components/Cover'

type Project = { projectId: string; name?: string | null; imageUrl?: string | null }

type Props = {
  /** Those of the user's programmes that have articles. */
  projects: Project[]
  /** The user belongs to one programme only, whose card takes the whole width. */
  isOnlyProject: boolean
  onProjectPress: (projectId: string) => void
}

const INSET = rem(6)

/** The libraries of the user's programmes, above the general one. */
export const ProjectsHorizontalList = ({ projects, isOnlyProject, onProjectPress }: Props) => (
  <View style={styles.block}>
    <LocalisedText
      translationKey="app.programmes.articles.title"
      typography="descriptionSemiBold"
      role="heading"
      marginHorizontal={INSET}
    />
    <ScrollView
      contentContainerStyle={styles.cards}
      horizontal
      showsHorizontalScrollIndicator={false}
    >
      {projects.map(({ projectId, name, imageUrl }) => (
        <PressableCard
          key={projectId}
          onPress={() => onProjectPress(projectId)}
          style={isOnlyProject ? styles.onlyCard : styles.card}
        >
          <Cover address={imageUrl} style={styles.cover}>
            <LocalisedText
              verbatim={name}
              typography="descriptionSemiBold"
              color="primary_white"
              numberOfLines={2}
            />
          </Cover>
        </PressableCard>
      ))}
    </ScrollView>
  </View>
)

const styles = StyleSheet.create({
  block: { gap: VerticalSpacing.s, marginVertical: VerticalSpacing.s },
  cards: { gap: rem(12), paddingHorizontal: INSET },
  card: { width: rem(340) },
  onlyCard: { width: entireScreenWidth - 2 * (Spacing.s + INSET) },
  cover: { height: 111, padding: rem(15) },
})
