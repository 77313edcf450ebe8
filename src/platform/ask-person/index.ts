// In the browser a person plays the phone: where a facility is missing, the stand-in asks what it should answer.

export interface Question {
  title: string
  /** Its address. */
  picture?: string
  text?: string
  fields?: {name: string; label: string; value: string}[]
  /** The first one is the main one. */
  choices: {value: string; label: string}[]
}

export interface Reply {
  choice: string
  fields: Record<string, string>
}

/** `null`: closed without a choice. The signal closes it. */
type Asker = (question: Question, signal: AbortSignal) => Promise<Reply | null>

let ask: Asker = () => Promise.resolve(null)

/** The app hands over what draws the question; this room has no screens. */
export const setAsker = (asker: Asker) => {
  ask = asker
}

/**
 * A step back in the browser closes the question, as a phone's back key would, and one that is still to come doesn't
 * open. The app's own steps below an open question leave it there.
 */
export async function askPerson(question: Question | Promise<Question>) {
  const stepBack = new AbortController()
  // Once the page below has gone: whoever gets the answer may lead away from there, too.
  const onNavigate = ({userInitiated}: NavigateEvent) => userInitiated && setTimeout(() => stepBack.abort())
  // On a wide window the app stands in a frame, and the window keeps the history.
  const {navigation} = window.frameElement ? window.parent : window
  navigation?.addEventListener('navigate', onNavigate)
  try {
    return await ask(await question, stepBack.signal)
  } finally {
    navigation?.removeEventListener('navigate', onNavigate)
  }
}
