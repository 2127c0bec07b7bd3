/*
 * Draws the caption of the terms check box, with two links that open pages of the website. The
 * pieces wrap as separate items in a row.
 */
import { Linking, StyleSheet, View } from 'react-native'
import { logError } from '#/state/errors'
import { WEBSITE } from '#/state/settings'
import { LabelMediumText } from '#/theme/Text'
import { Link } from '#/ui/buttons/Link'

/**
 * The path is simply appended to WEBSITE, hence its leading slash. A page that fails to open is
 * logged, not shown.
 */
const SitePage = ({ path, children }: { path: string; children: string }) => (
  <Link
    semanticColor="primary"
    textStyle={styles.link}
    onPress={() => void Linking.openURL(WEBSITE + path).catch(logError)}
  >
    {children}
  </Link>
)

export const TermsCaption = () => (
  <View style={styles.row}>
    <LabelMediumText>I agree to Tovrin </LabelMediumText>
    <SitePage path="/legal/privacy-policy">Privacy Policy</SitePage>
    <LabelMediumText> and </LabelMediumText>
    <SitePage path="/legal/terms-of-service">Terms of Use</SitePage>
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  link: { top: 0 },
})
