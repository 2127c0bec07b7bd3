import type { ComponentType } from 'react'
import { BlockGraphs } from './BlockGraphs'
import { Bullets } from './Bullets'
import { Buttons } from './Buttons'
import { Calendars } from './Calendars'
import { Callouts } from './Callouts'
import { Cards } from './Cards'
import { ChartPieces } from './ChartPieces'
import { Checks } from './Checks'
import { Chips } from './Chips'
import { Choices } from './Choices'
import { Controls } from './Controls'
import { Dialogs } from './Dialogs'
import { Forms } from './Forms'
import { Headers } from './Headers'
import { Icons } from './Icons'
import { Images } from './Images'
import { Inputs } from './Inputs'
import { Layout } from './Layout'
import { Legacy } from './Legacy'
import { Menus } from './Menus'
import { Progress } from './Progress'
import { Selection } from './Selection'
import { Settings } from './Settings'
import { Sheets } from './Sheets'
import { Sliders } from './Sliders'
import { Tabs } from './Tabs'
import { Texts } from './Texts'
import { TextFields } from './TextFields'
import { Typefaces } from './Typefaces'

/** One section for each family of widgets, under the name by which the address asks for it. */
export const sections: Record<string, ComponentType> = {
  typefaces: Typefaces,
  icons: Icons,
  layout: Layout,
  buttons: Buttons,
  controls: Controls,
  cards: Cards,
  choices: Choices,
  texts: Texts,
  menus: Menus,
  dialogs: Dialogs,
  legacy: Legacy,
  forms: Forms,
  inputs: Inputs,
  textFields: TextFields,
  selection: Selection,
  headers: Headers,
  progress: Progress,
  sliders: Sliders,
  blockGraphs: BlockGraphs,
  sheets: Sheets,
  callouts: Callouts,
  settings: Settings,
  calendars: Calendars,
  images: Images,
  charts: ChartPieces,
  bullets: Bullets,
  checks: Checks,
  chips: Chips,
  tabs: Tabs,
}
