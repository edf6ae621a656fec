/*
 * Provides the Persian wording for swapping coins, from the form and its confirmation through
 * order progress to liquidity pools and their questions. Entries are strings, functions returning
 * a string, or functions returning markup where bold text, a link or paragraphs are needed.
 * Callers choose the key that matches the state of the order or position and hand over formatted
 * values; nothing here calculates a price, a fee or a limit. Units are handled per entry: some
 * texts add a percent sign or a coin, others expect it in the value.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, P, VText } from '@/ui/markup';
import type { swap as english } from '../en/swap';

/**
 * Checked against the type of the English table, so both have to agree on keys and values. Figures
 * written into the texts, such as the slippage limit of 50 percent, only describe a rule and do
 * not enforce it.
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
      تبدیل{' '}
      <VText bold>
        <VText color="primary">{sourceAmount}</VText>&nbsp;{sourceCoin}
      </VText>
      &nbsp;به{' '}
      <VText bold>
        <VText color="primary">{destinationAmount}</VText>&nbsp;{destinationCoin}
      </VText>
      ؟
    </VText>
  ),
  // Both amounts must contain their coin, as in "100 USDT" and "0.002 BTC", since no coin is
  // added. The parameters are listed by name, but the sentence puts the source first.
  you_swap_coin: ({
    formattedDestinationAmount,
    formattedSourceAmount,
  }: Values<'formattedDestinationAmount' | 'formattedSourceAmount'>) =>
    `${formattedSourceAmount} را به ${formattedDestinationAmount} تبدیل می‌کنید`,
  // Confirms a finished deposit that pays for a swap. The price is in source coin per destination
  // coin: 30000 USDT for 0.5 BTC gives 60000 USDT/BTC. The slash ends one source line and the
  // second coin starts the next; JSX removes that break, so the two are printed without a gap.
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
      واریز <VText bold>{source_coin_amount}</VText> {source_coin_currency} شما برای خرید{' '}
      <VText bold>{destination_coin_amount}</VText> {destination_coin_currency} به قیمت {price} {source_coin_currency}/
      {destination_coin_currency} انجام شد.
    </VText>
  ),
  // Shown when the price has moved before the reader goes on. The new price and the new amount
  // must come from the same quote: if 30000 USDT bought 0.5 BTC at 60000, a new price of 75000
  // goes with 0.4 BTC.
  new_destination_coin_amount_warning: ({
    destination_coin_currency,
    new_destination_coin_amount,
    new_price,
    source_coin_currency,
  }: Nodes<'destination_coin_currency' | 'new_destination_coin_amount' | 'new_price' | 'source_coin_currency'>) => (
    <VText>
      قیمت حالا <VText bold>{new_price}</VText> {source_coin_currency}/{destination_coin_currency} است. اگر ادامه دهید،{' '}
      <VText bold>{new_destination_coin_amount}</VText> {destination_coin_currency} می‌گیرید.
    </VText>
  ),
  // No percent sign is added, so the value must bring it, for example "3%". "Worse" carries the
  // direction for buying and selling alike, which means the figure should be given without a
  // minus.
  limit_order_price_warning: ({ formattedPercentage }: Values<'formattedPercentage'>) =>
    `قیمت شما ${formattedPercentage} بدتر از قیمت بازار است.`,
  // A maker asks for a better price than the market, so the order has to wait. With the market at
  // 100, selling at 105 or buying at 95 makes the reader a maker. The last sentence speaks of a
  // part of the order, because one order may be filled partly at once and partly later.
  maker_swap_legend: () => (
    <VText>
      <VText bold>سازنده</VText>: کسی که سفارش «تبدیل به قیمت شما» را با قیمتی بهتر از بازار ثبت می‌کند، یعنی گران‌تر
      می‌فروشد یا ارزان‌تر می‌خرد. این بخشی از سفارش است که فوری انجام نمی‌شود.
    </VText>
  ),
  // The opposite role: a swap at market price, or an own price worse than the market. With the
  // market at 100, offering to buy at 105 or to sell at 95 is filled at once. Keep this text in
  // step with the maker's, as the two describe complementary parts of an order.
  taker_swap_legend: () => (
    <VText>
      <VText bold>گیرنده</VText>: کسی که سفارش «تبدیل به قیمت بازار» را ثبت می‌کند، یا سفارش «تبدیل به قیمت شما» را با
      قیمتی بدتر از بازار. این بخشی از سفارش است که فوری انجام می‌شود.
    </VText>
  ),
  // The bounds give the range over different pairs, not over the size of a swap. They are printed
  // without a percent sign being added, so pass "0.1%" and "0.5%". A full stop follows the
  // example, so that value should not end with one.
  market_swap_fee_note: ({
    lowerBoundFeePercentage,
    pairFeeExample,
    upperBoundFeePercentage,
  }: Nodes<'lowerBoundFeePercentage' | 'pairFeeExample' | 'upperBoundFeePercentage'>) => (
    <VText>
      کارمزد <VText bold>تبدیل به قیمت بازار</VText>: از {lowerBoundFeePercentage} تا {upperBoundFeePercentage}، بسته به
      جفت‌ارز. مثلاً: {pairFeeExample}.
    </VText>
  ),
  // The same three values for swaps at the reader's own price. Only the bold name of the swap kind
  // differs, so passing the market fees here would go unnoticed by the compiler.
  limit_swap_fee_note: ({
    lowerBoundFeePercentage,
    pairFeeExample,
    upperBoundFeePercentage,
  }: Nodes<'lowerBoundFeePercentage' | 'pairFeeExample' | 'upperBoundFeePercentage'>) => (
    <VText>
      کارمزد <VText bold>تبدیل به قیمت شما</VText>: از {lowerBoundFeePercentage} تا {upperBoundFeePercentage}، بسته به
      جفت‌ارز. مثلاً: {pairFeeExample}.
    </VText>
  ),
  // The link target is a path without a host. The explicit space after the link is needed because
  // the line breaks there, and JSX would otherwise glue the link to the next word.
  swap_fee_note: () => (
    <VText>
      تبدیل‌ها با <ExternalLink href="/post/24465-vantorix-launches-vantorix-liquidity">نقدینگی Vantorix</ExternalLink>{' '}
      انجام می‌شود. کارمزد را پیش از تأیید می‌بینید.
    </VText>
  ),
  // States the range by pool instead of by pair, and uses other names for its values. These names
  // are not interchangeable with those of the two notes above.
  swap_fee_note1: ({
    lowerLimitFee,
    poolFeeExample,
    upperLimitFee,
  }: Nodes<'lowerLimitFee' | 'poolFeeExample' | 'upperLimitFee'>) => (
    <VText>
      کارمزد <VText bold>تبدیل به قیمت بازار</VText>: از {lowerLimitFee} تا {upperLimitFee}، بسته به استخر. مثلاً:{' '}
      {poolFeeExample}.
    </VText>
  ),

  // The form
  order_type_market_price: 'به قیمت بازار',
  order_type_your_price: 'به قیمت شما',
  swap_market_price_label: 'قیمت بازار',
  swap_price_for_amount: 'قیمت برای این مقدار',
  more_information: 'جزئیات بیشتر',
  swap_fee_info: 'کارمزد',
  swap_route: 'مسیر',
  destination_amount_notice: 'این یک برآورد است: قیمت تا انجام تبدیل ممکن است تغییر کند.',
  price_excluded_fee: 'این قیمت بدون کارمزد است.',
  price_include_fee_display: 'قیمت با کارمزد',
  your_max_slippage: 'قیمت چقدر می‌تواند تغییر کند',
  min_received_amount: 'دست‌کم می‌گیرید',
  slippage_tolerance_required: 'وارد کنید قیمت چقدر می‌تواند تغییر کند.',
  slippage_tolerance_invalid: 'درصدی بیشتر از 0 و حداکثر 50 وارد کنید.',
  slippage_tolerance_warning_fail: 'شاید تبدیل انجام نشود: قیمت اغلب بیشتر از این تغییر می‌کند.',
  slippage_tolerance_warning_frontrun: 'شاید قیمتی خیلی بدتر از آنچه الان می‌بینید بگیرید.',
  agree_to_swap_with_worse_price: 'این قیمت بدتر را می‌پذیرم',
  pair_not_supported_title: 'این جفت‌ارز در دسترس نیست',
  pair_not_supported_introduction: 'فعلاً نمی‌توانیم این دو را به هم تبدیل کنیم. رمزارز دیگری انتخاب کنید.',
  swap_confirm_at_once: 'بازار از قیمت شما بهتر است، پس انتظار می‌رود تبدیل همان لحظه و به قیمت شما انجام شود.',
  swap_confirm_at_market: 'بازار در قیمت شماست، پس انتظار می‌رود تبدیل همان لحظه انجام شود.',
  swap_confirm_with_your_price: 'تبدیل منتظر می‌ماند تا بازار به قیمت شما برسد.',
  swap_order_being_processed: 'تبدیل شما ثبت شد، اما هنوز انجام نشده است.',
  chart_view_fullscreen: 'تمام‌صفحه',
  forum_all_tab: 'همه',
  top_coins: 'رمزارزهای برتر',
  fiat_currencies: 'ارزها',
  qbs_voucher_cash_back: 'بازگشت پول',
  qbs_voucher_does_not_enough_minimun_volume: 'این تبدیل برای کوپن شما کوچک است.',
  voucher: 'کوپن',
  voucher_choose: 'انتخاب کوپن',
  voucher_use: 'استفاده',
  voucher_leave: 'استفاده نکردن',
  // Least is the smallest swap the voucher accepts; most is the ceiling of the money returned.
  // With "50 USDT" and "5 USDT" it reads "from 50 USDT, up to 5 USDT back".
  voucher_terms: ({ least, most }: Values<'least' | 'most'>) => `از ${least}، بازگشت تا ${most}`,
  voucher_until: ({ time }: Values<'time'>) => `تا ${time}`,
  swap_page_note: 'یک رمزارز به رمزارز دیگر، به قیمت بازار یا به قیمت شما.',
  swap_price_chart: 'نمودار قیمت',
  swap_choose_coin: 'انتخاب رمزارز',
  swap_kinds_explained:
    'به قیمت بازار: تبدیل همان لحظه انجام می‌شود. به قیمت شما: منتظر می‌ماند تا بازار به قیمتی که می‌گویید برسد.',
  swap_chart_time: 'بازهٔ زمانی',
  day: 'روز',
  week: 'هفته',
  month: 'ماه',
  year: 'سال',
  swap_slippage_explained:
    'قیمت در حین انجام تبدیل تغییر می‌کند. اگر بیش از این بدتر شود، تبدیل متوقف می‌شود و هر چه تبدیل نشده در کیف پولتان می‌ماند.',
  // Asks whether to deposit first. Coin names the balance that falls short, and amount is the sum
  // to deposit, coin included.
  swap_deposit_first: ({ amount, coin }: Values<'amount' | 'coin'>) =>
    `موجودی ${coin} در دسترس شما برای این تبدیل کافی نیست. اول ${amount} واریز می‌کنید؟`,
  swap_from: 'از',
  swap_other_coin: 'انتخاب یکی دیگر',
  swap_you_have: ({ amount }: Values<'amount'>) => `در دسترس: ${amount}`,
  // Amount is what is missing, not what the swap needs: with 70 USDT available and 100 needed,
  // pass "30 USDT". It tells the reader that the deposit comes in the next step, so the form need
  // not stop them here.
  swap_you_lack: ({ amount }: Values<'amount'>) => `${amount} کم دارید. می‌توانید آن را در مرحلهٔ بعد واریز کنید.`,
  swap_turn_round: 'تبدیل برعکس',
  swap_about_fee_included: 'حدوداً، با احتساب کارمزد',
  swap_before_fee: 'پیش از کارمزد',
  swap_own_price: 'قیمت شما',
  swap_use_market_price: 'استفاده از قیمت بازار',
  // One of three texts comparing the reader's price with the market. The direction is in the
  // words, so percentage must be positive: 5 with price "63000 USDT" reads "5% above the market
  // price, that is 63000 USDT".
  swap_above_market: ({ percentage, price }: Values<'percentage' | 'price'>) =>
    `${percentage}% بالاتر از قیمت بازار، یعنی ${price}`,
  // For a price under the market. Pass the size of the gap, 5 and not -5, because the sentence
  // already says "below".
  swap_below_market: ({ percentage, price }: Values<'percentage' | 'price'>) =>
    `${percentage}% پایین‌تر از قیمت بازار، یعنی ${price}`,
  // Covers a difference of zero, where "0% above" would read oddly. A gap that rounds to 0 for
  // display fits here as well.
  swap_at_market: ({ price }: Values<'price'>) => `برابر قیمت بازار، یعنی ${price}`,
  swap_fee_inside: 'کارمزد، حساب‌شده',
  swap_price_may_move: 'قیمت هنوز می‌تواند تغییر کند تا',
  swap_change_slippage: 'تغییر اینکه قیمت چقدر می‌تواند جابه‌جا شود',
  swap_best_way: ({ amount }: Values<'amount'>) => `بهترین راه برای ${amount} شما`,
  swap_no_price: 'فعلاً قیمتی برای این مقدار نیست. مقدار دیگری را امتحان کنید.',
  // A lower limit on the size of a swap. Showing the limit lets the reader correct the entry
  // without guessing.
  swap_least: ({ amount }: Values<'amount'>) => `کمترین مقدار تبدیل ${amount} است.`,
  // An upper limit that depends on the moment: it says nobody takes this much right now. The
  // amount offered counts as acceptable, since the text says "or less".
  swap_most: ({ amount }: Values<'amount'>) => `الان کسی این مقدار را نمی‌گیرد. ${amount} یا کمتر را امتحان کنید.`,
  swap_old_price: 'قیمت تازه‌ای نمی‌آید و آخرین قیمت‌ها خیلی قدیمی است. وقتی اتصال برگردد، قیمت‌های تازه را نشان می‌دهیم.',
  swap_check: 'تبدیل خود را بررسی کنید',
  swap_check_order: 'سفارش خود را بررسی کنید',
  swap_get_about: 'حدوداً می‌گیرید',
  // What the reader pays, with the coin in the value. It pairs with the estimate of what they get.
  swap_given_for: ({ amount }: Values<'amount'>) => `${amount} می‌پردازید`,
  swap_now: ({ amount }: Values<'amount'>) => `تبدیل ${amount}`,
  swap_price: 'قیمت',
  // Explains the slippage limit for a swap at market price. If percentage is 1 and the price
  // worsens by more than 1%, the swap stops and the unswapped rest of coin stays in the wallet.
  // Coin is therefore the one being given, not the one being bought.
  swap_keeps_coins: ({ coin, percentage }: Values<'coin' | 'percentage'>) =>
    `اگر قیمت بیش از ${percentage}% بدتر شود، تبدیل متوقف می‌شود. ${coin} تبدیل‌نشده در کیف پولتان می‌ماند.`,
  // For an order that waits for the reader's price. In contrast to the market swap, the coin being
  // given is locked meanwhile, and cancelling is the way to free it earlier.
  swap_stays_locked: ({ coin }: Values<'coin'>) =>
    `${coin} شما قفل می‌ماند تا بازار به قیمت شما برسد. هر وقت بخواهید می‌توانید سفارش را لغو کنید.`,
  // For an order expected to go through at once, although it still has a fixed price. Should the
  // market move away first, it waits like any other order at an own price, and the coin remains
  // locked.
  swap_locked_if_price_moves: ({ coin }: Values<'coin'>) =>
    `اگر پیش از آن قیمت تغییر کند، ${coin} شما قفل می‌ماند تا قیمت برگردد. هر وقت بخواهید می‌توانید سفارش را لغو کنید.`,
  swap_show_order: 'نمایش سفارش پس از ثبت',
  // The amount is the new estimate, not the change, and the word for "about" is already in the
  // sentence.
  swap_price_moved: ({ amount }: Values<'amount'>) => `قیمت تغییر کرده است. حالا حدود ${amount} می‌گیرید.`,
  swap_take_new_price: 'مقدار جدید را بررسی کنید',

  // Orders
  type: 'نوع',
  amount_to_be_paid: 'می‌پردازید',
  received_amount: 'می‌گیرید',
  destination_amount_after_fee: 'پس از کارمزد می‌گیرید',
  destination_fee_amount: 'کارمزد',
  executed_price: 'قیمت',
  matched: 'انجام‌شده',
  start_time: 'ثبت',
  executed_time: 'انجام',
  changed: 'تغییر',
  amount_changed_explanation: 'اگر حالا برعکس تبدیل کنید، این‌قدر سود یا ضرر می‌کنید.',
  swap_back_now: 'تبدیل برعکس',
  swap_open_orders: 'سفارش‌های باز',
  swap_stop_order_confirm: 'این سفارش لغو شود؟ هر چه هنوز تبدیل نشده به کیف پولتان برمی‌گردد.',
  swap_keep_order: 'بماند',
  // Gives the full sum needed for swapping back and asks the reader to deposit only what is
  // missing. If 100 USDT are needed and 70 are available, amount is "100 USDT", unlike the texts
  // above that name the shortfall.
  swap_back_deposit_first: ({ amount }: Values<'amount'>) =>
    `برای تبدیل برعکس، ${amount} باید در کیف پولتان در دسترس باشد. اول آنچه کم است واریز کنید.`,
  swap_limit_estimate_explanation: 'آنچه با قیمت شما و پس از کارمزد می‌گیرید.',
  swap_order_usual_time: 'معمولاً تا یک دقیقه انجام می‌شود.',
  swap_order_rest_waits: 'بخشی تبدیل شده است. بقیه منتظر می‌ماند تا بازار به قیمت شما برسد.',
  // Here coin is the one received, so this belongs to an order that has been filled.
  swap_order_filled_note: ({ coin }: Values<'coin'>) => `${coin} به کیف پول شما رسید.`,
  // Used when the swap was made to fund a pool position. The coin went into the pool, so the note
  // about reaching the wallet would be wrong for it.
  swap_order_in_pool_note: ({ coin }: Values<'coin'>) => `${coin} برای سهم شما در استخر بود.`,
  swap_order_see_position: 'دیدن سهم شما',
  // Nothing was swapped. Use the partial wording as soon as some of the amount has gone through,
  // otherwise the reader would look for the whole sum.
  swap_order_not_done: ({ amount }: Values<'amount'>) => `تبدیل ${amount} انجام نشد.`,
  swap_order_partly_done: ({ amount }: Values<'amount'>) => `فقط بخشی از تبدیل ${amount} انجام شد.`,
  // Refers to the source coin that was left unswapped. It complements the failed and the partial
  // result, since in both something comes back to the wallet.
  swap_order_returned_note: ({ coin }: Values<'coin'>) => `${coin} تبدیل‌نشده به کیف پولتان برگشت.`,
  swap_order_you_got: 'گرفتید',
  swap_order_you_get_about: 'حدوداً می‌گیرید',
  swap_order_step_placed: 'ثبت سفارش',
  swap_order_step_price: 'در انتظار قیمت شما',
  swap_order_step_swapping: 'در حال تبدیل',
  // The last step's label, worded as a noun phrase so that it reads the same before and after the
  // step is reached.
  swap_order_step_got: ({ coin }: Values<'coin'>) => `دریافت ${coin}`,
  swap_order_may_leave: 'می‌توانید از این صفحه بروید. تبدیل ادامه دارد.',
  close_order: 'لغو سفارش',
  swap_detail_show_more: 'نمایش بیشتر',
  swap_detail_show_less: 'نمایش کمتر',
  swap_history_open_at: 'ثبت',
  swap_history_close_at: 'انجام',
  swap_history_opening: 'باز',
  swap_history_closed: 'بسته',
  swap_history_followed: 'دنبال‌شده',
  swap_history_all_pairs: 'همهٔ جفت‌ارزها',
  swap_history_search_pair: 'انتخاب جفت‌ارز',
  status_placing: 'در حال ثبت',
  status_executing: 'در جریان',
  status_filled: 'انجام‌شده',
  status_stopping: 'در حال لغو',

  // Pools
  all_pools: 'همهٔ استخرها',
  pool: 'استخر',
  // The fee must come with its percent sign, for example "0.3%", as only the word for fee is
  // added.
  pool_fee: ({ fee }: Values<'fee'>) => `کارمزد ${fee}`,
  pool_liquidity: 'در استخر',
  pool_volume: 'حجم 24 ساعت',
  pool_price_now: 'قیمت الان',
  pool_price_lowest: 'پایین‌ترین قیمت',
  pool_price_highest: 'بالاترین قیمت',
  pool_price_range: 'محدودهٔ قیمت',
  pool_usual_range: 'استفاده از محدودهٔ معمول',
  // The pair tells in which unit the range is quoted, as in USDT/BTC. The second sentence gives
  // the rule behind the range: fees are earned only while the price stays inside it.
  pool_range_note: ({ pair }: Values<'pair'>) =>
    `به ${pair}. تا وقتی قیمت در این محدوده بماند، از کارمزدها سهم می‌گیرید.`,
  pool_range_backwards: 'بالاترین قیمت باید از پایین‌ترین بیشتر باشد.',
  pool_choose_coin: 'انتخاب رمزارز',
  // Name the coin that is short. A position can draw on two coins, so a message without the name
  // would leave the reader guessing.
  pool_not_enough: ({ coin }: Values<'coin'>) => `موجودی ${coin} در دسترس شما کافی نیست.`,
  pool_no_price: 'فعلاً نمی‌توانیم بخشی از این مقدار را تبدیل کنیم. مقدار دیگری وارد کنید یا هر دو رمزارز را اضافه کنید.',
  pool_leaves_wallet: 'از کیف پولتان می‌رود',
  pool_swapped_first: 'اول تبدیل می‌شود',
  pool_rest_returns: 'اگر پیش از شروع قیمت تغییر کند، آنچه استخر لازم ندارد به کیف پولتان برمی‌گردد.',
  amm_positions_open: 'باز',
  amm_positions_closed: 'بسته',
  amm_positions_log_in: 'وارد شوید تا ببینید در استخرها چه دارید.',
  amm_position_in_pool: 'در استخر',
  amm_position_earned: 'درآمد از کارمزد',
  amm_position_returned: 'برگشت به کیف پول شما',
  amm_position_opened: 'شروع',
  amm_position_closed: 'پایان',
  amm_position_ref: 'شمارهٔ پیگیری',
  amm_position_remove: 'برداشت',
  amm_position_harvest: 'دریافت کارمزدها',
  apr: 'APR',
  account_balance: 'در دسترس',
  add_liquidity_successfully: 'رمزارزتان در راه استخر است.',
  amm_position_awaiting: 'در انتظار',
  amm_position_starting: 'در حال باز شدن',
  amm_position_started: 'در حال درآمد',
  amm_position_inactive: 'بدون درآمد',
  amm_position_stopping: 'در حال بسته شدن',
  amm_position_verifying: 'در حال بررسی',
  amm_position_stopped: 'بسته',
  amm_position_aborted: 'باز نشد',
  amm_position_remove_confirm: 'همهٔ رمزارزتان از این سهم برداشت شود؟',
  amm_position_harvest_confirm: 'کارمزدهایی را که به دست آورده‌اید دریافت می‌کنید؟',
  you_will_receive: 'حدوداً می‌گیرید',
  detailed: 'بیشتر بدانید',
  liquidity_question_1: 'استخر نقدینگی چیست؟',
  liquidity_answer_1:
    'ظرفی از دو رمزارز که آدم‌های زیادی با هم پرش می‌کنند. هر کس تبدیل کند، یکی را برمی‌دارد، دیگری را می‌گذارد و کارمزد می‌دهد.',
  liquidity_question_2: 'چطور از آن درآمد دارم؟',
  liquidity_answer_2:
    'هر تبدیل در استخر کارمزد دارد. این کارمزد میان همهٔ کسانی تقسیم می‌شود که محدودهٔ قیمتشان قیمت فعلی را در بر می‌گیرد.',
  liquidity_question_3: 'نقدینگی Vantorix چیست؟',
  liquidity_question_4: 'محدودهٔ قیمت چیست؟',
  liquidity_answer_4:
    'قیمت‌هایی که رمزارزتان در آن‌ها در تبدیل‌ها شرکت می‌کند. محدودهٔ باریک تا وقتی قیمت داخل آن باشد درآمد بیشتری دارد، و وقتی بیرون برود هیچ.',
  liquidity_question_5: 'چه وقت می‌توانم رمزارزم را بردارم؟',
  liquidity_answer_5:
    'هر وقت. سهم خود از هر دو رمزارز را همراه کارمزدهایی که به دست آورده‌اید پس می‌گیرید. ممکن است کمتر از آنچه گذاشته‌اید بیرزد.',
  liquidity_question_6: 'APR یعنی چه؟',
  liquidity_answer_6:
    'اگر کارمزدهای چند روز گذشتهٔ استخر یک سال ادامه پیدا کند، به اینجا می‌رسد. همیشه تغییر می‌کند و قولی نیست.',
  liquidity_question_7: 'زیان ناپایدار چیست؟',
  // The value is printed without a currency sign or unit, so position_value_usd has to include
  // one, such as "$250". Both values accept markup, which lets a caller highlight them.
  you_are_providing_liquidity_to_pool: ({
    pool_name,
    position_value_usd,
  }: Nodes<'pool_name' | 'position_value_usd'>) => (
    <VText>
      <VText>
        {position_value_usd} نقدینگی به استخر {pool_name} می‌دهید.
      </VText>
    </VText>
  ),
  // Five titles follow, one per stage of a position: open, opening, closing, closed and never
  // opened. They take the same pool_name, so a caller can choose by state alone.
  started_position_title: ({ pool_name }: Values<'pool_name'>) => `سهم شما در ${pool_name} باز است`,
  processing_position_title: ({ pool_name }: Values<'pool_name'>) => `در حال باز کردن سهم شما در ${pool_name}`,
  stopping_position_title: ({ pool_name }: Values<'pool_name'>) => `در حال بستن سهم شما در ${pool_name}`,
  stopped_position_title: ({ pool_name }: Values<'pool_name'>) => `سهم شما در ${pool_name} بسته است`,
  // Differs from the closed title: this position failed to open and never earned anything, whereas
  // a closed one was open before.
  aborted_position_title: ({ pool_name }: Values<'pool_name'>) => `سهم شما در ${pool_name} باز نشد`,
  // The percent sign is added here, so pass 12 and not "12%". The rate is per year, comes on top
  // of the pool's own earnings and lasts only as long as the campaign.
  dual_bonus_info: ({ bonus_apr }: Values<'bonus_apr'>) =>
    `تا وقتی کارزار ما ادامه دارد، می‌توانید سالی ${bonus_apr}% بیشتر بگیرید.`,
  // Answers 3 and 7 are functions returning markup, while the other five answers are strings. A
  // list that shows them together must call these two and print the rest directly.
  liquidity_answer_3: () => (
    <VText>
      با <VText bold>نقدینگی Vantorix</VText> می‌توانید با افزودن نقدینگی به یک استخر{' '}
      <VText bold>درآمد غیرفعال داشته باشید</VText>. هر استخر دو توکن دارد: دو رمزارز، یا یک رمزارز و یک ارز
      (VND/NGN/MYR/INR/…). هدف، بهترین قیمت‌های بازار است و لغزش قیمت کمتر وقتی مقدار زیادی خرید و فروش می‌شود.
    </VText>
  ),
  // Each {'\n'} is deliberate: JSX discards line breaks in the source, so the gap between the
  // paragraphs has to be written out. As an example of the loss in a plain constant-product pool,
  // put in 1 coin worth 100 and 100 USDT. If the coin rises to 400, the share becomes 0.5 coin and
  // 200 USDT, together 400, while holding would have given 500. Fees may or may not cover that gap
  // of 100, so keep the text free of promises.
  liquidity_answer_7: () => (
    <VText>
      <P>
        زیان ناپایدار خطری است که با دادن نقدینگی می‌پذیرید. اگر نرخ دو رمزارز تا وقتی در استخر هستند تغییر کند، آنچه
        برمی‌دارید ممکن است کمتر از وقتی بیرزد که آن‌ها را در کیف پولتان نگه داشته بودید. اگر قیمت خود رمزارزها پایین
        بیاید، آن را هم از دست می‌دهید.
      </P>
      {'\n'}
      {'\n'}
      <P>
        کارمزدهایی که از استخر می‌گیرید ممکن است آن را جبران کند و باز هم سودی بماند، اما هیچ‌کس نمی‌تواند قولش را بدهد.
        ممکن است کمتر از آنچه گذاشته‌اید پس بگیرید.
      </P>
    </VText>
  ),
};
