/*
 * Puts an info button beside a heading and opens a sheet with an explanation and a link to read
 * more. The sheet is rendered along with the heading and opened through its ref, so there is no
 * open state here to keep in step.
 */
import { useRef } from 'react'
import { Linking, StyleSheet, View } from 'react-native'
import { logError } from '#/state/errors'
import { WEBSITE } from '#/state/settings'
import { spacing } from '#/theme/spacing'
import { BodyText1, HeaderText4 } from '#/theme/Text'
import { InfoButton } from '#/ui/buttons/InfoButton'
import { Link } from '#/ui/buttons/Link'
import { Row } from '#/ui/layout/Row'
import type { SheetHandle } from '#/ui/platform/Sheet'
import { ExplainerSheet } from '#/ui/sheets/ExplainerSheet'

/**
 * The explanation's title is used twice, as the sheet's title and as the button's label for screen
 * readers. The page is joined to the site's address as it stands, so it has to start with a slash.
 * If the link can't be opened, the error is logged and the lifter stays where they are.
 */
interface ExplainedHeadingProps {
  children: string
  explanation: {
    title: string
    subtitle: string
    text: string
    /** On the product's web site. */
    page: string
  }
}

/** A heading with a button that explains it. */
export function ExplainedHeading({
  children,
  explanation: { text, page, ...titles },
}: ExplainedHeadingProps) {
  const sheet = useRef<SheetHandle>(null)
  return (
    <Row gap="xs" style={styles.row}>
      <HeaderText4 role="heading" style={styles.heading}>
        {children}
      </HeaderText4>
      <InfoButton
        iconSize="small"
        accessibilityLabel={titles.title}
        aria-haspopup="dialog"
        onPress={() => sheet.current?.expand()}
      />
      <ExplainerSheet ref={sheet} {...titles}>
        <View style={styles.explanation}>
          <BodyText1 semanticColor="labelPrimary">{text}</BodyText1>
          <Link onPress={() => void Linking.openURL(WEBSITE + page).catch(logError)}>Learn More</Link>
        </View>
      </ExplainerSheet>
    </Row>
  )
}

const styles = StyleSheet.create({
  row: { flexShrink: 1 },
  heading: { flexShrink: 1 },
  explanation: { alignItems: 'center', gap: spacing.m },
})
