import { Nunito_400Regular } from '@expo-google-fonts/nunito/400Regular'
import { Nunito_400Regular_Italic } from '@expo-google-fonts/nunito/400Regular_Italic'
import { Nunito_500Medium } from '@expo-google-fonts/nunito/500Medium'
import { Nunito_500Medium_Italic } from '@expo-google-fonts/nunito/500Medium_Italic'
import { Nunito_700Bold } from '@expo-google-fonts/nunito/700Bold'
import { Nunito_700Bold_Italic } from '@expo-google-fonts/nunito/700Bold_Italic'
import { Nunito_800ExtraBold } from '@expo-google-fonts/nunito/800ExtraBold'
import { Nunito_800ExtraBold_Italic } from '@expo-google-fonts/nunito/800ExtraBold_Italic'

/** The font files by the face names that the theme asks for. */
export const faces = {
  'RoundSans-Regular': Nunito_400Regular,
  'RoundSans-RegularItalic': Nunito_400Regular_Italic,
  'RoundSans-Book': Nunito_400Regular,
  'RoundSans-BookItalic': Nunito_400Regular_Italic,
  'RoundSans-Medium': Nunito_500Medium,
  'RoundSans-MediumItalic': Nunito_500Medium_Italic,
  'RoundSans-Bold': Nunito_700Bold,
  'RoundSans-BoldItalic': Nunito_700Bold_Italic,
  'RoundSans-ExtraBold': Nunito_800ExtraBold,
  'RoundSans-ExtraBoldItalic': Nunito_800ExtraBold_Italic,
}
