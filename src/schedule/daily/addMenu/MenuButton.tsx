import { StyleSheet } from 'react-native'

import { PrimaryButton } from '@/ui/buttons/PrimaryButton'
import type { PrimaryButtonProps } from '@/ui/buttons/PrimaryButton'
import { appColors } from '@/ui/theme/colors'
import { elevationShadowStyle } from '@/ui/theme/shadow'
import { typographyStyles } from '@/ui/theme/typography'
import { rem } from '@/ui/theme/units'
import { SCHEDULE_ITEM_ICONS } from '../cards/ItemPicture'

type Props = PrimaryButtonProps & { type: keyof typeof SCHEDULE_ITEM_ICONS }

export function MenuButton({ type, ...props }: Props) {
  const Icon = SCHEDULE_ITEM_ICONS[type]
  return (
    <PrimaryButton
      {...props}
      externalStyles={styles.button}
      externalTitleStyles={styles.title}
      leftTitleAccessory={<Icon color={appColors.primary_white} size={rem(18)} />}
    />
  )
}

const styles = StyleSheet.create({
  button: {
    alignSelf: 'flex-end',
    minWidth: 0,
    marginTop: 0,
    paddingHorizontal: rem(18),
    ...elevationShadowStyle(3, appColors.primary_black),
  },
  title: { ...typographyStyles.smallDescriptionSemiBold, color: appColors.primary_white },
})
