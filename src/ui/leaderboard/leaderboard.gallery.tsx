/*
 * Shows both boards with invented users, the list in a light scheme and the home board in a dark
 * one. The data reaches them through the Redux store, so whoever calls `render` must supply a
 * store provider.
 */
import { NavigationContainer } from '@react-navigation/native'

import { useState } from 'react'
import { useDispatch } from 'react-redux'

import { GET_TOP_10_USERS } from '@/state/actionTypes/leaderBoardActionTypes'

import { Specimens } from '../gallery/Specimen'
import { HomeBoard } from './HomeBoard'
import { LeaderBoard } from './LeaderBoard'
import type { ToRowStyle } from './styles'

export const title = 'Leaderboard'

/**
 * Odd and even ranks alternate, so neighbouring rows differ in ground.
 */
const light: ToRowStyle = (rank) => ({ text: 'black', background: rank % 2 ? 'white' : 'wildSand' })
const dark: ToRowStyle = (rank) => ({ text: 'white', background: rank % 2 ? 'mineShaft' : 'codGray' })

const NAMES = 'Ace Bo Cy Dot Eve Fay Gus Hal Ivy Joe'.split(' ')
/**
 * Place 3 gives rank 4, a 27-13-0 record and 6.5 units; from place 7 on the units are negative, so
 * both signs appear.
 */
const top10users = NAMES.map((username, place) => ({
  userId: username,
  username,
  rank: place + 1,
  win: 30 - place,
  loss: 10 + place,
  push: place % 3,
  units: 12.5 - place * 2,
  actionPoints: 900 - place * 40,
}))
/**
 * Rank 57 lies outside the ten listed users.
 */
const lastWeekPosition = { ...top10users[3], userId: 'me', username: 'Your own name', rank: 57 }

function Boards() {
  const dispatch = useDispatch()
  // The initializer runs during the first render, before the boards below are rendered, so they
  // find the store already filled.
  useState(() => {
    dispatch({ type: GET_TOP_10_USERS, payload: { top10users, lastWeekPosition, lastWeekID: 'week' } })
  })
  return (
    <>
      <Specimens title="List">
        <LeaderBoard toRowStyle={light} />
      </Specimens>
      <Specimens title="Home board">
        <HomeBoard toRowStyle={dark} />
      </Specimens>
    </>
  )
}

export function render() {
  return (
    <NavigationContainer>
      <Boards />
    </NavigationContainer>
  )
}
