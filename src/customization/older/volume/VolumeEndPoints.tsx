/*
 * Lets the lifter type a lift's MEV and MRV, each with its own Save button. Each item keeps its
 * text locally, checks it against the other end with getEndPointError, and saves through
 * changeLandmarks and savePreferences. The items are keyed by their saved figure, so a new figure
 * mounts a fresh item whose field starts from it.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { Store } from '#/state/store'
import type { SemanticColor } from '#/theme/schemes'
import { spacing } from '#/theme/spacing'
import { BodyText1, BodyText3, LabelMediumText } from '#/theme/Text'
import { Button } from '#/ui/buttons/Button'
import { FieldError } from '#/ui/inputs/FieldError'
import { BottomSheetInput } from '#/ui/inputs/Input'
import { keepFocus } from '#/ui/keepFocus'
import { Circle } from '#/ui/layout/Circle'
import { HorizontalLine } from '#/ui/layout/HorizontalLine'
import { Row } from '#/ui/layout/Row'
import { MenuItem } from '#/ui/menus/MenuItem'
import { savePreferences } from '../savePreferences'
import { getEndPointError, type EndPoint } from './endPoints'
import { changeLandmarks, type LiftOfBlocks } from './landmarks'
import type { VolumeFigures } from './useVolumeData'

/**
 * The chosen figures fill the fields, and the current ones appear in the descriptions.
 */
interface VolumeEndPointsProps {
  lift: LiftOfBlocks
  volume: VolumeFigures
}

/** The least and the most weekly sets of a lift, typed in. */
export const VolumeEndPoints = ({ lift, volume }: VolumeEndPointsProps) => (
  <View style={{ gap: spacing.s }}>
    <LabelMediumText semanticColor="onSurfaceVariant">VOLUME END POINTS</LabelMediumText>
    <MevMrvMenuItem
      key={`MEV ${volume.mev}`}
      lift={lift}
      volumeType="MEV"
      sets={volume.mev}
      other={volume.mrv}
      description={`Minimum Effective Volume\nCurrent: ${volume.currentMev} sets`}
      iconColor="secondaryDataMiddle"
    />
    <HorizontalLine />
    <MevMrvMenuItem
      key={`MRV ${volume.mrv}`}
      lift={lift}
      volumeType="MRV"
      sets={volume.mrv}
      other={volume.mev}
      description={`Maximum Recoverable Volume\nCurrent: ${volume.currentMrv} sets`}
      iconColor="tertiaryDataMiddle"
    />
  </View>
)

interface MevMrvMenuItemProps {
  lift: LiftOfBlocks
  volumeType: EndPoint
  /** 0 where there are none yet, also for the other end. */
  sets: number
  /**
   * The saved figure of the other end, not what is being typed in its field. To move both ends
   * past the old range, the one that stays in order must be saved first: from 6-10 to 12-16, MRV
   * goes before MEV.
   */
  other: number
  description: string
  iconColor: SemanticColor
}

function MevMrvMenuItem({ lift, volumeType, sets, other, description, iconColor }: MevMrvMenuItemProps) {
  // Read on mount only, which is why the parent changes the key when the figure changes. A figure
  // of 0 gives an empty field.
  const [text, setText] = useState(String(sets || ''))
  // Keeps errors hidden until a save has been refused. After that the message follows the typing
  // and goes away once the text is valid.
  const [isRefused, setRefused] = useState(false)
  // Worked out on each render, so save always judges the text as it stands. With 0 for the other
  // end, only the text and its range are checked.
  const error = getEndPointError(text, volumeType, other)
  const save = () => {
    setRefused(!!error)
    if (error) return
    // The state is read at the moment of saving, not at render. Only the edited end is passed, and
    // the check above has made sure that the text is a whole number from 1 to 35.
    const changes = changeLandmarks(Store.getState(), lift, { [volumeType]: Number(text) })
    void savePreferences(volumeType, changes)
  }
  return (
    <View>
      <MenuItem
        leftComponent={<Circle size={8} semanticColor={iconColor} />}
        rightComponent={
          <Row gap="s">
            <BottomSheetInput
              noFlex
              accessibilityLabel={volumeType}
              keyboardType="number-pad"
              returnKeyType="done"
              value={text}
              onChangeText={setText}
              onSubmitEditing={save}
              maxFontSizeMultiplier={1.2}
              rightComponent={<BodyText3 semanticColor="onSurfaceVariant">sets </BodyText3>}
              style={{ width: 45, textAlign: 'right' }}
            />
            <Button {...keepFocus} variant="primary" size="medium" onPress={save}>
              Save
            </Button>
          </Row>
        }
      >
        <BodyText1>{volumeType}</BodyText1>
        <BodyText3 semanticColor="onSurfaceVariant">{description}</BodyText3>
      </MenuItem>
      <FieldError>{isRefused ? error : undefined}</FieldError>
    </View>
  )
}
