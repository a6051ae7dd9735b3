const HELD = 'heldBack'

/** A browser would leave the page. One step of its history stands before the page, and is put back after each use. */
function hold(): void {
  if (history.state !== HELD) history.pushState(HELD, '')
}

/** Pop-ups close on Escape, the topmost as well as a list that another one opened. */
function closePopUp(): boolean {
  if (!document.querySelector('[role=dialog][aria-modal=true]')) return false
  document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape' }))
  return true
}

/** `goBack` tells whether there was a screen to leave; without one the browser leaves the page. */
export function followBackButton(goBack: () => boolean): () => void {
  const onBack = () => {
    if (closePopUp() || goBack()) hold()
    else history.back()
  }
  hold()
  window.addEventListener('popstate', onBack)
  return () => window.removeEventListener('popstate', onBack)
}
