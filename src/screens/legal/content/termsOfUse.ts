// Every text in square brackets stands for wording that the owner's lawyer writes. Their order and form stay.
import { owner } from '@/platform/config'
import {
  bold,
  boldParagraph,
  bullets,
  clause,
  heading,
  indented,
  link,
  numbered,
  paragraph,
  underlined,
  type Block,
} from '../blocks'
import { dmcaPage, LegalMail, siteName, SupportMail } from '../links'
import { company, supplied } from './supplied'

/**
 * Either group may be missing from the configuration. The table and the closing credit then still
 * appear: `supplied` fills each gap with a bracketed name, and the links receive an undefined
 * address. Without a licence, for example, the first cell reads [state], and the agency cell reads
 * [licensing agency] as plain text, since LegalCell makes a link only where there is an address.
 */
const { licence, lawFirm } = owner

/**
 * Stands outside the blocks since the date belongs in the page header, which LegalPage fills from
 * its `lastUpdated` property. The header lines appear whenever this holds any text, so the
 * bracketed wording is shown just as a real date would be.
 */
export const TERMS_UPDATED = '[date of the last revision]'

/**
 * Holds the table without its `kind`, which is added where the terms spread it into a block; being
 * exported, it can also be used apart from them. Headers, cells and weights belong together by
 * position, four of each, so a new column needs an entry in all three. The weights add up to 7: in
 * a row 350 wide the columns get 50, 100, 50 and 150. Only the agency and the kind of licence are
 * links, each with its own address, so one can be a link while the other is plain text.
 */
export const LICENSE_TABLE = {
  headers: ['STATE', 'AGENCY', 'NUMBER', 'LICENSE'],
  rows: [
    [
      supplied(licence?.state, 'state'),
      link(supplied(licence?.agency, 'licensing agency'), licence?.agencyPage),
      supplied(licence?.number, 'no.'),
      link(supplied(licence?.kind, 'kind of licence'), licence?.kindPage),
    ],
  ],
  weights: [1, 2, 1, 3],
}

/**
 * Some wording depends on position. The text after the table speaks of the table above. In section
 * 9 the list has 25 items, and the paragraph below refers to 1 to 14 and 15 to 25: the first group
 * ends with harmful software, the second starts with automatic reading. An added, removed or moved
 * item must be matched there. Where more spans follow a clause in the same passage, the clause is
 * spread with `...`, because a passage holds spans, not arrays. In section 8 the link text is the
 * address itself, or a bracketed form when there is none.
 */
