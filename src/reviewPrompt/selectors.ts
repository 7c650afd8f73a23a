import type { WithReviewPrompt } from './types'

export const getReviewPrompt = ({ reviewPrompt }: WithReviewPrompt) => reviewPrompt
