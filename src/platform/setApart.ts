import { cloneElement, isValidElement, type ReactNode } from 'react';

interface Piece {
  children?: ReactNode;
}

/** Marks words that are read from left to right, whatever is around them. */
export type Keep = (words: string, key: string, isAmount: boolean) => ReactNode;

function textOf(content: ReactNode): string {
  if (typeof content === 'string' || typeof content === 'number') return `${content}`;
  if (Array.isArray(content)) return content.map(textOf).join('');
  return isValidElement<Piece>(content) ? textOf(content.props.children) : '';
}
export const hasPersian = (content: ReactNode) => /[\u0600-\u06ff]/.test(textOf(content));
/** "443.00 USDT" as a piece of a sentence, of which a part may look different. */
export const isAmount = (content: ReactNode) => /^[-+−≈~]? ?\d[\d.,]* [A-Z]+$/.test(textOf(content));

/**
 * The number of a trade, an amount with a sign, in groups, with a percent sign or with its currency. A plain number stands
 * right by itself, and so does a word, whose digits are no amount: "linh_92".
 */
const AMOUNT =
  /(#\w+|[A-Za-z_]\w*|(?:[-+−] ?)?[$₦₹€£]?\d(?:[\d.,:/ \u00a0-]*\d)?%?(?:[ \u00a0]?[A-Z][A-Z\d]+(?![a-z])|₫)?)/;
const isPlain = (part: string) => /^([\d.,:]*$|[A-Za-z_])/.test(part);
const BETWEEN = /( · |، )/;
const isForeign = (words: string) => /^[A-Za-z]/.test(words) && !hasPersian(words);

/**
 * Between Persian words "-4,571 USDT" would be put in another order: amounts keep their own. And of the names in "خرید
 * Bitcoin · MoMo · VND" the last would come first: each stands for itself.
 */
export function setApart(content: ReactNode, keep: Keep): ReactNode {
  if (Array.isArray(content)) {
    const pieces = joined(content);
    return pieces.some(one => setApart(one, keep) !== one) ? pieces.map(one => setApart(one, keep)) : content;
  }
  // A context holds words of this text. A component draws texts of its own, which come by here by themselves.
  if (isValidElement<Piece>(content) && !/function|string/.test(typeof content.type)) {
    const { children } = content.props;
    const apart = setApart(children, keep);
    return apart === children ? content : cloneElement(content, {}, ...[apart].flat());
  }
  if (typeof content !== 'string') return content;
  const parts = content
    .split(BETWEEN)
    .flatMap((words, at) =>
      at > 0 && isForeign(words)
        ? [keep(words, `name${at}`, false)]
        : amountsOf(words).map((part, place) =>
            place % 2 && !isPlain(part) ? keep(part, `${at}-${place}`, true) : part,
          ),
    );
  return parts.every(part => typeof part === 'string') && parts.join('') === content ? content : parts;
}

/** Words and amounts in turn. In "0.1 BTC - 2 BTC" the dash is no sign. */
const amountsOf = (words: string) => {
  const parts = words.split(AMOUNT);
  for (let at = 3; at < parts.length; at += 2) {
    const [dash = ''] = /^[-−] /.exec(parts[at] ?? '') ?? [];
    if (!dash || parts[at - 1]?.trim()) continue;
    parts[at - 1] += dash;
    parts[at] = parts[at]?.slice(dash.length) ?? '';
  }
  return parts;
};

/** "{share}%" comes in two pieces, which belong together. */
function joined(pieces: ReactNode[]) {
  const all: ReactNode[] = [];
  for (const piece of pieces) {
    const words = typeof piece === 'number' ? `${piece}` : piece;
    const last = all.at(-1);
    if (typeof words === 'string' && typeof last === 'string') all[all.length - 1] = last + words;
    else all.push(words);
  }
  return all;
}
