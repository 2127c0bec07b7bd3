import { SvgIcon } from '#/theme/icons/SvgIcon'
import { BodyText2, LabelMediumText } from '#/theme/Text'
import { Switch } from '#/ui/checks/Switch'
import { Column } from '#/ui/layout/Column'
import { Row } from '#/ui/layout/Row'

interface AutoTimerRowProps {
  isOn: boolean
  onToggle: (isOn: boolean) => void
  /** The program's own rest in seconds. */
  restTime?: number
}

/** Whether a logged set starts the rest timer. */
export const AutoTimerRow = ({ isOn, onToggle, restTime }: AutoTimerRowProps) => (
  <Row justifyContent="space-between" style={{ minHeight: 48 }}>
    <Row style={{ flexShrink: 1 }}>
      <SvgIcon type="timer" semanticColor="onSurfaceVariant" />
      <Column style={{ flexShrink: 1 }}>
        <BodyText2>Auto Timer</BodyText2>
        {restTime !== undefined && (
          <LabelMediumText semanticColor="onSurfaceVariant">{`${restTime} seconds`}</LabelMediumText>
        )}
      </Column>
    </Row>
    <Switch accessibilityLabel="Auto Timer" value={isOn} onValueChange={onToggle} />
  </Row>
)
