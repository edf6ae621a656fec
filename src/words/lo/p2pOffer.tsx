/*
 * Supplies the Lao texts for an offer, its amounts, the reasons it cannot be taken and the trader
 * behind it. Each entry is a string or a function that returns one; no markup is built here. Where
 * several entries describe one matter in different situations, such as how buyer and seller are
 * protected, the choice is the caller's, and a wrong choice promises the reader something else.
 * Numbers, prices and dates are inserted as they arrive, so they must be formatted beforehand.
 */
import type { Translated, Values } from '@/i18n/table';
import type { p2pOffer as english } from '../en/p2pOffer';

/**
 * Some sentences stand under two keys: profile_block_explanation and blockExplanation,
 * profile_unblock_explanation and unblockExplanation, profile_error_blocking and
 * profileErrorBlocking. Change both of a pair, or the same action will be explained in two ways.
 */
export const p2pOffer: Translated<typeof english> = {
  // An offer on its own page
  offer_price_with_fee: ({ coin }: Values<'coin'>) => `ລາຄາຕໍ່ 1 ${coin}, ລວມຄ່າທຳນຽມແລ້ວ`,
  // Pairs with offer_price_with_fee. The price must bring its currency, while the percent sign is
  // added here: '20,000 LAK' and 1 give '20,000 LAK ກ່ອນລວມຄ່າທຳນຽມ 1%'.
  offer_price_without_fee: ({ price, percent }: Values<'price' | 'percent'>) => `${price} ກ່ອນລວມຄ່າທຳນຽມ ${percent}%`,
  // The words do not say whether the price is above or below the market, so the sign has to be in
  // the value: -2 gives '-2% ທຽບກັບຕະຫຼາດ', and a plus must be passed in too. A price equal to the
  // market has its own text, offer_price_as_market.
  offer_price_to_market: ({ percent }: Values<'percent'>) => `${percent}% ທຽບກັບຕະຫຼາດ`,
  offer_price_as_market: 'ເທົ່າກັບລາຄາຕະຫຼາດ',
  offer_you_pay_by: 'ທ່ານຈ່າຍຜ່ານ',
  offer_you_are_paid_by: 'ທ່ານໄດ້ຮັບເງິນຜ່ານ',
  offer_whole_trade_takes: 'ການຊື້ຂາຍທັງໝົດ ປົກກະຕິໃຊ້ເວລາ',
  // Lao nouns do not change with number, so 1 and 15 take the same form and no plural rule is
  // needed.
  offer_minutes_to_pay: ({ minutes }: Values<'minutes'>) => `${minutes} ນາທີ`,
  offer_available: 'ມີໃຫ້ຊື້',
  offer_still_wanted: 'ຜູ້ຊື້ຍັງຕ້ອງການ',
  offer_see_profile: 'ໂປຣໄຟລ໌',
  // Explains to a buyer why the seller cannot take the coin back: it leaves the seller's wallet
  // when the trade starts and stays locked until the trade is confirmed or cancelled.
  explain: ({ coin }: Values<'coin'>) =>
    `ເມື່ອການຊື້ຂາຍເລີ່ມ, ${coin} ທີ່ທ່ານຊື້ຈະຍ້າຍຈາກກະເປົາເງິນຂອງຜູ້ຂາຍ ໄປຢູ່ໃນການຮັກສາຂອງ Vantorix. ຫຼຽນຈະຖືກລັອກໄວ້ຢູ່ນັ້ນ ຈົນກວ່າການຊື້ຂາຍຈະຖືກຢືນຢັນ ຫຼື ຍົກເລີກ, ຜູ້ຂາຍຈຶ່ງເອົາຄືນບໍ່ໄດ້ ໃນຂະນະທີ່ທ່ານຈ່າຍເງິນ.`,
  offer_buyer_protection: ({ coin }: Values<'coin'>) =>
    `ພວກເຮົາລັອກ ${coin} ຂອງຜູ້ຂາຍໄວ້ ຈົນກວ່າຈະຢືນຢັນການຊຳລະເງິນ. ຈ່າຍເງິນສະເພາະຕອນທີ່ການຊື້ຂາຍບອກໃຫ້ຈ່າຍເທົ່ານັ້ນ.`,
  // Promises that the coin is handed over automatically once the seller's bank reports the money.
  // It fits just those offers whose bank does report; for others offer_buyer_protection speaks of
  // confirmation without saying who or what confirms.
  offer_automatic_buyer_protection: ({ coin }: Values<'coin'>) =>
    `ພວກເຮົາລັອກ ${coin} ຂອງຜູ້ຂາຍໄວ້. ເມື່ອທະນາຄານຂອງຜູ້ຂາຍແຈ້ງວ່າເງິນຂອງທ່ານເຂົ້າແລ້ວ, ທ່ານຈະໄດ້ຮັບອັດຕະໂນມັດ. ຈ່າຍເງິນສະເພາະຕອນທີ່ການຊື້ຂາຍບອກໃຫ້ຈ່າຍເທົ່ານັ້ນ.`,
  // For trades paid from wallet to wallet: coin and money change hands at the same moment, so no
  // confirmation is mentioned. offer_wallet_buyer_protection tells the buyer the same.
  offer_wallet_seller_protection: ({ coin }: Values<'coin'>) =>
    `${coin} ຂອງທ່ານຈະໄປຫາຜູ້ຊື້ ກໍຕໍ່ເມື່ອເງິນເຂົ້າກະເປົາເງິນຂອງທ່ານພ້ອມກັນເທົ່ານັ້ນ.`,
  // Names two who can confirm the payment, the seller and the support team, so a seller is not led
  // to think that the decision is theirs alone.
  offer_seller_protection: ({ coin }: Values<'coin'>) =>
    `ຜູ້ຊື້ຈະໄດ້ຮັບ ${coin} ຂອງທ່ານ ກໍຕໍ່ເມື່ອທ່ານ ຫຼື ທີມຊ່ວຍເຫຼືອຂອງພວກເຮົາຢືນຢັນວ່າໄດ້ຮັບການຊຳລະເງິນແລ້ວ.`,

  // How much to trade
  offer_you_pay: 'ທ່ານຈ່າຍ',
  offer_you_send: 'ທ່ານສົ່ງ',
  offer_you_receive: 'ທ່ານໄດ້ຮັບ',
  // The currency is printed once, after max, so both limits have to be in it: 'ແຕ່ 100,000 ຫາ
  // 5,000,000 LAK' and then "per trade".
  offer_limits_range: ({ min, max, currency }: Values<'min' | 'max' | 'currency'>) =>
    `ແຕ່ ${min} ຫາ ${max} ${currency} ຕໍ່ການຊື້ຂາຍ`,
  // Takes the same three values as offer_limits_range. Passing the same limits to both keeps the
  // error in line with the range the reader was shown.
  offer_amount_out_of_limits: ({ min, max, currency }: Values<'min' | 'max' | 'currency'>) =>
    `ປ້ອນຈຳນວນແຕ່ ${min} ຫາ ${max} ${currency}.`,
  // The amount is the tax, not the payout. If 1,000,000 is due and 1,000 is withheld, the page
  // shows 999,000 as received and this entry gets 1,000.
  offer_tax_withheld: ({ amount, currency }: Values<'amount' | 'currency'>) =>
    `ຈຳນວນທີ່ທ່ານໄດ້ຮັບ ຫັກພາສີ ${amount} ${currency} ອອກແລ້ວ.`,
  offer_agree: 'ຂ້ອຍຍອມຮັບເງື່ອນໄຂ',
  offer_agree_first: 'ຍອມຮັບເງື່ອນໄຂ ເພື່ອສືບຕໍ່.',
  // The amount is money, not coin, here and in offer_sell_for; the two differ in whether the
  // reader pays or receives it.
  offer_buy_for: ({ amount, currency }: Values<'amount' | 'currency'>) => `ຊື້ດ້ວຍ ${amount} ${currency}`,
  offer_sell_for: ({ amount, currency }: Values<'amount' | 'currency'>) => `ຂາຍເອົາ ${amount} ${currency}`,
  offer_login_keeps_amount: 'ຂັ້ນຕໍ່ໄປແມ່ນເຂົ້າສູ່ລະບົບ. ທ່ານບໍ່ຕ້ອງປ້ອນຈຳນວນຄືນອີກ.',
  offer_price_warning: 'ກວດລາຄາ',

  // Paying from the wallet
  offer_wallet_lacks_money: ({ amount, currency }: Values<'amount' | 'currency'>) =>
    `ກະເປົາເງິນ ${currency} ຂອງທ່ານຍັງຂາດ ${amount} ${currency} ສຳລັບການຊື້ຂາຍນີ້.`,
  // Uses the same value names as offer_wallet_lacks_money, where the amount is what is still
  // missing: with 300 in the wallet and a trade of 500, that is 200.
  offer_deposit_money: ({ amount, currency }: Values<'amount' | 'currency'>) => `ຝາກ ${amount} ${currency}`,
  offer_finish_deposit: 'ຝາກເງິນຕໍ່ໃຫ້ສຳເລັດ',

  // Why an offer cannot be taken
  offer_gone: 'ບໍ່ມີປະກາດນີ້ແລ້ວ.',
  offer_not_loaded: 'ໂຫຼດປະກາດນີ້ບໍ່ໄດ້. ກວດອິນເຕີເນັດ ແລ້ວລອງໃໝ່.',
  offer_see_others: 'ເບິ່ງປະກາດອື່ນ',
  offer_switched_off: 'ປະກາດນີ້ປິດຢູ່ຊົ່ວຄາວ.',
  offer_user_barred: 'ຕອນນີ້ບັນຊີຂອງທ່ານຊື້ຂາຍບໍ່ໄດ້. ທີມຊ່ວຍເຫຼືອຂອງພວກເຮົາບອກເຫດຜົນໃຫ້ທ່ານໄດ້.',
  offer_is_yours_off: 'ນີ້ແມ່ນປະກາດຂອງທ່ານເອງ. ປະກາດປິດຢູ່, ຈຶ່ງບໍ່ມີໃຜຊື້ຂາຍກັບປະກາດນີ້ໄດ້.',
  offer_asks_for_documents: 'ກ່ອນອື່ນ ທ່ານຕ້ອງຢືນຢັນຕົວຕົນ. ການສົ່ງເອກະສານປະຈຳຕົວໃຊ້ເວລາສອງສາມນາທີ, ຈາກນັ້ນພວກເຮົາຈະກວດ.',
  offer_documents_in_review: 'ພວກເຮົາຍັງກວດເອກະສານຂອງທ່ານຢູ່. ທ່ານຈະຊື້ຂາຍໄດ້ທັນທີ ເມື່ອເອກະສານຜ່ານ.',
  offer_wallet_buyer_protection: ({ coin }: Values<'coin'>) => `ທ່ານຈ່າຍຈາກກະເປົາເງິນ ແລະ ໄດ້ຮັບ ${coin} ໃນເວລາດຽວກັນ.`,
  offer_is_yours: 'ນີ້ແມ່ນປະກາດຂອງທ່ານເອງ, ທ່ານຈຶ່ງຊື້ຂາຍກັບປະກາດນີ້ບໍ່ໄດ້.',
  offer_change: 'ແກ້ໄຂປະກາດ',

  // Who a trader is
  trader_about: ({ username }: Values<'username'>) => `ກ່ຽວກັບ ${username}`,
  trader_country: 'ປະເທດ',
  trader_phone: 'ເບີໂທ',
  trader_documents: 'ຕົວຕົນ',
  trader_bank: 'ບັນຊີທະນາຄານ',
  trader_peers: 'ຜູ້ຊື້ຂາຍອື່ນໄວ້ໃຈ',
  trader_bank_known: 'ມີໃນລະບົບ',
  trader_verified: 'ຢືນຢັນແລ້ວ',
  trader_not_verified: 'ບໍ່ໄດ້ຢືນຢັນ',
  trader_in_review: 'ກຳລັງກວດ',
  trader_rejected: 'ບໍ່ຜ່ານ',
  trader_vouched_for: 'ມີແລ້ວ',
  trader_not_vouched_for: 'ຍັງບໍ່ມີ',
  trader_good_reviews: 'ຣີວິວດີ',
  trader_positive: 'ດີ',
  trader_neutral: 'ພໍໃຊ້ໄດ້',
  trader_negative: 'ບໍ່ດີ',
  // Expects a date already written out for the reader; a Date object would print in JavaScript's
  // own English form.
  trader_since: ({ date }: Values<'date'>) => `ເປັນສະມາຊິກຕັ້ງແຕ່ ${date}`,
  trader_no_volume: 'ຍັງບໍ່ເຄີຍຊື້ຂາຍ',

  // Around an offer and its trader
  offer_title_v2: ({ giftCardType, currency }: Values<'giftCardType' | 'currency'>) =>
    `· ${giftCardType} · ${currency}`,
  // Both names of the coin are needed, one in running text and one in brackets, as in 'Bitcoin
  // (BTC)'. The last two values form the price, so pricePerCoin 21,000 and currency 'USD' end the
  // text with '21,000 USD'.
  offer_sharing_text: ({
    offerType,
    coinName,
    coinCurrency,
    pricePerCoin,
    currency,
  }: Values<'offerType' | 'coinName' | 'coinCurrency' | 'pricePerCoin' | 'currency'>) =>
    `ມີຜູ້ລົງປະກາດ (${offerType}): ${coinName} (${coinCurrency}) ໃນ Vantorix, ${pricePerCoin} ${currency}`,
  // The coin is named twice, first as what the offer has too little of, then as what to look for
  // in another offer.
  offer_detail_total_smaller_than_min_amount: ({ coin_currency }: Values<'coin_currency'>) =>
    `ປະກາດນີ້ເຫຼືອ ${coin_currency} ບໍ່ພໍສຳລັບການຊື້ຂາຍຂັ້ນຕ່ຳ. ເລືອກປະກາດອື່ນ ເພື່ອຊື້ຂາຍ ${coin_currency}.`,
  // Asks a seller. The percent is a limit that has been passed, not the exact gap, and it is
  // measured from the buyer's price: with a bid of 100 and a market price of 110 the gap is 10%,
  // so "more than 5%" is true.
  low_bid_rate_confirmation: ({ percent }: Values<'percent'>) => `ລາຄາຕະຫຼາດ ສູງກວ່າລາຄາຂອງຜູ້ຊື້ນີ້ເກີນ ${percent}%. ຍັງຈະຂາຍບໍ່?`,
  // Asks a buyer, and measures from the market price instead: a market of 100 and an ask of 110
  // make a gap of 10%. Because the base differs, the two questions cannot share one calculation.
  high_ask_rate_confirmation: ({ percent }: Values<'percent'>) => `ລາຄາຂອງຜູ້ຂາຍນີ້ ສູງກວ່າລາຄາຕະຫຼາດເກີນ ${percent}%. ຍັງຈະຊື້ບໍ່?`,
  profile_block: 'ບລັອກ',
  profile_blocked: 'ທ່ານບລັອກຜູ້ຊື້ຂາຍນີ້ແລ້ວ.',
  profile_block_explanation: 'ທັງສອງຝ່າຍຈະບໍ່ເຫັນປະກາດຂອງກັນອີກ.',
  profile_unblock: 'ເຊົາບລັອກ',
  profile_unblock_explanation: 'ທັງສອງຝ່າຍຈະເຫັນປະກາດຂອງກັນອີກຄັ້ງ, ເວັ້ນແຕ່ຜູ້ຊື້ຂາຍນີ້ກໍບລັອກທ່ານຄືກັນ.',
  profile_error_blocking: 'ບໍ່ສຳເລັດ. ກະລຸນາລອງໃໝ່.',
  unblock: 'ເຊົາບລັອກ',
  blockExplanation: 'ທັງສອງຝ່າຍຈະບໍ່ເຫັນປະກາດຂອງກັນອີກ.',
  unblockExplanation: 'ທັງສອງຝ່າຍຈະເຫັນປະກາດຂອງກັນອີກຄັ້ງ, ເວັ້ນແຕ່ຜູ້ຊື້ຂາຍນີ້ກໍບລັອກທ່ານຄືກັນ.',
  tradeVolume: 'ມູນຄ່າການຊື້ຂາຍ',
  tradeCount: 'ການຊື້ຂາຍທີ່ສຳເລັດ',
  partnerCount: 'ຈຳນວນຄູ່ຊື້ຂາຍ',
  feedbackFor: ({ username }: Values<'username'>) => `ຣີວິວກ່ຽວກັບ ${username}`,
  certify_this_account: 'ຂ້ອຍຮູ້ຈັກ ແລະ ໄວ້ໃຈຜູ້ຊື້ຂາຍນີ້',
  certified_this_account: 'ທ່ານໄວ້ໃຈຜູ້ຊື້ຂາຍນີ້',
  certify_explanation: 'ຄົນອື່ນອີງໃສ່ຄຳເວົ້ານີ້. ຢືນຢັນສະເພາະເມື່ອທ່ານຮູ້ຈັກຜູ້ຊື້ຂາຍນີ້ແທ້ໆ.',
  offer_payment_time: 'ເວລາຈ່າຍເງິນ',
  offers_out_of_sight: 'ບໍ່ມີໃຜເຫັນປະກາດຂອງທ່ານ ຈົນກວ່າທ່ານຈະຊື້ຂາຍໄດ້ອີກ.',
  offers_all_paused: 'ຕອນນີ້ບໍ່ມີໃຜຊື້ຂາຍກັບປະກາດໃດຂອງທ່ານໄດ້. ເປີດປະກາດໜຶ່ງ ເພື່ອໃຫ້ມີຄົນມາຊື້ຂາຍ.',
  offer_more: 'ເພີ່ມເຕີມສຳລັບປະກາດນີ້',
  number_of_uncompleted_trade_tooltip: 'ການຊື້ຂາຍທີ່ເລີ່ມແລ້ວ ແຕ່ຍັງບໍ່ຈົບ.',

  price_included_fee: 'ລາຄາລວມຄ່າທຳນຽມແລ້ວ.',
  blockedAccounts: 'ຜູ້ຊື້ຂາຍທີ່ບລັອກ',
  profileErrorBlocking: 'ບໍ່ສຳເລັດ. ກະລຸນາລອງໃໝ່.',
};
