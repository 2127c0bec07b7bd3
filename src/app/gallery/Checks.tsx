/*
 * Puts the check boxes and switches through their states. One flag drives most of those that
 * respond, some of them the opposite way round, so a single press shows both changes at once.
 * Those without a handler are only there to be looked at.
 */
import { useState } from 'react'
import { CheckBox } from '#/ui/checks/CheckBox'
import { MaterialCheckBox } from '#/ui/checks/MaterialCheckBox'
import { RoundCheckBox } from '#/ui/checks/RoundCheckBox'
import { Switch } from '#/ui/checks/Switch'
import { Sample } from './Sample'

/**
 * Also the order in which the last MaterialCheckBox goes round.
 */
const statuses = ['checked', 'indeterminate', 'skip', 'unchecked'] as const

export function Checks() {
  const [isChecked, setChecked] = useState(true)
  // Only ever counts up; the remainder by 4 picks the status: 0 is 'checked', 3 is 'unchecked', 4
  // is 'checked' again. That 4 is the length of statuses and has to change with it.
  const [turn, setTurn] = useState(0)
  // The flag in the words that RoundCheckBox takes.
  const status = isChecked ? 'checked' : 'unchecked'
  // Controls that show the flag inverted need this instead of setChecked. With the flag true such
  // a box is empty; ticking it reports true, which would change nothing, whereas toggling makes
  // the flag false and the box ticked.
  const toggle = () => setChecked(!isChecked)
  return (
    <>
      <Sample of="CheckBox" style={{ gap: 16 }}>
        <CheckBox isChecked={isChecked} caption="Remember me" onChange={setChecked} />
        <CheckBox
          isChecked={!isChecked}
          caption="I agree to a text so long that it does not fit on one line of the screen of a phone"
          error="You must agree to our privacy policy and terms of use"
          onChange={toggle}
        />
        <CheckBox isChecked={false} error="Required" onChange={toggle} />
        <CheckBox isChecked caption="Only shown" />
      </Sample>
      <Sample of="MaterialCheckBox" inRow>
        {statuses.map(each => (
          <MaterialCheckBox key={each} status={each} disabled />
        ))}
        <MaterialCheckBox status="skip" backgroundColor="yellow500" iconColor="yellow900" disabled />
        <MaterialCheckBox status={statuses[turn % 4]} onPress={() => setTurn(turn + 1)} />
      </Sample>
      <Sample of="RoundCheckBox, normal and compact" inRow>
        <RoundCheckBox status={status} onPress={toggle} />
        <RoundCheckBox density={2} status={status} onPress={toggle} />
        <RoundCheckBox status="unchecked" />
        <RoundCheckBox status="checked" />
      </Sample>
      <Sample of="Switch" inRow>
        <Switch accessibilityLabel="Sound" value={isChecked} onValueChange={setChecked} />
        <Switch accessibilityLabel="Opposite" value={!isChecked} onValueChange={toggle} />
        <Switch value disabled />
        <Switch value={isChecked} trackColor={{ false: 'gray', true: 'green' }} onValueChange={setChecked} />
      </Sample>
    </>
  )
}
