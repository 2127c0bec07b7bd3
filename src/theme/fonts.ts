/*
 * Names the font families by typeface and weight, so that styles needn't spell out registered
 * names. Each name passes through `fontFamily`, which in a browser puts quotes around those with a
 * full stop and elsewhere leaves them as they are. The names must match the keys in `faces` or
 * `chartFaces` letter for letter; the compiler doesn't check this.
 */
import { fontFamily } from './fontFamily'

// Each of these families is registered by useCustomFonts: a name without a face would be drawn in a browser's serif.

export const Biennale = { Regular400: fontFamily('Biennale-Regular') }

/**
 * The heaviest name has no file extension, unlike the other four. That is how its face is
 * registered, so don't even it out.
 */
export const PPNeueMachina = {
  Regular400: fontFamily('PPNeueMachina-InktrapRegular.ttf'),
  Medium500: fontFamily('PPNeueMachina-InktrapMedium.ttf'),
  Semibold600: fontFamily('PPNeueMachina-InktrapSemibold.ttf'),
  Bold700: fontFamily('PPNeueMachina-InktrapBold.ttf'),
  Heavy800: fontFamily('PPNeueMachina-InktrapUltrabold'),
}

export const RobotoMono = { Regular400: fontFamily('RobotoMono-Regular.ttf') }

export const Supr = {
  Bold700: fontFamily('supr-bold.otf'),
  Bold700Italic: fontFamily('supr-bold-italic.otf'),
}

/**
 * From here on the families belong to `chartFaces`, so a text that uses one early may be drawn
 * before its face is ready.
 */
export const Saira = {
  Regular400: fontFamily('Saira-Regular.ttf'),
  Medium500: fontFamily('Saira-Medium.ttf'),
  Bold700: fontFamily('Saira-Bold.ttf'),
}

export const SFCompactDisplay = {
  Medium500: fontFamily('SF-Compact-Display-Medium.otf'),
  Semibold600: fontFamily('SF-Compact-Display-Semibold.otf'),
}

export const SFCompactRounded = {
  Light300: fontFamily('SF-Compact-Rounded-Light.otf'),
  Regular400: fontFamily('SF-Compact-Rounded-Regular.otf'),
  Medium500: fontFamily('SF-Compact-Rounded-Medium.otf'),
  Semibold600: fontFamily('SF-Compact-Rounded-Semibold.otf'),
}

export const SFCompactText = {
  Regular400: fontFamily('SF-Compact-Text-Regular.otf'),
  Medium500: fontFamily('SF-Compact-Text-Medium.otf'),
  Semibold600: fontFamily('SF-Compact-Text-Semibold.otf'),
}

/**
 * `Regular400` is drawn with the same Roboto Mono face as `RobotoMono.Regular400`, but under a
 * family that is registered separately.
 */
export const SFMono = {
  Regular400: fontFamily('SF-Mono-Regular.otf'),
  Medium500: fontFamily('SF-Mono-Medium.otf'),
  Semibold600: fontFamily('SF-Mono-Semibold.otf'),
}

/**
 * Bold borrows the compact family's name, since no bold is registered under this one. Both
 * families stand for Nunito, so the weights still match.
 */
export const SFProRounded = {
  Medium500: fontFamily('SF-Pro-Rounded-Medium.otf'),
  Semibold600: fontFamily('SF-Pro-Rounded-Semibold.otf'),
  Bold700: fontFamily('SF-Compact-Rounded-Bold.otf'),
}

/**
 * Its regular and semibold resolve to the same Inter faces as those of `SFProText`; only the
 * registered names differ.
 */
export const SFProDisplay = {
  Regular400: fontFamily('SF-Pro-Display-Regular.otf'),
  Medium500: fontFamily('SF-Pro-Display-Medium.otf'),
  Semibold600: fontFamily('SF-Pro-Display-Semibold.otf'),
  Bold700: fontFamily('SF-Pro-Display-Bold.otf'),
}

export const SFProText = {
  Regular400: fontFamily('SF-Pro-Text-Regular.otf'),
  Semibold600: fontFamily('SF-Pro-Text-Semibold.otf'),
}
