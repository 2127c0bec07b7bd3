import Svg, { Path, Rect } from 'react-native-svg'
import { sampleBarcodes } from '#/data/sampleBarcodes'
import { BodyText1, HeaderText4 } from '#/theme/Text'
import { drawBarcode } from './barcode'

/** White on both sides, without which a camera doesn't find the first strip. */
const MARGIN = 12
const WIDTH = 95 + 2 * MARGIN
const HEIGHT = 48

/** Foods to try the scanner with: hold a camera up to the page. */
export const Barcodes = () => (
  <>
    <HeaderText4>Barcodes that the local back end knows</HeaderText4>
    {sampleBarcodes.map(({ code, food }) => (
      <Barcode key={code} code={code} food={food} />
    ))}
  </>
)

function Barcode({ code, food }: { code: string; food: string }) {
  const strips = [...drawBarcode(code)]
  const bars = strips
    .map((strip, i) => (strip === '1' ? `M${MARGIN + i} 4h1v${HEIGHT - 8}h-1z` : ''))
    .join('')
  return (
    <>
      <BodyText1>{`${food}, ${code}`}</BodyText1>
      {/* Whole pixels, and black on white in a dark theme, too. */}
      <Svg width={WIDTH * 2} height={HEIGHT * 2} viewBox={`0 0 ${WIDTH} ${HEIGHT}`}>
        <Rect width={WIDTH} height={HEIGHT} fill="white" />
        <Path d={bars} fill="black" />
      </Svg>
    </>
  )
}
