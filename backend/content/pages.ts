/*
 * Builds the fixed pages, keyed by the link under which the page route looks them up. The film's
 * address is passed in because it differs by request; it ends up as a Markdown link in the
 * instructions and as an embed card, written as JSON, in the page that has `mobiledoc` in place of
 * a body. The entries carry no `contentId`, since the route makes it from the link.
 */
import type { ContentPage } from '@/content/pages/types'

const paragraph =
  'This is the text of the local stand-in. The service that people use has the real one, which its editors keep up to date.'

/**
 * Repeats the paragraph six times with blank lines between, which gives the page some length.
 */
const legalText = (header: string) => ({ header, body: Array(6).fill(paragraph).join('\n\n') })

const instructions = (film: string) => `
## What the app is for

It keeps your treatment plan at hand, and helps you tell your care team how things are going.

## Day by day

- **Schedule** shows your doses and appointments. Mark each as taken, skipped or attended.
- **Track** is where you log symptoms, feelings and vital signs.
- **Reports** shows how they change, ready for your next appointment.

## Take a breath

[A short breathing exercise](${film})

## When you feel unwell

Nobody watches your logs as you make them. Call your care team, or read [where to get urgent help](https://example.org/urgent-help).
`

/** The pages by their links, with the film at the given address in those that show one. */
export const pagesWith = (film: string): Record<string, Omit<ContentPage, 'contentId'>> => ({
  eula: legalText('End User License Agreement'),
  'privacy-policy': legalText('Privacy policy'),
  'terms-conditions': legalText('Terms and conditions'),
  'dorrowbank-app-instructions-for-use': { header: 'How to use the app', body: instructions(film) },
  kqvt: { header: 'The study', mobiledoc: JSON.stringify({ cards: [['embed', { url: film }]] }) },
})
