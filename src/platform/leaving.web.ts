/** Tells each time the reader turns to another tab, closes this one or goes to another site. */
export function listenLeaving(handler: () => void): () => void {
  const tell = () => {
    if (document.visibilityState === 'hidden') handler();
  };
  document.addEventListener('visibilitychange', tell);
  window.addEventListener('pagehide', handler);
  return () => {
    document.removeEventListener('visibilitychange', tell);
    window.removeEventListener('pagehide', handler);
  };
}
