import type { CancerTypeRecord } from '@/accounts/profile/cancerTypes/types'
import { profileOf } from '@/accounts/profile/profileOf'
import { submitUserProfileRequest } from '@/accounts/profile/requests'
import { unreadCancerTypes, withCatalogueIds } from '@/accounts/profile/withCatalogueIds'
import { getUserProjectsRequest } from '@/accounts/user/requests'
import type { CurrentUserRecord } from '@/accounts/user/types'
import { Route } from '@/core/navigation/routes'
import type { RecordChange } from '@/core/requests/recordChangeEffects'
import { cancerAndPersonalDetailsValidationSchema as schema } from './cancerAndPersonalDetailsValidationSchema'
import { knownDetails, profileChange, withNewerDetails } from './details'
import type { Details } from './details'

/** Saves what the user has changed, on the newest version of the account. */
export const detailsChange = (
  opened: Details,
  typed: Details,
  catalogue: CancerTypeRecord[],
): RecordChange => ({
  fetch: getUserProjectsRequest({ isWaitedFor: true }),
  save(account: CurrentUserRecord) {
    const profile = profileOf(account)
    const newer = knownDetails(profile, catalogue)
    const details = withNewerDetails(typed, { opened, newer }, catalogue)
    if (!schema.isValidSync(details)) return undefined
    const { cancerTypes, ...change } = profileChange(details, newer)
    const unread = unreadCancerTypes(profile.cancerTypes)
    return submitUserProfileRequest({
      ...change,
      ...(cancerTypes && { cancerTypes: [...withCatalogueIds(cancerTypes, catalogue), ...unread] }),
      nextScreen: Route.SettingsRoot,
      isProfileCompleted: true,
    })
  },
})
