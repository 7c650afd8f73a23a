import { asExcerpt, findInArticles, splitAtMatch } from './matching'

test.each([
  ['Managing fatigue during chemotherapy', 'CHEMO', '...g fatigue during [chemo]therapy'],
  ['nineteen letters - x', 'x', 'nineteen letters - [x]'],
  ['twenty letters now: x', 'x', '...nty letters now: [x]'],
  ['A long text that lacks what is sought', 'zebra', 'A long text that lacks what is sought[]'],
  ['Große Straße', 'str', 'Große [Str]aße'],
  ['Rest (often).', '(', 'Rest [(]often).'],
  ['Rest (often).', '.', 'Rest (often)[.]'],
])('the excerpt of "%s" for "%s"', (text, sought, shown) => {
  const { lead, found, rest } = asExcerpt(splitAtMatch(text, sought))
  expect(`${lead}[${found}]${rest}`).toBe(shown)
})

const walking = { articleId: 1, author: 'Teagan', header: 'Walking', snippet: 'Outdoors' }
const tea = { articleId: 2, author: 'Teagan', header: 'Tea', snippet: 'Ginger tea' }
const bare = { articleId: 3, author: null }

test.each([
  ['the backend has found are all listed, matching snippets first', true, [tea, walking]],
  ['were loaded before are listed only if they hold the text', false, [tea]],
])('articles that %s', (_, isAnswer, texts) => {
  expect(findInArticles([walking, bare, tea], 'tea', isAnswer)).toEqual({
    authors: ['Teagan'],
    titles: [tea],
    texts,
  })
})
