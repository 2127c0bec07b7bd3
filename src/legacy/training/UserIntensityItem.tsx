/*
 * Draws one intensity option as a pressable row, with a dumbbell icon on the left and three texts
 * on the right. It keeps no state: the parent says whether it is selected and handles the press.
 */
import { Icon } from '#/ui/legacy/Icon'
import { Typography } from '#/ui/text/Typography'
import { EmphaticTextWrapper, IntensityItemWrapper, LeftWrapper, RightWrapper } from '../kit/optionRow'

interface UserIntensityItemProps {
  isSelected: boolean
  iconColor: string
  title: string
  emphaticText: string
  description: string
  onPress: () => void
}

/**
 * Selection turns the icon and description white and gives the emphatic text the buttonSelected
 * colour; the title stays white either way.
 */
export const UserIntensityItem = ({
  isSelected,
  iconColor,
  title,
  emphaticText,
  description,
  onPress,
}: UserIntensityItemProps) => (
  <IntensityItemWrapper isSelected={isSelected} onPress={onPress}>
    <LeftWrapper>
      <Icon name="dumbbells" size={20} tintColor={isSelected ? 'white' : iconColor} />
    </LeftWrapper>
    <RightWrapper>
      <Typography variant="buttonText" color="white">
        {title}
      </Typography>
      <EmphaticTextWrapper isSelected={isSelected}>
        <Typography variant="recommendedText" color={isSelected ? 'buttonSelected' : 'white'}>
          {emphaticText}
        </Typography>
      </EmphaticTextWrapper>
      <Typography variant="sectionDescription" color={isSelected ? 'white' : 'descriptionGray'}>
        {description}
      </Typography>
    </RightWrapper>
  </IntensityItemWrapper>
)
