/*
 * Holds the Indonesian wording for courses, invitations, monthly levels, stories, points and chat
 * in the distributor network. Entries come in three shapes: plain strings, functions that put
 * values into a string, and functions that return markup with links, bold text or lists. The
 * markup entries are functions even when they take nothing, so their elements and addresses are
 * made when the text is asked for and not when the module loads. Values go into strings, whereas
 * nodes are elements the caller has built, such as a link, and are placed inside the sentence.
 * Amounts, levels and dates arrive ready made; the rules are told in words here but not
 * calculated.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, Li, Ul, VText } from '@/ui/markup';
import { helpArticle, siteName } from '@/ui/markup/addresses';
import type { distributors as english } from '../en/distributors';

/** The distributor network: what one earns, learns and writes there. */
export const distributors: Translated<typeof english> = {
  // Courses and lessons
  need_verify_to_receive_reward: () => (
    <VText>
      Selesaikan{' '}
      <ExternalLink href={helpArticle(2460994, 'en')} target="_blank">
        KYC Level 2
      </ExternalLink>
      &nbsp;untuk menerima hadiah Anda setelah kursus.
    </VText>
  ),
  // The sentence counts characters ('karakter'), so the number passed must be a character limit:
  // 50 gives 'Tulis minimal 50 karakter.'
  sharing_minimum_words: ({ number }: Values<'number'>) => `Tulis minimal ${number} karakter.`,
  progress: 'Kemajuan',
  learn_now: 'Belajar sekarang',
  estimate_lesson_duration: 'Waktu yang diperlukan',
  previous_question: 'Sebelumnya',
  next_question: 'Berikutnya',
  learn_and_earn_subscribe_email: 'Terima email saat ada kursus baru',
  register: 'Berlangganan',
  subscribe_lae_success: 'Kami akan mengabari Anda.',
  move_to_ostavel: 'Kursus kami sudah pindah ke Ostavel.',
  go_to_ostavel: 'Buka Ostavel',
  course_reward: 'Hadiah',
  course_lessons: 'Pelajaran',
  course_log_in: 'Masuk untuk belajar',
  course_read_again: 'Baca lagi',
  course_feedback: 'Bagaimana pendapat Anda tentang kursus ini?',
  course_done: 'Anda sudah menyelesaikan kursus ini.',
  course_reward_paid: 'Hadiah Anda sudah ada di dompet Anda.',
  courses_none: 'Belum ada kursus. Datang lagi nanti.',
  courses_more: 'Lihat semua kursus',
  lesson_to_questions: 'Jawab pertanyaannya',
  lesson_log_in_to_answer: 'Masuk untuk menjawab',
  lesson_back_to_text: 'Kembali ke pelajaran',
  lesson_read_again: 'Tiga jawaban berturut-turut belum tepat. Baca pelajarannya sekali lagi, lalu coba lagi.',
  lesson_see_answers: 'Lihat pertanyaan dan jawabannya',
  lesson_finish: 'Selesaikan pelajaran',
  lesson_done: 'Anda sudah menyelesaikan pelajaran ini.',
  lesson_next: 'Pelajaran berikutnya',
  question_several_answers: 'Jawaban yang benar lebih dari satu.',
  question_right_answer: 'Jawaban yang benar',
  question_check: 'Periksa jawaban saya',
  question_wrong_answer: 'Belum tepat. Pilih lagi.',
  distributor_certified: 'Distributor bersertifikat',

  // Distributors
  what_is_distributor_content: () => (
    <VText>
      Distributor mengenalkan Vantorix langsung kepada orang-orang, lewat jaringan dengan cabangnya sendiri.{'\n'}
      {'\n'}Jika jaringan Anda tumbuh baik, komisi Anda lebih besar daripada di program undang teman.{'\n'}
      {'\n'}Catatan: ini bukan <ExternalLink href="/referral">program undang teman</ExternalLink>. Sebagai distributor,
      Anda bisa mendapat komisi dari keduanya.
    </VText>
  ),
  // JSX drops line breaks in the source together with the indentation around them, so each {'\n'}
  // is what puts a real line break before a dash. The &nbsp; after a bold part has a similar job:
  // an ordinary space at the start of a source line would be stripped and the words would run
  // together. Keep both when rewording or rewrapping this text.
  distributor_benefit_content: () => (
    <VText>
      Gabung dengan jaringan distributor Vantorix untuk menambah penghasilan Anda:{'\n'}- <VText bold>Komisi</VText>
      &nbsp;yang naik bersama level Anda{'\n'}- <VText bold>Bagian dari dana komisi bersama</VText>&nbsp;untuk setiap
      bulan saat Anda memenuhi syarat{'\n'}- <VText bold>Pelatihan Vantorix</VText>&nbsp;yang membantu Anda
      mengembangkan jaringan. <ExternalLink href="/mission/mlm-training">Belajar sekarang!</ExternalLink>
    </VText>
  ),
  // The node stands inside the brackets after the PV total, so it should read as a short noun
  // phrase, such as the 'tabel level' of distributor_levels_table. The last sentence gives the
  // rule for the level that counts: level 2 this month after level 3 last month still means level
  // 3.
  distributor_level_explanation: ({ linkToLevelsTable }: Nodes<'linkToLevelsTable'>) => (
    <VText>
      Level Anda tergantung pada total PV yang Anda dapat dalam sebulan (<VText>{linkToLevelsTable}</VText>). Yang
      berlaku adalah level tertinggi antara bulan ini dan bulan lalu.
    </VText>
  ),
  // Takes the same node as distributor_level_explanation but describes a stricter rule, with two
  // conditions that must both hold. For level 3, enough PV is not sufficient by itself; at least
  // two distributors at level 2 are needed too. The comparison with last month comes after that
  // and picks the higher of the two levels. Which of the two explanations applies is for the
  // caller to decide.
  distributor_level_explanation_may: ({ linkToLevelsTable }: Nodes<'linkToLevelsTable'>) => (
    <VText>
      Level bulanan Anda tergantung pada dua syarat:
      <Ul>
        <Li>
          Total PV yang Anda dapat dalam sebulan (<VText>{linkToLevelsTable}</VText>)
        </Li>
        <Li>Minimal dua distributor satu level di bawah Anda</Li>
      </Ul>
      Komisi Anda dihitung dari level tertinggi antara bulan ini dan bulan lalu.
    </VText>
  ),
  // The end date is part of the sentence and not a value, so callers pass nothing and the wording
  // is the same wherever it is shown. The {' '} keeps a space before the link, which the line
  // break in the source would otherwise swallow.
  stop_distributors_program: () => (
    <VText>
      Program distributor berakhir pada 1 November 2021.{' '}
      <ExternalLink href="/forum/post/14062-announcement-the-distributor-program-is-officially-closed-a-new-opportunity-opens-for-effective-distributors?target=_blank">
        Pelajari lebih lanjut
      </ExternalLink>
    </VText>
  ),
  // One PV stands for one dollar of the platform's income, not of the amount traded: if the trades
  // of a distributor and the people they invited bring in $25, that is 25 PV. The link to the
  // lesson on counting PV is also used in receive_commissions_requirement_content, so both need
  // changing if that lesson moves.
  what_is_PV_content: () => (
    <VText>
      PV adalah singkatan dari profit value, atau nilai keuntungan. 1&nbsp;PV sama dengan pendapatan Vantorix sebesar
      $1: untuk setiap $1 yang kami dapat dari transaksi Anda atau transaksi orang yang Anda undang, Anda mendapat
      1&nbsp;PV. Lihat cara menghitung PV <ExternalLink href="/mlm-course/16/lesson/40">di sini</ExternalLink>.
    </VText>
  ),
  // The two conditions add up: finishing the training without the PV, or the reverse, earns no
  // commission. The 100 PV includes what invited people bring in, so 60 of one's own and 40 from
  // them is enough. That number is written into the text, while mlm_qualified_condition_term
  // receives its amount from the caller, so a new threshold has to be changed here by hand. The
  // site name is read through siteName() when the entry is called.
  receive_commissions_requirement_content: () => (
    <VText>
      Untuk menerima komisi setiap bulan, penuhi 2 syarat ini:{'\n'} - Selesaikan pelatihan distributor di:{' '}
      <ExternalLink href="/mlm-training">{siteName()}/mlm-training</ExternalLink>
      {'\n'} - Dapatkan minimal 100&nbsp;PV dalam sebulan, bersama orang yang Anda undang. Lihat cara menghitung komisi{' '}
      <ExternalLink href="/mlm-course/16/lesson/40">di sini</ExternalLink>.
    </VText>
  ),
  // The whole link comes from the caller, words and address alike; this entry decides just where
  // it stands, after the full stop of the sentence.
  mlm_intro_training_information: ({ learnNowLink }: Nodes<'learnNowLink'>) => (
    <VText>
      Selesaikan pelatihan distributor untuk menerima komisi. <VText>{learnNowLink}</VText>
    </VText>
  ),
  // The amount arrives as a node, so the caller can format it first. The &nbsp; keeps number and
  // unit on one line, and both sit inside the bold part: 100 shows as a bold '100 PV'.
  mlm_qualified_condition_term: ({ qualifiedMlmProfitValueAmount }: Nodes<'qualifiedMlmProfitValueAmount'>) => (
    <VText>
      Dapatkan minimal <VText bold>{qualifiedMlmProfitValueAmount}&nbsp;PV</VText> dalam sebulan untuk memenuhi syarat.
    </VText>
  ),
  // Pass the part still missing, not the total. With 100 PV required and 60 earned, the caller
  // works out 40 and the text says that 40 PV more is needed. Zero or less would still be printed,
  // so this entry suits someone who has not qualified yet.
  need_more_pv_to_get_qualified: ({ morePv }: Nodes<'morePv'>) => (
    <VText>
      Anda perlu <VText bold>{morePv}&nbsp;PV</VText> lagi untuk memenuhi syarat.
    </VText>
  ),
  // The month must already be a readable name, since a template prints what it gets: 'Maret' gives
  // 'Level pada Maret', while a bare 3 would give 'Level pada 3'.
  level_in_month: ({ month }: Values<'month'>) => `Level pada ${month}`,
  // The number stands after a colon, so the sentence needs no other form for 0, 1 or many: 0
  // simply reads 'Poin Anda: 0'.
  credit_user_have_points: ({ points }: Values<'points'>) => `Poin Anda: ${points}`,

  // The page of the distributors
  learn_and_earn: 'Belajar dapat hadiah',
  learning_announcements: 'Berita',
  distributor_profile: 'Jaringan Anda',
  distributor_points: 'Poin',
  distributor_invite: 'Kembangkan jaringan Anda',
  distributor_invite_explained: 'Saat orang yang bergabung lewat tautan Anda bertransaksi, Anda mendapat PV.',
  lae_unfinished: 'Beberapa pelajaran belum selesai',
  lae_recent_stories: 'Yang dipelajari orang lain',
  lae_other_stories: 'Cerita lainnya',
  distributor_not_yet: 'Anda belum menjadi distributor',
  distributor_only: 'Ini hanya untuk distributor.',
  distributor_by_invitation:
    'Distributor saling mengundang: minta undangan dari salah satu dari mereka. Kursusnya terbuka untuk semua orang.',
  distributor_see_courses: 'Lihat kursus',

  // Invitations
  distributor_invitation_title: 'Undangan',
  // The name opens the sentence and nothing is put before it, so it is shown with the capitals it
  // was passed with.
  distributor_invitation: ({ inviter }: Values<'inviter'>) => `${inviter} mengundang Anda menjadi distributor`,
  // Names the person invited, not the one inviting, who appears in distributor_invitation. The
  // date is the last moment for accepting and is inserted unchanged, so it has to be formatted for
  // the reader beforehand: 'user1' and '5 Mei' give 'Undangan ini untuk user1. Anda bisa
  // menerimanya sampai 5 Mei.'
  distributor_invitation_for: ({ username, date }: Values<'username' | 'date'>) =>
    `Undangan ini untuk ${username}. Anda bisa menerimanya sampai ${date}.`,
  distributor_accept: 'Terima',
  distributor_decline: 'Tolak',

  // One month of a distributor
  // A pattern for dates, not words.
  month_year_format: 'MMMM YYYY',
  no_referrer: 'tidak ada',
  change: 'Ubah',
  level: 'Level',
  commission_percentage: 'Komisi',
  commission_percentage_detail: 'Level dan komisi',
  estimated_pool_commission_if_qualified: 'Bagian Anda dari dana komisi, jika memenuhi syarat',
  referrals_in_month: 'Baru di jaringan Anda',
  account_username: 'Nama pengguna',
  distributor_profit_value: 'PV',
  no_direct_distributor_to_display: 'Tidak ada orang di daftar ini. Undang seseorang ke jaringan Anda.',
  distributor_own_network: 'Orang yang Anda ajak',
  distributor_none_in_month: 'Tidak ada orang baru pada bulan ini.',
  distributor_levels_table: 'tabel level',
  // Marks the reader's own level, for instance '3 (Anda)'. It adds the mark every time it is
  // called, so other levels should be shown without this entry.
  distributor_own_level: ({ level }: Values<'level'>) => `${level} (Anda)`,
  distributor_qualified: 'Anda mendapat komisi',
  distributor_not_qualified: 'Belum ada komisi',
  distributor_unpaid_month: 'Tidak ada komisi untuk bulan ini',
  distributor_information: 'Distributor',
  own_profit_value: 'PV sendiri',
  total_profit_value: 'Total PV',
  final_level: 'Level yang berlaku',

  // What a distributor is
  footer_faq: 'Yang sering ditanyakan',
  what_is_distributor_title: 'Apa itu distributor?',
  what_is_PV_title: 'Apa itu PV?',
  receive_commissions_requirement_title: 'Apa syarat untuk menerima komisi?',
  when_receive_commissions_title: 'Kapan saya menerima komisi?',
  when_receive_commissions_content: 'Setiap bulan, untuk bulan sebelumnya. Komisinya masuk ke dompet Anda.',
  distributor_benefit_title: 'Apa yang didapat distributor?',
  commissions_old_referral_title: 'Bagaimana dengan komisi undangan saya?',
  commissions_old_referral_content: 'Tetap milik Anda. Yang Anda dapat sebagai distributor adalah tambahan.',

  // Stories and questions about a lesson
  stories_of_enlightenment: 'Cerita',
  share_story_of_enlightenment_placeholder: 'Apa yang Anda pelajari dari pelajaran ini?',
  submit_sharing: 'Kirim',
  require_content: 'Tulis sesuatu dulu.',
  sharing_stories: 'Cerita',
  sharing_questions: 'Pertanyaan',
  sharing_your_story: 'Cerita Anda',
  sharing_your_question: 'Pertanyaan Anda',
  sharing_log_in: 'Masuk untuk membaca dan menulis tentang pelajaran ini',
  sharing_finish_lesson_first: 'Selesaikan pelajaran ini untuk menulis cerita Anda sendiri.',
  sharing_pending: 'Hanya Anda yang bisa melihat ini sampai kami selesai membacanya.',
  sharing_like: 'Suka',
  sharing_liked: 'Anda menyukai ini',
  sharing_reply: 'Balas',
  // No '@' or other sign is added before the name; 'user1' gives 'Balas user1'.
  sharing_reply_to: ({ username }: Values<'username'>) => `Balas ${username}`,
  share_course: 'Bagikan kursus ini',

  // Points
  credit_user_get_points: 'Cara mendapat poin',
  credit_user_received_points: 'Poin yang Anda dapat',
  credit_user_points: 'Poin',
  credit_user_available: 'Anda punya',
  credit_user_accumulate: 'Selesaikan pelajaran dan tulis tentangnya untuk mendapat lebih banyak poin.',
  credit_user_how_to_get_points: 'Yang Anda lakukan',
  credit_user_points_will_be_received: 'Yang Anda dapat',
  credit_user_complete_lession: 'Menyelesaikan pelajaran',
  credit_user_complete_lession_approved_enlightenement: 'Menyelesaikan pelajaran dan menulis cerita yang disetujui',
  credit_user_complete_lession_approved_question: 'Menyelesaikan pelajaran dan mengajukan pertanyaan yang disetujui',
  credit_user_exchange_points_for_kovra: 'Tukar poin dengan KOVRA',
  redeem: 'Tukar',
  request_successfully: 'Selesai. KOVRA sudah ada di dompet Anda.',
  credit_own_points: 'Poin Anda',
  credit_spent_points: 'Poin yang sudah ditukar',
  credit_none_earned: 'Belum ada poin. Selesaikan satu pelajaran untuk mendapat poin pertama Anda.',
  credit_none_spent: 'Anda belum menukar poin.',
  credit_points_to_swap: 'Poin yang ditukar',
  credit_kovra_you_get: 'Anda menerima',
  // Here points is the amount about to be exchanged. The two messages below use the same name for
  // different numbers, so check which one is meant before passing it.
  credit_swap_points: ({ points }: Values<'points'>) => `Tukar ${points} poin`,
  // Here points is what the user has, not what they typed: someone with 40 points who asks for 60
  // should be told 'Poin Anda: 40'.
  credit_too_many_points: ({ points }: Values<'points'>) => `Poin Anda tidak cukup. Poin Anda: ${points}`,
  // Here points is the smallest amount that can be exchanged. If that is 10 and the user enters 4,
  // pass 10 to get 'Tukar minimal 10 poin.'
  credit_too_few_points: ({ points }: Values<'points'>) => `Tukar minimal ${points} poin.`,

  // Chat
  away: 'Tidak di tempat',
  search_user: 'Cari distributor',
  search_user_nobody: 'Tidak ada orang dengan nama ini di jaringan Anda.',
  chat_choose: 'Pilih chat, atau cari orang yang ingin Anda kirimi pesan.',
  chat_list_empty: 'Belum ada pesan.',
};
