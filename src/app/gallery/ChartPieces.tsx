/*
 * Draws the small parts that charts are put together from, with fixed numbers in place of measured
 * data.
 */
import Svg from 'react-native-svg'
import { Frame } from '#/ui/charts/Frame'
import { HorizontalBar } from '#/ui/charts/HorizontalBar'
import { HorizontalLinearGradientBar } from '#/ui/charts/HorizontalLinearGradientBar'
import { StackedHorizontalBars } from '#/ui/charts/StackedHorizontalBars'
import { YAxisBorder } from '#/ui/charts/YAxisBorder'
import { Sample } from './Sample'

/**
 * Spread into the canvas and into what is drawn on it, so they can't drift apart; an Svg cuts off
 * what goes beyond its own size.
 */
const size = { width: 300, height: 150 }

/**
 * The stacked bars go from longest to shortest, 100, 70 and 30, so that a later one painted over
 * an earlier one leaves its end in sight.
 */
export const ChartPieces = () => (
  <>
    <Sample of="Frame, YAxisBorder">
      <Svg {...size}>
        <Frame {...size} />
        <YAxisBorder {...size} yAxisFrameWidth={40} />
      </Svg>
    </Sample>
    <Sample of="HorizontalBar, HorizontalLinearGradientBar" style={{ gap: 8 }}>
      <HorizontalBar percentage={60} semanticColor="primary" />
      <HorizontalLinearGradientBar
        percentage={80}
        customGradient={{ angle: 90, colors: ['#4678ff', '#ff6cd6'], locations: [0, 1] }}
      />
    </Sample>
    <Sample of="StackedHorizontalBars">
      <StackedHorizontalBars>
        <HorizontalBar percentage={100} semanticColor="black20" />
        <HorizontalLinearGradientBar
          percentage={70}
          customGradient={{ angle: 90, colors: ['#4678ff', '#ff6cd6'], locations: [0, 1] }}
        />
        <HorizontalBar percentage={30} semanticColor="primary" />
      </StackedHorizontalBars>
    </Sample>
  </>
)
