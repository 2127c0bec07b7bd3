/*
 * Lays out buttons and icon buttons by variant, by size and disabled. Variants come from the list
 * that the button colours export, so a new one turns up in both variant samples by itself, while
 * sizes are listed here and have to be added by hand.
 */
import { Button } from '#/ui/buttons/Button'
import { buttonVariants } from '#/ui/buttons/buttonColors'
import { IconButton } from '#/ui/buttons/IconButton'
import { Sample } from './Sample'

/**
 * "as const" keeps every name a literal type; widened to string, it would not fit a prop that
 * takes only named sizes.
 */
const buttonSizes = ['nav', 'large', 'normal', 'medium', 'small', 'tiny', 'micro'] as const
/**
 * A list of its own, since it goes without the "nav" and "micro" of the one above.
 */
const iconButtonSizes = ['large', 'normal', 'medium', 'small', 'tiny'] as const

export const Buttons = () => (
  <>
    <Sample of="Button, variants" inRow>
      {buttonVariants.map(variant => (
        <Button key={variant} variant={variant} size="medium" leftIcon="lightning" onPress={() => {}}>
          {variant}
        </Button>
      ))}
    </Sample>
    <Sample of="Button, sizes" inRow>
      {buttonSizes.map(size => (
        <Button key={size} variant="primary" size={size} rightIcon="chevron-right" onPress={() => {}}>
          {size}
        </Button>
      ))}
    </Sample>
    <Sample of="Button, disabled" inRow>
      {(['primary', 'text', 'outlined'] as const).map(variant => (
        <Button key={variant} variant={variant} size="medium" leftIcon="lightning" disabled>
          {variant}
        </Button>
      ))}
    </Sample>
    <Sample of="IconButton, variants" inRow>
      {buttonVariants.map(variant => (
        <IconButton key={variant} variant={variant} size="normal" icon="dumbbell" onPress={() => {}} />
      ))}
    </Sample>
    <Sample of="IconButton, sizes, with a label, disabled" inRow>
      {iconButtonSizes.map(size => (
        <IconButton key={size} variant="primary" size={size} icon="dumbbell" onPress={() => {}} />
      ))}
      <IconButton variant="tonal" size="large" icon="dumbbell" label="Train" onPress={() => {}} />
      <IconButton variant="primary" size="normal" icon="dumbbell" disabled />
    </Sample>
  </>
)
