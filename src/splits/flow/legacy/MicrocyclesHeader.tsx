/*
 * Draws the bar over the split form, with a close button at the left and one submit button at the
 * right. While the split has no week yet, closing first opens a menu that offers to keep a draft
 * or to leave without saving. Once it has one, the close button stands alone. Saving and
 * submitting are handed up to the caller, while the discarding entry goes back by itself.
 */
import { useNavigation } from '@react-navigation/native'
import { StyleSheet } from 'react-native'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import type { IconName } from '#/theme/icons/icons'
import { spacing } from '#/theme/spacing'
import { BodyText1 } from '#/theme/Text'
import { Button } from '#/ui/buttons/Button'
import { CloseButton } from '#/ui/buttons/CloseButton'
import { Touchable } from '#/ui/buttons/Touchable'
import { Header } from '#/ui/headers/Header'
import { HorizontalLine } from '#/ui/layout/HorizontalLine'
import { DropDown } from '#/ui/menus/DropDown'

interface MicrocyclesHeaderProps {
  /** The split has a week already, so nothing here can get lost. */
  isMade: boolean
  /**
   * Changes the look of the button and nothing else: a press on an unready form still reaches
   * onSubmit, where validation can answer it.
   */
  isReady: boolean
  onSubmit: () => void
  onSaveDraft: () => void
}

export function MicrocyclesHeader({ isMade, isReady, onSubmit, onSaveDraft }: MicrocyclesHeaderProps) {
  const navigation = useNavigation()
  // Shared by both close buttons, so that they look alike with and without the menu. The const
  // assertion keeps the colour names as literal types, not plain strings.
  const look = { backgroundColor: 'inverseTintMedium', iconColor: 'tintSolid', noMargin: true } as const
  return (
    <Header
      leftComponent={
        isMade ? (
          <CloseButton {...look} />
        ) : (
          <DropDown anchor={open => <CloseButton {...look} onPress={open} />}>
            {close => (
              <>
                <Entry
                  icon="diskette"
                  label="Save Draft and Close"
                  onPress={() => {
                    // The menu goes first, because saving can leave the screen open, as it does
                    // for a draft without a name.
                    close()
                    onSaveDraft()
                  }}
                />
                <HorizontalLine thickness={0.5} semanticColor="outlineVariant" />
                <Entry
                  icon="trash"
                  label="Close and Discard Changes"
                  isDestructive
                  onPress={() => navigation.goBack()}
                />
              </>
            )}
          </DropDown>
        )
      }
      rightComponent={
        <Button variant={isMade || isReady ? 'primary' : 'text'} size="small" onPress={onSubmit}>
          {isMade ? 'Edit' : 'Create'}
        </Button>
      }
    />
  )
}

interface EntryProps {
  icon: IconName
  label: string
  isDestructive?: boolean
  onPress: () => void
}

function Entry({ icon, label, isDestructive = false, onPress }: EntryProps) {
  const color = isDestructive ? 'error' : 'onSurface'
  return (
    <Touchable accessibilityRole="menuitem" onPress={onPress} style={styles.entry}>
      <SvgIcon type={icon} size={20} semanticColor={color} />
      <BodyText1 semanticColor={color}>{label}</BodyText1>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s,
    minHeight: 48,
    paddingHorizontal: spacing.m,
  },
})
