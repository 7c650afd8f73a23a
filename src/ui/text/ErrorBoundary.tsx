import { Component } from 'react'
import type { PropsWithChildren } from 'react'
import { StyleSheet, Text } from 'react-native'

import { I18n } from '../../i18n/I18n'
import { crashReporting } from '../../platform/crashReporting'
import { appColors } from '../theme/colors'
import { MAX_FONT_SIZE_MULTIPLIER, RoundSansFont } from '../theme/fonts'
import { rem } from '../theme/units'

/** A text that fails to render is replaced by an apology; the rest of the screen lives on. */
export class ErrorBoundary extends Component<PropsWithChildren> {
  state = { hasError: false }

  static getDerivedStateFromError = () => ({ hasError: true })

  componentDidCatch(error: unknown) {
    crashReporting.captureException(error ?? new Error('Unknown error!'), {
      level: 'error',
      tags: { reactLifeCycle: 'true', handledByDev: 'true' },
    })
  }

  render() {
    if (!this.state.hasError) return this.props.children
    return (
      <Text style={styles.apology} maxFontSizeMultiplier={MAX_FONT_SIZE_MULTIPLIER}>
        {I18n.t('app.general.errors.somethingWentWrong')}
      </Text>
    )
  }
}

const styles = StyleSheet.create({
  apology: {
    color: appColors.accent_redAlert,
    fontFamily: RoundSansFont.regular,
    fontSize: rem(14),
  },
})
