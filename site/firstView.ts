import { firstCountryPage } from './company/firstCountryPage';
import { firstPage } from './company/firstPage';
import { firstFigures } from './firstFigures';
import { firstPost } from './forum/firstPost';
import { firstPosts } from './forum/firstPosts';
import { inCountry } from './inCountry';
import { firstJobs } from './missions/firstJobs';
import { oneOffer } from './p2p/oneOffer';
import type { First, FirstView, TemplateOf } from './records';
import type { Visit } from './visit';

const firsts: First[] = [firstPost, firstPosts, firstPage, firstCountryPage, firstJobs, oneOffer, firstFigures];

/**
 * What strangers come to see, written into the page that they open: first prices and offers, posts and lists of them,
 * a page about the company, one for a country, or our open positions.
 */
export async function firstView(visit: Visit, templateOf: TemplateOf): Promise<FirstView | undefined> {
  for (const first of firsts) {
    const draw = await first(visit);
    const reader = draw && (await visit.reader());
    if (reader) return inCountry(reader.env, () => draw(templateOf));
  }
}
