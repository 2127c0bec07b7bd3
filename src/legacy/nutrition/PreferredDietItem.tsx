/*
 * A pressable row for one diet choice, with an icon, a title and a description that change colour
 * on selection. It keeps no state: the parent passes the selection in and learns of a tap through
 * onPress.
 */
import { memo } from 'react'
import type { OldColorType } from '#/theme/oldColors'
import { Icon, type LegacyIconName } from '#/ui/legacy/Icon'
import { Typography } from '#/ui/text/Typography'
import { IntensityItemWrapper, LeftWrapper, RightWrapper } from '../kit/optionRow'

interface PreferredDietItemProps {
  icon: LegacyIconName
  isSelected: boolean
  /** While it isn't selected. */
  iconColor?: string
  title: string
  description: string
  onPress: () => void
}

/**
 * memo compares props shallowly, so a parent that passes a new onPress on every render makes the
 * row render again too.
 */
export const PreferredDietItem = memo(
  ({ icon, isSelected, iconColor, title, description, onPress }: PreferredDietItemProps) => {
    const quiet: OldColorType = isSelected ? 'white' : 'descriptionGray'
    return (
      <IntensityItemWrapper isSelected={isSelected} onPress={onPress}>
        <LeftWrapper>
          <Icon name={icon} tintColor={isSelected ? 'white' : iconColor} />
        </LeftWrapper>
        <RightWrapper>
          <Typography variant="buttonText">{title}</Typography>
          <Typography variant="sectionDescription" color={quiet}>
            {description}
          </Typography>
        </RightWrapper>
      </IntensityItemWrapper>
    )
  },
)
// The arrow function handed to memo has no name of its own, so React's tools would show it as
// anonymous.
PreferredDietItem.displayName = 'PreferredDietItem'
