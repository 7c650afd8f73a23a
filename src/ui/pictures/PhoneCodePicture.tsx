import { Rect } from 'react-native-svg'

import { appColors } from '../theme/colors'
import { CodeCells } from './CodeCells'
import { Spot } from './Spot'

/** A phone with a message, and before it the four cells of a code. */
export const PhoneCodePicture = ({ size }: { size: number }) => (
  <Spot size={size}>
    <Rect x={34} y={14} width={52} height={94} rx={11} fill={appColors.primary_purple} />
    <Rect x={39} y={22} width={42} height={72} rx={5} fill={appColors.background_plum_1} />
    <Rect x={45} y={32} width={30} height={11} rx={5} fill={appColors.primary_plum} />
    <Rect x={45} y={48} width={20} height={11} rx={5} fill={appColors.secondary_plum} />
    <CodeCells />
  </Spot>
)
