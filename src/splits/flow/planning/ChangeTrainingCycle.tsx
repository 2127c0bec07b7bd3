/*
 * Warns the lifter that a new training cycle replaces the present one and asks for a reason before
 * it lets them confirm. The chosen reason lives here as an index, shared with the group that sets
 * it, and does no more than unlock the button. Confirming dispatches the start of the change, and
 * the questions open if that succeeds.
 */
import { Fragment, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { openScreen } from '#/navigation/openScreen'
import { beginProgramChange } from '#/program/making/beginProgramChange'
import { useAppDispatch } from '#/state/store'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { spacing } from '#/theme/spacing'
import { BodyText1, HeaderText3 } from '#/theme/Text'
import { HorizontalLine } from '#/ui/layout/HorizontalLine'
import { ScrollContainer } from '#/ui/layout/ScrollContainer'
import { PageButton } from '../buttons'
import { Reason } from './Reason'

/**
 * Each statement is its own React key, so no two may be the same.
 */
const STATEMENTS = [
  'You won’t be able to recover your previous training cycle. It will be deleted.',
  'You’ll give us details about your new plan, including testing dates [and other stuff].',
  'You’ll begin the new training you just created.',
]

/** What a new program means for the present one, before its questions begin. They lead back here, also from half-way. */
export function ChangeTrainingCycle() {
  const dispatch = useAppDispatch()
  // -1 means that nothing is chosen, which keeps the button disabled. Index 0 is a real reason, so
  // the check must be for below 0 and not for a falsy value.
  const [reasonIndex, setReasonIndex] = useState(-1)

  // Waits for the dispatched result, and a falsy one leaves the lifter on this page. The questions
  // must not open before the change has begun.
  async function begin() {
    if (await dispatch(beginProgramChange())) openScreen('ChangeOrvaneProgramStackCurrentUser')
  }
  return (
    <>
      <ScrollContainer style={{ flex: 1 }} contentContainerStyle={{ gap: spacing.l }}>
        <View style={styles.warning}>
          <SvgIcon type="alert-triangle" variant="filled" size={48} semanticColor="error" />
          <HeaderText3 role="heading" textAlign="center">
            When you change your training cycle:
          </HeaderText3>
        </View>
        <View>
          {STATEMENTS.map(statement => (
            <Fragment key={statement}>
              <HorizontalLine thickness={1} semanticColor="fillPrimary" />
              <BodyText1 style={styles.statement}>{statement}</BodyText1>
            </Fragment>
          ))}
          <HorizontalLine thickness={1} semanticColor="fillPrimary" />
        </View>
        <Reason reasonIndex={reasonIndex} setReasonIndex={setReasonIndex} />
      </ScrollContainer>
      <PageButton disabled={reasonIndex < 0} onPress={() => void begin()}>
        Confirm & Overwrite Prior Cycle
      </PageButton>
    </>
  )
}

const styles = StyleSheet.create({
  warning: { alignItems: 'center', gap: spacing.m },
  statement: { paddingVertical: spacing.m },
})
