/*
 * Shows the menu sheet in three settings: opened at the current tabs, opened at the whole menu,
 * and with tabs alone. Each specimen keeps its own open state and choice. A choice made in the
 * sheet closes it, is stored, and flows back both into the sheet as its selection and into the
 * specimen's label.
 */
import { useState } from 'react'

import { Touchable } from '../controls/Touchable'
import { Specimen, Specimens } from '../gallery/Specimen'
import { palette } from '../palette'
import { fs } from '../responsiveSize'
import { Text } from '../text'
import { BottomSheet } from './bottomSheet'
import { StackMenuSheet, type MenuChoice, type MenuEntry } from './stackMenu'

export const title = 'Sheets'

const tabs = ['ODDS', 'PICKS', 'PROPS', 'FUTURES', 'INJURIES', 'WEATHER'].map((label) => ({ id: label, label }))
/**
 * The short label is cut at 12 characters, so 'English Premier League' becomes 'English Prem' in a
 * page header, while its row keeps the full name.
 */
const league = (id: number, label: string): MenuEntry => ({ id, label, shortLabel: label.slice(0, 12), options: tabs })
const menu: MenuEntry[] = [
  league(16, 'NFL'),
  league(5, 'NBA'),
  league(3, 'MLB'),
  { id: 'soccer', label: 'Soccer', options: [league(4, 'Major League Soccer'), league(2, 'English Premier League')] },
  { id: 'tennis', label: 'Tennis', options: [league(23, 'ATP'), league(24, 'WTA')] },
]

/**
 * Without entries the sheet gets no menu and falls back to one made of the selected entry alone;
 * both link labels are then undefined, so neither link is drawn.
 */
function Menu({ label, fromMenu, entries }: { label: string; fromMenu?: boolean; entries?: MenuEntry[] }) {
  const [isOpen, setIsOpen] = useState(false)
  const [choice, setChoice] = useState<MenuChoice>({ selected: menu[0], subSelected: tabs[1] })
  return (
    <Specimen wide label={`${choice.selected.label}, ${choice.subSelected.label}`}>
      <Touchable
        testID={label}
        onPress={() => setIsOpen(true)}
        style={{ padding: fs(12), borderRadius: fs(8), backgroundColor: palette.black }}
      >
        <Text bold size={14} color="inchWorm">
          {label}
        </Text>
      </Touchable>
      <BottomSheet visible={isOpen} onClose={() => setIsOpen(false)}>
        <StackMenuSheet
          {...choice}
          menu={entries}
          backLabel={entries && 'Back'}
          aheadLabel={entries && 'Leagues'}
          openFromMenu={fromMenu}
          setSelected={(chosen) => {
            setIsOpen(false)
            setChoice(chosen)
          }}
        />
      </BottomSheet>
    </Specimen>
  )
}

export function render() {
  return (
    <Specimens title="Menu sheets">
      <Menu label="From the tabs" entries={menu} />
      <Menu label="From the league button" entries={menu} fromMenu />
      <Menu label="Tabs only" />
    </Specimens>
  )
}
