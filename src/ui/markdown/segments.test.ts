import { lexer } from 'marked'
import type { MarkedToken, Tokens } from 'marked'

import { splitAtMedia } from './segments'

const rawOf = (tokens: MarkedToken[]): string =>
  tokens
    .map((token) =>
      'tokens' in token && token.tokens
        ? `${token.type}(${rawOf(token.tokens as MarkedToken[])})`
        : 'text' in token && token.text,
    )
    .join('')

/** The segments of a paragraph, in short. */
const split = (markdown: string) =>
  splitAtMedia((lexer(markdown)[0] as Tokens.Paragraph).tokens as MarkedToken[]).map((segment) => {
    if (segment.kind === 'text') return rawOf(segment.tokens)
    if (segment.kind === 'video') return { video: segment.url }
    return { image: segment.image.href, target: segment.target }
  })

test.each([
  ['Take **no *ibuprofen* today**.', ['Take strong(no em(ibuprofen) today).']],
  [
    'See [how](https://a.org/x.mp4?y=1) first',
    ['See ', { video: 'https://a.org/x.mp4?y=1' }, 'first'],
  ],
  [
    '**Now [how](https://a.org/x.mp4/page) and then**',
    ['strong(Now )', { video: 'https://a.org/x.mp4/page' }, 'strong( and then)'],
  ],
  ['[how](file:///x.mp4)', ['link(how)']],
  ['[![Map](m.png)](https://a.org)', [{ image: 'm.png', target: 'https://a.org' }]],
])('%s', (markdown, segments) => {
  expect(split(markdown)).toEqual(segments)
})
