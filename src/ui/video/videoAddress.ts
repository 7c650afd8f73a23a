/** A link to a film is drawn as a player; only pages of the web are loaded unasked. */
export const isVideo = (url: string) => url.includes('.mp4') && /^https?:/i.test(url)

/** Beside each film lies its first picture. */
export const getThumbnailUrl = (videoUrl: string) =>
  `${videoUrl.slice(0, videoUrl.lastIndexOf('.'))}_thumbnail.jpg`
