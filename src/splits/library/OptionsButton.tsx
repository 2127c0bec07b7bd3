import { useNavigation } from '@react-navigation/native'
import type { NativeStackNavigationProp } from '@react-navigation/native-stack'
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import type { CustomTrainingSplit } from '#/model/detailsTypes'
import type { MainRoutes } from '#/navigation/routes'
import { assignMicrocycleToBlock } from '#/program/making/detailsWriters'
import { deleteCustomMicrocycle } from '#/program/week/trainingSplits'
import { showAlert } from '#/state/platform/alert'
import { useAppTheme } from '#/theme/appTheme'
import { rgba } from '#/theme/color'
import type { IconName } from '#/theme/icons/icons'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { spacing } from '#/theme/spacing'
import { BodyText1 } from '#/theme/Text'
import { IconButton } from '#/ui/buttons/IconButton'
import { MaterialTouchable } from '#/ui/buttons/MaterialTouchable'
import { DropDown } from '#/ui/menus/DropDown'
import type { SheetHandle } from '#/ui/platform/Sheet'
import { SelectMesocycleBottomSheet } from '../flow/pickers/SelectMesocycleBottomSheet'
import { useBlocksWithMicrocycle } from '../useBlocksWithMicrocycle'

/** A training split with the key under which it is stored. */
export interface SplitListItem {
  key: string
  microcycle: CustomTrainingSplit
}

interface Option {
  label: string
  icon: IconName
  isDestructive?: boolean
  onPress: () => void
}

/** What can be done with a training split. */
export function OptionsButton({ item: { key, microcycle } }: { item: SplitListItem }) {
  const navigation = useNavigation<NativeStackNavigationProp<MainRoutes>>()
  const blocks = useRef<SheetHandle>(null)
  const isAssigned = useBlocksWithMicrocycle(microcycle.programName).length > 0
  const { isDraft } = microcycle

  async function remove() {
    if (isAssigned) {
      await showAlert(
        'Unable to Delete Microcycle',
        'One or more mesocycle blocks are associated with this microcycle. Please reset those blocks and retry.',
      )
      return
    }
    const kind = isDraft ? 'Draft' : 'Microcycle'
    const pressed = await showAlert(
      'Delete Microcycle',
      `Are you sure you want to delete the ${kind} '${microcycle.programName}'`,
      [
        { text: 'Cancel', style: 'cancel' },
        { text: 'Delete', style: 'destructive' },
      ],
    )
    if (pressed === 1) void deleteCustomMicrocycle(key)
  }
  const duplicate = () =>
    navigation.navigate('TrainingSplitFlowScreen', {
      type: 'duplicate-microcycle',
      microcycle: { ...microcycle, programName: '', description: '', isDraft: false },
    })

  const edit: Option = {
    label: 'Edit',
    icon: 'edit',
    onPress: () => navigation.navigate('MicrocycleDetailScreenAlt', { item: microcycle }),
  }
  const ofSaved: Option[] = [
    { label: 'Assign To Block', icon: 'arrow-right', onPress: () => blocks.current?.expand() },
    { label: 'Duplicate Training Split', icon: 'copy', onPress: duplicate },
  ]
  const deletion: Option = {
    label: isDraft ? 'Delete Draft' : 'Delete Training Split',
    icon: 'trash',
    isDestructive: true,
    onPress: () => void remove(),
  }
  const options = [edit, ...(isDraft ? [] : ofSaved), deletion]
  return (
    <>
      <DropDown
        anchor={open => (
          <IconButton
            variant="text"
            size="normal"
            icon="more-horiz"
            iconVariant="filled"
            semanticIconColor="gray2"
            accessibilityLabel={`Options of ${microcycle.programName}`}
            aria-haspopup="menu"
            onPress={open}
          />
        )}
      >
        {close =>
          options.map((option, index) => (
            <View key={option.label}>
              {index > 0 && <Separator isThick={index === 1} />}
              <OptionRow
                {...option}
                onPress={() => {
                  close()
                  option.onPress()
                }}
              />
            </View>
          ))
        }
      </DropDown>
      <SelectMesocycleBottomSheet
        ref={blocks}
        title="Assign To Block"
        subtitle="Select a mesocycle to assign this microcycle"
        onChange={({ orvaneBlockType }) => {
          void assignMicrocycleToBlock(key, orvaneBlockType)
          blocks.current?.close()
        }}
      />
    </>
  )
}

function OptionRow({ label, icon, isDestructive, onPress }: Option) {
  const { colors } = useAppTheme()
  const semanticColor = isDestructive ? 'error' : 'onSurface'
  return (
    <MaterialTouchable
      role="menuitem"
      accessibilityLabel={label}
      rippleColor={rgba(colors.onSurface, 0.12)}
      onPress={onPress}
      style={styles.option}
    >
      <BodyText1 semanticColor={semanticColor}>{label}</BodyText1>
      <SvgIcon type={icon} size={20} semanticColor={semanticColor} />
    </MaterialTouchable>
  )
}

function Separator({ isThick }: { isThick: boolean }) {
  const { colors } = useAppTheme()
  return (
    <View
      style={{
        height: isThick ? spacing.s : StyleSheet.hairlineWidth,
        backgroundColor: isThick ? colors.black10 : colors.outlineVariant,
      }}
    />
  )
}

const styles = StyleSheet.create({
  option: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.m,
    paddingHorizontal: spacing.m,
  },
})
