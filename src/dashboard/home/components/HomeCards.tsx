import { useDeferredValue } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSelector } from 'react-redux'

import { TopArticlesContainer } from '@/content/articles/top/TopArticlesContainer'
import { RecommendedCoursesContainer } from '@/content/courses/components/RecommendedCoursesContainer'
import { getSelectedTerritory } from '@/i18n/selectors'
import { PendingProgram } from '@/programmes/cards/PendingProgram'
import { ProjectsCards } from '@/programmes/cards/ProjectsCards'
import { RequestedSymptomsContainer } from '@/programmes/cards/RequestedSymptomsContainer'
import { rem } from '@/ui/theme/units'
import { BreathingCardsContainer } from '../../breathing/components/BreathingCardsContainer'
import { CompleteProfileCardContainer } from '../../completeProfile/CompleteProfileCardContainer'
import { CompleteLog } from '../../dailyLog/components/CompleteLog'
import { DataUsageInfo } from '../../information/components/DataUsageInfo'
import { LearnAboutTheAppCardContainer } from '../../information/components/LearnAboutTheAppCardContainer'
import { TodaySchedule } from '../../todaySchedule/TodaySchedule'
import { WeeklyEmailsCardContainer } from '../../weeklyEmails/WeeklyEmailsCardContainer'
import { CardColumn } from './CardColumn'
import { TodayFailure } from './TodayFailure'

const SuggestedArticles = () =>
  useSelector(getSelectedTerritory) !== 'US' && <TopArticlesContainer />

/** They lie below the edge of the screen, and are drawn once the day's own blocks stand. */
const LowerBlocks = () =>
  useDeferredValue(true, false) && (
    <>
      <BreathingCardsContainer />
      <RecommendedCoursesContainer />
      <SuggestedArticles />
      <CardColumn>
        <LearnAboutTheAppCardContainer />
        <WeeklyEmailsCardContainer />
        <DataUsageInfo />
      </CardColumn>
    </>
  )

/** The blocks of the home screen in their order. One that has nothing to say draws nothing. */
export const HomeCards = () => (
  <View style={styles.blocks} testID="homeScreenContainer">
    <TodayFailure />
    <CompleteLog />
    <TodaySchedule />
    <RequestedSymptomsContainer />
    <PendingProgram />
    <CompleteProfileCardContainer />
    <ProjectsCards />
    <LowerBlocks />
  </View>
)

const styles = StyleSheet.create({
  blocks: { gap: rem(24), paddingTop: rem(20) },
})
