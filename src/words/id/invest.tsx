/*
 * Words investing, pool lending, investment funds and fixed-term loans in Indonesian. Plain
 * sentences are strings or functions returning strings; those with bold text or a clickable name
 * are functions that return JSX built from VText and P. That split decides the parameter types:
 * Values where the result is a template string, Nodes where the value is placed in markup.
 * Amounts, prices and percentages arrive already calculated and formatted, and the table keeps no
 * state. What the caller must get right is which figure it passes, because many sentences differ
 * only in direction, in the base of a percentage, or in whether the unit is already written.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { P, VText } from '@/ui/markup';
import type { invest as english } from '../en/invest';

/**
 * The annotation ties keys and parameters to the English table, so a key is renamed or given
 * another parameter in both tables together. The spelling of a key is part of that contract,
 * whatever it looks like.
 */
export const invest: Translated<typeof english> = {
  // Investments
  you_re_investing_form_title: ({ coinName }: Values<'coinName'>) => `Anda berinvestasi di ${coinName}`,
  // Expects the shortfall, not the full price: with 100 needed and 60 in the wallet, the value is
  // 40. No unit follows it in the sentence, so the formatted amount has to bring its own currency.
  not_enough_usdt_to_start_investment_msg: ({ formattedAmount }: Values<'formattedAmount'>) =>
    `Anda masih perlu ${formattedAmount} untuk memulai investasi ini.`,
  // The percent sign is written here, so the value is a bare, positive number: 45 for a fall of
  // 45%, not 0.45 or "45%". "Jika ada" has to stay, because repaying the loan can use up
  // everything the sale brings in.
  investment_liquidited_loss_warning: ({ liquidatedLossPercentage }: Nodes<'liquidatedLossPercentage'>) => (
    <VText>
      <VText>
        Jika harga koin turun sekitar <VText bold>{liquidatedLossPercentage}%</VText>, kami menutup investasi Anda untuk
        melunasi pinjaman, dan mengembalikan sisanya, jika ada, ke dompet Anda.
      </VText>
    </VText>
  ),
  // USDT is written into the sentence, so originalUsdtAmount comes without a unit, and coinAmount
  // likewise because coinName follows it. The non-breaking spaces keep each number on one line
  // with its unit. The explicit {' '} is needed because JSX drops the white space around a line
  // break, which would join "sebesar" to the amount.
  setup_auto_close_title: ({
    coinAmount,
    coinName,
    originalUsdtAmount,
  }: Nodes<'coinAmount' | 'coinName' | 'originalUsdtAmount'>) => (
    <VText>
      <P>
        Anda mengatur penutupan otomatis untuk <VText bold>{coinAmount}</VText>&nbsp;{coinName}, investasi sebesar{' '}
        <VText bold>{originalUsdtAmount}</VText>&nbsp;USDT
      </P>
    </VText>
  ),
  // downloadType completes the phrase after "dalam", so it names the form of the list, such as
  // CSV. As a node it may be text or an element, for instance a link.
  download_open_investments: ({ downloadType }: Nodes<'downloadType'>) => (
    <VText>Investasi terbuka dalam {downloadType}</VText>
  ),
  // The counterpart for closed investments; "ditutup" matches the label in
  // finalized_investments_list, so the reader recognises which list is meant.
  download_finalized_investments: ({ downloadType }: Nodes<'downloadType'>) => (
    <VText>Investasi yang ditutup dalam {downloadType}</VText>
  ),
  // One text serves investments with and without a loan, which is why the loan stands in an "if"
  // sentence. The order it tells is the order of payment: sale, loan, then wallet. If the coins
  // sell for 1.500 and the loan is 1.000, 500 reaches the wallet. coinName comes before
  // coinCurrency in the output, as in "Bitcoin (BTC)", and the two are matched by name, not
  // position.
  stop_instruction_content: ({ coinCurrency, coinName }: Values<'coinCurrency' | 'coinName'>) =>
    `Kami menjual ${coinName} (${coinCurrency}) Anda dengan harga pasar. Jika kami meminjami Anda uang, pinjaman itu dilunasi dulu. Sisanya masuk ke dompet Anda.`,

  // Outside exchanges for derivatives
  derivatives_kine_io_inform: ({ onClick }: { onClick: () => void }) => (
    <VText>
      Perdagangkan kontrak berjangka perpetual dengan leverage hingga 100x, likuiditas tanpa batas, dan selisih harga
      yang sangat kecil. Kunjungi{' '}
      <VText color="primary" onClick={onClick}>
        Kine Exchange
      </VText>
    </VText>
  ),
  // The table holds no address: the coloured name only calls the handler it is given, so where it
  // leads is the caller's choice. The {' '} before the name keeps it apart from "Kunjungi".
  derivatives_delta_exchange_inform: ({ onClick }: { onClick: () => void }) => (
    <VText>
      Perdagangkan derivatif dengan leverage hingga 100x. Kunjungi{' '}
      <VText color="primary" onClick={onClick}>
        Delta Exchange
      </VText>
    </VText>
  ),
  // Uses the same kind of handler as derivatives_delta_exchange_inform, but makes one sentence
  // with the name at its end. The leverage figure stands in both texts and has to stay equal.
  derivatives_notice_delta_exchange_li_2: ({ onClick }: { onClick: () => void }) => (
    <VText>
      Anda bisa bertransaksi dengan leverage hingga 100x di{' '}
      <VText color="primary" onClick={onClick}>
        Delta Exchange
      </VText>
    </VText>
  ),

  // Choosing a coin
  invest_title: 'Investasi koin',
  invest_note: 'Pilih koin dan jumlahnya. Anda bisa menutup investasi Anda kapan saja.',
  invest_risk: 'Harga koin bisa turun secepat naiknya. Investasikan hanya uang dingin: uang yang tidak Anda butuhkan.',
  invest_coin_closed: 'Ditutup untuk sementara',
  invest_coin_unavailable: 'Koin ini sedang tidak tersedia untuk investasi. Pilih yang lain.',
  invest_other_coin: 'Pilih koin lain',
  invest_whose_money: 'Uang siapa yang diinvestasikan',
  invest_own_money: 'Hanya uang Anda sendiri',
  invest_with_loan: '2x: kami meminjamkan jumlah yang sama kepada Anda',
  invest_coins_for: 'Anda membeli koin seharga',
  invest_loss_with_loan: ({ coin, price, loss, amount }: Values<'coin' | 'price' | 'loss' | 'amount'>) =>
    `Itu terjadi saat harga 1\u00a0${coin} sekitar ${price}. Anda kehilangan sekitar ${loss} dari ${amount} Anda, dan lebih banyak lagi jika harga turun cepat.`,
  invest_check: 'Periksa investasi Anda',
  // The amount carries its own currency: "500 USDT" gives "Investasikan 500 USDT".
  invest_now: ({ amount }: Values<'amount'>) => `Investasikan ${amount}`,
  invest_not_started: 'Investasi Anda belum dimulai. Periksa, lalu coba lagi.',

  // Articles about coins
  invest_articles: 'Tulisan orang lain tentang koin',
  // Narrows the heading to one coin; invest_articles_all is the wording without a coin.
  invest_articles_about: ({ coin }: Values<'coin'>) => `Artikel tentang ${coin}`,
  invest_articles_all: 'Semua artikel',
  invest_articles_none: 'Belum ada artikel di sini',
  // The source names the place where the whole article stands, so it has to be a readable name
  // that fits after "di".
  invest_article_whole: ({ source }: Values<'source'>) => `Baca selengkapnya di ${source}`,

  // Starting an investment, and what became of it
  mangage_investments: 'Investasi Anda',
  investments_list_empty: 'Tidak ada investasi di sini.',
  start_investment: 'Investasi',
  starting_amount: 'Anda menginvestasikan',
  loan_capital: 'Kami meminjamkan',
  confirm_starting_investment_message: 'Mulai investasi ini?',
  confirm_starting_investment_margin2x_message:
    'Mulai investasi ini dengan uang pinjaman? Investasi bisa ditutup dalam keadaan rugi saat harga turun.',
  investment_created_successfully: 'Investasi Anda sudah dibuat.',
  investment_waiting_for_deposit: 'Menunggu uang Anda',
  auto_cancel_after: 'Sisa waktu sebelum dibatalkan:',
  investment_stopped_time: 'Ditutup',
  investment_aborted_by_user: 'Anda membatalkan investasi ini.',
  investment_aborted_by_timeout_deposit: 'Dibatalkan: uangnya tidak masuk tepat waktu.',
  investment_aborted_by_cancelled_amm_order: 'Dibatalkan: koinnya tidak bisa dibeli.',
  investment_aborted_by_liquidity: 'Dibatalkan: koin di pasar tidak cukup untuk jumlah ini.',
  investment_nothing_taken: 'Tidak ada yang diambil dari dompet Anda.',
  take_profit_stop_loss: 'Tutup investasi',
  stop_instruction: 'Yang terjadi saat ditutup',
  setup_auto_close_current_profit: 'Untung sekarang',
  setup_auto_close_current_loss: 'Rugi sekarang',
  investment_auto_close_setup_success: 'Batas Anda sudah disimpan. Kami menutup investasi saat salah satunya tercapai.',
  investment_limits_removed: 'Batas Anda sudah dihapus. Investasi ini tidak lagi ditutup karena batas itu.',
  message_auto_send_csv_via_email_for_open_investments:
    'Daftar investasi terbuka Anda sedang dikirim ke alamat email Anda.',
  message_auto_send_csv_via_email_for_finalized_investments:
    'Daftar investasi Anda yang ditutup sedang dikirim ke alamat email Anda.',

  // What an investment is worth, and what ends it
  open_investments_list: 'Terbuka',
  finalized_investments_list: 'Ditutup',
  profit: 'Untung',
  loss: 'Rugi',
  investment_status_awaiting: 'Menunggu uang Anda',
  investment_status_starting: 'Membeli koin',
  investment_status_started: 'Terbuka',
  investment_status_ending: 'Menjual koin',
  investment_status_stopped: 'Ditutup',
  investment_status_aborted: 'Dibatalkan',
  investment_status_rejected: 'Tidak diterima',
  investment_payout_now: 'Jika ditutup sekarang, Anda menerima sekitar',
  investment_payout_coming: 'Anda akan menerima sekitar',
  investment_paid_out: 'Anda menerima',
  investment_loan_repaid: 'Pinjaman, sudah lunas',
  // The market price at closing decides the real sum, so both "sekitar" and the last clause are
  // needed: the figure is an estimate until the coins are sold.
  investment_payout_about: ({ amount }: Values<'amount'>) =>
    `Anda menerima sekitar ${amount}, tergantung harga pasar saat itu.`,
  investment_price_now: 'Harga sekarang',
  investment_bought_at: 'Harga beli Anda',
  investment_closes_take_profit: 'Ditutup dengan untung di harga',
  investment_closes_stop_loss: 'Ditutup dengan rugi di harga',
  investment_closes_liquidation: 'Ditutup untuk melunasi pinjaman di harga',
  // The direction is in the words, so the percentage is passed without a sign; -10 would read as a
  // negative distance below. With the price at 100 and a limit at 90, the value is 10.
  investment_price_lower: ({ percentage }: Values<'percentage'>) => `${percentage}% di bawah harga sekarang`,
  // Used when the limit lies above the current price: 100 now and 120 as the limit give 20. The
  // caller compares the two prices and picks between this entry and investment_price_lower.
  investment_price_higher: ({ percentage }: Values<'percentage'>) => `${percentage}% di atas harga sekarang`,
  // Speaks of a payout at a price named elsewhere, so it needs that price next to it. The amount
  // is the whole sum received, not the profit.
  investment_payout_then: ({ amount }: Values<'amount'>) => `Anda akan menerima sekitar ${amount}`,
  // True only while nothing closes the investment on a falling price, which means no stop-loss and
  // no loan, since an investment with a loan is closed to repay it. A take-profit doesn't change
  // it, because that acts on a rise. The amount is everything put in, as a coin worth nothing
  // returns nothing.
  investment_risk_of_all: ({ coin, amount }: Values<'coin' | 'amount'>) =>
    `Investasi ini tidak ditutup otomatis jika harga turun. Jika ${coin} tidak bernilai lagi, seluruh ${amount} Anda hilang.`,
  // The percentage is measured from the current price, not from the purchase price. Bought at 100,
  // now at 110 and closing at 88, the value is 20, because 22 is 20% of 110.
  // liquidity_risk_explanation counts from the purchase price and would show 12 for the same
  // numbers.
  investment_next_closing: ({ price, percentage }: Values<'price' | 'percentage'>) =>
    `Ditutup dengan rugi di harga ${price}, ${percentage}% di bawah harga sekarang`,
  investment_no_closing: 'Tidak ditutup otomatis jika harga turun',
  investment_closes_for_loan: 'Jika harga turun terlalu jauh, kami menutup investasi ini untuk melunasi pinjaman.',
  investment_risk: 'Risiko pinjaman',
  liquidity_risk_level_of_low: 'Rendah',
  liquidity_risk_level_of_medium: 'Sedang',
  liquidity_risk_level_of_high: 'Tinggi',
  investment_closed_by_take_profit: 'Batas take-profit Anda tercapai, jadi kami menutup investasi ini.',
  investment_closed_by_stop_loss: 'Batas stop-loss Anda tercapai, jadi kami menutup investasi ini.',
  investment_closed_by_liquidation:
    'Harga turun begitu jauh sehingga kami menjual koinnya untuk melunasi pinjaman. Sisanya, jika ada, sudah masuk ke dompet Anda.',
  investment_started_time: 'Dimulai',
  investment_too_large: 'Ini terlalu besar untuk satu investasi. Masukkan jumlah yang lebih kecil.',
  investment_covered: 'Saldo di dompet Anda cukup. Investasi segera dimulai.',
  investment_money_late: 'Uang yang masuk terlambat tetap di dompet Anda.',
  investment_waits_for_trade:
    'Jika Anda membuka transaksi sebelum waktunya habis, investasi Anda menunggu sampai transaksi itu selesai.',
  // Written in the customer's own voice, "Saya", unlike the entries that address the reader as
  // "Anda". The reference tells whoever reads the message which item is meant, so it has to be one
  // they can look up.
  intercom_message_with_ref: ({ ref }: Values<'ref'>) => `Saya punya pertanyaan tentang ${ref}.`,
  investment_set_limits: 'Atur batas',
  investment_take_profit: 'Take-profit: tutup saat untung mencapai',
  investment_stop_loss: 'Stop-loss: tutup saat rugi mencapai',
  // The first sentence is a fragment that completes the label of the field, "tutup saat untung
  // mencapai" or "tutup saat rugi mencapai". It names neither profit nor loss, so it fits under
  // both fields. The price is for one coin, while the amount is the total paid out: a limit can
  // read 66.000 for 1 BTC and a payout of 550 USDT.
  investment_limit_hint: ({ coin, price, amount }: Values<'coin' | 'price' | 'amount'>) =>
    `Saat harga 1\u00a0${coin} mencapai ${price}. Anda akan menerima sekitar ${amount}.`,
  investment_limit_positive: 'Masukkan angka di atas 0, atau kosongkan.',
  investment_limit_passed: 'Harga sudah melewati batas ini. Masukkan angka yang lebih besar.',
  // The bound itself is excluded by "kurang dari": with 45 the reader may enter 44,9 but not 45.
  // The value therefore has to be the first percentage that is refused, without its percent sign.
  investment_limit_too_deep: ({ percentage }: Values<'percentage'>) => `Masukkan kurang dari ${percentage}%.`,
  // Here the fall is counted from the price at purchase, as the sentence says. Bought at 60.000
  // and closed at 33.000, the percentage is 45, since 27.000 is 45% of 60.000. Passing the
  // distance from today's price would make the sentence wrong as soon as the price has moved. The
  // liquidation price carries its own currency, while the percent sign is written here.
  liquidity_risk_explanation: ({
    baseCoin,
    liquidatedLossPercentage,
    liquidatedPrice,
  }: Nodes<'baseCoin' | 'liquidatedLossPercentage' | 'liquidatedPrice'>) => (
    <VText>
      Jika harga 1&nbsp;{baseCoin} turun hingga sekitar <VText bold>{liquidatedPrice}</VText>, yaitu sekitar{' '}
      {liquidatedLossPercentage}% di bawah harga saat Anda membeli, kami menutup investasi Anda untuk melunasi pinjaman,
      dan mengembalikan sisanya, jika ada, ke dompet Anda.
    </VText>
  ),

  // Lending and borrowing in the pool
  lending_banner_title: 'Pinjamkan koin Anda, atau jadikan jaminan pinjaman',
  lending_banner_subtitle: 'Anda mendapat bunga setiap detik. Tarik koin yang tidak menjamin pinjaman selama tersedia.',
  lending_asset_list: 'Koin',
  asset_name: 'Koin',
  lending_apy_header: 'Bunga per tahun',
  borrow: 'Pinjam',
  repay: 'Bayar',
  lending_enter_value: 'Masukkan jumlah',
  earn_hero_title: 'Dapatkan hasil bahkan saat Anda tidur',
  earn_hero_text: 'Nikmati leverage lebih besar, tanpa pinjaman, tanpa likuidasi',
  // "Pinjamkan" is to lend and "Pinjam" to borrow. One suffix separates the two, so swapping this
  // entry with the next would reverse which way the coins go.
  lending_supply_this: ({ what }: Values<'what'>) => `Pinjamkan ${what}`,
  // As in its three neighbours, the value may be a coin or an amount with its coin: "Pinjam BTC"
  // and "Pinjam 2 BTC" both read well.
  lending_borrow_this: ({ what }: Values<'what'>) => `Pinjam ${what}`,
  // Takes back coins that were lent, with the same verb as lending_take_back, so both labels point
  // to one action.
  lending_withdraw_this: ({ what }: Values<'what'>) => `Tarik ${what}`,
  // Uses the verb of the repay label, "Bayar", to keep a single word for paying back a debt.
  lending_repay_this: ({ what }: Values<'what'>) => `Bayar ${what}`,
  lending_insufficient_balance: 'Saldo yang tersedia tidak cukup',
  lending_exceed_supply_limit: 'Melebihi yang bisa diterima pool',
  lending_exceed_borrow_limit: 'Melebihi yang bisa Anda pinjam',
  lending_exceed_withdraw_limit: 'Melebihi yang bisa Anda tarik',
  lending_login_to_continue: 'Masuk untuk melanjutkan',
  lending_borrow_limit: 'Anda bisa meminjam hingga',
  lending_withdraw_available: 'Anda bisa menarik',
  lending_borrowed: 'Utang Anda',
  lending_borrowed_coin: 'Koin yang dipinjam',
  lending_collateral_coin: 'Jaminan',
  lending_no_collateral_title: 'Anda perlu jaminan dulu',
  lending_no_collateral_description: 'Pinjamkan koin ke pool. Setelah itu, Anda bisa meminjam dengan jaminan koin itu.',
  lending_balance_less_than_borrowed_amount:
    'Saldo Anda yang tersedia lebih kecil daripada utang Anda. Anda bisa membayar sebagian.',
  // "Tersedia" speaks of what can be used now, so it can hold even when the reader owns some of
  // the coin elsewhere. For a balance that is merely too small,
  // lending_balance_less_than_borrowed_amount offers part payment instead.
  lending_nothing_to_repay_with: ({ coin }: Values<'coin'>) => `Tidak ada ${coin} yang tersedia untuk membayar.`,
  lending_status_good: 'Risiko rendah',
  lending_status_normal: 'Risiko sedang',
  lending_status_high: 'Risiko tinggi',
  lending_other_coin: 'Pilih koin lain',
  lending_transaction_reference_id: 'Nomor referensi',

  // How a loan stands, and what can happen to its collateral
  lending_risk_title: 'Seberapa jauh jaminan Anda dari batas jual',
  // Meant for a coin that serves as collateral, where a falling price eats into the cover. The
  // size of the fall isn't in the sentence and has to be shown with it.
  lending_risk_can_fall: ({ coin }: Values<'coin'>) => `Batas penurunan ${coin} sebelum jaminan Anda dijual`,
  // The mirror case, for a borrowed coin: when its price rises the debt grows against the
  // collateral, so a rise can bring on the sale. Swapping the two would warn about the harmless
  // direction.
  lending_risk_can_rise: ({ coin }: Values<'coin'>) => `Batas kenaikan ${coin} sebelum jaminan Anda dijual`,
  // Sale price first, current price second. The words name no direction, so they fit a rise as
  // well as a fall. A sale at 1.500 with 2.000 now gives "Dijual di harga: 1.500 · Sekarang:
  // 2.000", which is a fall of 25%.
  lending_risk_fall_to: ({ price, now }: Values<'price' | 'now'>) => `Dijual di harga: ${price} · Sekarang: ${now}`,
  lending_risk_can_lose: 'Batas penurunan nilai jaminan Anda sebelum dijual',
  lending_risk_sale: 'Jaminan dijual di sini',
  lending_risk_now: 'Sekarang',
  // Ends on "ke", so the price has to follow directly after it; alone it is half a sentence.
  lending_risk_price_falls: ({ coin }: Values<'coin'>) => `Dijual jika ${coin} turun ke`,
  // The same half sentence for a coin whose rise leads to the sale, again completed by the price.
  lending_risk_price_rises: ({ coin }: Values<'coin'>) => `Dijual jika ${coin} naik ke`,
  // Gives the reader something to measure the sale price against, so both prices should use the
  // same currency.
  lending_risk_price_now: ({ price }: Values<'price'>) => `Sekarang: ${price}`,
  lending_risk_no_single_price: 'Saat ini, harga satu koin saja tidak bisa menyebabkan penjualan.',
  lending_risk_what_happens:
    'Kami hanya menjual sebanyak yang diperlukan untuk pinjaman Anda; sisanya tetap milik Anda. Penjualan tidak bisa dibatalkan.',
  lending_risk_what_happens_several:
    'Kami hanya menjual sebanyak yang diperlukan untuk pinjaman Anda; sisanya tetap milik Anda. Penjualan tidak bisa dibatalkan. Setiap harga berlaku selama harga lainnya tidak berubah.',
  lending_risk_warning:
    'Jaminan Anda hampir dijual. Bayar sebagian pinjaman Anda atau pinjamkan lebih banyak koin sekarang.',
  lending_risk_sold_now:
    'Nilai jaminan Anda tidak lagi cukup untuk pinjaman Anda. Jaminan itu sedang dijual untuk melunasinya.',
  lending_risk_no_loan:
    'Anda tidak punya utang ke pool pinjaman, jadi perubahan harga tidak bisa membuat koin Anda di pool ini dijual.',
  lending_risk_no_loan_after:
    'Setelah itu Anda tidak punya utang ke pool pinjaman, dan perubahan harga tidak bisa membuat koin Anda di pool ini dijual.',
  lending_risk_unknown:
    'Beberapa harga belum tersedia, jadi kami belum bisa menunjukkan seberapa jauh jaminan Anda dari batas jual.',

  // The pool
  lending_pool_supplied: 'Dipinjamkan ke pool',
  lending_pool_borrowed: 'Dipinjam dari pool',
  lending_pool_available: 'Tersedia sekarang',
  lending_pool_coins: 'Koin',
  lending_sort_by_rate: 'Urutkan menurut bunga per tahun',
  lending_how_to_supply: 'Cara meminjamkan',
  lending_how_to_supply_step_1: 'Pilih koin',
  lending_how_to_supply_step_1_text: 'Koin mana pun di daftar yang ada di dompet Anda.',
  lending_how_to_supply_step_2: 'Pinjamkan ke pool',
  lending_how_to_supply_step_2_text: 'Koin keluar dari dompet Anda dan mendapat bunga setiap detik.',
  lending_how_to_supply_step_3: 'Ambil kembali',
  lending_how_to_supply_step_3_text:
    'Beserta bunganya, saat koin itu cukup tersedia di pool dan tidak diperlukan untuk pinjaman Anda.',
  lending_how_to_borrow: 'Cara meminjam',
  lending_how_to_borrow_step_1: 'Pinjamkan koin',
  lending_how_to_borrow_step_1_text:
    'Koin itu menjadi jaminan Anda dan tetap mendapat bunga. Bagian yang dibutuhkan pinjaman Anda tertahan sampai lunas.',
  lending_how_to_borrow_step_2: 'Pinjam dengan jaminan itu',
  lending_how_to_borrow_step_2_text: 'Hingga sebagian dari nilainya. Batas setiap koin berbeda.',
  lending_how_to_borrow_step_3: 'Bayar kapan pun Anda mau',
  lending_how_to_borrow_step_3_text: 'Sampai saat itu, bunga bertambah setiap detik.',
  lending_how_to_borrow_step_3_foot_note:
    'Jika nilai jaminan Anda tidak lagi cukup untuk pinjaman Anda, kami menjualnya untuk melunasi pinjaman itu. Anda bisa melihat seberapa dekat batasnya.',

  // What somebody has there
  lending_total_supplied: 'Anda meminjamkan',
  lending_total_borrowed: 'Utang Anda',
  lending_average_rate: 'Rata-rata bunga Anda per tahun',
  lending_limit_use: 'Pemakaian limit Anda',
  lending_supply_empty: 'Anda tidak sedang meminjamkan koin.',
  lending_borrow_empty: 'Anda tidak punya utang ke pool pinjaman.',
  lending_supply_assets: 'Pinjamkan koin',
  lending_borrow_assets: 'Pinjam koin',
  lending_take_back: 'Tarik',
  // The value brings its own percent sign, unlike the entries that take a percentage and write the
  // sign themselves: pass "3,5%" to get "Bunga yang Anda dapat: 3,5% per tahun".
  lending_rate_earned: ({ percent }: Values<'percent'>) => `Bunga yang Anda dapat: ${percent} per tahun`,
  // Same form for the rate on a debt. Only "bayar" against "dapat" tells cost from income, so the
  // right rate has to go to the right entry.
  lending_rate_paid: ({ percent }: Values<'percent'>) => `Bunga yang Anda bayar: ${percent} per tahun`,
  // A sum built up so far, not a yearly rate, so it takes an amount with its coin.
  lending_interest_earned: ({ amount }: Values<'amount'>) => `Bunga sejauh ini: ${amount}`,

  // The form
  lending_amount: 'Jumlah',
  lending_choose_coin: 'Pilih koin',
  lending_rate_supply: 'Anda mendapat, per tahun',
  lending_rate_borrow: 'Anda membayar, per tahun',
  lending_utilization: 'Limit pinjaman yang terpakai',
  lending_limit_left: 'Sisa limit pinjaman Anda',
  lending_pool_room: 'Sisa tempat di pool',
  // Covers a coin the pool doesn't have, which rules out lending and borrowing alike. A coin that
  // is in the pool but closed on one side belongs to the two closed messages below.
  lending_coin_unknown: ({ coin }: Values<'coin'>) =>
    `Pool ini tidak memiliki ${coin}. Anda tidak bisa meminjamkan atau meminjamnya di sini.`,
  lending_see_coins: 'Lihat koin di pool',
  // "Sedang" marks the closure as temporary. It speaks of lending alone, so borrowing the same
  // coin may still be open.
  lending_supply_closed: ({ coin }: Values<'coin'>) => `${coin} sedang tidak bisa dipinjamkan.`,
  // The borrowing side of the same split; a coin closed on both sides needs both messages.
  lending_borrow_closed: ({ coin }: Values<'coin'>) => `${coin} sedang tidak bisa dipinjam.`,
  lending_withdraw_warning:
    'Anda punya pinjaman. Anda hanya bisa menarik koin yang tidak diperlukan sebagai jaminan, dan setiap penarikan membuat jaminan Anda makin dekat ke batas jual.',
  // Takes what the pool has left, not what was asked for: a request for 50 when 30 remain shows
  // 30.
  lending_pool_short: ({ amount }: Values<'amount'>) => `Saat ini pool hanya punya ${amount}.`,
  // Takes the room left, not the ceiling, because of "lagi": a pool that can hold 1.000 and has
  // 940 shows 60.
  lending_pool_full: ({ amount }: Values<'amount'>) => `Saat ini pool hanya bisa menerima ${amount} lagi.`,
  // Clears the reader of debt in this one coin only; a debt in another coin may remain.
  // lending_borrow_empty is the wording for no debt at all.
  lending_nothing_owed: ({ coin }: Values<'coin'>) => `Anda tidak punya utang ${coin}.`,
  lending_repay_with: 'Bayar dengan',
  lending_repay_from_wallet: 'Dompet Anda',
  lending_repay_from_collateral: 'Jaminan Anda',
  lending_repay_note: 'Termasuk bunga untuk dua menit ke depan. Kelebihannya tetap di dompet Anda.',
  lending_collateral_note:
    'Perkiraan dengan harga pasar, termasuk biaya. Kami tidak menjual lebih dari yang diperlukan untuk membayar pinjaman Anda.',
  lending_collateral_too_much: 'Jaminan Anda kurang dari ini.',
  lending_collateral_none:
    'Kami tidak bisa menjual jumlah ini sekarang. Coba jumlah lain, atau bayar dari dompet Anda.',
  lending_after_supply: 'Koinnya keluar dari dompet Anda. Anda bisa mengambilnya kembali saat koin di pool cukup.',
  lending_request_pending: 'Permintaan Anda sedang menunggu.',
  lending_request_processing: 'Permintaan Anda sedang diproses.',
  lending_request_processed: 'Selesai.',
  lending_request_cancelled: 'Dibatalkan: pool sudah tidak bisa memprosesnya. Uang Anda tetap di tempatnya.',
  lending_request_details: 'Lihat detail',

  // Its requests
  lending_transactions_empty:
    'Belum ada apa-apa di sini. Pinjamkan atau pinjam koin, dan riwayatnya akan muncul di sini.',
  lending_transaction_status_pending: 'Menunggu',
  lending_transaction_status_processing: 'Sedang diproses',
  lending_transaction_status_processed: 'Selesai',
  lending_transaction_status_cancelled: 'Dibatalkan',
  lending_type_supply: 'Dipinjamkan',
  lending_type_borrow: 'Dipinjam',
  lending_type_withdraw: 'Ditarik',
  lending_type_repay: 'Dibayar',
  lending_type_liquidation: 'Penjualan jaminan',
  lending_detail_amount: 'Diminta',
  lending_detail_processed: 'Diproses',
  lending_detail_fee: 'Biaya',
  lending_detail_ltv: 'Dari nilainya, Anda bisa meminjam hingga',
  lending_detail_sold: 'Jaminan yang dijual',
  lending_detail_price: 'Harga',
  lending_detail_time: 'Waktu',
  lending_detail_liquidation:
    'Nilai jaminan Anda tidak lagi cukup untuk pinjaman Anda, jadi kami menjual sebagian untuk melunasinya.',
  lending_detail_liquidation_all:
    'Nilai jaminan Anda tidak lagi cukup untuk pinjaman Anda, jadi kami menjual seluruhnya untuk melunasinya.',

  // Funds
  deposit_to_fund_success: 'Deposit Anda ke dana investasi sedang diproses.',
  withdraw_from_fund_success: 'Penarikan Anda dari dana investasi sedang diproses.',
  transactions_history: 'Deposit dan penarikan',
  Maximum: 'Maksimum',
  fund_you_have: 'Anda punya',
  fund_assets: 'Dana kelolaan',
  fund_shares: 'Unit',
  fund_management_fee: 'Biaya pengelolaan per hari',
  fund_performance_fee: 'Biaya dari keuntungan',
  fund_can_lose:
    'Nilai dana investasi juga bisa turun. Yang Anda terima kembali bisa lebih kecil daripada yang Anda masukkan.',
  fund_full: 'Dana investasi ini sedang penuh.',
  fund_page: 'Selengkapnya tentang dana investasi ini',
  fund_rebalances: 'Riwayat penyeimbangan',
  fund_deposits: 'Deposit',
  fund_withdrawals: 'Penarikan',
  fund_put_in: 'Deposit',
  fund_take_out: 'Tarik',
  // Asks for confirmation, so it belongs before the deposit is sent. "Ke" gives the direction into
  // the fund, and the bold name lets the reader check which fund it is.
  fund_confirm_deposit: ({ amount, fund }: Nodes<'amount' | 'fund'>) => (
    <VText>
      Konfirmasi deposit {amount} ke <VText bold>{fund}</VText>
    </VText>
  ),
  // Differs from the deposit text in "penarikan" and "dari", so money leaves the fund. Both values
  // are nodes and may be elements, which a template string would print as "[object Object]".
  fund_confirm_withdrawal: ({ amount, fund }: Nodes<'amount' | 'fund'>) => (
    <VText>
      Konfirmasi penarikan {amount} dari <VText bold>{fund}</VText>
    </VText>
  ),

  // Loans for a fixed time
  fixed_lending_active_loans: 'Pinjaman berjalan',
  fixed_lending_borrow_amount: 'Anda meminjam',
  fixed_lending_collateral_amount: 'Jaminan Anda',
  fixed_lending_collateral: 'Jaminan',
  fixed_lending_total_debt: 'Total utang Anda',
  fixed_lending_borrowed: 'Dipinjam',
  fixed_lending_was_sold_at: 'Jaminan dijual di harga',
  // Both ends count as allowed, so pass the smallest and largest accepted values. No unit is
  // written, so 7 and 30 give "Dari 7 sampai 30" unless the values bring one.
  fixed_lending_range: ({ least, most }: Values<'least' | 'most'>) => `Dari ${least} sampai ${most}`,
  fixed_lending_term: 'Untuk berapa hari',
  fixed_lending_rate: 'Bunga per tahun',
  fixed_lending_interest: 'Bunga untuk pinjaman ini',
  fixed_lending_due: 'Jatuh tempo',
  fixed_lending_time_left: 'Sisa waktu',
  fixed_lending_late: 'Yang belum dibayar saat jatuh tempo kami ambil dari jaminan Anda.',
  // The amount is what the reader receives as a loan, with its coin, not the total debt that
  // includes interest.
  fixed_lending_borrow: ({ amount }: Values<'amount'>) => `Pinjam ${amount}`,
  fixed_lending_risk: 'Kapan jaminan Anda dijual',
  fixed_lending_risk_explained:
    'Kami menjualnya saat harganya turun ke harga yang tertera di sini, atau saat pinjaman tidak dibayar tepat waktu. Kami hanya menjual sebanyak yang diperlukan untuk melunasi utang Anda. Sisanya, jika ada, kembali ke dompet Anda.',
  fixed_lending_near_sale: 'Jaminan Anda hampir dijual. Bayar sebagian pinjaman Anda atau tambah jaminan sekarang.',
  // "Hari" is the same for one day and for many, so 1 and 30 need no separate forms. The count
  // should already be a whole number, because nothing is rounded here.
  fixed_lending_days: ({ count }: Values<'count'>) => `${count} hari`,
  fixed_lending_created: 'Pinjaman Anda sudah ada di dompet Anda.',
  fixed_lending_collateral_added: 'Jaminan untuk pinjaman Anda sudah ditambah.',
  fixed_lending_repaid: 'Pinjaman ini sudah lunas. Jaminan Anda sudah kembali ke dompet Anda.',
  fixed_lending_liquidated:
    'Pinjaman ini ditutup: kami menjual jaminan untuk melunasinya. Sisanya, jika ada, sudah kembali ke dompet Anda.',
  fixed_lending_payment_arrived: 'Pembayaran Anda sudah masuk.',
};
