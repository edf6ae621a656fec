/*
 * Holds the Lao wording for swapping coins, following swap orders and sharing in liquidity pools.
 * Fixed texts are plain strings; texts with a value inside are functions that take an object of
 * named values and return either a template string or VText markup. Values go in exactly as given,
 * without arithmetic, rounding or number formatting, so a caller formats them first and must know
 * whether the text already brings the unit or percent sign. The English table is imported for its
 * type alone and adds nothing at run time.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, P, VText } from '@/ui/markup';
import type { swap as english } from '../en/swap';

/**
 * Turning a string entry into a function, or text into markup, breaks its callers even if the key
 * stays. In swap_confirm_message amount and coin are separate values joined by a non-breaking
 * space, so a line cannot end between 100 and USDT. The slippage range in
 * slippage_tolerance_invalid, above 0 and up to 50, is part of the wording and has to be edited by
 * hand if that rule changes.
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
      ແລກ{' '}
      <VText bold>
        <VText color="primary">{sourceAmount}</VText>&nbsp;{sourceCoin}
      </VText>
      &nbsp;ເປັນ{' '}
      <VText bold>
        <VText color="primary">{destinationAmount}</VText>&nbsp;{destinationCoin}
      </VText>
      &nbsp;ບໍ່?
    </VText>
  ),
  // There are no coin parameters, so both amounts must include their coin, such as 100 USDT and
  // 0.002 BTC. Being a plain string, it also fits where markup cannot go.
  you_swap_coin: ({
    formattedDestinationAmount,
    formattedSourceAmount,
  }: Values<'formattedDestinationAmount' | 'formattedSourceAmount'>) =>
    `ທ່ານກຳລັງແລກ ${formattedSourceAmount} ເປັນ ${formattedDestinationAmount}`,
  // The price is read as source coin per one destination coin: 100 USDT for 0.002 BTC goes with
  // 50000 and ends in 50000 USDT/BTC. The inverse rate would contradict that unit. JSX drops the
  // line break after the slash, which keeps the pair together.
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
      ທ່ານຝາກ <VText bold>{source_coin_amount}</VText> {source_coin_currency} ສຳເລັດແລ້ວ, ເພື່ອຊື້{' '}
      <VText bold>{destination_coin_amount}</VText> {destination_coin_currency} ໃນລາຄາ {price} {source_coin_currency}/
      {destination_coin_currency}.
    </VText>
  ),
  // Price and amount must come from the same quote, as one is presented as the result of the
  // other. If 100 USDT now buys at 40000 instead of 50000, pass 40000 and 0.0025.
  new_destination_coin_amount_warning: ({
    destination_coin_currency,
    new_destination_coin_amount,
    new_price,
    source_coin_currency,
  }: Nodes<'destination_coin_currency' | 'new_destination_coin_amount' | 'new_price' | 'source_coin_currency'>) => (
    <VText>
      ຕອນນີ້ລາຄາແມ່ນ <VText bold>{new_price}</VText> {source_coin_currency}/{destination_coin_currency}. ຖ້າທ່ານສືບຕໍ່, ທ່ານຈະໄດ້{' '}
      <VText bold>{new_destination_coin_amount}</VText> {destination_coin_currency}.
    </VText>
  ),
  // No percent sign is added, so pass 3% and not 3. The word for worse gives the direction, so a
  // minus sign would mislead.
  limit_order_price_warning: ({ formattedPercentage }: Values<'formattedPercentage'>) =>
    `ລາຄາຂອງທ່ານແຍ່ກວ່າລາຄາຕະຫຼາດ ${formattedPercentage}.`,
  // Describes the part of an order that is not matched at once, while taker_swap_legend covers the
  // part that is. One order can therefore fall under both.
  maker_swap_legend: () => (
    <VText>
      <VText bold>Maker</VText>: ຜູ້ທີ່ວາງຄຳສັ່ງ "ແລກຕາມລາຄາຂອງທ່ານ" ໃນລາຄາທີ່ດີກວ່າຕະຫຼາດ, ຄືຂາຍແພງກວ່າ ຫຼື ຊື້ຖືກກວ່າ.
      ແມ່ນສ່ວນຂອງຄຳສັ່ງທີ່ບໍ່ໄດ້ຈັບຄູ່ທັນທີ.
    </VText>
  ),
  // Covers market orders and own-price orders set worse than the market, for example buying at 105
  // when the market asks 100. The quoted names should keep the words of order_type_market_price
  // and order_type_your_price.
  taker_swap_legend: () => (
    <VText>
      <VText bold>Taker</VText>: ຜູ້ທີ່ວາງຄຳສັ່ງ "ແລກຕາມລາຄາຕະຫຼາດ", ຫຼື ຄຳສັ່ງ "ແລກຕາມລາຄາຂອງທ່ານ" ໃນລາຄາທີ່ແຍ່ກວ່າຕະຫຼາດ.
      ແມ່ນສ່ວນຂອງຄຳສັ່ງທີ່ຈັບຄູ່ທັນທີ.
    </VText>
  ),
  // Both bounds need their own percent signs. The parameters are the same as in
  // limit_swap_fee_note, so a caller can pick either by order kind; keep the two sentences alike.
  market_swap_fee_note: ({
    lowerBoundFeePercentage,
    pairFeeExample,
    upperBoundFeePercentage,
  }: Nodes<'lowerBoundFeePercentage' | 'pairFeeExample' | 'upperBoundFeePercentage'>) => (
    <VText>
      ຄ່າທຳນຽມ​ຂອງການ<VText bold>ແລກ​ຕາມ​ລາຄາ​ຕະຫຼາດ</VText>: ແຕ່ {lowerBoundFeePercentage} ຫາ {upperBoundFeePercentage},
      ຂຶ້ນກັບ​ຄູ່ຫຼຽນ. ຕົວຢ່າງ: {pairFeeExample}.
    </VText>
  ),
  limit_swap_fee_note: ({
    lowerBoundFeePercentage,
    pairFeeExample,
    upperBoundFeePercentage,
  }: Nodes<'lowerBoundFeePercentage' | 'pairFeeExample' | 'upperBoundFeePercentage'>) => (
    <VText>
      ຄ່າທຳນຽມ​ຂອງການ<VText bold>ແລກ​ຕາມ​ລາຄາ​ຂອງທ່ານ</VText>: ແຕ່ {lowerBoundFeePercentage} ຫາ {upperBoundFeePercentage},
      ຂຶ້ນກັບ​ຄູ່ຫຼຽນ. ຕົວຢ່າງ: {pairFeeExample}.
    </VText>
  ),
  // Promises that the fee is seen before confirming, so whatever shows this note has to show the
  // fee too.
  swap_fee_note: () => (
    <VText>
      ການແລກປ່ຽນດຳເນີນຜ່ານ{' '}
      <ExternalLink href="/post/24465-vantorix-launches-vantorix-liquidity">Vantorix Liquidity</ExternalLink>.
      ທ່ານຈະເຫັນຄ່າທຳນຽມກ່ອນຢືນຢັນ.
    </VText>
  ),
  // Ties the fee to the liquidity pool, where market_swap_fee_note ties it to the coin pair. The
  // parameter names differ too, so the two are not interchangeable.
  swap_fee_note1: ({
    lowerLimitFee,
    poolFeeExample,
    upperLimitFee,
  }: Nodes<'lowerLimitFee' | 'poolFeeExample' | 'upperLimitFee'>) => (
    <VText>
      ຄ່າທຳນຽມຂອງການ<VText bold>ແລກຕາມລາຄາຕະຫຼາດ</VText>: ແຕ່ {lowerLimitFee} ຫາ {upperLimitFee}, ຂຶ້ນກັບກອງສະພາບຄ່ອງ. ຕົວຢ່າງ:{' '}
      {poolFeeExample}.
    </VText>
  ),

  // The form
  order_type_market_price: 'ຕາມລາຄາຕະຫຼາດ',
  order_type_your_price: 'ຕາມລາຄາຂອງທ່ານ',
  swap_market_price_label: 'ລາຄາຕະຫຼາດ',
  swap_price_for_amount: 'ລາຄາສຳລັບຈຳນວນນີ້',
  more_information: 'ລາຍລະອຽດເພີ່ມ',
  swap_fee_info: 'ຄ່າທຳນຽມ',
  swap_route: 'ເສັ້ນທາງ',
  destination_amount_notice: 'ນີ້ແມ່ນຈຳນວນຄາດຄະເນ: ລາຄາອາດປ່ຽນ ຈົນກວ່າຈະແລກສຳເລັດ.',
  price_excluded_fee: 'ລາຄານີ້ຍັງບໍ່ລວມຄ່າທຳນຽມ.',
  price_include_fee_display: 'ລາຄາລວມຄ່າທຳນຽມ',
  your_max_slippage: 'ລາຄາປ່ຽນໄດ້ບໍ່ເກີນ',
  min_received_amount: 'ທ່ານໄດ້ຢ່າງໜ້ອຍ',
  slippage_tolerance_required: 'ປ້ອນວ່າໃຫ້ລາຄາປ່ຽນໄດ້ບໍ່ເກີນເທົ່າໃດ.',
  slippage_tolerance_invalid: 'ປ້ອນເປີເຊັນທີ່ຫຼາຍກວ່າ 0, ແລະ ບໍ່ເກີນ 50.',
  slippage_tolerance_warning_fail: 'ການແລກອາດບໍ່ສຳເລັດ: ລາຄາມັກປ່ຽນຫຼາຍກວ່ານີ້.',
  slippage_tolerance_warning_frontrun: 'ທ່ານອາດໄດ້ລາຄາທີ່ແຍ່ກວ່າທີ່ເຫັນຕອນນີ້ຫຼາຍ.',
  agree_to_swap_with_worse_price: 'ຂ້ອຍຍອມຮັບລາຄານີ້ ເຖິງວ່າມັນແຍ່ກວ່າ',
  pair_not_supported_title: 'ຄູ່ນີ້ແລກບໍ່ໄດ້',
  pair_not_supported_introduction: 'ຕອນນີ້ພວກເຮົາແລກສອງອັນນີ້ບໍ່ໄດ້. ເລືອກຫຼຽນອື່ນ.',
  swap_confirm_at_once: 'ຕະຫຼາດດີກວ່າລາຄາຂອງທ່ານ, ການແລກຈຶ່ງໜ້າຈະສຳເລັດທັນທີ, ຕາມລາຄາຂອງທ່ານ.',
  swap_confirm_at_market: 'ຕະຫຼາດຢູ່ທີ່ລາຄາຂອງທ່ານ, ການແລກຈຶ່ງໜ້າຈະສຳເລັດທັນທີ.',
  swap_confirm_with_your_price: 'ການແລກຈະລໍຖ້າຈົນຕະຫຼາດຮອດລາຄາຂອງທ່ານ.',
  swap_order_being_processed: 'ວາງຄຳສັ່ງແລກແລ້ວ, ແຕ່ຍັງບໍ່ທັນສຳເລັດ.',
  chart_view_fullscreen: 'ເຕັມຈໍ',
  forum_all_tab: 'ທັງໝົດ',
  top_coins: 'ຫຼຽນຍອດນິຍົມ',
  fiat_currencies: 'ສະກຸນເງິນ',
  qbs_voucher_cash_back: 'ເງິນຄືນ',
  qbs_voucher_does_not_enough_minimun_volume: 'ການແລກນີ້ໜ້ອຍເກີນໄປສຳລັບຄູປອງຂອງທ່ານ.',
  voucher: 'ຄູປອງ',
  voucher_choose: 'ເລືອກຄູປອງ',
  voucher_use: 'ໃຊ້',
  voucher_leave: 'ບໍ່ໃຊ້',
  // The values limit different things: least is the smallest swap that qualifies, most caps the
  // money returned. With 50 USDT and 2 USDT, swaps from 50 USDT up get back at most 2 USDT.
  voucher_terms: ({ least, most }: Values<'least' | 'most'>) => `ແຕ່ ${least} ຂຶ້ນໄປ, ໄດ້ຄືນບໍ່ເກີນ ${most}`,
  voucher_until: ({ time }: Values<'time'>) => `ຮອດ ${time}`,
  swap_page_note: 'ແລກຫຼຽນໜຶ່ງເປັນອີກຫຼຽນໜຶ່ງ, ຕາມລາຄາຕະຫຼາດ ຫຼື ລາຄາຂອງທ່ານ.',
  swap_price_chart: 'ກຣາຟລາຄາ',
  swap_choose_coin: 'ເລືອກຫຼຽນ',
  swap_kinds_explained: 'ຕາມລາຄາຕະຫຼາດ: ແລກທັນທີ. ຕາມລາຄາຂອງທ່ານ: ລໍຖ້າຈົນຕະຫຼາດຮອດລາຄາທີ່ທ່ານກຳນົດ.',
  swap_chart_time: 'ເບິ່ງຄືນຫຼັງ',
  day: 'ມື້',
  week: 'ອາທິດ',
  month: 'ເດືອນ',
  year: 'ປີ',
  swap_slippage_explained:
    'ລາຄາປ່ຽນຢູ່ສະເໝີໃນຂະນະທີ່ກຳລັງແລກ. ຖ້າລາຄາແຍ່ລົງເກີນນີ້, ການແລກຈະຢຸດ, ແລະ ສ່ວນທີ່ຍັງບໍ່ໄດ້ແລກຈະຢູ່ໃນກະເປົາເງິນຂອງທ່ານຄືເກົ່າ.',
  // The sum to deposit must name its own coin, since coin appears only in the sentence about the
  // balance.
  swap_deposit_first: ({ amount, coin }: Values<'amount' | 'coin'>) => `ທ່ານມີ ${coin} ທີ່ໃຊ້ໄດ້ບໍ່ພໍແລກ. ຝາກ ${amount} ກ່ອນບໍ່?`,
  swap_from: 'ຈາກ',
  swap_other_coin: 'ເລືອກອັນອື່ນ',
  swap_you_have: ({ amount }: Values<'amount'>) => `ໃຊ້ໄດ້: ${amount}`,
  // Expects the shortfall, not the size of the swap: with 30 available and 50 needed, pass 20 and
  // its coin.
  swap_you_lack: ({ amount }: Values<'amount'>) => `ຍັງຂາດ ${amount}. ທ່ານຝາກໄດ້ໃນຂັ້ນຕອນຕໍ່ໄປ.`,
  swap_turn_round: 'ສະຫຼັບກັນ',
  swap_about_fee_included: 'ປະມານ, ລວມຄ່າທຳນຽມແລ້ວ',
  swap_before_fee: 'ກ່ອນຫັກຄ່າທຳນຽມ',
  swap_own_price: 'ລາຄາຂອງທ່ານ',
  swap_use_market_price: 'ໃຊ້ລາຄາຕະຫຼາດ',
  // The template adds the percent sign and the words give the direction, so percentage is bare and
  // unsigned: 2 with a price of 100 USDT ends in (100 USDT) 2%. The price is the market's, not the
  // user's.
  swap_above_market: ({ percentage, price }: Values<'percentage' | 'price'>) =>
    `ສູງກວ່າລາຄາຕະຫຼາດ (${price}) ${percentage}%`,
  // A user price of 97 against a market of 100 needs 3, not -3, because the text already says
  // lower.
  swap_below_market: ({ percentage, price }: Values<'percentage' | 'price'>) =>
    `ຕ່ຳກວ່າລາຄາຕະຫຼາດ (${price}) ${percentage}%`,
  swap_at_market: ({ price }: Values<'price'>) => `ເທົ່າກັບລາຄາຕະຫຼາດ ${price}`,
  swap_fee_inside: 'ຄ່າທຳນຽມ, ລວມແລ້ວ',
  swap_price_may_move: 'ລາຄາຍັງອາດປ່ຽນໄດ້ອີກ',
  swap_change_slippage: 'ແກ້ວ່າລາຄາປ່ຽນໄດ້ບໍ່ເກີນເທົ່າໃດ',
  swap_best_way: ({ amount }: Values<'amount'>) => `ທາງທີ່ດີທີ່ສຸດສຳລັບ ${amount} ຂອງທ່ານ`,
  swap_no_price: 'ຕອນນີ້ບໍ່ມີລາຄາສຳລັບຈຳນວນນີ້. ລອງຈຳນວນອື່ນ.',
  swap_least: ({ amount }: Values<'amount'>) => `ຕ້ອງແລກຢ່າງໜ້ອຍ ${amount}.`,
  swap_most: ({ amount }: Values<'amount'>) => `ຕອນນີ້ບໍ່ມີໃຜຮັບຫຼາຍປານນັ້ນ. ລອງ ${amount} ຫຼື ໜ້ອຍກວ່າ.`,
  swap_old_price: 'ບໍ່ມີລາຄາໃໝ່ເຂົ້າມາ, ແລະ ລາຄາຫຼ້າສຸດກໍເກົ່າເກີນໄປແລ້ວ. ພວກເຮົາຈະສະແດງລາຄາໃໝ່ເມື່ອເຊື່ອມຕໍ່ໄດ້ອີກ.',
  swap_check: 'ກວດການແລກຂອງທ່ານ',
  swap_check_order: 'ກວດຄຳສັ່ງຂອງທ່ານ',
  swap_get_about: 'ທ່ານໄດ້ປະມານ',
  swap_given_for: ({ amount }: Values<'amount'>) => `ທ່ານຈ່າຍ ${amount}`,
  swap_now: ({ amount }: Values<'amount'>) => `ແລກ ${amount}`,
  swap_price: 'ລາຄາ',
  // Here coin is the one being given, and percentage comes without its sign. With 1, the swap
  // stops once the price is more than 1% worse.
  swap_keeps_coins: ({ coin, percentage }: Values<'coin' | 'percentage'>) =>
    `ຖ້າລາຄາແຍ່ລົງເກີນ ${percentage}%, ການແລກຈະຢຸດ. ${coin} ທີ່ຍັງບໍ່ໄດ້ແລກຈະຢູ່ໃນກະເປົາເງິນຂອງທ່ານຄືເກົ່າ.`,
  // Only for orders that wait for the market. It says the coins are locked, where swap_keeps_coins
  // says the rest stays in the wallet, so a mix-up misstates where the coins are.
  swap_stays_locked: ({ coin }: Values<'coin'>) => `${coin} ຂອງທ່ານຈະຖືກລັອກໄວ້ຈົນຕະຫຼາດຮອດລາຄາຂອງທ່ານ. ທ່ານຍົກເລີກຄຳສັ່ງໄດ້ທຸກເວລາ.`,
  // Locking is conditional here, for an order that may miss its price; swap_stays_locked states it
  // as certain.
  swap_locked_if_price_moves: ({ coin }: Values<'coin'>) =>
    `ຖ້າລາຄາປ່ຽນກ່ອນ, ${coin} ຂອງທ່ານຈະຖືກລັອກໄວ້ຈົນລາຄາກັບມາ. ທ່ານຍົກເລີກຄຳສັ່ງໄດ້ທຸກເວລາ.`,
  swap_show_order: 'ສະແດງຄຳສັ່ງເມື່ອວາງແລ້ວ',
  swap_price_moved: ({ amount }: Values<'amount'>) => `ລາຄາປ່ຽນແລ້ວ. ຕອນນີ້ທ່ານຈະໄດ້ປະມານ ${amount}.`,
  swap_take_new_price: 'ກວດຈຳນວນໃໝ່',

  // Orders
  type: 'ປະເພດ',
  amount_to_be_paid: 'ທ່ານຈ່າຍ',
  received_amount: 'ທ່ານໄດ້',
  destination_amount_after_fee: 'ທ່ານໄດ້ຫຼັງຫັກຄ່າທຳນຽມ',
  destination_fee_amount: 'ຄ່າທຳນຽມ',
  executed_price: 'ລາຄາ',
  matched: 'ແລກໄດ້ແລ້ວ',
  start_time: 'ວາງເມື່ອ',
  executed_time: 'ສຳເລັດເມື່ອ',
  changed: 'ປ່ຽນແປງ',
  amount_changed_explanation: 'ທ່ານຈະໄດ້ ຫຼື ເສຍເທົ່າໃດ ຖ້າແລກຄືນຕອນນີ້.',
  swap_back_now: 'ແລກຄືນດຽວນີ້',
  swap_open_orders: 'ຄຳສັ່ງທີ່ຍັງເປີດຢູ່',
  swap_stop_order_confirm: 'ຍົກເລີກຄຳສັ່ງນີ້ບໍ່? ສ່ວນທີ່ຍັງບໍ່ໄດ້ແລກຈະກັບຄືນກະເປົາເງິນຂອງທ່ານ.',
  swap_keep_order: 'ບໍ່ຍົກເລີກ',
  // Takes the whole sum needed to swap back, not the shortfall: with 30 available and 50 needed
  // this gets 50, while swap_you_lack gets 20.
  swap_back_deposit_first: ({ amount }: Values<'amount'>) => `ເພື່ອແລກຄືນ, ຕ້ອງມີ ${amount} ທີ່ໃຊ້ໄດ້ໃນກະເປົາເງິນ. ຝາກສ່ວນທີ່ຂາດກ່ອນ.`,
  swap_limit_estimate_explanation: 'ຈຳນວນທີ່ທ່ານໄດ້ຕາມລາຄາຂອງທ່ານ, ຫຼັງຫັກຄ່າທຳນຽມ.',
  swap_order_usual_time: 'ປົກກະຕິສຳເລັດພາຍໃນ 1 ນາທີ.',
  swap_order_rest_waits: 'ແລກໄດ້ບາງສ່ວນແລ້ວ. ສ່ວນທີ່ເຫຼືອລໍຖ້າຈົນຕະຫຼາດຮອດລາຄາຂອງທ່ານ.',
  swap_order_filled_note: ({ coin }: Values<'coin'>) => `${coin} ເຂົ້າກະເປົາເງິນຂອງທ່ານແລ້ວ.`,
  // For coins swapped to go into a pool share. swap_order_filled_note would send the user to the
  // wallet to look for them.
  swap_order_in_pool_note: ({ coin }: Values<'coin'>) => `${coin} ນີ້ແລກມາສຳລັບສ່ວນຮ່ວມຂອງທ່ານ.`,
  swap_order_see_position: 'ເບິ່ງສ່ວນຮ່ວມຂອງທ່ານ',
  swap_order_not_done: ({ amount }: Values<'amount'>) => `ການແລກ ${amount} ຂອງທ່ານບໍ່ສຳເລັດ.`,
  // Takes the full sum ordered: if 40 of 100 USDT were swapped, pass 100 USDT.
  swap_order_partly_done: ({ amount }: Values<'amount'>) => `ການແລກ ${amount} ຂອງທ່ານສຳເລັດພຽງບາງສ່ວນ.`,
  // The unswapped coin is the source coin, while swap_order_filled_note names the coin received.
  swap_order_returned_note: ({ coin }: Values<'coin'>) => `${coin} ທີ່ບໍ່ໄດ້ແລກ ກັບຄືນກະເປົາເງິນຂອງທ່ານແລ້ວ.`,
  swap_order_you_got: 'ທ່ານໄດ້ແລ້ວ',
  swap_order_you_get_about: 'ທ່ານຈະໄດ້ປະມານ',
  swap_order_step_placed: 'ວາງຄຳສັ່ງແລ້ວ',
  swap_order_step_price: 'ລໍຖ້າລາຄາຂອງທ່ານ',
  swap_order_step_swapping: 'ກຳລັງແລກ',
  swap_order_step_got: ({ coin }: Values<'coin'>) => `ທ່ານໄດ້ ${coin}`,
  swap_order_may_leave: 'ທ່ານອອກຈາກໜ້ານີ້ໄດ້. ການແລກຈະດຳເນີນຕໍ່ໄປ.',
  close_order: 'ຍົກເລີກຄຳສັ່ງ',
  swap_detail_show_more: 'ສະແດງເພີ່ມ',
  swap_detail_show_less: 'ສະແດງໜ້ອຍລົງ',
  swap_history_open_at: 'ວາງເມື່ອ',
  swap_history_close_at: 'ສຳເລັດເມື່ອ',
  swap_history_opening: 'ເປີດຢູ່',
  swap_history_closed: 'ປິດແລ້ວ',
  swap_history_followed: 'ທີ່ຕິດຕາມ',
  swap_history_all_pairs: 'ທຸກຄູ່',
  swap_history_search_pair: 'ເລືອກຄູ່',
  status_placing: 'ກຳລັງວາງ',
  status_executing: 'ກຳລັງແລກ',
  status_filled: 'ສຳເລັດ',
  status_stopping: 'ກຳລັງຍົກເລີກ',

  // Pools
  all_pools: 'ກອງສະພາບຄ່ອງທັງໝົດ',
  pool: 'ກອງສະພາບຄ່ອງ',
  // No percent sign is added, so fee arrives as 0.3% and not 0.3.
  pool_fee: ({ fee }: Values<'fee'>) => `ຄ່າທຳນຽມ ${fee}`,
  pool_liquidity: 'ໃນກອງ',
  pool_volume: 'ປະລິມານ 24 ຊມ',
  pool_price_now: 'ລາຄາຕອນນີ້',
  pool_price_lowest: 'ລາຄາຕ່ຳສຸດ',
  pool_price_highest: 'ລາຄາສູງສຸດ',
  pool_price_range: 'ຊ່ວງລາຄາ',
  pool_usual_range: 'ໃຊ້ຊ່ວງປົກກະຕິ',
  // The pair is the unit of the range's prices, such as USDT/BTC, so its order must agree with the
  // prices shown beside it.
  pool_range_note: ({ pair }: Values<'pair'>) => `ເປັນ ${pair}. ທ່ານໄດ້ຄ່າທຳນຽມໃນຂະນະທີ່ລາຄາຢູ່ໃນຊ່ວງນີ້.`,
  pool_range_backwards: 'ລາຄາສູງສຸດຕ້ອງສູງກວ່າລາຄາຕ່ຳສຸດ.',
  pool_choose_coin: 'ເລືອກຫຼຽນ',
  pool_not_enough: ({ coin }: Values<'coin'>) => `ທ່ານມີ ${coin} ທີ່ໃຊ້ໄດ້ບໍ່ພໍ.`,
  pool_no_price: 'ຕອນນີ້ພວກເຮົາແລກສ່ວນໜຶ່ງຂອງຈຳນວນນີ້ບໍ່ໄດ້. ປ້ອນຈຳນວນອື່ນ, ຫຼື ໃສ່ທັງສອງຫຼຽນ.',
  pool_leaves_wallet: 'ອອກຈາກກະເປົາເງິນ',
  pool_swapped_first: 'ແລກກ່ອນ',
  pool_rest_returns: 'ຖ້າລາຄາປ່ຽນກ່ອນທ່ານເລີ່ມ, ສ່ວນທີ່ກອງສະພາບຄ່ອງບໍ່ຕ້ອງການຈະກັບຄືນກະເປົາເງິນຂອງທ່ານ.',
  amm_positions_open: 'ເປີດຢູ່',
  amm_positions_closed: 'ປິດແລ້ວ',
  amm_positions_log_in: 'ເຂົ້າສູ່ລະບົບເພື່ອເບິ່ງວ່າທ່ານມີຫຍັງໃນກອງສະພາບຄ່ອງ.',
  amm_position_in_pool: 'ໃນກອງ',
  amm_position_earned: 'ຄ່າທຳນຽມທີ່ໄດ້',
  amm_position_returned: 'ກັບຄືນກະເປົາເງິນແລ້ວ',
  amm_position_opened: 'ເປີດເມື່ອ',
  amm_position_closed: 'ປິດເມື່ອ',
  amm_position_ref: 'ເລກອ້າງອີງ',
  amm_position_remove: 'ເອົາອອກ',
  amm_position_harvest: 'ຮັບຄ່າທຳນຽມ',
  apr: 'APR',
  account_balance: 'ໃຊ້ໄດ້',
  add_liquidity_successfully: 'ຫຼຽນຂອງທ່ານກຳລັງເຂົ້າໄປໃນກອງສະພາບຄ່ອງ.',
  amm_position_awaiting: 'ລໍຖ້າ',
  amm_position_starting: 'ກຳລັງເປີດ',
  amm_position_started: 'ກຳລັງໄດ້ຄ່າທຳນຽມ',
  amm_position_inactive: 'ບໍ່ໄດ້ຄ່າທຳນຽມ',
  amm_position_stopping: 'ກຳລັງປິດ',
  amm_position_verifying: 'ກຳລັງກວດ',
  amm_position_stopped: 'ປິດແລ້ວ',
  amm_position_aborted: 'ເປີດບໍ່ໄດ້',
  amm_position_remove_confirm: 'ເອົາຫຼຽນທັງໝົດອອກຈາກສ່ວນຮ່ວມນີ້ບໍ່?',
  amm_position_harvest_confirm: 'ຮັບຄ່າທຳນຽມທີ່ທ່ານໄດ້ມາບໍ່?',
  you_will_receive: 'ທ່ານຈະໄດ້ປະມານ',
  detailed: 'ອ່ານເພີ່ມ',
  liquidity_question_1: 'ກອງສະພາບຄ່ອງແມ່ນຫຍັງ?',
  liquidity_answer_1: 'ແມ່ນກອງທີ່ມີສອງຫຼຽນ ເຊິ່ງຫຼາຍຄົນຮ່ວມກັນໃສ່. ຜູ້ທີ່ແລກເອົາຫຼຽນໜຶ່ງອອກ, ໃສ່ອີກຫຼຽນໜຶ່ງເຂົ້າ ແລະ ຈ່າຍຄ່າທຳນຽມ.',
  liquidity_question_2: 'ຂ້ອຍໄດ້ເງິນຈາກມັນແນວໃດ?',
  liquidity_answer_2: 'ການແລກທຸກຄັ້ງໃນກອງມີຄ່າທຳນຽມ. ຄ່າທຳນຽມນັ້ນແບ່ງໃຫ້ທຸກຄົນທີ່ຊ່ວງລາຄາກວມລາຄາປັດຈຸບັນ.',
  liquidity_question_3: 'Vantorix Liquidity ແມ່ນຫຍັງ?',
  liquidity_question_4: 'ຊ່ວງລາຄາແມ່ນຫຍັງ?',
  liquidity_answer_4: 'ແມ່ນລາຄາທີ່ຫຼຽນຂອງທ່ານຮ່ວມໃນການແລກ. ຊ່ວງແຄບໄດ້ຫຼາຍກວ່າໃນຂະນະທີ່ລາຄາຢູ່ຂ້າງໃນ, ແລະ ບໍ່ໄດ້ຫຍັງເລີຍເມື່ອລາຄາອອກໄປແລ້ວ.',
  liquidity_question_5: 'ຂ້ອຍເອົາຫຼຽນອອກໄດ້ເມື່ອໃດ?',
  liquidity_answer_5: 'ໄດ້ທຸກເວລາ. ທ່ານໄດ້ຮັບສ່ວນຂອງທ່ານຄືນທັງສອງຫຼຽນ, ພ້ອມຄ່າທຳນຽມທີ່ໄດ້ມາ. ມັນອາດມີມູນຄ່າໜ້ອຍກວ່າທີ່ທ່ານໃສ່ໄປ.',
  liquidity_question_6: 'APR ແມ່ນຫຍັງ?',
  liquidity_answer_6: 'ແມ່ນຄ່າທຳນຽມຂອງກອງໃນບໍ່ເທົ່າໃດມື້ທີ່ຜ່ານມາ ຖ້າຄິດເປັນໜຶ່ງປີ. ມັນປ່ຽນຢູ່ສະເໝີ ແລະ ບໍ່ແມ່ນຄຳສັນຍາ.',
  liquidity_question_7: 'ການສູນເສຍແບບບໍ່ຖາວອນແມ່ນຫຍັງ?',
  you_are_providing_liquidity_to_pool: ({
    pool_name,
    position_value_usd,
  }: Nodes<'pool_name' | 'position_value_usd'>) => (
    <VText>
      <VText>
        ທ່ານມີສະພາບຄ່ອງ {position_value_usd} ຢູ່ໃນກອງ {pool_name}.
      </VText>
    </VText>
  ),
  started_position_title: ({ pool_name }: Values<'pool_name'>) => `ສ່ວນຮ່ວມຂອງທ່ານໃນ ${pool_name} ເປີດແລ້ວ`,
  processing_position_title: ({ pool_name }: Values<'pool_name'>) => `ກຳລັງເປີດສ່ວນຮ່ວມຂອງທ່ານໃນ ${pool_name}`,
  stopping_position_title: ({ pool_name }: Values<'pool_name'>) => `ກຳລັງປິດສ່ວນຮ່ວມຂອງທ່ານໃນ ${pool_name}`,
  stopped_position_title: ({ pool_name }: Values<'pool_name'>) => `ສ່ວນຮ່ວມຂອງທ່ານໃນ ${pool_name} ປິດແລ້ວ`,
  // Says the share could not be opened. One that ran and was closed later needs
  // stopped_position_title.
  aborted_position_title: ({ pool_name }: Values<'pool_name'>) => `ເປີດສ່ວນຮ່ວມຂອງທ່ານໃນ ${pool_name} ບໍ່ໄດ້`,
  // Percent sign and yearly period come from the template, so 5 gives 5% ຕໍ່ປີ. The figure is an
  // extra on top, not the total rate.
  dual_bonus_info: ({ bonus_apr }: Values<'bonus_apr'>) => `ໃນໄລຍະແຄມເປນຂອງພວກເຮົາ, ທ່ານສາມາດໄດ້ເພີ່ມອີກ ${bonus_apr}% ຕໍ່ປີ.`,
  // This answer and liquidity_answer_7 are functions returning markup, while answers 1, 2, 4, 5
  // and 6 are strings, so code that lists the questions has to handle both. Bold runs touch their
  // neighbours because Lao does not put spaces between words.
  liquidity_answer_3: () => (
    <VText>
      <VText bold>Vantorix Liquidity</VText> ຊ່ວຍໃຫ້ທ່ານ<VText bold>ມີລາຍໄດ້ໂດຍບໍ່ຕ້ອງລົງມືເອງ</VText> ດ້ວຍການໃສ່ສະພາບຄ່ອງເຂົ້າກອງ.
      ແຕ່ລະກອງມີສອງໂທເຄັນ: ສອງຫຼຽນ, ຫຼື ຫຼຽນໜຶ່ງ ແລະ ສະກຸນເງິນໜຶ່ງ (VND/NGN/MYR/INR/…). ເປົ້າໝາຍແມ່ນລາຄາທີ່ດີທີ່ສຸດໃນຕະຫຼາດແລກປ່ຽນ, ແລະ
      ໃຫ້ລາຄາປ່ຽນໜ້ອຍລົງເມື່ອມີຄົນຊື້ ຫຼື ຂາຍຈຳນວນຫຼາຍ.
    </VText>
  ),
  // JSX discards whitespace between elements when it contains a line break, so the two newlines
  // are string expressions in order to survive. Keep the closing caution when editing: fees may
  // make up for a loss, but nobody can promise it.
  liquidity_answer_7: () => (
    <VText>
      <P>
        ການສູນເສຍແບບບໍ່ຖາວອນແມ່ນຄວາມສ່ຽງຂອງທ່ານເມື່ອໃສ່ສະພາບຄ່ອງ. ຖ້າອັດຕາແລກປ່ຽນລະຫວ່າງສອງຫຼຽນປ່ຽນໃນຂະນະທີ່ຢູ່ໃນກອງ,
        ສິ່ງທີ່ທ່ານເອົາອອກອາດມີມູນຄ່າໜ້ອຍກວ່າການເກັບຫຼຽນໄວ້ໃນກະເປົາເງິນ. ຖ້າລາຄາຂອງຫຼຽນເອງຕົກ, ທ່ານກໍເສຍສ່ວນນັ້ນນຳ.
      </P>
      {'\n'}
      {'\n'}
      <P>ຄ່າທຳນຽມການຊື້ຂາຍທີ່ທ່ານໄດ້ຈາກກອງ ອາດຊົດເຊີຍສ່ວນນັ້ນໄດ້ ແລະ ຍັງເຫຼືອກຳໄລ, ແຕ່ບໍ່ມີໃຜສັນຍາໄດ້. ທ່ານອາດໄດ້ຄືນໜ້ອຍກວ່າທີ່ໃສ່ໄປ.</P>
    </VText>
  ),
};
