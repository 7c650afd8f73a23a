import { TextLink } from '@/ui/buttons/TextLink'
import type { CancerTypeRecord } from '../cancerTypes/types'

export type CatalogueProps = { catalogue: CancerTypeRecord[]; onReloadCatalogue: () => void }

/** Without the catalogue no cancer type can be chosen, so it can be asked for again. */
export const CatalogueRetry = ({ catalogue, onReloadCatalogue }: CatalogueProps) =>
  catalogue.length === 0 && (
    <TextLink onPress={onReloadCatalogue} role="button" title="app.general.retry" />
  )
