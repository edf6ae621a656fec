import { useEffect, useReducer } from 'react';
import type { Shape } from '@/platform/drawingRecord';
import { FIRST_ICONS } from './firstIcons';
import { OWN_ICONS } from './ownIcons';

/** Every icon by its name; the seldom ones join when a page first shows one of them. */
export const iconList: Record<string, Shape[]> = { ...FIRST_ICONS, ...OWN_ICONS };

let isComplete = false;
let loading: Promise<void> | undefined;

async function loadAll() {
  const { SELDOM_ICONS } = await import('./seldomIcons');
  Object.assign(iconList, SELDOM_ICONS);
  isComplete = true;
}

/** The icon's drawing; undefined while it is on its way, null when there is none of this name. */
export function useDrawing(name: string): Shape[] | null | undefined {
  const [, drawAgain] = useReducer(count => count + 1, 0);
  const drawing = iconList[name];
  const isMissing = !drawing && !isComplete;
  useEffect(() => {
    if (!isMissing) return;
    let isShown = true;
    loading ??= loadAll();
    loading.then(
      () => isShown && drawAgain(),
      () => {
        loading = undefined; // no connection: the next icon tries again
      },
    );
    return () => {
      isShown = false;
    };
  }, [isMissing]);
  return drawing ?? (isComplete ? null : undefined);
}
