import type { WithdrawalType } from '../records';

/** Everything that one way of sending or another asks for. What was typed stays when somebody chooses another way. */
export interface WithdrawalValues {
  coin_amount: string;
  coin_address: string;
  destination_tag: string;
  /** The address is to be kept, under this name. */
  saves_address: boolean;
  address_name: string;
  receiver_username: string;
  receiver_phone_number: string;
  receiver_username_or_email: string;
  message: string;
}

export const emptyValues: WithdrawalValues = {
  coin_amount: '',
  coin_address: '',
  destination_tag: '',
  saves_address: false,
  address_name: '',
  receiver_username: '',
  receiver_phone_number: '',
  receiver_username_or_email: '',
  message: '',
};

type Text = Exclude<keyof WithdrawalValues, 'saves_address'>;

const toAddress = ['coin_address', 'destination_tag'] as const;
const fields: Record<WithdrawalType, readonly Text[]> = {
  withdraw_to_wallet: toAddress,
  derivative_withdrawal: toAddress,
  donate_to_username: ['receiver_username'],
  donate_to_phone_number: ['receiver_phone_number'],
  lucky_money: ['receiver_username_or_email', 'message'],
  create_voucher: [],
};

/** Without the blanks that come along when something is pasted. Names of users have no capitals, whoever writes them so. */
const tidy = (name: Text, text: string) =>
  name.startsWith('receiver_username') ? text.trim().toLowerCase() : text.trim();

/** What belongs to one way of sending. */
export const valuesOf = (type: WithdrawalType, values: WithdrawalValues): Partial<Pick<WithdrawalValues, Text>> =>
  Object.fromEntries((['coin_amount', ...fields[type]] as const).map(name => [name, tidy(name, values[name])]));
