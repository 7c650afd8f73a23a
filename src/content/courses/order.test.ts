import { recommend, sortPages } from './order'

/** Courses a, b, c..., each as its progress of five and the day of June on which it was made. */
const courses = (...states: [number, number?][]) =>
  states.map(([progress, day], index) => ({
    id: 'abcde'[index],
    content: '',
    amountOfSteps: 5,
    progress,
    date: day ? `2026-06-0${day}T09:00:00.000Z` : null,
  }))

test.each([
  ['untouched ones keep their order', courses([0], [0], [0], [0]), 'abc'],
  ['one under way displaces one that is not', courses([0], [0], [0], [2, 1]), 'dbc'],
  ['the first older one goes, not the oldest', courses([1, 2], [1, 1], [0], [1, 3]), 'dbc'],
  ['an older one displaces none', courses([1, 2], [1, 3], [1, 4], [1, 1]), 'cba'],
  ['finished ones come last, in their order', courses([6, 1], [5, 9], [0]), 'cab'],
])('recommended courses: %s', (_, all, expected) => {
  expect(
    recommend(all)
      .map(({ id }) => id)
      .join(''),
  ).toBe(expected)
})

test.each([
  [
    ['week-2-10', 'week-2-2', 'week-2-0'],
    ['week-2-0', 'week-2-2', 'week-2-10'],
  ],
  [
    ['rest', 'intro'],
    ['intro', 'rest'],
  ],
])('the pages %j are listed as %j', (slugs, expected) => {
  const pages = slugs.map((slug) => ({ contentId: slug, slug }))
  expect(pages.sort(sortPages).map(({ slug }) => slug)).toEqual(expected)
})
