/** The bundler gathers the files that match into one table. */
interface NodeRequire {
  context(folder: string, withSubfolders: boolean, match: RegExp): { (path: string): unknown; keys(): string[] };
}

/** Expo's own start modules are checked along with the code that imports them. */
interface Window {
  $$EXPO_INITIAL_PROPS?: unknown;
}
