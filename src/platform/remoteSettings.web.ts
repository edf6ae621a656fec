import type { RemoteSettings } from './records';

/** The server writes them into the page, beside the build settings: a browser never waits for them. */
export async function readRemoteSettings(): Promise<RemoteSettings> {
  const tag = document.querySelector<HTMLMetaElement>('meta[name="vantorix-settings"]');
  return tag?.content ? (JSON.parse(tag.content).REMOTE_SETTINGS ?? {}) : {};
}
