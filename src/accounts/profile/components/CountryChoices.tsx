import { supportedTerritoriesData } from '@/i18n/territories'
import type { Territory } from '@/i18n/territories'
import { FlagUkIreland } from '@/ui/pictures/FlagUkIreland'
import { FlagUsa } from '@/ui/pictures/FlagUsa'
import { FlagChoices } from './FlagChoices'

const flags = { UK_IRE: FlagUkIreland, US: FlagUsa }
const countries = supportedTerritoriesData.map((country) => ({
  ...country,
  Flag: flags[country.id],
}))

type Props = { selected?: Territory | null; onSelect?: (country: Territory) => void }

export const CountryChoices = (props: Props) => (
  <FlagChoices {...props} choices={countries} testIDPrefix="country" />
)
