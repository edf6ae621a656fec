import { action } from '@/core/store/action';
import type { Appendix } from '../records';

const type = (name: string) => `vantorix/dashboard/wallets/fiat/deposit/appendix/fiat-deposit-appendix-dialog/${name}`;

/** Proves how a deposit was paid. */
export const submitAppendixForm = action<{
  fiatDepositId: number;
  currency: string;
  appendix: Appendix;
  submitSuccess(): void;
}>(type('SUBMIT_APPENDIX_FORM'));
export const submitAppendixFormError = action<{ fiatDepositId: number; message: string }>(
  type('SUBMIT_APPENDIX_FORM_ERROR'),
);
/** The server took the proof or refused it. */
export const resetAppendixSubmitting = action<{ fiatDepositId: number }>(type('RESET_APPENDIX_SUBMITTING'));
