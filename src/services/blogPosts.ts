import { services } from './clients'
import { readRoot } from './graphqlClient'
import { blogLatestPosts } from './queries/product'
import { sendQueryFailure } from './queryFailure'
import { TAVRIX_SERVICE } from './serviceNames'

export interface BlogPost {
  link: string
  image: { uri: string }
  description: string
}

interface ServicePost {
  link: string
  image: string
  description: string
}

export async function getBlogLatestPosts(): Promise<BlogPost[]> {
  try {
    const answer = await services.tavrixService.graphiqlGet(TAVRIX_SERVICE, blogLatestPosts)
    const posts = readRoot<ServicePost[]>(answer, 'getBlogLatestPosts', [])
    return posts.map(({ link, image, description }) => ({ link, image: { uri: image }, description }))
  } catch (error) {
    sendQueryFailure({}, error, 'getBlogLatestPosts', 'blogLatestPosts')
    return []
  }
}
