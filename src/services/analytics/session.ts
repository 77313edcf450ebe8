const SESSION_MS = 60 * 60 * 1000

type Element = Record<string, string>

const newId = () => `${Date.now().toString(36)}${Math.random().toString(36).slice(2)}`

let session = {id: newId(), expires: Date.now() + SESSION_MS}
let sceneId = newId()
let element: Element = {}

/** What events are told apart by: a session ends after an hour of silence, each visit to a page is a scene. */
export const analyticsSession = {
  get sessionId() {
    return session.id
  },
  get sceneId() {
    return sceneId
  },
  /** What the person pressed last on this page. Orders name it as what led to them. */
  get element() {
    return element
  },
  /** For every sign of life: an answer of the backend, an event. */
  updateSessionId(now = Date.now()) {
    session = {id: now < session.expires ? session.id : newId(), expires: now + SESSION_MS}
  },
  updateSceneId() {
    sceneId = newId()
  },
  updateElement(fields?: Element) {
    if (fields && Object.keys(fields).length) element = {...fields}
  },
  clearElement() {
    element = {}
  },
}
