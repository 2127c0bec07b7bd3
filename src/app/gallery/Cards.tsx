/*
 * Sets the kinds of cards under each other, each with a little content of the sort the app would
 * put in it. Where a card has options, it appears more than once, with the differing props side by
 * side for comparison. There is no state: the cards are drawn from fixed props, and what can be
 * pressed does nothing.
 */
import { BodyText3, LabelLargeText } from '#/theme/Text'
import { Card } from '#/ui/cards/Card'
import { ExplainerText } from '#/ui/cards/ExplainerText'
import { GradientOutlineCard } from '#/ui/cards/GradientOutlineCard'
import { InfoCard } from '#/ui/cards/InfoCard'
import { LinearGradientCapsule } from '#/ui/cards/LinearGradientCapsule'
import { LinearGradientCard } from '#/ui/cards/LinearGradientCard'
import { MaterialCard } from '#/ui/cards/MaterialCard'
import { MaterialInfoCard } from '#/ui/cards/MaterialInfoCard'
import { PreferenceCard } from '#/ui/cards/PreferenceCard'
import { LinearGradient } from '#/ui/layout/LinearGradient'
import { Row } from '#/ui/layout/Row'
import { Sample } from './Sample'

/**
 * Gives cards a handler, so they are drawn as ones that can be pressed, while the gallery stays as
 * it is.
 */
const noop = () => {}

/**
 * The blurred preference card lies on a gradient because a blur over a plain ground would hardly
 * show. The one that can't be edited gets no press handler. Texts on gradients are set to white by
 * hand, as the gradients are chosen by name here and do not follow from a text colour. "A ring of
 * 2 points" repeats outlineWidth in words, so the two have to change together. MaterialInfoCard
 * has fullHeight switched off, as it shares the page with other samples.
 */
export const Cards = () => (
  <>
    <Sample of="MaterialCard, plain and in another colour" style={{ gap: 8 }}>
      <MaterialCard>
        <BodyText3>Squat, 3 sets of 5</BodyText3>
      </MaterialCard>
      <MaterialCard backgroundColor="primaryContainer" padding="s" paddingTop="l" borderRadius={12} noShadow>
        <BodyText3>More room above</BodyText3>
      </MaterialCard>
    </Sample>
    <Sample of="Card">
      <Card>
        <BodyText3>First</BodyText3>
        <BodyText3>Second</BodyText3>
      </Card>
    </Sample>
    <Sample of="MaterialInfoCard">
      <MaterialInfoCard
        fullHeight={false}
        title="No sessions yet"
        icon="dumbbell"
        textAlign="center"
        buttonText="Start training"
        onButtonPress={noop}
      >
        What you lift appears here after your first session.
      </MaterialInfoCard>
    </Sample>
    <Sample of="InfoCard">
      <Row>
        <InfoCard icon="flag-goal" title="Weeks to goal" value="12" suffix="weeks" />
        <InfoCard icon="fire" title="Daily calories" value="2,450" suffix="kcal" />
      </Row>
    </Sample>
    <Sample of="PreferenceCard, plain, blurred, not editable" style={{ gap: 8 }}>
      <PreferenceCard title="Squat" onTitlePress={noop}>
        <BodyText3>2 times a week</BodyText3>
      </PreferenceCard>
      <LinearGradient gradient="PinkToBlue1" style={{ padding: 16, gap: 8 }}>
        <PreferenceCard title="Bench" onTitlePress={noop} isBlurred tint="light">
          <BodyText3>3 times a week</BodyText3>
        </PreferenceCard>
        <PreferenceCard title="Deadlift" isEditable={false}>
          <BodyText3>Once a week</BodyText3>
        </PreferenceCard>
      </LinearGradient>
    </Sample>
    <Sample of="GradientOutlineCard" style={{ gap: 8 }}>
      <GradientOutlineCard>
        <LabelLargeText style={{ color: 'white' }}>Default outline and fill</LabelLargeText>
      </GradientOutlineCard>
      <GradientOutlineCard outline="PinkToBlue1" outlineWidth={2}>
        <LabelLargeText style={{ color: 'white' }}>A ring of 2 points</LabelLargeText>
      </GradientOutlineCard>
    </Sample>
    <Sample of="LinearGradientCard, LinearGradientCapsule" style={{ gap: 8 }}>
      <LinearGradientCard gradient="PurpleToPink1" paddingHorizontal="m">
        <LabelLargeText style={{ color: 'white' }}>Today</LabelLargeText>
      </LinearGradientCard>
      <LinearGradientCapsule gradient="PurpleToPink1">
        <LabelLargeText style={{ color: 'white' }}>Maintain</LabelLargeText>
      </LinearGradientCapsule>
    </Sample>
    <ExplainerText>ExplainerText says why a question is asked.</ExplainerText>
  </>
)
