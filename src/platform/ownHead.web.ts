import { type HeadTag, jsonLdText } from './ownHeadRecord';

/**
 * What only the open page can say of itself, until the next call. It takes the place of what is said of every page, and
 * of what the server wrote for it; `setPageHead` leaves it alone.
 */
export function setOwnHead(tags: HeadTag[]): void {
  const { head } = document;
  for (const old of head.querySelectorAll('[data-own]')) old.remove();
  for (const tag of tags) {
    if ('meta' in tag) head.querySelector(`meta[${tag.meta}="${tag.name}"]`)?.remove();
    head.append(elementOf(tag));
  }
}

function elementOf(tag: HeadTag) {
  const element = document.createElement('meta' in tag ? 'meta' : 'script');
  element.dataset.own = '';
  if ('meta' in tag) {
    element.setAttribute(tag.meta, tag.name);
    element.setAttribute('content', tag.content);
  } else {
    element.setAttribute('type', 'application/ld+json');
    element.textContent = jsonLdText(tag.jsonLd);
  }
  return element;
}
