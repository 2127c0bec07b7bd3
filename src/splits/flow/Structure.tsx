import { View } from 'react-native'
import { spacing } from '#/theme/spacing'
import { HeaderText2 } from '#/theme/Text'
import { StructureEditor } from '../structure/StructureEditor'
import { NextButton } from './buttons'
import { useTrainingSplitFlowStateContext } from './FlowProviders'

/** The split's week. Its editors store each change themselves. */
export function Structure() {
  const { microcycleKey } = useTrainingSplitFlowStateContext()
  return (
    <>
      <HeaderText2 role="heading" textAlign="center" style={{ paddingVertical: spacing.m }}>
        Structure
      </HeaderText2>
      <View style={{ flex: 1 }}>{microcycleKey && <StructureEditor programName={microcycleKey} />}</View>
      <NextButton>Confirm</NextButton>
    </>
  )
}
