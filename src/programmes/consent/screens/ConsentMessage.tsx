import { StyleSheet } from 'react-native'
import { useSelector } from 'react-redux'

import { Markdown } from '@/ui/markdown/Markdown'
import { ScreenContainer } from '@/ui/screen/ScreenContainer'
import { VerticalSpacing } from '@/ui/theme/spacing'
import { getCurrentProject } from '../../selectors'

/** What a member has consented to, to read again. */
export function ConsentMessage() {
  const project = useSelector(getCurrentProject)
  return (
    <ScreenContainer
      containerStyles={styles.page}
      contentWrapperType="ScrollView"
      testID={`ConsentMessageScreen-${project?.name ?? ''}`}
    >
      <Markdown markdownBody={project?.consentMessage} />
    </ScreenContainer>
  )
}

const styles = StyleSheet.create({ page: { paddingVertical: VerticalSpacing.xl } })
