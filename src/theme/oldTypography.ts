/*
 * Builds the legacy text styles from three numbers or weights each, with family, style and letter
 * spacing held in one helper. The names give the type that keys the table, so a name without a
 * style does not compile. The legacy widgets' theme hands the same table to both modes.
 */
import type { TextStyle } from 'react-native'
import { Biennale } from './fonts'

/** The oldest text styles. The table is keyed by the texts that they stand for. */
export const OldTypographyTypes = {
  Header: 'header',
  TabText: 'tabText',
  Percentage: 'percentage',
  PercentageTick: 'percentageTick',
  TargetEstimated: 'targetEstimated',
  SectionHeader: 'sectionHeader',
  SectionSubHeader: 'sectionSubHeader',
  SectionDescription: 'sectionDescription',
  SectionDescriptionSmall: 'sectionDescriptionSmall',
  ButtonMediumText: 'buttonText',
  ButtonDescription: 'buttonDescription',
  RecommendedText: 'recommendedText',
  ServingText: 'servingText',
  ProfileHeading: 'profileHeading',
  ProfileDescription: 'profileDescription',
  MenuHeader: 'menuHeader',
  MenuText: 'menuText',
  CameraCancel: 'cameraCancel',
  CameraPhoto: 'cameraPhoto',
  CameraZoom: 'cameraZoom',
  TermsAndConditions: 'termsAndConditions',
  LinkButton: 'linkButton',
  ModalHeader: 'modalHeader',
  ListItem: 'listItem',
  InputText: 'inputText',
} as const

/**
 * The union of the values, which do not always echo their keys: `ButtonMediumText` stands for
 * 'buttonText'.
 */
export type OldTypographyType = (typeof OldTypographyTypes)[keyof typeof OldTypographyTypes]

/**
 * The family stays the same whatever weight is passed; the weight goes out only as `fontWeight`.
 * `as const` keeps `fontStyle` from widening to a plain string, which a text style would not
 * accept.
 */
const legacyText = (fontWeight: TextStyle['fontWeight'], fontSize: number, lineHeight: number) => ({
  fontFamily: Biennale.Regular400,
  fontStyle: 'normal' as const,
  letterSpacing: 0,
  fontWeight,
  fontSize,
  lineHeight,
})

/**
 * Line heights are absolute, not factors, so a new font size needs a new line height as well. Many
 * are 1.385 times the size (18 gives 24.93), others 1.75 times (12 gives 21), and a few follow
 * neither.
 */
export const oldTypography: Record<OldTypographyType, ReturnType<typeof legacyText>> = {
  header: legacyText('500', 18, 24.93),
  tabText: legacyText('400', 12, 21),
  percentage: legacyText('normal', 82, 113.57),
  percentageTick: legacyText('500', 12, 16.62),
  targetEstimated: legacyText('normal', 20, 27.7),
  sectionHeader: legacyText('500', 24, 33.24),
  sectionSubHeader: legacyText('400', 18, 24.93),
  sectionDescription: legacyText('normal', 16, 22.16),
  sectionDescriptionSmall: legacyText('500', 14, 22),
  buttonText: legacyText('500', 18, 24.93),
  buttonDescription: legacyText('normal', 14, 19.39),
  recommendedText: legacyText('500', 10, 16),
  servingText: legacyText('600', 18, 31.5),
  profileHeading: legacyText('400', 16, 28),
  profileDescription: legacyText('400', 12, 21),
  menuHeader: legacyText('600', 18, 31.5),
  menuText: legacyText('500', 18, 31.5),
  cameraCancel: legacyText('400', 18, 21.48),
  cameraPhoto: legacyText('400', 13, 15.51),
  cameraZoom: legacyText('600', 10, 16),
  termsAndConditions: legacyText('400', 16, 28),
  linkButton: legacyText('400', 14, 19.39),
  modalHeader: legacyText('600', 16, 22.16),
  listItem: legacyText('400', 14, 19.39),
  inputText: legacyText('500', 12, 21),
}
