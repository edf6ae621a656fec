import { createElement, Fragment, type ReactNode } from 'react';
import { I18nManager } from 'react-native';
import { hasPersian, isAmount, type Keep, setApart } from './setApart';

/** What a phone's own text understands: one mark begins words from left to right, the other ends them. */
const marked: Keep = words => `\u2066${words}\u2069`;
/** A sentence may begin with a name or an amount, and is read from the right all the same. */
const FROM_THE_RIGHT = '\u200f';

/** The words of a text so that amounts and names keep their order among Persian words. Pages do this in `rightToLeft`. */
export function inOrder(words: ReactNode, isInText: boolean): ReactNode {
  if (!I18nManager.isRTL || !(isInText || hasPersian(words))) return words;
  if (isInText && isAmount(words)) return createElement(Fragment, {}, '\u2066', words, '\u2069');
  const pieces = [isInText ? '' : FROM_THE_RIGHT, setApart(words, marked)].flat(2);
  return pieces.every(piece => typeof piece === 'string') ? pieces.join('') : createElement(Fragment, {}, ...pieces);
}
