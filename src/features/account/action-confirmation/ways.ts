import type { ComponentType, ReactNode } from 'react';
import { useSelector } from 'react-redux';
import { selectHasTouchIdKey, selectTouchIdAvailable } from '@/core/biometrics';
import { selectIsAuthenticatorEnabled, selectUserTouchIdEnabled } from '@/core/session';

/** How somebody can prove that it is them, by the icon of each: the phone's sensor, the authenticator app, our mail. */
export type Way = 'fingerprint' | 'smartphone' | 'mail';

/** What stands around the form: a page, or a dialog over one. */
export interface FrameProps {
  title?: string;
  nextStep?: ReactNode;
  /** Stands beside it. */
  cancel?: ReactNode;
  children: ReactNode;
}

/** What the form of every way is given. */
export interface WayProps {
  Frame: ComponentType<FrameProps>;
  /** What is confirmed. */
  title: string;
  submitting: boolean;
  /** Why the last try was refused: it stands where the next one begins. */
  refusal?: string;
  onConfirm: (code: string) => void;
  /** What somebody can do whose fingerprint or face only another phone knows. */
  elsewhere: string;
  /** Whether to trust this device, and the other ways, where there are some. */
  trust: ReactNode;
  otherWays: ReactNode;
  /** The button that takes the action back, where that is possible. */
  cancel: ReactNode;
}

/** The user's ways, the quickest on this device first. Who has none gets a code by mail. */
export function useWays() {
  const hasApp = useSelector(selectIsAuthenticatorEnabled);
  const hasTouchId = useSelector(selectUserTouchIdEnabled);
  const isAvailable = useSelector(selectTouchIdAvailable);
  const hasKey = useSelector(selectHasTouchIdKey);
  const touchIdEnabledOnCurrentDevice = hasTouchId && isAvailable && hasKey;
  const ways: Way[] = [];
  if (hasApp) ways.push('smartphone');
  if (hasTouchId) ways[touchIdEnabledOnCurrentDevice ? 'unshift' : 'push']('fingerprint');
  if (ways.length === 0) ways.push('mail');
  return { ways, touchIdEnabledOnCurrentDevice };
}
