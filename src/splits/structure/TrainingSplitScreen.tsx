/*
 * Shows the page of one stored training split: a header, a title and the structure editor in its
 * older form, with a button under each day and no "Sample Week" heading. The program name from the
 * route drives it all: it selects the split in the editor and goes on to AssignToBlockScreen as
 * the microcycle key.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack'
import type { MainRoutes } from '#/navigation/routes'
import { spacing } from '#/theme/spacing'
import { HeaderText1 } from '#/theme/Text'
import { BackButtonWithText } from '#/ui/buttons/BackButtonWithText'
import { ForwardButtonWithText } from '#/ui/buttons/ForwardButtonWithText'
import { Header } from '#/ui/headers/Header'
import { MainContainer } from '#/ui/layout/MainContainer'
import { StructureEditor } from './StructureEditor'

/** The week of a stored training split; it leads on to the blocks that can use it. */
export default function TrainingSplitScreen({
  navigation,
  route,
}: NativeStackScreenProps<MainRoutes, 'TrainingSplitScreen'>) {
  // A route without params or without a name still opens the page, but the header then has no
  // "Assign to Blocks" button, as there is no key to pass on.
  const programName = route.params?.programName ?? ''
  return (
    <MainContainer>
      <Header
        leftContentPadding={false}
        leftComponent={<BackButtonWithText semanticTextColor="labelPrimary">Training</BackButtonWithText>}
        rightComponent={
          programName ? (
            <ForwardButtonWithText
              semanticTextColor="labelPrimary"
              onPress={() => navigation.navigate('AssignToBlockScreen', { microcycleKey: programName })}
            >
              Assign to Blocks
            </ForwardButtonWithText>
          ) : undefined
        }
      />
      <HeaderText1
        role="heading"
        semanticColor="labelPrimary"
        style={{ paddingHorizontal: spacing.m, paddingBottom: spacing.m }}
      >
        Training Split
      </HeaderText1>
      <StructureEditor programName={programName} isOlder />
    </MainContainer>
  )
}
