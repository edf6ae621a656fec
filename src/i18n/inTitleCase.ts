/** "Quick Buy": for names, where a language writes them so. */
export const inTitleCase = (text: string) => text.replace(/(^|\s)\S/g, letter => letter.toUpperCase());
