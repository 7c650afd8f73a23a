import { defaultCompare, selectionSort } from './sorts'

const byDigit = (a: string, b: string) => defaultCompare(a[0], b[0])

test('the selection sort has its own order of equal elements, in place', () => {
  const list = ['2a', '2b', '1']
  expect(selectionSort(list, byDigit)).toBe(list)
  expect(list).toEqual(['1', '2b', '2a'])
  expect(selectionSort([3, 10, 1, 2])).toEqual([1, 2, 3, 10])
  expect(selectionSort([2, 1], () => 2)).toEqual([2, 1])
})
