/*
 * Draws the row at the top of the food screens, with a search field, a barcode button and a
 * microphone button. It has two forms: with the back button the field can be typed in and reports
 * its text, without it the field is a button that opens the search screen. Unless a parent
 * overrides the actions, the screens it opens get the same day and fasting state, so that logging
 * continues with them.
 */
import { useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { openScreen } from '#/navigation/openScreen'
import { useTypedSelector } from '#/state/store'
import { spacing } from '#/theme/spacing'
import { BackButton } from '#/ui/buttons/BackButton'
import { IconButton } from '#/ui/buttons/IconButton'
import { Searchbar } from '#/ui/inputs/Searchbar'

interface Props {
  /** The day that the tab shows, in milliseconds: food is logged to it. */
  currentDate?: number
  /**
   * Not used here, just handed on to the screens that are opened.
   */
  isFasting?: boolean
  /** The search itself, with a way back. Otherwise the field only opens the search. */
  shouldShowBack?: boolean
  /**
   * Also the spoken name of the field when it is just a button.
   */
  inputPlaceholder?: string
  /**
   * Gets the text at each change, but in the form with the way back alone; the other form has
   * nothing to type in.
   */
  overrideOnSearch?: (text: string) => void
  overrideBarcodeScannerActionClick?: () => void
  overrideVoiceActionClick?: () => void
}

/** The three ways to log food: by name, by barcode and in plain words. */
export function NutritionTabHeader({
  currentDate,
  isFasting,
  shouldShowBack = true,
  inputPlaceholder = 'Search for a food',
  overrideOnSearch,
  overrideBarcodeScannerActionClick = () => openScreen('BarcodeScannerScreen', { currentDate, isFasting }),
  overrideVoiceActionClick = () => openScreen('Voice Input Ai to Add', { currentDate, isFasting }),
}: Props) {
  // The row keeps clear of the status bar by itself, so a parent should not add the top inset
  // again.
  const topInset = useTypedSelector(state => state.safeAreaInsets.top)
  const [text, setText] = useState('')
  // Shared by both forms, so that the field looks the same before and after the search opens. `as
  // const` keeps the values literal for the props.
  const look = { variant: 'surface', cornerType: 'round', placeholder: inputPlaceholder } as const
  // In the form without a way back the search bar is a mere picture inside the button. It takes no
  // text, touches or focus and is hidden from screen readers, so the button around it is the one
  // thing to press and to hear.
  return (
    <View
      style={[
        styles.row,
        // With the way back there is just room for the placeholder on a narrow phone.
        { paddingTop: topInset + spacing.s, gap: shouldShowBack ? spacing.xs : spacing.s },
      ]}
    >
      {shouldShowBack && <BackButton noMargin />}
      {shouldShowBack ? (
        <View style={styles.field}>
          <Searchbar
            {...look}
            autoFocus
            autoCorrect={false}
            value={text}
            onChangeText={typed => {
              // The field shows its own copy of the text, so typing does not depend on what the
              // parent does with it, such as waiting for a pause.
              setText(typed)
              overrideOnSearch?.(typed)
            }}
          />
        </View>
      ) : (
        <Pressable
          role="button"
          accessibilityLabel={inputPlaceholder}
          onPress={() => openScreen('Food you consumed', { currentDate, isFasting })}
          style={styles.field}
        >
          <View aria-hidden>
            <Searchbar {...look} editable={false} pointerEvents="none" tabIndex={-1} />
          </View>
        </Pressable>
      )}
      <IconButton
        variant="inverseSecondary"
        size="normal"
        icon="barcode"
        noMargin
        accessibilityLabel="Scan a barcode"
        onPress={overrideBarcodeScannerActionClick}
      />
      <IconButton
        variant="inverseSecondary"
        size="normal"
        icon="mic"
        noMargin
        accessibilityLabel="Say or type a meal"
        onPress={overrideVoiceActionClick}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: spacing.m,
    paddingBottom: spacing.s,
  },
  field: { flex: 1 },
})
