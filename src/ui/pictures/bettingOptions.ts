/*
 * Pairs each betting choice or outcome with an outline and a main colour. Badges put a white
 * outline on a coloured disc, while plain figures colour the outline itself.
 */
import { badge, figure } from './createPicture'
import { outlines } from './outlines'

export const Yes = badge(outlines.checkBold, 'chateauGreen')
export const No = badge(outlines.closeThick, 'cinnabar')
export const Odd = figure(outlines.dice3, 'rhino2')
export const Even = figure(outlines.dice4, 'rhino2')
/**
 * A scale of 0.7 makes the outline 16.8 units wide instead of the default 14.88; `badge` shifts it
 * by 3.6 to keep it centred.
 */
export const Over = badge(outlines.arrowUpBold, 'smalt', 0.7)
export const Under = badge(outlines.arrowDownBold, 'blueBayoux', 0.7)
export const Away = badge(outlines.airplane, 'waikawaGray')
export const Home = badge(outlines.home, 'azureRadiance')
export const Win = badge(outlines.trophy, 'corn')
export const Loss = badge(outlines.closeThick, 'redOrange')
export const Push = badge(outlines.equal, 'azureRadiance', 0.75)
export const DrawNeither = badge(outlines.handshake, 'comet', 0.68)
export const Player = badge(outlines.account, 'silver', 0.8)
export const Injury = badge(outlines.plusThick, 'guardsmanRed', 0.7)
