/*
 * Lays out the profile screen: a header and tab bar that stay, and below them either the overview
 * or the analytics. The chosen tab is local state, so a newly mounted screen starts on the
 * overview.
 */
import { useEffect, useState } from 'react'
import { View } from 'react-native'
import { getReadinessRecords } from '#/program/documents/listeners'
import { useRestoredAnswers } from '#/program/making/useRestoredAnswers'
import { useAppDispatch } from '#/state/store'
import { spacing } from '#/theme/spacing'
import { MainContainer } from '#/ui/layout/MainContainer'
import { PrimaryTabbar } from '#/ui/tabs/PrimaryTabbar'
import { Analytics } from './Analytics'
import { Overview } from './Overview'
import { ProfileHeader } from './ProfileHeader'

/**
 * The order matters: the tab bar reports an index, and the screen takes 0 for the overview and
 * anything else for the analytics.
 */
const TABS = [
  { icon: 'grid-16', label: 'Overview' },
  { icon: 'graph-2', label: 'Analytics' },
] as const

export default function ProfileHomeScreen() {
  const dispatch = useAppDispatch()
  // `void` keeps the promise from being returned, since React would take it for a cleanup
  // function.
  useEffect(() => void dispatch(getReadinessRecords()), [dispatch])
  useRestoredAnswers({ overlay: 'Loading Profile...' })

  const [selected, setSelected] = useState(0)
  return (
    <MainContainer>
      <ProfileHeader />
      <View style={{ paddingHorizontal: spacing.m, paddingBottom: spacing.s }}>
        <PrimaryTabbar data={TABS} selectedIndex={selected} onSelectedIndexChange={setSelected} />
      </View>
      {selected === 0 ? <Overview /> : <Analytics />}
    </MainContainer>
  )
}
