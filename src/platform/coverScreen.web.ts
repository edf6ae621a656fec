import { DOUBLE_PRESS } from './doublePress';

interface Layer {
  element: HTMLElement;
  onBack: () => void;
}

let lastFocused: EventTarget | null = null;
document.addEventListener('focusin', ({ target }) => {
  lastFocused = target;
});

/** Who has the focus, or had it until now: a button that is at work is off, and has lost it. */
export function findOpener() {
  const { activeElement, body } = document;
  if (activeElement === body && lastFocused instanceof HTMLElement && lastFocused.matches(':disabled'))
    return lastFocused;
  return activeElement;
}

/** What lies over the page, the latest last. */
const layers: Layer[] = [];

/**
 * Gives an element the screen: nothing below it can be reached by pointer, keyboard or screen reader, and the page
 * stands still. The returned function gives the screen back, and the focus to whoever had it.
 */
export function coverScreen(element: HTMLElement, opener: Element | null, onBack: () => void) {
  const layer = { element, onBack };
  layers.push(layer);
  settle();
  if (!element.contains(document.activeElement))
    element.querySelector<HTMLElement>('[role=dialog]')?.focus({ preventScroll: true });
  return () => {
    layers.splice(layers.indexOf(layer), 1);
    element.inert = true;
    settle();
    ignoreSecondPress();
    const giveBack = () => opener instanceof HTMLElement && opener.focus({ preventScroll: true });
    giveBack();
    // A button that is still off can take it as soon as it is drawn again.
    if (document.activeElement !== opener) setTimeout(giveBack);
  };
}

/** A layer may leave at the first press of a double one. The second is not meant for what lay below it. */
function ignoreSecondPress() {
  const ignore = (event: MouseEvent) => {
    if (event.detail < 2) return;
    event.stopPropagation();
    event.preventDefault();
  };
  document.addEventListener('click', ignore, true);
  setTimeout(() => document.removeEventListener('click', ignore, true), DOUBLE_PRESS);
}

function settle() {
  const top = layers.at(-1);
  const page = document.getElementById('root');
  if (page) page.inert = top !== undefined;
  for (const layer of layers) layer.element.inert = layer !== top;
  holdPage(top !== undefined);
  listenBack();
}

/** Keeps the page from scrolling; its scroll bar leaves its room behind, so that nothing jumps. */
function holdPage(isHeld: boolean) {
  const { documentElement: page, body } = document;
  if (isHeld === (page.style.overflow === 'hidden')) return;
  body.style.paddingRight = isHeld ? `${window.innerWidth - page.clientWidth}px` : '';
  page.style.overflow = isHeld ? 'hidden' : '';
}

const goBack = () => layers.at(-1)?.onBack();

/** Hears the Escape key and, on Android, the back button. One watcher serves all layers: it ends with each answer. */
let watcher: CloseWatcher | undefined;
function listenBack() {
  if (layers.length === 0) {
    watcher?.destroy();
    watcher = undefined;
  } else if (!watcher && 'CloseWatcher' in window) {
    watcher = new CloseWatcher();
    watcher.onclose = () => {
      watcher = undefined;
      goBack();
      listenBack();
    };
  }
}

if (!('CloseWatcher' in window))
  document.addEventListener(
    'keydown',
    event => {
      // Later: an open menu may want the key for itself.
      if (event.key === 'Escape') setTimeout(() => event.defaultPrevented || goBack());
    },
    true,
  );
