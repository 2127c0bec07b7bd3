/*
 * Asks for one style for each of three lifts and hands the choices on as three positions. The
 * choices live in this component's own state, not in the values of QuestionnaireForm, which gets
 * no initialValues here and so neither keeps nor restores them. Pressing "Next" either calls
 * onSubmit or turns on a message.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { FootnoteText } from '#/theme/Text'
import { DefaultToggleItem } from '#/ui/inputs/DefaultToggleItem'
import { FieldError } from '#/ui/inputs/FieldError'
import { ToggleInput } from '#/ui/inputs/ToggleInput'
import { QuestionnaireForm } from './QuestionnaireForm'

const squatStylesUiData = ['High bar', 'Low bar']
const benchStylesUiData = ['Narrow', 'Standard', 'Wide']
const deadliftStylesUiData = ['Conventional', 'Sumo']

/**
 * The order is a contract: an entry's index here is also its index in the styles state, and that
 * tuple is spread into the arguments of onSubmit. Moving a lift means moving it in all three
 * places.
 */
const lifts = [
  { title: 'Squat style', data: squatStylesUiData },
  { title: 'Bench press grip width', data: benchStylesUiData },
  { title: 'Deadlift style', data: deadliftStylesUiData },
]

interface LiftingStyleFormProps {
  /** Positions in the lists above; -1 or absent: not answered. */
  squatStyle?: number
  benchStyle?: number
  deadliftStyle?: number
  onSubmit: (squatStyle: number, benchStyle: number, deadliftStyle: number) => void
}

export function LiftingStyleForm({
  squatStyle = -1,
  benchStyle = -1,
  deadliftStyle = -1,
  onSubmit,
}: LiftingStyleFormProps) {
  // The props only seed the state, so a later change to them doesn't reach a mounted form.
  const [styles, setStyles] = useState([squatStyle, benchStyle, deadliftStyle] as const)
  // Stays true after the first refusal. The message goes because isIncomplete turns false as soon
  // as no -1 is left.
  const [wasRefused, setRefused] = useState(false)
  const isIncomplete = styles.includes(-1)

  return (
    <QuestionnaireForm
      sectionLabel="Periodization"
      title="What are your lifting styles?"
      onSubmit={() => (isIncomplete ? setRefused(true) : onSubmit(...styles))}
    >
      <FootnoteText semanticColor="onSurfaceVariant">
        These answers help determine target exercise variations to increase your strength
      </FootnoteText>
      {lifts.map(({ title, data }, lift) => (
        <ToggleInput
          key={title}
          title={title}
          data={data}
          keyExtractor={style => style}
          renderItem={({ item, isSelected }) => (
            <DefaultToggleItem isSelected={isSelected}>{item}</DefaultToggleItem>
          )}
          selectedIndex={styles[lift] ?? -1}
          onSelectedIndexChange={index => setStyles(styles.with(lift, index) as unknown as typeof styles)}
        />
      ))}
      <View>
        <FieldError>{wasRefused && isIncomplete ? 'Select an answer to each lift' : undefined}</FieldError>
      </View>
    </QuestionnaireForm>
  )
}
