/*
 * Shows one of two lifters' testimonials, chosen by the sex that the visitor gave. Both records
 * have the same shape, so the page is laid out once and only its data differ.
 */
import { useTypedSelector } from '#/state/store'
import { BodyText1 } from '#/theme/Text'
import { Row } from '#/ui/layout/Row'
import { pictures } from '#/ui/pictures'
import { Checkpoint } from './Checkpoint'
import { CheckpointCardImage, CheckpointInfoCard } from './CheckpointCard'

/**
 * The keys of gains are the tiles' labels, and their order here is the order on the page.
 */
const woman = {
  name: 'Maya',
  picture: pictures.testimonialWoman,
  since: 'December 2022',
  gains: { SQUAT: '+22.5', BENCH: '+12.5', DEADLIFT: '+22.5' },
  quote:
    '“I’ve been using Tovrin since December 2022, overall it’s been a fantastic experience. So far I’ve added 37.5 kg to my total and I’m competing again this weekend (expecting to add another 30 kg to my total). I love that the team is always working on improvements and features and communicating with us through the Discord server.”',
}

/**
 * Typed after the other record, so a field or a lift that one has and the other lacks does not
 * compile.
 */
const man: typeof woman = {
  name: 'Jonas',
  picture: pictures.testimonialMan,
  since: 'May 2023',
  gains: { SQUAT: '+30', BENCH: '+20', DEADLIFT: '+20' },
  quote:
    '“Tovrin helped me PR +30 kg on squat and +20 kg on bench. I recently switched from bodybuilding to powerlifting and having training that built up my weaknesses and adjusted depending on how I performed was really good.”',
}

export function TestimonialScreen() {
  // Only index 1 gets the woman's story; any other value, also the null of an unanswered question,
  // gets the man's.
  const isWoman = useTypedSelector(({ signUp }) => signUp.userBioData.genderIndex === 1)
  const { name, picture, since, gains, quote } = isWoman ? woman : man
  return (
    <Checkpoint
      picture={<CheckpointCardImage ratio={352 / 217} resizeMode="contain" source={picture} />}
      heading={name}
      subheading={`Tovrin user since ${since}`}
    >
      <Row gap="s" style={{ flexWrap: 'wrap' }}>
        {Object.entries(gains).map(([label, value]) => (
          <CheckpointInfoCard key={label} label={label} value={value} unit="kg" />
        ))}
      </Row>
      <BodyText1>{quote}</BodyText1>
    </Checkpoint>
  )
}
