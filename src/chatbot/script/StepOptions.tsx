import { device } from '@/platform/device'
import { ReplyButton } from '../components/ReplyButton'
import { ReplyRow } from '../components/ReplyRow'
import type { Option } from './types'

const COLUMNS = device.isTablet && device.os === 'ios' ? 4 : 2

const inRows = (options: Option[]) =>
  Array.from({ length: Math.ceil(options.length / COLUMNS) }, (_, row) =>
    options.slice(row * COLUMNS, (row + 1) * COLUMNS),
  )

type Props = {
  options: Option[]
  isChosen: (option: Option) => boolean
  onPress: (option: Option) => void
}

export const StepOptions = ({ options, isChosen, onPress }: Props) =>
  inRows(options).map((row, index) => (
    <ReplyRow key={index}>
      {row.map((option) => (
        <ReplyButton
          key={option.label}
          label={option.label}
          isChosen={isChosen(option)}
          onPress={() => onPress(option)}
        />
      ))}
    </ReplyRow>
  ))
