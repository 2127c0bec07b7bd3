/*
 * Offers a button that opens a sheet, logs the weight entered there and confirms it in a snackbar.
 * Both ways out close the sheet through its ref, but an entry is logged without waiting for that,
 * while the history opens only from onClose.
 */
import { useRef, useState } from 'react'
import { Portal } from 'react-native-paper'
import { openScreen } from '#/navigation/openScreen'
import { addWeightLogItem, type WeightLogEntry } from '#/program/weight/weightLog'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { Button } from '#/ui/buttons/Button'
import { Snackbar } from '#/ui/dialogs/Snackbar'
import type { SheetHandle } from '#/ui/platform/Sheet'
import { ModalBottomSheet } from '#/ui/sheets/ModalBottomSheet'
import { IconTitle } from '../IconTitle'
import { WeightEntry } from './WeightEntry'

/** Opens a sheet in which the lifter logs their weight. */
export function AddWeight() {
  const dispatch = useAppDispatch()
  const sheet = useRef<SheetHandle>(null)
  // A ref, as nothing drawn depends on it and goOn must see the new value without waiting for a
  // render.
  const leadsToHistory = useRef(false)
  const tabBarHeight = useTypedSelector(state => state.bottomTabBar.bottomTabBarHeight)
  const [isLogged, setLogged] = useState(false)
  const close = () => sheet.current?.close()

  async function log(entry: WeightLogEntry) {
    close()
    // The snackbar appears only if the dispatch reports success.
    setLogged(await dispatch(addWeightLogItem(entry)))
  }

  /** Waits for the sheet: one that is left while it moves lies over its screen for good. */
  function openHistory() {
    leadsToHistory.current = true
    close()
  }

  function goOn() {
    if (leadsToHistory.current) openScreen('BodyWeightHistoryScreen')
    // Reset on every close, or merely dismissing the sheet the next time would open the history,
    // too.
    leadsToHistory.current = false
  }

  // The Portal draws the snackbar outside this button's own place in the layout, and the tab bar's
  // height keeps it above that bar.
  return (
    <>
      <Button variant="tonal" size="normal" leftIcon="scale-1" onPress={() => sheet.current?.expand()}>
        Add weight
      </Button>
      <ModalBottomSheet ref={sheet} titleSeparator={false} onClose={goOn}>
        <IconTitle icon="scale-1" onClose={close}>
          Enter Weight
        </IconTitle>
        <WeightEntry onSubmit={entry => void log(entry)} onViewBodyWeightHistory={openHistory} />
      </ModalBottomSheet>
      <Portal>
        <Snackbar
          visible={isLogged}
          onDismiss={() => setLogged(false)}
          wrapperStyle={{ bottom: tabBarHeight, paddingBottom: 0 }}
        >
          We have successfully logged your weight.
        </Snackbar>
      </Portal>
    </>
  )
}
