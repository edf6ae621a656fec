/*
 * Holds the Thai wording around P2P trading: opening a trade, finding and publishing offers,
 * quick-trade questions, trade lists, followed trades, chat and payment details. Fixed texts are
 * strings, and texts with changing parts are functions of named arguments. The caller decides
 * which key applies, often between a buying and a selling version, and passes values that are
 * already formatted. No entry calculates, rounds or checks anything, so a wrong pairing of key and
 * values shows up only as a wrong sentence.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ButtonName, VText } from '@/ui/markup';
import { openTradingPolicy } from '@/ui/markup/addresses';
import type { p2pTrading as english } from '../en/p2pTrading';

/**
 * Typed from the English table, so wording is edited here while keys and argument names are agreed
 * with that table. Arguments typed as Values go into template literals and must be text or
 * numbers; those typed as Nodes go into markup and may be elements.
 */
export const p2pTrading: Translated<typeof english> = {
  // Before a trade opens
  account_phone_is_required: 'ยืนยันเบอร์โทรศัพท์ของคุณเพื่อเปิดรายการซื้อขายนี้',
  account_verification_is_required_to_buy: 'ยืนยันตัวตนเพื่อเปิดรายการซื้อขายนี้',
  trade_require_kyc_message: 'ยืนยันตัวตนเพื่อเปิดรายการซื้อขายนี้',
  buyer_sending_bank_name_label: 'คุณจะจ่ายจากธนาคารไหน?',
  buyer_sending_bank_name_confirming_label: 'ธนาคารของฉันไม่ใช่ธนาคารเดียวกับผู้ขาย ฉันเข้าใจว่าเงินอาจเข้าในวันทำการถัดไป',
  other_bank: 'ธนาคารอื่น',
  choose_transfer_bank: 'เลือกธนาคารของคุณ',
  choose_transfer_bank_description: 'เราจะแสดงบัญชีของผู้ขายที่เหมาะกับธนาคารของคุณที่สุด เพื่อให้เงินเข้าเร็วขึ้น',
  deposit_from_bank_name: 'จ่ายจาก',
  // The code is printed in bold for the user to quote to support, so it should be something
  // support can look up and not a sentence. It is shown unchanged, and the text around it does not
  // say what went wrong.
  trade_created_error: ({ errorCode }: Nodes<'errorCode'>) => (
    <VText>
      เกิดข้อผิดพลาดระหว่างที่เราหาคู่ค้าให้คุณ ถ้ายังเกิดซ้ำ ให้แจ้งเลขอ้างอิง <VText bold>{errorCode}</VText> กับทีมช่วยเหลือของเรา
    </VText>
  ),

  trade_change_amount: 'เปลี่ยนจำนวน',
  trade_buying_from: ({ username }: Values<'username'>) => `ซื้อจาก ${username}`,
  trade_selling_to: ({ username }: Values<'username'>) => `ขายให้ ${username}`,
  trade_how_it_goes: 'ขั้นตอนต่อไป',
  trade_ready_to_open: 'พร้อมเปิดรายการซื้อขาย',
  trade_open: 'เปิดรายการซื้อขาย',
  // For the buyer; the next entry is for the seller. Both describe the same lock, but this one
  // ends by asking the buyer to wait for the trade's own signal before paying.
  trade_coin_locked_for_you: ({ coin }: Values<'coin'>) =>
    `เราล็อก ${coin} ของผู้ขายไว้ให้คุณเมื่อรายการเริ่ม จ่ายเงินเมื่อรายการบอกให้จ่ายเท่านั้น`,
  // Names both ways the coin can leave the seller: the seller's own confirmation, or support's in
  // a dispute. Leaving out the second would promise the seller more control than the rest of the
  // wording gives.
  trade_your_coin_locked: ({ coin }: Values<'coin'>) =>
    `เราล็อก ${coin} ของคุณไว้ก่อนที่ผู้ซื้อจะจ่าย ผู้ซื้อจะได้เหรียญเมื่อการชำระเงินได้รับการยืนยันแล้วเท่านั้น: โดยคุณ หรือโดยทีมช่วยเหลือของเราถ้ามีเรื่องร้องเรียน`,
  trade_pay_from_own_account: 'จ่ายจากบัญชีในชื่อของคุณเอง และอย่าพูดถึงเหรียญหรือคริปโตในบันทึกช่วยจำ',
  trade_do_not_explain_again: 'ฉันรู้แล้ว ไม่ต้องแสดงอีก',
  // Starts the lines for trades settled from wallets. This one and the next two speak to the
  // buyer, and the trade_wallet_ lines on what the seller gives and gets speak to the seller. The
  // money argument carries its own currency, since none is added here.
  trade_wallet_pays_now: ({ money }: Values<'money'>) => `${money} จะออกจากกระเป๋าของคุณทันทีที่คุณเปิดรายการ`,
  trade_wallet_gets_coin: ({ coin }: Values<'coin'>) => `คุณได้รับ ${coin} ทันที ไม่ต้องจ่ายอะไรเพิ่ม`,
  // minutes is a number without a unit: 15 reads "15 นาที". The ending matters most, because
  // during the wait the coin is not yet reserved for this buyer, unlike in a trade where it is
  // locked at the start.
  trade_wallet_can_wait: ({ minutes }: Values<'minutes'>) =>
    `ถ้ากระเป๋าของคุณมีเงินไม่พอ รายการจะรอเงินของคุณสูงสุด ${minutes} นาที ระหว่างนั้นเหรียญยังไม่ได้ล็อกไว้ให้คุณ`,
  trade_wallet_coin_goes: ({ coin }: Values<'coin'>) => `${coin} ของคุณจะไปที่ผู้ซื้อโดยอัตโนมัติ คุณไม่ต้องส่งมอบเอง`,
  trade_wallet_gets_money: ({ money }: Values<'money'>) => `${money} จากกระเป๋าของผู้ซื้อจะเข้ากระเป๋าของคุณ`,
  // The seller's view of the same wait as trade_wallet_can_wait. The coin stays the seller's until
  // the money is there, so both lines need the same minutes, or the two sides would be told
  // different limits.
  trade_wallet_buyer_can_wait: ({ minutes, coin }: Values<'minutes' | 'coin'>) =>
    `ถ้ากระเป๋าของผู้ซื้อมีเงินไม่พอ รายการจะรอเงินสูงสุด ${minutes} นาที ระหว่างนั้น ${coin} ยังเป็นของคุณ`,
  trade_wallet_pay: ({ money }: Values<'money'>) => `จ่าย ${money} เลย`,
  trade_wallet_sell: ({ coins }: Values<'coins'>) => `ขาย ${coins}`,
  trade_card_to_pay_with: 'คุณจะจ่ายด้วยบัตรของขวัญใบไหน?',
  trade_card_to_get: 'คุณต้องการบัตรของขวัญแบบไหน?',
  // Mirrors trade_coin_locked_for_you for gift cards: what the buyer hands over is a code instead
  // of money, and again only when the trade asks for it.
  trade_card_coin_locked_for_you: ({ coin }: Values<'coin'>) =>
    `เราล็อก ${coin} ของผู้ขายไว้ให้คุณเมื่อรายการเริ่ม ส่งโค้ดเมื่อรายการบอกให้ส่งเท่านั้น`,
  trade_card_send_code_there: 'ส่งโค้ดบัตรของขวัญในหน้ารายการซื้อขาย ทีมช่วยเหลือของเราเห็นโค้ดที่นั่นด้วยและช่วยคุณได้',
  // Sending the code is not enough; the buyer must also confirm within the time. With 30 and "BTC"
  // it says there are 30 minutes for both, after which BTC goes back to the seller.
  trade_card_time: ({ coin, minutes }: Values<'coin' | 'minutes'>) =>
    `คุณมีเวลา ${minutes} นาทีในการส่งโค้ดและกดยืนยัน หลังจากนั้น ${coin} จะกลับไปที่ผู้ขาย`,
  // The seller must redeem the card and see its full value before handing over the coin, because a
  // code can turn out to be used or worth less, while the handover cannot be reversed.
  trade_card_redeem_first: ({ coin }: Values<'coin'>) =>
    `ใช้โค้ดบัตรของขวัญก่อน และส่งมอบ ${coin} ของคุณเมื่อได้มูลค่าเต็มแล้วเท่านั้น ส่งมอบแล้วเรียกคืนไม่ได้`,
  trade_open_accepts_terms: 'เมื่อเปิดรายการ ถือว่าคุณยอมรับเงื่อนไขเหล่านี้',
  trade_terms_of: ({ username }: Values<'username'>) => `เงื่อนไขของ ${username}`,
  trade_your_bank: 'ธนาคารของคุณ',
  trade_choose_bank: 'เลือกธนาคาร',
  trade_service_to_pay_with: 'คุณจะจ่ายผ่านบริการไหน?',
  trade_known_accounts: 'บัญชีที่คุณบันทึกไว้:',
  trade_where_you_are_paid: 'คุณต้องการรับเงินที่ไหน?',
  trade_where_you_are_paid_description: ({ username }: Values<'username'>) =>
    `มีแค่ ${username} และทีมช่วยเหลือของเราที่เห็นข้อมูลนี้`,
  offer_publish_needs_phone: 'ยืนยันเบอร์โทรศัพท์ของคุณเพื่อเผยแพร่ประกาศ',
  offer_publish_needs_documents: 'ยืนยันตัวตนก่อนเผยแพร่ประกาศ ข้อมูลที่คุณกรอกไว้จะยังอยู่ครบ',
  trade_search: 'ชื่อ จำนวน หรือเลขที่รายการ',
  trade_verify_phone: 'เบอร์โทรศัพท์ของคุณ',
  trade_opening: 'กำลังเปิดรายการซื้อขาย',
  trade_opening_description: 'ใช้เวลาไม่กี่วินาที อย่าเพิ่งจ่ายเงินใดๆ',
  trade_none_prepared: 'ยังไม่มีรายการที่จะเปิด กรุณาเลือกประกาศก่อน',
  trade_choose_offer: 'ดูประกาศ',

  // Trading across countries
  document_type: 'เอกสาร',
  note: 'หมายเหตุ',
  submit_cross_country_trade_request_success: 'เราได้รับคำขอของคุณแล้ว ดูผลได้ที่นี่',
  document_photo: 'รูปถ่ายเอกสาร',
  document_photo_required: 'เพิ่มรูปถ่ายเอกสาร',
  passport: 'หนังสือเดินทาง',
  driving_license: 'ใบขับขี่',
  national_id: 'บัตรประจำตัวประชาชน',
  // There is no space before the country because Thai writes a preposition and its noun together:
  // "ไทย" gives "ซื้อขายในไทย". Coin and currency codes elsewhere do get spaces, being Latin
  // letters within Thai text.
  cross_country_request_title: ({ country }: Values<'country'>) => `ซื้อขายใน${country}`,
  // The country is the one being asked for, not the one that issued the user's identity card,
  // which the first sentence mentions without naming. It is inserted once, with Thai text directly
  // on both sides.
  cross_country_request_description: ({ country }: Values<'country'>) =>
    `คุณลงประกาศซื้อได้ในประเทศที่ออกบัตรประจำตัวของคุณ ถ้าต้องการลงประกาศซื้อใน${country}ด้วย ให้ส่งเอกสารมาให้เรา เราจะตรวจสอบและแสดงผลให้คุณที่นี่`,
  // Replaces the request form when the market being viewed is already open to the user. The way to
  // another country is to switch markets first, because the request is tied to the country shown.
  cross_country_already_allowed: ({ country }: Values<'country'>) =>
    `คุณซื้อขายใน${country}ได้อยู่แล้ว ถ้าต้องการขอสิทธิ์ในประเทศอื่น ให้เปลี่ยนไปที่ตลาดของประเทศนั้นก่อน`,
  cross_country_request_send: 'ส่งคำขอ',
  cross_country_request_pending: 'กำลังตรวจสอบ',
  cross_country_request_pending_text: 'เรากำลังตรวจเอกสารของคุณ คุณออกจากหน้านี้ได้: เราจะแจ้งให้ทราบ',
  cross_country_request_approved: 'อนุมัติแล้ว',
  cross_country_request_approved_text: ({ country }: Values<'country'>) => `ตอนนี้คุณซื้อขายใน${country}ได้แล้ว`,
  cross_country_request_rejected: 'ไม่อนุมัติ',
  cross_country_request_rejected_text: 'เรารับเอกสารนี้ไม่ได้ คุณส่งเอกสารอื่นได้',
  cross_country_request_again: 'ส่งเอกสารอื่น',
  cross_country_request_sent_at: 'ส่งเมื่อ',
  cross_country_request_none: ({ country }: Values<'country'>) => `คุณยังไม่ได้ขอซื้อขายใน${country}`,
  cross_country_request_ask: 'ขอเลย',
  cross_country_request_not_loaded: 'โหลดคำขอของคุณไม่สำเร็จ',

  // Best offers for an amount
  noOffers: 'ยังไม่มีประกาศในขณะนี้ ลงประกาศของคุณเองแล้วให้คนอื่นมาหาคุณ',
  // Amount and currency are separate here, so the amount must come without its currency: "5,000"
  // and "THB" read "5,000 THB". In the quick_ texts below, amount stands alone and has to include
  // its unit.
  noOffersWithAmountAndCurrency: ({ amount, currency }: Values<'amount' | 'currency'>) =>
    `ยังไม่มีประกาศสำหรับ ${amount} ${currency} ในขณะนี้ ลองจำนวนอื่นหรือลงประกาศของคุณเอง`,
  no_ads_text: 'ยังไม่มีประกาศที่นี่',
  create_advertisement: 'ลงประกาศ',
  menu_fiat_wallet: ({ currency }: Values<'currency'>) => `กระเป๋า ${currency}`,
  secure: 'ทันที',
  upgrade_kyc_guide_message: 'ยืนยันตัวตนเพื่อซื้อและขาย',
  price_impact: 'ผลกระทบต่อราคา',
  price_impact_warning: 'ผลกระทบต่อราคาสูง',
  price_impact_explanation: 'คำสั่งขนาดใหญ่ทำให้ราคาขยับ ตัวเลขนี้บอกว่าราคาของคุณแย่กว่าราคาตลาดเท่าไร',
  // The text adds no percent sign, so the argument must already contain one: "3.2%" and not "3.2".
  // Buying at a bad price means paying more and selling means receiving less, so both warnings
  // take a positive figure and let the words give the direction.
  price_impact_buy_coin_warning: ({ formattedPriceImpactPercentage }: Values<'formattedPriceImpactPercentage'>) =>
    `คุณจะจ่ายแพงกว่าราคาตลาด ${formattedPriceImpactPercentage}`,
  price_impact_sell_coin_warning: ({ formattedPriceImpactPercentage }: Values<'formattedPriceImpactPercentage'>) =>
    `คุณจะได้รับน้อยกว่าราคาตลาด ${formattedPriceImpactPercentage}`,
  agree_to_buy_with_worse_price: 'ฉันตกลงซื้อที่ราคานี้',
  agree_to_sell_with_worse_price: 'ฉันตกลงขายที่ราคานี้',
  quick_nobody_sells: ({ amount }: Values<'amount'>) => `ขณะนี้ยังไม่มีผู้ใช้คนอื่นขาย ${amount}`,
  quick_no_offers: ({ amount }: Values<'amount'>) => `ยังไม่มีใครรับ ${amount} ในขณะนี้ ลองจำนวนหรือวิธีชำระเงินอื่น`,
  // For an amount too small for the offers at hand: near is the nearest larger sum that works,
  // followed by the Thai for "and up". If nothing fits at 100 THB but something does from 500 THB,
  // it suggests 500 THB or more.
  quick_try_more: ({ amount, near }: Values<'amount' | 'near'>) => `ยังไม่มีใครรับ ${amount} ในขณะนี้ ลอง ${near} ขึ้นไป`,
  // The opposite case, an amount too large: near is now an upper limit. Using the wrong one of the
  // pair would send the user away from the offers that exist.
  quick_try_less: ({ amount, near }: Values<'amount' | 'near'>) => `ยังไม่มีใครรับ ${amount} ในขณะนี้ ลองไม่เกิน ${near}`,
  // Says that the order was sent, not that it was filled, so it can be shown as soon as the order
  // is accepted. The selling version below keeps to the same promise.
  amm_swap_quick_buy_order_created_successfully: ({ coinCurrency }: Values<'coinCurrency'>) =>
    `ส่งคำสั่งซื้อ ${coinCurrency} ของคุณแล้ว`,
  amm_swap_quick_sell_order_created_successfully: ({ coinCurrency }: Values<'coinCurrency'>) =>
    `ส่งคำสั่งขาย ${coinCurrency} ของคุณแล้ว`,
  fiat_deposit_created_successfully: ({ currency }: Values<'currency'>) =>
    `เรากำลังรอเงินฝาก ${currency} ของคุณ โอนเงินเพื่อให้การฝากเสร็จสมบูรณ์`,

  // Quick trade: the last question
  you_buy_coin: ({ formattedCoinAmount, formattedFiatAmount }: Values<'formattedCoinAmount' | 'formattedFiatAmount'>) =>
    `คุณซื้อประมาณ ${formattedCoinAmount} ในราคา ${formattedFiatAmount}`,
  offer_buy_coin: ({ coin }: Values<'coin'>) => `ซื้อ ${coin}`,
  offer_sell_coin: ({ coin }: Values<'coin'>) => `ขาย ${coin}`,
  // The Thai for "about" stands before the money here, but before the coin in you_buy_coin. The
  // side the user enters is exact and the side the market decides is an estimate: selling 0.1 BTC
  // gives about so much money, spending 1,000 THB buys about so much coin.
  you_sell_coin: ({
    formattedCoinAmount,
    formattedFiatAmount,
  }: Values<'formattedCoinAmount' | 'formattedFiatAmount'>) =>
    `คุณขาย ${formattedCoinAmount} ได้เงินประมาณ ${formattedFiatAmount}`,
  quick_pool_fee: 'ค่าธรรมเนียม รวมแล้ว',
  quick_pool_explanation: 'คุณซื้อขายกับ Vantorix ไม่ใช่กับผู้ซื้อขายคนอื่น กระเป๋าของคุณจ่ายและรับทันทีที่คำสั่งสำเร็จ',
  quick_see_offer: 'ดูประกาศฉบับเต็ม',
  // The coin amount is a bare number followed by its coin, while the total already includes its
  // currency. With "0.01", "BTC" and "3,000 THB" the question names all three without repeating a
  // unit.
  quick_buy_confirmation: ({
    coinCurrency,
    user,
    coinAmount,
    totalAmountFormatted,
  }: Values<'coinCurrency' | 'user' | 'coinAmount' | 'totalAmountFormatted' | 'offerCurrency'>) =>
    `ซื้อ ${coinAmount} ${coinCurrency} จาก ${user} ในราคา ${totalAmountFormatted} ใช่หรือไม่?`,
  // Same values as the purchase question, but the user is now the one who receives the coin. The
  // preposition carries that difference, so only the verb and the link to the name differ.
  quick_sell_confirmation: ({
    coinCurrency,
    user,
    coinAmount,
    totalAmountFormatted,
  }: Values<'coinCurrency' | 'user' | 'coinAmount' | 'totalAmountFormatted' | 'offerCurrency'>) =>
    `ขาย ${coinAmount} ${coinCurrency} ให้ ${user} ในราคา ${totalAmountFormatted} ใช่หรือไม่?`,
  // In a deposit the user pays fiat to another person and gets the token in the wallet. In the
  // withdrawal question below the two amounts change places, so passing them by position in the
  // sentence instead of by name would reverse the trade.
  quick_deposit_confirmation: ({
    fiatAmountFormatted,
    fiatTokenAmountFormatted,
    user,
  }: Values<'fiatAmountFormatted' | 'fiatTokenAmountFormatted' | 'user'>) =>
    `โอน ${fiatAmountFormatted} ให้ ${user} และรับ ${fiatTokenAmountFormatted} เข้ากระเป๋าของคุณ ใช่หรือไม่?`,
  quick_withdraw_confirmation: ({
    fiatAmountFormatted,
    fiatTokenAmountFormatted,
    user,
  }: Values<'fiatAmountFormatted' | 'fiatTokenAmountFormatted' | 'user'>) =>
    `โอน ${fiatTokenAmountFormatted} จากกระเป๋าของคุณให้ ${user} และรับ ${fiatAmountFormatted} เข้าบัญชีธนาคารของคุณ ใช่หรือไม่?`,
  // For a withdrawal paid out by something other than a bank account. The method is named because
  // the plain withdrawal question says outright that the money goes to the user's bank account.
  quick_withdraw_by_confirmation: ({
    fiatAmountFormatted,
    fiatTokenAmountFormatted,
    method,
    user,
  }: Values<'fiatAmountFormatted' | 'fiatTokenAmountFormatted' | 'method' | 'user'>) =>
    `โอน ${fiatTokenAmountFormatted} จากกระเป๋าของคุณให้ ${user} และรับ ${fiatAmountFormatted} ผ่าน ${method} ใช่หรือไม่?`,
  // Repeats the rule of you_buy_coin and you_sell_coin as questions: the coin is approximate when
  // buying, the money when selling. Keep the word for "about" in step across all four texts.
  amm_swap_quick_buy_confirmation: ({
    formattedCoinAmount,
    formattedFiatAmount,
  }: Values<'formattedCoinAmount' | 'formattedFiatAmount'>) =>
    `ซื้อประมาณ ${formattedCoinAmount} ในราคา ${formattedFiatAmount} ใช่หรือไม่?`,
  amm_swap_quick_sell_confirmation: ({
    formattedCoinAmount,
    formattedFiatAmount,
  }: Values<'formattedCoinAmount' | 'formattedFiatAmount'>) =>
    `ขาย ${formattedCoinAmount} ได้เงินประมาณ ${formattedFiatAmount} ใช่หรือไม่?`,
  // openTradingPolicy is handed over as a function and runs when the words are pressed; calling it
  // here would open the policy as soon as the text is built. The explicit space keeps the link
  // apart from the words before it, since JSX would drop the line break.
  agree_terms_checkbox_title: () => (
    <VText type="l2">
      ฉันอ่านแล้วและยอมรับ{' '}
      <VText color="primaryA" onPress={openTradingPolicy}>
        ข้อกำหนดการให้บริการ P2P
      </VText>
    </VText>
  ),
  insufficient_balance: 'ยอดคงเหลือไม่พอ',
  dont_have_enough_balance: ({ coin }: Values<'coin'>) => `ยอด ${coin} ที่ใช้ได้ไม่พอ`,
  // totalAmount is the sum to deposit and must bring its own currency, while coin is what the user
  // wanted to buy. These are two different assets, so coin does not serve as the unit of
  // totalAmount.
  explain_deposit_not_enough_blance: ({ coin, totalAmount }: Values<'coin' | 'totalAmount'>) =>
    `ฝาก ${totalAmount} คุณซื้อ ${coin} ได้เมื่อกระเป๋าของคุณมีเงินพอ`,
  deposit_coin_title: ({ coin }: Values<'coin'>) => `ฝาก ${coin}`,
  kyc_required_notice: 'ยืนยันตัวตนเพื่อเปิดรายการซื้อขายนี้',

  // My trades
  dashboard_escrow_active_trades: 'รายการที่กำลังดำเนินการ',
  dashboard_escrow_disputed_trades: 'รายการที่มีเรื่องร้องเรียน',
  dashboard_escrow_closed_trades: 'รายการที่ยกเลิก',
  dashboard_escrow_completed_trades: 'รายการที่สำเร็จ',
  reference: 'เลขที่รายการ',
  tradesNotFound: 'ยังไม่มีรายการซื้อขายที่นี่',
  download_csv_button: 'ส่งรายการนี้ทางอีเมล',
  download_trade_history_notice: 'เรากำลังเตรียมรายการของคุณ คุณจะได้รับทางอีเมลในไม่กี่นาที',
  download_trade_history_error: 'เตรียมรายการของคุณไม่สำเร็จ กรุณาลองใหม่ภายหลัง',
  time_remaining: 'เวลาที่เหลือ',
  // The number follows a colon, which avoids the counting word Thai would need inside a sentence
  // and reads correctly for 0, 1 or 20. Whether to show the line at all for 0 is left to the
  // caller.
  trade_unread_messages: ({ count }: Values<'count'>) => `ข้อความใหม่: ${count}`,
  banker_open_trades: ({ count }: Values<'count'>) => `รายการที่เปิดอยู่ในฐานะตัวแทน: ${count}`,
  banker_commission_now: 'ค่าคอมมิชชันของคุณ',
  banker_commission_next: 'ค่าคอมมิชชันเมื่อซื้อขายมากขึ้น',
  value: 'จำนวน',
  tradeValue: 'มูลค่า',
  time: 'เวลา',
  tradePrefixBuyer: '(คุณซื้อ)',
  tradePrefixSeller: '(คุณขาย)',

  // Followed trades
  follow: 'ติดตาม',
  unfollow: 'เลิกติดตาม',
  followed_trades: 'รายการซื้อขาย',
  // The hint for an empty list names the follow button by its key, so it stays right if the label
  // in this table is changed.
  followed_none: () => (
    <VText>
      เลือก <ButtonName of="follow" /> ในรายการที่เสร็จแล้ว เพื่อดูที่นี่ว่าวันนี้มีมูลค่าเท่าไร
    </VText>
  ),
  followed_swaps: 'การแลกเหรียญ',
  followed_bought: ({ value }: Values<'value'>) => `ซื้อ: ${value}`,
  followed_sold: ({ value }: Values<'value'>) => `ขาย: ${value}`,
  followed_worth_now: 'มูลค่าตอนนี้',
  followed_buys_now: 'ตอนนี้เงินนี้ซื้อได้',
  trade_back_now: 'ซื้อขายกลับเลย',
  follow_trade_success: 'คุณกำลังติดตามรายการนี้',
  follow_trade_not_success: 'ติดตามรายการนี้ไม่สำเร็จ กรุณาลองอีกครั้ง',
  unfollow_trade_success: 'คุณเลิกติดตามรายการนี้แล้ว',
  unfollow_trade_not_success: 'ทำรายการไม่สำเร็จ คุณยังติดตามรายการนี้อยู่ กรุณาลองอีกครั้ง',

  // Where the money of a trade goes
  trade_where_to_pay: 'จ่ายที่นี่',
  trade_where_you_paid: 'คุณจ่ายที่นี่แล้ว',
  trade_where_you_get_paid: 'คุณรับเงินที่นี่',
  // Used when the payment details belong to the other person. The three fixed titles above cover
  // the user's own part: pay here, paid here, or get paid here.
  trade_where_partner_gets_paid: ({ partner }: Values<'partner'>) => `${partner} รับเงินที่นี่`,
  trade_deposit_needs_details: 'บอกรายละเอียดการโอนของคุณเพิ่ม เพื่อให้เราหาเงินพบ',
  trade_faster_next_time: 'ให้การซื้อขายครั้งหน้าเร็วขึ้น',

  // Chat
  chat_with: 'แชท:',
  quick_our_offer: 'ประกาศของ Vantorix',
  chat_system: 'ระบบ',
  chat_auto_reply: '(ตอบกลับอัตโนมัติ)',
  trade_status: 'รายการซื้อขาย',
  opening: 'กำลังดำเนินการ',
  trade_dispute: 'มีเรื่องร้องเรียน',
  unknown: 'ไม่ทราบ',
  view_file: 'เปิดไฟล์',
  live_chat_enable_placeholder: 'เขียนข้อความ',
  live_chat_disable_placeholder: 'แชทนี้ปิดแล้ว',
  // The sentence gives the limit first and the user's own length second, the reverse of the
  // argument order. With most 1000 and length 1250 it says that 1000 is allowed and 1250 were
  // written. Both must be counted in the same way, or the advice to shorten would not add up.
  chat_too_long: ({ length, most }: Values<'length' | 'most'>) =>
    `ข้อความหนึ่งยาวได้ไม่เกิน ${most} ตัวอักษร ของคุณยาว ${length} ตัวอักษร ให้เขียนสั้นลงหรือแบ่งส่งเป็นสองครั้ง`,
  chat_support_team: 'ทีมช่วยเหลือ',
  chat_message_unreadable: 'แสดงข้อความนี้ไม่ได้',
  chat_unreadable: 'แสดงแชทนี้ไม่ได้ในขณะนี้ รายการซื้อขายไม่ได้รับผลกระทบ',
  chat_empty: 'ยังไม่มีข้อความ',
  chat_new_messages: 'ข้อความใหม่',
  chat_earlier_messages: 'ข้อความก่อนหน้า',
  today: 'วันนี้',
  yesterday: 'เมื่อวาน',
  chat_sending: 'กำลังส่ง…',
  chat_not_sent: 'ส่งไม่สำเร็จ',
  chat_send_again: 'ส่งอีกครั้ง',
  chat_picture: 'รูปจากแชท',
  chat_open_picture: 'ดูรูปเต็ม',
  chat_add_picture: 'แนบรูป',
  chat_another_picture: 'เลือกรูปอื่น',
  chat_contact_warning: 'นี่คือเบอร์โทรศัพท์ อีเมล หรือแอปแชทอื่นหรือเปล่า? เราช่วยได้เฉพาะเรื่องที่คุณตกลงกันที่นี่เท่านั้น',
  chat_no_contact: 'ไม่ใช่ เป็นอย่างอื่น',

  // Paying for an offer
  deposit_at_partner: 'ออนไลน์ ผ่านพาร์ทเนอร์ด้านการชำระเงินของเรา',
  fiat_deposit_select_method: 'คุณต้องการจ่ายด้วยวิธีไหน?',
  fiat_deposit_sum: ({ amount }: Values<'amount'>) => `คุณฝาก ${amount}`,
  no_deposit_methods_available: 'ยังไม่มีวิธีฝากเงินจำนวนนี้ในขณะนี้ ลองจำนวนอื่นหรือกลับมาใหม่ภายหลัง',
  no_deposit_methods_available_or_pick_awaiting_fiat_withdrawal: 'หรือจ่ายให้คนที่กำลังถอนเงินไม่เกินจำนวนนี้',
  no_deposit_methods_available_suggest_p2p_fiat: () => (
    <VText>
      ยังไม่มีวิธีฝากเงินจำนวนนี้ในขณะนี้ กด <ButtonName of="escrow_create_offer" /> แล้วให้คนอื่นมาหาคุณ
    </VText>
  ),
  no_deposit_methods_available_suggest_p2p_fiat_or_pick_awaiting_fiat_withdrawal: 'หรือจ่ายให้คนที่กำลังถอนเงินไม่เกินจำนวนนี้',
  or_pick_awaiting_fiat_withdrawal_to_get_bonus: 'หรือจ่ายให้คนที่กำลังถอนเงิน การจ่ายบางรายการมีโบนัสให้คุณ',
  link_an_account: 'เชื่อมบัญชีธนาคาร',
  // Offers to settle a deposit by paying someone who is withdrawing, so the amount is that
  // person's withdrawal and the bank is where they want it. A bonus, if there is one, is told
  // separately by the next entry.
  deposit_pay_withdrawal: ({ amount, bankName }: Values<'amount' | 'bankName'>) => `โอน ${amount} ไปที่ ${bankName}`,
  deposit_withdrawal_bonus: ({ amount }: Values<'amount'>) => `คุณได้โบนัส ${amount}`,
  deposit_no_withdrawals: 'ยังไม่มีใครถอนเงินไม่เกินจำนวนนี้ในขณะนี้',
  deposit_linked_accounts: 'บัญชีที่คุณเชื่อมไว้',
  // banks is one string, so several banks have to be joined by the caller before they are passed
  // in, for example "A, B, C".
  deposit_linkable_banks: ({ banks }: Values<'banks'>) => `คุณเชื่อมบัญชีของธนาคารเหล่านี้ได้: ${banks}`,

  // Publishing an offer
  offer_offer_created_successfully: 'เผยแพร่ประกาศของคุณแล้ว',
  offer_offer_created_successfully_and_adjusted: 'เผยแพร่ประกาศของคุณแล้ว เราลดจำนวนในประกาศให้พอดีกับวงเงินปัจจุบันของคุณ',
  offer_offer_created_successfully_and_disabled_due_to_aml: 'บันทึกประกาศของคุณแล้วแต่ปิดไว้ เพราะคุณใช้วงเงินของระดับปัจจุบันครบแล้ว',
  offer_offer_updated_successfully: 'บันทึกประกาศของคุณแล้ว',
  offer_offer_updated_successfully_and_adjusted: 'บันทึกประกาศของคุณแล้ว เราลดจำนวนในประกาศให้พอดีกับวงเงินปัจจุบันของคุณ',
  offer_offer_updated_successfully_and_disabled_due_to_aml: 'บันทึกประกาศของคุณแล้วแต่ปิดไว้ เพราะคุณใช้วงเงินของระดับปัจจุบันครบแล้ว',
  offer_title_sell: ({ coin }: Values<'coin'>) => `ประกาศขาย ${coin}`,
  offer_title_buy: ({ coin }: Values<'coin'>) => `ประกาศซื้อ ${coin}`,
  offer_total_amount_sell: 'จำนวนที่คุณขาย',
  offer_total_amount_buy: 'จำนวนที่คุณซื้อ',
  offer_fee: 'ค่าธรรมเนียม',
  // The figure is for the whole offer at the present price, not for one trade: 0.5 coins at
  // 1,000,000 each is 500,000. The multiplication is done by the caller, and the result moves
  // whenever the price does.
  offer_sells_for: ({ amount }: Values<'amount'>) => `ที่ราคาปัจจุบันของคุณ คุณจะได้รับ ${amount} เมื่อขายหมด`,
  offer_buys_for: ({ amount }: Values<'amount'>) => `ที่ราคาปัจจุบันของคุณ คุณจะจ่าย ${amount} เมื่อซื้อครบ`,
  // Expresses the maximum per trade in the coin; offer_minimum_amount does the same for the
  // minimum. The two belong to one range, and offer_largest_below_smallest is the message when
  // they cross.
  offer_maximum_amount: ({ COIN }: Values<'COIN'>) => `สูงสุดต่อรายการเป็น ${COIN}`,
  offer_largest_below_smallest: 'ค่าสูงสุดน้อยกว่าค่าต่ำสุด ให้เปลี่ยนค่าใดค่าหนึ่ง',
  offer_total_below_smallest: 'จำนวนนี้น้อยกว่าขั้นต่ำต่อรายการของคุณ กรอกให้มากขึ้นหรือลดขั้นต่ำลง',
  // The first of four price labels, chosen by two questions: does the offer sell or buy, and is
  // the price seen by the other person or by its owner? On a sell offer the other person pays and
  // the owner receives; on a buy offer it is the reverse. The two figures can differ because of
  // the fee described in offer_unit_price_explain.
  offer_sell_taker_btc_price: ({ coin }: Values<'coin'>) => `ผู้ซื้อจ่ายต่อ ${coin}`,
  offer_buy_taker_btc_price: ({ coin }: Values<'coin'>) => `ผู้ขายได้รับต่อ ${coin}`,
  offer_sell_maker_btc_price: ({ coin }: Values<'coin'>) => `คุณได้รับต่อ ${coin}`,
  offer_buy_maker_btc_price: ({ coin }: Values<'coin'>) => `คุณจ่ายต่อ ${coin}`,
  offer_dollar_rate: 'อัตราของคุณต่อหนึ่งดอลลาร์สหรัฐ',
  // The market value of one coin in US dollars, shown beside the user's own rate per dollar. The
  // price follows from the two together: 60,000 dollars per coin at a rate of 35 makes 2,100,000.
  offer_dollar_rate_help: ({ coin, rate }: Values<'coin' | 'rate'>) =>
    `ตอนนี้หนึ่ง ${coin} มีค่า ${rate} ดอลลาร์สหรัฐ ราคาของคุณขยับตามค่านี้`,
  offer_margin: 'เปอร์เซ็นต์ของราคาตลาด',
  offer_market_price: ({ price }: Values<'price'>) => `ราคาตลาด: ${price}`,
  offer_seen_by_buyers: 'ผู้ซื้อเห็นแบบนี้',
  offer_seen_by_sellers: 'ผู้ขายเห็นแบบนี้',
  offer_fee_included: 'รวมค่าธรรมเนียมแล้ว',
  offer_best_now: 'ประกาศที่ดีที่สุดตอนนี้',
  offers_by_side: 'ประเภท',
  offers_by_state: 'สถานะ',
  offer_column_offer: 'ประกาศ',
  offer_column_price: 'ราคาของคุณ',
  offer_column_limits: 'ต่อรายการ',
  offer_column_payment: 'ชำระโดย',
  offer_column_seen: 'คนอื่นเห็น',
  // place is the rank and count the number of offers, so 2 and 40 read as second of 40. For an
  // offer too far down, offer_place_far says so without a number.
  offer_place: ({ place, count }: Values<'place' | 'count'>) => `อันดับราคา: ${place} จาก ${count} ประกาศ`,
  offer_place_far: 'มีหลายประกาศที่ราคาดีกว่า',
  offer_lacks_consent: ({ bank }: Values<'bank'>) => `จะไม่มีใครเห็นประกาศนี้จนกว่าคุณจะต่ออายุการให้ความยินยอมที่ ${bank}`,
  // Here the percent sign is in the text, so the argument is a bare number, unlike the price
  // impact texts. It is the distance from the market, not the ratio: typing 1,000 where the market
  // is 100 gives 900. The question therefore asks about a digit too many.
  offer_price_far_above: ({ percent }: Values<'percent'>) => `สูงกว่าราคาตลาด ${percent}% มีตัวเลขเกินมาหรือเปล่า?`,
  // The counterpart for a digit too few: 10 where the market is 100 gives 90. Pass it without a
  // minus sign, since the Thai already says "below".
  offer_price_far_below: ({ percent }: Values<'percent'>) => `ต่ำกว่าราคาตลาด ${percent}% มีตัวเลขขาดไปหรือเปล่า?`,
  offer_look_again: 'มีบางช่องด้านบนที่ต้องดูอีกครั้ง',
  offer_publishing: 'กำลังเผยแพร่ประกาศของคุณ',
  offer_publishing_description: 'ใช้เวลาไม่กี่วินาที',
  offer_none_prepared: 'ยังไม่มีประกาศที่จะเผยแพร่ กรุณาสร้างประกาศก่อน',
  offer_step_1_description: 'เหรียญและการชำระเงิน',
  offer_step_2_description: 'ราคาและจำนวน',
  offer_step_3_description: 'เงื่อนไข',
  offer_unit_price: 'ราคาต่อเหรียญ',
  offer_enter_your_price: 'ราคาของคุณ',
  offer_order_limit: 'ต่ำสุดและสูงสุดต่อรายการ',
  offer_currency: 'สกุลเงินของราคา',
  offer_unit_price_explain:
    'จำนวนที่คุณได้รับหรือจ่ายต่อหนึ่งเหรียญ ถ้ามีค่าธรรมเนียม ผู้ซื้อจะจ่ายเพิ่มและผู้ขายจะถูกหักออก คนอื่นจึงอาจเห็นราคาต่างไปเล็กน้อย',
  offer_payment_time_explain: 'ผู้ซื้อมีเวลาเท่านี้ในการจ่ายเงินและแจ้งว่าจ่ายแล้ว ถ้าช้ากว่านี้ รายการจะถูกยกเลิกและเหรียญจะกลับไปที่ผู้ขาย',
  offer_payment_account: 'บัญชีที่คุณรับเงิน',
  offer_choose_banks: 'เลือกธนาคาร',
  offer_bank_missing: 'เลือกอย่างน้อยหนึ่งธนาคาร',
  offer_choose_gift_cards: 'เลือกบัตรของขวัญ',
  offer_gift_card_missing: 'เลือกบัตรของขวัญอย่างน้อยหนึ่งแบบ',
  offer_choose_services: 'เลือกบริการ',
  offer_service_missing: 'เลือกบริการชำระเงินอย่างน้อยหนึ่งแห่ง',
  offer_payment_account_missing: 'เลือกบัญชีที่คุณรับเงิน หรือเพิ่มบัญชีใหม่',
  offer_payment_account_forget: 'นำบัญชีนี้ออกจากรายชื่อของคุณหรือไม่? ประกาศของคุณยังใช้บัญชีนี้ต่อไป',
  offer_payment_account_new: 'บัญชีใหม่',
  offer_tags: 'แท็ก',
  offer_auto_reply: 'ข้อความอัตโนมัติ',
  offer_auto_reply_explain: 'คู่ค้าจะได้รับข้อความนี้ทันทีที่รายการเปิด',
  // Despite "buying" in its key, this speaks to an owner whose own coin balance is too small, so
  // the buying is done by the other side. The next entry concerns the fiat wallet in the same way.
  offer_validate_maximum_quantity_when_buying_coin: ({ coin }: Values<'coin'>) =>
    `คุณมี ${coin} ที่ใช้ได้ไม่ถึงจำนวนนี้ ลดจำนวนหรือฝากเพิ่ม`,
  // Turns a fiat balance into the coin quantity it can pay for: with 21,000 THB at 2,100,000 THB
  // per BTC, maxQuantity is 0.01. The fiat name appears twice, as the wallet that is short and as
  // what to deposit.
  offer_validate_maximum_quantity_when_selling_coin: ({
    coin,
    fiat,
    maxQuantity,
  }: Values<'coin' | 'fiat' | 'maxQuantity'>) =>
    `กระเป๋า ${fiat} ของคุณพอสำหรับ ${maxQuantity} ${coin} ลดจำนวนหรือฝาก ${fiat} เพิ่ม`,
  // The text runs from min to max although the arguments are listed the other way round; being
  // named, they cannot be mixed up by order. No percent sign is added, so pass "90%" and "110%".
  offer_validate_margin_limit: ({ max, min }: Values<'max' | 'min'>) => `เลือกราคาระหว่าง ${min} ถึง ${max} ของราคาตลาด`,
  preview: 'ดูตัวอย่าง',
  offer_form_preview_text: 'ดูประกาศของคุณแบบที่คนอื่นจะเห็น',
  offer_price_type_fixed: 'ราคาคงที่',
  offer_price_type_dynamic: 'ตามราคาตลาด',
  offer_max_coin_price: 'ราคาสูงสุดที่คุณจะจ่าย',
  offer_min_coin_price: 'ราคาต่ำสุดที่คุณรับได้',
  offer_reference_exchange: 'ราคาตลาดจาก',
  offer_minimum_amount: ({ COIN }: Values<'COIN'>) => `ขั้นต่ำต่อรายการเป็น ${COIN}`,
  offers_explain_min_amount: ({ COIN, amount }: Values<'COIN' | 'amount'>) => `อย่างน้อย ${amount} ${COIN}`,
  payment_time_limit: 'เวลาจ่ายเงิน',
  // JSX drops the line breaks around the rate, so the brackets close tightly around it, as in
  // "(1,950,000)". The exchange is named twice, first as the source and then as the reason the
  // price will move, so this suits a price that follows the market and not a fixed one.
  offer_maker_btc_price_explanation: ({ coin, exchange, rate }: Nodes<'coin' | 'exchange' | 'rate'>) => (
    <VText>
      นี่คือราคา {coin} ตามอัตราปัจจุบันของ {exchange} (
      <VText bold color="primary">
        {rate}
      </VText>
      ) <VText color="base-light">ราคานี้เปลี่ยนทุกครั้งที่อัตราของ {exchange} เปลี่ยน</VText>
    </VText>
  ),
  offers_explain_terms: 'บอกคู่ค้าว่าอะไรสำคัญสำหรับคุณ เช่น คุณรับเงินผ่านธนาคารใดบ้าง',
  terms_of_trade_invalid: 'เขียนเงื่อนไขของคุณสำหรับวิธีชำระเงินนี้',
  allow_user_level_from: 'ระดับขั้นต่ำของคู่ค้า',
  not_set: 'ทุกระดับ',
  advertisements: 'ประกาศ',
  market_buy_price: 'ราคาซื้อในตลาด',
  market_sell_price: 'ราคาขายในตลาด',
  accept_bad_buy_price: 'ฉันตกลงซื้อสูงกว่าราคาตลาด',
  accept_bad_sell_price: 'ฉันตกลงขายต่ำกว่าราคาตลาด',

  // Payment details
  buy_more_than_missing: 'คุณซื้อมากกว่านั้นก็ได้ ส่วนที่เหลือจะอยู่ในกระเป๋าของคุณ',
  trade_payment_details: 'ข้อมูลการชำระเงิน',
  vantorix_wallet: 'กระเป๋า Vantorix',
  bank_name: 'ธนาคาร',
  bank_account_number: 'เลขที่บัญชี',
  bank_account_name: 'ชื่อบัญชี',
  payment_method: 'วิธีชำระเงิน',
  ifsc_code: 'รหัส IFSC',
  document_id_number: 'เลขบัตรประจำตัว',
  phone_number: 'เบอร์โทรศัพท์',
  account_holder_looking: 'กำลังถามธนาคารว่าบัญชีนี้เป็นของใคร…',
  account_holder_unknown: 'ไม่พบว่าบัญชีนี้เป็นของใคร กรุณาตรวจสอบเลขที่บัญชี แล้วกรอกชื่อเอง',
  linked_account: 'บัญชีธนาคารที่เชื่อมไว้',
  linked_accounts_none: 'ตอนนี้คุณไม่มีบัญชีธนาคารที่เชื่อมไว้ซึ่งใช้ได้',
  // The example shows the expected format, so it should be a number of the kind the user is meant
  // to enter, with the same length and prefix.
  account_check_phone: ({ example }: Values<'example'>) => `กรอกเบอร์โทรศัพท์ให้ครบ เช่น ${example}`,
  account_check_email: 'กรอกอีเมล เช่น linh@example.com',
  trade_check_account_number: 'ดูเหมือนไม่ถูกต้อง ให้คัดลอกจากแอปธนาคารของคุณ',
  invalid_bank_account_number: 'เลขที่บัญชีนี้ดูเหมือนไม่ถูกต้อง กรุณาตรวจสอบแล้วลองอีกครั้ง',
  add_new: 'เพิ่มใหม่',
  p2p_banking_notice_info: 'เลือกบัญชีธนาคารที่เชื่อมไว้ แล้วเราจะส่งมอบเหรียญแทนคุณเมื่อธนาคารของบัญชีนั้นแจ้งว่าเงินเข้า',
  alipay_email: 'บัญชี Alipay',
  alipay_qr_url: 'QR Alipay',
  wechat_qr_url: 'QR WeChat',
  offer_alipay_email: 'บัญชี Alipay',
  offer_alipay_email_explain: 'อีเมลหรือเบอร์โทรศัพท์ของบัญชี Alipay ของคุณ',
  offer_alipay_qr_url: 'QR Alipay',
  offer_alipay_qr_url_explain: 'รูป QR ที่คนอื่นสแกนเพื่อจ่ายเงินให้คุณ',
  offer_wechat_qr_url: 'QR WeChat',
  offer_wechat_qr_url_explain: 'รูป QR ที่คนอื่นสแกนเพื่อจ่ายเงินให้คุณ',
};
