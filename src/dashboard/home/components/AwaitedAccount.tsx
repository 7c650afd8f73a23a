import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'

import { getUserDetailsRequest } from '@/accounts/user/requests'
import { useRetryOnReturn } from '@/core/navigation/useRetryOnReturn'
import { IN_BACKGROUND } from '@/core/requests/steering'
import type { Steering } from '@/core/requests/types'
import { useHasFailed } from '@/core/requests/useHasFailed'
import { LoadFailure } from '@/ui/screen/LoadFailure'
import { ScreenLoading } from '@/ui/screen/ScreenLoading'
import { CardColumn } from './CardColumn'

/** Stands in for Home as long as nobody knows whose it is. */
export function AwaitedAccount() {
  const hasFailed = useHasFailed(getUserDetailsRequest)
  const dispatch = useDispatch()
  const fetchAccount = (steering?: Steering) => void dispatch(getUserDetailsRequest(steering))
  const isRetrying = useRetryOnReturn(hasFailed, () => fetchAccount(IN_BACKGROUND))

  if (!hasFailed) return <ScreenLoading />
  return (
    <View style={styles.screen}>
      <CardColumn>
        <LoadFailure isRetrying={isRetrying} onRetry={() => fetchAccount()} />
      </CardColumn>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'center' },
})
