/** Short notices that answer an action and leave by themselves. Any code may raise one: it needs no store and no screen. */
import type { ReactNode } from 'react';
import { movement } from '@/platform/movement';

type NoticeKind = 'success' | 'warning' | 'danger';

interface NoticeOptions {
  /** How long it stays, in ms. */
  autoClose?: number;
}

export interface ToastOptions {
  type: NoticeKind;
  /** In ms; with 0 it stays until it is tapped. */
  duration: number;
  /** Of the way in and out, in ms. */
  animationDuration: number;
}

export interface Toaster {
  show(message: ReactNode, options: ToastOptions): void;
  /** All of them without an id. */
  hide(id?: number): void;
}

const STAYS = 5000;
const SLIDES = 250;

let toaster: Toaster | undefined;

/** The one place on the screen where notices appear. Until there is one, notices are lost. */
export const setToaster = (next: Toaster | undefined) => {
  toaster = next;
};

/** Somebody tries again: what was said about the last try is over. */
export const clearNotices = () => toaster?.hide();

const notice =
  (type: NoticeKind) =>
  (message: ReactNode, options?: NoticeOptions): void => {
    const stays = options?.autoClose;
    toaster?.show(message, {
      type,
      duration: typeof stays === 'number' && stays >= 0 ? stays : STAYS,
      animationDuration: movement(SLIDES),
    });
  };

export const noticeSuccess = notice('success');
export const noticeWarning = notice('warning');
export const noticeError = notice('danger');
