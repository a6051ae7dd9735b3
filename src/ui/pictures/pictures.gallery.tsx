/*
 * Shows every picture of the grouped modules at 32 by 32 under its export name. Since whole
 * modules are listed, a new picture in one of them appears without any change here.
 */
import { Specimen, Specimens } from '../gallery/Specimen'
import * as bettingOptions from './bettingOptions'
import * as bottomPanel from './bottomPanel'
import * as brand from './brand'
import type { Picture } from './createPicture'
import * as leagueMenu from './leagueMenu'
import * as liveMarks from './liveMarks'
import * as marks from './marks'

export const title = 'Pictures'

/**
 * `Initials` needs colours and an enclosing `Svg`, so it is no `Picture` and is left out.
 */
const { Initials: _initials, ...brandPictures } = brand

const groups: Record<string, Record<string, Picture>> = {
  'Betting options': bettingOptions,
  'Live marks': liveMarks,
  Marks: marks,
  Brand: brandPictures,
  'Bottom panel': bottomPanel,
  'League menu': leagueMenu,
}

/**
 * Its white strokes would vanish on a light ground.
 */
const FOR_DARK_GROUNDS = ['HamburgerMenu']

export function render() {
  return Object.entries(groups).map(([name, pictures]) => (
    <Specimens key={name} title={name}>
      {Object.entries(pictures).map(([label, Picture]) => (
        <Specimen key={label} label={label} dark={FOR_DARK_GROUNDS.includes(label)}>
          <Picture width={32} height={32} />
        </Specimen>
      ))}
    </Specimens>
  ))
}
