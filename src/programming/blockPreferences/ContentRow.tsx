import { Row, type RowProps } from '#/ui/layout/Row'

/** The frame of a preference's row. */
export const ContentRow = ({ style, ...row }: RowProps) => (
  <Row justifyContent="space-between" {...row} style={[{ minHeight: 40 }, style]} />
)
