import { StyleSheet, View } from 'react-native'
import { GradientTitleHeader } from '#/ui/headers/GradientTitleHeader'
import { FormText } from '#/ui/legacy/form/kit'

interface FormTitleProps {
  title: string
  subheading?: string
}

/** Says what a form is for, in the form's own type. */
export const FormTitle = ({ title, subheading }: FormTitleProps) => (
  <GradientTitleHeader
    HeaderComponentObject={
      <View style={styles.texts}>
        <FormText role="heading" category="h4">
          {title}
        </FormText>
        {subheading && <FormText appearance="hint">{subheading}</FormText>}
      </View>
    }
  />
)

const styles = StyleSheet.create({ texts: { gap: 5, paddingHorizontal: 5 } }) // as far in as the fields
