import { bubbleSort, defaultCompare, selectionSort } from './sorts'

const byDigit = (a: string, b: string) => defaultCompare(a[0], b[0])

test.each([
  ['selection', selectionSort, ['1', '2b', '2a']],
  ['bubble', bubbleSort, ['1', '2a', '2b']],
])('the %s sort has its own order of equal elements, in place', (_, sort, sorted) => {
  const list = ['2a', '2b', '1']
  expect(sort(list, byDigit)).toBe(list)
  expect(list).toEqual(sorted)
  expect(sort([3, 10, 1, 2])).toEqual([1, 2, 3, 10])
  expect(sort([2, 1], () => 2)).toEqual([2, 1])
})
