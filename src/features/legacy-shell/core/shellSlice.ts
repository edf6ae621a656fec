import { type Slice, throttleTimeNormal } from '@/core/store';
import { windowStorage } from '@/platform/storage';
import { type AppState, appFromPersist, appSlice, appToPersist } from './appSlice';
import { APP_NAME } from './constants';
import { type WebviewState, webviewFromPersist, webviewSlice, webviewToPersist } from './webviewSlice';

export interface ShellState {
  webview: WebviewState;
  app: AppState;
}

const VERSION = 2;
/** Two windows of a browser each come back to their own page; a new one begins with that of the last. */
const OWN = 'legacy-shell';

interface Saved {
  version?: number;
  webview?: Partial<WebviewState>;
  app?: Partial<AppState>;
}

/** What stored state has to go through before a newer app may use it, by the version that asks for it. */
const migrations: Record<number, (state: Partial<ShellState>) => Partial<ShellState>> = {
  // The addresses and names of pages have changed.
  2: ({ webview, app }) => ({
    ...(app && { app: { ...app, bottomTabActiveSref: null } }),
    ...(webview && {
      webview: { ...webview, currentUri: null, navigationUri: null, activeSref: null, title: APP_NAME },
    }),
  }),
};

const first = { type: '', payload: undefined };
const initial: ShellState = {
  webview: webviewSlice.reducer(undefined, first),
  app: appSlice.reducer(undefined, first),
};

/** All that the shell knows. The device keeps both parts in one entry: they belong to the same moment. */
export const shellSlice: Slice<ShellState> = {
  key: 'root',
  select: state => (state.root as ShellState | undefined) ?? initial,
  reducer(state = initial, action) {
    const webview = webviewSlice.reducer(state.webview, action);
    const app = appSlice.reducer(state.app, action);
    return webview === state.webview && app === state.app ? state : { webview, app };
  },
  persist: {
    throttle: throttleTimeNormal,
    write({ webview, app }) {
      const saved: Saved = { version: VERSION, webview: webviewToPersist(webview), app: appToPersist(app) };
      windowStorage.setItem(OWN, JSON.stringify(saved));
      return saved as Partial<ShellState>;
    },
    read(saved) {
      const own = windowStorage.getItem(OWN);
      const { version = 0, webview, app }: Saved = own ? JSON.parse(own) : saved;
      const restored: Partial<ShellState> = {
        ...(webview && { webview: webviewFromPersist(webview) }),
        ...(app && { app: appFromPersist(app) }),
      };
      return Object.entries(migrations)
        .filter(([number]) => Number(number) > version)
        .reduce((state, [, migrate]) => migrate(state), restored);
    },
  },
};
