/** The website alone stands in the older app. */
export const openShellChannel = (_capabilities: readonly string[]) => {};
