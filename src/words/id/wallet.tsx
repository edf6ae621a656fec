/*
 * Supplies the Indonesian wording for the wallet: balances, deposits, withdrawals, saved
 * addresses, history, fees and the messages of amount forms. Fixed text is a plain string, while
 * text with a gap to fill is a function that takes one object and destructures its named values.
 * Functions typed with Values build a string from a template literal; those typed with Nodes
 * return JSX inside VText, so that a rendered element can sit within the sentence. Nothing here
 * rounds, formats or compares: the caller picks the message and passes values ready for display.
 * The functions share no state, so the order of calls doesn't matter.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { VText } from '@/ui/markup';
import type { wallet as english } from '../en/wallet';

/**
 * The annotation has the compiler check this object against a type built from the English table,
 * so a key or parameter can't be renamed here with only this language in mind. English is needed
 * for its type alone: `import type` is erased, so this import doesn't load the English text at run
 * time. Translate the right-hand side and leave the keys, since they are what callers look up.
 */
export const wallet: Translated<typeof english> = {
  // Wallets and their actions
  wallets: 'Dompet',
  dashboard_menu_wallet: 'Dompet',
  coin_name: 'Mata uang',
  action: 'Tindakan',
  available: 'Tersedia',
  frozen: 'Terkunci',
  detail: 'Detail',
  dashboard_swap: 'Tukar',
  supply: 'Pinjamkan',
  mine_kovra: 'Menambang',
  rewards: 'Hadiah',
  amount_other_coin: 'Pilih koin lain',
  view_balance: 'Lihat saldo Anda',
  hide_zero_balances: 'Sembunyikan yang kosong',
  swap_to: 'Tukar ke',
  wallet_all_coins: 'Semua koin',
  wallet_total: 'Total saldo Anda',
  wallet_own_offers: 'Iklan saya',
  wallet_other_coin: 'Tampilkan dalam koin lain',
  wallet_show_balances: 'Tampilkan saldo',
  wallet_hide_balances: 'Sembunyikan saldo',
  wallet_last_day: '24 jam terakhir:',
  wallet_liability: 'Utang Anda',
  wallet_nothing_yet: 'Belum ada apa-apa di sini. Koin yang Anda beli atau terima akan muncul di sini.',
  wallet_buy_first: 'Beli koin pertama Anda',
  wallet_none_found: 'Tidak ada mata uang yang cocok',
  wallet_not_loaded: 'Saldo Anda gagal dimuat. Periksa koneksi Anda, lalu coba lagi.',
  wallet_partly_loaded:
    'Sebagian saldo Anda gagal dimuat, jadi totalnya belum bisa ditampilkan. Coba lagi sebentar lagi.',
  wallet_prices_missing: 'Beberapa harga terbaru belum tersedia, jadi totalnya belum bisa ditampilkan.',
  // `time` follows "per", meaning "as of", so it must be the moment the displayed balance dates
  // from, not the moment the refresh failed. With '14.05' the first sentence reads "Saldo ini per
  // 14.05."
  wallet_not_current: ({ time }: Values<'time'>) => `Saldo ini per ${time}. Saldo yang lebih baru gagal dimuat.`,
  // The coin stands between noun and adjective, as Indonesian order requires: 'BTC' gives "Alamat
  // BTC terakhir". Joining a translated prefix to the coin outside this function would lose that
  // order.
  recent_coin_addresses: ({ coin }: Values<'coin'>) => `Alamat ${coin} terakhir`,
  coin_detail_project: 'Buka proyeknya',
  coin_detail_learn_and_earn: 'Belajar dapat hadiah:',
  // The text asks for identity verification before the wallet of this currency can be used.
  // `currency` directly follows "dompet", so a short code or name fits: 'IDR' ends the sentence
  // with "dompet IDR."
  account_verification_is_required_to_use_fiat: ({ currency }: Values<'currency'>) =>
    `Verifikasi identitas Anda untuk memakai dompet ${currency}.`,
  // This is JSX because the text to be copied by hand is a node and is shown in bold; in a
  // template literal a React element would turn into "[object Object]". The quotes touch the inner
  // VText on both sides, so no stray space seems to belong to the text the user must write. The
  // line break inside the sentence is collapsed by JSX into one space.
  request_unblock_balance_message: ({ handWrittenContent }: Nodes<'handWrittenContent'>) => (
    <VText>
      Untuk membuka kunci saldo Anda, ambil selfie sambil memegang kartu identitas dan selembar kertas bertuliskan
      tangan '<VText bold>{handWrittenContent}</VText>'.
    </VText>
  ),
  unblock_title: 'Buka kunci saldo Anda',
  unblock_selfie_required: 'Tambahkan selfie Anda.',
  unblock_note: 'Ada lagi yang perlu kami ketahui? (opsional)',
  unblock_send: 'Kirim permintaan',
  unblock_sent: 'Permintaan Anda sudah kami terima. Kami akan memeriksa foto Anda dan mengabari Anda lewat email.',

  // Money of countries
  money_vnd: 'Dong Vietnam',
  money_ngn: 'Naira Nigeria',
  money_zar: 'Rand Afrika Selatan',
  money_kes: 'Shilling Kenya',
  money_ves: 'Bolivar Venezuela',
  money_inr: 'Rupee India',
  money_idr: 'Rupiah Indonesia',
  money_php: 'Peso Filipina',
  money_khr: 'Riel Kamboja',
  money_lak: 'Kip Laos',
  money_thb: 'Baht Thailand',
  money_gbp: 'Pound Inggris',
  money_usd: 'Dolar AS',

  // Deposit coins
  deposit_network_notice:
    'Pilih jaringan yang Anda pakai untuk mengirim. Koin yang dikirim lewat jaringan lain akan hilang.',
  withdrawal_network_notice: 'Pilih jaringan yang didukung alamat penerima.',
  deposit_network_question: 'Anda mengirim lewat jaringan apa?',
  deposit_same_network:
    'Di dompet pengirim, pilih jaringan yang sama. Koin yang dikirim lewat jaringan lain akan hilang.',
  // The network is only called "this" one, so the message makes sense just where the chosen
  // network is already visible. `coin_address_on` is the wording that names it.
  deposit_no_address: ({ coin }: Values<'coin'>) => `Anda belum punya alamat ${coin} di jaringan ini.`,
  deposit_address_not_loaded: 'Alamat Anda gagal dimuat. Tunggu sebentar, lalu coba lagi.',
  // Tells the user that the page may be closed, because the coin is credited without further
  // action. Keep that promise in the wording only as long as crediting doesn't depend on this page
  // being open.
  deposit_is_watched: ({ coin }: Values<'coin'>) =>
    `Kami memantau ${coin} Anda. Koinnya otomatis muncul di dompet Anda, jadi Anda boleh menutup halaman ini.`,
  // `amount` opens the sentence and no unit is added after it, so it has to include the coin: '0.5
  // BTC' gives "0.5 BTC sedang dalam perjalanan."
  deposit_on_its_way: ({ amount }: Values<'amount'>) =>
    `${amount} sedang dalam perjalanan. Jaringan sedang mengonfirmasinya.`,
  // Takes the same kind of `amount` as `deposit_on_its_way`, unit included, so one formatted value
  // can serve both the pending and the arrived state.
  deposit_has_arrived: ({ amount }: Values<'amount'>) => `${amount} sudah masuk ke dompet Anda.`,
  your_deposits: 'Deposit Anda',
  // For places where the network is irrelevant or shown elsewhere; the next message adds it.
  coin_address_of: ({ coin }: Values<'coin'>) => `Alamat ${coin} Anda`,
  // Both values are needed, because one coin can have addresses on several networks. 'USDT' and
  // 'Tron' give "Alamat USDT Anda di Tron".
  coin_address_on: ({ coin, network }: Values<'coin' | 'network'>) => `Alamat ${coin} Anda di ${network}`,
  copy_address: 'Salin alamat',
  create_address: 'Buat alamat',
  new_address: 'Alamat baru',
  old_addresses_work: 'Alamat Anda sebelumnya tetap berlaku.',
  scan_address_elsewhere: 'Mengirim dari perangkat lain? Pindai kode ini di sana.',
  destination_tag_needed:
    'Di dompet pengirim, masukkan nomor ini sebagai tag atau memo. Tanpa nomor ini, koin Anda tidak akan sampai.',
  // A short label rather than a sentence, hence no full stop. The unit has to come with `min`, as
  // in "Minimal 10 USDT".
  network_min_deposit: ({ min }: Values<'min'>) => `Minimal ${min}`,
  // The fee is shown as passed, unit included. A free network would read oddly with a bare 0 here,
  // since this function has no separate wording for zero.
  network_fee: ({ fee }: Values<'fee'>) => `Biaya: ${fee}`,
  network_closed: 'Sedang tidak tersedia',
  network_of_other_address: 'Alamatnya tidak ada di jaringan ini',
  // "Anda" comes after the coin because Indonesian puts the possessor last: 'ETH' gives "Dompet
  // ETH Anda".
  your_coin_wallet: ({ coin }: Values<'coin'>) => `Dompet ${coin} Anda`,
  // `min` is rendered twice, first as the amount to reach and then as the limit below which a
  // deposit is neither credited nor returned. Both places must show the same figure, so it is one
  // parameter. With '10 USDT', a deposit of 9 falls under the warning and one of exactly 10
  // doesn't. The `&nbsp;` keeps the second amount on the same line as the word after it.
  deposit_min: ({ min }: Nodes<'min'>) => (
    <VText>
      Deposit setidaknya <VText bold>{min}</VText>. Deposit di bawah <VText bold>{min}</VText>&nbsp;tidak akan masuk ke
      saldo dan tidak dikembalikan.
    </VText>
  ),
  cancel_withdrawal: 'Batalkan penarikan',
  cancel_withdrawal_question: 'Batalkan penarikan ini?',
  cancel_withdrawal_result: 'Yang belum dikirim tetap ada di dompet Anda dan tersedia lagi.',
  cancel_withdrawal_confirm: 'Batalkan',
  cancel_withdrawal_keep: 'Jangan batalkan',
  no_deposits: 'Belum ada deposit',
  to: 'Ke',
  created_at: 'Tanggal',

  // Withdraw coins
  withdraw_to_address: 'Ke alamat',
  withdraw_to_address_description: 'Dompet Anda di tempat lain, atau milik orang lain',
  withdraw_to_user: 'Ke pengguna Vantorix',
  withdraw_to_user_description: 'Dengan nama pengguna, instan dan gratis',
  // "Tarik" is the verb, so this works as the title of an action; the noun "Penarikan" is used for
  // finished or listed withdrawals.
  withdraw_coin_title: ({ coin }: Values<'coin'>) => `Tarik ${coin}`,
  address: 'Alamat',
  destination_tag: 'Memo/Tag',
  fee: 'Biaya',
  fees_free: 'gratis',
  // The parameter is spelled `COIN` in capitals, unlike `coin` in the neighbouring messages.
  // Destructuring matches names exactly, so an object with only `coin` would print "Biaya
  // penarikan (undefined)" if it got past the type check.
  withdrawal_fee: ({ COIN }: Values<'COIN'>) => `Biaya penarikan (${COIN})`,
  button_submit: 'Lanjutkan',
  network_auto_match_notice: 'Kami menemukan jaringan untuk alamat ini.',
  network_manual_match_required: 'Pilih jaringan untuk alamat ini. Jika tidak yakin, tanyakan kepada penerima.',
  network_restricted_messsage: 'Jaringan ini sedang tidak tersedia. Pilih jaringan lain atau coba lagi nanti.',
  network_congestion_exclamation: 'Jaringan ini sedang padat',
  network_congestion_warning: 'Koin Anda mungkin baru sampai dalam beberapa jam.',
  i_got_it: 'Mengerti',
  withdrawal_you_receive: 'Penerima mendapat',
  withdraw_to: 'Ke',
  receiver_name: 'Penerima',
  receiver_name_not_found: 'Tidak ada penerima di alamat ini. Periksa, lalu coba lagi.',
  donate_message_title: 'Pesan',
  donate_phone_number_warning: 'Periksa nomor teleponnya. Siapa pun pemilik nomor itu bisa mengambil koinnya.',
  do_not_withdraw_to_crowdfund_or_ico:
    'Jangan kirim koin langsung ke penggalangan dana atau penjualan token. Anda tidak akan mendapat tokennya.',
  dashboard_wallets_coin_withdraw_confirm_yes: 'Konfirmasi',
  withdrawal_what_follows: 'Setelah ini kami mungkin meminta kode. Jika tidak, koinnya langsung dikirim.',
  disclaimer: 'Harap diperhatikan',
  derivative_disclaimer_body:
    'Anda mengirim koin ke bursa derivatif di luar Vantorix. Semua yang Anda masukkan bisa hilang, dan Vantorix tidak bisa mengembalikannya kepada Anda.',
  derivatives_disclaimer_read_and_agreed: 'Saya sudah membaca ini dan menerima risikonya',
  give_coin_gift_req_success: 'Hadiah Anda sudah dikirim.',
  lucky_gift_not_confirmed_warning: 'Hadiah ini baru dikirim setelah Anda mengonfirmasinya',
  withdraw_to_any_address: 'Alamat mana pun',
  withdraw_to_derivatives: 'Bursa derivatif',
  withdraw_lucky_money: 'Hadiah',
  withdraw_voucher: 'Voucher',
  withdraw_voucher_description: 'Kami mengirim kode ke email Anda. Siapa pun yang memasukkannya mendapat koinnya.',
  withdrawal_address_paste: 'Tempel atau pindai alamat',
  withdrawal_network_missing: 'Pilih jaringan.',
  withdrawal_saved_address_missing: 'Pilih salah satu alamat tersimpan Anda.',
  // The wording covers an incomplete address as well as one that can't receive this coin, so it
  // offers both remedies: check that it is complete, or use another.
  withdrawal_address_wrong: ({ coin }: Values<'coin'>) =>
    `Kami tidak bisa mengirim ${coin} ke alamat ini. Pastikan alamatnya lengkap, atau gunakan alamat lain.`,
  withdrawal_address_not_as_pasted: 'Ini bukan alamat yang Anda tempel. Yang Anda tempel:',
  withdrawal_address_restore: 'Pakai yang ini',
  withdrawal_other_address: 'Alamat lain',
  withdrawal_save_address: 'Simpan alamat ini',
  withdrawal_amount_too_large: ({ most, currency }: Values<'most' | 'currency'>) =>
    `Anda bisa mengirim paling banyak ${most}\u00a0${currency}.`,
  // Gives both limits, so the user can see that no amount will do. The units are handled
  // differently: `most` gets `currency` appended, while `minimum` must already carry its own. With
  // most '0.5', currency 'USDT' and minimum '1 USDT' it says that at most 0.5 USDT can be sent and
  // that the minimum is 1 USDT.
  withdrawal_most_below_minimum: ({ most, currency, minimum }: Values<'most' | 'currency' | 'minimum'>) =>
    `Anda bisa mengirim paling banyak ${most}\u00a0${currency}. Penarikan minimum ${minimum}.`,
  // `left` is a worth, not a number of coins: "senilai" means "to the value of". It should be what
  // remains of the 24-hour limit, not the limit itself. If 1000 USD is allowed and 400 USD is
  // used, the value to pass is '600 USD'.
  withdrawal_over_daily_limit: ({ left }: Values<'left'>) =>
    `Batasnya berlaku per 24 jam. Saat ini Anda masih bisa mengirim koin senilai ${left}.`,
  // The same sentence closes `withdrawal_most_below_minimum` and `amount_balance_below_minimum`;
  // reword all three together so that the minimum is described alike. `minimum` includes its unit.
  withdrawal_least: ({ minimum }: Values<'minimum'>) => `Penarikan minimum ${minimum}.`,
  withdrawal_needs_phone_number: 'Anda memerlukannya untuk mengirim koin. Hanya butuh satu menit.',
  withdrawal_left_today: 'Sisa batas 24 jam Anda',
  receiver_is_you: 'Itu Anda sendiri. Masukkan orang lain.',
  withdrawal_arrives: 'Tiba',
  // `time` follows "sampai", meaning "until", so it must be the moment the block ends. A duration
  // such as '24 jam' would make the sentence wrong.
  money_stopped: ({ time }: Values<'time'>) =>
    `Ada perubahan pada pengamanan akun Anda. Demi keamanan, Anda tidak bisa menarik atau mengirim apa pun sampai ${time}.`,
  withdrawal_checked_again: 'Anda bisa memeriksa semuanya sekali lagi sebelum dikirim.',
  withdrawal_limits: 'Limit',
  withdrawal_limits_text: 'Ini jumlah minimum untuk mengirim ke alamat. Mengirim ke pengguna tidak ada minimumnya.',
  destination_tag_wrong: 'Tag ini tidak mungkin ada. Tag adalah angka sampai 4294967295.',
  withdrawal_without_tag:
    'Memo/tag belum diisi. Jika Anda mendapatkannya bersama alamat, kembali dan masukkan, atau koin Anda bisa hilang.',
  scan_address: 'Pindai kode QR',
  scan_address_guide: 'Arahkan kamera ke kode QR alamatnya.',
  // The name starts the sentence and is inserted unchanged, so its capitals stay as the caller
  // passes them.
  receiver_found: ({ username }: Values<'username'>) => `${username} ada di Vantorix.`,
  receiver_username_unknown: 'Tidak ada yang memakai nama pengguna ini. Tanyakan lagi kepada penerima.',
  receiver_username_wrong: 'Masukkan nama pengguna penerima.',
  receiver_phone_number_wrong: 'Masukkan nomor telepon lengkap.',
  receiver_username_or_email: 'Nama pengguna atau email',
  receiver_username_or_email_wrong: 'Masukkan nama pengguna atau email penerima.',

  // Coins that were sent
  sent_coin_unconfirmed_note:
    'Tidak ada yang keluar dari dompet Anda sebelum Anda mengonfirmasi. Jika tidak dikonfirmasi dalam 30 menit, pengiriman dibatalkan.',
  sent_coin_signing: 'Sedang dikirim',
  sent_coin_signing_note: 'Kami sedang meneruskan koin Anda ke jaringan.',
  sent_coin_on_its_way: 'Dalam perjalanan',
  sent_coin_on_its_way_note: 'Jaringan sedang mengonfirmasinya. Anda boleh menutup halaman ini.',
  sent_coin_arrived: 'Terkirim',
  sent_coin_back_note: 'Koinnya sudah kembali ke dompet Anda.',
  sent_gift_waits: 'Menunggu diambil',
  sent_gift_waits_note: 'Jika tidak ada yang mengambilnya dalam seminggu setelah dikirim, koinnya kembali kepada Anda.',
  sent_gift_claimed: 'Sudah diambil',
  sent_gift_unclaimed: 'Tidak diambil',
  sent_coin_total: 'Keluar dari dompet Anda',
  sent_coin_hash: 'Transaksi',

  // Saved addresses
  manage_saved_addresses: 'Kelola alamat tersimpan',
  create_saved_address: 'Simpan alamat',
  create_saved_address_successfully: 'Alamatnya sudah disimpan.',
  // Here the parameter is `address_name`, whereas `saved_address_delete_text` calls the same kind
  // of value `name`; the two argument objects can't be swapped.
  delete_saved_address_successfully: ({ address_name }: Values<'address_name'>) => `${address_name} sudah dihapus.`,
  saved_addresses_none: 'Anda belum menyimpan alamat untuk koin ini.',
  saved_address_code: 'Untuk menyimpan alamat, masukkan kode dari aplikasi autentikator Anda',
  saved_address_wrong_code: 'Kodenya salah, jadi alamatnya tidak disimpan.',
  saved_address_failed:
    'Alamatnya gagal disimpan. Ini tidak memengaruhi koin yang sedang Anda kirim. Buka Pengaturan > Alamat tersimpan untuk memeriksanya.',
  saved_address_coin: 'Koin',
  saved_address_choose_coin: 'Pilih koin',
  saved_address_name: 'Nama',
  saved_address_name_example: 'Misalnya, Dompet saya yang lain',
  saved_address_tag_info:
    'Apakah Anda mendapat tag atau memo bersama alamatnya? Masukkan di sini, atau koin Anda bisa hilang.',
  saved_address_delete: 'Hapus alamat ini?',
  // Explains what deletion affects: the entry leaves the list, but coins already under way still
  // arrive. The question itself is in `saved_address_delete`, so this text doesn't ask it again.
  saved_address_delete_text: ({ name }: Values<'name'>) =>
    `${name} tidak akan ada lagi di daftar Anda. Koin yang sudah dalam perjalanan tetap sampai.`,
  saved_address_every_coin: 'Semua koin',
  universal_address_title: 'Satu alamat untuk semua koin di jaringannya',
  universal_address_content:
    'Anda akan menemukan alamat ini untuk setiap koin di jaringannya. Sebelum mengirim koin, pastikan koin itu bisa diterima di sana.',
  withdrawal_whitelist: 'Tarik hanya ke alamat tersimpan',
  withdrawal_whitelist_on:
    'Jika ini aktif, Anda hanya bisa menarik koin ke alamat tersimpan Anda, dan tidak bisa mengirim hadiah.',
  withdrawal_whitelist_off: 'Jika ini nonaktif, koin Anda bisa dikirim ke alamat mana pun.',
  withdrawal_whitelist_reason:
    'Jika ini aktif, bahkan orang yang berhasil masuk ke akun Anda tidak bisa mengirim koin Anda ke alamatnya sendiri.',
  withdrawal_whitelist_more: 'Apa yang berubah?',
  withdrawal_whitelist_setting_notice_title: 'Jika ini aktif:',
  withdrawal_whitelist_setting_notice_message_1: 'Anda hanya bisa menarik koin ke alamat tersimpan Anda.',
  withdrawal_whitelist_setting_notice_message_2:
    'Selama 24 jam setelah menyimpan alamat baru, Anda tidak bisa menarik atau mengirim uang maupun koin.',

  // History
  coin_wallet_deposit: 'Deposit',
  coin_wallet_withdrawal: 'Penarikan',
  coin_withdrawal: 'Penarikan',
  coin_gift: 'Hadiah',
  changes: 'Aktivitas',
  latest_deposits_and_withdrawals: 'Masuk dan keluar',
  no_changes: 'Belum ada aktivitas',
  // `downloadType` is a node, so the caller can put an element, not just a word, at the end of the
  // phrase. The space before it survives because it is on the same line as the text.
  download_all_withdrawals: ({ downloadType }: Nodes<'downloadType'>) => <VText>Semua dalam {downloadType}</VText>,
  // The counterpart of `download_all_withdrawals`, limited to finished withdrawals. Both end in
  // "dalam" plus the node, so the same element fits either one.
  download_completed_withdrawals: ({ downloadType }: Nodes<'downloadType'>) => (
    <VText>Hanya yang selesai dalam {downloadType}</VText>
  ),
  withdrawal_completion_time: 'Lama proses:',
  withdrawal_processing_time: 'Sudah berjalan:',
  no_coin_withdrawals: 'Belum ada penarikan',
  no_coin_gifts: 'Belum ada hadiah',
  // `receiver` can be whatever identifies the other side, since "Ke" fits a name as well as an
  // address.
  history_sent_to: ({ receiver }: Values<'receiver'>) => `Ke ${receiver}`,
  history_file_requested: 'Kami sedang mengirim filenya ke email Anda.',
  history_change_account: 'Ganti rekening',
  fiat_deposit_ownership_proof_dialog_title: 'Buktikan bahwa rekening ini milik Anda',
  fiat_deposit_ownership_proof_instruction:
    'Rekam video singkat aplikasi bank Anda yang menunjukkan nama Anda dan pembayaran ini.',
  add_ownership_proof_success_notice:
    'Video Anda sudah kami terima dan sedang diperiksa. Anda bisa memantaunya di halaman deposit.',
  transaction_trade_operation: 'Transaksi P2P',
  transaction_fiat_withdrawal_operation: 'Penarikan',
  transaction_deposit_fiat_operation: 'Deposit',
  transaction_trade_brought: 'Ditambahkan ke dompet Anda',
  transaction_coin_withdrawal_operation: 'Penarikan koin',
  transaction_coin_deposit_operation: 'Deposit koin',
  transaction_coin_gift_operation: 'Hadiah koin',
  transaction_amm_order_operation: 'Penukaran',
  transaction_instant_order_operation: 'Penukaran',
  transaction_limit_order_operation: 'Penukaran dengan harga Anda',
  transaction_add_liquidity_operation: 'Ditambahkan ke pool',
  transaction_remove_liquidity_operation: 'Ditarik dari pool',
  transaction_lending_supply_operation: 'Dipinjamkan ke pool',
  transaction_lending_borrow_operation: 'Dipinjam dari pool',
  transaction_lending_withdraw_operation: 'Ditarik dari pool pinjaman',
  transaction_lending_repay_operation: 'Pembayaran pinjaman',
  transaction_open_investment_operation: 'Investasi dibuka',
  transaction_close_investment_operation: 'Investasi ditutup',
  transaction_earn_deposit_operation: 'Masuk ke dana investasi',
  transaction_earn_withdrawal_operation: 'Keluar dari dana investasi',
  transaction_came_back: 'Kembali ke dompet Anda',
  transaction_fixed_loan_operation: 'Pinjaman',
  transaction_fixed_loan_collateral_operation: 'Jaminan pinjaman',
  transaction_fixed_loan_repayment_operation: 'Pembayaran pinjaman',
  transaction_fixed_loan_liquidation_operation: 'Jaminan dijual',
  transaction_agency_bonus_operation: 'Bonus agen',
  transaction_cashback_operation: 'Cashback',
  transaction_nft_purchase_operation: 'Pembelian NFT',
  transaction_mining_operation: 'Hasil menambang KOVRA',
  transaction_mission_operation: 'Misi',
  transaction_referral_reward_operation: 'Hadiah undangan',
  transaction_lae_course_operation: 'Hadiah kursus',
  transaction_lae_credit_operation: 'Poin ditukar',
  received_charge: 'Pembayaran diterima',
  paid_charge: 'Pembayaran dikirim',

  // Fees
  fees_of_trade: 'Biaya transaksi',
  fees_in_price: 'Harga yang Anda lihat sudah termasuk biaya ini.',
  fees_swap_at_market_price: 'Tukar dengan harga pasar',
  fees_swap_at_own_price: 'Tukar dengan harga Anda',
  fees_swap_note: 'Anda melihat biayanya sebelum mengonfirmasi penukaran.',
  fees_minimum: 'Minimum',
  fees_none: 'Gratis',
  deposit_or_withdraw_coin: 'Deposit atau tarik koin',
  deposit_or_withdraw_fiat: 'Deposit atau tarik –',
  deposit_fee_each_coin: 'Biaya deposit',
  withdrawal_fee_each_coin: 'Biaya penarikan',
  withdraw_fee: 'Biaya penarikan',
  withdrawal_fee_varies_by_blockchain_networks_status: 'Biaya tergantung pada kepadatan tiap jaringan.',
  // Speaks of the bank's own charge, which comes on top of the fees listed in the wallet, and
  // therefore gives no amount.
  deposit_fee_note: ({ fiat }: Values<'fiat'>) =>
    `Bank Anda mungkin mengenakan biaya sendiri untuk pengiriman ${fiat}.`,

  // The wallet for a country's money
  deposit_fiat_title: ({ currency }: Values<'currency'>) => `Deposit ${currency}`,
  // Uses the same pattern as `withdraw_coin_title`, so titles for coins and for a country's money
  // read alike.
  withdraw_fiat_title: ({ currency }: Values<'currency'>) => `Tarik ${currency}`,
  // The sentence uses the currency first and the country last; since the values are passed by
  // name, that order needn't match English. 'NGN' and 'Kenya' give "Dompet NGN belum tersedia di
  // Kenya."
  fiat_account_unsupported: ({ country, currency }: Values<'country' | 'currency'>) =>
    `Dompet ${currency} belum tersedia di ${country}.`,
  // For a temporary stop, hence "try again later". The message before it concerns a country where
  // the wallet isn't available, where waiting a moment wouldn't help.
  fiat_account_cant_open: ({ currency }: Values<'currency'>) =>
    `${currency} sedang tidak bisa didepositkan. Coba lagi nanti.`,
  link_account_unsuccessfully: 'Rekening bank Anda gagal dihubungkan. Coba lagi.',
  link_account_declined: 'Rekening bank ini belum terhubung. Anda bisa menghubungkannya kapan saja.',
  // Names what has become possible, and so is true only once buying is open to the user.
  you_can_buy_currency_now: ({ currency }: Values<'currency'>) => `Anda sekarang bisa membeli ${currency}.`,
  // The selling twin of the message above; the two differ in one verb, so keep the rest of the
  // wording in step.
  you_can_sell_currency_now: ({ currency }: Values<'currency'>) => `Anda sekarang bisa menjual ${currency}.`,
  go_to_buy_and_sell: 'Buka pasar',
  express_continue: 'Lanjutkan pembelian Anda',
  // What a form with an amount says
  amount_exceeds_balance: ({ balance, currency }: Values<'balance' | 'currency'>) =>
    `Saldo Anda yang tersedia ${balance}\u00a0${currency}. Masukkan jumlah itu atau kurang.`,
  // Replaces the wording that names a balance when nothing is available: "enter that amount or
  // less" would be useless advice with a balance of 0.
  amount_none_in_wallet: ({ currency }: Values<'currency'>) => `Tidak ada ${currency} yang tersedia di dompet Anda.`,
  // Unlike `amount_exceeds_balance`, this adds no currency, so both values must bring their units.
  // '3 USDT' and '5 USDT' show at once that the balance can't cover a withdrawal.
  amount_balance_below_minimum: ({ balance, minimum }: Values<'balance' | 'minimum'>) =>
    `Saldo Anda yang tersedia ${balance}. Penarikan minimum ${minimum}.`,
  // "atau lebih" includes the limit: with '10 USDT', entering exactly 10 satisfies the text.
  // Choose this one where the form's check is `>=`.
  amount_greater_equal_minimum_amount: ({ minimum }: Values<'minimum'>) => `Masukkan ${minimum} atau lebih.`,
  // "lebih dari" excludes the limit: with '10 USDT', exactly 10 is still too little. Using it for
  // a `>=` check would tell users to enter more than they need to.
  amount_greater_than_minimum_amount: ({ minimum }: Values<'minimum'>) => `Masukkan lebih dari ${minimum}.`,
  // The upper limit is included: with '500 USDT', 500 is still allowed and 501 isn't.
  amount_lower_equal_maximum_amount: ({ maximum }: Values<'maximum'>) => `Masukkan ${maximum} atau kurang.`,
  // For a limit set in another currency than the one being typed, so it also shows what the
  // entered amount is worth. `minimum` and `currentValue` are bare numbers in the same `currency`,
  // which is appended to each with a no-break space. Minimum '5', current value '3.2' and 'USD'
  // give "senilai 5 USD atau lebih" and then "senilai 3.2 USD".
  amount_value_greater_equal_min_currency_amount: ({
    currency,
    currentValue,
    minimum,
  }: Values<'currency' | 'currentValue' | 'minimum'>) =>
    `Masukkan jumlah senilai ${minimum}\u00a0${currency} atau lebih. Jumlah Anda senilai ${currentValue}\u00a0${currency}.`,
  // Opens with "Untuk menukar", so it only suits a swap form;
  // `amount_value_greater_equal_min_currency_amount` has the neutral wording. The numbers are
  // again bare and share one currency.
  amount_value_greater_than_min_currency_amount: ({
    currency,
    currentValue,
    minimum,
  }: Values<'currency' | 'currentValue' | 'minimum'>) =>
    `Untuk menukar, masukkan jumlah senilai minimal ${minimum}\u00a0${currency}. Jumlah Anda senilai ${currentValue}\u00a0${currency}.`,
  // The upper-limit version, with the limit included. Maximum '1000', current value '1200' and
  // 'USD' tell the user to enter an amount worth 1000 USD or less and that it is now worth 1200
  // USD.
  amount_value_less_equal_max_currency_amount: ({
    currency,
    currentValue,
    maximum,
  }: Values<'currency' | 'currentValue' | 'maximum'>) =>
    `Masukkan jumlah senilai ${maximum}\u00a0${currency} atau kurang. Jumlah Anda senilai ${currentValue}\u00a0${currency}.`,
  // There is no currency parameter, so both strings must arrive with their unit, as the
  // `formatted_` names suggest. The limit is excluded: with a minimum of '5 USD', a total of
  // exactly 5 USD isn't enough. The minimum is printed first although it is the second parameter.
  total_amount_value_greater_than_min_currency_amount: ({
    formatted_current_value,
    formatted_minimum_value,
  }: Values<'formatted_current_value' | 'formatted_minimum_value'>) =>
    `Totalnya harus lebih dari ${formatted_minimum_value}. Sekarang ${formatted_current_value}.`,
  // `currency` appears twice, as what is lacking and as what to swap into. Use it only where
  // swapping is a real way out for the user.
  insufficient_balance_to_perform_action: ({ currency }: Values<'currency'>) =>
    `${currency} Anda yang tersedia tidak cukup. Tukar dulu koin lain ke ${currency}.`,
  // States the shortage without advice, for places where suggesting a swap wouldn't fit. It speaks
  // of the available amount, since locked coins can be in the wallet and still not be usable.
  insufficient_coin_balance: ({ currency }: Values<'currency'>) => `${currency} Anda yang tersedia tidak cukup.`,
  // Serves as a field label, so it has no full stop; 'Bitcoin' gives "Jumlah Bitcoin". Indonesian
  // nouns don't change with number, so no plural form is needed.
  amount_of_coin: ({ coinName }: Values<'coinName'>) => `Jumlah ${coinName}`,

  input_invalid_format: 'Sepertinya ini salah. Periksa, lalu coba lagi.',
};
