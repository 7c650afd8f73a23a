import { useState } from 'react'
import { StyleSheet } from 'react-native'

import type { UserProject } from '@/accounts/user/types'
import { CardColumn } from '@/dashboard/home/components/CardColumn'
import { writeToDataProtection } from '@/platform/mail'
import { OutlineButton } from '@/ui/buttons/OutlineButton'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { sideDashboardPadding } from '@/ui/theme/spacing'
import { TopProgrammeArticlesContainer } from '../../articles/TopProgrammeArticlesContainer'
import { RequestedSymptomsContainer } from '../../cards/RequestedSymptomsContainer'
import { getProgramPeriodPreposition, getProjectPeriod } from '../../period'
import { MailText } from './MailText'
import { TodaysQuestionnaires } from './TodaysQuestionnaires'

type Props = { project: UserProject; onViewConsent: () => void }

const askToWithdraw = () => writeToDataProtection('Program-Withdrawal')

/** What a programme asks of a member and offers them. */
export function Participation({ project, onViewConsent }: Props) {
  const { dateConsentGiven, projectPeriod } = project
  const name = project.name ?? ''
  const [openedAt] = useState(Date.now)
  const period = getProjectPeriod(dateConsentGiven, projectPeriod)
  const tense = getProgramPeriodPreposition(dateConsentGiven, projectPeriod, openedAt)

  return (
    <>
      {!!period && (
        <LocalisedText
          translationKey="app.programmes.single.body_html"
          options={{ project: name, period, tense }}
          typography="description"
          marginHorizontal={sideDashboardPadding}
        />
      )}
      <TodaysQuestionnaires />
      <TopProgrammeArticlesContainer name={name} />
      <RequestedSymptomsContainer />
      <CardColumn>
        <OutlineButton
          externalStyles={styles.button}
          onPress={onViewConsent}
          title="app.programmes.single.viewConsent"
        />
        <MailText
          options={{ project: name }}
          text="app.programmes.single.withdraw_html"
          write={askToWithdraw}
        />
      </CardColumn>
    </>
  )
}

const styles = StyleSheet.create({ button: { width: '100%', marginTop: 0 } })
