/** What stays at the top of the window, and at its end on a phone. */
const HEADER = 80;
const FOOTER = 160;

/** Brings the start of an element into sight, if it is not there already. */
export function scrollIntoView(element: unknown) {
  if (!(element instanceof HTMLElement)) return;
  const { top } = element.getBoundingClientRect();
  if (top < 0 || top > window.innerHeight - FOOTER) scrollerOf(element).scrollBy({ top: top - HEADER });
}

/** The website scrolls as a whole, the phone app each page in its own frame. */
function scrollerOf(element: HTMLElement): HTMLElement | Window {
  for (let frame = element.parentElement; frame && frame !== document.body; frame = frame.parentElement)
    if (/auto|scroll/.test(getComputedStyle(frame).overflowY) && frame.scrollHeight > frame.clientHeight) return frame;
  return window;
}
