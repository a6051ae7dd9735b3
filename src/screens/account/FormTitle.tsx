import type { ReactNode } from 'react'
import { Text, type TextProps } from '@/ui/text'

/** A headline of the log-in frame: white, with its `accent` lines in the brand's colour. */
export function FormTitle({ accent = false, children }: { accent?: boolean; children: ReactNode }) {
  return (
    <Text {...headline} color={accent ? 'inchWorm' : 'white'}>
      {children}
    </Text>
  )
}

const headline: TextProps = { bold: true, family: 'NotoSerif', size: 40, lineHeight: 48, align: 'center' }
