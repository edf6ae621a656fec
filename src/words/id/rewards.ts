/*
 * Indonesian wording for invitations, locked money, reward steps, vouchers, swap cashback and
 * games, kept as one flat table. Fixed texts are plain strings; texts with changing parts are
 * functions that take one object of named values and return a finished string. The table is
 * declared against the type of the English one, which is imported as a type and so adds nothing at
 * run time. Nothing here formats or checks its input: numbers, dates and amounts appear just as
 * the caller passes them. Some templates add a unit or a percent sign themselves and others expect
 * it inside the value, so the caller has to know which is which.
 */
import type { Translated, Values } from '@/i18n/table';
import type { rewards as english } from '../en/rewards';

/** Inviting friends, vouchers and gifts. */
export const rewards: Translated<typeof english> = {
  // Inviting friends
  earn_passive: 'Undang teman, raih hasil bersama',
  refer_friends_profit_text: 'Anda mendapat bagian dari biaya kami saat teman Anda membeli koin.',
  referral_join_now: 'Undang teman',
  referees_invited: 'Teman yang diundang',
  grab_your_reward: 'Ambil hadiah Anda',
  remind_trade: 'Ingatkan',
  invitation_expired: 'Kedaluwarsa',
  referral_ebook_title: 'Panduan untuk teman Anda',
  referral_ebook_desc: 'Menjelaskan koin dari awal.',
  referral_change_default_link_successfully: 'Mulai sekarang, ini tautan Anda.',
  chat_with_them_now: 'Kirim pesan',
  referral_share_via_email: 'Undang lewat email',
  enter_email: 'Email teman Anda',
  referralCompleted: 'Selesai',
  referral_earn_together: 'Undang teman, Anda berdua dapat hadiah',
  referral_promise_campaign: ({
    forYou,
    forFriend,
    volume,
    days,
  }: Values<'forYou' | 'forFriend' | 'volume' | 'days'>) =>
    `Anda mendapat ${forYou} dan teman Anda mendapat ${forFriend} setelah teman Anda membeli atau menjual koin dengan uang senilai ${volume}\u00a0USDT dalam ${days} hari setelah bergabung.`,
  // Adds phone verification to the trading condition. The time limit is placed ahead of both
  // conditions so that it covers the verification as well as the trading.
  referral_promise_phone_verified: ({
    forYou,
    forFriend,
    volume,
    days,
  }: Values<'forYou' | 'forFriend' | 'volume' | 'days'>) =>
    `Anda mendapat ${forYou} dan teman Anda mendapat ${forFriend} jika dalam ${days} hari setelah bergabung, teman Anda memverifikasi nomor teleponnya dan membeli atau menjual koin dengan uang senilai ${volume}\u00a0USDT.`,
  // Same values and sentence order as the phone variant, with identity verification in its place.
  // Choosing between the three is up to the caller, because the values passed do not reveal which
  // condition applies.
  referral_promise_document_verified: ({
    forYou,
    forFriend,
    volume,
    days,
  }: Values<'forYou' | 'forFriend' | 'volume' | 'days'>) =>
    `Anda mendapat ${forYou} dan teman Anda mendapat ${forFriend} jika dalam ${days} hari setelah bergabung, teman Anda memverifikasi identitasnya dan membeli atau menjual koin dengan uang senilai ${volume}\u00a0USDT.`,
  // The percent sign is part of the template, so the value is the bare number: 20 gives "20%",
  // whereas "20%" would give "20%%".
  referral_promise_share: ({ percentage }: Values<'percentage'>) =>
    `Anda mendapat ${percentage}% dari biaya kami saat teman yang Anda undang membeli koin dari orang lain, atau menukar uang dengan koin pada harga pasar.`,
  referral_link: 'tautan undangan Anda',
  referral_share: 'Bagikan tautan saya',
  referral_message: 'Ayo gabung di Vantorix: di sini orang saling membeli dan menjual koin.',
  // Text that a user sends to a friend, which is why it says "kamu" where the rest of the table
  // addresses the reader as "Anda". It names a single reward, the friend's own, and leaves out
  // what the sender gets. As with the promises, the reward carries its unit and the volume does
  // not.
  referral_message_campaign: ({ reward, volume, days }: Values<'reward' | 'volume' | 'days'>) =>
    `Ayo gabung di Vantorix dan dapatkan ${reward} setelah kamu membeli atau menjual koin dengan uang senilai ${volume}\u00a0USDT dalam ${days} hari setelah bergabung.`,
  // Invitation for the case where the phone number must be verified too; it should be paired with
  // the promise that has the same condition, or the two people would read different rules.
  referral_message_phone_verified: ({ reward, volume, days }: Values<'reward' | 'volume' | 'days'>) =>
    `Ayo gabung di Vantorix dan dapatkan ${reward} jika dalam ${days} hari setelah bergabung kamu memverifikasi nomor teleponmu dan membeli atau menjual koin dengan uang senilai ${volume}\u00a0USDT.`,
  // Identity counterpart of the message above, in the same informal voice.
  referral_message_document_verified: ({ reward, volume, days }: Values<'reward' | 'volume' | 'days'>) =>
    `Ayo gabung di Vantorix dan dapatkan ${reward} jika dalam ${days} hari setelah bergabung kamu memverifikasi identitasmu dan membeli atau menjual koin dengan uang senilai ${volume}\u00a0USDT.`,
  referral_inviters: 'Orang yang mengundang',
  referral_earned: 'Didapat sejauh ini',
  referral_verified: 'Di antaranya, identitas terverifikasi',
  referral_friends_traded: 'Teman yang sudah menghasilkan hadiah',
  referral_friends_waiting: 'Teman yang masih ditunggu',
  // The amount must arrive with its coin, since no unit is added here.
  referral_amount_waiting: ({ amount }: Values<'amount'>) => `Menunggu: ${amount}`,
  // Shown from the inviter's side: the friend has to act, and the reader receives. It deliberately
  // stays general about volume and verification, so the one text fits campaigns with or without a
  // verification step.
  referral_waiting_referrer: ({ days }: Values<'days'>) =>
    `Menjadi milik Anda jika dalam ${days} hari setelah bergabung, teman Anda cukup banyak bertransaksi dan menyelesaikan verifikasi bila diminta`,
  // The same condition seen by the invited person, who has to act personally. Swapping this with
  // the inviter's text would tell the wrong person to trade.
  referral_waiting_referee: ({ days }: Values<'days'>) =>
    `Menjadi milik Anda jika dalam ${days} hari setelah bergabung, Anda cukup banyak bertransaksi dan menyelesaikan verifikasi bila diminta`,
  referral_show_friends: 'Lihat teman saya',
  referral_own_pending: 'Ada hadiah yang menunggu Anda',
  referral_own_processed: 'Anda sudah menerima hadiah karena Anda bergabung lewat undangan teman',
  // Adds progress to the condition. Both volume and traded get USDT from the template, so they
  // must be bare numbers in that currency: volume 100, days 30 and traded 40 end in "Sejauh ini:
  // 40 USDT." A traded value of 0 still reads correctly.
  referral_own_progress_campaign: ({ volume, days, traded }: Values<'volume' | 'days' | 'traded'>) =>
    `Anda diundang seorang teman. Hadiahnya menjadi milik Anda setelah Anda membeli atau menjual koin dengan uang senilai ${volume}\u00a0USDT dalam ${days} hari setelah bergabung. Sejauh ini: ${traded}\u00a0USDT.`,
  // Progress text for campaigns that require identity verification. Only the traded sum is
  // reported as progress; whether the verification is done is not part of this sentence.
  referral_own_progress_document_verified: ({ volume, days, traded }: Values<'volume' | 'days' | 'traded'>) =>
    `Anda diundang seorang teman. Hadiahnya menjadi milik Anda jika dalam ${days} hari setelah bergabung, Anda memverifikasi identitas dan membeli atau menjual koin dengan uang senilai ${volume}\u00a0USDT. Sejauh ini: ${traded}\u00a0USDT.`,
  // Phone variant of the progress text. The three progress texts take identical values, so a
  // mix-up between them would not be caught by the types.
  referral_own_progress_phone_verified: ({ volume, days, traded }: Values<'volume' | 'days' | 'traded'>) =>
    `Anda diundang seorang teman. Hadiahnya menjadi milik Anda jika dalam ${days} hari setelah bergabung, Anda memverifikasi nomor telepon dan membeli atau menjual koin dengan uang senilai ${volume}\u00a0USDT. Sejauh ini: ${traded}\u00a0USDT.`,
  referral_swaps_count: 'Penukaran juga bisa dihitung.',
  referral_how: 'Cara kerjanya',
  referral_step_share: 'Bagikan tautan Anda',
  referral_step_share_text: 'Kirim kepada teman, atau biarkan mereka memindai kode QR-nya.',
  referral_step_join: 'Teman Anda bergabung',
  referral_step_join_text: 'Mereka membuat akun lewat tautan Anda dan membeli koin.',
  referral_step_trade: 'Teman Anda bergabung dan bertransaksi',
  referral_step_reward: 'Hadiahnya masuk ke dompet Anda',
  // Putting the count after a colon lets one wording serve 0, 1 and many, with no plural handling.
  // The other count texts in this table follow the same pattern.
  referral_link_friends: ({ count }: Values<'count'>) => `Teman yang bergabung: ${count}`,
  referral_link_default: 'Dipakai',
  referral_link_make_default: 'Pakai tautan ini',
  referral_tier_1: 'Teman saya',
  referral_tier_2: 'Teman dari teman',
  // Expects a date already formatted for the reader, as it is inserted without conversion.
  referral_joined: ({ date }: Values<'date'>) => `Bergabung ${date}`,
  referral_no_friends: 'Belum ada teman di sini. Untuk mengundang teman, bagikan tautan Anda.',
  referral_no_friends_here: 'Tidak ada teman di sini.',
  // The total is inserted as given, unit included, unlike the traded value in the progress texts
  // above.
  referral_traded: ({ amount }: Values<'amount'>) => `Total transaksi: ${amount}`,
  referral_tab_all: 'Semua',
  referral_tab_pending: 'Menunggu',
  referral_tab_processed: 'Selesai',
  referral_tab_expired: 'Kedaluwarsa',
  // The name opens the sentence and is not altered, so its capitalisation stays as the user wrote
  // it.
  referral_reminded: ({ username }: Values<'username'>) => `${username} sudah kami ingatkan.`,

  // Money that is still locked. The amount stands above these.
  frozen_title: ({ coin }: Values<'coin'>) => `${coin} terkunci`,
  frozen_explanation: 'Untuk apa setiap jumlah dikunci, dan kapan kuncinya dibuka.',
  frozen_none: 'Tidak ada yang terkunci.',
  frozen_see_details: 'Lihat detail',
  frozen_for_trade: 'Dalam transaksi, sampai selesai atau dibatalkan',
  frozen_for_withdrawal: 'Dalam penarikan, sampai terkirim atau dibatalkan',
  frozen_for_order: 'Dalam pesanan tukar, sampai terpenuhi atau dibatalkan',
  frozen_for_investment: 'Jaminan pinjaman, atau sedang masuk ke investasi atau pinjaman',
  frozen_for_mission: 'Disisihkan untuk misi Anda, sampai selesai, berakhir, atau dihapus',
  frozen_for_payment: 'Dalam pembayaran yang sedang diproses',
  frozen_for_gift: 'Dalam hadiah yang belum diambil',
  frozen_for_other: 'Disisihkan untuk sesuatu yang masih berjalan',
  frozen_deposit_unproved: 'Dalam deposit, sampai terbukti bahwa rekening banknya milik Anda',
  amount_kovra_locked_on_blockchain: 'Terkunci di blockchain',
  kovra_frozen_description: 'Teman Anda perlu memverifikasi identitasnya dulu.',
  pending_referrer_give_away_amount: 'Menjadi milik Anda begitu teman Anda memverifikasi identitasnya',
  // Counts friends whose missing identity check is still holding something up, matching the
  // explanation given for that locked amount just above.
  referred_friends_without_document_verification: ({ count }: Values<'count'>) =>
    `Teman yang masih perlu memverifikasi identitas: ${count}`,
  pending_fiat_withdrawal_amount: 'Dalam penarikan, sampai terkirim atau dibatalkan',
  coin_amount_locked_profit_share: 'Bonus Anda, setelah transaksi pertama Anda',
  // Explains a locked reward to the person who joined through a friend. The coin is a name here,
  // not an amount: "DOGE" yields "Hadiah DOGE".
  coin_amount_locked_reward_as_refereree: ({ coin, days }: Values<'coin' | 'days'>) =>
    `Hadiah ${coin} karena Anda bergabung lewat teman, jika dalam ${days} hari setelah bergabung, Anda cukup banyak bertransaksi dan menyelesaikan verifikasi bila diminta`,
  // Inviter's version of the locked reward. Here "mereka" are the invited friends, so the days run
  // from their joining, not from the reader's.
  coin_amount_locked_reward_as_referrer: ({ coin, days }: Values<'coin' | 'days'>) =>
    `Hadiah ${coin} karena Anda mengundang teman, jika dalam ${days} hari setelah bergabung, mereka cukup banyak bertransaksi dan menyelesaikan verifikasi bila diminta`,

  // How to get a reward
  how_to_get_your_reward: 'Cara mendapat hadiah Anda',
  verify_your_document: 'Verifikasi identitas Anda',
  verify_your_phone_number: 'Verifikasi nomor telepon Anda',
  successful_setup_profile: 'Selesai.',
  please_verify_document: 'Butuh beberapa menit dan kartu identitas Anda.',
  reward_documents_in_review: 'Kami masih memeriksa dokumen Anda.',
  reward_documents_refused: 'Kami tidak bisa menerima dokumen baru dari Anda.',
  please_verify_phone: 'Kami mengirim kode kepada Anda.',
  buy_sell_swap_crypto_fiat: 'Beli atau jual koin dengan uang',
  buy_sell_swap_cryptocurrency: 'Beli, jual, atau tukar koin',
  landing_buy_now: 'Beli',
  landing_sell_now: 'Jual',
  landing_swap_now: 'Tukar',
  // States a minimum total, so several trades can add up to it. A value of 50 reads as "total
  // minimal 50 USDT."
  buy_or_sell_total_value: ({ value }: Values<'value'>) => `Bertransaksi dengan total minimal ${value}\u00a0USDT.`,
  // Narrows the minimum to trades between coins and one currency. The threshold is still stated in
  // USDT: value 50 and fiat IDR give a total of at least 50 USDT, traded between coins and IDR.
  buy_or_sell_total_value_with_fiat: ({ value, fiat }: Values<'value' | 'fiat'>) =>
    `Bertransaksi dengan total minimal ${value}\u00a0USDT, antara koin dan ${fiat}.`,
  // Despite the singular name, day is a number of days: 7 gives "dalam 7 hari".
  qualified_trade_volume_within_days: ({ day }: Values<'day'>) =>
    `Yang dihitung hanya transaksi dalam ${day} hari setelah bergabung.`,
  // Takes the pairs as one piece of text. The template puts no separators between them, so the
  // caller has to join the list first, for example as "BTC/USDT, ETH/USDT".
  swap_coin_pairs_not_count: ({ pairs }: Values<'pairs'>) => `Penukaran pasangan ini tidak dihitung: ${pairs}.`,
  wait_for_friends: ({ count }: Values<'count'>) => `Teman yang masih ditunggu: ${count}`,
  // Level 1 stands for a verified phone number in this wording, level 2 below for a verified
  // identity. "Masing-masing" makes the volume a requirement for each friend separately, not a sum
  // over the group: with value 100 and two friends, each must reach 100 USDT.
  they_need_to_kyc_level_1_and_trade: ({ value, days }: Values<'value' | 'days'>) =>
    `Dalam ${days} hari setelah bergabung, masing-masing memverifikasi nomor teleponnya, lalu membeli atau menjual koin dengan uang senilai ${value}\u00a0USDT.`,
  // Uses the same value and days as level 1, so raising the level changes the required proof and
  // not the way the volume is counted.
  they_need_to_kyc_level_2_and_trade: ({ value, days }: Values<'value' | 'days'>) =>
    `Dalam ${days} hari setelah bergabung, masing-masing memverifikasi identitasnya, lalu membeli atau menjual koin dengan uang senilai ${value}\u00a0USDT.`,
  // For campaigns without verification; the volume again applies to each friend.
  they_need_to_trade: ({ value, days }: Values<'value' | 'days'>) =>
    `Dalam ${days} hari setelah bergabung, masing-masing membeli atau menjual koin dengan uang senilai ${value}\u00a0USDT.`,
  get_free_coin: ({ coin }: Values<'coin'>) => `Dapatkan ${coin} Anda`,
  // The two shares can differ, so they are separate values. Each needs its currency or coin
  // included, since the template adds none.
  get_amount_of_dollar_in_coin_for_both: ({ own, other }: Values<'own' | 'other'>) =>
    `${own} untuk Anda, dan ${other} untuk teman Anda`,
  first_trade_bonus_trade: 'Lakukan transaksi pertama Anda',
  first_trade_bonus_paid: 'Bonusnya masuk ke dompet Anda',
  // Percentage is a bare number while amount is the ceiling with its unit. With 10 and "20 USDT"
  // the bonus grows with the trade until 200 USDT, where 10% reaches the 20 USDT limit.
  first_trade_bonus_share: ({ percentage, amount }: Values<'percentage' | 'amount'>) =>
    `${percentage}% dari nilai transaksi Anda, hingga ${amount}`,
  // Shorter form that gives just the ceiling, without the rate behind it.
  first_trade_bonus_up_to: ({ amount }: Values<'amount'>) => `Hingga ${amount}`,

  // Vouchers
  reward_center_description: 'Voucher Anda, dan yang Anda dapat darinya.',
  reward_center_list: 'Voucher Anda',
  reward_center_valid: 'Berlaku',
  reward_center_expired: 'Berakhir',
  reward_center_placeholder: 'Kode voucher',
  apply: 'Tambahkan',
  reward_center_use_now: 'Pakai',
  reward_center_exp: 'Berlaku sampai',
  valid_from: 'Berlaku mulai',
  // Least is the smallest swap that qualifies and most is the largest cashback, so they limit
  // different things. With percentage 5, least "100 USDT" and most "10 USDT", a swap of 100 earns
  // 5 USDT, and the cap is reached at 200.
  reward_center_cashback: ({ percentage, least, most }: Values<'percentage' | 'least' | 'most'>) =>
    `Cashback ${percentage}% untuk penukaran minimal ${least}, hingga ${most}.`,
  // For an amount the voucher will bring; the text after it is for one that has already reached
  // the wallet.
  reward_center_brings: ({ amount }: Values<'amount'>) => `${amount} untuk dompet Anda.`,
  // Says the money has arrived, so it must not be shown before the credit is complete.
  reward_center_brought: ({ amount }: Values<'amount'>) => `${amount} sudah ada di dompet Anda.`,
  reward_center_used: 'Anda sudah memakai voucher ini.',
  reward_center_lapsed: 'Voucher ini sudah kedaluwarsa.',
  // The title follows a colon and stays outside the sentence grammar, so a title of any form fits.
  reward_center_added: ({ title }: Values<'title'>) => `Ditambahkan ke voucher Anda: ${title}`,
  reward_center_voucher: 'Voucher Anda',
  reward_center_none: 'Belum ada voucher. Jika Anda punya kode, tambahkan di atas.',
  reward_center_none_expired: 'Tidak ada voucher yang terpakai atau kedaluwarsa.',

  // Cashback of swaps
  cashback_promise: ({ percentage, least }: Values<'percentage' | 'least'>) =>
    `Cashback ${percentage}% untuk setiap penukaran minimal ${least}, selama persediaan masih ada.`,
  // What remains of the stock that the cashback promise refers to. The full stop comes from the
  // template, so the amount should not end with one.
  cashback_left: ({ amount }: Values<'amount'>) => `Sisa sekarang: ${amount}.`,
  // Gives the end date, a limit separate from the stock: the offer can run out before that day.
  cashback_until: ({ date }: Values<'date'>) => `Berakhir pada ${date}.`,

  // Games
  ongoing: 'Berlangsung',
  upcoming: 'Segera',
  ended: 'Selesai',
  gamehub_none: 'Belum ada permainan saat ini. Datang lagi nanti.',
  gamehub_list: 'Permainan',
  cano_h1_gamehub: 'Pusat permainan',
  gamehub_description: 'Permainan kecil untuk istirahat sejenak.',
};
