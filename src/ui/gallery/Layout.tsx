/*
 * Shows the layout components one after another, each in a labelled Sample, so that their look can
 * be judged by eye. The samples hold no state and take no props. Small boxes of text serve as
 * content wherever a component needs something to arrange, which makes gaps, widths and alignment
 * visible.
 */
import { BodyText3 } from '#/theme/Text'
import { Circle } from '../layout/Circle'
import { Column } from '../layout/Column'
import { Footer } from '../layout/Footer'
import { Grid } from '../layout/Grid'
import { HorizontalLine } from '../layout/HorizontalLine'
import { LinearGradient } from '../layout/LinearGradient'
import { MaterialActivityIndicator } from '../layout/MaterialActivityIndicator'
import { RoundedRect } from '../layout/RoundedRect'
import { Row } from '../layout/Row'
import { Spacer } from '../layout/Spacer'
import { VerticalLine } from '../layout/VerticalLine'
import { Sample } from './Sample'

/**
 * A filled, rounded piece of text that makes the extent of a cell or row item visible.
 */
const Box = ({ children }: { children: string }) => (
  <RoundedRect backgroundColor="surfaceContainerHighest">
    <BodyText3>{children}</BodyText3>
  </RoundedRect>
)

/**
 * Some samples show a particular case. The grid gets null as its third child, to show a gap
 * between 2 and 4. The vertical line stands in a row of height 40, which gives it a length to
 * fill. The activity indicator comes after a line of text, in a sample 80 high, to show the two
 * together.
 */
export const Layout = () => (
  <>
    <Sample of="Row, with a Spacer that grows">
      <Row>
        <Box>Left</Box>
        <Spacer />
        <Box>Right</Box>
      </Row>
    </Sample>
    <Sample of="Column">
      <Column gap="xs">
        <Box>First</Box>
        <Box>Second, wider</Box>
      </Column>
    </Sample>
    <Sample of="Grid of 3 columns, one cell empty">
      <Grid columns={3}>
        <Box>1</Box>
        <Box>2</Box>
        {null}
        <Box>4</Box>
        <Box>5</Box>
      </Grid>
    </Sample>
    <Sample of="Circle, lines" inRow>
      <Circle size={40} semanticColor="primary" />
      <Row style={{ height: 40 }}>
        <VerticalLine />
      </Row>
      <HorizontalLine />
      <HorizontalLine thickness={1} semanticColor="onSurfaceVariant" />
    </Sample>
    <Sample of="LinearGradient">
      <LinearGradient gradient="PinkToBlue1" style={{ height: 60, borderRadius: 18 }} />
      <Spacer height="s" />
      <LinearGradient gradient="TovrinLogoGradient" style={{ height: 20, borderRadius: 6 }} />
    </Sample>
    <Sample of="MaterialActivityIndicator" style={{ height: 80 }}>
      <BodyText3>The content beneath</BodyText3>
      <MaterialActivityIndicator />
    </Sample>
    <Sample of="Footer">
      <Footer>
        <Box>Main button</Box>
      </Footer>
    </Sample>
  </>
)
