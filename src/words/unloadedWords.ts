import words from './unloaded.json';

/**
 * What is said where no texts can have been loaded: while the app looks for its servers or could not start, and when the
 * phone itself asks whether we may use the camera (`app.config.ts`). A language without a line is spoken to in English.
 */
export const unloadedWords = (language: string) => words[language as keyof typeof words] ?? words.en;
