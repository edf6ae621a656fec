import Big from 'big.js';
import type { Amount } from '@/core/amounts';
import type { FiatDeposit, FiatDepositStatus } from '@/features/wallet/fiat/deposit/records';
import { said } from '../../../core/languages';
import type { Step } from '../courses';
import { inWords } from '../money';

type Course = Step<FiatDepositStatus>[];

/** What the bank finds when it looks for a payment. */
export const TRANSFERS = ['whole', 'lost', 'too little', 'another memo'] as const;
export type Transfer = (typeof TRANSFERS)[number];

/** Marks a deposit that can be tried again. */
export const PAYMENT_FAILED = '[PAYMENT_FAILED] ';

const minutes = (count: number) => count * 60;

/** Before the user says that they paid. */
export const unpaid: Course = [
  [2, 'ready'],
  [
    minutes(10),
    'cancelled',
    said(`${PAYMENT_FAILED}No payment arrived in time.`, `${PAYMENT_FAILED}Không nhận được thanh toán đúng thời hạn.`),
  ],
];

const nothingFound: Course = [
  [
    minutes(1),
    'cancelled',
    said(
      `${PAYMENT_FAILED}Our bank has not received this transfer. If it left your account, your bank will return it.`,
      `${PAYMENT_FAILED}Ngân hàng của chúng tôi chưa nhận được khoản chuyển này. Nếu tiền đã rời tài khoản của bạn, ngân hàng của bạn sẽ hoàn lại.`,
    ),
  ],
];

/** The last whole digit of the amount decides what becomes of money that arrived as it should. */
const byLastDigit: Record<string, Course> = {
  1: [
    [5, 'illegal', said('This account may not pay in money here.', 'Tài khoản này không được phép nạp tiền vào đây.')],
  ],
  2: [
    [5, 'refunding', said('Your bank asked for the money back.', 'Ngân hàng của bạn yêu cầu hoàn tiền.')],
    [5, 'refunded', said('Your bank asked for the money back.', 'Ngân hàng của bạn yêu cầu hoàn tiền.')],
  ],
  3: [[5, 'locked_due_to_unverified_ownership']],
  4: [
    [5, 'locked'],
    [15, 'processed'],
  ],
  5: [
    [5, 'awaiting'],
    [10, 'reflect_data_pending'],
    [5, 'processed'],
  ],
};

/** How much the user's bank sent. */
export const sentOf = ({ fiat_amount }: FiatDeposit, transfer?: Transfer) =>
  transfer === 'too little' ? new Big(fiat_amount).times(0.9).round(0, Big.roundDown).toFixed() : fiat_amount;

const goesBack = (why: ReturnType<typeof said>): Course => [
  [5, 'refunding', why],
  [5, 'refunded', why],
];

/** Nobody ordered it, so nobody could be told before. */
const belowLeast = (least: string) =>
  goesBack(
    said(
      `A deposit has to be ${least} or more, so the money goes back to the account that it came from.`,
      `Mỗi lần nạp phải từ ${least} trở lên nên tiền sẽ được hoàn về tài khoản đã chuyển.`,
    ),
  );

function tooLittle(deposit: FiatDeposit): Course {
  const arrived = inWords(sentOf(deposit, 'too little'), deposit.currency);
  const asked = inWords(deposit.fiat_amount, deposit.currency);
  return goesBack(
    said(
      `${arrived} arrived instead of ${asked}, so it goes back to the account that it came from.`,
      `Chúng tôi nhận được ${arrived} thay vì ${asked} nên tiền sẽ được hoàn về tài khoản đã chuyển.`,
    ),
  );
}

const anotherMemo: Course = [
  [
    5,
    'locked',
    said(
      'The transfer came with another message, so we have to look for its owner. That takes a little longer.',
      'Khoản chuyển có nội dung khác nên chúng tôi cần tìm người chuyển. Việc này mất thêm một chút thời gian.',
    ),
  ],
  [15, 'processed'],
];

/** Longest that money waits for the proof of where it came from. */
const PATIENCE = 60;
const lacksProof = ({ required_appendix_fields: fields, appendix }: FiatDeposit) => !!fields?.length && !appendix;

/** What a deposit goes through from the moment that its user says they paid. */
export function courseOf(deposit: FiatDeposit, transfer: Transfer, least: Amount = 0): Course {
  if (transfer === 'lost') return nothingFound;
  const verifying: Course = [[lacksProof(deposit) ? PATIENCE : 5, 'verifying']];
  if (new Big(deposit.fiat_amount).lt(least)) return [...verifying, ...belowLeast(inWords(least, deposit.currency))];
  if (transfer === 'too little') return [...verifying, ...tooLittle(deposit)];
  if (transfer === 'another memo') return [...verifying, ...anotherMemo];
  const lastDigit = new Big(deposit.fiat_amount).round(0, Big.roundDown).toFixed().slice(-1);
  return [...verifying, ...(byLastDigit[lastDigit] ?? [[5, 'processed']])];
}

export const ownershipProven: Course = [[5, 'processed']];
