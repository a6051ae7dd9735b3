/*
 * Compares settings by their JSON text, so a caller may build an equal object on every render and
 * still get the same merged one back.
 */
import { useState } from 'react'

import { mergeSettings, type AnalysisChartSettings } from './settings'

/** The merged settings, made anew when their text changes. */
export function useProps({ settings }: { settings: AnalysisChartSettings }) {
  const text = JSON.stringify(settings)
  const [held, setHeld] = useState(() => ({ text, merged: mergeSettings(settings) }))
  if (held.text === text) return held.merged
  const merged = mergeSettings(settings)
  // Setting state while rendering makes React render again at once; the texts then match, which
  // ends it.
  setHeld({ text, merged })
  return merged
}
