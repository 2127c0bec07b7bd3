import { View } from 'react-native'
import { number } from 'yup'
import { MUST_SELECT_AN_OPTION } from '#/ui/forms/validationMessages'
import { FieldError } from '#/ui/inputs/FieldError'
import { SelectItem } from '#/ui/selection/SelectItem'
import { SingleSelect } from '#/ui/selection/SingleSelect'

export const NO = 0
export const YES = 1
const answers = ['No', 'Yes']

export const yesOrNo = number().min(NO, MUST_SELECT_AN_OPTION).max(YES, MUST_SELECT_AN_OPTION)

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
