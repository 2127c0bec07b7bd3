/*
 * Builds one flat table from long token names to colour texts. The colours are kept as
 * space-separated lists, and each is paired by position with a list of steps, so both must stay
 * equally long and in the same order. Hue ramps exist once per mode, while the families, the
 * neutrals and the translucent blacks and whites serve both. The final cast claims that each
 * `TokenKey` is present; the compiler does not check that against the lists.
 */
import { rgba } from './color'

/**
 * The capitalised spelling goes into the token names as it is, and it also keys both tables of
 * ramps, so a new hue does not compile until it has a light and a dark ramp.
 */
export const HUES = [
  'Red',
  'Orange',
  'Yellow',
  'Green',
  'Mint',
  'Teal',
  'Cyan',
  'Blue',
  'Indigo',
  'Purple',
  'Pink',
  'Brown',
  'Grey',
] as const
export type Hue = (typeof HUES)[number]

/**
 * A colour's place in its ramp picks the step: the ninth light Red, #c14032, is step 600. A new
 * step needs a colour at the same place in all 26 ramps, 13 hues in two modes.
 */
export const HUE_STEPS = [0, 50, 100, 150, 200, 300, 400, 500, 600, 700, 800, 850, 900, 950, 1000] as const
export type HueStep = (typeof HUE_STEPS)[number]

/**
 * Has one step more than the hues, 10 in second place, so the two lists are not interchangeable.
 * With `HUE_STEPS` the red family's #fff7f7 would land on 50 instead of 10.
 */
const FAMILY_STEPS = [0, 10, 50, 100, 150, 200, 300, 400, 500, 600, 700, 800, 850, 900, 950, 1000] as const
type FamilyStep = (typeof FAMILY_STEPS)[number]

/**
 * Opacities in percent, kept as texts because the leading zero belongs to the token name:
 * `Black05`, not `Black5`.
 */
const TRANSLUCENT_STEPS = [
  '01',
  '05',
  '10',
  '20',
  '30',
  '40',
  '50',
  '60',
  '70',
  '80',
  '90',
  '95',
  '100',
] as const
type TranslucentStep = (typeof TRANSLUCENT_STEPS)[number]

type Digit = 0 | 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9
/**
 * 0 to 99 without leading zeros, and 100: 101 names, to match the 101 neutrals and the 101 numbers
 * that the palette pairs them with.
 */
type NeutralStep = Digit | `${Exclude<Digit, 0>}${Digit}` | 100

/**
 * Capitalised because the word is inserted unchanged into the names of the hue tokens.
 */
export type Mode = 'Light' | 'Dark'

/**
 * The mode appears three times and the hue twice, as in
 * `utility_LightMode_RedLightMode_RedLightMode500`.
 */
type HueTokenKey<M extends Mode, H extends Hue> = `utility_${M}Mode_${H}${M}Mode_${H}${M}Mode${HueStep}`

/**
 * The mapped types go through one mode and one hue at a time, so the repeated words in a name must
 * agree. A plain template over the unions would also admit names that mix Light with Dark or Red
 * with Blue.
 */
export type TokenKey =
  | `blueDesaturated_DesatBlue${FamilyStep}`
  | `blueHighContrast_BlueHighContrast${FamilyStep}`
  | `red_Red${FamilyStep | '400_65' | '950_50'}`
  | `neutral_Neutral${NeutralStep}`
  | `utility_Blacks_Black${TranslucentStep}`
  | `utility_Whites_White${TranslucentStep}`
  | { [M in Mode]: { [H in Hue]: HueTokenKey<M, H> }[Hue] }[Mode]

// One colour per step of FAMILY_STEPS.
const families = {
  blueDesaturated:
    '#ffffff #fbfcfe #f9fcfe #e9f4fd #e0effc #d5eafb #c0dff9 #a3d0f7 #8cc4f5 #6e9dc4 #517593 #354e63 #263a4a #192732 #0d1419 #000101',
  blueHighContrast:
    '#ffffff #f1f7fc #eaf4fc #d5e9fa #c0def7 #abd3f5 #81bdef #57a7ea #2d91e5 #2474b7 #1b5789 #123a5c #0e2c45 #091d2e #050f17 #000000',
  red: '#ffffff #fff7f7 #ffebea #ffd8d6 #ffc4c1 #ffb1ac #ff8983 #ff6259 #ff3b30 #cd2f26 #9c231d #6a1813 #51120e #390c0a #200605 #070000',
}

