/*
 * Gathers the buttons with one fixed purpose, such as going back, closing or deleting, along with
 * links, badges and an avatar. Most of them get a handler that does nothing, as only their look
 * matters here. The expand button and the two password toggles hold real state, because their look
 * depends on it. The last sample has to stay at the end of the page, since it is there to show a
 * tooltip that opens with little room below.
 */
import { useState } from 'react'
import { BodyText1, BodyText3 } from '#/theme/Text'
import { Avatar } from '#/ui/badges/Avatar'
import { CircularBadge } from '#/ui/badges/CircularBadge'
import { BackButton } from '#/ui/buttons/BackButton'
import { BackButtonWithText } from '#/ui/buttons/BackButtonWithText'
import { CheckMarkButton } from '#/ui/buttons/CheckMarkButton'
import { CloseButton } from '#/ui/buttons/CloseButton'
import { DeleteButton } from '#/ui/buttons/DeleteButton'
import { EditButton } from '#/ui/buttons/EditButton'
import { ExpandButton } from '#/ui/buttons/ExpandButton'
import { ForwardButtonWithText } from '#/ui/buttons/ForwardButtonWithText'
import { GenericButton } from '#/ui/buttons/GenericButton'
import { GetStartedButton } from '#/ui/buttons/GetStartedButton'
import { GradientOutlineButton } from '#/ui/buttons/GradientOutlineButton'
import { InfoButton } from '#/ui/buttons/InfoButton'
import { Link } from '#/ui/buttons/Link'
import { MaterialCardButton } from '#/ui/buttons/MaterialCardButton'
import { MaterialSecureTextEntryToggle } from '#/ui/buttons/MaterialSecureTextEntryToggle'
import { MoreButton } from '#/ui/buttons/MoreButton'
import { MorphingButtonList } from '#/ui/buttons/MorphingButtonList'
import { NextArrowButton } from '#/ui/buttons/NextArrowButton'
import { PrimaryNextButton } from '#/ui/buttons/PrimaryNextButton'
import { SecureTextEntryToggle } from '#/ui/buttons/SecureTextEntryToggle'
import { Row } from '#/ui/layout/Row'
import { Sample } from './Sample'

/**
 * Kept in the source as base64 text, so that the avatar has a picture to draw without a download.
 */
const PIXEL =
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mP8z8Dwn4EIAAAjAgH+DBWpEQAAAABJRU5ErkJggg=='

/**
 * Shared by both information buttons, so that the one in the middle of the page and the one at its
 * bottom differ only in where they stand. The body is long enough to need some room.
 */
const tooltip = {
  title: 'Reps in reserve',
  body: 'How many more repetitions you could have done at the end of the set.',
}

/**
 * The last entry has no component on purpose of comparison: it shows the list with an item that
 * brings no panel along. "as const" keeps the icon names literal types, which plain strings would
 * lose, and makes the list read-only.
 */
const panels = [
  { label: 'Protocols', icon: 'layers', component: <BodyText3>The protocols</BodyText3> },
  { label: 'Warm-ups', icon: 'fire', component: <BodyText3>The warm-ups</BodyText3> },
  { label: 'Movement', icon: 'swap' },
] as const

export function Controls() {
  // Belongs to the expand button alone; nothing on the page opens or folds with it.
  const [isExpanded, setExpanded] = useState(true)
  // True means that the password is hidden. Both toggles read and flip this one flag, so pressing
  // either turns the two together and their icons can be compared in the same state.
  const [isHidden, setHidden] = useState(true)
  // Takes no argument, so whatever a press handler is called with has no effect on the new value.
  const toggleHidden = () => setHidden(!isHidden)
  // For the buttons whose look does not depend on having been pressed.
  const noop = () => {}
  return (
    <>
      <Sample of="Back, close, confirm, expand, more" inRow>
        <BackButton onPress={noop} />
        <CloseButton onPress={noop} />
        <CloseButton variant="text" onPress={noop} />
        <CheckMarkButton onPress={noop} />
        <ExpandButton isExpanded={isExpanded} onToggle={() => setExpanded(!isExpanded)} />
        <MoreButton onPress={noop} />
      </Sample>
      <Sample of="Back and forward with text" inRow>
        <BackButtonWithText onPress={noop} />
        <ForwardButtonWithText onPress={noop}>Next</ForwardButtonWithText>
      </Sample>
      <Sample of="Delete, edit, next arrow, password toggles" inRow>
        <DeleteButton onPress={noop} />
        <EditButton onPress={noop} />
        <NextArrowButton onPress={noop} />
        <SecureTextEntryToggle isSecureTextEntry={isHidden} onPress={toggleHidden} />
        <MaterialSecureTextEntryToggle isSecureTextEntry={isHidden} onPress={toggleHidden} />
      </Sample>
      <Sample of="PrimaryNextButton">
        <PrimaryNextButton onPress={noop} />
      </Sample>
      <Sample of="Link, InfoButton" inRow>
        <Link onPress={noop}>Forgot password?</Link>
        <BodyText1>Effort</BodyText1>
        <InfoButton tooltip={tooltip} />
      </Sample>
      <Sample of="MorphingButtonList">
        <MorphingButtonList data={panels} />
      </Sample>
      <Sample of="GradientOutlineButton, MaterialCardButton, GetStartedButton" inRow>
        <GradientOutlineButton outline="PinkToBlue1" outlineWidth={2} onPress={noop}>
          <BodyText3>Upgrade</BodyText3>
        </GradientOutlineButton>
        <MaterialCardButton icon="barcode" label="Scan" onPress={noop} />
        <GetStartedButton onPress={noop} />
      </Sample>
      <Sample of="GenericButton, CircularBadge, Avatar">
        <GenericButton leftComponent={<BodyText3>Left</BodyText3>} onPress={noop}>
          <BodyText3>Middle</BodyText3>
        </GenericButton>
        <Row>
          <CircularBadge icon="trophy" label="Best lift" size={48} semanticColor="surfaceContainerHighest" />
          <CircularBadge icon="fire" label="Streak" size={48} semanticColor="surfaceContainerHighest" />
          <Avatar base64={PIXEL} />
        </Row>
      </Sample>
      <Sample of="InfoButton near the bottom of the screen">
        <InfoButton tooltip={tooltip} accessibilityLabel="Last information" />
      </Sample>
    </>
  )
}
