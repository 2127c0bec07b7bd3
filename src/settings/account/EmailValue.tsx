import { useTypedSelector } from '#/state/store'
import { BodyText1 } from '#/theme/Text'
import { MenuTextWithChevronRight } from '#/ui/menus/MenuTextWithChevronRight'

/** The signed-in address at the right of a menu's row. It breaks its line: one that is cut off can't be checked. */
export function EmailValue() {
  const email = useTypedSelector(state => state.firebase.auth.email)
  return (
    <MenuTextWithChevronRight>
      <BodyText1 semanticColor="onSurfaceVariant" textAlign="right" style={{ flexShrink: 1 }}>
        {email}
      </BodyText1>
    </MenuTextWithChevronRight>
  )
}
