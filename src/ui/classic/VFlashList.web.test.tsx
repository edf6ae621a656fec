/** @jest-environment jsdom */
import { act } from 'react';
import { createRoot, type Root } from 'react-dom/client';
import { VFlashList } from './VFlashList.web';

// A browser draws the list: rows have heights that nobody knows before, and the screen shows some of them.
const SCREEN = 800;
/**
 * Heights run from 60 to 240 and start again every seven rows: 150 on average, so 1000 rows take
 * about 150,000.
 */
const heightOf = (row: number) => 60 + (row % 7) * 30;
let scrolled = 0;
let time = 0;

/**
 * Stacks the elements, as jsdom has no layout: each starts where the one before it ends, the first
 * at `-scrolled`. Scrolled by 100, row 0 goes from -100 to -40 and row 1 from -40 to 50. Pieces
 * without a button take the height in their style.
 */
function boxOf(element: Element): DOMRect {
  const before = element.previousElementSibling;
  const top = before ? boxOf(before).bottom : -scrolled;
  const row = element.querySelector('button')?.textContent;
  const height = row ? heightOf(Number(row)) : Number.parseFloat((element as HTMLElement).style.height);
  return { top, height, bottom: top + height } as DOMRect;
}

/** Tells what is near as a browser does: once at first, and then only when that changes. */
class Watcher {
  static open = new Set<Watcher>();
  private told = new Map<Element, boolean | undefined>();
  constructor(
    private tell: (entries: unknown[]) => void,
    private options: { rootMargin: string },
  ) {}
  observe(element: Element) {
    Watcher.open.add(this);
    // Undefined equals neither true nor false, so the first look reports the element in either
    // case.
    this.told.set(element, undefined);
  }
  disconnect() {
    Watcher.open.delete(this);
    this.told.clear();
  }
  /**
   * The margin widens the screen above and below: with 1000, a piece whose top is at 1800 is still
   * near, one at 1801 is not.
   */
  look() {
    const margin = Number.parseInt(this.options.rootMargin, 10);
    const news = [...this.told.keys()].flatMap(target => {
      const boundingClientRect = boxOf(target);
      const isIntersecting = boundingClientRect.top <= SCREEN + margin && boundingClientRect.bottom >= -margin;
      if (this.told.get(target) === isIntersecting) return [];
      this.told.set(target, isIntersecting);
      return { target, isIntersecting, boundingClientRect, time };
    });
    if (news.length > 0) this.tell(news);
  }
}

const numbers = (count: number) => Array.from({ length: count }, (_, row) => row);
const Offer = ({ item }: { item: number }) => <button type="button">{item}</button>;
let place: HTMLElement;
let root: Root;

const open = () => {
  root = createRoot(place);
};
/**
 * A batch of one makes the list grow in its smallest steps.
 */
const draw = (...rows: number[]) =>
  act(async () =>
    root.render(<VFlashList data={rows} renderItem={Offer} keyExtractor={String} maxToRenderPerBatch={1} />),
  );
/**
 * Each frame moves the clock by 16 ms and lets the watchers look once, inside `act` so that React
 * has drawn the outcome before the next one. The set is copied because watchers may open or close
 * meanwhile.
 */
const frames = async (count: number) => {
  for (let frame = 0; frame < count; frame += 1)
    await act(async () => {
      time += 16;
      for (const watcher of [...Watcher.open]) watcher.look();
    });
};
const scrollTo = async (y: number) => {
  scrolled = y;
  await frames(60);
};

const drawn = () => [...place.querySelectorAll('button')].map(button => Number(button.textContent));
/** Where a row stands on the screen. */
const placeOf = (row: number) => {
  // The button's parent is the row itself; a row that is not drawn gives undefined.
  const button = [...place.querySelectorAll('button')].find(({ textContent }) => textContent === String(row));
  return button && boxOf(button.parentElement as Element).top;
};
/**
 * A row cut off by the upper edge is passed over.
 */
const firstOnScreen = () => drawn().find(row => Number(placeOf(row)) >= 0) as number;
/** What is missing on the screen or close to it. */
const gaps = () =>
  [...(place.firstElementChild?.children ?? [])].filter(piece => {
    // Close means from -1000 to 1800 on the screen's scale.
    const { top, bottom } = boxOf(piece);
    return !piece.querySelector('button') && top < SCREEN + 1000 && bottom > -1000;
  });

