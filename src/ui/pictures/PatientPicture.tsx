import { RoundPicture } from './RoundPicture'
import { Patient } from './people'

export const PatientPicture = ({ size }: { size: number }) => (
  <RoundPicture size={size}>
    <Patient />
  </RoundPicture>
)
