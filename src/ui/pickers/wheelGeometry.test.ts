import { heldOffset, landingRow, lookOfRow, touchedRow } from './wheelGeometry'

test.each([
  ['the middle row', 100, 1, 0, 1],
  ['a row above the middle', 150, 0.4, 8, 0.76],
  ['a row below the middle', 50, 0.4, -8, 0.76],
  ['a row far away', 1000, 0, 20, 0.4],
])('%s', (_place, scrollY, opacity, translateY, scale) => {
  const look = lookOfRow(2, scrollY)
  expect(look.opacity).toBeCloseTo(opacity)
  expect(look.transform[0].translateY).toBeCloseTo(translateY)
  expect(look.transform[1].scale).toBeCloseTo(scale)
})

test.each([
  ['at rest', 250],
  ['that rolls', 268],
])('a touch a little beside a row chooses it in a wheel %s', (_state, scrollY) => {
  const shown = [3, 4, 5, 6, 7]
  const middles = shown.map(
    (row) => 50 * row + 25 + lookOfRow(row, scrollY).transform[0].translateY!,
  )
  for (const aside of [-20, 20]) {
    expect(middles.map((middle) => touchedRow(middle + aside, scrollY, 10))).toEqual(shown)
  }
})

test.each([
  ['is let go between two rows', 130, 0, 3],
  ['is thrown forwards', 130, 1500, 6],
  ['is thrown beyond its end', 400, 5000, 9],
  ['is pulled before its start', -40, -300, 0],
])('a wheel that %s rests at a row', (_case, scrollY, speed, row) => {
  expect(landingRow(scrollY, speed, 10)).toBe(row)
})

test('a wheel follows a pull beyond its ends reluctantly', () => {
  expect([-100, 200, 550].map((offset) => heldOffset(offset, 10))).toEqual([-30, 200, 480])
})
