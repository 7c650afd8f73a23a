import Heart from 'lucide-react-native/icons/heart'
import { StyleSheet, View } from 'react-native'
import type { StyleProp, ViewStyle } from 'react-native'

import { I18n } from '@/i18n/I18n'
import { useLocale } from '@/i18n/useLocale'
import { touchArea } from '@/ui/buttons/touchArea'
import { ChoiceArea } from '@/ui/inputs/ChoiceArea'
import { appColors } from '@/ui/theme/colors'
import type { AppColor } from '@/ui/theme/colors'
import { rem } from '@/ui/theme/units'
import type { Article, FavouriteWish } from '../types'

type Props = {
  article: Article
  onPress: (wish: FavouriteWish) => void
  filledColor?: AppColor
  outlineColor?: AppColor
  style?: StyleProp<ViewStyle>
  testID?: string
}

/** A heart on a white disc. It shows what the backend has confirmed, and asks for the opposite. */
export function FavouriteButton({
  article: { articleId, header, favourite },
  onPress,
  filledColor = 'accent_redAlert',
  outlineColor = 'primary_blue',
  style,
  testID,
}: Props) {
  useLocale()
  return (
    <ChoiceArea
      isChosen={!!favourite}
      accessibilityLabel={I18n.t('app.common.accessibility.favourite', { name: header ?? '' })}
      onPress={() => onPress({ articleId, isFavourite: !favourite })}
      role="checkbox"
      style={[touchArea.area, style]}
      testID={testID}
    >
      <View style={styles.disc}>
        <Heart
          color={appColors[favourite ? filledColor : outlineColor]}
          fill={appColors[favourite ? filledColor : 'primary_white']}
          size={rem(24)}
        />
      </View>
    </ChoiceArea>
  )
}

const styles = StyleSheet.create({
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: rem(40),
    height: rem(40),
    borderRadius: rem(20),
    backgroundColor: appColors.background_white,
  },
})
