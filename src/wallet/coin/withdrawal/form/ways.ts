import type { TextKey } from '@/i18n/words';
import type { WithdrawalType } from '../records';
import { luckyMoneyEnabled, showingPmVoucherTab } from '../switches';

interface WayOfSending {
  type: WithdrawalType;
  name: TextKey;
  isOffered(coin: string, derivativePartner: string | null): boolean;
}

const always = () => true;

/** The ways of sending a coin: out of the exchange, or to somebody who is here or can be asked to come. */
const groups: { name: TextKey; ways: WayOfSending[] }[] = [
  {
    name: 'withdraw_to_address',
    ways: [
      { type: 'withdraw_to_wallet', name: 'withdraw_to_any_address', isOffered: always },
      { type: 'derivative_withdrawal', name: 'withdraw_to_derivatives', isOffered: (_, partner) => !!partner },
    ],
  },
  {
    name: 'withdraw_to_user',
    ways: [
      { type: 'donate_to_username', name: 'username', isOffered: always },
      { type: 'donate_to_phone_number', name: 'phone_number', isOffered: always },
      { type: 'lucky_money', name: 'withdraw_lucky_money', isOffered: luckyMoneyEnabled },
      { type: 'create_voucher', name: 'withdraw_voucher', isOffered: showingPmVoucherTab },
    ],
  },
];

/** Only what somebody can use here and now. */
export const offeredWays = (coin: string, derivativePartner: string | null) =>
  groups.map(({ name, ways }) => ({ name, ways: ways.filter(way => way.isOffered(coin, derivativePartner)) }));
