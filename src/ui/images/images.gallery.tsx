import { Specimen, Specimens } from '../gallery/Specimen'
import * as figures from './figures'
import { Logo, MiniLogo, RotowireLogo, Sparvo } from './logos'

export const title = 'Images'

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
    </>
  )
}
