/*
 * Builds the league menu's icons in pairs, blue when selected and grey when not. Both tints are
 * set in one place, so the pairs cannot drift apart in colour.
 */
import { figure } from './createPicture'
import { outlines } from './outlines'

/**
 * Takes the bare outline, so each pair below differs only in what is passed and which helper is
 * called.
 */
const selected = (outline: string) => figure(outline, 'azureRadiance')
const unselected = (outline: string) => figure(outline, 'tundora')

/**
 * The one pair that changes shape as well as tint: a different calendar outline is used for each
 * state. The other pairs reuse a single outline and tell their state by colour alone.
 */
export const TodaySelected = selected(outlines.calendarToday)
export const TodayUnselected = unselected(outlines.calendarTodayOutline)
export const FootballSelected = selected(outlines.football)
export const FootballUnselected = unselected(outlines.football)
export const BasketballSelected = selected(outlines.basketball)
export const BasketballUnselected = unselected(outlines.basketball)
export const BaseballSelected = selected(outlines.baseball)
export const BaseballUnselected = unselected(outlines.baseball)
export const HockeySelected = selected(outlines.hockeySticks)
export const HockeyUnselected = unselected(outlines.hockeySticks)
export const SoccerSelected = selected(outlines.soccer)
export const SoccerUnselected = unselected(outlines.soccer)
export const TennisSelected = selected(outlines.tennisBall)
export const TennisUnselected = unselected(outlines.tennisBall)
export const FightingSelected = selected(outlines.boxingGlove)
export const FightingUnselected = unselected(outlines.boxingGlove)
export const OthersSelected = selected(outlines.trophy)
export const OthersUnselected = unselected(outlines.trophy)
