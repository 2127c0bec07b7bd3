/*
 * Builds the rows for answers that come with an icon, a title and three reasons. optionItem is a
 * factory that fixes the right padding of the reasons and returns a component; it is called once
 * for each kind of row at load. The shared tints also colour the intensity options.
 */
import { StyleSheet, View } from 'react-native'
import { Icon, type LegacyIconName } from '#/ui/legacy/Icon'
import { Typography } from '#/ui/text/Typography'
import { IntensityItemWrapper, LeftWrapper, RightWrapper } from '../kit/optionRow'

/** The pictures of a question's answers differ in colour. */
export const tints = { blue: '#1F6CFF', purple: '#7E38F4', pink: '#FF47CC' }

interface OptionItemProps {
  icon: LegacyIconName
  iconColor: string
  title: string
  sub1: string
  sub2: string
  sub3: string
  isSelected: boolean
  onPress: () => void
}

/** An answer with a picture and three reasons. */
const optionItem = (paddingRight: number) =>
  function OptionItem({ icon, iconColor, title, sub1, sub2, sub3, isSelected, onPress }: OptionItemProps) {
    // The texts serve as keys, so the three reasons of an answer have to differ from each other.
    return (
      <IntensityItemWrapper isSelected={isSelected} onPress={onPress}>
        <LeftWrapper>
          <Icon name={icon} size={24} tintColor={isSelected ? 'white' : iconColor} />
        </LeftWrapper>
        <RightWrapper>
          <Typography variant="buttonText" color="white">
            {title}
          </Typography>
          {[sub1, sub2, sub3].map(text => (
            <View key={text} style={[styles.point, { paddingRight }]}>
              {['•', text].map(part => (
                <Typography
                  key={part}
                  variant="buttonDescription"
                  color={isSelected ? 'white' : 'descriptionGray'}
                  style={styles.text}
                >
                  {part}
                </Typography>
              ))}
            </View>
          ))}
        </RightWrapper>
      </IntensityItemWrapper>
    )
  }

/**
 * Created here and not during a render, where each call would give React a new component type and
 * remount the rows.
 */
export const RepPreferenceItem = optionItem(20)
export const ProgramSelectionItem = optionItem(40)

/**
 * Declared after its use in OptionItem, which works because styles is read only when a row
 * renders.
 */
const styles = StyleSheet.create({
  point: { flexDirection: 'row' },
  text: { paddingHorizontal: 4 },
})
