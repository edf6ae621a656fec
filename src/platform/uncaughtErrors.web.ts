/** Tells of every error that nobody caught. A page goes on after them, so none is fatal. */
export function listenUncaughtErrors(handler: (error: unknown, isFatal: boolean) => void) {
  window.addEventListener('error', ({ error, message }) => handler(error ?? message, false));
  window.addEventListener('unhandledrejection', ({ reason }) => handler(reason, false));
}
