import { useRef } from 'react'
import { Pressable, StyleSheet, TextInput } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import { typography } from '#/theme/typography'
import { useFirstSetWeight } from '../warmups/useFirstSetWeight'
import { StripContent } from './StripContent'

const NAME = 'Target First Set Weight'

export function TargetFirstSetWeight() {
  const { colors } = useAppTheme()
  const { text = '', type } = useFirstSetWeight()
  const field = useRef<TextInput>(null)
  return (
    <StripContent icon="first-set">
      <Pressable accessible={false} tabIndex={-1} onPress={() => field.current?.focus()}>
        <TextInput
          ref={field}
          accessibilityLabel={NAME}
          placeholder={NAME}
          placeholderTextColor={colors.labelSecondary}
          value={text}
          keyboardType="decimal-pad"
          returnKeyType="done"
          selectTextOnFocus
          onChangeText={type}
          style={[
            text ? typography.Body1 : typography.LabelMedium,
            styles.field,
            { color: colors.labelPrimary },
          ]}
        />
      </Pressable>
    </StripContent>
  )
}

const styles = StyleSheet.create({ field: { minHeight: 44, padding: 0, outlineWidth: 0 } })
