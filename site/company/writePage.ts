import type { HeadTexts, StateParams } from '@/core/location/records';
import { allowedAddress } from '@/platform/allowedAddress';
import type { FirstView } from '../records';
import { asText, fillTemplate } from '../template';
import type { Reader } from '../visit';
import { writeHead } from '../writeHtml';

interface Page {
  title: string;
  /** Headings with what stands below them; either may be empty. */
  parts: { heading: string; text: string }[];
  links?: { title: string; address: string }[];
  look?: string;
  /** What search engines are told, as the app tells them. */
  head: HeadTexts;
  params?: StateParams;
  /** Whole. */
  address: string;
  jsonLd: object;
}

/** A page for the template to hold, with all that search engines read. */
export function writePage(template: string, { language, say }: Reader, page: Page): FirstView {
  const { title, parts, links = [], look = '', head, params = {}, address, jsonLd } = page;
  const { seoTitle, description } = head;
  const told = asText((typeof description === 'string' ? say(description) : description?.(say, params)) ?? '');
  return {
    title: seoTitle?.(say, params) ?? title,
    head: [
      `<meta name="description" content="${told}">`,
      `<meta property="og:description" content="${told}">`,
      writeHead([{ jsonLd }], address, 'index'),
    ].join('\n'),
    body: fillTemplate(template, { language, look, title, parts, links: links.flatMap(safe) }),
  };
}

/** Whoever wrote an article also wrote its address. */
const safe = ({ title, address }: { title: string; address: string }) => {
  const allowed = allowedAddress(address);
  return allowed ? [{ title, address: allowed }] : [];
};
