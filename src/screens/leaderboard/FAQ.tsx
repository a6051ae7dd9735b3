/*
 * Lists the questions and holds the index of the open one. As there is a single index, opening a
 * question closes the one before.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { Text } from '@/ui/text'
import { FAQ_ENTRIES } from './faqEntries'
import { Question } from './Question'

/** Questions of which one at a time shows its answer. */
export function FAQ() {
  // Undefined means that all are closed. The first question has index 0, so compare with `===` and
  // don't test for truth.
  const [open, setOpen] = useState<number>()
  return (
    <View>
      <Text bold size={18} spacing={1} align="center">
        FREQUENT QUESTIONS
      </Text>
      {FAQ_ENTRIES.map((entry, index) => (
        <Question
          key={`Question #${index}`}
          {...entry}
          isOpen={open === index}
          onPress={() => setOpen(open === index ? undefined : index)}
        />
      ))}
    </View>
  )
}
