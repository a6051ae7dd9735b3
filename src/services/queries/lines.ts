/*
 * Asks for prices: those of many events, of one market, of a single line, and their history. Most
 * values are placeholders for the request to fill, but the category of live lines comes from the
 * build configuration and is fixed once the module has loaded.
 */
import { appConfig } from '@/platform/config'
import { fullMaxSequences, toFixedArgument } from './blocks'

/**
 * Empty when the category isn't set. The arguments of liveLines then end in a comma, which GraphQL
 * ignores.
 */
const liveLineCategory = toFixedArgument('catid', appConfig.liveLineCategoryId)

/**
 * Has no field list, so the service sends the lines as one whole value and fields can't be picked
 * here.
 */
const currentLines = `currentLines(eid: <eid>, mtid: <mtid>, marketTypeLayout: <marketTypeLayout>, catid: <catid>)`

/** Lines of listed events; current lines, every book's price, are the bulk of such an answer. */
export const getAllLinesQuery = (withCurrentLines: boolean) => `{
  ${withCurrentLines ? currentLines : ''}
  consensus(eid: <eid>, mtid: <mtid>, marketTypeLayout: <marketTypeLayout>) {
    eid mtid boid partid sbid paid lineid wag perc vol tvol sequence tim
  }
  bestLines(catid: <catid>, eid: <eid>, mtid: <mtid>)
  liveLines(eid: <eid>, mtid: <mtid>, marketTypeLayout: <marketTypeLayout>, ${liveLineCategory})
  ${fullMaxSequences}
}`

export const futureOddsQuery = getAllLinesQuery(true)

/**
 * Without consensus and live lines, `linesMaxSequence` is the only number asked for;
 * formatMaxSequencesQuery files it under `currentLines`.
 */
export const lines = `{
  currentLines(eid: <eid>, mtid: <mtid>, catid: <catid>, marketTypeLayout: "PARTICIPANTS")
  bestLines(catid: <catid>, eid: <eid>, mtid: <mtid>)
  maxSequences { linesMaxSequence }
}`

/**
 * GraphQL has no recursion, so a group's members are written out one level deep.
 */
export const getLineByLineId = `{
  getLineByLineId(lineid: <lineId>, catid: <catid>) {
    lineid mtid eid boid paid sbid tim partid sequence adj pri dp bs team iof ap fpd fpn entrid mtgrp tmid isbestline
    player
    event {
      eid dt des es ic hl slg lid spid seid writeingame eventMarketsCount
      participants {
        partbeid partid eid ih
        source {
          ... on Division { id name shortname favoriteshortname imageurl }
          ... on Conference { id name shortname favoriteshortname favoritename imageurl }
          ... on Player { fn pid lnam hsurl }
          ... on Team { nn sn lid nam cit tmid abbr senam tmblid imageurl }
          ... on ParticipantGroup {
            partgid nam lid
            participants {
              tr ih eid rot psid partid
              source {
                ... on Player { fn pid lnam hsurl }
                ... on Team { nn sn lid nam cit tmid abbr }
              }
            }
          }
        }
      }
    }
    entityReference
  }
}`

/**
 * openingLines takes neither `partid` nor `entrids`, so its answer isn't narrowed to the side
 * whose history is asked for.
 */
export const lineHistoryQuery = `{
  lineHistory(eid: <eid>, mtid: <mtid>, paid: <paid>, partid: <partid>, entrids: <entrids>) { lines }
  openingLines(eid: <eid>, mtid: <mtid>, marketTypeLayout: "PARTICIPANTS", paid: <paid>)
}`
