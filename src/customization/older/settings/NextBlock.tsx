/*
 * Lays out the settings for the next block, followed by a group that depends on the program. The
 * guidance level decides which of the upper rows can be edited: level 0 opens all of them, level 1
 * only the volume, and level 2 none but the guidance level itself. Locked rows stay visible but
 * dimmed.
 */
import { View } from 'react-native'
import { LabelMediumText } from '#/theme/Text'
import { HorizontalLine } from '#/ui/layout/HorizontalLine'
import { Settings } from '#/ui/settings/Settings'
import { FrequencyMenuItem } from '../frequency/FrequencyMenuItem'
import { VolumeMenuItem } from '../volume/VolumeMenuItem'
import {
  BodyPartFocusMenuItem,
  CompStyleMenuItem,
  CompWeaknessMenuItem,
  PowerliftingVsPowerbuildingFocusMenuItem,
} from './GlobalMenuItems'
import { GuidanceLevelMenuItem } from './GuidanceLevelMenuItem'
import { BlockOrDUPMenuItem, PeriodizationMenuItem } from './ProgressionMenuItems'
import { useGuidanceLevel, useProgramIndex } from './preferences'

const Separator = () => <HorizontalLine thickness={0.5} semanticColor="outlineVariant" />

/** What waits for the next block, and what holds for all of them. */
export function NextBlock() {
  // Index 1 gets the powerbuilding preferences, any other index those of the lift.
  const programIndex = useProgramIndex()
  return (
    <>
      <Settings
        title="NEXT BLOCK"
        description={
          <LabelMediumText semanticColor="error">
            Changes take effect as you begin a new block.
          </LabelMediumText>
        }
      >
        <GuidanceLevelMenuItem />
        <VolumeListItem />
        <GuidanceLevelZeroListItems />
      </Settings>
      {programIndex === 1 ? (
        <Settings title="POWERBUILDING SETTINGS" description="Global powerbuilding preferences">
          <BodyPartFocusMenuItem />
          <Separator />
          <PowerliftingVsPowerbuildingFocusMenuItem />
        </Settings>
      ) : (
        <Settings title="LIFT SETTINGS" description="Global lift preferences">
          <CompStyleMenuItem />
          <Separator />
          <CompWeaknessMenuItem />
        </Settings>
      )}
    </>
  )
}

/**
 * Changes only the look; the rows are told separately through their `editable` prop, and both have
 * to come from the same condition.
 */
const dimUnless = (editable: boolean) => ({ opacity: editable ? 1 : 0.5 })

function VolumeListItem() {
  // True for levels 0 and 1.
  const editable = useGuidanceLevel() < 2
  return (
    <View style={dimUnless(editable)}>
      <Separator />
      <VolumeMenuItem editable={editable} />
    </View>
  )
}

function GuidanceLevelZeroListItems() {
  const editable = useGuidanceLevel() === 0
  // The frequency row is left out altogether for other programs, not just dimmed. Its separator
  // goes with it, so that no double line remains.
  const hasFrequency = useProgramIndex() === 0
  return (
    <View style={dimUnless(editable)}>
      {hasFrequency && (
        <>
          <Separator />
          <FrequencyMenuItem editable={editable} />
        </>
      )}
      <Separator />
      <PeriodizationMenuItem editable={editable} />
      <Separator />
      <BlockOrDUPMenuItem editable={editable} />
    </View>
  )
}
