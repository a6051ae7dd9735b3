/*
 * Builds the address of the designated agent and the note below it from the configuration, and
 * exports them as a component that can itself stand as a block in a longer document.
 */
import { owner } from '@/platform/config'
import { bold, boldParagraph, indented, type Block } from '../blocks'
import { LegalBlocks } from '../LegalBlocks'
import { LegalMail } from '../links'
import { supplied } from './supplied'

/**
 * The agent may be absent from the configuration; `owner` itself must exist. Each field is then
 * read with `?.`, and `supplied` puts its bracketed name in the gap, such as [street].
 */
const { agent } = owner

/**
 * The address is one array, hence one passage: its lines break only at the `\n` inside the
 * strings. As separate arguments they would be parted by blank lines.
 */
const CONTACT: Block[] = [
  indented([
    `${supplied(agent?.name, 'name of the designated agent')}\n`,
    bold(supplied(agent?.firm, "agent's law firm")),
    `\n${supplied(agent?.street, 'street')}\n${supplied(agent?.city, 'city, state and ZIP code')}`,
    `\nFax: ${supplied(agent?.fax, 'fax number')}\nEmail: `,
    LegalMail,
  ]),
  boldParagraph(
    '[Asks not to send other inquiries to the designated agent, who only receives valid notices under the DMCA.]',
  ),
]

/** Where notices of infringement go. */
export const LayerInfo = () => <LegalBlocks blocks={CONTACT} />
