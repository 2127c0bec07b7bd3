import { SvgIcon } from '#/theme/icons/SvgIcon'
import { BodyText3 } from '#/theme/Text'
import { Center } from '#/ui/layout/Center'
import { Divider, ExerciseCard } from '../plan/cardPieces'

/** Says what will stand here. */
export const EmptyCard = () => (
  <ExerciseCard>
    <Center style={{ height: 218 }}>
      <SvgIcon type="question" size={56} />
    </Center>
    <Divider />
    <BodyText3 textAlign="center">
      Session stats, achievements, and awards will populate after you finish the session.
    </BodyText3>
  </ExerciseCard>
)
