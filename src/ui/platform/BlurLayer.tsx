import { BlurView, type BlurViewProps } from 'expo-blur'
import { useAppTheme } from '#/theme/appTheme'

/**
 * Thick frosted glass over what lies beneath. Android needs to be told of the view that it blurs, which must not hold
 * the glass itself; without one the glass is only translucent there.
 */
export function BlurLayer({ blurTarget, ...view }: Omit<BlurViewProps, 'intensity' | 'tint' | 'blurMethod'>) {
  const { dark } = useAppTheme()
  return (
    <BlurView
      {...view}
      intensity={80}
      tint={dark ? 'systemThickMaterialDark' : 'systemThickMaterialLight'}
      blurMethod={blurTarget ? 'dimezisBlurView' : 'none'}
      blurReductionFactor={35}
      blurTarget={blurTarget}
    />
  )
}
