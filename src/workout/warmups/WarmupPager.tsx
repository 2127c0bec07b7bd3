/*
 * Lays a warm-up out as two pages to swipe between: the load first, then the check with a short
 * summary of weight and plates. Both pages draw from the same props, so they can't disagree, and
 * completion is only shown here, not stored.
 */
import { StyleSheet, View } from 'react-native'
import { describePlates, WarmupCheck, WarmupLoad, type WarmupRowProps } from '#/programming/warmups/WarmupRow'
import { spacing } from '#/theme/spacing'
import { BodyText3, HeaderText5 } from '#/theme/Text'
import { getRoundedCheckBoxSize } from '#/ui/checks/checkBoxSizes'
import { useScreen } from '#/ui/platform/screen'
import { SnapScrollView } from '#/ui/platform/SnapScrollView'

const CHECK = getRoundedCheckBoxSize(2)

/** A warm-up on two pages. The second one's check is in sight from the first on. */
export function WarmupPager(warmup: WarmupRowProps) {
  const { weight, unit, plates, isComplete } = warmup
  // Taking the check's width off the page leaves room for it at the edge. The second page gets
  // that width back, as the check is part of it.
  const pageWidth = useScreen().width - 4 * spacing.m - CHECK
  return (
    <SnapScrollView
      horizontal
      itemSize={pageWidth}
      selectedIndex={-1}
      contentContainerStyle={{ paddingRight: CHECK }}
    >
      <View style={isComplete && styles.done}>
        <WarmupLoad {...warmup} />
      </View>
      <View style={[styles.page, { width: pageWidth + CHECK }]}>
        <WarmupCheck {...warmup} />
        <View style={isComplete && styles.done}>
          <HeaderText5>{weight === 'bar' ? weight : `${weight}${unit}`}</HeaderText5>
          {plates.length > 0 && (
            <BodyText3 semanticColor="onSurfaceVariant">{describePlates([...plates].reverse())}</BodyText3>
          )}
        </View>
      </View>
    </SnapScrollView>
  )
}

/**
 * `done` goes on the load and the summary but not on the check, which keeps its full strength.
 */
const styles = StyleSheet.create({
  page: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.s },
  done: { opacity: 0.38 },
})
