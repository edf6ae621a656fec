/*
 * Supplies the English wording for wallet screens as one lookup object: balances, deposits,
 * withdrawals, saved addresses, history, fees and the errors of amount forms. Fixed texts are
 * plain strings. Texts with a changing part are functions that take one object, pick named values
 * from it and put them in a sentence. Where the inserted part may be markup, the function is typed
 * with Nodes and returns a VText element; the others are typed with Values and return a string.
 * Nothing here keeps state or depends on call order, so an entry's result follows from its
 * arguments alone.
 */
import type { Nodes, Values } from '@/i18n/table';
import { VText } from '@/ui/markup';

/**
 * The object has no type annotation, so its type is inferred from the entries: the keys and
 * parameter names below are what callers are checked against. Turning a string into a function, or
 * renaming a placeholder, changes how that entry must be used, while rewording a sentence does
 * not. A repeated key would be a compile error, which matters in a list this long with many
 * similar names.
 */
export const wallet = {
  // Wallets and their actions
  wallets: 'Wallets',
  dashboard_menu_wallet: 'Wallets',
  coin_name: 'Currency',
  action: 'Action',
  available: 'Available',
  frozen: 'Locked',
  detail: 'Details',
  dashboard_swap: 'Swap',
  supply: 'Lend',
  mine_kovra: 'Mine KOVRA',
  rewards: 'Rewards',
  amount_other_coin: 'Choose another coin',
  view_balance: 'See your balance',
  hide_zero_balances: 'Hide empty',
  swap_to: 'Swap to',
  wallet_all_coins: 'All coins',
  wallet_total: 'Your total balance',
  wallet_own_offers: 'My offers',
  wallet_other_coin: 'Show in another coin',
  wallet_show_balances: 'Show balances',
  wallet_hide_balances: 'Hide balances',
  wallet_last_day: 'Last 24 hours:',
  wallet_liability: 'You owe',
  wallet_nothing_yet: 'Nothing here yet. Coins you buy or receive will show up here.',
  wallet_buy_first: 'Buy your first coins',
  wallet_none_found: 'No matching currency',
  wallet_not_loaded: "We couldn't load your balances. Check your connection and try again.",
  wallet_partly_loaded: "We couldn't load all your balances, so we can't show a total. Try again in a minute.",
  wallet_prices_missing: "We're missing some current prices, so we can't show a total.",
  // The time lands directly after "from", so it has to read well there: "14:30" gives "These
  // balances are from 14:30." It is inserted as received, with no date formatting here.
  wallet_not_current: ({ time }: Values<'time'>) => `These balances are from ${time}. We couldn't load newer ones.`,
  recent_coin_addresses: ({ coin }: Values<'coin'>) => `Recent ${coin} addresses`,
  coin_detail_project: 'Go to the project',
  coin_detail_learn_and_earn: 'Learn and earn:',
  // The currency stands before "wallet" as a label, so a short form such as "NGN" gives "Verify
  // your identity to use your NGN wallet."
  account_verification_is_required_to_use_fiat: ({ currency }: Values<'currency'>) =>
    `Verify your identity to use your ${currency} wallet.`,
  // Returns an element because the text to be copied by hand is shown in bold inside the sentence.
  // The quote marks belong to the outer text and stay in normal weight. JSX drops the line break
  // and indentation after the opening quote, so it sits right against the bold part; adding a
  // space there on purpose would need an explicit string expression.
  request_unblock_balance_message: ({ handWrittenContent }: Nodes<'handWrittenContent'>) => (
    <VText>
      To unlock your balance, take a selfie holding your ID and a sheet of paper on which you've written '
      <VText bold>{handWrittenContent}</VText>'.
    </VText>
  ),
  unblock_title: 'Unlock your balance',
  unblock_selfie_required: 'Add your selfie.',
  unblock_note: 'Anything else we should know? (optional)',
  unblock_send: 'Send request',
  unblock_sent: "We've got your request. We'll look at your photo and email you.",

  // Money of countries
  money_vnd: 'Vietnamese dong',
  money_ngn: 'Nigerian naira',
  money_zar: 'South African rand',
  money_kes: 'Kenyan shilling',
  money_ves: 'Venezuelan bolívar',
  money_inr: 'Indian rupee',
  money_idr: 'Indonesian rupiah',
  money_php: 'Philippine peso',
  money_khr: 'Cambodian riel',
  money_lak: 'Lao kip',
  money_thb: 'Thai baht',
  money_gbp: 'British pound',
  money_usd: 'US dollar',

  // Deposit coins
  deposit_network_notice: "Choose the network you're sending from. Coins sent on any other network will be lost.",
  withdrawal_network_notice: 'Choose a network that the receiving address supports.',
  deposit_network_question: 'Which network do you send on?',
  deposit_same_network:
    'In the wallet you send from, choose this same network. Coins sent on any other network will be lost.',
  // The refusal is worded as temporary and names just the coin, not a network. Use the entry for
  // closed networks when a single network is the reason.
  deposit_closed: ({ coin }: Values<'coin'>) => `You can't deposit ${coin} right now. Try again later.`,
  // Covers the case where the coin can be deposited but no address exists on the chosen network.
  // The word "yet" leaves room for the create action, whose label is a separate entry.
  deposit_no_address: ({ coin }: Values<'coin'>) => `You have no ${coin} address on this network yet.`,
  deposit_address_not_loaded: "We couldn't load your address. Check your connection and try again.",
  // The coin name is the single variable here, since no amount is known while a deposit is still
  // awaited. Once there is an amount, the next two entries take over.
  deposit_is_watched: ({ coin }: Values<'coin'>) =>
    `We watch for your ${coin}. It appears in your wallet automatically, so you can close this page.`,
  // The amount opens the sentence and no unit is added, so it must arrive with its coin: "0.5 ETH"
  // gives "0.5 ETH is on its way." A bare "0.5" would leave the reader without a currency.
  deposit_on_its_way: ({ amount }: Values<'amount'>) => `${amount} is on its way. The network is confirming it.`,
  // Follows the previous message once the coins are in the wallet. It takes the amount in the same
  // form, with its unit included, so one formatted value can serve both.
  deposit_has_arrived: ({ amount }: Values<'amount'>) => `${amount} has arrived in your wallet.`,
  your_deposits: 'Your deposits',
  // For places where the network is not mentioned. "Your" comes before the coin, so no choice
  // between "a" and "an" arises for names such as ETH.
  coin_address_of: ({ coin }: Values<'coin'>) => `Your ${coin} address`,
  // Names the network as well, which tells apart addresses of one coin on several networks. Both
  // values are required by the type; a value missing at run time would be printed as the word
  // "undefined".
  coin_address_on: ({ coin, network }: Values<'coin' | 'network'>) => `Your ${coin} address on ${network}`,
  copy_address: 'Copy the address',
  create_address: 'Create address',
  new_address: 'New address',
  old_addresses_work: 'Your earlier addresses keep working.',
  scan_address_elsewhere: 'Sending from another device? Scan this code there.',
  destination_tag_needed:
    "In the wallet you send from, enter this number as the tag or memo. Without it, your coins won't arrive.",
  // A short label that needs its unit inside min: "10 USDT" gives "At least 10 USDT". The template
  // does not round or group digits, and a raw JavaScript number as small as 0.0000001 would turn
  // into "1e-7", so pass formatted text.
  network_min_deposit: ({ min }: Values<'min'>) => `At least ${min}`,
  // As with the minimum above, the fee brings its own unit. For no fee there are separate fixed
  // words, so zero is not treated specially here.
  network_fee: ({ fee }: Values<'fee'>) => `Fee: ${fee}`,
  network_closed: 'Not available right now',
  network_of_other_address: "The address isn't on this network",
  your_coin_wallet: ({ coin }: Values<'coin'>) => `Your ${coin} wallet`,
  // The same min node is placed twice, once as the threshold and once in the warning, so both
  // always match. Anything passed in is therefore rendered two times. It is typed as a node here,
  // although the network label above takes a plain value under the same name. The line break
  // before "refunded" becomes one space in the output.
  deposit_min: ({ min }: Nodes<'min'>) => (
    <VText>
      Deposit at least <VText bold>{min}</VText>. A deposit below <VText bold>{min}</VText> won't be credited or
      refunded.
    </VText>
  ),
  cancel_withdrawal: 'Cancel withdrawal',
  cancel_withdrawal_question: 'Cancel this withdrawal?',
  cancel_withdrawal_result: "What hasn't been sent yet stays in your wallet and is available again.",
  cancel_withdrawal_confirm: 'Cancel it',
  cancel_withdrawal_keep: 'Keep it',
  no_deposits: 'No deposits yet',
  to: 'To',
  created_at: 'Date',

  // Withdraw coins
  withdraw_to_address: 'To an address',
  withdraw_to_address_description: "Your wallet elsewhere, or someone else's",
  withdraw_to_user: 'To a Vantorix user',
  withdraw_to_user_description: 'By username, instant and free',
  withdraw_coin_title: ({ coin }: Values<'coin'>) => `Withdraw ${coin}`,
  address: 'Address',
  destination_tag: 'Destination tag',
  fee: 'Fee',
  fees_free: 'free',
  // The placeholder is spelled in capitals, and property names are case sensitive. Passing coin
  // instead of COIN would fail type checking, and at run time would show "Withdrawal fee
  // (undefined)".
  withdrawal_fee: ({ COIN }: Values<'COIN'>) => `Withdrawal fee (${COIN})`,
  button_submit: 'Continue',
  network_auto_match_notice: "We've found the network for this address.",
  network_manual_match_required: "Choose the network for this address. If you're not sure, ask the recipient.",
  network_restricted_messsage: "This network isn't available right now. Choose another one or try again later.",
  network_congestion_exclamation: 'This network is busy',
  network_congestion_warning: 'Your coins may take a few hours to arrive.',
  i_got_it: 'Got it',
  withdrawal_you_receive: 'Recipient gets',
  withdraw_to: 'To',
  receiver_name: 'Recipient',
  receiver_name_not_found: "We couldn't find anyone at this address. Check it and try again.",
  donate_message_title: 'Message',
  donate_phone_number_warning: 'Check the phone number. Whoever owns it can claim the coins.',
  do_not_withdraw_to_crowdfund_or_ico:
    "Don't send coins straight to a crowdfunding campaign or token sale. You won't get its tokens.",
  dashboard_wallets_coin_withdraw_confirm_yes: 'Confirm',
  withdrawal_what_follows: "We may ask you for a code next. If we don't, the coins leave right away.",
  disclaimer: 'Please note',
  derivative_disclaimer_body:
    "You're sending coins to an outside derivatives exchange. You can lose everything you put in, and Vantorix can't get it back for you.",
  derivatives_disclaimer_read_and_agreed: "I've read this and accept the risk",
  give_coin_gift_req_success: 'Your gift is sent.',
  lucky_gift_not_confirmed_warning: "You haven't confirmed this gift yet",
  withdraw_to_any_address: 'Any address',
  withdraw_to_derivatives: 'Derivatives exchange',
  withdraw_lucky_money: 'Gift',
  withdraw_voucher: 'Voucher',
  withdraw_voucher_description: 'We email you a code. Whoever enters it gets the coins.',
  withdrawal_address_paste: 'Paste or scan the address',
  withdrawal_network_missing: 'Choose the network.',
  withdrawal_saved_address_missing: 'Choose one of your saved addresses.',
  // The article stands before "complete" and not before the coin, so the sentence stays correct
  // for names that start with a vowel: "This isn't a complete ETH address."
  withdrawal_address_wrong: ({ coin }: Values<'coin'>) =>
    `This isn't a complete ${coin} address. Copy it again from where you got it.`,
  withdrawal_address_not_as_pasted: "This isn't the address you pasted. You pasted:",
  withdrawal_address_restore: 'Use this one',
  withdrawal_other_address: 'Other address',
  withdrawal_save_address: 'Save this address',
  // Here the number and its currency are separate values: most "0.4" with currency "ETH" gives
  // "You can send up to 0.4 ETH." A figure that already contains its unit would show the unit
  // twice.
  withdrawal_amount_too_large: ({ most, currency }: Values<'most' | 'currency'>) =>
    `You can send up to ${most} ${currency}.`,
  // For when the upper limit lies under the minimum, so that no amount can satisfy both. Only most
  // is followed by the currency; minimum is printed as it comes and must contain its own unit.
  // With "0.4", "ETH" and "1 ETH" the result is "You can send up to 0.4 ETH. The least you can
  // withdraw is 1 ETH."
  withdrawal_most_below_minimum: ({ most, currency, minimum }: Values<'most' | 'currency' | 'minimum'>) =>
    `You can send up to ${most} ${currency}. The least you can withdraw is ${minimum}.`,
  // The counterpart of the closed deposit message, with the same single value. Keeping the two
  // apart lets one direction be stopped while the other still works.
  withdrawal_closed: ({ coin }: Values<'coin'>) => `You can't withdraw ${coin} right now. Try again later.`,
  // The limit is expressed as worth and not as a number of coins, so left should be a money value
  // with its sign or code, such as "$250". The sentence still makes sense when that value is zero.
  withdrawal_over_daily_limit: ({ left }: Values<'left'>) =>
    `There's a limit for each 24 hours. Right now, you can still send coins worth ${left}.`,
  withdrawal_needs_phone_number: 'You need it to send coins. It takes a minute.',
  withdrawal_left_today: 'Left of your 24-hour limit',
  receiver_is_you: "That's you. Enter someone else.",
  withdrawal_arrives: 'Arrives',
  // The time follows "until", so it must name a moment and not a duration: "18:00 tomorrow" fits,
  // "24 hours" does not. The text covers withdrawing and sending alike.
  money_stopped: ({ time }: Values<'time'>) =>
    `Something that protects your account was changed. To be safe, you can't withdraw or send anything until ${time}.`,
  withdrawal_checked_again: 'You can check everything once more before it is sent.',
  withdrawal_limits: 'Limits',
  withdrawal_limits_text: 'You have to send at least this much to an address. Sending to people has no minimum.',
  destination_tag_wrong: "This tag can't exist. It's a number up to 4294967295.",
  withdrawal_without_tag:
    'There is no destination tag. If you got one with the address, go back and enter it, or your coins may be lost.',
  scan_address: 'Scan a QR code',
  scan_address_guide: 'Point your camera at the QR code of the address.',
  // The username begins the sentence and keeps its own letter case, since nothing capitalises it
  // here.
  receiver_found: ({ username }: Values<'username'>) => `${username} is on Vantorix.`,
  receiver_username_unknown: 'No one has this username. Check it with the recipient.',
  receiver_username_wrong: "Enter the recipient's username.",
  receiver_phone_number_wrong: 'Enter the whole phone number.',
  receiver_username_or_email: 'Username or email',
  receiver_username_or_email_wrong: "Enter the recipient's username or email.",

  // Coins that were sent
  sent_coin_unconfirmed_note:
    "Nothing leaves your wallet until you confirm. If you don't confirm within 30 minutes, it's cancelled.",
  sent_coin_signing: 'Being sent',
  sent_coin_signing_note: "We're handing your coins to the network.",
  sent_coin_on_its_way: 'On its way',
  sent_coin_on_its_way_note: 'The network is confirming it. You can close this page.',
  sent_coin_arrived: 'Sent',
  sent_coin_back_note: 'The coins are back in your wallet.',
  sent_gift_waits: 'Waiting to be claimed',
  sent_gift_waits_note: "If it isn't claimed within a week of being sent, the coins come back to you.",
  sent_gift_claimed: 'Claimed',
  sent_gift_unclaimed: 'Not claimed',
  sent_coin_total: 'Leaves your wallet',
  sent_coin_hash: 'Transaction',

  // Saved addresses
  manage_saved_addresses: 'Manage saved addresses',
  create_saved_address: 'Save address',
  create_saved_address_successfully: 'The address has been saved.',
  // Shown after the deletion, with the saved address's name under address_name. The question text
  // asked beforehand calls the same thing name, so the two argument objects can't be swapped.
  delete_saved_address_successfully: ({ address_name }: Values<'address_name'>) => `${address_name} has been deleted.`,
  saved_addresses_none: "You haven't saved an address for this coin yet.",
  saved_address_code: 'To save the address, enter the code from your authenticator app',
  saved_address_wrong_code: "That code wasn't right, so the address isn't saved.",
  saved_address_failed:
    "We couldn't save the address. This doesn't affect the coins you're sending. Go to Settings > Saved addresses to check.",
  saved_address_coin: 'Coin',
  saved_address_choose_coin: 'Choose a coin',
  saved_address_name: 'Name',
  saved_address_name_example: 'For example, My other wallet',
  saved_address_tag_info: 'Did you get a tag or memo with the address? Enter it here, or your coins may be lost.',
  saved_address_delete: 'Delete this address?',
  // Goes with the deletion question and limits what the reader may fear: the entry leaves the
  // list, but transfers already under way are not affected.
  saved_address_delete_text: ({ name }: Values<'name'>) =>
    `${name} won't be in your list any more. Coins already on their way still arrive.`,
  saved_address_every_coin: 'Every coin',
  universal_address_title: 'One address for every coin on its network',
  universal_address_content:
    "You'll find this address for every coin on its network. Before you send a coin, make sure that it can be received there.",
  withdrawal_whitelist: 'Withdraw to saved addresses only',
  withdrawal_whitelist_on:
    "Once this is on, you can only withdraw coins to your saved addresses, and you can't send gifts.",
  withdrawal_whitelist_off: 'Once this is off, your coins can go to any address.',
  withdrawal_whitelist_reason:
    "When this is on, even someone who gets into your account can't send your coins to an address of their own.",
  withdrawal_whitelist_more: 'What changes?',
  withdrawal_whitelist_setting_notice_title: 'When this is on:',
  withdrawal_whitelist_setting_notice_message_1: 'You can only withdraw coins to your saved addresses.',
  withdrawal_whitelist_setting_notice_message_2:
    "For 24 hours after you save a new address, you can't withdraw or send money or coins.",

  // History
  coin_wallet_deposit: 'Deposits',
  coin_wallet_withdrawal: 'Withdrawals',
  coin_withdrawal: 'Withdrawals',
  coin_gift: 'Gifts',
  changes: 'Activity',
  latest_deposits_and_withdrawals: 'In and out',
  no_changes: 'No activity yet',
  // Takes a node because the file type may be an element and not just a word. In a template string
  // an element would come out as "[object Object]", which is why this short phrase is built with
  // VText.
  download_all_withdrawals: ({ downloadType }: Nodes<'downloadType'>) => (
    <VText>All withdrawals as {downloadType}</VText>
  ),
  // Has the same shape as the entry above and accepts the same downloadType node; the wording
  // narrows the file to completed withdrawals.
  download_completed_withdrawals: ({ downloadType }: Nodes<'downloadType'>) => (
    <VText>Completed withdrawals as {downloadType}</VText>
  ),
  withdrawal_completion_time: 'Time taken:',
  withdrawal_processing_time: 'Time so far:',
  no_coin_withdrawals: 'No withdrawals yet',
  no_coin_gifts: 'No gifts yet',
  // The receiver is inserted untouched, so any shortening of a long address has to happen before
  // the call.
  history_sent_to: ({ receiver }: Values<'receiver'>) => `To ${receiver}`,
  history_file_requested: "We're sending the file to your email.",
  history_change_account: 'Change account',
  fiat_deposit_ownership_proof_dialog_title: 'Prove this account is yours',
  fiat_deposit_ownership_proof_instruction:
    'Record a short video of your banking app that shows your name and this payment.',
  add_ownership_proof_success_notice:
    "We've got your video and we're checking it. Your deposit's page shows how it goes on.",
  transaction_trade_operation: 'P2P trade',
  transaction_fiat_withdrawal_operation: 'Withdrawal',
  transaction_deposit_fiat_operation: 'Deposit',
  transaction_coin_withdrawal_operation: 'Coin withdrawal',
  transaction_coin_deposit_operation: 'Coin deposit',
  transaction_coin_gift_operation: 'Coin gift',
  transaction_amm_order_operation: 'Swap',
  transaction_instant_order_operation: 'Swap',
  transaction_limit_order_operation: 'Swap at your price',
  transaction_add_liquidity_operation: 'Added to a pool',
  transaction_remove_liquidity_operation: 'Withdrawn from a pool',
  transaction_lending_supply_operation: 'Lent to the pool',
  transaction_lending_borrow_operation: 'Borrowed from the pool',
  transaction_lending_withdraw_operation: 'Withdrawn from the lending pool',
  transaction_lending_repay_operation: 'Loan repaid',
  transaction_open_investment_operation: 'Investment opened',
  transaction_close_investment_operation: 'Investment closed',
  transaction_earn_deposit_operation: 'Into a fund',
  transaction_earn_withdrawal_operation: 'Out of a fund',
  transaction_fixed_loan_operation: 'Loan',
  transaction_fixed_loan_collateral_operation: 'Collateral for a loan',
  transaction_fixed_loan_repayment_operation: 'Loan paid back',
  transaction_fixed_loan_liquidation_operation: 'Collateral sold',
  transaction_agency_bonus_operation: 'Agent bonus',
  transaction_cashback_operation: 'Cashback',
  transaction_nft_purchase_operation: 'NFTs bought',
  transaction_mining_operation: 'KOVRA mined',
  transaction_mission_operation: 'Mission',
  transaction_referral_reward_operation: 'Reward for an invitation',
  transaction_lae_course_operation: 'Course reward',
  transaction_lae_credit_operation: 'Points swapped',
  received_charge: 'Payment received',
  paid_charge: 'Payment sent',

  // Fees
  fees_of_trade: 'Fee of a trade',
  fees_in_price: 'The prices that you see already include it.',
  fees_swap_at_market_price: 'Swap at market price',
  fees_swap_at_own_price: 'Swap at your price',
  fees_swap_note: 'You see the fee before you confirm a swap.',
  fees_minimum: 'Minimum',
  fees_none: 'Free',
  deposit_or_withdraw_coin: 'Deposit or withdraw coins',
  deposit_or_withdraw_fiat: 'Deposit or withdraw –',
  deposit_fee_each_coin: 'Deposit fees',
  withdrawal_fee_each_coin: 'Withdrawal fees',
  withdraw_fee: 'Withdrawal fee',
  withdrawal_fee_varies_by_blockchain_networks_status: 'Fees depend on how busy each network is.',
  // The placeholder is called fiat, while the wallet entries below use currency for the same kind
  // of value. Here it ends the sentence, as in "for sending KES."
  deposit_fee_note: ({ fiat }: Values<'fiat'>) => `Your bank may charge its own fee for sending ${fiat}.`,

  // The wallet for a country's money
  deposit_fiat_title: ({ currency }: Values<'currency'>) => `Deposit ${currency}`,
  withdraw_fiat_title: ({ currency }: Values<'currency'>) => `Withdraw ${currency}`,
  // Values are matched by name, so it doesn't matter that the sentence uses currency before
  // country. With country "Kenya" and currency "KES" it reads "The KES wallet isn't available in
  // Kenya yet."
  fiat_account_unsupported: ({ country, currency }: Values<'country' | 'currency'>) =>
    `The ${currency} wallet isn't available in ${country} yet.`,
  // Unlike the country message above, this one presents the problem as passing and suggests
  // another try, so it suits a temporary failure and not an unsupported country.
  fiat_account_cant_open: ({ currency }: Values<'currency'>) =>
    `You can't deposit ${currency} right now. Try again later.`,
  link_account_unsuccessfully: "We couldn't link your bank account. Please try again.",
  link_account_declined: "This bank account hasn't been linked. You can do it whenever you like.",
  // Paired with the selling message below. They are separate so that permission to buy and to sell
  // can be announced independently.
  you_can_buy_currency_now: ({ currency }: Values<'currency'>) => `You can now buy ${currency}.`,
  you_can_sell_currency_now: ({ currency }: Values<'currency'>) => `You can now sell ${currency}.`,
  go_to_buy_and_sell: 'Go to the market',
  express_continue: 'Continue your purchase',
  // What a form with an amount says
  amount_exceeds_balance: ({ balance, currency }: Values<'balance' | 'currency'>) =>
    `You have ${balance} ${currency} available. Enter that amount or less.`,
  // Avoids the odd result that the previous entry would give for an empty balance: "You have 0 ETH
  // available. Enter that amount or less." The form has to choose between the two, as neither
  // checks the balance.
  amount_none_in_wallet: ({ currency }: Values<'currency'>) => `You have no ${currency} available.`,
  // Used when even the whole balance is too small, so asking for a different amount would not
  // help. Both figures carry their units: "3 USDT" and "10 USDT". The entry for exceeding the
  // balance instead takes number and currency apart.
  amount_balance_below_minimum: ({ balance, minimum }: Values<'balance' | 'minimum'>) =>
    `You have ${balance} available. The least you can withdraw is ${minimum}.`,
  // The limit itself is allowed: with a minimum of "10 USDT", exactly 10 passes. Choose this
  // wording for a check that accepts equality.
  amount_greater_equal_minimum_amount: ({ minimum }: Values<'minimum'>) => `Enter ${minimum} or more.`,
  // The limit itself is refused: with "10 USDT", exactly 10 is too little. Mixing this up with the
  // entry above would give wrong advice at the boundary.
  amount_greater_than_minimum_amount: ({ minimum }: Values<'minimum'>) => `Enter more than ${minimum}.`,
  // The upper bound includes its limit, so a maximum of "500 USDT" lets the reader enter exactly
  // 500.
  amount_lower_equal_maximum_amount: ({ maximum }: Values<'maximum'>) => `Enter ${maximum} or less.`,
  // For a limit set on what the amount is worth, possibly in a currency other than the one
  // entered. Minimum "10", currentValue "8" and currency "USD" give "Enter an amount worth 10 USD
  // or more. Yours is worth 8 USD." Both figures share one currency and must come without it.
  // Rounding matters: 9.996 shown as "10.00" would seem to meet the limit.
  amount_value_greater_equal_min_currency_amount: ({
    currency,
    currentValue,
    minimum,
  }: Values<'currency' | 'currentValue' | 'minimum'>) =>
    `Enter an amount worth ${minimum} ${currency} or more. Yours is worth ${currentValue} ${currency}.`,
  amount_value_greater_than_min_currency_amount: ({
    currency,
    currentValue,
    minimum,
  }: Values<'currency' | 'currentValue' | 'minimum'>) =>
    `Enter an amount worth at least ${minimum} ${currency} to swap. Yours is worth ${currentValue} ${currency}.`,
  // Mirrors the minimum by worth and includes its limit. With maximum "5000" and currentValue
  // "5200" in USD, the reader sees both numbers and can tell how far to go down. A value rounded
  // to the limit would make the message contradict itself.
  amount_value_less_equal_max_currency_amount: ({
    currency,
    currentValue,
    maximum,
  }: Values<'currency' | 'currentValue' | 'maximum'>) =>
    `Enter an amount worth ${maximum} ${currency} or less. Yours is worth ${currentValue} ${currency}.`,
  // Concerns the total and not a single amount. No currency is passed, so both values need their
  // unit already in the text: "$10" and "$8" give "The total must be more than $10. Right now it's
  // $8." Equality is refused by this wording.
  total_amount_value_greater_than_min_currency_amount: ({
    formatted_current_value,
    formatted_minimum_value,
  }: Values<'formatted_current_value' | 'formatted_minimum_value'>) =>
    `The total must be more than ${formatted_minimum_value}. Right now it's ${formatted_current_value}.`,
  // The currency appears twice: first as what is lacking, then as what to obtain by swapping. Use
  // it where a swap is a way forward.
  insufficient_balance_to_perform_action: ({ currency }: Values<'currency'>) =>
    `You don't have enough ${currency} available. Swap another coin for ${currency} first.`,
  // States the same shortage without suggesting a swap, for places where that advice would not
  // fit.
  insufficient_coin_balance: ({ currency }: Values<'currency'>) => `You don't have enough ${currency} available.`,
  // The key is coinName here, not coin as in the deposit and withdrawal texts, so an argument
  // object made for those does not match.
  amount_of_coin: ({ coinName }: Values<'coinName'>) => `Amount of ${coinName}`,

  input_invalid_format: "This doesn't look right. Check it and try again.",
};
