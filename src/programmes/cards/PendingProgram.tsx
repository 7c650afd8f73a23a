import MailOpen from 'lucide-react-native/icons/mail-open'
import { StyleSheet, View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'

import { setCurrentModal } from '@/core/modals/actions'
import { CardColumn } from '@/dashboard/home/components/CardColumn'
import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { CardBadge } from '@/ui/cards/CardBadge'
import { CARD_PADDING, cardFrame } from '@/ui/cards/cardFrame'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { getMostRelevantPendingProgram } from '../selectors'

/** An invitation that waits for its answer. */
export function PendingProgram() {
  const programme = useSelector(getMostRelevantPendingProgram)
  const dispatch = useDispatch()

  if (!programme) return null
  return (
    <CardColumn>
      <View style={cardFrame.card} testID="PendingProgramCard">
        <View style={cardFrame.row}>
          <CardBadge Icon={MailOpen} />
          <LocalisedText
            translationKey="app.dashboard.pendingPrograms.description_html"
            options={{ programName: programme.name ?? '' }}
            typography="description"
            style={cardFrame.text}
          />
        </View>
        <PrimaryButton
          externalStyles={styles.join}
          onPress={() => dispatch(setCurrentModal('SUCCESS_INVITE_CODE_MODAL'))}
          title="app.dashboard.pendingPrograms.joinNow"
        />
      </View>
    </CardColumn>
  )
}

const styles = StyleSheet.create({
  join: { alignSelf: 'center', marginTop: 0, marginBottom: CARD_PADDING },
})
