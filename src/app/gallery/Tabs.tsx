/*
 * Shows the three tab bars and a table with sample data. The first two bars are controlled by an
 * index in state, while the tertiary one gets no index and instead carries a press handler in each
 * entry. The table takes its header, rows and footer as plain arrays and a render function for
 * each of these parts.
 */
import { useState } from 'react'
import { useAppTheme } from '#/theme/appTheme'
import { BodyText2, BodyText3, LabelMediumText } from '#/theme/Text'
import { HorizontalLine } from '#/ui/layout/HorizontalLine'
import { Table } from '#/ui/table/Table'
import { PrimaryTabbar } from '#/ui/tabs/PrimaryTabbar'
import { SecondaryTabbar } from '#/ui/tabs/SecondaryTabbar'
import { TertiaryTabbar } from '#/ui/tabs/TertiaryTabbar'
import { Sample } from './Sample'

/**
 * Serves two bars: the primary one takes it as it is, the tertiary one takes copies with a handler
 * added. The const assertion keeps icon names as literal types instead of widening them to string.
 */
const views = [
  { label: 'History', icon: 'bar-chart-1' },
  { label: 'Estimated Max', icon: 'dumbbell' },
  { label: 'Rep PR', icon: 'lightning', iconVariant: 'filled' },
  { label: 'Settings', icon: 'gear-1' },
] as const
const lifts = ['Squat', 'Bench', 'Deadlift', 'Overhead', 'Rows', 'Accessories', 'Everything else']
const columns = [
  { value: 'Week', width: 120 },
  { value: 'Sets', width: 80 },
  { value: 'Reps', width: 80 },
]

export function Tabs() {
  // The tertiary bar writes here too: pressing any of its tabs sets 0, which brings the primary
  // bar back to History.
  const [view, setView] = useState(0)
  // Index 5 is Accessories, the sixth of seven labels, so the bar starts with a selection far
  // along its row.
  const [lift, setLift] = useState(5)
  const { colors } = useAppTheme()
  return (
    <>
      <Sample of="PrimaryTabbar">
        <PrimaryTabbar data={views} selectedIndex={view} onSelectedIndexChange={setView} />
      </Sample>
      <Sample of="SecondaryTabbar">
        <SecondaryTabbar
          data={lifts.map(label => ({ label }))}
          selectedIndex={lift}
          onSelectedIndexChange={setLift}
        />
      </Sample>
      <Sample of="TertiaryTabbar">
        <TertiaryTabbar data={views.map(tab => ({ ...tab, onPress: () => setView(0) }))} />
      </Sample>
      <Sample of="Table">
        <Table
          headerData={columns}
          renderHeaderCell={({ value }) => <LabelMediumText>{value}</LabelMediumText>}
          data={[
            ['1', '12', '60'],
            ['2', '14'],
            ['3', '16', '72'],
          ]}
          renderCell={cell => <BodyText3>{cell}</BodyText3>}
          footerSeparator={<HorizontalLine />}
          footerData={['Total', '42', '132']}
          renderFooterCell={cell => <BodyText2>{cell}</BodyText2>}
          rowStyle={{ minHeight: 32, paddingVertical: 2, paddingLeft: 12 }}
          alternateRowStyle={{ backgroundColor: colors.fillQuaternary }}
        />
      </Sample>
    </>
  )
}
