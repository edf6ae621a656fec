/*
 * Lets signed-in people write, change, switch on or off and remove their own offers, and lets an
 * operator freeze one. A form is split into the public record and the owner's private details,
 * passes a row of checks, and only then reaches the offer book. A check that fails throws, so the
 * stored offer stays as it was. Changes start from the offer's current form with the request laid
 * over it, which is why a request may carry just a few fields.
 */
import Big from 'big.js';
import type { FastifyRequest } from 'fastify';
import type { OfferFormValues, SavedOffer } from '@/features/p2p/offer-editor/records';
import { offer as example } from '@/features/p2p/offers/example';
import { releasesItself } from '@/features/p2p/offers/offerKind';
import type { OfferRecord } from '@/features/p2p/offers/records';
import { proofs } from '../../account/proofs';
import { said } from '../../core/languages';
import { refuse } from '../../core/refuse';
import { Refusal, type SandboxFeature, signedIn } from '../../core/sandbox';
import type { SandboxUser } from '../../core/users';
import { coinSettings } from '../../environment/coins';
import { countries } from '../../environment/countries';
import { linkedAccounts, offerPaidTo } from '../../wallet/linked-accounts/linkedAccounts';
import { checkAccount } from '../checkAccount';
import { receivingAccounts } from '../receivingAccounts';
import { taxRatioOf } from '../settings';
import { checkMayTrade } from '../whoTrades';
import { checkReadable } from './checkReadable';
import { offerBook, type PublishedOffer } from './offerBook';

type Named = { Params: { id: string } };

/** Amounts that make sense together; the rest a form has checked before. */
function checkAmounts({ min_amount, max_amount, total_amount }: OfferRecord) {
  // A missing or empty amount counts as 0, so a form without a largest trade is refused just
  // below.
  const [least, most, total] = [min_amount, max_amount, total_amount].map(amount => new Big(amount || 0)) as [
    Big,
    Big,
    Big,
  ];
  if (most.lte(0) || least.gt(most))
    refuse(
      'The smallest trade is larger than the largest. Change one of them.',
      'Giao dịch nhỏ nhất đang lớn hơn giao dịch lớn nhất. Hãy sửa một trong hai.',
    );
  // Only the smallest trade is held against the whole amount; the largest may exceed it, and equal
  // amounts pass.
  if (least.gt(total))
    refuse(
      'The whole amount is less than the smallest trade. Change one of them.',
      'Tổng số lượng đang thấp hơn giao dịch nhỏ nhất. Hãy sửa một trong hai.',
    );
}

/**
 * Tells a change of schedule from a whole form by its field names. An empty request counts as a
 * schedule too, because every is true for no names.
 */
const isSchedule = (form: object) => Object.keys(form).every(name => /^(schedule_|request_key)/.test(name));

/** The fields of a form, split into what everybody reads and what belongs to the owner. */
function understand(form: OfferFormValues & { request_key?: string }) {
  // The request key and the total that the form was opened with serve the request only. They are
  // dropped here, so that they never enter the record that everybody reads.
  const { request_key: _, known_total_amount: __, ...written } = form;
  const { coin_price_type, payment_details, allow_user_level_from = 0, ...record } = written;
  // The form keeps the price of the other kind when its owner changes their mind.
  if (coin_price_type === 'dynamic') record.fixed_coin_price = null;
  // The offer book uses a fixed price whenever there is one, and the edit form tells the kind of
  // price by it. So only one kind may remain: fixed clears price and margin, dynamic clears the
  // fixed price.
  if (coin_price_type === 'fixed') Object.assign(record, { price: null, margin: null });
  return { record, payment_details: payment_details ?? {}, allow_user_level_from };
}

