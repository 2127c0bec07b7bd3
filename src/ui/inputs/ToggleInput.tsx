/*
 * Draws a titled group of radio options through `InputBase`, which also gets the error. The props
 * that describe the choices pass on to `Radios`, which hands back the state of a choice and the
 * touch props for its button, and `renderItem` fills that button. `SideBySide` reports through
 * `isStacked` whether the options stand one below the other, and the row styles apply only when
 * they don't.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { LabelLargeText } from '#/theme/Text'
import { TransparentButton } from '../buttons/TransparentButton'
import type { ChoiceListProps } from '../choiceList'
import { Radios } from '../selection/Radios'
import { raisedShadow } from '../selection/raisedShadow'
import { SideBySide } from '../selection/WholeWords'
import { InputBase } from './InputBase'

interface ToggleInputProps<Item> extends ChoiceListProps<Item> {
  title?: ReactNode
  /** Stands beside the title. */
  infoButton?: ReactNode
  error?: string
}

/** A form's field for one of a few equal options, side by side on a track. */
export function ToggleInput<Item>({
  title,
  infoButton,
  error,
  renderItem,
  ...choices
}: ToggleInputProps<Item>) {
  const { colors } = useAppTheme()
  // A title given as a string is set as a label and also names the radio group for assistive
  // technology. Another node is drawn as it is, and the group then gets no name, since there is no
  // plain text to take from it.
  const titleRow = (
    <View style={styles.titleRow}>
      {typeof title === 'string' ? (
        <LabelLargeText semanticColor="onSurfaceVariant" style={styles.title}>
          {title}
        </LabelLargeText>
      ) : (
        title
      )}
      {infoButton}
    </View>
  )
  return (
    <InputBase
      title={titleRow}
      error={error}
      hideBorder
      contentStyle={{
        padding: spacing.xs,
        borderWidth: 1,
        borderColor: colors.white10,
        backgroundColor: colors.surfaceContainerLow,
      }}
    >
      <SideBySide>
        {isStacked => (
          <View
            role="radiogroup"
            accessibilityLabel={typeof title === 'string' ? title : undefined}
            style={[styles.options, !isStacked && styles.row]}
          >
            <Radios {...choices}>
              {({ choice, touch }) => (
                <TransparentButton
                  {...touch}
                  style={[styles.option, !isStacked && styles.share, choice.isSelected && styles.raised]}
                >
                  {renderItem(choice)}
                </TransparentButton>
              )}
            </Radios>
          </View>
        )}
      </SideBySide>
    </InputBase>
  )
}

/**
 * `share` makes the options equally wide in a row. In a stack `flex: 1` would act on their height
 * instead, so it is left out there.
 */
const styles = StyleSheet.create({
  titleRow: { flexDirection: 'row', alignItems: 'center' },
  title: { marginRight: spacing.xxs, marginTop: spacing.xs },
  options: { flexGrow: 1, gap: spacing.xs },
  row: { flexDirection: 'row' },
  option: { borderRadius: 6 },
  share: { flex: 1 },
  raised: { ...raisedShadow, elevation: 4 },
})
