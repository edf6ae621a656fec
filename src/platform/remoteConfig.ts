import type { RemoteSettings } from './records';
import { readRemoteSettings } from './remoteSettings';

let values: RemoteSettings = {};

/** Loads what the operator has set and makes it count from now on. */
export const fetchFirebaseRemoteConfigs = async (): Promise<void> => {
  values = await readRemoteSettings();
};

/** What the operator has set under this name, as of the last load. */
export const getRemoteSetting = <Name extends keyof RemoteSettings>(name: Name): RemoteSettings[Name] => values[name];
/** The API domains to try; absent when the operator gives none. */
export const getAvailableDomains = (): string[] | undefined => values.api_domains;
export const isWebviewAppEnable = (): boolean => values.webview_app_enabled ?? false;
export const isRealTimeCookieEnable = (): boolean => values.real_time_cookie_enabled ?? false;
export const getCloudflareKeyAlias = (): string => values.cloudflare_key_alias ?? '';
export const getCloudflareKeySecret = (): string => values.cloudflare_key_secret ?? '';
export const getNewRelicToken = (): string => values.new_relic_token ?? '';
export const getNewRelicMaxEventBufferTimeSecs = (): number => values.new_relic_max_event_buffer_time_secs ?? 60;
export const getNewRelicMaxEventPoolSize = (): number => values.new_relic_max_event_pool_size ?? 1000;
