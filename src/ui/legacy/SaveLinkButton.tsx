/*
 * Offers a text button for saving that blocks the whole app while loading is true.
 */
import { MaterialLoadingOverlay } from '../layout/MaterialLoadingOverlay'
import { LinkButton } from './LinkButton'

/**
 * The label turns transparent instead of being removed, so it keeps its place and the layout
 * doesn't jump.
 */
export const SaveLinkButton = ({ loading = false, onPress }: { loading?: boolean; onPress: () => void }) => (
  <>
    <LinkButton color={loading ? 'transparent' : 'skyBlue'} disabled={loading} onPress={onPress}>
      Save
    </LinkButton>
    {loading && <MaterialLoadingOverlay size="small" />}
  </>
)
