/*
 * Holds the Turkish wording for swapping coins, following the orders that result, and putting
 * coins into liquidity pools. A caller picks an entry by key and gets a fixed string or a
 * function. The functions take one object of named values and set them into a sentence: those
 * typed with Values return a plain string, those typed with Nodes return markup with bold or
 * coloured parts. Nothing is computed, rounded or checked on the way, so the number format and the
 * match between values are up to the caller. There is no shared state and no order of calls.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, P, VText } from '@/ui/markup';
import type { swap as english } from '../en/swap';

/**
 * The English table is imported as a type, so it is gone at run time and serves as the model for
 * the shape of this object. Keys and value names are shared with it and cannot be renamed here
 * alone. JSX drops a line break next to an element or a brace, so explicit space strings and
 * non-breaking spaces stand there; without them words would run together. The non-breaking space
 * also keeps an amount and its coin on one line.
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
      <VText bold>
        <VText color="primary">{sourceAmount}</VText>&nbsp;{sourceCoin}
      </VText>
      &nbsp;verip{' '}
      <VText bold>
        <VText color="primary">{destinationAmount}</VText>&nbsp;{destinationCoin}
      </VText>
      &nbsp;almak istiyor musunuz?
    </VText>
  ),
  // Puts the coin given first and the coin received second. With '1 ETH' as source and '3.000
  // USDT' as destination it gives "1 ETH verip 3.000 USDT alıyorsunuz". Both amounts must bring
  // their own coin, since the sentence adds none.
  you_swap_coin: ({
    formattedDestinationAmount,
    formattedSourceAmount,
  }: Values<'formattedDestinationAmount' | 'formattedSourceAmount'>) =>
    `${formattedSourceAmount} verip ${formattedDestinationAmount} alıyorsunuz`,
  // The price is written as source coin per destination coin. Paying 1.500 USDT for 0,5 ETH goes
  // with a price of 3.000, shown as 3.000 USDT/ETH. Nothing here checks that the three numbers
  // agree, so they have to come from the same order.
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
      {price}&nbsp;{source_coin_currency}/{destination_coin_currency} fiyatından{' '}
      <VText bold>{destination_coin_amount}</VText>&nbsp;{destination_coin_currency} almak için{' '}
      <VText bold>{source_coin_amount}</VText>&nbsp;{source_coin_currency} yatırma işleminiz tamamlandı.
    </VText>
  ),
  // Shows the price in the same form as expected_price_message, so the two can be compared. Price
  // and amount must belong to one quote: for 1.500 USDT, a move from 3.000 to 3.125 USDT/ETH
  // lowers the amount from 0,5 to 0,48 ETH.
  new_destination_coin_amount_warning: ({
    destination_coin_currency,
    new_destination_coin_amount,
    new_price,
    source_coin_currency,
  }: Nodes<'destination_coin_currency' | 'new_destination_coin_amount' | 'new_price' | 'source_coin_currency'>) => (
    <VText>
      Fiyat şu anda <VText bold>{new_price}</VText>&nbsp;{source_coin_currency}/{destination_coin_currency}. Devam
      ederseniz <VText bold>{new_destination_coin_amount}</VText>&nbsp;{destination_coin_currency} alırsınız.
    </VText>
  ),
  // No percent sign is added, so the value must carry it: '%5' gives "Fiyatınız piyasa fiyatından
  // %5 daha kötü." The sentence already says worse, so the value needs no minus.
  limit_order_price_warning: ({ formattedPercentage }: Values<'formattedPercentage'>) =>
    `Fiyatınız piyasa fiyatından ${formattedPercentage} daha kötü.`,
  // Maker and taker can be parts of one order. If 4 of 10 coins match at once, those 4 are the
  // taker part and the other 6 the maker part. The quoted order name echoes order_type_your_price,
  // so a new label there has to be carried over here.
  maker_swap_legend: () => (
    <VText>
      <VText bold>Maker</VText>: Piyasadan daha iyi bir fiyata, yani daha pahalıya satmak veya daha ucuza almak için
      "Kendi fiyatınızdan takas" emri veren kişi. Emrin hemen eşleşmeyen kısmıdır.
    </VText>
  ),
  // Counterpart of maker_swap_legend. The two must stay opposites, matched at once against not
  // matched at once, or part of an order would fall under both or neither.
  taker_swap_legend: () => (
    <VText>
      <VText bold>Taker</VText>: "Piyasa fiyatından takas" emri veya piyasadan daha kötü bir fiyata "Kendi fiyatınızdan
      takas" emri veren kişi. Emrin hemen eşleşen kısmıdır.
    </VText>
  ),
  // Bounds and example arrive ready to print, percent signs included. '%0,1' and '%0,5' give a fee
  // between %0,1 and %0,5 depending on the pair. The lower bound goes first; exchanged bounds
  // would raise no type error.
  market_swap_fee_note: ({
    lowerBoundFeePercentage,
    pairFeeExample,
    upperBoundFeePercentage,
  }: Nodes<'lowerBoundFeePercentage' | 'pairFeeExample' | 'upperBoundFeePercentage'>) => (
    <VText>
      Ücret, <VText bold>Piyasa fiyatından takas</VText>&nbsp;için çifte göre {lowerBoundFeePercentage} ile{' '}
      {upperBoundFeePercentage} arasında değişir. Örneğin: {pairFeeExample}.
    </VText>
  ),
  // Differs from market_swap_fee_note in the bold order name alone and takes the same value names,
  // so the compiler cannot tell when the wrong one is used. This one is for orders at the user's
  // own price.
  limit_swap_fee_note: ({
    lowerBoundFeePercentage,
    pairFeeExample,
    upperBoundFeePercentage,
  }: Nodes<'lowerBoundFeePercentage' | 'pairFeeExample' | 'upperBoundFeePercentage'>) => (
    <VText>
      Ücret, <VText bold>Kendi fiyatınızdan takas</VText>&nbsp;için çifte göre {lowerBoundFeePercentage} ile{' '}
      {upperBoundFeePercentage} arasında değişir. Örneğin: {pairFeeExample}.
    </VText>
  ),
  // Takes no values but is still a function, so the markup with its link is built when it is
  // called and not when the module loads.
  swap_fee_note: () => (
    <VText>
      Takaslar <ExternalLink href="/post/24465-vantorix-launches-vantorix-liquidity">Vantorix Liquidity</ExternalLink>{' '}
      üzerinden yapılır. Ücreti onaylamadan önce görürsünüz.
    </VText>
  ),
  // Like market_swap_fee_note, but the range runs over pools instead of pairs. The value names
  // differ too, so arguments made for one do not fit the other.
  swap_fee_note1: ({
    lowerLimitFee,
    poolFeeExample,
    upperLimitFee,
  }: Nodes<'lowerLimitFee' | 'poolFeeExample' | 'upperLimitFee'>) => (
    <VText>
      Ücret, <VText bold>Piyasa fiyatından takas</VText>&nbsp;için havuza göre {lowerLimitFee} ile {upperLimitFee}{' '}
      arasında değişir. Örneğin: {poolFeeExample}.
    </VText>
  ),

  // The form
  order_type_market_price: 'Piyasa fiyatından',
  order_type_your_price: 'Kendi fiyatınızdan',
  swap_market_price_label: 'Piyasa fiyatı',
  swap_price_for_amount: 'Bu tutar için fiyat',
  more_information: 'Diğer ayrıntılar',
  swap_fee_info: 'Ücret',
  swap_route: 'Rota',
  destination_amount_notice: 'Bu bir tahmindir: Takasınız tamamlanana kadar fiyat değişebilir.',
  price_excluded_fee: 'Bu fiyata ücret dahil değildir.',
  price_include_fee_display: 'Ücret dahil fiyat',
  your_max_slippage: 'Fiyat ne kadar oynayabilir',
  min_received_amount: 'En az alacağınız',
  slippage_tolerance_required: 'Fiyatın ne kadar oynayabileceğini girin.',
  slippage_tolerance_invalid: '0 üzerinde, en fazla 50 olan bir yüzde girin.',
  slippage_tolerance_warning_fail: 'Takasınız gerçekleşmeyebilir: Fiyat çoğu zaman bundan fazla oynar.',
  slippage_tolerance_warning_frontrun: 'Şu anda gördüğünüzden çok daha kötü bir fiyat alabilirsiniz.',
  agree_to_swap_with_worse_price: 'Bu daha kötü fiyatı kabul ediyorum',
  pair_not_supported_title: 'Bu çift kullanılamıyor',
  pair_not_supported_introduction: 'Şu anda bu ikisi takas edilemiyor. Başka bir coin seçin.',
  swap_confirm_at_once: 'Piyasa sizin fiyatınızdan daha iyi; takasınız hemen, sizin fiyatınızdan yapılmalı.',
  swap_confirm_at_market: 'Piyasa sizin fiyatınızda, takasınız hemen yapılmalı.',
  swap_confirm_with_your_price: 'Takasınız, piyasa fiyatınıza ulaşana kadar bekler.',
  swap_order_being_processed: 'Takas emriniz verildi ama henüz tamamlanmadı.',
  chart_view_fullscreen: 'Tam ekran',
  forum_all_tab: 'Tümü',
  top_coins: 'Öne çıkan coinler',
  fiat_currencies: 'Para birimleri',
  qbs_voucher_cash_back: 'Para iadesi',
  qbs_voucher_does_not_enough_minimun_volume: 'Bu takas kuponunuz için çok küçük.',
  voucher: 'Kupon',
  voucher_choose: 'Kupon seçin',
  voucher_use: 'Kullan',
  voucher_leave: 'Kullanma',
  // least is the smallest swap the voucher applies to, most the cap on what is paid back: '100
  // USDT' and '5 USDT' give "100 USDT ve üzeri, en fazla 5 USDT iade".
  voucher_terms: ({ least, most }: Values<'least' | 'most'>) => `${least} ve üzeri, en fazla ${most} iade`,
  voucher_until: ({ time }: Values<'time'>) => `Son tarih: ${time}`,
  swap_page_note: 'Bir coinden diğerine, piyasa fiyatından veya kendi fiyatınızdan.',
  swap_price_chart: 'Fiyat grafiği',
  swap_choose_coin: 'Coin seçin',
  swap_kinds_explained:
    'Piyasa fiyatından: Takasınız hemen yapılır. Kendi fiyatınızdan: Piyasa sizin belirlediğiniz fiyata ulaşana kadar bekler.',
  swap_chart_time: 'Ne kadar geriye',
  day: 'Gün',
  week: 'Hafta',
  month: 'Ay',
  year: 'Yıl',
  swap_slippage_explained:
    'Takasınız yoldayken fiyatlar oynar. Fiyat bundan fazla kötüleşirse takas durur ve takas edilmeyen kısım cüzdanınızda kalır.',
  // The second sentence has the amount without the coin, so the amount needs its own unit: '20
  // USDT' gives "Önce 20 USDT yatırmak ister misiniz?"
  swap_deposit_first: ({ amount, coin }: Values<'amount' | 'coin'>) =>
    `Bu takas için yeterli kullanılabilir ${coin} bakiyeniz yok. Önce ${amount} yatırmak ister misiniz?`,
  swap_from: 'Verdiğiniz',
  swap_other_coin: 'Başka birini seç',
  swap_you_have: ({ amount }: Values<'amount'>) => `Kullanılabilir: ${amount}`,
  // amount is the shortfall, not the whole sum: with 30 USDT available for a swap of 50, pass '20
  // USDT'.
  swap_you_lack: ({ amount }: Values<'amount'>) => `${amount} daha gerekiyor. Sonraki adımda yatırabilirsiniz.`,
  swap_turn_round: 'Takası tersine çevir',
  swap_about_fee_included: 'Yaklaşık, ücret dahil',
  swap_before_fee: 'Ücretten önce',
  swap_own_price: 'Fiyatınız',
  swap_use_market_price: 'Piyasa fiyatını kullan',
  // The percent sign is written here, in front as Turkish has it, so percentage must be a bare
  // number: '5' and '100 USDT' give "100 USDT olan piyasa fiyatının %5 üstünde". Passing '%5'
  // would double the sign.
  swap_above_market: ({ percentage, price }: Values<'percentage' | 'price'>) =>
    `${price} olan piyasa fiyatının %${percentage} üstünde`,
  // The direction sits in the wording, so percentage is the distance without a minus: a price of
  // 95 against a market of 100 is passed as '5'.
  swap_below_market: ({ percentage, price }: Values<'percentage' | 'price'>) =>
    `${price} olan piyasa fiyatının %${percentage} altında`,
  // Has no percentage, so the caller must pick this case out itself. Tiny differences count too:
  // 0,001 rounded to two decimals would otherwise read as %0,00 above or below.
  swap_at_market: ({ price }: Values<'price'>) => `Piyasa fiyatıyla aynı: ${price}`,
  swap_fee_inside: 'Ücret, dahil',
  swap_price_may_move: 'Fiyat hâlâ şu kadar oynayabilir',
  swap_change_slippage: 'Fiyatın ne kadar oynayabileceğini değiştir',
  swap_best_way: ({ amount }: Values<'amount'>) => `${amount} için en iyi yol`,
  swap_no_price: 'Şu anda bu tutar için fiyat yok. Başka bir tutar deneyin.',
  swap_least: ({ amount }: Values<'amount'>) => `Takas edebileceğiniz en düşük tutar ${amount}.`,
  // amount is the most that can be swapped at this moment. It depends on the market, so an old
  // value misleads.
  swap_most: ({ amount }: Values<'amount'>) => `Şu anda bu kadarını alan yok. ${amount} veya daha azını deneyin.`,
  swap_old_price: 'Yeni fiyat gelmiyor, son fiyatlar da çok eski. Bağlantı gelince yenilerini göstereceğiz.',
  swap_check: 'Takasınızı kontrol edin',
  swap_check_order: 'Emrinizi kontrol edin',
  swap_get_about: 'Yaklaşık alacağınız',
  swap_given_for: ({ amount }: Values<'amount'>) => `Ödeyeceğiniz: ${amount}`,
  swap_now: ({ amount }: Values<'amount'>) => `${amount} takas et`,
  swap_price: 'Fiyat',
  // percentage is a bare number here as well. The case ending hangs on the fixed word oranından,
  // so the sentence is right for any figure; an ending on the figure itself would vary, as in
  // %1'den and %3'ten.
  swap_keeps_coins: ({ coin, percentage }: Values<'coin' | 'percentage'>) =>
    `Fiyat %${percentage} oranından fazla kötüleşirse takas durur. Takas edilmeyen ${coin} cüzdanınızda kalır.`,
  // For an order that has to wait for its price. coin is the coin being given, since that is what
  // stays locked.
  swap_stays_locked: ({ coin }: Values<'coin'>) =>
    `Piyasa fiyatınıza ulaşana kadar ${coin} kilitli kalır. Emri istediğiniz zaman iptal edebilirsiniz.`,
  // For an order that could go through at once: the coin stays locked if the price moves away
  // first, and until it returns. swap_stays_locked would announce a wait that may not happen.
  swap_locked_if_price_moves: ({ coin }: Values<'coin'>) =>
    `Fiyat önce oynarsa, geri gelene kadar ${coin} kilitli kalır. Emri istediğiniz zaman iptal edebilirsiniz.`,
  swap_show_order: 'Verilince emri göster',
  swap_price_moved: ({ amount }: Values<'amount'>) => `Fiyat değişti. Şimdi yaklaşık ${amount} alırsınız.`,
  swap_take_new_price: 'Yeni tutarı kontrol et',

  // Orders
  type: 'Tür',
  amount_to_be_paid: 'Sizden giden',
  received_amount: 'Size gelen',
  destination_amount_after_fee: 'Ücretten sonra size gelen',
  destination_fee_amount: 'Ücret',
  executed_price: 'Fiyat',
  matched: 'Gerçekleşen',
  start_time: 'Verilme',
  executed_time: 'Tamamlanma',
  changed: 'Değişim',
  amount_changed_explanation: 'Şimdi geri takas etseniz kazanacağınız veya kaybedeceğiniz.',
  swap_back_now: 'Şimdi geri takas et',
  swap_open_orders: 'Açık emirler',
  swap_stop_order_confirm: 'Bu emir iptal edilsin mi? Henüz takas edilmeyen kısım cüzdanınıza geri döner.',
  swap_keep_order: 'Sürdür',
  // amount is the full sum needed to swap back, and the reader is asked to deposit what is missing
  // from it. swap_you_lack, by contrast, wants the shortfall itself.
  swap_back_deposit_first: ({ amount }: Values<'amount'>) =>
    `Geri takas etmek için cüzdanınızda kullanılabilir ${amount} olmalı. Önce eksik kısmı yatırın.`,
  swap_limit_estimate_explanation: 'Kendi fiyatınızdan, ücret düşüldükten sonra alacağınız.',
  swap_order_usual_time: 'Genelde bir dakika içinde tamamlanır.',
  swap_order_rest_waits: 'Bir kısmı takas edildi. Kalanı, piyasa fiyatınıza ulaşana kadar bekler.',
  swap_order_filled_note: ({ coin }: Values<'coin'>) => `${coin} cüzdanınıza geçti.`,
  // Takes the place of swap_order_filled_note when the coins bought were meant for a position,
  // where pointing to the wallet would be wrong.
  swap_order_in_pool_note: ({ coin }: Values<'coin'>) => `${coin} pozisyonunuz içindi.`,
  swap_order_see_position: 'Pozisyonunuzu görün',
  swap_order_not_done: ({ amount }: Values<'amount'>) => `${amount} takasınız gerçekleşmedi.`,
  // amount is the size of the whole order, not the part done: with 4 of 10 swapped, pass 10.
  swap_order_partly_done: ({ amount }: Values<'amount'>) => `${amount} takasınızın yalnızca bir kısmı gerçekleşti.`,
  // Tells what became of the rest, so coin is the coin given and not the one bought.
  swap_order_returned_note: ({ coin }: Values<'coin'>) => `Takas edilmeyen ${coin} cüzdanınıza geri döndü.`,
  swap_order_you_got: 'Aldığınız',
  swap_order_you_get_about: 'Yaklaşık alacağınız',
  swap_order_step_placed: 'Emir verildi',
  swap_order_step_price: 'Fiyatınız bekleniyor',
  swap_order_step_swapping: 'Takas ediliyor',
  swap_order_step_got: ({ coin }: Values<'coin'>) => `${coin} alırsınız`,
  swap_order_may_leave: 'Bu sayfadan ayrılabilirsiniz. Takas devam eder.',
  close_order: 'Emri iptal et',
  swap_detail_show_more: 'Daha fazla göster',
  swap_detail_show_less: 'Daha az göster',
  swap_history_open_at: 'Verilme',
  swap_history_close_at: 'Tamamlanma',
  swap_history_opening: 'Açık',
  swap_history_closed: 'Kapalı',
  swap_history_followed: 'Takip edilen',
  swap_history_all_pairs: 'Tüm çiftler',
  swap_history_search_pair: 'Bir çift seçin',
  status_placing: 'Veriliyor',
  status_executing: 'Sürüyor',
  status_filled: 'Tamamlandı',
  status_stopping: 'İptal ediliyor',

  // Pools
  all_pools: 'Tüm havuzlar',
  pool: 'Havuz',
  // The fee brings its own percent sign: '%0,3' gives "%0,3 ücret".
  pool_fee: ({ fee }: Values<'fee'>) => `${fee} ücret`,
  pool_liquidity: 'Havuzdaki',
  pool_volume: '24 saatlik hacim',
  pool_price_now: 'Şu anki fiyat',
  pool_price_lowest: 'En düşük fiyat',
  pool_price_highest: 'En yüksek fiyat',
  pool_price_range: 'Fiyat aralığı',
  pool_usual_range: 'Olağan aralığı kullan',
  // pair is the unit of the lowest and highest price, so its order must match the prices entered:
  // 3.000 as USDT/ETH and as ETH/USDT are very different ranges.
  pool_range_note: ({ pair }: Values<'pair'>) => `Birim: ${pair}. Fiyat bu aralıkta kaldıkça ücret kazanırsınız.`,
  pool_range_backwards: 'En yüksek fiyat en düşükten büyük olmalı.',
  pool_choose_coin: 'Coin seçin',
  pool_not_enough: ({ coin }: Values<'coin'>) => `Yeterli kullanılabilir ${coin} bakiyeniz yok.`,
  pool_no_price: 'Şu anda bu tutarın bir kısmı takas edilemiyor. Başka bir tutar girin veya iki coini de ekleyin.',
  pool_leaves_wallet: 'Cüzdanınızdan çıkan',
  pool_swapped_first: 'Önce takas edilen',
  pool_rest_returns: 'Siz başlamadan fiyat oynarsa havuza gerekmeyen kısım cüzdanınıza geri döner.',
  amm_positions_open: 'Açık',
  amm_positions_closed: 'Kapalı',
  amm_positions_log_in: 'Havuzlarda neyiniz olduğunu görmek için giriş yapın.',
  amm_position_in_pool: 'Havuzdaki',
  amm_position_earned: 'Kazanılan ücretler',
  amm_position_returned: 'Cüzdanınıza dönen',
  amm_position_opened: 'Açılış',
  amm_position_closed: 'Kapanış',
  amm_position_ref: 'Numara',
  amm_position_remove: 'Çek',
  amm_position_harvest: 'Ücretleri topla',
  apr: 'APR',
  account_balance: 'Kullanılabilir',
  add_liquidity_successfully: 'Coinleriniz havuza gidiyor.',
  amm_position_awaiting: 'Bekliyor',
  amm_position_starting: 'Açılıyor',
  amm_position_started: 'Kazanıyor',
  amm_position_inactive: 'Kazanmıyor',
  amm_position_stopping: 'Kapatılıyor',
  amm_position_verifying: 'Kontrol ediliyor',
  amm_position_stopped: 'Kapalı',
  amm_position_aborted: 'Açılmadı',
  amm_position_remove_confirm: 'Bu pozisyondaki tüm coinlerinizi çekmek istiyor musunuz?',
  amm_position_harvest_confirm: 'Kazandığınız ücretleri toplamak istiyor musunuz?',
  you_will_receive: 'Yaklaşık alacağınız',
  detailed: 'Daha fazla bilgi',
  liquidity_question_1: 'Likidite havuzu nedir?',
  liquidity_answer_1:
    'Birçok kişinin birlikte doldurduğu, iki coinlik bir kasa. Takas yapan, bir coini alır, diğerini koyar ve ücret öder.',
  liquidity_question_2: 'Bununla nasıl kazanırım?',
  liquidity_answer_2:
    'Havuzdaki her takas bir ücret öder. Bu ücret, fiyat aralığı o anki fiyatı kapsayan herkes arasında paylaşılır.',
  liquidity_question_3: 'Vantorix Liquidity nedir?',
  liquidity_question_4: 'Fiyat aralığı nedir?',
  liquidity_answer_4:
    'Coinlerinizin takaslara katıldığı fiyatlar. Dar bir aralık, fiyat içinde kaldıkça daha çok kazandırır; fiyat dışına çıkınca hiç kazandırmaz.',
  liquidity_question_5: 'Coinlerimi ne zaman çekebilirim?',
  liquidity_answer_5:
    'Her zaman. İki coindeki payınızı, kazandığınız ücretlerle birlikte geri alırsınız. Değeri koyduğunuzdan az olabilir.',
  liquidity_question_6: 'APR ne demek?',
  liquidity_answer_6:
    'Havuzun son günlerdeki ücretlerinin bir yılda ulaşacağı oran. Sürekli değişir ve bir vaat değildir.',
  liquidity_question_7: 'Geçici kayıp nedir?',
  // The key of the value says usd, but no currency sign is printed; the value has to bring it
  // along.
  you_are_providing_liquidity_to_pool: ({
    pool_name,
    position_value_usd,
  }: Nodes<'pool_name' | 'position_value_usd'>) => (
    <VText>
      <VText>
        {pool_name} havuzuna {position_value_usd} likidite sağlıyorsunuz.
      </VText>
    </VText>
  ),
  started_position_title: ({ pool_name }: Values<'pool_name'>) => `${pool_name} pozisyonunuz açık`,
  processing_position_title: ({ pool_name }: Values<'pool_name'>) => `${pool_name} pozisyonunuz açılıyor`,
  stopping_position_title: ({ pool_name }: Values<'pool_name'>) => `${pool_name} pozisyonunuz kapatılıyor`,
  stopped_position_title: ({ pool_name }: Values<'pool_name'>) => `${pool_name} pozisyonunuz kapalı`,
  // For a position that never opened. stopped_position_title is for one that was open and then
  // closed, the same line that amm_position_aborted and amm_position_stopped draw.
  aborted_position_title: ({ pool_name }: Values<'pool_name'>) => `${pool_name} pozisyonunuz açılamadı`,
  // The sign is in the sentence, so '5' gives "yılda ek %5". This is the extra from the campaign;
  // the total yield would be the wrong value.
  dual_bonus_info: ({ bonus_apr }: Values<'bonus_apr'>) =>
    `Kampanyamız sürerken yılda ek %${bonus_apr} kazanabilirsiniz.`,
  // Answers liquidity_question_3. It needs bold text and is therefore a function, so code that
  // goes through the numbered answers has to handle both kinds: 1, 2, 4, 5 and 6 are strings, 3
  // and 7 must be called.
  liquidity_answer_3: () => (
    <VText>
      <VText bold>Vantorix Liquidity</VText>, bir havuza likidite ekleyerek <VText bold>pasif gelir kazanmanızı</VText>
      &nbsp;sağlar. Her havuzda iki token vardır: iki coin veya bir coin ile bir para birimi (VND/NGN/MYR/INR/…). Amaç,
      borsadaki en iyi fiyatlar ve büyük tutarlar alınıp satılırken daha az fiyat kaymasıdır.
    </VText>
  ),
  // The newline strings make the gap between the paragraphs, as JSX drops line breaks of the
  // source. The loss described is measured against holding: coins worth 100 on withdrawal that
  // would be worth 105 in the wallet are a loss of 5, before the fees earned.
  liquidity_answer_7: () => (
    <VText>
      <P>
        Geçici kayıp, likidite sağlarken aldığınız bir risktir. Coinler havuzdayken aralarındaki kur değişirse,
        çektiğiniz tutar coinleri cüzdanınızda tutmuş olmanıza göre daha az edebilir. Coinlerin kendi fiyatı düşerse onu
        da kaybedersiniz.
      </P>
      {'\n'}
      {'\n'}
      <P>
        Havuzdan kazandığınız işlem ücretleri bunu karşılayıp yine de kâr bırakabilir, ama bunu kimse vaat edemez.
        Koyduğunuzdan azını geri alabilirsiniz.
      </P>
    </VText>
  ),
};
