/*
 * Asks for one option out of a list and reports its position. The form has one field,
 * selectedIndex, where -1 stands for no answer; SingleSelect replaces it on a press, and the
 * schema stops "Next" until it points into the list. Each entry is drawn by Option, whose layout
 * depends on what the entry holds besides its title.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { number, object } from 'yup'
import { SvgIcon, type SvgIconProps } from '#/theme/icons/SvgIcon'
import { spacing } from '#/theme/spacing'
import { BodyText2, ButtonMediumText, FootnoteText, LabelMediumText } from '#/theme/Text'
import { ExplainerText } from '#/ui/cards/ExplainerText'
import { MUST_SELECT_AN_OPTION } from '#/ui/forms/validationMessages'
import { FieldError } from '#/ui/inputs/FieldError'
import { SelectItem } from '#/ui/selection/SelectItem'
import { SingleSelect } from '#/ui/selection/SingleSelect'
import { BulletList } from '#/ui/text/BulletList'
import { QuestionnaireForm, type QuestionnaireFormProps } from './QuestionnaireForm'

export interface ChoiceOption {
  /**
   * Also serves as the key of the entry, so titles have to differ within one list.
   */
  title: string
  /**
   * A semanticColor given here overrides the one that follows the selection, because Option
   * spreads the icon's props last. Such an icon looks the same whether it is selected or not.
   */
  icon?: Pick<SvgIconProps, 'type' | 'variant' | 'size' | 'strokeWidth' | 'semanticColor'>
  /** Under the title. */
  text?: string
  /**
   * Takes precedence over text: an option with both shows its title and the bullets, and text is
   * left out.
   */
  bulletPoints?: readonly string[]
}

export interface SingleChoice extends Pick<
  QuestionnaireFormProps<object>,
  'sectionLabel' | 'title' | 'onBackPress' | 'canGoBack' | 'hideProgressBar'
> {
  options: readonly ChoiceOption[]
  columns?: number
  /** Above the options. */
  hint?: string
  /** Below the options. */
  explainer?: string
}

interface SingleChoiceQuestionProps extends SingleChoice {
  /** The position of the answer given before, if any. */
  answer: number | null | undefined
  /**
   * Gets a position from 0 to options.length - 1. What it returns is passed back to the form,
   * promise included.
   */
  onSubmit: (index: number) => void | Promise<void>
  /** At the end of the question's content. */
  children?: ReactNode
}

/**
 * Bounds the answer by the list at hand: five options allow 0 to 4. That refuses the -1 of an
 * unanswered question, and also a stored position that a shorter list no longer has. With no
 * options nothing passes, since no number is at least 0 and at most -1.
 */
const schemaFor = (options: readonly unknown[]) =>
  object({
    selectedIndex: number()
      .min(0, MUST_SELECT_AN_OPTION)
      .max(options.length - 1, MUST_SELECT_AN_OPTION),
  })

/** A question whose answer is one of a list. */
export const SingleChoiceQuestion = ({
  options,
  columns,
  hint,
  explainer,
  answer,
  onSubmit,
  children,
  ...form
}: SingleChoiceQuestionProps) => (
  <QuestionnaireForm
    {...form}
    initialValues={{ selectedIndex: answer ?? -1 }}
    validationSchema={schemaFor(options)}
    onSubmit={({ selectedIndex }) => onSubmit(selectedIndex)}
  >
    {({ values, setValues, errors, touched }) => (
      <>
        {hint && <FootnoteText semanticColor="onSurfaceVariant">{hint}</FootnoteText>}
        <View>
          <SingleSelect
            columns={columns}
            data={options}
            keyExtractor={option => option.title}
            renderItem={({ item, isSelected }) => <Option {...item} isSelected={isSelected} />}
            selectedIndex={values.selectedIndex}
            onSelectedIndexChange={selectedIndex => void setValues({ selectedIndex }, true)}
          />
          <FieldError>{touched.selectedIndex ? errors.selectedIndex : undefined}</FieldError>
        </View>
        {explainer && <ExplainerText>{explainer}</ExplainerText>}
        {children}
      </>
    )}
  </QuestionnaireForm>
)

/**
 * Picks one of three layouts: title with bullets, title with a line of text, or the bare title,
 * which is handed to SelectItem as a plain string.
 */
export function Option({
  title,
  icon,
  text,
  bulletPoints,
  isSelected,
}: ChoiceOption & { isSelected: boolean }) {
  const color = isSelected ? 'inverseOnSurface' : 'onSurface'
  // Secondary text is muted only while unselected. On a selected item it takes the same inverse
  // colour as the title.
  const quietColor = isSelected ? 'inverseOnSurface' : 'onSurfaceVariant'
  return (
    <SelectItem
      isSelected={isSelected}
      leftComponent={
        icon && (
          <View style={styles.icon}>
            <SvgIcon semanticColor={color} {...icon} />
          </View>
        )
      }
    >
      {bulletPoints ? (
        <View style={{ gap: spacing.s }}>
          <BodyText2 semanticColor={color}>{title}</BodyText2>
          <BulletList data={bulletPoints} semanticColor={quietColor} />
        </View>
      ) : text ? (
        <View style={{ gap: spacing.xs }}>
          <ButtonMediumText semanticColor={color}>{title}</ButtonMediumText>
          <LabelMediumText semanticColor={quietColor}>{text}</LabelMediumText>
        </View>
      ) : (
        title
      )}
    </SelectItem>
  )
}

const styles = StyleSheet.create({
  icon: { width: 24, alignItems: 'center' }, // titles line up whatever size their icons have
})
