/*
 * Shows the older buttons and card lists, followed by LegacyKit. The two card lists share one
 * selected index, so choosing a card in either also moves the other. The horizontal list also
 * reports how many cards it has, and the title of its sample shows both numbers.
 */
import { useState } from 'react'
import { BodyText3 } from '#/theme/Text'
import { Row } from '#/ui/layout/Row'
import { Card } from '#/ui/legacy/Card'
import { CardList } from '#/ui/legacy/CardList'
import { HorizontalCardList } from '#/ui/legacy/HorizontalCardList'
import { LinkButton } from '#/ui/legacy/LinkButton'
import { OldBackButton } from '#/ui/legacy/OldBackButton'
import { OldButton } from '#/ui/legacy/OldButton'
import { OldCloseButton } from '#/ui/legacy/OldCloseButton'
import { SaveLinkButton } from '#/ui/legacy/SaveLinkButton'
import { Typography } from '#/ui/text/Typography'
import { LegacyKit } from './LegacyKit'
import { Sample } from './Sample'

export function Legacy() {
  // Counts from 0, while the title counts from 1: index 1 with three cards reads "2 of 3".
  const [index, setIndex] = useState(0)
  // Filled in by HorizontalCardList through setCardCount, not computed here. Until the list calls
  // it, the title shows 0 as the total.
  const [count, setCount] = useState(0)
  const noop = () => {}
  // The first sample has a dark colour of its own behind the buttons, whatever the scheme. Its
  // paddingLeft of 40 wins over the padding of 8 on that side, since the more specific style
  // property takes precedence.
  return (
    <>
      <Sample of="Buttons" inRow style={{ backgroundColor: '#060c21', padding: 8, paddingLeft: 40 }}>
        <OldBackButton onBackPress={noop} />
        <LinkButton onPress={noop}>Link</LinkButton>
        <SaveLinkButton onPress={noop} />
        <OldButton backgroundColor="primary" onPress={noop}>
          <Typography>Add</Typography>
        </OldButton>
        <OldCloseButton onPress={noop} />
        <OldCloseButton variant="outline" onPress={noop} />
      </Sample>
      <Sample of="Card, CardList">
        <CardList selectedIndex={index} onSelectedIndexChange={setIndex}>
          {['First', 'Second'].map(name => (
            <Card
              key={name}
              leftComponent={<Typography>Left</Typography>}
              rightComponent={<Typography>Right</Typography>}
            >
              <Typography>{name}</Typography>
            </Card>
          ))}
        </CardList>
      </Sample>
      <Sample of={`HorizontalCardList, ${index + 1} of ${count}`}>
        <HorizontalCardList cardIndex={index} setCardIndex={setIndex} setCardCount={setCount}>
          {['First', 'Second', 'Third'].map(name => (
            <Row key={name} padding="l" style={{ backgroundColor: '#8888' }}>
              <BodyText3>{name}</BodyText3>
            </Row>
          ))}
        </HorizontalCardList>
      </Sample>
      <LegacyKit />
    </>
  )
}
