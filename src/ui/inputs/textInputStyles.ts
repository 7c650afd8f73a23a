import { StyleSheet } from 'react-native'

import { appColors } from '../theme/colors'
import { RoundSansFont } from '../theme/fonts'
import { typographyFontSizes } from '../theme/typography'
import { rem } from '../theme/units'
import {
  defaultTopMargin,
  defaultVerticalInputContainerPadding,
  inputNameHeight,
} from './inputSizes'

export const LABEL_ROOM = 30

export const textInputStyles = StyleSheet.create({
  field: { marginTop: defaultTopMargin, width: '100%' },
  name: { minHeight: inputNameHeight, marginBottom: 4 },
  frame: {
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: appColors.background_white,
    borderRadius: 4,
    borderWidth: 1,
    paddingVertical: defaultVerticalInputContainerPadding,
    paddingLeft: rem(18),
    paddingRight: rem(18),
  },
  multilineFrame: { alignItems: 'flex-start' },
  labelledFrame: { paddingBottom: defaultVerticalInputContainerPadding + LABEL_ROOM },
  frameWithButton: { gap: rem(6), paddingRight: rem(12) },
  disabledFrame: { backgroundColor: appColors.background_gray_3 },
  text: {
    flex: 1,
    // Large text leaves the button its room.
    minWidth: 0,
    alignSelf: 'stretch',
    padding: 0,
    textAlign: 'left',
    textAlignVertical: 'center',
    color: appColors.primary_blue,
    fontFamily: RoundSansFont.regular,
    fontSize: typographyFontSizes.small,
  },
  // As high as its text, which is how browsers tell that height.
  multilineText: { alignSelf: 'flex-start', maxHeight: '100%' },
  infoLabel: { position: 'absolute', right: 15, bottom: 15 },
  dimmed: { opacity: 0.5 },
})
