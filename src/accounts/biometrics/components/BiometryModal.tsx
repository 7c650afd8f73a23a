/*
 * Lays out a modal with a picture, a translated heading, the caller's content and optional buttons
 * below the body. It keeps no state of its own: `isModalVisible` is fixed, so the parent shows or
 * hides it by mounting or unmounting it. Since a press on the backdrop does nothing, `buttons` or
 * `children` must offer the way out.
 */
import Fingerprint from 'lucide-react-native/icons/fingerprint-pattern'
import ScanFace from 'lucide-react-native/icons/scan-face'
import type { PropsWithChildren, ReactNode } from 'react'
import { StyleSheet } from 'react-native'

import type { TranslationKey } from '@/i18n/types'
import { CustomModal } from '@/ui/modal/CustomModal'
import { ModalBody } from '@/ui/modal/ModalBody'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { appColors } from '@/ui/theme/colors'
import { VerticalSpacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'
import { useBiometry } from '../useBiometry'

type Props = PropsWithChildren<{ title: TranslationKey; buttons?: ReactNode }>

/** A modal about the user's finger or face, which only an answer closes. */
export function BiometryModal({ title, buttons, children }: Props) {
  // Anything but 'FACE' gets the fingerprint, also when no type is known.
  const Picture = useBiometry().type === 'FACE' ? ScanFace : Fingerprint

  return (
    <CustomModal closeOnBackdropPress={false} isModalVisible>
      <ModalBody contentContainerStyle={styles.content}>
        <Picture color={appColors.primary_plum} size={rem(50)} strokeWidth={1.5} />
        <LocalisedText
          translationKey={title}
          typography="h1"
          role="heading"
          textAlign="center"
          marginVertical={VerticalSpacing.s}
        />
        {children}
      </ModalBody>
      {buttons}
    </CustomModal>
  )
}

const styles = StyleSheet.create({
  content: { alignItems: 'center' },
})
