/*
 * Offers No and Yes as a controlled choice: the parent holds the answer and passes in the error
 * shown below.
 */
import { View } from 'react-native'
import { FieldError } from '#/ui/inputs/FieldError'
import { SelectItem } from '#/ui/selection/SelectItem'
import { SingleSelect } from '#/ui/selection/SingleSelect'

/**
 * The position is the answer, 0 for No and 1 for Yes; the texts double as list keys.
 */
const answers = ['No', 'Yes']

interface YesNoSelectProps {
  /** -1: not answered. */
  answer: number
  error?: string
  onAnswer: (answer: number) => void
}

export const YesNoSelect = ({ answer, error, onAnswer }: YesNoSelectProps) => (
  <View>
    <SingleSelect
      data={answers}
      keyExtractor={text => text}
      renderItem={({ item, isSelected }) => <SelectItem isSelected={isSelected}>{item}</SelectItem>}
      selectedIndex={answer}
      onSelectedIndexChange={onAnswer}
    />
    <FieldError>{error}</FieldError>
  </View>
)
