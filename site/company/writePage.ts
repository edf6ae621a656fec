import { allowedAddress } from '@/platform/allowedAddress';
import type { FirstView } from '../records';
import { fillTemplate } from '../template';
import type { Reader } from '../visit';

interface Page {
  title: string;
  /** Headings with what stands below them; either may be empty. */
  parts: { heading: string; text: string }[];
  links?: { title: string; address: string }[];
  look?: string;
  jsonLd?: object;
}

/** A page for the template to hold. */
export function writePage(template: string, { language }: Pick<Reader, 'language'>, page: Page): FirstView {
  const { title, parts, links = [], look = '', jsonLd } = page;
  return {
    tags: jsonLd && [{ jsonLd }],
    body: fillTemplate(template, { language, look, title, parts, links: links.flatMap(safe) }),
  };
}

/** Whoever wrote an article also wrote its address. */
const safe = ({ title, address }: { title: string; address: string }) => {
  const allowed = allowedAddress(address);
  return allowed ? [{ title, address: allowed }] : [];
};
