type Values = Readonly<Record<string, unknown>>

interface Choice {
  chosen: Values
  /** What the choice has replaced. */
  before: Record<string, unknown>
}

/** Remembers what the user's choices have replaced, until the cloud store has given its word on them. */
export function trackChoices() {
  let open: Choice[] = []
  const confirm = (choice: Choice) => {
    open = open.filter((each) => each !== choice)
  }
  return {
    confirm,

    add(chosen: Values, held: Values): Choice {
      const changed = Object.keys(chosen).filter((field) => chosen[field] !== held[field])
      const choice = { chosen, before: Object.fromEntries(changed.map((field) => [field, held[field]])) }
      open.push(choice)
      return choice
    },

    /** Gives what is to come back: nothing where something else has been chosen since. */
    refuse<Held extends Values>(choice: Choice, held: Held): Partial<Held> {
      const later = open.slice(open.indexOf(choice) + 1)
      confirm(choice)
      const back: Record<string, unknown> = {}
      for (const [field, value] of Object.entries(choice.before)) {
        const next = later.find(({ before }) => field in before)
        // Should that one be refused as well, it must not bring this one back.
        if (next) next.before[field] = value
        else if (held[field] === choice.chosen[field]) back[field] = value
      }
      return back as Partial<Held>
    },
  }
}
