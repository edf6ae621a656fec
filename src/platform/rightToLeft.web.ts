import { createElement, type ReactNode } from 'react';
import { I18nManager } from 'react-native';
import { hasPersian, isAmount, type Keep, setApart } from './setApart';
import { SIDEWAYS_ICONS } from './sidewaysIcons';
import { turning } from './turning';

/**
 * Pages that are read from right to left. Styles say left and right all over the app, as on phones, which turn them by
 * themselves: here every rule and every style of a piece is turned as it is written. Loaded with the languages that need
 * it, so that nobody else pays for it.
 */
export function turnPages(isTurned: boolean) {
  if (Boolean(I18nManager.isRTL) === isTurned) return;
  // Packages ask the toolkit.
  Object.assign(I18nManager, { isRTL: isTurned, getConstants: () => ({ isRTL: isTurned }) });
  turning.turn = isTurned ? turnPiece : undefined;
  const sheet = (document.getElementById('react-native-stylesheet') as HTMLStyleElement | null)?.sheet;
  if (!sheet) return;
  if (!isTurned) {
    for (const [style, text] of asWritten.splice(0)) style.cssText = text;
    ownRules.remove();
    Reflect.deleteProperty(sheet, 'insertRule');
    return;
  }
  for (const rule of sheet.cssRules) turnRule(rule);
  sheet.insertRule = (text, place = 0) => {
    const at = CSSStyleSheet.prototype.insertRule.call(sheet, text, place);
    turnRule(sheet.cssRules[at]);
    return at;
  };
  document.head.append(ownRules);
}

/** Arrows point the other way. What is typed begins below its label, and an example in a field reads as its words do. */
const ownRules = document.createElement('style');
ownRules.textContent = `${SIDEWAYS_ICONS.map(name => `svg[data-name="${name}"]`)}{transform:scaleX(-1)}
input,textarea{text-align:-webkit-match-parent;text-align:match-parent}::placeholder{unicode-bidi:plaintext}`;

const asWritten: [CSSStyleDeclaration, text: string][] = [];

/** A rule of one class, or an animation with its steps. */
function turnRule(rule?: CSSRule) {
  const { style, cssRules = [] } = (rule ?? {}) as Partial<CSSStyleRule & CSSKeyframesRule>;
  for (const step of cssRules) turnRule(step);
  if (!style) return;
  const text = style.cssText;
  const turned = turnText(text);
  if (turned === text) return;
  asWritten.push([style, text]);
  style.cssText = turned;
}

/** Texts begin at the page's side whatever they are written in, so that a name stands in line with what is around it. */
const turnText = (css: string) =>
  css
    .replace(/text-align: start/g, 'text-align: left')
    .replace(/\b(left|right)\b/g, otherSide)
    .replace(/((?:translateX|rotate)\()(-?)(?!0)/g, otherWay);

const otherSide = (side: string) =>
  ({ left: 'right', right: 'left', Left: 'Right', Right: 'Left' })[side as 'left'] ?? side;
const otherWay = (_: string, begin: string, minus: string) => begin + (minus ? '' : '-');

interface Piece {
  dir?: string;
  style?: Record<string, unknown>;
  children?: ReactNode;
}

function turnPiece(piece: Piece, element: string) {
  if (piece.style) piece.style = turnStyle(piece.style);
  // A sentence may begin with a name or an amount.
  if (piece.dir === 'auto' && hasPersian(piece.children)) piece.dir = 'rtl';
  if (element === 'span' && isAmount(piece.children)) piece.dir ??= 'ltr';
  if (piece.dir !== 'auto') piece.children = setApart(piece.children, bdi);
}

function turnStyle(style: Record<string, unknown>) {
  const turned: Record<string, unknown> = {};
  for (const [name, value] of Object.entries(style))
    turned[name.replace(/^(left|right)$|Left|Right/, otherSide)] =
      name === 'textAlign' ? otherSide(String(value).replace('start', 'left')) : value;
  // What follows a finger goes where the finger goes; an arrow that turns down starts from the other side.
  if (typeof style.transform === 'string') turned.transform = style.transform.replace(/(rotate\()(-?)(?!0)/g, otherWay);
  return turned;
}

const IN_ONE_LINE = { whiteSpace: 'nowrap' };
const bdi: Keep = (words, key, isAmount) =>
  createElement('bdi', { key, dir: 'ltr', style: isAmount ? IN_ONE_LINE : undefined }, words);
