/** A browser always runs the newest version. */
export async function navigateToStore() {}
