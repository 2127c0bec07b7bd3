/*
 * Draws one pill in a group of choices and presents it as a radio button. It keeps no state: the
 * caller says whether it is active and handles the press.
 */
import { Pressable, StyleSheet, type PressableProps } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { Text } from '#/theme/Text'
import { DEFAULT_HIT_SLOP } from '#/ui/hitSlop'

interface GraphTypeButtonProps extends Omit<PressableProps, 'children' | 'style'> {
  isActive: boolean
  children: string
}

/**
 * The caller's props are spread first, so the role, the checked state and the hit slop set here
 * win over any passed in.
 */
export function GraphTypeButton({ isActive, children, ...pressable }: GraphTypeButtonProps) {
  const { colors, cornerRadius } = useAppTheme()
  return (
    <Pressable
      {...pressable}
      role="radio"
      aria-checked={isActive}
      hitSlop={DEFAULT_HIT_SLOP}
      style={[
        styles.pill,
        {
          borderRadius: cornerRadius.round,
          backgroundColor: isActive ? colors.primary : colors.transparent,
        },
      ]}
    >
      <Text variant="ButtonTiny" semanticColor={isActive ? 'onPrimary' : 'onSurface'}>
        {children}
      </Text>
    </Pressable>
  )
}

const styles = StyleSheet.create({ pill: { paddingHorizontal: spacing.m, paddingVertical: spacing.xs } })
