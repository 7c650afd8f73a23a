import { globalIsAt } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'

/** Whether the wizard is on show, whatever lies over it. */
export const isAddingMedication = () => globalIsAt(Route.AddMedication)
