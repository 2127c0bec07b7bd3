/*
 * Shows the words 10 RPE with an info icon as one button, which opens a sheet that explains them.
 * Whether the sheet is open is kept in the label, so it needs nothing from the row around it.
 */
import { useState } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { BodyText2 } from '#/theme/Text'
import { TenRpeBottomSheet } from './TenRpeBottomSheet'

/** Explains itself; a press beside it logs the set. */
export function TenRpeLabel() {
  // The sheet stays rendered and is only told whether it is visible; it closes by calling back
  // into this state.
  const [isExplained, setExplained] = useState(false)
  return (
    <>
      <Pressable
        role="button"
        accessibilityLabel="What is 10 RPE?"
        style={styles.label}
        onPress={() => setExplained(true)}
      >
        <BodyText2>10 RPE </BodyText2>
        <SvgIcon type="info" size={16} />
      </Pressable>
      <TenRpeBottomSheet isVisible={isExplained} onClose={() => setExplained(false)} />
    </>
  )
}

const styles = StyleSheet.create({
  label: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', minHeight: 44 },
})
