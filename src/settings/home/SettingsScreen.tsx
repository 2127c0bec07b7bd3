import { useRestoredAnswers } from '#/program/making/useRestoredAnswers'
import { BackButton } from '#/ui/buttons/BackButton'
import { Header } from '#/ui/headers/Header'
import { MainContainer } from '#/ui/layout/MainContainer'
import { MaterialScrollContainer } from '#/ui/layout/MaterialScrollContainer'
import { BottomSafeArea } from '#/ui/settings/BottomSafeArea'
import { AppearanceMenu } from './AppearanceMenu'
import { OtherOptionsMenu } from './OtherOptionsMenu'
import { ProfileImageAndDetails } from './ProfileImageAndDetails'
import { SettingsMenu } from './SettingsMenu'

/** Where a lifter finds whatever they can change about themselves, their program and the app. */
export default function SettingsScreen() {
  useRestoredAnswers()
  return (
    <MainContainer>
      <Header leftComponent={<BackButton size="small" noMargin />} />
      <MaterialScrollContainer gap="m">
        <ProfileImageAndDetails />
        <SettingsMenu />
        <AppearanceMenu />
        <OtherOptionsMenu />
        <BottomSafeArea />
      </MaterialScrollContainer>
    </MainContainer>
  )
}
