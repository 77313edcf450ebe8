import {startTransition, useOptimistic} from 'react'

/**
 * Shows a choice at once, and after the answer what the answer says. The promise of `choose` must end when the answer
 * has come.
 */
export function useChoice<Value, Choice extends Value>(current: Value, choose: (choice: Choice) => Promise<void>) {
  const [shown, show] = useOptimistic(current)
  function change(choice: Choice) {
    const chosen = choose(choice) // Inside of the transition, the page's own changes would wait for the answer too.
    startTransition(async () => {
      show(choice)
      await chosen
    })
  }
  return [shown, change] as const
}
