/*
 * Decides whether a deposit can still be proven and whether the proof given is complete. The
 * appendix comes back unchanged once it passes, so the caller can store it.
 */
import { type Appendix, type FiatDeposit, PROVABLE } from '@/features/wallet/fiat/deposit/records';
import { refuse } from '../../../core/refuse';
import type { Deposit } from './depositBook';
import { places, proofOfChannel } from './places';

const PHONE_NUMBER = /^\d{9,14}$/;

/** What the user says about their payment, if it is enough to find it. */
export function checkedAppendix({ money, record }: Deposit, appendix: Appendix = {}): Appendix {
  const channels = places[money.country]?.payVia;
  const { pay_via = '', sending_phone_number: phone } = appendix;
  if (channels && !channels.includes(pay_via)) refuse('Choose how you paid.', 'Hãy chọn cách bạn đã thanh toán.');
  // The record's own required fields and those of the channel add up: ussd adds
  // sending_phone_number, while internal_bank has no entry and adds nothing.
  const needed = [...(record.required_appendix_fields ?? []), ...(proofOfChannel[pay_via] ?? [])];
  if (needed.some(field => !appendix[field]?.trim()))
    refuse('Something is missing. Fill in every field.', 'Còn thiếu thông tin. Hãy điền đầy đủ các mục.');
  // Checked whenever a phone number is given, even if the channel doesn't ask for one.
  if (phone && !PHONE_NUMBER.test(phone))
    refuse('Enter the phone number as 9 to 14 digits.', 'Nhập số điện thoại gồm 9 đến 14 chữ số.');
  return appendix;
}

export const canBeProven = ({ status, has_appendix }: FiatDeposit) => has_appendix && PROVABLE.includes(status);
