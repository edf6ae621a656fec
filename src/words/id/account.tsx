/*
 * Supplies the Indonesian wording for signing in, confirming actions, security settings, profile,
 * closing or locking an account, API access and policies. Most entries are plain strings; entries
 * that need a name, a date or a link are functions the caller runs to get a string or JSX. The
 * texts hold no state and check nothing, so limits they mention, such as code lengths and waiting
 * times, have to agree with the rules applied elsewhere. Several texts work in sequence: a
 * question with its answers, a request with its warning and result, or an introduction with the
 * list that follows. The caller keeps those pairs together and chooses the variant that fits the
 * user.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, Li, Link, Translator, Ul, VText } from '@/ui/markup';
import type { account as english } from '../en/account';

/**
 * The annotation measures this table against the type of the English one, which is imported as a
 * type and so loads no English text at run time. Some limits recur in plain strings and need
 * changing together: 24 hours in trust_this_device_text, money_stops_then and recovery_text, and
 * 30 days in close_account_text and close_account_consequence. rate_our_app_click_here differs
 * from the rest by taking an object, linkProps, which it hands to the link inside its sentence.
 */
export const account: Translated<typeof english> = {
  // Log in and sign up
  login_title: 'Masuk atau buat akun',
  login_intro: 'Kami mengirim tautan ke email Anda. Tanpa kata sandi.',
  login_send_link: 'Kirim tautan masuk ke email saya',
  // Builds the label from the provider's name, so 'Google' gives "Lanjutkan dengan Google". Where
  // that provider needs a normal browser, login_google_needs_browser explains it.
  login_with_company: ({ company }: Values<'company'>) => `Lanjutkan dengan ${company}`,
  login_google_needs_browser: 'Untuk melanjutkan dengan Google, buka halaman ini di browser Anda.',
  login_promise: 'Jual beli koin dengan pengguna lain',
  login_promise_locked: 'Koin dikunci dulu',
  login_promise_locked_text: 'Selama transaksi terbuka, penjual tidak bisa menyentuh koinnya.',
  login_promise_fees: 'Tanpa biaya tersembunyi',
  login_promise_fees_text: 'Anda melihat semua biaya kami sebelum mengonfirmasi.',
  login_promise_support: 'Kami siap membantu',
  login_promise_support_text:
    'Jika transaksi bermasalah, layanan pelanggan kami memeriksa bukti dari kedua pihak dan memutuskan.',
  login_check_email: 'Periksa email Anda',
  login_link_sent: 'Kami sudah mengirim tautan masuk. Buka emailnya dan tekan tautan itu.',
  login_link_late: 'Bisa butuh satu menit. Masih belum ada? Periksa folder spam Anda.',
  login_link_private: 'Jangan bagikan tautannya: tautan itu membuka akun Anda. Kami tidak akan pernah memintanya.',
  login_send_again: 'Kirim lagi emailnya',
  login_link_sent_again:
    'Kami sudah mengirim email lagi. Pakai tautan di email terbaru: tautan yang lama tidak berlaku lagi.',
  // States which account is open now. It goes with login_stay, and both should get the same name,
  // or the choice offered would not match the account described.
  login_already: ({ name }: Values<'name'>) => `Anda masuk sebagai ${name}`,
  // The answer that keeps the current session. login_other_email is the wording for going on with
  // a different address.
  login_stay: ({ name }: Values<'name'>) => `Lanjutkan sebagai ${name}`,
  logout_question: 'Keluar?',
  logout_question_text: 'Anda membuka tautan untuk keluar dari akun.',
  logout_yes: 'Keluar',
  logout_no: 'Tetap masuk',
  // The name is the account that the link would open, not the one open now. It is a question
  // because login_as_text goes on to warn that the link was not requested from here.
  login_as: ({ name }: Values<'name'>) => `Masuk sebagai ${name}?`,
  login_as_text: 'Tautan ini tidak diminta dari sini. Lanjutkan hanya jika ini akun Anda sendiri.',
  // Here the name is the account already open, which will be signed out first. If user_a is signed
  // in and the link is for user_b, this entry gets user_a while login_as and login_as_yes get
  // user_b; mixing them up would announce the wrong sign-out.
  login_as_instead: ({ name }: Values<'name'>) => `Anda masuk sebagai ${name}. Akun itu akan kami keluarkan dulu.`,
  // The same words as login_as without the question mark, because this is the answer to it.
  // login_as_no is the refusal beside it.
  login_as_yes: ({ name }: Values<'name'>) => `Masuk sebagai ${name}`,
  login_as_no: 'Itu bukan saya',
  login_other_email: 'Pakai alamat email lain',
  login_username_title: 'Pilih nama pengguna Anda',
  login_username_intro: 'Nama inilah yang dilihat pengguna lain.',
  login_invitation_unknown:
    'Tautan undangan ini tidak berfungsi. Anda tetap bisa membuat akun, atau meminta tautan baru kepada teman Anda.',
  login_invited_already:
    'Anda sudah punya akun. Jika Anda diundang teman dan belum pernah bertransaksi, masukkan kode undangannya di pengaturan.',
  // For an invitation where the inviter is known but there is no reward to mention. Use it rather
  // than login_invited_for when the amount is missing, since a template literal would print
  // "undefined" in its place.
  login_invited: ({ referrer }: Values<'referrer'>) => `${referrer} mengundang Anda ke Vantorix.`,
  // Needs both the inviter and the reward. The wording says the reader can earn the amount by
  // trading, not that signing up pays it, so keep that condition when editing.
  login_invited_for: ({ referrer, amount }: Values<'referrer' | 'amount'>) =>
    `${referrer} mengundang Anda ke Vantorix. Anda bisa mendapat ${amount} dengan bertransaksi di sini: kami tunjukkan caranya setelah akun Anda siap.`,
  login_invited_room:
    'Jika masih ada tempat di ruang tambang KOVRA miliknya, Anda bisa bergabung. Menambang tidak dipungut biaya.',
  // For a reward without a named inviter. With login_invited and login_invited_for this covers
  // name only, both, and amount only; the case with neither belongs to other texts.
  login_referee_receive: ({ amount }: Values<'amount'>) =>
    `Anda diundang: Anda bisa mendapat ${amount}. Kami tunjukkan caranya setelah akun Anda siap.`,
  login_create_account: 'Buat akun',
  login_referral_title: 'Siapa yang mengundang Anda?',
  login_referral_intro:
    'Sepertinya Anda datang lewat tautan undangan. Periksa siapa pengirimnya, atau lanjutkan tanpa nama.',
  login_referral_nobody: 'Tidak ada yang mengundang saya',
  account_username_is_required: 'Masukkan nama pengguna.',
  account_invalid_username: 'Gunakan 3 sampai 20 huruf kecil, angka, atau garis bawah, dan mulai dengan huruf.',
  account_policy_is_required: 'Setujui ketentuannya untuk membuat akun Anda.',
  account_referral_is_required: 'Masukkan kode undangan atau nama pengguna.',
  account_ready: 'Akun Anda siap',
  account_ready_phone: 'Verifikasi nomor telepon Anda, dan Anda bisa deposit dan menarik uang. Hanya butuh satu menit.',
  account_ready_phone_coins: 'Anda memerlukan nomor telepon terverifikasi untuk menarik koin. Hanya butuh satu menit.',
  account_phone_later: 'Nanti',
  account_email: 'Alamat email',
  // The address is repeated in bold so a typing mistake can be noticed before the reader waits for
  // mail. It comes as a node, so an element is allowed. JSX joins the two source lines with one
  // space, so the sentence reads on without a gap.
  account_request_login_success_1: ({ email }: Nodes<'email'>) => (
    <VText>
      Kami sudah mengirim tautan masuk ke <VText bold>{email}</VText>. Buka emailnya di perangkat ini dan tekan tautan
      itu.
    </VText>
  ),
  account_username_required: 'Pilih nama pengguna untuk membuat akun Anda.',
  account_username_required_placeholder: 'Misalnya, linh_92',
  account_referrer_required_placeholder: 'Nama pengguna teman Anda',
  referrer: 'Diundang oleh',
  referral_code: 'Kode undangan',
  referral_code_or_username: 'Kode undangan atau nama pengguna',
  // Completes the sentence of the screen that asks for consent.
  vantorix_term: () => (
    <VText>
      <ExternalLink href="/policy-terms" target="_blank">
        Ketentuan Layanan
      </ExternalLink>
      &nbsp;dan{' '}
      <ExternalLink href="/policy-privacy" target="_blank">
        Kebijakan Privasi
      </ExternalLink>
      &nbsp;Vantorix.
    </VText>
  ),
  // The full sentence of consent. It carries the same two links as vantorix_term, which lacks the
  // opening words, so a changed policy path has to be updated in both. The {' '} keeps the space
  // before a link on a new line, and &nbsp; does so after one, where JSX would trim an ordinary
  // leading space.
  vantorix_term_agreement: () => (
    <VText>
      Saya sudah membaca dan menyetujui{' '}
      <ExternalLink href="/policy-terms" target="_blank">
        Ketentuan Layanan
      </ExternalLink>
      &nbsp;dan{' '}
      <ExternalLink href="/policy-privacy" target="_blank">
        Kebijakan Privasi
      </ExternalLink>
      &nbsp;Vantorix.
    </VText>
  ),
  // Confirms that the account is ready and then points to the identity check. The link uses Link,
  // whereas register_complete_description reaches the same /kyc path through ExternalLink, so the
  // two entries may not open it in the same way.
  registration_complete_desc: () => (
    <VText>
      Akun Anda siap. Untuk bertransaksi dengan pengguna lain, <Link href="/kyc">verifikasi identitas Anda</Link>.
    </VText>
  ),
  // Leaves out the news that the account is ready, so it fits a place that has already said so.
  // The final full stop stands outside the link, which keeps it from being part of the clickable
  // words.
  register_complete_description: () => (
    <VText>
      Untuk bertransaksi dengan pengguna lain, luangkan beberapa menit untuk{' '}
      <ExternalLink href="/kyc">memverifikasi identitas Anda</ExternalLink>.
    </VText>
  ),
  // The bold words stand for the choice the browser offers when a page asks to open an app. If the
  // application's name changes, this text and login_launching_desktop both need it.
  click_to_launch_desktop_app: () => (
    <VText>
      Saat browser Anda bertanya, pilih <VText bold>Buka Vantorix Desktop</VText>.
    </VText>
  ),
  login_launching_desktop: 'Membuka Vantorix Desktop',

  // Confirming an action with a code or a touch
  enter_authenticator_code: 'Kode autentikator',
  authenticator_code_placeholder: 'Masukkan kode 6 angka dari aplikasi autentikator Anda.',
  authenticator_code_invalid: 'Masukkan 6 angka lengkap.',
  action_denied: 'Sudah kami batalkan. Jika ada orang lain di akun Anda, kunci akunnya sekarang.',
  trust_this_device: 'Percayai perangkat ini',
  trust_this_device_text:
    'Setelah itu, uang bisa keluar dari perangkat ini tanpa kode, sampai Anda keluar dari akun. Selama 24 jam pertama, Anda tidak bisa menarik atau membayar. Anda hanya bisa menjual jika dibayar ke rekening bank yang pernah menerima pembayaran dari pembeli, dan itu masih butuh kode.',
  use_touch_id_enabled_device_to_confirm_action: 'Konfirmasi di ponsel tempat Anda memakai sidik jari atau wajah.',
  confirm_on_touch_id_phone:
    'Anda tidak bisa mengonfirmasi ini di sini. Mulai lagi di ponsel tempat Anda memakai sidik jari atau wajah.',
  confirm_it_is_you: 'Konfirmasi bahwa ini Anda',
  confirm_code_mailed: 'Kami sudah mengirim kode 6 angka ke email Anda.',
  confirm_mailed_code: 'Kode dari email kami',
  confirm_by_touch_id: 'Konfirmasi dengan sidik jari atau wajah Anda.',
  confirm_coin_withdrawal: 'Konfirmasi penarikan Anda',
  confirm_coin_gift: 'Konfirmasi hadiah Anda',
  confirm_fiat_withdrawal: 'Konfirmasi penarikan Anda',
  confirm_payout_account: 'Konfirmasi rekening baru tempat Anda dibayar',
  confirm_api_key: 'Konfirmasi kunci API baru Anda',
  confirm_authorized_app: 'Konfirmasi akses untuk aplikasi ini',
  confirm_peer_certificate: 'Konfirmasi bahwa Anda memercayai pengguna ini',
  confirm_offer: 'Konfirmasi iklan Anda',
  action_confirmation_not_found: 'Permintaan ini tidak ditemukan. Mungkin sudah kedaluwarsa.',
  confirm_take_back: 'Jangan kirim',
  action_confirmation_over:
    'Permintaan ini tidak sedang menunggu di akun ini. Anda memulainya di akun lain? Masuklah ke akun itu. Jika tidak, tidak ada yang dikirim atau diubah, dan Anda bisa mulai lagi dari awal.',
  action_verification_cancelled_successfully:
    'Permintaan ini sudah kami batalkan. Jika ada orang lain di akun Anda, kunci akunnya sekarang.',
  action_verification_not_cancelled: 'Permintaan ini gagal dibatalkan. Buka lagi tautan di email kami.',
  action_verification_not_found_or_expired:
    'Permintaan ini sudah ditutup. Jika bukan Anda yang membuatnya, ada orang lain yang masuk ke akun Anda: kunci akunnya sekarang.',

  // Settings
  settings_page_info: 'Kelola akun, keamanan, dan notifikasi Anda.',
  setting_on: 'Aktif',
  setting_off: 'Nonaktif',
  settings_section_account: 'Akun',
  settings_section_security: 'Keamanan',
  settings_section_other: 'Lainnya',
  settings_section_authenticator_auth: 'Aplikasi autentikator',
  settings_section_touch_id: 'Sidik jari atau wajah',
  settings_section_notifications: 'Notifikasi',
  settings_section_profile: 'Profil',
  settings_section_other_blacklist: 'Pengguna yang diblokir',
  settings_section_other_recent_used_ips: 'Riwayat masuk terakhir',
  anti_phishing_code: 'Kode anti-phishing',
  saved_addresses: 'Alamat tersimpan',
  vpn_access: 'Akses VPN',
  device_management: 'Perangkat',
  api_access: 'Akses API',
  deactivate_my_account: 'Kunci akun saya',
  close_my_account: 'Tutup akun saya',

  // Authenticator app
  authenticator_off_text:
    'Kode dari aplikasi di ponsel melindungi uang Anda, bahkan jika orang lain bisa membuka email Anda. Hanya butuh dua menit.',
  authenticator_on_text:
    'Sebelum uang atau koin Anda dikirim ke orang lain, kami meminta kode dari aplikasi autentikator. Untuk perangkat tepercaya, Anda yang menentukan.',
  authenticator_is_on: 'Aplikasi autentikator sudah aktif.',
  authenticator_is_off: 'Aplikasi autentikator nonaktif.',
  authenticator_turn_off: 'Nonaktifkan',
  authenticator_leave_on: 'Biarkan aktif',
  authenticator_mailed_guide:
    'Kami juga mengirim kode 6 angka ke email Anda. Dengan kode itu kami tahu bahwa ini memang Anda.',
  money_stops_then:
    'Selama 24 jam setelah langkah ini, Anda tidak bisa menarik atau mengirim uang maupun koin. Anda hanya bisa menjual jika dibayar ke rekening bank yang pernah menerima pembayaran dari pembeli.',
  authenticator_turn_off_guide:
    'Setelah ini, akun Anda hanya dilindungi oleh email. Masukkan kode dari aplikasi autentikator untuk menonaktifkannya.',
  authenticator_turn_off_guide_touch_id:
    'Setelah ini, penarikan dan perubahan lain hanya bisa dikonfirmasi di ponsel yang mengenali sidik jari atau wajah Anda. Masukkan kode dari aplikasi autentikator untuk menonaktifkannya.',
  scan_authenticator_qr_code_title: 'Tambahkan Vantorix ke aplikasi',
  authenticator_key_guide:
    'Aplikasinya ada di ponsel ini, atau Anda tidak bisa memindai? Salin kunci ini ke sana. Kami hanya menampilkannya sekarang, jadi jangan berikan kepada siapa pun.',
  authenticator_key: 'Kunci',
  authenticator_code_wrong: 'Kode ini salah. Masukkan kode terbaru dari aplikasi autentikator Anda.',
  download_authenticator_application_title: 'Pasang aplikasi autentikator',
  // First of the three setup steps: get an app, scan, enter a code. It tells readers who already
  // have one to go on, so the step has to be one that can be passed without doing anything. The 30
  // seconds match the usual interval of time-based codes.
  download_authenticator_application_guide: () => (
    <VText>
      <VText bold>Aplikasi autentikator</VText> menampilkan kode baru setiap 30 detik, jadi tidak ada yang bisa
      mengambil uang Anda hanya dengan email Anda. Sudah punya? Lanjutkan ke langkah berikutnya.
    </VText>
  ),
  // Second step, which makes sense once an app is installed. Readers who can't scan, for example
  // because the app is on the same phone, need authenticator_key_guide and the key beside it.
  scan_authenticator_qr_code_guide: () => (
    <VText>
      <VText bold>Pindai kode QR ini</VText> dengan aplikasi autentikator Anda untuk menambahkan Vantorix.
    </VText>
  ),
  enter_authenticator_code_title: 'Masukkan kode',
  // Last step, which shows that the app was set up correctly. The six digits also appear in
  // authenticator_code_placeholder, authenticator_code_invalid, confirm_code_mailed and
  // authenticator_mailed_guide; the last two speak of a mailed code, so the lengths are separate
  // facts that happen to agree.
  enter_authenticator_code_guide: () => (
    <VText>
      <VText bold>Masukkan 6 angka</VText> yang ditampilkan aplikasi autentikator Anda untuk Vantorix.
    </VText>
  ),
  settings_enable_authenticator_btn: 'Aktifkan',
  turn_on_authenticator_warning: 'Akun Anda hanya dilindungi oleh email. Aktifkan juga aplikasi autentikator.',
  turn_on_now: 'Aktifkan sekarang',
  enable_authenticator_now: 'Aktifkan aplikasi autentikator',
  settings_profile_authenticator_action_verification_submitted:
    'Ada permintaan untuk menonaktifkan aplikasi autentikator Anda, dan kami sedang memeriksa apakah itu memang Anda. Jika bukan, batalkan permintaan itu sekarang.',
  require_otp_on_trusted_device: 'Minta kode di perangkat tepercaya juga',
  require_otp_on_trusted_device_reason: 'Lebih aman jika orang lain bisa memakai komputer atau ponsel Anda.',
  require_otp_on_trusted_device_on:
    'Jika ini aktif, menarik, menjual, dan membayar butuh kode di perangkat tepercaya juga.',
  require_otp_on_trusted_device_off:
    'Jika ini nonaktif, menarik, menjual, dan membayar tidak butuh kode di perangkat tepercaya.',
  change_setting_delayed: 'Perubahan pengaturan keamanan Anda sebelumnya masih diproses. Coba lagi setelah selesai.',
  change_setting: 'Konfirmasi perubahan ini',
  change_setting_success_notice: 'Perubahan Anda sudah disimpan.',
  // Asks for a selfie with both an identity card and a handwritten note. handWrittenContent is
  // what the reader has to copy by hand, so it should be short and the same text the photo will be
  // compared with. The sentence ends in a colon and needs the conditions of
  // settings_lost_authenticator_disable_authenticator_message_content right after it.
  settings_lost_authenticator_disable_authenticator_message_title: ({
    handWrittenContent,
  }: Nodes<'handWrittenContent'>) => (
    <VText>
      Untuk menonaktifkan aplikasi autentikator, ambil selfie sambil memegang kartu identitas dan selembar kertas
      bertuliskan tangan <VText bold>{handWrittenContent}</VText>. Foto Anda harus memenuhi syarat berikut:
    </VText>
  ),
  // The variant without the identity card; the rest of the request is the same. Any change to the
  // wording or to the handwritten text belongs in both. The {' '} stops the bold words from
  // sticking to the word before them.
  settings_lost_authenticator_disable_authenticator_message_title_skip_hold_id: ({
    handWrittenContent,
  }: Nodes<'handWrittenContent'>) => (
    <VText>
      Untuk menonaktifkan aplikasi autentikator, ambil selfie sambil memegang selembar kertas bertuliskan tangan{' '}
      <VText bold>{handWrittenContent}</VText>. Foto Anda harus memenuhi syarat berikut:
    </VText>
  ),
  // The list that completes either of the two introductions above. It mentions the paper but not
  // the identity card, which is why one list can serve both; adding a condition about the card
  // would make it wrong for the variant that skips it.
  settings_lost_authenticator_disable_authenticator_message_content: () => (
    <VText>
      <Ul>
        <Li>Fotonya tidak diedit.</Li>
        <Li>Fotonya tajam, tidak buram.</Li>
        <Li>Lengan yang memegang kertas terlihat jelas.</Li>
        <Li>Kata-kata di kertas ditulis dengan tangan.</Li>
      </Ul>
    </VText>
  ),

  // Touch ID and Face ID
  authenticator_touch_id_disabled_text:
    'Konfirmasi penarikan dan perubahan lain dengan sidik jari atau wajah, tanpa kode.',
  touch_id_changed:
    'Sidik jari atau wajah di ponsel ini sudah berubah, jadi ponsel ini tidak lagi bisa mengonfirmasi untuk Anda. Di Pengaturan, nonaktifkan sidik jari atau wajah, lalu aktifkan lagi.',
  touch_id_is_on: 'Konfirmasi dengan sidik jari atau wajah sudah aktif.',
  touch_id_is_off: 'Konfirmasi dengan sidik jari atau wajah nonaktif.',
  touch_id_turn_off: 'Nonaktifkan sidik jari atau wajah',
  touch_id_turn_off_prompt: 'Nonaktifkan sidik jari atau wajah untuk Vantorix',
  touch_id_on_here: 'Anda mengonfirmasi penarikan dan perubahan lain dengan sidik jari atau wajah di ponsel ini.',
  touch_id_on_elsewhere:
    'Sidik jari atau wajah aktif, tetapi perangkat ini tidak bisa mengonfirmasi dengannya. Ponsel Anda hilang, sidik jari atau wajahnya diubah, atau Anda memakai ponsel baru? Nonaktifkan di sini, lalu aktifkan lagi di ponsel yang Anda pakai.',
  touch_id_not_available:
    'Perangkat ini tidak bisa memeriksa sidik jari atau wajah Anda. Jika punya sensornya, atur dulu di pengaturan perangkat.',
  settings_profile_touch_id_enable: 'Aktifkan sidik jari atau wajah',
  enable_2fa_to_use_touch_id_face_id:
    'Untuk mengonfirmasi dengan sidik jari atau wajah, aktifkan dulu aplikasi autentikator.',
  enable_2fa: 'Aktifkan aplikasi autentikator',
  use_google_authenticator_to_disable_touch_id:
    'Nonaktifkan sidik jari atau wajah dengan kode dari aplikasi autentikator Anda.',
  submit_support_request: 'Minta layanan pelanggan menonaktifkannya',
  settings_lost_touch_id_step_title_verify_account: 'Konfirmasi bahwa ini Anda',
  settings_lost_touch_id_step_title_removal_verification: 'Minta dinonaktifkan',
  // The same request for fingerprint or face instead of the authenticator app, with the identity
  // card in the picture. It ends in a full stop, not a colon, so it stands without a list. The
  // quote marks are part of the text; pass the words without any.
  settings_lost_touch_id_disable_touch_id_message: ({ handWrittenContent }: Nodes<'handWrittenContent'>) => (
    <VText>
      Untuk menonaktifkan sidik jari atau wajah, ambil selfie sambil memegang kartu identitas dan selembar kertas
      bertuliskan tangan '<VText bold>{handWrittenContent}</VText>'.
    </VText>
  ),
  // The variant without the card. The opening quote ends its source line and the bold words start
  // the next, yet no space appears between them, because JSX drops a line break next to an
  // element. Adding {' '} there would put a gap inside the quotes.
  settings_lost_touch_id_disable_touch_id_message_skip_hold_id: ({
    handWrittenContent,
  }: Nodes<'handWrittenContent'>) => (
    <VText>
      Untuk menonaktifkan sidik jari atau wajah, ambil selfie sambil memegang selembar kertas bertuliskan tangan '
      <VText bold>{handWrittenContent}</VText>'.
    </VText>
  ),

  // Lost phones
  recovery_title: 'Ponsel Anda hilang?',
  recovery_text:
    'Kami memastikan bahwa ini Anda, lalu menonaktifkan aplikasi autentikator. Selama 24 jam setelahnya, Anda tidak bisa menarik atau mengirim uang maupun koin. Anda hanya bisa menjual jika dibayar ke rekening bank yang pernah menerima pembayaran dari pembeli.',
  recovery_start: 'Mulai pemeriksaan',
  recovery_verify_first: 'Verifikasi identitas Anda dulu, agar kami yakin bahwa Andalah yang meminta.',
  recovery_verify_now: 'Verifikasi identitas saya',
  recovery_we_check: 'Kami memeriksa',
  recovery_send: 'Kirim permintaan',
  recovery_selfie_required: 'Tambahkan selfie Anda.',
  // Shown while a recovery request is open. The date is when the request was received, not when an
  // answer is due, and it must arrive formatted. The last sentence tells a reader who didn't ask
  // to cancel, so recovery_cancel should be within reach wherever this is shown.
  recovery_waiting: ({ date }: Values<'date'>) =>
    `Kami menerima permintaan ini pada ${date}. Kami sedang memeriksa selfienya dan akan mengirim hasilnya lewat email. Jika itu bukan Anda, batalkan.`,
  recovery_cancel: 'Batalkan permintaan ini',
  feedback_open: 'Ceritakan pengalaman Anda',
  feedback_title: 'Bagaimana prosesnya?',
  feedback_easy: 'Cepat dan mudah',
  feedback_slow: 'Terlalu lama',
  feedback_unclear: 'Saya tidak tahu harus berbuat apa',
  feedback_other: 'Hal lain',
  feedback_comment: 'Apa yang perlu kami perbaiki?',
  feedback_comment_optional: 'Apa yang perlu kami perbaiki? (opsional)',
  feedback_send: 'Kirim',
  feedback_thanks: 'Terima kasih. Masukan Anda membantu kami menjadi lebih baik.',
  feedback_not_sent: 'Gagal terkirim. Periksa koneksi Anda, lalu coba lagi.',

  // Codes that settings ask for
  setting_not_now: 'Jangan sekarang',
  setting_needs_authenticator: 'Ini butuh kode dari aplikasi autentikator. Aktifkan dulu.',

  // Where the account can be opened from
  turn_on_vpn_access_allowance: 'Anda memakai VPN, tetapi akun Anda belum mengizinkan akses lewat VPN.',
  allow_access_from_any_ips: 'Izinkan semua VPN',
  allow_access_from_these_ips: 'Izinkan hanya VPN dengan alamat IP ini',
  allowed_ips_example: 'Misalnya, 1.0.0.1, 1.0.0.2',
  change_vpn_list_success_notice: 'Pengaturan VPN Anda sudah disimpan.',
  vpn_access_text: 'VPN menyembunyikan lokasi Anda, juga dari kami. Izinkan hanya jika Anda sendiri memakainya.',
  vpn_access_allow: 'Buka akun saya lewat VPN',
  recent_logins_text:
    'Akun Anda dibuka dari alamat IP ini. Ada yang tidak Anda kenal? Keluarkan perangkat itu dari akun Anda.',
  recent_logins_to_devices: 'Lihat perangkat saya',
  trusted_devices: 'Perangkat tepercaya',
  no_trusted_devices: 'Belum ada perangkat tepercaya',
  trusted: 'Tepercaya',
  untrust: 'Jangan percayai lagi',
  current_device: 'Perangkat ini',
  devices_logged_out: 'Semua perangkat lain sudah dikeluarkan dari akun.',
  logout_others: 'Keluar dari semua perangkat lain',
  logout_others_confirmation: 'Keluar dari semua perangkat selain yang ini?',
  login_history: 'Riwayat masuk',
  logout_device_confirmation: 'Keluar di perangkat di bawah ini?',
  untrust_device_confirmation: 'Jangan percayai perangkat di bawah ini lagi? Anda harus memasukkan kode lagi di sana.',

  // Profile and codes
  updateSuccess: 'Profil Anda sudah disimpan.',
  profile_name: 'Nama di profil Anda',
  profile_name_seen: 'Pengguna lain melihatnya di profil Anda setelah Anda menyimpannya.',
  profile_name_short: 'Masukkan 2 karakter atau lebih.',
  profile_volume: 'Jumlah yang telah Anda transaksikan',
  profile_volume_exact: 'Semua orang bisa melihatnya',
  profile_volume_hidden: 'Hanya Anda yang bisa melihatnya',
  uploadDocuments: 'Unggah dokumen Anda',
  uploadOtherDocuments: 'Unggah dokumen lain',
  referral_code_text:
    'Diundang teman? Masukkan kode undangan atau nama penggunanya. Jika dimasukkan setelah transaksi pertama Anda, tidak ada hadiah untuk undangan ini.',
  change_referral_code_success_notice:
    'Kami sudah mencatat siapa yang mengundang Anda. Jika Anda sudah pernah bertransaksi, tidak ada hadiah untuk undangan ini.',
  anti_phishing_text:
    'Pilih kode yang hanya diketahui oleh Anda dan kami. Kode itu ada di setiap email dari kami, jadi Anda bisa membedakannya dari email palsu.',
  // Shows the code in full, so it belongs on a page that the account's owner alone can open.
  // anti_phishing_text depends on the code being known to nobody else, and without a code there is
  // nothing to show here.
  anti_phishing_current: ({ code }: Values<'code'>) => `Kode Anda sekarang: ${code}`,
  anti_phishing_new: 'Kode baru',
  anti_phishing_form: 'Gunakan 4 sampai 20 huruf atau angka.',
  change_anti_phishing_code_success_notice:
    'Kode anti-phishing Anda sudah disimpan. Anda akan melihatnya di setiap email dari kami.',

  // Notifications
  notification_settings_text: 'Pilih kabar yang kami sampaikan saat Anda sedang melakukan hal lain.',
  notification_settings_trades: 'Ada perkembangan transaksi',
  notification_settings_messages: 'Ada pesan dari pengguna lain',

  // Leaving
  account_schedule_to_be_closed: ({ time }: Values<'time'>) =>
    `Akun Anda akan ditutup pada ${time}. Masih punya uang atau koin di sini? Pertahankan akunnya sampai semuanya Anda tarik.`,
  cancel_close_account_request: 'Pertahankan akun saya',
  close_account_text:
    'Setelah 30 hari, akun Anda kami tutup untuk selamanya. Sebelum itu, Anda masih bisa berubah pikiran.',
  close_account_before: 'Selesaikan dulu transaksi Anda, dan tarik semua uang dan koin Anda.',
  close_account_question: 'Tutup akun Anda?',
  close_account_consequence:
    'Sudahkah Anda menarik semua uang dan koin? Setelah Anda meminta akun ditutup, Anda mungkin tidak bisa menariknya lagi. Akun ditutup dalam 30 hari, dan sebelum itu Anda masih bisa berubah pikiran.',
  close_account_reason: 'Apa alasan Anda? (opsional)',
  deactivate_account_text:
    'Ponsel Anda hilang, atau ada orang lain di akun Anda? Kunci akunnya. Semua perangkat lain dikeluarkan, dan tidak ada yang bisa bertransaksi atau menarik uang sampai layanan pelanggan kami membuka kuncinya.',
  deactivate_account_question: 'Kunci akun Anda?',
  deactivate_account_consequence:
    'Hanya layanan pelanggan kami yang bisa membuka kuncinya. Jika Anda sudah mengirim uang untuk transaksi yang masih terbuka, buka transaksi itu setelahnya dan beri tahu kami bahwa Anda sudah membayar.',
  account_deactivated:
    'Akun Anda terkunci. Tidak ada yang bisa bertransaksi atau menarik uang. Untuk membuka kuncinya, tulis ke layanan pelanggan kami.',
  deactivation_reason_for_leaving: 'Mengapa Anda ingin mengunci akun?',
  deactivation_reason_phone: 'Ponsel saya hilang',
  deactivation_reason_other: 'Hal lain',
  deactivation_reason_other_placeholder: 'Ceritakan apa yang terjadi',

  // API keys and connected apps
  need_to_verify_for_using_api: 'Verifikasi identitas Anda untuk memakai API.',
  // For an account that has no key yet. The link to the API terms comes before the word for
  // "before", and &nbsp; supplies the space after it, since JSX would drop an ordinary space at
  // the start of that line.
  not_generated_api_key_yet: () => (
    <VText>
      Anda belum punya kunci API. Baca <ExternalLink href="/policy-api">Ketentuan Layanan API</ExternalLink>
      &nbsp;sebelum membuatnya.
    </VText>
  ),
  api_keys_intro:
    'Program yang memiliki salah satu kunci ini bisa memakai akun Anda. Jangan berikan kuncinya kepada siapa pun.',
  api_key_create: 'Buat kunci API',
  // Makes a label from the key's number, so id 12 gives "Kunci 12". The texts for renaming and
  // revoking take a name instead.
  api_key_name: ({ id }: Values<'id'>) => `Kunci ${id}`,
  // Needs both times, already formatted. For a key that has not been used, take api_key_unused: an
  // empty last use would otherwise print as "undefined" or "null" after the label.
  api_key_used: ({ created, used }: Values<'created' | 'used'>) => `Dibuat: ${created} · Terakhir dipakai: ${used}`,
  // The counterpart for a key without a last use. It keeps the same start and separator, so rows
  // of both kinds line up in a list.
  api_key_unused: ({ created }: Values<'created'>) => `Dibuat: ${created} · Belum dipakai`,
  api_key_rename: 'Ganti nama',
  // Names the key that will change, which matters where several stand in one list; api_key_rename
  // is the short form without a name. Pass the present name, not the one being typed.
  api_key_rename_one: ({ name }: Values<'name'>) => `Ganti nama: ${name}`,
  api_key_name_label: 'Nama',
  api_key_name_save: 'Simpan',
  api_key_revoke: 'Cabut',
  // The quote marks set the name apart from the question, so a key called "Test" reads: Cabut
  // "Test"? Show api_key_revoke_warning with it, because that text says programs stop at once and
  // the step can't be undone.
  api_key_revoke_question: ({ name }: Values<'name'>) => `Cabut "${name}"?`,
  api_key_revoke_warning: 'Program yang memakai kunci ini akan langsung berhenti bekerja. Ini tidak bisa dibatalkan.',
  // Announces a new key by number, for example "Kunci 12 siap". It goes with api_key_new_guide,
  // which warns that the key itself is shown this one time, so the reader has to copy it before
  // leaving.
  api_key_new: ({ id }: Values<'id'>) => `Kunci ${id} siap`,
  api_key_new_guide:
    'Salin sekarang dan simpan di tempat aman. Kami hanya menampilkannya sekali ini, dan siapa pun yang memilikinya bisa memakai akun Anda.',
  api_key_secret: 'Kunci API',
  api_key_saved: 'Saya sudah menyimpan kunci ini',
  api_proceed_verify:
    'Dengan kunci API, program Anda sendiri bisa memakai akun Anda. Karena itu, kami perlu tahu dulu siapa Anda.',
  api_proceed_ready: 'Dengan kunci API, program Anda sendiri bisa memakai akun Anda.',
  app_authorization_remove_app_successfully: 'Aplikasi itu tidak lagi bisa mengakses akun Anda.',
  app_authorization_access: 'Aplikasi yang bisa memakai akun Anda',
  app_authorization_none: 'Tidak ada aplikasi yang punya akses ke akun Anda. Kunci API ada di halaman tersendiri.',
  app_authorization_remove: 'Hapus',
  // Asks before an app loses its access. Unlike revoking a key, this can be set up again:
  // app_authorization_remove_warning sends the reader back to the app to reconnect.
  app_authorization_remove_question: ({ app }: Values<'app'>) => `Hapus akses untuk ${app}?`,
  app_authorization_remove_warning:
    'Aplikasi itu tidak akan bisa lagi memakai akun Anda. Untuk menghubungkannya lagi, mulai dari aplikasinya.',
  // Opens the request for access. The app's name goes into the sentence unchanged and is its
  // subject, so a long or misleading name would shape the whole question; app_authorize_site shows
  // where the app comes from.
  app_authorize_title: ({ app }: Values<'app'>) => `${app} ingin memakai akun Anda`,
  app_authorize_text:
    'Jika Anda mengizinkannya, aplikasi itu bisa memakai akun Anda sampai Anda menghapusnya di pengaturan. Izinkan hanya aplikasi yang Anda percayai.',
  app_authorize_site: 'Situs web aplikasi',
  app_authorize_user: 'Akun Anda di sana',
  app_authorize_back: 'Berikutnya, kami mengantar Anda ke',
  app_authorize_allow: 'Izinkan',
  app_authorize_refuse: 'Jangan izinkan',
  app_authorize_incomplete: 'Tautan ini tidak lengkap. Kembali ke aplikasinya dan mulai lagi dari sana.',

  // Terms and policies
  cano_title_root_terms_of_service: 'Ketentuan Layanan',
  cano_title_root_privacy_policy: 'Kebijakan Privasi',
  cano_title_root_trading_policy: 'Kebijakan transaksi P2P',
  cano_title_root_api_terms_of_service: 'Ketentuan API',
  cano_title_root_aml: 'Anti pencucian uang',
  // The entry and its placeholder share the name version. Pass the bare number, because the text
  // adds the word: 3 gives "Versi 3".
  version: ({ version }: Values<'version'>) => `Versi ${version}`,
  // Starts with a small letter since it continues a line, such as one begun by version above.
  // Neither text holds the comma or space between them, so the caller has to add it. The date must
  // come formatted.
  effective_date: ({ effectiveDate }: Values<'effectiveDate'>) => `berlaku sejak ${effectiveDate}`,
  // Takes the country's name in Indonesian, not its code, because it is read as part of the title:
  // 'Indonesia' gives "Bertransaksi di Indonesia". The agreement beside it is
  // site_country_policy_agree.
  site_country_policy_title: ({ country }: Values<'country'>) => `Bertransaksi di ${country}`,
  site_country_policy_agree: 'Setuju',

  // Rating, and selling from an email
  rate_our_app_click_here: ({ linkProps }: { linkProps: object }) => (
    <Translator type="text">
      Anda sedang diantar ke halaman ulasan. Jika tidak terjadi apa-apa,{' '}
      <Translator type="link" props={linkProps}>
        buka sekarang
      </Translator>
      .
    </Translator>
  ),
  sell_order_verified: 'Pesanan jual Anda sudah dikonfirmasi.',
};
