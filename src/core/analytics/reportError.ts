/** Errors that nobody sees on the screen but a developer must hear of. */
let sink: (error: unknown, options?: Record<string, unknown>) => void = (error, options) =>
  console.error(error, options ?? '');

export const setErrorSink = (next: typeof sink) => {
  sink = next;
};
export const reportError = (error: unknown, options?: Record<string, unknown>) => sink(error, options);
