import type { HeadTexts, StateParams } from '@/core/location/records';
import { translate } from '@/i18n';
import type { PageHead } from '@/platform/browserPageRecord';
import { heads } from './heads';

const words = translate as (key: string, params?: object) => string;
const given = <Value>(value: Value | ((...args: never[]) => Value), ...args: unknown[]): Value =>
  typeof value === 'function' ? (value as (...all: unknown[]) => Value)(...args) : value;

/** What a page tells search engines and link previews; nothing when its title says all. */
export function pageHead(type: string, params: StateParams): Partial<PageHead> | undefined {
  const head = (heads as Record<string, HeadTexts | undefined>)[type];
  if (!head) return undefined;
  const { description, seoTitle, keywords, robots, image, dynamicCanonical } = head;
  const found: Partial<PageHead> = {
    title: seoTitle?.(words, params),
    description: typeof description === 'string' ? words(description) : description?.(words, params),
    keywords: given(keywords, words, params),
    robots: given(robots, params),
    image: given(image, params),
    canonical: dynamicCanonical?.(params),
  };
  return Object.fromEntries(Object.entries(found).filter(([, value]) => value !== undefined));
}
