import { StyleSheet, View } from 'react-native'
import { warmupStyles } from '#/engine/warmups/warmupDefaults'
import type { WarmupStyle as Style } from '#/model/exerciseTypes'
import { LabelLargeText } from '#/theme/Text'
import { Touchable } from '#/ui/buttons/Touchable'
import { Radios } from '#/ui/selection/Radios'
import { useWarmupsContext } from '../warmups/WarmupsProvider'
import { StripContent, WithAnimatedPlaceholder } from './StripContent'

const TITLES: Record<Style, string> = {
  'Use Higher Reps': 'Higher',
  Standard: 'Standard',
  'Use Lower Reps': 'Lower',
}

export function WarmupStyle() {
  const { warmupStyle, setWarmupStyle } = useWarmupsContext()
  return (
    <StripContent icon="scribble">
      <WithAnimatedPlaceholder placeholder="Warmup Style">
        <View role="radiogroup" aria-label="Warmup Style" style={styles.row}>
          <Radios
            data={warmupStyles}
            keyExtractor={style => style}
            selectedIndex={warmupStyles.indexOf(warmupStyle)}
            onSelectedIndexChange={index => setWarmupStyle(warmupStyles[index]!)}
          >
            {({ choice: { item, isSelected }, touch }) => (
              <Touchable {...touch} style={styles.option}>
                <LabelLargeText semanticColor={isSelected ? 'primary' : 'labelPrimary'}>
                  {TITLES[item]}
                </LabelLargeText>
              </Touchable>
            )}
          </Radios>
        </View>
      </WithAnimatedPlaceholder>
    </StripContent>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
  option: { minHeight: 44, justifyContent: 'center' },
})
