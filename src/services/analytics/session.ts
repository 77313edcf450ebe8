const SESSION_MS = 60 * 60 * 1000

type Element = Record<string, string>

const newId = () => `${Date.now().toString(36)}${Math.random().toString(36).slice(2)}`

let session = {id: newId(), expires: Date.now() + SESSION_MS}
let sceneId = newId()
let element: Element = {}

/** The ids that group events: a session ends after an hour of silence, and each visit to a page is a scene. */
export const analyticsSession = {
  get sessionId() {
    return session.id
  },
  get sceneId() {
    return sceneId
  },
  /** The element that the person pressed last on this page. Orders report it as their origin. */
  get element() {
    return element
  },
  /** Call this for each event and each answer of the backend, because both prolong the session. */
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
