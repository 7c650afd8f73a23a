/*
 * Draws one petal path three times, two of them turned 48 degrees to either side, with a curved
 * stroke below.
 */
import Svg, { Path } from 'react-native-svg'

import { appColors } from '../theme/colors'

/**
 * Starts and ends at 50 82, the point both rotations turn about, so the three petals stay joined
 * at their foot.
 */
const PETAL = 'M50 82C33 66 31 38 50 16C69 38 67 66 50 82Z'

/** The app's sign: a flower of three petals over open hands. */
export const Logo = ({ size }: { size: number }) => (
  <Svg accessibilityLabel="Ostiva" height={size} role="img" viewBox="0 0 100 100" width={size}>
    <Path d={PETAL} fill={appColors.secondary_plum} transform="rotate(-48 50 82)" />
    <Path d={PETAL} fill={appColors.secondary_plum} transform="rotate(48 50 82)" />
    <Path d={PETAL} fill={appColors.primary_plum} />
    <Path
      d="M14 78C26 94 74 94 86 78"
      fill="none"
      stroke={appColors.primary_purple}
      strokeLinecap="round"
      strokeWidth={7}
    />
  </Svg>
)
