import { type BuildSettings, defaultSettings } from './settingsRecord';

/**
 * In a browser the server that delivers the page also sets the build: it writes the settings into the page's
 * `vantorix-settings` tag, so one bundle serves every environment.
 */
const tag = document.querySelector<HTMLMetaElement>('meta[name="vantorix-settings"]');

export const settings: BuildSettings = defaultSettings({
  API_URL: window.location.origin,
  ...(tag?.content ? (JSON.parse(tag.content) as Partial<BuildSettings>) : {}),
});
