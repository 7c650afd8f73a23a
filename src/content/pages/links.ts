export const LEARN_ABOUT_THE_APP_CONTENT = 'dorrowbank-app-instructions-for-use'
/** The page that holds the video of the partner study. */
export const KQVTVideoLink = 'kqvt'

/** Links also come from outside the app; nothing, or dots alone, would name another address. */
export const isContentLink = (link?: string): link is string => !!link && !/^\.{1,2}$/.test(link)

/** The first web address among the quoted texts of a page in its editors' format. */
export const findVideoLink = (mobiledoc?: string | null) =>
  mobiledoc?.split('"').find((piece) => piece.includes('http')) ?? ''