/** What people do with offers of their own. */
export const ownOffers: SandboxFeature = sandbox => {
  const { api, operator } = sandbox;
  const offers = offerBook(sandbox);
  const own = (request: FastifyRequest<Named>) => {
    const offer = offers.byId(request.params.id);
    // Compares the user objects themselves, not their ids. An offer that does not exist is refused
    // one step earlier, as missing.
    if (offer.owner !== signedIn(request))
      throw new Refusal(403, said('This offer belongs to someone else.', 'Quảng cáo này là của người khác.'));
    return offer;
  };
  const changeable = (request: FastifyRequest<Named>) => {
    // Ownership comes first, so a stranger is not told that an offer is frozen. Opening the edit
    // form asks only for ownership and still works on a frozen offer.
    const offer = own(request);
    if (offer.frozen)
      refuse(
        "We're looking into this offer. You can change it once we're done.",
        'Chúng tôi đang kiểm tra quảng cáo này. Bạn có thể sửa sau khi kiểm tra xong.',
      );
    return offer;
  };
  // The owner is passed as the reader, so disabled is what they set themselves and not whether the
  // offer can be taken at this moment.
  const formOf = (offer: PublishedOffer): OfferFormValues => ({
    ...offers.shownTo(offer, offer.owner),
    coin_price_type: offer.record.fixed_coin_price ? 'fixed' : 'dynamic',
    payment_details: offer.payment_details,
    allow_user_level_from: offer.allow_user_level_from,
  });
  /** Whoever takes an offer that is paid from a wallet has the coin or the money at once: its owner is never asked again. */
  function askForCode(request: FastifyRequest, record: OfferRecord, account: Record<string, string>) {
    const { offer_type, payment_method, coin_currency = '' } = record;
    // Without a wallet, only a seller has an account to confirm, and a buyer is asked nothing.
    // With one, both sides go on to the proof below.
    if (payment_method !== 'fiat_wallet') {
      if (offer_type === 'sell') receivingAccounts(sandbox).demand(request, account, record);
      return;
    }
    const coin = coin_currency.toUpperCase();
    proofs(sandbox).demand(
      request,
      said(`Trade ${coin} straight from your wallet`, `Giao dịch ${coin} trực tiếp từ ví của bạn`),
    );
  }
  /** Where buyers pay. */
  function paidAt(owner: SandboxUser, record: OfferRecord, details: Record<string, string>): Record<string, string> {
    // Besides returning the details to keep, this may change the record it is given. It therefore
    // runs before the checks that read either of them.
    if (!releasesItself(record)) {
      // An offer that was paid to a linked account still carries that account's payment info. It
      // is cleared, and the bank's name is taken from the details instead.
      const wasLinked = record.payment_info?.some(({ payment_method }) => payment_method === 'p2p_banking');
      if (wasLinked) Object.assign(record, { payment_info: undefined, bank_name: details.bank_name });
      return details;
    }
    const accounts = linkedAccounts(sandbox);
    const account = accounts.namedIn(owner, details);
    if (!account || !accounts.isTrusted(account))
      refuse(
        'Your consent at this bank has ended. Renew it, or choose another account.',
        'Sự đồng ý của bạn tại ngân hàng này đã hết hạn. Hãy gia hạn hoặc chọn tài khoản khác.',
      );
    const { country_code = '' } = owner.record;
    // Goes by the country of the owner, not that of the offer: an offer in another currency is
    // refused even when the account is trusted.
    if (countries[country_code]?.currency !== record.currency)
      refuse(
        `This account can't receive ${record.currency}. Choose another one.`,
        `Tài khoản này không nhận được ${record.currency}. Hãy chọn tài khoản khác.`,
      );
    // From here on the linked account decides: its own record fields and details replace what the
    // form said.
    const paid = offerPaidTo(account);
    Object.assign(record, paid.record);
    return paid.payment_details;
  }
  const saved = ({ record }: PublishedOffer): SavedOffer => ({
    id: record.id,
    canonical_name: record.canonical_name,
    is_action_confirmation: false,
  });

  for (const [command, disabled] of [
    ['enable', false],
    ['disable', true],
  ] as const) {
    api.put<Named>(`/api/v1/my_offers/:id/${command}`, async request => {
      changeable(request).record.disabled = disabled;
      return true;
    });
  }
  api.put<Named>('/api/v1/my_offers/:id/remove', async request => {
    offers.withdraw(changeable(request).record.id);
    return true;
  });

  api.get<Named>('/api/v1/my_offers/:id/edit', async request => formOf(own(request)));
  for (const version of ['v1', 'v2']) {
    // A schedule comes alone, a form as a whole.
    api.put<Named & { Body: OfferFormValues }>(`/api/${version}/my_offers/:id`, async request => {
      const offer = changeable(request);
      const { record, ...details } = understand({ ...formOf(offer), ...request.body });
      const { id, canonical_name } = offer.record;
      // The id and the address name come last, so that no form can change them and links to the
      // offer keep working.
      const changed = { ...offer.record, ...record, id, canonical_name };
      // Worked out after the form is merged in, so a ratio that somebody sends has no effect.
      changed.tds_deduction_ratio = taxRatioOf(changed);
      // Has to come before the amounts are compared, because Big throws on text that is no number.
      checkReadable(sandbox, changed);
      if (!isSchedule(request.body)) details.payment_details = paidAt(offer.owner, changed, details.payment_details);
      checkAmounts(changed);
      checkAccount(details.payment_details, changed.country_code);
      // Asked last, so that nobody has to prove who they are for a form that is then refused for
      // its amounts or account.
      if (!isSchedule(request.body)) askForCode(request, changed, details.payment_details);
      // What was sold since the form was opened: a known total of 100 against 90 in the book makes
      // 10. Without a known total nothing counts as sold.
      const sold = new Big(request.body.known_total_amount ?? offer.record.total_amount).minus(
        offer.record.total_amount,
      );
      const left = new Big(changed.total_amount).minus(sold);
      // Stops at 0 when the new total is smaller than what was sold meanwhile.
      changed.total_amount = (left.gt(0) ? left : new Big(0)).toFixed();
      // Writes into the object that the book already holds, and only after the last check.
      Object.assign(offer, details, { record: changed });
      return saved(offer);
    });
    api.post<{ Body: OfferFormValues }>(`/api/${version}/my_offers`, async request => {
      const owner = signedIn(request);
      checkMayTrade(owner);
      const { record, ...details } = understand(request.body);
      const reference_exchange = coinSettings.default_exchanges?.[record.coin_currency ?? ''];
      // The example fills the fields that a form leaves out. Its price, payment info and bank are
      // emptied first, so that they do not pass for the owner's words.
      const written = {
        ...example({ price: null, payment_info: undefined, bank_name: undefined }),
        reference_exchange,
        ...record,
      };
      written.tds_deduction_ratio = taxRatioOf(written);
      checkReadable(sandbox, written as OfferRecord);
      details.payment_details = paidAt(owner, written as OfferRecord, details.payment_details);
      checkAmounts(written as OfferRecord);
      checkAccount(details.payment_details, written.country_code);
      askForCode(request, written as OfferRecord, details.payment_details);
      return saved(offers.publish(owner, { ...details, record: written as OfferRecord }));
    });
  }

  operator.add({
    name: 'freeze-offer',
    group: 'Offers',
    label: 'Freeze an offer, so that its owner cannot change it; or let it go again',
    fields: { id: '1001', frozen: 'true' },
    // Only the text "true" freezes; anything else lets the offer go. While frozen it also counts
    // as disabled for other readers.
    run: ({ id = '', frozen }) => {
      offers.byId(id).frozen = frozen === 'true';
    },
  });
};
