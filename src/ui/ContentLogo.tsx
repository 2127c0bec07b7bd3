/*
 * Fixes the logo's height at 25, which makes it 175 wide.
 */
import { Logo } from './Logo'

export const ContentLogo = () => <Logo height={25} />
