/** What stays at the top of the website's window. */
const HEADER = 80;

/** Brings the start of an element into sight, if it is not there already. */
export function scrollIntoView(element: unknown) {
  const { top } = (element as HTMLElement | null)?.getBoundingClientRect() ?? { top: 0 };
  if (top < 0 || top > window.innerHeight) window.scrollBy({ top: top - HEADER });
}
