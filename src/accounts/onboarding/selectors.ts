import type { WithOnboarding } from './types'

export const getIsFirstRun = ({ onboarding }: WithOnboarding) => onboarding.isFirstRun
