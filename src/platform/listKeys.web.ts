/**
 * The keys that the roles of our controls promise: space presses every control, arrows walk through lists, letters find
 * an entry, and the tab key leaves a list in one step; the enter key follows links that have no address. The toolkit
 * itself knows only buttons. One listener serves the whole page.
 */
const LINK = '[role=link]:not([href])';
const ENTRY = '[role=option],[role=menuitem],[role=radio],[role=tab]';
const LIST = '[role=listbox],[role=menu],[role=radiogroup],[role=tablist]';
const TABLE = '[role=row][tabindex="0"],[role=columnheader][tabindex="0"]';
const PRESSED = `[role=checkbox],[role=switch],[role=combobox],${TABLE},${ENTRY}`;

const entriesOf = (list: Element) => [...list.querySelectorAll<HTMLElement>(ENTRY)].filter(isEnabled);
const isChosen = ({ ariaSelected, ariaChecked }: Element) => ariaSelected === 'true' || ariaChecked === 'true';
const isEnabled = (element: Element) => element.getAttribute('aria-disabled') !== 'true';

/** Brings the keyboard into a list that just opened: to the chosen entry, or to the first. Afterwards, keeps it in sight. */
export function focusList(list: unknown) {
  const entries = entriesOf(list as Element);
  const current = entries.find(entry => entry === document.activeElement);
  const entry = current ?? entries.find(isChosen) ?? entries[0];
  entry?.focus();
  entry?.scrollIntoView({ block: 'nearest' });
}

function onKeyDown(event: KeyboardEvent) {
  const { key, target } = event;
  if (!(target instanceof HTMLElement) || event.ctrlKey || event.metaKey || event.altKey) return;
  const next = target instanceof HTMLInputElement ? fromSearch(target, key) : fromControl(target, event);
  if (!next) return;
  event.preventDefault();
  next.focus();
}

/** The arrow leads from a search into the list that it searches. */
function fromSearch(input: HTMLInputElement, key: string) {
  const list = document.getElementById(input.getAttribute('aria-controls') ?? '');
  return key === 'ArrowDown' && list ? entriesOf(list)[0] : undefined;
}

function fromControl(control: HTMLElement, event: KeyboardEvent) {
  const { key } = event;
  if (key === 'Enter' && control.matches(LINK)) {
    event.stopPropagation(); // texts that are links know the key themselves
    return press(control, event);
  }
  if (!control.matches(PRESSED) || !isEnabled(control)) return;
  const list = control.closest(LIST);
  if (list !== searchedList) searched = ''; // elsewhere, a blank is no part of a name
  const opens = control.role === 'combobox' && /^Arrow(Up|Down)$/.test(key);
  if (opens || (key === ' ' && !searched)) return press(control, event);
  if (!list) return;
  searchedList = list;
  const entries = entriesOf(list);
  if (key === 'Tab') return skip(entries);
  return entryFor(key, entries, entries.indexOf(control));
}

function press(control: HTMLElement, event: KeyboardEvent): undefined {
  event.preventDefault();
  if (!event.repeat) control.click();
}

function entryFor(key: string, entries: HTMLElement[], at: number) {
  if (key === 'ArrowDown' || key === 'ArrowRight') return entries[(at + 1) % entries.length];
  if (key === 'ArrowUp' || key === 'ArrowLeft') return entries.at(at - 1);
  if (key === 'Home') return entries[0];
  if (key === 'End') return entries.at(-1);
  if (key.length === 1) return find(key, entries, at);
}

/** For the moment in which the browser looks for the next stop, none of these is one. */
function skip(entries: HTMLElement[]) {
  for (const entry of entries) entry.tabIndex = -1;
  setTimeout(() => {
    for (const entry of entries) entry.tabIndex = 0;
  });
}

/** The letters typed in a row, and where. */
let searched = '';
let searchedList: Element | undefined;
let forget: ReturnType<typeof setTimeout> | undefined;

function find(letter: string, entries: HTMLElement[], at: number) {
  searched += letter.toLowerCase();
  clearTimeout(forget);
  forget = setTimeout(() => {
    searched = '';
  }, 700);
  // The first letter goes on from the next entry, so that pressing it again walks through all that begin with it.
  const from = searched.length === 1 ? at + 1 : at;
  const inOrder = [...entries.slice(from), ...entries.slice(0, from)];
  return inOrder.find(entry => entry.textContent?.trim().toLowerCase().startsWith(searched));
}

// Before the toolkit's own handlers, which keep some keys from the page.
document.addEventListener('keydown', onKeyDown, true);
