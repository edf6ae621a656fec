import { action } from '@/core/store/action';
import type { GamehubItem } from './records';

const type = (name: string) => `vantorix/gamehub/items/${name}`;

/** The games of a country, the current one unless another is named. */
export const loadGamehubItems = action<{ countryCode?: string }>(type('LOAD_GAMEHUB_ITEMS'));
export const loadGamehubItemsSuccess = action<{ gamehub_items?: GamehubItem[] }>(type('LOAD_GAMEHUB_ITEMS_SUCCESS'));
export const loadGamehubItemsError = action<{ error: string }>(type('LOAD_GAMEHUB_ITEMS_ERROR'));

/** One game, to be shown to a friend. */
export const loadGamehubItemPreview = action<{ id: string }>(type('LOAD_GAMEHUB_ITEM_PREVIEW'));
export const loadGamehubItemPreviewSuccess = action<GamehubItem>(type('LOAD_GAMEHUB_ITEM_PREVIEW_SUCCESS'));
export const loadGamehubItemPreviewError = action<{ error: string; notFound?: boolean }>(
  type('LOAD_GAMEHUB_ITEM_PREVIEW_ERROR'),
);
