import type { ReactNode } from 'react';
import { translate } from '@/i18n/translate';
import { wordsOf } from './wordsOf';

/** A command that never left the device is explained at its button: notices that only say so again stay away. */
export const isTold = (words: ReactNode) => wordsOf(words) === translate('line_told');
