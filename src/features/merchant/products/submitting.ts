import { defineSlice } from '@/core/store';
import { action } from '@/core/store/action';

const type = (name: string) => `vantorix/MerchantProduct/${name}`;

/** A product is on its way to the server, new or changed. Both forms wait meanwhile. */
export const startSubmitting = action(type('START_SUBMITTING'));
export const doneSubmitting = action(type('DONE_SUBMITTING'));

export const submittingSlice = (key: string) =>
  defineSlice({
    key,
    initial: { submitting: false },
    on: on => {
      on(startSubmitting, () => ({ submitting: true }));
      on(doneSubmitting, () => ({ submitting: false }));
    },
    resetAtLogout: true,
  });
