import type { FastifyRequest } from 'fastify';
import { parsePhoneNumberFromString } from 'libphonenumber-js/min';
import type { CoinGiftRequest } from '@/features/wallet/coin/withdrawal/records';
import { refuse } from '../../core/refuse';
import { signedIn } from '../../core/sandbox';
import { service } from '../../core/service';
import type { SandboxUser } from '../../core/users';
import { serverSettings } from '../../environment/settings';
import { phoneBook } from '../../verification/phoneBook';
import { amountOf } from './amounts';
import { dailyQuota } from './dailyQuota';
import { checkSender, checkWhitelist, receiverOf } from './destinations';
import { isGift, type Outgoing, outgoingCoins } from './outgoingCoins';

/** How long somebody whom we know takes to open a gift. */
const CLAIM = 15_000;
/** Whoever is new here can come and claim one for so long. Then it goes back. */
const WEEK = 7 * 24 * 60 * 60 * 1000;

/** Coins for a phone number, a mail address or a user, which wait until they are claimed. */
export const gifts = service(sandbox => {
  const { clock, users } = sandbox;
  const outgoing = outgoingCoins(sandbox);
  const phones = phoneBook(sandbox);

  const claim = (one: Outgoing, receiver?: SandboxUser) => outgoing.leave(one, 'received', receiver);

  /** For whom it is, as far as we know them. */
  const receiverOfGift = (sender: SandboxUser, gift: CoinGiftRequest) => {
    if (gift.receiver_username) return receiverOf(users, sender, gift.receiver_username);
    if (gift.receiver_email) return users.byEmail(gift.receiver_email);
    const phone = parsePhoneNumberFromString(gift.receiver_phone_number ?? '');
    if (!phone?.isValid()) return refuse('This is no phone number. Check its digits.', 'Số điện thoại này không đúng.');
    return users.all().find(user => phones.of(user) === phone.number);
  };

  const isFor = (user: SandboxUser, { record }: Outgoing) => {
    if (!isGift(record) || record.status !== 'pending') return false;
    if (record.receiver_email) return users.byEmail(record.receiver_email) === user;
    const number = parsePhoneNumberFromString(record.receiver_phone_number ?? '')?.number;
    return number !== undefined && phones.of(user) === number;
  };

  return {
    claim,
    /** Whoever comes to the exchange, or proves a phone number, has what was sent there before. */
    claimAll(user: SandboxUser) {
      for (const one of outgoing.all()) if (isFor(user, one)) claim(one, user);
    },
    create(request: FastifyRequest, asked: CoinGiftRequest): Outgoing {
      const owner = signedIn(request);
      const { withdrawal_type, coin_currency, message } = asked;
      const { receiver_username, receiver_email, receiver_phone_number } = asked;
      const env = serverSettings(sandbox).of(owner.record.country_code ?? '');
      checkSender(owner, coin_currency, env);
      checkWhitelist(owner);
      if (withdrawal_type === 'lucky_money' && !env.lucky_money_enabled)
        refuse("Gifts can't be sent at the moment.", 'Hiện không thể gửi quà tặng.');
      const receiver = receiverOfGift(owner, asked);
      if (receiver === owner) refuse("That's you. Enter someone else.", 'Đây là bạn. Hãy nhập người khác.');
      const to = { receiver_username, receiver_email, receiver_phone_number };
      const amount = amountOf(asked);
      dailyQuota(sandbox).check(owner, coin_currency, amount);
      const coins = { coin_currency, coin_amount: amount.toFixed(), withdrawal_fee: '0' };
      return outgoing.ask(request, { withdrawal_type, ...coins, ...to, message }, one => {
        if (receiver) clock.after(CLAIM, () => claim(one, receiver));
        else clock.after(WEEK, () => outgoing.giveBack(one, 'expired'));
      });
    },
  };
});
