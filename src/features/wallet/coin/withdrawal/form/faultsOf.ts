/*
 * Finds what is missing or wrong in a withdrawal and puts it into words, keyed by field. faultsOf
 * takes the values that belong to the current way and runs one check on each; the checks return a
 * translated message or undefined. The amount has the most rules, since minimum, balance and daily
 * limit can contradict each other.
 */
import type { FormikErrors } from 'formik';
import { convertCoinAmountToFiatAmount } from '@/core/accounts';
import { displayCurrency, formatCoinAmount, formatFiatAmount, getMinWithdrawals } from '@/core/amounts';
import { exactly } from '@/core/amounts/decimals';
import { noAmount } from '@/core/amounts/noAmount';
import { emailRegex, usernameRegex } from '@/core/session/access';
import { inOneText, translate } from '@/i18n';
import { layersOf } from '../../../dashboard/networks';
import { isCoinAddress, isTag } from '../../address-check';
import { awaitsNetwork, goesToAddress, type Sending } from './sendingOf';
import { valuesOf, type WithdrawalValues } from './values';

/**
 * The network is not among the typed values, so its fault needs a key of its own.
 */
export type Faults = FormikErrors<WithdrawalValues> & { network?: string };

function amountFault(text: string, { coinCurrency: coin, ...sending }: Sending) {
  const amount = exactly(text);
  // Unreadable text, zero and negative amounts end here, so the comparisons below have a positive
  // number.
  if (!amount?.gt(0)) return noAmount(text);
  const { selectedCoinLayer: layer, leftToday } = sending;
  const currency = displayCurrency(coin);
  // The minimum is looked up per network, as in "usdt_tron", or by the coin alone while none is
  // chosen. Ways that go to a person have none.
  const least = exactly(
    goesToAddress(sending.withdrawalType) ? getMinWithdrawals()[layer ? `${coin}_${layer}` : coin] : undefined,
  );
  const minimum = formatCoinAmount(least?.toFixed(), coin, { unitFormat: 'unit', stripInsignificantZeros: true });
  // Without a balance the exchange decides.
  const most = exactly(sending.availableWithdrawableBalance);
  const mostInFull = formatCoinAmount(most?.toFixed(), coin);

  // Nobody is sent to an amount that the next message refuses.
  if (most?.lte(0)) return translate('insufficient_coin_balance', { currency });
  // With a balance of 4 and a minimum of 10 no amount would do, so both are named at once.
  if (least && most?.lt(least))
    return translate('withdrawal_most_below_minimum', { most: mostInFull, currency, minimum });
  // The amount the user would end up with after following the other messages. With a minimum of 10
  // and a balance of 50, a typed 3 becomes 10 and a typed 80 becomes 50. The daily limit is tested
  // against that amount and not the typed one.
  const raised = least?.gt(amount) ? least : amount;
  const possible = most?.lt(raised) ? most : raised;
  // An amount worth exactly what is left passes. Without a limit nothing is over it.
  const isOverToday = (one?: typeof amount) =>
    one &&
    leftToday &&
    convertCoinAmountToFiatAmount(one.toFixed(), coin, leftToday.currency) > Number(leftToday.amount);
  if (leftToday && isOverToday(possible)) {
    const left = formatFiatAmount(leftToday.amount, leftToday.currency, { unitFormat: 'unit' });
    // What is left is too little for this network: whoever typed just that would read the same again.
    const isTooLittle = Number(leftToday.amount) > 0 && isOverToday(least);
    // The minimum is added only when something is left today but less than the minimum is worth.
    return inOneText([
      translate('withdrawal_over_daily_limit', { left }),
      isTooLittle && translate('withdrawal_least', { minimum }),
    ]);
  }
  // The daily limit already allows the corrected amount here, so the minimum or balance named next
  // can be followed.
  if (least?.gt(amount)) return translate('amount_greater_equal_minimum_amount', { minimum });
  return most?.lt(amount) ? translate('withdrawal_amount_too_large', { most: mostInFull, currency }) : undefined;
}

function addressFault(address: string, { coinCurrency: coin, selectedCoinLayer }: Sending) {
  if (!address) return translate('input_required');
  // Before a network is chosen it may be an address of any.
  const networks = selectedCoinLayer ? [selectedCoinLayer] : layersOf(coin);
  // One fitting network is enough. A coin without networks is checked by the coin alone.
  if (networks.length > 0 ? !networks.some(one => isCoinAddress(address, coin, one)) : !isCoinAddress(address, coin))
    return translate('withdrawal_address_wrong', { coin: displayCurrency(coin) });
}

/**
 * An empty tag is no fault.
 */
const tagFault = (tag: string, coin: string) =>
  tag && !isTag(tag, coin) ? translate('destination_tag_wrong') : undefined;

const usernameFault = (name: string) => (usernameRegex.test(name) ? undefined : translate('receiver_username_wrong'));
/**
 * A plus sign and 8 to 15 digits, with no spaces or dashes.
 */
const phoneFault = (number: string) =>
  /^\+\d{8,15}$/.test(number) ? undefined : translate('receiver_phone_number_wrong');
const personFault = (person: string) =>
  emailRegex.test(person) || usernameRegex.test(person) ? undefined : translate('receiver_username_or_email_wrong');

/** What is still missing or wrong, field by field. */
export function faultsOf(values: WithdrawalValues, sending: Sending): Faults {
  const own = valuesOf(sending.withdrawalType, values);
  // A value that the current way does not have is undefined and is skipped, so text left over from
  // another way cannot block this one.
  const of = (name: keyof typeof own, fault: (text: string) => string | undefined): Faults => {
    const text = own[name];
    const found = text === undefined ? undefined : fault(text);
    return found ? { [name]: found } : {};
  };
  // Checked ahead of the rest because the network depends on it. An empty address has a fault too,
  // yet the network is still reported then; only a wrong one holds that message back.
  const address = of('coin_address', typed => addressFault(typed, sending));
  // An address that is none says nothing about networks.
  const lacksNetwork = awaitsNetwork(sending) && (!address.coin_address || !own.coin_address);
  return {
    ...of('coin_amount', amount => amountFault(amount, sending)),
    ...address,
    ...(lacksNetwork && { network: translate('withdrawal_network_missing') }),
    ...of('destination_tag', tag => tagFault(tag, sending.coinCurrency)),
    ...of('receiver_username', usernameFault),
    ...of('receiver_phone_number', phoneFault),
    ...of('receiver_username_or_email', personFault),
  };
}
