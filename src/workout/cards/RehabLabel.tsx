/*
 * Marks a rehab lift with a small label and draws nothing for others.
 */
import type { EngineLift } from '#/engine/older/liftKinds'
import { Label } from '#/ui/chips/Label'

export const RehabLabel = ({ lift }: { lift: EngineLift }) =>
  lift.isRehab && (
    <Label variant="grey" size="small" icon="lifebuoy" iconVariant="filled">
      Rehab
    </Label>
  )
