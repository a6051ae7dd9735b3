/*
 * Shows the context's message in a bar at the bottom of the card and hides it after five seconds.
 * The message stays in the context; local state just remembers which one has had its time.
 */
import { use, useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { EDIT_BET_TYPE, FAILURE_REPORT_BET_TYPE, SUCCESS_REPORT_BET_TYPE } from '@/rules/bets'
import type { BetCardMessage } from '@/state/routes'
import { palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import { Text } from '@/ui/text'
import { BetCardScreenContext } from './betCardScreenContext'

const PATIENCE = 5000

/**
 * The two report types carry their outcome in the type, so `success` chooses the words for an edit
 * alone.
 */
function getNotice({ type, success }: BetCardMessage): string | undefined {
  switch (type) {
    case EDIT_BET_TYPE:
      return success ? 'Your bet was updated.' : 'Your change could not be saved.'
    case SUCCESS_REPORT_BET_TYPE:
      return 'Your report was sent. Thank you.'
    case FAILURE_REPORT_BET_TYPE:
      return 'Your report could not be sent. Try again later.'
  }
}

/** Tells for a moment how the work of the editor ended. */
export function BetNotice() {
  const { message } = use(BetCardScreenContext)
  const [seen, setSeen] = useState<BetCardMessage | null>(null)
  useEffect(() => {
    // A new message clears the running timer through the cleanup and gets the full five seconds
    // itself.
    const timer = setTimeout(() => setSeen(message), PATIENCE)
    return () => clearTimeout(timer)
  }, [message])

  // Compared by reference, so a later message with the same content shows again.
  if (!message || message === seen) return null
  return (
    <View role="status" style={[styles.notice, !message.success && styles.failure]}>
      <Text bold size={14} color="white" align="center">
        {getNotice(message)}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  notice: {
    position: 'absolute',
    bottom: fs(24),
    left: fs(16),
    right: fs(16),
    padding: fs(14),
    borderRadius: fs(10),
    backgroundColor: palette.black,
  },
  failure: { backgroundColor: palette.alizarinCrimson },
})
