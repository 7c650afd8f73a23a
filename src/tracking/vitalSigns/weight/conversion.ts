import { weightUnitsMap } from '@/accounts/user/units'
import type { WeightUnitId } from '@/accounts/user/units'
import type { Figure } from '../../log/types'

const POUNDS_IN_A_KILOGRAM = 2.2046
const POUNDS_IN_A_STONE = 14

const kgToLbs = (kg: Figure) => (Number(kg) * POUNDS_IN_A_KILOGRAM).toFixed(0)
const lbsToKg = (lbs: Figure) => (Number(lbs) / POUNDS_IN_A_KILOGRAM).toFixed(1)

/** Rounds before it splits, so that the pounds left over never make a stone. */
function lbsToStones(lbs: Figure) {
  const whole = Math.round(Number(lbs))
  return {
    stones: String(Math.floor(whole / POUNDS_IN_A_STONE)),
    stLbs: String(whole % POUNDS_IN_A_STONE),
  }
}

export const stonesToLbs = (stones: Figure, lbs: Figure) =>
  Number(stones) * POUNDS_IN_A_STONE + Number(lbs)

/** A weight in each of the three units. One logged in stones is stored as its pounds. */
export function convertWeight(value: Figure, unit?: string) {
  const isInPounds = unit === 'pounds' || unit === 'stones'
  const pounds = isInPounds ? value : kgToLbs(value)
  return {
    kilograms: { value: isInPounds ? lbsToKg(value) : value },
    pounds: { value: pounds },
    stones: { value: pounds, ...lbsToStones(pounds) },
  }
}

const nothingTyped = { value: '', stones: '', stLbs: '' }

/** The weight in the fields of another unit. What is no number is not kept: it would be read anew. */
export function retypedWeight(typed: typeof nothingTyped, from: WeightUnitId, to: WeightUnitId) {
  const isEmpty = from === 'stones' ? !typed.stones && !typed.stLbs : !typed.value
  const weight = from === 'stones' ? stonesToLbs(typed.stones, typed.stLbs) : Number(typed.value)
  if (isEmpty || Number.isNaN(weight)) return nothingTyped
  const { value, ...stones } = convertWeight(weight, from)[to]
  return { ...nothingTyped, ...(to === 'stones' ? stones : { value: String(value) }) }
}

/** "70.0 kg", "154 lbs" or "11st 0lbs" */
export function getWeightLabel(value: Figure, storedUnit: string | undefined, shown: WeightUnitId) {
  const weight = convertWeight(value, storedUnit)
  if (shown === 'stones') {
    const { unit1, unit2 } = weightUnitsMap.stones
    return `${weight.stones.stones}${unit1} ${weight.stones.stLbs}${unit2}`
  }
  const decimals = shown === 'kilograms' ? 1 : 0
  return `${Number(weight[shown].value).toFixed(decimals)} ${weightUnitsMap[shown].name}`
}