// One colour per step of HUE_STEPS.
const hueRamps: Record<Mode, Record<Hue, string>> = {
  Light: {
    Red: '#ffffff #fdedec #fbdcd8 #f9cac5 #f7b9b2 #f3958b #ef7265 #eb4f3e #c14032 #973126 #6c231b #571b15 #42140f #2d0c09 #180503',
    Orange:
      '#ffffff #fef5eb #fcebd7 #fbe1c3 #f9d7af #f7c288 #f4ae60 #f19a38 #c47d2d #976022 #694317 #533512 #3c260c #261807 #0f0901',
    Yellow:
      '#ffffff #fefaed #fdf5da #fdf0c8 #fcebb5 #fae191 #f9d76c #f7cd47 #ceaa39 #a5882b #7b651e #675417 #524310 #3e3109 #292002',
    Green:
      '#ffffff #effaee #e0f4dd #d0efcc #c1eabb #a1df9a #82d578 #63ca56 #4fa245 #3b7934 #285122 #1e3d1a #142811 #0a1409 #000000',
    Mint: '#ffffff #eef9f8 #def3f2 #cdedeb #bde7e5 #9bdcd7 #7ad0ca #59c4bd #479d97 #357671 #244e4c #1b3b39 #122726 #091413 #000000',
    Teal: '#ffffff #f1f7f9 #e2eef3 #d4e6ed #c5dde7 #a9cdda #8cbcce #6fabc2 #598a9c #446977 #2e4751 #23373e #19262c #0e1619 #030506',
    Cyan: '#ffffff #f1f8fd #e2f2fb #d4ebf9 #c6e4f7 #a9d7f2 #8dc9ee #70bcea #5b9cc4 #467d9e #305d78 #264d65 #1b3e52 #112e3f #061e2c',
    Blue: '#ffffff #ebf1fe #d6e4fd #c2d6fc #aec9fb #85aefa #5d93f8 #3478f6 #2a60c5 #1f4894 #153164 #10254b #0a1933 #050d1a #000102',
    Indigo:
      '#ffffff #eeeefa #deddf5 #cdccf1 #bcbbec #9b9ae2 #7978d9 #5856cf #4645a6 #35347c #232253 #1a1a3e #121129 #090915 #000000',
    Purple:
      '#ffffff #f6eefb #edddf7 #e3cdf3 #dabcef #c89ae7 #b579df #a357d7 #8346ad #633583 #432359 #331b44 #23122f #130a1a #030105',
    Pink: '#ffffff #fdedef #f9c9d0 #f9c9d0 #f7b7c1 #f393a1 #ef6f82 #eb4b63 #c03c50 #962e3d #6b1f2b #561821 #411118 #2b090e #160205',
    Brown:
      '#ffffff #f5f3ef #ebe7e0 #e2dad0 #d8cec1 #c4b6a1 #b19d82 #9d8563 #7e6a4f #5e503b #3f3528 #2f281e #1f1b14 #100d0a #000000',
    Grey: '#ffffff #f4f4f4 #e8e8e9 #dddddf #d2d2d4 #bbbbbe #a5a5a9 #8e8e93 #757579 #5c5c5f #434345 #373738 #2a2a2b #1e1e1e #111111',
  },
  Dark: {
    Red: '#ffffff #fdeeec #fbddda #f9ccc7 #f7bbb5 #f3988f #ef766a #eb5445 #bd4337 #90332a #62221c #4b1a15 #35120f #1e0908 #070101',
    Orange:
      '#ffffff #fef6eb #fdecd8 #fbe3c4 #fadab1 #f8c78a #f5b563 #f3a23c #c48230 #956324 #654318 #4e3312 #36240c #1f1406 #070400',
    Yellow:
      '#ffffff #fefbed #fef7db #fdf3c9 #fdefb7 #fce892 #fbe06e #fad84a #cdb13b #a18a2d #74641e #5e5017 #483d10 #312908 #1b1601',
    Green:
      '#ffffff #f0fbef #e1f6df #d3f2cf #c4eebf #a6e5a0 #89dd80 #6bd460 #56ac4d #41833b #2d5b28 #22471f #183216 #0d1e0c #030a03',
    Mint: '#ffffff #f3fafa #e6f6f5 #daf1f0 #cdedeb #b5e4e2 #9cdbd8 #83d2ce #6bafab #538b88 #3c6866 #305654 #244443 #183331 #0c2120',
    Teal: '#ffffff #f2f9fb #e6f3f7 #d9edf4 #cde7f0 #b3dae8 #9acee1 #81c2d9 #6aa2b5 #528192 #3b616e #2f515c #23404b #183039 #0c2027',
    Cyan: '#ffffff #f1f9fd #e4f4fc #d6eefa #c9e8f9 #aeddf6 #93d1f3 #78c6f0 #61a6cc #4a87a7 #346783 #285771 #1d485e #11384c #06283a',
    Blue: '#ffffff #ebf2fe #d8e6fd #c4d9fd #b1cdfc #8ab4fa #639bf9 #3c82f7 #3069c8 #245099 #183669 #122a52 #0c1d3a #061123 #00040b',
    Indigo:
      '#ffffff #efeffc #dfdef8 #cfcef5 #bfbef2 #9e9deb #7e7de5 #5e5cde #4c4ab5 #3a388b #272762 #1e1e4d #151538 #0c0c24 #03030f',
    Purple:
      '#ffffff #f7effd #f0dffb #e8cff9 #e0bff7 #d1a0f2 #c180ee #b260ea #924ec1 #733b98 #532970 #43205b #341647 #240d32 #14041e',
    Pink: '#ffffff #fdedef #fbdbe0 #f9c9d0 #f7b7c1 #f393a1 #ef6f82 #eb4b63 #bf3c50 #922d3d #661f29 #501720 #391016 #23080d #0d0103',
    Brown:
      '#ffffff #f6f4f0 #ede9e2 #e5ddd3 #dcd2c5 #cabca7 #b9a58a #a78f6d #867257 #645641 #43392c #322b21 #211d16 #110e0b #000000',
    Grey: '#ffffff #f5f5f5 #eaeaeb #e0e0e2 #d6d6d8 #c1c1c4 #adadb1 #98989d #7b7b7f #5e5e61 #404043 #323234 #232325 #151516 #060607',
  },
}

