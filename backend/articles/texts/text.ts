import type { Picture } from '@backend/content/mediaRoutes'

/** What an editor writes of a sample article. */
export type Text = {
  header: string
  snippet: string
  author: string
  picture: Picture
  tags: string[]
  tips: string[]
  hasFilm?: boolean
}

const film = (address: string) => `
## Breathe along

[A short breathing exercise](${address})

There are [more ways to relax](www.example.org/relax) on our website.
`

export const bodyOf = ({ snippet, tips, hasFilm }: Text, filmAddress: string) => `
**${snippet}**

## In short

${tips.map((tip) => `- ${tip}`).join('\n')}
${hasFilm ? film(filmAddress) : ''}
## Go at your own pace

Take what is useful and leave the rest. Everyone is different, and your care team knows you best: if something worries you, they would always rather hear from you.

*This is a sample text, not medical advice.*
`
