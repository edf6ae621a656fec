import { en, type ShellText, type ShellTexts } from './en';
import { es } from './es';
import { fr } from './fr';
import { id } from './id';
import { it } from './it';
import { ja } from './ja';
import { ko } from './ko';
import { ms } from './ms';
import { pt } from './pt';
import { ptBR } from './ptBR';
import { ru } from './ru';
import { sv } from './sv';
import { tr } from './tr';
import { vi } from './vi';
import { zhCN } from './zhCN';
import { zhTW } from './zhTW';

export type { ShellText } from './en';

/**
 * The few texts that the shell itself shows. They are apart from those of the newer app, and all are there from the
 * start: they have to be read when nothing else arrives.
 */
const tables: Record<string, ShellTexts> = {
  en,
  es,
  fr,
  id,
  it,
  ja,
  ko,
  ms,
  pt,
  'pt-BR': ptBR,
  ru,
  sv,
  tr,
  vi,
  'zh-CN': zhCN,
  'zh-TW': zhTW,
};

/** English stands in for a language that has no table. */
export const textIn = (language: string | null, key: ShellText): string => (tables[language ?? 'en'] ?? en)[key];

let current: string | null = null;
/** From now on `t` speaks this language. */
export const setShellLanguage = (language: string | null) => {
  current = language;
};
/** For alerts. Views take `useTexts`, and so change with the language. */
export const t = (key: ShellText) => textIn(current, key);
