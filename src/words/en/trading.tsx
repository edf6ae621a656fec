/*
 * Supplies the English wording for trading: opening a trade, asking to trade in another country,
 * quick trades, the trade list, chat, deposits, offers and payment details. Fixed wording is a
 * plain string under its key; wording with a changing part or with markup is a function that the
 * caller runs with named values. Those functions return either a string or a VText element and
 * insert what they are given as it is, without formatting or rounding. Nothing is kept between
 * calls, so entries can be used in any order.
 */
import type { Nodes, Values } from '@/i18n/table';
import { VText } from '@/ui/markup';
import { openTradingPolicy } from '@/ui/markup/addresses';

/**
 * The object has no type annotation, so TypeScript infers each key and each function's parameters
 * from what is written here. Giving a plain string a placeholder turns it into a function, and
 * code that reads it as a string then has to call it instead.
 */
export const trading = {
  // Before a trade opens
  account_phone_is_required: 'Verify your phone number first. Then you can open this trade.',
  account_verification_is_required_to_buy: 'Verify your identity first. Then you can open this trade.',
  trade_require_kyc_message: 'One check, then you can trade: please verify your identity. It takes a few minutes.',
  buyer_sending_bank_name_label: 'Which bank will you pay from?',
  buyer_sending_bank_name_confirming_label:
    "My bank is not the seller's bank. I know that the money may take until the next working day.",
  other_bank: 'Another bank',
  choose_transfer_bank: 'Choose your bank',
  choose_transfer_bank_description:
    "We show you the seller's account that fits your bank, so that your money arrives sooner.",
  deposit_from_bank_name: 'I pay from',
  // The text promises that nothing was locked or paid, so it fits only a failure for which that is
  // true. The result is an element because the code is bold; it cannot go where only a string
  // fits, such as a placeholder.
  trade_created_error: ({ errorCode }: Nodes<'errorCode'>) => (
    <VText>
      The trade could not be opened. Nothing was locked or paid. Please try again. (<VText bold>{errorCode}</VText>)
    </VText>
  ),

  trade_change_amount: 'Change the amount',
  trade_buying_from: ({ username }: Values<'username'>) => `You buy from ${username}`,
  trade_selling_to: ({ username }: Values<'username'>) => `You sell to ${username}`,
  trade_how_it_goes: 'What happens next',
  trade_ready_to_open: 'Ready to open the trade',
  trade_open: 'Open the trade',
  // Spoken to the buyer; trade_your_coin_locked is the seller's side of the same step. Both keep
  // the order lock, pay, release: the buyer must not pay before the trade is open, because only
  // then is the coin held.
  trade_coin_locked_for_you: ({ coin }: Values<'coin'>) =>
    `The seller's ${coin} is locked for you as soon as the trade opens. Pay only then.`,
  // The coin is a bare name, as the sentence gives no amount: 'BTC' makes "Your BTC is locked when
  // the trade opens."
  trade_your_coin_locked: ({ coin }: Values<'coin'>) =>
    `Your ${coin} is locked when the trade opens. The buyer gets it only when you release it.`,
  trade_pay_from_own_account: 'Pay from an account in your own name, and do not mention coins in the message.',
  trade_do_not_explain_again: 'I know this. Do not explain it again.',
  trade_terms_of: ({ username }: Values<'username'>) => `What ${username} asks of you`,
  trade_your_bank: 'Your bank',
  trade_choose_bank: 'Choose a bank',
  trade_where_you_are_paid: 'Where do you want to be paid?',
  // The username is the other side of the trade. The sentence is a promise about who can see the
  // payment details, so it has to change if anybody else gets to see them.
  trade_where_you_are_paid_description: ({ username }: Values<'username'>) =>
    `Only ${username} and our support team will see this.`,
  trade_verify_phone: 'Your phone number',
  trade_verify_identity: 'Your identity',
  trade_verify_now: 'Verify now',
  trade_opening: 'Opening the trade',
  trade_opening_description: 'This takes a few seconds. Please do not pay anything yet.',
  trade_none_prepared: 'There is no trade to open. Choose an offer first.',
  trade_choose_offer: 'See the offers',

  // Trading across countries
  document_type: 'Document',
  note: 'Note',
  submit_cross_country_trade_request_success: 'Your request is sent. We will tell you the result here.',
  document_photo: 'Photo of the document',
  document_photo_required: 'Please add a photo of the document.',
  passport: 'Passport',
  driving_license: 'Driving licence',
  national_id: 'National ID card',
  cross_country_request_title: ({ country }: Values<'country'>) => `Trade in ${country}`,
  // The country passed in is the one being asked for, not the one of the user's papers. The first
  // sentence speaks of the latter without naming it, so one value is enough.
  cross_country_request_description: ({ country }: Values<'country'>) =>
    `You can publish offers in the country of your papers. To do it in ${country} too, show us a document. We check it and tell you the result here.`,
  // Here the country is one that is already open to the user, so the text points to the market of
  // another country instead of offering the request.
  cross_country_already_allowed: ({ country }: Values<'country'>) =>
    `You can already trade in ${country}. To ask for another country, open its market first.`,
  cross_country_request_send: 'Send the request',
  cross_country_request_pending: 'In review',
  cross_country_request_pending_text: 'We are checking your document. You can leave this page: we will let you know.',
  cross_country_request_approved: 'Approved',
  cross_country_request_approved_text: ({ country }: Values<'country'>) => `You can now trade in ${country}.`,
  cross_country_request_rejected: 'Not approved',
  cross_country_request_rejected_text: 'We could not accept this document. You can send another one.',
  cross_country_request_again: 'Send another document',
  cross_country_request_sent_at: 'Sent',
  cross_country_request_none: ({ country }: Values<'country'>) => `You have not asked to trade in ${country} yet.`,
  cross_country_request_ask: 'Ask now',
  cross_country_request_not_loaded: 'Your request could not be loaded.',

  // Best offers for an amount
  noOffers: 'No offers right now. Publish your own, and others will come to you.',
  // Amount and currency are separate values joined by a space: '100' and 'USD' give "No offers for
  // 100 USD right now." An amount that already carries its currency would show it twice. noOffers
  // is the wording for when no amount is known.
  noOffersWithAmountAndCurrency: ({ amount, currency }: Values<'amount' | 'currency'>) =>
    `No offers for ${amount} ${currency} right now. Try another amount or publish your own offer.`,
  no_ads_text: 'No offers here yet',
  create_advertisement: 'New offer',
  kyc_level: ({ level }: Values<'level'>) => `Verify to level ${level}`,
  menu_fiat_wallet: ({ currency }: Values<'currency'>) => `${currency} wallet`,
  secure: 'safe',
  upgrade_kyc_guide_message: 'Verify your identity first. Then you can buy and sell.',
  price_impact: 'Price change by your order',
  price_impact_warning: 'Large price change by your order',
  price_impact_explanation:
    'A large order moves the price. This is how much worse your price is than the market price.',
  // The percent sign has to be part of the value, since the text adds none: '3%' gives "You would
  // pay 3% more than the market price." The word "more" states the direction, so the value should
  // come without a plus or minus sign.
  price_impact_buy_coin_warning: ({ formattedPriceImpactPercentage }: Values<'formattedPriceImpactPercentage'>) =>
    `You would pay ${formattedPriceImpactPercentage} more than the market price. Try a smaller amount.`,
  // The seller's loss is expressed by "less", so a drop of three percent is passed as '3%'. With
  // '-3%' the sentence would say "-3% less" and turn its meaning around.
  price_impact_sell_coin_warning: ({ formattedPriceImpactPercentage }: Values<'formattedPriceImpactPercentage'>) =>
    `You would get ${formattedPriceImpactPercentage} less than the market price. Try a smaller amount.`,

  // Quick trade: the last question
  quick_buy_confirmation: ({
    coinCurrency,
    user,
    coinAmount,
    totalAmountFormatted,
  }: Values<'coinCurrency' | 'user' | 'coinAmount' | 'totalAmountFormatted' | 'offerCurrency'>) =>
    `Buy ${coinAmount} ${coinCurrency} from ${user} for ${totalAmountFormatted}?`,
  // The coin comes as two values, but the total is one value that must bring its own currency.
  // With '0.5', 'BTC', 'sam' and '100 USD' the question is "Sell 0.5 BTC to sam for 100 USD?"
  quick_sell_confirmation: ({
    coinCurrency,
    user,
    coinAmount,
    totalAmountFormatted,
  }: Values<'coinCurrency' | 'user' | 'coinAmount' | 'totalAmountFormatted' | 'offerCurrency'>) =>
    `Sell ${coinAmount} ${coinCurrency} to ${user} for ${totalAmountFormatted}?`,
  // The fiat amount leaves the user and the token amount arrives in the wallet. Both are inserted
  // without a unit of their own, so each has to be formatted with its currency beforehand.
  quick_deposit_confirmation: ({
    fiatAmountFormatted,
    fiatTokenAmountFormatted,
    user,
  }: Values<'fiatAmountFormatted' | 'fiatTokenAmountFormatted' | 'user'>) =>
    `Send ${fiatAmountFormatted} to ${user} and get ${fiatTokenAmountFormatted} in your wallet?`,
  // The same three values as in quick_deposit_confirmation, with the direction reversed: the token
  // amount leaves the wallet and the fiat amount reaches the bank. Swapping the two here would
  // show the user the wrong amount to give.
  quick_withdraw_confirmation: ({
    fiatAmountFormatted,
    fiatTokenAmountFormatted,
    user,
  }: Values<'fiatAmountFormatted' | 'fiatTokenAmountFormatted' | 'user'>) =>
    `Send ${fiatTokenAmountFormatted} from your wallet to ${user} and get ${fiatAmountFormatted} in your bank account?`,
  // No user is named, unlike in quick_buy_confirmation, so the question consists of the two
  // amounts alone. Each needs its unit: '0.5 BTC' and '100 USD' give "Buy 0.5 BTC for 100 USD?"
  amm_swap_quick_buy_confirmation: ({
    formattedCoinAmount,
    formattedFiatAmount,
  }: Values<'formattedCoinAmount' | 'formattedFiatAmount'>) => `Buy ${formattedCoinAmount} for ${formattedFiatAmount}?`,
  amm_swap_quick_sell_confirmation: ({
    formattedCoinAmount,
    formattedFiatAmount,
  }: Values<'formattedCoinAmount' | 'formattedFiatAmount'>) =>
    `Sell ${formattedCoinAmount} for ${formattedFiatAmount}?`,
  // openTradingPolicy is handed over without being called, so it runs on a press and not while the
  // text is drawn. The explicit space before the link is needed because JSX drops the white space
  // around a line break, which would join "the" to "P2P".
  agree_terms_checkbox_title: () => (
    <VText type="l2">
      I have read and agree to the{' '}
      <VText color="primaryA" onPress={openTradingPolicy}>
        P2P Terms of Service
      </VText>
    </VText>
  ),
  insufficient_balance: 'Not enough balance',
  dont_have_enough_balance: ({ coin }: Values<'coin'>) => `You do not have enough ${coin}`,
  // totalAmount is what the user has to deposit, currency included, and not the quantity of the
  // coin they receive. '100 USD' and 'BTC' give "Deposit 100 USD and we will get you the BTC at
  // once."
  explain_deposit_not_enough_blance: ({ coin, totalAmount }: Values<'coin' | 'totalAmount'>) =>
    `Deposit ${totalAmount} and we will get you the ${coin} at once.`,
  deposit_coin_title: ({ coin }: Values<'coin'>) => `Deposit ${coin}`,
  ekyc_identity_verification: 'Verify your identity',
  kyc_required_notice: 'Verify your identity to go on with this trade.',

  // My trades
  dashboard_escrow_active_trades: 'Trades in progress',
  dashboard_escrow_disputed_trades: 'Trades in dispute',
  dashboard_escrow_closed_trades: 'Cancelled trades',
  dashboard_escrow_completed_trades: 'Finished trades',
  reference: 'Trade number',
  tradesNotFound: 'No trades here yet',
  download_csv_button: 'Download as CSV',
  download_trade_history_notice: 'We are preparing your list. You will get it by email in a few minutes.',
  download_trade_history_error: 'Your list could not be prepared. Please try again later.',
  time_remaining: 'Time left',
  value: 'Amount',
  tradeValue: 'Value',
  time: 'Time',
  tradePrefixBuyer: 'paid',
  tradePrefixSeller: 'received',
  statusAwaiting: 'Opening',
  statusAwaitingFiat: 'Waiting for the deposit',
  statusUnpaid: 'Waiting for payment',
  statusPicked: 'Buyer is paying',
  statusUnpicked: 'Not accepted',
  statusPaid: 'Paid, being checked',
  statusDisputed: 'In dispute',
  statusCancelled: 'Cancelled',
  statusCancelledAutomatically: 'Cancelled by the system',
  statusAborted: 'Not started',
  statusAbortedFiat: 'Not started',

  // Followed trades
  follow: 'Follow',
  take_profit: 'Take profit',
  stop_loss: 'Stop loss',
  follow_trade_success: 'You follow this trade.',
  follow_trade_not_success: 'This trade could not be followed. Please try again.',
  unfollow_trade_success: 'You no longer follow this trade.',
  unfollow_trade_not_success: 'This did not work; you still follow the trade. Please try again.',

  // Where the money of a trade goes
  trade_where_to_pay: 'Pay here',
  trade_where_you_paid: 'You paid here',
  trade_where_you_get_paid: 'You are paid here',
  trade_banks_rest_at_night:
    'Late in the evening a transfer to another bank can arrive the next morning. Your coin stays locked for you.',
  trade_deposit_needs_details: 'Tell us more about your transfer, so that we can find it',
  trade_faster_next_time: 'How to be faster next time',

  // Chat
  chat_with: 'Chat with',
  trade_status: 'Trade',
  opening: 'in progress',
  trade_dispute: 'in dispute',
  unknown: 'unknown',
  view_file: 'Open the file',
  live_chat_enable_placeholder: 'Write a message',
  live_chat_disable_placeholder: 'This chat is closed',
  chat_empty: 'No messages yet',
  chat_new_messages: 'New messages',
  chat_sending: 'Sending…',
  chat_not_sent: 'Not sent',
  chat_send_again: 'Send again',
  chat_picture: 'Picture from the chat',
  chat_open_picture: 'See the whole picture',
  chat_add_picture: 'Add a picture',
  chat_another_picture: 'Choose another picture',
  // The unit is already in the text, so the value is a bare number: 5 gives "The most is 5 MB."
  // The limit comes from the caller, and it has to be the one the picture was measured against.
  picture_too_large: ({ megabytes }: Values<'megabytes'>) => `This picture is too large. The most is ${megabytes} MB.`,
  chat_contact_warning:
    'Is this a phone number, an email address or another chat? Our support can only help with what is agreed here.',
  chat_no_contact: 'It is something else',

  // Paying for an offer
  fiat_deposit_select_method: 'How do you want to pay?',
  no_deposit_methods_available:
    'There is no way to deposit this amount right now. Try another amount or come back later.',
  no_deposit_methods_available_or_pick_awaiting_fiat_withdrawal: 'Or pay somebody who is withdrawing the same amount',
  // The bold words are the same as the text of create_advertisement. Change both together, or the
  // sentence tells people to press something that bears another name.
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
  deposit_pay_withdrawal: ({ amount, bankName }: Values<'amount' | 'bankName'>) => `Send ${amount} to ${bankName}`,
  // The amount is the bonus alone, not the deposit with the bonus added, since the text says "on
  // top".
  deposit_withdrawal_bonus: ({ amount }: Values<'amount'>) => `You get ${amount} on top`,
  deposit_no_withdrawals: 'Nobody is withdrawing such an amount right now.',
  deposit_linked_accounts: 'Your linked accounts',
  // The names arrive as one finished piece of text. An array put into a template string is joined
  // by commas without spaces, so a list reads well only when it was joined beforehand.
  deposit_linkable_banks: ({ banks }: Values<'banks'>) => `You can link accounts at ${banks}.`,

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
  offer_order_limit: 'Smallest and largest trade',
  // The text addresses somebody whose own coin balance sets the limit, that is, the one who gives
  // the coin. Choose between this entry and the next by which balance runs short, not by the word
  // "buying" in the key.
  offer_validate_maximum_quantity_when_buying_coin: ({ coin }: Values<'coin'>) =>
    `You do not have that much ${coin}. Lower the amount or deposit more.`,
  // Here the fiat wallet is the limit, and maxQuantity is what it can pay for, counted in the
  // coin. With 'EUR', '2' and 'BTC' it reads "Your EUR wallet is enough for 2 BTC."
  offer_validate_maximum_quantity_when_selling_coin: ({
    coin,
    fiat,
    maxQuantity,
  }: Values<'coin' | 'fiat' | 'maxQuantity'>) =>
    `Your ${fiat} wallet is enough for ${maxQuantity} ${coin}. Lower the amount or deposit more ${fiat}.`,
  // Both bounds are shares of the market price, not distances from it, and bring their own percent
  // sign. A range from five percent below to five percent above is passed as '95%' and '105%'.
  offer_validate_margin_limit: ({ max, min }: Values<'max' | 'min'>) =>
    `Choose a price between ${min} and ${max} of the market price.`,
  preview: 'Preview',
  offer_form_preview_text: 'See your offer as others will see it.',
  offer_price_type_fixed: 'Fixed price',
  offer_price_type_dynamic: 'Follows the market',
  offer_max_coin_price: 'Highest price you pay',
  offer_min_coin_price: 'Lowest price you accept',
  offer_reference_exchange: 'Market price from',
  // The value is named COIN in capitals here and in offers_explain_min_amount, while other entries
  // use coin. Property names are case-sensitive, so the one does not fill the other.
  offer_minimum_amount: ({ COIN }: Values<'COIN'>) => `Smallest trade in ${COIN}`,
  offers_explain_min_amount: ({ COIN, amount }: Values<'COIN' | 'amount'>) => `At least ${amount} ${COIN}`,
  payment_time_limit: 'Time to pay',
  offers_minutes: 'minutes',
  offer_location: 'Country',
  // The line breaks next to the parentheses matter: JSX drops them, so the rate touches both
  // brackets. The last VText starts right after the closing one for the same reason, which gives
  // "(50,000 USD). Your price follows it." without a gap before the full stop.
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
  level_name: ({ level }: Values<'level'>) => `Level ${level}`,

  // Payment details
  trade_payment_details: 'Payment details',
  vantorix_wallet: 'Vantorix wallet',
  bank_name: 'Bank',
  bank_account_number: 'Account number',
  bank_account_name: 'Name on the account',
  document_id_number: 'ID number',
  phone_number: 'Phone number',
  invalid_bank_account_number: 'This account number does not fit the bank. Please check it.',
  // The type is a noun that must already fit the number, because no plural is formed here: 3 and
  // 'banks' give "Select up to 3 banks".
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
};
