import { Text } from '@/ui/text'

/** The television stations of a game; nothing without any. */
export function WatchOn({ stations }: { stations: string }) {
  if (!stations) return null
  return (
    <Text color="silver" align="center" numberOfLines={1}>
      {'Watch on:\u00a0'}
      <Text bold color="silver">
        {stations}
      </Text>
    </Text>
  )
}
