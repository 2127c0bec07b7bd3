/*
 * Shows one section of the gallery, or a button for each section to choose from. The address gives
 * the starting section and the colour scheme; after that the choice lives in state, and the
 * address doesn't follow it.
 */
import { use, useEffect, useState } from 'react'
import { ThemeContext } from '#/theme/useThemeState'
import { Button } from '#/ui/buttons/Button'
import { MainContainer } from '#/ui/layout/MainContainer'
import { MaterialScrollContainer } from '#/ui/layout/MaterialScrollContainer'
import { sections } from './sections'

/** For development: every widget in its states, at /gallery?section=buttons&scheme=dark. */
export default function Gallery({ address }: { address: string }) {
  // The address must be absolute: URL throws on "/gallery" alone.
  const { searchParams } = new URL(address)
  const [name, setName] = useState(searchParams.get('section') ?? '')
  const { updateThemeState } = use(ThemeContext)
  // A missing or different scheme, such as "blue", leaves the theme as it is.
  useEffect(() => {
    const scheme = searchParams.get('scheme')
    if (scheme === 'light' || scheme === 'dark') updateThemeState(scheme)
    // eslint-disable-next-line react-hooks/exhaustive-deps -- the address asks for its scheme once
  }, [])

  // A name that sections doesn't hold gives undefined, which brings up the buttons instead.
  const Section = sections[name]
  return (
    <MainContainer>
      <MaterialScrollContainer testID="gallery" gap={Section ? 'none' : 's'}>
        {Section ? (
          <Section />
        ) : (
          Object.keys(sections).map(section => (
            <Button key={section} variant="secondary" size="medium" onPress={() => setName(section)}>
              {section}
            </Button>
          ))
        )}
      </MaterialScrollContainer>
    </MainContainer>
  )
}
