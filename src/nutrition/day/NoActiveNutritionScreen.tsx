/*
 * Invites the lifter to begin tracking nutrition and leads into the questionnaire. The button
 * dispatches one thunk, which copies known program details into the sign-up state, marks which
 * flow is running and then opens the stack of screens. The screen itself holds no state and only
 * lays out a picture, a text and the button.
 */
import { Image, StyleSheet } from 'react-native'
import { openScreen } from '#/navigation/openScreen'
import { BottomTabBarAvoidingFooter } from '#/navigation/BottomTabBarAvoidingFooter'
import { selectProgram } from '#/program/documents/programDocuments'
import {
  setNavigationFlow,
  startNutritionData,
  updateBioData,
  updateProgramData,
} from '#/state/slices/signUp'
import { useAppDispatch, type AppThunk } from '#/state/store'
import { useAppTheme } from '#/theme/appTheme'
import { BodyText1, HeaderText3 } from '#/theme/Text'
import { Button } from '#/ui/buttons/Button'
import { MaterialCard } from '#/ui/cards/MaterialCard'
import { HeaderLogo } from '#/ui/HeaderLogo'
import { Header } from '#/ui/headers/Header'
import { MainContainer } from '#/ui/layout/MainContainer'
import { MaterialScrollContainer } from '#/ui/layout/MaterialScrollContainer'
import { pictures } from '#/ui/pictures'
import { useScreen } from '#/ui/platform/screen'

/** Of the screen's height: the button stays in sight. */
const PICTURE_SHARE = 0.3
/**
 * Makes the width follow from the height: on a screen 800 high the picture is 240 high and 300
 * wide, and the style caps it at the width of its container.
 */
const WIDTH_PER_HEIGHT = 5 / 4

/** The questionnaire begins with what the lifter has told for their program. */
const startTracking = (): AppThunk => (dispatch, getState) => {
  // Can be undefined without a program. Spreading undefined adds nothing, so the updates below
  // then carry only goalIndex, or an empty object.
  const details = selectProgram(getState()).programDetails
  // goalIndex stands after the spread so that 0 replaces a goal stored with the program.
  dispatch(updateBioData({ ...details?.userBioData, goalIndex: 0 }))
  dispatch(updateProgramData({ ...details?.userProgramData }))
  dispatch(startNutritionData())
  // The flow is set before the stack opens, so its screens find it in the state from their first
  // render. Dispatching it after openScreen would give up that order.
  dispatch(setNavigationFlow({ navigationFlow: 'Modify Nutrition Program' }))
  openScreen('ModifyNutritionProgramStack')
}

/** For lifters without nutrition targets. */
export default function NoActiveNutritionScreen() {
  const dispatch = useAppDispatch()
  const { cornerRadius } = useAppTheme()
  // Read from the hook and not from a constant, so the picture is measured again when the hook
  // reports another height.
  const height = useScreen().height * PICTURE_SHARE
  return (
    <MainContainer>
      <Header title={<HeaderLogo />} />
      <MaterialScrollContainer gap="m" suppressSpacerAtBottom>
        <Image
          source={pictures.nutrition}
          resizeMode="cover"
          aria-hidden
          style={[
            styles.picture,
            { height, width: height * WIDTH_PER_HEIGHT, borderRadius: cornerRadius.XL },
          ]}
        />
        <MaterialCard gap="s">
          <HeaderText3 role="heading">Elevate your performance</HeaderText3>
          <BodyText1>
            Nutrition tracking will improve the overall program that is recommended and designed for you.
          </BodyText1>
        </MaterialCard>
        <Button variant="primary" size="large" onPress={() => dispatch(startTracking())}>
          Start Tracking Nutrition
        </Button>
        <BottomTabBarAvoidingFooter extraOffset="m" />
      </MaterialScrollContainer>
    </MainContainer>
  )
}

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', maxWidth: '100%' },
})
