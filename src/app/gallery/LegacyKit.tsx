/*
 * Shows the icons, buttons, text inputs and form parts of the old questionnaires. The samples sit
 * inside a provider that hands them the dark Paper theme, whatever scheme the gallery has, and
 * share one background style. Icons and button sizes come from the lists of the components
 * themselves, so a new entry turns up here without a change.
 */
import { useState } from 'react'
import { ThemeProvider } from 'react-native-paper'
import { darkTheme } from '#/theme/appTheme'
import { appTheme } from '#/theme/formTheme'
import { spacing } from '#/theme/spacing'
import { Button } from '#/ui/legacy/Button'
import { FormControl, PrefixInput, renderRadio, SuffixInput } from '#/ui/legacy/form/fields'
import { FormInput, FormText, OutlineButton } from '#/ui/legacy/form/kit'
import { RadioDescription } from '#/ui/legacy/form/RadioDescription'
import { CTAButton, SubmitSection } from '#/ui/legacy/form/SubmitSection'
import { Icon, legacyIcons } from '#/ui/legacy/Icon'
import { SizeTypes } from '#/ui/legacy/StyledButton'
import { TextInput } from '#/ui/legacy/TextInput'
import { Sample } from './Sample'

const noop = () => {}

/**
 * Shared by the four samples. The colour is read from the form theme once, when the module loads,
 * so it doesn't change with the scheme of the app. The gap matters for the samples that aren't in
 * a row, as they get no spacing between children otherwise.
 */
const ground = { backgroundColor: appTheme['background-basic-color-1'], padding: spacing.s, gap: spacing.s }

/** What the legacy questionnaires are made of, on their own ground. */
export const LegacyKit = () => (
  <ThemeProvider theme={darkTheme}>
    <Sample of="Icon" inRow style={ground}>
      {legacyIcons.map(name => (
        <Icon key={name} name={name} />
      ))}
    </Sample>
    <Sample of="Button" style={ground}>
      {Object.values(SizeTypes).map(size => (
        <Button key={size} size={size} color="buttonUnselected" onPress={noop}>
          {size}
        </Button>
      ))}
      <Button color="buttonSelected" icon="dumbbells" onPress={noop}>
        Selected
      </Button>
      <Button color="buttonUnselected" alignLeft iconRight="calendar" onPress={noop}>
        At the left
      </Button>
      <Button color="buttonUnselected" isRecommended onPress={noop}>
        Best
      </Button>
      <Button size="Cta" color="skyBlue" variant="outlined" textColor="skyBlue" disabled>
        Outlined
      </Button>
    </Sample>
    <Sample of="TextInput" style={ground}>
      <TextInput placeholder="Empty" />
      <TextInput defaultValue="Wrong" error="Must be a valid number" hasError />
      <TextInput defaultValue="Off" editable={false} />
    </Sample>
    <Sample of="Form" style={ground}>
      <Form />
    </Sample>
  </ThemeProvider>
)

/**
 * A function declaration is hoisted, which lets LegacyKit use it above. It is a component of its
 * own because it holds state, while LegacyKit has none.
 */
function Form() {
  // Starts chosen and flips with each change, so the same option can also be switched off again,
  // unlike a usual radio button.
  const [isChosen, setChosen] = useState(true)
  // renderRadio is called as a plain function and its result placed among the children, so it is
  // not a component with a lifecycle of its own. PrefixInput takes its text through a prop named
  // suffix, just as SuffixInput does. The two SubmitSections differ in showBack and in the touched
  // fields they are given.
  return (
    <>
      <FormControl label="FormControl">
        <FormInput placeholder="FormInput" />
      </FormControl>
      <FormInput defaultValue="Wrong" caption="Required" />
      <SuffixInput defaultValue="80" suffix="kg" />
      <PrefixInput defaultValue="80" suffix="about" />
      {renderRadio('A choice', 0)}
      <RadioDescription
        title="RadioDescription"
        points={['A reason', 'Another one that is long enough to need a second line on a phone']}
        checked={isChosen}
        onChange={() => setChosen(!isChosen)}
      />
      <FormText appearance="hint">FormText</FormText>
      <OutlineButton onPress={noop}>OutlineButton</OutlineButton>
      <CTAButton onPress={noop} />
      <CTAButton loading />
      <SubmitSection touched={{ weight: true }} handleSubmit={noop} />
      <SubmitSection showBack={false} handleSubmit={noop} />
    </>
  )
}
