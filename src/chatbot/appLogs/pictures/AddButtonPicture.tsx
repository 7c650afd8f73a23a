import Plus from 'lucide-react-native/icons/plus'
import { StyleSheet, View } from 'react-native'

import { StackNavigatorRoute } from '@/core/navigation/routes'
import { appColors } from '@/ui/theme/colors'
import { rem } from '@/ui/theme/units'
import { ring } from './Miniature'
import { TabPicture } from './TabPicture'

/** The foot of the schedule, with its add button. */
export const AddButtonPicture = () => (
  <TabPicture marked={StackNavigatorRoute.Schedule}>
    <View style={[styles.place, ring(true)]}>
      <View style={styles.disc}>
        <Plus color={appColors.primary_white} size={rem(18)} strokeWidth={2.5} />
      </View>
    </View>
  </TabPicture>
)

const styles = StyleSheet.create({
  place: {
    alignSelf: 'flex-end',
    marginTop: rem(28),
    marginRight: rem(18),
    marginBottom: rem(10),
    padding: rem(4),
    borderRadius: '50%',
  },
  disc: { padding: rem(8), borderRadius: '50%', backgroundColor: appColors.primary_plum },
})
