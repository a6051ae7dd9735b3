import { parseRecord } from './parseRecord'
import { readConfigText } from './readConfigText'

/** Who stands behind the app, as the legal pages tell it. What isn't given shows as a gap, never as a guess. */
interface Owner {
  company?: string
  /** Takes legal notices; the users' own questions go to `addresses.support`. */
  legalMail?: string
  /** Receives notices of copyright infringement. */
  agent?: { name?: string; firm?: string; street?: string; city?: string; fax?: string }
  /** The registration under which the company may advertise sportsbooks. */
  licence?: { state?: string; agency?: string; agencyPage?: string; number?: string; kind?: string; kindPage?: string }
  /** The law firm that prepared the texts. */
  lawFirm?: { name?: string; page?: string }
  /** Outside pages to which the texts refer. */
  pages?: {
    copyrightLaw?: string
    cookies?: string
    webBeacons?: string
    managingCookies?: string
    flashCookies?: string
    doNotTrack?: string
  }
}

const localOwner: Owner = {
  legalMail: 'legal@tavrix.example',
  pages: {
    copyrightLaw: 'https://law.example/17/512',
    cookies: 'https://cookies.example',
    webBeacons: 'https://cookies.example/web-beacons',
    managingCookies: 'https://cookies.example/managing',
    flashCookies: 'https://flash.example/cookies',
    doNotTrack: 'https://do-not-track.example',
  },
}

export const readOwner = (usesLocalServices: boolean): Owner =>
  parseRecord<Owner>(readConfigText('OWNER'), usesLocalServices ? localOwner : {}, 'OWNER')
