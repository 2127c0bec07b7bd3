/*
 * Shows the settings from which a lifter starts a new macrocycle or picks the engine of the next
 * program, with an entry for copying programs that only admins see. The engine's row reads the
 * stored choice and hands it to the engine screen as a route parameter. Asking for a macrocycle
 * first marks the change in the store and then shows the confirming dialog, whose visibility is
 * kept here.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack'
import { useState } from 'react'
import { View } from 'react-native'
import type { SettingsRoutes } from '#/navigation/routes'
import { selectProgramData } from '#/program/documents/programDocuments'
import { markProgramChange } from '#/program/making/beginProgramChange'
import { useProfile } from '#/state/profile'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { spacing } from '#/theme/spacing'
import { MenuTextWithChevronRight } from '#/ui/menus/MenuTextWithChevronRight'
import { SettingsGroup } from '#/ui/settings/SettingsGroup'
import { SettingsGroupItem } from '#/ui/settings/SettingsGroupItem'
import { SettingsScreen } from '#/ui/settings/SettingsScreen'
import { ChangeProgramDialog } from './ChangeProgramDialog'
import { ENGINES } from './engines'

type Props = NativeStackScreenProps<SettingsRoutes, 'MyProgramScreen'>

/** What replaces a lifter's whole program, and which engine makes the next one. */
export default function MyProgramScreen({ navigation }: Props) {
  const dispatch = useAppDispatch()
  const { role } = useProfile()
  const nextZandrelEngine = useTypedSelector(state => selectProgramData(state)?.nextZandrelEngine)
  const [isAsked, setAsked] = useState(false)
  // With no stored engine, or one that isn't in the list, this is undefined: the row then shows an
  // empty title, and the engine screen gets null and opens with nothing chosen.
  const next = ENGINES.find(({ engine }) => engine === nextZandrelEngine)
  return (
    <SettingsScreen>
      <View style={{ gap: spacing.l }}>
        <SettingsGroup title="MODIFY PROGRAM">
          <SettingsGroupItem
            leftComponent="chart-line"
            semanticColor="primary"
            rightComponent="chevron-right"
            onPress={() => {
              // Sets the flow and the start date before the dialog is shown, not when it is
              // confirmed. Cancelling leaves both in place, which the test relies on.
              dispatch(markProgramChange())
              setAsked(true)
            }}
          >
            Create New Macrocycle
          </SettingsGroupItem>
          <SettingsGroupItem
            leftComponent="lightning"
            rightComponent={<MenuTextWithChevronRight>{next?.title ?? ''}</MenuTextWithChevronRight>}
            onPress={() =>
              navigation.navigate('TrainingEngineScreen', { nextZandrelEngine: next?.engine ?? null })
            }
          >
            Training Engine
          </SettingsGroupItem>
        </SettingsGroup>
        {role === 'admin' && (
          <SettingsGroup title="SYSTEM CHANGES">
            <SettingsGroupItem
              leftComponent="copy"
              rightComponent="chevron-right"
              onPress={() => navigation.navigate('CopyProgramScreen')}
            >
              Copy Program
            </SettingsGroupItem>
          </SettingsGroup>
        )}
      </View>
      <ChangeProgramDialog isVisible={isAsked} onClose={() => setAsked(false)} />
    </SettingsScreen>
  )
}
