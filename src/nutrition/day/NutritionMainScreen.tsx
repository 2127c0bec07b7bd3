import type { NativeStackScreenProps } from '@react-navigation/native-stack'
import { useEffect, useState } from 'react'
import { View } from 'react-native'
import type { NutritionRoutes } from '#/navigation/routes'
import { getFoodLogKey, setFastingDay } from '#/program/food/foodLog'
import { useFoodLogDay } from '#/program/food/useFoodLogDay'
import { checkMacrosSoon } from '#/program/targets/checkMacros'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { MainContainer } from '#/ui/layout/MainContainer'
import { MaterialActivityIndicator } from '#/ui/layout/MaterialActivityIndicator'
import { NutritionTabHeader } from '../search/NutritionTabHeader'
import { DailyTotalsHeader } from './DailyTotalsHeader'
import { DaySwitcher } from './DaySwitcher'
import { FoodLogTimeline } from './FoodLogTimeline'
import { useShownDay } from './useShownDay'
import { WaysIn } from './WaysIn'

/** One day of eating: what was logged at which hour, and what it adds up to. */
export default function NutritionMainScreen({
  route,
}: NativeStackScreenProps<NutritionRoutes, 'NutritionMain'>) {
  const dispatch = useAppDispatch()
  const { shownDay, showDay } = useShownDay(route.params?.timestamp)
  const { items, fasting, isKnown } = useFoodLogDay(shownDay)
  const canUpdateMacros = useTypedSelector(({ macros }) => macros.data?.canUpdateMacros === true)
  useEffect(() => {
    dispatch(checkMacrosSoon())
  }, [dispatch])

  return (
    <MainContainer>
      <NutritionTabHeader shouldShowBack={false} currentDate={shownDay} isFasting={fasting} />
      <DaySwitcher timestamp={shownDay} onChange={showDay} />
      <View style={{ flex: 1 }}>
        <FoodLogTimeline shownDay={shownDay} items={items} isKnown={isKnown}>
          <DailyTotalsHeader
            isFasting={fasting}
            onFast={() => void dispatch(setFastingDay(shownDay, true))}
            items={items}
            canUpdateMacros={canUpdateMacros}
          />
          {isKnown && !fasting && !items.length && <WaysIn currentDate={shownDay} />}
        </FoodLogTimeline>
        {!isKnown && <LateIndicator />}
      </View>
      <NearbyDays shownDay={shownDay} />
    </MainContainer>
  )
}

const PATIENCE = 300

/** Most days are there before anybody would see it. */
function LateIndicator() {
  const [isLate, setLate] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setLate(true), PATIENCE)
    return () => clearTimeout(timer)
  }, [])
  return isLate && <MaterialActivityIndicator />
}

/** The days to which the next presses lead are read ahead. */
function NearbyDays({ shownDay }: { shownDay: number }) {
  return [-2, -1, 0, 1, 2].map(distance => {
    const date = new Date(shownDay)
    date.setDate(date.getDate() + distance)
    return <ReadDay key={getFoodLogKey(date.getTime())} timestamp={date.getTime()} />
  })
}

function ReadDay({ timestamp }: { timestamp: number }) {
  useFoodLogDay(timestamp)
  return null
}
