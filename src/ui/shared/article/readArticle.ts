import { isWithinSite } from '@/platform/isWithinSite';
import { ARTICLE, cleanNodes, USERS_ARTICLE } from '../../base/html/cleanNodes';
import type { HtmlNode } from '../../base/html/parseHtml';
import { parseMarkdown } from '../markdown/parseMarkdown';

export type ArticlePart =
  | { kind: 'text'; nodes: HtmlNode[] }
  | { kind: 'tweet'; id: string }
  | { kind: 'form'; address: string; height: string };

/**
 * An article's markdown as what may be shown of it, in its order. Whoever writes an article can put anything into it: a
 * frame stands there only for a tweet, and for a form of the site that holds our own.
 */
export function readArticle(content: string, formsSite: string, isByUser = false): ArticlePart[] {
  const parts: ArticlePart[] = [];
  let text: HtmlNode[] = [];
  const endText = () => {
    const nodes = cleanNodes(text, isByUser ? USERS_ARTICLE : ARTICLE).map(asSection);
    if (nodes.length > 0) parts.push({ kind: 'text', nodes });
    text = [];
  };
  const isOrHasEmbed = (node: HtmlNode): boolean =>
    Boolean(embedOf(node, formsSite)) || (typeof node !== 'string' && node.children.some(isOrHasEmbed));
  const read = (node: HtmlNode) => {
    const embed = embedOf(node, formsSite);
    if (embed) {
      endText();
      parts.push(embed);
    } else if (typeof node !== 'string' && node.children.some(isOrHasEmbed)) node.children.forEach(read);
    else text.push(node);
  };
  parseMarkdown(content).forEach(read);
  endText();
  return parts;
}

function embedOf(node: HtmlNode, formsSite: string): ArticlePart | undefined {
  if (typeof node === 'string' || node.name !== 'div') return;
  const { 'data-url': url = '', 'data-height': height = '', ...marks } = node.attributes;
  const id = url.split('/').at(-1) ?? '';
  if (marks['data-tweet'] === '1' && /^\d+$/.test(id)) return { kind: 'tweet', id };
  if (marks['data-typeform'] === '1' && isWithinSite(formsSite, url))
    return { kind: 'form', address: url, height: /^\d+(rem|px)$/.test(height) ? height : '60rem' };
}

/** The page's own title is the first heading. */
const asSection = (node: HtmlNode): HtmlNode =>
  typeof node !== 'string' && node.name === 'h1' ? { ...node, name: 'h2' } : node;
