/*
 * Congratulates the lifter, tells how training may be adjusted, and hands over to the next step
 * through onNext. The row with the Discord button appears only if COMMUNITY_LINK is set.
 */
import { Linking } from 'react-native'
import { logError } from '#/state/errors'
import { COMMUNITY_LINK } from '#/state/settings'
import { BodyText1 } from '#/theme/Text'
import { IconButton } from '#/ui/buttons/IconButton'
import { Step } from '#/ui/headers/Step'
import { Row } from '#/ui/layout/Row'
import { NextButton } from '../steps/NextButton'

/**
 * Each text is also its React key, so no two may be the same.
 */
const paragraphs = [
  'Congratulations on finishing your meet! Here, we’ll review the competition/training test and decide how to adjust training in response to how it went.',
  'If things went well, great! You won’t see dramatic changes to your training.',
  'If things didn’t go according to plan, we’ll find ways to adjust in order to keep you progressing, leaning on our knowledge of what you’ve done so far and what can be experimented with.',
  'If you want to chat with other lifters for support or share your progress, join the discussion on Discord or Reddit!',
]

/**
 * Opening a link is asynchronous and can be rejected. The rejection goes to logError, so it
 * neither disturbs the card nor ends as an unhandled one.
 */
export const YouDidItCard = ({ onNext }: { onNext: () => void }) => (
  <Step title="You Did It" footer={<NextButton onPress={onNext} />}>
    {paragraphs.map(text => (
      <BodyText1 key={text}>{text}</BodyText1>
    ))}
    {COMMUNITY_LINK && (
      <Row>
        <IconButton
          variant="secondary"
          size="medium"
          icon="discord"
          iconVariant="filled"
          onPress={() => void Linking.openURL(COMMUNITY_LINK!).catch(logError)}
        />
        <BodyText1>Discord</BodyText1>
      </Row>
    )}
  </Step>
)
