import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Weekday } from '#/model/types'
import { spacing } from '#/theme/spacing'
import { BodyText1, ButtonMediumText, CaptionText } from '#/theme/Text'
import { IconButton } from '#/ui/buttons/IconButton'
import { Link } from '#/ui/buttons/Link'
import { Touchable } from '#/ui/buttons/Touchable'
import { Circle } from '#/ui/layout/Circle'
import type { SheetHandle } from '#/ui/platform/Sheet'
import { ModalBottomSheet } from '#/ui/sheets/ModalBottomSheet'
import { ACCESSORIES } from './accessoryWeek'

const SHOWN_AT_FIRST = 4

interface AddButtonProps {
  day: Weekday
  onAccessoryAdd: (code: string) => void
}

/** Adds an accessory to a day. */
export function AddButton({ day, onAccessoryAdd }: AddButtonProps) {
  const sheet = useRef<SheetHandle>(null)
  const [isWhole, setWhole] = useState(false)
  return (
    <>
      <IconButton
        variant="primary"
        size="small"
        icon="plus"
        noMargin
        accessibilityLabel={`Add an accessory on ${day}`}
        onPress={() => sheet.current?.expand()}
      />
      <ModalBottomSheet ref={sheet} title="Select Accessory Type">
        {ACCESSORIES.slice(0, isWhole ? undefined : SHOWN_AT_FIRST).map(({ code, name, description }) => (
          <Touchable
            key={code}
            accessibilityLabel={name}
            onPress={() => {
              onAccessoryAdd(code)
              sheet.current?.close()
            }}
            style={styles.row}
          >
            <Circle size={36} semanticColor="primary">
              <ButtonMediumText semanticColor="onPrimary" maxFontSizeMultiplier={1.2}>
                {code}
              </ButtonMediumText>
            </Circle>
            <View style={styles.texts}>
              <BodyText1>{name}</BodyText1>
              <CaptionText semanticColor="onSurfaceVariant">{description}</CaptionText>
            </View>
          </Touchable>
        ))}
        <Link onPress={() => setWhole(!isWhole)} style={styles.more}>
          {isWhole ? 'Restore' : 'See all'}
        </Link>
      </ModalBottomSheet>
    </>
  )
}

const styles = StyleSheet.create({
  row: { minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  texts: { flex: 1 },
  more: { minHeight: 44, alignItems: 'center', justifyContent: 'center' },
})
