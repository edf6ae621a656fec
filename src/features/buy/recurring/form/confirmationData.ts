import type { SchedulePlan } from '../records';

/** What the form has asked to be sent; nothing but an empty record until then, and the dialog that shows it is closed. */
export interface ConfirmationData {
  confirmationData: SchedulePlan | Record<string, never>;
  setConfirmationData(data: SchedulePlan | Record<string, never>): void;
}

export const isFilled = (data: ConfirmationData['confirmationData']): data is SchedulePlan => 'hour' in data;
