import { createUsername, validUsername } from '@/services/queries/product'
import { askProduct } from '@/services/requests/askProduct'
import { orNeutral } from './orNeutral'

/** A name that the product service makes up; the empty text when it gives none. */
export const getUsername = (): Promise<string> =>
  orNeutral('', [{}, 'getUsername', 'createUsername'], async () => {
    const answer = await askProduct<{ username?: string | null }>('createUsername', createUsername)
    return answer?.username ?? ''
  })

interface UsernameAnswer {
  valid: boolean
  /** Why it is not: "duplicated", "profanity" or another code. */
  message: string
}

/** Whether the user may take the name; an empty record, which is no yes, when the service doesn't answer. */
export const validateUsername = ({ username }: { username: string }): Promise<Partial<UsernameAnswer>> =>
  orNeutral<Partial<UsernameAnswer>>({}, [{ username }, 'validateUsername', 'validUsername'], async () => {
    const answer = await askProduct<Partial<UsernameAnswer>>('validUsername', validUsername, { username })
    return { valid: answer?.valid ?? false, message: answer?.message ?? '' }
  })
