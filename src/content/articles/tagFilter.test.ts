import { getUrlParameters, withTagPressed } from './tagFilter'
import { favouriteTag, tagList } from './tags'

const tagOf = (id: string) => [favouriteTag, ...tagList].find((tag) => tag.id === id)!

test.each([
  ['PAIN NAUSEA', '&tags=PAIN&tags=NAUSEA'],
  ['NAUSEA PAIN NAUSEA', '&tags=PAIN'],
  ['PAIN PAIN', ''],
  ['PAIN NAUSEA ALL', ''],
  ['PAIN FAVOURITE', '&favourites=true'],
  ['FAVOURITE FAVOURITE', ''],
  ['FAVOURITE PAIN', '&tags=PAIN'],
  ['PAIN LAST_READ LAST_READ', '&read=true'],
  ['LAST_READ PAIN', '&tags=PAIN'],
  ['LAST_READ FAVOURITE', '&favourites=true'],
])('pressing %s filters by "%s"', (presses, parameters) => {
  expect(getUrlParameters(presses.split(' ').map(tagOf).reduce(withTagPressed, {}))).toBe(
    parameters,
  )
})
