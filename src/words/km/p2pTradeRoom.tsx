/*
 * Supplies the Khmer wording of the trade screens: states and titles, countdown labels, warnings,
 * buttons, disputes, coin addresses, payment instructions, proofs and reviews. It starts from the
 * sentences of p2pTradeNow and adds its own, so both sets are reached through one table. Values
 * joined into text give strings; values placed between tags give JSX, which lets one word be bold,
 * a link or a named button. Choosing the key and formatting the numbers are left to the caller.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ButtonName, ExternalLink, Li, Ol, Ul, VText } from '@/ui/markup';
import { helpArticle, siteName } from '@/ui/markup/addresses';
import type { p2pTradeRoom as english } from '../en/p2pTradeRoom';
import { p2pTradeNow } from './p2pTradeNow';

/**
 * The spread stands first, so if a key were ever in both tables, the wording written below would
 * win. Moving it to the end would turn that round.
 */
export const p2pTradeRoom: Translated<typeof english> = {
  ...p2pTradeNow,

  // Where a trade stands
  trade_initialize: 'ចាប់ផ្ដើម',
  trade_seller_deposit: 'ចាក់សោកាក់',
  trade_wait_for_buyer: 'អ្នកទិញទទួលយក',
  trade_seller_wait_for_payment: 'អ្នកទិញបង់ប្រាក់',
  trade_seller_fiat_token_wait_for_payment: 'អ្នកទទួលបានប្រាក់',
  // COIN in capitals is a different name from the coin used elsewhere. The names are part of the
  // type, and a value passed under the wrong one would come out as 'undefined' in the text.
  trade_seller_release: ({ COIN }: Values<'COIN'>) => `ប្រគល់ ${COIN}`,
  status_aborted: 'មិនបានចាប់ផ្ដើម',
  status_processing: 'កំពុងដំណើរការ',
  trade_status_stopped: 'បានបញ្ឈប់',
  status_delivered: 'បានផ្ញើដល់',
  statusAwaiting: 'កំពុងរង់ចាំកាក់',
  statusAwaitingFiat: 'កំពុងរង់ចាំការដាក់ប្រាក់',
  statusUnpaid: 'កំពុងរង់ចាំការបង់ប្រាក់',
  statusPaid: 'បានប្រាប់ថាបង់ហើយ',
  statusReleased: 'រួចរាល់',
  processing: 'កំពុងពិនិត្យការបង់ប្រាក់',
  money_transfer: 'ផ្ទេរប្រាក់',
  buyer_notices_payment: 'អ្នកទិញប្រាប់ថាបានបង់ហើយ',
  trade_decided_by_support: 'សម្រេចដោយក្រុមជំនួយរបស់យើង',
  the_buyer_canceled: 'អ្នកទិញបានបោះបង់',
  trade_canceled_automatically: 'បានបោះបង់ដោយស្វ័យប្រវត្តិ',
  trade_cancelled_title: 'ការជួញដូរនេះចប់ហើយ',
  trade_cancelled_automatically_title: 'អស់ពេល ដូច្នេះការជួញដូរនេះត្រូវបានបោះបង់',
  invalid_recipient: 'គណនីអ្នកទទួលមិនមានទេ',
  trade_disputed_title: 'កំពុងតវ៉ា',
  trade_seller_unpaid: 'កំពុងរង់ចាំការបង់ប្រាក់',
  trade_seller_unpaid_fiat_token: 'កំពុងរង់ចាំអ្នកទិញបង់ប្រាក់ឱ្យអ្នក',
  fiat_deposit_step_complete_title: 'រួចរាល់',
  // Four finished trades told as a deposit, a purchase, a withdrawal or a sale. The caller decides
  // which word suits the trade, since nothing here looks at the coin.
  trade_deposit_fiat_token_released_title: ({ coin }: Values<'coin'>) => `អ្នកបានដាក់ ${coin}`,
  trade_buy_coin_released_title: ({ coin }: Values<'coin'>) => `អ្នកបានទិញ ${coin}`,
  trade_sell_fiat_token_released_title: ({ coin }: Values<'coin'>) => `អ្នកបានដក ${coin}`,
  trade_sell_coin_released_title: ({ coin }: Values<'coin'>) => `អ្នកបានលក់ ${coin}`,
  // The same four titles with an amount: 0.5 and BTC read as having deposited 0.5 BTC. Keep the
  // verbs in step with the versions above.
  trade_deposited_released_title: ({ amount, coin }: Values<'amount' | 'coin'>) => `អ្នកបានដាក់ ${amount} ${coin}`,
  trade_bought_released_title: ({ amount, coin }: Values<'amount' | 'coin'>) => `អ្នកបានទិញ ${amount} ${coin}`,
  trade_withdrawn_released_title: ({ amount, coin }: Values<'amount' | 'coin'>) => `អ្នកបានដក ${amount} ${coin}`,
  trade_sold_released_title: ({ amount, coin }: Values<'amount' | 'coin'>) => `អ្នកបានលក់ ${amount} ${coin}`,
  transaction_successful: 'រួចរាល់',
  transaction_failed: 'បានបោះបង់',
  transaction_processing: 'កំពុងដំណើរការ',
  pickingBuyerStatusUnpaid: 'ទទួលយកការជួញដូរ',
  pickingBuyerStatusPicked: 'ផ្ទេរប្រាក់',
  pickingBuyerStatusUnpicked: 'អ្នកមិនបានទទួលយកការជួញដូរទេ',
  pickingSellerStatusUnpaid: 'កំពុងរង់ចាំអ្នកទិញទទួលយក',
  pickingSellerStatusPicked: 'អ្នកទិញកំពុងបង់ប្រាក់',
  pickingSellerStatusUnpicked: 'អ្នកទិញមិនបានទទួលយកការជួញដូរទេ',

  // What has to happen now, and how long there is
  trade_time_left: 'ពេលនៅសល់សម្រាប់បង់ប្រាក់',
  time_left_to_transfer: 'ពេលនៅសល់សម្រាប់ផ្ទេរប្រាក់',
  time_left_to_pick: 'ពេលនៅសល់សម្រាប់ទទួលយក',
  trade_receiving_time_left: 'ពេលនៅសល់ឱ្យអ្នកទិញបង់ប្រាក់',
  trade_receiving_time_left_fiat_token: 'ពេលនៅសល់ឱ្យអ្នកទិញបង់ប្រាក់ឱ្យអ្នក',
  trade_confirm_in_time: 'ពេលនៅសល់សម្រាប់ពិនិត្យការបង់ប្រាក់',
  trade_deposit_seller_message: 'ពេលនៅសល់សម្រាប់ដាក់កាក់របស់អ្នក',
  trade_waiting_seller_confirmation_payment: () => (
    <VText>
      <VText bold>ពេលនៅសល់</VText> ឱ្យអ្នកលក់បញ្ជាក់ថាបានទទួលប្រាក់ពីអ្នក
    </VText>
  ),
  trade_disputed_buyer_title_message: 'ក្រុមជំនួយរបស់យើងកំពុងពិនិត្យការជួញដូរនេះ។',
  trade_disputed_seller_title_message: 'ក្រុមជំនួយរបស់យើងកំពុងពិនិត្យការជួញដូរនេះ។',
  trade_disputed_buyer_warning:
    'បើអ្នកបានបង់ហើយ សូមផ្ញើរូបបង្កាន់ដៃបង់ប្រាក់ក្នុងឆាតឥឡូវនេះ។ បើគ្មានវា កាក់អាចត្រូវប្រគល់ទៅអ្នកលក់វិញ។ កុំព្រមព្រៀងអ្វីនៅក្រៅឆាតនេះ។',
  trade_disputed_only_here: 'កុំព្រមព្រៀងអ្វីនៅក្រៅឆាតនេះ។',
  // The dispute comes from the seller being unable to trade, not from a complaint by the buyer.
  // The sentence ends by saying the coin is still locked, as that is what the buyer stands to
  // lose.
  trade_seller_banned: ({ seller }: Values<'seller'>) =>
    `ឥឡូវ ${seller} មិនអាចជួញដូរបានទេ ដូច្នេះក្រុមជំនួយរបស់យើងកំពុងពិនិត្យការជួញដូរនេះ។ កាក់នៅតែចាក់សោ។`,
  // Takes Nodes because the values are placed between tags instead of being joined into a string.
  // The seller is told to do nothing, since the money is paid out by itself when the buyer's
  // deposit arrives.
  trade_seller_wait_for_buyer_to_deposit_fiat: ({ CURRENCY, coin }: Nodes<'CURRENCY' | 'coin'>) => (
    <VText>
      អ្នកទិញកំពុងដាក់ {CURRENCY} សម្រាប់ {coin} របស់អ្នក។ ពេលប្រាក់ចូល <VText bold>អ្នកទទួលប្រាក់ភ្លាមដោយស្វ័យប្រវត្តិ</VText>។
      អ្នក​មិន​បាច់​ធ្វើ​អ្វី​ទេ។
    </VText>
  ),
  // The trade begins when the network confirms the deposit, not when the seller sends it. Without
  // that sentence a wait after sending would look like a failure.
  trade_deposit: ({ buyer_username, coin, coin_amount }: Nodes<'buyer_username' | 'coin' | 'coin_amount'>) => (
    <VText>
      ផ្ញើ <VText bold>{coin_amount}</VText> {coin} ទៅអាសយដ្ឋានខាងក្រោម ហើយយើងនឹងកាន់វាទុកសម្រាប់ការជួញដូរ។ ការជួញដូររបស់អ្នកជាមួយ{' '}
      <VText bold>{buyer_username}</VText> ចាប់ផ្ដើម ពេលបណ្ដាញបញ្ជាក់ការដាក់នេះរួច។
    </VText>
  ),
  // Same steps as trade_deposit, but the reason given is that the trade cannot start without the
  // coin, which suits a screen with a deadline.
  trade_deposit_time_left: ({
    buyer_username,
    coin,
    coin_amount,
  }: Nodes<'buyer_username' | 'coin' | 'coin_amount'>) => (
    <VText>
      ផ្ញើ <VText bold>{coin_amount}</VText> {coin} ទៅអាសយដ្ឋានខាងក្រោម ដើម្បីឱ្យយើងអាចចាប់ផ្ដើមការជួញដូរ។ ការជួញដូររបស់អ្នកជាមួយ{' '}
      <VText bold>{buyer_username}</VText> ចាប់ផ្ដើម ពេលបណ្ដាញបញ្ជាក់ការដាក់នេះរួច។
    </VText>
  ),
  // States what a late deposit leads to: the trade is cancelled, yet the money is credited to the
  // wallet of the same currency. CURRENCY therefore appears twice and must mean one currency.
  trade_please_deposit: ({ CURRENCY }: Values<'CURRENCY'>) =>
    `សូមដាក់ ${CURRENCY} របស់អ្នកដូចបង្ហាញខាងក្រោម។ បើវាមកដល់យឺត ការជួញដូរត្រូវបានបោះបង់ ហើយប្រាក់ចូលកាបូប ${CURRENCY} របស់អ្នក។`,
  // The window is given in minutes without the word, which is written here: 30 reads as 30 minutes
  // in both places. Paying is not enough; without the button press in that time the coin goes back
  // to the seller.
  mark_as_paid_on_time: ({ coin, payment_window }: Nodes<'coin' | 'payment_window'>) => (
    <VText>
      អ្នកមានពេល {payment_window} នាទី ដើម្បីបង់ប្រាក់ឱ្យអ្នកលក់ ហើយចុច <ButtonName of="trade_mark_as_paid" />។ បើអ្នកបង់ តែមិនចុច{' '}
      <ButtonName of="trade_mark_as_paid" /> ក្នុងរយៈពេល {payment_window} នាទីទេ {coin} នឹងត្រូវប្រគល់ទៅអ្នកលក់វិញ
      ហើយអ្នកអាចបាត់ប្រាក់។
    </VText>
  ),
  // Release hands over the coin for good, so the sentence ties the button to money that is already
  // in the account.
  release_when_get_paid: ({ coin }: Nodes<'coin'>) => (
    <VText>
      ចុច <ButtonName of="trade_release" /> តែពេលប្រាក់ចូលគណនីរបស់អ្នកហើយប៉ុណ្ណោះ។ ការចុចនេះប្រគល់ {coin} របស់អ្នកឱ្យអ្នកទិញ
      ហើយមិនអាចត្រឡប់ក្រោយវិញបានទេ។
    </VText>
  ),
  // Three steps in a fixed order: pay in full, add the proof, then press the button. The next two
  // keys give the second and third step separately, so a change of order concerns them too.
  trade_unpaid_buyer_warning: () => (
    <VText>
      ផ្ទេរប្រាក់ឱ្យគ្រប់ចំនួនជាមុនសិន។ បន្ទាប់មក បន្ថែម <ButtonName of="upload_proof" /> ហើយចុច{' '}
      <ButtonName of="trade_mark_as_paid" /> ដើម្បីឱ្យការជួញដូរសម្រេចទាន់ពេល។
    </VText>
  ),
  trade_unpaid_buyer_warning_proof: () => (
    <VText>
      បន្ថែម <ButtonName of="upload_proof" /> ពេលអ្នកបានបង់ហើយ។
    </VText>
  ),
  trade_unpaid_buyer_warning_submit: () => (
    <VText>
      រួចចុច <ButtonName of="trade_mark_as_paid" /> ដើម្បីឱ្យអ្នកលក់ដឹង។
    </VText>
  ),
  // The button's words come in as button_text here, unlike the sentences that name it by key, so
  // the caller has to pass the label it really shows. The 15 minutes are part of the wording,
  // while mark_as_paid_on_time is given its window as a value.
  trade_warning_confirm_payment: ({ button_text }: Nodes<'button_text'>) => (
    <VText>
      ចុច <VText bold>{button_text}</VText> ខាងក្រោម ពេលអ្នកបានបង់ហើយ។ បើមិនដូច្នោះទេ ការជួញដូរត្រូវបានបោះបង់ដោយស្វ័យប្រវត្តិក្រោយ 15 នាទី
      ហើយអ្នកអាចបាត់ប្រាក់ដែលបានផ្ទេរ។
    </VText>
  ),
  // Reopening alone does not report the payment, so two presses are named in order: reopen, then
  // mark as paid. Paying a second time is ruled out in between, and support is the way on when
  // reopening fails.
  trade_reopen_alert: () => (
    <VText>
      បានបង់រួចហើយឬ? ចុច <ButtonName of="trade_reopen" /> រួចចុច <ButtonName of="trade_mark_as_paid" />។ កុំបង់ប្រាក់លើកទីពីរ។
      បើមិនអាចបើកវាឡើងវិញបាន ឬមានរឿងផ្សេង ចុច <ButtonName of="contact_support" />។
    </VText>
  ),
  trade_only_this_account: 'បង់ប្រាក់តែទៅគណនីដែលបង្ហាញក្នុងការជួញដូរនេះប៉ុណ្ណោះ។ បើសារ ឬលក្ខខណ្ឌប្រាប់គណនីផ្សេង កុំបង់ទៅទីនោះ។',
  // A transfer between banks late at night may arrive the next morning, after the payment time has
  // passed. Pressing the button at once and adding the receipt keeps the coin from going back to
  // the seller before the money shows up.
  trade_banks_rest_at_night: () => (
    <VText>
      ការផ្ទេរទៅធនាគារផ្សេងនៅពេលយប់ជ្រៅ អាចមកដល់ព្រឹកស្អែក។ ចុច <ButtonName of="trade_mark_as_paid" /> ភ្លាម ពេលអ្នកផ្ទេរប្រាក់រួច
      ហើយបន្ថែមបង្កាន់ដៃ៖ បើគ្មានបង្កាន់ដៃទេ កាក់អាចត្រឡប់ទៅអ្នកលក់វិញ មុនប្រាក់របស់អ្នកមកដល់។
    </VText>
  ),
  // The note is what lets the payment be found, hence the demand to copy it exactly. Bold falls on
  // that demand alone.
  trade_content_transfer_exactly: () => (
    <VText>
      ចម្លងកំណត់សម្គាល់ផ្ទេរប្រាក់ <VText bold>ឱ្យដូចបេះបិទ</VText> ដើម្បីឱ្យគេរកឃើញការបង់ប្រាក់របស់អ្នក។
    </VText>
  ),
  // The &nbsp; keeps a gap after the red warning word. An ordinary space at the start of that line
  // would be dropped by JSX, as it follows a line break.
  phone_number_warning: ({ phone_number }: Nodes<'phone_number'>) => (
    <VText>
      <VText bold color="danger">
        ការព្រមាន៖
      </VText>
      &nbsp;ទទួលប្រាក់តែពីគណនីដែលភ្ជាប់នឹងលេខទូរសព្ទ {phone_number} ប៉ុណ្ណោះ។ ក្រៅពីនេះអាចជាការបោកប្រាស់។
    </VText>
  ),
  // Asks the seller to count the zeros because a short payment is easy to misread: 100,000 and
  // 1,000,000 differ by a single one.
  warning_before_release_trade: () => (
    <VText>
      <VText bold>ប្រយ័ត្ន​ការ​បោកប្រាស់។</VText> ជនបោកប្រាស់អាចផ្ទេរប្រាក់តិចជាងអ្វីដែលបានព្រមព្រៀងឆ្ងាយ។ មុនពេលប្រគល់អ្វីមួយ
      សូមពិនិត្យចំនួនក្នុងគណនីរបស់អ្នក ហើយរាប់ "0" ឱ្យគ្រប់។
    </VText>
  ),
  go_to_merchant_charge: 'ត្រឡប់ទៅការទូទាត់របស់អ្នក',
  go_to_investments: 'ត្រឡប់ទៅការវិនិយោគរបស់អ្នក',

  // Buttons and their questions
  trade_mark_as_paid: 'ខ្ញុំបានបង់ប្រាក់ឱ្យអ្នកលក់ហើយ',
  trade_release: 'ខ្ញុំបានទទួលប្រាក់ហើយ',
  trade_cancel: 'បោះបង់ការជួញដូរ',
  remittance_trade_cancel: 'បោះបង់ការផ្ទេរ',
  trade_reopen: 'បើកការជួញដូរឡើងវិញ',
  boolean_yes: 'បាទ/ចាស',
  boolean_no: 'ទេ',
  other_confirmation: 'សូមបញ្ជាក់',
  trade_confirm_fully_paid: 'តើអ្នកបានផ្ទេរប្រាក់គ្រប់ចំនួនហើយឬ?',
  trade_not_yet_received_payment: 'ខ្ញុំមិនទាន់បានទទួលប្រាក់ទេ',
  view_your_balance: 'មើលសមតុល្យរបស់អ្នក',
  back_to_your_investment: 'ត្រឡប់ទៅការវិនិយោគរបស់អ្នក',
  // The page name follows a colon, so it can be put in as it stands without fitting the grammar.
  back_to_page: ({ page }: Values<'page'>) => `ត្រឡប់ទៅ៖ ${page}`,
  complete_your_order: 'បញ្ចប់ការបញ្ជារបស់អ្នក',
  trade_remind: 'រំលឹក',
  trade_remind_username_via: ({ username }: Values<'username'>) => `តើឱ្យយើងរំលឹក ${username} តាមណា?`,
  report_a_user: ({ username }: Values<'username'>) => `រាយការណ៍ពី ${username}`,
  reported: 'បានរាយការណ៍',
  // Tells the person reporting who reads the message, the support team alone. That promise has to
  // stay true for wherever the text is sent.
  report_dialog_desc: ({ username }: Values<'username'>) =>
    `សូមប្រាប់យើងថា ${username} បានធ្វើអ្វី។ មានតែក្រុមជំនួយរបស់យើងទេ ដែលឃើញសារនេះ។`,
  DIALOGS_CLOSE: 'បិទ',
  DIALOGS_NOTIFICATION: 'ដំណឹង',
  fiat_agency_registration: 'ក្លាយជាភ្នាក់ងារ',

  // Disputes
  dispute_trade_dispute: 'តវ៉ា',
  dispute_trade_confirm_have_problem: 'តើមានបញ្ហាអ្វី?',
  dispute_trade_confirm_dont_see_deposit: 'ខ្ញុំមិនបានទទួលការបង់ប្រាក់ទេ',
  dispute_trade_confirm_dont_see_depositor_name: 'គ្មានឈ្មោះអ្នកផ្ទេរ ឬឈ្មោះខុសគ្នា',
  dispute_trade_buyer_sent_incorrect_amount: 'អ្នកទិញផ្ទេរប្រាក់ខុសចំនួន',
  dispute_trade_send_money_from_suspicious_account: 'ប្រាក់មកពីគណនីគួរឱ្យសង្ស័យ',
  dispute_trade_already_paid: 'ខ្ញុំបានបង់ហើយ តែអ្នកលក់មិនទាន់ប្រគល់កាក់',
  dispute_have_successful_remittance_receipt: 'ខ្ញុំមានបង្កាន់ដៃដែលបង្ហាញថាការបង់ប្រាក់បានសម្រេច',
  dispute_trade_already_paid_with_successful_remittance_receipt: 'ខ្ញុំបានបង់ហើយ និងមានបង្កាន់ដៃ តែអ្នកលក់មិនទាន់ប្រគល់កាក់',
  dispute_trade_information_payment_is_incorrect: 'ព័ត៌មានទទួលប្រាក់របស់អ្នកលក់មិនត្រឹមត្រូវ',
  dispute_trade_dispute_not_to_negotiate: 'ខ្ញុំតវ៉ាព្រោះមានបញ្ហាពិតប្រាកដ មិនមែនដើម្បីតថ្លៃឡើងវិញទេ',

  // The coin on its way
  btc_sent_internally: ({ coin }: Values<'coin'>) => `${coin} ទៅកាបូប Vantorix ដែលអ្នកបានជ្រើសរើស។`,
  btc_credited: ({ coin }: Values<'coin'>) => `${coin} របស់អ្នកបានចូលកាបូបហើយ។`,
  coin_withdrawal_will_be_sent_to: ({ coin }: Values<'coin'>) => `អាសយដ្ឋានសម្រាប់ ${coin} របស់អ្នក`,
  btc_will_be_sent_in: ({ coin }: Values<'coin'>) => `ពេលនៅសល់មុនផ្ញើ ${coin} របស់អ្នក`,
  trade_btc_withdrew_to: ({ coin }: Values<'coin'>) => `${coin} របស់អ្នកបានផ្ញើទៅអាសយដ្ឋាននេះ`,
  // Speaks of a transfer still to come, when the trade ends; trade_btc_withdrew_to above is for
  // one already made. Swapping them would tell the buyer that coin has left when it has not.
  trade_btc_will_be_withdrawn_to: ({ address, coin }: Nodes<'address' | 'coin'>) => (
    <VText>
      ពេលការជួញដូរចប់ {coin} របស់អ្នកនឹងត្រូវផ្ញើទៅ<VText bold>{address}</VText>។
    </VText>
  ),
  // For coins whose transfers also need a memo or tag. The address alone would be half the
  // destination, so both are shown in bold for checking.
  trade_btc_will_be_withdrawn_to_with_destination_tag: ({
    address,
    coin,
    destination_tag,
  }: Nodes<'address' | 'coin' | 'destination_tag'>) => (
    <VText>
      ពេលការជួញដូរចប់ {coin} របស់អ្នកនឹងត្រូវផ្ញើទៅ<VText bold>{address}</VText>&nbsp;ដោយមាន Memo/Tag ជា
      <VText bold>{destination_tag}</VText>។
    </VText>
  ),
  trade_completed_price_receive_confirm: ({ currentPrice, receiveCoin }: Nodes<'currentPrice' | 'receiveCoin'>) => (
    <VText>
      <VText>តម្លៃ​ឥឡូវ៖</VText> {currentPrice}។ <VText>អ្នកនឹងទទួលបាន {receiveCoin}។</VText>
    </VText>
  ),
  your_coin_withdrawal_address: 'កន្លែងដែលកាក់របស់អ្នកនឹងទៅ',
  // Harmful software can replace an address while it is being copied, so the reader is asked to
  // compare the address shown with their own.
  coin_address_virus_warning: ({ COIN }: Values<'COIN'>) =>
    `សូមពិនិត្យថា នេះជាអាសយដ្ឋាន ${COIN} របស់អ្នកមែន។ បើឧបករណ៍របស់អ្នកមានមេរោគ វាអាចបានដូរអាសយដ្ឋាន ពេលអ្នកចម្លង។`,
  deposit_address: 'អាសយដ្ឋានដាក់កាក់',
  choose_network: 'ជ្រើសរើសបណ្ដាញ',
  // Names the coin and the network together, because the right coin sent over another network is
  // lost. If the network is not known, trade_deposit_network_unknown takes its place and tells the
  // seller to send nothing yet.
  trade_deposit_network_warning: ({ coin, network }: Values<'coin' | 'network'>) =>
    `ផ្ញើតែ ${coin} តាមបណ្ដាញ ${network} ប៉ុណ្ណោះ។ កាក់ដែលផ្ញើតាមបណ្ដាញផ្សេងនឹងបាត់។`,
  trade_deposit_network_unknown: 'កុំទាន់ផ្ញើអ្វីទាំងអស់។ យើងមិនដឹងថាអាសយដ្ឋាននេះនៅលើបណ្ដាញណាទេ។ សូមទាក់ទងក្រុមជំនួយរបស់យើងជាមុនសិន។',

  // Facts of a trade
  trade_ref: ({ ref }: Values<'ref'>) => `ការជួញដូរ ${ref}`,
  trade_ref_title: 'លេខការជួញដូរ',
  trade_trade_with: 'ជួញដូរជាមួយ',
  trade_deposit_code: 'លេខការដាក់ប្រាក់',
  withdrawal_code: ({ ref }: Values<'ref'>) => `ការដកប្រាក់ ${ref}`,
  quantity_sent: 'អ្នកផ្ញើចេញ',
  quantity_received: 'អ្នកទទួលបាន',
  deposit_fee: 'ថ្លៃសេវាដាក់ប្រាក់',
  estimated_transfer_fee: 'ថ្លៃសេវាផ្ទេរប្រហាក់ប្រហែល',
  transaction_tds_deduction_operation: 'ពន្ធ (TDS)',
  p2p_trade_amount_before_tds_deduction: 'មុនកាត់ពន្ធ',
  supported_fiat_point: 'រង្វាន់បន្ថែមរបស់អ្នក',
  copied_to_clipboard: 'ចម្លងហើយ',
  live_chat: 'ឆាត',
  trade_to: 'ទៅ',
  trade_to_fiat_token: 'ចូលកាបូបរបស់អ្នក',
  trade_fiat_amount_as_buyer: 'អ្នកបង់',
  trade_fiat_amount_as_seller: 'អ្នកទទួលបាន',
  trade_fiat_amount_as_maker_buyer: 'អ្នកផ្ទេរ',
  trade_fiat_amount_as_taker_buyer: 'អ្នកដាក់ចូល',
  trade_fiat_amount_as_taker_seller: 'អ្នកដកចេញ',
  similar_vtxes: 'ប្រាក់ដែលបានចូល',
  transaction_amount: 'ចំនួន',
  transaction_description: 'កំណត់សម្គាល់',

  // Paying
  bank_payment_ref: 'កំណត់សម្គាល់ផ្ទេរប្រាក់',
  // Worded as a condition, because the buyer's bank is not among the values: paying from the same
  // bank is advised for those who use it, as the money then usually arrives at once.
  notice_buyer_same_bank_required: ({ bank_name }: Values<'bank_name'>) =>
    `អ្នកលក់ប្រើធនាគារ ${bank_name}។ បើអ្នកក៏ប្រើដែរ សូមបង់ពីទីនោះ៖ ជាធម្មតាប្រាក់ចូលភ្លាមៗ។`,
  // Two banks are involved and must not be swapped: bank_name has no account that can take this
  // payment, suggested_bank_name is where to send it instead, perhaps more slowly.
  mesh_bank_name_failed_auto_suggestion: ({
    bank_name,
    suggested_bank_name,
  }: Values<'bank_name' | 'suggested_bank_name'>) =>
    `គ្មានគណនីនៅ ${bank_name} ដែលអាចទទួលប្រាក់នេះបានទេ។ សូមផ្ទេរទៅ ${suggested_bank_name} វិញ ដែលអាចយូរជាង។`,
  // Explains both outcomes to the seller: a quick finish if the buyer has the balance, and no
  // locked coin if not, which leaves it free to sell to others. The link passes 'en' to
  // helpArticle even though the sentence is Khmer.
  suggest_seller_use_fiat_wallet: ({ currency }: Nodes<'currency'>) => (
    <VText>
      ពេលអ្នកជ្រើសលក់តាម <ExternalLink href={helpArticle(2203411, 'en')}>កាបូប {currency} លើ Vantorix</ExternalLink>{' '}
      ការជួញដូរចប់ភ្លាមៗ បើអ្នកទិញមានសមតុល្យគ្រប់គ្រាន់។ បើមិនគ្រប់ យើងនឹងមិនចាក់សោកាក់របស់អ្នកទេ ដូច្នេះអ្នកអាចលក់វាឱ្យអ្នកផ្សេងបាន។
    </VText>
  ),
  // The buyer's side of the same wallet. Late money is not lost but added to the balance, where it
  // can make the next trade quick. Its link has the same arguments as the one above, so change the
  // two together.
  suggest_buyer_use_fiat_wallet: ({ currency }: Nodes<'currency'>) => (
    <VText>
      ពេលអ្នកបង់ពី <ExternalLink href={helpArticle(2203411, 'en')}>កាបូប {currency} លើ Vantorix</ExternalLink>{' '}
      ការជួញដូររបស់អ្នកចប់ភ្លាមៗ ដរាបណាប្រាក់ដែលអ្នកដាក់មកដល់ទាន់ពេល។ បើវាយឺត យើងបញ្ចូល {currency} ទៅក្នុងសមតុល្យរបស់អ្នក
      ហើយការជួញដូរលើកក្រោយអាចចប់ភ្លាមៗ។
    </VText>
  ),
  deposit_will_be_post_processed: ({ currency }: Values<'currency'>) =>
    `ការជួញដូរនេះចប់ហើយ តែ ${currency} ដែលអ្នកដាក់មិនបាត់ទេ។ យើងនឹងបញ្ចូលវាទៅកាបូបរបស់អ្នក ពេលវាមកដល់។`,
  ready_to_transfer: 'ខ្ញុំត្រៀមបង់ប្រាក់ហើយ',
  i_will_input_amount: 'ខ្ញុំនឹងផ្ទេរគត់',
  i_will_input_memo: 'ខ្ញុំនឹងប្រើកំណត់សម្គាល់ផ្ទេរប្រាក់នេះ',
  please_input: ({ value }: Values<'value'>) => `បញ្ចូល ${value}`,
  // The names at the end are examples of what must not be written in the transfer note. They stay
  // in Latin letters, as that is how a buyer would type them.
  notice_dont_mention_crypto: ({ memo }: Nodes<'memo'>) => (
    <VText>
      ប្រើ <VText bold>{memo}</VText> ជាកំណត់សម្គាល់ផ្ទេរប្រាក់ ហើយកុំសរសេរអ្វីអំពីគ្រីបតូ ដូចជា Vantorix, BTC, USDT ឬ ETH។
    </VText>
  ),
  bank_transfer_submission_instruction: () => (
    <VText>
      <Ul>
        <Li>បង្ហោះការបញ្ជាក់ការផ្ទេរពីធនាគាររបស់អ្នក។ វាត្រូវបង្ហាញចំនួនប្រាក់ កាលបរិច្ឆេទ និងឈ្មោះទាំងពីរ។</Li>
      </Ul>
    </VText>
  ),
  // The buyer writes this phrase on a cash receipt, tears the receipt in two and photographs both
  // parts. siteName() is called when the sentence is built, so the name is not fixed on import.
  cash_deposit_submission_instruction: ({ COIN, ref, seller }: Nodes<'COIN' | 'ref' | 'seller'>) => (
    <VText>
      <Ol>
        <Li>
          សរសេរលើបង្កាន់ដៃ៖ "ទិញ {COIN} ពី {seller} {ref} នៅ {siteName()} (IRREVERSIBLE)"
        </Li>
        <Li>ហែកបង្កាន់ដៃជាពីរ។</Li>
        <Li>ថតរូបផ្នែកទាំងពីរឱ្យច្បាស់ ហើយបង្ហោះវានៅទីនេះ។</Li>
      </Ol>
    </VText>
  ),
  // The seller's checklist for that receipt. The quoted phrase must match the one above, or a
  // correct receipt would look wrong; other languages are accepted because the buyer may have read
  // the instruction in another one. A fragment holds the heading and the list side by side.
  cash_deposit_verification_instruction: ({ COIN, ref, seller }: Nodes<'COIN' | 'ref' | 'seller'>) => (
    <>
      <VText>បញ្ជាក់ការបង់ប្រាក់ តែពេលរូបបង្កាន់ដៃបង្ហាញ៖</VText>
      <Ol>
        <Li>
          ពាក្យ "ទិញ {COIN} ពី {seller} {ref} នៅ {siteName()} (IRREVERSIBLE)" ជាភាសាណាក៏បាន
        </Li>
        <Li>ផ្នែកទាំងពីរនៃបង្កាន់ដៃដែលហែក ឃើញច្បាស់</Li>
      </Ol>
    </>
  ),
  payment_receipt: 'បង្កាន់ដៃបង់ប្រាក់',

  // Messages and proofs
  message_send_message_to_s: ({ user }: Values<'user'>) => `ផ្ញើសារទៅ ${user}`,
  upload_proof: 'បង្កាន់ដៃបង់ប្រាក់',
  chat_picture_seen_by: 'អ្នកទិញឃើញរូបនេះ ហើយក្រុមជំនួយរបស់យើងក៏ឃើញដែរ បើមានការតវ៉ា។',
  upload_proof_desc: 'រូបបង្កាន់ដៃជួយអ្នកលក់ពិនិត្យការបង់ប្រាក់របស់អ្នក ហើយជាភស្តុតាងពេលមានការតវ៉ា។',
  // Says that pictures can be faked, so a proof from the partner does not replace checking that
  // the money was received. Keep that warning beside the pictures.
  trade_proofs_of: ({ partner }: Values<'partner'>) =>
    `រូបភាពពី ${partner}។ រូបភាពអាចក្លែងបាន ដូច្នេះសូមពិនិត្យថា អ្នកពិតជាបានទទួលប្រាក់មែន។`,
  trade_no_proofs_of: ({ partner }: Values<'partner'>) => `${partner} មិនទាន់បានបន្ថែមរូបបង្កាន់ដៃទេ។`,
  check_receipt_proof: 'នេះជាបង្កាន់ដៃបង់ប្រាក់របស់ខ្ញុំ',
  other_proof: 'នេះជារូបផ្សេង',
  images_only: 'តែរូបភាពប៉ុណ្ណោះ',
  card_code: 'កូដកាតកាដូ ·',

  // What the two think of each other
  trade_feedback_from: ({ user }: Values<'user'>) => `មតិរបស់ ${user}`,
  // Names the person who has not rated yet, so user is the one whose opinion is missing, as in
  // trade_feedback_from, not the one being rated.
  trade_feedback_not_yet_rated: ({ user }: Values<'user'>) => `${user} មិនទាន់វាយតម្លៃការជួញដូរនេះទេ។`,
  trade_feedback_positive: 'ល្អ',
  trade_feedback_neutral: 'ធម្មតា',
  trade_feedback_negative: 'មិនល្អ',
  trade_feedback_unrated: 'មិនទាន់វាយតម្លៃ',
  trade_feedback_approved: 'បានបង្ហាញជាសាធារណៈ',
  trade_feedback_rejected: 'មិនទទួលយក',
  trade_feedback_pending: 'កំពុងពិនិត្យ',
  review_invitation_mobile_app: 'ចូលចិត្ត Vantorix ទេ? សូមវាយតម្លៃកម្មវិធីនៅក្នុងហាងកម្មវិធី។',

  // Ways to remind
  remind_via_app: 'ក្នុងកម្មវិធី',
  remind_via_phone: 'តាមការហៅទូរសព្ទ',
};
