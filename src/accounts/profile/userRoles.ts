import type { TranslationKey } from '@/i18n/types'
import type { UserRole } from '../user/types'

type RoleChoice = { id: UserRole; title: TranslationKey; subtext?: TranslationKey }

/** The roles in the order in which a new user chooses among them. */
export const userRoleList: RoleChoice[] = [
  {
    id: 'PATIENT',
    title: 'app.common.userRoleList.PATIENT',
    subtext: 'app.common.userRoleList.PATIENT_subtext',
  },
  { id: 'CARER', title: 'app.common.userRoleList.CARER' },
  { id: 'HEALTHCARE_PRO', title: 'app.common.userRoleList.HEALTHCARE_PRO' },
]
