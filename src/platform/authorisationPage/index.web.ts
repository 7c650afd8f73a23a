/** In a tab of its own, the link back would start a second app beside this one. */
export const openAuthorisationPage = async (url: string) => location.assign(url)
