import { View } from 'react-native'

import { bands } from '@/ui/settingsPage/bands'
import { SettingsPage } from '@/ui/settingsPage/SettingsPage'
import { LocalisedText } from '@/ui/text/LocalisedText'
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
