/*
 * Holds the Thai wording for a P2P trade that is already under way: step and status labels,
 * countdowns, warnings, buttons, dispute reasons, coin delivery, payment instructions, proofs and
 * ratings. Fixed sentences are plain strings, while sentences that carry details of the trade are
 * functions which take those details as named arguments and return a string or markup. Nothing
 * here picks a sentence or keeps state: the caller chooses the key and supplies names, amounts and
 * times, which are inserted as given. Several markup entries refer to a button by its key instead
 * of typing its label a second time.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ButtonName, ExternalLink, Li, Ol, Ul, VText } from '@/ui/markup';
import { helpArticle, siteName } from '@/ui/markup/addresses';
import type { p2pTradeRoom as english } from '../en/p2pTradeRoom';
import { p2pTradeNow } from './p2pTradeNow';

/**
 * The entries of p2pTradeNow are spread first, so a key written out below replaces one of the same
 * name from there; moving the spread to the end would reverse that. The English table is imported
 * as a type only, so it gives the compiler a shape to check against and loads no English text from
 * here.
 */
export const p2pTradeRoom: Translated<typeof english> = {
  ...p2pTradeNow,

  // Where a trade stands
  trade_initialize: 'เริ่ม',
  trade_seller_deposit: 'ล็อกเหรียญ',
  trade_wait_for_buyer: 'ผู้ซื้อตอบรับ',
  trade_seller_wait_for_payment: 'ผู้ซื้อจ่ายเงิน',
  trade_seller_fiat_token_wait_for_payment: 'คุณได้รับเงิน',
  // Argument names are case-sensitive: this entry reads COIN, while the title entries further down
  // read coin. With COIN as "BTC" the label ends in "BTC", after the Thai verb for handing over.
  trade_seller_release: ({ COIN }: Values<'COIN'>) => `ส่งมอบ ${COIN}`,
  status_aborted: 'ไม่ได้เริ่ม',
  status_processing: 'กำลังดำเนินการ',
  trade_status_stopped: 'หยุดแล้ว',
  status_delivered: 'ส่งถึงแล้ว',
  statusAwaiting: 'กำลังรอเหรียญ',
  statusAwaitingFiat: 'กำลังรอเงินฝาก',
  statusUnpaid: 'กำลังรอการชำระเงิน',
  statusPaid: 'แจ้งว่าจ่ายแล้ว',
  statusReleased: 'เสร็จแล้ว',
  processing: 'กำลังตรวจสอบการชำระเงิน',
  money_transfer: 'โอนเงิน',
  buyer_notices_payment: 'ผู้ซื้อแจ้งว่าจ่ายแล้ว',
  trade_decided_by_support: 'ทีมช่วยเหลือของเราตัดสินแล้ว',
  the_buyer_canceled: 'ผู้ซื้อยกเลิก',
  trade_canceled_automatically: 'ยกเลิกอัตโนมัติ',
  trade_cancelled_title: 'รายการนี้จบแล้ว',
  trade_cancelled_automatically_title: 'หมดเวลา รายการนี้จึงถูกยกเลิก',
  invalid_recipient: 'ไม่มีบัญชีผู้รับนี้',
  trade_disputed_title: 'มีเรื่องร้องเรียน',
  trade_seller_unpaid: 'กำลังรอการชำระเงิน',
  trade_seller_unpaid_fiat_token: 'กำลังรอผู้ซื้อจ่ายเงินให้คุณ',
  fiat_deposit_step_complete_title: 'เสร็จแล้ว',
  // These four titles are for a finished trade whose amount is not mentioned; the four after them
  // say the same with an amount. For a fiat token the verbs change: getting it reads as a deposit
  // and selling it reads as a withdrawal, because to the user it is money moving in or out of a
  // wallet.
  trade_deposit_fiat_token_released_title: ({ coin }: Values<'coin'>) => `คุณฝาก ${coin} แล้ว`,
  trade_buy_coin_released_title: ({ coin }: Values<'coin'>) => `คุณซื้อ ${coin} แล้ว`,
  trade_sell_fiat_token_released_title: ({ coin }: Values<'coin'>) => `คุณถอน ${coin} แล้ว`,
  trade_sell_coin_released_title: ({ coin }: Values<'coin'>) => `คุณขาย ${coin} แล้ว`,
  // The amount comes before the coin with one space between, so "0.5" and "BTC" read "0.5 BTC". No
  // rounding or digit grouping happens here, so the amount has to arrive already formatted and
  // without its unit, or the unit would appear twice.
  trade_deposited_released_title: ({ amount, coin }: Values<'amount' | 'coin'>) => `คุณฝาก ${amount} ${coin} แล้ว`,
  trade_bought_released_title: ({ amount, coin }: Values<'amount' | 'coin'>) => `คุณซื้อ ${amount} ${coin} แล้ว`,
  trade_withdrawn_released_title: ({ amount, coin }: Values<'amount' | 'coin'>) => `คุณถอน ${amount} ${coin} แล้ว`,
  trade_sold_released_title: ({ amount, coin }: Values<'amount' | 'coin'>) => `คุณขาย ${amount} ${coin} แล้ว`,
  transaction_successful: 'เสร็จแล้ว',
  transaction_failed: 'ยกเลิกแล้ว',
  transaction_processing: 'กำลังดำเนินการ',
  pickingBuyerStatusUnpaid: 'ตอบรับรายการ',
  pickingBuyerStatusPicked: 'โอนเงิน',
  pickingBuyerStatusUnpicked: 'คุณไม่ได้ตอบรับรายการ',
  pickingSellerStatusUnpaid: 'กำลังรอผู้ซื้อตอบรับ',
  pickingSellerStatusPicked: 'ผู้ซื้อกำลังจ่ายเงิน',
  pickingSellerStatusUnpicked: 'ผู้ซื้อไม่ได้ตอบรับรายการ',

  // What has to happen now, and how long there is
  trade_time_left: 'เวลาที่เหลือให้จ่ายเงิน',
  time_left_to_transfer: 'เวลาที่เหลือให้โอนเงิน',
  time_left_to_pick: 'เวลาที่เหลือให้ตอบรับ',
  trade_receiving_time_left: 'เวลาที่เหลือให้ผู้ซื้อจ่ายเงิน',
  trade_receiving_time_left_fiat_token: 'เวลาที่เหลือให้ผู้ซื้อจ่ายเงินให้คุณ',
  trade_confirm_in_time: 'เวลาที่เหลือให้ตรวจสอบการชำระเงิน',
  trade_deposit_seller_message: 'เวลาที่เหลือให้ฝากเหรียญของคุณ',
  // Takes no arguments but is still a function, like the other markup entries, so the elements are
  // built when the sentence is shown and not when the table loads. Only the words for "time left"
  // are bold.
  trade_waiting_seller_confirmation_payment: () => (
    <VText>
      <VText bold>เวลาที่เหลือ</VText> ให้ผู้ขายยืนยันการชำระเงินของคุณ
    </VText>
  ),
  trade_disputed_buyer_title_message: 'ทีมช่วยเหลือของเรากำลังดูรายการนี้',
  trade_disputed_seller_title_message: 'ทีมช่วยเหลือของเรากำลังดูรายการนี้',
  trade_disputed_buyer_warning: 'ถ้าคุณจ่ายแล้ว ให้ส่งรูปสลิปในแชทเดี๋ยวนี้ ถ้าไม่มีสลิป เหรียญอาจกลับไปที่ผู้ขาย อย่าตกลงอะไรนอกแชทนี้',
  trade_disputed_only_here: 'อย่าตกลงอะไรนอกแชทนี้',
  // Returns a plain string, so the seller's name has to be text; an element placed in a template
  // literal would print as "[object Object]". The closing words say the coins stay locked, which
  // tells the buyer that the seller's suspension does not send them back.
  trade_seller_banned: ({ seller }: Values<'seller'>) =>
    `${seller} ซื้อขายไม่ได้ในขณะนี้ ทีมช่วยเหลือของเราจึงกำลังตรวจสอบรายการนี้ เหรียญยังล็อกอยู่`,
  // For a seller whose buyer pays by deposit: the bold part promises the money automatically and
  // the ending says there is nothing to do. It must not be swapped with release_when_get_paid,
  // which is for a seller who has to check a bank account and press a button.
  trade_seller_wait_for_buyer_to_deposit_fiat: ({ CURRENCY, coin }: Nodes<'CURRENCY' | 'coin'>) => (
    <VText>
      ผู้ซื้อกำลังฝาก {CURRENCY} เพื่อซื้อ {coin} ของคุณ ทันทีที่เงินเข้า <VText bold>คุณจะได้รับเงินโดยอัตโนมัติ</VText> คุณไม่ต้องทำอะไร
    </VText>
  ),
  // Tells the seller that the trade starts when the network confirms the deposit, not when the
  // coins are sent. The explicit space at the end of the first line is needed because JSX drops a
  // line break next to a tag, which would glue the text to the username.
  trade_deposit: ({ buyer_username, coin, coin_amount }: Nodes<'buyer_username' | 'coin' | 'coin_amount'>) => (
    <VText>
      ส่ง <VText bold>{coin_amount}</VText> {coin} ไปยังที่อยู่ด้านล่าง เราจะเก็บไว้ให้รายการนี้ รายการซื้อขายกับ{' '}
      <VText bold>{buyer_username}</VText> จะเริ่มทันทีที่เครือข่ายยืนยันเหรียญที่ฝากแล้ว
    </VText>
  ),
  // Shares its second sentence with trade_deposit but leaves out the promise that the coins are
  // held for the trade. A change to when a trade starts has to be made in both.
  trade_deposit_time_left: ({
    buyer_username,
    coin,
    coin_amount,
  }: Nodes<'buyer_username' | 'coin' | 'coin_amount'>) => (
    <VText>
      ส่ง <VText bold>{coin_amount}</VText> {coin} ไปยังที่อยู่ด้านล่างเพื่อเริ่มรายการ รายการซื้อขายกับ{' '}
      <VText bold>{buyer_username}</VText> จะเริ่มทันทีที่เครือข่ายยืนยันเหรียญที่ฝากแล้ว
    </VText>
  ),
  // Explains what becomes of late money: the trade is cancelled, yet the sum goes to the user's
  // wallet in the same currency. CURRENCY is therefore inserted twice and has to read well both as
  // the money sent and as the name of the wallet.
  trade_please_deposit: ({ CURRENCY }: Values<'CURRENCY'>) =>
    `ฝาก ${CURRENCY} ของคุณตามที่แสดงด้านล่าง ถ้าเงินมาช้า รายการจะถูกยกเลิก และเงินจะเข้ากระเป๋า ${CURRENCY} ของคุณ`,
  // payment_window is a bare number, since the Thai word for minutes is already in the sentence:
  // 30 gives "30 นาที" in both places. The button is named twice on purpose, because paying
  // without pressing it still returns the coin to the seller and can cost the buyer the money.
  mark_as_paid_on_time: ({ coin, payment_window }: Nodes<'coin' | 'payment_window'>) => (
    <VText>
      คุณมีเวลา {payment_window} นาทีในการจ่ายเงินให้ผู้ขายและกด <ButtonName of="trade_mark_as_paid" /> แต่ถ้าจ่ายแล้วไม่กด{' '}
      <ButtonName of="trade_mark_as_paid" /> ภายใน {payment_window} นาที {coin} จะกลับไปที่ผู้ขาย และคุณอาจเสียเงิน
    </VText>
  ),
  // The order matters here: money in the account first, button second. Pressing hands over the
  // coin for good, so the wording must not suggest that the button merely reports something or can
  // be undone.
  release_when_get_paid: ({ coin }: Nodes<'coin'>) => (
    <VText>
      กด <ButtonName of="trade_release" /> เมื่อเงินเข้าบัญชีของคุณแล้วเท่านั้น ปุ่มนี้ส่งมอบ {coin} ของคุณให้ผู้ซื้อ และเรียกคืนไม่ได้
    </VText>
  ),
  // Gives the buyer the whole sequence in one sentence: transfer the full amount, attach the
  // proof, then press the paid button. The next two entries carry the last two steps separately,
  // so a change to the sequence touches all three.
  trade_unpaid_buyer_warning: () => (
    <VText>
      โอนเงินให้ครบจำนวนก่อน จากนั้นแนบ <ButtonName of="upload_proof" /> แล้วกด <ButtonName of="trade_mark_as_paid" />{' '}
      เพื่อให้รายการสำเร็จทันเวลา
    </VText>
  ),
  trade_unpaid_buyer_warning_proof: () => (
    <VText>
      แนบ <ButtonName of="upload_proof" /> เมื่อจ่ายเงินแล้ว
    </VText>
  ),
  // Opens with the Thai for "then", so it only makes sense after trade_unpaid_buyer_warning_proof
  // and cannot stand alone as a first instruction.
  trade_unpaid_buyer_warning_submit: () => (
    <VText>
      จากนั้นกด <ButtonName of="trade_mark_as_paid" /> เพื่อให้ผู้ขายรู้
    </VText>
  ),
  // The button's label comes in as button_text, not through a key as in the neighbouring warnings.
  // The caller has to pass exactly the label shown below the sentence, or the buyer will look for
  // a button that is not there.
  trade_warning_confirm_payment: ({ button_text }: Nodes<'button_text'>) => (
    <VText>
      กด <VText bold>{button_text}</VText> ด้านล่างเมื่อจ่ายเงินแล้ว ไม่อย่างนั้นรายการจะถูกยกเลิกอัตโนมัติหลัง 15 นาที
      และคุณอาจเสียเงินที่โอนไป
    </VText>
  ),
  // For a buyer who paid but whose trade has closed: reopen, then mark as paid, in that order. "Do
  // not pay again" stands between the steps and the support advice because reopening could
  // otherwise look like a request for a second transfer.
  trade_reopen_alert: () => (
    <VText>
      จ่ายเงินไปแล้วหรือ? กด <ButtonName of="trade_reopen" /> แล้วกด <ButtonName of="trade_mark_as_paid" /> อย่าจ่ายซ้ำ
      แต่ถ้าเปิดรายการอีกครั้งไม่ได้ หรือเป็นเรื่องอื่น ให้กด <ButtonName of="contact_support" />
    </VText>
  ),
  trade_only_this_account: 'จ่ายเข้าบัญชีที่แสดงในรายการนี้เท่านั้น ถ้าข้อความหรือเงื่อนไขบอกบัญชีอื่น อย่าจ่ายเข้าบัญชีนั้น',
  // Asks for the button to be pressed right after the transfer and not when the money lands, since
  // a late-night transfer between banks may arrive the next morning. The slip then stands in for
  // the money that is still on its way.
  trade_banks_rest_at_night: () => (
    <VText>
      เงินที่โอนข้ามธนาคารตอนดึกอาจเข้าในเช้าวันถัดไป ให้กด <ButtonName of="trade_mark_as_paid" /> ทันทีที่โอนเงินแล้ว และแนบสลิปด้วย
      ถ้าไม่มีสลิป เหรียญอาจกลับไปที่ผู้ขายก่อนที่เงินของคุณจะเข้า
    </VText>
  ),
  trade_content_transfer_exactly: () => (
    <VText>
      คัดลอกบันทึกช่วยจำ <VText bold>ให้ตรงทุกตัวอักษร</VText> เพื่อให้หาเงินของคุณพบ
    </VText>
  ),
  // JSX removes the line break after the bold warning, so the non-breaking space supplies the gap
  // and keeps the first words next to the warning label.
  phone_number_warning: ({ phone_number }: Nodes<'phone_number'>) => (
    <VText>
      <VText bold color="danger">
        คำเตือน:
      </VText>
      &nbsp;รับเงินจากบัญชีที่ผูกกับเบอร์โทรศัพท์ {phone_number} เท่านั้น เงินจากที่อื่นอาจเป็นการหลอกลวง
    </VText>
  ),
  // The advice to count every "0" is about sums that look alike: 150,000 against an agreed
  // 1,500,000 differs by a single zero, yet is a tenth of the price. The check belongs before the
  // release, which cannot be taken back.
  warning_before_release_trade: () => (
    <VText>
      <VText bold>ระวังมิจฉาชีพ</VText> มิจฉาชีพอาจโอนเงินมาน้อยกว่าที่ตกลงไว้มาก ก่อนส่งมอบเหรียญ ให้ตรวจยอดเงินในบัญชีของคุณ และนับ "0"
      ให้ครบทุกตัว
    </VText>
  ),
  go_to_merchant_charge: 'กลับไปที่การชำระเงินของคุณ',
  go_to_investments: 'กลับไปที่การลงทุนของคุณ',

  // Buttons and their questions
  trade_mark_as_paid: 'ฉันจ่ายเงินให้ผู้ขายแล้ว',
  trade_release: 'ฉันได้รับเงินแล้ว',
  trade_cancel: 'ยกเลิกรายการ',
  remittance_trade_cancel: 'ยกเลิกการโอน',
  trade_reopen: 'เปิดรายการอีกครั้ง',
  boolean_yes: 'ใช่',
  boolean_no: 'ไม่',
  other_confirmation: 'กรุณายืนยัน',
  trade_confirm_fully_paid: 'คุณโอนเงินครบจำนวนแล้วใช่หรือไม่?',
  trade_not_yet_received_payment: 'ฉันยังไม่ได้รับเงิน',
  view_your_balance: 'ดูยอดคงเหลือ',
  back_to_your_investment: 'กลับไปที่การลงทุนของคุณ',
  back_to_page: ({ page }: Values<'page'>) => `กลับไปที่: ${page}`,
  complete_your_order: 'ทำคำสั่งซื้อให้เสร็จ',
  trade_remind: 'เตือน',
  // A question whose answers are remind_via_app and remind_via_phone at the end of this table.
  // Those two are short phrases that answer "by which way", so reword the three together.
  trade_remind_username_via: ({ username }: Values<'username'>) => `ให้เราเตือน ${username} ทางไหน?`,
  report_a_user: ({ username }: Values<'username'>) => `รายงาน ${username}`,
  reported: 'รายงานแล้ว',
  report_dialog_desc: ({ username }: Values<'username'>) => `บอกเราว่า ${username} ทำอะไร มีแค่ทีมช่วยเหลือของเราที่เห็นข้อความนี้`,
  DIALOGS_CLOSE: 'ปิด',
  DIALOGS_NOTIFICATION: 'แจ้งให้ทราบ',
  fiat_agency_registration: 'สมัครเป็นตัวแทนรับฝากถอน',

  // Disputes
  dispute_trade_dispute: 'ยื่นเรื่องร้องเรียน',
  dispute_trade_confirm_have_problem: 'เกิดปัญหาอะไรขึ้น?',
  dispute_trade_confirm_dont_see_deposit: 'ฉันยังไม่ได้รับการชำระเงิน',
  dispute_trade_confirm_dont_see_depositor_name: 'ไม่มีชื่อผู้โอน หรือชื่อไม่ตรง',
  dispute_trade_buyer_sent_incorrect_amount: 'ผู้ซื้อโอนเงินผิดจำนวน',
  dispute_trade_send_money_from_suspicious_account: 'เงินมาจากบัญชีที่น่าสงสัย',
  dispute_trade_already_paid: 'ฉันจ่ายเงินแล้ว แต่ผู้ขายยังไม่ส่งมอบเหรียญ',
  dispute_have_successful_remittance_receipt: 'ฉันมีสลิปที่แสดงว่าโอนเงินสำเร็จ',
  dispute_trade_already_paid_with_successful_remittance_receipt: 'ฉันจ่ายเงินแล้วและมีสลิป แต่ผู้ขายยังไม่ส่งมอบเหรียญ',
  dispute_trade_information_payment_is_incorrect: 'ข้อมูลรับเงินของผู้ขายไม่ถูกต้อง',
  dispute_trade_dispute_not_to_negotiate: 'ฉันร้องเรียนเพราะมีปัญหาจริง ไม่ใช่เพื่อต่อรองราคาใหม่',

  // The coin on its way
  btc_sent_internally: ({ coin }: Values<'coin'>) => `${coin} จะไปที่กระเป๋า Vantorix ที่คุณเลือก`,
  // The btc in this key and its neighbours is only part of the name. The coin shown is whatever is
  // passed in, so "ETH" works just as well.
  btc_credited: ({ coin }: Values<'coin'>) => `${coin} เข้ากระเป๋าของคุณแล้ว`,
  coin_withdrawal_will_be_sent_to: ({ coin }: Values<'coin'>) => `ที่อยู่สำหรับ ${coin} ของคุณ`,
  btc_will_be_sent_in: ({ coin }: Values<'coin'>) => `เวลาที่เหลือก่อนส่ง ${coin} ของคุณ`,
  trade_btc_withdrew_to: ({ coin }: Values<'coin'>) => `ส่ง ${coin} ของคุณไปยังที่อยู่นี้แล้ว`,
  trade_btc_will_be_withdrawn_to: ({ address, coin }: Nodes<'address' | 'coin'>) => (
    <VText>
      เมื่อรายการเสร็จแล้ว {coin} ของคุณจะถูกส่งไปที่ <VText bold>{address}</VText>
    </VText>
  ),
  // The variant for a withdrawal that carries a memo or tag as well as an address. On networks
  // such as XRP the tag tells a shared address whose coins these are, so a withdrawal that has a
  // tag should use this entry and not the shorter one above.
  trade_btc_will_be_withdrawn_to_with_destination_tag: ({
    address,
    coin,
    destination_tag,
  }: Nodes<'address' | 'coin' | 'destination_tag'>) => (
    <VText>
      เมื่อรายการเสร็จแล้ว {coin} ของคุณจะถูกส่งไปที่<VText bold>{address}</VText>&nbsp;โดยใส่ Memo/Tag เป็น
      <VText bold>{destination_tag}</VText>
    </VText>
  ),
  trade_completed_price_receive_confirm: ({ currentPrice, receiveCoin }: Nodes<'currentPrice' | 'receiveCoin'>) => (
    <VText>
      <VText>ราคาตอนนี้:</VText> {currentPrice} <VText>คุณจะได้รับ {receiveCoin}</VText>
    </VText>
  ),
  your_coin_withdrawal_address: 'เหรียญของคุณจะไปที่ไหน',
  // Asks the user to compare the address even though it was pasted, because malware can replace an
  // address on the clipboard while it is being copied.
  coin_address_virus_warning: ({ COIN }: Values<'COIN'>) =>
    `ตรวจว่านี่คือที่อยู่ ${COIN} ของคุณ ถ้าอุปกรณ์ของคุณมีไวรัส ที่อยู่อาจถูกเปลี่ยนตอนที่คุณคัดลอก`,
  deposit_address: 'ที่อยู่สำหรับฝาก',
  choose_network: 'เลือกเครือข่าย',
  // Both values are needed, since one coin can exist on several networks: "USDT" alone would not
  // say where to send it. If the network cannot be named, trade_deposit_network_unknown tells the
  // user not to send yet.
  trade_deposit_network_warning: ({ coin, network }: Values<'coin' | 'network'>) =>
    `ส่งเฉพาะ ${coin} บนเครือข่าย ${network} เท่านั้น เหรียญที่ส่งบนเครือข่ายอื่นจะสูญหาย`,
  trade_deposit_network_unknown: 'อย่าเพิ่งส่งเหรียญ เราบอกไม่ได้ว่าที่อยู่นี้อยู่บนเครือข่ายใด ให้ติดต่อทีมช่วยเหลือของเราก่อน',

  // Facts of a trade
  trade_ref: ({ ref }: Values<'ref'>) => `รายการ ${ref}`,
  trade_ref_title: 'เลขที่รายการ',
  trade_trade_with: 'ซื้อขายกับ',
  trade_deposit_code: 'เลขที่การฝาก',
  withdrawal_code: ({ ref }: Values<'ref'>) => `การถอน ${ref}`,
  quantity_sent: 'คุณส่ง',
  quantity_received: 'คุณได้รับ',
  deposit_fee: 'ค่าธรรมเนียมการฝาก',
  estimated_transfer_fee: 'ค่าธรรมเนียมการโอนโดยประมาณ',
  transaction_tds_deduction_operation: 'ภาษี (TDS)',
  p2p_trade_amount_before_tds_deduction: 'ก่อนหักภาษี',
  supported_fiat_point: 'โบนัส',
  copied_to_clipboard: 'คัดลอกแล้ว',
  live_chat: 'แชท',
  trade_to: 'ไปที่',
  trade_to_fiat_token: 'เข้ากระเป๋าของคุณ',
  trade_fiat_amount_as_buyer: 'คุณจ่าย',
  trade_fiat_amount_as_seller: 'คุณได้รับ',
  trade_fiat_amount_as_maker_buyer: 'คุณโอน',
  trade_fiat_amount_as_taker_buyer: 'คุณฝาก',
  trade_fiat_amount_as_taker_seller: 'คุณถอน',
  similar_vtxes: 'เงินที่เข้ามา',
  transaction_amount: 'จำนวน',
  transaction_description: 'บันทึกช่วยจำ',

  // Paying
  bank_payment_ref: 'บันทึกช่วยจำ',
  // The bank's name appears twice, once as the seller's bank and once as the buyer's own. It is
  // advice, not a condition: a buyer without an account there can still pay from elsewhere.
  notice_buyer_same_bank_required: ({ bank_name }: Values<'bank_name'>) =>
    `ผู้ขายใช้ธนาคาร ${bank_name} ถ้าคุณมีบัญชี ${bank_name} ด้วย ให้โอนจากบัญชีนั้น ปกติเงินจะเข้าทันที`,
  // The two names have opposite roles: bank_name cannot take this payment, suggested_bank_name is
  // where to send it. Swapping them would direct the buyer to the bank that does not work.
  mesh_bank_name_failed_auto_suggestion: ({
    bank_name,
    suggested_bank_name,
  }: Values<'bank_name' | 'suggested_bank_name'>) =>
    `ไม่มีบัญชี ${bank_name} ที่รับเงินนี้ได้ ให้โอนไปที่ ${suggested_bank_name} แทน ซึ่งอาจใช้เวลานานขึ้น`,
  // Speaks to the seller, and the next entry to the buyer. The difference is in what happens when
  // money is short: here the seller's coin is not locked and can go to someone else, there a late
  // deposit is added to the buyer's balance. Both link to the same help article and ask for it in
  // English.
  suggest_seller_use_fiat_wallet: ({ currency }: Nodes<'currency'>) => (
    <VText>
      เมื่อคุณขายผ่าน <ExternalLink href={helpArticle(2203411, 'en')}>กระเป๋า Vantorix {currency}</ExternalLink>{' '}
      รายการจะเสร็จทันทีถ้าผู้ซื้อมียอดคงเหลือพอ ถ้าไม่พอ เราจะไม่ล็อกเหรียญของคุณ คุณจึงขายให้คนอื่นได้
    </VText>
  ),
  suggest_buyer_use_fiat_wallet: ({ currency }: Nodes<'currency'>) => (
    <VText>
      เมื่อคุณจ่ายจาก <ExternalLink href={helpArticle(2203411, 'en')}>กระเป๋า Vantorix {currency}</ExternalLink>{' '}
      รายการจะเสร็จทันทีหากเงินฝากของคุณเข้าทันเวลา ถ้าเข้าช้า เราจะเพิ่ม {currency} ในยอดคงเหลือของคุณ และรายการถัดไปของคุณอาจเสร็จได้ทันที
    </VText>
  ),
  deposit_will_be_post_processed: ({ currency }: Values<'currency'>) =>
    `รายการนี้จบแล้ว แต่เงินฝาก ${currency} ของคุณไม่หาย เราจะเพิ่มเข้ากระเป๋าของคุณเมื่อเงินมาถึง`,
  ready_to_transfer: 'ฉันพร้อมจ่ายเงิน',
  i_will_input_amount: 'ฉันจะโอนจำนวนนี้พอดี',
  i_will_input_memo: 'ฉันจะใส่บันทึกช่วยจำนี้',
  please_input: ({ value }: Values<'value'>) => `กรอก ${value}`,
  // The memo is the text to copy, shown in bold; the names after it are examples of what to keep
  // out of a bank transfer. The memo passed in must not contain any of them, or the sentence would
  // contradict itself.
  notice_dont_mention_crypto: ({ memo }: Nodes<'memo'>) => (
    <VText>
      ใส่ <VText bold>{memo}</VText> เป็นบันทึกช่วยจำ และอย่าเขียนอะไรเกี่ยวกับคริปโต เช่น Vantorix, BTC, USDT หรือ ETH
    </VText>
  ),
  bank_transfer_submission_instruction: () => (
    <VText>
      <Ul>
        <Li>อัปโหลดสลิปยืนยันการโอนจากธนาคารของคุณ ต้องเห็นจำนวนเงิน วันที่ และชื่อทั้งสองฝ่าย</Li>
      </Ul>
    </VText>
  ),
  // The quoted sentence is what the buyer writes on the receipt, and
  // cash_deposit_verification_instruction shows the seller the same one to compare. Keep the
  // wording and the order of COIN, seller and ref identical in both. The list is numbered because
  // the steps follow on: write, tear, then photograph both halves.
  cash_deposit_submission_instruction: ({ COIN, ref, seller }: Nodes<'COIN' | 'ref' | 'seller'>) => (
    <VText>
      <Ol>
        <Li>
          เขียนบนใบเสร็จว่า "ซื้อ {COIN} จาก {seller} {ref} ที่ {siteName()} (IRREVERSIBLE)"
        </Li>
        <Li>ฉีกใบเสร็จเป็นสองซีก</Li>
        <Li>ถ่ายรูปให้เห็นทั้งสองซีกชัดเจน แล้วอัปโหลดที่นี่</Li>
      </Ol>
    </VText>
  ),
  // The seller's side of the cash receipt. It accepts the sentence in any language, because the
  // buyer may have been given the instruction in another one, so only the coin, names and
  // reference can be compared literally. Both conditions have to hold before the payment is
  // confirmed.
  cash_deposit_verification_instruction: ({ COIN, ref, seller }: Nodes<'COIN' | 'ref' | 'seller'>) => (
    <>
      <VText>ยืนยันการชำระเงินเมื่อรูปใบเสร็จแสดงสิ่งเหล่านี้ครบเท่านั้น:</VText>
      <Ol>
        <Li>
          ข้อความ "ซื้อ {COIN} จาก {seller} {ref} ที่ {siteName()} (IRREVERSIBLE)" จะเป็นภาษาใดก็ได้
        </Li>
        <Li>ใบเสร็จที่ฉีกแล้วทั้งสองซีก เห็นชัดเจน</Li>
      </Ol>
    </>
  ),
  payment_receipt: 'สลิปการชำระเงิน',

  // Messages and proofs
  message_send_message_to_s: ({ user }: Values<'user'>) => `ส่งข้อความถึง ${user}`,
  upload_proof: 'สลิปการชำระเงิน',
  chat_picture_seen_by: 'ผู้ซื้อเห็นรูปนี้ และทีมช่วยเหลือของเราก็เห็นด้วยถ้ามีเรื่องร้องเรียน',
  upload_proof_desc: 'รูปสลิปหรือใบเสร็จช่วยให้ผู้ขายตรวจสอบการชำระเงินของคุณ และเป็นหลักฐานถ้ามีเรื่องร้องเรียน',
  // Warns that a picture can be forged, so the seller should rely on the money received and not on
  // the image. The entry below covers a partner who has attached nothing yet.
  trade_proofs_of: ({ partner }: Values<'partner'>) => `รูปจาก ${partner} รูปปลอมกันได้ ให้ตรวจดูว่าคุณได้รับเงินจริง`,
  trade_no_proofs_of: ({ partner }: Values<'partner'>) => `${partner} ยังไม่ได้แนบรูปสลิป`,
  check_receipt_proof: 'นี่คือสลิปการชำระเงินของฉัน',
  other_proof: 'นี่เป็นอย่างอื่น',
  images_only: 'เฉพาะรูปภาพ',
  card_code: 'โค้ดบัตรของขวัญ ·',

  // What the two think of each other
  trade_feedback_from: ({ user }: Values<'user'>) => `${user} บอกว่า`,
  trade_feedback_not_yet_rated: ({ user }: Values<'user'>) => `${user} ยังไม่ได้ให้คะแนนรายการนี้`,
  trade_feedback_positive: 'ดี',
  trade_feedback_neutral: 'พอใช้',
  trade_feedback_negative: 'ไม่ดี',
  trade_feedback_unrated: 'ยังไม่ให้คะแนน',
  trade_feedback_approved: 'เผยแพร่แล้ว',
  trade_feedback_rejected: 'ไม่ผ่าน',
  trade_feedback_pending: 'กำลังตรวจสอบ',
  review_invitation_mobile_app: 'ชอบ Vantorix ไหม? ให้คะแนนแอปในสโตร์ได้เลย',

  // Ways to remind
  remind_via_app: 'ในแอป',
  remind_via_phone: 'ทางโทรศัพท์',
};
