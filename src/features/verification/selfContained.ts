import type { ComponentType } from 'react';
import { type Feature, getStore } from '@/core/store';
import { loadWords } from '@/i18n';
import { later } from '@/ui/shared/later';

/** Fetches a piece together with its texts, slices and routines. */
export const withItsOwn =
  <Props extends object>(feature: Feature | Feature[], load: () => Promise<ComponentType<Props>>) =>
  async () => {
    const added = [feature].flat().map(one => getStore()?.addFeature(one));
    const [Piece] = await Promise.all([load(), loadWords('verification', 'coreStatuses'), ...added]);
    return Piece;
  };

/** A piece that pages of other areas show. It brings its texts, slices and routines by itself, wherever it stands. */
export const selfContained = <Props extends object>(...piece: Parameters<typeof withItsOwn<Props>>) =>
  later<Props>(withItsOwn(...piece));
