import { useEffect, useState } from 'react'
import { View } from 'react-native'
import { selectProgram } from '#/program/documents/programDocuments'
import { getReadiness } from '#/program/documents/listeners'
import { rehydrateSignUpState } from '#/program/making/programChanges'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { spacing } from '#/theme/spacing'
import { MainContainer } from '#/ui/layout/MainContainer'
import { PrimaryTabbar } from '#/ui/tabs/PrimaryTabbar'
import { Analytics } from './Analytics'
import { Overview } from './Overview'
import { ProfileHeader } from './ProfileHeader'

const TABS = [
  { icon: 'grid-16', label: 'Overview' },
  { icon: 'graph-2', label: 'Analytics' },
] as const

export default function ProfileHomeScreen() {
  const dispatch = useAppDispatch()
  const hasProgram = useTypedSelector(state => selectProgram(state).programDetails !== undefined)
  useEffect(() => void dispatch(getReadiness()), [dispatch])
  useEffect(() => {
    if (hasProgram) void dispatch(rehydrateSignUpState())
  }, [dispatch, hasProgram])

  const [selected, setSelected] = useState(0)
  return (
    <MainContainer>
      <ProfileHeader />
      <View style={{ paddingHorizontal: spacing.m }}>
        <PrimaryTabbar data={TABS} selectedIndex={selected} onSelectedIndexChange={setSelected} />
      </View>
      {selected === 0 ? <Overview /> : <Analytics />}
    </MainContainer>
  )
}