beforeEach(() => {
  // The watcher has to be in place before a list is drawn and looks for it.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true, IntersectionObserver: Watcher });
  window.innerHeight = SCREEN;
  Element.prototype.getBoundingClientRect = function () {
    return boxOf(this);
  };
  scrolled = 0;
  place = document.body.appendChild(document.createElement('div'));
  open();
});
afterEach(() => act(async () => root.unmount()));

test('a long list draws the rows around its reader, wherever they go, and few others', async () => {
  await draw(...numbers(1000));
  for (const y of [0, 700, 2500, 3000, 90_000, 60_000, 59_000, 0]) {
    await scrollTo(y);
    expect(gaps()).toEqual([]);
    // About 19 rows of average height fill the 2800 that `gaps` looks at, so 90 leaves room for
    // rows drawn further out.
    expect(drawn().length).toBeLessThan(90);
  }
});

test('a list goes on growing whatever happens between two frames', async () => {
  // A fixed seed gives the same steps on every run, so a failure can be repeated.
  const random = (seed => () => {
    seed = (seed * 16807) % 2147483647;
    return seed / 2147483647;
  })(7);
  for (let run = 0; run < 50; run += 1) {
    let count = 200;
    await draw(...numbers(count));
    for (let step = 0; step < 10; step += 1) {
      // Moves by -1200 to 1800, which drifts downwards on average.
      scrolled = Math.max(0, scrolled + (random() - 0.4) * 3000);
      if (random() < 0.3) count += 20;
      await draw(...numbers(count));
      await frames(Math.floor(random() * 3));
    }
    await frames(80);
    expect(gaps()).toEqual([]);
  }
});

test('rows that were taken away leave the room that they had, also for who comes back to the page', async () => {
  await draw(...numbers(1000));
  for (let y = 0; y < 20_000; y += 1000) await scrollTo(y);
  const row = firstOnScreen();
  const before = placeOf(row);
  await scrollTo(90_000);
  expect(placeOf(row)).toBeUndefined();
  await scrollTo(19_000);
  expect(placeOf(row)).toBe(before);

  // The new root starts without the old component's state, so the row finds its place again only
  // if the measured heights outlive it.
  await act(async () => root.unmount());
  open();
  await draw(...numbers(1000));
  await frames(60);
  expect(placeOf(row)).toBe(before);
});

test('the keyboard keeps its place, also when its row is far away and new rows push it on', async () => {
  await draw(...numbers(1000));
  await act(async () => place.querySelectorAll('button')[3]?.focus());
  await scrollTo(50_000);
  // The new rows go in front, so row 3 moves from index 3 to 103 while its key stays '3'.
  await draw(...numbers(1100).slice(1000), ...numbers(1000));
  await frames(60);
  // Row 4 shows that only the focused row is kept, not its neighbours.
  expect(drawn()).not.toContain(4);
  expect(document.activeElement?.textContent).toBe('3');
});

test('who flies past is held up by no row, and finds them where they land', async () => {
  await draw(...numbers(1000));
  await frames(60);
  const before = drawn();
  for (let frame = 0; frame < 60; frame += 1) {
    // At 100 a frame the reader covers 6000 before stopping, and the drawn rows must not change
    // until then.
    scrolled += 100;
    await frames(1);
  }
  expect(drawn()).toEqual(before);
  await frames(60);
  expect(gaps()).toEqual([]);
});

test('a list that grows leaves its reader alone', async () => {
  await draw(...numbers(300));
  await scrollTo(25_000);
  const row = firstOnScreen();
  const before = placeOf(row);
  await draw(...numbers(400));
  await frames(60);
  expect(placeOf(row)).toBe(before);
  // The first 300 rows end at 44,910, so this place is reached only through the added ones.
  await scrollTo(45_000);
  expect(gaps()).toEqual([]);
});

test('a list of one page is drawn whole, and stays', async () => {
  await draw(...numbers(100));
  await frames(100);
  expect(drawn()).toEqual(numbers(100));
  // Row 0 is now 9000 above the screen, and still has to be there.
  await scrollTo(9000);
  expect(drawn()).toEqual(numbers(100));
});
