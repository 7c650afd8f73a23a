import type { Texts } from '../merge'
import { enGB } from './enGB'
import { enUS } from './enUS'

const innermostSpan = /<(b|u|ri|green|danger|style1|style2)>([^<>]*)<\/\1>/

const textsOf = (group: Texts, path = ''): [string, string][] =>
  Object.entries(group).flatMap(([name, member]) =>
    typeof member === 'object' ? textsOf(member, `${path}${name}.`) : [[`${path}${name}`, member]],
  )

const groupsOf = (group: Texts, path = ''): [string, Texts][] =>
  Object.entries(group).flatMap(([name, member]) =>
    typeof member === 'object'
      ? [[`${path}${name}`, member], ...groupsOf(member, `${path}${name}.`)]
      : [],
  )

const withoutPlaceholders = (text: string) => text.replace(/{{\w+}}/g, '')

function isMarkup(text: string) {
  let rest = withoutPlaceholders(text)
  const tags = rest.match(/<\w+>/g) ?? []
  while (innermostSpan.test(rest)) rest = rest.replace(innermostSpan, '$2')
  return !/[<>{}]/.test(rest) && new Set(tags).size === tags.length
}

const isPlain = (text: string) => !/{{|}}|<\/?\w+>/.test(withoutPlaceholders(text))

const isSound = ([key, text]: [string, string]) =>
  typeof text === 'string' &&
  text.trim() !== '' &&
  (key.includes('_html') ? isMarkup(text) : isPlain(text))

const lacksCountForm = ([, forms]: [string, Texts]) =>
  ('one' in forms || 'zero' in forms) && !('one' in forms && 'other' in forms)

test('no American text is misplaced, where no screen would find it', () => {
  const british = new Map(textsOf(enGB.app))
  const onlyAmerican = textsOf(enUS).filter(([key]) => !british.has(key.replace('app.', '')))
  expect(onlyAmerican.map(([key]) => key)).toEqual([
    'app.completeProfile.carerWarning.title',
    'app.completeProfile.carerWarning.subtitle',
    'app.completeProfile.carerWarning.proceed',
  ])
})

test.each([
  ['en-GB', enGB],
  ['en-US', enUS],
])('every text of %s can be drawn', (_, catalogue) => {
  expect(textsOf(catalogue).filter((text) => !isSound(text))).toEqual([])
  expect(groupsOf(catalogue).filter(lacksCountForm)).toEqual([])
})
