/*
 * Holds the English wording of the trading screens as one flat object, from the checks before a
 * trade opens to chat, offers and payment details. Looking up a key gives either a plain string or
 * a function to call with the values its sentence needs. Functions that take values just put them
 * in place, so amounts and names must arrive ready to read, and the choice between similar entries
 * is made before the lookup. Entries with bold, coloured or pressable parts return markup instead
 * of a string, so they don't fit where plain text is required.
 */
import type { Nodes, Values } from '@/i18n/table';
import { ButtonName, VText } from '@/ui/markup';
import { openTradingPolicy } from '@/ui/markup/addresses';

/**
 * The groups below are for reading only: they share one object, so a key has to be unique across
 * all of them. Changing an entry from a string to a function, or back, also changes how it must be
 * used, because a function needs a call before there is any text to show.
 */
export const p2pTrading = {
  // Before a trade opens
  account_phone_is_required: 'Verify your phone number to open this trade.',
  account_verification_is_required_to_buy: 'Verify your identity to open this trade.',
  trade_require_kyc_message: 'Verify your identity to open this trade.',
  buyer_sending_bank_name_label: 'Which bank will you pay from?',
  buyer_sending_bank_name_confirming_label:
    "My bank is different from the seller's. I understand that the money may not arrive until the next working day.",
  other_bank: 'Another bank',
  choose_transfer_bank: 'Choose your bank',
  choose_transfer_bank_description:
    "We'll show you the seller's account that works best with your bank, so your money arrives sooner.",
  deposit_from_bank_name: 'Pay from',
  // Takes Nodes rather than Values because errorCode becomes a child of the bold text instead of
  // being joined into a string. JSX folds the line break before "this reference" into one space.
  // The full stop stays outside the inner VText, so it isn't set in bold as if it belonged to the
  // reference.
  trade_created_error: ({ errorCode }: Nodes<'errorCode'>) => (
    <VText>
      Something went wrong while we were looking for a trading partner. If it keeps happening, give our support team
      this reference: <VText bold>{errorCode}</VText>.
    </VText>
  ),

  trade_change_amount: 'Change the amount',
  // The reader is the buyer here, so username is the seller.
  trade_buying_from: ({ username }: Values<'username'>) => `Buying from ${username}`,
  // The mirror image of trade_buying_from: the reader sells, so username is the buyer.
  trade_selling_to: ({ username }: Values<'username'>) => `Selling to ${username}`,
  trade_how_it_goes: 'What happens next',
  trade_ready_to_open: 'Ready to open the trade',
  trade_open: 'Open the trade',
  // Speaks to the buyer and takes just the coin's name: "BTC" gives "We lock the seller's BTC for
  // you when the trade begins." That promise doesn't hold while a wallet payment still waits for
  // money, a case trade_wallet_can_wait words differently.
  trade_coin_locked_for_you: ({ coin }: Values<'coin'>) =>
    `We lock the seller's ${coin} for you when the trade begins. Only pay once the trade asks you to.`,
  // The seller's counterpart. It names two ways for the coin to leave the lock, the seller's own
  // confirmation or a decision by support in a dispute. It therefore doesn't suit a wallet
  // payment, where the coin goes over by itself and trade_wallet_coin_goes applies.
  trade_your_coin_locked: ({ coin }: Values<'coin'>) =>
    `We lock your ${coin} before the buyer pays. The buyer only gets it once the payment is confirmed: by you or, in a dispute, by our support team.`,
  trade_pay_from_own_account:
    "Pay from an account in your own name, and don't mention coins or crypto in the transfer message.",
  trade_do_not_explain_again: "I know this. Don't show it again.",
  // Nothing is added around money, so it has to bring its currency: "500 EUR" gives "500 EUR
  // leaves your wallet as soon as you open the trade." It also opens the sentence and must read
  // well there.
  trade_wallet_pays_now: ({ money }: Values<'money'>) => `${money} leaves your wallet as soon as you open the trade.`,
  trade_wallet_gets_coin: ({ coin }: Values<'coin'>) => `You get the ${coin} right away. There's nothing else to pay.`,
  // minutes is a bare number because the unit follows in the text: 30 gives "waits up to 30
  // minutes". The last sentence keeps the buyer from relying on a lock that begins only when the
  // money is there.
  trade_wallet_can_wait: ({ minutes }: Values<'minutes'>) =>
    `If your wallet doesn't have enough, the trade waits up to ${minutes} minutes for your money. Until then, the coins aren't locked for you.`,
  trade_wallet_coin_goes: ({ coin }: Values<'coin'>) =>
    `Your ${coin} goes to the buyer automatically. You don't have to release it.`,
  trade_wallet_gets_money: ({ money }: Values<'money'>) => `${money} from the buyer's wallet arrives in yours.`,
  // The seller's view of the wait in trade_wallet_can_wait. Both need the same number of minutes,
  // or the two sides of one trade would read different deadlines.
  trade_wallet_buyer_can_wait: ({ minutes, coin }: Values<'minutes' | 'coin'>) =>
    `If the buyer's wallet doesn't have enough, the trade waits up to ${minutes} minutes for the money. Until then, your ${coin} stays yours.`,
  trade_wallet_pay: ({ money }: Values<'money'>) => `Pay ${money} now`,
  // Unlike coin in other entries, coins is a quantity with its coin: "0.5 ETH" gives "Sell 0.5
  // ETH". For the label without a quantity there is offer_sell_coin.
  trade_wallet_sell: ({ coins }: Values<'coins'>) => `Sell ${coins}`,
  trade_card_to_pay_with: 'Which gift card will you pay with?',
  trade_card_to_get: 'Which gift card do you want?',
  trade_card_coin_locked_for_you: ({ coin }: Values<'coin'>) =>
    `We lock the seller's ${coin} for you when the trade begins. Only send the code once the trade asks you to.`,
  trade_card_send_code_there:
    "Send the code of the gift card on the trade's page. Our support team sees it there too and can help you.",
  // The time covers two steps, sending the code and confirming it, so a buyer who sends it but
  // forgets to confirm can still run out of time. With "BTC" and 15 it reads "You have 15 minutes
  // to send the code and confirm it. After that, the BTC goes back to the seller."
  trade_card_time: ({ coin, minutes }: Values<'coin' | 'minutes'>) =>
    `You have ${minutes} minutes to send the code and confirm it. After that, the ${coin} goes back to the seller.`,
  // The order of the steps is the point: redeem, see the full value, then release. A card that
  // turns out to be empty can still be disputed before the release, but the release itself can't
  // be taken back.
  trade_card_redeem_first: ({ coin }: Values<'coin'>) =>
    `Redeem the gift card first, and only release your ${coin} once you have its full value. This can't be undone.`,
  trade_open_accepts_terms: 'By opening the trade you agree to these terms.',
  // The possessive ending is added here, so username is the bare name.
  trade_terms_of: ({ username }: Values<'username'>) => `${username}'s terms`,
  trade_your_bank: 'Your bank',
  trade_choose_bank: 'Choose a bank',
  trade_service_to_pay_with: 'Which one will you pay with?',
  trade_known_accounts: 'Your saved accounts:',
  trade_where_you_are_paid: 'Where do you want to get paid?',
  // username is the trade partner, the one other trader who gets to see the account. Putting the
  // reader's own name here would hide from them who that is.
  trade_where_you_are_paid_description: ({ username }: Values<'username'>) =>
    `Only ${username} and our support team can see this.`,
  offer_publish_needs_phone: 'Verify your phone number to publish your offer.',
  offer_publish_needs_documents: "Before your offer goes live, verify your identity. Everything you've typed stays.",
  trade_search: 'Name, amount or trade number',
  trade_verify_phone: 'Your phone number',
  trade_opening: 'Opening the trade',
  trade_opening_description: "This takes a few seconds. Please don't pay anything yet.",
  trade_none_prepared: "There's no trade to open yet. Choose an offer first.",
  trade_choose_offer: 'See offers',

  // Trading across countries
  document_type: 'Document',
  note: 'Note',
  submit_cross_country_trade_request_success: "We've got your request. You'll see the result here.",
  document_photo: 'Photo of the document',
  document_photo_required: 'Add a photo of the document.',
  passport: 'Passport',
  driving_license: 'Driving licence',
  national_id: 'National ID card',
  cross_country_request_title: ({ country }: Values<'country'>) => `Trade in ${country}`,
  // country is the market being asked for. The country that issued the ID is described but not
  // named, because offers to buy are already possible there; passing that one instead would ask
  // for a document the reader doesn't need.
  cross_country_request_description: ({ country }: Values<'country'>) =>
    `You can create offers to buy in the country that issued your ID. To create them in ${country} too, send us a document. We'll check it and show you the result here.`,
  // country is the market the reader is in now, which is why the way to ask for another one is to
  // switch first.
  cross_country_already_allowed: ({ country }: Values<'country'>) =>
    `You can already trade in ${country}. To ask for another country, switch to its market first.`,
  cross_country_request_send: 'Send request',
  cross_country_request_pending: 'In review',
  cross_country_request_pending_text: "We're checking your document. You can leave this page: we'll let you know.",
  cross_country_request_approved: 'Approved',
  cross_country_request_approved_text: ({ country }: Values<'country'>) => `You can now trade in ${country}.`,
  cross_country_request_rejected: 'Not approved',
  cross_country_request_rejected_text: "We couldn't accept this document. You can send another one.",
  cross_country_request_again: 'Send another document',
  cross_country_request_sent_at: 'Sent',
  cross_country_request_none: ({ country }: Values<'country'>) => `You haven't asked to trade in ${country} yet.`,
  cross_country_request_ask: 'Ask now',
  cross_country_request_not_loaded: "We couldn't load your request.",

  // Best offers for an amount
  noOffers: 'No offers right now. Create your own and let others come to you.',
  // Amount and currency come apart and are joined with a space, so amount must not carry a
  // currency itself: "100" and "EUR" give "No offers for 100 EUR right now." The quick_ entries
  // further down take one amount with its unit included.
  noOffersWithAmountAndCurrency: ({ amount, currency }: Values<'amount' | 'currency'>) =>
    `No offers for ${amount} ${currency} right now. Try another amount or create your own offer.`,
  no_ads_text: 'No offers here yet',
  create_advertisement: 'Create offer',
  menu_fiat_wallet: ({ currency }: Values<'currency'>) => `${currency} wallet`,
  secure: 'instant',
  upgrade_kyc_guide_message: 'Verify your identity to buy and sell.',
  price_impact: 'Price impact',
  price_impact_warning: 'High price impact',
  price_impact_explanation: 'Large orders move the price. This is how much worse your price is than the market price.',
  // The percent sign has to be part of the value, since none is added here: "3.2%" gives "You'd
  // pay 3.2% more than the market price." The word "more" already tells the direction, so a value
  // with a minus would contradict it.
  price_impact_buy_coin_warning: ({ formattedPriceImpactPercentage }: Values<'formattedPriceImpactPercentage'>) =>
    `You'd pay ${formattedPriceImpactPercentage} more than the market price.`,
  // For a seller a bad price means less money, so the same size of gap is worded the other way
  // round. It also takes the size without a minus: "-3.2%" would read as "-3.2% less".
  price_impact_sell_coin_warning: ({ formattedPriceImpactPercentage }: Values<'formattedPriceImpactPercentage'>) =>
    `You'd get ${formattedPriceImpactPercentage} less than the market price.`,
  agree_to_buy_with_worse_price: 'I agree to buy at this price',
  agree_to_sell_with_worse_price: 'I agree to sell at this price',
  quick_nobody_sells: ({ amount }: Values<'amount'>) => `No other user is selling ${amount} right now.`,
  // The general answer when there is no nearby amount to propose. With one at hand, quick_try_more
  // or quick_try_less gives the reader something to act on.
  quick_no_offers: ({ amount }: Values<'amount'>) =>
    `No one is accepting ${amount} right now. Try another amount or payment method.`,
  // near is a lower bound and has to lie above amount. With "50 EUR" asked for and offers starting
  // at "80 EUR", it reads "No one is accepting 50 EUR right now. Try 80 EUR or more."
  quick_try_more: ({ amount, near }: Values<'amount' | 'near'>) =>
    `No one is accepting ${amount} right now. Try ${near} or more.`,
  // The opposite case: near is an upper bound below amount, such as "3,000 EUR" when "5,000 EUR"
  // was asked for. Choosing the wrong one of the two entries would send the reader away from the
  // offers.
  quick_try_less: ({ amount, near }: Values<'amount' | 'near'>) =>
    `No one is accepting ${amount} right now. Try ${near} or less.`,
  amm_swap_quick_buy_order_created_successfully: ({ coinCurrency }: Values<'coinCurrency'>) =>
    `Your order to buy ${coinCurrency} is placed.`,
  amm_swap_quick_sell_order_created_successfully: ({ coinCurrency }: Values<'coinCurrency'>) =>
    `Your order to sell ${coinCurrency} is placed.`,
  // The deposit exists at this point but the money hasn't come, so the text speaks of expecting it
  // and asks the reader to send it.
  fiat_deposit_created_successfully: ({ currency }: Values<'currency'>) =>
    `We're expecting your ${currency} deposit. Send the money to complete it.`,

  // Quick trade: the last question
  you_buy_coin: ({ formattedCoinAmount, formattedFiatAmount }: Values<'formattedCoinAmount' | 'formattedFiatAmount'>) =>
    `You buy about ${formattedCoinAmount} for ${formattedFiatAmount}.`,
  offer_buy_coin: ({ coin }: Values<'coin'>) => `Buy ${coin}`,
  offer_sell_coin: ({ coin }: Values<'coin'>) => `Sell ${coin}`,
  // "About" stands before the money here and before the coin in you_buy_coin. In each direction
  // the amount given is exact and the amount received is an estimate: "0.5 ETH" and "900 EUR" give
  // "You sell 0.5 ETH for about 900 EUR."
  you_sell_coin: ({
    formattedCoinAmount,
    formattedFiatAmount,
  }: Values<'formattedCoinAmount' | 'formattedFiatAmount'>) =>
    `You sell ${formattedCoinAmount} for about ${formattedFiatAmount}.`,
  quick_pool_fee: 'Fee, included',
  quick_pool_explanation:
    'You trade with Vantorix, not with another trader. Your wallet pays and is paid as soon as the order is filled.',
  quick_see_offer: 'See the whole offer',
  // coinAmount is a bare number joined to coinCurrency with a space, while totalAmountFormatted
  // brings its own currency. With "0.5", "ETH", the user "mai" and "900 EUR", the question is "Buy
  // 0.5 ETH from mai for 900 EUR?"
  quick_buy_confirmation: ({
    coinCurrency,
    user,
    coinAmount,
    totalAmountFormatted,
  }: Values<'coinCurrency' | 'user' | 'coinAmount' | 'totalAmountFormatted' | 'offerCurrency'>) =>
    `Buy ${coinAmount} ${coinCurrency} from ${user} for ${totalAmountFormatted}?`,
  // Takes the same values as the buying question, but user is now the buyer who receives the coin,
  // hence "to" instead of "from".
  quick_sell_confirmation: ({
    coinCurrency,
    user,
    coinAmount,
    totalAmountFormatted,
  }: Values<'coinCurrency' | 'user' | 'coinAmount' | 'totalAmountFormatted' | 'offerCurrency'>) =>
    `Sell ${coinAmount} ${coinCurrency} to ${user} for ${totalAmountFormatted}?`,
  // The two amounts move in opposite directions: fiatAmountFormatted goes to the other user,
  // fiatTokenAmountFormatted arrives in the wallet. Each has its own place in the sentence, and
  // swapping them would ask the reader to agree to the wrong payment.
  quick_deposit_confirmation: ({
    fiatAmountFormatted,
    fiatTokenAmountFormatted,
    user,
  }: Values<'fiatAmountFormatted' | 'fiatTokenAmountFormatted' | 'user'>) =>
    `Send ${fiatAmountFormatted} to ${user} and get ${fiatTokenAmountFormatted} in your wallet?`,
  // The deposit question reversed: the wallet amount goes out and the fiat amount comes in. The
  // ending names a bank account as the destination, so a payout by another route belongs to
  // quick_withdraw_by_confirmation.
  quick_withdraw_confirmation: ({
    fiatAmountFormatted,
    fiatTokenAmountFormatted,
    user,
  }: Values<'fiatAmountFormatted' | 'fiatTokenAmountFormatted' | 'user'>) =>
    `Send ${fiatTokenAmountFormatted} from your wallet to ${user} and get ${fiatAmountFormatted} in your bank account?`,
  // method follows the word "through", so it should be a name that reads well there and not a
  // whole phrase such as "by card".
  quick_withdraw_by_confirmation: ({
    fiatAmountFormatted,
    fiatTokenAmountFormatted,
    method,
    user,
  }: Values<'fiatAmountFormatted' | 'fiatTokenAmountFormatted' | 'method' | 'user'>) =>
    `Send ${fiatTokenAmountFormatted} from your wallet to ${user} and get ${fiatAmountFormatted} through ${method}?`,
  // Names no user, since the pool explanation above says that such a trade isn't with another
  // trader. The coin amount is the estimate here, as in you_buy_coin.
  amm_swap_quick_buy_confirmation: ({
    formattedCoinAmount,
    formattedFiatAmount,
  }: Values<'formattedCoinAmount' | 'formattedFiatAmount'>) =>
    `Buy about ${formattedCoinAmount} for ${formattedFiatAmount}?`,
  // For a sale the estimate moves to the money, because the coin amount is what the reader gives
  // up.
  amm_swap_quick_sell_confirmation: ({
    formattedCoinAmount,
    formattedFiatAmount,
  }: Values<'formattedCoinAmount' | 'formattedFiatAmount'>) =>
    `Sell ${formattedCoinAmount} for about ${formattedFiatAmount}?`,
  // The explicit space after "the" is needed: JSX drops a line break next to a tag, and the words
  // would otherwise read "theP2P". openTradingPolicy is passed without a call, so it runs on a
  // press and not while the text is drawn. Though it takes no values, the entry is a function and
  // must be called to get its markup.
  agree_terms_checkbox_title: () => (
    <VText type="l2">
      I have read and agree to the{' '}
      <VText color="primaryA" onPress={openTradingPolicy}>
        P2P Terms of Service
      </VText>
    </VText>
  ),
  insufficient_balance: 'Not enough balance',
  dont_have_enough_balance: ({ coin }: Values<'coin'>) => `You don't have enough ${coin} available`,
  // totalAmount includes its currency, while coin is the name of what is bought afterwards: "900
  // EUR" and "ETH" give "Deposit 900 EUR. You can buy your ETH once your wallet has enough."
  explain_deposit_not_enough_blance: ({ coin, totalAmount }: Values<'coin' | 'totalAmount'>) =>
    `Deposit ${totalAmount}. You can buy your ${coin} once your wallet has enough.`,
  deposit_coin_title: ({ coin }: Values<'coin'>) => `Deposit ${coin}`,
  kyc_required_notice: 'Verify your identity to open this trade.',

  // My trades
  dashboard_escrow_active_trades: 'Active trades',
  dashboard_escrow_disputed_trades: 'Disputed trades',
  dashboard_escrow_closed_trades: 'Cancelled trades',
  dashboard_escrow_completed_trades: 'Completed trades',
  reference: 'Trade number',
  tradesNotFound: 'No trades here yet',
  download_csv_button: 'Email me this list',
  download_trade_history_notice: "We're preparing your list. You'll get it by email in a few minutes.",
  download_trade_history_error: "We couldn't prepare your list. Please try again later.",
  time_remaining: 'Time left',
  // With the number after a colon, the wording fits 0, 1 and larger counts alike, so no separate
  // singular is needed: "New messages: 1".
  trade_unread_messages: ({ count }: Values<'count'>) => `New messages: ${count}`,
  banker_open_trades: ({ count }: Values<'count'>) => `Open trades as an agent: ${count}`,
  banker_commission_now: 'Your commission',
  banker_commission_next: 'Commission after more trades',
  value: 'Amount',
  tradeValue: 'Value',
  time: 'Time',
  tradePrefixBuyer: '(you buy)',
  tradePrefixSeller: '(you sell)',

  // Followed trades
  follow: 'Follow',
  unfollow: 'Unfollow',
  followed_trades: 'Trades',
  // The button is given by its key, follow, and not by its wording, so renaming that key means
  // changing it here too. The spaces around ButtonName are kept because they share a line with it.
  followed_none: () => (
    <VText>
      Choose <ButtonName of="follow" /> on a finished trade, and you see here what it would be worth today.
    </VText>
  ),
  followed_swaps: 'Swaps',
  followed_bought: ({ value }: Values<'value'>) => `Bought: ${value}`,
  followed_sold: ({ value }: Values<'value'>) => `Sold: ${value}`,
  followed_worth_now: 'Worth now',
  followed_buys_now: 'The money would now buy',
  trade_back_now: 'Trade back now',
  follow_trade_success: "You're following this trade.",
  follow_trade_not_success: "We couldn't follow this trade for you. Please try again.",
  unfollow_trade_success: "You're no longer following this trade.",
  unfollow_trade_not_success: "That didn't work, so you're still following this trade. Please try again.",

  // Where the money of a trade goes
  trade_where_to_pay: 'Pay here',
  trade_where_you_paid: 'You paid here',
  trade_where_you_get_paid: 'You get paid here',
  trade_where_partner_gets_paid: ({ partner }: Values<'partner'>) => `${partner} gets paid here`,
  trade_deposit_needs_details: 'Tell us more about your transfer so we can find it',
  trade_faster_next_time: 'Make your next trade faster',

  // Chat
  chat_with: 'Chat:',
  quick_our_offer: "Vantorix's offer",
  chat_system: 'System',
  chat_auto_reply: '(auto reply)',
  trade_status: 'Trade',
  opening: 'in progress',
  trade_dispute: 'in dispute',
  unknown: 'unknown',
  view_file: 'Open the file',
  live_chat_enable_placeholder: 'Write a message',
  live_chat_disable_placeholder: 'This chat is closed',
  // Both numbers count characters: most is the limit and length is what was typed. With a limit of
  // 2000 and a message of 2300 it reads "A message can have up to 2000 characters. Yours has
  // 2300."
  chat_too_long: ({ length, most }: Values<'length' | 'most'>) =>
    `A message can have up to ${most} characters. Yours has ${length}. Shorten it or send it in two parts.`,
  chat_support_team: 'Support team',
  chat_message_unreadable: "We can't show this message.",
  chat_unreadable: "We can't show this chat right now. The trade isn't affected.",
  chat_empty: 'No messages yet',
  chat_new_messages: 'New messages',
  chat_earlier_messages: 'Earlier messages',
  today: 'Today',
  yesterday: 'Yesterday',
  chat_sending: 'Sending…',
  chat_not_sent: 'Not sent',
  chat_send_again: 'Send again',
  chat_picture: 'Picture from the chat',
  chat_open_picture: 'See the whole picture',
  chat_add_picture: 'Add a picture',
  chat_another_picture: 'Choose another picture',
  chat_contact_warning:
    'Is that a phone number, an email address or another chat app? We can only help with what you agree on here.',
  chat_no_contact: "No, it's something else",

  // Paying for an offer
  deposit_at_partner: 'Online, with our payment partner',
  fiat_deposit_select_method: 'How do you want to pay?',
  fiat_deposit_sum: ({ amount }: Values<'amount'>) => `You deposit ${amount}.`,
  no_deposit_methods_available:
    "There's no way to deposit this amount right now. Try another amount or come back later.",
  no_deposit_methods_available_or_pick_awaiting_fiat_withdrawal:
    'Or pay someone who is withdrawing this amount or less',
  // Again refers to a button by its key. The line break between "let other" and "people" lies
  // inside the text, so JSX turns it into a single space.
  no_deposit_methods_available_suggest_p2p_fiat: () => (
    <VText>
      There's no way to deposit this amount right now. Press <ButtonName of="escrow_create_offer" /> and let other
      people come to you.
    </VText>
  ),
  no_deposit_methods_available_suggest_p2p_fiat_or_pick_awaiting_fiat_withdrawal:
    'Or pay someone who is withdrawing this amount or less',
  or_pick_awaiting_fiat_withdrawal_to_get_bonus: 'Or pay someone who is withdrawing. Some payments bring you a bonus.',
  link_an_account: 'Link a bank account',
  deposit_pay_withdrawal: ({ amount, bankName }: Values<'amount' | 'bankName'>) => `Send ${amount} to ${bankName}`,
  deposit_withdrawal_bonus: ({ amount }: Values<'amount'>) => `You get a bonus of ${amount}`,
  deposit_no_withdrawals: 'No one is withdrawing this amount or less right now.',
  deposit_linked_accounts: 'Your linked accounts',
  // banks is one string with the names already joined for reading. An array would be put in with
  // bare commas and no spaces, as in "A,B,C".
  deposit_linkable_banks: ({ banks }: Values<'banks'>) => `You can link accounts at ${banks}.`,

  // Publishing an offer
  offer_offer_created_successfully: 'Your offer is live.',
  offer_offer_created_successfully_and_adjusted: 'Your offer is live. We lowered its amount to fit your current limit.',
  offer_offer_created_successfully_and_disabled_due_to_aml:
    "Your offer is saved but switched off, because you've reached the limit of your level.",
  offer_offer_updated_successfully: 'Your offer is saved.',
  offer_offer_updated_successfully_and_adjusted:
    'Your offer is saved. We lowered its amount to fit your current limit.',
  offer_offer_updated_successfully_and_disabled_due_to_aml:
    "Your offer is saved but switched off, because you've reached the limit of your level.",
  offer_title_sell: ({ coin }: Values<'coin'>) => `Offer to sell ${coin}`,
  offer_title_buy: ({ coin }: Values<'coin'>) => `Offer to buy ${coin}`,
  offer_total_amount_sell: 'How much you sell',
  offer_total_amount_buy: 'How much you buy',
  offer_fee: 'Fee',
  // The amount is tied to two conditions, the current price and a complete sale, because a price
  // that follows the market can change before everything is sold.
  offer_sells_for: ({ amount }: Values<'amount'>) => `At your current price, you get ${amount} when all of it is sold.`,
  offer_buys_for: ({ amount }: Values<'amount'>) =>
    `At your current price, you pay ${amount} when all of it is bought.`,
  // The parameter is COIN in capitals, here and in the entries for the minimum. Names are
  // case-sensitive, so a value passed as coin wouldn't reach the label.
  offer_maximum_amount: ({ COIN }: Values<'COIN'>) => `Maximum trade in ${COIN}`,
  offer_largest_below_smallest: 'The maximum is lower than the minimum. Change one of them.',
  offer_total_below_smallest: 'This is less than your minimum trade. Enter more, or lower the minimum.',
  // The next four labels differ in who is meant. The taker pair tells what others pay or get, the
  // maker pair what the owner of the offer gets or pays. The figures can differ when there is a
  // fee, so a label must stay with its own price.
  offer_sell_taker_btc_price: ({ coin }: Values<'coin'>) => `Buyers pay per ${coin}`,
  offer_buy_taker_btc_price: ({ coin }: Values<'coin'>) => `Sellers get per ${coin}`,
  offer_sell_maker_btc_price: ({ coin }: Values<'coin'>) => `You get per ${coin}`,
  offer_buy_maker_btc_price: ({ coin }: Values<'coin'>) => `You pay per ${coin}`,
  offer_dollar_rate: 'Your rate for one US dollar',
  // rate is a bare number, as the currency is in the text: "ETH" and "1,800" give "One ETH is
  // worth 1,800 US dollars now."
  offer_dollar_rate_help: ({ coin, rate }: Values<'coin' | 'rate'>) =>
    `One ${coin} is worth ${rate} US dollars now. Your price moves with it.`,
  offer_margin: 'Percent of the market price',
  offer_market_price: ({ price }: Values<'price'>) => `Market price: ${price}`,
  offer_seen_by_buyers: 'This is what buyers see',
  offer_seen_by_sellers: 'This is what sellers see',
  offer_fee_included: 'fee included',
  offer_best_now: 'Best offer now',
  offers_by_side: 'Side',
  offers_by_state: 'State',
  offer_column_offer: 'Offer',
  offer_column_price: 'Your price',
  offer_column_limits: 'Per trade',
  offer_column_payment: 'Paid by',
  offer_column_seen: 'Others see it',
  // place counts from the best price, and count is the number of offers compared: 3 and 25 give
  // "Price rank: 3 of 25 offers".
  offer_place: ({ place, count }: Values<'place' | 'count'>) => `Price rank: ${place} of ${count} offers`,
  offer_place_far: 'Many offers have a better price',
  offer_lacks_consent: ({ bank }: Values<'bank'>) => `No one sees this offer until you renew your consent at ${bank}`,
  // Unlike the price impact texts, this one adds the percent sign itself, so percent is a bare
  // number. One digit too many makes a price of 1,000 into 10,000, which is 900% above the market.
  offer_price_far_above: ({ percent }: Values<'percent'>) =>
    `This is ${percent}% above the market price. Is there a digit too many?`,
  // The same check downwards, again with a bare number and no minus. A lost digit turns 1,000 into
  // 100, which is 90% below the market.
  offer_price_far_below: ({ percent }: Values<'percent'>) =>
    `This is ${percent}% below the market price. Is a digit missing?`,
  offer_look_again: 'Some fields above need another look.',
  offer_publishing: 'Publishing your offer',
  offer_publishing_description: 'This takes a few seconds.',
  offer_none_prepared: "There's no offer to publish yet. Create one first.",
  offer_step_1_description: 'Coin and payment',
  offer_step_2_description: 'Price and amount',
  offer_step_3_description: 'Terms',
  offer_unit_price: 'Price per coin',
  offer_enter_your_price: 'Your price',
  offer_order_limit: 'Smallest and largest trade',
  offer_currency: 'Currency of the price',
  offer_unit_price_explain:
    "What you get or pay for one coin. If there's a fee, it comes on top for buyers and is taken off for sellers, so others can see a slightly different price.",
  offer_payment_time_explain:
    "Buyers have this long to pay and to say that they've paid. If they take longer, the trade is cancelled and the coins go back to the seller.",
  offer_payment_account: "Where you're paid",
  offer_choose_banks: 'Choose banks',
  offer_bank_missing: 'Choose at least one bank.',
  offer_choose_gift_cards: 'Choose gift cards',
  offer_gift_card_missing: 'Choose at least one gift card.',
  offer_choose_services: 'Choose services',
  offer_service_missing: 'Choose at least one payment service.',
  offer_payment_account_missing: "Choose where you're paid, or add a new account.",
  offer_payment_account_forget: 'Remove this account from your list? Your offers keep it.',
  offer_payment_account_new: 'New account',
  offer_tags: 'Tags',
  offer_auto_reply: 'Automatic message',
  offer_auto_reply_explain: 'The other trader gets it as soon as a trade opens.',
  // About a shortage of the coin itself, so the remedy is to deposit more of that coin; the next
  // entry deals with a shortage of money.
  offer_validate_maximum_quantity_when_buying_coin: ({ coin }: Values<'coin'>) =>
    `You don't have that much ${coin} available. Lower the amount or deposit more.`,
  // maxQuantity is counted in the coin although the limit comes from the fiat wallet. If 900 EUR
  // are there and one ETH costs 1,800 EUR, it is 0.5: "Your EUR wallet covers 0.5 ETH."
  offer_validate_maximum_quantity_when_selling_coin: ({
    coin,
    fiat,
    maxQuantity,
  }: Values<'coin' | 'fiat' | 'maxQuantity'>) =>
    `Your ${fiat} wallet covers ${maxQuantity} ${coin}. Lower the amount or deposit more ${fiat}.`,
  // Both limits are shares of the market price and need their own percent sign: "90%" and "110%"
  // give "Choose a price between 90% and 110% of the market price."
  offer_validate_margin_limit: ({ max, min }: Values<'max' | 'min'>) =>
    `Choose a price between ${min} and ${max} of the market price.`,
  preview: 'Preview',
  offer_form_preview_text: 'See your offer the way others will.',
  offer_price_type_fixed: 'Fixed price',
  offer_price_type_dynamic: 'Follows the market',
  offer_max_coin_price: "Highest price you'll pay",
  offer_min_coin_price: "Lowest price you'll accept",
  offer_reference_exchange: 'Market price from',
  offer_minimum_amount: ({ COIN }: Values<'COIN'>) => `Minimum trade in ${COIN}`,
  offers_explain_min_amount: ({ COIN, amount }: Values<'COIN' | 'amount'>) => `At least ${amount} ${COIN}`,
  payment_time_limit: 'Time to pay',
  // JSX drops the line breaks next to the inner VText, so the brackets close tightly around the
  // rate even though the source is spread over several lines. With "ETH", "Kraken" and "1,800" it
  // reads "This is the price of ETH at the current rate of Kraken (1,800). It changes whenever the
  // rate of Kraken changes." exchange is used twice, so it should be something that can be shown
  // in two places.
  offer_maker_btc_price_explanation: ({ coin, exchange, rate }: Nodes<'coin' | 'exchange' | 'rate'>) => (
    <VText>
      This is the price of {coin} at the current rate of {exchange} (
      <VText bold color="primary">
        {rate}
      </VText>
      ). <VText color="base-light">It changes whenever the rate of {exchange} changes.</VText>
    </VText>
  ),
  offers_explain_terms: 'Tell the other trader what matters to you, for example which banks you accept.',
  terms_of_trade_invalid: 'Write your terms for this payment method.',
  allow_user_level_from: "The other trader's minimum level",
  not_set: 'Any level',
  advertisements: 'Offers',
  market_buy_price: 'Market buy price',
  market_sell_price: 'Market sell price',
  accept_bad_buy_price: 'I agree to buy above the market price',
  accept_bad_sell_price: 'I agree to sell below the market price',

  // Payment details
  buy_more_than_missing: 'You can also buy more than that. What is left stays in your wallet.',
  trade_payment_details: 'Payment details',
  vantorix_wallet: 'Vantorix wallet',
  bank_name: 'Bank',
  bank_account_number: 'Account number',
  bank_account_name: 'Name on the account',
  payment_method: 'Payment method',
  ifsc_code: 'IFSC code',
  document_id_number: 'ID number',
  phone_number: 'Phone number',
  account_holder_looking: 'Asking the bank whose account this is…',
  account_holder_unknown: "We couldn't find out whose account this is. Check the number, then enter the name yourself.",
  linked_account: 'Linked bank account',
  linked_accounts_none: 'You have no linked bank account that can be used right now.',
  // example should be a complete number in the form the field accepts, since readers will copy its
  // pattern.
  account_check_phone: ({ example }: Values<'example'>) => `Enter the whole phone number, like ${example}.`,
  account_check_email: 'Enter an email address, like linh@example.com.',
  trade_check_account_number: "This doesn't look right. Copy it from your bank's app.",
  invalid_bank_account_number: "This account number doesn't look right. Check it and try again.",
  add_new: 'Add new',
  p2p_banking_notice_info:
    'Choose a linked bank account, and we release your coins for you once its bank reports the payment.',
  alipay_email: 'Alipay account',
  alipay_qr_url: 'Alipay QR code',
  wechat_qr_url: 'WeChat QR code',
  offer_alipay_email: 'Alipay account',
  offer_alipay_email_explain: 'The email or phone number of your Alipay account',
  offer_alipay_qr_url: 'Alipay QR code',
  offer_alipay_qr_url_explain: 'A picture of the code people scan to pay you',
  offer_wechat_qr_url: 'WeChat QR code',
  offer_wechat_qr_url_explain: 'A picture of the code people scan to pay you',
};
