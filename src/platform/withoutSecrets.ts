/** Links and messages can carry what signs somebody in. Nobody who counts or mends anything needs that. */
export const withoutSecrets = (text: string) =>
  text
    // Inside another address the slashes are encoded, once or more.
    .replace(/(\/|%(?:25)*2F)(login|logout|policy[\w-]*|\w*orders\1confirm)\1[^\s/?"'%&#]+/gi, '$1$2$1…')
    .replace(/(token|secret|password|\bcode)(=|":\s*")[^\s&"';]+/gi, '$1$2…');
