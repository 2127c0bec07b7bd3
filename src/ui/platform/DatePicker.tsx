/*
 * Shows a picker while `isVisible` is true and reports through `onConfirm` or `onCancel`; the
 * owner hides it by setting `isVisible` to false. On Android an effect opens the system's dialog
 * and nothing is drawn in the tree, while iOS gets a spinner in a panel, whose choice counts only
 * after Done.
 */
import DateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker'
import { useEffect, useEffectEvent, useState } from 'react'
import { Modal, Platform, Pressable, StyleSheet, View } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { BodyText2 } from '#/theme/Text'
import type { DatePickerProps } from './datePickerProps'
import { useScreen } from './screen'

/** The platform's own picker for a day or a time of day, over the whole screen. */
export function DatePicker(props: DatePickerProps) {
  // Unmounting drops the picker's state, so each opening starts again from `value`.
  if (!props.isVisible) return null
  return Platform.OS === 'android' ? <AndroidPicker {...props} /> : <IosPicker {...props} />
}

function AndroidPicker({
  mode = 'date',
  value,
  minimumDate,
  maximumDate,
  onConfirm,
  onCancel,
}: DatePickerProps) {
  // An effect event reads the current props without making them dependencies: a new `value` or
  // callback doesn't open the dialog again, another `mode` does.
  const open = useEffectEvent(() =>
    DateTimePickerAndroid.open({
      mode,
      value,
      minimumDate,
      maximumDate,
      is24Hour: false,
      onValueChange: (_event, picked) => onConfirm(picked),
      onDismiss: onCancel,
    }),
  )
  useEffect(() => {
    open()
    // The dialog is no part of the tree, so it has to be dismissed when the picker unmounts or
    // changes its mode.
    return () => void DateTimePickerAndroid.dismiss(mode)
  }, [mode])
  return null
}

function IosPicker({ mode = 'date', value, minimumDate, maximumDate, onConfirm, onCancel }: DatePickerProps) {
  // The spinner's date, kept here until Done; Cancel and a press outside leave it unreported.
  const [picked, setPicked] = useState(value)
  const { colors, cornerRadius, dark } = useAppTheme()
  const { insets } = useScreen()
  return (
    <Modal transparent animationType="fade" onRequestClose={onCancel}>
      <Pressable style={styles.outside} accessibilityLabel="Cancel" onPress={onCancel} />
      <View
        style={{
          backgroundColor: colors.surfaceContainerHigh,
          borderTopLeftRadius: cornerRadius.XXL,
          borderTopRightRadius: cornerRadius.XXL,
          paddingBottom: insets.bottom,
        }}
      >
        <View style={styles.buttons}>
          <PickerButton label="Cancel" onPress={onCancel} />
          <PickerButton label="Done" onPress={() => onConfirm(picked)} />
        </View>
        <DateTimePicker
          mode={mode}
          display="spinner"
          themeVariant={dark ? 'dark' : 'light'}
          value={picked}
          minimumDate={minimumDate}
          maximumDate={maximumDate}
          onValueChange={(_event, date) => setPicked(date)}
        />
      </View>
    </Modal>
  )
}

const PickerButton = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Pressable accessibilityRole="button" hitSlop={spacing.s} onPress={onPress}>
    <BodyText2 semanticColor="primary">{label}</BodyText2>
  </Pressable>
)

/**
 * `flex: 1` gives the dimmed area all the height that the panel leaves, which holds the panel at
 * the bottom.
 */
const styles = StyleSheet.create({
  outside: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  buttons: { flexDirection: 'row', justifyContent: 'space-between', padding: spacing.m },
})
