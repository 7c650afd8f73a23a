import { Path } from 'react-native-svg'

import { appColors } from '../theme/colors'
import { Carer, Clinician, Patient } from './people'
import { Scene } from './Scene'

const PETAL = 'M150 214C104 168 100 92 150 24C200 92 196 168 150 214Z'

/** A patient between a carer and a clinician, before the flower of the app's sign. */
export const OnboardingGreetingPicture = () => (
  <Scene>
    <Path d={PETAL} fill={appColors.secondary_plum} opacity={0.6} transform="rotate(-50 150 214)" />
    <Path d={PETAL} fill={appColors.secondary_plum} opacity={0.6} transform="rotate(50 150 214)" />
    <Path d={PETAL} fill={appColors.secondary_plum} />
    <Carer transform="translate(26 104) scale(1.05)" />
    <Clinician transform="translate(168 104) scale(1.05)" />
    <Patient transform="translate(86 82) scale(1.28)" />
  </Scene>
)
