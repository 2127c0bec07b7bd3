import { useEffect, useRef, useState } from 'react'
import { View } from 'react-native'
import { Button } from '#/ui/buttons/Button'
import { onceLookedAt } from './onceLookedAt'

interface NextButtonProps {
  /** Looks as if something is missing. It can be pressed all the same, to see what. */
  isDimmed?: boolean
  onPress: () => void
}

/** Leads on from a page of a questionnaire, once it has stood for a moment: a double tap would pass the next one unseen. */
export function NextButton({ isDimmed = false, onPress }: NextButtonProps) {
  const [isReady, setReady] = useState(false)
  // A button takes its new `onPress` a moment after it looks ready, and a press must not get lost between.
  const takesPress = useRef(false)
  useEffect(
    () =>
      onceLookedAt(() => {
        takesPress.current = true
        setReady(true)
      }),
    [],
  )
  // The button itself is never disabled: in a browser it would miss a press that comes right after it.
  return (
    <View aria-disabled={!isReady}>
      <Button
        variant="primary"
        size="large"
        containerStyle={{ opacity: isDimmed ? 0.38 : 1 }}
        onPress={() => {
          if (takesPress.current) onPress()
        }}
      >
        Next
      </Button>
    </View>
  )
}
