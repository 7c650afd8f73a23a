import { RoundPicture } from './RoundPicture'
import { Clinician } from './people'

export const ClinicianPicture = ({ size }: { size: number }) => (
  <RoundPicture size={size}>
    <Clinician />
  </RoundPicture>
)
