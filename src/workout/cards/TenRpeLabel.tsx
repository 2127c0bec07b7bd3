import { useState } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { spacing } from '#/theme/spacing'
import { BodyText3 } from '#/theme/Text'
import { TenRpeBottomSheet } from './TenRpeBottomSheet'

/** Stands beside the row, not in it: a press on the row logs the set. */
export function TenRpeLabel() {
  const [isExplained, setExplained] = useState(false)
  return (
    <>
      <Pressable
        role="button"
        accessibilityLabel="What is 10 RPE?"
        style={styles.label}
        onPress={() => setExplained(true)}
      >
        <BodyText3 semanticColor="primary">10 RPE </BodyText3>
        <SvgIcon type="question" size={16} semanticColor="primary" />
      </Pressable>
      <TenRpeBottomSheet isVisible={isExplained} onClose={() => setExplained(false)} />
    </>
  )
}

const styles = StyleSheet.create({
  label: { flexDirection: 'row', alignItems: 'center', minHeight: 40, paddingRight: spacing.s },
})
