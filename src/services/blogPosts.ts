/*
 * Fetches the latest blog posts and shapes them for display, with the picture's address as an
 * image source.
 */
import { askProduct } from './requests/askProduct'
import { blogLatestPosts } from './queries/product'
import { sendQueryFailure } from './queryFailure'
import { readRows } from './readEvents'

interface BlogPost {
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
    const posts = await askProduct<(ServicePost | null)[]>('getBlogLatestPosts', blogLatestPosts)
    return readRows(posts).map(({ link, image, description }) => ({ link, image: { uri: image }, description }))
  } catch (error) {
    // The failure is reported and not thrown on, so to the caller it looks the same as having no
    // posts.
    sendQueryFailure({}, error, 'getBlogLatestPosts', 'blogLatestPosts')
    return []
  }
}
