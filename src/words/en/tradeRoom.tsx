/*
 * Gathers the English texts of a trade from start to finish: status names, deadlines, warnings,
 * buttons, disputes, withdrawals, payment instructions and ratings. It takes in the whole table of
 * buyer and seller sentences first and adds its own entries after them. Fixed texts are strings,
 * and texts with values are functions that the caller fills in. Functions that return a string
 * take Values, while those that return markup and have placeholders take Nodes, so that a value
 * can be placed between elements. Several sentences quote a button label that is defined elsewhere
 * in the table, and nothing but matching wording ties the two together.
 */
import type { Nodes, Values } from '@/i18n/table';
import { ExternalLink, Li, Ol, Ul, VText } from '@/ui/markup';
import { helpArticle, siteName } from '@/ui/markup/addresses';
import { tradeNow } from './tradeNow';

/**
 * The spread comes first, so an entry added below under a key that tradeNow already has would
 * silently replace the one from there. Check both tables before adding a key.
 */
export const tradeRoom = {
  ...tradeNow,

  // Where a trade stands
  trade_initialize: 'Start',
  trade_seller_deposit: 'Coin locked',
  trade_wait_for_buyer: 'Buyer accepts',
  trade_seller_wait_for_payment: 'Buyer pays',
  trade_seller_fiat_token_wait_for_payment: 'You are paid',
  // The placeholder is written COIN here and coin in most other entries. The spelling is part of
  // what the caller has to pass, so renaming it means changing the callers too.
  trade_seller_release: ({ COIN }: Values<'COIN'>) => `Release ${COIN}`,
  status: 'Status',
  status_aborted: 'Not started',
  status_processing: 'In progress',
  status_delivered: 'Delivered',
  status_cancelled: 'Cancelled',
  statusReleased: 'Done',
  processing: 'Checking the payment',
  money_transfer: 'Send the money',
  waiting_for_the_seller: 'Trading with the seller',
  waiting_for_the_buyer_to_pay: 'Waiting for the buyer to pay',
  buyer_notices_payment: 'The buyer says the money is sent',
  the_buyer_canceled: 'The buyer cancelled',
  trade_canceled_automatically: 'Cancelled by the system',
  trade_cancelled_title: 'This trade is over',
  trade_cancelled_automatically_title: 'The time ran out and the trade was cancelled',
  invalid_recipient: 'the receiving account does not exist',
  trade_disputed_title: 'In dispute',
  trade_seller_unpaid: 'Waiting for payment',
  trade_seller_unpaid_fiat_token: 'Your money is on its way',
  fiat_deposit_step_complete_title: 'Done',
  // This title and the next three tell the same ending from four angles: deposited and withdrawn
  // for the fiat token, bought and sold for a coin. Swapping two of them would tell a user the
  // opposite of what happened.
  trade_deposit_fiat_token_released_title: ({ coin }: Values<'coin'>) => `You have deposited ${coin}`,
  trade_buy_coin_released_title: ({ coin }: Values<'coin'>) => `You have bought ${coin}`,
  trade_sell_fiat_token_released_title: ({ coin }: Values<'coin'>) => `You have withdrawn ${coin}`,
  trade_sell_coin_released_title: ({ coin }: Values<'coin'>) => `You have sold ${coin}`,
  // These four carry the amount and speak in the present tense, unlike the four above. With amount
  // "0.5" and coin "BTC" this one reads "You deposit 0.5 BTC".
  trade_deposited_released_title: ({ amount, coin }: Values<'amount' | 'coin'>) => `You deposit ${amount} ${coin}`,
  trade_bought_released_title: ({ amount, coin }: Values<'amount' | 'coin'>) => `You buy ${amount} ${coin}`,
  trade_withdrawn_released_title: ({ amount, coin }: Values<'amount' | 'coin'>) => `You withdraw ${amount} ${coin}`,
  trade_sold_released_title: ({ amount, coin }: Values<'amount' | 'coin'>) => `You sell ${amount} ${coin}`,
  transaction_successful: 'Done',
  transaction_failed: 'Cancelled',
  transaction_processing: 'In progress',
  pickingBuyerStatusUnpaid: 'Accept the trade',
  pickingBuyerStatusUnpaid_for_semi_auto_banker: 'Ready to approve the payment',
  pickingBuyerStatusPicked: 'Send the money',
  pickingBuyerStatusUnpicked: 'You did not accept the trade',
  pickingSellerStatusUnpaid: 'Waiting for the buyer to accept',
  pickingSellerStatusPicked: 'The buyer is paying',
  pickingSellerStatusUnpicked: 'The buyer did not accept the trade',

  // What has to happen now, and how long there is
  trade_time_left: 'Time left to pay',
  time_left_to_transfer: 'Time left to send the money',
  time_left_to_pick: 'Time left to accept',
  time_left_to_pick_for_semi_auto_banker: 'Time left to get ready',
  trade_receiving_time_left: 'The buyer has this long to pay',
  trade_receiving_time_left_fiat_token: 'You get your money within',
  trade_confirm_in_time: 'Check your account and confirm the payment within',
  trade_deposit_seller_message: 'Deposit the coin within',
  // Returns markup although nothing in it is bold and it takes no values, so callers have to call
  // it and cannot treat it as a string.
  trade_waiting_seller_confirmation_payment: () => <VText>Time left for the seller to confirm</VText>,
  trade_disputed_buyer_title_message: 'Our support team is looking at this trade.',
  trade_disputed_seller_title_message: 'Our support team is looking at this trade.',
  trade_disputed_buyer_warning: 'Keep your payment receipt. Do not agree to anything outside this chat.',
  trade_seller_banned: ({ seller }: Values<'seller'>) =>
    `We have suspended ${seller} and are checking this trade. Your coin stays locked.`,
  trade_seller_wait_for_buyer_to_deposit_fiat: ({ CURRENCY, coin }: Nodes<'CURRENCY' | 'coin'>) => (
    <VText>
      The buyer is depositing <VText bold>{CURRENCY}</VText>. Your {coin} stays locked until you are paid.
    </VText>
  ),
  // The sentence runs over a line break inside the markup. JSX joins two lines of text with one
  // space, so "lock it" and "until" stay separate words.
  trade_deposit: ({ buyer_username, coin, coin_amount }: Nodes<'buyer_username' | 'coin' | 'coin_amount'>) => (
    <VText>
      Deposit <VText bold>{coin_amount}</VText> {coin} to sell it to <VText bold>{buyer_username}</VText>. We lock it
      until you are paid.
    </VText>
  ),
  // Takes the same three values as the deposit request above. The remaining time is not among
  // them, so it has to be shown beside this label.
  trade_deposit_time_left: ({
    buyer_username,
    coin,
    coin_amount,
  }: Nodes<'buyer_username' | 'coin' | 'coin_amount'>) => (
    <VText>
      Time left to deposit <VText bold>{coin_amount}</VText> {coin} for <VText bold>{buyer_username}</VText>
    </VText>
  ),
  // The currency appears twice, as the money to send and as the name of the wallet that receives a
  // late payment.
  trade_please_deposit: ({ CURRENCY }: Values<'CURRENCY'>) =>
    `Please send the ${CURRENCY} as described below. If the money arrives late, the trade is cancelled and the amount goes to your ${CURRENCY} wallet.`,
  // The word "minutes" is in the sentence, so payment_window must be a bare number: 15 gives
  // "within 15 minutes". The full stop on its own line still ends up directly behind the coin,
  // because JSX drops whitespace that contains a line break.
  mark_as_paid_on_time: ({ coin, payment_window }: Nodes<'coin' | 'payment_window'>) => (
    <VText>
      When you have sent the money, press <VText bold>I have paid the seller</VText> within {payment_window} minutes. If
      you do not press <VText bold>I have paid the seller</VText>, the trade is cancelled and you do not get your {coin}
      .
    </VText>
  ),
  // The explicit space after "your" is needed, since JSX removes the line break before the coin
  // and the two words would otherwise run together. The bold label has to match trade_release.
  release_when_get_paid: ({ coin }: Nodes<'coin'>) => (
    <VText>
      Press <VText bold>I have received the payment</VText> only when the money is in your account. It releases your{' '}
      {coin}, and nobody can bring it back.
    </VText>
  ),
  // Gives the whole order in one text: pay, upload, press. The next two entries give the upload
  // and the press as separate steps, so a change of the procedure touches all three.
  trade_unpaid_buyer_warning: () => (
    <VText>
      Send the full amount first. Then upload your <VText bold>Payment proof</VText> and press{' '}
      <VText bold>I have paid the seller</VText>.
    </VText>
  ),
  trade_unpaid_buyer_warning_proof: () => (
    <VText>
      Upload your <VText bold>Payment proof</VText> after you have paid.
    </VText>
  ),
  trade_unpaid_buyer_warning_submit: () => (
    <VText>
      Then press <VText bold>I have paid the seller</VText>.
    </VText>
  ),
  // For a transfer that has already been entered at the bank, so the buyer approves it and sends
  // nothing. The second list item exists to prevent a double payment. The amount and its currency
  // arrive as one value and are used twice, and the bold label must stay equal to
  // pickingBuyerStatusUnpaid_for_semi_auto_banker.
  trade_unpaid_buyer_warning_for_semi_auto_banker: ({ amount_currency }: Nodes<'amount_currency'>) => (
    <VText>
      <VText>
        Have your banking app open, then press <VText bold>Ready to approve the payment</VText>.
      </VText>
      <Ul>
        <Li>
          <VText bold>Approve the transfer</VText> of {amount_currency} that your bank shows you.
        </Li>
        <Li>
          We have already entered the {amount_currency}: <VText bold>do not send it a second time.</VText>
        </Li>
      </Ul>
    </VText>
  ),
  // The button's label is passed in here, so this warning follows whatever button it stands next
  // to. The 15 minutes, however, are part of the sentence and do not follow the payment_window of
  // another text.
  trade_warning_confirm_payment: ({ button_text }: Nodes<'button_text'>) => (
    <VText>
      Press <VText bold>{button_text}</VText> when you have paid. Otherwise the trade is cancelled after 15 minutes.
    </VText>
  ),
  // Quotes the label of trade_reopen, which has to be changed along with it.
  trade_reopen_alert: () => (
    <VText>
      Did you send the money? Press <VText bold>Reopen the trade</VText>, and the coin is locked for you again.
    </VText>
  ),
  trade_content_transfer_exactly: () => (
    <VText>
      Copy the transfer message <VText bold>exactly as it is</VText>, so that your payment is found.
    </VText>
  ),
  processing_trade_via_auto_bank_payment: () => (
    <VText>
      We are paying from your linked bank account. <VText bold>You do not need to do anything.</VText>
    </VText>
  ),
  // The non-breaking space separates "Warning:" from the sentence. An ordinary space at the start
  // of that line would be trimmed by JSX, and the two would touch.
  phone_number_warning: ({ phone_number }: Nodes<'phone_number'>) => (
    <VText>
      <VText bold color="danger">
        Warning:
      </VText>
      &nbsp;we only ever call from {phone_number}. Never share a code with a caller.
    </VText>
  ),
  // Meant to be read before the release, as that step cannot be undone. It tells the seller to
  // look at the account itself, because a picture from the buyer does not show that money came in.
  warning_before_release_trade: () => (
    <VText>
      <VText bold>Beware of fraud.</VText> Check your bank account yourself. A picture or a message is no proof that the
      money has arrived.
    </VText>
  ),
  go_to_merchant_charge: "Back to the shop's payment",

  // Buttons and their questions
  trade_mark_as_paid: 'I have paid the seller',
  trade_release: 'I have received the payment',
  trade_cancel: 'Cancel the trade',
  remittance_trade_cancel: 'Cancel the transfer',
  trade_reopen: 'Reopen the trade',
  contact_support: 'Contact support',
  boolean_yes: 'Yes',
  boolean_no: 'No',
  other_confirmation: 'Please confirm',
  trade_confirm_fully_paid: 'Have you sent the full amount?',
  trade_not_yet_received_payment: 'I have not received the payment',
  view_your_balance: 'See your balance',
  back_to_page: ({ page }: Values<'page'>) => `Back to ${page}`,
  complete_your_order: 'Finish your order',
  quick_buy_sell: 'quick buy and sell',
  trade_remind: 'Remind',
  // A question whose possible answers are the two remind_via entries at the end of this table, so
  // the wording of all three has to fit together.
  trade_remind_username_via: ({ username }: Values<'username'>) => `How should we remind ${username}?`,
  report_a_user: ({ username }: Values<'username'>) => `Report ${username}`,
  reported: 'Reported',
  // Promises that the report is read by the support team alone. Showing it to anyone else would
  // make this text untrue.
  report_dialog_desc: ({ username }: Values<'username'>) =>
    `Tell us what ${username} did. Only our support team will read it.`,
  DIALOGS_CLOSE: 'Close',
  DIALOGS_NOTIFICATION: 'Notice',
  fiat_agency_registration: 'Become an agent',

  // Disputes
  dispute_trade_dispute: 'Open a dispute',
  dispute_trade_confirm_have_problem: 'What is wrong?',
  dispute_trade_confirm_dont_see_deposit: 'I have not received the money',
  dispute_trade_confirm_dont_see_depositor_name: "The sender's name is missing or different",
  dispute_trade_buyer_sent_incorrect_amount: 'The buyer sent the wrong amount',
  dispute_trade_send_money_from_suspicious_account: 'The money comes from a suspicious account',
  dispute_trade_already_paid: 'I have paid, but the seller does not release the coin',
  dispute_have_successful_remittance_receipt: 'I have a receipt that shows the payment went through',
  dispute_trade_already_paid_with_successful_remittance_receipt:
    'I have paid and have the receipt, but the seller does not release the coin',
  dispute_trade_information_payment_is_incorrect: "The seller's payment details are wrong",
  dispute_trade_dispute_not_to_negotiate: 'I open this dispute because of a real problem, not to change the price',

  // The coin on its way
  btc_sent_internally: ({ coin }: Values<'coin'>) => `Your ${coin} is in your Vantorix wallet.`,
  btc_credited: ({ coin }: Values<'coin'>) => `Your ${coin} is in your wallet.`,
  // This label and the next two stop before their last part: the address or the time follows
  // outside the text. That is why they have no full stop, unlike the complete sentence in
  // trade_btc_will_be_withdrawn_to.
  coin_withdrawal_will_be_sent_to: ({ coin }: Values<'coin'>) => `Your ${coin} will be sent to`,
  btc_will_be_sent_in: ({ coin }: Values<'coin'>) => `Your ${coin} will be sent in`,
  trade_btc_withdrew_to: ({ coin }: Values<'coin'>) => `Your ${coin} was sent to`,
  trade_btc_will_be_withdrawn_to: ({ address, coin }: Nodes<'address' | 'coin'>) => (
    <VText>
      Your {coin} will be sent to <VText bold>{address}</VText>.
    </VText>
  ),
  // The variant for a coin that needs a tag besides the address. Both are bold because the user
  // has to compare them, and the explicit space keeps "tag" apart from the value on the next line.
  trade_btc_will_be_withdrawn_to_with_destination_tag: ({
    address,
    coin,
    destination_tag,
  }: Nodes<'address' | 'coin' | 'destination_tag'>) => (
    <VText>
      Your {coin} will be sent to <VText bold>{address}</VText> with the destination tag{' '}
      <VText bold>{destination_tag}</VText>.
    </VText>
  ),
  // The two labels sit in their own elements, while the price stands between them as it is passed
  // in. Number and currency formatting is therefore up to the caller.
  trade_completed_price_receive_confirm: ({ currentPrice, receiveCoin }: Nodes<'currentPrice' | 'receiveCoin'>) => (
    <VText>
      <VText>Price now:</VText> {currentPrice}. <VText>You get {receiveCoin}.</VText>
    </VText>
  ),
  your_coin_withdrawal_address: 'Your receiving address',
  coin_address_virus_warning: ({ COIN }: Values<'COIN'>) =>
    `Check the first and last characters of your ${COIN} address. Some viruses replace a copied address.`,
  deposit_address: 'Deposit address',
  network: 'Network',
  choose_network: 'Choose the network',
  trade_deposit_network_warning: 'Send the coin on this network only. Coins sent on another network are lost.',

  // Facts of a trade
  trade_ref: ({ ref }: Values<'ref'>) => `Trade ${ref}`,
  trade_ref_title: 'Trade number',
  trade_trade_with: 'Trade with',
  trade_deposit_code: 'Deposit number',
  withdrawal_code: ({ ref }: Values<'ref'>) => `Withdrawal ${ref}`,
  quantity_sent: 'You send',
  quantity_received: 'You receive',
  deposit_fee: 'Deposit fee',
  estimated_transfer_fee: 'Transfer fee (estimate)',
  transaction_tds_deduction_operation: 'Tax (TDS)',
  p2p_trade_amount_before_tds_deduction: 'Before tax',
  supported_fiat_point: 'Bonus points',
  copied_to_clipboard: 'Copied',
  '[copy]': '[copy]',
  live_chat: 'Chat',
  trade_to: 'to',
  trade_to_fiat_token: 'into your wallet',
  trade_fiat_amount_as_buyer: 'You pay',
  trade_fiat_amount_as_seller: 'You receive',
  trade_fiat_amount_as_maker_buyer: 'You send',
  trade_fiat_amount_as_taker_buyer: 'You deposit',
  trade_fiat_amount_as_taker_seller: 'You withdraw',
  similar_vtxes: 'Similar payments',
  transaction_amount: 'Amount',
  transaction_description: 'Message',

  // Paying
  bank_payment_ref: 'Transfer message',
  // The bank's name is used twice, once for the seller's account and once for the account to pay
  // from. The advice rests on both being at the same bank.
  notice_buyer_same_bank_required: ({ bank_name }: Values<'bank_name'>) =>
    `The seller's account is at ${bank_name}. Pay from a ${bank_name} account, so that the money arrives at once.`,
  // The order of the two names matters: bank_name is where the seller has no account,
  // suggested_bank_name is where the money should go. With "Bank A" and "Bank B" the buyer is told
  // to send to the Bank B account; swapped, the money would be sent to the wrong one.
  mesh_bank_name_failed_auto_suggestion: ({
    bank_name,
    suggested_bank_name,
  }: Values<'bank_name' | 'suggested_bank_name'>) =>
    `The seller has no account at ${bank_name}. Send the money to the ${suggested_bank_name} account that you see here.`,
  // The link's address is worked out on each call, with the language fixed to English to suit this
  // table. The colon on the next line attaches to the link without a gap, because JSX drops the
  // line break before it.
  suggest_seller_use_fiat_wallet: ({ currency }: Nodes<'currency'>) => (
    <VText>
      Next time, sell for your <ExternalLink href={helpArticle(4057206, 'en')}>Vantorix {currency} Wallet</ExternalLink>
      : you are paid at once.
    </VText>
  ),
  // The buyer's side of the advice above. It uses the same article number, so if that article is
  // replaced, both entries need the new one.
  suggest_buyer_use_fiat_wallet: ({ currency }: Nodes<'currency'>) => (
    <VText>
      Next time, deposit {currency} first and pay from your{' '}
      <ExternalLink href={helpArticle(4057206, 'en')}>Vantorix {currency} Wallet</ExternalLink>: you get your coin at
      once.
    </VText>
  ),
  // Reassures a buyer whose deposit is still under way when the trade ends: the trade is lost, but
  // the money is credited on arrival.
  deposit_will_be_post_processed: ({ currency }: Values<'currency'>) =>
    `The trade is cancelled, but your ${currency} deposit is not lost. We will add it to your wallet when it arrives.`,
  ready_to_transfer: 'I am ready to pay',
  i_will_input_amount: 'I will send exactly',
  i_will_input_memo: 'I will write this message',
  // Asks the user to type a given text. The value has to be shown exactly as it will be compared,
  // since the user copies what they read.
  please_input: ({ value }: Values<'value'>) => `Please type ${value}`,
  // The memo has to stand alone in the transfer message, because the payment is matched by that
  // text.
  notice_dont_mention_crypto: ({ memo }: Nodes<'memo'>) => (
    <VText>
      Write <VText bold>{memo}</VText> as the transfer message and nothing else. Do not mention coins or crypto.
    </VText>
  ),
  bank_transfer_submission_instruction: () => (
    <VText>
      Upload a picture of the <VText bold>bank's confirmation</VText>. It has to show the amount, the date and both
      names.
    </VText>
  ),
  // The seller's check in the next entry looks for the same words, so the quoted line must stay
  // identical in both. With COIN "BTC", seller "anna" and ref "T12" it begins "BTC from anna,
  // T12," and then names the site. That name is read at the time of the call and not stored in
  // this table.
  cash_deposit_submission_instruction: ({ COIN, ref, seller }: Nodes<'COIN' | 'ref' | 'seller'>) => (
    <VText>
      <Ol>
        <Li>
          Write on the receipt: "{COIN} from {seller}, {ref}, {siteName()} (IRREVERSIBLE)"
        </Li>
        <Li>Tear the receipt in half.</Li>
        <Li>Take a photo of both halves.</Li>
      </Ol>
    </VText>
  ),
  // The seller's half of the cash procedure: each item corresponds to something the buyer was told
  // to do above. Here the list stands beside the introductory text in a fragment, not inside it as
  // in the buyer's version, so the two lay out differently if the text element gets a style.
  cash_deposit_verification_instruction: ({ COIN, ref, seller }: Nodes<'COIN' | 'ref' | 'seller'>) => (
    <>
      <VText>Confirm the payment only when the photo of the receipt shows:</VText>
      <Ol>
        <Li>
          the words "{COIN} from {seller}, {ref}, {siteName()} (IRREVERSIBLE)"
        </Li>
        <Li>both halves of the torn receipt</Li>
      </Ol>
    </>
  ),
  payment_receipt: 'Payment receipt',

  // Messages and proofs
  message_send_message_to_s: ({ user }: Values<'user'>) => `Write to ${user}`,
  send: 'Send',
  upload_proof: 'Payment proof',
  upload_proof_desc: 'Add a picture of the receipt, so that the seller finds your payment faster.',
  check_receipt_proof: 'This is the receipt of my payment',
  other_proof: 'This is something else',
  images_only: 'Pictures only',
  card_code: 'Code of the card',

  // What the two think of each other
  trade_feedback_from: ({ user }: Values<'user'>) => `${user} says`,
  // Stands in for a rating that has not been given, so the user is the one who still has to rate,
  // not the one being rated.
  trade_feedback_not_yet_rated: ({ user }: Values<'user'>) => `${user} has not rated this trade yet.`,
  trade_feedback_positive: 'Good',
  trade_feedback_neutral: 'So-so',
  trade_feedback_negative: 'Bad',
  trade_feedback_unrated: 'Not rated',
  trade_feedback_approved: 'Published',
  trade_feedback_rejected: 'Not accepted',
  trade_feedback_pending: 'Being checked',
  review_invitation_mobile_app: 'Do you like Vantorix? Please rate the app in the store.',

  // Ways to remind
  remind_via_app: 'In the app',
  remind_via_phone: 'By phone call',
};