export const TERMS_BLOCKS: Block[] = [
  heading('1. Acceptance of the Terms'),
  paragraph(
    `[States that these terms are an agreement between the user and ${company}, and that using ${siteName} or the app accepts it.]`,
  ),
  paragraph(clause('[The company is registered with the agency below.]', '[Tells what the registration allows.]')),
  { kind: 'table', ...LICENSE_TABLE },
  paragraph('[Explains for which of the services the registration in the table above counts.]'),
  boldParagraph('[States that the company takes no bets and pays no winnings.]'),
  paragraph(['[Tells where to find help with a gambling problem.]\n', bold('[Asks to play responsibly.]')]),

  heading('2. Eligibility'),
  paragraph('[Introduces the conditions that every user meets:]'),
  bullets(
    '[The user is at least twenty-one years old.]',
    '[The user may enter into an agreement.]',
    '[The user is in a place where the services are allowed.]',
    '[The user has not been excluded from the services.]',
    '[The user acts for himself or herself.]',
  ),

  heading('3. Changes of the Terms'),
  paragraph('[Tells how changes are made known.]'),
  paragraph(['[Tells from when on a change counts.] ', bold('[Whoever goes on using the services accepts it.]')]),

  heading('4. The Account'),
  paragraph([
    ...clause('[Registration.]', '[Asks for true information and for care with the sign-in.] '),
    bold('[The user answers for everything done with the account.]'),
    ' [Tells to report misuse at once to] ',
    SupportMail,
    '.',
  ]),

  heading('5. Ending the Account'),
  paragraph(
    clause(
      '[By the user.]',
      '[Tells how to delete the account in the app, or by a message to] ',
      SupportMail,
      '. [Tells that questions about deleted data go to] ',
      SupportMail,
      '.',
    ),
    clause('[By the company.]', '[Tells when the company may close or suspend an account.]'),
  ),

  heading('6. Messages from the Company'),
  paragraph(['[Tells which messages users receive, and that they can be ended by writing to] ', SupportMail, '.']),

  heading('7. Information Only'),
  paragraph(clause('[No advice.]', '[States that odds, picks and statistics are information and no advice to bet.]'), [
    underlined('[Past results promise nothing for the future.]'),
    ' [States that the user decides alone about every bet.]',
  ]),
  paragraph(
    '[States that odds and scores come from others and may be late or wrong.]',
    clause('[Local law.]', '[Asks the user to know what the law of his or her place allows.]'),
  ),

  heading('8. Intellectual Property'),
  paragraph('[Tells who owns the content of the services. The user may not:]'),
  bullets(
    '[copy or publish the content;]',
    '[sell it, or build products from it;]',
    '[remove marks of ownership from it.]',
  ),
  paragraph('[Tells what the user may do with the content.]', '[Names the trademarks and their owners.]', [
    ...clause('[Claims of infringement.]', '[Refers to the DMCA policy at]'),
    link(` ${dmcaPage || '[web site]/dmca/'}`, dmcaPage),
  ]),

  heading('9. Prohibited Conduct'),
  paragraph('[Tells that the services are for lawful use.]', '[Tells that the company may watch their use.]', [
    underlined('[The user agrees not to do any of the following:]'),
  ]),
  numbered(
    '[break a law;]',
    '[use the services below the required age;]',
    '[let a minor use the account;]',
    '[give false information;]',
    '[act in the name of somebody else;]',
    '[hold more than one account;]',
    '[sell or hand over an account;]',
    '[use the account of somebody else;]',
    '[collect data of other users;]',
    '[threaten or insult other users;]',
    '[publish unlawful content;]',
    '[publish content that belongs to others;]',
    '[send advertising that nobody asked for;]',
    '[spread harmful software;]',
    '[read the services by automatic means;]',
    '[copy the odds into another product;]',
    '[put a load on the services that hinders others;]',
    '[get around a protection;]',
    '[look for weak points without permission;]',
    '[take the software apart;]',
    '[change the software or build on it;]',
    '[hide the place from which the services are used;]',
    '[manipulate a ranking or a contest;]',
    '[use the services to influence a game;]',
    '[help others with any of this.]',
  ),
  paragraph(
    '[Tells that conduct under items 1 to 14 may be reported to an authority.]',
    '[Tells that conduct under items 15 to 25 may end the account at once.]',
  ),

  heading('10. Content of the Users'),
  paragraph(
    [underlined('[Responsibility.]'), ' [States that users answer for what they publish.]'],
    [underlined('[Right of use.]'), ' [Tells which rights the company receives in it.]'],
  ),

  heading('11. Offers of Others'),
  paragraph(
    '[Tells that the services lead to sportsbooks and other outside offers.]',
    '[States that the company does not run them.]',
    '[Tells that their own terms hold there.]',
    '[Tells that the company may receive a payment from them.]',
    '[Asks to settle disputes about a bet with the sportsbook.]',
    ['[Tells to report a wrong link to] ', SupportMail, '.'],
  ),

  heading('12. The App'),
  paragraph(
    '[Allows the use of the app on the devices of the user.]',
    '[Tells about updates.]',
    '[Names the conditions of the app stores.]',
    '[Tells that the network operator may charge for the connection.]',
  ),

  heading('13. No Warranty'),
  paragraph(
    ['[Introduces the exclusion of warranties.] ', bold('[The services are provided as they are.]')],
    '[States that they may be interrupted or hold errors.]',
    '[Names places where the law does not allow this exclusion.]',
  ),

  heading('14. Indemnity'),
  paragraph(
    '[Tells that the user covers the damage of others for which he or she is the cause.]',
    '[Introduces who is covered:]',
  ),
  indented('[Names the company, its owners, employees, partners and suppliers.]'),
  paragraph('[Tells who leads the defence against a claim.]', '[The duty counts for claims that arise from:]'),
  bullets(
    '[the use of the services;]',
    '[content of the user;]',
    '[a breach of these terms;]',
    '[a breach of a law;]',
    '[a breach of the rights of others;]',
    '[a bet of the user;]',
    '[use of the account by others;]',
    '[false information;]',
    '[harmful software sent by the user.]',
  ),

  heading('15. Limits of Liability'),
  paragraph(
    ['[Introduces the limits.] ', bold('[The company does not pay for lost bets or lost profit.]')],
    '[Names the highest amount.]',
    '[Names places where the law does not allow these limits.]',
  ),

  heading('16. Privacy'),
  paragraph('[Refers to the privacy policy.]'),

  heading('17. Contests and Rankings'),
  paragraph(
    '[Tells which contests and rankings there are.]',
    ['[Defines] ', bold('["Contest"]'), ' [and who may take part.]'],
    ['[Defines] ', bold('["Ranking"]'), ' [and how it is counted.]'],
    clause('[Prizes.]', '[Tells who receives a prize.]\n[Tells who pays taxes on it.]'),
  ),

  heading('18. Availability'),
  paragraph('[Reserves the right to change or end the services.]'),

  heading('19. Events Beyond Control'),
  paragraph('[States that nobody answers for events that he or she cannot control.]'),

  heading('20. Notices'),
  paragraph('[Tells how the company sends notices to the user.]\n[Tells how the user sends notices to the company.]'),

  heading('21. Transfer'),
  paragraph('[Tells who may hand over rights and duties of this agreement.]'),

  heading('22. No Waiver'),
  paragraph('[States that a right that is not used is not lost.]'),

  heading('23. Invalid Provisions'),
  paragraph('[States that the rest of the agreement holds when a provision does not.]'),

  heading('24. Entire Agreement'),
  paragraph('[States that this agreement replaces earlier ones.]'),

  heading('25. Disputes'),
  paragraph(
    clause('[Summary.]', '[Tells in short how disputes are settled.]'),
    clause(
      '[Talking first.]',
      '[Asks to describe the dispute to the company before anything else.] ',
      bold('[Tells how long both sides try to agree.]'),
      ' [Tells to write to] ',
      LegalMail,
    ),
    clause('[Arbitration.]', '[Tells which disputes an arbitrator decides.]'),
    clause('[Rules.]', '[Names the rules of the arbitration.]'),
    clause('[Place.]', '[Tells where it takes place.]'),
    clause('[Costs.]', '[Tells who pays for it.]'),
    clause('[Decision.]', '[Tells what the arbitrator may award.]'),
    clause('[Exceptions.]', '[Names disputes that go to a court.]'),
    [bold('[The user can refuse the arbitration. The refusal:]')],
  ),
  bullets(
    ['[is sent to] ', LegalMail, ';'],
    '[is sent within the stated number of days;]',
    '[names the user and the account;]',
    '[says clearly what is refused.]',
  ),
  paragraph(
    clause('[Effect of a refusal.]', '[Tells what holds in place of the arbitration.]'),
    clause('[No class actions.]', '[Tells that everybody claims for himself or herself.]'),
    clause('[No jury.]', '[Tells that both sides do without a jury.]'),
    clause('[Time limit.]', '[Names the time within which a claim is made.]'),
    clause('[Governing law.]', '[Names the law that holds.]'),
    clause('[Courts.]', '[Names the courts for what is not arbitrated.]'),
    clause('[Secrecy.]', '[Tells what both sides keep to themselves.]'),
    clause('[Many similar claims.]', '[Tells how they are handled. They are:]'),
  ),
  bullets('[put into groups;]', '[decided group by group;]', '[settled by the result where both sides agree.]'),
  paragraph(
    clause('[Changes.]', '[Tells what a change of this section means for running disputes.]'),
    clause('[Invalid parts.]', '[Tells what holds when a part of this section does not.]'),
    clause('[Survival.]', '[Tells that this section holds after the account ends.]'),
    clause('[Questions.]', '[Tells who answers questions about this section.]\n '),
  ),
  {
    kind: 'credit',
    spans: [
      '© ',
      link(supplied(lawFirm?.name, 'law firm'), lawFirm?.page),
      ' ([year]).\n',
      '[All rights are reserved.]',
    ],
  },
]
