// A browser lacks some of a phone's facilities, such as a map service. There the app asks the person what the phone
// would answer.
import {getOuterWindow} from '../outer-window'

export interface Question {
  title: string
  picture?: string
  text?: string
  fields?: {name: string; label: string; value: string}[]
  /** The first choice is the main button. */
  choices: {value: string; label: string}[]
  /** Called before the question shows, because people can go on while the browser loads the sheet for it. */
  isStillWanted?: () => Promise<boolean>
}

export interface Reply {
  choice: string
  fields: Record<string, string>
}

type Asker = (question: Question, signal: AbortSignal) => Promise<Reply | null>

let ask: Asker = () => Promise.resolve(null)

export const setAsker = (asker: Asker) => {
  ask = asker
}

/**
 * Going back in the browser closes the question, as a phone's back key would. Steps that the app takes by itself leave
 * it open.
 */
export async function askPerson(question: Question | Promise<Question>) {
  const stepBack = new AbortController()
  // The timeout lets the page below close first, because the caller may lead to another page when it gets the answer.
  const onNavigate = ({userInitiated}: NavigateEvent) => userInitiated && setTimeout(() => stepBack.abort())
  const {navigation} = getOuterWindow()
  navigation?.addEventListener('navigate', onNavigate)
  try {
    return await ask(await question, stepBack.signal)
  } finally {
    navigation?.removeEventListener('navigate', onNavigate)
  }
}
