/*
 * Handles a customer's request to send coins away, by one of three routes: a gift to another user,
 * a voucher by mail or a transfer to an address. `create` runs the checks that all routes share,
 * then passes the record and a follow-up step to `outgoing.ask`. A gift or voucher leaves within
 * that step; a transfer goes through two timers, signing and confirmation. Each timer first asks
 * whether the withdrawal is over, since it can end while the clock runs.
 */
import type { FastifyRequest } from 'fastify';
import type { CoinWithdrawal, CoinWithdrawalRequest } from '@/features/wallet/coin/withdrawal/records';
import { said } from '../../core/languages';
import { refuse } from '../../core/refuse';
import { signedIn } from '../../core/sandbox';
import { secretCode } from '../../core/secrets';
import { service } from '../../core/service';
import { serverSettings } from '../../environment/settings';
import { arrivedCoins } from '../arrivedCoins';
import { networkCongestion } from '../networks';
import { ownAddresses } from '../ownAddresses';
import { savedAddresses } from '../savedAddresses';
import { amountOf, feeOf } from './amounts';
import { dailyQuota } from './dailyQuota';
import { checkAddress, checkSender, checkWhitelist, receiverOf } from './destinations';
import { type Outgoing, outgoingCoins } from './outgoingCoins';
import { transactionHash } from './transactionHash';

/**
 * In milliseconds, as are the two below: on a quiet network a transfer leaves 14 seconds after
 * `broadcast` starts, on a congested one after three hours and 4 seconds.
 */
const SIGNING = 4000;
/** How long a network takes, on a good day and on a busy one. */
const CONFIRMATION = 10_000;
const CONGESTED = 3 * 60 * 60 * 1000;

/** Coins that are sent to an address, to another user or into a voucher. */
export const withdrawals = service(sandbox => {
  const { clock, operator, random, users } = sandbox;
  const outgoing = outgoingCoins(sandbox);
  const congestion = networkCongestion(sandbox);
  // Belongs to no particular withdrawal: the first one to finish signing uses it up. Setting it
  // twice still fails just one.
  let failsNext = false;

  const fail = (one: Outgoing) => outgoing.giveBack(one, 'error');

  /** Another wallet of ours sees them as coins from outside. */
  const arrive = (one: Outgoing) => {
    // The withdrawal may have ended during the confirmation time; without this, coins could leave
    // or arrive for one that is already settled.
    if (outgoing.isOver(one)) return;
    outgoing.leave(one, 'approved');
    const {
      coin_currency: coin,
      coin_amount: amount,
      coin_address = '',
      destination_tag,
    } = one.record as CoinWithdrawal;
    // An address that belongs to nobody here gives no target, and then the coins simply leave.
    const target = ownAddresses(sandbox).ownerOf(coin, coin_address, destination_tag);
    if (target)
      arrivedCoins(sandbox).receive(target.owner, { coin, amount, address: target.address, network: target.type });
  };

  /** Signs it and hands it to its network, which takes its time. */
  const broadcast = (one: Outgoing) => {
    const { coin_currency: coin, coin_layer: layer = coin } = one.record as CoinWithdrawal;
    clock.after(SIGNING, () => {
      // Stands before the `failsNext` test so that a withdrawal which is already over does not use
      // up the planned failure.
      if (outgoing.isOver(one)) return;
      if (failsNext) {
        failsNext = false;
        return fail(one);
      }
      outgoing.change(one, { status: 'processing', tx_hash: transactionHash(layer, random) });
      const time = congestion.isBusy(layer, coin) ? CONGESTED : CONFIRMATION;
      clock.after(time, () => arrive(one));
    });
  };

  // Takes no time on the clock: the code is mailed to the sender and the coins leave in the same
  // step.
  const mailVoucher = (one: Outgoing) => {
    const { coin_amount, coin_currency } = one.record;
    const worth = `${coin_amount} ${coin_currency.toUpperCase()}`;
    operator.send({
      kind: 'mail',
      to: one.owner.record.email,
      subject: said(`Your voucher for ${worth}`, `Voucher ${worth} của bạn`),
      text: said('Whoever has this code has the coins.', 'Ai có mã này sẽ nhận được coin.'),
      code: secretCode(16),
    });
    outgoing.leave(one, 'approved');
  };

  return {
    fail,
    /** The next one that is confirmed will not reach its network. */
    failNext: () => {
      failsNext = true;
    },
    create(request: FastifyRequest, asked: CoinWithdrawalRequest): Outgoing {
      const owner = signedIn(request);
      const {
        withdrawal_type,
        coin_currency,
        coin_layer,
        coin_address = '',
        destination_tag,
        receiver_username,
      } = asked;
      const env = serverSettings(sandbox).of(owner.record.country_code ?? '');
      checkSender(owner, coin_currency, env);
      const amount = amountOf(asked);
      dailyQuota(sandbox).check(owner, coin_currency, amount);
      // Only a transfer can skip the whitelist check, and only to a saved address; gifts and
      // vouchers go through it every time.
      const isSaved =
        withdrawal_type === 'withdraw_to_wallet' && savedAddresses(sandbox).has(owner, { ...asked, coin_address });
      if (!isSaved) checkWhitelist(owner);
      const facts = { withdrawal_type, coin_currency, coin_amount: amount.toFixed() };

      if (withdrawal_type === 'donate_to_username') {
        const receiver = receiverOf(users, owner, receiver_username);
        const { username } = receiver.record;
        return outgoing.ask(request, { ...facts, withdrawal_fee: '0', receiver_username: username }, one =>
          outgoing.leave(one, 'approved', receiver),
        );
      }
      // A function, so that the fee is worked out only on the routes that charge one: a gift has
      // '0', and a refused route never gets this far.
      const withdrawal_fee = () => feeOf(asked, amount, env).toFixed();
      if (withdrawal_type === 'create_voucher' && env.voucher_coins?.includes(coin_currency))
        return outgoing.ask(request, { ...facts, coin_layer, withdrawal_fee: withdrawal_fee() }, mailVoucher);
      // Also catches `create_voucher` for a coin that `voucher_coins` does not list, or when the
      // settings have no such list.
      if (withdrawal_type !== 'withdraw_to_wallet')
        return refuse("Coins can't be sent this way.", 'Không thể gửi coin theo cách này.');

      checkAddress(asked, env);
      // An empty tag becomes undefined, so the record does not carry a blank one.
      const to = { coin_address, destination_tag: destination_tag || undefined, coin_layer };
      return outgoing.ask(request, { ...facts, ...to, withdrawal_fee: withdrawal_fee() }, broadcast);
    },
  };
});
