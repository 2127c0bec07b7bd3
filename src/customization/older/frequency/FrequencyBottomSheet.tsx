/*
 * Lets the lifter pick a lift's weekly sessions and the kind of the last one, both packed into a
 * single frequency number. readFrequency unpacks the number, the menu changes the session count
 * locally, and pressing one of the radio options packs count and option again and reports them.
 * Changing the count alone thus stores nothing. The choices are keyed by lift, block and
 * frequency, so a new value from outside remounts them with fresh state.
 */
import { useState, type Ref } from 'react'
import { View } from 'react-native'
import { getMovementFullName } from '#/model/orvaneMovements'
import type { CompetitionLift } from '#/model/types'
import { spacing } from '#/theme/spacing'
import { BodyText1, BodyText3 } from '#/theme/Text'
import { MaterialCheckBox } from '#/ui/checks/MaterialCheckBox'
import { RadioMark } from '#/ui/checks/RadioMark'
import { HorizontalLine } from '#/ui/layout/HorizontalLine'
import { MenuItem } from '#/ui/menus/MenuItem'
import type { SheetHandle } from '#/ui/platform/Sheet'
import { RadioButtons } from '#/ui/selection/RadioButtons'
import { ModalBottomSheet } from '#/ui/sheets/ModalBottomSheet'
import { BLOCK_NAMES } from '../BlockProvider'
import type { LiftOfBlocks } from '../volume/landmarks'
import { MOST_SESSIONS, readFrequency, toFrequency } from './frequencyRules'
import { HorizontalMenu } from './HorizontalMenu'

export interface FrequencyChoicesProps extends LiftOfBlocks {
  frequency: number
  onFrequencyChange: (frequency: number) => void
}

/** Lets a lifter say how often they train a lift, and what the last of these sessions is. */
export const FrequencyBottomSheet = ({
  ref,
  ...choices
}: FrequencyChoicesProps & { ref?: Ref<SheetHandle> }) => (
  <ModalBottomSheet
    ref={ref}
    title={`${getMovementFullName(choices.movement)} Frequency`}
    subtitle={`${BLOCK_NAMES[choices.blockType]} Blocks`}
    snapPoints={['70%']}
  >
    <FrequencyChoices key={`${choices.movement} ${choices.blockType} ${choices.frequency}`} {...choices} />
  </ModalBottomSheet>
)

/**
 * Entry 0 is "1x/week", so an index is always one less than its session count.
 */
const COUNTS = Array.from({ length: MOST_SESSIONS }, (_, index) => `${index + 1}x/week`)
/**
 * Needs at least MOST_SESSIONS entries: the slice below would otherwise give fewer titles than
 * sessions.
 */
const ORDINALS = ['Main', 'Second', 'Third', 'Fourth', 'Fifth']

/**
 * The light example comes first in each pair, as getLastSessions takes them apart by position.
 */
const ACCESSORIES: Readonly<Record<CompetitionLift, readonly [light: string, heavy: string]>> = {
  squat: ['Easy exercise (i.e goblet squat)', 'Hard exercise (i.e. leg press)'],
  bench: ['Easy exercise (i.e skullcrushers, etc.)', 'Hard exercise (i.e dumbbell bench press, etc.)'],
  deadlift: ['Easy exercise (i.e back extensions, etc.)', 'Hard exercise (i.e. BB Row, RDL, etc.)'],
}

/**
 * The position of an option is what gets stored as lastSession: 0 for a full session of the lift,
 * 1 for a light accessory, 2 for a heavy one, 3 for technique work. Reordering the list would
 * change the meaning of stored frequencies.
 */
function getLastSessions(movement: CompetitionLift, title: string) {
  const [light, heavy] = ACCESSORIES[movement]
  return [
    { title, description: 'Optional' },
    { title: 'Light Accessory', description: light },
    { title: 'Heavy Accessory', description: heavy },
    { title: 'Technique Work', description: 'Sub 5 RPE comp lift sets for form practice' },
  ]
}

function FrequencyChoices({ movement, frequency, onFrequencyChange }: FrequencyChoicesProps) {
  const stored = readFrequency(frequency)
  // Starts at the stored count and then follows the menu. Until an option is pressed, it may
  // differ from what is stored.
  const [sessions, setSessions] = useState(stored.sessions)
  // With three sessions, first is the "Main" title and others hold "Second" and "Third".
  const [first, ...others] = ORDINALS.slice(0, sessions).map(
    ordinal => `${ordinal} ${getMovementFullName(movement)}`,
  )
  // Taking the last title out also shortens others. Of three sessions, "Main" and "Second" stay as
  // required rows and "Third" becomes the one to choose. With one session others is empty, and
  // last is undefined.
  const last = others.pop()
  // A single session can't be swapped for an accessory, so it is the one option, marked as
  // required. A count of zero leaves both titles undefined and gives no options.
  const options = last
    ? getLastSessions(movement, last)
    : first
      ? [{ title: first, description: 'Required' }]
      : []
  // An option is marked only while the count equals the stored one. Going from three sessions to
  // four passes -1, so none is marked; pressing the second option then reports four sessions with
  // lastSession 1.
  return (
    <View style={{ gap: spacing.m }}>
      <HorizontalMenu
        data={COUNTS}
        selectedIndex={sessions - 1}
        onSelectedIndexChange={index => setSessions(index + 1)}
      />
      <HorizontalLine />
      {last && (
        <>
          {[first!, ...others].map(title => (
            <RequiredSession key={title} title={title} />
          ))}
          <BodyText1>Select your preference</BodyText1>
          <HorizontalLine thickness={2} />
        </>
      )}
      <RadioButtons
        data={options}
        keyExtractor={({ title }) => title}
        selectedIndex={sessions === stored.sessions ? stored.lastSession : -1}
        renderItem={({ item, index, isSelected }) => (
          <MenuItem
            accessibilityRole="radio"
            aria-checked={isSelected}
            onPress={() => onFrequencyChange(toFrequency({ sessions, lastSession: index }))}
            rightComponent={<RadioMark isSelected={isSelected} />}
          >
            <BodyText1>{item.title}</BodyText1>
            <BodyText3 semanticColor="onSurfaceVariant">{item.description}</BodyText3>
          </MenuItem>
        )}
      />
    </View>
  )
}

/**
 * Has no press handler and a disabled, checked box, because the sessions before the last one can't
 * be given up without lowering the count.
 */
const RequiredSession = ({ title }: { title: string }) => (
  <MenuItem rightComponent={<MaterialCheckBox status="checked" disabled accessibilityLabel={title} />}>
    <BodyText1>{title}</BodyText1>
    <BodyText3 semanticColor="error">Required</BodyText3>
  </MenuItem>
)
