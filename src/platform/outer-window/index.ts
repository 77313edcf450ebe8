/** On a wide window the app stands in a frame. The history and the zoom belong to the window around it. */
export const getOuterWindow = (): Window => (window.frameElement ? window.parent : window)
