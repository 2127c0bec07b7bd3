/*
 * Shows the checkpoint on the health benefits of training, with the study that its figures come
 * from in small print below. The body text is a string expression because JSX would fold its blank
 * line into a space, while the citation is plain JSX text, whose line breaks may fold.
 */
import { BodyText1, LabelSmallText } from '#/theme/Text'
import { pictures } from '#/ui/pictures'
import { Checkpoint } from './Checkpoint'
import { CheckpointCardImage } from './CheckpointCard'

export const HealthBenefitsScreen = () => (
  <Checkpoint
    picture={<CheckpointCardImage ratio={351 / 217} resizeMode="contain" source={pictures.healthBenefits} />}
    heading="Wide-ranging Benefits"
    subheading="Training more than your muscles"
  >
    <BodyText1>
      {`At Tovrin, we’re not only giving you tools to get stronger, but to change your life. \n\n` +
        `Did you know? A recent meta-analysis showed that including any amount of resistance training reduces risk of all-cause mortality by 15%, cardiovascular disease by 19%, and cancer mortality by 14%.`}
    </BodyText1>
    <LabelSmallText semanticColor="onSurfaceVariant">
      Shailendra P, Baldock KL, Li LSK, Bennie JA, Boyle T. Resistance Training and Mortality Risk: A
      Systematic Review and Meta-Analysis. Am J Prev Med. 2022;63(2):277-285.
    </LabelSmallText>
  </Checkpoint>
)
