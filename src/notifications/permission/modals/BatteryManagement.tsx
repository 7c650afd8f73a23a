import { Prompt } from './Prompt'

type Props = { onGoToSettings: () => void; onSkip: () => void }

export const BatteryManagement = ({ onGoToSettings, onSkip }: Props) => (
  <Prompt
    title="app.common.batteryManagement.title"
    paragraphs={['app.common.batteryManagement.description']}
    confirm={{
      title: 'app.common.batteryManagement.toSettings',
      onPress: onGoToSettings,
      testID: 'BatteryGoToSettings',
    }}
    skip={{ onPress: onSkip, testID: 'SkipBatteryOptimisation' }}
  />
)
