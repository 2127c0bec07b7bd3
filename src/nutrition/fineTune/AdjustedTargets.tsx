/*
 * Lists the daily targets before and after fine-tuning, one row each for fat, protein, carbs and
 * calories. The old values come from the stored nutrition data and the new ones from the results,
 * both passed in by the parent; nothing is calculated or saved here.
 */
import type { UserNutritionData } from '#/model/detailsTypes'
import type { FineTunedTargets } from '#/program/targets/fineTunedTargets'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { BodyText1 } from '#/theme/Text'
import { Row } from '#/ui/layout/Row'
import { SettingsGroup } from '#/ui/settings/SettingsGroup'
import { AdjustedTargetsRow } from './AdjustedTargetsRow'

interface AdjustedTargetsProps {
  stored: UserNutritionData
  results: FineTunedTargets
}

/**
 * A missing stored calorie target is shown as 0. A weeksTilFinished of -1 means that there is no
 * count to show and leaves out the last row; any other number, 0 included, is printed as it is.
 */
export const AdjustedTargets = ({ stored, results: { targets, weeksTilFinished } }: AdjustedTargetsProps) => (
  <SettingsGroup title="Adjusted Targets">
    <AdjustedTargetsRow
      circleColor="secondaryDataMiddle"
      label="Fat"
      oldValue={stored.gramsFats}
      newValue={targets.gramsFats}
      unitType="grams"
    />
    <AdjustedTargetsRow
      circleColor="quaternaryDataMiddle"
      label="Protein"
      oldValue={stored.gramsProtein}
      newValue={targets.gramsProtein}
      unitType="grams"
    />
    <AdjustedTargetsRow
      circleColor="primaryDataMiddle"
      label="Carbs"
      oldValue={stored.gramsCarbs}
      newValue={targets.gramsCarbs}
      unitType="grams"
    />
    <AdjustedTargetsRow
      circleColor="tertiaryDataMiddle"
      label="Total Calories"
      oldValue={stored.dailyCalorieTarget ?? 0}
      newValue={targets.dailyCalorieTarget}
      unitType="kcals"
    />
    {weeksTilFinished !== -1 && (
      <Row justifyContent="space-between" style={{ flexWrap: 'wrap' }}>
        <Row>
          <SvgIcon type="stop-watch" size={16} semanticColor="labelPrimary" />
          <BodyText1 semanticColor="labelPrimary">Weeks Until Finished</BodyText1>
        </Row>
        <BodyText1 semanticColor="labelPrimary">{`${weeksTilFinished} weeks`}</BodyText1>
      </Row>
    )}
  </SettingsGroup>
)
