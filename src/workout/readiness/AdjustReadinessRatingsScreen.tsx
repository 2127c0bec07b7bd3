/*
 * Lets the lifter override the day's readiness, one card per lift. The ratings arrive through the
 * route and are copied into local overrides, which the slider and the deload switch of each card
 * replace through the helpers in overrides. Nothing reaches the store until Done, which sends the
 * ratings as a plain list and closes the screen. Overrides are matched to lifts by index alone, so
 * their order must stay that of programReadiness.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { DELOAD_RATING } from '#/engine/readiness'
import { useAppDispatch } from '#/state/store'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { spacing } from '#/theme/spacing'
import { BodyText1 } from '#/theme/Text'
import { BottomTabBarAvoidingFooter } from '#/navigation/BottomTabBarAvoidingFooter'
import type { TrainingRoutes } from '#/navigation/routes'
import { updateReadiness } from '#/program/day/session/readiness'
import { MaterialCard } from '#/ui/cards/MaterialCard'
import { Switch } from '#/ui/checks/Switch'
import { ModalScreenHeader } from '#/ui/headers/ModalScreenHeader'
import { MaterialScrollContainer } from '#/ui/layout/MaterialScrollContainer'
import { SegmentedSlider } from '#/ui/sliders/SegmentedSlider'
import { describeOverride, getPosition, moveSlider, toggleDeload, type Override } from './overrides'

/** Lets the lifter know better than the questionnaire, lift by lift. */
export default function AdjustReadinessRatingsScreen({
  navigation,
  route: { params },
}: NativeStackScreenProps<TrainingRoutes, 'AdjustReadinessRatingsScreen'>) {
  const dispatch = useAppDispatch()
  const { programReadiness, initialDeloadToggles } = params
  // Without initial toggles, or with too few, a lift starts with its deload switch off.
  const [overrides, setOverrides] = useState<Override[]>(() =>
    programReadiness.map(([, rating], index) => ({ rating, isDeload: !!initialDeloadToggles?.[index] })),
  )
  const [isSaving, setSaving] = useState(false)
  // Compares ratings and not the switches, so Done appears when at least one rating differs from
  // where it began and goes away when all are moved back.
  const isChanged = overrides.some(({ rating }, index) => rating !== programReadiness[index]![1])
  // with() returns a copy, so React sees a new array and the other cards keep their overrides.
  const change = (index: number, next: Override) => setOverrides(overrides.with(index, next))

  const save = () => {
    // Done stays disabled while the screen closes, so a second tap doesn't save twice.
    setSaving(true)
    // Not awaited: the screen closes right away. The list holds bare ratings, without lift names
    // or switch states.
    void dispatch(updateReadiness(overrides.map(({ rating }) => rating)))
    navigation.goBack()
  }

  return (
    <>
      <ModalScreenHeader
        centeredIcon={<SvgIcon type="battery-2" />}
        title="Adjust Readiness Ratings"
        subtitle="Your readiness has been determined based on your readiness questionnaire, previous performance and fatigue levels. You can override your readiness here."
        backgroundColor="bgSecondary"
        showDoneButton={isChanged}
        isDoneButtonDisabled={isSaving}
        onDonePress={save}
      />
      <MaterialScrollContainer gap="m">
        {programReadiness.map(([lift], index) => (
          <OverrideCard
            key={lift}
            lift={lift}
            override={overrides[index]!}
            onChange={next => change(index, next)}
          />
        ))}
        <BottomTabBarAvoidingFooter />
      </MaterialScrollContainer>
    </>
  )
}

interface OverrideCardProps {
  lift: string
  override: Override
  onChange: (override: Override) => void
}

/**
 * The slider runs from 1 to DELOAD_RATING + 1, and getPosition and moveSlider translate between
 * that scale and the override. While the lift is set to deload the slider is locked, so the switch
 * is the way back. The card holds no state: each move hands a whole new override to the screen.
 */
const OverrideCard = ({ lift, override, onChange }: OverrideCardProps) => (
  <MaterialCard gap="m">
    <SegmentedSlider
      title={lift}
      helperText={describeOverride(override)}
      min={1}
      max={DELOAD_RATING + 1}
      value={getPosition(override)}
      disabled={override.isDeload}
      onValueChange={position => onChange(moveSlider(override, position))}
    />
    <View style={styles.deload}>
      <SvgIcon type="lifebuoy" variant="filled" />
      <BodyText1 style={styles.question}>Deload?</BodyText1>
      <Switch
        accessibilityLabel={`Deload ${lift}`}
        value={override.isDeload}
        onValueChange={isDeload => onChange(toggleDeload(override, isDeload))}
      />
    </View>
  </MaterialCard>
)

const styles = StyleSheet.create({
  deload: { flexDirection: 'row', alignItems: 'center', gap: spacing.s },
  question: { flex: 1 },
})
