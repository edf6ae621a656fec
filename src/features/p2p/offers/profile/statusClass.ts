/*
 * Sorts facts about a trader into four classes and gives each class its colour. Each function
 * takes the raw status or average and needs no other state; the class it returns is the key into
 * `classColors`.
 */
import { isInReview } from '@/features/verification/isInReview';
import type { AnyColor } from '@/ui/base/palette';

/** How good a fact about a trader is. */
export type StatusClass = 'success' | 'warning' | 'danger' | 'base';

export const classColors: Record<StatusClass, AnyColor> = {
  success: 'green600',
  warning: 'yellow500',
  danger: 'red500',
  base: 'text800',
};

/** In per cent. Most people are praised; from 95 on nothing stands out. */
export function feedbackClass(average: number | undefined): StatusClass | undefined {
  if (average === undefined) return undefined;
  // 99 gives 'success', 97 gives undefined and so no colour of its own, 94 gives 'warning'.
  if (average >= 99) return 'success';
  return average >= 95 ? undefined : 'warning';
}

const documentClasses: Record<string, StatusClass> = {
  not_uploaded: 'danger',
  empty: 'danger',
  uploading: 'danger',
  rejected: 'danger',
  verified: 'success',
  temporarily_verified: 'success',
  unverified: 'warning',
};
/**
 * The table is asked first; only a status it lacks goes to `isInReview`, and what is unknown there
 * too ends as 'base'.
 */
export const documentClass = (status = ''): StatusClass =>
  documentClasses[status] ?? (isInReview(status) ? 'warning' : 'base');

export const phoneClass = (status?: string): StatusClass => (status === 'verified' ? 'success' : 'danger');

/**
 * A missing or unknown status is a 'warning' here, whereas `phoneClass` makes it 'danger' and
 * `peerClass` 'base'.
 */
export function bankClass(status?: string): StatusClass {
  if (status === 'verified') return 'success';
  return status === 'rejected' ? 'danger' : 'warning';
}

export function peerClass(status?: string): StatusClass {
  if (status === 'peer_certified') return 'success';
  return status === 'peer_uncertified' ? 'danger' : 'base';
}
