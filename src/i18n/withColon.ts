import { translate } from './translate';

/** "Fee:", as the language writes it. */
export const withColon = (label: string) => translate('ui_label', { label });

/** A text and the space between it and what follows. A full-width mark brings its own. */
export const withSpace = (text: string) => (/[：。！？]$/.test(text) ? text : `${text} `);

/** Whole sentences, one after the other. */
export const inOneText = (sentences: unknown[]) =>
  sentences
    .filter(Boolean)
    .map((sentence, at, { length }) => (at < length - 1 ? withSpace(String(sentence)) : sentence))
    .join('');

/** "Fee: ", ready for its value. */
export const beforeValue = (label: string) => withSpace(withColon(label));
