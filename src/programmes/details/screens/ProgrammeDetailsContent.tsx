import { StyleSheet, View } from 'react-native'

import type { UserProject } from '@/accounts/user/types'
import { Cover } from '@/content/articles/components/Cover'
import { ChevronLink } from '@/ui/buttons/ChevronLink'
import { ScreenContainer } from '@/ui/screen/ScreenContainer'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { sideDashboardPadding } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'
import { USER_PROJECT_STATUS } from '../../types'
import { Disclaimer } from '../components/Disclaimer'
import { EndedParticipation } from '../components/EndedParticipation'
import { Participation } from '../components/Participation'

type BodyProps = { project: UserProject; onViewConsent: () => void }
type Props = Omit<BodyProps, 'project'> & { project?: UserProject; onBackToHome: () => void }

function Body({ project, onViewConsent }: BodyProps) {
  switch (project.status) {
    case USER_PROJECT_STATUS.PROJECT_COMPLETED:
      return <EndedParticipation text="app.programmes.single.bodyProjectCompleted" />
    case USER_PROJECT_STATUS.CONSENT_WITHDRAWN:
      return (
        <EndedParticipation text="app.programmes.single.consentWithdrawn" name={project.name} />
      )
    default:
      return <Participation onViewConsent={onViewConsent} project={project} />
  }
}

export const ProgrammeDetailsContent = ({ project, onBackToHome, onViewConsent }: Props) => (
  <ScreenContainer
    containerStyles={styles.page}
    contentWrapperType="ScrollView"
    testID="ProgramDetailsScreen"
  >
    {project && (
      <Cover address={project.imageUrl} style={styles.hero} testID="projectImage">
        <LocalisedText
          verbatim={project.name}
          typography="h1"
          color="primary_white"
          role="heading"
        />
      </Cover>
    )}
    <ChevronLink
      direction="back"
      onPress={onBackToHome}
      style={styles.back}
      title="app.programmes.single.back"
    />
    {project && (
      <View style={styles.blocks}>
        <Body onViewConsent={onViewConsent} project={project} />
        <Disclaimer disclaimer={project.disclaimer} projectId={project.projectId} />
      </View>
    )}
  </ScreenContainer>
)

const styles = StyleSheet.create({
  // The blocks that the page shares with Home bring their own margins.
  page: { paddingHorizontal: 0, paddingBottom: rem(30) },
  hero: { minHeight: 210, paddingBottom: 28, paddingHorizontal: sideDashboardPadding },
  back: {
    alignSelf: 'flex-start',
    marginVertical: rem(6),
    marginLeft: sideDashboardPadding - rem(5),
  },
  blocks: { gap: rem(24) },
})
