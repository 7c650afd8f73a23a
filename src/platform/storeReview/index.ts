import { requestReview } from 'expo-store-review'

/** Asks for a rating in the store; the phone decides whether it shows anything. */
export const requestStoreReview = () => requestReview()
