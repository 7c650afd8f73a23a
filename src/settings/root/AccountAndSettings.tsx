import { View } from 'react-native'

import { LocalisedText } from '@/ui/text/LocalisedText'
import { bands } from '../components/bands'
import { SettingsPage } from '../components/SettingsPage'
import { ProjectRows } from './ProjectRows'
import type { Row, Section } from './sections'
import { SettingItem } from './SettingItem'

type Props = { sections: Section[]; biometryName: string | null; onOpen: (row: Row) => void }

export const AccountAndSettings = ({ sections, biometryName, onOpen }: Props) => (
  <SettingsPage isEdgeToEdge>
    {sections.map(({ header, rows, endsInProjects }) => (
      <View key={header}>
        <View style={bands.heading}>
          <LocalisedText translationKey={header} typography="descriptionSemiBold" role="heading" />
        </View>
        {rows.map((row) => (
          <SettingItem
            key={row.text}
            onPress={() => onOpen(row)}
            options={{ biometricType: biometryName }}
            testID={row.testID}
            text={row.text}
          />
        ))}
        {endsInProjects && <ProjectRows />}
      </View>
    ))}
  </SettingsPage>
)
