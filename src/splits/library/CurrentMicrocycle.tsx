/*
 * Sums up in one card how the present block is trained: the mode, the split's name and the
 * training days. In manual mode it shows a picture and the name of the lifter's own split. In the
 * other modes an icon and a general text take their place. It works from its props and keeps no
 * state.
 */
import { Image, StyleSheet, View } from 'react-native'
import type { BlockValues } from '#/engine/split/blockValues'
import type { OrvaneProgramMode } from '#/model/detailsTypes'
import { sortTrainingDays } from '#/model/trainingDays'
import { useAppTheme } from '#/theme/appTheme'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { spacing } from '#/theme/spacing'
import { BodyText1, CaptionText, LabelMediumText } from '#/theme/Text'
import { Row } from '#/ui/layout/Row'
import { pictures } from '#/ui/pictures'
import { SettingsGroup } from '#/ui/settings/SettingsGroup'

/**
 * The Record type makes a new mode fail to compile until it has a label.
 */
const MODES: Record<OrvaneProgramMode, string> = {
  system: 'Full AI',
  collaborative: 'Collaborative',
  manual: 'Custom',
}

interface CurrentMicrocycleProps {
  currentBlockTypeTrainingStructure: BlockValues
  orvaneProgramMode: OrvaneProgramMode
}

/** What the lifter's present block is trained by. */
export function CurrentMicrocycle({
  currentBlockTypeTrainingStructure: { programName, trainingDays },
  orvaneProgramMode,
}: CurrentMicrocycleProps) {
  const { cornerRadius } = useAppTheme()
  // Decides the picture, the icon and the name together. A manual split without a name still gets
  // the general text, because an empty name falls through the || below.
  const isCustom = orvaneProgramMode === 'manual'
  // Shortens each sorted day to three letters: "monday" gives "M" and "on", so "Mon". The name
  // must not be empty, as it has no first letter to raise.
  const days = sortTrainingDays(trainingDays).map(([day]) => day[0]!.toUpperCase() + day.slice(1, 3))
  return (
    <SettingsGroup title="CURRENT MICROCYCLE">
      <Row gap="sm">
        {isCustom && (
          <Image source={pictures.microcycle} style={[styles.picture, { borderRadius: cornerRadius.S }]} />
        )}
        <View style={styles.texts}>
          <Row gap="xs">
            {!isCustom && <SvgIcon type="ai-magic" variant="filled" size={18} semanticColor="secondary" />}
            <LabelMediumText>{MODES[orvaneProgramMode]}</LabelMediumText>
          </Row>
          <BodyText1>{(isCustom && programName) || 'System Recommendations'}</BodyText1>
          <CaptionText semanticColor="onSurfaceVariant">{days.join(' • ')}</CaptionText>
        </View>
      </Row>
    </SettingsGroup>
  )
}

const styles = StyleSheet.create({
  picture: { width: 64, height: 64 },
  texts: { flex: 1, gap: spacing.xs },
})
