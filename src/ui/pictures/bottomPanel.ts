/*
 * Single-colour icons in which the grey tint marks the resting state and blue, with a filled
 * outline, the selected one.
 */
import { figure } from './createPicture'
import { outlines } from './outlines'

export const Today = figure(outlines.calendarTodayOutline, 'tundora')
export const Picks = figure(outlines.checkDecagramOutline, 'tundora')
export const PicksSelected = figure(outlines.checkDecagram, 'azureRadiance')
export const MyBets = figure(outlines.ticketConfirmationOutline, 'tundora')
export const Profile = figure(outlines.accountCircleOutline, 'tundora')
