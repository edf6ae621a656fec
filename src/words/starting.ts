/**
 * What is said while no texts can be there yet: the app is looking for its servers, or could not start. A language without
 * a line here is spoken to in English.
 */
const lines = {
  en: { looking: 'Looking for another way to our servers…', retry: 'Retry' },
  vi: { looking: 'Đang tìm đường khác đến máy chủ…', retry: 'Thử lại' },
};

export const startingWords = (language: string) => lines[language as keyof typeof lines] ?? lines.en;
