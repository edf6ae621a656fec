import type { TextKey } from '@/i18n/words';
import type { WithdrawalType } from '../records';
import { luckyMoneyEnabled, showingPmVoucherTab } from '../switches';

interface WayOfSending {
  type: WithdrawalType;
  name: TextKey;
  isOffered(sender: Sender): boolean;
}

export interface Sender {
  coinCurrency: string;
  derivativePartner: string | null;
  /** Their coins go to saved addresses and nowhere else. */
  isWhitelistOn: boolean;
}

const isFree = ({ isWhitelistOn }: Sender) => !isWhitelistOn;

/** The ways of sending a coin: out of the exchange, or to somebody who is here or can be asked to come. */
const groups: { name: TextKey; ways: WayOfSending[] }[] = [
  {
    name: 'withdraw_to_address',
    ways: [
      { type: 'withdraw_to_wallet', name: 'withdraw_to_any_address', isOffered: () => true },
      {
        type: 'derivative_withdrawal',
        name: 'withdraw_to_derivatives',
        isOffered: sender => isFree(sender) && !!sender.derivativePartner,
      },
    ],
  },
  {
    name: 'withdraw_to_user',
    ways: [
      { type: 'donate_to_username', name: 'username', isOffered: isFree },
      { type: 'donate_to_phone_number', name: 'phone_number', isOffered: isFree },
      { type: 'lucky_money', name: 'withdraw_lucky_money', isOffered: sender => isFree(sender) && luckyMoneyEnabled() },
      {
        type: 'create_voucher',
        name: 'withdraw_voucher',
        isOffered: sender => isFree(sender) && showingPmVoucherTab(sender.coinCurrency),
      },
    ],
  },
];

/** Only what somebody can use here and now. */
export const offeredWays = (sender: Sender) =>
  groups
    .map(({ name, ways }) => ({ name, ways: ways.filter(way => way.isOffered(sender)) }))
    .filter(({ ways }) => ways.length > 0);
