import type { TranslationKey } from '@/i18n/types'

type Page = { id: string; title: TranslationKey; text: TranslationKey }

/** The first-run pages in their order. */
export const onboardingData: Page[] = [
  {
    id: 'onboardingStep1',
    title: 'app.onboarding.pages.first.title',
    text: 'app.onboarding.pages.first.text',
  },
  {
    id: 'onboardingStep2',
    title: 'app.onboarding.pages.second.title',
    text: 'app.onboarding.pages.second.text',
  },
  {
    id: 'onboardingStep3',
    title: 'app.onboarding.pages.third.title',
    text: 'app.onboarding.pages.third.text',
  },
]
