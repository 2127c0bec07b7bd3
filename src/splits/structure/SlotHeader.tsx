/*
 * Renders the heading row of one container: a coloured circle with its number, the weekday with a
 * description, and a plus button. Colour and number are both cut from the entry's tag, and the
 * same tag tells the edit which container to extend. Pressing plus hands an edit to the microcycle
 * context, which applies it to the stored split.
 */
import { StyleSheet, View } from 'react-native'
import { selectProgramData } from '#/program/documents/programDocuments'
import { useTypedSelector } from '#/state/store'
import { spacing } from '#/theme/spacing'
import { BodyText3, HeadlineText, Text } from '#/theme/Text'
import { IconButton } from '#/ui/buttons/IconButton'
import { Circle } from '#/ui/layout/Circle'
import { capitalizeFirstLetter } from '#/ui/text/capitalize'
import { addSlot } from './edits'
import { useMicrocycleContext } from './MicrocycleProvider'
import type { HeaderEntry } from './slotList'
import { getDataColor, getOnDataColor } from './week'

/** A container, to which slots can be added. */
export function SlotHeader({ entry: { day, tag, description } }: { entry: HeaderEntry }) {
  const { saveEditedStructure } = useMicrocycleContext()
  // False as well while there is no program data. When true, addSlot tries the free supplement
  // slots of a main lift before its other free ones.
  const isEquipped = useTypedSelector(state => selectProgramData(state)?.programOrvane === 'equippedOrvane')
  // A tag is a two-character movement followed by the container's number: "XX3" gives "XX" for the
  // colours and "3" for the circle. addSlot cuts the movement from the tag in the same way.
  const movement = tag.slice(0, 2)
  const weekday = capitalizeFirstLetter(day)
  return (
    <View style={styles.row}>
      <Circle size={20} semanticColor={getDataColor(movement)}>
        <Text semanticColor={getOnDataColor(movement)} style={styles.number}>
          {tag.slice(2)}
        </Text>
      </Circle>
      <View style={styles.texts}>
        <HeadlineText numberOfLines={1}>{weekday}</HeadlineText>
        <BodyText3 numberOfLines={1} semanticColor="labelSecondary">
          {description}
        </BodyText3>
      </View>
      <IconButton
        variant="text"
        size="normal"
        icon="plus"
        semanticIconColor="onSurface"
        noMargin
        accessibilityLabel={`Add exercise to ${weekday}, ${description}`}
        onPress={() => saveEditedStructure(addSlot(tag, isEquipped))}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.s, paddingLeft: spacing.xs },
  number: { fontSize: 12, lineHeight: 16, fontWeight: '600' },
  texts: { flex: 1 },
})
