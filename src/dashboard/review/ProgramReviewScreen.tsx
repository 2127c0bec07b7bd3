/*
 * Lays out the whole program for the lifter: the days left until the meet, a graph of the cycle,
 * facts about the program, and a section of volume for each movement. The store's program is the
 * source, and the describe functions turn it into pairs of label and text, which are drawn as
 * rows. The movement descriptions are not shown here but travel with each main lift to its
 * overview screen. For powerbuilding programs a choice between two styles decides which volume the
 * sections show.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { dateToDate, formatFullDay, getCalendarDay } from '#/model/dates'
import type { ProgramDetails } from '#/model/detailsTypes'
import type { VolumeData } from '#/model/types'
import { selectProgram } from '#/program/documents/programDocuments'
import { useActiveWeekContext } from '#/program/week/ActiveWeekProvider'
import { useProfile } from '#/state/profile'
import { closeInfoSheet, openInfoSheet } from '#/state/slices/infoSheet'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { BodyText2, HeaderText2, HeaderText3, HeaderText4, LabelLargeText } from '#/theme/Text'
import { MacrocycleVolumeIntensityGraph } from '#/training/macrocycle/MacrocycleVolumeIntensityGraph'
import { Touchable } from '#/ui/buttons/Touchable'
import { MaterialCard } from '#/ui/cards/MaterialCard'
import { MainContainer } from '#/ui/layout/MainContainer'
import { Row } from '#/ui/layout/Row'
import { ExplainerSheet } from '#/ui/legacy/ExplainerSheet'
import { OldButtonGroup } from '#/ui/legacy/OldButtonGroup'
import { MovementReviewSection } from './MovementReviewSection'
import {
  countDaysOut,
  describeLifter,
  describeMovement,
  describeProgram,
  getProgramZone,
  type Fact,
} from './programFacts'
import { ReviewPage } from './ReviewPage'

/** What the program was made of, its dates, and how much of each movement it has. */
export default function ProgramReviewScreen() {
  const { programDetails, volumeData } = useTypedSelector(selectProgram)
  // The parts below take the details as given, so without them there is just the empty container.
  // Missing volume data leaves out the movements alone.
  if (!programDetails) return <MainContainer />
  return (
    <ReviewPage title={<Title />}>
      <HeaderText4 role="heading">Cycle Overview</HeaderText4>
      <CycleOverview details={programDetails} />
      {volumeData && <Movements details={programDetails} volumeData={volumeData} />}
    </ReviewPage>
  )
}

const VOLUME_INFO = 'volumeData'

function Title() {
  const dispatch = useAppDispatch()
  // Whether the sheet is open is kept in the store, not here. The type is compared too, so that a
  // sheet opened for another subject doesn't bring up this one.
  const isExplained = useTypedSelector(
    ({ infoSheet }) => infoSheet.action === 'open_info_sheet' && infoSheet.infoType === VOLUME_INFO,
  )
  return (
    <>
      <Touchable onPress={() => dispatch(openInfoSheet({ infoType: VOLUME_INFO }))}>
        <Row>
          <HeaderText2 semanticColor="white">Your Program</HeaderText2>
          <SvgIcon type="info" semanticColor="white" />
        </Row>
      </Touchable>
      <ExplainerSheet
        isVisible={isExplained}
        onClose={() => dispatch(closeInfoSheet())}
        title="Training Volume"
      >
        MEV is the fewest weekly sets that still make you stronger, MRV the most that you recover from. Your
        program moves between the two.
      </ExplainerSheet>
    </>
  )
}

