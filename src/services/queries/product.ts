/**
 * Holds the texts for blog posts, accounts, bet reports and the Twitter feed. Bare braces make
 * each one a GraphQL query, sendReport included.
 */
export const blogLatestPosts = `{ getBlogLatestPosts { ID description image link } }`

export const createUsername = `{ createUsername { username } }`

export const validUsername = `{ validUsername(username: <username>) { valid message } }`

export const createUserByCode = `{ createUserByCode(email: <email>) { success } }`

export const refreshUserCode = `{ refreshUserCode(email: <email>, newLogin: <newLogin>) { success } }`

export const betReportQuery = `{ sendReport(to: <to>, subject: <subject>, message: <message>) { success message } }`

const post = `id text image date twitter`

/**
 * The two ids stand in quotes within the template, so they reach the service as strings even when
 * they are numbers.
 */
export const twitterQuery = `{
  getTwitterFeed(
    first: <first>, second: <second>, firstPartid: "<firstPartid>", secondPartid: "<secondPartid>",
    eid: <eid>, eventDate: <eventDate>
  ) {
    first { ${post} }
    second { ${post} }
    firstCacheStatus secondCacheStatus
  }
}`
