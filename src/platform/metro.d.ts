/** The bundler gathers the files that match into one table. */
interface NodeRequire {
  context(folder: string, withSubfolders: boolean, match: RegExp): { (path: string): unknown; keys(): string[] };
}
