/*
 * Centres a sheet's headline in a row. An icon stands before it only if `icon` passes
 * `isIconName`; otherwise the headline stands alone.
 */
import { isIconName, type IconName } from '#/theme/icons/icons'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { HeadlineText } from '#/theme/Text'
import { Row } from '../layout/Row'

interface FullScreenBottomSheetTitleProps {
  icon?: IconName
  children?: string
}

export const FullScreenBottomSheetTitle = ({ icon, children }: FullScreenBottomSheetTitleProps) => (
  <Row justifyContent="center">
    {isIconName(icon) && <SvgIcon type={icon} />}
    <HeadlineText role="heading" textAlign="center">
      {children}
    </HeadlineText>
  </Row>
)
