/*
 * Lists the awards of a session in up to two sections. An award with a milestone stands in both,
 * first with the icon and name of the milestone, then with those of its rank. The line below the
 * title is made from the award and the exercises in the store.
 */
import type { AwardRecord } from '#/model/exerciseTypes'
import { useTypedSelector } from '#/state/store'
import { isIconName } from '#/theme/icons/icons'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { MaterialSettingsSection } from '#/ui/settings/MaterialSettingsSection'
import { describeAward } from './awardTexts'
import { MaterialSettingsIconDualTextRow } from './MaterialSettingsIconDualTextRow'

/** What the session has brought, milestones first. Nothing without awards. */
export function SessionAwards({ awards }: { awards: readonly AwardRecord[] }) {
  // An empty icon name counts as no milestone. The lift is the key of a row, so it may occur only
  // once in the awards.
  const milestones = awards.filter(({ milestoneIcon }) => milestoneIcon)
  return (
    <>
      {milestones.length > 0 && (
        <MaterialSettingsSection title="AWARDS">
          {milestones.map(award => (
            <AwardRow key={award.lift} award={award} icon={award.milestoneIcon} title={award.milestoneName} />
          ))}
        </MaterialSettingsSection>
      )}
      {awards.length > 0 && (
        <MaterialSettingsSection title="ACHIEVEMENTS">
          {awards.map(award => (
            <AwardRow key={award.lift} award={award} icon={award.rankAwardIcon} title={award.rankAward} />
          ))}
        </MaterialSettingsSection>
      )}
    </>
  )
}

interface AwardRowProps {
  award: AwardRecord
  /**
   * Without a name, or with one that is no known icon, a trophy is drawn.
   */
  icon?: string
  title?: string
}

function AwardRow({ award, icon, title = '' }: AwardRowProps) {
  const exercises = useTypedSelector(state => state.firestore.data.allExercises)
  return (
    <MaterialSettingsIconDualTextRow
      left={<AwardIcon name={icon} />}
      topText={title}
      bottomText={describeAward(award, exercises)}
    />
  )
}

/** Some stored names also tell how the icon is drawn. */
function AwardIcon({ name = '' }: { name?: string }) {
  // "lightning-filled" becomes "lightning", which is drawn filled. Any other icon is drawn in
  // lines, whatever its ending said.
  const icon = name.replace(/-(filled|two-tone)$/, '')
  return (
    <SvgIcon
      type={isIconName(icon) ? icon : 'trophy'}
      variant={icon === 'lightning' ? 'filled' : 'line'}
      semanticColor="primary"
    />
  )
}
