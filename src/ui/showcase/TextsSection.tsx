/*
 * Renders a sample of each typography, then translated texts with different options, then the
 * typed texts exactly as they are. It holds no state: everything comes from the theme, the
 * translations and the list of typed texts.
 */
import { View } from 'react-native'

import { LocalisedText } from '../text/LocalisedText'
import { appColors } from '../theme/colors'
import { typographyStyles } from '../theme/typography'
import type { Typography } from '../theme/typography'
import { typedTexts } from './typedTexts'

/**
 * Object.keys is typed as string[], so the cast restores the key type. A style added to the theme
 * appears here without further work.
 */
const typographies = Object.keys(typographyStyles) as Typography[]

/** Every look of a text, and texts that nobody wrote for this app. */
export function TextsSection() {
  // The note is filled with typedTexts[1], the text with braces and tags, so reordering that list
  // changes what is tested inside an _html translation. The typed texts also serve as React keys
  // and must therefore differ from one another.
  return (
    <View style={{ gap: 12 }}>
      {typographies.map((typography) => (
        <LocalisedText key={typography} verbatim={typography} typography={typography} />
      ))}
      <LocalisedText
        translationKey="app.dashboard.todaysSchedule.questionnaires.event.overdue_html"
        options={{ count: 3 }}
      />
      <LocalisedText translationKey="app.login.signUp.fields.EULA_html" />
      <LocalisedText translationKey="app.questionnaire.EQ5D.welcome.description.first_html" />
      <LocalisedText
        translationKey="app.reports.sleepDetails.title_html"
        options={{ startDate: '1 May', endDate: '7 May' }}
        externalBindingStyles={[
          { color: appColors.primary_plum },
          { color: appColors.accent_green },
        ]}
      />
      <LocalisedText
        translationKey="app.mycare.logAppointment.keptNote_html"
        options={{ note: typedTexts[1] }}
      />
      {[0, 1, 2].map((count) => (
        <LocalisedText
          key={count}
          translationKey="app.logs.activitiesLogsList.steps"
          options={{ count }}
        />
      ))}
      <LocalisedText translationKey="app.general.errors.GENERAL_ERROR_MESSAGE" />
      <LocalisedText translationKey="app.dashboard.projectsFeed.title" />
      {typedTexts.map((text) => (
        <LocalisedText key={text} verbatim={text} typography="description" />
      ))}
    </View>
  )
}
