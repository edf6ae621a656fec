/*
 * Adds to the sentences of p2pTradeNow the rest of the Persian wording for a trade: status labels,
 * deadlines, warnings, buttons, disputes, withdrawal, payment and proof. Callers look up one
 * merged table, so an entry from either file is reached the same way. Entries that build a string
 * take Values, while those that return markup take Nodes and place them as children. Many labels
 * here are also named inside sentences through ButtonName, so rewording a label changes how those
 * sentences read.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ButtonName, ExternalLink, Li, Ol, Ul, VText } from '@/ui/markup';
import { helpArticle, siteName } from '@/ui/markup/addresses';
import type { p2pTradeRoom as english } from '../en/p2pTradeRoom';
import { p2pTradeNow } from './p2pTradeNow';

/**
 * The spread comes first, so an entry below would silently replace one with the same key from
 * p2pTradeNow. Keep each key in one of the two files.
 */
export const p2pTradeRoom: Translated<typeof english> = {
  ...p2pTradeNow,

  // Where a trade stands
  trade_initialize: 'شروع',
  trade_seller_deposit: 'قفل شدن رمزارز',
  trade_wait_for_buyer: 'پذیرش خریدار',
  trade_seller_wait_for_payment: 'پرداخت خریدار',
  trade_seller_fiat_token_wait_for_payment: 'دریافت پول',
  // COIN in capitals is a different property from the coin other entries take. { COIN: 'BTC' }
  // fills the label, while { coin: 'BTC' } would print "undefined".
  trade_seller_release: ({ COIN }: Values<'COIN'>) => `تحویل ${COIN}`,
  status_aborted: 'شروع نشد',
  status_processing: 'در جریان',
  trade_status_stopped: 'متوقف‌شده',
  status_delivered: 'تحویل‌شده',
  statusAwaiting: 'در انتظار رمزارز',
  statusAwaitingFiat: 'در انتظار واریز',
  statusUnpaid: 'در انتظار پرداخت',
  statusPaid: 'پرداخت اعلام شد',
  statusReleased: 'انجام‌شده',
  processing: 'در حال بررسی پرداخت',
  money_transfer: 'انتقال پول',
  buyer_notices_payment: 'خریدار می‌گوید پرداخت کرده است',
  trade_decided_by_support: 'با تصمیم تیم پشتیبانی',
  the_buyer_canceled: 'خریدار لغو کرد',
  trade_canceled_automatically: 'خودکار لغو شد',
  trade_cancelled_title: 'این معامله تمام شده است',
  trade_cancelled_automatically_title: 'مهلت تمام شد و این معامله لغو شد',
  invalid_recipient: 'حساب گیرنده وجود ندارد',
  trade_disputed_title: 'مورد اعتراض',
  trade_seller_unpaid: 'در انتظار پرداخت',
  trade_seller_unpaid_fiat_token: 'در انتظار پرداخت خریدار به شما',
  fiat_deposit_step_complete_title: 'انجام شد',
  // A finished trade is told in four ways: the fiat_token pair speaks of depositing and
  // withdrawing, the coin pair of buying and selling. The next four titles repeat these with an
  // amount in front.
  trade_deposit_fiat_token_released_title: ({ coin }: Values<'coin'>) => `${coin} واریز کردید`,
  trade_buy_coin_released_title: ({ coin }: Values<'coin'>) => `${coin} خریدید`,
  trade_sell_fiat_token_released_title: ({ coin }: Values<'coin'>) => `${coin} برداشت کردید`,
  trade_sell_coin_released_title: ({ coin }: Values<'coin'>) => `${coin} فروختید`,
  // Both values are printed as passed, with no rounding or grouping here: amount "0.5" and coin
  // "BTC" give "0.5 BTC" followed by the verb.
  trade_deposited_released_title: ({ amount, coin }: Values<'amount' | 'coin'>) => `${amount} ${coin} واریز کردید`,
  trade_bought_released_title: ({ amount, coin }: Values<'amount' | 'coin'>) => `${amount} ${coin} خریدید`,
  trade_withdrawn_released_title: ({ amount, coin }: Values<'amount' | 'coin'>) => `${amount} ${coin} برداشت کردید`,
  trade_sold_released_title: ({ amount, coin }: Values<'amount' | 'coin'>) => `${amount} ${coin} فروختید`,
  transaction_successful: 'انجام شد',
  transaction_failed: 'لغو شد',
  transaction_processing: 'در جریان',
  pickingBuyerStatusUnpaid: 'معامله را بپذیرید',
  pickingBuyerStatusPicked: 'پول را بفرستید',
  pickingBuyerStatusUnpicked: 'معامله را نپذیرفتید',
  pickingSellerStatusUnpaid: 'در انتظار پذیرش خریدار',
  pickingSellerStatusPicked: 'خریدار در حال پرداخت است',
  pickingSellerStatusUnpicked: 'خریدار معامله را نپذیرفت',

  // What has to happen now, and how long there is
  trade_time_left: 'مهلت پرداخت',
  time_left_to_transfer: 'مهلت انتقال پول',
  time_left_to_pick: 'مهلت پذیرفتن',
  trade_receiving_time_left: 'مهلت خریدار برای پرداخت',
  trade_receiving_time_left_fiat_token: 'مهلت خریدار برای پرداخت به شما',
  trade_confirm_in_time: 'مهلت بررسی پرداخت',
  trade_deposit_seller_message: 'مهلت واریز رمزارز شما',
  trade_waiting_seller_confirmation_payment: () => (
    <VText>
      <VText bold>مهلت</VText> فروشنده برای تأیید پرداخت شما
    </VText>
  ),
  trade_disputed_buyer_title_message: 'تیم پشتیبانی این معامله را بررسی می‌کند.',
  trade_disputed_seller_title_message: 'تیم پشتیبانی این معامله را بررسی می‌کند.',
  trade_disputed_buyer_warning:
    'اگر پرداخت کرده‌اید، همین حالا عکس رسید را در گفتگو بفرستید. بدون آن ممکن است رمزارز به فروشنده برگردد. بیرون از این گفتگو هیچ توافقی نکنید.',
  trade_disputed_only_here: 'بیرون از این گفتگو هیچ توافقی نکنید.',
  trade_seller_banned: ({ seller }: Values<'seller'>) =>
    `${seller} الان نمی‌تواند معامله کند و تیم پشتیبانی این معامله را بررسی می‌کند. رمزارز قفل می‌ماند.`,
  // CURRENCY is what the buyer pays in and coin is what the seller gives, so swapping them turns
  // the deal round. The explicit space before the bold part is needed, because JSX drops
  // whitespace at a line break and the words would run together.
  trade_seller_wait_for_buyer_to_deposit_fiat: ({ CURRENCY, coin }: Nodes<'CURRENCY' | 'coin'>) => (
    <VText>
      خریدار دارد {CURRENCY} را برای خرید {coin} شما واریز می‌کند. همین که برسد،{' '}
      <VText bold>پول خودکار به شما پرداخت می‌شود</VText>. لازم نیست کاری بکنید.
    </VText>
  ),
  // The trade starts when the network confirms the deposit, not when the seller sends it.
  // trade_deposit_time_left states the same rule in other words, so change both together.
  trade_deposit: ({ buyer_username, coin, coin_amount }: Nodes<'buyer_username' | 'coin' | 'coin_amount'>) => (
    <VText>
      به نشانی زیر <VText bold>{coin_amount}</VText> {coin} بفرستید تا آن را برای معامله نگه داریم. معاملهٔ شما با{' '}
      <VText bold>{buyer_username}</VText> همین که شبکه واریز را تأیید کند شروع می‌شود.
    </VText>
  ),
  trade_deposit_time_left: ({
    buyer_username,
    coin,
    coin_amount,
  }: Nodes<'buyer_username' | 'coin' | 'coin_amount'>) => (
    <VText>
      <VText bold>{coin_amount}</VText> {coin} به نشانی زیر بفرستید تا معامله را شروع کنیم. معاملهٔ شما با{' '}
      <VText bold>{buyer_username}</VText> همین که شبکه واریز را تأیید کند شروع می‌شود.
    </VText>
  ),
  // A late deposit ends the trade but does not lose the money, which goes to the wallet of the
  // same currency. That is why CURRENCY appears twice.
  trade_please_deposit: ({ CURRENCY }: Values<'CURRENCY'>) =>
    `${CURRENCY} خود را همان‌طور که پایین آمده واریز کنید. اگر دیر برسد، معامله لغو می‌شود و پول به کیف پول ${CURRENCY} شما می‌رود.`,
  // payment_window is a bare number of minutes, since the sentence supplies the unit: 30 reads as
  // "30 minutes" in both places. Paying is not enough by itself; without the button press in that
  // time the coin goes back to the seller.
  mark_as_paid_on_time: ({ coin, payment_window }: Nodes<'coin' | 'payment_window'>) => (
    <VText>
      شما {payment_window} دقیقه مهلت دارید که به فروشنده بپردازید و «<ButtonName of="trade_mark_as_paid" />» را بزنید.
      اگر بپردازید اما «<ButtonName of="trade_mark_as_paid" />» را ظرف {payment_window} دقیقه نزنید، {coin} به فروشنده
      برمی‌گردد و ممکن است پولتان را از دست بدهید.
    </VText>
  ),
  // The label of trade_release says that the money has been received, and pressing it hands over
  // the coin for good. So the condition is money in the account, not a message from the buyer.
  release_when_get_paid: ({ coin }: Nodes<'coin'>) => (
    <VText>
      «<ButtonName of="trade_release" />» را فقط وقتی بزنید که پول در حسابتان باشد. با آن {coin} شما به خریدار تحویل
      داده می‌شود و این کار برگشت‌پذیر نیست.
    </VText>
  ),
  // The label of upload_proof is a noun, "payment receipt", used here as the object of "add".
  // Turning that label into a command would break the grammar here and in
  // trade_unpaid_buyer_warning_proof.
  trade_unpaid_buyer_warning: () => (
    <VText>
      اول مبلغ کامل را بفرستید. بعد <ButtonName of="upload_proof" /> را اضافه کنید و «
      <ButtonName of="trade_mark_as_paid" />» را بزنید تا معامله به‌موقع انجام شود.
    </VText>
  ),
  trade_unpaid_buyer_warning_proof: () => (
    <VText>
      بعد از پرداخت، <ButtonName of="upload_proof" /> را اضافه کنید.
    </VText>
  ),
  // Opens with "then", so it makes sense only after an earlier step such as
  // trade_unpaid_buyer_warning_proof.
  trade_unpaid_buyer_warning_submit: () => (
    <VText>
      بعد «<ButtonName of="trade_mark_as_paid" />» را بزنید تا فروشنده باخبر شود.
    </VText>
  ),
  // The label is handed in instead of being named by key, so the caller must pass the exact words
  // of the button that the reader is told to look for below.
  trade_warning_confirm_payment: ({ button_text }: Nodes<'button_text'>) => (
    <VText>
      بعد از پرداخت، «<VText bold>{button_text}</VText>» را در پایین بزنید. وگرنه معامله پس از 15 دقیقه خودکار لغو می‌شود
      و ممکن است پولی را که فرستاده‌اید از دست بدهید.
    </VText>
  ),
  // The order of the two buttons matters: reopen the trade, then declare the payment, without
  // paying twice. Support is named for a trade that can no longer be reopened.
  trade_reopen_alert: () => (
    <VText>
      قبلاً پرداخت کرده‌اید؟ «<ButtonName of="trade_reopen" />» و بعد «<ButtonName of="trade_mark_as_paid" />» را بزنید.
      بار دوم پرداخت نکنید. اگر معامله دیگر باز نمی‌شود، یا برای هر چیز دیگری، «<ButtonName of="contact_support" />» را
      بزنید.
    </VText>
  ),
  trade_only_this_account:
    'فقط به حسابی بپردازید که در این معامله نشان داده شده است. اگر پیامی یا شرایط معامله حساب دیگری را نام می‌برد، به آن پرداخت نکنید.',
  // A transfer to another bank late at night may land the next morning, possibly after the time is
  // up. Declaring it at once with a receipt bridges that gap; without the receipt the coin may go
  // back to the seller first.
  trade_banks_rest_at_night: () => (
    <VText>
      انتقال به بانک دیگر در آخر شب شاید تا صبح روز بعد نرسد. همین که پول را فرستادید، «
      <ButtonName of="trade_mark_as_paid" />» را بزنید و رسید را اضافه کنید: بدون رسید، ممکن است پیش از رسیدن پولتان
      رمزارز به فروشنده برگردد.
    </VText>
  ),
  // The payment is found by this description, so a shortened or edited one can leave the money
  // unmatched.
  trade_content_transfer_exactly: () => (
    <VText>
      شرح انتقال را <VText bold>دقیقاً همان‌طور که هست</VText> کپی کنید تا پرداختتان پیدا شود.
    </VText>
  ),
  // The line break after the bold warning would vanish in JSX, so the non-breaking space is what
  // separates the warning from the sentence.
  phone_number_warning: ({ phone_number }: Nodes<'phone_number'>) => (
    <VText>
      <VText bold color="danger">
        هشدار:
      </VText>
      &nbsp;فقط پولی را بپذیرید که از حساب متصل به شمارهٔ تلفن {phone_number} آمده باشد. هر پول دیگری شاید کلاهبرداری
      باشد.
    </VText>
  ),
  // Counting zeros catches a short payment that looks right at a glance: 100,000 differs from
  // 1,000,000 by one zero but is a tenth of it.
  warning_before_release_trade: () => (
    <VText>
      <VText bold>مراقب کلاهبرداری باشید! </VText>کلاهبردار شاید خیلی کمتر از مبلغ توافق‌شده بفرستد. پیش از تحویل دادن هر
      چیزی، مبلغ را در حسابتان ببینید و همهٔ «0»ها را بشمارید.
    </VText>
  ),
  go_to_merchant_charge: 'بازگشت به پرداخت',
  go_to_investments: 'بازگشت به سرمایه‌گذاری‌ها',

  // Buttons and their questions
  trade_mark_as_paid: 'به فروشنده پرداخت کردم',
  trade_release: 'پول را دریافت کردم',
  trade_cancel: 'لغو معامله',
  remittance_trade_cancel: 'لغو انتقال',
  trade_reopen: 'باز کردن دوبارهٔ معامله',
  boolean_yes: 'بله',
  boolean_no: 'خیر',
  other_confirmation: 'تأیید کنید',
  trade_confirm_fully_paid: 'مبلغ کامل را فرستاده‌اید؟',
  trade_not_yet_received_payment: 'پول را دریافت نکرده‌ام',
  view_your_balance: 'دیدن موجودی',
  back_to_your_investment: 'بازگشت به سرمایه‌گذاری',
  // The page title follows a colon instead of being worked into the sentence, so a title of
  // whatever form fits without changing the grammar.
  back_to_page: ({ page }: Values<'page'>) => `بازگشت: ${page}`,
  complete_your_order: 'تکمیل سفارش',
  trade_remind: 'یادآوری',
  // The question to which remind_via_app and remind_via_phone, at the end of this table, are the
  // answers.
  trade_remind_username_via: ({ username }: Values<'username'>) => `چطور به ${username} یادآوری کنیم؟`,
  report_a_user: ({ username }: Values<'username'>) => `گزارش ${username}`,
  reported: 'گزارش شد',
  // Promises that the support team alone sees the report. If anybody else were given access to it,
  // this sentence would have to change.
  report_dialog_desc: ({ username }: Values<'username'>) =>
    `بنویسید ${username} چه کرده است. فقط تیم پشتیبانی این را می‌بیند.`,
  DIALOGS_CLOSE: 'بستن',
  DIALOGS_NOTIFICATION: 'اطلاعیه',
  fiat_agency_registration: 'نماینده شوید',

  // Disputes
  dispute_trade_dispute: 'ثبت اعتراض',
  dispute_trade_confirm_have_problem: 'چه مشکلی پیش آمد؟',
  dispute_trade_confirm_dont_see_deposit: 'پرداختی به دستم نرسیده است',
  dispute_trade_confirm_dont_see_depositor_name: 'نام فرستنده نیامده یا فرق دارد',
  dispute_trade_buyer_sent_incorrect_amount: 'خریدار مبلغ اشتباه فرستاده است',
  dispute_trade_send_money_from_suspicious_account: 'پول از حساب مشکوکی آمده است',
  dispute_trade_already_paid: 'پرداخت کرده‌ام، اما فروشنده رمزارز را تحویل نداده است',
  dispute_have_successful_remittance_receipt: 'رسیدی دارم که نشان می‌دهد پرداخت انجام شده است',
  dispute_trade_already_paid_with_successful_remittance_receipt:
    'پرداخت کرده‌ام و رسید دارم، اما فروشنده رمزارز را تحویل نداده است',
  dispute_trade_information_payment_is_incorrect: 'اطلاعات پرداخت فروشنده اشتباه است',
  dispute_trade_dispute_not_to_negotiate:
    'این اعتراض را به خاطر یک مشکل واقعی ثبت می‌کنم، نه برای چانه زدن دوباره سر قیمت',

  // The coin on its way
  btc_sent_internally: ({ coin }: Values<'coin'>) => `${coin} به کیف پولی در Vantorix می‌رود که انتخاب کرده‌اید.`,
  // The key says btc, but the text prints the coin it is given: coin "ETH" reads as ETH having
  // arrived. The same holds for the other btc keys in this group.
  btc_credited: ({ coin }: Values<'coin'>) => `${coin} به کیف پول شما رسید.`,
  coin_withdrawal_will_be_sent_to: ({ coin }: Values<'coin'>) => `نشانی برای ${coin} شما`,
  btc_will_be_sent_in: ({ coin }: Values<'coin'>) => `زمان مانده تا ارسال ${coin} شما`,
  trade_btc_withdrew_to: ({ coin }: Values<'coin'>) => `${coin} شما به این نشانی ارسال شد`,
  trade_btc_will_be_withdrawn_to: ({ address, coin }: Nodes<'address' | 'coin'>) => (
    <VText>
      وقتی معامله انجام شود، {coin} شما به <VText bold>{address}</VText> ارسال می‌شود.
    </VText>
  ),
  // On networks that use destination tags, many holders can share one address and the tag tells
  // them apart. Address and tag therefore belong in one sentence, as coin sent without the tag may
  // not be credited to its owner.
  trade_btc_will_be_withdrawn_to_with_destination_tag: ({
    address,
    coin,
    destination_tag,
  }: Nodes<'address' | 'coin' | 'destination_tag'>) => (
    <VText>
      وقتی معامله انجام شود، {coin} شما به <VText bold>{address}</VText>&nbsp;ارسال می‌شود، با تگ مقصد{' '}
      <VText bold>{destination_tag}</VText>.
    </VText>
  ),
  trade_completed_price_receive_confirm: ({ currentPrice, receiveCoin }: Nodes<'currentPrice' | 'receiveCoin'>) => (
    <VText>
      <VText>قیمت اکنون:</VText> {currentPrice}. <VText>دریافت می‌کنید: {receiveCoin}.</VText>
    </VText>
  ),
  your_coin_withdrawal_address: 'مقصد رمزارز شما',
  // Malware can swap an address while it is being copied, so the reader is asked to compare the
  // address shown with their own instead of relying on the paste.
  coin_address_virus_warning: ({ COIN }: Values<'COIN'>) =>
    `بررسی کنید که این نشانی ${COIN} خودتان باشد. اگر دستگاهتان ویروس داشته باشد، شاید هنگام کپی نشانی را عوض کرده باشد.`,
  deposit_address: 'نشانی واریز',
  choose_network: 'انتخاب شبکه',
  // Coin and network must both match: the right coin sent over another network is lost. When the
  // network is not known, trade_deposit_network_unknown is the text to show, as it tells the
  // reader to send nothing yet.
  trade_deposit_network_warning: ({ coin, network }: Values<'coin' | 'network'>) =>
    `فقط ${coin} و فقط روی شبکهٔ ${network} بفرستید. رمزارزی که روی شبکهٔ دیگری بفرستید از دست می‌رود.`,
  trade_deposit_network_unknown:
    'هنوز چیزی نفرستید. نمی‌دانیم این نشانی روی کدام شبکه است. اول با تیم پشتیبانی تماس بگیرید.',

  // Facts of a trade
  trade_ref: ({ ref }: Values<'ref'>) => `معاملهٔ ${ref}`,
  trade_ref_title: 'شمارهٔ معامله',
  trade_trade_with: 'معامله با',
  trade_deposit_code: 'شمارهٔ واریز',
  withdrawal_code: ({ ref }: Values<'ref'>) => `برداشت ${ref}`,
  quantity_sent: 'می‌فرستید',
  quantity_received: 'می‌گیرید',
  deposit_fee: 'کارمزد واریز',
  estimated_transfer_fee: 'کارمزد تقریبی انتقال',
  transaction_tds_deduction_operation: 'مالیات (TDS)',
  p2p_trade_amount_before_tds_deduction: 'پیش از مالیات',
  supported_fiat_point: 'پاداش',
  copied_to_clipboard: 'کپی شد',
  live_chat: 'گفتگو',
  trade_to: 'به',
  trade_to_fiat_token: 'به کیف پول شما',
  trade_fiat_amount_as_buyer: 'می‌پردازید',
  trade_fiat_amount_as_seller: 'می‌گیرید',
  trade_fiat_amount_as_maker_buyer: 'می‌فرستید',
  trade_fiat_amount_as_taker_buyer: 'واریز می‌کنید',
  trade_fiat_amount_as_taker_seller: 'برداشت می‌کنید',
  similar_vtxes: 'پول‌هایی که رسیده',
  transaction_amount: 'مبلغ',
  transaction_description: 'شرح',

  // Paying
  bank_payment_ref: 'شرح انتقال',
  // Advice rather than a condition, whatever the key suggests: a buyer with an account at the same
  // bank is told to use it because the money usually arrives at once.
  notice_buyer_same_bank_required: ({ bank_name }: Values<'bank_name'>) =>
    `حساب فروشنده در ${bank_name} است. اگر شما هم آنجا حساب دارید، از همان بپردازید: پول معمولاً همان لحظه می‌رسد.`,
  // bank_name is the bank that cannot take this payment, suggested_bank_name the one to use.
  // Swapped, they would send the buyer to the bank that fails.
  mesh_bank_name_failed_auto_suggestion: ({
    bank_name,
    suggested_bank_name,
  }: Values<'bank_name' | 'suggested_bank_name'>) =>
    `هیچ حسابی در ${bank_name} نمی‌تواند این پرداخت را بگیرد. آن را به ${suggested_bank_name} بفرستید؛ شاید بیشتر طول بکشد.`,
  // Tells the seller what hangs on the buyer's balance: if it is enough, the trade completes at
  // once; if not, the coin is not locked and can be sold to somebody else.
  suggest_seller_use_fiat_wallet: ({ currency }: Nodes<'currency'>) => (
    <VText>
      وقتی با <ExternalLink href={helpArticle(2203411, 'en')}>کیف پول {currency} در Vantorix</ExternalLink> می‌فروشید،
      اگر موجودی خریدار کافی باشد معامله فوری انجام می‌شود. اگر کافی نباشد، رمزارز شما را قفل نمی‌کنیم و می‌توانید آن را به
      کس دیگری بفروشید.
    </VText>
  ),
  // The buyer's side of the same hint. A late deposit still raises the balance, so it can serve
  // the next trade. Both hints link to the same article number, so change it in both.
  suggest_buyer_use_fiat_wallet: ({ currency }: Nodes<'currency'>) => (
    <VText>
      وقتی از <ExternalLink href={helpArticle(2203411, 'en')}>کیف پول {currency} در Vantorix</ExternalLink> می‌پردازید،
      اگر واریز شما به‌موقع برسد معامله فوری انجام می‌شود. اگر دیر برسد، {currency} به موجودی شما اضافه می‌شود و معاملهٔ
      بعدی شما می‌تواند فوری باشد.
    </VText>
  ),
  deposit_will_be_post_processed: ({ currency }: Values<'currency'>) =>
    `این معامله تمام شده، اما واریز ${currency} شما از دست نرفته است. وقتی برسد، آن را به کیف پولتان اضافه می‌کنیم.`,
  ready_to_transfer: 'آمادهٔ پرداخت هستم',
  i_will_input_amount: 'دقیقاً این مبلغ را می‌فرستم',
  i_will_input_memo: 'این شرح انتقال را می‌نویسم',
  please_input: ({ value }: Values<'value'>) => `${value} را وارد کنید`,
  // memo is passed in, while the names to leave out are fixed examples in the sentence and stay
  // the same whichever coin is traded.
  notice_dont_mention_crypto: ({ memo }: Nodes<'memo'>) => (
    <VText>
      در شرح انتقال <VText bold>{memo}</VText> را بنویسید و هیچ چیزی دربارهٔ رمزارز ننویسید، مثل Vantorix، BTC، USDT یا
      ETH.
    </VText>
  ),
  bank_transfer_submission_instruction: () => (
    <VText>
      <Ul>
        <Li>تأییدیهٔ بانک خود را برای این انتقال بارگذاری کنید. باید مبلغ، تاریخ و هر دو نام در آن باشد.</Li>
      </Ul>
    </VText>
  ),
  // The buyer writes this phrase and cash_deposit_verification_instruction has the seller look for
  // it, so both must be given the same COIN, seller and ref. The steps depend on their order:
  // write, tear, then photograph both halves.
  cash_deposit_submission_instruction: ({ COIN, ref, seller }: Nodes<'COIN' | 'ref' | 'seller'>) => (
    <VText>
      <Ol>
        <Li>
          روی رسید بنویسید: «خرید {COIN} از {seller} {ref} در {siteName()} (IRREVERSIBLE)»
        </Li>
        <Li>رسید را از وسط پاره کنید.</Li>
        <Li>از هر دو نیمه عکسی واضح بگیرید و اینجا بارگذاری کنید.</Li>
      </Ol>
    </VText>
  ),
  // The phrase may be in another language because the buyer may have read the instruction in a
  // different translation. IRREVERSIBLE stays in Latin letters in both entries, which leaves the
  // seller one fixed word to look for.
  cash_deposit_verification_instruction: ({ COIN, ref, seller }: Nodes<'COIN' | 'ref' | 'seller'>) => (
    <>
      <VText>پرداخت را فقط وقتی تأیید کنید که در عکس رسید این‌ها باشد:</VText>
      <Ol>
        <Li>
          نوشتهٔ «خرید {COIN} از {seller} {ref} در {siteName()} (IRREVERSIBLE)»، به هر زبانی
        </Li>
        <Li>هر دو نیمهٔ رسید پاره‌شده، کاملاً واضح</Li>
      </Ol>
    </>
  ),
  payment_receipt: 'رسید پرداخت',

  // Messages and proofs
  message_send_message_to_s: ({ user }: Values<'user'>) => `پیام به ${user}`,
  upload_proof: 'رسید پرداخت',
  chat_picture_seen_by: 'خریدار این عکس را می‌بیند و اگر اعتراضی ثبت شود، تیم پشتیبانی هم آن را می‌بیند.',
  upload_proof_desc: 'عکس رسید کمک می‌کند فروشنده پرداختتان را بررسی کند و اگر اعتراضی ثبت شود، مدرک شماست.',
  // A picture can be forged, so the seller is told to make sure the money really came. The warning
  // is part of the title, so it is shown wherever the title is.
  trade_proofs_of: ({ partner }: Values<'partner'>) =>
    `عکس‌های ${partner}. عکس را می‌شود جعل کرد، پس بررسی کنید که پول واقعاً به شما رسیده باشد.`,
  trade_no_proofs_of: ({ partner }: Values<'partner'>) => `${partner} هنوز عکس رسید را اضافه نکرده است.`,
  check_receipt_proof: 'این رسید پرداخت من است',
  other_proof: 'این چیز دیگری است',
  images_only: 'فقط عکس',
  card_code: 'کد کارت هدیه ·',

  // What the two think of each other
  trade_feedback_from: ({ user }: Values<'user'>) => `نظر ${user}`,
  // Names who has yet to rate, in a full sentence; trade_feedback_unrated is the short label for a
  // missing rating.
  trade_feedback_not_yet_rated: ({ user }: Values<'user'>) => `${user} هنوز به این معامله امتیاز نداده است.`,
  trade_feedback_positive: 'خوب',
  trade_feedback_neutral: 'معمولی',
  trade_feedback_negative: 'بد',
  trade_feedback_unrated: 'بدون امتیاز',
  trade_feedback_approved: 'منتشرشده',
  trade_feedback_rejected: 'پذیرفته نشد',
  trade_feedback_pending: 'در حال بررسی',
  review_invitation_mobile_app: 'از Vantorix راضی هستید؟ در فروشگاه به برنامه امتیاز بدهید.',

  // Ways to remind
  remind_via_app: 'در برنامه',
  remind_via_phone: 'با تماس تلفنی',
};
