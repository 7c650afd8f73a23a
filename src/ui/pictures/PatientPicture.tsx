/*
 * Shows Patient without a transform, since its 100 square already matches RoundPicture's view box.
 */
import { Patient } from './people'
import { RoundPicture } from './RoundPicture'

export const PatientPicture = ({ size }: { size: number }) => (
  <RoundPicture size={size}>
    <Patient />
  </RoundPicture>
)
