/** A browser has no store to rate the app in. */
export const requestStoreReview = async () => {}
