/*
 * Supplies the Thai wording for buying and selling: the card partner's steps, quick orders, trades
 * made directly with Vantorix, and recurring buys. Fixed sentences are plain strings, while
 * sentences with gaps are functions that take their values by name and return either a string or a
 * VText tree. The table keeps no state. Link addresses come from cardPartner, which runs when an
 * entry is called and not when the module loads.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, VText } from '@/ui/markup';
import { cardPartner } from '@/ui/markup/addresses';
import type { buy as english } from '../en/buy';

/**
 * English is imported as a type, so it gives the shape this object is checked against and adds
 * nothing at run time. Change a key or a placeholder name together with its English counterpart.
 * Wording that needs bold, colour or a link returns markup; the rest stays a string.
 */
export const buy: Translated<typeof english> = {
  // Buying with a card
  simplex_confirm_payment_redirect_simplex_body: () => (
    <VText>
      เมื่อยืนยันแล้ว คุณจะไปที่{' '}
      <ExternalLink href={cardPartner()} variant="simplex">
        Simplex.com
      </ExternalLink>
      &nbsp;เพื่อจ่ายเงิน{'\n'}การจ่ายด้วยบัตรให้บริการโดย <VText color="simplex">Simplex</VText> ซึ่งเป็นแพลตฟอร์มแยกต่างหากของบริษัทอื่น
    </VText>
  ),
  // The text speaks to someone who has paid, so its link asks cardPartner for 'payment-status',
  // where the confirmation text above passes no argument. The explicit space before the link is
  // needed because JSX drops whitespace around a line break.
  you_will_receive_detail_simplex_email: () => (
    <VText>
      ถ้าคุณจ่ายแล้ว คุณจะได้รับอีเมลจาก <VText color="simplex">Simplex</VText> พร้อมรายละเอียด ดู{' '}
      <ExternalLink href={cardPartner('payment-status')} variant="simplex">
        สถานะการชำระเงินของคุณ
      </ExternalLink>
    </VText>
  ),
  you_can_contact_simplex: () => (
    <VText>
      มีคำถาม? ติดต่อ{' '}
      <ExternalLink href={cardPartner('support')} variant="simplex">
        ทีมช่วยเหลือของ Simplex
      </ExternalLink>
    </VText>
  ),

  // Quick buying and selling
  buy_specific_coin: ({ coin_currency }: Values<'coin_currency'>) => `ซื้อ ${coin_currency}`,
  sell_specific_coin: ({ coin_currency }: Values<'coin_currency'>) => `ขาย ${coin_currency}`,
  // The fiat amount is what the user deposits and the coin amount is what the order buys. With 500
  // THB and 0.01 BTC it asks for a deposit of 500 THB to carry out the order for 0.01 BTC.
  qbs_deposit_to_complete_buy_order: ({ coin_amount, fiat_amount }: Nodes<'coin_amount' | 'fiat_amount'>) => (
    <VText>
      ฝาก <VText bold>{fiat_amount}</VText> เพื่อดำเนินการตามคำสั่งซื้อ <VText bold>{coin_amount}</VText>
    </VText>
  ),
  // What is missing here is coins, but the value passed is fiat: the estimated proceeds at the
  // current price, not the sum to deposit. The user has to come back and sell after depositing.
  qbs_deposit_to_complete_sell_order: ({ fiat_amount }: Nodes<'fiat_amount'>) => (
    <VText>
      ฝากเหรียญที่ยังขาด แล้วกลับมาขายที่นี่ คุณจะได้ประมาณ <VText bold>{fiat_amount}</VText> ตามราคาตอนนี้
    </VText>
  ),
  // Says the code has already been sent, so it belongs after the sending step.
  qbs_phone_number_otp_verification: ({ userPhoneNumber }: Nodes<'userPhoneNumber'>) => (
    <VText>
      เราส่งรหัสไปที่ <VText bold>{userPhoneNumber}</VText> แล้ว กรอกรหัสด้านล่างเพื่อยืนยันเบอร์ของคุณ
    </VText>
  ),
  // Bold covers the whole phrase, not just the currency, because in Thai the currency stands
  // between "has" and "not enough".
  qbs_vantorix_wallet_not_enough: ({ currency }: Nodes<'currency'>) => (
    <VText>
      กระเป๋า Vantorix ของคุณ <VText bold>มี {currency} ไม่พอ</VText>
    </VText>
  ),
  // The deposit is reported as done, unlike the two requests to deposit above. The fiat amount is
  // printed as it comes, so it must already carry its currency.
  you_have_deposited_to_buy_coin: ({
    coinCurrency,
    formattedFiatAmount,
  }: Nodes<'coinCurrency' | 'formattedFiatAmount'>) => (
    <VText>
      คุณฝาก {formattedFiatAmount} เพื่อซื้อ {coinCurrency} แล้ว
    </VText>
  ),
  // Values are matched by name, so destination may be listed first although the sentence names the
  // source first.
  transfer_to_complete_purchase: ({ destination, source }: Nodes<'destination' | 'source'>) => (
    <VText>
      โอนเงินจาก <VText bold>{source}</VText> ไปที่ <VText bold>{destination}</VText> เพื่อให้การซื้อเสร็จสมบูรณ์
    </VText>
  ),
  transaction_only_accept_coin_currency: ({ coin }: Nodes<'coin'>) => (
    <VText>
      ส่งเฉพาะ <VText bold>{coin}</VText> สำหรับธุรกรรมนี้
    </VText>
  ),
  // The result is a string, so sourceCoin must be text; an element would print as [object Object].
  // The sentence promises that a short balance skips the buy and pauses the schedule, so it has to
  // follow that behaviour.
  recurring_buy_payment_info: ({ sourceCoin }: Values<'sourceCoin'>) =>
    `การซื้อแต่ละครั้งจ่ายจากกระเป๋า ${sourceCoin} ของคุณ ถ้ามีไม่พอ จะไม่มีการซื้อ และการซื้ออัตโนมัติจะหยุดชั่วคราว`,

  // Buying and selling in one step
  buy_sell_crypto_directly_with_vantorix: 'ซื้อขายเหรียญโดยตรงกับ Vantorix',
  excellent_speed_secured_transaction: 'เสร็จในไม่กี่วินาที และคุณเห็นราคาก่อน',
  trade_directly_with_vantorix: 'ซื้อขายโดยตรงกับ Vantorix',
  vantorix_express_recent_orders: 'คำสั่งล่าสุด',
  no_orders: 'ยังไม่มีคำสั่ง',
  express_note: 'คุณซื้อขายโดยตรงกับ Vantorix ในไม่กี่วินาที ด้วยสิ่งที่อยู่ในกระเป๋าของคุณ',
  express_history: 'ประวัติ',
  // Labels the price of one coin; the price itself is not in the string and has to be shown beside
  // it.
  express_buy_at: ({ coin }: Values<'coin'>) => `ราคาซื้อ 1 ${coin}`,
  express_sell_at: ({ coin }: Values<'coin'>) => `ราคาขาย 1 ${coin}`,
  express_pay: 'ฉันต้องการจ่าย',
  express_give: 'ฉันต้องการขาย',
  express_get: 'ฉันได้ประมาณ',
  express_returned: ({ coin }: Values<'coin'>) => `${coin} ของคุณกลับเข้ากระเป๋าแล้ว`,
  // No unit is added here, so pass it with the amount: "0.5 BTC" gives "ใช้ได้: 0.5 BTC".
  express_in_wallet: ({ amount }: Values<'amount'>) => `ใช้ได้: ${amount}`,
  express_deposit_rest: 'ไม่พอ? ฝากส่วนที่เหลือได้ในขั้นตอนถัดไป',
  // The text says fees are included, so the price passed in must already contain them.
  express_price: ({ price }: Values<'price'>) => `${price} รวมค่าธรรมเนียมแล้ว`,
  // The amount is what the buyer spends, whereas in the sell entry below it is what the seller
  // gives up.
  express_buy_for: ({ amount }: Values<'amount'>) => `ซื้อด้วย ${amount}`,
  express_sell_amount: ({ amount }: Values<'amount'>) => `ขาย ${amount}`,
  express_before_confirm: 'คุณเห็นราคาอีกครั้งก่อนยืนยัน',
  // The percent sign and the word for "worse" are in the text, so pass a bare size: 2.5, not
  // "2.5%" or -2.5.
  express_price_impact: ({ percentage }: Values<'percentage'>) =>
    `จำนวนนี้ทำให้ราคาแย่ลง ${percentage}% จำนวนที่น้อยกว่าจะได้ราคาดีกว่า`,
  express_quota: 'วงเงินของคุณ',
  express_quota_day: 'ต่อ 24 ชั่วโมง',
  express_quota_month: 'ต่อ 30 วัน',
  express_quota_verify: 'จำนวนนี้เกินกว่าที่คุณซื้อขายได้ก่อนที่เราจะรู้ว่าคุณเป็นใคร ยืนยันตัวตนเพื่อเพิ่มวงเงิน',
  express_quota_waiting: 'จำนวนนี้เกินกว่าที่คุณซื้อขายได้ระหว่างที่เราตรวจบัตรประจำตัว ให้เลือกจำนวนน้อยลง หรือกลับมาเมื่อยืนยันแล้ว',
  express_quota_reached: 'จำนวนนี้เกินวงเงินของคุณในขณะนี้ ให้เลือกจำนวนน้อยลง',
  express_change_amount: 'เปลี่ยนจำนวน',
  express_price_with_fee: 'ราคา รวมค่าธรรมเนียมแล้ว',
  qbs_document_verification: 'ยืนยันตัวตน',

  // The card partner's form
  simplex_form_info_title: 'เกี่ยวกับการซื้อนี้',
  simplex_seller: 'ผู้ขาย',
  // Prints the lower limit first whatever the order in the signature: min 50 and max 20000 give
  // "50 ถึง 20000".
  simplex_limit_range: ({ max, min }: Values<'max' | 'min'>) => `${min} ถึง ${max}`,
  simplex_you_pay: 'คุณจ่าย',
  simplex_you_get: 'คุณได้รับ',
  simplex_confirm_title: 'ตรวจสอบการซื้อของคุณ',
  simplex_email: 'อีเมลของคุณ',
  limit_amount: 'วงเงิน',
  payment_methods: 'วิธีชำระเงิน',
  what_you_can_do_next: 'ขั้นตอนต่อไป',
  back_to_home: 'กลับหน้าแรก',

  // Recurring buys
  create_recurring_buy: 'ตั้งซื้ออัตโนมัติ',
  edit_recurring_buy: 'เปลี่ยนการซื้ออัตโนมัติ',
  confirm_to_create_recurring_buy_schedule: 'ตั้งซื้ออัตโนมัตินี้หรือไม่?',
  confirm_to_edit_recurring_buy_schedule: 'บันทึกการเปลี่ยนแปลงนี้หรือไม่?',
  create_recurring_buy_schedule_success: 'ตั้งซื้ออัตโนมัติแล้ว',
  edit_recurring_buy_schedule_success: 'เปลี่ยนการซื้ออัตโนมัติแล้ว',
  amount_per_period: 'จำนวนต่อครั้ง',
  minimum: 'ขั้นต่ำ:',
  frequency: 'บ่อยแค่ไหน',
  daily: 'ทุกวัน',
  weekly: 'ทุกสัปดาห์',
  monthly: 'ทุกเดือน',
  day_of_week: 'วันในสัปดาห์',
  monday: 'วันจันทร์',
  tuesday: 'วันอังคาร',
  wednesday: 'วันพุธ',
  thursday: 'วันพฤหัสบดี',
  friday: 'วันศุกร์',
  saturday: 'วันเสาร์',
  sunday: 'วันอาทิตย์',
  local_time: 'เวลาท้องถิ่นของคุณ',
  recurring_buy_time_warning: 'การซื้ออาจเริ่มช้ากว่าเวลาที่ตั้งไว้ไม่กี่นาที',
  recurring_buy_price_note: 'การซื้อแต่ละครั้งใช้ราคาตลาด ณ เวลานั้น ค่าธรรมเนียมรวมอยู่ในจำนวนเงินแล้ว และอาจเปลี่ยนไปเมื่อถึงเวลาซื้อ',
  buying_history: 'การซื้อที่ผ่านมา',
  recurring_buy_schedule_history_empty: 'ยังไม่มีการซื้อ การซื้อแต่ละครั้งจะแสดงที่นี่เมื่อทำแล้ว',

  // What a recurring buy does
  recurring_buy_intro: 'เราซื้อให้คุณทุกวัน ทุกสัปดาห์ หรือทุกเดือน คุณหยุดชั่วคราวหรือเลิกได้ทุกเมื่อ',
  recurring_buy_none_ongoing: 'ไม่มีการซื้ออัตโนมัติที่ทำงานอยู่ รายการที่หยุดไว้อยู่ใน "หยุดชั่วคราว"',
  recurring_buy_none_paused: 'ไม่มีการซื้ออัตโนมัติที่หยุดชั่วคราว',
  recurring_buy_none_cancelled: 'คุณยังไม่เคยเลิกการซื้ออัตโนมัติ',
  recurring_buy_coin: 'เหรียญ',
  recurring_buy_every_day: ({ time }: Values<'time'>) => `ทุกวัน เวลา ${time}`,
  // Here day is a weekday name. The names in this table already begin with the Thai word for day,
  // so the template adds none: "ทุกสัปดาห์: วันจันทร์ 09:00".
  recurring_buy_every_week: ({ day, time }: Values<'day' | 'time'>) => `ทุกสัปดาห์: ${day} ${time}`,
  // Here day is a number in the month, not a weekday name: 5 and 09:00 give "ทุกวันที่ 5 ของเดือน
  // เวลา 09:00".
  recurring_buy_every_month: ({ day, time }: Values<'day' | 'time'>) => `ทุกวันที่ ${day} ของเดือน เวลา ${time}`,
  recurring_buy_next: 'ซื้อครั้งถัดไป',
  recurring_buy_spent: 'จ่ายไปแล้ว',
  recurring_buy_bought: 'ซื้อไปแล้ว',

  // How it stands, and what can be done about it
  recurring_buy_ongoing: 'ทำงานอยู่',
  recurring_buy_paused: 'หยุดชั่วคราว',
  recurring_buy_cancelled: 'เลิกแล้ว',
  recurring_buy_pause: 'หยุดชั่วคราว',
  recurring_buy_resume: 'ซื้อต่อ',
  recurring_buy_cancel: 'เลิก',
  recurring_buy_leave: 'ไม่เปลี่ยน',
  recurring_buy_pause_question: 'หยุดการซื้ออัตโนมัตินี้ชั่วคราวหรือไม่?',
  recurring_buy_resume_question: 'ให้การซื้ออัตโนมัตินี้ทำงานต่อหรือไม่?',
  recurring_buy_cancel_question: 'เลิกการซื้ออัตโนมัตินี้หรือไม่?',
  recurring_buy_pause_effect: 'จะไม่มีการซื้อจนกว่าคุณจะให้ทำงานต่อ',
  recurring_buy_resume_effect: 'เราจะซื้ออีกตั้งแต่วันถัดไปที่กำหนด ครั้งที่พลาดไปจะไม่ซื้อย้อนหลัง',
  recurring_buy_cancel_effect: 'จะไม่มีการซื้ออีก สิ่งที่คุณมียังอยู่ในกระเป๋าของคุณ เลิกแล้วย้อนกลับไม่ได้',
  confirm_to_pause_recurring_buy_schedule_success: 'หยุดการซื้ออัตโนมัติชั่วคราวแล้ว',
  confirm_to_resume_recurring_buy_schedule_success: 'การซื้ออัตโนมัติทำงานต่อแล้ว',
  confirm_to_cancel_recurring_buy_schedule_success: 'เลิกการซื้ออัตโนมัติแล้ว',
};
