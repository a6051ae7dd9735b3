/**
 * Holds the questions and answers as plain data. FAQ shows them in the order of the list and knows
 * a question by its place in it, and Question opens the answer to the height given with it. Nobody
 * measures the text, so a longer answer needs a greater height, or its end is cut off.
 */
export interface FaqEntry {
  /** To which the answer opens. */
  height: number
  /**
   * Has to fit the fixed height of the question's row, where it may take up to 90% of the width
   * and then wraps.
   */
  question: string
  /**
   * Shown as plain text, in which `\n` starts a new line. Such a break can leave a line partly
   * empty, so count it when choosing the height.
   */
  answer: string
}

/**
 * With the line height of 24 that Question sets, a height of 100 has room for four lines (96), 150
 * for six (144), 200 for eight (192) and 250 for ten (240). Check a changed answer on a narrow
 * screen, where it wraps into more lines. The test of FAQ expects nine entries, so adding or
 * removing one means changing the number there; it also clicks the entries at index 2 and 4. The
 * order can change freely as far as the code goes, since nothing refers to a question by its text.
 */
export const FAQ_ENTRIES: readonly FaqEntry[] = [
  {
    height: 200,
    question: 'Do I need an account to take part?',
    answer:
      'Yes. Sign up with your e-mail address, or with an account that you already have at Google, Facebook or Apple. It is free. Your bet card and your place on the leaderboard belong to that account, so you find both on every phone where you sign in, and nobody else can change them.',
  },
  {
    height: 200,
    question: 'What can I bet on?',
    answer:
      'Spreads, moneylines, totals, props and futures, as straight bets or as legs of a parlay. That goes for every sport that Tavrix shows prices for: football, basketball, baseball, hockey, soccer, tennis and combat sports. If you can open a price, you can track it.',
  },
  {
    height: 200,
    question: 'Can I bet on the same game more than once?',
    answer:
      'Yes. You can back several markets of one game, or the same market again once its price has moved. Each of them is a bet of its own, with its own risk, its own price and its own result, and each counts when the game is over. Your bet card shows them side by side.',
  },
  {
    height: 250,
    question: 'What happens when a bet is a push?',
    answer:
      'A straight bet that pushes gives your risk back. It counts neither as a win nor as a loss, and your profit stays as it was.\nIn a parlay the leg that pushed is left out, and the bet goes on with the other legs at their own prices. One lost leg still loses all of it. When every leg pushes, so does the whole parlay.',
  },
  {
    height: 100,
    question: 'Can I edit or delete my wagers?',
    answer:
      'Yes, at any time on your bet card. It corrects your own book only: your results on the leaderboard stay as they are.',
  },
  {
    height: 100,
    question: 'Is there a prize?',
    answer:
      'No. The Tavrix community competes every week for the top of the table, and each week starts afresh for everybody.',
  },
  {
    height: 100,
    question: 'Do I play with real money?',
    answer:
      'No. Tavrix is a tracking tool. It takes no wagers, holds no money and pays nothing out: you bet at your sportsbook.',
  },
  {
    height: 200,
    question: 'What are units?',
    answer:
      'A unit is the amount that you usually risk on one bet. Someone who risks $10 a game and someone who risks $1,000 can’t be compared in dollars, but they can in units: both win two units when they win twice their usual risk. So the better bettor leads, whatever the size of the bets.',
  },
  {
    height: 150,
    question: 'What if I add a price from a live game?',
    answer:
      'You can add it to your bet card like any other price, and it is settled there when the game is over. It does not count towards your points and your rank on the leaderboard, where everybody bets before the start.',
  },
]
