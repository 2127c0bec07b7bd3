/*
 * Draws the card where the lifter picks pounds or kilograms. The position in the list is itself
 * the stored preference, so the menu, the text on its button and the written value share one
 * number. When loading has finished and nothing is stored, an effect writes the default once; the
 * new value comes back through the hook and fills the menu.
 */
import { useEffect, useEffectEvent } from 'react'
import { StyleSheet, View } from 'react-native'
import { ChoiceMenu } from '#/programming/blockPreferences/ChoiceMenu'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { spacing } from '#/theme/spacing'
import { BodyText1 } from '#/theme/Text'
import { Touchable } from '#/ui/buttons/Touchable'
import { MaterialCard } from '#/ui/cards/MaterialCard'
import { DEFAULT_HIT_SLOP } from '#/ui/hitSlop'
import { Row } from '#/ui/layout/Row'
import { TitledSection } from '../../kit/TitledSection'
import { useProfileUnitSelectionPreference } from './useProfileUnitSelectionPreference'

/**
 * The order is a contract: `useAnalyticsUnit` reads index 0 as pounds and takes anything else for
 * kilograms.
 */
const UNITS = ['Pounds (lbs)', 'Kilograms (kgs)']

/** The lifter sees a write that failed: the option keeps what is stored. */
const ignore = () => {}

/** Chooses the unit of the analytics. */
export function UnitOption({ label = 'Unit' }: { label?: string }) {
  const {
    isLoaded,
    profileUnitSelectionPreference: selectedIndex,
    createDefaultValues,
    updateProfileUnitSelectionPreference,
  } = useProfileUnitSelectionPreference()
  // Before loading ends, an undefined preference only means "not known yet", and a default written
  // then could replace a real choice.
  const isMissing = isLoaded && selectedIndex === undefined
  const storeDefault = useEffectEvent(() => void createDefaultValues().catch(ignore))
  // Depends on `isMissing` alone, as the effect event calls the latest `createDefaultValues` by
  // itself. A failed write is thus not repeated on the next render.
  useEffect(() => {
    if (isMissing) storeDefault()
  }, [isMissing])

  return (
    <TitledSection title="Options">
      <MaterialCard>
        <Row justifyContent="space-between">
          <BodyText1 style={styles.label}>{label}</BodyText1>
          <ChoiceMenu
            options={UNITS}
            selectedIndex={selectedIndex ?? -1}
            onSelectedIndexChange={index => void updateProfileUnitSelectionPreference(index).catch(ignore)}
            anchor={open => (
              <Touchable aria-haspopup="menu" hitSlop={DEFAULT_HIT_SLOP} onPress={open} style={styles.choice}>
                <BodyText1 semanticColor="onSurfaceVariant">
                  {UNITS[selectedIndex ?? -1] ?? 'Default Value'}
                </BodyText1>
                <View style={styles.upAndDown}>
                  <SvgIcon type="code" size={18} semanticColor="onSurfaceVariant" />
                </View>
              </Touchable>
            )}
          />
        </Row>
      </MaterialCard>
    </TitledSection>
  )
}

const styles = StyleSheet.create({
  label: { flexShrink: 1 },
  choice: { flexDirection: 'row', alignItems: 'center', gap: spacing.s },
  upAndDown: { transform: [{ rotate: '90deg' }] },
})
