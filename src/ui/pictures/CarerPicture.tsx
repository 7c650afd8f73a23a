import { Carer } from './people'
import { RoundPicture } from './RoundPicture'

export const CarerPicture = ({ size }: { size: number }) => (
  <RoundPicture size={size}>
    <Carer />
  </RoundPicture>
)
