import { HorizontalLine } from '../layout/HorizontalLine'

/** The line between a menu's rows. */
export const Separator = () => <HorizontalLine thickness={1} semanticColor="onSurfaceVariant" />
