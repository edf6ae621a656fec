/*
 * Words everything around one offer: its price, the amount to trade, why it can't be taken, what
 * protects each side, and who the trader is. Sentences that need a price, limit, coin or name are
 * functions returning plain strings; the rest are strings. Nothing is calculated or checked here,
 * so the caller compares amounts and prices first and then picks the message that fits.
 * Percentages come without their sign, since the sentences add it.
 */
import type { Values } from '@/i18n/table';

export const p2pOffer = {
  // An offer on its own page
  offer_price_with_fee: ({ coin }: Values<'coin'>) => `Price per ${coin}, fee included`,
  // Shown as the counterpart to offer_price_with_fee: the price comes ready-made and the percent
  // bare. "100 USD" and "1" give "100 USD before the 1% fee".
  offer_price_without_fee: ({ price, percent }: Values<'price' | 'percent'>) => `${price} before the ${percent}% fee`,
  // No plus or minus is added, so the caller's value has to carry it: "+2" gives "+2% vs market".
  // For no difference there is offer_price_as_market.
  offer_price_to_market: ({ percent }: Values<'percent'>) => `${percent}% vs market`,
  offer_price_as_market: 'At market price',
  offer_you_pay_by: 'You pay by',
  offer_you_are_paid_by: "You're paid by",
  offer_whole_trade_takes: 'Whole trade usually takes',
  // Uses "min", which needs no plural, so 1 and 15 both read correctly.
  offer_minutes_to_pay: ({ minutes }: Values<'minutes'>) => `${minutes} min`,
  offer_available: 'Available',
  offer_still_wanted: 'Buyer still wants',
  offer_see_profile: 'Profile',
  // Written for the buyer, as "you're buying" shows. It describes what happens when a trade
  // starts, not when the offer is opened.
  explain: ({ coin }: Values<'coin'>) =>
    `When a trade starts, the ${coin} you're buying moves from the seller's wallet into Vantorix escrow. It's locked there until the trade is confirmed or cancelled, so the seller can't take it back while you pay.`,
  // The default promise to a buyer. Its last sentence matters: until the trade has started and
  // asks for payment, no coin is locked for this person.
  offer_buyer_protection: ({ coin }: Values<'coin'>) =>
    `We lock the seller's ${coin} until the payment is confirmed. Only pay once the trade asks you to.`,
  // For a seller whose bank reports payments, so no one has to confirm by hand. The warning not to
  // pay early stays the same.
  offer_automatic_buyer_protection: ({ coin }: Values<'coin'>) =>
    `We lock the seller's ${coin}. When their bank reports your payment, you get it automatically. Only pay once the trade asks you to.`,
  // For payment from wallet to wallet, where coin and money change hands together and no
  // confirmation is needed.
  offer_wallet_seller_protection: ({ coin }: Values<'coin'>) =>
    `Your ${coin} only goes to the buyer at the moment when their money arrives in your wallet.`,
  // For payment outside the wallet: the coin waits until the seller or the support team confirms.
  offer_seller_protection: ({ coin }: Values<'coin'>) =>
    `The buyer only gets your ${coin} once you or our support team confirm the payment.`,

  // How much to trade
  offer_you_pay: 'You pay',
  offer_you_send: 'You send',
  offer_you_receive: 'You receive',
  // One currency serves both limits, so min and max are passed without it: "10", "500" and "EUR"
  // give "From 10 to 500 EUR per trade".
  offer_limits_range: ({ min, max, currency }: Values<'min' | 'max' | 'currency'>) =>
    `From ${min} to ${max} ${currency} per trade`,
  // Uses the same three values as offer_limits_range. "From … to …" includes both ends, so an
  // amount equal to min or max should not bring up this message.
  offer_amount_out_of_limits: ({ min, max, currency }: Values<'min' | 'max' | 'currency'>) =>
    `Enter an amount from ${min} to ${max} ${currency}.`,
  // The amount has already been subtracted from what the reader sees. Subtracting it again would
  // count the tax twice.
  offer_tax_withheld: ({ amount, currency }: Values<'amount' | 'currency'>) =>
    `${amount} ${currency} in tax is already taken off what you receive.`,
  offer_agree: 'I agree to the terms',
  offer_agree_first: 'Agree to the terms to continue.',
  // The money is what the buyer pays, not the quantity of the coin.
  offer_buy_for: ({ amount, currency }: Values<'amount' | 'currency'>) => `Buy for ${amount} ${currency}`,
  // The same form for the seller, where the amount is what comes in.
  offer_sell_for: ({ amount, currency }: Values<'amount' | 'currency'>) => `Sell for ${amount} ${currency}`,
  offer_login_keeps_amount: "You'll log in next. You won't have to enter the amount again.",
  offer_price_warning: 'Check the price',

  // Paying from the wallet
  offer_wallet_lacks_money: ({ amount, currency }: Values<'amount' | 'currency'>) =>
    `You need ${amount} ${currency} more in your ${currency} wallet for this trade.`,
  // The amount to deposit is the shortfall that offer_wallet_lacks_money names, not the full
  // price. If a trade costs 50 and the wallet holds 30, both should be given 20.
  offer_deposit_money: ({ amount, currency }: Values<'amount' | 'currency'>) => `Deposit ${amount} ${currency}`,
  offer_finish_deposit: 'Finish your deposit',

  // Why an offer cannot be taken
  offer_gone: 'This offer no longer exists.',
  offer_not_loaded: "We couldn't load this offer. Check your connection and try again.",
  offer_see_others: 'See other offers',
  offer_switched_off: 'This offer is closed for now.',
  offer_user_barred: "Your account can't trade right now. Our support team can tell you why.",
  offer_is_yours_off: "This is your own offer. It's off, so no one can trade with it.",
  offer_asks_for_documents: 'First you verify your identity. Sending your ID takes a few minutes, then we check it.',
  offer_documents_in_review: "We're still checking your documents. You can trade as soon as we've accepted them.",
  // The buyer's side of offer_wallet_seller_protection. It leaves out any advice on when to pay,
  // because the wallet pays at the moment of the exchange.
  offer_wallet_buyer_protection: ({ coin }: Values<'coin'>) =>
    `You pay from your wallet and get the ${coin} at the same moment.`,
  offer_is_yours: "This is your own offer, so you can't trade with it yourself.",
  offer_change: 'Edit offer',

  // Who a trader is
  trader_about: ({ username }: Values<'username'>) => `About ${username}`,
  trader_country: 'Country',
  trader_phone: 'Phone number',
  trader_documents: 'Identity',
  trader_bank: 'Bank account',
  trader_peers: 'Trusted by traders',
  trader_bank_known: 'On file',
  trader_verified: 'Verified',
  trader_not_verified: 'Not verified',
  trader_in_review: 'In review',
  trader_rejected: 'Rejected',
  trader_vouched_for: 'Yes',
  trader_not_vouched_for: 'Not yet',
  trader_good_reviews: 'Good reviews',
  trader_positive: 'Good',
  trader_neutral: 'OK',
  trader_negative: 'Bad',
  // Starts in lower case because it is meant to follow other words, not to open a sentence.
  trader_since: ({ date }: Values<'date'>) => `joined ${date}`,
  trader_no_volume: 'No trades yet',

  // Around an offer and its trader
  offer_title_v2: ({ giftCardType, currency }: Values<'giftCardType' | 'currency'>) =>
    `· ${giftCardType} · ${currency}`,
  // Becomes one line of plain text for sharing, so it can't hold markup. It takes five values,
  // with the coin's name and its short code passed separately, the code going in brackets.
  offer_sharing_text: ({
    offerType,
    coinName,
    coinCurrency,
    pricePerCoin,
    currency,
  }: Values<'offerType' | 'coinName' | 'coinCurrency' | 'pricePerCoin' | 'currency'>) =>
    `Trader's offer (${offerType}): ${coinName} (${coinCurrency}) on Vantorix, ${pricePerCoin} ${currency}`,
  // For an offer whose remaining coins are worth less than its own minimum, so no amount could be
  // valid. It sends the reader to another offer instead of asking for a different amount.
  offer_detail_total_smaller_than_min_amount: ({ coin_currency }: Values<'coin_currency'>) =>
    `This offer doesn't have enough ${coin_currency} left for its smallest trade. Choose another offer to trade ${coin_currency}.`,
  // The percentage is measured from the buyer's price, not from the market. With a buyer's price
  // of 100 and a market price of 125, the market is 25% above, although the buyer is only 20%
  // below it. The caller has to divide by the buyer's price to match these words.
  low_bid_rate_confirmation: ({ percent }: Values<'percent'>) =>
    `The market price is more than ${percent}% above this buyer's price. Sell anyway?`,
  // Here the market price is the base: a market of 100 and a seller asking 125 make 25%. This base
  // differs from the one in low_bid_rate_confirmation, so the two checks can't share one formula
  // unchanged.
  high_ask_rate_confirmation: ({ percent }: Values<'percent'>) =>
    `This seller asks more than ${percent}% above the market price. Buy anyway?`,
  profile_block: 'Block',
  profile_blocked: "You've blocked this trader.",
  profile_block_explanation: "You'll no longer see each other's offers.",
  profile_unblock: 'Unblock',
  profile_unblock_explanation: "You'll see each other's offers again, unless this trader has blocked you too.",
  profile_error_blocking: "That didn't work. Please try again.",
  unblock: 'Unblock',
  blockExplanation: "You'll no longer see each other's offers.",
  unblockExplanation: "You'll see each other's offers again, unless this trader has blocked you too.",
  tradeVolume: 'Trade volume',
  tradeCount: 'Completed trades',
  partnerCount: 'Trading partners',
  // "of" means about this person; the reviews are not ones they wrote.
  feedbackFor: ({ username }: Values<'username'>) => `Reviews of ${username}`,
  certify_this_account: 'I know and trust this trader',
  certified_this_account: 'You trust this trader',
  certify_explanation: 'Others rely on this. Only say so if you really know this trader.',
  offer_payment_time: 'Time to pay',
  offers_out_of_sight: 'No one sees your offers until you can trade again.',
  offers_all_paused: 'No one can trade with any of your offers right now. Switch one on to get trades.',
  offer_more: 'More for this offer',
  number_of_uncompleted_trade_tooltip: "Trades that have started but aren't finished yet.",

  price_included_fee: 'Prices include the fee.',
  blockedAccounts: 'Blocked traders',
  profileErrorBlocking: "That didn't work. Please try again.",
};
