/*
 * Pairs a tappable icon with the small drawer it opens. One boolean, kept here, links the two: a
 * press on the icon sets it and the drawer's `onClosed` clears it. Without that second step the
 * flag would stay true, and another press would change nothing.
 */
import { useState } from 'react'
import { Drawer } from '#/nutrition/servings/Drawer'
import { Icon } from '#/ui/legacy/Icon'
import { Typography } from '#/ui/text/Typography'
import { ModalWrapper, StyledIconWrapper } from './optionRow'
import { TapableIconWrapper } from './page'

interface InfoDrawerProps {
  title?: string
  /**
   * A plain string, because it is set whole inside one Typography.
   */
  children: string
}

/** An icon beside a question that opens an explanation. */
export function InfoDrawer({ title, children }: InfoDrawerProps) {
  const [isOpen, setOpen] = useState(false)
  return (
    <>
      <TapableIconWrapper accessibilityLabel="More information" onPress={() => setOpen(true)}>
        <Icon name="info" size={24} />
      </TapableIconWrapper>
      <Drawer size="small" isOpen={isOpen} onClosed={() => setOpen(false)}>
        <ModalWrapper>
          <StyledIconWrapper>
            <Icon name="infoWhite" size={24} />
          </StyledIconWrapper>
          {title && (
            <Typography role="heading" variant="modalHeader" paragraph>
              {title}
            </Typography>
          )}
          <Typography variant="buttonDescription">{children}</Typography>
        </ModalWrapper>
      </Drawer>
    </>
  )
}
