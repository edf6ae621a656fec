import { isOwnAddress, isOwnPicture } from '@/core/env/ownAddress';
import { isWebAddress } from '@/platform/allowedAddress';
import type { HtmlNode } from './parseHtml';

/** Elements, each with the attributes that count. */
type Elements = Record<string, string[]>;

interface Rules {
  elements: Elements;
  mayLeadTo(address: string): boolean;
  /** Where a picture may lie. */
  mayShow(address: string): boolean;
  /** What its links tell search engines. */
  rel?: string;
}

const plain = (names: string): Elements => Object.fromEntries(names.split(' ').map(name => [name, []]));

/** What people may write to each other. */
const LETTER: Rules = {
  elements: {
    a: ['href'],
    img: ['src', 'alt'],
    ...plain('b strong i em u s del code br p div span ul ol li blockquote'),
  },
  mayLeadTo: isWebAddress,
  mayShow: isOwnAddress,
};
const isPath = (address: string) => /^\/(?![/\\])/.test(address);
/** What may stand in an article for all to read. It can also lead to other pages of ours. */
export const ARTICLE: Rules = {
  elements: { ...LETTER.elements, ...plain('h1 h2 h3 h4 h5 h6 hr pre table thead tbody tr th td') },
  mayLeadTo: address => isWebAddress(address) || isPath(address),
  mayShow: isOwnPicture,
};
/** The same from a user's hand: nobody gets a better place in search engines for a link that they put here. */
export const USERS_ARTICLE: Rules = { ...ARTICLE, rel: 'nofollow ugc' };

const ADDRESSES = {
  href: (rules: Rules, address: string) => rules.mayLeadTo(address),
  src: (rules: Rules, address: string) => rules.mayShow(address),
};

/**
 * Leaves of a stranger's HTML only what is on the list, links only to the web, and pictures only from where they may lie. The words inside
 * everything else stay.
 */
export const cleanNodes = (nodes: HtmlNode[], rules = LETTER): HtmlNode[] =>
  nodes.flatMap((node): HtmlNode[] => {
    if (typeof node === 'string') return [node];
    const { name } = node;
    const children = cleanNodes(node.children, rules);
    const allowed = Object.hasOwn(rules.elements, name) && rules.elements[name];
    if (!allowed) return children;
    const attributes = Object.fromEntries(
      Object.entries(node.attributes).filter(
        ([attribute, value]) =>
          allowed.includes(attribute) && (ADDRESSES[attribute as keyof typeof ADDRESSES]?.(rules, value) ?? true),
      ),
    );
    const leadsNowhere = allowed.some(attribute => attribute in ADDRESSES && !attributes[attribute]);
    if (leadsNowhere) return children;
    if (name === 'a' && rules.rel) attributes.rel = rules.rel;
    return [{ name, attributes, children }];
  });
