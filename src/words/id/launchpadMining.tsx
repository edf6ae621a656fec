/*
 * Indonesian wording for mining KOVRA: the bonuses and rules of shared rooms, the room challenge,
 * ambassador levels and mining alone. Fixed text is a plain string, while text with gaps or markup
 * is a function that gets its values by name and sets them into the sentence. Functions that put
 * values into markup take Nodes, and those that build a string take Values. Nothing is calculated
 * or kept here, so counts, amounts and times must arrive ready to show. The English table is
 * imported as a type only: it shapes this object, but that import loads no English text at run
 * time.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, VText } from '@/ui/markup';
import { helpArticle } from '@/ui/markup/addresses';
import type { launchpadMining as english } from '../en/launchpadMining';

/** Mining KOVRA, alone and together. */
export const launchpadMining: Translated<typeof english> = {
  // Mining KOVRA together
  kovra_bonus_new_signup_description: ({ bonus_new_signup }: Nodes<'bonus_new_signup'>) => (
    <VText>
      Dapatkan <VText bold>{bonus_new_signup}&nbsp;KOVRA</VText> untuk setiap teman yang mendaftar.
    </VText>
  ),
  // "Pendaftar baru" is narrower than "penambang baru" in the next rule: new_signup_description
  // below limits it to people who have never mined and who made an account through the reader's
  // link in the last 7 days. Swapping the two terms would promise the wrong bonus. The {' '}
  // before the amount is needed because JSX drops white space at a line break; without it,
  // "mendapat" and the number would run together.
  view_rule_detail2: ({ kovra_new_signup_bonus }: Nodes<'kovra_new_signup_bonus'>) => (
    <VText>
      Untuk setiap pendaftar baru yang Anda ajak ke ruang Anda, Anda mendapat{' '}
      <VText bold>{kovra_new_signup_bonus}&nbsp;KOVRA</VText>
    </VText>
  ),
  // Here it is enough that the person has never mined, however the account was made, as
  // newbie_description says. The amount comes from the caller, while
  // room_challenge_kovra_bonus_newbie has its number written into the text.
  view_rule_detail3: ({ kovra_newbie_bonus }: Nodes<'kovra_newbie_bonus'>) => (
    <VText>
      Untuk setiap penambang baru yang Anda ajak ke ruang Anda, Anda mendapat{' '}
      <VText bold>{kovra_newbie_bonus}&nbsp;KOVRA</VText>
    </VText>
  ),
  locked_room_desciption: ({ kovra_locked }: Values<'kovra_locked'>) =>
    `${kovra_locked}\u00a0KOVRA dari hadiah Anda terkunci. Setiap kali seorang anggota ruang ini memverifikasi identitasnya, Anda menerima sebagian.`,
  // A function without arguments, because the bold parts need markup. The break in the source
  // between "ruang" and "lain" becomes one space in JSX, so the text can be wrapped there freely.
  // A break next to a tag leaves no space at all, hence the {' '} after "Anda".
  expired_description: () => (
    <VText>
      Jika <VText bold>anggotanya belum cukup</VText>&nbsp;saat waktu habis, ruang ditutup otomatis dan Anda{' '}
      <VText bold>tidak mendapat hadiah</VText>&nbsp;darinya. Setelah itu, Anda bisa membuat atau bergabung dengan ruang
      lain.
    </VText>
  ),
  expired_rule: 'Ruang yang belum penuh saat waktunya habis akan ditutup tanpa hadiah.',
  // The count stands after a colon at the end of the bold part, so the sentence reads the same for
  // 1 as for 12. It is a minimum: the room starts when all places are taken, and this many of
  // those who join must never have mined.
  room_alert_need_newbie: ({ need_newbie }: Nodes<'need_newbie'>) => (
    <VText size={16}>
      Ruang ini mulai begitu semua tempat terisi.{' '}
      <VText bold>Penambang baru yang masih diperlukan, minimal: {need_newbie}</VText>. Penambang baru adalah orang yang
      belum pernah menambang.
    </VText>
  ),
  // Speaks of members in general and, unlike the alerts before and after it, names no kind of
  // miner. The number is shown as passed.
  room_alert_need_veteran: ({ need_newbie }: Nodes<'need_newbie'>) => (
    <VText size={16}>
      Anggota yang masih dibutuhkan ruang ini: {need_newbie}. <VText bold>Undang</VText>&nbsp;lebih banyak orang untuk
      mulai menambang.
    </VText>
  ),
  // Covers the case where both kinds of miner are still needed. Experienced miners come first in
  // the sentence though newbie_need is the first argument; values go in by name, so the order may
  // differ. With veteran_need 2 and newbie_need 1, the bold part reads "penambang lama: 2,
  // penambang baru: 1". The full stop on its own line follows without a gap, since JSX drops that
  // line break.
  room_alert_need_miner: ({ newbie_need, veteran_need }: Nodes<'newbie_need' | 'veteran_need'>) => (
    <VText>
      Ruang ini mulai begitu semua tempat terisi. Di antara yang bergabung, masih diperlukan minimal{' '}
      <VText bold>
        penambang lama: {veteran_need}, penambang baru: {newbie_need}
      </VText>
      .
    </VText>
  ),
  // The 1 KOVRA is part of the wording, not an argument. If the bonus changes, this text must be
  // edited by hand, while view_rule_detail2 follows whatever amount it is given.
  room_challenge_kovra_bonus_new_signup: () => (
    <VText>
      <VText bold>1&nbsp;KOVRA</VText> untuk setiap pendaftar baru yang Anda ajak ke ruang
    </VText>
  ),
  // 0.2 is fixed text as well, written with a decimal point. That fits the commas used for
  // thousands elsewhere, as in 100,000,000.
  room_challenge_kovra_bonus_newbie: () => (
    <VText>
      <VText bold>0.2&nbsp;KOVRA</VText> untuk setiap penambang baru yang Anda ajak ke ruang
    </VText>
  ),
  // countInvited is what the reader still has to invite, not what has been reached. The name
  // recurs in the challenge texts below with other meanings, so check the sentence before passing
  // a number. If 2 are required and 1 has come, this one needs 1.
  room_challenge_need_invited_miner: ({ countInvited }: Nodes<'countInvited'>) => (
    <VText>
      Pendaftar baru yang masih perlu Anda undang: <VText bold>{countInvited}</VText>. Setelah itu, Anda mendapat
      peringkat.
    </VText>
  ),
  room_challenge_verify: 'Verifikasi untuk ikut',
  // The article number is the same as in ambassador_need_referrals_up_level and in
  // artuvo_kyc_process_details of launchpadPages, so a moved article means changing all three. The
  // link is built when the function is called, not when the table loads.
  room_challenge_need_kyc: () => (
    <VText>
      Verifikasi identitas Anda sampai level 2 sebelum ikut.{' '}
      <ExternalLink href={helpArticle(2460994, 'en')}>Cara verifikasi</ExternalLink>
    </VText>
  ),
  // The minimum of 2 is fixed in the text, while the other challenge texts take their counts as
  // arguments. A new minimum has to be entered here separately.
  room_challenge_no_miner_in_ranking: () => (
    <VText>
      Papan peringkat masih kosong. Jadilah yang pertama: undang minimal <VText bold>2 pendaftar baru</VText>.
    </VText>
  ),
  // Both the 10 places and the 80% are fixed wording. They go together with
  // room_challenge_kovra_reward, which says that the larger part goes to the top inviters and the
  // rest to everyone in the room.
  room_challenge_ranking_top5: () => (
    <VText>
      <VText bold>10</VText>&nbsp;penambang teratas yang paling banyak mengundang pendaftar baru{' '}
      <VText bold>mendapat 80%</VText>&nbsp;dari total hadiah.
    </VText>
  ),
  // Here countInvited is the threshold that one single person must reach to open the prize pool,
  // not a sum over several people. prizePool is shown bare, so a coin name has to be part of the
  // value.
  room_challenge_require_unlock_reward: ({ countInvited, prizePool }: Nodes<'countInvited' | 'prizePool'>) => (
    <VText>
      <VText bold>{prizePool}</VText>&nbsp;total hadiah: terbuka setelah seseorang mengundang minimal{' '}
      <VText bold>{countInvited} pendaftar baru</VText>.
    </VText>
  ),
  // Here countInvited is the number of new miners the room still lacks, and nextPrizePool is the
  // pool they would open. Neither is worked out here.
  room_challenge_room_need_miner: ({ countInvited, nextPrizePool }: Nodes<'countInvited' | 'nextPrizePool'>) => (
    <VText>
      Penambang baru yang masih dibutuhkan ruang ini: <VText bold>{countInvited}</VText>. Mereka membuka total hadiah{' '}
      <VText bold>{nextPrizePool}</VText>.
    </VText>
  ),
  // Here countInvited is what the reader has already achieved, the opposite of
  // room_challenge_need_invited_miner. The # is part of the text, so rank must be a bare number: 4
  // gives "#4".
  room_challenge_your_rank: ({ countInvited, rank }: Nodes<'countInvited' | 'rank'>) => (
    <VText>
      Anda di peringkat <VText bold>#{rank}</VText>. Pendaftar baru yang Anda undang: <VText bold>{countInvited}</VText>
    </VText>
  ),

  // The team one has brought
  count_downliners_with_tier: ({ downliners_count, from, tier }: Nodes<'downliners_count' | 'from' | 'tier'>) => (
    <VText>
      Tim Anda: <VText bold>{downliners_count}</VText>&nbsp;di <VText bold>tingkat {tier}</VText>&nbsp;(sejak {from})
    </VText>
  ),
  // The link is a path within the site, though it goes through the same ExternalLink as full
  // addresses. If that page moves, the path must be changed here.
  ambassador_need_kyc_lv2: () => (
    <VText>
      Untuk menjadi duta level 2, verifikasi dulu identitas Anda sampai level 2.{' '}
      <ExternalLink href="/kovra/kyc">Verifikasi identitas Anda sekarang</ExternalLink>
    </VText>
  ),
  // Counts only team members whose identity is verified, so inviting people is not enough; they
  // also have to finish level 2. That is why the text links both the instructions and the team
  // list.
  ambassador_need_referrals_up_level: ({ kycReferralsNeed }: Nodes<'kycReferralsNeed'>) => (
    <VText>
      Anggota tim dengan identitas terverifikasi yang masih Anda perlukan untuk level berikutnya: {kycReferralsNeed}.
      Undang lebih banyak orang dan minta mereka menyelesaikan{' '}
      <ExternalLink href={helpArticle(2460994, 'en')}>KYC Level 2</ExternalLink>, atau buka{' '}
      <ExternalLink href="/kovra/kovra-downliners">daftar tim Anda</ExternalLink>&nbsp;untuk melihat siapa yang bisa
      Anda bantu.
    </VText>
  ),
  // downlines does not include the reader, who is named separately: 20 means 21 verified people.
  // The percent signs are in the text, so pass 25, not "25%". "Tingkat" is the distance in the
  // team, while "level" is used for verification and ambassadors; keep the two words apart.
  ambassador_level_4_5_desc: ({ downlines, tier_1, tier_2 }: Values<'downlines' | 'tier_1' | 'tier_2'>) =>
    `Setelah Anda dan ${downlines} anggota tim Anda memverifikasi identitas sampai level 2, Anda mendapat ${tier_1}% KOVRA dari tingkat 1 dan ${tier_2}% KOVRA dari tingkat 2.`,
  ambassador_what: 'Apa itu duta?',
  ambassador_explained:
    'Orang yang mengajak orang lain ke KOVRA. Makin banyak anggota tim Anda yang identitasnya terverifikasi, makin tinggi level duta Anda.',
  downliner_kyc_level: ({ level }: Values<'level'>) => `Level ${level}`,
  tier_1: 'Tingkat 1',
  tier_2: 'Tingkat 2',
  referral_no_friend: 'Belum ada siapa-siapa di sini. Bagikan tautan Anda untuk mengajak teman.',
  remind_downliners_kyc: 'Ingatkan mereka untuk verifikasi',
  remind_downliners_kyc_success: 'Tim Anda sudah kami ingatkan.',

  // Mining alone
  mining_power: 'Daya tambang',
  get_boost: 'Menambang lebih cepat',
  remind_friends_to_mine_kovra: 'Ingatkan teman untuk menambang',
  downlines: 'Tim Anda',
  // Label first, number last: that way 0, 1 and 30 all read correctly without a separate form.
  downlines_active: ({ count }: Values<'count'>) => `Menambang: ${count}`,
  downlines_inactive: ({ count }: Values<'count'>) => `Tidak menambang: ${count}`,
  // time follows "dalam", so it must be a finished span of time rather than a clock time or a bare
  // number of seconds.
  mine_kovra_again_in: ({ time }: Values<'time'>) => `Menambang lagi dalam ${time}`,
  mine_kovra_first: 'Masuk, lalu tekan sekali untuk menambang KOVRA ke dompet Anda.',
  mine_kovra_code: 'Tunjukkan bahwa ini Anda',
  mine_kovra_code_sent:
    'Sesekali kami memeriksa bahwa yang menambang adalah manusia. Kami sudah mengirim kode lewat SMS.',
  mine_kovra_code_label: 'Masukkan kode',
  kovra_balance: 'KOVRA Anda',
  // The figure is the hourly rate for mining alone. Rewards from rooms come on top, as the second
  // sentence says, and must not be added into power.
  mining_power_explained: ({ power }: Values<'power'>) =>
    `Anda bisa menambang hingga ${power}\u00a0KOVRA per jam sendirian. Jika menambang di ruang bersama teman, Anda juga mendapat hadiahnya.`,
  remind_friends_to_mine_kovra_success: 'Teman Anda sudah kami ingatkan.',

  // The coin and its network
  chain_coin_intro:
    'Koin dari jaringan kami sendiri. Menambangnya gratis, dan hasil menambang sendiri langsung masuk ke dompet Anda.',
  how_to_mine_kovra: 'Cara menambang',
  how_to_mine_kovra_press: 'Tekan tombolnya',
  how_to_mine_kovra_press_text: 'Setiap tekanan menambah KOVRA di dompet Anda.',
  how_to_mine_kovra_wait: 'Datang lagi setelah hitung mundur',
  how_to_mine_kovra_wait_text: 'Aplikasi ponsel mengingatkan Anda saat Anda bisa menambang lagi.',
  how_to_mine_kovra_together: 'Ajak teman Anda',
  how_to_mine_kovra_together_text: 'Penuhi satu ruang bersama, dan semua yang ada di dalamnya berbagi hadiah.',
  crypto_journey: 'Langkah berikutnya',
  crypto_journey_swap: 'Koin yang banyak dipilih setelah ini',
  crypto_journey_get: ({ coin }: Values<'coin'>) => `Tukar ke ${coin}`,
  cryptocurrency_exchanged: 'Koin yang diperdagangkan',
  countries_supported: 'Negara',
  customers_served: 'Pelanggan',
  how_to_mine_kovra_tutorial: 'Tonton cara menambang',
  miners: 'Orang yang menambang',
  total_mined: 'Ditambang sejauh ini',
  kovra_whitepaper_description: 'Apa itu KOVRA, dari mana asalnya, dan berapa nilainya.',

  // The challenge
  room_challenge_game_rules: 'Aturan',
  room_challenge_leaderboard: 'Papan peringkat',
  summary_rules: 'Aturan singkat',
  room_challenge_prize_upto: 'Makin banyak yang ikut, makin besar hadiahnya.',
  room_challenge_expire_at: 'Tantangan berakhir saat hitung mundur mencapai nol.',
  room_challenge_kovra_reward:
    'Sebagian besar KOVRA untuk mereka yang mengajak pendaftar baru terbanyak. Sisanya dibagikan kepada semua orang di ruang itu.',
  room_challenge_prize_detail: 'Lihat semua hadiah',
  party_room_rankings: 'Hasil tantangan terakhir',

  // Rooms
  rooms_title: 'Menambang bersama',
  rooms_who_is_who: 'Arti istilahnya',
  room_own: 'Ruang Anda',
  // names goes in as one piece, so join the list before passing it. A bare array in a template
  // string would come out with commas but no spaces.
  room_who_is_in: ({ names }: Values<'names'>) => `Di ruang ini: ${names}`,
  // A promise for the time before the room has finished; room_has_mined says the same once it is
  // over. Both give the reader's own share, not the room's total.
  room_you_get: ({ amount }: Values<'amount'>) => `Setelah ruang selesai menambang, Anda mendapat ${amount}\u00a0KOVRA`,
  room_reward_can_lock:
    'Sebagian hadiah Anda bisa tetap terkunci sampai semua anggota ruang ini memverifikasi identitasnya.',
  room_if_not_full: 'Bagaimana jika tidak penuh?',
  room_has_expired: 'Ruang terakhir Anda tidak penuh tepat waktu',
  room_join_this: ({ id }: Values<'id'>) => `Gabung ke ruang ${id}`,
  room_has_mined: ({ amount }: Values<'amount'>) =>
    `Ruang Anda selesai menambang dan Anda mendapat ${amount}\u00a0KOVRA.`,
  room_fills_within: 'Sisa waktu untuk memenuhi ruang:',
  room_joined: ({ id }: Values<'id'>) => `Anda sudah bergabung ke ruang ${id}.`,
  room_search: 'Cari dengan ID ruang',
  room_not_found: 'Tidak ada ruang terbuka dengan ID ini. Apakah ruangnya privat? Minta anggotanya mengundang Anda.',
  room_show_locked: 'Tampilkan ruang',
  room_invite_to: ({ id }: Values<'id'>) => `Undang teman ke ruang ${id}`,
  room_invite_this: ({ username }: Values<'username'>) => `Undang ${username}`,
  room_invite_link: 'Tautan undangan',
  room_share_link: 'Bagikan tautan',
  room_invitation: 'Ayo menambang KOVRA bersama saya di Vantorix.',
  room_search_friend: 'Cari dengan nama pengguna',
  room_picture: 'Gambar ruang (opsional)',
  room_private: 'Ruang privat',
  // The reward is for all members together. With 5 members and 10 KOVRA, the line shows 10, not 2
  // each, so do not divide it before passing it.
  room_template_facts: ({ members, reward }: Values<'members' | 'reward'>) =>
    `Anggota: ${members} · Hadiah untuk semua bersama: ${reward}\u00a0KOVRA`,
  room_challenge: 'Tantangan',
  room_challenge_ends_in: 'Sisa waktu:',
  room_list: 'Ruang terbuka',
  room_reward_shared: 'Hadiah dibagi di antara semua anggota ruang.',
  room_reward: 'Hadiah',
  room_newbie: 'Penambang baru',
  room_veteran: 'Penambang lama',
  room_members: 'Anggota',
  room_mining: 'Menambang',
  room_invite: 'Undang',
  join: 'Gabung',
  create_room: 'Buka ruang',
  quick_join: 'Gabung cepat',
  miner_not_in_room: 'Anda belum berada di ruang mana pun. Buka ruang, atau gabung ke ruang yang masih butuh orang.',
  no_room_active: 'Tidak ada ruang terbuka saat ini.',
  invite_friend_success: 'Teman Anda sudah diundang.',
  invite_newbie_bonus: 'Untuk penambang baru yang Anda undang',
  invite_new_signup_user_bonus: 'Untuk pendaftar baru yang Anda undang',
  new_signup_user_bonus: 'Bonus selamat datang Anda',
  private_room_info_detail1: 'Ruang privat tidak ada di daftar ruang terbuka.',
  private_room_info_detail2: 'Hanya orang yang diundang anggota ruang yang bisa bergabung.',
  private_room_info_detail3: 'Ini tidak bisa diubah setelah ruang dibuka.',
  kovra_locked: 'KOVRA terkunci',
  user_not_kyc: 'Anggota yang masih harus verifikasi',
  view_rule_detail1: 'Begitu ruang penuh, semua yang ada di dalamnya menambang bersama dan berbagi hadiah.',
  veteran_description: 'orang yang sudah pernah menambang.',
  newbie_description: 'Mereka belum pernah menambang.',
  newbie_description2: 'Anda mendapat bonus untuk setiap penambang baru yang Anda ajak ke ruang Anda.',
  room_new_signup: 'Pendaftar baru',
  new_signup_description: 'orang yang belum pernah menambang dan membuat akun lewat tautan Anda dalam 7 hari terakhir.',
};
