export function parseRecord<T extends object>(text: string | undefined, whenAbsent: T, name: string): T {
  if (!text) return whenAbsent
  try {
    const parsed: unknown = JSON.parse(text)
    if (parsed && typeof parsed === 'object' && !Array.isArray(parsed)) return parsed as T
  } catch {
    // Told below: neither the text nor the parser's message, which quotes it, may reach a log. They hold credentials.
  }
  console.info(`${name} is not readable JSON; the app starts without it.`)
  return {} as T
}
