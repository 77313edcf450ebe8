/** On a wide window the app stands in a frame, and the history belongs to the window around it. */
export const getOuterWindow = (): Window => (window.frameElement ? window.parent : window)
