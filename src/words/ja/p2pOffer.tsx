/*
 * Holds the Japanese text around a single offer: its price, the amount to trade, why it can't be
 * taken, and what is known about the trader behind it. Entries are plain strings or functions that
 * build one; none uses markup. Buyer and seller get separate sentences about protection, which
 * have to agree on when the coin changes hands. Amounts, limits and percentages are put in as
 * passed, so rounding, separators and signs are up to the caller.
 */
import type { Translated, Values } from '@/i18n/table';
import type { p2pOffer as english } from '../en/p2pOffer';

export const p2pOffer: Translated<typeof english> = {
  // An offer on its own page
  offer_price_with_fee: ({ coin }: Values<'coin'>) => `1 ${coin}の価格（手数料込み）`,
  // price is the figure before the fee, and percent is the fee: '10,000 JPY' and 1 give
  // '手数料1%の適用前：10,000 JPY'. No currency is added here.
  offer_price_without_fee: ({ price, percent }: Values<'price' | 'percent'>) => `手数料${percent}%の適用前：${price}`,
  // The text adds no plus or minus, so percent must carry its own sign: '+2' gives '市場価格比+2%'. For
  // an offer exactly at the market price there is offer_price_as_market.
  offer_price_to_market: ({ percent }: Values<'percent'>) => `市場価格比${percent}%`,
  offer_price_as_market: '市場価格と同じ',
  offer_you_pay_by: '支払い方法',
  offer_you_are_paid_by: '受け取り方法',
  offer_whole_trade_takes: '取引全体の通常の所要時間',
  offer_minutes_to_pay: ({ minutes }: Values<'minutes'>) => `${minutes}分`,
  offer_available: '利用可能',
  offer_still_wanted: '買い手の購入希望の残り',
  offer_see_profile: 'プロフィール',
  explain: ({ coin }: Values<'coin'>) =>
    `取引が始まると、購入する${coin}は売り手のウォレットからVantorixのエスクローに移ります。取引が確定するかキャンセルされるまでロックされるので、支払いの間に売り手が取り戻すことはできません。`,
  offer_buyer_protection: ({ coin }: Values<'coin'>) =>
    `売り手の${coin}は、支払いが確認されるまでVantorixがロックします。支払うのは、必ず取引画面で案内が出てからにしてください。`,
  // Differs from offer_buyer_protection in what releases the coin: here a report from the seller's
  // bank does it automatically. Both keep the warning to pay only when the trade screen says so,
  // since the coin may not be locked before that.
  offer_automatic_buyer_protection: ({ coin }: Values<'coin'>) =>
    `売り手の${coin}はVantorixがロックします。売り手の銀行が入金を知らせると、自動的にお客様に届きます。支払うのは、必ず取引画面で案内が出てからにしてください。`,
  offer_wallet_seller_protection: ({ coin }: Values<'coin'>) =>
    `お客様の${coin}は、代金がお客様のウォレットに届いた時点ではじめて買い手に渡ります。`,
  // Names the only two who can let the coin go, the seller and the support team. That wouldn't be
  // true where a bank's report or a wallet payment releases it, so those cases have their own
  // texts.
  offer_seller_protection: ({ coin }: Values<'coin'>) =>
    `お客様の${coin}が買い手に渡るのは、お客様かサポートチームが支払いを確認した後だけです。`,

  // How much to trade
  offer_you_pay: '支払う額',
  offer_you_send: '送る額',
  offer_you_receive: '受け取る額',
  offer_limits_range: ({ min, max, currency }: Values<'min' | 'max' | 'currency'>) =>
    `1回の取引：${min}〜${max} ${currency}`,
  // Both ends are allowed, and the currency is written once, after max: 1000, 50000 and JPY give
  // '1000〜50000 JPY'.
  offer_amount_out_of_limits: ({ min, max, currency }: Values<'min' | 'max' | 'currency'>) =>
    `${min}〜${max} ${currency}の範囲で入力してください。`,
  // The tax is described as already taken off, so the amount shown as received has to be the net
  // one: for 10,000 less 10 of tax, this belongs beside 9,990.
  offer_tax_withheld: ({ amount, currency }: Values<'amount' | 'currency'>) =>
    `受け取る額からは、税金${amount} ${currency}がすでに差し引かれています。`,
  offer_agree: '取引条件に同意します',
  offer_agree_first: '続けるには、取引条件に同意してください。',
  offer_buy_for: ({ amount, currency }: Values<'amount' | 'currency'>) => `${amount} ${currency}で購入`,
  offer_sell_for: ({ amount, currency }: Values<'amount' | 'currency'>) => `${amount} ${currency}で売却`,
  offer_login_keeps_amount: '次にログインします。金額を入力し直す必要はありません。',
  offer_price_warning: '価格をご確認ください',

  // Paying from the wallet
  offer_wallet_lacks_money: ({ amount, currency }: Values<'amount' | 'currency'>) =>
    `この取引には、${currency}ウォレットの残高があと${amount} ${currency}必要です。`,
  offer_deposit_money: ({ amount, currency }: Values<'amount' | 'currency'>) => `${amount} ${currency}を入金`,
  offer_finish_deposit: '入金を完了する',

  // Why an offer cannot be taken
  offer_gone: 'このオファーはなくなりました。',
  offer_not_loaded: 'オファーを読み込めませんでした。通信環境を確認して、もう一度お試しください。',
  offer_see_others: 'ほかのオファーを見る',
  offer_switched_off: 'このオファーは現在受け付けていません。',
  offer_user_barred: '現在、お客様のアカウントでは取引できません。理由はサポートチームにお問い合わせください。',
  offer_is_yours_off: 'これはご自身のオファーです。オフになっているため、誰も取引できません。',
  offer_asks_for_documents: '最初に本人確認が必要です。書類の送信は数分で終わり、その後こちらで審査します。',
  offer_documents_in_review: '書類を審査しています。承認され次第、取引できるようになります。',
  // The buyer's half of offer_wallet_seller_protection: payment from the wallet and receipt of the
  // coin happen together, with no confirmation in between.
  offer_wallet_buyer_protection: ({ coin }: Values<'coin'>) => `ウォレットから支払うと同時に、${coin}を受け取れます。`,
  offer_is_yours: 'これはご自身のオファーのため、ご自身では取引できません。',
  offer_change: 'オファーを編集',

  // Who a trader is
  trader_about: ({ username }: Values<'username'>) => `${username}さんについて`,
  trader_country: '国',
  trader_phone: '電話番号',
  trader_documents: '本人確認',
  trader_bank: '銀行口座',
  trader_peers: 'トレーダーからの信頼',
  trader_bank_known: '登録済み',
  trader_verified: '確認済み',
  trader_not_verified: '未確認',
  trader_in_review: '審査中',
  trader_rejected: '却下',
  trader_vouched_for: 'あり',
  trader_not_vouched_for: 'まだありません',
  trader_good_reviews: '高評価',
  trader_positive: 'よい',
  trader_neutral: '普通',
  trader_negative: '悪い',
  trader_since: ({ date }: Values<'date'>) => `${date}から利用`,
  trader_no_volume: '取引はまだありません',

  // Around an offer and its trader
  offer_title_v2: ({ giftCardType, currency }: Values<'giftCardType' | 'currency'>) =>
    `· ${giftCardType} · ${currency}`,
  offer_sharing_text: ({
    offerType,
    coinName,
    coinCurrency,
    pricePerCoin,
    currency,
  }: Values<'offerType' | 'coinName' | 'coinCurrency' | 'pricePerCoin' | 'currency'>) =>
    `Vantorixのトレーダーのオファー（${offerType}）：${coinName}（${coinCurrency}）、${pricePerCoin} ${currency}`,
  // With 0.001 of the coin left and a smallest trade of 0.002, no amount would fit, so the reader
  // is sent to another offer instead of being asked for a different amount.
  offer_detail_total_smaller_than_min_amount: ({ coin_currency }: Values<'coin_currency'>) =>
    `このオファーに残っている${coin_currency}は、最小取引額に足りません。${coin_currency}を取引するには、別のオファーを選んでください。`,
  // percent is a limit that the gap has passed, not the gap itself. With 10, the text says that
  // the market price is more than 10% away from the buyer's lower price; passing the exact
  // difference would make it false.
  low_bid_rate_confirmation: ({ percent }: Values<'percent'>) =>
    `市場価格はこの買い手の価格より高く、その差は${percent}%を超えています。それでも売却しますか？`,
  // The buyer's counterpart of low_bid_rate_confirmation. The direction is fixed in the words, so
  // it fits only a price above the market.
  high_ask_rate_confirmation: ({ percent }: Values<'percent'>) =>
    `この売り手の価格は市場価格より高く、その差は${percent}%を超えています。それでも購入しますか？`,
  profile_block: 'ブロック',
  profile_blocked: 'このトレーダーをブロックしました。',
  profile_block_explanation: '今後、お互いのオファーは表示されません。',
  profile_unblock: 'ブロックを解除',
  profile_unblock_explanation:
    'お互いのオファーがまた表示されます。ただし、相手もお客様をブロックしている場合は表示されません。',
  profile_error_blocking: '完了できませんでした。もう一度お試しください。',
  unblock: 'ブロックを解除',
  blockExplanation: '今後、お互いのオファーは表示されません。',
  unblockExplanation:
    'お互いのオファーがまた表示されます。ただし、相手もお客様をブロックしている場合は表示されません。',
  tradeVolume: '取引高',
  tradeCount: '完了した取引',
  partnerCount: '取引相手の数',
  feedbackFor: ({ username }: Values<'username'>) => `${username}さんの評価`,
  certify_this_account: 'このトレーダーを知っていて、信頼しています',
  certified_this_account: 'このトレーダーを信頼しています',
  certify_explanation: 'ほかの人の判断材料になります。本当によく知っているトレーダーだけにしてください。',
  offer_payment_time: '支払い期限',
  offers_out_of_sight: '再び取引できるようになるまで、オファーは誰にも表示されません。',
  offers_all_paused: '現在、どのオファーも取引を受け付けていません。取引を受けるには、いずれかをオンにしてください。',
  offer_more: 'このオファーのその他の操作',
  number_of_uncompleted_trade_tooltip: '始まっていて、まだ終わっていない取引です。',

  price_included_fee: '価格は手数料込みです。',
  blockedAccounts: 'ブロック中のトレーダー',
  profileErrorBlocking: '完了できませんでした。もう一度お試しください。',
};
