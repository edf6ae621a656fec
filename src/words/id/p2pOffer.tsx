import type { Translated, Values } from '@/i18n/table';
import type { p2pOffer as english } from '../en/p2pOffer';

export const p2pOffer: Translated<typeof english> = {
  // An offer on its own page
  offer_price_with_fee: ({ coin }: Values<'coin'>) => `Harga per ${coin}, termasuk biaya`,
  // Adds the percent sign but no currency, so the price must arrive with its own: "100 USD" and 1
  // give "100 USD sebelum biaya 1%".
  offer_price_without_fee: ({ price, percent }: Values<'price' | 'percent'>) => `${price} sebelum biaya ${percent}%`,
  // The direction has to be in the value, since the words do not say above or below: -2 gives "-2%
  // terhadap harga pasar". An offer at exactly the market price has its own text in the next
  // entry.
  offer_price_to_market: ({ percent }: Values<'percent'>) => `${percent}% terhadap harga pasar`,
  offer_price_as_market: 'Sesuai harga pasar',
  offer_you_pay_by: 'Anda membayar lewat',
  offer_you_are_paid_by: 'Anda dibayar lewat',
  offer_whole_trade_takes: 'Transaksi biasanya selesai dalam',
  // Uses the short form "mnt". Indonesian nouns do not change after a number, so 1 and 30 need no
  // separate forms.
  offer_minutes_to_pay: ({ minutes }: Values<'minutes'>) => `${minutes} mnt`,
  offer_available: 'Tersedia',
  offer_still_wanted: 'Masih dicari pembeli',
  offer_see_profile: 'Profil',
  // The long explanation for a buyer of how escrow works: the coin leaves the seller's wallet when
  // the trade starts and stays locked until the trade is confirmed or cancelled. The shorter texts
  // below rest on the same rule.
  explain: ({ coin }: Values<'coin'>) =>
    `Saat transaksi dimulai, ${coin} yang Anda beli dipindahkan dari dompet penjual ke rekening penampungan (escrow) Vantorix. Koin itu terkunci di sana sampai transaksi dikonfirmasi atau dibatalkan, jadi penjual tidak bisa mengambilnya kembali saat Anda membayar.`,
  // The second sentence matters as much as the first: the buyer must wait until the trade page
  // asks for payment, and not pay from the offer page.
  offer_buyer_protection: ({ coin }: Values<'coin'>) =>
    `Kami mengunci ${coin} penjual sampai pembayaran dikonfirmasi. Bayar hanya setelah diminta di halaman transaksi.`,
  // Here the report from the seller's bank releases the coin, with no confirmation by the seller.
  // It therefore suits only offers paid to an account whose bank reports payments.
  offer_automatic_buyer_protection: ({ coin }: Values<'coin'>) =>
    `Kami mengunci ${coin} penjual. Begitu bank penjual memberi tahu kami tentang pembayaran Anda, koinnya otomatis Anda terima. Bayar hanya setelah diminta di halaman transaksi.`,
  // For payment from wallet to wallet, where coin and money change hands at the same moment. No
  // confirmation is mentioned because there is no transfer to wait for.
  offer_wallet_seller_protection: ({ coin }: Values<'coin'>) =>
    `${coin} Anda baru berpindah ke pembeli tepat saat uangnya masuk ke dompet Anda.`,
  // Names the two who can confirm the payment, the seller or customer support. A buyer's own claim
  // to have paid is not among them.
  offer_seller_protection: ({ coin }: Values<'coin'>) =>
    `${coin} Anda baru diserahkan kepada pembeli setelah Anda atau layanan pelanggan kami mengonfirmasi pembayarannya.`,

  // How much to trade
  offer_you_pay: 'Anda membayar',
  offer_you_send: 'Anda mengirim',
  offer_you_receive: 'Anda menerima',
  // The currency is written once, after the upper limit: 10, 500 and USD give "Dari 10 sampai 500
  // USD per transaksi".
  offer_limits_range: ({ min, max, currency }: Values<'min' | 'max' | 'currency'>) =>
    `Dari ${min} sampai ${max}\u00a0${currency} per transaksi`,
  // Both limits count as allowed amounts, so show this only for values below min or above max.
  offer_amount_out_of_limits: ({ min, max, currency }: Values<'min' | 'max' | 'currency'>) =>
    `Masukkan jumlah dari ${min} sampai ${max}\u00a0${currency}.`,
  // The tax is already taken off the amount shown as received. If 100 is due and the tax is 2,
  // that figure must be 98, or the sentence is false.
  offer_tax_withheld: ({ amount, currency }: Values<'amount' | 'currency'>) =>
    `Jumlah yang Anda terima sudah dipotong pajak ${amount}\u00a0${currency}.`,
  offer_agree: 'Saya setuju dengan ketentuannya',
  offer_agree_first: 'Setujui ketentuannya untuk melanjutkan.',
  offer_buy_for: ({ amount, currency }: Values<'amount' | 'currency'>) => `Beli seharga ${amount}\u00a0${currency}`,
  offer_sell_for: ({ amount, currency }: Values<'amount' | 'currency'>) => `Jual seharga ${amount}\u00a0${currency}`,
  offer_login_keeps_amount: 'Berikutnya Anda masuk ke akun. Jumlahnya tidak perlu diisi lagi.',
  offer_price_warning: 'Periksa harganya',

  // Paying from the wallet
  offer_wallet_lacks_money: ({ amount, currency }: Values<'amount' | 'currency'>) =>
    `Dompet ${currency} Anda masih kurang ${amount}\u00a0${currency} untuk transaksi ini.`,
  // The amount is the sum to deposit, which need not be the price of the trade. With a price of
  // 100 and 70 in the wallet, the shortfall named in the entry above is 30.
  offer_deposit_money: ({ amount, currency }: Values<'amount' | 'currency'>) => `Deposit ${amount}\u00a0${currency}`,
  offer_finish_deposit: 'Selesaikan deposit Anda',

  // Why an offer cannot be taken
  offer_gone: 'Iklan ini sudah tidak ada.',
  offer_not_loaded: 'Iklan ini gagal dimuat. Periksa koneksi Anda, lalu coba lagi.',
  offer_see_others: 'Lihat iklan lain',
  offer_switched_off: 'Iklan ini sedang ditutup.',
  offer_user_barred: 'Akun Anda sedang tidak bisa bertransaksi. Layanan pelanggan kami bisa menjelaskan alasannya.',
  offer_is_yours_off:
    'Ini iklan Anda sendiri. Iklannya nonaktif, jadi tidak ada yang bisa bertransaksi lewat iklan ini.',
  offer_asks_for_documents:
    'Verifikasi identitas Anda dulu. Mengirim dokumen butuh beberapa menit, lalu kami memeriksanya.',
  offer_documents_in_review: 'Kami masih memeriksa dokumen Anda. Anda bisa bertransaksi begitu dokumennya kami terima.',
  // The buyer's counterpart of offer_wallet_seller_protection.
  offer_wallet_buyer_protection: ({ coin }: Values<'coin'>) =>
    `Anda membayar dari dompet dan menerima ${coin} pada saat yang sama.`,
  offer_is_yours: 'Ini iklan Anda sendiri, jadi Anda tidak bisa bertransaksi lewat iklan ini.',
  offer_change: 'Ubah iklan',

  // Who a trader is
  trader_about: ({ username }: Values<'username'>) => `Tentang ${username}`,
  trader_country: 'Negara',
  trader_phone: 'Nomor telepon',
  trader_documents: 'Identitas',
  trader_bank: 'Rekening bank',
  trader_peers: 'Dipercaya pengguna lain',
  trader_bank_known: 'Tercatat',
  trader_verified: 'Terverifikasi',
  trader_not_verified: 'Belum terverifikasi',
  trader_in_review: 'Sedang diperiksa',
  trader_rejected: 'Ditolak',
  trader_vouched_for: 'Ya',
  trader_not_vouched_for: 'Belum',
  trader_good_reviews: 'Ulasan bagus',
  trader_positive: 'Bagus',
  trader_neutral: 'Cukup',
  trader_negative: 'Buruk',
  // Starts in lower case, so it reads as part of a line and not as a sentence of its own. The date
  // is inserted as given and must already be in Indonesian form.
  trader_since: ({ date }: Values<'date'>) => `bergabung ${date}`,
  trader_no_volume: 'Belum ada transaksi',

  // Around an offer and its trader
  offer_title_v2: ({ giftCardType, currency }: Values<'giftCardType' | 'currency'>) =>
    `· ${giftCardType} · ${currency}`,
  // The text that goes along when an offer is shared, so it must make sense away from the page. It
  // names both the coin and its code, as in "Bitcoin (BTC)", and ends with the price and the
  // currency it is paid in.
  offer_sharing_text: ({
    offerType,
    coinName,
    coinCurrency,
    pricePerCoin,
    currency,
  }: Values<'offerType' | 'coinName' | 'coinCurrency' | 'pricePerCoin' | 'currency'>) =>
    `Iklan pengguna (${offerType}): ${coinName} (${coinCurrency}) di Vantorix, ${pricePerCoin}\u00a0${currency}`,
  // What is left in the offer no longer covers its own minimum trade, so no amount would be valid
  // and the reader is sent to another offer.
  offer_detail_total_smaller_than_min_amount: ({ coin_currency }: Values<'coin_currency'>) =>
    `Sisa ${coin_currency} di iklan ini kurang dari transaksi minimumnya. Pilih iklan ${coin_currency} yang lain.`,
  // Warns a seller. The percentage is measured from the buyer's price, not from the market: with a
  // bid of 80 and a market price of 100, the market is 25% above the bid, although the bid is 20%
  // below the market.
  low_bid_rate_confirmation: ({ percent }: Values<'percent'>) =>
    `Harga pasar lebih dari ${percent}% di atas harga pembeli ini. Tetap jual?`,
  // Warns a buyer, and this time the market price is the base: 125 against a market price of 100
  // is 25% above. The two confirmations thus need different calculations.
  high_ask_rate_confirmation: ({ percent }: Values<'percent'>) =>
    `Harga penjual ini lebih dari ${percent}% di atas harga pasar. Tetap beli?`,
  profile_block: 'Blokir',
  profile_blocked: 'Anda telah memblokir pengguna ini.',
  profile_block_explanation: 'Anda berdua tidak akan lagi melihat iklan satu sama lain.',
  profile_unblock: 'Buka blokir',
  profile_unblock_explanation:
    'Anda berdua akan melihat iklan satu sama lain lagi, kecuali pengguna ini juga memblokir Anda.',
  profile_error_blocking: 'Tidak berhasil. Coba lagi.',
  unblock: 'Buka blokir',
  blockExplanation: 'Anda berdua tidak akan lagi melihat iklan satu sama lain.',
  unblockExplanation: 'Anda berdua akan melihat iklan satu sama lain lagi, kecuali pengguna ini juga memblokir Anda.',
  tradeVolume: 'Volume transaksi',
  tradeCount: 'Transaksi selesai',
  partnerCount: 'Lawan transaksi',
  feedbackFor: ({ username }: Values<'username'>) => `Ulasan tentang ${username}`,
  certify_this_account: 'Saya mengenal dan memercayai pengguna ini',
  certified_this_account: 'Anda memercayai pengguna ini',
  certify_explanation: 'Orang lain mengandalkan ini. Nyatakan hanya jika Anda benar-benar mengenal orang ini.',
  offer_payment_time: 'Batas waktu bayar',
  offers_out_of_sight: 'Tidak ada yang melihat iklan Anda sampai Anda bisa bertransaksi lagi.',
  offers_all_paused:
    'Saat ini tidak ada yang bisa bertransaksi lewat iklan Anda. Aktifkan salah satu untuk mendapat transaksi.',
  offer_more: 'Pilihan lain untuk iklan ini',
  number_of_uncompleted_trade_tooltip: 'Transaksi yang sudah dimulai tetapi belum selesai.',

  price_included_fee: 'Harga sudah termasuk biaya.',
  blockedAccounts: 'Pengguna yang diblokir',
  profileErrorBlocking: 'Tidak berhasil. Coba lagi.',
};
