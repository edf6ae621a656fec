import { isWebAddress } from '@/platform/allowedAddress';
import type { HtmlNode } from './parseHtml';

/** What people may write to each other, each with the attributes that count. */
const ALLOWED: Record<string, string[]> = {
  a: ['href'],
  img: ['src', 'alt'],
  ...Object.fromEntries(
    ['b', 'strong', 'i', 'em', 'u', 's', 'del', 'code', 'br', 'p', 'div', 'span', 'ul', 'ol', 'li', 'blockquote'].map(
      name => [name, []],
    ),
  ),
};
const ADDRESSES = ['href', 'src'];

/**
 * Leaves of a stranger's HTML only what is on the list, and links and pictures only of the web. The words inside
 * everything else stay.
 */
export const cleanNodes = (nodes: HtmlNode[]): HtmlNode[] =>
  nodes.flatMap((node): HtmlNode[] => {
    if (typeof node === 'string') return [node];
    const { name } = node;
    const children = cleanNodes(node.children);
    const allowed = Object.hasOwn(ALLOWED, name) && ALLOWED[name];
    if (!allowed) return children;
    const attributes = Object.fromEntries(
      Object.entries(node.attributes).filter(
        ([attribute, value]) => allowed.includes(attribute) && (!ADDRESSES.includes(attribute) || isWebAddress(value)),
      ),
    );
    const leadsNowhere = allowed.some(attribute => ADDRESSES.includes(attribute) && !attributes[attribute]);
    return leadsNowhere ? children : [{ name, attributes, children }];
  });
