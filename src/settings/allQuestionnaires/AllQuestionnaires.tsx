import { useRef } from 'react'
import { FlatList, StyleSheet } from 'react-native'

import type { AnsweredQuestionnaire } from '@/questionnaires/types'
import { Separator } from '@/ui/screen/Separator'
import { Sight } from '@/ui/scroll/Sight'
import { appColors } from '@/ui/theme/colors'
import { VerticalSpacing } from '@/ui/theme/spacing'
import { QuestionnaireItem } from './QuestionnaireItem'

type Props = { questionnaires: AnsweredQuestionnaire[] }

export function AllQuestionnaires({ questionnaires }: Props) {
  const list = useRef<FlatList>(null)
  return (
    <Sight scroll={list}>
      <FlatList
        ref={list}
        data={questionnaires}
        keyExtractor={({ questionnaireUserEventId }) => questionnaireUserEventId}
        renderItem={({ item }) => <QuestionnaireItem {...item} />}
        ListHeaderComponent={Separator}
        ItemSeparatorComponent={Separator}
        ListFooterComponent={Separator}
        contentContainerStyle={styles.content}
        style={styles.page}
      />
    </Sight>
  )
}

const styles = StyleSheet.create({
  page: { backgroundColor: appColors.background_purple_3 },
  content: { paddingVertical: VerticalSpacing.l },
})
