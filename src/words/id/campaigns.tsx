/*
 * Holds the Indonesian texts for the campaign pages, among them a friendship race, a prize wheel,
 * coupons, daily boxes, a coin handbook and an investment contest. Most entries are plain strings;
 * those with a changing value are functions that put it into a template, and the two contest
 * banners return markup because parts of them are bold. The functions keep no state and do no
 * formatting, so currency, dates and times must be ready before the call. Some campaign terms,
 * such as shares, prize sums and time limits, are written into fixed strings and have to be edited
 * by hand when the terms change.
 */
import type { Translated, Values } from '@/i18n/table';
import { VText } from '@/ui/kit/VText';
import type { campaigns as english } from '../en/campaigns';

/** Campaigns, each with texts of its own. */
export const campaigns: Translated<typeof english> = {
  // Playing
  request_switch_new_version: 'Perbarui aplikasi untuk memainkan permainan ini.',

  // Friendship race
  race_title: 'Balapan persahabatan',
  race_text:
    'Saat teman yang Anda undang menukar koin, Anda maju. Makin banyak yang mereka tukar, makin jauh Anda melaju.',
  race_swap: 'Tukar sekarang',
  race_rules: 'Cara kerja balapan',
  // The number follows a colon instead of standing inside a sentence, so the same text reads well
  // for none, one or many: 0 gives "Teman: 0".
  race_friends: ({ count }: Values<'count'>) => `Teman: ${count}`,
  // The wording says the reward is already in the wallet, so pass only what has been paid out. An
  // amount still pending would make the sentence untrue. The currency has to be part of the value,
  // as in "R70".
  race_reward: ({ amount }: Values<'amount'>) => `Hadiah Anda, sudah di dompet: ${amount}`,

  // Lucky wheel
  wheel_title: 'RODA KEBERUNTUNGAN',
  wheel_open: 'Tampilkan roda',
  wheel_spin: 'Putar roda',
  // The gifts go in as one finished piece of text, for example "R70, R100, R720". A template joins
  // a JavaScript array with bare commas and no spaces, so build the list with its separators
  // before calling.
  wheel_gifts: ({ gifts }: Values<'gifts'>) => `Hadiah di roda: ${gifts}`,
  wheel_has_turn: 'Anda punya satu putaran hari ini.',
  wheel_no_turn: 'Putaran Anda sudah habis untuk saat ini. Setiap hari Anda mendapat putaran baru.',
  // One of three texts that describe a prize released in parts; this part waits for identity
  // verification at level 2. The percent sign is in the template, so 20 gives "20% menjadi milik
  // Anda" and so on. The strings spin_step_3 and spin_part_kyc further down state the same level,
  // so a change to the requirement touches all of them.
  wheel_part_kyc: ({ percent }: Values<'percent'>) =>
    `${percent}% menjadi milik Anda setelah identitas Anda terverifikasi sampai level 2.`,
  // The part that is released by a sale of coins for rand. The currency is written into the
  // sentence and is not a parameter, so the text fits only sales paid out in rand. The fixed
  // strings spin_part_kyc and spin_part_sale give the shares as 20 and 80, which add up to the
  // whole prize; if other shares are passed here, those strings won't follow.
  wheel_part_sale: ({ percent }: Values<'percent'>) =>
    `${percent}% menjadi milik Anda saat Anda menjual koin dan menerima rand.`,
  // The part that has already been paid, worded as a finished fact. Together with the two texts
  // above it can account for the whole prize: with 20 paid after verification, the sale text would
  // still show 80.
  wheel_part_paid: ({ percent }: Values<'percent'>) => `${percent}% sudah ada di dompet Anda.`,
  // Gives the moment after which parts not yet earned are lost; parts already paid are not
  // affected by the wording. Pass a complete moment, with the date if it may fall on another day,
  // since the sentence adds nothing to it. The fixed text spin_step_3 puts the limit at 24 hours
  // after the prize is received, so the moment passed here should agree with that.
  wheel_parts_until: ({ time }: Values<'time'>) =>
    `Anda punya waktu sampai ${time}. Setelah itu, bagian yang belum Anda dapat tidak bisa diambil lagi.`,
  wheel_next_kyc: 'Verifikasi identitas Anda',
  wheel_next_sale: 'Jual koin, terima rand',
  solvira_win_gift_title: 'Anda menang',
  solvira_unlock_des: 'Hadiahnya sudah ada di dompet Anda.',
  solvira_unlock_reward_now: 'Buka dompet',

  // Every campaign
  load_more: 'Tampilkan lainnya',
  solvira_register_with_email: 'Buat akun dengan email Anda',

  // Coupons
  coupon_code: 'Kode kupon',
  coupon_code_required: 'Masukkan kode kupon Anda.',
  coupon_use: 'Pakai kupon',
  coupon_use_successfully: 'Kupon sudah dipakai. Yang Anda dapat sudah ada di dompet Anda.',
  coupon_log_in: 'Masuk untuk memakai kupon Anda',
  // For a campaign that is still running; coupon_over is the wording for afterwards, and choosing
  // between the two is up to the caller. The date is followed directly by a full stop, so pass it
  // without closing punctuation.
  coupon_until: ({ date }: Values<'date'>) => `Anda bisa memakai kupon sampai ${date}.`,
  coupon_over: 'Kampanye ini sudah berakhir. Kuponnya tidak berlaku lagi.',
  coupon_rules: 'Yang Anda dapat',
  coupon_video: 'Tonton videonya',

  // Sell in May
  may_until: ({ date }: Values<'date'>) => `Anda bisa ikut sampai ${date}.`,
  may_daily: 'Kotak hari ini',
  may_trade: 'Kotak untuk transaksi',
  // Counts the boxes that can still be opened, not those already opened. The colon form also
  // covers zero, which gives "Masih bisa dibuka: 0".
  may_left: ({ count }: Values<'count'>) => `Masih bisa dibuka: ${count}`,
  // Announces the next box, so it needs a real time: an undefined value in a template would be
  // printed as the word "undefined". When no further box is coming, may_last is the text that says
  // so.
  may_next: ({ time }: Values<'time'>) => `Kotak baru tiba pada ${time}.`,
  may_over: 'Kampanye ini sudah berakhir. Yang Anda menangkan sudah langsung masuk ke dompet Anda.',
  may_over_without_gifts: 'Kampanye ini sudah berakhir. Kali ini Anda tidak memenangkan apa pun.',
  may_last: 'Tidak akan ada kotak baru lagi.',
  // The two amounts measure different things. The minimum applies to the first trade with each
  // person, while the other is the running total so far. With a minimum of "R500" and a total of
  // "R900", the reader may still have no box, for instance after three first trades of R300 with
  // three people. Pass both with their currency, as the sentence adds none.
  may_for_trades: ({ least, traded }: Values<'least' | 'traded'>) =>
    `Transaksi pertama Anda dengan setiap orang memberi satu kotak jika nilainya minimal ${least}. Sejauh ini, Anda sudah bertransaksi ${traded}.`,
  may_open: 'Buka kotak',
  may_gifts: 'Hadiah Anda',
  may_no_gifts: 'Belum ada. Yang Anda menangkan langsung masuk ke dompet Anda.',

  // Spin to win
  spin_business_title: 'Terima pembayaran dengan koin',
  spin_to_win: 'Putar dan menang',
  spin_hero_text: 'Butuh ZAR segera? Tukar kripto Anda langsung ke ZAR dalam 2 detik.',
  spin_join_community: 'Gabung dengan komunitas kami',
  spin_activities_title: 'Anda pemilik bisnis atau karyawan?',
  spin_activities_text:
    'Siapa pun Anda, Vantorix membantu Anda memanfaatkan uang dengan lebih baik. Lihat tips berikut',
  spin_discover: 'Lihat sekarang',
  spin_handbook: 'Buku panduan kripto',
  spin_trusted_title: 'Mereka percaya kepada kami',
  spin_trusted_text: 'Kami senang karena pelanggan kami senang.',
  spin_about_title: 'Mengapa Vantorix',
  spin_about_1: 'Modal kecil',
  spin_about_1_text: 'Investasi mudah mulai dari 1\u00a0USD',
  spin_about_2: 'Aplikasi',
  spin_about_2_text: 'Tampilan yang mudah dipakai pemula',
  spin_about_3: 'Dompet uang',
  spin_about_3_text: 'Jual beli langsung dengan mata uang Anda',
  spin_about_4: 'Forum',
  spin_about_4_text: 'Banyak berita dan pengetahuan gratis',
  spin_about_5: 'Penilaian',
  spin_about_5_text: 'Tingkat kepuasan 4.7/5 di Trustpilot',
  spin_about_6: 'Bantuan',
  spin_about_6_text: 'Layanan pelanggan yang sigap 24/7',
  spin_register_email: 'Daftar dalam 1 langkah dengan email',
  spin_rewards_how: 'Cara menerima hadiah',
  spin_no_turn:
    'Putaran hari ini sudah habis. Datang lagi besok dan selesaikan semua misi di bawah ini untuk mendapat hadiah',
  spin_step_1: 'Langkah 1: Buat akun baru',
  spin_step_2: 'Langkah 2: Dapatkan satu putaran dengan hadiah acak senilai R70 sampai R720',
  spin_step_3:
    'Langkah 3: Dalam 24 jam setelah menerima hadiah, selesaikan KYC level 2 (wajib) dan penjualan kripto pertama Anda ke ZAR untuk membuka bonusnya',
  spin_part_kyc: '*KYC level 2: membuka 20%',
  spin_part_sale: '*Jual kripto Anda ke ZAR: membuka 80%',
  wheel_subtitle: 'HADIAH UNTUK TEMAN BARU | PUTAR DAN MENANG',
  spin_business_text: 'Pelanggan Anda membayar dengan ponselnya. Uangnya masuk ke dompet Anda.',
  spin_payday_title: 'Investasi sedikit setiap gajian',
  spin_payday_text: 'Pilih koin Anda dan mulailah dengan uang dingin.',
  spin_rand_title: 'Tukar koin menjadi rand',
  spin_rand_text: 'Lihat yang Anda terima sebelum menukar, sudah termasuk biaya.',

  // A handbook about coins
  handbook_get: 'Dapatkan buku panduan',
  handbook_open: 'Buka buku panduan',
  phone_is_required: 'Masukkan nomor telepon Anda.',
  phone_invalid: 'Masukkan angka saja, tanpa spasi atau tanda.',
  solvira_crypto_handbook_op_1: 'Sebelum Anda mulai',
  solvira_crypto_handbook_op_1_1: 'Apa itu koin',
  solvira_crypto_handbook_op_1_2: 'Di mana koin disimpan',
  solvira_crypto_handbook_op_1_3: 'Mengapa harga bergerak',
  solvira_crypto_handbook_op_2: 'Koin pertama Anda',
  solvira_crypto_handbook_op_2_1: 'Cara memilih iklan',
  solvira_crypto_handbook_op_2_2: 'Cara membayar penjual',
  solvira_crypto_handbook_op_2_3: 'Berapa biayanya',
  solvira_crypto_handbook_op_3: 'Jaga yang Anda punya',
  solvira_crypto_handbook_op_3_1: 'Tautan masuk dan kode',
  solvira_crypto_handbook_op_3_2: 'Cara mengenali penipuan',
  solvira_crypto_handbook_op_3_3: 'Apa itu komplain',
  solvira_crypto_handbook_op_4: 'Langkah berikutnya',
  solvira_crypto_handbook_op_4_1: 'Beli sedikit setiap bulan',
  solvira_crypto_handbook_op_4_2: 'Kapan sebaiknya menjual',

  // Morvane
  mrv_intro_text:
    'Belajar tentang koin, dapatkan hasil darinya, dan tumbuh bersama orang yang melakukan hal yang sama.',
  mrv_activities_title: 'Yang bisa Anda lakukan',
  mrv_activities_content_post_one: 'Jawab pertanyaan di bawah artikel.',
  mrv_activities_title_two: 'Ulas artikel',
  mrv_activities_content_post_two: 'Ceritakan pendapat Anda tentang artikel itu.',
  mrv_join_now: 'Ikut',
  mrv_comming_soon: 'Segera hadir',
  mrv_core_value_title: 'Tentang apa ini',
  mrv_core_values_01_des: 'Pahami yang Anda beli sebelum membelinya.',
  mrv_slogan: 'Belajar - Hasilkan - Tumbuh',
  mrv_core_values_01_title: 'Belajar',
  mrv_core_values_02_title: 'Hasilkan',
  mrv_core_values_03_title: 'Tumbuh',
  mrv_core_values_02_des: 'Dapatkan hasil dari yang Anda ketahui.',
  mrv_core_values_03_des: 'Melangkah lebih jauh bersama orang lain.',
  mrv_about_op_1: 'Mulai dari kecil',
  mrv_about_op_1_sub: 'Mulailah dengan uang dingin.',
  mrv_about_op_2: 'Satu aplikasi',
  mrv_about_op_2_sub: 'Beli, jual, tukar, dan investasi di tempat yang sama.',
  mrv_about_op_3: 'Mata uang Anda sendiri',
  mrv_about_op_3_sub: 'Bayar dan terima pembayaran dengan mata uang negara Anda.',
  mrv_about_op_4: 'Forum',
  mrv_about_op_4_sub: 'Bertanya, menjawab, dan membaca yang dipelajari orang lain.',
  mrv_about_op_5: 'Ulasan',
  mrv_about_op_5_sub: 'Lihat kata orang tentang seorang pengguna sebelum bertransaksi.',
  mrv_about_op_6: 'Bantuan',
  mrv_about_op_6_sub: 'Layanan pelanggan kami menjawab siang dan malam.',

  // Solvira
  solvira_confidence: 'Percaya diri',
  solvira_self_control: 'Pengendalian diri',
  solvira_earn_money: 'Dapatkan penghasilan',
  solvira_intro_desc:
    'Untuk perempuan yang menentukan sendiri soal uangnya. Belajar tentang koin, bertanya kepada yang lain, mulai dari kecil.',
  solvira_join_fb: 'Gabung dengan kami di Facebook',
  solvira_featured_activities: 'Ikut serta',
  solvira_featured_activities_sub_one: 'Setiap kegiatan punya artikel di forum kami.',
  solvira_featured_activities_sub_two: 'Di sana tertulis cara ikut serta.',
  solvira_featured_activities_title: 'Lomba foto',
  solvira_content_post_one: 'Tunjukkan dengan satu foto arti punya uang sendiri bagi Anda.',
  solvira_content_post_two_title: 'Bincang langsung',
  solvira_content_post_two: 'Perempuan yang bertransaksi koin menjawab pertanyaan Anda.',
  solvira_content_post_three_title: 'Roda Solvira',
  solvira_content_post_three: 'Cara kerjanya, dan apa yang bisa Anda menangkan.',
  solvira_join_now: 'Baca caranya',
  solvira_core_value: 'Yang dipegang Solvira',
  solvira_core_value_sub: 'Kenali uang Anda, dan tentukan sendiri.',
  solvira_core_value_intro_one: 'Pahami istilah dan langkahnya sebelum mengeluarkan uang.',
  solvira_core_value_intro_two: 'Tentukan dulu berapa uang dingin Anda, dan jangan melewatinya.',
  solvira_core_value_intro_three: 'Jual dengan harga yang Anda pilih, dan ketahui biayanya lebih dulu.',
  solvira_crypto_handbook: 'Buku panduan koin',
  solvira_about_op_1: 'Mulai dari jumlah kecil',
  solvira_about_op_1_sub: 'Anda yang menentukan jumlahnya.',
  solvira_about_op_2: 'Di ponsel Anda',
  solvira_about_op_2_sub: 'Koin dan transaksi Anda, di mana pun Anda berada.',
  solvira_about_op_3: 'Dengan bank Anda sendiri',
  solvira_about_op_3_sub: 'Bayar dan terima pembayaran dengan mata uang Anda sendiri.',
  solvira_about_op_4: 'Bersama yang lain',
  solvira_about_op_4_sub: 'Membaca dan bertanya di forum kami.',
  solvira_about_op_5: 'Dengan orang yang Anda pilih',
  solvira_about_op_5_sub: 'Baca dulu ulasan tentang penggunanya.',
  solvira_about_op_6: 'Dengan bantuan',
  solvira_about_op_6_sub: 'Layanan pelanggan kami menjawab siang dan malam.',

  // Investment contest
  investment_contest_title: 'Lomba investasi',
  // A function without parameters, so the markup is built when it is called. The line break in the
  // source after "tim," becomes a single space in the output, while the no-break space keeps the
  // sum and its currency on one line. The prize sum is written out here and again in the next
  // banner text, so change both together.
  investment_contest_banner_program_describe: () => (
    <VText>
      <VText>
        Ikuti tantangan lomba perdagangan koin kami <VText bold>tanpa modal apa pun</VText>. Sendiri atau dalam tim,
        Anda bisa memenangkan <VText bold>hadiah nyata lebih dari 4,000&nbsp;USD!</VText>
      </VText>
    </VText>
  ),
  // The shorter banner line sets a stake of zero against the prize. Both sums are bold and tied to
  // their currency by a no-break space, so neither number can be left alone at the end of a line.
  investment_contest_banner_program_get_more: () => (
    <VText>
      <VText>
        Investasi <VText bold>0&nbsp;USD</VText>, dapatkan lebih dari <VText bold>4,000&nbsp;USD</VText>
      </VText>
    </VText>
  ),
  investment_contest_banner_program_join: 'Daftar',
  // Names the end date of the contest; the string after it invites the reader to sign up for the
  // next one, so the two read in that order. The date is inserted as passed, and the full stop
  // comes from the template.
  investment_contest_over: ({ date }: Values<'date'>) => `Lomba ini berakhir pada ${date}.`,
  investment_contest_next: 'Anda bisa mendaftar untuk lomba berikutnya.',
  investment_contest_capital: 'Tanpa uang Anda sendiri',
  investment_contest_capital_text: 'Semua orang mulai dengan jumlah yang sama. Tidak ada yang perlu menyetorkannya.',
  investment_contest_profit: 'Persentase untung tertinggi yang menang',
  investment_contest_profit_text: 'Setiap minggu punya papan peringkat sendiri, untuk perorangan dan untuk tim.',
  investment_contest_risk: 'Sebelum bertransaksi dengan uang Anda sendiri',
  investment_contest_risk_text:
    'Harga turun secepat naiknya. Yang berhasil dalam lomba bisa merugikan Anda di kemudian hari.',
  investment_contest_rule: 'Aturan',
  investment_contest_rule_participants: 'Siapa yang bisa ikut',
  investment_contest_rule_participants_condition: 'siapa pun yang punya akun Vantorix, sendiri atau dalam tim',
  investment_contest_rule_registration_period: 'Waktu pendaftaran',
  // A fragment and not a sentence: it starts in lower case and has no full stop, because it
  // completes the label "Waktu pendaftaran" just above, as in "sampai 30 Juni". The condition for
  // participants is written the same way, so keep the two alike when editing.
  investment_contest_rule_time_registration: ({ date }: Values<'date'>) => `sampai ${date}`,
  investment_contest_rule_learn_more: 'Semua aturan',
  investment_contest_boards: 'Papan peringkat',
  investment_contest_no_boards: 'Minggu pertama belum dimulai.',
  investment_contest_board_users: 'Perorangan',
  investment_contest_board_teams: 'Tim',
  investment_contest_board_name: 'Nama',
  investment_contest_board_members: 'Anggota',
  investment_contest_board_profit: 'Untung',
  investment_contest_team_challenge: 'Tantangan tim',
  investment_contest_team_challenge_challenge: 'Yang harus dilakukan',
  investment_contest_team_challenge_reward: 'Yang didapat tim Anda',
  investment_contest_team_challenge_invite_friend: 'Undang teman ke tim',
  investment_contest_team_challenge_profit: ' (untung)',
  investment_contest_team_challenge_join_now: 'Daftar bersama tim Anda',
  investment_contest_partner: 'Mitra',
  investment_contest_about_us: 'Tentang Vantorix',
  investment_contest_about_us_established: 'Sejak 2014, orang saling memperdagangkan koin di sini.',
  investment_contest_about_us_trading_platform: 'Kami mengunci koin penjual sampai pembayaran dikonfirmasi.',
  investment_contest_about_us_join_now: 'Daftar sekarang',
};
