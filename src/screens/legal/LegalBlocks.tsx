/*
 * Turns a list of content blocks into React Native elements. LegalBlocks hands each entry to
 * LegalBlock, which picks the layout by kind; the text inside goes through toPassages and toSpans
 * down to toSpan, which settles how a single piece looks. Tables take their own path through
 * LegalTable and LegalCell. A block or a span may also be a component, which is rendered as it is,
 * so content can nest a further LegalBlocks. Nothing here keeps state: the output follows from the
 * blocks passed in.
 */
import { Fragment, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Link, List } from '@/ui/components'
import { palette } from '@/ui/palette'
import { Text } from '@/ui/text'
import type { Block, LinkSpan, Passage, Span } from './blocks'
import { legalStyles } from './legalStyles'
import { LegalLink } from './links'

/**
 * The keys must match the looks a span can carry, since toSpan uses the look as an index. An
 * underlined span comes out bold as well.
 */
const LOOKS = {
  bold: { bold: true },
  underlined: { bold: true, style: legalStyles.underline },
  italic: { italic: true, style: legalStyles.phrase },
}

/**
 * The order of the checks matters: `in` throws on a string, so strings leave first, and a
 * component has neither `url` nor `look`, so it must leave before those are read.
 */
function toSpan(span: Span): ReactNode {
  if (typeof span === 'string') return span
  // The capitalised alias is needed because JSX reads a lowercase tag as a built-in element, not
  // as a variable.
  if (typeof span === 'function') {
    const Named = span
    return <Named />
  }
  // This tests for the key, not for its value: a span made by `link(text, undefined)` still has
  // `url` and must go this way, because it has no `look` for the lookup below.
  if ('url' in span) return <LegalLink {...span} />
  return (
    <Text size={16} {...LOOKS[span.look]}>
      {span.text}
    </Text>
  )
}

/**
 * Wrapping and then flattening one level lets a single span and an array of spans take the same
 * path: 'a' becomes ['a'], and ['a', 'b'] stays ['a', 'b']. An array nested deeper would not be
 * unpacked.
 */
const toSpans = (passage: Passage) =>
  [passage].flat().map((span, index) => <Fragment key={index}>{toSpan(span)}</Fragment>)

/**
 * The blank line goes before each passage except the first, so three passages get two separators
 * and one passage gets none. The separators are bare strings, so the result has to stand inside a
 * Text.
 */
const toPassages = (passages: Passage[]) =>
  passages.map((passage, index) => (
    <Fragment key={index}>
      {index > 0 && '\n\n'}
      {toSpans(passage)}
    </Fragment>
  ))

function LegalCell({ cell }: { cell: string | LinkSpan }) {
  if (typeof cell === 'string') return <Text style={legalStyles.tableText}>{cell}</Text>
  // A link without an address is shown as a plain cell. The recursion ends after one step, because
  // `text` is a string.
  if (!cell.url) return <LegalCell cell={cell.text} />
  return (
    <Link url={cell.url} style={legalStyles.linkTable}>
      {cell.text}
    </Link>
  )
}

/**
 * Header and body rows are built by the same toCells with the same weights, which keeps the
 * columns aligned. Weights are matched by position, so headers, weights and each row need the same
 * number of entries. With weights 1, 2, 1, 3 the second column takes 2/7 of the width.
 */
function LegalTable({ headers, rows, weights }: Extract<Block, { kind: 'table' }>) {
  const toCells = (cells: ReactNode[]) =>
    cells.map((cell, index) => (
      <View key={index} role="cell" style={[styles.cell, { flex: weights[index] }]}>
        {cell}
      </View>
    ))
  return (
    <View style={legalStyles.table}>
      <View role="table" style={styles.grid}>
        <View role="row" style={[styles.row, legalStyles.tableHead]}>
          {toCells(
            headers.map((header) => (
              <Text key={header} numberOfLines={1} adjustsFontSizeToFit style={legalStyles.headText}>
                {header}
              </Text>
            )),
          )}
        </View>
        {rows.map((row, index) => (
          <View key={index} role="row" style={styles.row}>
            {toCells(row.map((cell, column) => <LegalCell key={column} cell={cell} />))}
          </View>
        ))}
      </View>
    </View>
  )
}

function LegalBlock({ block }: { block: Block }) {
  // Components carry no `kind`, so they are handled before the switch. Each remaining kind has its
  // own case; a new kind in Block needs one too.
  if (typeof block === 'function') {
    const Named = block
    return <Named />
  }
  switch (block.kind) {
    case 'heading':
      return (
        <Text bold size={16} role="heading" style={legalStyles.text}>
          {block.text}
        </Text>
      )
    case 'paragraph': {
      const text = (
        <Text size={16} bold={block.look === 'bold'} style={legalStyles.text}>
          {toPassages(block.passages)}
        </Text>
      )
      // Indentation comes from a View around the finished text, with the same style that lists
      // use, so indented paragraphs and lists share their inset.
      return block.look === 'indented' ? <View style={legalStyles.list}>{text}</View> : text
    }
    case 'list':
      return (
        <List
          size={16}
          type={block.type}
          items={block.items.map(toSpans)}
          listStyle={legalStyles.list}
          itemStyle={legalStyles.text}
        />
      )
    case 'table':
      return <LegalTable {...block} />
    // The spans go in as one passage, so they run on without blank lines; line breaks must be part
    // of the strings.
    case 'credit':
      return (
        <Text size={16} align="center" style={legalStyles.copyright}>
          {toSpans(block.spans)}
        </Text>
      )
  }
}

export function LegalBlocks({ blocks }: { blocks: Block[] }) {
  // The index serves as key because blocks have no identity of their own. That suits fixed lists;
  // blocks that were reordered while on screen would be matched to the wrong elements.
  return blocks.map((block, index) => <LegalBlock key={index} block={block} />)
}

/**
 * Neighbouring cells each draw a border of 0.5, which together make a line of 1 between them.
 */
const styles = StyleSheet.create({
  grid: { borderWidth: 1, borderColor: palette.silverChalice },
  row: { flexDirection: 'row' },
  cell: { justifyContent: 'center', borderWidth: 0.5, borderColor: palette.silverChalice },
})
