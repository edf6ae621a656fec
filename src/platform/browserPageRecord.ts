/** One visited address, with what the app noted about it. */
export interface VisitedPage {
  /** Path and query. */
  address: string;
  /** Plain values only; the browser keeps a copy. */
  notes?: Record<string, unknown>;
}

/** The browser around the website: its address bar, its back button, its tab and how far the page is scrolled. */
export interface BrowserPage {
  current(): VisitedPage;
  /** The whole address, with its host and what stands behind a "#". */
  href(): string;
  /** Shows an address without loading it; `replace` leaves no step to go back to. */
  show(page: VisitedPage, options?: { replace?: boolean }): void;
  /** Loads the whole website anew, at this address. */
  load(address: string): void;
  back(): void;
  /** Told when the reader goes back or forward. Returns the way to stop. */
  onReturn(listener: (page: VisitedPage) => void): () => void;
  /** What the browser's tab calls the page. */
  setTitle(title: string): void;
  /** Scrolls to where the reader left the current address, or to the top of one that is new. */
  restoreScroll(): void;
  /** Moves the keyboard and the screen reader to the element with this id. */
  focus(id: string): void;
}
