/*
 * Asks within the flow whether the split should be used now. The selection stays local until the
 * button is pressed, and then decides between finishing the flow and going on to its next page.
 * Pressing without a selection shows an error and stays here.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { Option } from '#/questions/SingleChoiceQuestion'
import { spacing } from '#/theme/spacing'
import { BodyText1, HeaderText3 } from '#/theme/Text'
import { MUST_SELECT_AN_OPTION } from '#/ui/forms/validationMessages'
import { FieldError } from '#/ui/inputs/FieldError'
import { ScrollContainer } from '#/ui/layout/ScrollContainer'
import { SingleSelect } from '#/ui/selection/SingleSelect'
import { NextButton } from '../buttons'
import { useTrainingSplitFlowEventsContext } from '../FlowProviders'
import { NEW_CYCLE_INDEX, planningChoices } from './planningChoices'

/** Whether the split waits for its blocks, or a new program begins with it. */
export function Planning() {
  const { onNext, onFinish } = useTrainingSplitFlowEventsContext()
  // -1 for none.
  const [selectedIndex, setSelectedIndex] = useState(-1)
  const [isMissing, setMissing] = useState(false)

  // With -1 neither branch runs and the error appears. Index 0 finishes the flow, and 1 goes on to
  // the page after this one, which is 'ChangeTrainingCycle' in getPages.
  function goOn() {
    setMissing(selectedIndex < 0)
    if (selectedIndex === NEW_CYCLE_INDEX) onNext()
    else if (selectedIndex >= 0) onFinish()
  }
  return (
    <>
      <ScrollContainer style={{ flex: 1 }} contentContainerStyle={{ gap: spacing.m }}>
        <HeaderText3 role="heading">Do you want to use this training split now?</HeaderText3>
        <BodyText1 semanticColor="onSurfaceVariant">
          Doing so will rewrite your whole training cycle.
        </BodyText1>
        <View>
          <SingleSelect
            data={planningChoices}
            keyExtractor={({ title }) => title}
            renderItem={({ item, isSelected }) => <Option {...item} isSelected={isSelected} />}
            selectedIndex={selectedIndex}
            onSelectedIndexChange={index => {
              // Choosing answers the complaint, so the error goes away at once and not at the next
              // press of the button.
              setSelectedIndex(index)
              setMissing(false)
            }}
          />
          <FieldError>{isMissing ? MUST_SELECT_AN_OPTION : undefined}</FieldError>
        </View>
      </ScrollContainer>
      <NextButton onPress={goOn}>Confirm & Create Training Split</NextButton>
    </>
  )
}
