/*
 * Keeps a draft of the serving, as a typed quantity and the place of a measure, and works out the
 * food from it on each render. Saving hands that food to the parent and closes; closing in another
 * way drops the draft. The full list of measures opens in a drawer above the panel, and
 * `isChoosing` both opens it and keeps the panel from closing along with the keyboard.
 */
import { useRef, useState } from 'react'
import { StyleSheet, type TextInput } from 'react-native'
import { KeyboardController } from 'react-native-keyboard-controller'
import { cleanQuantity, floorMacros } from '#/program/food/servings'
import { BodyText1, HeadlineText } from '#/theme/Text'
import { Button } from '#/ui/buttons/Button'
import { CloseButton } from '#/ui/buttons/CloseButton'
import { Input } from '#/ui/inputs/Input'
import { Row } from '#/ui/layout/Row'
import { capitalizeFirstLetter } from '#/ui/text/capitalize'
import { FoodValues } from '../search/FoodValues'
import { EditorPanel } from './EditorPanel'
import { MeasureChips } from './MeasureChips'
import { MeasureDrawer } from './MeasureDrawer'
import { findMeasure, getMeasures, readQuantity, serve, type ServedFood } from './serving'
import { useRecentMeasures } from './useRecentMeasures'

interface ServingEditorProps<Food extends ServedFood> {
  food: Food
  onSave: (food: Food) => void
  onClose: () => void
}

/** Changes how much of a food is eaten, and in which measure. */
export function ServingEditor<Food extends ServedFood>({ food, onSave, onClose }: ServingEditorProps<Food>) {
  const field = useRef<TextInput>(null)
  // Kept as text, since a number would lose the point of a half typed "1.". This and the measure
  // are read from the food on the first render only, so another food needs a newly mounted editor.
  const [quantity, setQuantity] = useState(() => String(readQuantity(food)))
  const [measureIndex, setMeasureIndex] = useState(() => findMeasure(food))
  const [isChoosing, setChoosing] = useState(false)
  const { recent, noteMeasure } = useRecentMeasures(food.name)

  const measures = getMeasures(food)
  // Starts from the food as it was given, not from the last draft, so going through several
  // quantities adds up no errors.
  const served = serve(food, measureIndex, Number(quantity))
  // Without a measure nothing could bring the values back.
  const canSave = measureIndex >= 0 || Number(quantity) > 0
  // The state is set before the keyboard is sent away: the panel must know that it is covered by
  // the time the keyboard has gone, or it would close.
  const showAll = () => {
    setChoosing(true)
    void KeyboardController.dismiss() // a browser takes the focus away and back by itself
  }
  const save = () => {
    onSave(served)
    onClose()
  }
  // Handed to the panel as its `sheet`, so that it opens above the panel and not below.
  const drawer = (
    <MeasureDrawer
      isOpen={isChoosing}
      measures={measures}
      selectedIndex={measureIndex}
      onSelect={index => {
        setMeasureIndex(index)
        // Only a choice from the full list is noted; a chip just selects.
        noteMeasure(index)
        setChoosing(false)
      }}
      onClosed={() => {
        // Needed here as well, since the drawer can be closed without a choice.
        setChoosing(false)
        // Brings the keyboard back for the quantity. Until then the panel stays, although it is no
        // longer covered, because only a keyboard that goes closes it, not one that is already
        // hidden.
        field.current?.focus()
      }}
    />
  )
  return (
    <EditorPanel onClose={onClose} isCovered={isChoosing} sheet={drawer}>
      <Row alignItems="flex-start">
        <HeadlineText role="heading" numberOfLines={2} style={styles.name}>
          {capitalizeFirstLetter(food.name)}
        </HeadlineText>
        <CloseButton noMargin onPress={onClose} />
      </Row>
      <FoodValues {...floorMacros(served)} />
      <Row>
        <Input
          ref={field}
          autoFocus
          accessibilityLabel="Quantity"
          keyboardType="decimal-pad"
          autoCorrect={false}
          spellCheck={false}
          value={quantity}
          onChangeText={text => setQuantity(cleanQuantity(text))}
          onSubmitEditing={() => canSave && save()} // or a phone's own "Done" would close the editor and lose the change
          containerStyle={styles.quantity}
        />
        <BodyText1 style={styles.unit}>{served.servingUnit}</BodyText1>
      </Row>
      {measures.length > 0 && (
        <MeasureChips
          measures={measures}
          recent={recent}
          selectedIndex={measureIndex}
          onSelect={setMeasureIndex}
          onMore={showAll}
        />
      )}
      <Button variant="primary" size="large" disabled={!canSave} onPress={save}>
        Save
      </Button>
    </EditorPanel>
  )
}

/**
 * The quantity and its unit share the width of their row as 1 to 2.
 */
const styles = StyleSheet.create({
  name: { flex: 1 },
  quantity: { flex: 1 },
  unit: { flex: 2 },
})
