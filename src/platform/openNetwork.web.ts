/** A browser looks after certificates and cookies itself and lets no page do it. */
export const openNetwork = async (): Promise<void> => {};
