// A browser lacks some of a phone's facilities, such as a map service. There the app asks the person what the phone
// would answer.

export interface Question {
  title: string
  picture?: string
  text?: string
  fields?: {name: string; label: string; value: string}[]
  /** The first choice is the main button. */
  choices: {value: string; label: string}[]
}

export interface Reply {
  choice: string
  fields: Record<string, string>
}

/** Answers null if the person closes the question without a choice. The signal closes it from outside. */
type Asker = (question: Question, signal: AbortSignal) => Promise<Reply | null>

let ask: Asker = () => Promise.resolve(null)

/** `app` provides the function that draws the question, since this room has no screens. */
export const setAsker = (asker: Asker) => {
  ask = asker
}

/**
 * Going back in the browser closes the open question, as a phone's back key would, and a question that is still being
 * prepared doesn't open. Steps that the app takes by itself leave the question open.
 */
export async function askPerson(question: Question | Promise<Question>) {
  const stepBack = new AbortController()
  // The timeout lets the page below close first, because the caller may lead to another page when it gets the answer.
  const onNavigate = ({userInitiated}: NavigateEvent) => userInitiated && setTimeout(() => stepBack.abort())
  // On a wide window the app stands in a frame, and the history belongs to the window around it.
  const {navigation} = window.frameElement ? window.parent : window
  navigation?.addEventListener('navigate', onNavigate)
  try {
    return await ask(await question, stepBack.signal)
  } finally {
    navigation?.removeEventListener('navigate', onNavigate)
  }
}
