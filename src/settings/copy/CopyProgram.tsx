import type { NativeStackScreenProps } from '@react-navigation/native-stack'
import { useState } from 'react'
import { View } from 'react-native'
import { openScreen } from '#/navigation/openScreen'
import type { MainRoutes } from '#/navigation/routes'
import { useProfile } from '#/state/profile'
import { useAppDispatch } from '#/state/store'
import { spacing } from '#/theme/spacing'
import { Button } from '#/ui/buttons/Button'
import { Input } from '#/ui/inputs/Input'
import { MainContainer } from '#/ui/layout/MainContainer'
import { copyProgram } from './takeOverProgram'

const TOP_SPACE = 110

/** The legacy page for the same copy. */
export default function CopyProgram({ navigation }: NativeStackScreenProps<MainRoutes, 'CopyProgram'>) {
  const dispatch = useAppDispatch()
  const { role } = useProfile()
  const [email, setEmail] = useState('')
  if (role !== 'admin') return <MainContainer />
  const copy = async () => {
    await dispatch(copyProgram({ userToCopy: email.trim() }))
    openScreen('DashboardTab')
  }
  return (
    <MainContainer>
      <View style={{ paddingTop: TOP_SPACE, paddingHorizontal: spacing.m, gap: spacing.m }}>
        <Input
          placeholder="Users email"
          accessibilityLabel="Users email"
          inputMode="email"
          autoCorrect={false}
          autoCapitalize="none"
          value={email}
          onChangeText={setEmail}
        />
        <Button variant="primary" size="large" onPress={() => void copy()}>
          Copy User Program
        </Button>
        <Button variant="text" size="large" onPress={() => navigation.goBack()}>
          Back
        </Button>
      </View>
    </MainContainer>
  )
}
