/*
 * Keeps the answer as text in a form, and lets an input and a slider edit that one text. Typing
 * stores the text as it is, so a half-written number survives, while the slider writes a rounded
 * number. Both are checked against the same rules, and the caller gets a parsed number on submit.
 */
import type { ReactNode } from 'react'
import { object } from 'yup'
import { readTypedNumber } from '#/model/numbers'
import { LargeInput } from '#/ui/inputs/LargeInput'
import { GradedSlider } from '#/ui/sliders/GradedSlider'
import { QuestionnaireForm, type QuestionnaireFormProps } from '#/questions/QuestionnaireForm'
import { getSliderEnds, numberSchema, writeNumber, type NumberRules } from './numberRules'

interface NumberQuestionProps extends Pick<QuestionnaireFormProps<object>, 'sectionLabel' | 'title'> {
  /** Above the number. */
  name: string
  /**
   * Only displayed. Nothing is converted here, so the value, the rules and the submitted number
   * must all be in this unit.
   */
  unit: string
  /** Where the question starts. */
  value: number
  rules: NumberRules
  /** What stands under the number. An empty text keeps the place of advice that may appear. */
  tag?: (value: number) => ReactNode
  /**
   * Step and labels only. The ends come from the rules: a minimum of 85.3 with a step of 0.5 makes
   * the slider start at 85.5.
   */
  slider?: { step?: number; minLabel?: string; maxLabel?: string }
  /** Above the number. */
  hint?: ReactNode
  onSubmit: (value: number) => void | Promise<void>
  /** Below the slider. */
  children?: ReactNode | ((text: string) => ReactNode)
}

/** A question whose answer is a number, typed or picked with a slider. */
export function NumberQuestion({
  name,
  unit,
  value,
  rules,
  tag,
  slider,
  hint,
  onSubmit,
  children,
  ...form
}: NumberQuestionProps) {
  // Without a given step the slider moves by the smallest number that the rules allow: two
  // decimals give 0.01.
  const step = slider?.step ?? 10 ** -rules.decimals
  return (
    <QuestionnaireForm
      {...form}
      initialValues={{ text: writeNumber(value, rules.decimals) }}
      validationSchema={object({ text: numberSchema(rules) })}
      onSubmit={({ text }) => onSubmit(readTypedNumber(text))}
    >
      {({ values: { text }, errors, setValues, handleSubmit }) => (
        <>
          {hint}
          <LargeInput
            title={name}
            suffix={unit}
            keyboardType="decimal-pad"
            value={text}
            onChangeText={typed => void setValues({ text: typed }, true)}
            onSubmitEditing={() => handleSubmit()}
            error={errors.text}
            tag={tag?.(readTypedNumber(text))}
          />
          <GradedSlider
            {...slider}
            {...getSliderEnds(rules, step)}
            step={step}
            value={readTypedNumber(text)}
            accessibilityLabel={name}
            onValueChange={picked => void setValues({ text: writeNumber(picked, rules.decimals) }, true)}
          />
          {typeof children === 'function' ? children(text) : children}
        </>
      )}
    </QuestionnaireForm>
  )
}
