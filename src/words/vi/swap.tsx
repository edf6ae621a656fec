/*
 * Holds the Vietnamese wording for swapping coins: confirmations and fee notes, the order form,
 * the state of orders, and liquidity pools. Entries are plain strings, functions that fill named
 * values into a string, or functions that build markup. Nothing here calculates, formats numbers
 * or decides which message applies, so callers pick the key that fits the state and pass amounts
 * ready to show. The shape is tied to the English table through a type-only import, which leaves
 * nothing behind at run time.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, P, VText } from '@/ui/markup';
import type { swap as english } from '../en/swap';

/**
 * Keys and slot names follow the English table. In the first entry, non-breaking spaces hold each
 * amount to its coin, so a line break does not part 100 from USDT. The quoted single spaces are
 * needed because JSX drops spaces at the end of a source line.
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
      Swap{' '}
      <VText bold>
        <VText color="primary">{sourceAmount}</VText>&nbsp;{sourceCoin}
      </VText>
      &nbsp;lấy{' '}
      <VText bold>
        <VText color="primary">{destinationAmount}</VText>&nbsp;{destinationCoin}
      </VText>
      ?
    </VText>
  ),
  // There is no slot for a coin, so both amounts must already name theirs: '100 USDT' and '0.002
  // BTC'.
  you_swap_coin: ({
    formattedDestinationAmount,
    formattedSourceAmount,
  }: Values<'formattedDestinationAmount' | 'formattedSourceAmount'>) =>
    `Bạn đang swap ${formattedSourceAmount} lấy ${formattedDestinationAmount}`,
  // The price is source coin per destination coin, so 100 USDT for 0.002 BTC is 50,000 USDT/BTC.
  // Exchanging the two codes would turn the figure into a different price.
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
      Lệnh nạp <VText bold>{source_coin_amount}</VText> {source_coin_currency} để mua{' '}
      <VText bold>{destination_coin_amount}</VText> {destination_coin_currency} với giá {price} {source_coin_currency}/
      {destination_coin_currency} đã hoàn tất.
    </VText>
  ),
  // Price and amount must come from the same quote, since they are read together: 100 USDT at
  // 50,000 gives 0.002 BTC.
  new_destination_coin_amount_warning: ({
    destination_coin_currency,
    new_destination_coin_amount,
    new_price,
    source_coin_currency,
  }: Nodes<'destination_coin_currency' | 'new_destination_coin_amount' | 'new_price' | 'source_coin_currency'>) => (
    <VText>
      Giá hiện tại là <VText bold>{new_price}</VText> {source_coin_currency}/{destination_coin_currency}. Nếu tiếp tục,
      bạn sẽ nhận <VText bold>{new_destination_coin_amount}</VText> {destination_coin_currency}.
    </VText>
  ),
  // Unlike swap_above_market, this adds no percent sign, so the value brings its own. Pass the gap
  // without a minus, since the wording already says worse.
  limit_order_price_warning: ({ formattedPercentage }: Values<'formattedPercentage'>) =>
    `Giá của bạn kém hơn giá thị trường ${formattedPercentage}.`,
  // One order can be both maker and taker: if 30 of 100 match at once, those 30 are the taker part
  // and the 70 left waiting are the maker part.
  maker_swap_legend: () => (
    <VText>
      <VText bold>Maker</VText>: người đặt lệnh "Swap theo giá bạn đặt" với giá tốt hơn giá thị trường, bán cao hơn hoặc
      mua thấp hơn. Đó là phần chưa khớp ngay của lệnh.
    </VText>
  ),
  // Includes own-price orders set worse than the market, because those match at once just as
  // market orders do.
  taker_swap_legend: () => (
    <VText>
      <VText bold>Taker</VText>: người đặt lệnh "Swap theo giá thị trường", hoặc lệnh "Swap theo giá bạn đặt" với giá
      kém hơn giá thị trường. Đó là phần khớp ngay của lệnh.
    </VText>
  ),
  // Bounds go in as lowest, then highest, with their percent signs, and the example should fall
  // between them: 0.1%, 0.3% and a pair at 0.2%.
  market_swap_fee_note: ({
    lowerBoundFeePercentage,
    pairFeeExample,
    upperBoundFeePercentage,
  }: Nodes<'lowerBoundFeePercentage' | 'pairFeeExample' | 'upperBoundFeePercentage'>) => (
    <VText>
      Phí <VText bold>Swap theo giá thị trường</VText>: từ {lowerBoundFeePercentage} đến {upperBoundFeePercentage}, tùy
      cặp giao dịch. Ví dụ: {pairFeeExample}.
    </VText>
  ),
  // Takes the same slots as market_swap_fee_note, so market figures passed here by mistake raise
  // no type error.
  limit_swap_fee_note: ({
    lowerBoundFeePercentage,
    pairFeeExample,
    upperBoundFeePercentage,
  }: Nodes<'lowerBoundFeePercentage' | 'pairFeeExample' | 'upperBoundFeePercentage'>) => (
    <VText>
      Phí <VText bold>Swap theo giá bạn đặt</VText>: từ {lowerBoundFeePercentage} đến {upperBoundFeePercentage}, tùy cặp
      giao dịch. Ví dụ: {pairFeeExample}.
    </VText>
  ),
  // The link target is a path within the site, so no host is fixed in the translation.
  swap_fee_note: () => (
    <VText>
      Lệnh swap chạy trên{' '}
      <ExternalLink href="/post/24465-vantorix-launches-vantorix-liquidity">Vantorix Liquidity</ExternalLink>. Bạn thấy
      phí trước khi xác nhận.
    </VText>
  ),
  // Limit in the slot names means the end of a range, not a limit order: the sentence is about
  // market-price swaps. Fees vary by liquidity pool here, by trading pair in market_swap_fee_note.
  swap_fee_note1: ({
    lowerLimitFee,
    poolFeeExample,
    upperLimitFee,
  }: Nodes<'lowerLimitFee' | 'poolFeeExample' | 'upperLimitFee'>) => (
    <VText>
      Phí <VText bold>Swap theo giá thị trường</VText>: từ {lowerLimitFee} đến {upperLimitFee}, tùy pool thanh khoản. Ví
      dụ: {poolFeeExample}.
    </VText>
  ),

  // The form
  order_type_market_price: 'Theo giá thị trường',
  order_type_your_price: 'Theo giá của bạn',
  swap_market_price_label: 'Giá thị trường',
  swap_price_for_amount: 'Giá cho số tiền này',
  more_information: 'Xem chi tiết',
  swap_fee_info: 'Phí',
  swap_route: 'Lộ trình',
  destination_amount_notice: 'Đây là số ước tính: giá có thể thay đổi cho đến khi swap xong.',
  price_excluded_fee: 'Giá này chưa gồm phí.',
  price_include_fee_display: 'Giá đã gồm phí',
  your_max_slippage: 'Giá được phép thay đổi bao nhiêu',
  min_received_amount: 'Bạn nhận ít nhất',
  slippage_tolerance_required: 'Nhập mức giá được phép thay đổi.',
  slippage_tolerance_invalid: 'Nhập tỷ lệ lớn hơn 0 và tối đa 50.',
  slippage_tolerance_warning_fail: 'Swap có thể không thành công: giá thường thay đổi nhiều hơn mức này.',
  slippage_tolerance_warning_frontrun: 'Bạn có thể nhận giá kém hơn nhiều so với giá đang thấy.',
  agree_to_swap_with_worse_price: 'Tôi chấp nhận mức giá kém hơn này',
  pair_not_supported_title: 'Chưa hỗ trợ cặp này',
  pair_not_supported_introduction: 'Hiện không thể swap hai loại này với nhau. Hãy chọn coin khác.',
  swap_confirm_at_once:
    'Giá thị trường tốt hơn giá của bạn, nên lệnh swap thường được thực hiện ngay, theo giá của bạn.',
  swap_confirm_at_market: 'Thị trường đang ở mức giá của bạn, nên lệnh swap thường được thực hiện ngay.',
  swap_confirm_with_your_price: 'Lệnh swap sẽ chờ đến khi thị trường đạt giá của bạn.',
  swap_order_being_processed: 'Đã đặt lệnh swap, nhưng lệnh chưa hoàn tất.',
  chart_view_fullscreen: 'Toàn màn hình',
  forum_all_tab: 'Tất cả',
  top_coins: 'Coin hàng đầu',
  fiat_currencies: 'Tiền tệ',
  qbs_voucher_cash_back: 'Hoàn tiền',
  qbs_voucher_does_not_enough_minimun_volume: 'Lệnh swap này quá nhỏ để dùng voucher của bạn.',
  voucher: 'Voucher',
  voucher_choose: 'Chọn voucher',
  voucher_use: 'Dùng',
  voucher_leave: 'Không dùng',
  // least is the swap size from which the voucher counts, most the cap on the cash back.
  // Exchanged, they would still read as a valid sentence.
  voucher_terms: ({ least, most }: Values<'least' | 'most'>) => `Từ ${least}, hoàn tối đa ${most}`,
  voucher_until: ({ time }: Values<'time'>) => `Đến ${time}`,
  swap_page_note: 'Đổi coin này lấy coin khác, theo giá thị trường hoặc giá của bạn.',
  swap_price_chart: 'Biểu đồ giá',
  swap_choose_coin: 'Chọn coin',
  swap_kinds_explained:
    'Theo giá thị trường: lệnh được thực hiện ngay. Theo giá của bạn: lệnh chờ đến khi thị trường đạt giá bạn đặt.',
  swap_chart_time: 'Khoảng thời gian',
  day: 'Ngày',
  week: 'Tuần',
  month: 'Tháng',
  year: 'Năm',
  swap_slippage_explained:
    'Giá thay đổi trong lúc lệnh được thực hiện. Nếu giá kém đi quá mức này, lệnh sẽ dừng lại và phần chưa swap vẫn ở trong ví của bạn.',
  // amount is what to deposit and carries its coin; coin alone names the balance that falls short.
  swap_deposit_first: ({ amount, coin }: Values<'amount' | 'coin'>) =>
    `Bạn không có đủ ${coin} khả dụng cho lệnh swap này. Nạp ${amount} trước?`,
  swap_from: 'Từ',
  swap_other_coin: 'Chọn loại khác',
  swap_you_have: ({ amount }: Values<'amount'>) => `Khả dụng: ${amount}`,
  // amount is the gap, not the total: with 80 USDT available for a 100 USDT swap it is 20 USDT.
  swap_you_lack: ({ amount }: Values<'amount'>) => `Bạn còn thiếu ${amount}. Bạn có thể nạp ở bước tiếp theo.`,
  swap_turn_round: 'Swap theo chiều ngược lại',
  swap_about_fee_included: 'Ước tính, đã gồm phí',
  swap_before_fee: 'Chưa trừ phí',
  swap_own_price: 'Giá của bạn',
  swap_use_market_price: 'Dùng giá thị trường',
  // price is the market price, not the user's, and the percent sign is added here: 51,000 against
  // a market of 50,000 passes percentage 2.
  swap_above_market: ({ percentage, price }: Values<'percentage' | 'price'>) =>
    `Cao hơn giá thị trường (${price}) ${percentage}%`,
  // The word for lower carries the sign, so 49,000 against 50,000 passes 2, not -2.
  swap_below_market: ({ percentage, price }: Values<'percentage' | 'price'>) =>
    `Thấp hơn giá thị trường (${price}) ${percentage}%`,
  // For no difference; a gap that rounds to 0 also fits here better than a line ending in 0%.
  swap_at_market: ({ price }: Values<'price'>) => `Bằng giá thị trường: ${price}`,
  swap_fee_inside: 'Phí (đã gồm)',
  swap_price_may_move: 'Giá có thể thay đổi thêm',
  swap_change_slippage: 'Thay đổi mức dao động giá cho phép',
  swap_best_way: ({ amount }: Values<'amount'>) => `Lộ trình tốt nhất cho ${amount} của bạn`,
  swap_no_price: 'Hiện không có giá cho số tiền này. Hãy thử số khác.',
  swap_least: ({ amount }: Values<'amount'>) => `Bạn cần swap ít nhất ${amount}.`,
  // The wording puts the limit down to present demand and includes the amount itself, so pass a
  // current figure that would be accepted.
  swap_most: ({ amount }: Values<'amount'>) =>
    `Hiện không ai nhận số lượng lớn như vậy. Hãy thử ${amount} hoặc ít hơn.`,
  swap_old_price: 'Hiện không nhận được giá mới và giá gần nhất đã quá cũ. Giá mới sẽ hiện khi có kết nối lại.',
  swap_check: 'Kiểm tra lệnh swap',
  swap_check_order: 'Kiểm tra lệnh',
  swap_get_about: 'Bạn nhận khoảng',
  swap_given_for: ({ amount }: Values<'amount'>) => `Bạn trả ${amount}`,
  swap_now: ({ amount }: Values<'amount'>) => `Swap ${amount}`,
  swap_price: 'Giá',
  // For swaps that stop when the price worsens too far. coin is the one being paid, since its
  // unswapped part stays in the wallet; percentage is bare, as 0.5.
  swap_keeps_coins: ({ coin, percentage }: Values<'coin' | 'percentage'>) =>
    `Nếu giá kém đi quá ${percentage}%, lệnh sẽ dừng lại. Phần ${coin} chưa swap vẫn ở trong ví của bạn.`,
  // For orders that wait at the user's price: here the coins are locked, not left free as in
  // swap_keeps_coins.
  swap_stays_locked: ({ coin }: Values<'coin'>) =>
    `${coin} của bạn được khóa cho đến khi thị trường đạt giá của bạn. Bạn có thể hủy lệnh bất cứ lúc nào.`,
  // For own-price orders expected to match at once; the lock applies only if the price moves
  // first.
  swap_locked_if_price_moves: ({ coin }: Values<'coin'>) =>
    `Nếu giá thay đổi trước khi khớp, ${coin} của bạn được khóa đến khi giá trở lại. Bạn có thể hủy lệnh bất cứ lúc nào.`,
  swap_show_order: 'Hiện lệnh sau khi đặt',
  // amount is what the new quote yields in the destination coin. The text already says it is
  // approximate, so the value needs no sign for that.
  swap_price_moved: ({ amount }: Values<'amount'>) => `Giá đã thay đổi. Giờ bạn sẽ nhận khoảng ${amount}.`,
  swap_take_new_price: 'Kiểm tra số tiền mới',

  // Orders
  type: 'Loại',
  amount_to_be_paid: 'Bạn trả',
  received_amount: 'Bạn nhận',
  destination_amount_after_fee: 'Bạn nhận sau phí',
  destination_fee_amount: 'Phí',
  executed_price: 'Giá',
  matched: 'Đã khớp',
  start_time: 'Đặt lệnh lúc',
  executed_time: 'Hoàn tất lúc',
  changed: 'Thay đổi',
  amount_changed_explanation: 'Số tiền bạn sẽ lãi hoặc lỗ nếu swap ngược lại ngay bây giờ.',
  swap_back_now: 'Swap ngược lại ngay',
  swap_open_orders: 'Lệnh đang mở',
  swap_stop_order_confirm: 'Hủy lệnh này? Phần chưa swap sẽ về lại ví của bạn.',
  swap_keep_order: 'Giữ lệnh',
  // amount is the full sum needed, unlike in swap_you_lack: needing 0.002 BTC with 0.0015
  // available passes 0.002, and the second sentence asks for the rest.
  swap_back_deposit_first: ({ amount }: Values<'amount'>) =>
    `Để swap ngược lại, bạn cần có ${amount} khả dụng trong ví. Hãy nạp phần còn thiếu trước.`,
  swap_limit_estimate_explanation: 'Số tiền bạn nhận theo giá của bạn, đã trừ phí.',
  swap_order_usual_time: 'Thường hoàn tất trong một phút.',
  swap_order_rest_waits: 'Đã swap một phần. Phần còn lại chờ đến khi thị trường đạt giá của bạn.',
  swap_order_filled_note: ({ coin }: Values<'coin'>) => `${coin} đã vào ví của bạn.`,
  // Takes the place of swap_order_filled_note when the bought coins are meant for a pool position,
  // where a message about the wallet would mislead.
  swap_order_in_pool_note: ({ coin }: Values<'coin'>) => `${coin} này dành cho vị thế của bạn.`,
  swap_order_see_position: 'Xem vị thế của bạn',
  swap_order_not_done: ({ amount }: Values<'amount'>) => `Lệnh swap ${amount} của bạn không thực hiện được.`,
  // amount is the whole order, not the part done: 100 USDT even when 60 were swapped.
  swap_order_partly_done: ({ amount }: Values<'amount'>) => `Lệnh swap ${amount} của bạn chỉ thực hiện được một phần.`,
  // coin is the one paid, unlike in swap_order_filled_note, where it is the one received.
  swap_order_returned_note: ({ coin }: Values<'coin'>) => `Phần ${coin} chưa swap đã về lại ví của bạn.`,
  swap_order_you_got: 'Bạn đã nhận',
  swap_order_you_get_about: 'Bạn sẽ nhận khoảng',
  swap_order_step_placed: 'Đã đặt lệnh',
  swap_order_step_price: 'Đang chờ giá của bạn',
  swap_order_step_swapping: 'Đang swap',
  swap_order_step_got: ({ coin }: Values<'coin'>) => `Bạn nhận ${coin}`,
  swap_order_may_leave: 'Bạn có thể rời trang này. Lệnh swap vẫn tiếp tục.',
  close_order: 'Hủy lệnh',
  swap_detail_show_more: 'Xem thêm',
  swap_detail_show_less: 'Thu gọn',
  swap_history_open_at: 'Đặt lệnh lúc',
  swap_history_close_at: 'Hoàn tất lúc',
  swap_history_opening: 'Đang mở',
  swap_history_closed: 'Đã đóng',
  swap_history_followed: 'Theo dõi',
  swap_history_all_pairs: 'Tất cả cặp',
  swap_history_search_pair: 'Chọn cặp',
  status_placing: 'Đang đặt lệnh',
  status_executing: 'Đang thực hiện',
  status_filled: 'Hoàn tất',
  status_stopping: 'Đang hủy',

  // Pools
  all_pools: 'Tất cả pool thanh khoản',
  pool: 'Pool',
  pool_fee: ({ fee }: Values<'fee'>) => `Phí ${fee}`,
  pool_liquidity: 'Trong pool',
  pool_volume: 'Khối lượng 24h',
  pool_price_now: 'Giá hiện tại',
  pool_price_lowest: 'Giá thấp nhất',
  pool_price_highest: 'Giá cao nhất',
  pool_price_range: 'Khoảng giá',
  pool_usual_range: 'Dùng khoảng giá phổ biến',
  // The pair fixes which way the prices are read. Turned round, 40,000 to 50,000 USDT per BTC
  // becomes 0.00002 to 0.000025 BTC per USDT, with lowest and highest changing places.
  pool_range_note: ({ pair }: Values<'pair'>) => `Tính theo ${pair}. Bạn nhận phí khi giá còn nằm trong khoảng này.`,
  pool_range_backwards: 'Giá cao nhất phải lớn hơn giá thấp nhất.',
  pool_choose_coin: 'Chọn coin',
  pool_not_enough: ({ coin }: Values<'coin'>) => `Bạn không có đủ ${coin} khả dụng.`,
  pool_no_price: 'Hiện không thể swap một phần số lượng này. Hãy nhập số lượng khác hoặc thêm cả hai coin.',
  pool_leaves_wallet: 'Trừ khỏi ví của bạn',
  pool_swapped_first: 'Swap trước',
  pool_rest_returns: 'Nếu giá thay đổi trước khi bắt đầu, phần pool không cần đến sẽ về lại ví của bạn.',
  amm_positions_open: 'Đang mở',
  amm_positions_closed: 'Đã đóng',
  amm_positions_log_in: 'Đăng nhập để xem những gì bạn có trong các pool.',
  amm_position_in_pool: 'Trong pool',
  amm_position_earned: 'Phí đã kiếm được',
  amm_position_returned: 'Đã về ví của bạn',
  amm_position_opened: 'Mở lúc',
  amm_position_closed: 'Đóng lúc',
  amm_position_ref: 'Mã tham chiếu',
  amm_position_remove: 'Rút ra',
  amm_position_harvest: 'Nhận phí',
  apr: 'APR',
  account_balance: 'Khả dụng',
  add_liquidity_successfully: 'Coin của bạn đang được thêm vào pool.',
  amm_position_awaiting: 'Đang chờ',
  amm_position_starting: 'Đang tạo',
  amm_position_started: 'Đang sinh lời',
  amm_position_inactive: 'Không sinh lời',
  amm_position_stopping: 'Đang đóng',
  amm_position_verifying: 'Đang kiểm tra',
  amm_position_stopped: 'Đã đóng',
  amm_position_aborted: 'Không mở được',
  amm_position_remove_confirm: 'Rút toàn bộ coin của bạn khỏi vị thế này?',
  amm_position_harvest_confirm: 'Nhận phí bạn đã kiếm được?',
  you_will_receive: 'Bạn sẽ nhận khoảng',
  detailed: 'Tìm hiểu thêm',
  liquidity_question_1: 'Pool thanh khoản là gì?',
  liquidity_answer_1:
    'Là nơi nhiều người cùng góp hai loại coin. Người swap lấy ra một loại, đưa vào loại kia và trả một khoản phí.',
  liquidity_question_2: 'Tôi kiếm tiền bằng cách nào?',
  liquidity_answer_2:
    'Mỗi lần swap trong pool đều trả phí. Phí được chia cho những người có khoảng giá bao gồm giá hiện tại.',
  liquidity_question_3: 'Vantorix Liquidity là gì?',
  liquidity_question_4: 'Khoảng giá là gì?',
  liquidity_answer_4:
    'Là những mức giá mà coin của bạn tham gia vào các lệnh swap. Khoảng hẹp sinh lời nhiều hơn khi giá còn nằm trong khoảng, và không sinh lời khi giá đã ra ngoài.',
  liquidity_question_5: 'Khi nào tôi có thể rút coin?',
  liquidity_answer_5:
    'Bất cứ lúc nào. Bạn nhận lại phần của mình ở cả hai loại coin cùng với phí đã kiếm được. Số đó có thể có giá trị thấp hơn số bạn đã bỏ vào.',
  liquidity_question_6: 'APR nghĩa là gì?',
  liquidity_answer_6:
    'Là mức phí của pool trong những ngày gần đây tính cho cả năm. Con số này thay đổi liên tục và không phải là cam kết.',
  liquidity_question_7: 'Tổn thất tạm thời là gì?',
  // The slot name speaks of USD but the text adds no currency sign, so the value must include it.
  you_are_providing_liquidity_to_pool: ({
    pool_name,
    position_value_usd,
  }: Nodes<'pool_name' | 'position_value_usd'>) => (
    <VText>
      <VText>
        Bạn đang góp {position_value_usd} thanh khoản vào pool {pool_name}.
      </VText>
    </VText>
  ),
  // This title and the four after it each describe one state of a position and take just the pool
  // name; the caller does the choosing.
  started_position_title: ({ pool_name }: Values<'pool_name'>) => `Vị thế của bạn trong ${pool_name} đang mở`,
  processing_position_title: ({ pool_name }: Values<'pool_name'>) => `Đang tạo vị thế trong ${pool_name}`,
  stopping_position_title: ({ pool_name }: Values<'pool_name'>) => `Đang đóng vị thế trong ${pool_name}`,
  stopped_position_title: ({ pool_name }: Values<'pool_name'>) => `Vị thế của bạn trong ${pool_name} đã đóng`,
  // For a position that never opened; one that was open and has ended takes
  // stopped_position_title.
  aborted_position_title: ({ pool_name }: Values<'pool_name'>) => `Không mở được vị thế trong ${pool_name}`,
  // bonus_apr is a bare yearly figure, since the percent sign and the period are added here: 5
  // reads as 5% a year.
  dual_bonus_info: ({ bonus_apr }: Values<'bonus_apr'>) =>
    `Khi chương trình còn diễn ra, bạn có thể nhận thêm ${bonus_apr}% mỗi năm.`,
  // This answer and liquidity_answer_7 are functions because they hold markup, while the other
  // answers are plain strings. A list that shows them all has to handle both.
  liquidity_answer_3: () => (
    <VText>
      <VText bold>Vantorix Liquidity</VText> giúp bạn <VText bold>kiếm thu nhập thụ động</VText> bằng cách góp thanh
      khoản vào một pool. Mỗi pool có hai token: hai coin, hoặc một coin và một loại tiền (VND/NGN/MYR/INR/…). Mục tiêu
      là giá tốt nhất trên sàn và ít trượt giá hơn khi mua hoặc bán số lượng lớn.
    </VText>
  ),
  // The quoted line breaks are real characters; JSX would drop breaks that exist only in the
  // source. The first paragraph compares the result with holding the coins, the second sets fees
  // against the loss: 10 lost and 12 earned leaves 2, while 4 earned leaves the user 6 behind.
  liquidity_answer_7: () => (
    <VText>
      <P>
        Tổn thất tạm thời là rủi ro của người cung cấp thanh khoản. Nếu tỷ giá giữa hai coin thay đổi trong lúc coin nằm
        trong pool, số bạn rút ra có thể có giá trị thấp hơn so với khi bạn giữ nguyên coin trong ví. Nếu chính các coin
        đó giảm giá, bạn còn lỗ thêm phần đó.
      </P>
      {'\n'}
      {'\n'}
      <P>
        Phí giao dịch bạn nhận được từ pool có thể bù được khoản này và vẫn có lãi, nhưng không ai bảo đảm điều đó. Bạn
        có thể nhận lại ít hơn số đã góp.
      </P>
    </VText>
  ),
};
