import { useState } from 'react'
import { TextInput } from 'react-native-paper'
import { useFirstSetWeight } from '#/programming/warmups/useFirstSetWeight'
import { WarmupList } from '#/programming/warmups/WarmupList'
import { useWarmupsContext } from '#/programming/warmups/WarmupsProvider'
import { spacing } from '#/theme/spacing'
import { FadeTransitionView } from '#/ui/FadeTransitionView'
import { fieldIcon } from '#/ui/inputs/fieldIcon'
import { MaterialInput } from '#/ui/inputs/MaterialInput'
import { WarmupPager } from './WarmupPager'

/** The warm-ups of an exercise. Where the load of its first set isn't fixed, the lifter can name one. */
export function WarmupsSection() {
  const { exerciseShortcode, firstWorkingSetWeight } = useWarmupsContext()
  return (
    <FadeTransitionView style={{ gap: spacing.s }}>
      {!firstWorkingSetWeight && <FirstWorkingSetField key={exerciseShortcode} />}
      <WarmupList Row={WarmupPager} />
    </FadeTransitionView>
  )
}

function FirstWorkingSetField() {
  const { units, expectedWeight } = useWarmupsContext()
  const { text = '', type, fault } = useFirstSetWeight()
  const [isTouched, setTouched] = useState(false)
  // The planned load serves as long as they type none.
  const isMissing = !!text || !expectedWeight
  return (
    <MaterialInput
      mode="outlined"
      label="Planned First Working Set"
      value={text}
      keyboardType="decimal-pad"
      selectTextOnFocus={!!text}
      style={{ textAlign: 'right' }}
      left={fieldIcon('dumbbell')}
      right={<TextInput.Affix text={units} />}
      errorMessage={isTouched && isMissing ? fault : undefined}
      onChangeText={typed => {
        if (type(typed)) setTouched(true)
      }}
      onBlur={() => setTouched(true)}
    />
  )
}
