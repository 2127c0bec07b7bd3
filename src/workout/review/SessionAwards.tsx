import Animated, { FadeInDown } from 'react-native-reanimated'
import type { AwardRecord } from '#/model/exerciseTypes'
import { useTypedSelector } from '#/state/store'
import { isIconName } from '#/theme/icons/icons'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { GradientOutlineCard } from '#/ui/cards/GradientOutlineCard'
import { MaterialSettingsSection } from '#/ui/settings/MaterialSettingsSection'
import { useAppTheme } from '#/theme/appTheme'
import { describeAward } from './awardTexts'
import { MaterialSettingsIconDualTextRow } from './MaterialSettingsIconDualTextRow'
import { ALL_TIME_RECORD } from './ranks'

/** Each award has a moment of its own. */
const STAGGER = 250

/** What the session has brought, milestones first. Nothing without awards. */
export function SessionAwards({ awards }: { awards: readonly AwardRecord[] }) {
  const milestones = awards.filter(({ milestoneIcon }) => milestoneIcon)
  return (
    <>
      {milestones.length > 0 && (
        <MaterialSettingsSection title="AWARDS">
          {milestones.map((award, index) => (
            <AwardRow
              key={award.lift}
              {...{ award, index }}
              icon={award.milestoneIcon}
              title={award.milestoneName}
            />
          ))}
        </MaterialSettingsSection>
      )}
      {awards.length > 0 && (
        <MaterialSettingsSection title="ACHIEVEMENTS">
          {awards.map((award, index) => (
            <AwardRow
              key={award.lift}
              award={award}
              index={milestones.length + index}
              icon={award.rankAwardIcon}
              title={award.rankAward}
            />
          ))}
        </MaterialSettingsSection>
      )}
    </>
  )
}

interface AwardRowProps {
  award: AwardRecord
  index: number
  icon?: string
  title?: string
}

function AwardRow({ award, index, icon, title = '' }: AwardRowProps) {
  const { colors } = useAppTheme()
  const exercises = useTypedSelector(state => state.firestore.data.allExercises)
  const row = (
    <MaterialSettingsIconDualTextRow
      left={<AwardIcon name={icon} />}
      topText={title}
      bottomText={describeAward(award, exercises)}
    />
  )
  return (
    <Animated.View entering={FadeInDown.delay(index * STAGGER)}>
      {award.rankPoints === ALL_TIME_RECORD ? (
        <GradientOutlineCard
          outline="PurpleToPink1"
          outlineWidth={2}
          background="None"
          style={{ backgroundColor: colors.surface }}
        >
          {row}
        </GradientOutlineCard>
      ) : (
        row
      )}
    </Animated.View>
  )
}

/** Some stored names also tell how the icon is drawn. */
function AwardIcon({ name = '' }: { name?: string }) {
  const icon = name.replace(/-(filled|two-tone)$/, '')
  return (
    <SvgIcon
      type={isIconName(icon) ? icon : 'trophy'}
      variant={icon === 'lightning' ? 'filled' : 'line'}
      semanticColor="primary"
    />
  )
}
