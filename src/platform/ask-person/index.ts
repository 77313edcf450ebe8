// In the browser a person plays the phone: where a facility is missing, the stand-in asks what it should answer.

export interface Question {
  title: string
  text?: string
  fields?: {name: string; label: string; value: string}[]
  /** The first one is the main one. */
  choices: {value: string; label: string}[]
}

export interface Reply {
  choice: string
  fields: Record<string, string>
}

/** `null`: closed without a choice. */
type Asker = (question: Question) => Promise<Reply | null>

let ask: Asker = () => Promise.resolve(null)

/** The app hands over what draws the question; this room has no screens. */
export const setAsker = (asker: Asker) => {
  ask = asker
}

export const askPerson: Asker = (question) => ask(question)
