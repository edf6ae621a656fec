/*
 * Gives the Thai wording for one offer: its price, the amount to trade, the reasons it cannot be
 * taken, and the trader behind it. The protection texts come in versions for buyer and seller and
 * for how the money travels, and the page picks the one that fits. Values are inserted exactly as
 * they arrive, so rounding, digit grouping and date format are settled before the call. Where a
 * template writes the currency or a percent sign itself, the value must come without it.
 */
import type { Translated, Values } from '@/i18n/table';
import type { p2pOffer as english } from '../en/p2pOffer';

/**
 * Some wording is stored under two keys and has to be changed in both: `profile_unblock` and
 * `unblock`, `profile_block_explanation` and `blockExplanation`, `profile_unblock_explanation` and
 * `unblockExplanation`, `profile_error_blocking` and `profileErrorBlocking`.
 */
export const p2pOffer: Translated<typeof english> = {
  // An offer on its own page
  offer_price_with_fee: ({ coin }: Values<'coin'>) => `ราคาต่อ ${coin} รวมค่าธรรมเนียมแล้ว`,
  // The price carries its own currency, while the percent sign is added here: '100 THB' and '1'
  // give '100 THB ก่อนค่าธรรมเนียม 1%'.
  offer_price_without_fee: ({ price, percent }: Values<'price' | 'percent'>) => `${price} ก่อนค่าธรรมเนียม ${percent}%`,
  // The words do not say whether the price is above or below the market, so the sign must come
  // with the value: '-2' reads '-2% เทียบกับราคาตลาด'. An equal price has its own text below.
  offer_price_to_market: ({ percent }: Values<'percent'>) => `${percent}% เทียบกับราคาตลาด`,
  offer_price_as_market: 'เท่ากับราคาตลาด',
  offer_you_pay_by: 'คุณจ่ายโดย',
  offer_you_are_paid_by: 'คุณรับเงินโดย',
  offer_whole_trade_takes: 'ปกติทั้งรายการใช้เวลา',
  // Thai nouns do not change with number, so 1 and 15 share this one form.
  offer_minutes_to_pay: ({ minutes }: Values<'minutes'>) => `${minutes} นาที`,
  offer_available: 'มีให้ซื้อ',
  offer_still_wanted: 'ผู้ซื้อยังต้องการ',
  offer_see_profile: 'โปรไฟล์',
  explain: ({ coin }: Values<'coin'>) =>
    `เมื่อรายการซื้อขายเริ่มขึ้น ${coin} ที่คุณซื้อจะย้ายจากกระเป๋าของผู้ขายมาให้ Vantorix ดูแล และล็อกไว้จนกว่ารายการจะได้รับการยืนยันหรือถูกยกเลิก ผู้ขายจึงดึงกลับไม่ได้ระหว่างที่คุณจ่ายเงิน`,
  offer_buyer_protection: ({ coin }: Values<'coin'>) =>
    `เราล็อก ${coin} ของผู้ขายไว้จนกว่าการชำระเงินจะได้รับการยืนยัน จ่ายเงินเมื่อรายการซื้อขายบอกให้จ่ายเท่านั้น`,
  // For a payment the seller's bank reports on: the lock and the closing warning match the text
  // above, but the bank's report releases the coin instead of a person's confirmation.
  offer_automatic_buyer_protection: ({ coin }: Values<'coin'>) =>
    `เราล็อก ${coin} ของผู้ขายไว้ เมื่อธนาคารของผู้ขายแจ้งว่าเงินของคุณเข้าแล้ว คุณจะได้รับเหรียญโดยอัตโนมัติ จ่ายเงินเมื่อรายการซื้อขายบอกให้จ่ายเท่านั้น`,
  // Speaks of no lock, because in a wallet trade coin and money change hands at the same moment.
  // `offer_wallet_buyer_protection` tells the buyer the same from the other side.
  offer_wallet_seller_protection: ({ coin }: Values<'coin'>) =>
    `${coin} ของคุณจะไปถึงผู้ซื้อในขณะเดียวกับที่เงินของผู้ซื้อเข้ากระเป๋าของคุณเท่านั้น`,
  // The trade texts for the seller repeat this sentence word for word, so the promise made before
  // a trade still holds inside it.
  offer_seller_protection: ({ coin }: Values<'coin'>) =>
    `ผู้ซื้อจะได้ ${coin} ของคุณเมื่อคุณหรือทีมช่วยเหลือของเรายืนยันว่าได้รับการชำระเงินแล้วเท่านั้น`,

  // How much to trade
  offer_you_pay: 'คุณจ่าย',
  offer_you_send: 'คุณส่ง',
  offer_you_receive: 'คุณได้รับ',
  // The currency is written once, after the upper limit: 100, 5,000 and THB give 'ตั้งแต่ 100 ถึง
  // 5,000 THB ต่อรายการ'. A limit that brought its own currency would show it twice.
  offer_limits_range: ({ min, max, currency }: Values<'min' | 'max' | 'currency'>) =>
    `ตั้งแต่ ${min} ถึง ${max} ${currency} ต่อรายการ`,
  // Turns the range above into an instruction. The wording includes both ends, so with limits of
  // 100 and 5,000 it suits an entry of 99 but not one of 100.
  offer_amount_out_of_limits: ({ min, max, currency }: Values<'min' | 'max' | 'currency'>) =>
    `กรอกจำนวนตั้งแต่ ${min} ถึง ${max} ${currency}`,
  // Says the tax is already taken off the amount shown as received. With 30 withheld from 1,000,
  // the reader sees 970 and has nothing more to subtract.
  offer_tax_withheld: ({ amount, currency }: Values<'amount' | 'currency'>) =>
    `จำนวนที่คุณได้รับหักภาษี ${amount} ${currency} ไว้แล้ว`,
  offer_agree: 'ฉันยอมรับเงื่อนไข',
  offer_agree_first: 'ยอมรับเงื่อนไขเพื่อดำเนินการต่อ',
  offer_buy_for: ({ amount, currency }: Values<'amount' | 'currency'>) => `ซื้อด้วย ${amount} ${currency}`,
  // The amount is the money the seller gets, not the coin given up, just as in the buy text above
  // it is the money paid.
  offer_sell_for: ({ amount, currency }: Values<'amount' | 'currency'>) => `ขายรับ ${amount} ${currency}`,
  offer_login_keeps_amount: 'ขั้นต่อไปคือเข้าสู่ระบบ คุณไม่ต้องกรอกจำนวนใหม่',
  offer_price_warning: 'ตรวจสอบราคา',

  // Paying from the wallet
  offer_wallet_lacks_money: ({ amount, currency }: Values<'amount' | 'currency'>) =>
    `กระเป๋า ${currency} ของคุณยังขาดอีก ${amount} ${currency} สำหรับรายการนี้`,
  offer_deposit_money: ({ amount, currency }: Values<'amount' | 'currency'>) => `ฝาก ${amount} ${currency}`,
  offer_finish_deposit: 'ฝากเงินให้เสร็จ',

  // Why an offer cannot be taken
  offer_gone: 'ไม่มีประกาศนี้แล้ว',
  offer_not_loaded: 'โหลดประกาศนี้ไม่สำเร็จ กรุณาตรวจสอบการเชื่อมต่อแล้วลองอีกครั้ง',
  offer_see_others: 'ดูประกาศอื่น',
  offer_switched_off: 'ประกาศนี้ปิดอยู่ในขณะนี้',
  offer_user_barred: 'บัญชีของคุณซื้อขายไม่ได้ในขณะนี้ ทีมช่วยเหลือของเราบอกเหตุผลให้คุณได้',
  offer_is_yours_off: 'นี่คือประกาศของคุณเอง ประกาศปิดอยู่ จึงไม่มีใครซื้อขายกับประกาศนี้ได้',
  offer_asks_for_documents: 'ขั้นแรกคุณต้องยืนยันตัวตน การส่งบัตรประจำตัวใช้เวลาไม่กี่นาที จากนั้นเราจะตรวจสอบ',
  offer_documents_in_review: 'เรายังตรวจสอบเอกสารของคุณอยู่ คุณจะซื้อขายได้ทันทีที่เอกสารผ่าน',
  offer_wallet_buyer_protection: ({ coin }: Values<'coin'>) => `คุณจ่ายจากกระเป๋าเงินและได้รับ ${coin} ในขณะเดียวกัน`,
  offer_is_yours: 'นี่คือประกาศของคุณเอง คุณจึงซื้อขายกับประกาศนี้ไม่ได้',
  offer_change: 'แก้ไขประกาศ',

  // Who a trader is
  trader_about: ({ username }: Values<'username'>) => `เกี่ยวกับ ${username}`,
  trader_country: 'ประเทศ',
  trader_phone: 'เบอร์โทรศัพท์',
  trader_documents: 'ตัวตน',
  trader_bank: 'บัญชีธนาคาร',
  trader_peers: 'ผู้ซื้อขายอื่นไว้วางใจ',
  trader_bank_known: 'มีในระบบ',
  trader_verified: 'ยืนยันแล้ว',
  trader_not_verified: 'ยังไม่ยืนยัน',
  trader_in_review: 'กำลังตรวจสอบ',
  trader_rejected: 'ไม่ผ่าน',
  trader_vouched_for: 'ใช่',
  trader_not_vouched_for: 'ยังไม่มี',
  trader_good_reviews: 'รีวิวดี',
  trader_positive: 'ดี',
  trader_neutral: 'พอใช้',
  trader_negative: 'ไม่ดี',
  trader_since: ({ date }: Values<'date'>) => `เข้าร่วม ${date}`,
  trader_no_volume: 'ยังไม่เคยซื้อขาย',

  // Around an offer and its trader
  offer_title_v2: ({ giftCardType, currency }: Values<'giftCardType' | 'currency'>) =>
    `· ${giftCardType} · ${currency}`,
  offer_sharing_text: ({
    offerType,
    coinName,
    coinCurrency,
    pricePerCoin,
    currency,
  }: Values<'offerType' | 'coinName' | 'coinCurrency' | 'pricePerCoin' | 'currency'>) =>
    `มีผู้ลงประกาศ (${offerType}): ${coinName} (${coinCurrency}) บน Vantorix ราคา ${pricePerCoin} ${currency}`,
  // The value is called `coin_currency` here, unlike `coinCurrency` in the sharing text above.
  // Callers must use this spelling, or the name of the coin is lost in both places it appears.
  offer_detail_total_smaller_than_min_amount: ({ coin_currency }: Values<'coin_currency'>) =>
    `ประกาศนี้เหลือ ${coin_currency} ไม่ถึงขั้นต่ำของหนึ่งรายการ หากต้องการซื้อขาย ${coin_currency} ให้เลือกประกาศอื่น`,
  // The percentage is measured from the buyer's price, not from the market. With a bid of 80 and a
  // market price of 100, the market is 25% higher, although the bid is 20% below the market.
  low_bid_rate_confirmation: ({ percent }: Values<'percent'>) =>
    `ราคาตลาดสูงกว่าราคาของผู้ซื้อรายนี้เกิน ${percent}% คุณยังต้องการขายหรือไม่?`,
  // Here the market price is the base: an ask of 120 against a market price of 100 is 20% higher.
  // The two warnings therefore need different sums for the same gap.
  high_ask_rate_confirmation: ({ percent }: Values<'percent'>) =>
    `ราคาของผู้ขายรายนี้สูงกว่าราคาตลาดเกิน ${percent}% ยังจะซื้อหรือไม่?`,
  profile_block: 'บล็อก',
  profile_blocked: 'คุณบล็อกผู้ซื้อขายรายนี้แล้ว',
  profile_block_explanation: 'คุณและผู้ซื้อขายรายนี้จะไม่เห็นประกาศของกันและกันอีก',
  profile_unblock: 'เลิกบล็อก',
  profile_unblock_explanation: 'คุณและผู้ซื้อขายรายนี้จะเห็นประกาศของกันและกันอีกครั้ง เว้นแต่อีกฝ่ายจะบล็อกคุณไว้ด้วย',
  profile_error_blocking: 'ทำรายการไม่สำเร็จ กรุณาลองอีกครั้ง',
  unblock: 'เลิกบล็อก',
  blockExplanation: 'คุณและผู้ซื้อขายรายนี้จะไม่เห็นประกาศของกันและกันอีก',
  unblockExplanation: 'คุณและผู้ซื้อขายรายนี้จะเห็นประกาศของกันและกันอีกครั้ง เว้นแต่อีกฝ่ายจะบล็อกคุณไว้ด้วย',
  tradeVolume: 'มูลค่าซื้อขาย',
  tradeCount: 'รายการที่สำเร็จ',
  partnerCount: 'จำนวนคู่ค้า',
  feedbackFor: ({ username }: Values<'username'>) => `รีวิวของ ${username}`,
  certify_this_account: 'ฉันรู้จักและไว้วางใจผู้ซื้อขายรายนี้',
  certified_this_account: 'คุณไว้วางใจผู้ซื้อขายรายนี้',
  certify_explanation: 'คนอื่นเชื่อตามคำนี้ บอกแบบนี้เมื่อคุณรู้จักผู้ซื้อขายรายนี้จริงๆ เท่านั้น',
  offer_payment_time: 'เวลาจ่ายเงิน',
  offers_out_of_sight: 'จะไม่มีใครเห็นประกาศของคุณจนกว่าคุณจะซื้อขายได้อีกครั้ง',
  offers_all_paused: 'ขณะนี้ไม่มีใครซื้อขายกับประกาศของคุณได้เลย เปิดประกาศสักรายการเพื่อเริ่มซื้อขาย',
  offer_more: 'เพิ่มเติมสำหรับประกาศนี้',
  number_of_uncompleted_trade_tooltip: 'รายการซื้อขายที่เริ่มแล้วแต่ยังไม่เสร็จ',

  price_included_fee: 'ราคารวมค่าธรรมเนียมแล้ว',
  blockedAccounts: 'ผู้ซื้อขายที่บล็อกไว้',
  profileErrorBlocking: 'ทำรายการไม่สำเร็จ กรุณาลองอีกครั้ง',
};
