import { Path, Rect } from 'react-native-svg'

import { appColors } from '../theme/colors'
import { CodeCells } from './CodeCells'
import { Spot } from './Spot'

/** A closed envelope, and before it the four cells of a code. */
export const MailCodePicture = ({ size }: { size: number }) => (
  <Spot size={size}>
    <Rect x={20} y={26} width={80} height={56} rx={8} fill={appColors.primary_plumOpaque} />
    <Path
      d="M22 30L54 57C58 60 62 60 66 57L98 30C97 27 95 26 92 26H28C25 26 23 27 22 30Z"
      fill={appColors.primary_purple}
    />
    <CodeCells />
  </Spot>
)
