import {startTransition, useOptimistic} from 'react'

/** A choice that shows with the press, and stands in the end as the answer says. `choose` ends when that has come. */
export function useChoice<Value, Choice extends Value>(current: Value, choose: (choice: Choice) => Promise<void>) {
  const [shown, show] = useOptimistic(current)
  function change(choice: Choice) {
    const chosen = choose(choice) // in the transition, its own changes to the page would wait for the answer too
    startTransition(async () => {
      show(choice)
      await chosen
    })
  }
  return [shown, change] as const
}
