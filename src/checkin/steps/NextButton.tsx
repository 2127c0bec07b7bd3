import { useState } from 'react'
import { View } from 'react-native'
import { logError } from '#/state/errors'
import { Button, type ButtonProps } from '#/ui/buttons/Button'
import { MaterialActivityIndicator } from '#/ui/layout/MaterialActivityIndicator'
import { useIndexContext } from './IndexProvider'

interface NextButtonProps
  extends Pick<ButtonProps, 'leftIcon' | 'children'>, Partial<Pick<ButtonProps, 'size'>> {
  /** Without one, the next page comes. */
  onPress?: () => void | Promise<void>
  /** Takes no press until `onPress` is done. */
  showLoading?: boolean
}

/** Leads on from a page of a flow, while the page is on show. */
export function NextButton({
  onPress,
  showLoading = false,
  size = 'large',
  children = 'Next',
  ...button
}: NextButtonProps) {
  const { isFocused = false, onNext } = useIndexContext()
  const [isBusy, setBusy] = useState(false)

  async function goOn() {
    setBusy(showLoading)
    try {
      await (onPress ?? onNext)?.()
    } catch (error) {
      logError(error, 'next step')
    } finally {
      setBusy(false)
    }
  }
  return (
    <View>
      <Button
        {...button}
        variant="primary"
        size={size}
        disabled={!isFocused || isBusy}
        onPress={() => void goOn()}
      >
        {children}
      </Button>
      {isBusy && <MaterialActivityIndicator />}
    </View>
  )
}
