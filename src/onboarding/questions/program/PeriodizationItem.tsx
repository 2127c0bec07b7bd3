/*
 * Renders a two-column choice of periodization styles for one form field, with its heading and
 * error. The form's values and setters come from the parent, so the item keeps no state of its own
 * and several can share one form. Selecting a style copies all the values, replaces this field and
 * validates at once.
 */
import type { FormikProps } from 'formik'
import { View } from 'react-native'
import { spacing } from '#/theme/spacing'
import { BodyText2 } from '#/theme/Text'
import { FieldError } from '#/ui/inputs/FieldError'
import { SelectItem } from '#/ui/selection/SelectItem'
import { SingleSelect } from '#/ui/selection/SingleSelect'
import type { PeriodizationValues, StyleField } from './periodizationStyles'

interface PeriodizationItemProps extends Pick<
  FormikProps<PeriodizationValues>,
  'values' | 'setValues' | 'touched' | 'errors'
> {
  /** The kind of block. */
  title: string
  /**
   * The selected position is what the form stores, and each string also serves as its item's key,
   * so the strings must be unique.
   */
  data: readonly string[]
  /**
   * Names the value to show and replace; its error appears only once the field counts as touched.
   */
  field: StyleField
}

/** The style of one lift in one kind of block. */
export const PeriodizationItem = ({
  title,
  data,
  field,
  values,
  setValues,
  touched,
  errors,
}: PeriodizationItemProps) => (
  <View style={{ gap: spacing.s }}>
    <BodyText2 semanticColor="onSurfaceVariant">{title} Periodization</BodyText2>
    <View>
      <SingleSelect
        accessibilityLabel={`${title} Periodization`}
        columns={2}
        data={data}
        keyExtractor={style => style}
        renderItem={({ item, isSelected }) => <SelectItem isSelected={isSelected}>{item}</SelectItem>}
        selectedIndex={values[field]}
        onSelectedIndexChange={index => void setValues({ ...values, [field]: index }, true)}
      />
      <FieldError>{touched[field] ? errors[field] : undefined}</FieldError>
    </View>
  </View>
)
