/*
 * Offers the warm-up styles as a row of radio buttons, once the placeholder has told what they
 * set. The context holds the style itself, whereas `Radios` works with positions: the style is
 * turned into an index for the selection, and a pressed index back into a style. Both directions
 * have to agree on the order of `warmupTypes`, or the marked option would differ from the saved
 * one.
 */
import { StyleSheet, View } from 'react-native'
import { warmupTypeIndexFromStyle, warmupTypes } from '#/exercises/settings/ExerciseWarmupSettings'
import { LabelMediumText } from '#/theme/Text'
import { Touchable } from '#/ui/buttons/Touchable'
import { Radios } from '#/ui/selection/Radios'
import { useWarmupsContext } from '../warmups/WarmupsProvider'
import { StripContent, WithAnimatedPlaceholder } from './StripContent'

export function WarmupStyle() {
  const { warmupStyle, setWarmupStyle } = useWarmupsContext()
  return (
    <StripContent icon="scribble">
      <WithAnimatedPlaceholder placeholder="Warmup Style">
        <View role="radiogroup" aria-label="Warmup Style" style={styles.row}>
          <Radios
            data={warmupTypes}
            keyExtractor={({ style }) => style}
            selectedIndex={warmupTypeIndexFromStyle(warmupStyle)}
            onSelectedIndexChange={index => setWarmupStyle(warmupTypes[index]!.style)}
          >
            {({ choice: { item, isSelected }, touch }) => (
              <Touchable {...touch} style={styles.option}>
                <LabelMediumText semanticColor={isSelected ? 'primary' : 'labelPrimary'}>
                  {item.title}
                </LabelMediumText>
              </Touchable>
            )}
          </Radios>
        </View>
      </WithAnimatedPlaceholder>
    </StripContent>
  )
}

/**
 * The options wrap onto another line where the strip is narrow, each at least 44 high for the
 * thumb.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
  option: { minHeight: 44, justifyContent: 'center' },
})
