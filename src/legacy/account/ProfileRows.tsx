import { useRef, useState } from 'react'
import { StyleSheet, View, type ColorValue, type TextInputProps, type TextStyle } from 'react-native'
import namedColors from '#/theme/formTheme'
import { Touchable } from '#/ui/buttons/Touchable'
import { SuffixInput } from '#/ui/legacy/form/fields'
import { FormText, Surface, type SurfaceLevel } from '#/ui/legacy/form/kit'

interface ProfileSettingsRowProps {
  title: string
  titleColor?: ColorValue
  value?: string
  onPress?: () => void
}

/** A line that is pressed to change what it shows. */
export const ProfileSettingsRow = ({ title, titleColor, value, onPress }: ProfileSettingsRowProps) => (
  <Touchable disabled={!onPress} onPress={onPress} style={styles.row}>
    <FormText appearance="hint" style={titleColor && { color: titleColor }}>
      {title}
    </FormText>
    <FormText style={styles.value}>{value}</FormText>
  </Touchable>
)

interface ProfileSettingsInputRowProps {
  level?: SurfaceLevel
  title: string
  value: string
  suffix?: string
  keyboard?: TextInputProps['keyboardType']
  disabled?: boolean
  onChange: (text: string) => void
  onSubmit: (text: string) => void
  /** Whoever goes on to something else has ended their typing, too. */
  onLeave: (text: string) => void
}

/** A line that is typed in. */
const ProfileSettingsInputRow = ({
  level = '2',
  title,
  value,
  suffix = '',
  keyboard = 'default',
  disabled = false,
  onChange,
  onSubmit,
  onLeave,
}: ProfileSettingsInputRowProps) => (
  <Surface level={level} style={styles.row}>
    <FormText appearance="hint">{title}</FormText>
    <View style={styles.field}>
      <SuffixInput
        accessibilityLabel={title}
        placeholder={`Enter ${title}`}
        suffix={suffix}
        keyboardType={keyboard}
        editable={!disabled}
        returnKeyType="done"
        multiline={keyboard === 'default'} // or the end of a long name would be out of sight
        blurOnSubmit
        value={value}
        onChangeText={onChange}
        onSubmitEditing={() => onSubmit(value)}
        onBlur={() => onLeave(value)}
        boxStyle={styles.box}
        style={[styles.text, growing]}
      />
    </View>
  </Surface>
)

interface TypedRowProps extends Omit<
  ProfileSettingsInputRowProps,
  'value' | 'onChange' | 'onSubmit' | 'onLeave'
> {
  stored: string
  /** Resolves with whether the text was taken. If not, it stays as it was typed. */
  onSave: (text: string) => Promise<boolean>
}

/** Shows what is stored until something else is typed. Text that is as before stores nothing. */
export function TypedRow({ stored, onSave, ...row }: TypedRowProps) {
  const [typed, setTyped] = useState<string>()
  const sent = useRef<string>(undefined)

  async function submit(text: string) {
    sent.current = text
    if (text === stored || (await onSave(text))) setTyped(undefined)
  }
  return (
    <ProfileSettingsInputRow
      {...row}
      value={typed ?? stored}
      onChange={text => {
        sent.current = undefined
        setTyped(text)
      }}
      onSubmit={text => void submit(text)}
      onLeave={text => void (text !== sent.current && submit(text))}
    />
  )
}

const growing = { fieldSizing: 'content' } as TextStyle

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    borderBottomWidth: 1,
    borderColor: namedColors.borderColor,
  },
  value: { flex: 1, textAlign: 'right' },
  field: { flex: 1 },
  box: { borderWidth: 0, paddingHorizontal: 0, backgroundColor: 'transparent' },
  text: { textAlign: 'right' },
})
