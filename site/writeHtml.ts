/*
 * Turns a tree of parsed nodes back into a string of HTML, calling itself for the children of each
 * element.
 */
import type { HtmlNode } from '@/ui/base/html/parseHtml';
import { asText } from './template';

const WITHOUT_END = ['br', 'hr', 'img'];

/** Elements as a page has them. Their texts stay texts. */
export const writeHtml = (nodes: HtmlNode[]): string =>
  nodes
    .map(node => {
      if (typeof node === 'string') return asText(node);
      const attributes = Object.entries(node.attributes).map(([name, value]) => ` ${name}="${asText(value)}"`);
      const start = `<${node.name}${attributes.join('')}>`;
      // For `br`, `hr` and `img` the start tag is all: children are not written.
      return WITHOUT_END.includes(node.name) ? start : `${start}${writeHtml(node.children)}</${node.name}>`;
    })
    .join('');
