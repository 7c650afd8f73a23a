/*
 * Renders a page of screen parts around two pieces of state, a search text and a report line. Both
 * search bars are bound to the same text, so what is typed in one appears in the other, and the
 * progress bar reads it too. Button presses, submits and retries lead nowhere: they only write a
 * sentence into the report.
 */
import { useState } from 'react'
import { View } from 'react-native'

import { PulsatingDot } from '../animation/PulsatingDot'
import { KeyboardDismissButton } from '../buttons/KeyboardDismissButton'
import { SearchBar } from '../inputs/SearchBar'
import { HeartPicture } from '../pictures/HeartPicture'
import { EmptyNotice } from '../screen/EmptyNotice'
import { LoadFailure } from '../screen/LoadFailure'
import { ProgressBar } from '../screen/ProgressBar'
import { Spinner } from '../screen/Spinner'
import { BlockTitle } from '../text/BlockTitle'
import { LocalisedText } from '../text/LocalisedText'
import { typographyStyles } from '../theme/typography'
import { rem } from '../theme/units'

export function ScreenPartsSection() {
  const [search, setSearch] = useState('')
  // Each report overwrites the one before. Submitting while "head" is typed gives "Search for
  // head".
  const [report, setReport] = useState('')
  // The text is shared, so a reset in either bar empties both and takes the progress from 100 back
  // to 25.
  const clear = () => setSearch('')

  return (
    <>
      <SearchBar
        placeholder="app.logs.selectSymptom.searchPlaceholder"
        value={search}
        onChangeText={setSearch}
        onResetText={clear}
        onRightButtonPress={() => setReport('Suggest a symptom')}
        onSubmitEditing={() => setReport(`Search for ${search}`)}
      />
      <SearchBar
        placeholder="app.articles.list.search"
        value={search}
        onChangeText={setSearch}
        onResetText={clear}
      />
      <LocalisedText verbatim={report} marginVertical={rem(24)} />
      <BlockTitle
        label="app.dashboard.todaysSchedule.title_html"
        options={{ amountOfEvents: 8, completedEvents: 3 }}
        externalBindingStyles={[typographyStyles.description]}
        containerStyle={{ width: '100%' }}
      />
      <View style={{ padding: rem(24) }}>
        <PulsatingDot />
      </View>
      <ProgressBar progress={search ? 100 : 25} />
      <Spinner />
      <EmptyNotice Picture={HeartPicture} text="app.chats.saved.empty" />
      <LoadFailure onRetry={() => setReport('Retry')} />
      <KeyboardDismissButton />
    </>
  )
}
