import { type ReactNode, useSyncExternalStore } from 'react';
import type { Toaster, ToastOptions } from '@/core/toast';
import { announce } from '@/platform/announce';
import { isTold } from '../base/isTold';
import { lastAsk } from '../base/usePressed';

export interface Toast extends ToastOptions {
  id: number;
  message: ReactNode;
  /** On its way out. */
  leaves?: boolean;
}

let toasts: readonly Toast[] = [];
let lastId = 0;
let lastShownAt = 0;
const listeners = new Set<() => void>();

const change = (next: readonly Toast[]) => {
  toasts = next;
  for (const listener of listeners) listener();
};

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => listeners.delete(listener);
};

/** The notices on the screen, oldest first. */
export const useToasts = () => useSyncExternalStore(subscribe, () => toasts);

export const toaster: Toaster = {
  show(message, options) {
    if (isTold(message)) return;
    const id = ++lastId;
    // Somebody has asked for more since: this answer takes the place of the last one.
    if (lastAsk.at > lastShownAt) toaster.hide();
    lastShownAt = Date.now();
    // Said again, a notice takes its own place: it doesn't pile up.
    const others = toasts.filter(one => one.message !== message || one.type !== options.type);
    change([...others, { ...options, id, message }]);
    if (typeof message === 'string') announce(message);
    if (options.duration > 0) setTimeout(() => toaster.hide(id), options.duration);
  },
  hide(id) {
    if (id === undefined) return toasts.forEach(one => void toaster.hide(one.id));
    const toast = toasts.find(one => one.id === id);
    if (!toast || toast.leaves) return;
    const remove = () => change(toasts.filter(one => one.id !== id));
    if (toast.animationDuration === 0) return remove();
    change(toasts.map(one => (one === toast ? { ...one, leaves: true } : one)));
    setTimeout(remove, toast.animationDuration);
  },
};
