import { getCurrentLocale } from '@/i18n';
import { copyToClipboard } from '@/platform/clipboard';
import { onPressBack } from '../onPressBack';

type Handler = (data: Record<string, unknown>) => Promise<unknown>;

/** What a page inside the app may ask for, beside its bar and a picture of itself. */
export const browserEventHandlers: Partial<Record<string, Handler>> = {
  /** In which language the app speaks. */
  language: async () => getCurrentLocale(),
  /** Leaves the page: some hide the bar that could do it. */
  close: async () => onPressBack(),
  copy: async ({ text }) => {
    await copyToClipboard(String(text ?? ''));
    return true;
  },
};
