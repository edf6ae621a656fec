/*
 * Gives the Thai wording for swapping coins, for the orders that result and for the liquidity
 * pools. Fixed wording is a plain string, built once when the module loads; wording that needs
 * values or markup is a function the caller runs when it shows the text. Functions typed with
 * Values return a template string, those typed with Nodes return an element, so that bold or
 * coloured parts can stand inside a sentence. Values go in as they come, with no formatting,
 * rounding or check, and the caller decides which sentence fits the situation. The entries share
 * no state and call none of each other, so their order does not matter.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, P, VText } from '@/ui/markup';
import type { swap as english } from '../en/swap';

/**
 * Typed against the English table, which is imported as a type and so leaves nothing behind at run
 * time. Thai text may change freely, but a key and its parameter names have to stay in step with
 * the English entry. In swap_confirm_message a non-breaking space holds each amount and its coin
 * together, so "0.5 BTC" is not split over two lines, while the explicit spaces replace those that
 * JSX drops at a line break.
 */
export const swap: Translated<typeof english> = {
  // Swapping coins
  swap_confirm_message: ({
    destinationAmount,
    destinationCoin,
    sourceAmount,
    sourceCoin,
  }: Nodes<'destinationAmount' | 'destinationCoin' | 'sourceAmount' | 'sourceCoin'>) => (
    <VText>
      แลก{' '}
      <VText bold>
        <VText color="primary">{sourceAmount}</VText>&nbsp;{sourceCoin}
      </VText>
      &nbsp;เป็น{' '}
      <VText bold>
        <VText color="primary">{destinationAmount}</VText>&nbsp;{destinationCoin}
      </VText>
      &nbsp;หรือไม่?
    </VText>
  ),
  // Both strings must already name their coin, since the template adds no unit: "30 ETH" as
  // destination and "1 BTC" as source read as swapping 1 BTC into 30 ETH. The arguments are
  // matched by name, so their order in the type says nothing about their order in the sentence.
  you_swap_coin: ({
    formattedDestinationAmount,
    formattedSourceAmount,
  }: Values<'formattedDestinationAmount' | 'formattedSourceAmount'>) =>
    `คุณกำลังแลก ${formattedSourceAmount} เป็น ${formattedDestinationAmount}`,
  // The price is quoted in source coin per destination coin, because the source currency is
  // printed before the slash. Paying 3000 THB for 2 ETH therefore needs the price 1500, shown as
  // 1500 THB/ETH; its inverse would be printed just as readily. The line break after the slash
  // adds no space, as JSX drops it together with the indentation. The sentence ends by saying the
  // deposit is finished, so it suits a completed one.
  expected_price_message: ({
    destination_coin_amount,
    destination_coin_currency,
    price,
    source_coin_amount,
    source_coin_currency,
  }: Nodes<
    'destination_coin_amount' | 'destination_coin_currency' | 'price' | 'source_coin_amount' | 'source_coin_currency'
  >) => (
    <VText>
      การฝาก <VText bold>{source_coin_amount}</VText> {source_coin_currency} เพื่อซื้อ{' '}
      <VText bold>{destination_coin_amount}</VText> {destination_coin_currency} ที่ราคา {price} {source_coin_currency}/
      {destination_coin_currency} เสร็จแล้ว
    </VText>
  ),
  // Quoted the same way round as expected_price_message. Price and amount must come from the same
  // quote, since neither is worked out from the other here: for 3000 THB, a price moving from 1500
  // to 1200 goes with an amount moving from 2 to 2.5, fees aside.
  new_destination_coin_amount_warning: ({
    destination_coin_currency,
    new_destination_coin_amount,
    new_price,
    source_coin_currency,
  }: Nodes<'destination_coin_currency' | 'new_destination_coin_amount' | 'new_price' | 'source_coin_currency'>) => (
    <VText>
      ราคาตอนนี้คือ <VText bold>{new_price}</VText> {source_coin_currency}/{destination_coin_currency} ถ้าดำเนินการต่อ
      คุณจะได้รับ <VText bold>{new_destination_coin_amount}</VText> {destination_coin_currency}
    </VText>
  ),
  // The percent sign has to be part of the value, as in "5%", because the template adds none;
  // swap_above_market does add one. The words already say "worse than the market", so a minus sign
  // would turn the meaning round.
  limit_order_price_warning: ({ formattedPercentage }: Values<'formattedPercentage'>) =>
    `ราคาของคุณแย่กว่าราคาตลาด ${formattedPercentage}`,
  // Takes no values and is a function for the sake of the bold term, which a plain string could
  // not carry. "Better than the market" is meant from the side of whoever places the order: with
  // the market at 100, selling at 105 or buying at 95 makes a maker, because nothing matches at
  // once.
  maker_swap_legend: () => (
    <VText>
      <VText bold>ผู้ตั้งราคา (Maker)</VText>: คนที่วางคำสั่ง "แลกที่ราคาของคุณ" ในราคาที่ดีกว่าตลาด คือขายสูงกว่าหรือซื้อต่ำกว่า
      หมายถึงส่วนของคำสั่งที่ยังไม่ถูกจับคู่ทันที
    </VText>
  ),
  // Together with maker_swap_legend this divides an order by what is matched at once, not by its
  // type: if 4 of 10 coins match immediately at one's own price, those 4 are taker and the other 6
  // maker. The quoted order names contain the labels order_type_market_price and
  // order_type_your_price, so a label renamed there should be renamed in both legends.
  taker_swap_legend: () => (
    <VText>
      <VText bold>ผู้รับราคา (Taker)</VText>: คนที่วางคำสั่ง "แลกที่ราคาตลาด" หรือคำสั่ง "แลกที่ราคาของคุณ" ในราคาที่แย่กว่าตลาด
      หมายถึงส่วนของคำสั่งที่ถูกจับคู่ทันที
    </VText>
  ),
  // The bounds are printed as "from" and "to" without being compared, so reversed arguments give a
  // reversed range. Each needs its own percent sign. The explicit space after the upper bound
  // keeps it from running into the Thai word on the next line.
  market_swap_fee_note: ({
    lowerBoundFeePercentage,
    pairFeeExample,
    upperBoundFeePercentage,
  }: Nodes<'lowerBoundFeePercentage' | 'pairFeeExample' | 'upperBoundFeePercentage'>) => (
    <VText>
      ค่าธรรมเนียมของ <VText bold>แลกที่ราคาตลาด</VText>: ตั้งแต่ {lowerBoundFeePercentage} ถึง {upperBoundFeePercentage}{' '}
      ขึ้นอยู่กับคู่เหรียญ ตัวอย่าง: {pairFeeExample}
    </VText>
  ),
  // Takes the same parameters as market_swap_fee_note and differs in the bold order name. The
  // types cannot tell the two apart, so the caller has to make sure that these bounds belong to
  // orders at one's own price.
  limit_swap_fee_note: ({
    lowerBoundFeePercentage,
    pairFeeExample,
    upperBoundFeePercentage,
  }: Nodes<'lowerBoundFeePercentage' | 'pairFeeExample' | 'upperBoundFeePercentage'>) => (
    <VText>
      ค่าธรรมเนียมของ <VText bold>แลกที่ราคาของคุณ</VText>: ตั้งแต่ {lowerBoundFeePercentage} ถึง {upperBoundFeePercentage}{' '}
      ขึ้นอยู่กับคู่เหรียญ ตัวอย่าง: {pairFeeExample}
    </VText>
  ),
  // The link target is a path without a host, so turning it into a full address is left to
  // ExternalLink. The link text stays in Latin letters, spelled as in liquidity_question_3 and
  // liquidity_answer_3. Without the explicit spaces on both sides it would touch the Thai words.
  swap_fee_note: () => (
    <VText>
      การแลกใช้ระบบ{' '}
      <ExternalLink href="/post/24465-vantorix-launches-vantorix-liquidity">Vantorix Liquidity</ExternalLink>{' '}
      คุณเห็นค่าธรรมเนียมก่อนยืนยัน
    </VText>
  ),
  // Explains the market price fee by pool, where market_swap_fee_note explains it by coin pair.
  // The parameter names differ as well, so changing a call from one to the other means renaming
  // the values passed.
  swap_fee_note1: ({
    lowerLimitFee,
    poolFeeExample,
    upperLimitFee,
  }: Nodes<'lowerLimitFee' | 'poolFeeExample' | 'upperLimitFee'>) => (
    <VText>
      ค่าธรรมเนียมของ <VText bold>แลกที่ราคาตลาด</VText>: ตั้งแต่ {lowerLimitFee} ถึง {upperLimitFee} ขึ้นอยู่กับพูล ตัวอย่าง:{' '}
      {poolFeeExample}
    </VText>
  ),

  // The form
  order_type_market_price: 'ที่ราคาตลาด',
  order_type_your_price: 'ที่ราคาของคุณ',
  swap_market_price_label: 'ราคาตลาด',
  swap_price_for_amount: 'ราคาสำหรับจำนวนนี้',
  more_information: 'รายละเอียดเพิ่มเติม',
  swap_fee_info: 'ค่าธรรมเนียม',
  swap_route: 'เส้นทาง',
  destination_amount_notice: 'นี่คือค่าประมาณ: ราคาอาจเปลี่ยนจนกว่าการแลกจะเสร็จ',
  price_excluded_fee: 'ราคานี้ยังไม่รวมค่าธรรมเนียม',
  price_include_fee_display: 'ราคารวมค่าธรรมเนียม',
  your_max_slippage: 'ราคาขยับได้เท่าไร',
  min_received_amount: 'คุณได้รับอย่างน้อย',
  slippage_tolerance_required: 'กรอกว่าราคาขยับได้เท่าไร',
  slippage_tolerance_invalid: 'กรอกเปอร์เซ็นต์ที่มากกว่า 0 และไม่เกิน 50',
  slippage_tolerance_warning_fail: 'การแลกอาจไม่สำเร็จ: ราคามักขยับมากกว่านี้',
  slippage_tolerance_warning_frontrun: 'คุณอาจได้ราคาที่แย่กว่าที่เห็นตอนนี้มาก',
  agree_to_swap_with_worse_price: 'ฉันยอมรับราคาที่แย่กว่านี้',
  pair_not_supported_title: 'ยังไม่มีคู่เหรียญนี้',
  pair_not_supported_introduction: 'เราแลกสองเหรียญนี้ไม่ได้ในขณะนี้ กรุณาเลือกเหรียญอื่น',
  swap_confirm_at_once: 'ราคาตลาดดีกว่าราคาของคุณ การแลกจึงน่าจะเสร็จทันทีที่ราคาของคุณ',
  swap_confirm_at_market: 'ราคาตลาดเท่ากับราคาของคุณ การแลกจึงน่าจะเสร็จทันที',
  swap_confirm_with_your_price: 'การแลกจะรอจนกว่าตลาดจะถึงราคาของคุณ',
  swap_order_being_processed: 'ส่งคำสั่งแลกแล้ว แต่ยังไม่เสร็จ',
  chart_view_fullscreen: 'เต็มจอ',
  forum_all_tab: 'ทั้งหมด',
  top_coins: 'เหรียญยอดนิยม',
  fiat_currencies: 'สกุลเงิน',
  qbs_voucher_cash_back: 'เงินคืน',
  qbs_voucher_does_not_enough_minimun_volume: 'การแลกนี้น้อยเกินไปสำหรับคูปองของคุณ',
  voucher: 'คูปอง',
  voucher_choose: 'เลือกคูปอง',
  voucher_use: 'ใช้',
  voucher_leave: 'ไม่ใช้',
  // Two different quantities, not the ends of one range: least is the smallest swap that counts,
  // most is the cap on the cash back. "$100" and "$5" read as: from $100, up to $5 back.
  voucher_terms: ({ least, most }: Values<'least' | 'most'>) => `ตั้งแต่ ${least} คืนสูงสุด ${most}`,
  // The time has to arrive formatted for Thai readers; a raw timestamp would appear as bare
  // digits.
  voucher_until: ({ time }: Values<'time'>) => `ถึง ${time}`,
  swap_page_note: 'แลกเหรียญหนึ่งเป็นอีกเหรียญ ที่ราคาตลาดหรือราคาของคุณ',
  swap_price_chart: 'กราฟราคา',
  swap_choose_coin: 'เลือกเหรียญ',
  swap_kinds_explained: 'ที่ราคาตลาด: การแลกเสร็จทันที ที่ราคาของคุณ: การแลกจะรอจนกว่าตลาดจะถึงราคาที่คุณกำหนด',
  swap_chart_time: 'ย้อนหลังเท่าไร',
  day: 'วัน',
  week: 'สัปดาห์',
  month: 'เดือน',
  year: 'ปี',
  swap_slippage_explained: 'ราคาขยับได้ระหว่างที่กำลังแลก ถ้าราคาแย่ลงเกินกว่านี้ การแลกจะหยุด และส่วนที่ยังไม่ได้แลกจะอยู่ในกระเป๋าของคุณ',
  // The amount is what to deposit and should name its coin, because the coin parameter appears in
  // the first half alone, where the balance is said to be too small. The text ends in a question,
  // so the reader needs a way to accept or decline.
  swap_deposit_first: ({ amount, coin }: Values<'amount' | 'coin'>) =>
    `ยอด ${coin} ที่ใช้ได้ไม่พอสำหรับการแลกนี้ ฝาก ${amount} ก่อนไหม?`,
  swap_from: 'จาก',
  swap_other_coin: 'เลือกเหรียญอื่น',
  swap_you_have: ({ amount }: Values<'amount'>) => `ใช้ได้: ${amount}`,
  // Takes the shortfall, not the total: with 30 needed and 20 available, pass 10.
  swap_you_lack: ({ amount }: Values<'amount'>) => `ยังขาดอีก ${amount} คุณฝากได้ในขั้นตอนถัดไป`,
  swap_turn_round: 'แลกกลับทาง',
  swap_about_fee_included: 'ประมาณ รวมค่าธรรมเนียมแล้ว',
  swap_before_fee: 'ก่อนหักค่าธรรมเนียม',
  swap_own_price: 'ราคาของคุณ',
  swap_use_market_price: 'ใช้ราคาตลาด',
  // The price is the market's, not the user's own, and the percentage comes as a positive number
  // without a sign. An own price of 105 against a market of 100 takes "100" and "5", shown as 5%
  // above 100.
  swap_above_market: ({ percentage, price }: Values<'percentage' | 'price'>) =>
    `สูงกว่าราคาตลาด ${price} อยู่ ${percentage}%`,
  // Mirror of swap_above_market. An own price of 95 against 100 takes "5" and not "-5", since the
  // wording already says "below".
  swap_below_market: ({ percentage, price }: Values<'percentage' | 'price'>) =>
    `ต่ำกว่าราคาตลาด ${price} อยู่ ${percentage}%`,
  // For equal prices, so that the reader is not told of a difference of 0%.
  swap_at_market: ({ price }: Values<'price'>) => `เท่ากับราคาตลาด ${price}`,
  swap_fee_inside: 'ค่าธรรมเนียม รวมแล้ว',
  swap_price_may_move: 'ราคายังขยับได้อีก',
  swap_change_slippage: 'เปลี่ยนว่าราคาขยับได้เท่าไร',
  swap_best_way: ({ amount }: Values<'amount'>) => `ทางที่ดีที่สุดสำหรับ ${amount} ของคุณ`,
  swap_no_price: 'ยังไม่มีราคาสำหรับจำนวนนี้ในขณะนี้ ลองจำนวนอื่น',
  // The limit itself is allowed: with "10 THB", swapping exactly 10 is enough.
  swap_least: ({ amount }: Values<'amount'>) => `ต้องแลกอย่างน้อย ${amount}`,
  // Unlike swap_least this describes what the market takes at the moment, so the amount has to
  // come from a current quote and can go out of date.
  swap_most: ({ amount }: Values<'amount'>) => `ยังไม่มีใครรับจำนวนมากขนาดนี้ในขณะนี้ ลองไม่เกิน ${amount}`,
  swap_old_price: 'ไม่มีราคาใหม่เข้ามา และราคาล่าสุดเก่าเกินไป เราจะแสดงราคาใหม่เมื่อการเชื่อมต่อกลับมา',
  swap_check: 'ตรวจสอบการแลกของคุณ',
  swap_check_order: 'ตรวจสอบคำสั่งของคุณ',
  swap_get_about: 'คุณได้ประมาณ',
  swap_given_for: ({ amount }: Values<'amount'>) => `คุณจ่าย ${amount}`,
  swap_now: ({ amount }: Values<'amount'>) => `แลก ${amount}`,
  swap_price: 'ราคา',
  // The percentage is the slippage limit, with its sign added here: 1 means that the swap stops
  // once the price is more than 1% worse. What was swapped before that stays swapped, so coin must
  // be the one being paid. swap_slippage_explained states the same rule and should keep agreeing
  // with this.
  swap_keeps_coins: ({ coin, percentage }: Values<'coin' | 'percentage'>) =>
    `ถ้าราคาแย่ลงเกิน ${percentage}% การแลกจะหยุด ${coin} ที่ยังไม่ได้แลกจะอยู่ในกระเป๋าของคุณ`,
  // For an order that waits for its price. The coin is again the one being paid, but here it is
  // locked until the market gets there or the order is cancelled, whereas swap_keeps_coins leaves
  // the rest in the wallet.
  swap_stays_locked: ({ coin }: Values<'coin'>) => `${coin} ของคุณจะล็อกไว้จนกว่าตลาดจะถึงราคาของคุณ คุณยกเลิกคำสั่งได้ทุกเมื่อ`,
  // For an order at one's own price that could be done at once: the lock is put as a condition,
  // applying if the price moves away first.
  swap_locked_if_price_moves: ({ coin }: Values<'coin'>) =>
    `ถ้าราคาขยับไปก่อน ${coin} ของคุณจะล็อกไว้จนกว่าราคาจะกลับมา คุณยกเลิกคำสั่งได้ทุกเมื่อ`,
  swap_show_order: 'แสดงคำสั่งเมื่อส่งแล้ว',
  // The sentence already says "about", so the amount should not bring its own approximation sign.
  swap_price_moved: ({ amount }: Values<'amount'>) => `ราคาเปลี่ยนแล้ว ตอนนี้คุณจะได้ประมาณ ${amount}`,
  swap_take_new_price: 'ดูจำนวนใหม่',

  // Orders
  type: 'ประเภท',
  amount_to_be_paid: 'คุณจ่าย',
  received_amount: 'คุณได้รับ',
  destination_amount_after_fee: 'คุณได้รับหลังหักค่าธรรมเนียม',
  destination_fee_amount: 'ค่าธรรมเนียม',
  executed_price: 'ราคา',
  matched: 'แลกแล้ว',
  start_time: 'ส่งคำสั่งเมื่อ',
  executed_time: 'เสร็จเมื่อ',
  changed: 'เปลี่ยนแปลง',
  amount_changed_explanation: 'กำไรหรือขาดทุนถ้าคุณแลกกลับตอนนี้',
  swap_back_now: 'แลกกลับเลย',
  swap_open_orders: 'คำสั่งที่เปิดอยู่',
  swap_stop_order_confirm: 'ยกเลิกคำสั่งนี้หรือไม่? ส่วนที่ยังไม่ได้แลกจะกลับเข้ากระเป๋าของคุณ',
  swap_keep_order: 'ไม่ยกเลิก',
  // Takes the whole balance that swapping back needs, not the missing part as in swap_you_lack:
  // with 30 needed and 20 in the wallet, pass 30.
  swap_back_deposit_first: ({ amount }: Values<'amount'>) =>
    `หากต้องการแลกกลับ ในกระเป๋าต้องมียอดที่ใช้ได้ ${amount} กรุณาฝากส่วนที่ขาดก่อน`,
  swap_limit_estimate_explanation: 'จำนวนที่คุณได้รับที่ราคาของคุณ หลังหักค่าธรรมเนียม',
  swap_order_usual_time: 'ปกติเสร็จภายในหนึ่งนาที',
  swap_order_rest_waits: 'แลกไปแล้วบางส่วน ส่วนที่เหลือจะรอจนกว่าตลาดจะถึงราคาของคุณ',
  // The coin is the one received, now in the wallet.
  swap_order_filled_note: ({ coin }: Values<'coin'>) => `${coin} เข้ากระเป๋าของคุณแล้ว`,
  // Takes the place of swap_order_filled_note when the swap fed a pool position: those coins are
  // in the pool, so saying they reached the wallet would mislead.
  swap_order_in_pool_note: ({ coin }: Values<'coin'>) => `${coin} นี้แลกมาสำหรับส่วนของคุณในพูล`,
  swap_order_see_position: 'ดูส่วนของคุณในพูล',
  swap_order_not_done: ({ amount }: Values<'amount'>) => `แลก ${amount} ไม่สำเร็จ`,
  // The amount is that of the whole order, as the wording itself says that just a part of it went
  // through. If nothing was swapped, swap_order_not_done fits.
  swap_order_partly_done: ({ amount }: Values<'amount'>) => `แลก ${amount} สำเร็จแค่บางส่วน`,
  // The coin here is the one paid, the opposite of swap_order_filled_note, because what comes back
  // is the part that was not swapped.
  swap_order_returned_note: ({ coin }: Values<'coin'>) => `${coin} ที่ไม่ได้แลกกลับเข้ากระเป๋าของคุณแล้ว`,
  swap_order_you_got: 'คุณได้รับ',
  swap_order_you_get_about: 'คุณจะได้ประมาณ',
  swap_order_step_placed: 'ส่งคำสั่งแล้ว',
  swap_order_step_price: 'รอราคาของคุณ',
  swap_order_step_swapping: 'กำลังแลก',
  swap_order_step_got: ({ coin }: Values<'coin'>) => `คุณได้รับ ${coin}`,
  swap_order_may_leave: 'คุณออกจากหน้านี้ได้ การแลกจะดำเนินต่อไป',
  close_order: 'ยกเลิกคำสั่ง',
  swap_detail_show_more: 'แสดงเพิ่ม',
  swap_detail_show_less: 'แสดงน้อยลง',
  swap_history_open_at: 'ส่งคำสั่งเมื่อ',
  swap_history_close_at: 'เสร็จเมื่อ',
  swap_history_opening: 'เปิดอยู่',
  swap_history_closed: 'ปิดแล้ว',
  swap_history_followed: 'ที่ติดตาม',
  swap_history_all_pairs: 'ทุกคู่เหรียญ',
  swap_history_search_pair: 'เลือกคู่เหรียญ',
  status_placing: 'กำลังส่งคำสั่ง',
  status_executing: 'กำลังดำเนินการ',
  status_filled: 'เสร็จแล้ว',
  status_stopping: 'กำลังยกเลิก',

  // Pools
  all_pools: 'พูลทั้งหมด',
  pool: 'พูล',
  pool_fee: ({ fee }: Values<'fee'>) => `ค่าธรรมเนียม ${fee}`,
  pool_liquidity: 'ในพูล',
  pool_volume: 'ซื้อขายใน 24 ชม.',
  pool_price_now: 'ราคาตอนนี้',
  pool_price_lowest: 'ราคาต่ำสุด',
  pool_price_highest: 'ราคาสูงสุด',
  pool_price_range: 'ช่วงราคา',
  pool_usual_range: 'ใช้ช่วงปกติ',
  // The pair is the unit of the range's prices, such as "THB/ETH". Fees are earned while the price
  // is inside: with a range of 90 to 110, a price of 120 earns nothing.
  pool_range_note: ({ pair }: Values<'pair'>) => `เป็น ${pair} คุณได้ค่าธรรมเนียมตราบที่ราคายังอยู่ในช่วงนี้`,
  pool_range_backwards: 'ราคาสูงสุดต้องมากกว่าราคาต่ำสุด',
  pool_choose_coin: 'เลือกเหรียญ',
  pool_not_enough: ({ coin }: Values<'coin'>) => `ยอด ${coin} ที่ใช้ได้ไม่พอ`,
  pool_no_price: 'เราแลกบางส่วนของจำนวนนี้ไม่ได้ในขณะนี้ ให้กรอกจำนวนอื่นหรือใส่ทั้งสองเหรียญ',
  pool_leaves_wallet: 'ออกจากกระเป๋าของคุณ',
  pool_swapped_first: 'แลกก่อน',
  pool_rest_returns: 'ถ้าราคาขยับก่อนคุณเริ่ม ส่วนที่พูลไม่ใช้จะกลับเข้ากระเป๋าของคุณ',
  amm_positions_open: 'เปิดอยู่',
  amm_positions_closed: 'ปิดแล้ว',
  amm_positions_log_in: 'เข้าสู่ระบบเพื่อดูว่าคุณมีอะไรในพูล',
  amm_position_in_pool: 'ในพูล',
  amm_position_earned: 'ค่าธรรมเนียมที่ได้',
  amm_position_returned: 'กลับเข้ากระเป๋าของคุณแล้ว',
  amm_position_opened: 'เปิดเมื่อ',
  amm_position_closed: 'ปิดเมื่อ',
  amm_position_ref: 'เลขอ้างอิง',
  amm_position_remove: 'นำออก',
  amm_position_harvest: 'เก็บค่าธรรมเนียม',
  apr: 'APR',
  account_balance: 'ใช้ได้',
  add_liquidity_successfully: 'เหรียญของคุณกำลังเข้าพูล',
  amm_position_awaiting: 'กำลังรอ',
  amm_position_starting: 'กำลังเปิด',
  amm_position_started: 'กำลังได้ค่าธรรมเนียม',
  amm_position_inactive: 'ไม่ได้ค่าธรรมเนียม',
  amm_position_stopping: 'กำลังปิด',
  amm_position_verifying: 'กำลังตรวจสอบ',
  amm_position_stopped: 'ปิดแล้ว',
  amm_position_aborted: 'เปิดไม่สำเร็จ',
  amm_position_remove_confirm: 'นำเหรียญทั้งหมดของคุณออกจากส่วนนี้หรือไม่?',
  amm_position_harvest_confirm: 'เก็บค่าธรรมเนียมที่คุณได้หรือไม่?',
  you_will_receive: 'คุณจะได้ประมาณ',
  detailed: 'ดูเพิ่มเติม',
  liquidity_question_1: 'พูลสภาพคล่องคืออะไร?',
  liquidity_answer_1: 'กองกลางของสองเหรียญที่หลายคนช่วยกันเติม ใครแลกเหรียญก็หยิบเหรียญหนึ่งออก ใส่อีกเหรียญเข้าไป และจ่ายค่าธรรมเนียม',
  liquidity_question_2: 'ฉันจะมีรายได้จากพูลได้อย่างไร?',
  liquidity_answer_2: 'การแลกทุกครั้งในพูลมีค่าธรรมเนียม ซึ่งแบ่งให้ทุกคนที่ช่วงราคาครอบคลุมราคาปัจจุบัน',
  liquidity_question_3: 'Vantorix Liquidity คืออะไร?',
  liquidity_question_4: 'ช่วงราคาคืออะไร?',
  liquidity_answer_4: 'ราคาที่เหรียญของคุณมีส่วนร่วมในการแลก ช่วงที่แคบได้มากกว่าตราบที่ราคายังอยู่ในช่วง และไม่ได้อะไรเลยเมื่อราคาออกนอกช่วง',
  liquidity_question_5: 'ฉันนำเหรียญออกได้เมื่อไร?',
  liquidity_answer_5: 'ได้ทุกเมื่อ คุณได้ส่วนของคุณในทั้งสองเหรียญคืน พร้อมค่าธรรมเนียมที่ได้ มูลค่าอาจน้อยกว่าที่คุณใส่ไว้',
  liquidity_question_6: 'APR หมายถึงอะไร?',
  liquidity_answer_6: 'ถ้าคิดค่าธรรมเนียมของพูลในไม่กี่วันที่ผ่านมาเป็นหนึ่งปี จะได้เท่านี้ ตัวเลขเปลี่ยนตลอดเวลาและไม่ใช่คำสัญญา',
  liquidity_question_7: 'Impermanent loss คืออะไร?',
  // The value needs its own currency sign, since dollars are mentioned in the parameter name and
  // not in the sentence.
  you_are_providing_liquidity_to_pool: ({
    pool_name,
    position_value_usd,
  }: Nodes<'pool_name' | 'position_value_usd'>) => (
    <VText>
      <VText>
        คุณเติมสภาพคล่องมูลค่า {position_value_usd} ให้พูล {pool_name}
      </VText>
    </VText>
  ),
  // This and the next four titles name the stages of a position: entered, entering, leaving, left,
  // and failed to enter. The last speaks of entering, so it does not suit a withdrawal that
  // failed.
  started_position_title: ({ pool_name }: Values<'pool_name'>) => `เข้าพูล ${pool_name} แล้ว`,
  processing_position_title: ({ pool_name }: Values<'pool_name'>) => `กำลังเข้าพูล ${pool_name}`,
  stopping_position_title: ({ pool_name }: Values<'pool_name'>) => `กำลังออกจากพูล ${pool_name}`,
  stopped_position_title: ({ pool_name }: Values<'pool_name'>) => `ออกจากพูล ${pool_name} แล้ว`,
  aborted_position_title: ({ pool_name }: Values<'pool_name'>) => `เข้าพูล ${pool_name} ไม่สำเร็จ`,
  // Expects percent per year without the sign, so 5 and not 0.05. It comes on top of other
  // earnings, and the wording speaks of a chance, not a promise.
  dual_bonus_info: ({ bonus_apr }: Values<'bonus_apr'>) => `ระหว่างแคมเปญของเรา คุณมีโอกาสได้เพิ่มอีก ${bonus_apr}% ต่อปี`,
  // Answers liquidity_question_3. Question and answer belong together by number and not by
  // position, which is why this can stand apart from the answers that are plain strings. The list
  // of currencies ends in an ellipsis, so it need not name each one.
  liquidity_answer_3: () => (
    <VText>
      <VText bold>Vantorix Liquidity</VText> ให้คุณ <VText bold>มีรายได้โดยไม่ต้องซื้อขายเอง</VText> ด้วยการเติมสภาพคล่องให้พูล
      แต่ละพูลมีสองโทเคน: สองเหรียญ หรือหนึ่งเหรียญกับหนึ่งสกุลเงิน (VND/NGN/MYR/INR/…) เป้าหมายคือราคาที่ดีที่สุดในตลาด
      และราคาขยับน้อยลงเมื่อมีคนซื้อหรือขายจำนวนมาก
    </VText>
  ),
  // Answers liquidity_question_7. The line breaks between the paragraphs are written as strings
  // because JSX drops those of the source. The loss it explains, in a plain constant-product pool
  // without fees: put in 1 coin at 100 plus 100 in money, and when the coin reaches 400 the share
  // is 0.5 coin plus 200, worth 400, while keeping both would have given 500.
  liquidity_answer_7: () => (
    <VText>
      <P>
        Impermanent loss (การขาดทุนไม่ถาวร) คือความเสี่ยงที่คุณรับเมื่อเติมสภาพคล่อง ถ้าอัตราแลกระหว่างสองเหรียญเปลี่ยนไประหว่างที่เหรียญอยู่ในพูล
        สิ่งที่คุณนำออกอาจมีมูลค่าน้อยกว่าการเก็บเหรียญไว้ในกระเป๋าเฉยๆ ถ้าราคาเหรียญตกเอง คุณก็เสียส่วนนั้นด้วย
      </P>
      {'\n'}
      {'\n'}
      <P>ค่าธรรมเนียมการแลกที่คุณได้จากพูลอาจชดเชยส่วนนี้และยังเหลือกำไร แต่ไม่มีใครสัญญาได้ คุณอาจได้คืนน้อยกว่าที่ใส่ไว้</P>
    </VText>
  ),
};
