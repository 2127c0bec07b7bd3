/*
 * Demonstrates the layout building blocks with small labelled boxes, so that gaps, growth and
 * alignment can be seen. It has no state or handlers. Where a component takes its size from its
 * surroundings, the sample supplies a fixed height.
 */
import { BodyText3 } from '#/theme/Text'
import { Circle } from '#/ui/layout/Circle'
import { Column } from '#/ui/layout/Column'
import { Footer } from '#/ui/layout/Footer'
import { Grid } from '#/ui/layout/Grid'
import { HorizontalLine } from '#/ui/layout/HorizontalLine'
import { LinearGradient } from '#/ui/layout/LinearGradient'
import { MaterialActivityIndicator } from '#/ui/layout/MaterialActivityIndicator'
import { RoundedRect } from '#/ui/layout/RoundedRect'
import { Row } from '#/ui/layout/Row'
import { Spacer } from '#/ui/layout/Spacer'
import { VerticalLine } from '#/ui/layout/VerticalLine'
import { Sample } from './Sample'

/**
 * Takes a string only, because it wraps its child in a text component. The background makes the
 * edges of the box visible, and with them the space that the layout leaves around it.
 */
const Box = ({ children }: { children: string }) => (
  <RoundedRect backgroundColor="surfaceContainerHighest">
    <BodyText3>{children}</BodyText3>
  </RoundedRect>
)

/**
 * The null in Grid is deliberate: JSX keeps it as the third of five children, so 4 and 5 keep
 * their places as fourth and fifth. VerticalLine sits in a Row 40 high, which gives it a height to
 * fill.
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
