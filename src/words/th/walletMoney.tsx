/*
 * Gives the Thai wording for a wallet in a country's money: deposits, withdrawals, the agents who
 * help with both, and the checks before first use. Screens take an entry by its key; plain strings
 * are ready to show, and functions first need their named values. Values go into the text
 * untouched, so amounts, dates and lists must be formatted, with their currency, before they get
 * here. A deposit's state is told in two parts, a short title and a longer text on what happens
 * next, and both have to be chosen from the same state. Several rules, such as the 2 months before
 * a refund, are written out in more than one entry and have to be changed together.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { Li, Ul, VText } from '@/ui/markup';
import type { walletMoney as english } from '../en/walletMoney';

/** The wallet for a country's money: what goes in, what comes out, and who helps with both. */
export const walletMoney: Translated<typeof english> = {
  // Depositing and withdrawing a country's money
  deposit_currency: ({ currency }: Values<'currency'>) => `ฝาก ${currency}`,
  // Names the one bank that is left out, not the bank to choose: with "ABC Bank" it reads as banks
  // other than ABC Bank.
  deposit_other_bank: ({ bankName }: Values<'bankName'>) => `ธนาคารอื่นที่ไม่ใช่ ${bankName}`,
  // The closing word means "instead", so this belongs after an amount that was turned down. The
  // currency has to be part of the value: "500 THB" gives "กรุณาฝาก 500 THB แทน".
  fiat_deposit_amount_suggested: ({ suggest_amount }: Values<'suggest_amount'>) => `กรุณาฝาก ${suggest_amount} แทน`,
  // Promises that we charge nothing, so it fits just those currencies whose deposits are free. It
  // would contradict the fee list built from fee_limit, or the Rs 10 in
  // in_virtual_deposit_warning, if shown beside them.
  fiat_deposit_fee_notice: ({ currency }: Values<'currency'>) =>
    `ฝาก ${currency} ฟรี: Vantorix ไม่คิดค่าธรรมเนียมการฝาก ${currency} ธนาคารของคุณอาจคิดค่าโอนเล็กน้อย`,
  // The free case of a withdrawal. Where a fee applies, fiat_withdrawal_costs takes its place; the
  // two cannot both be true of one withdrawal.
  fiat_withdrawal_fee_notice: ({ currency }: Values<'currency'>) =>
    `ถอน ${currency} ฟรี: Vantorix ไม่คิดค่าธรรมเนียมการถอน ${currency} ธนาคารของคุณอาจคิดค่าโอนเล็กน้อย`,
  // Says that the fee comes out of the amount withdrawn and is not added on top: with a fee of 10
  // THB, a withdrawal of 500 THB pays out 490 THB.
  fiat_withdrawal_costs: ({ fee }: Values<'fee'>) => `การถอนหนึ่งครั้งมีค่าธรรมเนียม ${fee} เราหักจากยอดที่ถอน`,
  // JSX folds a line break in the source into one space, so the explicit newline string is what
  // starts the second paragraph. The break after "ถ้าผิดพลาด" is such a fold and shows as a space.
  // The 2 months are repeated in in_virtual_deposit_warning, so change both.
  fiat_deposit_recommendation: () => (
    <VText>
      เราได้รับเงินฝากหลายพันรายการทุกวัน ให้โอนตรงตามจำนวนและใส่บันทึกช่วยจำตรงตามที่แสดง เราจึงจะเพิ่มเงินเข้ากระเป๋าของคุณได้ ถ้าผิดพลาด
      คุณอาจเสียเงิน{'\n'}เงินจากบัญชีธนาคารที่ไม่ใช่ของคุณต้องตรวจสอบเพิ่ม ถ้าเราตรวจสอบเงินฝากไม่ได้ เราจะคืนเงินหลัง 2 เดือน
    </VText>
  ),
  exactly_transfer_displaying_amount: 'โอนให้ตรงตามจำนวนที่แสดง',
  // Goes on where the words above end.
  accurately_to_digits: ({ number_of_digits }: Values<'number_of_digits'>) => `จนถึงตัวเลข ${number_of_digits} หลักสุดท้าย`,
  transaction_not_success_due_to_not_exact_fiat_amount: 'โอนให้ตรงจำนวนรวมถึงเศษสตางค์ เพื่อให้เราดำเนินการฝากของคุณได้ทันเวลา',
  // The spaces around the bold word sit on the same source line as the text, so JSX keeps them.
  // Moving the bold part to a line of its own would drop them.
  fiat_deposit_trade_pre_completion_message: () => (
    <VText>
      รายการของคุณจะเสร็จ <VText bold>โดยอัตโนมัติ</VText> เมื่อเงินเข้าบัญชีธนาคารภายในเวลาที่กำหนด
    </VText>
  ),
  // Fits deposits in Indian rupees and nothing else: the transfer systems, the minimum of 200 INR
  // and the fee of Rs 10 are fixed in the text. It takes no values, so a change to a limit or fee
  // has to be made here by hand.
  in_virtual_deposit_warning: () => (
    <VText>
      <Ul>
        <Li>จ่ายเข้าบัญชีธนาคารด้านล่างผ่าน IMPS, NEFT หรือ RTGS เท่านั้น</Li>
        <Li>อย่าฝากจากบัญชีธนาคารของคนอื่น เงินฝากที่เราตรวจสอบไม่ได้จะคืนให้หลัง 2 เดือน</Li>
        <Li>ฝากหรือถอนอย่างน้อย 200 INR</Li>
        <Li>การฝากหรือถอนแต่ละครั้งมีค่าธรรมเนียม Rs 10</Li>
      </Ul>
    </VText>
  ),
  // Here address is the number of the account to pay into, as the Thai words before it say, and
  // content is the memo. Both have to be shown exactly as the bank needs them, because the text
  // tells the reader to copy the memo letter for letter and ties automatic confirmation to it.
  dont_change_prefill_memo: ({ address, content }: Nodes<'address' | 'content'>) => (
    <VText>
      โอนเข้าบัญชีเลขที่ <VText bold>{address}</VText> โดยใส่บันทึกช่วยจำ <VText bold>{content}</VText> ให้ตรงทุกตัวอักษร
      แล้วเราจะยืนยันการฝากของคุณโดยอัตโนมัติ
    </VText>
  ),
  // Returns two separate texts in a fragment, so whatever surrounds them decides how the steps are
  // stacked. The space after each colon is inside the bold label; without it the label would touch
  // the instruction.
  pay_qr_code_instruction: () => (
    <>
      <VText>
        <VText bold>ขั้นตอนที่ 1: </VText>เปิดแอปธนาคารของคุณ
      </VText>
      <VText>
        <VText bold>ขั้นตอนที่ 2: </VText>สแกน QR นี้หรือภาพหน้าจอ ข้อมูลทั้งหมดกรอกไว้ให้แล้ว
      </VText>
    </>
  ),
  // The address follows.
  sending_this_amount: ({ amount }: Values<'amount'>) => `ส่ง ${amount}`,
  // Describes the wallet as money paid in once and then used for both paying and receiving. The
  // currency appears twice and should be the same short form, such as THB, in both places.
  trade_what_is_fiat_wallet_explain: ({ currency }: Values<'currency'>) =>
    `กระเป๋า ${currency} เก็บเงินของคุณไว้บน Vantorix ฝาก ${currency} ครั้งเดียว แล้วคุณจ่ายและรับเงินได้ทันที`,
  // Covers both cases in one text, since it does not know the balance. With BTC and THB: enough
  // THB in the wallet means BTC at once, too little means a deposit first and BTC as soon as that
  // arrives.
  trade_fiat_wallet_when_receive_explain: ({ coin, currency }: Values<'coin' | 'currency'>) =>
    `ถ้าคุณมี ${currency} บน Vantorix พออยู่แล้ว คุณจะได้รับ ${coin} ทันที แต่ถ้าไม่พอ ให้ฝากเข้ากระเป๋า Vantorix ${currency} ของคุณ: คุณจะได้รับ ${coin} ทันทีที่เงินเข้า`,
  // Written for the buyer: the coin is the seller's and the currency is the reader's. It opens
  // with a one-word answer, so it needs its question above it.
  trade_fiat_wallet_is_it_safe_to_buy_explain: ({ coin, currency }: Values<'coin' | 'currency'>) =>
    `ปลอดภัย ทั้ง ${coin} ของผู้ขายและ ${currency} ของคุณล็อกไว้บน Vantorix ระหว่างการซื้อขาย เรายืนยันการชำระเงินของคุณและส่งเหรียญเข้ากระเป๋าของคุณ`,
  // The seller's side, with the owners swapped: the coin is the reader's and the currency is the
  // buyer's. The order told here matters, as the coin is released after the buyer's money is in
  // place, not before.
  trade_fiat_wallet_is_it_safe_to_sell_explain: ({ coin, currency }: Values<'coin' | 'currency'>) =>
    `${coin} ของคุณจะส่งมอบเมื่อ ${currency} ของผู้ซื้ออยู่บน Vantorix แล้วเท่านั้น จากนั้น ${currency} จะเข้ากระเป๋าของคุณทันที`,
  // The banks follow.
  fiat_wallet_sell_offer_info_description: ({ currency }: Values<'currency'>) =>
    `เงินจากกระเป๋า Vantorix ของผู้ซื้อจะเข้ากระเป๋าของคุณ: ทันที ถ้าผู้ซื้อมี ${currency} ในกระเป๋าพอ จากนั้นคุณถอนไปยังบัญชีของธนาคารเหล่านี้ได้:`,

  // A deposit, by how it stands
  initializing_fiat_deposit_title: ({ currency }: Values<'currency'>) => `กำลังเตรียมการฝาก ${currency} ของคุณ`,
  // The one title in this group that asks the reader to act. The other states describe what we do
  // or what has already happened.
  ready_fiat_deposit_title: ({ currency }: Values<'currency'>) => `โอน ${currency} ของคุณตอนนี้`,
  // Stands over several next-step texts, from a routine check to a request for proof, so it says
  // no more than that we are checking.
  verifying_fiat_deposit_title: ({ currency }: Values<'currency'>) => `เรากำลังตรวจสอบเงินฝาก ${currency} ของคุณ`,
  // The currency opens the sentence here, so a short code or name reads best. This is money on its
  // way into the wallet, not yet in it; completed_fiat_deposit_title is for when it is there.
  awaiting_fiat_deposit_title: ({ currency }: Values<'currency'>) => `${currency} ของคุณกำลังโอนเข้ามา`,
  completed_fiat_deposit_title: ({ currency }: Values<'currency'>) => `${currency} ของคุณเข้าแล้ว`,
  // Says that the deposit is on hold, not lost or refused. fiat_deposit_next_locked adds that we
  // have the money and that the reader need do nothing.
  locked_fiat_deposit_title: ({ currency }: Values<'currency'>) => `เงินฝาก ${currency} ของคุณถูกพักไว้`,
  // The Thai says "refused" and does not accuse the reader of anything, whatever the key suggests.
  // Keep that tone when rewording.
  illegal_fiat_deposit_title: ({ currency }: Values<'currency'>) => `เงินฝาก ${currency} ของคุณถูกปฏิเสธ`,
  // Cancelling does not call back money already sent, which is why fiat_deposit_next_cancelled
  // goes on to say whom to contact in that case.
  cancelled_fiat_deposit_title: ({ currency }: Values<'currency'>) => `การฝาก ${currency} ของคุณถูกยกเลิก`,
  // Still under way, while the next title is for a refund already sent. Even then the next-step
  // text allows some days for the money to arrive.
  refunding_fiat_deposit_title: ({ currency }: Values<'currency'>) => `เรากำลังโอน ${currency} คืนให้คุณ`,
  refunded_fiat_deposit_title: ({ currency }: Values<'currency'>) => `เราโอน ${currency} คืนให้คุณแล้ว`,
  successful: 'เสร็จแล้ว',
  creation_time: 'สร้างเมื่อ',
  investment_ref: 'เลขอ้างอิง',
  reason: 'เหตุผล',
  trade_you_received: 'คุณได้รับ',
  go_to_swap: 'ไปที่การแลก',

  // Ordering a deposit
  fiat_deposit_how_much: 'คุณต้องการเติมเงินเข้ากระเป๋าเท่าไร?',
  fiat_deposit_fee: 'ค่าธรรมเนียมการฝาก',
  fiat_deposit_you_send: 'คุณโอน',
  fiat_deposit_step_pay: 'จ่ายเงิน',
  // The two values do different jobs: amount is the full sum to pay, currency included, and
  // currency just names the wallet. With "500 THB" and "THB" the text speaks of paying 500 THB and
  // of the THB wallet.
  fiat_deposit_method_explained: ({ amount, currency }: Values<'amount' | 'currency'>) =>
    `ต่อไปเราจะแสดงวิธีชำระ ${amount} หลังจากนั้นเงินมักเข้ากระเป๋า ${currency} ของคุณภายในไม่กี่นาที`,
  // For an account number that belongs to this one customer. fiat_deposit_pre_credit_message says
  // the opposite, that the account serves a single deposit, so mixing them up would lead people to
  // reuse an account they must not.
  fiat_deposit_own_account: ({ currency }: Values<'currency'>) =>
    `เลขที่บัญชีนี้เป็นของคุณคนเดียว เงินที่โอนไปที่นั่นมักเข้ากระเป๋า ${currency} ของคุณภายในไม่กี่นาที`,
  // Asks which of the reader's accounts at this bank the money comes from. It is not the account
  // to pay into, which is introduced by fiat_deposit_details.
  fiat_deposit_from_account: ({ bankName }: Values<'bankName'>) => `คุณจ่ายจากบัญชี ${bankName} บัญชีไหน?`,
  fiat_deposit_choose_account: 'เลือกบัญชีของคุณ',
  fiat_deposit_add_account_at: ({ bankName }: Values<'bankName'>) => `บัญชี ${bankName} ของคุณ`,

  // A deposit: where the money is, what happens next, and when it is there
  fiat_deposit_next_pending: 'เรากำลังเตรียมบัญชีให้คุณโอนเงินเข้า',
  fiat_deposit_unfinished: 'การฝากนี้ยังเปิดอยู่ ถ้ายังไม่ได้จ่าย ให้จ่ายหรือยกเลิกก่อนเริ่มการฝากใหม่',
  fiat_deposit_next_ready:
    'โอนเป็นก้อนเดียว แล้วแจ้งเราที่นี่ว่าจ่ายแล้ว ภายใน 10 นาทีหลังเริ่มหรือลองอีกครั้ง เงินมักเข้ากระเป๋าของคุณในไม่กี่นาทีหลังจากนั้น',
  fiat_deposit_next_ready_online: 'จ่ายภายใน 10 นาทีหลังเริ่มหรือลองอีกครั้ง เงินมักเข้ากระเป๋าของคุณในไม่กี่นาทีหลังจากนั้น',
  fiat_deposit_next_informed: 'เรากำลังหาเงินของคุณที่ธนาคารของเรา เงินมักเข้ากระเป๋าของคุณภายในไม่กี่นาที',
  fiat_deposit_next_verifying: 'เรากำลังตรวจสอบการชำระเงินของคุณ เงินมักเข้ากระเป๋าของคุณภายในไม่กี่นาที',
  fiat_deposit_next_longer: 'เงินอยู่ที่เราแล้ว และเรายังตรวจสอบอยู่ คุณไม่ต้องทำอะไร',
  fiat_next_unknown: 'Vantorix เวอร์ชันนี้แสดงสถานะของรายการนี้ไม่ได้ กรุณาเปิดเวอร์ชันล่าสุด หรือถามทีมช่วยเหลือของเรา',
  fiat_deposit_next_ownership: 'เงินอยู่ที่เราแล้ว เรากำลังตรวจหลักฐานของคุณ ถ้าหลักฐานผ่าน เงินจะเข้ากระเป๋าของคุณ',
  fiat_deposit_next_locked: 'เงินอยู่ที่เราแล้ว ทีมของเราต้องตรวจสอบก่อนที่เงินจะเข้ากระเป๋าของคุณได้ คุณไม่ต้องทำอะไร',
  fiat_deposit_next_unproven: 'เงินอยู่ที่เราแล้ว แสดงให้เราเห็นว่าบัญชีที่คุณใช้จ่ายเป็นของคุณ เมื่อหลักฐานผ่านแล้ว เงินจะเข้ากระเป๋าของคุณ',
  fiat_deposit_next_arriving: 'เงินอยู่ที่เราแล้ว และเรากำลังโอนเข้ากระเป๋าของคุณ',
  fiat_deposit_next_cancelled: 'อย่าโอนเงินก้อนนี้อีก แต่ถ้าโอนไปแล้ว ให้ติดต่อทีมช่วยเหลือ',
  fiat_deposit_next_failed: 'เงินยังไม่ถึงเรา ถ้าคุณจ่ายไปแล้ว ให้ติดต่อทีมช่วยเหลือก่อนลองอีกครั้ง',
  fiat_deposit_next_illegal: 'เรารับเงินก้อนนี้ไม่ได้ กรุณาติดต่อทีมช่วยเหลือเรื่องเงินของคุณ',
  fiat_deposit_next_refunding: 'เรากำลังคืนเงินผ่านช่องทางเดิมที่คุณใช้จ่าย อาจใช้เวลาสองสามวันจึงจะถึง',
  fiat_deposit_next_refunded: 'เราคืนเงินแล้ว ผ่านช่องทางเดิมที่คุณใช้จ่าย อาจใช้เวลาสองสามวันจึงจะถึง',
  fiat_deposit_step_check: 'เราตรวจสอบ',
  fiat_deposit_step_wallet: 'เข้ากระเป๋าของคุณ',
  fiat_deposit_time: 'เวลาตั้งแต่คุณเริ่ม',
  fiat_deposit_over_at: 'จบเมื่อ',
  fiat_deposit_try_less: 'ธนาคารของคุณอาจจำกัดวงเงินต่อครั้ง คุณลองจำนวนน้อยกว่านี้ได้ด้วย:',
  fiat_deposit_not_found: 'ไม่พบการฝากนี้ ดูการฝากทั้งหมดได้ในกระเป๋าเงินของคุณ',

  // Where a deposit has to go
  fiat_deposit_details: 'โอนเงินไปที่ไหน',
  fiat_deposit_instruction: 'จ่ายจากบัญชีในชื่อของคุณเอง',
  deposit_stanbic_notice_message: 'การโอนจากธนาคารอื่นไปยัง Stanbic Bank อาจใช้เวลาถึงหนึ่งวัน',
  account_managed_by_vantorix: 'บัญชีของ Vantorix',
  certified_bank_account: 'บัญชีธนาคารที่ยืนยันแล้ว',
  fiat_deposit_pre_credit_message:
    'บัญชีนี้เป็นของ Vantorix ใช้สำหรับการฝากครั้งนี้เท่านั้น เริ่มการฝากใหม่ทุกครั้งที่จะฝากเงิน เราจึงจะรู้ว่าเป็นเงินของคุณ',
  fiat_deposit_amount: 'จำนวน',
  amount_must_be_exact: 'ตรงตามจำนวนนี้พอดี',
  fiat_deposit_memo: 'บันทึกช่วยจำ',
  transfer_with_this_content: 'ข้อความนี้เท่านั้น',
  fiat_deposit_confirm_amount_and_memo_instruction:
    'ตรวจจำนวนและบันทึกช่วยจำก่อน ถ้าอย่างใดอย่างหนึ่งไม่ตรง เงินของคุณอาจใช้เวลาหลายวันกว่าจะเข้า หรืออาจถูกส่งกลับไปยังบัญชีต้นทาง',
  fiat_deposit_confirm_amount_instruction: 'ตรวจจำนวนก่อน ถ้าโอนไม่ตรง เงินอาจถูกส่งกลับไปยังบัญชีต้นทาง',
  fiat_deposit_banks_rest: 'เงินที่โอนข้ามธนาคารตอนดึกอาจเข้าในเช้าวันถัดไป',
  fiat_deposit_scan: 'หรือสแกน',
  fiat_deposit_show_code: 'แสดง QR',
  fiat_deposit_hide_code: 'ซ่อน QR',
  pago_movil: 'Pago móvil',
  fee_details: 'ค่าธรรมเนียมการฝาก',
  // One row of the fee list, with the range before the fee although the fee is named first in the
  // code: from 0 THB to 1,000 THB and a fee of 10 THB read as "ตั้งแต่ 0 THB ถึง 1,000 THB: 10
  // THB".
  fee_limit: ({ fee, from, to }: Values<'fee' | 'from' | 'to'>) => `ตั้งแต่ ${from} ถึง ${to}: ${fee}`,
  // The row for a range without an upper end. It is a separate entry so that no empty or endless
  // "to" has to be printed.
  fee_limit_and_more: ({ fee, from }: Values<'fee' | 'from'>) => `ตั้งแต่ ${from}: ${fee}`,

  // Saying that it is paid, and calling it off
  fiat_deposit_confirm_money_sent: 'ฉันจ่ายเงินแล้ว',
  waiting_for_approval: 'เรากำลังตรวจสอบการชำระเงินของคุณ',
  deposit_informed: 'เรารับทราบการชำระเงินของคุณแล้วและกำลังตรวจสอบ',
  fiat_deposit_pay_at_partner: 'จ่ายบนหน้าของพาร์ทเนอร์ของเรา',
  fiat_deposit_cancel_now: 'ยกเลิกการฝาก',
  deposit_cancelled_successfully: 'ยกเลิกการฝากของคุณแล้ว',
  fiat_deposit_cancel_warning: 'โอนเงินไปแล้วหรือ? ถ้าใช่ อย่ายกเลิก: เงินจะเข้าเร็วกว่าเมื่อการฝากยังเปิดอยู่',
  fiat_deposit_cancel_reason: 'ทำไมคุณจึงต้องการยกเลิก?',
  // The words before the colon come from the caller, so the rest is worded to follow a short label
  // and not a full sentence.
  landing_explain_take_send_money: ({ send_money }: Values<'send_money'>) => `${send_money}: จากบัญชีในชื่อของคุณเองเท่านั้น`,
  // The value shares its name with the entry below, but this function does not look that entry up.
  // The caller has to pass the label in.
  landing_explain_take_payment_proof: ({ take_of_payment_proof }: Values<'take_of_payment_proof'>) =>
    `${take_of_payment_proof}: เราอาจขอดู`,
  take_of_payment_proof: 'ถ่ายรูปสลิป',
  sent_money: 'โอนเงิน',

  // The proof of a payment
  trade_submit_appendix: 'สลิปการชำระเงิน',
  fiat_deposit_proof_helps: 'บอกเราว่าคุณจ่ายอย่างไร เพื่อให้เราหาเงินของคุณพบเร็วขึ้น',
  pay_via: 'คุณจ่ายอย่างไร',
  deposit_mobile_banking: 'แอปธนาคาร',
  deposit_ibank: 'เว็บไซต์ธนาคาร',
  deposit_mpesa: 'M-PESA',
  deposit_ussd: 'รหัส USSD',
  offer_payment_method_cash_deposit: 'เงินสดที่สาขา',
  sending_account_number: 'บัญชีที่คุณใช้จ่าย',
  sending_phone_number: 'เบอร์โทรศัพท์ที่คุณใช้จ่าย',
  image_need_to_be_crystal: 'ทุกอย่างในรูปต้องอ่านได้ชัดเจน',

  // Paying through the bank itself
  stitch_payment_authorization: 'จ่ายผ่านธนาคารของคุณ',
  fiat_deposit_bank_asks: 'ธนาคารจะขอให้คุณอนุมัติการชำระเงินนี้ จากนั้นคุณจะกลับมาที่นี่',
  payment_authorization_has_been_successful: 'ธนาคารของคุณอนุมัติการชำระเงินแล้ว',
  payment_authorization_has_failed: 'ธนาคารของคุณยังไม่ได้แจ้งว่าอนุมัติการชำระเงิน ก่อนจ่ายอีกครั้ง ให้ตรวจว่าไม่มีเงินออกจากบัญชีของคุณ',

  // Withdrawals
  select_withdrawal_type: 'ให้เราจ่ายเงินให้คุณอย่างไร?',
  fiat_withdrawal_add_new_account: 'เพิ่มบัญชีธนาคาร',
  fiat_withdrawal_order_title: 'การถอนของคุณ',
  fiat_withdrawal_awaiting_title: 'รอโอนออก',
  sub_payments: 'แบ่งจ่ายเป็นส่วน',
  fiat_withdrawal_how_much: 'คุณต้องการถอนเท่าไร?',
  fiat_withdrawal_to_account: 'ให้เราโอนเข้าบัญชีไหน?',
  fiat_withdrawal_choose_account: 'เลือกหรือเพิ่มบัญชีที่ให้เราโอนเข้า',
  // The balance is shown as given, currency included. Passing a bare number would leave the reader
  // without a unit.
  fiat_withdrawal_available: ({ amount }: Values<'amount'>) => `ใช้ได้: ${amount}`,
  fiat_withdrawal_check_note: 'คุณตรวจสอบทุกอย่างได้อีกครั้งก่อนที่เงินจะออก',
  fiat_withdrawal_own_name: 'เราโอนเข้าบัญชีในชื่อของคุณเองเท่านั้น',
  // Takes the names as one finished text, because no separators are added here: "ABC Bank, XYZ
  // Bank" gives "เร็วที่สุดตอนนี้: ABC Bank, XYZ Bank". With no banks, the label would stand there
  // with nothing after it.
  fiat_withdrawal_fastest_banks: ({ banks }: Values<'banks'>) => `เร็วที่สุดตอนนี้: ${banks}`,
  fiat_withdrawal_more_accounts: 'บัญชีเพิ่มเติม',
  fiat_withdrawal_confirm_account: 'ยืนยันบัญชีนี้เพื่อใช้งาน',
  fiat_withdrawal_delete_account: 'นำบัญชีนี้ออกหรือไม่?',
  fiat_withdrawal_check: 'ตรวจสอบการถอนของคุณ',
  fiat_withdrawal_you_get: 'คุณได้รับ',
  // Repeats the amount so that the reader sees what is about to be withdrawn, as in "ถอน 500 THB".
  fiat_withdrawal_submit: ({ amount }: Values<'amount'>) => `ถอน ${amount}`,
  fiat_withdrawal_by_user: 'ให้ผู้ใช้คนอื่นจ่ายให้ฉัน',
  fiat_withdrawal_by_user_explained:
    'ผู้ใช้คนนั้นโอนเงินจากธนาคารของตัวเองให้คุณ คุณตรวจบัญชีธนาคารของคุณแล้วกดยืนยัน จากนั้นผู้ใช้คนนั้นจะได้เงินเท่ากันจากกระเป๋าของคุณ',
  fiat_withdrawal_next_unconfirmed: 'เงินถูกกันไว้ในกระเป๋าของคุณแล้ว เมื่อคุณยืนยันการถอน เราจะหาคนมาจ่ายเงินให้คุณ',
  fiat_withdrawal_next_awaiting: 'เงินถูกกันไว้ในกระเป๋าของคุณแล้ว เรากำลังหาคนมาจ่ายเงินให้คุณ อาจใช้เวลาสองสามนาที',
  fiat_withdrawal_next_trade: 'ผู้ใช้คนอื่นกำลังจ่ายเงินให้คุณ ตรวจบัญชีธนาคารของคุณ: เมื่อเงินเข้าแล้ว ให้กดยืนยันในรายการซื้อขาย',
  fiat_withdrawal_next_processing: 'เงินถูกกันไว้ในกระเป๋าของคุณแล้ว เรากำลังเตรียมโอนไปที่ธนาคารของคุณ',
  fiat_withdrawal_next_pending: 'กำลังโอนเงินไปที่ธนาคารของคุณ',
  fiat_withdrawal_next_delivered: 'เราโอนเงินเข้าบัญชีของคุณแล้ว ธนาคารอาจใช้เวลาสักครู่จึงจะแสดงยอด',
  fiat_withdrawal_next_paid_by_user: 'ผู้ใช้คนอื่นโอนเงินเข้าบัญชีของคุณแล้ว',
  fiat_withdrawal_next_cancelled: 'ไม่มีเงินถูกโอนออก เงินกลับเข้ากระเป๋าของคุณแล้ว',
  fiat_withdrawal_next_error: 'เราโอนเข้าบัญชีนี้ไม่ได้ เงินกลับเข้ากระเป๋าของคุณแล้ว เปลี่ยนบัญชีเพื่อลองอีกครั้ง',
  fiat_withdrawal_next_partly: 'เงินบางส่วนโอนไปแล้วตามที่เห็นด้านล่าง ส่วนที่เหลือกลับเข้ากระเป๋าของคุณแล้ว',
  fiat_withdrawal_next_rest:
    'เงินบางส่วนโอนไปแล้วตามที่เห็นด้านล่าง ส่วนที่เหลือกลับเข้ากระเป๋าของคุณแล้ว เปลี่ยนบัญชีเพื่อโอนเฉพาะส่วนที่เหลืออีกครั้ง',
  fiat_withdrawal_next_rest_prepared: 'เงินบางส่วนโอนไปแล้วตามที่เห็นด้านล่าง เรากำลังเตรียมโอนส่วนที่เหลือ',
  fiat_withdrawal_next_rest_pending: 'เงินบางส่วนโอนไปแล้วตามที่เห็นด้านล่าง ส่วนที่เหลือกำลังโอนไปที่ธนาคารของคุณ',
  // Needs a duration already put into Thai words, such as "5 นาที". It tells the usual time and
  // not a promise; once that has passed, fiat_withdrawal_takes_longer is the fitting text.
  fiat_withdrawal_usually: ({ duration }: Values<'duration'>) => `เวลาปกติกว่าจะถึงธนาคารของคุณ: ${duration}`,
  fiat_withdrawal_takes_longer: 'ครั้งนี้ใช้เวลานานกว่าปกติ ถ้ากังวล ให้ติดต่อทีมช่วยเหลือ',
  fiat_withdrawal_step_prepare: 'กำลังเตรียม',
  fiat_withdrawal_step_send: 'กำลังโอน',
  fiat_withdrawal_step_bank: 'ถึงธนาคารของคุณ',
  fiat_withdrawal_time: 'เวลาตั้งแต่คุณเริ่ม',
  fiat_withdrawal_open_trade: 'เปิดดูรายการซื้อขาย',
  fiat_withdrawal_not_found: 'ไม่พบการถอนนี้ ดูการถอนทั้งหมดได้ในกระเป๋าเงินของคุณ',

  // Agents
  deposit_ads: 'การฝาก',
  withdrawal_ads: 'การถอน',
  total_bonus: 'โบนัสรวม',
  include: 'ประกอบด้วย:',
  volume_of_deposits: 'การฝาก ตามจำนวนเงิน',
  volume_of_withdrawals: 'การถอน ตามจำนวนเงิน',
  number_of_deposits: 'การฝาก ตามจำนวนครั้ง',
  number_of_withdrawals: 'การถอน ตามจำนวนครั้ง',
  transactions: 'ครั้ง',
  // Speaks of offers that take deposits from others. For the agent these are sales of the token,
  // as agency_help_deposit_how explains.
  supporting_deposit_ads: ({ currency }: Values<'currency'>) => `ประกาศรับฝาก ${currency}`,
  supporting_withdrawal_ads: ({ currency }: Values<'currency'>) => `ประกาศรับถอน ${currency}`,
  // Asks for an offer in the token, not in the currency itself. agency_landing_text gives the link
  // between them: one token is worth one unit of the currency in the wallet.
  please_create_fiat_ads_to_become_agent: ({ fiat_token }: Values<'fiat_token'>) =>
    `ลงประกาศ ${fiat_token} เพื่อเป็นตัวแทนรับฝากถอน`,
  // Holds true just when your_rate is below avg_rate, since the text says that the reader
  // cancelled less. The rates need their percent signs: a bonus of 50 THB with 2% and 8% reads
  // "เพิ่ม 50 THB เพราะคุณยกเลิกรายการน้อยกว่า (ของคุณ 2% ค่าเฉลี่ย 8%)".
  cpl_commission_by_months_extra_bonus_reason_cancel_rate: ({
    avg_rate,
    bonus,
    your_rate,
  }: Values<'avg_rate' | 'bonus' | 'your_rate'>) =>
    `เพิ่ม ${bonus} เพราะคุณยกเลิกรายการน้อยกว่า (ของคุณ ${your_rate} ค่าเฉลี่ย ${avg_rate})`,
  // The other reason for extra bonus: the team added it by hand, so there are no rates to show.
  cpl_commission_by_months_extra_bonus_reason_manual_add: ({ bonus }: Values<'bonus'>) => `เพิ่ม ${bonus} จากทีม Vantorix`,
  agency_about: 'เกี่ยวกับ',
  agency_offers: 'ประกาศของฉัน',
  agency_today: 'วันนี้',
  agency_income: 'รายได้',
  agency_banks: 'ธนาคารของฉัน',
  agency_help_deposit: 'ช่วยคนอื่นฝากเงิน',
  // Helping with a deposit means selling: the agent gives the token and receives the currency by
  // bank transfer. The direction is easy to turn round when editing, because the customer is the
  // one who deposits.
  agency_help_deposit_how: ({ currency, fiat_token }: Values<'currency' | 'fiat_token'>) =>
    `ขาย ${fiat_token} ในราคาที่คุณตั้งเอง ผู้ซื้อจ่าย ${currency} ให้คุณโดยโอนผ่านธนาคาร`,
  agency_help_withdraw: 'ช่วยคนอื่นถอนเงิน',
  // The mirror of agency_help_deposit_how: the agent buys the token and pays the currency out of a
  // bank account.
  agency_help_withdraw_how: ({ currency, fiat_token }: Values<'currency' | 'fiat_token'>) =>
    `ซื้อ ${fiat_token} ในราคาที่คุณตั้งเอง คุณจ่าย ${currency} ให้ผู้ขายโดยโอนผ่านธนาคาร`,
  agency_create_deposit_offer: 'ลงประกาศรับฝาก',
  agency_create_withdrawal_offer: 'ลงประกาศรับถอน',
  agency_landing_title: ({ currency }: Values<'currency'>) => `ช่วยคนอื่นฝากและถอน ${currency}`,
  // States the rate of 1 to 1 on which the agent's income rests: the agent sets another price and
  // keeps the difference. agency_get_difference counts from the same rate.
  agency_landing_text: ({ fiat_token, currency }: Values<'fiat_token' | 'currency'>) =>
    `ตัวแทนซื้อและขาย ${fiat_token} โดย 1 ${fiat_token} มีค่าเท่ากับ 1 ${currency} ในกระเป๋า Vantorix คุณตั้งราคาเอง และส่วนต่างเป็นของคุณ`,
  agency_agents: 'ตัวแทน',
  agency_deposits: 'ฝากผ่านตัวแทน',
  agency_withdrawals: 'ถอนผ่านตัวแทน',
  // A label with its colon, to be followed by one of the step texts below. Those carry no number
  // themselves, so the caller must keep number and text in step.
  agency_step: ({ number }: Values<'number'>) => `ขั้นตอนที่ ${number}:`,
  // First of three steps for the agent who sells. The bank account named here is the one the buyer
  // will pay into in the next step.
  agency_deposit_step_1: ({ fiat_token }: Values<'fiat_token'>) =>
    `ลงประกาศขาย ${fiat_token} พร้อมราคาของคุณและบัญชีธนาคารที่คุณต้องการรับเงิน`,
  agency_deposit_step_2: ({ fiat_token }: Values<'fiat_token'>) =>
    `มีคนเลือกประกาศของคุณ ${fiat_token} ของคุณล็อกไว้ระหว่างที่ผู้ซื้อโอนเงินให้คุณ`,
  // Checking the bank comes before handing over, and the wording keeps that order. Turned round,
  // it would tell agents to give up the token before they have been paid.
  agency_deposit_step_3: ({ fiat_token }: Values<'fiat_token'>) =>
    `ตรวจว่าเงินเข้าบัญชีธนาคารของคุณแล้ว จึงส่งมอบ ${fiat_token}`,
  // The buying side asks for banks the agent can send to, where the selling side asks for an
  // account to receive on.
  agency_withdrawal_step_1: ({ fiat_token }: Values<'fiat_token'>) =>
    `ลงประกาศซื้อ ${fiat_token} พร้อมราคาของคุณและธนาคารที่คุณโอนไปได้`,
  // Here the seller's token is locked, while in agency_deposit_step_2 it is the agent's own.
  agency_withdrawal_step_2: ({ fiat_token }: Values<'fiat_token'>) =>
    `มีคนเลือกประกาศของคุณ ${fiat_token} ของผู้ขายล็อกไว้ให้คุณ`,
  // The agent pays first and has the token once the seller confirms, the reverse of the third step
  // for deposits.
  agency_withdrawal_step_3: ({ fiat_token }: Values<'fiat_token'>) =>
    `โอนเงินให้ผู้ขายจากบัญชีธนาคารของคุณเอง เมื่อผู้ขายยืนยันแล้ว ${fiat_token} เป็นของคุณ`,
  agency_what_you_get: 'คุณได้อะไร',
  // The gain is measured from 1: a token sold at 1.02 THB or bought at 0.98 THB brings 0.02 THB.
  agency_get_difference: ({ currency, fiat_token }: Values<'currency' | 'fiat_token'>) =>
    `ส่วนต่างจาก 1 ${currency} สำหรับทุก ${fiat_token} ที่คุณขายได้แพงกว่าหรือซื้อได้ถูกกว่า`,
  agency_get_points: 'คะแนนจากการฝากและถอนทุกครั้ง คะแนนกำหนดอันดับของคุณในหมู่ตัวแทน',
  agency_get_bonus: 'โบนัสพิเศษในบางเดือน เช่น เมื่อคุณยกเลิกรายการน้อยกว่าคนอื่น',
  agency_read_more: 'อ่านเพิ่มเติม',
  agency_bonus_this_month: 'โบนัสพิเศษเดือนนี้',
  agency_no_bonus_yet: 'ยังไม่มีโบนัสพิเศษ',
  // A finished month, so the amount is final in tone, unlike agency_bonus_this_month, which is
  // just a heading.
  agency_bonus_last_month: ({ bonus }: Values<'bonus'>) => `เดือนที่แล้ว: ${bonus}`,
  agency_apr: 'ผลตอบแทนต่อปีโดยประมาณ (APR)',
  agency_apr_needs_capital: 'กรอกเงินทุนที่คุณใช้เพื่อดูค่าประมาณของคุณ',
  agency_apr_meaning: 'นี่คือรายได้ในหนึ่งปีถ้าทุกวันเป็นเหมือนวันต่างๆ ด้านล่าง ของจริงอาจมากหรือน้อยกว่านี้',
  agency_capital: 'เงินทุนที่คุณใช้',
  agency_earned: 'รายได้จากประกาศของคุณ',
  agency_days: 'จำนวนวัน',
  agency_earned_today: 'รายได้วันนี้',
  agency_nothing_today: 'วันนี้ยังไม่มีรายการที่เสร็จ',
  // The text fixes the rank to today, so a rank for a week or month would need other words.
  agency_rank: ({ rank }: Values<'rank'>) => `อันดับของคุณในหมู่ตัวแทนวันนี้: ${rank}`,
  // The total reached so far. The two entries that follow give the rates by which points are
  // earned.
  agency_points: ({ points }: Values<'points'>) => `คะแนน: ${points}`,
  // The part that grows with the money: with "1,000 THB" and 2, it reads as 2 points for each
  // 1,000 THB.
  agency_points_for: ({ amount, points }: Values<'amount' | 'points'>) => `คะแนนสำหรับทุก ${amount}: ${points}`,
  // The part that counts payments, whatever their size. Together with the rate above it makes up
  // the two parts that agency_points_meaning describes.
  agency_points_for_one: ({ points }: Values<'points'>) => `คะแนนสำหรับการจ่ายเงินทุกครั้ง: ${points}`,
  agency_what_are_points: 'คะแนนคืออะไร?',
  agency_points_meaning:
    'คุณได้คะแนนจากการฝากและถอนทุกครั้งที่คุณช่วย: ส่วนหนึ่งจากจำนวนเงิน อีกส่วนจากการจ่ายเงินแต่ละครั้ง คะแนนกำหนดอันดับของคุณในหมู่ตัวแทน',
  agency_by_day: 'รายวัน',
  agency_by_week: 'รายสัปดาห์',
  agency_by_month: 'รายเดือน',
  agency_no_income: 'ยังไม่มีรายได้ รายได้จะเริ่มเมื่อคุณทำรายการแรกเสร็จ',
  // For a withdrawal that finds no buyer. It offers two ways on, trying later or posting an offer
  // to sell, so the token is named twice.
  withdraw_p2p_error_message: ({ fiat_token }: Values<'fiat_token'>) =>
    `ยังไม่มีใครซื้อ ${fiat_token} ในขณะนี้ ลองใหม่ภายหลัง หรือลงประกาศขาย ${fiat_token} ของคุณเอง`,

  // Before somebody uses their wallet for a country's money
  fiat_wallet_verify_phone: 'ยืนยันเบอร์โทรศัพท์ของคุณ',
  // Gives the reason for the phone check and how little it takes. It speaks of the SMS alone; the
  // identity card has its own entry as the alternative.
  fiat_wallet_verify_phone_why: ({ currency }: Values<'currency'>) => `แค่ SMS เดียว คุณก็ใช้กระเป๋า ${currency} ได้`,
  fiat_wallet_verify_documents: 'ยืนยันด้วยบัตรประจำตัวแทน',
};
