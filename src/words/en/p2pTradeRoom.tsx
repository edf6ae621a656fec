/*
 * Holds the English wording of a peer-to-peer trade's screen, from the first status through
 * payment, disputes and delivery to the final rating. Fixed sentences are plain strings, sentences
 * with simple gaps are functions returning a template string, and those needing bold, button
 * names, links or lists are functions returning JSX. No state is kept and nothing is decided here:
 * buyer and seller wordings sit under separate keys, so the caller picks the entry and passes
 * values ready to show. Some JSX sentences refer to buttons by key through ButtonName, which ties
 * them to other entries of the same table.
 */
import type { Nodes, Values } from '@/i18n/table';
import { ButtonName, ExternalLink, Li, Ol, Ul, VText } from '@/ui/markup';
import { helpArticle, siteName } from '@/ui/markup/addresses';
import { p2pTradeNow } from './p2pTradeNow';

/**
 * Because p2pTradeNow is spread first, an entry below wins whenever both define the same key; keys
 * found only there pass through unchanged. Adding a key here can therefore replace a text from
 * there without an error. The object has no annotation, so its keys and the inputs of its
 * functions are inferred, and renaming one changes the exported type.
 */
export const p2pTradeRoom = {
  ...p2pTradeNow,

  // Where a trade stands
  trade_initialize: 'Start',
  trade_seller_deposit: 'Coins locked',
  trade_wait_for_buyer: 'Buyer accepts',
  trade_seller_wait_for_payment: 'Buyer pays',
  trade_seller_fiat_token_wait_for_payment: 'You get paid',
  // Entries that build a string take Values, those that return JSX take Nodes. Keep them apart: a
  // React element placed in a template literal would come out as "[object Object]". COIN and coin
  // are different input names, and neither is re-cased here, so "BTC" gives "Release BTC".
  trade_seller_release: ({ COIN }: Values<'COIN'>) => `Release ${COIN}`,
  status_aborted: "Didn't start",
  status_processing: 'In progress',
  trade_status_stopped: 'Stopped',
  status_delivered: 'Delivered',
  statusAwaiting: 'Waiting for the coins',
  statusAwaitingFiat: 'Waiting for the deposit',
  statusUnpaid: 'Waiting for payment',
  statusPaid: 'Marked as paid',
  statusReleased: 'Done',
  processing: 'Checking the payment',
  money_transfer: 'Send the money',
  buyer_notices_payment: "The buyer says they've paid",
  trade_decided_by_support: 'Decided by our support team',
  the_buyer_canceled: 'The buyer cancelled',
  trade_canceled_automatically: 'Cancelled automatically',
  trade_cancelled_title: 'This trade is over',
  trade_cancelled_automatically_title: 'Time ran out, so this trade was cancelled',
  invalid_recipient: "the recipient's account doesn't exist",
  trade_disputed_title: 'In dispute',
  trade_seller_unpaid: 'Waiting for payment',
  trade_seller_unpaid_fiat_token: 'Waiting for the buyer to pay you',
  fiat_deposit_step_complete_title: 'Done',
  trade_deposit_fiat_token_released_title: ({ coin }: Values<'coin'>) => `You deposited ${coin}`,
  trade_buy_coin_released_title: ({ coin }: Values<'coin'>) => `You bought ${coin}`,
  // Selling a fiat token is worded as a withdrawal, while selling a coin stays a sale. The entry
  // with an amount, trade_withdrawn_released_title, keeps the same distinction.
  trade_sell_fiat_token_released_title: ({ coin }: Values<'coin'>) => `You withdrew ${coin}`,
  trade_sell_coin_released_title: ({ coin }: Values<'coin'>) => `You sold ${coin}`,
  // These four repeat the outcomes above with an amount. It is inserted as it arrives, so rounding
  // and separators must be settled before the call: "0.5" and "BTC" give "You deposited 0.5 BTC".
  trade_deposited_released_title: ({ amount, coin }: Values<'amount' | 'coin'>) => `You deposited ${amount} ${coin}`,
  trade_bought_released_title: ({ amount, coin }: Values<'amount' | 'coin'>) => `You bought ${amount} ${coin}`,
  trade_withdrawn_released_title: ({ amount, coin }: Values<'amount' | 'coin'>) => `You withdrew ${amount} ${coin}`,
  trade_sold_released_title: ({ amount, coin }: Values<'amount' | 'coin'>) => `You sold ${amount} ${coin}`,
  transaction_successful: 'Done',
  transaction_failed: 'Cancelled',
  transaction_processing: 'In progress',
  pickingBuyerStatusUnpaid: 'Accept the trade',
  pickingBuyerStatusPicked: 'Send the money',
  pickingBuyerStatusUnpicked: "You didn't accept the trade",
  pickingSellerStatusUnpaid: 'Waiting for the buyer to accept',
  pickingSellerStatusPicked: 'The buyer is paying',
  pickingSellerStatusUnpicked: "The buyer didn't accept the trade",

  // What has to happen now, and how long there is
  trade_time_left: 'Time left to pay',
  time_left_to_transfer: 'Time left to send the money',
  time_left_to_pick: 'Time left to accept',
  trade_receiving_time_left: 'The buyer has this long to pay',
  trade_receiving_time_left_fiat_token: 'The buyer has this long to pay you',
  trade_confirm_in_time: 'Time left to check the payment',
  trade_deposit_seller_message: 'Time left to deposit your coins',
  // A function even without inputs, so the element is built on each call and not once when the
  // module loads. Callers have to call it, unlike the plain strings around it.
  trade_waiting_seller_confirmation_payment: () => (
    <VText>
      <VText bold>Time left</VText> for the seller to confirm your payment
    </VText>
  ),
  trade_disputed_buyer_title_message: 'Our support team is looking at this trade.',
  trade_disputed_seller_title_message: 'Our support team is looking at this trade.',
  trade_disputed_buyer_warning:
    "If you've paid, send a picture of your payment receipt in the chat now. Without it, the coins can go back to the seller. Don't agree to anything outside this chat.",
  trade_disputed_only_here: "Don't agree to anything outside this chat.",
  // Speaks of the seller in the third person, so it doesn't suit the seller's own screen.
  trade_seller_banned: ({ seller }: Values<'seller'>) =>
    `${seller} can't trade right now, so our support team is checking this trade. The coins stay locked.`,
  // The {' '} at the end of a line is needed: JSX drops white space that contains a line break,
  // and without it the text would read "arrives,you're paid automatically". The same holds for the
  // other {' '} below.
  trade_seller_wait_for_buyer_to_deposit_fiat: ({ CURRENCY, coin }: Nodes<'CURRENCY' | 'coin'>) => (
    <VText>
      The buyer is depositing the {CURRENCY} for your {coin}. As soon as it arrives,{' '}
      <VText bold>you're paid automatically</VText>. There's nothing you need to do.
    </VText>
  ),
  // The amount is bold and the coin follows outside the bold part, so coin_amount should be the
  // bare figure: "0.5" with "BTC" reads "Send 0.5 BTC". Including the unit would show it twice.
  trade_deposit: ({ buyer_username, coin, coin_amount }: Nodes<'buyer_username' | 'coin' | 'coin_amount'>) => (
    <VText>
      Send <VText bold>{coin_amount}</VText> {coin} to the address below, and we'll hold it for the trade. Your trade
      with <VText bold>{buyer_username}</VText> begins as soon as the network has confirmed the deposit.
    </VText>
  ),
  // Differs from trade_deposit in its first sentence only. The second, about the network
  // confirming the deposit, is the same in both, so a change to that rule has to be made twice.
  trade_deposit_time_left: ({
    buyer_username,
    coin,
    coin_amount,
  }: Nodes<'buyer_username' | 'coin' | 'coin_amount'>) => (
    <VText>
      Send <VText bold>{coin_amount}</VText> {coin} to the address below so we can start the trade. Your trade with{' '}
      <VText bold>{buyer_username}</VText> begins as soon as the network has confirmed the deposit.
    </VText>
  ),
  // Tells the payer what happens to late money. deposit_will_be_post_processed makes the same
  // promise once the trade is over, so the two must stay in agreement.
  trade_please_deposit: ({ CURRENCY }: Values<'CURRENCY'>) =>
    `Deposit your ${CURRENCY} as shown below. If it arrives late, the trade is cancelled and the money goes into your ${CURRENCY} wallet.`,
  // payment_window is a bare number of minutes, since the unit is in the sentence: 30 gives "You
  // have 30 minutes". Paying alone isn't enough; the button has to be pressed within the same
  // window, which is why the number and the button both appear twice.
  mark_as_paid_on_time: ({ coin, payment_window }: Nodes<'coin' | 'payment_window'>) => (
    <VText>
      You have {payment_window} minutes to pay the seller and press <ButtonName of="trade_mark_as_paid" />. If you pay
      but don't press <ButtonName of="trade_mark_as_paid" /> within {payment_window} minutes, the {coin} goes back to
      the seller and you could lose your money.
    </VText>
  ),
  release_when_get_paid: ({ coin }: Nodes<'coin'>) => (
    <VText>
      Only press <ButtonName of="trade_release" /> once the money is in your account. It releases your {coin} to the
      buyer, and this can't be undone.
    </VText>
  ),
  // Gives the order of the steps: pay, add the receipt, press the button. The next two entries
  // split the same advice into separate steps, so keep all three in line.
  trade_unpaid_buyer_warning: () => (
    <VText>
      Send the full amount first. Then add your <ButtonName of="upload_proof" /> and press{' '}
      <ButtonName of="trade_mark_as_paid" />, so that the trade goes through in time.
    </VText>
  ),
  trade_unpaid_buyer_warning_proof: () => (
    <VText>
      Add your <ButtonName of="upload_proof" /> once you've paid.
    </VText>
  ),
  // Starts with "Then", so it has to be shown after trade_unpaid_buyer_warning_proof and makes no
  // sense alone.
  trade_unpaid_buyer_warning_submit: () => (
    <VText>
      Then press <ButtonName of="trade_mark_as_paid" /> so that the seller knows.
    </VText>
  ),
  // Takes the button's label from the caller instead of using ButtonName, so button_text must
  // match the button shown below it word for word. The 15 minutes are part of the sentence and not
  // an input, so it fits trades with that window.
  trade_warning_confirm_payment: ({ button_text }: Nodes<'button_text'>) => (
    <VText>
      Press <VText bold>{button_text}</VText> below once you've paid. Otherwise the trade is cancelled automatically
      after 15 minutes, and you could lose the money you've sent.
    </VText>
  ),
  // The order matters: the cancelled trade is reopened first, and the earlier payment is then
  // marked as paid, so no second transfer is needed.
  trade_reopen_alert: () => (
    <VText>
      Have you already paid? Press <ButtonName of="trade_reopen" />, then <ButtonName of="trade_mark_as_paid" />. Don't
      pay a second time. If it can't be reopened, or for anything else, press <ButtonName of="contact_support" />.
    </VText>
  ),
  trade_only_this_account:
    "Only pay into the account shown in this trade. If a message or the terms name another one, don't pay there.",
  // Ties the button to sending the money, not to its arrival. A transfer sent at 23:00 may land
  // the next morning, and until then the receipt is the buyer's evidence.
  trade_banks_rest_at_night: () => (
    <VText>
      A transfer to another bank late in the evening may not arrive until the next morning. Press{' '}
      <ButtonName of="trade_mark_as_paid" /> as soon as you've sent the money, and add the receipt: without it, the
      coins can go back to the seller before your money arrives.
    </VText>
  ),
  // "Transfer message" is also the term in bank_payment_ref, i_will_input_memo and
  // notice_dont_mention_crypto. Change it in all of them, or readers won't know which field is
  // meant.
  trade_content_transfer_exactly: () => (
    <VText>
      Copy the transfer message <VText bold>exactly as it is</VText>, so your payment can be found.
    </VText>
  ),
  // The &nbsp; supplies the space after "Warning:", because JSX drops the line break that follows
  // the closing tag. It also keeps "Warning:" and "only" on the same line.
  phone_number_warning: ({ phone_number }: Nodes<'phone_number'>) => (
    <VText>
      <VText bold color="danger">
        Warning:
      </VText>
      &nbsp;only accept money from the account linked to the phone number {phone_number}. Anything else may be a scam.
    </VText>
  ),
  // Counting zeros is a real check: 100,000 and 1,000,000 differ by a single one and are easily
  // confused at a glance.
  warning_before_release_trade: () => (
    <VText>
      <VText bold>Watch out for scams.</VText> A scammer may send you much less than agreed. Before you release
      anything, check the amount in your account and count every "0".
    </VText>
  ),
  go_to_merchant_charge: 'Back to your payment',
  go_to_investments: 'Back to your investments',

  // Buttons and their questions
  trade_mark_as_paid: 'I have paid the seller',
  trade_release: 'I have received the payment',
  trade_cancel: 'Cancel the trade',
  remittance_trade_cancel: 'Cancel the transfer',
  trade_reopen: 'Reopen the trade',
  boolean_yes: 'Yes',
  boolean_no: 'No',
  other_confirmation: 'Please confirm',
  trade_confirm_fully_paid: 'Have you sent the full amount?',
  trade_not_yet_received_payment: 'I have not received the payment',
  view_your_balance: 'See your balance',
  back_to_your_investment: 'Back to your investment',
  // The page name stands after a colon, so a title of any form fits without changing the grammar:
  // "Go back: Wallet".
  back_to_page: ({ page }: Values<'page'>) => `Go back: ${page}`,
  complete_your_order: 'Finish your order',
  trade_remind: 'Remind',
  // The answers to this question are remind_via_app and remind_via_phone at the end of the table;
  // they are worded to follow "How".
  trade_remind_username_via: ({ username }: Values<'username'>) => `How should we remind ${username}?`,
  report_a_user: ({ username }: Values<'username'>) => `Report ${username}`,
  reported: 'Reported',
  // Promises the reporter that nobody but support reads the text. Showing reports to anyone else
  // would make this sentence untrue.
  report_dialog_desc: ({ username }: Values<'username'>) =>
    `Tell us what ${username} did. Only our support team will see this.`,
  DIALOGS_CLOSE: 'Close',
  DIALOGS_NOTIFICATION: 'Notice',
  fiat_agency_registration: 'Become an agent',

  // Disputes
  dispute_trade_dispute: 'Open a dispute',
  dispute_trade_confirm_have_problem: 'What went wrong?',
  dispute_trade_confirm_dont_see_deposit: "I haven't been paid",
  dispute_trade_confirm_dont_see_depositor_name: "The sender's name is missing or different",
  dispute_trade_buyer_sent_incorrect_amount: 'The buyer sent the wrong amount',
  dispute_trade_send_money_from_suspicious_account: 'The money came from a suspicious account',
  dispute_trade_already_paid: "I've paid, but the seller hasn't released the coins",
  dispute_have_successful_remittance_receipt: 'I have a receipt that shows the payment went through',
  dispute_trade_already_paid_with_successful_remittance_receipt:
    "I've paid and have the receipt, but the seller hasn't released the coins",
  dispute_trade_information_payment_is_incorrect: "The seller's payment details are wrong",
  dispute_trade_dispute_not_to_negotiate:
    "I'm opening this dispute because of a real problem, not to renegotiate the price",

  // The coin on its way
  btc_sent_internally: ({ coin }: Values<'coin'>) => `The ${coin} goes to the Vantorix wallet you chose.`,
  btc_credited: ({ coin }: Values<'coin'>) => `Your ${coin} has arrived in your wallet.`,
  // A label for an address shown beside it; the address isn't an input. trade_btc_withdrew_to is
  // the matching label once the coins have been sent.
  coin_withdrawal_will_be_sent_to: ({ coin }: Values<'coin'>) => `Address for your ${coin}`,
  btc_will_be_sent_in: ({ coin }: Values<'coin'>) => `Time until your ${coin} is sent`,
  trade_btc_withdrew_to: ({ coin }: Values<'coin'>) => `Your ${coin} was sent to this address`,
  trade_btc_will_be_withdrawn_to: ({ address, coin }: Nodes<'address' | 'coin'>) => (
    <VText>
      Once the trade is complete, your {coin} will be sent to <VText bold>{address}</VText>.
    </VText>
  ),
  // For destinations that need a tag as well as an address. Where many accounts share one address,
  // the tag tells whose coins they are, so dropping it by using the shorter entry could leave the
  // coins unassigned.
  trade_btc_will_be_withdrawn_to_with_destination_tag: ({
    address,
    coin,
    destination_tag,
  }: Nodes<'address' | 'coin' | 'destination_tag'>) => (
    <VText>
      Once the trade is complete, your {coin} will be sent to <VText bold>{address}</VText> with the destination tag{' '}
      <VText bold>{destination_tag}</VText>.
    </VText>
  ),
  // No unit is added to either input, so each must bring its own: receiveCoin as "0.5 BTC" reads
  // "You'll get 0.5 BTC."
  trade_completed_price_receive_confirm: ({ currentPrice, receiveCoin }: Nodes<'currentPrice' | 'receiveCoin'>) => (
    <VText>
      <VText>Current price:</VText> {currentPrice}. <VText>You'll get {receiveCoin}.</VText>
    </VText>
  ),
  your_coin_withdrawal_address: 'Where your coins will go',
  coin_address_virus_warning: ({ COIN }: Values<'COIN'>) =>
    `Check that this is your ${COIN} address. If your device has a virus, it may have replaced the address when you copied it.`,
  deposit_address: 'Deposit address',
  choose_network: 'Choose the network',
  // Needs a known network name, as a missing one would be printed as "undefined" in the warning.
  // For that case there is trade_deposit_network_unknown, which tells the user to send nothing.
  trade_deposit_network_warning: ({ coin, network }: Values<'coin' | 'network'>) =>
    `Only send ${coin} on the ${network} network. Coins sent on any other network will be lost.`,
  trade_deposit_network_unknown:
    "Don't send anything yet. We can't tell which network this address is on. Contact our support team first.",

  // Facts of a trade
  trade_ref: ({ ref }: Values<'ref'>) => `Trade ${ref}`,
  trade_ref_title: 'Trade number',
  trade_trade_with: 'Trade with',
  trade_deposit_code: 'Deposit number',
  withdrawal_code: ({ ref }: Values<'ref'>) => `Withdrawal ${ref}`,
  quantity_sent: 'You send',
  quantity_received: 'You receive',
  deposit_fee: 'Deposit fee',
  estimated_transfer_fee: 'Estimated transfer fee',
  transaction_tds_deduction_operation: 'Tax (TDS)',
  p2p_trade_amount_before_tds_deduction: 'Before tax',
  supported_fiat_point: 'Your bonus',
  copied_to_clipboard: 'Copied',
  live_chat: 'Chat',
  trade_to: 'to',
  trade_to_fiat_token: 'into your wallet',
  trade_fiat_amount_as_buyer: 'You pay',
  trade_fiat_amount_as_seller: 'You receive',
  trade_fiat_amount_as_maker_buyer: 'You send',
  trade_fiat_amount_as_taker_buyer: 'You deposit',
  trade_fiat_amount_as_taker_seller: 'You withdraw',
  similar_vtxes: 'Payments that arrived',
  transaction_amount: 'Amount',
  transaction_description: 'Message',

  // Paying
  bank_payment_ref: 'Transfer message',
  notice_buyer_same_bank_required: ({ bank_name }: Values<'bank_name'>) =>
    `The seller banks with ${bank_name}. If you do too, pay from there: the money usually arrives right away.`,
  // bank_name is the bank that can't take the payment and suggested_bank_name the one to use
  // instead. Both have the same kind of type, so swapped values would compile and send the payer
  // to the wrong bank.
  mesh_bank_name_failed_auto_suggestion: ({
    bank_name,
    suggested_bank_name,
  }: Values<'bank_name' | 'suggested_bank_name'>) =>
    `No account at ${bank_name} can take this payment. Send it to ${suggested_bank_name}; it can take longer.`,
  // The seller's side of the wallet advice; the next entry is the buyer's and links to the same
  // article. helpArticle runs when the entry is called, not when the module loads.
  suggest_seller_use_fiat_wallet: ({ currency }: Nodes<'currency'>) => (
    <VText>
      When you sell through your{' '}
      <ExternalLink href={helpArticle(2203411, 'en')}>Vantorix {currency} Wallet</ExternalLink>, the trade is done
      instantly if the buyer has enough balance. If they don't, we won't lock your coins, so you can sell them to
      someone else.
    </VText>
  ),
  suggest_buyer_use_fiat_wallet: ({ currency }: Nodes<'currency'>) => (
    <VText>
      When you pay from your <ExternalLink href={helpArticle(2203411, 'en')}>Vantorix {currency} Wallet</ExternalLink>,
      your trade is done instantly as long as your deposit arrives on time. If it's late, we add the {currency} to your
      balance, and your next trade can be instant.
    </VText>
  ),
  deposit_will_be_post_processed: ({ currency }: Values<'currency'>) =>
    `This trade is over, but your ${currency} deposit isn't lost. We'll add it to your wallet when it arrives.`,
  ready_to_transfer: 'I am ready to pay',
  i_will_input_amount: "I'll send exactly",
  i_will_input_memo: "I'll use this transfer message",
  please_input: ({ value }: Values<'value'>) => `Enter ${value}`,
  // The memo is shown exactly as passed in, so it has to follow the sentence's own rule: one
  // containing "BTC" would contradict the advice around it.
  notice_dont_mention_crypto: ({ memo }: Nodes<'memo'>) => (
    <VText>
      Use <VText bold>{memo}</VText> as the transfer message, and don't write anything about crypto, such as Vantorix,
      BTC, USDT or ETH.
    </VText>
  ),
  bank_transfer_submission_instruction: () => (
    <VText>
      <Ul>
        <Li>Upload your bank's confirmation of the transfer. It has to show the amount, the date and both names.</Li>
      </Ul>
    </VText>
  ),
  // The quoted words must stay the same as in cash_deposit_verification_instruction, since the
  // seller compares the photo with that text. With "BTC", "anna" and "T123" the line begins "BTC
  // from anna, T123", followed by the site name, which is read at each call.
  cash_deposit_submission_instruction: ({ COIN, ref, seller }: Nodes<'COIN' | 'ref' | 'seller'>) => (
    <VText>
      <Ol>
        <Li>
          Write on the receipt: "{COIN} from {seller}, {ref}, {siteName()} (IRREVERSIBLE)"
        </Li>
        <Li>Tear the receipt in half.</Li>
        <Li>Take a clear photo of BOTH halves and upload it here.</Li>
      </Ol>
    </VText>
  ),
  // The seller's counterpart of the instruction above, asking for the same words and both halves.
  // It accepts any language because the buyer may have read the instruction in another
  // translation. The fragment lets the sentence and the list stand side by side without a wrapper.
  cash_deposit_verification_instruction: ({ COIN, ref, seller }: Nodes<'COIN' | 'ref' | 'seller'>) => (
    <>
      <VText>Only confirm the payment if the photo of the receipt shows:</VText>
      <Ol>
        <Li>
          the words "{COIN} from {seller}, {ref}, {siteName()} (IRREVERSIBLE)", in any language
        </Li>
        <Li>both halves of the torn receipt, clearly visible</Li>
      </Ol>
    </>
  ),
  payment_receipt: 'Payment receipt',

  // Messages and proofs
  message_send_message_to_s: ({ user }: Values<'user'>) => `Message ${user}`,
  upload_proof: 'Payment receipt',
  chat_picture_seen_by: 'The buyer sees this picture, and so does our support team if there is a dispute.',
  upload_proof_desc: 'A picture of the receipt helps the seller check your payment, and serves as proof in a dispute.',
  trade_proofs_of: ({ partner }: Values<'partner'>) =>
    `Pictures from ${partner}. A picture can be faked, so check that you've really been paid.`,
  // The empty case of trade_proofs_of: use it when the partner has added no picture, so that the
  // warning about faked pictures doesn't stand over nothing.
  trade_no_proofs_of: ({ partner }: Values<'partner'>) => `${partner} hasn't added a picture of the receipt yet.`,
  check_receipt_proof: 'This is the receipt of my payment',
  other_proof: 'This is something else',
  images_only: 'Pictures only',
  card_code: 'Gift card code ·',

  // What the two think of each other
  trade_feedback_from: ({ user }: Values<'user'>) => `${user} says`,
  // A full sentence that takes the place of trade_feedback_from when there is no rating to
  // introduce; trade_feedback_unrated is the short label for the same state.
  trade_feedback_not_yet_rated: ({ user }: Values<'user'>) => `${user} hasn't rated this trade yet.`,
  trade_feedback_positive: 'Good',
  trade_feedback_neutral: 'OK',
  trade_feedback_negative: 'Bad',
  trade_feedback_unrated: 'Not rated',
  trade_feedback_approved: 'Published',
  trade_feedback_rejected: 'Not accepted',
  trade_feedback_pending: 'In review',
  review_invitation_mobile_app: 'Enjoying Vantorix? Please rate the app in the store.',

  // Ways to remind
  remind_via_app: 'In the app',
  remind_via_phone: 'By phone call',
};
