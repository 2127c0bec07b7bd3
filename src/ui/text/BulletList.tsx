/*
 * Renders short texts as a column of rows, each a small dot beside a caption. A colour given to
 * the list reaches both the dot and the text; without one, each falls back to its own default. The
 * texts also serve as keys, so they must differ within a list.
 */
import { StyleSheet, View } from 'react-native'
import type { SemanticColor } from '#/theme/schemes'
import { spacing } from '#/theme/spacing'
import { CaptionText } from '#/theme/Text'
import { useAppTheme } from '#/theme/appTheme'

interface FilledCircleBulletProps {
  size?: number
  semanticColor?: SemanticColor
}

/** A dot that stands level with the middle of the first line beside it. */
export function FilledCircleBullet({ size = 3.5, semanticColor = 'primary' }: FilledCircleBulletProps) {
  const { colors } = useAppTheme()
  return (
    <View
      style={{
        width: size,
        height: size,
        borderRadius: size / 2,
        transform: [{ translateY: (2 * size) / 1.5 }],
        backgroundColor: colors[semanticColor],
      }}
    />
  )
}

const BulletText = ({ semanticColor, children }: { semanticColor?: SemanticColor; children: string }) => (
  <View style={styles.row}>
    <FilledCircleBullet semanticColor={semanticColor} />
    <CaptionText semanticColor={semanticColor ?? 'onSurfaceVariant'} style={styles.text}>
      {children}
    </CaptionText>
  </View>
)

/** Short points under an option or a question. */
export const BulletList = ({
  data,
  semanticColor,
}: {
  data: readonly string[]
  semanticColor?: SemanticColor
}) => (
  <View style={styles.list}>
    {data.map(text => (
      <BulletText key={text} semanticColor={semanticColor}>
        {text}
      </BulletText>
    ))}
  </View>
)

/**
 * `flexShrink` makes a long text wrap beside its dot instead of running out of the row.
 */
const styles = StyleSheet.create({
  list: { marginLeft: spacing.xs, gap: spacing.xs, overflow: 'hidden' },
  row: { flexDirection: 'row', gap: spacing.xs },
  text: { flexShrink: 1, paddingHorizontal: 1 },
})
