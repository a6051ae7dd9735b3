/*
 * Draws a gallery page of the app's pictures: logos, figures, league badges and several sets of
 * larger images. The logos are listed by hand, each with its own size, while the rest is read from
 * module exports and the badge table. A new export in one of those modules therefore appears here
 * by itself, labelled with its export name.
 */
import { Specimen, Specimens } from '../gallery/Specimen'
import { Image } from 'react-native'

import * as events from './events'
import * as figures from './figures'
import * as information from './information'
import * as injuries from './injuries'
import { LeagueLogos } from './leagueLogos'
import * as predictions from './predictions'
import * as scenes from './scenes'
import { Logo, MiniLogo, RotowireLogo, Sparvo } from './logos'

export const title = 'Images'

/**
 * Each key serves as heading and React key. 'Scenes' is also compared in render to choose the dark
 * ground, so renaming it here means renaming it there.
 */
const sets = {
  Scenes: scenes,
  'No events': events,
  'No injuries': injuries,
  Information: information,
  Predictions: predictions,
}

/**
 * Figures are drawn as components, so each export of that module must be one, while the exports in
 * the sets are passed to Image as sources. League ids that share a badge get a specimen each.
 */
export function render() {
  return (
    <>
      <Specimens title="Logos">
        <Specimen wide dark label="Logo">
          <Logo width={288} height={84} />
        </Specimen>
        <Specimen dark label="MiniLogo">
          <MiniLogo width={60} height={60} />
        </Specimen>
        <Specimen dark label="Sparvo">
          <Sparvo width={70} height={40} />
        </Specimen>
        <Specimen label="RotowireLogo">
          <RotowireLogo width={80} height={28} />
        </Specimen>
      </Specimens>
      <Specimens title="Figures">
        {Object.entries(figures).map(([label, Figure]) => (
          <Specimen key={label} label={label}>
            <Figure width={44} height={44} />
          </Specimen>
        ))}
      </Specimens>
      <Specimens title="League badges">
        {Object.entries(LeagueLogos).map(([lid, logo]) => (
          <Specimen key={lid} label={lid}>
            <Image source={logo} style={{ width: 30, height: 30 }} />
          </Specimen>
        ))}
      </Specimens>
      {Object.entries(sets).map(([name, pictures]) => (
        <Specimens key={name} title={name}>
          {Object.entries(pictures).map(([label, source]) => (
            <Specimen key={label} label={label} wide dark={name === 'Scenes'}>
              <Image source={source} resizeMode="contain" style={{ width: '100%', height: 180 }} />
            </Specimen>
          ))}
        </Specimens>
      ))}
    </>
  )
}
