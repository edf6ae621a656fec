import { translate } from './translate';

/** "Fee:", as the language writes it. */
export const withColon = (label: string) => translate('ui_label', { label });
