import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'

import { tabs } from '@/core/navigation/tabs'
import type { TabRoute } from '@/core/navigation/tabs'
import { appColors } from '@/ui/theme/colors'
import { rem } from '@/ui/theme/units'
import { Miniature, MiniatureText, ring } from './Miniature'

/** The tab bar with one tab marked, below what is drawn of that tab's screen. */
export const TabPicture = ({ marked, children }: PropsWithChildren<{ marked: TabRoute }>) => (
  <Miniature>
    {children}
    <View style={styles.bar}>
      {tabs.map(({ route, title, Icon }) => {
        const color = route === marked ? 'primary_purple' : 'background_gray_1'
        return (
          <View key={route} style={[styles.tab, ring(route === marked)]}>
            <Icon color={appColors[color]} size={rem(18)} />
            <MiniatureText translationKey={title} color={color} font="semiBold" height={8} />
          </View>
        )
      })}
    </View>
  </Miniature>
)

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', padding: rem(5), backgroundColor: appColors.background_white },
  tab: { flex: 1, alignItems: 'center', paddingVertical: rem(5), borderRadius: rem(10) },
})
