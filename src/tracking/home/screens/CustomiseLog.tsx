import { StyleSheet, View } from 'react-native'

import { I18n } from '@/i18n/I18n'
import { FormButtons } from '@/ui/form/FormButtons'
import { Switch } from '@/ui/inputs/Switch'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { rem } from '@/ui/theme/units'
import { ListBand, ListPage } from '../../log/components/ListPage'
import { LogClassIcon } from '../../log/components/LogClassIcon'
import type { LogState } from '../../log/state'
import type { DailyLogClass } from '../../log/types'
import { customiseLogList } from '../customiseLogList'

type Props = {
  selectedLogTypes: LogState['selectedLogTypes']
  onSwitch: (logClass: DailyLogClass, isOn: boolean) => void
  /** A switch takes effect at once, so Save and Cancel both only leave. */
  onLeave: () => void
}

export const CustomiseLog = ({ selectedLogTypes, onSwitch, onLeave }: Props) => (
  <ListPage
    title="app.logs.customiseLogList.title"
    subtitle={I18n.t('app.logs.customiseLogList.description')}
    footer={
      <FormButtons
        button={{ title: 'app.general.save', onPress: onLeave }}
        cancel={{ onPress: onLeave }}
      />
    }
  >
    <View role="list">
      {customiseLogList.map(({ id, title, showSwitch }) => {
        const name = <LocalisedText translationKey={title} typography="description" />
        return (
          <ListBand key={id}>
            <LogClassIcon logClass={id} size={rem(22)} />
            <View style={styles.name}>
              {showSwitch ? (
                <Switch
                  isOn={!!selectedLogTypes[id]}
                  onToggle={(isOn) => onSwitch(id, isOn)}
                  testID={`switch-${id}`}
                >
                  {name}
                </Switch>
              ) : (
                name
              )}
            </View>
          </ListBand>
        )
      })}
    </View>
  </ListPage>
)

const styles = StyleSheet.create({ name: { flex: 1 } })
