import {startTransition, useOptimistic} from 'react'

/**
 * Shows the buyer's choice at once, and the backend's decision after its answer. `choose` has to resolve when the
 * answer has come.
 */
export function useChoice<Value, Choice extends Value>(current: Value, choose: (choice: Choice) => Promise<void>) {
  const [shown, show] = useOptimistic(current)
  function change(choice: Choice) {
    // Inside of the transition, other changes that `choose` makes to the page would wait for the answer too.
    const chosen = choose(choice)
    startTransition(async () => {
      show(choice)
      await chosen
    })
  }
  return [shown, change] as const
}
