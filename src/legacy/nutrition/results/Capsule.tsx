import { BodyText2 } from '#/theme/Text'
import { LinearGradientCapsule } from '#/ui/cards/LinearGradientCapsule'

/** The name of a group of figures. */
export const Capsule = ({ children }: { children: string }) => (
  <LinearGradientCapsule gradient="PurpleToPink1">
    <BodyText2 semanticColor="white">{children}</BodyText2>
  </LinearGradientCapsule>
)
