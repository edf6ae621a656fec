/*
 * Tells each side of a trade what is happening and what to do next. A key names the reader, then
 * the state of the trade, and sometimes the way of paying; the caller picks the key and, where the
 * entry is a function, calls it with the facts. Most functions return a string, but those that
 * point to a button return markup, because `ButtonName` is an element. The texts keep one order
 * throughout: coin is locked first, the buyer pays next, and the coin is released after the
 * payment is confirmed. Wording such as 'this amount' or 'below' relies on the page showing the
 * sum, account or form around it.
 */
import type { Translated, Values } from '@/i18n/table';
import { ButtonName, VText } from '@/ui/markup';
import type { p2pTradeNow as english } from '../en/p2pTradeNow';

/**
 * The facts shared by most texts here; an entry takes out just the ones it prints. `partner` is
 * the other side, so it names the seller in a buyer's text and the buyer in a seller's. No
 * template adds a currency to `money` or a unit to `coin`, so both arrive complete.
 */
type Facts = Values<'partner' | 'coin' | 'money'>;

/** What goes on in a trade at this moment, by who reads it and where the trade stands. */
export const p2pTradeNow: Translated<typeof english> = {
  // Titles where a status has no other
  trade_title_buyer_awaiting: 'อย่าเพิ่งจ่ายเงิน',
  trade_title_buyer_stopped: 'อย่าจ่ายเงิน',
  trade_title_buyer_aborted: 'รายการนี้ไม่ได้เริ่ม',
  trade_title_buyer_awaiting_fiat: 'เติมเงินเข้ากระเป๋าของคุณ',
  trade_title_buyer_aborted_fiat: 'รายการนี้ไม่ได้เริ่ม',
  // The one title that needs a value, so unlike its neighbours it has to be called.
  trade_title_seller_awaiting: ({ coin }: Facts) => `ฝาก ${coin} ที่คุณขาย`,
  trade_title_seller_aborted: 'รายการนี้ไม่ได้เริ่ม',
  trade_title_seller_awaiting_fiat: 'กำลังรอเงินจากผู้ซื้อ',
  trade_title_seller_paid: 'ตรวจดูว่าเงินเข้าแล้วหรือยัง',
  trade_title_seller_card_given: 'ใช้โค้ดบัตรของขวัญ',
  trade_title_seller_aborted_fiat: 'รายการนี้ไม่ได้เริ่ม',

  // What happens next, and who has to act
  trade_now_buyer_awaiting: ({ partner, coin }: Facts) =>
    `${partner} ยังต้องฝาก ${coin} ก่อน ทันทีที่เหรียญล็อกไว้ให้คุณแล้ว เราจะบอกวิธีจ่ายเงิน`,
  // Differs from the text above in that no payment instructions will follow: the wallet is charged
  // as soon as the coin arrives. The reader is therefore told to have the balance ready
  // beforehand.
  trade_now_buyer_awaiting_from_wallet: ({ partner, coin, money }: Facts) =>
    `${partner} ยังต้องฝาก ${coin} ก่อน ทันทีที่เหรียญมาถึง คุณจะได้รับเหรียญ และ ${money} จะถูกหักจากกระเป๋าของคุณ ให้เตรียมยอดที่ใช้ได้ในกระเป๋าให้พอก่อนถึงตอนนั้น`,
  // Says the coin was never locked, whereas `trade_now_buyer_unpicked` says it is no longer
  // locked. Both warn against paying, since nothing is held for the buyer.
  trade_now_buyer_aborted: ({ coin }: Facts) => `${coin} ไม่เคยถูกล็อกไว้ให้คุณ อย่าจ่ายเงินใดๆ`,
  // The promise depends on the partner still having the coin, because nothing is locked while the
  // buyer's wallet is short. `trade_now_seller_awaiting_fiat` tells the seller about the same
  // condition.
  trade_now_buyer_awaiting_fiat: ({ partner, coin, money }: Facts) =>
    `คุณจ่าย ${money} จากกระเป๋าของคุณ แต่เงินที่ใช้ได้ในนั้นยังไม่พอ ทันทีที่เงินพอ คุณจะได้รับ ${coin} ถ้าตอนนั้น ${partner} ยังมีเหรียญอยู่`,
  trade_now_buyer_aborted_fiat: 'เราไม่ได้หักเงินจากกระเป๋าของคุณเลย ถ้าคุณโอนเงินฝากไปแล้ว เงินจะเข้ากระเป๋าของคุณ',
  // The button is named by its key and not spelled out in Thai, so the sentence need not repeat a
  // label that is kept elsewhere. The transfer comes before the press, because pressing states
  // that the money has been sent.
  trade_now_buyer_unpaid: () => (
    <VText>
      โอนเงินตามจำนวนนี้พอดีไปยังบัญชีด้านล่าง แล้วกด <ButtonName of="trade_mark_as_paid" />
    </VText>
  ),
  // Speaks first to a buyer who paid before the trade was reopened, so that nobody sends the money
  // twice. Only the second half asks for a payment.
  trade_now_buyer_reopened: () => (
    <VText>
      ถ้าจ่ายไปแล้ว อย่าจ่ายซ้ำ ให้กด <ButtonName of="trade_mark_as_paid" /> ได้เลย แต่ถ้ายังไม่ได้จ่าย ให้จ่ายตามจำนวนนี้พอดีก่อน
    </VText>
  ),
  trade_now_buyer_terms: ({ partner }: Facts) => `อ่านเงื่อนไขของ ${partner} ก่อน แล้วเราจะบอกวิธีจ่ายเงิน`,
  trade_now_buyer_to_confirm: 'กรอกแบบฟอร์มด้านล่างก่อน แล้วเราจะบอกวิธีจ่ายเงิน',
  // Word for word the same as `trade_now_buyer_unpaid`, for a buyer who has accepted the trade
  // first. Change the two together.
  trade_now_buyer_picked: () => (
    <VText>
      โอนเงินตามจำนวนนี้พอดีไปยังบัญชีด้านล่าง แล้วกด <ButtonName of="trade_mark_as_paid" />
    </VText>
  ),
  trade_now_buyer_pickable: 'ตอบรับเมื่อคุณโอนเงินจำนวนนี้ได้เดี๋ยวนี้เท่านั้น แล้วเราจะบอกว่าจ่ายที่ไหน',
  // A buyer who has already paid must press the button before time runs out, which brings in
  // support. The label for `trade_paid_already` is the entry just below.
  trade_now_buyer_stopped: ({ partner }: Facts) => (
    <VText>
      เราหยุดรายการนี้กับ {partner} แล้ว คุณไม่ต้องจ่ายอะไร จ่ายเงินไปแล้วหรือ? กด <ButtonName of="trade_paid_already" /> ก่อนหมดเวลา
      แล้วทีมช่วยเหลือของเราจะตัดสิน
    </VText>
  ),
  trade_paid_already: 'ฉันจ่ายเงินไปแล้ว',
  trade_now_buyer_unpicked: 'เหรียญไม่ได้ล็อกไว้ให้คุณแล้ว อย่าจ่ายเงินใดๆ',
  // Running out of time here leads to support looking into the trade. That differs from
  // `trade_now_buyer_cancelled_automatically`, where the buyer had not confirmed a payment and the
  // coin went back.
  trade_now_buyer_paid: ({ partner, coin }: Facts) =>
    `${partner} ต้องตรวจดูว่าเงินเข้าแล้ว จากนั้นจึงส่งมอบ ${coin} ให้คุณ เก็บสลิปไว้จนกว่าจะถึงตอนนั้น ถ้าหมดเวลาก่อน ทีมช่วยเหลือของเราจะเข้ามาตรวจสอบ`,
  trade_now_buyer_disputed: ({ coin }: Facts) =>
    `ทีมช่วยเหลือของเรากำลังดูรายการนี้และจะเป็นผู้ตัดสิน ระหว่างนี้ ${coin} ยังล็อกอยู่ ถ้าทีมมีคำถาม ให้ตอบในแชท`,
  trade_now_buyer_released: ({ coin }: Facts) => `${coin} เป็นของคุณแล้ว`,
  // Conditional on purpose of meaning: the coin pays the shop only if the buyer still owes it
  // something. The investment text below is conditional in the same way.
  trade_now_buyer_released_for_shop: ({ coin }: Facts) => `${coin} มาถึงแล้ว ถ้าคุณยังค้างชำระกับร้านค้าอยู่ เราจะใช้เหรียญนี้จ่าย`,
  trade_now_buyer_released_for_investment: ({ coin }: Facts) =>
    `${coin} มาถึงแล้ว ถ้าการลงทุนของคุณยังรออยู่ เราจะใช้เหรียญนี้ลงทุน`,
  trade_now_buyer_decided_released: ({ coin }: Facts) => `ทีมช่วยเหลือของเราพบการชำระเงินของคุณแล้ว ${coin} เป็นของคุณ`,
  // Support's decision can go against a buyer who did pay, so the text ends with what to do then:
  // send the receipt if the money has not come back.
  trade_now_buyer_decided_cancelled: ({ partner, coin }: Facts) =>
    `ทีมช่วยเหลือของเราตัดสินให้คืน ${coin} แก่ ${partner} ถ้าคุณจ่ายแล้วและยังไม่ได้เงินคืน ให้ส่งสลิปให้ทีมช่วยเหลือของเรา`,
  trade_now_buyer_cancelled: ({ partner, coin }: Facts) => `ตอนนี้อย่าจ่ายเงินใดๆ ${coin} กลับไปที่ ${partner} แล้ว`,
  // What was missed is confirming the payment, not necessarily making it. The coin goes back even
  // though the text cannot tell whether money was sent.
  trade_now_buyer_cancelled_automatically: ({ coin, partner }: Facts) =>
    `หมดเวลาก่อนที่คุณจะยืนยันการชำระเงิน ${coin} จึงกลับไปที่ ${partner} ตอนนี้อย่าจ่ายเงินใดๆ`,

  // The coin is locked before the partner is asked to pay, so the seller's deposit is the step
  // that sets the rest going.
  trade_now_seller_awaiting: ({ partner }: Facts) =>
    `ส่งเหรียญจำนวนนี้ไปยังที่อยู่ด้านล่าง เราจะล็อกไว้ แล้ว ${partner} จะจ่ายเงินให้คุณ`,
  // Tells the seller to send nothing more once the wallet covers the trade. The button is the
  // fallback if the trade does not start by itself, and its label is `trade_try_start` further
  // down.
  trade_now_seller_covered: () => (
    <VText>
      ตอนนี้กระเป๋าของคุณมีเหรียญพอแล้ว ไม่ต้องส่งอะไรอีก ถ้าการซื้อขายยังไม่เริ่มในอีกสักครู่ ให้กด <ButtonName of="trade_try_start" />
    </VText>
  ),
  // Covers a deposit that was sent although the trade did not start: the coin lands in the
  // seller's wallet.
  trade_now_seller_aborted: ({ coin }: Facts) =>
    `${coin} ของคุณยังเป็นของคุณ ถ้าส่งไปยังที่อยู่ของรายการนี้แล้ว เหรียญจะเข้ากระเป๋าของคุณ`,
  // The coin still belongs to the seller while the buyer adds money, so the trade goes through
  // only if the seller still has it at that moment.
  trade_now_seller_awaiting_fiat: ({ partner, coin }: Facts) =>
    `${partner} ยังต้องเติมเงินเข้ากระเป๋าก่อน คุณจะได้รับเงินทันทีที่เงินเข้า ถ้าตอนนั้นคุณยังมี ${coin} อยู่ ระหว่างนี้ ${coin} ยังเป็นของคุณ`,
  trade_now_seller_aborted_fiat: ({ coin }: Facts) => `คุณไม่ได้รับเงิน และเราไม่ได้หัก ${coin} จากคุณเลย`,
  trade_now_seller_unpaid: ({ partner, coin }: Facts) =>
    `${partner} ต้องโอนเงินจำนวนนี้ให้คุณ ผู้ซื้อจะได้ ${coin} ของคุณเมื่อคุณหรือทีมช่วยเหลือของเรายืนยันว่าได้รับการชำระเงินแล้วเท่านั้น`,
  // Warns that the buyer may have paid before reopening, so money can already be in the account
  // without a new transfer.
  trade_now_seller_reopened: ({ partner, coin }: Facts) =>
    `${partner} เปิดรายการนี้อีกครั้ง และอาจจ่ายไปแล้ว ผู้ซื้อจะได้ ${coin} ของคุณเมื่อคุณหรือทีมช่วยเหลือของเรายืนยันว่าได้รับการชำระเงินแล้วเท่านั้น`,
  trade_now_seller_picked: ({ partner, coin }: Facts) =>
    `${partner} ตอบรับแล้วและกำลังโอนเงินจำนวนนี้ให้คุณ ผู้ซื้อจะได้ ${coin} ของคุณเมื่อคุณหรือทีมช่วยเหลือของเรายืนยันว่าได้รับการชำระเงินแล้วเท่านั้น`,
  // Accepting comes before paying here. After the buyer accepts, `trade_now_seller_picked` says
  // the money is being sent.
  trade_now_seller_pickable: ({ partner }: Facts) => `${partner} ต้องตอบรับรายการก่อน แล้วจึงโอนเงินจำนวนนี้ให้คุณ`,
  // The return of the coin has an exception for a partner who has already paid, which matches the
  // button offered in `trade_now_buyer_stopped`.
  trade_now_seller_stopped: ({ partner, coin }: Facts) =>
    `เราหยุดรายการนี้และขอให้ ${partner} ไม่จ่ายเงิน ${coin} ของคุณจะกลับเข้ากระเป๋าของคุณ เว้นแต่ ${partner} จ่ายไปแล้ว`,
  trade_now_seller_unpicked: ({ coin }: Facts) => `${coin} ของคุณกลับเข้ากระเป๋าแล้ว`,
  // The partner's statement is not treated as proof: the seller confirms after seeing this exact
  // sum in the account. If time runs out first, support steps in and the coin is not simply
  // returned.
  trade_now_seller_paid: ({ partner }: Facts) =>
    `${partner} แจ้งว่าโอนเงินแล้ว ให้เปิดดูบัญชีที่คุณรับเงิน และยืนยันเมื่อเห็นเงินจำนวนนี้พอดีในบัญชีเท่านั้น ถ้าหมดเวลาก่อน ทีมช่วยเหลือของเราจะเข้ามาตรวจสอบ`,
  trade_now_seller_disputed: ({ coin }: Facts) =>
    `ทีมช่วยเหลือของเรากำลังดูรายการนี้และจะเป็นผู้ตัดสิน ระหว่างนี้ ${coin} ของคุณยังล็อกอยู่ ถ้ายังไม่ได้รับเงิน ให้แจ้งในแชทและตอบคำถามของทีมที่นั่น`,
  trade_now_seller_released: ({ partner, coin }: Facts) => `คุณได้รับเงินแล้ว และ ${partner} ได้รับ ${coin} แล้ว`,
  // The coin has already gone to the buyer, so a seller whose money is missing is sent to support
  // and not told to wait.
  trade_now_seller_decided_released: ({ partner, coin }: Facts) =>
    `ทีมช่วยเหลือของเราพบการชำระเงิน ${partner} จึงได้รับ ${coin} ไป ถ้าเงินยังไม่ถึงคุณ ให้ติดต่อทีมช่วยเหลือของเรา`,
  trade_now_seller_decided_cancelled: ({ coin }: Facts) =>
    `ทีมช่วยเหลือของเราตัดสินให้คืน ${coin} เข้ากระเป๋าของคุณ ถ้าคุณได้รับเงินแล้ว ให้แจ้งทีมช่วยเหลือของเรา`,
  // Adds to `trade_now_seller_unpicked` the case where money did arrive although the trade was
  // cancelled.
  trade_now_seller_cancelled: ({ coin }: Facts) => `${coin} ของคุณกลับเข้ากระเป๋าแล้ว แต่ถ้าคุณได้รับเงินแล้ว ให้แจ้งทีมช่วยเหลือของเรา`,
  trade_now_seller_cancelled_automatically: ({ partner, coin }: Facts) =>
    `${partner} ไม่ได้ยืนยันการชำระเงินทันเวลา ${coin} ของคุณจึงกลับเข้ากระเป๋าแล้ว แต่ถ้าคุณได้รับเงินแล้ว ให้แจ้งทีมช่วยเหลือของเรา`,
  trade_now_withdrawer_unpaid: 'ดูขั้นต่อไปได้ที่รายการถอนของคุณ แต่ถ้าคุณได้รับเงินในรายการนี้แล้ว ให้แจ้งทีมช่วยเหลือของเรา',
  // For a seller whose trade serves a withdrawal: the next step is found there and not in this
  // trade, so the text does not say where the coin goes.
  trade_now_withdrawer_stopped: ({ partner }: Facts) =>
    `เราหยุดรายการนี้และขอให้ ${partner} ไม่จ่ายเงิน ดูขั้นต่อไปได้ที่รายการถอนของคุณ`,
  trade_see_withdrawal: 'ดูรายการถอนของคุณ',

  // Paid to an account whose bank tells us of payments
  trade_title_arrived: 'เงินเข้าแล้ว',
  trade_title_paid_to_bank: 'กำลังรอธนาคาร',
  // Asks for the exact sum, the memo and an account in the buyer's own name. The coin then follows
  // the bank's report, not the seller's check, and the `similar_vtxes` texts deal with payments
  // that cannot be matched for certain.
  trade_now_buyer_unpaid_to_bank: ({ partner, coin }: Facts) => (
    <VText>
      โอนเงินตามจำนวนนี้พอดีไปยังบัญชีด้านล่าง พร้อมใส่บันทึกช่วยจำ และโอนจากบัญชีในชื่อของคุณเอง แล้วกด{' '}
      <ButtonName of="trade_mark_as_paid" /> คุณจะได้รับ {coin} ทันทีที่ธนาคารของ {partner} แจ้งว่าเงินของคุณเข้าแล้ว
    </VText>
  ),
  trade_now_buyer_paid_to_bank: ({ coin, partner }: Facts) =>
    `คุณจะได้รับ ${coin} ทันทีที่ธนาคารของ ${partner} แจ้งว่าเงินของคุณเข้าแล้ว เก็บสลิปไว้จนกว่าจะถึงตอนนั้น`,
  // The bank has reported the money but the coin has not been handed over yet, hence 'in a few
  // seconds' and not 'is yours'.
  trade_now_buyer_arrived: ({ partner, coin }: Facts) =>
    `ธนาคารของ ${partner} แจ้งว่าเงินของคุณเข้าแล้ว ${coin} จะเป็นของคุณในไม่กี่วินาที`,
  trade_now_seller_unpaid_to_bank: ({ partner, coin }: Facts) =>
    `${partner} ต้องโอนเงินจำนวนนี้ให้คุณ ทันทีที่ธนาคารของคุณแจ้งว่าเงินเข้า เราจะส่งมอบ ${coin} แทนคุณ`,
  // The bank's report normally releases the coin, but a seller who sees the exact sum first may
  // release it without waiting.
  trade_now_seller_paid_to_bank: ({ partner, coin }: Facts) =>
    `${partner} แจ้งว่าโอนเงินแล้ว เราจะส่งมอบ ${coin} ทันทีที่ธนาคารของคุณแจ้งว่าเงินเข้า แต่ถ้าคุณเห็นเงินจำนวนนี้พอดีในบัญชีก่อน คุณส่งมอบเองได้`,
  trade_now_seller_arrived: ({ partner, coin }: Facts) =>
    `ธนาคารของคุณแจ้งว่าเงินจำนวนนี้พอดีเข้าแล้ว ${partner} จะได้รับ ${coin} ในไม่กี่วินาที`,
  // For a payment that might be this buyer's: the aim is to prevent a second transfer. Pressing
  // the button states the claim, and the chat settles whose money it is.
  trade_now_buyer_may_have_paid: ({ partner }: Facts) => (
    <VText>
      {partner} ได้รับเงินก้อนหนึ่งซึ่งอาจเป็นของคุณ ถ้าใช่ อย่าโอนเงินซ้ำ ให้กด <ButtonName of="trade_mark_as_paid" /> แล้วถาม {partner}{' '}
      ในแชท
    </VText>
  ),
  // The same doubt after the trade has ended, so the button reopens the trade instead of marking
  // it paid. Support is the way out when reopening is no longer possible.
  trade_now_buyer_paid_after_end: ({ partner }: Facts) => (
    <VText>
      {partner} ได้รับเงินก้อนหนึ่งซึ่งอาจเป็นของคุณ ถ้าใช่ อย่าโอนเงินซ้ำ ให้กด <ButtonName of="trade_reopen" />{' '}
      แต่ถ้าเปิดรายการใหม่ไม่ได้แล้ว ให้ติดต่อทีมช่วยเหลือของเรา
    </VText>
  ),
  // A possible match does not release the coin by itself. The partner first confirms the payment
  // here, and then the decision is the seller's.
  trade_now_seller_may_have_paid: ({ partner, coin }: Facts) =>
    `ธนาคารของคุณแจ้งเงินเข้าก้อนหนึ่งซึ่งอาจมาจาก ${partner} ให้ถาม ${partner} ในแชท เมื่อ ${partner} ยืนยันที่นี่ว่าจ่ายแล้ว คุณเป็นคนตัดสินใจว่าจะส่งมอบ ${coin} หรือไม่`,
  // Unlike the text above, it sends the seller to the bank account and not to the chat, and asks
  // for the exact sum to be seen before confirming.
  trade_now_seller_may_be_paid: ({ partner }: Facts) =>
    `ธนาคารของคุณแจ้งเงินเข้าก้อนหนึ่งซึ่งอาจมาจาก ${partner} ให้เปิดดูบัญชีธนาคารของคุณ และยืนยันเมื่อเห็นเงินจำนวนนี้พอดีในบัญชีเท่านั้น ถ้าหมดเวลาก่อน ทีมช่วยเหลือของเราจะเข้ามาตรวจสอบ`,
  // The buyer learns that the money reached the partner's account but not that it counts for this
  // trade; the partner has to check.
  similar_vtxes_buyer: ({ partner }: Facts) =>
    `เงินก้อนนี้เข้าบัญชีของ ${partner} แล้ว เรายังไม่แน่ใจว่าเป็นเงินของรายการนี้ ${partner} จึงต้องตรวจสอบ`,
  similar_vtxes_seller: ({ partner }: Facts) => `นี่อาจเป็นเงินจาก ${partner} ให้เทียบกับรายการนี้ และตรวจดูในบัญชีของคุณ`,
  similar_vtxes_sender: ({ name }: Values<'name'>) => `จาก: ${name}`,
  // Shown with a sender's name that is not the partner's. Support should be asked before the
  // release, because a release cannot be taken back.
  similar_vtxes_other_sender: ({ partner }: Values<'partner'>) =>
    `ชื่อนี้ไม่ใช่ชื่อของ ${partner} จึงอาจเป็นการหลอกลวง ถ้าไม่แน่ใจ ให้ถามทีมช่วยเหลือของเราก่อนส่งมอบเหรียญ`,

  // The same for gift cards
  trade_now_buyer_card_reopened: () => (
    <VText>
      ถ้าส่งโค้ดไปแล้ว อย่าส่งโค้ดอื่นอีก ให้กด <ButtonName of="trade_mark_as_paid" /> ได้เลย แต่ถ้ายังไม่ได้ส่ง ให้กรอกโค้ดด้านล่างก่อน
    </VText>
  ),
  // The card's value is not part of the sentence: 'this amount' refers to the sum shown with it,
  // and `card` says which gift card is meant.
  trade_now_buyer_card: ({ card }: Values<'card'>) => (
    <VText>
      กรอกโค้ดบัตรของขวัญ {card} ของคุณด้านล่าง บัตรต้องมีมูลค่าเท่าจำนวนนี้ แล้วกด <ButtonName of="trade_mark_as_paid" />
    </VText>
  ),
  // Asks the buyer to hold the card before accepting, since entering the code is the very next
  // step.
  trade_now_buyer_card_pickable: ({ card }: Values<'card'>) =>
    `ตอบรับเฉพาะเมื่อคุณมีบัตรของขวัญ ${card} มูลค่าเท่าจำนวนนี้อยู่แล้ว จากนั้นคุณจะกรอกโค้ดของบัตรที่นี่ได้`,
  // Has its own list of values because `Facts` has no `card`. The second sentence is the same
  // release rule as in the bank transfer texts.
  trade_now_seller_card: ({ partner, card, coin }: Values<'partner' | 'card' | 'coin'>) =>
    `${partner} ต้องส่งโค้ดบัตรของขวัญ ${card} มูลค่าเท่าจำนวนนี้ให้คุณ ผู้ซื้อจะได้ ${coin} ของคุณเมื่อคุณหรือทีมช่วยเหลือของเรายืนยันว่าได้รับการชำระเงินแล้วเท่านั้น`,
  // A code that was sent may not be worth the full sum, so the order is redeem first, then
  // confirm.
  trade_now_seller_card_given: ({ partner, card }: Values<'partner' | 'card'>) =>
    `${partner} แจ้งว่าส่งโค้ดบัตรของขวัญ ${card} แล้ว ให้ใช้โค้ดก่อน และยืนยันเมื่อคุณได้มูลค่าเต็มแล้วเท่านั้น`,
  trade_now_buyer_card_given: ({ partner, coin }: Facts) =>
    `${partner} ต้องใช้โค้ดบัตรของขวัญก่อน จากนั้นจึงส่งมอบ ${coin} ให้คุณ เก็บบัตรและใบเสร็จไว้จนกว่าจะถึงตอนนั้น ถ้าหมดเวลาก่อน ทีมช่วยเหลือของเราจะเข้ามาตรวจสอบ`,
  trade_now_seller_card_released: ({ partner, coin }: Facts) => `บัตรของขวัญเป็นของคุณ และ ${partner} ได้รับ ${coin} แล้ว`,
  // Repeats the code, the receiver and the full value so the buyer can catch a mistyped code or a
  // partly used card before confirming.
  trade_card_confirm_code: ({ partner, code, money }: Values<'partner' | 'code' | 'money'>) =>
    `คุณส่งโค้ด ${code} ให้ ${partner} แล้ว บัตรของขวัญนี้มีมูลค่าเต็ม ${money} ใช่หรือไม่?`,
  trade_card_cancel_not_when_sent: 'อย่ายกเลิกถ้าคุณส่งโค้ดไปแล้ว',
  // Cancelling does not take the code back: the partner can still use it afterwards. That is why a
  // dispute is advised instead.
  trade_card_cancel_after_paying: ({ partner }: Facts) =>
    `ถ้าคุณส่งโค้ดที่ถูกต้องไปแล้ว อย่ายกเลิก เพราะหลังยกเลิกแล้ว ${partner} ยังใช้โค้ดบัตรของขวัญได้ ให้ยื่นเรื่องร้องเรียนแทน แล้วทีมช่วยเหลือของเราจะช่วยคุณ`,
  trade_card_why_unused: 'เกิดอะไรขึ้นกับบัตรของขวัญ?',
  trade_card_not_sent: 'ฉันไม่เคยส่งโค้ดที่ถูกต้อง',
  trade_card_not_redeemed: 'โค้ดยังไม่ถูกใช้',
  trade_card_still_full: ({ money }: Facts) => `ฉันตรวจแล้ว บัตรของขวัญยังมีมูลค่าเต็ม ${money}`,
  trade_card_payment: 'ชำระด้วยบัตรของขวัญ',
  trade_card_send_code: 'ส่งโค้ด',
  trade_card_code_sent: ({ code }: Values<'code'>) => `โค้ดที่ส่งแล้ว: ${code}`,
  trade_card_is_redeemed: ({ money }: Values<'money'>) => `ฉันใช้โค้ดบัตรแล้ว และได้มูลค่า ${money}`,

  // Steps of the buyer
  trade_buyer_step_locked: ({ coin }: Values<'coin'>) => `ล็อก ${coin} แล้ว`,
  trade_buyer_step_money: 'เงินพร้อม',
  trade_buyer_step_accept: 'คุณตอบรับ',
  trade_buyer_step_pay: 'คุณจ่ายเงิน',
  // The last step of the row that starts with the coin being locked. It comes after paying, as the
  // coin is not handed over before then.
  trade_buyer_step_get: ({ coin }: Values<'coin'>) => `คุณได้รับ ${coin}`,

  // Around the coin
  trade_locked_for_you: 'ล็อกไว้ให้คุณ',
  trade_buyer_is_safe: ({ partner, coin }: Facts) => `เราล็อก ${coin} ไว้แล้ว ${partner} ดึงกลับไม่ได้ระหว่างที่คุณจ่ายเงิน`,
  trade_disputed_buyer_is_safe: ({ partner, coin }: Facts) =>
    `${partner} ดึง ${coin} กลับไม่ได้ระหว่างที่ทีมช่วยเหลือของเราพิจารณา`,
  // After payment the danger for the buyer is a seller who does not confirm, so the text says that
  // a timeout brings in support.
  trade_paid_buyer_is_safe: ({ coin }: Facts) =>
    `${coin} ยังล็อกอยู่ ถ้าการชำระเงินไม่ได้รับการยืนยันทันเวลา ทีมช่วยเหลือของเราจะเข้ามาดูแล`,
  trade_time_seller_deposits: ({ partner }: Facts) => `เวลาที่เหลือให้ ${partner} ฝากเหรียญ`,
  // Just the label of a countdown, with the remaining time left to the page. The bank is the
  // partner's, so this is the buyer's version; the seller's is the entry below.
  trade_time_bank_reports: ({ partner }: Facts) => `เวลาที่เหลือให้ธนาคารของ ${partner} แจ้งว่าเงินของคุณเข้า`,
  trade_time_own_bank_reports: 'เวลาที่เหลือให้ธนาคารของคุณแจ้งว่าเงินเข้า',
  trade_buyer_time_to_add_money: 'เวลาที่เหลือให้ผู้ซื้อเติมเงิน',
  trade_buyer_time_to_accept: 'เวลาที่เหลือให้ผู้ซื้อตอบรับ',
  trade_go_on_to_coin: ({ money, coin }: Values<'money' | 'coin'>) =>
    `${money} ของคุณอยู่ในกระเป๋าแล้ว ซื้อ ${coin} ด้วยเงินนี้เลยไหม?`,
  trade_add_money: 'เติมเงิน',
  trade_time_add_money: 'เวลาที่เหลือให้เติมเงิน',
  // The time needs its unit included: '500 THB' and '12 นาที' give 'คุณส่ง 500 THB ใช้เวลา 12
  // นาที'.
  trade_given_for_it: ({ given, time }: Values<'given' | 'time'>) => `คุณส่ง ${given} ใช้เวลา ${time}`,

  // The money of somebody who took it out of their wallet
  trade_payout_delivered: 'เข้าบัญชีธนาคารของคุณแล้ว',
  trade_payout_cancelled: 'กลับเข้ากระเป๋าของคุณแล้ว',
  trade_payout_failed: 'ถูกปฏิเสธ กลับเข้ากระเป๋าของคุณแล้ว',
  trade_payout_on_its_way: 'กำลังไปที่ธนาคารของคุณ',

  // Depositing a coin for a trade
  trade_try_start: 'ตรวจสอบเลย',

  // Questions before something final
  trade_something_wrong: 'มีปัญหาหรือไม่?',
  trade_do_not_accept: 'ฉันยังจ่ายตอนนี้ไม่ได้',
  trade_command_under_way: 'ครั้งนี้ใช้เวลานานกว่าปกติ เรากำลังดำเนินการอยู่ คุณไม่ต้องกดซ้ำ',
  trade_keep: 'ไม่ยกเลิกรายการ',
  trade_open_buyer: ({ partner, coin }: Values<'partner' | 'coin'>) => `คุณกำลังซื้อ ${coin} จาก ${partner}`,
  // The partner is the receiver here and the source in the buyer's text above, so swapping the two
  // keys would reverse the trade for the reader.
  trade_open_seller: ({ partner, coin }: Values<'partner' | 'coin'>) => `คุณกำลังขาย ${coin} ให้ ${partner}`,
  trade_next: ({ partner, money }: Facts) => `ถัดไป: ${partner} ${money}`,
  trade_not_released: ({ coin }: Facts) => `${coin} ยังไม่ได้ส่งมอบและยังล็อกอยู่`,
  trade_open_money_buyer: ({ amount, partner }: Values<'amount' | 'partner'>) => `${amount} ให้ ${partner}`,
  trade_open_money_seller: ({ amount, partner }: Values<'amount' | 'partner'>) => `${amount} จาก ${partner}`,
  // Counts trades beyond those already listed: 3 gives '+3 รายการ'. Zero would read '+0 รายการ',
  // so whether to show it is up to the caller.
  trade_open_more: ({ count }: Values<'count'>) => `+${count} รายการ`,
  trade_task_pay: 'จ่ายเงินเดี๋ยวนี้',
  trade_task_say_paid: 'ยืนยันว่าคุณจ่ายแล้ว',
  trade_task_release: 'ตรวจว่าเงินเข้าแล้ว จึงส่งมอบ',
  trade_task_redeem: 'ใช้โค้ดบัตรของขวัญแล้ว จึงส่งมอบ',
  trade_task_deposit: 'ฝากเหรียญของคุณ',
  trade_task_prove: 'แนบสลิปของคุณ',
  trade_may_be_old: 'เราติดต่อเซิร์ฟเวอร์ไม่ได้ในขณะนี้ ข้อมูลนี้อาจเปลี่ยนไปแล้ว เราจะลองต่อไป',
  trade_not_found: 'ไม่มีรายการซื้อขายนี้ในบัญชีของคุณ ตรวจสอบเลขที่รายการ',
  // Names both the sum and the account, so the buyer compares them with the actual transfer before
  // stating that it was made.
  trade_confirm_sent_to: ({ money, account }: Values<'money' | 'account'>) =>
    `คุณโอน ${money} ไปที่ ${account} แล้วใช่หรือไม่?`,
  trade_cancel_explanation: ({ partner, coin }: Facts) => `${coin} จะกลับไปที่ ${partner} และคุณจะไม่ได้อะไรเลย`,
  trade_cancel_before_start: 'ยังไม่มีอะไรถูกล็อก รายการจะจบลง เงินและเหรียญของทั้งสองฝ่ายยังอยู่ครบ',
  trade_cancel_not_when_paid: 'อย่ายกเลิกถ้าคุณโอนเงินไปแล้ว',
  // Once a payment has been reported, cancelling would return the coin while the partner keeps the
  // money. The buyer is pointed to a dispute instead.
  trade_cancel_after_paying: ({ partner }: Facts) =>
    `มีการแจ้งว่ารายการนี้จ่ายเงินแล้ว ถ้าเงินของคุณอยู่กับ ${partner} อย่ายกเลิก ให้ยื่นเรื่องร้องเรียนแทน แล้วทีมช่วยเหลือของเราจะช่วยคุณ`,
  // Does not suggest opening a dispute, unlike the text above, because support is already looking
  // at the trade.
  trade_cancel_in_dispute: ({ partner }: Facts) => `ถ้า ${partner} ได้รับเงินแล้ว อย่ายกเลิก ทีมช่วยเหลือของเรากำลังดูรายการนี้อยู่แล้ว`,
  trade_where_is_money: 'ตอนนี้เงินของคุณอยู่ที่ไหน?',
  trade_money_not_sent: 'อยู่ในบัญชีของฉัน ฉันไม่เคยโอนออกไป',
  trade_money_returned: 'เงินกลับเข้าบัญชีของฉันแล้ว',
  trade_see_full_amount: ({ money }: Facts) => `ฉันเห็นเงินเต็มจำนวน ${money} ในบัญชีนั้น`,
  // A statement the seller makes about the check, naming the memo so that the right transfer is
  // searched for.
  trade_looked_for_message: ({ memo }: Values<'memo'>) => `ฉันค้นหารายการโอนที่มีบันทึกช่วยจำ ${memo} แล้ว`,
  trade_release_question: ({ coin }: Facts) => `ส่งมอบ ${coin} ให้ผู้ซื้อหรือไม่?`,
  trade_release_later: 'ยังไม่ส่งมอบ',
  trade_release_confirm: ({ coin }: Facts) => `ส่งมอบ ${coin}`,
  // Belongs before the release, since the coin moves at once and cannot be called back.
  trade_release_is_final: ({ partner, coin }: Facts) => `${partner} จะได้รับ ${coin} ทันที และเรียกคืนไม่ได้`,
  // Worded in the first person because the seller vouches for it: they opened the account
  // themselves and the full sum is there, not merely announced.
  trade_money_is_there: ({ money }: Facts) => `ฉันเปิดดูบัญชีที่ฉันรับเงินแล้ว และ ${money} เข้าแล้ว`,
  trade_remind_partner: ({ username }: Values<'username'>) => `เตือน ${username}`,
  trade_what_happened: 'เกิดอะไรขึ้น?',

  // What they think of each other
  trade_feedback_question: ({ user }: Values<'user'>) => `การซื้อขายกับ ${user} เป็นอย่างไร?`,
  trade_feedback_words: 'ความเห็นของคุณ ทุกคนอ่านได้ (ไม่บังคับ)',
  trade_feedback_send: 'ส่ง',
  survey: 'แบบสำรวจ',
};
