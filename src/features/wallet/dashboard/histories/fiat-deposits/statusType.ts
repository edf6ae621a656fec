import type { LozengeVariant } from '@/ui/base/props';

/** For each group of statuses the colour of a lozenge, and of the kit's `Status`. */
const looks: [statuses: string[], lozenge: LozengeVariant, kit: string][] = [
  [['processed', 'approved', 'refunded'], 'success-light', 'completed'],
  [['pending', 'ready', 'verifying', 'awaiting', 'refunding'], 'warning-light', 'pending'],
  [['informed', 'illegal'], 'info-light', 'info'],
];

const lookOf = (status: string) => looks.find(([statuses]) => statuses.includes(status));

export const statusType = (status: string) => lookOf(status)?.[1] ?? 'danger-light';
export const statusTypeV2 = (status: string) => lookOf(status)?.[2] ?? 'error';
