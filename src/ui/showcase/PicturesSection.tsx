import { StyleSheet, View } from 'react-native'

import { BookPicture } from '../pictures/BookPicture'
import { CarerPicture } from '../pictures/CarerPicture'
import { ChecklistPicture } from '../pictures/ChecklistPicture'
import { ClinicianPicture } from '../pictures/ClinicianPicture'
import { CommunicationPicture } from '../pictures/CommunicationPicture'
import { DiagnosisPicture } from '../pictures/DiagnosisPicture'
import { EyePicture } from '../pictures/EyePicture'
import { FlagUkIreland } from '../pictures/FlagUkIreland'
import { FlagUsa } from '../pictures/FlagUsa'
import { FootprintsPicture } from '../pictures/FootprintsPicture'
import { GlobePicture } from '../pictures/GlobePicture'
import { GobletPicture } from '../pictures/GobletPicture'
import { HeartPicture } from '../pictures/HeartPicture'
import { InvitationPicture } from '../pictures/InvitationPicture'
import { Logo } from '../pictures/Logo'
import { MailCodePicture } from '../pictures/MailCodePicture'
import { OnboardingGreetingPicture } from '../pictures/OnboardingGreetingPicture'
import { OnboardingPagePicture1 } from '../pictures/OnboardingPagePicture1'
import { OnboardingPagePicture2 } from '../pictures/OnboardingPagePicture2'
import { OnboardingPagePicture3 } from '../pictures/OnboardingPagePicture3'
import { PatientPicture } from '../pictures/PatientPicture'
import { PatternsPicture } from '../pictures/PatternsPicture'
import { PhoneCodePicture } from '../pictures/PhoneCodePicture'
import { RatingStarsPicture } from '../pictures/RatingStarsPicture'
import { ReportMailPicture } from '../pictures/ReportMailPicture'
import { SatisfactionFace } from '../pictures/SatisfactionFace'
import { SignpostPicture } from '../pictures/SignpostPicture'
import { SleepPicture } from '../pictures/SleepPicture'
import { SproutPicture } from '../pictures/SproutPicture'
import { StartJourneyPicture } from '../pictures/StartJourneyPicture'
import { ThankYouPicture } from '../pictures/ThankYouPicture'
import { TwoBooksPicture } from '../pictures/TwoBooksPicture'
import { UpdatePicture } from '../pictures/UpdatePicture'
import { WearablePicture } from '../pictures/WearablePicture'
import { rem } from '../theme/units'

const icons = [PatientPicture, CarerPicture, ClinicianPicture, FlagUkIreland, FlagUsa]
const spots = [
  ChecklistPicture,
  ReportMailPicture,
  CommunicationPicture,
  PatternsPicture,
  SleepPicture,
  SignpostPicture,
  TwoBooksPicture,
  GobletPicture,
  SproutPicture,
  HeartPicture,
  FootprintsPicture,
  WearablePicture,
  Logo,
  InvitationPicture,
  StartJourneyPicture,
  MailCodePicture,
  PhoneCodePicture,
  DiagnosisPicture,
  GlobePicture,
  BookPicture,
  EyePicture,
  ThankYouPicture,
  UpdatePicture,
]
const scenes = [
  OnboardingGreetingPicture,
  OnboardingPagePicture1,
  OnboardingPagePicture2,
  OnboardingPagePicture3,
  RatingStarsPicture,
]

export const PicturesSection = () => (
  <>
    <View style={styles.row}>
      {icons.map((Picture, index) => (
        <Picture key={index} size={rem(36)} />
      ))}
    </View>
    <View style={styles.row}>
      {([1, 2, 3, 4, 5] as const).map((grade) => (
        <SatisfactionFace key={grade} grade={grade} isChosen={grade % 2 === 0} size={rem(36)} />
      ))}
    </View>
    <View style={styles.row}>
      {spots.map((Picture, index) => (
        <Picture key={index} size={rem(90)} />
      ))}
    </View>
    {scenes.map((Picture, index) => (
      <View key={index} style={styles.scene}>
        <Picture />
      </View>
    ))}
  </>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: rem(12), marginVertical: rem(12) },
  scene: { height: rem(240) },
})
