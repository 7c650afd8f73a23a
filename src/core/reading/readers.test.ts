import {
  boolean,
  both,
  date,
  either,
  figure,
  id,
  listOf,
  mapOf,
  number,
  oneOf,
  only,
  or,
  orEmpty,
  record,
  text,
  word,
} from './readers'
import type { Reader } from './readers'

type Pill = {
  name: string
  strength: number | null
  times: string[]
  colour?: string
  maker?: { country: string } | null
}

const aPill = record<Pill>(
  { name: word, strength: or(number, null), times: or(listOf(word), []) },
  { colour: text, maker: or(record({ country: word }), null) },
)

function readWith<Value>(read: Reader<Value>, value: unknown) {
  const faults = new Set<string>()
  return { read: read(value, faults), faults: [...faults].sort().join() }
}

const sound = { name: 'Zinc', strength: 5, times: ['08:00'], colour: 'white', maker: null }

test.each<[string, unknown, object, string]>([
  ['nothing', {}, {}, ''],
  ['a field that may be missing', { strength: undefined }, { strength: null }, ''],
  ['a list', { times: 'at night' }, { times: [] }, ''],
  ['one of a list', { times: ['08:00', null, '20:00'] }, { times: ['08:00', '20:00'] }, 'entry'],
  ['what need not be there', { colour: { red: 9 } }, { colour: undefined }, 'colour'],
  ['a field of a field', { maker: { country: '' } }, { maker: null }, 'country'],
])('a record that lacks %s is whole but for that', (_, broken, rest, faults) => {
  const given = { ...sound, ...(broken as object), addedLater: true }
  expect(readWith(aPill, given)).toEqual({ read: { ...given, ...rest }, faults })
})

test.each<[string, unknown, unknown, string]>([
  ['costs a list only itself', [sound, null, { ...sound, name: '' }], [sound], 'entry,name'],
  ['is not a list without entries', [null, { strength: 5 }], undefined, 'entry,name'],
  ['has no place in an empty list', [], [], ''],
  ['is no list', { 0: sound }, undefined, ''],
])('what cannot be read %s', (_, given, read, faults) => {
  expect(readWith(listOf(aPill), given)).toEqual({ read, faults })
})

test('what is sound stays the same object, so that nothing is drawn again', () => {
  const given = { name: 'Zinc', strength: 5 }
  expect(readWith(record<typeof given>({ name: word, strength: number }), given).read).toBe(given)
})

test.each<[string, Reader<unknown>, unknown[], unknown[]]>([
  ['text', text, ['', 7, true, null, {}], ['', '7', undefined, undefined, undefined]],
  ['word', word, ['a', '', 0], ['a', undefined, '0']],
  ['id', id, ['a', 7, '', null], ['a', 7, undefined, undefined]],
  ['number', number, [0, '1.5', '', 'ten', null], [0, 1.5, undefined, undefined, undefined]],
  ['figure', figure, ['0.50', 3, 'ten', ''], ['0.50', 3, undefined, undefined]],
  ['boolean', boolean, [false, 'false', 0], [false, undefined, undefined]],
  [
    'date',
    date,
    ['2026-06-17', '2026-06-17T08:00:00+0100', 'soon', '', 5],
    ['2026-06-17', '2026-06-17T08:00:00+0100', undefined, undefined, undefined],
  ],
  ['orEmpty', orEmpty(word), ['a', null, {}], ['a', '', '']],
  ['only', only(number, (value) => value > 1), [2, 1, 'a'], [2, undefined, undefined]],
  ['either', either(number, boolean), [2, true, 'a'], [2, true, undefined]],
  ['oneOf', oneOf('en', 'en-us'), ['en', 'fr', null], ['en', undefined, undefined]],
  [
    'both',
    both(record({ name: word }), record({ strength: number })),
    [{ name: 'Zinc', strength: '5' }, { name: 'Zinc' }],
    [{ name: 'Zinc', strength: 5 }, undefined],
  ],
  ['part', aPill.part, [{ strength: '5' }, { name: '' }], [{ strength: 5 }, { name: undefined }]],
  ['mapOf', mapOf(number), [{ a: 1, b: 'b' }, [1]], [{ a: 1 }, undefined]],
])('%s reads what it can', (_, reader, given, read) => {
  expect(given.map((value) => readWith(reader, value).read)).toEqual(read)
})
