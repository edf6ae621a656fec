/*
 * Further Indonesian reward texts, covering referral terms, app ratings, invitation emails and
 * lucky draws. Three kinds of entry stand side by side: fixed strings, functions that return a
 * string, and functions that return markup for texts with bold, italic or a link. The string
 * functions take Values, and the markup functions with parameters take Nodes, which they place
 * inside VText. A caller therefore needs to know the shape of the entry it uses, because a markup
 * result cannot be handled as plain text.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, VText } from '@/ui/markup';
import { marketingEmail } from '@/ui/markup/addresses';
import type { rewardsGifts as english } from '../en/rewardsGifts';

/**
 * Spacing in the markup entries is explicit for a reason: JSX drops line breaks and the
 * indentation around them, so {'\n'} makes a real break and {' '} keeps a space that would vanish
 * at the end of a source line. Markup without parameters is still wrapped in a function, which
 * delays building it until it is needed; the marketing address is likewise looked up at that
 * moment and not while the module loads.
 */
export const rewardsGifts: Translated<typeof english> = {
  // Games
  game_unknown: 'Permainan ini tidak ditemukan',
  game_refused: 'Permainan ini belum bisa Anda mainkan sekarang. Coba lagi nanti.',

  // Inviting friends
  new_referral_terms_2: () => (
    <VText>
      Anda mendapat komisi hanya dari teman yang:{'\n'} - membeli koin lewat "Beli dengan harga terbaik" atau dari
      daftar di halaman "Pasar"{'\n'} - membeli koin dengan mata uang negaranya lewat "Tukar dengan harga pasar"{' '}
      <VText italic>(tidak ada komisi untuk "Tukar dengan harga Anda")</VText>.
    </VText>
  ),
  rate_app_popup_title: 'Bagaimana pendapat Anda tentang Vantorix?',
  rate_app_text: 'Ulasan Anda membantu orang lain memilih. Hanya butuh satu menit.',
  rate_app_text_in_za: 'Ulasan Anda membantu orang lain di Afrika Selatan memilih. Hanya butuh satu menit.',
  review_now: 'Tulis ulasan',
  // The 200 DOGE and the 40% are fixed wording, so they have to be edited here if the offer
  // changes. The &nbsp; ties a number to its coin.
  referral_reward_description: () => (
    <VText>
      Undang teman sekarang dan dapatkan <VText bold>200&nbsp;DOGE gratis</VText>&nbsp;serta{' '}
      <VText bold>komisi seumur hidup lebih dari 40%!</VText>
    </VText>
  ),
  // Only the reward varies; the threshold of 2 BTC is written into the sentence.
  referral_reward_one_time_at_two_btc: ({ amount }: Nodes<'amount'>) => (
    <VText>
      Dapatkan <VText bold>{amount}</VText> setelah teman Anda bertransaksi senilai 2&nbsp;BTC.
    </VText>
  ),
  // The rate is fixed text and covers people brought in both directly and indirectly.
  referral_reward_twenty_percent_in_one_year: () => (
    <VText>
      Langsung dapatkan <VText bold>20%</VText>&nbsp;dari pendapatan Vantorix atas setiap orang yang Anda ajak, langsung
      maupun tidak langsung.
    </VText>
  ),
  // One amount is placed twice, so this text suits offers where both sides get the same. With
  // amount "1 USDT" and maxTimes 3, each side gets 1 USDT for each of the friend's first three
  // trades, 3 USDT apiece at most.
  referral_reward_two_sides: ({ amount, maxTimes }: Nodes<'amount' | 'maxTimes'>) => (
    <VText>
      Langsung dapatkan <VText bold>{amount}</VText>&nbsp;untuk Anda dan <VText bold>{amount}</VText>&nbsp;untuk teman
      Anda pada setiap transaksi teman Anda, sampai <VText bold>{maxTimes}</VText>&nbsp;transaksi pertama.
    </VText>
  ),
  // The limit applies per friend, not to the inviter's total: with maxTimes 3 and two friends, up
  // to six bonuses are possible.
  referral_terms_two_sides: ({ maxTimes }: Nodes<'maxTimes'>) => (
    <VText>
      Anda bisa mendapat bonus ini hingga <VText bold>{maxTimes} kali</VText>&nbsp;untuk setiap teman. Kami dapat
      menolaknya jika menemukan upaya penipuan.
    </VText>
  ),
  // States that the email has gone out, so it belongs after a successful send.
  invitation_email_sent: ({ email }: Values<'email'>) => `Undangan Anda sudah dikirim ke ${email}.`,
  // Describes one step in a list, hence no subject and no closing full stop. The volume is a bare
  // number in USDT and a minimum, so reaching it exactly is enough.
  what_your_friend_need_to_do_kyc_level_1_description: ({
    requiredTradeVolumeInUsdt,
    days,
  }: Values<'requiredTradeVolumeInUsdt' | 'days'>) =>
    `Memverifikasi nomor telepon, lalu membeli atau menjual koin dengan uang senilai minimal ${requiredTradeVolumeInUsdt}\u00a0USDT dalam ${days} hari setelah bergabung`,
  // Identity version of the step; it says the check must be passed, so merely handing in documents
  // does not meet it.
  what_your_friend_need_to_do_kyc_level_2_description: ({
    requiredTradeVolumeInUsdt,
    days,
  }: Values<'requiredTradeVolumeInUsdt' | 'days'>) =>
    `Lulus verifikasi identitas, lalu membeli atau menjual koin dengan uang senilai minimal ${requiredTradeVolumeInUsdt}\u00a0USDT dalam ${days} hari setelah bergabung`,
  // Coin is a name without an amount, since this is a label.
  coin_rewards_given: ({ coin }: Values<'coin'>) => `Hadiah ${coin} yang sudah dibayarkan`,

  // Distributors
  advertisement_assets_description: () => (
    <VText>
      Logo dan gambar untuk mempromosikan Vantorix. Butuh yang lain? Tulis ke{' '}
      <ExternalLink href={`mailto:${marketingEmail()}`}>{marketingEmail()}</ExternalLink>.
    </VText>
  ),

  // Lucky draws
  lucky_trade_due_date: ({ campaign_name, due_date }: Values<'campaign_name' | 'due_date'>) =>
    `${campaign_name} berakhir pada ${due_date}`,
  lucky_trade_congrats: 'Selamat',
  // First of ten win messages with the same two parameters, so one call with amount and due_date
  // fits whichever is chosen. The amount includes its coin, and due_date is already formatted.
  // With "5 DOGE" and "31 Mei" this reads "5 DOGE sudah ada di dompet Anda. Undian berlangsung
  // sampai 31 Mei."
  lucky_trade_coin_gift1: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `${amount} sudah ada di dompet Anda. Undian berlangsung sampai ${due_date}.`,
  lucky_trade_coin_gift2: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Anda memenangkan ${amount}. Hadiahnya sudah ada di dompet Anda. Undian berlangsung sampai ${due_date}.`,
  lucky_trade_coin_gift3: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Tambahan ${amount}, khusus untuk Anda. Undian masih berlangsung sampai ${due_date}.`,
  lucky_trade_coin_gift4: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Hari ini Anda beruntung: Anda memenangkan ${amount}. Undian berakhir pada ${due_date}.`,
  lucky_trade_coin_gift5: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Sedikit tanda terima kasih dari kami: ${amount}. Hadiah berikutnya diundi sampai ${due_date}.`,
  // The amount opens the sentence here, so it should be something that can stand at the beginning.
  lucky_trade_coin_gift6: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `${amount} baru saja masuk ke dompet Anda. Undian berakhir pada ${due_date}.`,
  lucky_trade_coin_gift7: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Anda memenangkan ${amount}. Teman Anda juga bisa menang, sampai ${due_date}.`,
  lucky_trade_coin_gift8: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Anda memenangkan ${amount}. Undian masih berlangsung sampai ${due_date}.`,
  lucky_trade_coin_gift9: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Anda memenangkan ${amount}. Hadiah berikutnya diundi sampai ${due_date}.`,
  lucky_trade_coin_gift10: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Ini dari kami: ${amount}. Teman Anda juga bisa menang, sampai ${due_date}.`,
  // The texts for a draw without a prize are numbered 1 to 13 but do not share one shape. Number 2
  // returns markup, 13 is a fixed string without a name, and the others return strings built from
  // username. Code that picks one by number has to handle all three.
  lucky_trade_good_luck_next_time1: ({ username }: Values<'username'>) =>
    `Belum dapat hadiah kali ini, ${username}. Undian berikutnya adalah kesempatan baru.`,
  lucky_trade_good_luck_next_time3: ({ username }: Values<'username'>) =>
    `Belum dapat hadiah kali ini, ${username}. Mungkin di undian berikutnya.`,
  lucky_trade_good_luck_next_time4: ({ username }: Values<'username'>) =>
    `Kali ini belum, ${username}. Semoga beruntung di undian berikutnya.`,
  lucky_trade_good_luck_next_time5: ({ username }: Values<'username'>) =>
    `Belum dapat hadiah hari ini, ${username}. Mungkin lain kali.`,
  lucky_trade_good_luck_next_time6: ({ username }: Values<'username'>) =>
    `Kali ini hadiahnya jatuh ke orang lain, ${username}. Yang berikutnya bisa jadi milik Anda.`,
  lucky_trade_good_luck_next_time7: ({ username }: Values<'username'>) =>
    `Kali ini yang lain lebih beruntung, ${username}. Lain kali mungkin Anda.`,
  lucky_trade_good_luck_next_time8: ({ username }: Values<'username'>) =>
    `Tidak menang, tetapi juga tidak rugi, ${username}. Undian berikutnya adalah kesempatan lagi.`,
  lucky_trade_good_luck_next_time9: ({ username }: Values<'username'>) =>
    `Belum ada hadiah untuk Anda di undian ini, ${username}. Terima kasih sudah bersama kami.`,
  lucky_trade_good_luck_next_time10: ({ username }: Values<'username'>) =>
    `Tidak ada hadiah kali ini, ${username}. Yang berikutnya mungkin ada.`,
  lucky_trade_good_luck_next_time11: ({ username }: Values<'username'>) =>
    `Undian hari ini belum berpihak kepada Anda, ${username}. Semoga beruntung di undian berikutnya.`,
  lucky_trade_good_luck_next_time12: ({ username }: Values<'username'>) =>
    `Terima kasih sudah ikut, ${username}. Sampai jumpa di undian berikutnya.`,
  // Takes a node because the name is set in bold, which a plain string could not carry.
  lucky_trade_good_luck_next_time2: ({ username }: Nodes<'username'>) => (
    <VText>
      Hai, <VText bold>{username}</VText>: belum dapat hadiah kali ini. Undian berikutnya adalah kesempatan baru.
      #HadiahSemesta
    </VText>
  ),
  lucky_trade_good_luck_next_time13:
    'Belum dapat hadiah kali ini. Transaksi Anda berikutnya ikut diundi lagi. #HadiahSemesta',
  // For trades below the draw's minimum. The wording includes the limit itself: with
  // min_volume_usdt 50, a trade of exactly 50 USDT takes part and one of 49 does not. This is the
  // one variant of the four that also needs username.
  lucky_trade_trade_more1: ({ min_volume_usdt, username }: Nodes<'min_volume_usdt' | 'username'>) => (
    <VText>
      <VText bold>{username}</VText>, ada pesan dari semesta: hanya jumlah mulai dari{' '}
      <VText bold>{min_volume_usdt}&nbsp;USDT</VText>&nbsp;yang ikut diundi. #HadiahSemesta
    </VText>
  ),
  // Gives the reason directly, that the amount was too small, and needs no name, so it also works
  // where the username is unavailable.
  lucky_trade_trade_more2: ({ min_volume_usdt }: Nodes<'min_volume_usdt'>) => (
    <VText>
      Jumlah ini terlalu kecil untuk diundi. Semesta memberi hadiah untuk jumlah mulai dari{' '}
      <VText bold>{min_volume_usdt}&nbsp;USDT</VText>. #HadiahSemesta
    </VText>
  ),
  lucky_trade_trade_more3: ({ min_volume_usdt }: Nodes<'min_volume_usdt'>) => (
    <VText>
      Kali ini Anda belum ikut diundi. Jumlah mulai dari <VText bold>{min_volume_usdt}&nbsp;USDT</VText>&nbsp;punya
      kesempatan memenangkan sesuatu yang istimewa. #HadiahSemesta
    </VText>
  ),
  // Looks ahead to the next trade, and promises a chance, not a prize, for reaching the minimum.
  lucky_trade_trade_more4: ({ min_volume_usdt }: Nodes<'min_volume_usdt'>) => (
    <VText>
      Hampir saja! Jika transaksi Anda berikutnya minimal <VText bold>{min_volume_usdt}&nbsp;USDT</VText>, hadiah
      istimewa bisa jadi milik Anda. #HadiahSemesta
    </VText>
  ),
  trade_more_for_more_gift: 'Makin sering bertransaksi, makin banyak hadiah',
  reward_center_use: 'Pakai',
  reward_center_use_later: 'Pakai nanti',
};
