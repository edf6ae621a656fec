import { type HeadTag, jsonLdText } from '@/platform/ownHeadRecord';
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
      return WITHOUT_END.includes(node.name) ? start : `${start}${writeHtml(node.children)}</${node.name}>`;
    })
    .join('');

/** The same tags that the app writes for a post. By their mark it knows them, and puts its own in their place. */
export const writeHead = (tags: HeadTag[], canonical: string, robots: string) =>
  [
    `<link rel="canonical" href="${asText(canonical)}">`,
    `<meta name="robots" content="${robots}">`,
    ...tags.map(tag =>
      'meta' in tag
        ? `<meta data-own ${tag.meta}="${tag.name}" content="${asText(tag.content)}">`
        : `<script data-own type="application/ld+json">${jsonLdText(tag.jsonLd)}</script>`,
    ),
  ].join('\n');
