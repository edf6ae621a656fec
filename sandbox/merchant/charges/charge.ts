import type { ChargeStatus, MerchantCharge } from '@/features/merchant/payment/records';
import type { SandboxUser } from '../../core/users';

/** What does not follow from the time, the market or the people. */
export type ChargeFacts = Pick<
  MerchantCharge,
  | 'id'
  | 'ref'
  | 'category'
  | 'status'
  | 'payment_method'
  | 'payment_coin_currency'
  | 'coin_currency'
  | 'coin_amount'
  | 'coin_address'
  | 'coin_layer'
  | 'received_coin_amount'
  | 'coin_sent'
  | 'price_type'
  | 'fiat_amount'
  | 'fiat_currency'
  | 'description'
  | 'created_at_timestamp'
  | 'cancelled_or_completed_redirect_url'
>;

export interface Charge {
  merchant: SandboxUser;
  /** At a till, who opened it last; nobody before that. */
  payer?: SandboxUser;
  /** A till shows its charge to everybody. It is "free" until somebody chooses how to pay it, and theirs from then on. */
  till?: 'free' | 'taken';
  /** Who was sent an invoice without being a user yet. */
  addressee?: string;
  facts: ChargeFacts;
  /** Until then it can be paid, in ms since the epoch. */
  deadline: number;
}

/** Somebody is to pay somebody: so much coin, or coin for so much money. */
export interface NewCharge extends Partial<ChargeFacts> {
  merchant: SandboxUser;
  payer?: SandboxUser;
  addressee?: string;
  /** How long it waits for its money, in ms; somebody at a till pays at once. */
  patience?: number;
}

const WAITING: ChargeStatus[] = ['pending', 'confirmed'];
export const isWaiting = ({ facts }: Charge) => WAITING.includes(facts.status);

/** What it is paid with. */
export const payingCoin = ({ facts }: Charge) => facts.payment_coin_currency ?? facts.coin_currency;

const ENDS: ChargeStatus[] = ['completed', 'cancelled'];
/** Lists are asked for by status. What is neither paid nor over counts as pending there, for payer and shop alike. */
export const isIn = (wanted: string | undefined, { status }: ChargeFacts) =>
  !wanted || wanted === (ENDS.includes(status) ? status : 'pending');
