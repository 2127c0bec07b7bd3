/*
 * Shows how much of a lift's training is left to the system and lets the lifter change it. The
 * level belongs to a movement together with a block type, and a choice goes to `saveGuidanceLevel`
 * with the store's current state. A note under the row tells what the level shown means.
 */
import { Store } from '#/state/store'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { spacing } from '#/theme/spacing'
import { BodyText1, LabelMediumText } from '#/theme/Text'
import { Row } from '#/ui/layout/Row'
import { useBlockContext } from '../BlockProvider'
import { useMovementContext } from '../MovementProvider'
import { saveGuidanceLevel } from './guidanceLevel'
import { manualCollaborativeSystemPreferenceTypes as LEVELS } from './options'
import { PreferenceRow } from './PreferenceRow'
import { useGuidanceLevel } from './preferences'

/**
 * Indexed by level, so the order has to match that of `LEVELS`.
 */
const NOTES = [
  'All settings unlocked. Volume will remain at set levels. Set frequency and periodization will be used for the next block.',
  'After setting volume, Tovrin will adjust frequency and periodization accordingly.',
  'Tovrin will monitor and adjust all training variables.',
]

export function GuidanceLevelMenuItem() {
  const { movement } = useMovementContext()
  const { blockType } = useBlockContext()
  const stored = useGuidanceLevel()
  // A stored level that is not among the options is shown as 2. Nothing is written for that; the
  // stored value changes only when the lifter chooses.
  const level = LEVELS[stored] ? stored : 2
  const { icon, iconVariant, style } = LEVELS[level]!
  return (
    <>
      <PreferenceRow
        label="Guidance Level"
        title="Guidance Level"
        value={
          <Row gap="xs">
            <SvgIcon type={icon!} variant={iconVariant} size={18} semanticColor="onSurfaceIcon" />
            <BodyText1 semanticColor="onSurfaceVariant">{style}</BodyText1>
          </Row>
        }
        options={LEVELS}
        selectedIndex={level}
        onSelectedIndexChange={chosen =>
          void saveGuidanceLevel(Store.getState(), { movement, blockType }, chosen)
        }
      />
      <LabelMediumText semanticColor="error" style={{ paddingBottom: spacing.s }}>
        {NOTES[level]}
      </LabelMediumText>
    </>
  )
}
