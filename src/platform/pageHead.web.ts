import { metaTags, type PageHead } from './pageHeadRecord';

/** Tells the browser's tab, search engines and link previews what is open now. */
export function setPageHead(head: PageHead): void {
  document.title = head.title;
  for (const [by, name, text] of metaTags(head)) setTag('meta', by, name, 'content', text);
  setTag('link', 'rel', 'canonical', 'href', head.canonical);
  for (const link of document.querySelectorAll('[hreflang]')) link.remove();
  for (const [hreflang, href] of Object.entries(head.languages ?? {}))
    document.head.append(Object.assign(document.createElement('link'), { rel: 'alternate', hreflang, href }));
}

/** Says something newer about the page that is open. */
export function describePage(text: string): void {
  setTag('meta', 'name', 'description', 'content', text);
  setTag('meta', 'property', 'og:description', 'content', text);
}

/** One tag of the page's head: made, changed or taken away. */
function setTag(tag: 'meta' | 'link', by: string, name: string, attribute: string, value?: string) {
  const found = document.head.querySelector<HTMLElement>(`${tag}[${by}="${name}"]`);
  if (found?.dataset.own === '') return; // the page knows better
  if (!value) return found?.remove();
  const element = found ?? document.head.appendChild(document.createElement(tag));
  element.setAttribute(by, name);
  element.setAttribute(attribute, value);
}
