/*
 * Renders the heading over the week strip: the selected week's name in the chosen display mode,
 * its block below, and a small triangle pointing down. Mode and week come from contexts and the
 * cycle structure from the store; weekTexts does the wording, so nothing is kept here.
 */
import Svg, { Path } from 'react-native-svg'
import { selectProgram } from '#/program/documents/programDocuments'
import { useActiveWeekContext } from '#/program/week/ActiveWeekProvider'
import { useTypedSelector } from '#/state/store'
import { useAppTheme } from '#/theme/appTheme'
import { BodyText1, HeaderText3 } from '#/theme/Text'
import { Column } from '#/ui/layout/Column'
import { useWeekDisplayContext } from './WeekDisplayProvider'
import { getBlockName, getWeekName } from './weekTexts'

/** Names the selected week and its block, and points at its place in the strip below. */
export function WeekTitle() {
  const { mode } = useWeekDisplayContext()
  // With no week selected, getWeekName still gives "Week 1", while the block line stays empty.
  const { activeWeek } = useActiveWeekContext()
  const structure = useTypedSelector(state => selectProgram(state).cycleStructure)
  return (
    <Column alignItems="center" gap="xs">
      <HeaderText3 role="heading" semanticColor="labelPrimary" textAlign="center">
        {getWeekName(activeWeek, mode, structure)}
      </HeaderText3>
      <BodyText1 semanticColor="labelSecondary" textAlign="center">
        {activeWeek && getBlockName(activeWeek, structure)}
      </BodyText1>
      <Triangle />
    </Column>
  )
}

function Triangle() {
  // Shares labelPrimary with the heading, read from the theme since the fill takes a colour value.
  const { colors } = useAppTheme()
  return (
    <Svg width={12} height={7} viewBox="0 0 12 7" fill={colors.labelPrimary}>
      <Path d="M1.2 0h9.6a1 1 0 0 1 .75 1.66l-4.8 4.8a1 1 0 0 1-1.5 0l-4.8-4.8A1 1 0 0 1 1.2 0" />
    </Svg>
  )
}
