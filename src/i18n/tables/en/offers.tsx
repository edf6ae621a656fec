/*
 * Holds the English words for offers: finding them on the market, taking and paying for one,
 * publishing and managing one's own, and dealing with the trader behind one. A fixed text is a
 * string. A text with values is a function that takes them by name and puts them in as they come,
 * so whoever calls formats numbers and picks the readable names. Where part of a text needs its
 * own style, the function returns a `VText` element instead of a string.
 */
import { VText } from '@/i18n/markup';
import type { Nodes, Values } from '../table';

/**
 * It is not annotated as `Table`, which would widen the keys to any string: `Translated` needs
 * each key with its own kind. Turning a string into a function here therefore changes what every
 * table typed by it must hold.
 */
export const offers = {
  // The market
  buyOffersHeader: ({ coinName }: Values<'coinName'>) => `People who buy ${coinName}`,
  // These headers speak from the side of whoever made the offer. Under "People who sell Bitcoin"
  // the reader is the one who buys.
  sellOffersHeader: ({ coinName }: Values<'coinName'>) => `People who sell ${coinName}`,
  // Here the trader is the subject: when "anna buys BTC", the reader sells to her.
  personalBuyOffersHeader: ({ coinCurrency, username }: Values<'coinCurrency' | 'username'>) =>
    `${username} buys ${coinCurrency}`,
  personalSellOffersHeader: ({ coinCurrency, username }: Values<'coinCurrency' | 'username'>) =>
    `${username} sells ${coinCurrency}`,
  myBuyOffersHeader: 'My offers to buy',
  mySellOffersHeader: 'My offers to sell',
  buy_from: 'Trader',
  payment: 'Payment',
  lowest_to_highest: 'lowest first',
  highest_to_lowest: 'highest first',
  referal_ads_title_second: 'protected',
  change_coin: 'Change coin',
  all_coin_list: 'All',
  offers_none: 'Nobody offers this right now. Try another way to pay or another country.',
  // From here the reader is the subject: "Buy Bitcoin with VND". The market headers above name the
  // other side.
  market_buy: ({ coinName, currency }: Values<'coinName' | 'currency'>) => `Buy ${coinName} with ${currency}`,
  market_sell: ({ coinName, currency }: Values<'coinName' | 'currency'>) => `Sell ${coinName} for ${currency}`,
  // An empty country stands for no choice and reads "From people in every country". `||` is needed
  // for that, as `??` would let the empty string through.
  market_buy_promise: ({ country }: Values<'country'>) =>
    `From people in ${country || 'every country'}. Their coin is locked until you have it.`,
  // The promise turns round with the side: here it is the reader's own coin that is locked until
  // the money is there.
  market_sell_promise: ({ country }: Values<'country'>) =>
    `To people in ${country || 'every country'}. Your coin stays locked until you have your money.`,
  // `count` must be a number: the comparison is strict, so the string "1" would read "1 offers,
  // best price first".
  market_offers: ({ count }: Values<'count'>) => (count === 1 ? '1 offer' : `${count} offers, best price first`),
  // `amount` brings its currency: 3 and "5,000,000 VND" give "3 offers for 5,000,000 VND". The
  // singular again needs a number, not a string.
  market_offers_for: ({ count, amount }: Values<'count' | 'amount'>) =>
    `${count === 1 ? '1 offer' : `${count} offers`} for ${amount}`,
  market_all_coins: 'All coins',
  market_buy_best: 'Buy from the best offer',
  market_sell_best: 'Sell to the best offer',
  // `time` comes with its unit: "15 minutes" gives "about 15 minutes".
  market_usually: ({ time }: Values<'time'>) => `about ${time}`,
  quick_amount_in: 'Count in',
  quick_amount_pay: 'I want to pay',
  quick_amount_get: 'I want to get',
  quick_amount_sell: 'I want to sell',
  quick_result_pay: 'I pay about',
  quick_result_get: 'I get about',
  quick_result_sell: 'I sell about',
  // A bare figure would leave open whether money or coin is meant, so `amount` has to include its
  // currency.
  quick_no_offers: ({ amount }: Values<'amount'>) =>
    `Nobody takes ${amount} right now. Try another amount or another way to pay.`,
  filter: 'Filter',
  filter_country: 'Country',
  filter_methods: 'Payment method',
  filter_online: 'Only traders online',
  filter_all_countries: 'All countries',
  filter_all_methods: 'All payment methods',
  filter_any_gift_card: 'Choose none to see every kind.',
  filter_show: 'Show offers',
  offers_none_of_trader: 'No offers right now',
  want_better_price: 'Want a better price? Publish your own offer.',
  escrow_create_offer: 'New offer',
  escrow_create_buy_offer: 'Publish an offer to buy',
  escrow_create_sell_offer: 'Publish an offer to sell',
  simplex_supported_payment_methods: 'Visa, Mastercard',
  price_included_fee: 'Prices include the fee.',
  maximum: 'Maximum',
  unlimited: 'no limit',
  cross_country_trade_notice_part1: 'Trading with someone in another country? Use this',
  cross_country_trade_notice_part2: 'to tell us what you need.',
  amm_swap_quick_buy_order_created_successfully: ({ coinCurrency }: Values<'coinCurrency'>) =>
    `Your order to buy ${coinCurrency} is placed.`,
  amm_swap_quick_sell_order_created_successfully: ({ coinCurrency }: Values<'coinCurrency'>) =>
    `Your order to sell ${coinCurrency} is placed.`,
  // The deposit is only begun at this point: the text asks for the next step, so it does not fit a
  // deposit that has arrived.
  fiat_deposit_created_successfully: ({ currency }: Values<'currency'>) =>
    `Your ${currency} deposit is started. Now send the money.`,

  // Above the market
  home_p2p: 'Market',
  ads: 'My offers',
  landing_advertisement: 'My offers',
  new_ad: 'New offer',
  history_transactions: 'My trades',
  menu_profile: 'Profile',
  vantorix_express_instruction: 'How it works',

  // An offer
  offer_title_v2: ({ currency, giftCardType }: Values<'currency' | 'giftCardType'>) =>
    `with ${giftCardType}, in ${currency}`,
  // `offerType` opens the sentence, so it has to be a readable word with a capital: "Buy Bitcoin
  // (BTC) on Vantorix at 1,600,000,000 VND". It stays a plain string, with no element in it, so
  // that it can also be used outside the app's own screens.
  offer_sharing_text: ({
    coinCurrency,
    coinName,
    currency,
    offerType,
    pricePerCoin,
  }: Values<'coinCurrency' | 'coinName' | 'currency' | 'offerType' | 'pricePerCoin'>) =>
    `${offerType} ${coinName} (${coinCurrency}) on Vantorix at ${pricePerCoin} ${currency}`,
  offer_trade_limit: 'Limits',
  total_amount: 'Total amount',
  // 98 and 120 give "98% · 120 reviews". The sign is part of the text, so a value from `inPercent`
  // would show it twice.
  offer_reviews: ({ count, percent }: Values<'count' | 'percent'>) => `${percent}% · ${count} reviews`,
  trade_completion_time: 'Usually takes',
  can_deposit: 'gets you',
  can_withdraw: 'gets you',
  online: 'Online',
  offline: 'Offline',
  offer_terms: 'Terms',
  trade_from: 'of',
  gift_card: 'Gift card',
  // Params are matched by name: this one is `coin_currency`, while the headers use `coinCurrency`.
  // With the other spelling the value counts as left out.
  offer_detail_total_smaller_than_min_amount: ({ coin_currency }: Values<'coin_currency'>) =>
    `This offer has less ${coin_currency} left than its minimum. Choose another offer.`,
  // `percent` is the size of the gap without a minus: 10 reads "over 10% less", and -10 would
  // contradict the words around it.
  low_bid_rate_confirmation: ({ percent }: Values<'percent'>) =>
    `This buyer pays over ${percent}% less than the market price. Sell anyway?`,
  // The counterpart for buying: the gap is now above the market price, and is again a positive
  // figure.
  high_ask_rate_confirmation: ({ percent }: Values<'percent'>) =>
    `This seller asks over ${percent}% more than the market price. Buy anyway?`,
  // It ends in a colon, so the list of banks has to be drawn right after it.
  buy_offer_item_fiat_wallet_info: ({ currency }: Values<'currency'>) =>
    `You are paid in ${currency} into your Vantorix ${currency} wallet at once. From there you can withdraw to these banks:`,
  // No list follows this one: the money comes out of the reader's own wallet, and no bank takes
  // part in the step.
  sell_offer_item_fiat_wallet_info: ({ currency }: Values<'currency'>) =>
    `You pay from your Vantorix ${currency} wallet, and the seller is paid at once.`,
  fiat_wallet_receive_deposit_from_all_banks: ({ currency }: Values<'currency'>) =>
    `You can deposit ${currency} from any bank`,

  // Paying for an offer
  fiat_deposit_select_method: 'How do you want to pay?',
  no_deposit_methods_available:
    'There is no way to deposit this amount right now. Try another amount or come back later.',
  no_deposit_methods_available_or_pick_awaiting_fiat_withdrawal: 'Or pay somebody who is withdrawing the same amount',
  // A function without params, because the bold words need an element. They repeat the text of
  // `new_ad` and `escrow_create_offer`, so a new wording there has to be carried over here.
  no_deposit_methods_available_suggest_p2p_fiat: () => (
    <VText>
      There is no way to deposit this amount right now. Press <VText bold>New offer</VText> and let other people pay
      you.
    </VText>
  ),
  no_deposit_methods_available_suggest_p2p_fiat_or_pick_awaiting_fiat_withdrawal:
    'or pay somebody who is withdrawing the same amount',
  or_pick_awaiting_fiat_withdrawal_to_get_bonus: 'Or pay somebody who is withdrawing, and get a bonus',
  link_an_account: 'Link a bank account',

  // The person behind an offer
  profile_block: 'Block',
  profile_blocked: 'You have blocked this trader.',
  profile_block_explanation: "You will not see each other's offers any more.",
  profile_unblock: 'Unblock',
  profile_unblock_explanation: "You will see each other's offers again.",
  profile_error_blocking: 'This did not work. Please try again.',
  profileErrorBlocking: 'This did not work. Please try again.',
  blockedAccounts: 'Blocked traders',
  block: 'Block',
  blocked: 'Blocked',
  unblock: 'Unblock',
  blockExplanation: "You will not see each other's offers any more.",
  unblockExplanation: "You will see each other's offers again.",
  tradeVolume: 'Traded',
  tradeCount: 'Trades done',
  partnerCount: 'Trading partners',
  feedbackFor: ({ username }: Values<'username'>) => `What people say about ${username}`,
  noFeedbacks: 'No reviews yet',
  certify_this_account: 'I know and trust this trader',
  certified_this_account: 'You trust this trader',
  certify_explanation: 'Everyone will see that you vouch for this trader.',

  // My offers
  buyOfferMakerPrice: 'You pay',
  sellOfferMakerPrice: 'You get',
  edit_price: 'Change price',
  offerStatus: 'Status',
  active: 'Active',
  inactive: 'Off',
  pause: 'Paused',
  timer: 'Schedule',
  // `status` is a finished word: "always", the text of `schedule_none`, gives "Schedule: always".
  scheduleStatus: ({ status }: Values<'status'>) => `Schedule: ${status}`,
  schedule_none: 'always',
  schedule_switch: 'Only at certain hours',
  schedule_from: 'From',
  schedule_to: 'Until',
  schedule_whole_day: 'Your offer stays on all day.',
  schedule_save: 'Save',
  offer_is_on: 'Show this offer to others',
  offer_delete_explanation: 'Nobody will find this offer any more.',
  offer_deleted: 'Your offer is deleted.',
  offer_cant_delete: 'Your offer could not be deleted. Please try again.',
  offer_not_found: 'You have no offers here yet',
  offer_post_an_ad: 'Publish an offer',
  dashboard_escrow_offers: 'My offers',
  pending: 'In progress',
  disputed: 'In dispute',
  cancelled: 'Cancelled',
  completed: 'Done',
  following: 'Following',
  number_of_uncompleted_trade_tooltip: 'These trades are still open. Finish them to keep your rating.',

  // Publishing an offer
  offer_offer_created_successfully: 'Your offer is published.',
  offer_offer_created_successfully_and_adjusted:
    'Your offer is published. We lowered its amount to your current limit.',
  offer_offer_created_successfully_and_disabled_due_to_aml:
    'Your offer is saved but switched off, because you have reached your limit. Verify your identity to raise it.',
  offer_offer_updated_successfully: 'Your offer is saved.',
  offer_offer_updated_successfully_and_adjusted: 'Your offer is saved. We lowered its amount to your current limit.',
  offer_offer_updated_successfully_and_disabled_due_to_aml:
    'Your offer is saved but switched off, because you have reached your limit. Verify your identity to raise it.',
  offer_step_1_description: 'Type and price',
  offer_step_2_description: 'Amount and payment',
  offer_step_3_description: 'Terms',
  offer_unit_price: 'Price per coin',
  offer_enter_your_price: 'Your price',
  quantity: 'Quantity',
  offer_order_limit: 'Smallest and largest trade',
  offer_validate_maximum_quantity_when_buying_coin: ({ coin }: Values<'coin'>) =>
    `You do not have that much ${coin}. Lower the amount or deposit more.`,
  // `maxQuantity` is in coin, not in money. With 3,200,000 VND in the wallet and a price of
  // 1,600,000,000 it would be 0.002, and the text says "enough for 0.002 BTC".
  offer_validate_maximum_quantity_when_selling_coin: ({
    coin,
    fiat,
    maxQuantity,
  }: Values<'coin' | 'fiat' | 'maxQuantity'>) =>
    `Your ${fiat} wallet is enough for ${maxQuantity} ${coin}. Lower the amount or deposit more ${fiat}.`,
  // Unlike the texts about reviews and rates, this one has no percent sign of its own. The limits
  // must bring it: "80%" and "120%" read "between 80% and 120% of the market price".
  offer_validate_margin_limit: ({ max, min }: Values<'max' | 'min'>) =>
    `Choose a price between ${min} and ${max} of the market price.`,
  preview: 'Preview',
  offer_form_preview_text: 'See your offer as others will see it.',
  offer_price_type_fixed: 'Fixed price',
  offer_price_type_dynamic: 'Follows the market',
  offer_max_coin_price: 'Highest price you pay',
  offer_min_coin_price: 'Lowest price you accept',
  offer_reference_exchange: 'Market price from',
  // The capitals belong to the param's name: a caller has to pass `COIN`, and `coin` would not be
  // found.
  offer_minimum_amount: ({ COIN }: Values<'COIN'>) => `Smallest trade in ${COIN}`,
  // The amount stands before the coin: 0.001 and "BTC" give "At least 0.001 BTC". It is a separate
  // value, so it must not include the coin already.
  offers_explain_min_amount: ({ COIN, amount }: Values<'COIN' | 'amount'>) => `At least ${amount} ${COIN}`,
  offer_payment_method: 'Payment method',
  offer_payment_time: 'Time to pay',
  payment_time_limit: 'Time to pay',
  offers_minutes: 'minutes',
  offer_location: 'Country',
  // The three values can be elements, for example a rate that updates itself. JSX drops the line
  // breaks around the inner `VText`, so the brackets close tightly round the rate. The full stop
  // is inside the lighter part, to stay next to the bracket.
  offer_maker_btc_price_explanation: ({ coin, exchange, rate }: Nodes<'coin' | 'exchange' | 'rate'>) => (
    <VText>
      Price of {coin} on {exchange} (
      <VText bold color="primary">
        {rate}
      </VText>
      )<VText color="base-light">. Your price follows it.</VText>
    </VText>
  ),
  offers_explain_terms: 'Tell the other side what matters to you, for example which bank accounts you accept.',
  terms_of_trade_invalid: 'Please write your terms for this payment method.',
  allow_user_level_from: 'Lowest level of the other side',
  not_set: 'Any level',
  // The level is shown as given, with no name looked up for it: 3 gives "Level 3".
  level_name: ({ level }: Values<'level'>) => `Level ${level}`,
  bad_buy_price_warning: 'You pay much more than the market price.',
  bad_sell_price_warning: 'You sell for much less than the market price.',

  // How people pay each other
  trade_payment_details: 'Payment details',
  method: 'Method',
  gift_card_type: 'Kind of gift card',
  bank_transfer: 'Bank transfer',
  payment_service: 'Payment service',
  vantorix_wallet: 'Vantorix wallet',
  bank_name: 'Bank',
  bank_account_number: 'Account number',
  bank_account_name: 'Name on the account',
  document_id_number: 'ID number',
  phone_number: 'Phone number',
  invalid_bank_account_number: 'This account number does not fit the bank. Please check it.',
  // `type` is put in unchanged whatever the number is, so the caller chooses the form that fits: 3
  // and "banks" give "Select up to 3 banks".
  select_up_to_type: ({ number, type }: Values<'number' | 'type'>) => `Select up to ${number} ${type}`,
  add_new: 'Add new',
  p2p_banking_notice_info: 'With a linked bank account, Vantorix sees payments arrive and releases the coin for you.',
  alipay_email: 'Alipay account',
  alipay_qr_url: 'Alipay QR code',
  wechat_qr_url: 'WeChat QR code',
  offer_alipay_email: 'Alipay account',
  offer_alipay_email_explain: 'The email or phone number of your Alipay account',
  offer_alipay_qr_url: 'Alipay QR code',
  offer_alipay_qr_url_explain: 'A picture of the code that people scan to pay you',
  offer_wechat_qr_url: 'WeChat QR code',
  offer_wechat_qr_url_explain: 'A picture of the code that people scan to pay you',
  // `pmTranslate` passes an empty currency when it has none and trims the space that is left,
  // which gives "wallet". It builds the keys of the methods below from `payment_method_` and the
  // method's code. The test that looks for missing keys does not see such built keys, so renaming
  // one would go unnoticed there, and the method would lose the text written for it.
  payment_method_fiat_wallet: ({ currency }: Values<'currency'>) => `${currency} wallet`,
  payment_method_local_bank: 'Bank transfer',
  payment_method_p2p_banking: 'Linked bank account',
  payment_method_cash_deposit: 'Cash deposit',
  payment_method_pago_movil: 'Pago Móvil',

  // How traders are graded
  instant: 'Instant',
  safe: 'Safe',
  danger: 'Risky',
  quick: 'Fast',
  slow: 'Slow',
};
