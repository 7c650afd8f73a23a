import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'

import { getUserDetailsRequest } from '@/accounts/user/requests'
import { useRetryOnReturn } from '@/core/navigation/useRetryOnReturn'
import { useHasFailed } from '@/core/requests/useHasFailed'
import { LoadFailure } from '@/ui/screen/LoadFailure'
import { ScreenLoading } from '@/ui/screen/ScreenLoading'
import { CardColumn } from './CardColumn'

/** Stands in for Home as long as nobody knows whose it is. */
export function AwaitedAccount() {
  const hasFailed = useHasFailed(getUserDetailsRequest)
  const dispatch = useDispatch()
  const retry = () => void dispatch(getUserDetailsRequest())
  const isRetrying = useRetryOnReturn(hasFailed, retry)

  if (!hasFailed) return <ScreenLoading />
  return (
    <View style={styles.screen}>
      <CardColumn>
        <LoadFailure isRetrying={isRetrying} onRetry={retry} />
      </CardColumn>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'center' },
})
