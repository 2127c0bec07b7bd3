/*
 * Shows the search bar in three looks, then one sample for each entry of textFieldVariants, so a
 * variant added to that list appears here without further work. Each of those samples draws the
 * same four states: editable, filled, with an error and disabled.
 */
import { useState } from 'react'
import { MaterialCard } from '#/ui/cards/MaterialCard'
import { Searchbar } from '#/ui/inputs/Searchbar'
import { TextField } from '#/ui/inputs/TextField'
import { textFieldVariants } from '#/ui/inputs/textFieldLook'
import { Column } from '#/ui/layout/Column'
import { Sample } from './Sample'

export function TextFields() {
  // Shared by the first field of every variant, so typing into one shows the same text in all of
  // them. The other fields have fixed values. The first field also has a placeholder, except in
  // the singleRowStacked variant.
  const [text, setText] = useState('')
  // Feeds the first search bar only; the second has a fixed value and the third lets touches pass
  // through.
  const [search, setSearch] = useState('')
  return (
    <>
      <Sample of="Searchbar">
        <Column alignItems="stretch" gap="s">
          <Searchbar
            variant="surface"
            cornerType="roundedRectangle"
            value={search}
            onChangeText={setSearch}
          />
          <Searchbar variant="bright" cornerType="round" value="Bench press" />
          <Searchbar variant="surface" cornerType="round" placeholder="Only looks" pointerEvents="none" />
        </Column>
      </Sample>
      {textFieldVariants.map(variant => (
        <Sample key={variant} of={`TextField, ${variant}`}>
          <MaterialCard backgroundColor="bgGroupedPrimary" padding="none" gap="s" noShadow>
            <TextField
              variant={variant}
              label="Label"
              dataLabel="kg"
              placeholder={variant === 'singleRowStacked' ? undefined : 'Placeholder'}
              leftIcon="dumbbell"
              value={text}
              onChangeText={setText}
            />
            <TextField variant={variant} label="Label" dataLabel="kg" rightIcon="dumbbell" value="Filled" />
            <TextField variant={variant} label="Label" value="Wrong" error="Required" />
            <TextField variant={variant} label="Label" value="Disabled" disabled />
          </MaterialCard>
        </Sample>
      ))}
    </>
  )
}
