/*
 * Gives the words for reading an offer, entering an amount, being refused, and judging the trader
 * behind it. Entries are fixed strings or functions that return a string; the functions do no
 * arithmetic or formatting, so prices, percentages and dates must arrive ready to print. Some
 * sentences stand under two keys, such as profile_block_explanation and blockExplanation, and have
 * to be changed together or the same action will be explained in two ways.
 */
import type { Translated, Values } from '@/i18n/table';
import type { p2pOffer as english } from '../en/p2pOffer';

export const p2pOffer: Translated<typeof english> = {
  // An offer on its own page
  offer_price_with_fee: ({ coin }: Values<'coin'>) => `每 ${coin} 價格，含手續費`,
  // The fee is left out of price, not taken off it: '100 USD' and 1 give '100 USD，未計 1% 手續費'. Its
  // counterpart above labels a price with the fee inside.
  offer_price_without_fee: ({ price, percent }: Values<'price' | 'percent'>) => `${price}，未計 ${percent}% 手續費`,
  // The words do not say above or below, so percent must carry its sign: '+2' gives '較市價 +2%',
  // '-2' gives '較市價 -2%'. An equal price has its own entry, offer_price_as_market.
  offer_price_to_market: ({ percent }: Values<'percent'>) => `較市價 ${percent}%`,
  offer_price_as_market: '與市價相同',
  offer_you_pay_by: '您的付款方式',
  offer_you_are_paid_by: '您的收款方式',
  offer_whole_trade_takes: '整筆交易通常需時',
  offer_minutes_to_pay: ({ minutes }: Values<'minutes'>) => `${minutes} 分鐘`,
  offer_available: '可交易',
  offer_still_wanted: '買家還想買',
  offer_see_profile: '個人頁面',
  explain: ({ coin }: Values<'coin'>) =>
    `交易開始時，您要買的 ${coin} 會從賣家的錢包轉入 Vantorix 託管，並一直鎖定到交易確認或取消為止，所以賣家無法在您付款期間收回。`,
  offer_buyer_protection: ({ coin }: Values<'coin'>) =>
    `在付款確認之前，我們會一直鎖定賣家的 ${coin}。交易頁面提示付款後，您再付款。`,
  // Differs from offer_buyer_protection in what frees the coin: the seller's bank reporting the
  // payment, with no confirmation by hand. Both keep the advice to wait for the trade page before
  // paying.
  offer_automatic_buyer_protection: ({ coin }: Values<'coin'>) =>
    `我們會鎖定賣家的 ${coin}。賣家的銀行通知收到您的付款後，您會自動收到幣。交易頁面提示付款後，您再付款。`,
  // For payment between wallets, where money and coin change hands at the same moment.
  // offer_seller_protection covers the other case, in which somebody has to confirm the payment
  // first.
  offer_wallet_seller_protection: ({ coin }: Values<'coin'>) =>
    `買家的錢進入您錢包的那一刻，您的 ${coin} 才會轉給買家。`,
  offer_seller_protection: ({ coin }: Values<'coin'>) => `您或我們的客服確認款項已付後，買家才會收到您的 ${coin}。`,

  // How much to trade
  offer_you_pay: '您付款',
  offer_you_send: '您轉出',
  offer_you_receive: '您收到',
  offer_limits_range: ({ min, max, currency }: Values<'min' | 'max' | 'currency'>) =>
    `每筆交易 ${min} 至 ${max} ${currency}`,
  // States the same two bounds as offer_limits_range, as a correction. Both ends share one
  // currency, so min and max come without it.
  offer_amount_out_of_limits: ({ min, max, currency }: Values<'min' | 'max' | 'currency'>) =>
    `請輸入 ${min} 至 ${max} ${currency} 的金額。`,
  // Says that the tax is already off the amount received. With 100 before tax and 1 withheld, the
  // figure shown beside this must be 99, not 100.
  offer_tax_withheld: ({ amount, currency }: Values<'amount' | 'currency'>) =>
    `您收到的金額已扣除 ${amount} ${currency} 稅款。`,
  offer_agree: '我同意交易條款',
  offer_agree_first: '請先同意交易條款。',
  offer_buy_for: ({ amount, currency }: Values<'amount' | 'currency'>) => `用 ${amount} ${currency} 買入`,
  offer_sell_for: ({ amount, currency }: Values<'amount' | 'currency'>) => `賣幣換 ${amount} ${currency}`,
  offer_login_keeps_amount: '下一步是登入。金額不用重新輸入。',
  offer_price_warning: '請核對價格',

  // Paying from the wallet
  offer_wallet_lacks_money: ({ amount, currency }: Values<'amount' | 'currency'>) =>
    `要完成這筆交易，您的 ${currency} 錢包還差 ${amount} ${currency}。`,
  offer_deposit_money: ({ amount, currency }: Values<'amount' | 'currency'>) => `儲值 ${amount} ${currency}`,
  offer_finish_deposit: '完成儲值',

  // Why an offer cannot be taken
  offer_gone: '此報價已不存在。',
  offer_not_loaded: '報價載入失敗。請檢查網路後重試。',
  offer_see_others: '查看其他報價',
  offer_switched_off: '此報價暫時關閉。',
  offer_user_barred: '您的帳戶目前無法交易。原因請洽詢客服。',
  offer_is_yours_off: '這是您自己的廣告。它已關閉，沒有人可以透過它交易。',
  offer_asks_for_documents: '請先完成身分驗證。送出證件只需幾分鐘，之後由我們審核。',
  offer_documents_in_review: '我們還在審核您的證件。通過後您就可以交易。',
  offer_wallet_buyer_protection: ({ coin }: Values<'coin'>) => `您用錢包付款，同時收到 ${coin}。`,
  offer_is_yours: '這是您自己的廣告，您自己不能透過它交易。',
  offer_change: '編輯廣告',

  // Who a trader is
  trader_about: ({ username }: Values<'username'>) => `關於 ${username}`,
  trader_country: '國家',
  trader_phone: '手機號碼',
  trader_documents: '身分',
  trader_bank: '銀行帳戶',
  trader_peers: '受其他用戶信任',
  trader_bank_known: '已登記',
  trader_verified: '已驗證',
  trader_not_verified: '未驗證',
  trader_in_review: '審核中',
  trader_rejected: '未通過',
  trader_vouched_for: '是',
  trader_not_vouched_for: '尚未',
  trader_good_reviews: '好評',
  trader_positive: '好評',
  trader_neutral: '普通',
  trader_negative: '負評',
  trader_since: ({ date }: Values<'date'>) => `${date} 加入`,
  trader_no_volume: '還沒有交易',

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
    `用戶報價（${offerType}）：Vantorix 上的 ${coinName}（${coinCurrency}），${pricePerCoin} ${currency}`,
  // For an offer whose remainder has fallen under its own minimum, for example 0.004 left where a
  // trade starts at 0.01.
  offer_detail_total_smaller_than_min_amount: ({ coin_currency }: Values<'coin_currency'>) =>
    `此報價剩餘的 ${coin_currency} 已不夠最小交易額。請選擇其他報價來交易 ${coin_currency}。`,
  // As worded, percent is measured from the bid, not from the market. A bid of 90 against a market
  // of 100 means the market is about 11% higher, although the bid is 10% lower.
  low_bid_rate_confirmation: ({ percent }: Values<'percent'>) =>
    `市價比這位買家的出價高 ${percent}% 以上。仍要賣出嗎？`,
  // Here the market is the base: an asking price of 110 against a market of 100 is 10% higher.
  high_ask_rate_confirmation: ({ percent }: Values<'percent'>) =>
    `這位賣家的要價比市價高 ${percent}% 以上。仍要買入嗎？`,
  profile_block: '封鎖',
  profile_blocked: '您已封鎖這位用戶。',
  profile_block_explanation: '您和對方將不再看到彼此的報價。',
  profile_unblock: '取消封鎖',
  profile_unblock_explanation: '您和對方將重新看到彼此的報價，除非對方也封鎖了您。',
  profile_error_blocking: '操作未成功。請重試。',
  unblock: '取消封鎖',
  blockExplanation: '您和對方將不再看到彼此的報價。',
  unblockExplanation: '您和對方將重新看到彼此的報價，除非對方也封鎖了您。',
  tradeVolume: '交易量',
  tradeCount: '已完成的交易',
  partnerCount: '交易過的用戶',
  feedbackFor: ({ username }: Values<'username'>) => `對 ${username} 的評價`,
  certify_this_account: '我認識並信任這位用戶',
  certified_this_account: '您信任這位用戶',
  certify_explanation: '其他人會以此為依據。只有真正認識對方時才能這樣聲明。',
  offer_payment_time: '付款期限',
  offers_out_of_sight: '在您可以重新交易之前，沒有人能看到您的廣告。',
  offers_all_paused: '目前沒有人可以透過您的任何廣告交易。請開啟一則，才會有交易。',
  offer_more: '此廣告的更多操作',
  number_of_uncompleted_trade_tooltip: '已開始但尚未完成的交易。',

  price_included_fee: '價格已含手續費。',
  blockedAccounts: '已封鎖的用戶',
  profileErrorBlocking: '操作未成功。請重試。',
};
