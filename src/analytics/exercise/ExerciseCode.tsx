import { SFCompactRounded } from '#/theme/fonts'
import { LabelExtraSmallText } from '#/theme/Text'
import { Circle } from '#/ui/layout/Circle'

/** Two letters that tell what an exercise trains. */
export const ExerciseCode = ({ children }: { children: string }) => (
  <Circle size={24} semanticColor="surfaceContainerLowest">
    <LabelExtraSmallText maxFontSizeMultiplier={1} style={{ fontFamily: SFCompactRounded.Semibold600 }}>
      {children}
    </LabelExtraSmallText>
  </Circle>
)
