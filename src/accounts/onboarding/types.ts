export type OnboardingState = { isFirstRun: boolean }
export type WithOnboarding = { onboarding: OnboardingState }
