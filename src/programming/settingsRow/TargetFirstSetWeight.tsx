import { useRef } from 'react'
import { Pressable, StyleSheet, TextInput, View } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { BodyText1, LabelSmallText } from '#/theme/Text'
import { typography } from '#/theme/typography'
import { fieldState } from '#/ui/inputs/fieldState'
import { useFirstSetWeight } from '../warmups/useFirstSetWeight'
import { useWarmupsContext } from '../warmups/WarmupsProvider'
import { StripContent } from './StripContent'

const NAME = 'Target First Set Weight'

/** Starts as the load that the first set asks for. */
export function TargetFirstSetWeight() {
  const { colors } = useAppTheme()
  const { units, firstWorkingSetWeight, expectedWeight } = useWarmupsContext()
  const { text, type, fault } = useFirstSetWeight()
  const field = useRef<TextInput>(null)
  const isFaulty = !!text && !!fault
  return (
    <StripContent icon="first-set">
      <Pressable accessible={false} tabIndex={-1} onPress={() => field.current?.focus()}>
        <LabelSmallText semanticColor="labelSecondary">{NAME}</LabelSmallText>
        <View style={styles.row}>
          <TextInput
            ref={field}
            accessibilityLabel={NAME}
            {...fieldState(isFaulty ? fault : undefined)}
            value={text ?? String(firstWorkingSetWeight || expectedWeight || '')}
            keyboardType="decimal-pad"
            returnKeyType="done"
            selectTextOnFocus
            onChangeText={type}
            style={[typography.Body1, styles.field, { color: isFaulty ? colors.error : colors.labelPrimary }]}
          />
          <BodyText1 semanticColor="labelSecondary">{units}</BodyText1>
        </View>
      </Pressable>
    </StripContent>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  field: { flex: 1, minWidth: 0, padding: 0, outlineWidth: 0 },
})
