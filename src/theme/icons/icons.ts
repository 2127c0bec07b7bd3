import { drawings } from './drawings'

export type IconName = keyof typeof drawings
export type IconVariant = 'line' | 'filled' | 'mono' | 'gestalt'

export const svgIconList = Object.keys(drawings) as IconName[]

const variantsByName: Record<string, Partial<Record<IconVariant, string>>> = drawings

/** Tells an icon name from other text where a property takes either. */
export const isIconName = (value: unknown): value is IconName =>
  typeof value === 'string' && Object.hasOwn(drawings, value)

/** The path of an icon, or nothing where the name has no drawing for the variant. */
export const iconDrawing = (name: string, variant: IconVariant): string | undefined =>
  isIconName(name) ? variantsByName[name]?.[variant] : undefined
