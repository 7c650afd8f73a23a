import { buildSettings } from '../buildSettings'

/** A browser has no text size of its own for the app, so the page can set one. */
export const textScale = Number(buildSettings.TEXT_SCALE ?? 1)
