import { StyleSheet } from 'react-native'

import { device } from '@/platform/device'
import { OptionCard } from '@/ui/buttons/OptionCard'
import { CarerPicture } from '@/ui/pictures/CarerPicture'
import { ClinicianPicture } from '@/ui/pictures/ClinicianPicture'
import { PatientPicture } from '@/ui/pictures/PatientPicture'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { VerticalSpacing } from '@/ui/theme/spacing'
import { rem } from '@/ui/theme/units'
import { AccountStep } from '../../components/AccountStep'
import { userRoleList } from '../../profile/userRoles'
import type { UserRole } from '../../user/types'

const pictures = {
  PATIENT: PatientPicture,
  CARER: CarerPicture,
  HEALTHCARE_PRO: ClinicianPicture,
}

/** Asks a new user for whom the app is to be set up. */
export const SelectRole = ({ onSelect }: { onSelect: (role: UserRole) => void }) => (
  <AccountStep
    containerStyles={[styles.content, device.isTablet && styles.tabletContent]}
    testID="selectRoleView"
  >
    <LocalisedText
      translationKey="app.completeProfile.selectRole.description"
      typography="description"
      textAlign="center"
      marginBottom={VerticalSpacing.xxxl - VerticalSpacing.m}
    />
    {userRoleList.map(({ id, title, subtext }) => {
      const Picture = pictures[id]
      return (
        <OptionCard
          key={id}
          onPress={() => onSelect(id)}
          picture={<Picture size={rem(36)} />}
          subtext={subtext}
          testID={`userRoleList_${id}`}
          title={title}
        />
      )
    })}
  </AccountStep>
)

const styles = StyleSheet.create({
  content: { gap: VerticalSpacing.m, paddingVertical: VerticalSpacing.xxxl },
  tabletContent: { flexGrow: 1, width: '50%', alignSelf: 'center', justifyContent: 'center' },
})
