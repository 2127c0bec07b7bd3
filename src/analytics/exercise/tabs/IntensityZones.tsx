/*
 * Names the intensity range with the largest share and draws a bar for every zone, the largest in
 * a stronger colour.
 */
import { useAppTheme } from '#/theme/appTheme'
import { HorizontalBarChart } from '../../kit/charts/HorizontalBarChart'
import type { IntensityZone } from './intensityData'
import { TextCard } from '../../kit/TextCard'
import { TitledSection } from '../../kit/TitledSection'

/**
 * The bars keep the order of `data`. Their lengths use the exact share, and only the label is
 * rounded: 33.4 reads "33%".
 */
export function IntensityZones({ data }: { data: readonly IntensityZone[] }) {
  const { colors } = useAppTheme()
  // Requires a share above zero, so a period without sets reads "N/A" instead of naming a range.
  const largest = data.find(({ isLargest, share }) => isLargest && share > 0)
  return (
    <TitledSection title="Intensity Zones">
      <TextCard text={`You spend the largest amount of time in the ${largest?.range ?? 'N/A'} range.`}>
        <HorizontalBarChart
          data={data.map(({ range, share, isLargest }) => ({
            value: share,
            label: `${Math.round(share)}%`,
            innerLabel: `${range} 1RM`,
            barColor: isLargest ? colors.onSurface : colors.onSurfaceDim,
            innerLabelColor: isLargest ? 'inverseOnSurface' : 'onSurface',
          }))}
        />
      </TextCard>
    </TitledSection>
  )
}
