/** Links and messages can carry what signs somebody in. Nobody who counts or mends anything needs that. */
export const withoutSecrets = (text: string) =>
  text
    .replace(/\/(login|logout|policy[\w-]*)\/[^\s/?"']+/g, '/$1/…')
    .replace(/(token|secret|password|\bcode)(=|":\s*")[^\s&"';]+/gi, '$1$2…');
