/*
 * Provides the Khmer texts for swapping coins: the form, the confirmation, the state of an order,
 * and the pools where users place coins to earn fees. The entries follow a swap from entering an
 * amount, through warnings about price and slippage, to a filled, partly filled or cancelled
 * order. Functions returning strings take Values, and those with bold text, links or paragraphs
 * take Nodes and return elements. Amounts, prices and rates are inserted without calculation, so
 * the caller must pass figures that agree with each other.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, P, VText } from '@/ui/markup';
import type { swap as english } from '../en/swap';

/**
 * Value names come in two styles, such as sourceAmount and source_coin_amount. They are the keys a
 * caller passes, so they can't be made uniform here alone.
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
      ប្ដូរ{' '}
      <VText bold>
        <VText color="primary">{sourceAmount}</VText>&nbsp;{sourceCoin}
      </VText>
      &nbsp;យក{' '}
      <VText bold>
        <VText color="primary">{destinationAmount}</VText>&nbsp;{destinationCoin}
      </VText>
      ?
    </VText>
  ),
  // Both amounts need their coin, since the text adds none. The source is named first in the
  // sentence, although the parameters list the destination first.
  you_swap_coin: ({
    formattedDestinationAmount,
    formattedSourceAmount,
  }: Values<'formattedDestinationAmount' | 'formattedSourceAmount'>) =>
    `អ្នកកំពុងប្ដូរ ${formattedSourceAmount} យក ${formattedDestinationAmount}`,
  // The price is in source coins for one destination coin. Placing 100 USDT at 50,000 USDT/BTC
  // gives 0.002 BTC, and the three figures should fit together like that. JSX drops the line break
  // after the slash, so the two currencies stay joined.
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
      ការដាក់ <VText bold>{source_coin_amount}</VText> {source_coin_currency} ដើម្បីទិញ{' '}
      <VText bold>{destination_coin_amount}</VText> {destination_coin_currency} តាមតម្លៃ {price} {source_coin_currency}/
      {destination_coin_currency} បានរួចរាល់ហើយ។
    </VText>
  ),
  // Shown before the reader goes on at a changed price. If 100 USDT now meets a price of 62,500
  // USDT/BTC, the new amount is 0.0016 BTC before any fee. Pass the new price and the new amount
  // from the same quote, or the warning contradicts itself.
  new_destination_coin_amount_warning: ({
    destination_coin_currency,
    new_destination_coin_amount,
    new_price,
    source_coin_currency,
  }: Nodes<'destination_coin_currency' | 'new_destination_coin_amount' | 'new_price' | 'source_coin_currency'>) => (
    <VText>
      តម្លៃឥឡូវគឺ <VText bold>{new_price}</VText> {source_coin_currency}/{destination_coin_currency}។ បើអ្នកបន្ត អ្នកនឹងទទួលបាន{' '}
      <VText bold>{new_destination_coin_amount}</VText> {destination_coin_currency}។
    </VText>
  ),
  // The percent sign has to come with the value here, for example "3%". That differs from
  // swap_above_market and swap_below_market, which add the sign themselves.
  limit_order_price_warning: ({ formattedPercentage }: Values<'formattedPercentage'>) =>
    `តម្លៃរបស់អ្នកអន់ជាងតម្លៃទីផ្សារ ${formattedPercentage}។`,
  // Explains the part of an order that waits. "Better" is meant from the user's side: selling
  // above the market or buying below it.
  maker_swap_legend: () => (
    <VText>
      <VText bold>Maker</VText>៖ អ្នកដាក់ការបញ្ជា "ប្ដូរតាមតម្លៃរបស់អ្នក" ក្នុងតម្លៃល្អជាងទីផ្សារ គឺលក់ថ្លៃជាង ឬទិញថោកជាង។
      នេះជាផ្នែកនៃការបញ្ជា ដែលមិនត្រូវបានប្ដូរភ្លាមៗ។
    </VText>
  ),
  // The other half of the explanation: the part swapped at once. One order can be both, so if 4 of
  // 10 coins are matched immediately, those 4 count as taker and the 6 left waiting as maker.
  taker_swap_legend: () => (
    <VText>
      <VText bold>Taker</VText>៖ អ្នកដាក់ការបញ្ជា "ប្ដូរតាមតម្លៃទីផ្សារ" ឬការបញ្ជា "ប្ដូរតាមតម្លៃរបស់អ្នក" ក្នុងតម្លៃអន់ជាងទីផ្សារ។
      នេះជាផ្នែកនៃការបញ្ជា ដែលត្រូវបានប្ដូរភ្លាមៗ។
    </VText>
  ),
  // Gives the fee range for swaps at the market price. The bounds are printed without a percent
  // sign, so they must bring it, and the example should lie within them.
  market_swap_fee_note: ({
    lowerBoundFeePercentage,
    pairFeeExample,
    upperBoundFeePercentage,
  }: Nodes<'lowerBoundFeePercentage' | 'pairFeeExample' | 'upperBoundFeePercentage'>) => (
    <VText>
      ថ្លៃសេវាសម្រាប់ <VText bold>ប្ដូរតាមតម្លៃទីផ្សារ</VText>៖ ពី {lowerBoundFeePercentage} ដល់ {upperBoundFeePercentage}{' '}
      អាស្រ័យលើគូកាក់។ ឧទាហរណ៍៖ {pairFeeExample}។
    </VText>
  ),
  // The same note for swaps at the user's own price. It takes the same value names as the market
  // note, so take care not to pass the range of the other kind.
  limit_swap_fee_note: ({
    lowerBoundFeePercentage,
    pairFeeExample,
    upperBoundFeePercentage,
  }: Nodes<'lowerBoundFeePercentage' | 'pairFeeExample' | 'upperBoundFeePercentage'>) => (
    <VText>
      ថ្លៃសេវាសម្រាប់ <VText bold>ប្ដូរតាមតម្លៃរបស់អ្នក</VText>៖ ពី {lowerBoundFeePercentage} ដល់ {upperBoundFeePercentage}{' '}
      អាស្រ័យលើគូកាក់។ ឧទាហរណ៍៖ {pairFeeExample}។
    </VText>
  ),
  // The link leads to a path on the site itself, so it works on whichever host serves the page.
  // The last sentence assures users that they see the fee before confirming, which the
  // confirmation screen has to keep true.
  swap_fee_note: () => (
    <VText>
      ការប្ដូរកាក់ដំណើរការលើ{' '}
      <ExternalLink href="/post/24465-vantorix-launches-vantorix-liquidity">Vantorix Liquidity</ExternalLink>។
      អ្នកឃើញថ្លៃសេវាមុនពេលបញ្ជាក់។
    </VText>
  ),
  // Also about market swaps, but here the fee depends on the pool and not on the pair. Its value
  // names differ from those of market_swap_fee_note, so the two can't be exchanged without
  // changing the call.
  swap_fee_note1: ({
    lowerLimitFee,
    poolFeeExample,
    upperLimitFee,
  }: Nodes<'lowerLimitFee' | 'poolFeeExample' | 'upperLimitFee'>) => (
    <VText>
      ថ្លៃសេវាសម្រាប់ <VText bold>ប្ដូរតាមតម្លៃទីផ្សារ</VText>៖ ពី {lowerLimitFee} ដល់ {upperLimitFee} អាស្រ័យលើឃ្លាំងកាក់។ ឧទាហរណ៍៖{' '}
      {poolFeeExample}។
    </VText>
  ),

  // The form
  order_type_market_price: 'តាមតម្លៃទីផ្សារ',
  order_type_your_price: 'តាមតម្លៃរបស់អ្នក',
  swap_market_price_label: 'តម្លៃទីផ្សារ',
  swap_price_for_amount: 'តម្លៃសម្រាប់ចំនួននេះ',
  more_information: 'ព័ត៌មានបន្ថែម',
  swap_fee_info: 'ថ្លៃសេវា',
  swap_route: 'ផ្លូវប្ដូរ',
  destination_amount_notice: 'នេះជាការប៉ាន់ស្មាន៖ តម្លៃអាចប្រែប្រួល រហូតដល់ការប្ដូរកាក់របស់អ្នករួចរាល់។',
  price_excluded_fee: 'តម្លៃនេះមិនទាន់រួមថ្លៃសេវាទេ។',
  price_include_fee_display: 'តម្លៃរួមទាំងថ្លៃសេវា',
  your_max_slippage: 'តម្លៃអាចប្រែប្រួលដល់ប៉ុន្មាន',
  min_received_amount: 'អ្នកទទួលបានយ៉ាងតិច',
  slippage_tolerance_required: 'សូមបញ្ចូលថា តម្លៃអាចប្រែប្រួលដល់ប៉ុន្មាន។',
  slippage_tolerance_invalid: 'សូមបញ្ចូលភាគរយធំជាង 0 និងមិនលើស 50។',
  slippage_tolerance_warning_fail: 'ការប្ដូរកាក់របស់អ្នកអាចមិនបានសម្រេច៖ តម្លៃតែងប្រែប្រួលលើសពីនេះ។',
  slippage_tolerance_warning_frontrun: 'អ្នកអាចបានតម្លៃអន់ជាងអ្វីដែលអ្នកឃើញឥឡូវនេះឆ្ងាយណាស់។',
  agree_to_swap_with_worse_price: 'ខ្ញុំទទួលយកតម្លៃដែលអន់ជាងនេះ',
  pair_not_supported_title: 'មិនមានគូកាក់នេះទេ',
  pair_not_supported_introduction: 'ឥឡូវយើងមិនអាចប្ដូរកាក់ទាំងពីរនេះបានទេ។ សូមជ្រើសរើសកាក់ផ្សេង។',
  swap_confirm_at_once: 'ទីផ្សារល្អជាងតម្លៃរបស់អ្នក ដូច្នេះការប្ដូរគួរតែរួចរាល់ភ្លាមៗ តាមតម្លៃរបស់អ្នក។',
  swap_confirm_at_market: 'ទីផ្សារស្មើតម្លៃរបស់អ្នក ដូច្នេះការប្ដូរគួរតែរួចរាល់ភ្លាមៗ។',
  swap_confirm_with_your_price: 'ការប្ដូររបស់អ្នករង់ចាំ រហូតដល់ទីផ្សារដល់តម្លៃរបស់អ្នក។',
  swap_order_being_processed: 'ការប្ដូររបស់អ្នកបានដាក់ហើយ តែមិនទាន់រួចរាល់ទេ។',
  chart_view_fullscreen: 'ពេញអេក្រង់',
  forum_all_tab: 'ទាំងអស់',
  top_coins: 'កាក់ពេញនិយម',
  fiat_currencies: 'រូបិយប័ណ្ណ',
  qbs_voucher_cash_back: 'ប្រាក់បង្វិលជូន',
  qbs_voucher_does_not_enough_minimun_volume: 'ចំនួនប្ដូរនេះតូចពេក សម្រាប់ប័ណ្ណរង្វាន់របស់អ្នក។',
  voucher: 'ប័ណ្ណរង្វាន់',
  voucher_choose: 'ជ្រើសរើសប័ណ្ណរង្វាន់',
  voucher_use: 'ប្រើ',
  voucher_leave: 'មិនប្រើ',
  // States the smallest swap that counts and the highest cashback. It leaves out the rate, so the
  // reader can't work out the return from this line alone.
  voucher_terms: ({ least, most }: Values<'least' | 'most'>) => `ចាប់ពី ${least} បង្វិលជូនរហូតដល់ ${most}`,
  // The time is inserted as it is, so it must already be formatted for the reader.
  voucher_until: ({ time }: Values<'time'>) => `រហូតដល់ ${time}`,
  swap_page_note: 'ប្ដូរកាក់មួយទៅកាក់មួយទៀត តាមតម្លៃទីផ្សារ ឬតម្លៃរបស់អ្នក។',
  swap_price_chart: 'ក្រាហ្វតម្លៃ',
  swap_choose_coin: 'ជ្រើសរើសកាក់',
  swap_kinds_explained: 'តាមតម្លៃទីផ្សារ៖ ការប្ដូររបស់អ្នករួចរាល់ភ្លាមៗ។ តាមតម្លៃរបស់អ្នក៖ វារង់ចាំ រហូតដល់ទីផ្សារដល់តម្លៃដែលអ្នកកំណត់។',
  swap_chart_time: 'រយៈពេល',
  day: 'ថ្ងៃ',
  week: 'សប្ដាហ៍',
  month: 'ខែ',
  year: 'ឆ្នាំ',
  swap_slippage_explained:
    'តម្លៃប្រែប្រួល ពេលការប្ដូររបស់អ្នកកំពុងដំណើរការ។ បើតម្លៃអន់ជាងមុនលើសពីចំនួននេះ ការប្ដូរនឹងឈប់ ហើយអ្វីដែលមិនទាន់បានប្ដូរ នៅក្នុងកាបូបរបស់អ្នកដដែល។',
  // Names the coin and the amount separately, and the amount gets no unit from the text, so it
  // must carry the coin again, as in "30 USDT".
  swap_deposit_first: ({ amount, coin }: Values<'amount' | 'coin'>) =>
    `អ្នកមាន ${coin} ដែលអាចប្រើបាន មិនគ្រប់គ្រាន់សម្រាប់ការប្ដូរនេះទេ។ ដាក់ ${amount} ជាមុនសិនឬ?`,
  swap_from: 'ពី',
  swap_other_coin: 'ជ្រើសរើសផ្សេង',
  // Means the part that can be used now, so money that is locked should not be included.
  swap_you_have: ({ amount }: Values<'amount'>) => `អាចប្រើបាន៖ ${amount}`,
  // The amount is the shortfall and not the total: needing 100 with 70 available gives 30. The
  // reader isn't stopped here, because the deposit is offered in the next step.
  swap_you_lack: ({ amount }: Values<'amount'>) => `អ្នកនៅខ្វះ ${amount}។ អ្នកអាចដាក់ចូលនៅជំហានបន្ទាប់។`,
  swap_turn_round: 'ប្ដូរទិសដៅបញ្ច្រាស',
  swap_about_fee_included: 'ប្រហែល រួមទាំងថ្លៃសេវា',
  swap_before_fee: 'មុនគិតថ្លៃសេវា',
  swap_own_price: 'តម្លៃរបស់អ្នក',
  swap_use_market_price: 'ប្រើតម្លៃទីផ្សារ',
  // The direction is in the words, so pass a positive percentage without a sign. With a market
  // price of 50,000 and an own price of 51,000, the percentage is 2.
  swap_above_market: ({ percentage, price }: Values<'percentage' | 'price'>) =>
    `ខ្ពស់ជាងតម្លៃទីផ្សារ ${price} ចំនួន ${percentage}%`,
  // For a price below the market. At 49,000 against 50,000 pass 2 and not -2, since "lower"
  // already says which way.
  swap_below_market: ({ percentage, price }: Values<'percentage' | 'price'>) =>
    `ទាបជាងតម្លៃទីផ្សារ ${price} ចំនួន ${percentage}%`,
  // Covers the equal case, which would otherwise read as 0% above or below.
  swap_at_market: ({ price }: Values<'price'>) => `ស្មើតម្លៃទីផ្សារ ${price}`,
  swap_fee_inside: 'ថ្លៃសេវា (រួមបញ្ចូលហើយ)',
  swap_price_may_move: 'តម្លៃនៅអាចប្រែប្រួលដល់',
  swap_change_slippage: 'កែថា តម្លៃអាចប្រែប្រួលដល់ប៉ុន្មាន',
  // The route depends on the amount, so the heading names it. A new amount calls for a new route
  // and heading together.
  swap_best_way: ({ amount }: Values<'amount'>) => `ផ្លូវល្អបំផុតសម្រាប់ ${amount} របស់អ្នក`,
  swap_no_price: 'ឥឡូវគ្មានតម្លៃសម្រាប់ចំនួននេះទេ។ សូមសាកចំនួនផ្សេង។',
  // The limit itself is allowed: with "10 USDT", swapping exactly 10 is fine.
  swap_least: ({ amount }: Values<'amount'>) => `អ្នកអាចប្ដូរយ៉ាងតិច ${amount}។`,
  // The amount is the most that can be taken at present, and it may be entered itself. It is a
  // limit of the moment, so it should come from current data.
  swap_most: ({ amount }: Values<'amount'>) => `ឥឡូវគ្មានអ្នកយកច្រើនប៉ុណ្ណេះទេ។ សូមសាក ${amount} ឬតិចជាងនេះ។`,
  swap_old_price: 'គ្មានតម្លៃថ្មីចូលមកទេ ហើយតម្លៃចុងក្រោយហួសពេលហើយ។ យើងនឹងបង្ហាញតម្លៃថ្មី ពេលការតភ្ជាប់មានវិញ។',
  swap_check: 'ពិនិត្យការប្ដូររបស់អ្នក',
  swap_check_order: 'ពិនិត្យការបញ្ជារបស់អ្នក',
  swap_get_about: 'អ្នកទទួលបានប្រហែល',
  // What the user pays, with its coin, as the counterpart of the line saying about how much they
  // get.
  swap_given_for: ({ amount }: Values<'amount'>) => `អ្នកបង់ ${amount}`,
  // Names the amount in the action itself, so the user sees what is about to be swapped.
  swap_now: ({ amount }: Values<'amount'>) => `ប្ដូរ ${amount}`,
  swap_price: 'តម្លៃ',
  // The percentage is the slippage the user accepts, entered as more than 0 and at most 50. The
  // coin is the one being given away: at 1%, a price 1.5% worse stops the swap, and the unswapped
  // rest stays in the wallet.
  swap_keeps_coins: ({ coin, percentage }: Values<'coin' | 'percentage'>) =>
    `បើតម្លៃអន់ជាងមុនលើសពី ${percentage}% ការប្ដូរនឹងឈប់។ ${coin} ដែលមិនទាន់បានប្ដូរ នៅក្នុងកាបូបរបស់អ្នកដដែល។`,
  // For an order at the user's own price that still waits. The coin is the one being sold, which
  // is locked and can't be used elsewhere until the price is reached or the order is cancelled.
  swap_stays_locked: ({ coin }: Values<'coin'>) =>
    `${coin} របស់អ្នកត្រូវបានចាក់សោ រហូតដល់ទីផ្សារដល់តម្លៃរបស់អ្នក។ អ្នកអាចបោះបង់ការបញ្ជាបានគ្រប់ពេល។`,
  // For an order expected to fill at once that may yet have to wait. It warns that the coin stays
  // locked if the price moves away first.
  swap_locked_if_price_moves: ({ coin }: Values<'coin'>) =>
    `បើតម្លៃប្រែប្រួលមុន ${coin} របស់អ្នកនៅចាក់សោ រហូតដល់តម្លៃត្រឡប់មកវិញ។ អ្នកអាចបោះបង់ការបញ្ជាបានគ្រប់ពេល។`,
  swap_show_order: 'បង្ហាញការបញ្ជា ពេលដាក់រួច',
  // The amount is the new estimate, not the difference from the old one. It goes with the button
  // for checking the new amount, so the user agrees to it again.
  swap_price_moved: ({ amount }: Values<'amount'>) => `តម្លៃបានផ្លាស់ប្ដូរ។ ឥឡូវអ្នកនឹងទទួលបានប្រហែល ${amount}។`,
  swap_take_new_price: 'ពិនិត្យចំនួនថ្មី',

  // Orders
  type: 'ប្រភេទ',
  amount_to_be_paid: 'អ្នកបង់',
  received_amount: 'អ្នកទទួលបាន',
  destination_amount_after_fee: 'អ្នកទទួលបាន ក្រោយកាត់ថ្លៃសេវា',
  destination_fee_amount: 'ថ្លៃសេវា',
  executed_price: 'តម្លៃ',
  matched: 'បានប្ដូរ',
  start_time: 'ពេលដាក់',
  executed_time: 'ពេលរួចរាល់',
  changed: 'បម្រែបម្រួល',
  amount_changed_explanation: 'អ្វីដែលអ្នកនឹងចំណេញ ឬខាត បើអ្នកប្ដូរត្រឡប់វិញឥឡូវនេះ។',
  swap_back_now: 'ប្ដូរត្រឡប់វិញឥឡូវ',
  swap_open_orders: 'ការបញ្ជាដែលនៅបើក',
  swap_stop_order_confirm: 'បោះបង់ការបញ្ជានេះ? អ្វីដែលមិនទាន់បានប្ដូរ នឹងត្រឡប់ទៅកាបូបរបស់អ្នកវិញ។',
  swap_keep_order: 'ទុកវា',
  // The amount here is the total needed to swap back, unlike swap_you_lack, which names the
  // shortfall. If 100 is needed and 70 is available, pass 100, and the text asks for the missing
  // part.
  swap_back_deposit_first: ({ amount }: Values<'amount'>) =>
    `ដើម្បីប្ដូរត្រឡប់វិញ អ្នកត្រូវមាន ${amount} ដែលអាចប្រើបាន ក្នុងកាបូប។ សូមដាក់ចំនួនដែលខ្វះជាមុនសិន។`,
  swap_limit_estimate_explanation: 'អ្វីដែលអ្នកទទួលបានតាមតម្លៃរបស់អ្នក ក្រោយកាត់ថ្លៃសេវា។',
  swap_order_usual_time: 'ជាធម្មតា រួចរាល់ក្នុងមួយនាទី។',
  swap_order_rest_waits: 'បានប្ដូរមួយផ្នែកហើយ។ ផ្នែកដែលនៅសល់រង់ចាំ រហូតដល់ទីផ្សារដល់តម្លៃរបស់អ្នក។',
  // The coin is the one received, so this belongs to a finished order.
  swap_order_filled_note: ({ coin }: Values<'coin'>) => `${coin} បានចូលកាបូបរបស់អ្នកហើយ។`,
  // Replaces the wallet note when the swap served a pool share. The coin then goes into that
  // share, and saying it was in the wallet would send the user looking for it there.
  swap_order_in_pool_note: ({ coin }: Values<'coin'>) => `${coin} នេះសម្រាប់ចំណែករបស់អ្នក។`,
  swap_order_see_position: 'មើលចំណែករបស់អ្នក',
  // For an order that ended with nothing swapped. The amount is what was to be swapped.
  swap_order_not_done: ({ amount }: Values<'amount'>) => `ការប្ដូរ ${amount} របស់អ្នកមិនបានសម្រេចទេ។`,
  // For an order that ended after swapping a part. The amount is still the whole order: if 40 of
  // 100 went through, the text speaks of the swap of 100.
  swap_order_partly_done: ({ amount }: Values<'amount'>) => `ការប្ដូរ ${amount} របស់អ្នកបានសម្រេចតែមួយផ្នែកប៉ុណ្ណោះ។`,
  // The coin is the one offered and not the one bought. It fits both texts above, since after a
  // failure the whole amount comes back and after a partial swap the rest does.
  swap_order_returned_note: ({ coin }: Values<'coin'>) => `${coin} ដែលមិនបានប្ដូរ ត្រឡប់ទៅកាបូបរបស់អ្នកវិញហើយ។`,
  swap_order_you_got: 'អ្នកបានទទួល',
  swap_order_you_get_about: 'អ្នកនឹងទទួលបានប្រហែល',
  swap_order_step_placed: 'បានដាក់ការបញ្ជា',
  swap_order_step_price: 'រង់ចាំតម្លៃរបស់អ្នក',
  swap_order_step_swapping: 'កំពុងប្ដូរ',
  // The last step of the order's progress, naming only the coin, because the final amount may not
  // be known while the steps are shown.
  swap_order_step_got: ({ coin }: Values<'coin'>) => `អ្នកទទួលបាន ${coin}`,
  swap_order_may_leave: 'អ្នកអាចចាកចេញពីទំព័រនេះបាន។ ការប្ដូរនៅតែបន្ត។',
  close_order: 'បោះបង់ការបញ្ជា',
  swap_detail_show_more: 'បង្ហាញបន្ថែម',
  swap_detail_show_less: 'បង្ហាញតិចវិញ',
  swap_history_open_at: 'ពេលដាក់',
  swap_history_close_at: 'ពេលរួចរាល់',
  swap_history_opening: 'នៅបើក',
  swap_history_closed: 'បានបិទ',
  swap_history_followed: 'កំពុងតាមដាន',
  swap_history_all_pairs: 'គូកាក់ទាំងអស់',
  swap_history_search_pair: 'ជ្រើសរើសគូកាក់',
  status_placing: 'កំពុងដាក់',
  status_executing: 'កំពុងដំណើរការ',
  status_filled: 'រួចរាល់',
  status_stopping: 'កំពុងបោះបង់',

  // Pools
  all_pools: 'ឃ្លាំងកាក់ទាំងអស់',
  pool: 'ឃ្លាំងកាក់',
  // No percent sign is added, so the fee must bring its own.
  pool_fee: ({ fee }: Values<'fee'>) => `ថ្លៃសេវា ${fee}`,
  pool_liquidity: 'ក្នុងឃ្លាំងកាក់',
  pool_volume: 'ប្ដូរក្នុង 24 ម៉ោង',
  pool_price_now: 'តម្លៃឥឡូវ',
  pool_price_lowest: 'តម្លៃទាបបំផុត',
  pool_price_highest: 'តម្លៃខ្ពស់បំផុត',
  pool_price_range: 'ចន្លោះតម្លៃ',
  pool_usual_range: 'ប្រើចន្លោះធម្មតា',
  // The pair tells the reader in which unit the two limits of the range are given. Fees are earned
  // while the price is inside the range, so outside it the share brings in nothing.
  pool_range_note: ({ pair }: Values<'pair'>) => `គិតជា ${pair}។ អ្នករកបានថ្លៃសេវា ពេលតម្លៃនៅក្នុងចន្លោះនេះ។`,
  pool_range_backwards: 'តម្លៃខ្ពស់បំផុតត្រូវធំជាងតម្លៃទាបបំផុត។',
  pool_choose_coin: 'ជ្រើសរើសកាក់',
  // Names one coin, so when both are short the caller has to show it for each or choose one.
  pool_not_enough: ({ coin }: Values<'coin'>) => `អ្នកមាន ${coin} ដែលអាចប្រើបាន មិនគ្រប់គ្រាន់ទេ។`,
  pool_no_price: 'ឥឡូវយើងមិនអាចប្ដូរមួយផ្នែកនៃចំនួននេះបានទេ។ សូមបញ្ចូលចំនួនផ្សេង ឬបន្ថែមកាក់ទាំងពីរ។',
  pool_leaves_wallet: 'ចេញពីកាបូបរបស់អ្នក',
  pool_swapped_first: 'ប្ដូរជាមុន',
  pool_rest_returns: 'បើតម្លៃប្រែប្រួលមុនពេលអ្នកចាប់ផ្ដើម អ្វីដែលឃ្លាំងកាក់មិនត្រូវការ នឹងត្រឡប់ទៅកាបូបរបស់អ្នកវិញ។',
  amm_positions_open: 'នៅបើក',
  amm_positions_closed: 'បានបិទ',
  amm_positions_log_in: 'ចូលគណនី ដើម្បីមើលអ្វីដែលអ្នកមានក្នុងឃ្លាំងកាក់។',
  amm_position_in_pool: 'ក្នុងឃ្លាំងកាក់',
  amm_position_earned: 'ថ្លៃសេវាដែលរកបាន',
  amm_position_returned: 'ត្រឡប់ចូលកាបូបវិញ',
  amm_position_opened: 'បើកនៅ',
  amm_position_closed: 'បិទនៅ',
  amm_position_ref: 'លេខយោង',
  amm_position_remove: 'ដកចេញ',
  amm_position_harvest: 'ប្រមូលថ្លៃសេវា',
  apr: 'APR',
  account_balance: 'អាចប្រើបាន',
  add_liquidity_successfully: 'កាក់របស់អ្នកកំពុងចូលទៅក្នុងឃ្លាំងកាក់។',
  amm_position_awaiting: 'កំពុងរង់ចាំ',
  amm_position_starting: 'កំពុងបើក',
  amm_position_started: 'កំពុងរកចំណូល',
  amm_position_inactive: 'មិនបានចំណូល',
  amm_position_stopping: 'កំពុងបិទ',
  amm_position_verifying: 'កំពុងពិនិត្យ',
  amm_position_stopped: 'បានបិទ',
  amm_position_aborted: 'មិនបានបើក',
  amm_position_remove_confirm: 'ដកកាក់ទាំងអស់របស់អ្នកចេញពីចំណែកនេះ?',
  amm_position_harvest_confirm: 'ប្រមូលថ្លៃសេវាដែលអ្នករកបាន?',
  you_will_receive: 'អ្នកនឹងទទួលបានប្រហែល',
  detailed: 'ស្វែងយល់បន្ថែម',
  liquidity_question_1: 'តើឃ្លាំងកាក់ជាអ្វី?',
  liquidity_answer_1:
    'កន្លែងដាក់កាក់ពីរប្រភេទ ដែលមនុស្សជាច្រើនដាក់រួមគ្នា។ អ្នកណាប្ដូរកាក់ អ្នកនោះយកកាក់មួយចេញ ដាក់កាក់មួយទៀតចូល ហើយបង់ថ្លៃសេវា។',
  liquidity_question_2: 'តើខ្ញុំរកចំណូលពីវាយ៉ាងដូចម្ដេច?',
  liquidity_answer_2: 'ការប្ដូរនីមួយៗក្នុងឃ្លាំងកាក់បង់ថ្លៃសេវា។ វាត្រូវបានចែកដល់អ្នកទាំងអស់ ដែលចន្លោះតម្លៃរបស់គេគ្របលើតម្លៃបច្ចុប្បន្ន។',
  liquidity_question_3: 'តើ Vantorix Liquidity ជាអ្វី?',
  liquidity_question_4: 'តើចន្លោះតម្លៃជាអ្វី?',
  liquidity_answer_4: 'តម្លៃដែលកាក់របស់អ្នកចូលរួមក្នុងការប្ដូរ។ ចន្លោះតូចរកបានច្រើនជាង ពេលតម្លៃនៅខាងក្នុង ហើយមិនបានអ្វីសោះ ពេលតម្លៃចេញផុត។',
  liquidity_question_5: 'តើខ្ញុំអាចដកកាក់របស់ខ្ញុំចេញនៅពេលណា?',
  liquidity_answer_5:
    'គ្រប់ពេល។ អ្នកទទួលបានចំណែករបស់អ្នកពីកាក់ទាំងពីរវិញ រួមជាមួយថ្លៃសេវាដែលអ្នករកបាន។ វាអាចមានតម្លៃតិចជាងអ្វីដែលអ្នកបានដាក់ចូល។',
  liquidity_question_6: 'តើ APR មានន័យដូចម្ដេច?',
  liquidity_answer_6: 'ថ្លៃសេវាដែលឃ្លាំងកាក់រកបានក្នុងប៉ុន្មានថ្ងៃចុងក្រោយ បើគិតជាមួយឆ្នាំ។ វាប្រែប្រួលជានិច្ច ហើយមិនមែនជាការសន្យាទេ។',
  liquidity_question_7: 'តើការខាតបង់មិនអចិន្ត្រៃយ៍ជាអ្វី?',
  // The value needs its currency sign, because the text adds none. Both values may be elements,
  // for instance to make the pool name bold.
  you_are_providing_liquidity_to_pool: ({
    pool_name,
    position_value_usd,
  }: Nodes<'pool_name' | 'position_value_usd'>) => (
    <VText>
      <VText>
        អ្នកកំពុងដាក់កាក់តម្លៃ {position_value_usd} ក្នុងឃ្លាំងកាក់ {pool_name}។
      </VText>
    </VText>
  ),
  // These titles follow a share through its states: being opened, open, being closed, closed, or
  // not opened at all. They take the same pool_name, so the state alone decides which one is used.
  started_position_title: ({ pool_name }: Values<'pool_name'>) => `ចំណែករបស់អ្នកក្នុង ${pool_name} បានបើកហើយ`,
  processing_position_title: ({ pool_name }: Values<'pool_name'>) => `កំពុងបើកចំណែករបស់អ្នកក្នុង ${pool_name}`,
  stopping_position_title: ({ pool_name }: Values<'pool_name'>) => `កំពុងបិទចំណែករបស់អ្នកក្នុង ${pool_name}`,
  stopped_position_title: ({ pool_name }: Values<'pool_name'>) => `ចំណែករបស់អ្នកក្នុង ${pool_name} បានបិទហើយ`,
  // This is for a share that never opened, so it must not be used for one that ran and was closed.
  aborted_position_title: ({ pool_name }: Values<'pool_name'>) => `មិនអាចបើកចំណែករបស់អ្នកក្នុង ${pool_name} បានទេ`,
  // A yearly rate on top of the ordinary one, passed without the percent sign. At 5, a share worth
  // 1,000 would earn about 50 more over a full year, and only as long as the campaign runs.
  dual_bonus_info: ({ bonus_apr }: Values<'bonus_apr'>) =>
    `ក្នុងពេលយុទ្ធនាការរបស់យើងដំណើរការ អ្នកអាចរកបានបន្ថែម ${bonus_apr}% ក្នុងមួយឆ្នាំ។`,
  // Stands apart from the fixed answers above because it has bold parts and so has to be a
  // function. A list of questions and answers must therefore accept strings and functions side by
  // side.
  liquidity_answer_3: () => (
    <VText>
      <VText bold>Vantorix Liquidity</VText> ឱ្យអ្នក <VText bold>រកចំណូលអសកម្ម</VText> ដោយដាក់កាក់ក្នុងឃ្លាំងកាក់។
      ឃ្លាំងនីមួយៗមានពីរប្រភេទ៖ កាក់ពីរ ឬកាក់មួយ និងរូបិយប័ណ្ណមួយ (VND/NGN/MYR/INR/…)។ គោលបំណងគឺឱ្យបានតម្លៃល្អបំផុតលើទីផ្សារ
      ហើយឱ្យតម្លៃប្រែប្រួលតិចជាងមុន ពេលមានអ្នកទិញ ឬលក់ចំនួនធំ។
    </VText>
  ),
  // The two paragraphs are kept apart by explicit line breaks, since JSX drops the ones in the
  // source. The text warns of two separate losses, a shift in the rate between the coins and a
  // fall of the coins themselves. It also says that fees may make up for the loss without any
  // guarantee, a reservation that has to survive rewording.
  liquidity_answer_7: () => (
    <VText>
      <P>
        ការខាតបង់មិនអចិន្ត្រៃយ៍ជាហានិភ័យ ពេលអ្នកដាក់កាក់ក្នុងឃ្លាំងកាក់។ បើអត្រាប្ដូររវាងកាក់ទាំងពីរប្រែប្រួល ពេលវានៅក្នុងឃ្លាំង
        អ្វីដែលអ្នកដកចេញអាចមានតម្លៃតិចជាងករណីដែលអ្នកទុកកាក់ក្នុងកាបូប។ បើកាក់ខ្លួនវាចុះថ្លៃ អ្នកក៏ខាតផ្នែកនោះដែរ។
      </P>
      {'\n'}
      {'\n'}
      <P>
        ថ្លៃសេវាដែលអ្នករកបានពីឃ្លាំងកាក់ អាចប៉ះប៉ូវការខាតនោះ ហើយនៅសល់ចំណេញ តែគ្មាននរណាអាចសន្យាបានទេ។
        អ្នកអាចបានមកវិញតិចជាងអ្វីដែលអ្នកបានដាក់ចូល។
      </P>
    </VText>
  ),
};
