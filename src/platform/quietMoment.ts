/** Begins something that may take a moment when the app has nothing else to do. */
export const inQuietMoment = (begin: () => void) => void requestIdleCallback(() => begin(), { timeout: 5000 });
