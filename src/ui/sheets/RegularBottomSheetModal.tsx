import { buildSettings } from '@/platform/buildSettings'
import { ModalSheet } from './ModalSheet'
import type { SheetModalProps } from './types'

const movement = { duration: buildSettings.IS_E2E_ENV ? 100 : 400 }

/** A sheet over everything else that rests at the snap points of its caller. */
export const RegularBottomSheetModal = (props: SheetModalProps) => (
  <ModalSheet
    animationConfigs={movement}
    enableDynamicSizing={false}
    eventWord="BottomSheetModal"
    isGuarded
    {...props}
  />
)
