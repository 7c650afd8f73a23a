import Pill from 'lucide-react-native/icons/pill'
import { useState } from 'react'

import { AccordionCard } from '../cards/AccordionCard'
import { AccordionRow } from '../cards/AccordionRow'
import { cardFrame } from '../cards/cardFrame'
import { Carousel } from '../cards/Carousel'
import { CompletedCard } from '../cards/CompletedCard'
import { DoneMark, NotDoneMark } from '../cards/DoneMark'
import { PressableCard } from '../cards/PressableCard'
import { ProgressRing } from '../cards/ProgressRing'
import { toggled } from '../form/toggled'
import { LocalisedText } from '../text/LocalisedText'

const doses = ['Morning', 'Noon', 'Evening']
const WIDTH = 160

export function CardsSection() {
  const [taken, setTaken] = useState<string[]>([])
  const toggle = (dose: string) => setTaken(toggled(taken, dose))
  return (
    <>
      <AccordionCard
        Icon={Pill}
        badge={{ hasDot: taken.length < doses.length }}
        title="Three doses"
        testID="doses"
      >
        {doses.map((dose) => (
          <AccordionRow
            key={dose}
            mark={taken.includes(dose) ? <DoneMark /> : <NotDoneMark />}
            onPress={() => toggle(dose)}
          >
            <LocalisedText verbatim={dose} />
          </AccordionRow>
        ))}
      </AccordionCard>
      <CompletedCard Icon={Pill} title={`${taken.length} taken`} onPress={() => setTaken([])} />
      <ProgressRing percent={(100 * taken.length) / doses.length} />
      <Carousel itemWidth={WIDTH}>
        {doses.map((dose) => (
          <PressableCard
            key={dose}
            onPress={() => toggle(dose)}
            style={[cardFrame.row, { width: WIDTH }, taken.includes(dose) && cardFrame.done]}
          >
            <LocalisedText verbatim={dose} />
          </PressableCard>
        ))}
      </Carousel>
    </>
  )
}
