import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { rem } from '../theme/units'
import { ChoiceArea } from './ChoiceArea'
import { TickBox } from './TickBox'
import type { TickBoxProps } from './TickBox'

const AREA = 44
/** What the box keeps free on each side, so that a finger hits it. */
export const ROOM_AROUND_BOX = (AREA - rem(25)) / 2

/** A box without a text of its own is named for those who don't see what stands around it. */
export type NamedBox =
  | { children: ReactNode; accessibilityLabel?: undefined }
  | { accessibilityLabel: string; children?: undefined }

export type CheckBoxProps = TickBoxProps &
  ((NamedBox & { useView?: false; onPress: () => void; disabled?: boolean }) | { useView: true })

/** A box to tick, with the text beside it. With `useView` the row around it takes the presses. */
export function CheckBox(props: CheckBoxProps) {
  if (props.useView) return <TickBox {...props} />

  const { accessibilityLabel, children, disabled, onPress, ...box } = props
  return (
    <ChoiceArea
      accessibilityLabel={accessibilityLabel}
      disabled={disabled}
      isChosen={!!box.isActive}
      onPress={onPress}
      role="checkbox"
      style={styles.area}
    >
      <TickBox {...box} />
      {children && <View style={styles.text}>{children}</View>}
    </ChoiceArea>
  )
}

const styles = StyleSheet.create({
  area: {
    flexDirection: 'row',
    minWidth: AREA,
    marginLeft: -ROOM_AROUND_BOX,
    paddingLeft: ROOM_AROUND_BOX,
    paddingVertical: ROOM_AROUND_BOX,
  },
  text: { flex: 1, minHeight: rem(25), justifyContent: 'center' },
})
