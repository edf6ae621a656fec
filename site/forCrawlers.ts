/*
 * Answers requests for `robots.txt` and the sitemaps, and keeps each file for ten minutes. The
 * path decides: `robots.txt` points to `sitemap.xml`, which points to one sitemap per country, and
 * that one lists pages. For it, `pagesOf` gathers posts, series and settings through a `Reader`,
 * then spells out each path in the languages it has. Posts come first there, as groups and authors
 * are derived from them.
 */
import { FORUM_POST_GROUPS } from '@/features/forum/posts/groups';
import type { ForumPost, PostSeries, PostsPage } from '@/features/forum/posts/records';
import { lastingAddresses } from '@/navigation/router/lastingAddress';
import { outlines } from './company/outlines';
import { aliasOf } from './forum/listAt';
import { postAddress } from './forum/postAddress';
import { inCountry } from './inCountry';
import { keeper } from './kept';
import type { Exchange } from './records';
import { asText } from './template';
import { openVisit, type Reader } from './visit';

interface File {
  type: string;
  text: string;
}

/** The lists are long, and search engines don't mind a page that they learn of somewhat later. */
const keep = keeper<File | undefined>(10 * 60_000, 100);

/** What search engines ask for by its name: which pages there are. Nothing for any other address. */
export function fileForCrawlers(path: string, exchange: Exchange): Promise<File | undefined> | undefined {
  // For `/sitemap-vn.xml` the name is `sitemap-vn.xml` and the country `vn`; for `/sitemap.xml`
  // and `/robots.txt` the country stays undefined.
  const [, name, country] = /^\/(robots\.txt|sitemap(?:-([a-z]{2}))?\.xml)$/.exec(path) ?? [];
  if (!name) return;
  // One keeper serves all exchanges in this process, so the address is part of the key; by the
  // path alone, one could be given another's file.
  return keep(`${exchange.address} ${path}`, async () => {
    // No headers of the asking client go in, since the kept file is sent to others as well.
    const reader = await openVisit({ url: country ? `/home/${country}` : '/', headers: {} }, exchange).reader();
    if (!reader) return;
    return name === 'robots.txt' ? robots(reader) : sitemap(reader, country);
  });
}

const robots = ({ site }: Reader): File => ({
  type: 'text/plain',
  text: `User-agent: *\nDisallow: /phone\n\nSitemap: ${site}/sitemap.xml\n`,
});

/** Each country has a list of its own: together they would soon be longer than one may be. */
async function sitemap(reader: Reader, country?: string): Promise<File> {
  const { countries = [] } = reader.serverEnv;
  const [list, item, addresses] = country
    ? ['urlset', 'url', await pagesOf(reader)]
    : ['sitemapindex', 'sitemap', countries.map(one => `/sitemap-${one}.xml`)];
  const text = [
    '<?xml version="1.0" encoding="UTF-8"?>',
    `<${list} xmlns="http://www.sitemaps.org/schemas/sitemap/0.9">`,
    ...addresses.map(address => `<${item}><loc>${asText(reader.site + address)}</loc></${item}>`),
    `</${list}>`,
  ].join('\n');
  return { type: 'application/xml', text };
}

/** Everything that a stranger can read in a country, in each language. */
async function pagesOf(reader: Reader): Promise<string[]> {
  const { country, currency, env, serverEnv, ask } = reader;
  const posts = await allPosts(reader);
  const series = (await ask<{ post_series: PostSeries[] }>('/api/v1/post_series', { country_code: country }))
    ?.post_series;
  // What counts is whether there is an answer at all: without one, `firstCountryPage` has no page
  // to show at `/r/`, and the sitemap leaves that address out.
  const isIntroduced = await ask('/api/v1/sublanding_pages', { country_code: country });
  const coins = env.coinCurrencyConfig.p2p_coins ?? [];
  // One of the two goes: with the setting on, `/about` names `/about-us` as its lasting address.
  const company = Object.keys(outlines).filter(one => one !== (serverEnv.about_us_v2_enabled ? '/about' : '/about-us'));
  const groups = FORUM_POST_GROUPS.filter(group => posts.some(post => post.group === group));
  // Lower case makes `Anna` and `anna` one author, and posts without a name go to `vantorix`.
  const authors = new Set(posts.map(({ author_name: name }) => (name || 'Vantorix').toLowerCase()));
  const paths = [
    ...['home', ...coins, ...(isIntroduced ? ['r'] : []), 'news', 'learn', 'forum'].map(area => `/${area}/${country}`),
    `/calculator/${country}/${currency.toLowerCase()}`,
    ...[...company, '/careers'].map(rest => `/home/${country}${rest}`),
    ...groups.map(group => `/forum/${country}/${aliasOf(group, reader)}`),
    ...(series ?? []).map(({ id, slug }) => `/forum/${country}/series/${id}-${slug}`),
    ...[...authors].map(name => `/forum/${country}/author/${encodeURIComponent(name)}`),
    ...posts.map(post => postAddress(country, post)),
  ];
  return inCountry(env, () => paths.flatMap(path => Object.values(lastingAddresses(path))));
}

async function allPosts({ country, ask }: Reader): Promise<ForumPost[]> {
  const found: ForumPost[] = [];
  // Follows `next_page` until there is none. A missing answer ends the loop as well, and the posts
  // found so far are still listed.
  for (let page: number | null | undefined = 1; page; ) {
    const query: object = { country_code: country, group: 'all', page, perPage: 100 };
    const answer: PostsPage | undefined = await ask<PostsPage>('/api/v1/posts', query);
    found.push(...(answer?.posts ?? []));
    page = answer?.meta.next_page;
  }
  return found;
}
