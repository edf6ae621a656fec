/** Where to go: a state of the route table with what its address holds. */
export interface RouteAction {
  /** "root.<state>". */
  type: string;
  payload?: Record<string, unknown>;
  query?: Record<string, unknown> | null;
  meta?: { query?: Record<string, unknown> };
}

/** Where the app is. */
export interface Location {
  type: string;
  payload: Record<string, unknown>;
  query: Record<string, unknown>;
  /** The query as address text. */
  search: string;
  pathname: string;
  prev?: Partial<Location>;
}
