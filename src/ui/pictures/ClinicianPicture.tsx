import { Clinician } from './people'
import { RoundPicture } from './RoundPicture'

export const ClinicianPicture = ({ size }: { size: number }) => (
  <RoundPicture size={size}>
    <Clinician />
  </RoundPicture>
)
