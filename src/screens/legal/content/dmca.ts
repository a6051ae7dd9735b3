// Every text in square brackets stands for wording that the owner's lawyer writes. Their order and form stay.
import { owner } from '@/platform/config'
import { heading as plainHeading, italic, lettered, paragraph, underlined, type Block } from '../blocks'
import { pageLink, siteName } from '../links'
import { LayerInfo } from './LayerInfo'
import { company, supplied } from './supplied'

/**
 * Puts an empty line above each heading of this document: 'Modifications' becomes
 * '\nModifications'. The imported function is renamed so that this one can take its name, and the
 * calls below all get the extra line.
 */
const heading = (text: string) => plainHeading(`\n${text}`)

/**
 * Both groups are optional in the configuration, so their fields are read with `?.` below, and
 * each use passes along a name to go with a value that may be undefined.
 */
const { lawFirm, pages } = owner

/**
 * The list is built once, when the module loads, so configuration values are fixed from then on.
 * LayerInfo is passed as a component, not called, and can therefore appear twice; each time it
 * completes the sentence ending in a colon just before it. The letters start anew with each
 * `lettered` call: A) to F) for the notice, A) to E) for the counter-notification. There the
 * sample statement shares an array with its introduction, so both belong to C); as an argument of
 * its own it would become D) and push the later items on.
 */
export const DMCA_BLOCKS: Block[] = [
  paragraph(
    `[States that ${company} and its web site ${siteName} (the "Website") are a service provider under the DMCA, and that this policy applies to claims of infringement by users.]`,
  ),
  heading('Notice of Claimed Infringement'),
  paragraph('[Asks whoever claims an infringement to give the designated agent the information below.]'),
  lettered(
    '[The signature of the owner of the right, or of somebody who may act for the owner.]',
    '[The work that is said to be infringed.]',
    '[Where on the Website the material is found.]',
    '[How the claimant can be reached: address, telephone number and e-mail address.]',
    '[A statement of the belief, in good faith, that the use is not authorized.]',
    '[A statement, under penalty of perjury, that the notice is accurate and that the claimant may act.]',
  ),
  paragraph('[Tells to send the notice to the designated agent:]'),
  LayerInfo,
  paragraph(['[Refers to the DMCA for further information.] ', pageLink(pages?.copyrightLaw, 'text of the law')]),
  paragraph([underlined('[Abuse of this procedure.]'), ' [Warns of the consequences of a false notice.]']),
  heading('Take-Down Procedure'),
  paragraph('[Tells what happens to the material and to its user after a valid notice.]'),
  heading('Counter-Notification Procedure'),
  paragraph(
    '[Tells when and why the recipient of a notice may send a counter-notification.]',
    '[Introduces what a counter-notification must hold:]',
  ),
  lettered(
    '[The signature of the user.]',
    '[The removed material, and where it stood.]',
    [
      '[A statement under penalty of perjury, for example in this form:]\n\n',
      italic('[Sample statement: the user believes that the material was removed by mistake.]'),
    ],
    '[The name, the address and the telephone number of the user.]',
    '[Consent to the jurisdiction of a court, and to service of process by the claimant.]',
  ),
  paragraph('[Tells to send the counter-notification to the designated agent:]'),
  LayerInfo,
  paragraph(
    '[States that notices are accepted in English only.]',
    '[Tells that the counter-notification is forwarded to the claimant.]',
    '[Tells that the material is put back within ten to fourteen days, unless the claimant goes to court.]',
  ),
  heading('Customers or Subscribers of the Service Provider'),
  paragraph('[Tells what customers and subscribers agree to.]'),
  heading('Modifications'),
  paragraph('[Reserves the right to change this policy.]'),
  heading('Customer Service Requests'),
  paragraph('[Tells where questions about the service go, which the designated agent does not answer.]'),
  paragraph([
    '\n',
    italic(`[Prepared by] ${supplied(lawFirm?.name, 'law firm')}`),
    ' ',
    pageLink(lawFirm?.page, 'its web site'),
    ' ',
    italic('([year])'),
    '\n',
    italic('[All rights are reserved.]'),
  ]),
]
