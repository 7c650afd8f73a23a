/** Hears `dispatchEvent(new CustomEvent(name, { detail }))`, which stands for the world outside. */
export function onBrowserEvent(name: string, listener: (detail: unknown) => void) {
  const hear = (event: Event) => listener(event instanceof CustomEvent ? event.detail : undefined)
  window.addEventListener(name, hear)
  return () => window.removeEventListener(name, hear)
}
