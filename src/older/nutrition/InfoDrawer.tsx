/*
 * Shows an info icon that opens a small drawer with an explanation. Whether it is open is state of
 * this component alone: a tap on the icon sets it, and the drawer's onClosed clears it, without
 * which the next tap would change nothing.
 */
import { useState } from 'react'
import { Drawer } from '#/nutrition/servings/Drawer'
import { spacing } from '#/theme/spacing'
import { Icon } from '#/ui/legacy/Icon'
import { Typography } from '#/ui/text/Typography'
import { TapableIconWrapper } from '../kit/page'

interface InfoDrawerProps {
  /**
   * Without a title, or with an empty one, the drawer holds just its icon and the explanation.
   */
  title?: string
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
        <Icon name="infoWhite" size={24} />
        {title && (
          <Typography role="heading" variant="modalHeader" style={{ marginTop: spacing.s }}>
            {title}
          </Typography>
        )}
        <Typography variant="buttonDescription" style={{ marginTop: spacing.s }}>
          {children}
        </Typography>
      </Drawer>
    </>
  )
}
