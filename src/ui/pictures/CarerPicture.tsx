import { RoundPicture } from './RoundPicture'
import { Carer } from './people'

export const CarerPicture = ({ size }: { size: number }) => (
  <RoundPicture size={size}>
    <Carer />
  </RoundPicture>
)
