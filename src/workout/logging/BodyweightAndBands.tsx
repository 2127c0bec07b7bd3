/*
 * Shows two on/off chips whose values belong to the caller. A press reports the opposite of the
 * value passed in, so a chip turns only when the caller renders it with the new one. The two don't
 * exclude each other here: both can be on.
 */
import { Chip } from '#/ui/chips/Chip'

interface BodyweightAndBandsProps {
  usingBodyweight: boolean
  setUsingBodyweight: (isUsed: boolean) => void
  usesBands: boolean
  setUsesBands: (isUsed: boolean) => void
}

/** What a lift can be loaded with besides a weight. */
export const BodyweightAndBands = ({
  usingBodyweight,
  setUsingBodyweight,
  usesBands,
  setUsesBands,
}: BodyweightAndBandsProps) => (
  <>
    <ToggleChip isOn={usingBodyweight} onToggle={setUsingBodyweight}>
      Bodyweight
    </ToggleChip>
    <ToggleChip isOn={usesBands} onToggle={setUsesBands}>
      Bands
    </ToggleChip>
  </>
)

interface ToggleChipProps {
  isOn: boolean
  onToggle: (isOn: boolean) => void
  children: string
}

const ToggleChip = ({ isOn, onToggle, children }: ToggleChipProps) => (
  <Chip
    variant="outlined"
    state={isOn ? 'selected' : 'unselected'}
    role="switch"
    aria-checked={isOn}
    leftIcon={isOn ? 'check' : undefined}
    onPress={() => onToggle(!isOn)}
  >
    {children}
  </Chip>
)
