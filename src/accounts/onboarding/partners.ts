import type { Partner } from './components/Partners'

/** The logos belong to their owners: a build that may show some lists them here. */
export const partners: Partner[] = []
