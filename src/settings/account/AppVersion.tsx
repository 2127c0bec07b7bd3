import { expo } from '../../../app.json'
import { BodyText3 } from '#/theme/Text'

export const AppVersion = () => (
  <BodyText3 semanticColor="onSurfaceVariant" textAlign="center">
    {`Version ${expo.version}`}
  </BodyText3>
)
