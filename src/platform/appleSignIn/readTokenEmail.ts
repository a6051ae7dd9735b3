/** The address in an identity token. It is read and no more: only the auth platform can tell a true token. */
export function readTokenEmail(token: string): string | undefined {
  try {
    const bytes = atob(token.split('.')[1].replaceAll('-', '+').replaceAll('_', '/'))
    const escaped = Array.from(bytes, (byte) => `%${byte.charCodeAt(0).toString(16).padStart(2, '0')}`)
    const { email } = JSON.parse(decodeURIComponent(escaped.join(''))) as { email?: unknown }
    return typeof email === 'string' ? email : undefined
  } catch {
    return undefined
  }
}
