/** Browsers turn pages while they are open (`pageLanguage.web.ts`). */
export const turnScreens = async (_language: string) => {};
