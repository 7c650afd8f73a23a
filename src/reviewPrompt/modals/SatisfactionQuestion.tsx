import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { I18n } from '@/i18n/I18n'
import { useLocale } from '@/i18n/useLocale'
import { touchArea } from '@/ui/buttons/touchArea'
import { ChoiceArea } from '@/ui/inputs/ChoiceArea'
import { ModalBody } from '@/ui/modal/ModalBody'
import { ModalButtons } from '@/ui/modal/ModalButtons'
import { SatisfactionFace } from '@/ui/pictures/SatisfactionFace'
import type { SatisfactionGrade } from '@/ui/pictures/SatisfactionFace'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { rem, vrem } from '@/ui/theme/units'

const ratings: SatisfactionGrade[] = [1, 2, 3, 4, 5]

type Props = { onSubmit: (grade: SatisfactionGrade) => void; onDismiss: () => void }

export function SatisfactionQuestion({ onSubmit, onDismiss }: Props) {
  useLocale()
  const [chosen, setChosen] = useState<SatisfactionGrade>()
  const meanings = {
    1: I18n.t('app.common.CSATModal.dissatisfy'),
    5: I18n.t('app.common.CSATModal.satisfy'),
  } as Record<number, string>

  return (
    <>
      <ModalBody>
        <LocalisedText
          translationKey="app.common.CSATModal.title"
          typography="descriptionSemiBold"
          role="heading"
          textAlign="center"
        />
        <View role="radiogroup" style={styles.faces}>
          {ratings.map((grade) => (
            <ChoiceArea
              key={`${grade}_satisfactionRating`}
              accessibilityLabel={[grade, meanings[grade]].filter(Boolean).join(', ')}
              isChosen={grade === chosen}
              onPress={() => setChosen(grade)}
              role="radio"
              style={touchArea.area}
              testID={`ratingGrade_${grade}`}
            >
              <SatisfactionFace grade={grade} isChosen={grade === chosen} size={rem(33)} />
            </ChoiceArea>
          ))}
        </View>
        <View style={styles.ends}>
          <LocalisedText
            translationKey="app.common.CSATModal.dissatisfy"
            typography="extraSmallDescription"
          />
          <LocalisedText
            translationKey="app.common.CSATModal.satisfy"
            typography="extraSmallDescription"
            textAlign="right"
          />
        </View>
      </ModalBody>
      <ModalButtons
        button={{
          isActive: chosen !== undefined,
          onPress: () => chosen && onSubmit(chosen),
          testID: 'submitCSATReviewButton',
          title: 'app.common.CSATModal.submit',
        }}
        link={{
          onPress: onDismiss,
          testID: 'notNowCSATReviewButton',
          title: 'app.common.CSATModal.notNow',
        }}
      />
    </>
  )
}

const styles = StyleSheet.create({
  faces: { flexDirection: 'row', justifyContent: 'space-between', marginTop: vrem(20) },
  ends: { flexDirection: 'row', justifyContent: 'space-between', gap: rem(20) },
})
