/*
 * Supplies the Chinese words for one offer: its price, its limits, the protection for each side,
 * the reasons it cannot be taken, and the trader behind it. Entries are fixed strings or functions
 * that return a string, so values must be text or numbers already formatted for the reader. Buyer
 * and seller have separate entries for the same moment, and the caller chooses by the reader's
 * side and by how the money is paid.
 */
import type { Translated, Values } from '@/i18n/table';
import type { p2pOffer as english } from '../en/p2pOffer';

export const p2pOffer: Translated<typeof english> = {
  // An offer on its own page
  offer_price_with_fee: ({ coin }: Values<'coin'>) => `每 ${coin} 价格，含手续费`,
  // The price is shown as given and the fee is not added to it: 100 and 1 read as 100, not
  // counting a 1% fee.
  offer_price_without_fee: ({ price, percent }: Values<'price' | 'percent'>) => `${price}，未计 ${percent}% 手续费`,
  // The text has no word for above or below, so the direction must come with the value: '+2' gives
  // '较市场价 +2%'. An equal price has its own entry, offer_price_as_market.
  offer_price_to_market: ({ percent }: Values<'percent'>) => `较市场价 ${percent}%`,
  offer_price_as_market: '与市场价相同',
  offer_you_pay_by: '您的付款方式',
  offer_you_are_paid_by: '您的收款方式',
  offer_whole_trade_takes: '整笔交易通常用时',
  offer_minutes_to_pay: ({ minutes }: Values<'minutes'>) => `${minutes} 分钟`,
  offer_available: '可交易',
  offer_still_wanted: '买家还想买',
  offer_see_profile: '主页',
  explain: ({ coin }: Values<'coin'>) =>
    `交易开始时，您要买的 ${coin} 会从卖家的钱包转入 Vantorix 托管，并一直锁定到交易确认或取消为止，所以卖家无法在您付款期间收回。`,
  offer_buyer_protection: ({ coin }: Values<'coin'>) =>
    `在付款确认之前，我们会一直锁定卖家的 ${coin}。交易页面提示付款后，您再付款。`,
  // Differs from offer_buyer_protection in what frees the coin: a notice from the seller's bank,
  // without the seller confirming. The last sentence still holds the buyer back until the trade
  // page asks for payment.
  offer_automatic_buyer_protection: ({ coin }: Values<'coin'>) =>
    `我们会锁定卖家的 ${coin}。卖家的银行通知收到您的付款后，您会自动收到币。交易页面提示付款后，您再付款。`,
  // For money paid from wallet to wallet: the coin leaves at the moment the money arrives, so no
  // confirmation is mentioned as in offer_seller_protection.
  offer_wallet_seller_protection: ({ coin }: Values<'coin'>) =>
    `买家的钱进入您钱包的那一刻，您的 ${coin} 才会转给买家。`,
  offer_seller_protection: ({ coin }: Values<'coin'>) => `您或我们的客服确认款项已付后，买家才会收到您的 ${coin}。`,

  // How much to trade
  offer_you_pay: '您付款',
  offer_you_send: '您转出',
  offer_you_receive: '您收到',
  offer_limits_range: ({ min, max, currency }: Values<'min' | 'max' | 'currency'>) =>
    `每笔交易 ${min} 至 ${max} ${currency}`,
  // Shown for an amount outside the range; both ends are named so that the reader can correct it
  // in one go.
  offer_amount_out_of_limits: ({ min, max, currency }: Values<'min' | 'max' | 'currency'>) =>
    `请输入 ${min} 至 ${max} ${currency} 的金额。`,
  // The amount is the tax, not the payout. The figure the seller sees as received is already
  // reduced by it, so it must not be subtracted again.
  offer_tax_withheld: ({ amount, currency }: Values<'amount' | 'currency'>) =>
    `您收到的金额已扣除 ${amount} ${currency} 税款。`,
  offer_agree: '我同意交易条款',
  offer_agree_first: '请先同意交易条款。',
  offer_buy_for: ({ amount, currency }: Values<'amount' | 'currency'>) => `用 ${amount} ${currency} 买入`,
  offer_sell_for: ({ amount, currency }: Values<'amount' | 'currency'>) => `卖币换 ${amount} ${currency}`,
  offer_login_keeps_amount: '下一步是登录。金额不用重新输入。',
  offer_price_warning: '请核对价格',

  // Paying from the wallet
  offer_wallet_lacks_money: ({ amount, currency }: Values<'amount' | 'currency'>) =>
    `要完成这笔交易，您的 ${currency} 钱包还差 ${amount} ${currency}。`,
  offer_deposit_money: ({ amount, currency }: Values<'amount' | 'currency'>) => `充值 ${amount} ${currency}`,
  offer_finish_deposit: '完成充值',

  // Why an offer cannot be taken
  offer_gone: '此报价已不存在。',
  offer_not_loaded: '报价加载失败。请检查网络后重试。',
  offer_see_others: '查看其他报价',
  offer_switched_off: '此报价暂时关闭。',
  offer_user_barred: '您的账户目前无法交易。原因请咨询客服。',
  offer_is_yours_off: '这是您自己的广告。它已关闭，没有人可以通过它交易。',
  offer_asks_for_documents: '请先完成身份认证。提交证件只需几分钟，之后由我们审核。',
  offer_documents_in_review: '我们还在审核您的证件。通过后您就可以交易。',
  offer_wallet_buyer_protection: ({ coin }: Values<'coin'>) => `您用钱包付款，同时收到 ${coin}。`,
  offer_is_yours: '这是您自己的广告，您自己不能通过它交易。',
  offer_change: '编辑广告',

  // Who a trader is
  trader_about: ({ username }: Values<'username'>) => `关于 ${username}`,
  trader_country: '国家',
  trader_phone: '手机号',
  trader_documents: '身份',
  trader_bank: '银行账户',
  trader_peers: '受其他用户信任',
  trader_bank_known: '已登记',
  trader_verified: '已验证',
  trader_not_verified: '未验证',
  trader_in_review: '审核中',
  trader_rejected: '未通过',
  trader_vouched_for: '是',
  trader_not_vouched_for: '尚未',
  trader_good_reviews: '好评',
  trader_positive: '好评',
  trader_neutral: '中评',
  trader_negative: '差评',
  trader_since: ({ date }: Values<'date'>) => `${date} 加入`,
  trader_no_volume: '还没有交易',

  // Around an offer and its trader
  offer_title_v2: ({ giftCardType, currency }: Values<'giftCardType' | 'currency'>) =>
    `· ${giftCardType} · ${currency}`,
  // Five values make one line of plain text, which can be shared where markup cannot go. With BTC
  // as coinCurrency, 60,000 as pricePerCoin and USDT as currency, it ends in （BTC），60,000 USDT.
  offer_sharing_text: ({
    offerType,
    coinName,
    coinCurrency,
    pricePerCoin,
    currency,
  }: Values<'offerType' | 'coinName' | 'coinCurrency' | 'pricePerCoin' | 'currency'>) =>
    `用户报价（${offerType}）：Vantorix 上的 ${coinName}（${coinCurrency}），${pricePerCoin} ${currency}`,
  // For an offer whose remainder has fallen below its own minimum: with 0.3 left and a minimum of
  // 0.5, no permitted amount would fit.
  offer_detail_total_smaller_than_min_amount: ({ coin_currency }: Values<'coin_currency'>) =>
    `此报价剩余的 ${coin_currency} 已不够最小交易额。请选择其他报价来交易 ${coin_currency}。`,
  // The percentage is measured from the bid: a bid of 100 and a market price of 110 make 10.
  // Measured from the market price it would be about 9.
  low_bid_rate_confirmation: ({ percent }: Values<'percent'>) =>
    `市场价比这位买家的出价高 ${percent}% 以上。仍要卖出吗？`,
  // Here the base is the market price: an asking price of 110 against a market of 100 makes 10.
  high_ask_rate_confirmation: ({ percent }: Values<'percent'>) =>
    `这位卖家的要价比市场价高 ${percent}% 以上。仍要买入吗？`,
  profile_block: '屏蔽',
  profile_blocked: '您已屏蔽该用户。',
  profile_block_explanation: '您和对方将不再看到彼此的报价。',
  profile_unblock: '取消屏蔽',
  profile_unblock_explanation: '您和对方将重新看到彼此的报价，除非对方也屏蔽了您。',
  profile_error_blocking: '操作未成功。请重试。',
  unblock: '取消屏蔽',
  blockExplanation: '您和对方将不再看到彼此的报价。',
  unblockExplanation: '您和对方将重新看到彼此的报价，除非对方也屏蔽了您。',
  tradeVolume: '交易量',
  tradeCount: '已完成的交易',
  partnerCount: '交易过的用户',
  feedbackFor: ({ username }: Values<'username'>) => `对 ${username} 的评价`,
  certify_this_account: '我认识并信任该用户',
  certified_this_account: '您信任该用户',
  certify_explanation: '其他人会以此为依据。只有真正认识对方时才能这样声明。',
  offer_payment_time: '付款时限',
  offers_out_of_sight: '在您可以重新交易之前，没有人能看到您的广告。',
  offers_all_paused: '目前没有人可以通过您的任何广告交易。请开启一条，才会有交易。',
  offer_more: '此广告的更多操作',
  number_of_uncompleted_trade_tooltip: '已开始但尚未完成的交易。',

  price_included_fee: '价格已含手续费。',
  blockedAccounts: '已屏蔽的用户',
  profileErrorBlocking: '操作未成功。请重试。',
};
