import { parseHtml } from '@/ui/base/html/parseHtml';

interface Read {
  status: number;
  language?: string;
  title?: string;
  /** By name or property. */
  told: Record<string, string>;
  canonical: string[];
  languages: Record<string, string>;
  links: string[];
  headings: number;
}

const tags = (html: string, name: string) =>
  [...html.matchAll(new RegExp(`<${name}\\s([^>]*)>`, 'g'))].map(([, text = '']) =>
    Object.fromEntries(
      [...text.matchAll(/([\w:-]+)="([^"]*)"/g)].map(([, key, value]) => [key, parseHtml(value ?? '').join('')]),
    ),
  );

/** What is in a page for somebody who runs no scripts. */
function read(status: number, html: string): Read {
  const links = tags(html, 'link');
  return {
    status,
    language: tags(html, 'html')[0]?.lang,
    title: /<title>([^<]*)/.exec(html)?.[1],
    told: Object.fromEntries(tags(html, 'meta').map(one => [one.name ?? one.property, one.content ?? ''])),
    canonical: links.flatMap(({ rel, href = '' }) => (rel === 'canonical' ? href : [])),
    languages: Object.fromEntries(links.flatMap(({ hreflang, href }) => (hreflang ? [[hreflang, href]] : []))),
    links: tags(html.replace(/<script[\s\S]*?<\/script>/g, ''), 'a').flatMap(({ href }) => href || []),
    headings: html.match(/<h1[\s>]/g)?.length ?? 0,
  };
}

/** What a search engine would miss in a page that it may show. */
function faults(address: string, page: Read): string[] {
  const { status, language = '', title = '', told, canonical, languages } = page;
  if (status !== 200) return [`answers ${status}`];
  if (told.robots === 'noindex') return [];
  const [own = ''] = canonical;
  const missing = ['description', 'og:title', 'og:description', 'og:image'].filter(name => !told[name]);
  return [
    ...missing.map(name => `has no ${name}`),
    ...(title && title !== 'Vantorix' ? [] : ['has no title']),
    ...(page.headings === 1 ? [] : [`has ${page.headings} headings`]),
    ...(canonical.length === 1 ? [] : [`has ${canonical.length} canonical addresses`]),
    ...(languages[language] === own ? [] : [`speaks "${language}", and its canonical address is ${own}`]),
    ...(own === address || !Object.values(languages).includes(address) ? [] : [`is another's alternate of ${own}`]),
  ];
}

/**
 * Walks a website as search engines do that run no scripts: from its first page and its sitemap over every link. Of the
 * countries beside those `within` it reads what these lead to, and goes no further. Gives what is wrong, by address.
 */
export async function crawl(site: string, within: string[]) {
  const wrong: Record<string, string[]> = {};
  const pages = new Map<string, Read>();
  const seen = new Set<string>();
  const waiting: string[] = [];
  const add = (addresses: string[]) => {
    for (const one of addresses) {
      const url = new URL(one, site);
      // What stands under "/sandbox" plays the sites of others.
      if (url.origin !== site || url.pathname.startsWith('/sandbox') || seen.has(url.href)) continue;
      seen.add(url.href);
      waiting.push(url.href);
    }
  };
  const isWithin = (address: string) =>
    within.some(country => new RegExp(`^/[^/]+/${country}(?![a-z])`).test(new URL(address).pathname));

  const locations = async (address: string) =>
    [...(await (await fetch(address)).text()).matchAll(/<loc>([^<]*)/g)].map(([, one = '']) => one);
  const maps = await locations(`${site}/sitemap.xml`);
  const listed = (
    await Promise.all(maps.filter(one => within.some(country => one.includes(`-${country}.`))).map(locations))
  ).flat();
  add(['/', ...listed]);

  async function walk() {
    for (let address = waiting.pop(); address; address = waiting.pop()) {
      const answer = await fetch(address, { headers: { 'user-agent': 'Reader/1.0 (+https://search.test/reader)' } });
      const isPage = answer.headers.get('content-type')?.includes('text/html');
      const text = await answer.text();
      if (!isPage) {
        if (!answer.ok) wrong[address] = [`answers ${answer.status}`];
        continue;
      }
      const page = read(answer.status, text);
      pages.set(address, page);
      const found = faults(address, page);
      if (listed.includes(address) && page.canonical[0] !== address)
        found.push(`is in the sitemap, not ${page.canonical[0]}`);
      if (found.length > 0) wrong[address] = found;
      if (address !== `${site}/` && !isWithin(address)) continue;
      add([...page.links, ...page.canonical, ...Object.values(page.languages), page.told['og:image'] ?? '/']);
    }
  }
  // Whoever finds nothing to do may be early: another one is still reading a page full of links.
  while (waiting.length > 0) await Promise.all(Array.from({ length: 8 }, walk));
  return { wrong, pages };
}
