type Handler = (error: unknown, isFatal: boolean) => void;

/** React Native's own hook; its types do not name it. */
declare const ErrorUtils: { getGlobalHandler(): Handler; setGlobalHandler(handler: Handler): void };

/** Tells of every error that nobody caught; a fatal one ends the app. */
export function listenUncaughtErrors(handler: Handler) {
  const showToDeveloper = ErrorUtils.getGlobalHandler();
  ErrorUtils.setGlobalHandler((error, isFatal) => {
    handler(error, isFatal);
    if (__DEV__) showToDeveloper(error, isFatal);
  });
}
