import { translate } from './translate';

/** "Fee:", as the language writes it. */
export const withColon = (label: string) => translate('ui_label', { label });

/** A text and the space between it and its value. A full-width colon brings its own. */
export const withSpace = (text: string) => (text.endsWith('：') ? text : `${text} `);

/** "Fee: ", ready for its value. */
export const beforeValue = (label: string) => withSpace(withColon(label));
