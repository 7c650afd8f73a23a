import type { ArticleTag, ListedTag } from './types'

export const allTagId = 'ALL'
export const recentArticlesTagId = 'LAST_READ'
export const favouriteTagId = 'FAVOURITE'

export const favouriteTag: ArticleTag = { id: favouriteTagId, title: 'FAVOURITE' }
export const stressTag: ListedTag = { id: 'STRESS', title: 'app.articles.tags.stress' }

export const tagList: ListedTag[] = [
  { id: allTagId, title: 'app.articles.tags.all' },
  { id: recentArticlesTagId, title: 'app.articles.tags.last' },
  { id: 'NAUSEA', title: 'app.articles.tags.nausea' },
  { id: 'FATIGUE', title: 'app.articles.tags.fatigue' },
  { id: 'PAIN', title: 'app.articles.tags.pain' },
  stressTag,
  { id: 'COVID_19', title: 'app.articles.tags.covid_19' },
  { id: 'PRE_TREATMENT', title: 'app.articles.tags.preTreatment' },
  { id: 'TREATMENT', title: 'app.articles.tags.treatment' },
  { id: 'POST_TREATMENT', title: 'app.articles.tags.postTreatment' },
  { id: 'CHEMOTHERAPY', title: 'app.articles.tags.chemotherapy' },
  { id: 'SURGERY', title: 'app.articles.tags.surgery' },
  { id: 'IMMUNOTHERAPY', title: 'app.articles.tags.immunotherapy' },
  { id: 'RADIOTHERAPY', title: 'app.articles.tags.radiotherapy' },
  { id: 'LIFESTYLE', title: 'app.articles.tags.lifestyle' },
  { id: 'EXERCISE', title: 'app.articles.tags.exercise' },
  { id: 'SLEEP', title: 'app.articles.tags.sleep' },
  { id: 'NUTRITION', title: 'app.articles.tags.nutrition' },
  { id: 'RECIPE', title: 'app.articles.tags.recipe' },
  { id: 'MOOD', title: 'app.articles.tags.mood' },
  { id: 'MYTH_BUSTER', title: 'app.articles.tags.mythBusters' },
  { id: 'PATIENT_STORIES', title: 'app.articles.tags.patientStory' },
  { id: 'FEMALE_ONLY', title: 'app.articles.tags.femaleSpecific' },
  { id: 'MALE_ONLY', title: 'app.articles.tags.maleSpecific' },
  { id: 'TO_READ', title: 'app.articles.tags.toRead' },
  { id: 'TO_DO', title: 'app.articles.tags.todo' },
]
