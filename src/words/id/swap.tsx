/*
 * Supplies the Indonesian wording for coin swaps, swap orders and liquidity pools as one object.
 * Fixed wording is a plain string that a caller reads directly, while wording with gaps or markup
 * is a function that the caller has to invoke. Values typed with Nodes are placed in JSX, and
 * values typed with Values go into template strings, where an element object would print as
 * [object Object]. Nothing here calculates, rounds or formats: amounts and percentages appear
 * exactly as passed, and the caller picks the entry that suits the state of an order or position.
 * The entries share no state, so they can be used in any order.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, P, VText } from '@/ui/markup';
import type { swap as english } from '../en/swap';

/**
 * The table is checked against a type built from the English one, so keys and parameter names have
 * to be weighed against that table before they change here. The English table comes in through a
 * type-only import, so none of it is loaded at run time.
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
      Tukar{' '}
      <VText bold>
        <VText color="primary">{sourceAmount}</VText>&nbsp;{sourceCoin}
      </VText>
      &nbsp;dengan{' '}
      <VText bold>
        <VText color="primary">{destinationAmount}</VText>&nbsp;{destinationCoin}
      </VText>
      ?
    </VText>
  ),
  // There is no separate gap for a coin name, so both amounts have to bring their own: "2 ETH" and
  // "100 USDT" give "Anda menukar 2 ETH dengan 100 USDT". The source amount is printed first
  // although it is the second parameter; the names decide, not the order.
  you_swap_coin: ({
    formattedDestinationAmount,
    formattedSourceAmount,
  }: Values<'formattedDestinationAmount' | 'formattedSourceAmount'>) =>
    `Anda menukar ${formattedSourceAmount} dengan ${formattedDestinationAmount}`,
  // The price is stated as source currency per unit of destination currency. For 100 USDT spent on
  // 2 ETH the matching price is 100 / 2 = 50, shown as "50 USDT/ETH". The caller has to work this
  // out, since a price the other way round would be printed with the same unit. The non-breaking
  // spaces keep each number on one line with its currency.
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
      Deposit Anda sebesar <VText bold>{source_coin_amount}</VText>&nbsp;{source_coin_currency} untuk membeli{' '}
      <VText bold>{destination_coin_amount}</VText>&nbsp;{destination_coin_currency} dengan harga {price}&nbsp;
      {source_coin_currency}/{destination_coin_currency} sudah selesai.
    </VText>
  ),
  // Price and amount are passed separately and not compared, so both have to come from the same
  // quote. For 100 USDT, a new price of 40 belongs with a new amount of 2.5, because 100 / 40 =
  // 2.5. The amount is in the destination currency, the price in source per destination.
  new_destination_coin_amount_warning: ({
    destination_coin_currency,
    new_destination_coin_amount,
    new_price,
    source_coin_currency,
  }: Nodes<'destination_coin_currency' | 'new_destination_coin_amount' | 'new_price' | 'source_coin_currency'>) => (
    <VText>
      Harganya sekarang <VText bold>{new_price}</VText>&nbsp;{source_coin_currency}/{destination_coin_currency}. Jika
      Anda melanjutkan, Anda akan menerima <VText bold>{new_destination_coin_amount}</VText>&nbsp;
      {destination_coin_currency}.
    </VText>
  ),
  // The sentence adds no percent sign, so the value must carry one: "5%" gives "Harga Anda 5%
  // lebih buruk daripada harga pasar." The word "buruk" already gives the direction, so a minus
  // sign would be misleading.
  limit_order_price_warning: ({ formattedPercentage }: Values<'formattedPercentage'>) =>
    `Harga Anda ${formattedPercentage} lebih buruk daripada harga pasar.`,
  // With the market at 100, selling at 105 or buying at 95 makes someone a maker by this
  // definition, since both prices are better for the person who places the order.
  maker_swap_legend: () => (
    <VText>
      <VText bold>Maker</VText>: orang yang membuat pesanan "Tukar dengan harga Anda" dengan harga yang lebih baik
      daripada pasar, yaitu menjual lebih tinggi atau membeli lebih rendah. Ini bagian pesanan yang tidak langsung
      terpenuhi.
    </VText>
  ),
  // The counterpart to the maker text: with the market at 100, an own-price order to sell at 95 or
  // to buy at 105 counts as taking, as does an order at the market price. The two definitions lean
  // on each other, so change them together.
  taker_swap_legend: () => (
    <VText>
      <VText bold>Taker</VText>: orang yang membuat pesanan "Tukar dengan harga pasar", atau pesanan "Tukar dengan harga
      Anda" dengan harga yang lebih buruk daripada pasar. Ini bagian pesanan yang langsung terpenuhi.
    </VText>
  ),
  // The bounds are printed without a unit, so they need their percent signs. The example is one
  // ready-made piece that has to name the pair as well as its fee.
  market_swap_fee_note: ({
    lowerBoundFeePercentage,
    pairFeeExample,
    upperBoundFeePercentage,
  }: Nodes<'lowerBoundFeePercentage' | 'pairFeeExample' | 'upperBoundFeePercentage'>) => (
    <VText>
      Biaya <VText bold>Tukar dengan harga pasar</VText>: dari {lowerBoundFeePercentage} sampai{' '}
      {upperBoundFeePercentage}, tergantung pasangannya. Contoh: {pairFeeExample}.
    </VText>
  ),
  // Takes the same values as the market-price note, but for orders at the user's own price. The
  // comma at the start of a line still sits directly after the upper bound, because JSX drops a
  // line break together with its indentation.
  limit_swap_fee_note: ({
    lowerBoundFeePercentage,
    pairFeeExample,
    upperBoundFeePercentage,
  }: Nodes<'lowerBoundFeePercentage' | 'pairFeeExample' | 'upperBoundFeePercentage'>) => (
    <VText>
      Biaya <VText bold>Tukar dengan harga Anda</VText>: dari {lowerBoundFeePercentage} sampai {upperBoundFeePercentage}
      , tergantung pasangannya. Contoh: {pairFeeExample}.
    </VText>
  ),
  // The explicit space before the link is needed: JSX would swallow the line break, and the link
  // would touch the word before it. The link path starts with a slash, so it resolves against the
  // site the page is on.
  swap_fee_note: () => (
    <VText>
      Penukaran berjalan lewat{' '}
      <ExternalLink href="/post/24465-vantorix-launches-vantorix-liquidity">Vantorix Liquidity</ExternalLink>. Anda
      melihat biayanya sebelum mengonfirmasi.
    </VText>
  ),
  // Has the same heading as market_swap_fee_note but says that the fee depends on the pool, not
  // the pair. The parameter names differ too, so the two cannot be exchanged without changing the
  // caller.
  swap_fee_note1: ({
    lowerLimitFee,
    poolFeeExample,
    upperLimitFee,
  }: Nodes<'lowerLimitFee' | 'poolFeeExample' | 'upperLimitFee'>) => (
    <VText>
      Biaya <VText bold>Tukar dengan harga pasar</VText>: dari {lowerLimitFee} sampai {upperLimitFee}, tergantung
      poolnya. Contoh: {poolFeeExample}.
    </VText>
  ),

  // The form
  order_type_market_price: 'Dengan harga pasar',
  order_type_your_price: 'Dengan harga Anda',
  swap_market_price_label: 'Harga pasar',
  swap_price_for_amount: 'Harga untuk jumlah ini',
  more_information: 'Detail lainnya',
  swap_fee_info: 'Biaya',
  swap_route: 'Rute',
  destination_amount_notice: 'Ini perkiraan: harga bisa berubah sampai penukaran Anda selesai.',
  price_excluded_fee: 'Harga ini belum termasuk biaya.',
  price_include_fee_display: 'Harga termasuk biaya',
  your_max_slippage: 'Batas perubahan harga',
  min_received_amount: 'Minimal yang Anda terima',
  slippage_tolerance_required: 'Masukkan batas perubahan harga.',
  slippage_tolerance_invalid: 'Masukkan persentase di atas 0, paling banyak 50.',
  slippage_tolerance_warning_fail: 'Penukaran Anda mungkin gagal: harga sering berubah lebih dari ini.',
  slippage_tolerance_warning_frontrun: 'Harga yang Anda dapat bisa jauh lebih buruk daripada yang Anda lihat sekarang.',
  agree_to_swap_with_worse_price: 'Saya menerima harga yang lebih buruk ini',
  pair_not_supported_title: 'Pasangan ini tidak tersedia',
  pair_not_supported_introduction: 'Kedua koin ini sedang tidak bisa ditukar. Pilih koin lain.',
  swap_confirm_at_once:
    'Harga pasar lebih baik daripada harga Anda, jadi penukaran seharusnya langsung dilakukan, dengan harga Anda.',
  swap_confirm_at_market: 'Harga pasar sama dengan harga Anda, jadi penukaran seharusnya langsung dilakukan.',
  swap_confirm_with_your_price: 'Penukaran Anda menunggu sampai pasar mencapai harga Anda.',
  swap_order_being_processed: 'Pesanan tukar Anda sudah dibuat, tetapi belum selesai.',
  chart_view_fullscreen: 'Layar penuh',
  forum_all_tab: 'Semua',
  top_coins: 'Koin teratas',
  fiat_currencies: 'Mata uang',
  qbs_voucher_cash_back: 'Cashback',
  qbs_voucher_does_not_enough_minimun_volume: 'Penukaran ini terlalu kecil untuk voucher Anda.',
  voucher: 'Voucher',
  voucher_choose: 'Pilih voucher',
  voucher_use: 'Pakai',
  voucher_leave: 'Jangan pakai',
  // The first value is the smallest swap that counts and the second the cap on the cashback.
  // Swapped values would still read as a valid sentence.
  voucher_terms: ({ least, most }: Values<'least' | 'most'>) => `Mulai ${least}, cashback hingga ${most}`,
  // The time is inserted as it comes, so it has to be formatted for the reader beforehand.
  voucher_until: ({ time }: Values<'time'>) => `Sampai ${time}`,
  swap_page_note: 'Satu koin ke koin lain, dengan harga pasar atau harga Anda sendiri.',
  swap_price_chart: 'Grafik harga',
  swap_choose_coin: 'Pilih koin',
  swap_kinds_explained:
    'Dengan harga pasar: penukaran langsung dilakukan. Dengan harga Anda: penukaran menunggu sampai pasar mencapai harga yang Anda tentukan.',
  swap_chart_time: 'Rentang waktu',
  day: 'Hari',
  week: 'Minggu',
  month: 'Bulan',
  year: 'Tahun',
  swap_slippage_explained:
    'Harga bergerak selama penukaran diproses. Jika harga memburuk lebih dari batas ini, penukaran berhenti, dan yang belum ditukar tetap di dompet Anda.',
  // The coin opens the sentence and the amount stands alone in the question, so the amount needs
  // its own coin name, as in "Deposit 2 ETH dulu?".
  swap_deposit_first: ({ amount, coin }: Values<'amount' | 'coin'>) =>
    `${coin} Anda yang tersedia tidak cukup untuk penukaran ini. Deposit ${amount} dulu?`,
  swap_from: 'Dari',
  swap_other_coin: 'Pilih yang lain',
  // Shows the available balance, not what is missing; the next entry covers that.
  swap_you_have: ({ amount }: Values<'amount'>) => `Tersedia: ${amount}`,
  // Expects the shortfall, not the full amount. With 3 ETH available and 5 ETH needed, pass "2
  // ETH", which gives "Masih kurang 2 ETH."
  swap_you_lack: ({ amount }: Values<'amount'>) =>
    `Masih kurang ${amount}. Anda bisa mendepositkannya di langkah berikutnya.`,
  swap_turn_round: 'Balik arah penukaran',
  swap_about_fee_included: 'Perkiraan, termasuk biaya',
  swap_before_fee: 'Sebelum biaya',
  swap_own_price: 'Harga Anda',
  swap_use_market_price: 'Pakai harga pasar',
  // Here the percent sign is part of the text, unlike in limit_order_price_warning. Pass "5", not
  // "5%", or the sign appears twice.
  swap_above_market: ({ percentage, price }: Values<'percentage' | 'price'>) =>
    `${percentage}% di atas harga pasar ${price}`,
  // The direction lies in the words, so the percentage has to be passed without a minus: a price
  // of 97 against a market of 100 needs "3".
  swap_below_market: ({ percentage, price }: Values<'percentage' | 'price'>) =>
    `${percentage}% di bawah harga pasar ${price}`,
  // Covers the case between the two above, where a difference of 0% would say nothing, so it takes
  // no percentage.
  swap_at_market: ({ price }: Values<'price'>) => `Sama dengan harga pasar ${price}`,
  swap_fee_inside: 'Biaya, sudah termasuk',
  swap_price_may_move: 'Harga masih bisa berubah hingga',
  swap_change_slippage: 'Ubah batas perubahan harga',
  // The amount is what the user gives, since the route depends on how much is swapped.
  swap_best_way: ({ amount }: Values<'amount'>) => `Rute terbaik untuk ${amount} Anda`,
  swap_no_price: 'Belum ada harga untuk jumlah ini. Coba jumlah lain.',
  // The limit is inclusive: an amount equal to it is still enough.
  swap_least: ({ amount }: Values<'amount'>) => `Penukaran minimal ${amount}.`,
  // This limit is inclusive as well, because the text suggests the amount itself or less.
  swap_most: ({ amount }: Values<'amount'>) =>
    `Saat ini tidak ada yang menerima sebanyak itu. Coba ${amount} atau kurang.`,
  swap_old_price:
    'Harga terbaru belum masuk, dan harga terakhir sudah terlalu lama. Harga baru tampil begitu tersambung lagi.',
  swap_check: 'Periksa penukaran Anda',
  swap_check_order: 'Periksa pesanan Anda',
  swap_get_about: 'Anda menerima sekitar',
  // Takes the source side of the swap, the amount that leaves the wallet.
  swap_given_for: ({ amount }: Values<'amount'>) => `Anda membayar ${amount}`,
  // In "Tukar 2 ETH" the object of the verb is what is given up, so this needs the source amount
  // too.
  swap_now: ({ amount }: Values<'amount'>) => `Tukar ${amount}`,
  swap_price: 'Harga',
  // The coin is the one being sold, because it is the unswapped rest that stays in the wallet. The
  // percentage comes without its sign.
  swap_keeps_coins: ({ coin, percentage }: Values<'coin' | 'percentage'>) =>
    `Jika harga memburuk lebih dari ${percentage}%, penukaran berhenti. ${coin} yang belum ditukar tetap di dompet Anda.`,
  // For an order that has to wait: the coin is the one being sold, which stays locked until the
  // price is reached or the order is cancelled.
  swap_stays_locked: ({ coin }: Values<'coin'>) =>
    `${coin} Anda tetap terkunci sampai pasar mencapai harga Anda. Anda bisa membatalkan pesanan ini kapan saja.`,
  // For an order that could be filled at once. The locking is conditional here, on the price
  // moving away first, whereas the entry above states it as certain.
  swap_locked_if_price_moves: ({ coin }: Values<'coin'>) =>
    `Jika harga lebih dulu berubah, ${coin} Anda tetap terkunci sampai harganya kembali. Anda bisa membatalkan pesanan ini kapan saja.`,
  swap_show_order: 'Tampilkan pesanan setelah dibuat',
  // Pass the amount from the new quote. The old amount is not mentioned, so nothing in the
  // sentence would reveal a mix-up.
  swap_price_moved: ({ amount }: Values<'amount'>) => `Harga sudah berubah. Sekarang Anda menerima sekitar ${amount}.`,
  swap_take_new_price: 'Periksa jumlah baru',

  // Orders
  type: 'Jenis',
  amount_to_be_paid: 'Anda membayar',
  received_amount: 'Anda menerima',
  destination_amount_after_fee: 'Diterima setelah biaya',
  destination_fee_amount: 'Biaya',
  executed_price: 'Harga',
  matched: 'Terpenuhi',
  start_time: 'Dibuat',
  executed_time: 'Selesai',
  changed: 'Perubahan',
  amount_changed_explanation: 'Untung atau rugi Anda jika ditukar balik sekarang.',
  swap_back_now: 'Tukar balik sekarang',
  swap_open_orders: 'Pesanan terbuka',
  swap_stop_order_confirm: 'Batalkan pesanan ini? Yang belum ditukar kembali ke dompet Anda.',
  swap_keep_order: 'Jangan batalkan',
  // Unlike swap_you_lack, this wants the whole amount needed to swap back. With 3 available and 5
  // needed, pass 5; the second sentence speaks of the shortfall without a number.
  swap_back_deposit_first: ({ amount }: Values<'amount'>) =>
    `Untuk menukar balik, Anda perlu ${amount} yang tersedia di dompet. Depositkan dulu kekurangannya.`,
  swap_limit_estimate_explanation: 'Yang Anda terima dengan harga Anda, setelah dipotong biaya.',
  swap_order_usual_time: 'Biasanya selesai dalam satu menit.',
  swap_order_rest_waits: 'Sebagian sudah ditukar. Sisanya menunggu sampai pasar mencapai harga Anda.',
  // The coin here is the one bought.
  swap_order_filled_note: ({ coin }: Values<'coin'>) => `${coin} sudah masuk ke dompet Anda.`,
  // For swaps whose result goes into a position, so it does not say that the coin has reached the
  // wallet.
  swap_order_in_pool_note: ({ coin }: Values<'coin'>) => `${coin} ini untuk posisi Anda.`,
  swap_order_see_position: 'Lihat posisi Anda',
  // The amount names the swap that failed as a whole.
  swap_order_not_done: ({ amount }: Values<'amount'>) => `Penukaran ${amount} Anda tidak berhasil.`,
  // Pass the full order, not the part that went through: if 4 of 10 were swapped, the sentence
  // needs 10.
  swap_order_partly_done: ({ amount }: Values<'amount'>) =>
    `Hanya sebagian dari penukaran ${amount} Anda yang berhasil.`,
  // The coin is the one sold, since the unswapped part is what comes back.
  swap_order_returned_note: ({ coin }: Values<'coin'>) =>
    `${coin} yang tidak jadi ditukar sudah kembali ke dompet Anda.`,
  swap_order_you_got: 'Anda menerima',
  swap_order_you_get_about: 'Anda akan menerima sekitar',
  swap_order_step_placed: 'Pesanan dibuat',
  swap_order_step_price: 'Menunggu harga Anda',
  swap_order_step_swapping: 'Sedang ditukar',
  // Worded as a step label, without a closing full stop, like the fixed step labels above it.
  swap_order_step_got: ({ coin }: Values<'coin'>) => `Anda menerima ${coin}`,
  swap_order_may_leave: 'Anda boleh meninggalkan halaman ini. Penukaran tetap berjalan.',
  close_order: 'Batalkan pesanan',
  swap_detail_show_more: 'Tampilkan lebih banyak',
  swap_detail_show_less: 'Tampilkan lebih sedikit',
  swap_history_open_at: 'Dibuat',
  swap_history_close_at: 'Selesai',
  swap_history_opening: 'Terbuka',
  swap_history_closed: 'Ditutup',
  swap_history_followed: 'Diikuti',
  swap_history_all_pairs: 'Semua pasangan',
  swap_history_search_pair: 'Pilih pasangan',
  status_placing: 'Sedang dibuat',
  status_executing: 'Sedang diproses',
  status_filled: 'Selesai',
  status_stopping: 'Sedang dibatalkan',

  // Pools
  all_pools: 'Semua pool',
  pool: 'Pool',
  // The fee needs its own percent sign, as the text adds none.
  pool_fee: ({ fee }: Values<'fee'>) => `Biaya ${fee}`,
  pool_liquidity: 'Isi pool',
  pool_volume: 'Volume 24 jam',
  pool_price_now: 'Harga sekarang',
  pool_price_lowest: 'Harga terendah',
  pool_price_highest: 'Harga tertinggi',
  pool_price_range: 'Rentang harga',
  pool_usual_range: 'Pakai rentang yang umum',
  // The pair serves as the unit of the price bounds, so it has to be written in the same direction
  // as the prices themselves.
  pool_range_note: ({ pair }: Values<'pair'>) =>
    `Dalam ${pair}. Anda mendapat biaya penukaran selama harga tetap di rentang ini.`,
  pool_range_backwards: 'Harga tertinggi harus di atas harga terendah.',
  pool_choose_coin: 'Pilih koin',
  // Takes one coin, so the caller has to decide which of the two to name when both fall short.
  pool_not_enough: ({ coin }: Values<'coin'>) => `${coin} Anda yang tersedia tidak cukup.`,
  pool_no_price: 'Sebagian dari jumlah ini sedang tidak bisa ditukar. Masukkan jumlah lain, atau tambahkan kedua koin.',
  pool_leaves_wallet: 'Keluar dari dompet Anda',
  pool_swapped_first: 'Ditukar dulu',
  pool_rest_returns: 'Jika harga berubah sebelum Anda mulai, yang tidak dibutuhkan pool kembali ke dompet Anda.',
  amm_positions_open: 'Terbuka',
  amm_positions_closed: 'Ditutup',
  amm_positions_log_in: 'Masuk untuk melihat koin Anda di pool.',
  amm_position_in_pool: 'Di dalam pool',
  amm_position_earned: 'Biaya yang Anda dapat',
  amm_position_returned: 'Kembali ke dompet Anda',
  amm_position_opened: 'Dibuka',
  amm_position_closed: 'Ditutup',
  amm_position_ref: 'Nomor referensi',
  amm_position_remove: 'Keluarkan',
  amm_position_harvest: 'Ambil hasil biaya',
  apr: 'APR',
  account_balance: 'Tersedia',
  add_liquidity_successfully: 'Koin Anda sedang masuk ke pool.',
  amm_position_awaiting: 'Menunggu',
  amm_position_starting: 'Sedang dibuka',
  amm_position_started: 'Menghasilkan',
  amm_position_inactive: 'Tidak menghasilkan',
  amm_position_stopping: 'Sedang ditutup',
  amm_position_verifying: 'Sedang diperiksa',
  amm_position_stopped: 'Ditutup',
  amm_position_aborted: 'Tidak jadi dibuka',
  amm_position_remove_confirm: 'Keluarkan semua koin Anda dari posisi ini?',
  amm_position_harvest_confirm: 'Ambil biaya penukaran yang sudah Anda dapat?',
  you_will_receive: 'Anda akan menerima sekitar',
  detailed: 'Pelajari lebih lanjut',
  liquidity_question_1: 'Apa itu pool likuiditas?',
  liquidity_answer_1:
    'Tempat berisi dua koin yang diisi banyak orang bersama-sama. Orang yang menukar mengambil satu koin, memasukkan yang lain, dan membayar biaya.',
  liquidity_question_2: 'Bagaimana saya mendapat hasil darinya?',
  liquidity_answer_2:
    'Setiap penukaran di pool dikenai biaya. Biaya itu dibagi kepada semua orang yang rentang harganya mencakup harga saat itu.',
  liquidity_question_3: 'Apa itu Vantorix Liquidity?',
  liquidity_question_4: 'Apa itu rentang harga?',
  liquidity_answer_4:
    'Harga-harga saat koin Anda ikut dalam penukaran. Rentang yang sempit menghasilkan lebih banyak selama harga ada di dalamnya, dan tidak menghasilkan apa-apa begitu harga keluar dari sana.',
  liquidity_question_5: 'Kapan saya bisa mengeluarkan koin saya?',
  liquidity_answer_5:
    'Kapan saja. Anda menerima kembali bagian Anda dari kedua koin, beserta biaya penukaran yang sudah Anda dapat. Nilainya bisa lebih kecil daripada yang Anda masukkan.',
  liquidity_question_6: 'Apa arti APR?',
  liquidity_answer_6:
    'Perkiraan hasil setahun, dihitung dari biaya di pool selama beberapa hari terakhir. Angkanya selalu berubah dan bukan janji.',
  liquidity_question_7: 'Apa itu kerugian tidak permanen (impermanent loss)?',
  // The text names no currency, so the value has to carry its sign or code. Both values may be
  // markup here, whereas the titles below need the pool name as text.
  you_are_providing_liquidity_to_pool: ({
    pool_name,
    position_value_usd,
  }: Nodes<'pool_name' | 'position_value_usd'>) => (
    <VText>
      <VText>
        Anda menyediakan likuiditas senilai {position_value_usd} di pool {pool_name}.
      </VText>
    </VText>
  ),
  // The first of five titles for the states of a position. Each takes the pool name alone, so the
  // caller chooses by state and can pass the same value to whichever title applies.
  started_position_title: ({ pool_name }: Values<'pool_name'>) => `Posisi Anda di ${pool_name} sudah terbuka`,
  processing_position_title: ({ pool_name }: Values<'pool_name'>) => `Posisi Anda di ${pool_name} sedang dibuka`,
  stopping_position_title: ({ pool_name }: Values<'pool_name'>) => `Posisi Anda di ${pool_name} sedang ditutup`,
  stopped_position_title: ({ pool_name }: Values<'pool_name'>) => `Posisi Anda di ${pool_name} sudah ditutup`,
  // Means that the position never opened, which is different from one that was opened and then
  // closed.
  aborted_position_title: ({ pool_name }: Values<'pool_name'>) => `Posisi Anda di ${pool_name} gagal dibuka`,
  // The percent sign and "per tahun" are in the text, so pass a bare yearly figure: "4" gives
  // "tambahan 4% per tahun".
  dual_bonus_info: ({ bonus_apr }: Values<'bonus_apr'>) =>
    `Selama kampanye berlangsung, Anda bisa mendapat tambahan ${bonus_apr}% per tahun.`,
  // Answers 3 and 7 are functions because they contain markup, while the other numbered answers
  // are strings. Code that goes through the questions by number has to handle both kinds. The
  // non-breaking space at the start of a line survives, where an ordinary one would be dropped
  // with the indentation.
  liquidity_answer_3: () => (
    <VText>
      Dengan <VText bold>Vantorix Liquidity</VText>, Anda bisa <VText bold>mendapat penghasilan pasif</VText>
      &nbsp;dengan menambahkan likuiditas ke pool. Setiap pool berisi dua token: dua koin, atau satu koin dan satu mata
      uang (VND/NGN/MYR/INR/…). Tujuannya adalah harga terbaik di bursa, dan selisih harga yang lebih kecil saat orang
      membeli atau menjual dalam jumlah besar.
    </VText>
  ),
  // The line breaks between the paragraphs are written as string expressions because JSX discards
  // those in the source. The text deliberately keeps the loss from a changed rate apart from the
  // loss when the coins themselves fall, so a shorter wording should still mention both.
  liquidity_answer_7: () => (
    <VText>
      <P>
        Kerugian tidak permanen adalah risiko yang Anda tanggung saat menyediakan likuiditas. Jika kurs antara kedua
        koin berubah selama ada di pool, nilai yang Anda keluarkan bisa lebih kecil daripada jika koinnya Anda simpan di
        dompet. Jika harga koinnya sendiri turun, Anda juga menanggung kerugian itu.
      </P>
      {'\n'}
      {'\n'}
      <P>
        Biaya penukaran yang Anda dapat dari pool bisa menutupnya dan masih menyisakan untung, tetapi tidak ada yang
        bisa menjanjikan itu. Yang Anda terima kembali bisa lebih kecil daripada yang Anda masukkan.
      </P>
    </VText>
  ),
};
