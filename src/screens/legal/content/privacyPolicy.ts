// Every text in square brackets stands for wording that the owner's lawyer writes. Their order and form stay.
import { owner } from '@/platform/config'
import { bold, bullets, clause, heading, indented, paragraph, type Block } from '../blocks'
import { dmcaPage, FlashLink, LegalMail, pageLink, siteName } from '../links'
import { company } from './supplied'

/**
 * `pages` may be missing from the configuration. Each address is then undefined, and `pageLink`
 * still receives the name given next to it.
 */
const { pages } = owner

/**
 * Kept apart from the blocks because LegalPage takes the date as a property of its own. Any text
 * here, even a bracketed one, makes that page show the date and the covered site in its header.
 */
export const PRIVACY_UPDATED = '[date of the last revision]'

/**
 * Brackets decide the spacing here. An array is one passage, whose pieces run on in a line;
 * separate arguments to `paragraph` are parted by blank lines. So `paragraph(clause('Warning:',
 * 'x'))` gives "Warning: x" on one line, while spreading the clause would tear it into three
 * passages. `clause` puts a space after its bold opening, but other spaces and the full stops
 * after links must be written out. LegalMail and FlashLink are passed uncalled. Section numbers,
 * and i. to iv. in section 6, are typed by hand, so an inserted entry means renumbering those
 * after it.
 */
export const PRIVACY_BLOCKS: Block[] = [
  paragraph('[Tells what this policy is, and which information it covers.]'),
  paragraph(clause('“Company”', `[means ${company}, which runs the listed sites.]`)),
  paragraph([bold('“User”'), ' or ', bold('“You”'), ' [mean everybody who uses the sites or the app.]']),
  paragraph('[This policy applies to:]'),
  bullets(
    `[the web site ${siteName};]`,
    '[the app;]',
    '[messages between the user and the company;]',
    '[pages of the company on social networks;]',
    '[advertising that leads to the sites.]',
  ),
  paragraph('[It does not apply to information that is collected:]'),
  bullets('[by the company outside the sites and the app;]', '[by others, such as a linked sportsbook.]'),
  paragraph([
    '[Asks to read this policy.] ',
    bold('[Whoever uses the sites agrees to it.]'),
    ' [Tells that it may change.]',
  ]),

  heading('1. Changes of This Policy'),
  paragraph('[Tells how changes are made known.]'),

  heading('2. Minors'),
  paragraph('[States that the sites are not for persons under twenty-one, and that their data is deleted.]'),

  heading('3. Which Information Is Collected, and How'),
  paragraph('[The company collects information:]'),
  bullets(
    '[by which a person can be known;]',
    '[about a person without a name;]',
    '[about the device and the connection.]',
  ),
  paragraph('[It collects it:]'),
  bullets('[from the user;]', '[automatically while the sites are used;]', '[from business partners.]'),
  heading('Information That You Provide'),
  paragraph('[This may be:]'),
  bullets(
    '[what is given at the registration;]',
    '[settings, favourites and tracked bets;]',
    '[messages to the company;]',
    '[answers to questions of the company;]',
    '[details of a purchase;]',
    '[what is searched for.]',
  ),
  heading('Information Collected Automatically'),
  paragraph('[This may be:]'),
  bullets('[details of visits;]', '[details of the device;]', '[the place of the device.]'),
  paragraph('[It allows the company to:]'),
  bullets('[count the visitors;]', '[remember settings;]', '[make searches faster;]', '[know a user who comes again.]'),
  paragraph('[It is collected by:]'),
  bullets(
    clause(
      '[Browser cookies.]',
      '[Tells what they are and how to refuse them. More about them:] ',
      pageLink(pages?.cookies, 'site about cookies'),
      '.',
    ),
    clause('[Flash cookies.]', '[Tells what they are. How to turn them off is told on this] ', FlashLink, '.'),
    clause(
      '[Web beacons.]',
      '[Tells what they are. More about them:] ',
      pageLink(pages?.webBeacons, 'page about web beacons'),
      '.',
    ),
  ),
  paragraph('[Tells whether this information is tied to a person.]'),
  heading('Cookies and Tracking by Others'),
  paragraph(
    '[Tells that advertisers and service providers may use cookies of their own.]',
    '[Tells that the company does not control them.]',
  ),
  heading('Social Networks and Plug-Ins'),
  paragraph('[Tells what a social network learns when its buttons or its sign-in are used.]'),

  heading('4. How the Information Is Used'),
  paragraph('[The company uses the information to:]'),
  bullets(
    '[show the sites and the app;]',
    '[run the account;]',
    '[answer questions;]',
    '[send notices about the account;]',
    '[fulfil an agreement;]',
    '[tell about changes;]',
    '[let users take part in features;]',
    '[improve the services;]',
    '[show fitting offers;]',
    '[measure advertising;]',
    '[protect the services;]',
    '[prevent fraud;]',
    '[fulfil duties under the law;]',
    '[do what the user has agreed to.]',
  ),

  heading('5. With Whom It Is Shared'),
  paragraph(
    '[Tells what the company does with information that concerns no single person.]',
    '[It may share personal information with:]',
  ),
  bullets(
    '[companies of the same group;]',
    '[service providers;]',
    '[a buyer of the company;]',
    '[business partners to whom the user agreed;]',
    '[others whom the company names when it asks.]',
  ),

  heading('6. Special Cases of Disclosure'),
  paragraph('[The company may also disclose information:]'),
  indented(
    'i. [to obey a court or an authority;]',
    'ii. [to enforce its agreements;]',
    'iii. [to protect rights and safety;]',
    'iv. [to prevent fraud.]',
  ),

  heading('7. Your Choices'),
  paragraph('[Tells how to see and to change the own data.]', '[Tells how to limit its use:]'),
  bullets(
    clause(
      '[Tracking technologies and advertising.]',
      '[Tells how a browser refuses cookies. For Flash cookies see this] ',
      FlashLink,
      '. [More about managing cookies:] ',
      pageLink(pages?.managingCookies, 'page about managing cookies'),
      '.',
    ),
  ),
  paragraph('[Tells how to refuse advertising that others choose by interests.]'),

  heading('8. Do-Not-Track Signals'),
  paragraph([
    '[Tells how the sites treat such a signal. More about it:] ',
    pageLink(pages?.doNotTrack, 'site about do-not-track'),
    '.',
  ]),

  heading('9. International Users'),
  paragraph('[Tells in which country the information is kept.]'),

  heading('10. Security of the Information'),
  paragraph(
    '[Tells how the information is protected.]',
    clause('Warning:', '[States that no transmission over the internet is fully safe.]'),
  ),

  heading('11. California Privacy Rights'),
  paragraph(
    '[Tells which rights the law of California gives.]',
    ['[Tells how to ask what was shared for advertising, by a message to] ', LegalMail, '.'],
    ['[Tells how to ask for deletion, by a message to] ', LegalMail, '. [Tells when an answer comes.]'],
  ),

  heading('12. Links to Other Web Sites'),
  paragraph('[States that this policy does not hold on other web sites.]'),

  heading('13. No Rights of Others'),
  paragraph('[States that this policy gives no rights to anybody but the users and the company.]'),

  heading('14. DMCA Take-Down Requests'),
  paragraph([
    '[Refers to the DMCA policy at] ',
    pageLink(dmcaPage, 'web site'),
    ' [for claims of infringement.]\n[Tells that notices may be forwarded to the user concerned.]',
  ]),

  heading('15. Contact'),
  paragraph(['[Tells to send questions about this policy to] ', LegalMail, '.']),
]
