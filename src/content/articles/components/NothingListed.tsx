import { StyleSheet } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'

import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import { BookPicture } from '@/ui/pictures/BookPicture'
import { HeartPicture } from '@/ui/pictures/HeartPicture'
import { EmptyNotice } from '@/ui/screen/EmptyNotice'
import { resetSelectedTags } from '../actions'
import { getIsLastPage, getSelectedTags } from '../selectors'
import { favouriteTagId } from '../tags'

/** Stands where the chosen tags find no article, and leads back to all. */
export function NothingListed() {
  const hasFavouritesOnly = favouriteTagId in useSelector(getSelectedTags)
  const dispatch = useDispatch()
  // Until the backend has said so, an empty list only means that its answer is still to come.
  if (!useSelector(getIsLastPage)) return null
  return (
    <EmptyNotice
      Picture={hasFavouritesOnly ? HeartPicture : BookPicture}
      text={hasFavouritesOnly ? 'app.articles.list.noFavourites' : 'app.articles.list.empty'}
    >
      <PrimaryButton
        externalStyles={styles.wayOn}
        onPress={() => dispatch(resetSelectedTags())}
        title="app.articles.list.showAll"
      />
    </EmptyNotice>
  )
}

const styles = StyleSheet.create({ wayOn: { marginTop: 0 } })
