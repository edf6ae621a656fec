import { getCurrentLocale } from './locale';

/** "-5%": Turkish has the mark before the figure, "-%5". */
export const inPercent = (figure: number | string) =>
  getCurrentLocale() === 'tr' ? `${figure}`.replace(/^[-+]?/, '$&%') : `${figure}%`;