function CycleOverview({ details }: { details: ProgramDetails }) {
  const { name, role } = useProfile()
  const { activeWeek } = useActiveWeekContext()
  const cycle = useTypedSelector(state => selectProgram(state).cycleStructure)
  const { userProgramData } = details
  // The same zone serves the count of days and the date under it, so both speak of the same
  // calendar day.
  const zone = getProgramZone(userProgramData)
  // Stays empty without a cycle or a meet date, and the countdown is then left out.
  const meetDate = cycle?.meetDate && dateToDate(cycle.meetDate)
  // The cycle may still be undefined here and is passed on as it is.
  const facts = describeProgram(userProgramData, cycle)
  return (
    <MaterialCard gap="m">
      {meetDate && (
        <View>
          <HeaderText3>{`${countDaysOut(meetDate, zone)} Days Out`}</HeaderText3>
          <BodyText2 semanticColor="onSurfaceVariant">
            {formatFullDay(getCalendarDay(meetDate, zone))}
          </BodyText2>
        </View>
      )}
      <MacrocycleVolumeIntensityGraph activeWeek={activeWeek?.startingWeek} />
      {role === 'admin' && <Facts facts={describeLifter(details, name)} />}
      <Facts facts={facts} />
    </MaterialCard>
  )
}

/**
 * The label is the key, so labels must differ within one list.
 */
const Facts = ({ facts }: { facts: readonly Fact[] }) =>
  facts.map(([label, value]) => <LabelValueRow key={label} {...{ label, value }} />)

/**
 * The fixed share for the label lines up the values of all rows, also when a text wraps.
 */
const LabelValueRow = ({ label, value }: { label: string; value: string }) => (
  <Row alignItems="flex-start">
    <LabelLargeText semanticColor="onSurfaceVariant" style={{ width: '55%' }}>
      {label}
    </LabelLargeText>
    <LabelLargeText style={{ flex: 1 }}>{value}</LabelLargeText>
  </Row>
)

/**
 * The position counts: the button group reports an index, and Movements takes 1 as the second
 * style.
 */
const STYLES = ['Powerlifting', 'Powerbuilding']
/**
 * The title shown, which is also the type that the overview route expects, and the key under which
 * volume and lifting data are stored.
 */
const LIFTS = [
  ['Squat', 'squat'],
  ['Bench', 'bench'],
  ['Deadlift', 'deadlift'],
] as const

/** Powerbuilding programs keep both styles' volume. */
function Movements({ details, volumeData }: { details: ProgramDetails; volumeData: VolumeData }) {
  const { userLiftingData, userProgramData } = details
  // The program's own style is only the starting choice, with the first one if none is set. Later
  // changes to the program don't move the selection.
  const [style, setStyle] = useState(userProgramData.programIndex ?? 0)
  const { programVolume } = volumeData
  // Powerbuilding data holds the first style's volume at the top level and the second's in
  // programVolume. Other programs use the top level whatever the index says.
  const shown = volumeData.powerbuilding && style === 1 ? programVolume : volumeData
  // Compared by identity: accessories belong to the second style alone. Object.entries makes a new
  // array, so sorting it in place below leaves the store's data untouched.
  const accessories = shown === programVolume ? Object.entries(programVolume?.accessories ?? {}) : []
  return (
    <>
      {volumeData.powerbuilding && (
        <OldButtonGroup
          stretchItems
          data={STYLES}
          keyExtractor={title => title}
          renderItem={({ item }) => <LabelLargeText>{item}</LabelLargeText>}
          selectedIndex={style}
          onSelectedIndexChange={setStyle}
        />
      )}
      {LIFTS.map(([type, lift]) => {
        // A lift without volume in the chosen style gets no section. If programVolume itself is
        // missing, the second style shows none of the three.
        const landmarks = shown?.[lift]
        const movementDetails = describeMovement(lift, userLiftingData[lift], userProgramData.zandrelEngine)
        return (
          landmarks && (
            <MovementReviewSection
              key={type}
              type={type}
              volumeData={landmarks}
              overview={{ type, movementDetails, volumeData: landmarks }}
            />
          )
        )
      })}
      {shown === programVolume && programVolume?.upperPull && (
        <MovementReviewSection type="Upper Pulling" volumeData={programVolume.upperPull} />
      )}
      {accessories
        .sort(([one], [other]) => (one < other ? -1 : 1))
        .map(([name, landmarks]) => (
          <MovementReviewSection key={name} type={name} volumeData={landmarks} isAccessory />
        ))}
    </>
  )
}
