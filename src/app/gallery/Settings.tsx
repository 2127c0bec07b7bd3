/*
 * Shows the parts of a settings screen: a header, a section of rows with dividers, and a group of
 * items. It has no state, and its handlers do nothing, so the values at the right stay as written.
 * The texts are chosen to strain the layout, with a long label beside a short chip and a short
 * label beside a long value.
 */
import { BodyText1 } from '#/theme/Text'
import { DropdownChip } from '#/ui/settings/DropdownChip'
import { MaterialDivider } from '#/ui/settings/MaterialDivider'
import { MaterialSettingsRow } from '#/ui/settings/MaterialSettingsRow'
import { MaterialSettingsSection } from '#/ui/settings/MaterialSettingsSection'
import { MaterialTextWithChevron } from '#/ui/settings/MaterialTextWithChevron'
import { SettingsGroup } from '#/ui/settings/SettingsGroup'
import { SettingsGroupItem } from '#/ui/settings/SettingsGroupItem'
import { SettingsHeader } from '#/ui/settings/SettingsHeader'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { Sample } from './Sample'

const noop = () => {}

/**
 * In MaterialSettingsSection the dividers are written out between the rows, so adding a row means
 * adding one too. The false in SettingsGroup is what a condition that isn't met leaves behind:
 * React draws nothing for it, but it still arrives among the children, and the group has to cope
 * with it. An item's end component may be an icon name or an element, and the Delete item has none
 * at the right.
 */
export const Settings = () => (
  <>
    <Sample of="SettingsHeader">
      <SettingsHeader title="Training" onBackPress={noop} bottomBorder />
    </Sample>
    <Sample of="MaterialSettingsSection, rows">
      <MaterialSettingsSection title="TRAINING" subtitle="How your program is made">
        <MaterialSettingsRow
          left={<SvgIcon type="dumbbell" />}
          right={<MaterialTextWithChevron onPress={noop}>Kilograms</MaterialTextWithChevron>}
        >
          Units
        </MaterialSettingsRow>
        <MaterialDivider />
        <MaterialSettingsRow right={<DropdownChip onPress={noop}>4 days</DropdownChip>}>
          A label so long that it has to give way to the chip
        </MaterialSettingsRow>
        <MaterialDivider variant="variant" />
        <MaterialSettingsRow
          right={
            <MaterialTextWithChevron onPress={noop}>
              Monday, Tuesday, Thursday, Saturday
            </MaterialTextWithChevron>
          }
        >
          Days
        </MaterialSettingsRow>
      </MaterialSettingsSection>
    </Sample>
    <Sample of="SettingsGroup">
      <SettingsGroup title="Training split">
        <SettingsGroupItem leftComponent="dumbbell" rightComponent="chevron-right" onPress={noop}>
          Hypertrophy
        </SettingsGroupItem>
        {false}
        <SettingsGroupItem rightComponent={<BodyText1>4</BodyText1>}>Days per week</SettingsGroupItem>
        <SettingsGroupItem
          leftComponent="trash"
          leftComponentColor="error"
          semanticColor="error"
          onPress={noop}
        >
          Delete
        </SettingsGroupItem>
      </SettingsGroup>
    </Sample>
  </>
)
