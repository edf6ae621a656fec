import { NativeModules } from 'react-native';

interface WidgetModule {
  reloadAllTimelines(): void;
  reloadTimelines(kind: string): void;
  getItem(key: string, group: string): Promise<string | undefined>;
  setItem(key: string, value: string, group: string): Promise<void>;
}

const module: Partial<WidgetModule> = NativeModules.Widgetkit ?? {};

/** The app's widget on the phone's first screen. A build without one does nothing here, and knows nothing. */
export const homeScreenWidget = {
  reloadAllTimelines: () => module.reloadAllTimelines?.(),
  reloadTimelines: (kind: string) => module.reloadTimelines?.(kind),
  getItem: async (key: string, group: string) => module.getItem?.(key, group),
  setItem: async (key: string, value: string, group: string) => module.setItem?.(key, value, group),
};
