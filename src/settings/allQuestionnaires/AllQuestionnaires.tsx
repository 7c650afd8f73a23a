import { FlatList, StyleSheet } from 'react-native'

import type { AnsweredQuestionnaire } from '@/questionnaires/types'
import { Separator } from '@/ui/screen/Separator'
import { appColors } from '@/ui/theme/colors'
import { VerticalSpacing } from '@/ui/theme/spacing'
import { QuestionnaireItem } from './QuestionnaireItem'

type Props = { questionnaires: AnsweredQuestionnaire[] }

export const AllQuestionnaires = ({ questionnaires }: Props) => (
  <FlatList
    data={questionnaires}
    keyExtractor={({ questionnaireUserEventId }) => questionnaireUserEventId}
    renderItem={({ item }) => <QuestionnaireItem {...item} />}
    ListHeaderComponent={Separator}
    ItemSeparatorComponent={Separator}
    ListFooterComponent={Separator}
    contentContainerStyle={styles.content}
    style={styles.page}
  />
)

const styles = StyleSheet.create({
  page: { backgroundColor: appColors.background_purple_3 },
  content: { paddingVertical: VerticalSpacing.l },
})