// From white to black in steps of one. 96 is darker than its neighbours; the dark scheme uses it for a surface.
const neutrals = [
  '#ffffff #fffffc #fcfcfa #fafaf7 #f7f7f5 #f5f5f2 #f2f2ef #f0f0ed #ededea #eaeae8',
  '#e8e8e5 #e5e5e3 #e3e3e0 #e0e0dd #dededb #dbdbd8 #d8d8d6 #d6d6d3 #d3d3d0 #d1d1ce',
  '#cececb #cbcbc9 #c9c9c6 #c6c6c4 #c4c4c1 #c1c1be #bfbfbc #bcbcb9 #b9b9b7 #b7b7b4',
  '#b4b4b2 #b2b2af #afafac #adadaa #aaaaa7 #a7a7a5 #a5a5a2 #a2a2a0 #a0a09d #9d9d9b',
  '#9b9b98 #989895 #959593 #939390 #90908e #8e8e8b #8b8b89 #898986 #868684 #838381',
  '#81817f #7e7e7c #7c7c79 #797977 #767674 #747472 #71716f #6f6f6d #6c6c6a #6a6a68',
  '#676765 #646463 #626260 #5f5f5e #5d5d5b #5a5a58 #585856 #555553 #525251 #50504e',
  '#4d4d4c #4b4b49 #484847 #464644 #434342 #40403f #3e3e3d #3b3b3a #393938 #363635',
  '#343433 #313130 #2e2e2d #2c2c2b #292928 #272726 #242423 #212121 #1f1f1e #1c1c1c',
  '#1a1a19 #171717 #151514 #121212 #0f0f0f #0d0d0d #000101 #080808 #050505 #030303',
  '#000000',
].join(' ')

/**
 * Pairs each colour with the step at the same index. The list is split at single spaces, so a
 * doubled space would shift all later colours by one. A colour too many would get a key ending in
 * 'undefined', and one too few would leave a token without a value.
 */
const ramp = (prefix: string, steps: readonly (number | string)[], colors: string) =>
  colors.split(' ').map((color, index) => [`${prefix}${steps[index]}`, color] as const)

/**
 * Appends the opacity to a six-digit colour as two hex digits; the colour must therefore come as
 * #rrggbb.
 */
function translucent(prefix: string, color: string) {
  // Scales percent to 0–255 and rounds down, so 50 becomes 127, or 7f, which is slightly less than
  // half.
  const alpha = (step: string) => Math.floor((Number(step) * 255) / 100).toString(16)
  // Padding matters for the small steps: 05 gives 12, a single 'c', and has to become '0c' for
  // #0000000c to be a valid colour. Step 100 keeps the plain colour without an alpha.
  return TRANSLUCENT_STEPS.map(
    step => [`${prefix}${step}`, step === '100' ? color : color + alpha(step).padStart(2, '0')] as const,
  )
}

/**
 * Used both to fill the palette and to read the ramps for a scheme, so the long spelling is put
 * together in one place only.
 */
export const hueTokenKey = (mode: Mode, hue: Hue, step: HueStep) =>
  `utility_${mode}Mode_${hue}${mode}Mode_${hue}${mode}Mode${step}` as TokenKey

/**
 * All ramps of one mode under their long names. A ramp must not be longer than `HUE_STEPS`: an
 * extra colour would fall back to step 0 and, coming later, overwrite the white there.
 */
const hueRamp = (mode: Mode) =>
  HUES.flatMap(hue =>
    hueRamps[mode][hue]
      .split(' ')
      .map((color, index) => [hueTokenKey(mode, hue, HUE_STEPS[index] ?? 0), color] as const),
  )

/** The palette. Screens and widgets name a key of the colour scheme instead, which picks a token for each mode. */
export const tokens = Object.fromEntries([
  ...ramp('blueDesaturated_DesatBlue', FAMILY_STEPS, families.blueDesaturated),
  ...ramp('blueHighContrast_BlueHighContrast', FAMILY_STEPS, families.blueHighContrast),
  ...ramp('red_Red', FAMILY_STEPS, families.red),
  ['red_Red400_65', rgba('#ff6259', 0.65)],
  ['red_Red950_50', rgba('#200605', 0.5)],
  ...ramp('neutral_Neutral', [...Array(101).keys()], neutrals),
  ...translucent('utility_Blacks_Black', '#000000'),
  ...translucent('utility_Whites_White', '#ffffff'),
  ...hueRamp('Light'),
  ...hueRamp('Dark'),
]) as Record<TokenKey, string>
