/*
 * Passes its children a delay that grows with the index and stops growing at row 10.
 */
import type { ReactNode } from 'react'
import { AnimatedView } from '@/ui/components'

const STEP = 500
const LONGEST = 5000

/** Rows appear one after the other. */
export const FadingRow = ({ index, children }: { index: number; children: ReactNode }) => (
  <AnimatedView delay={Math.min(index * STEP, LONGEST)}>{children}</AnimatedView>
)
