import type { IconName } from '#/theme/icons/icons'

const spoken: { [icon in IconName]?: string } = {
  'arrow-left': 'Back',
  'chevron-left': 'Back',
  'chevron-right': 'Next',
  'more-horiz': 'More',
  check: 'Confirm',
  cross: 'Close',
  info: 'Information',
}

/** What a screen reader says for a control that shows only an icon and has no label of its own. */
export const iconLabel = (icon: IconName) => spoken[icon] ?? icon.replace(/-\d+$/, '').replaceAll('-', ' ')
