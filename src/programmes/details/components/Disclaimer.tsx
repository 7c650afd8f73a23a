import { StyleSheet, View } from 'react-native'

import type { UserProject } from '@/accounts/user/types'
import { crashReporting } from '@/platform/crashReporting'
import { openLink } from '@/platform/links'
import { Markdown } from '@/ui/markdown/Markdown'
import { sideDashboardPadding } from '@/ui/theme/spacing'

export function Disclaimer({
  disclaimer,
  projectId,
}: Pick<UserProject, 'disclaimer' | 'projectId'>) {
  const open = (url: string) =>
    openLink(url).catch((error) =>
      crashReporting.captureException(error, { level: 'warning', tags: { url, projectId } }),
    )
  if (!disclaimer) return null
  return (
    <View style={styles.section} testID="DisclaimerSection">
      <Markdown markdownBody={disclaimer} onLinkPress={open} />
    </View>
  )
}

const styles = StyleSheet.create({ section: { paddingHorizontal: sideDashboardPadding } })
