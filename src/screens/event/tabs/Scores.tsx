import { useEventDetail } from '../eventScreenContexts'
import { ScrollTab } from '../pages/ScrollTab'
import type { TabScreenProps } from '@/ui/scaffolds'
import { Text } from '@/ui/text'

export function Scores(props: TabScreenProps) {
  const { rawEvent } = useEventDetail()
  return (
    <ScrollTab {...props}>
      <Text size={14}>{rawEvent?.des}</Text>
    </ScrollTab>
  )
}
