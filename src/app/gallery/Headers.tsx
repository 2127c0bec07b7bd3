/*
 * Lays out the app's headers with sample texts, from the plain one to the legacy pair. It keeps no
 * state, and its handlers do nothing, so pressing a button here shows only the button's own
 * feedback. Samples that need a bounded area get a fixed height around them.
 */
import { View } from 'react-native'
import { BodyText1 } from '#/theme/Text'
import { BackButton } from '#/ui/buttons/BackButton'
import { Button } from '#/ui/buttons/Button'
import { EditButton } from '#/ui/buttons/EditButton'
import { AndroidStatusBarOffset } from '#/ui/headers/AndroidStatusBarOffset'
import { GradientTitleHeader } from '#/ui/headers/GradientTitleHeader'
import { Header } from '#/ui/headers/Header'
import { ModalScreenHeader } from '#/ui/headers/ModalScreenHeader'
import { OldHeader } from '#/ui/headers/OldHeader'
import { OldModalHeader } from '#/ui/headers/OldModalHeader'
import { Step } from '#/ui/headers/Step'
import { Typography } from '#/ui/text/Typography'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { Sample } from './Sample'

const noop = () => {}
/**
 * One element serves two headers. React elements are immutable descriptions, so each place where
 * it is used still mounts a button of its own.
 */
const back = <BackButton onPress={noop} />
/**
 * Used three times, on both sides of OldHeader and at the right of OldModalHeader. It is plain
 * text without a press handler.
 */
const save = <Typography color="skyBlue">Save</Typography>

/**
 * The blurred header comes after the text in its sample, so that it is drawn later where the two
 * overlap; the height of 110 with hidden overflow clips what sticks out. Step gets a parent 300
 * high, which gives its content and footer a definite space to share.
 */
export const Headers = () => (
  <>
    <Sample of="Header, centred and left">
      <Header title="Squat" leftComponent={back} rightComponent={<EditButton onPress={noop} />} />
      <Header title="Squat" titleAlign="left" bottomComponent={<BodyText1>Below the title</BodyText1>} />
    </Sample>
    <Sample of="Header, blurred" style={{ height: 110, overflow: 'hidden' }}>
      <BodyText1>
        The page scrolls beneath the header. Its text shows through, but can't be read there.
      </BodyText1>
      <Header isBlurred title="Week 3" leftComponent={back} />
    </Sample>
    <Sample of="ModalScreenHeader">
      <AndroidStatusBarOffset />
      <ModalScreenHeader
        title="Readiness"
        subtitle="How ready you felt for each session"
        showDoneButton
        onDonePress={noop}
        onClose={noop}
        centeredIcon={<SvgIcon type="battery-2" />}
        backgroundColor="surfaceContainerHigh"
      />
    </Sample>
    <Sample of="ModalScreenHeader, in a single row, disabled">
      <ModalScreenHeader singleRow title="Readiness" showDoneButton isDoneButtonDisabled onClose={noop} />
    </Sample>
    <Sample of="Step">
      <View style={{ height: 300 }}>
        <Step
          title="Your week"
          subtitle="Rate how it went"
          footer={
            <Button variant="primary" size="large" onPress={noop}>
              Next
            </Button>
          }
        >
          <BodyText1>The content of the step</BodyText1>
        </Step>
      </View>
    </Sample>
    <Sample of="GradientTitleHeader">
      <GradientTitleHeader title="Profile" subheading="Edit your profile below" />
    </Sample>
    <Sample of="OldHeader, OldModalHeader" style={{ backgroundColor: '#060c21' }}>
      <OldHeader title="Foods" leftComponent={save} rightComponent={save} />
      <OldModalHeader title="Add a food" rightComponent={save} />
    </Sample>
  </>
)
