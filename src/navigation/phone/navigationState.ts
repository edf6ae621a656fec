/** The state of a navigation container, as far as it is read here. */
export interface NavigationState {
  index?: number;
  routeNames?: string[];
  routes: NavigationRoute[];
  stale?: boolean;
}
interface NavigationRoute {
  name: string;
  params?: object;
  key?: string;
  state?: NavigationState;
}

/** The route that the user looks at: the innermost focused one. */
export function getCurrentRoute(state?: NavigationState): NavigationRoute | null {
  const route = state?.routes[state.index ?? state.routes.length - 1];
  if (!route) return null;
  return route.state ? getCurrentRoute(route.state) : route;
}

/** A copy that shows the first route and in it the second one, with its parameters. */
export function resetNavigationState(
  state: NavigationState | undefined,
  first: string,
  second: string,
  params?: object,
) {
  if (!state) return state;
  const copy: NavigationState = JSON.parse(JSON.stringify(state));
  reset(copy, first);
  reset(copy, second, params);
  return copy;
}

/** Changes the given state. */
function reset(state: NavigationState | undefined, name?: string, params?: object): void {
  if (!state || !name) return;
  const startAfresh = () => Object.assign(state, { routes: [{ name, params }], index: 0, stale: true });
  if (!state.routeNames) return void startAfresh();

  if (state.routeNames.includes(name)) {
    const index = state.routes.findIndex(route => route.name === name);
    const route = state.routes[index];
    if (!route) return void startAfresh();
    if (params) route.params = params;
    Object.assign(state, { routes: state.routes.slice(0, index + 1), index, stale: false });
    return;
  }

  const focused = state.routes[state.index ?? 0];
  if (!focused) return;
  focused.state ??= { routes: [] };
  reset(focused.state, name);
}
