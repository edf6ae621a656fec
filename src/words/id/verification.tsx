/*
 * Supplies the Indonesian wording for verifying a phone number, identity documents, a face and a
 * bank account, along with the levels this leads to. The caller reads plain strings directly and
 * calls the functions, which insert the passed values into a template string or into JSX. Which
 * text appears, and in which order the steps come, is decided by the caller; the entries hold no
 * state and check nothing. Apart from the site name, which is fetched while a message is being
 * built, the gaps are filled with the caller's values, so codes, dates, limits and units must
 * arrive ready to show.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, Li, P, Ul, VText } from '@/ui/markup';
import { siteName } from '@/ui/markup/addresses';
import type { verification as english } from '../en/verification';

/**
 * The annotation ties this object to the English table through a type-only import, so the English
 * wording is used for checking and not loaded at run time. An entry that is a function has to stay
 * one for its callers, even where it takes no values, as with the first entry below: reading it
 * without calling it would yield the function and not the text.
 */
export const verification: Translated<typeof english> = {
  // What a verification asks for
  conditions: () => (
    <>
      <P>Foto Anda harus memenuhi syarat berikut:</P>
      <Ul>
        <Li>Fotonya tidak diedit.</Li>
        <Li>Fotonya tajam, tidak buram.</Li>
        <Li>Keempat sudut kartu identitas asli terlihat, bukan fotokopinya.</Li>
        <Li>Lengan yang memegang kertas terlihat jelas.</Li>
        <Li>Kata-kata di kertas ditulis dengan tangan.</Li>
      </Ul>
      <P>Foto yang tidak memenuhi semua syarat ini tidak bisa kami terima.</P>
    </>
  ),
  // The value follows a colon in the middle of a line, so a phrase in lower case reads best. The
  // text of id_photo, for instance, would give "Sebelum mengunggah: foto kartu identitas Anda".
  note_before_upload: ({ docType }: Values<'docType'>) => `Sebelum mengunggah: ${docType}`,
  // Asks for two photos, one of each side, of a single document: the list is joined by "atau", so
  // any one of the four will do. This has to agree with document_voter_id_why, which also promises
  // one photo per side. The explicit space after the first comma is needed because the line ends
  // there, and JSX would otherwise join the comma to the next document name.
  verify_front_voter_id_instruction: () => (
    <VText>
      Ambil satu foto sisi depan dan satu foto sisi belakang <VText bold>kartu pemilih</VText>,{' '}
      <VText bold>kartu Aadhaar</VText>, <VText bold>paspor</VText>, atau <VText bold>SIM</VText>&nbsp;Anda.
    </VText>
  ),
  // Combines the directions for the video with the sentence to be spoken, which stands between
  // quotation marks. The spoken part also appears by itself in man_hold_id_video_instruction, so a
  // change to its wording belongs in both places, or people would be told to say two different
  // things. The closing full stop and quotation mark sit on a line of their own but follow the
  // code directly, since JSX removes the line break and the indentation.
  verify_man_hold_id_video_instruction: ({
    current_date,
    random_instruction,
    your_email,
  }: Nodes<'current_date' | 'random_instruction' | 'your_email'>) => (
    <VText>
      Pegang kartu identitas atau paspor Anda di samping wajah, rekam video, dan katakan: "Hari ini {current_date}. Saya
      ingin membeli kripto di {siteName()} dengan alamat email {your_email}. Kode saya{' '}
      <VText bold color="success">
        {random_instruction}
      </VText>
      ."
    </VText>
  ),
  // Holds just the words to be spoken, without the directions or the quotation marks, for places
  // where the directions are already given. The site name is obtained by a call inside the
  // function, so it is looked up whenever the message is built and not once when the module loads.
  // The date and the code are inserted as given; the caller must pass the same ones that it uses
  // elsewhere for this verification.
  man_hold_id_video_instruction: ({
    current_date,
    random_instruction,
    your_email,
  }: Nodes<'current_date' | 'random_instruction' | 'your_email'>) => (
    <VText>
      Hari ini {current_date}. Saya ingin membeli kripto di {siteName()} dengan alamat email {your_email}. Kode saya{' '}
      <VText bold color="success">
        {random_instruction}
      </VText>
      .
    </VText>
  ),
  // The part between the single quotation marks is what has to be written by hand, in the order
  // email, date, code, with one space between them. People copy it literally, so the order and the
  // spacing matter, and the date must already be in the form that they should write. Because the
  // result is a template string, the code cannot be highlighted here as it is in the video
  // instructions, and the values have to be plain text.
  verify_id_over_paper_instruction: ({
    current_date,
    random_instruction,
    your_email,
  }: Values<'current_date' | 'random_instruction' | 'your_email'>) =>
    `Letakkan kartu identitas Anda di atas selembar kertas bertuliskan tangan '${your_email} ${current_date} ${random_instruction}'.`,
  // Shows the code in the same bold, coloured style as the other messages with a code, so that it
  // can be recognised from one step to the next. The full stop outside the inner element keeps the
  // sentence's punctuation out of the highlighting, where it could be taken for part of the code.
  notice_about_document_verification_code: ({ randomInstruction }: Nodes<'randomInstruction'>) => (
    <VText>
      Kode Anda untuk memverifikasi dokumen ini adalah{' '}
      <VText bold color="success">
        {randomInstruction}
      </VText>
      .
    </VText>
  ),
  // The short form of the video instruction: it asks for the code alone, without the sentence
  // around it. Here the words go on after the code, so an explicit space is needed on both sides.
  // Without the second one, the line break after the inner element would vanish and the code would
  // run into "di".
  notice_mention_verification_code: ({ randomInstruction }: Nodes<'randomInstruction'>) => (
    <VText>
      Sebutkan kode{' '}
      <VText bold color="success">
        {randomInstruction}
      </VText>{' '}
      di video Anda.
    </VText>
  ),
  // The message ends in a colon and has no parameter for the time, so the caller has to show the
  // remaining time directly after it. That lets a countdown change without this text being built
  // again. The last piece is a string expression because its leading space would be lost if it
  // were ordinary JSX text at the start of a line. The code is nested in a second bold element
  // just to give it its own colour.
  random_instruction_expired_after: ({ randomInstruction }: Nodes<'randomInstruction'>) => (
    <VText>
      <VText bold>
        Kode Anda{' '}
        <VText bold color="success">
          {randomInstruction}
        </VText>
      </VText>
      {' · Sisa waktu:'}
    </VText>
  ),
  // The bold part covers the number together with its unit, so the two are read as one. Indonesian
  // nouns take no plural ending, so the same text serves for 1 and for 10 minutes and there is no
  // case to distinguish. The unit is fixed here: a duration in seconds or hours has to be
  // converted first, so 120 seconds must be passed as 2.
  ekyc_verify_document_about_minutes: ({ minutes }: Nodes<'minutes'>) => (
    <VText type="l2">
      Biasanya kami memeriksa dokumen dalam sekitar{' '}
      <VText bold type="l2">
        {minutes} menit
      </VText>
    </VText>
  ),
  // Takes a callback besides its values, which is why the parameter type adds onClick to Nodes.
  // The link has no address of its own and relies on that callback, so what happens on a click is
  // entirely up to the caller. The quota needs its currency, while "harian" already states that it
  // applies per day; adding a period to the value would say it twice.
  sell_and_buy_coin_freely_verified_phone: ({ onClick, quota }: Nodes<'quota'> & { onClick: () => void }) => (
    <VText>
      Anda sekarang bisa jual beli koin dengan limit harian {quota}.{' '}
      <ExternalLink onClick={onClick}>(Lihat limit)</ExternalLink>
    </VText>
  ),
  // Two phone numbers occur here and are easily confused. The user's number follows "dari", as the
  // sender of the message, and the service's number follows "ke", as the recipient. Exchanging
  // them would still give a sentence that looks right but sends the user to their own number. The
  // message has to be shown exactly as it must be sent, so it is set apart in bold, with no
  // punctuation of its own. The final full stop joins the app's name without a gap, as JSX drops
  // the line break before it.
  send_verification_instruction: ({
    message,
    messengerApp,
    messengerPhoneNumber,
    userPhoneNumber,
  }: Nodes<'message' | 'messengerApp' | 'messengerPhoneNumber' | 'userPhoneNumber'>) => (
    <VText>
      Untuk memverifikasi nomor Anda, kirim pesan <VText bold>{message}</VText>&nbsp;dari{' '}
      <VText bold>{userPhoneNumber}</VText>&nbsp;ke <VText bold>{messengerPhoneNumber}</VText>&nbsp;lewat {messengerApp}
      .
    </VText>
  ),
  // The phone number is that of the person who receives the coins, not the sender's, since it is
  // the one still to be verified. The amount needs its coin name, because the sentence has no
  // separate gap for it: "2 ETH" gives "untuk menerima 2 ETH dari", followed by the sender.
  coin_gift_referral_phone_verification: ({
    coin_amount,
    phone_number,
    sender,
  }: Values<'coin_amount' | 'phone_number' | 'sender'>) =>
    `Verifikasi ${phone_number} untuk menerima ${coin_amount} dari ${sender}.`,

  // Shared by several of these pages
  sure_phone_request_support_notice: 'Belum ada kode? Tekan "Minta bantuan layanan pelanggan".',
  // The unit MB is written in the text for both limits, so they have to be bare numbers already
  // converted to megabytes: 10 and 50 give "Foto hingga 10 MB, video hingga 50 MB." Photos and
  // videos have separate limits because either kind of proof may be uploaded. The list of file
  // formats is inserted whole, so the caller must join the formats with separators. These figures
  // inform the user and enforce nothing, so they have to match the limits that the upload applies.
  bank_proof_description: ({
    extensions,
    uploadImageSizeLimitInMB,
    uploadVideoSizeLimitInMB,
  }: Nodes<'extensions' | 'uploadImageSizeLimitInMB' | 'uploadVideoSizeLimitInMB'>) => (
    <VText>
      Unggah salah satu dokumen ini:
      <Ul>
        <Li>Surat dari bank yang mengonfirmasi rekening Anda, atau bukti kepemilikan rekening lain</Li>
        <Li>
          Rekaman layar profil Anda di aplikasi bank, yang menunjukkan nama, nomor identitas, dan nomor telepon Anda
        </Li>
      </Ul>
      Format file: {extensions}. Foto hingga {uploadImageSizeLimitInMB} MB, video hingga {uploadVideoSizeLimitInMB} MB.
    </VText>
  ),
  // Unlike bank_proof_description, this adds no unit, so the value must contain it: "10 MB" gives
  // "Hingga 10 MB per file", whereas a bare 10 would leave the size unclear.
  maximum_size_each_file: ({ max_size }: Values<'max_size'>) => `Hingga ${max_size} per file`,
  // Phrased as a call to act, for a level that has not been reached yet. The level is inserted
  // without any calculation, so the caller passes the target and not the current level: someone at
  // level 1 who is heading for level 2 needs a 2 here.
  kyc_level: ({ level }: Values<'level'>) => `Verifikasi untuk mencapai level ${level}`,
  ekyc_identity_verification: 'Verifikasi identitas',
  // States what a verification leads to, rather than asking for it. It needs the resulting level
  // as well, so for the same step it takes the same value as the entry above.
  kyc_gives_level: ({ level }: Values<'level'>) => `Membawa Anda ke level ${level}`,
  // The neutral name of a level, which says nothing about whether it has been reached. Level 0
  // exists too, as kyc_level_0_opens shows, so a check for a missing level must not treat 0 as
  // absent.
  level_name: ({ level }: Values<'level'>) => `Level ${level}`,
  verify_now_button: 'Verifikasi sekarang',

  // Your phone number
  addPhone: 'Tambahkan nomor telepon Anda',
  needAddPhone: 'Akun Anda belum punya nomor telepon.',
  phone_verification_transaction_purpose:
    'Kami mengirim kode lewat SMS. Pengguna lain hanya melihat bahwa nomor Anda terverifikasi.',
  sure_phone_resend: 'Kirim kode lagi',
  verify_phone: 'Verifikasi nomor telepon Anda',
  verify_phone_now: 'Verifikasi nomor telepon',
  verify_now_to_proceed_with_transaction: 'Hanya butuh satu menit. Anda memerlukannya untuk penarikan dan transaksi.',
  phone_field: 'Nomor telepon',
  phone_number_missing: 'Masukkan nomor telepon Anda.',
  phone_code_request: 'Kirim kode lewat SMS',
  // For a code sent by SMS, in the past tense, because the message has already gone out. It should
  // therefore appear after the sending has succeeded and not while the request is still running.
  phone_code_texted: ({ number }: Values<'number'>) => `Kami sudah mengirim kode lewat SMS ke ${number}.`,
  // For a code read out in a call. The wording says that the call is going on now, so it suits the
  // moment right after the request and would be out of date later on.
  phone_code_called: ({ number }: Values<'number'>) => `Kami sedang menelepon ${number} untuk menyebutkan kode.`,
  phone_code_incomplete: 'Masukkan 6 angka kode secara lengkap.',
  phone_code_check: 'Verifikasi nomor',
  phone_use_other_number: 'Pakai nomor lain',
  phone_support_request: 'Minta bantuan layanan pelanggan',
  phone_support_requested: 'Layanan pelanggan kami sudah diberi tahu. Mereka akan menghubungi Anda lewat email.',
  phoneRequestRemoval: 'Hapus nomor telepon Anda',
  // Names no channel, so it fits whether the code came by SMS or by phone call. That makes it the
  // one to use when the page does not know how the code was sent, where either of the two entries
  // above could be wrong.
  phone_code_awaited: ({ number }: Values<'number'>) => `Masukkan kode yang kami kirim ke ${number}.`,
  phone_remove: 'Hapus',
  phone_remove_consequence:
    'Anda tidak bisa bertransaksi atau menarik uang sampai Anda memverifikasi nomor lain. Setelah itu, butuh 24 jam lagi sebelum Anda bisa menarik atau mengirim uang maupun koin.',
  phone_remove_needs_authenticator:
    'Untuk menghapus nomor Anda, kami butuh kode dari aplikasi autentikator. Aktifkan dulu aplikasinya di pengaturan.',
  phone_authenticator_settings: 'Aktifkan aplikasi autentikator',
  phone_authenticator_code: 'Kode dari aplikasi autentikator Anda',
  phone_wrong_authenticator_code: 'Kode ini salah. Masukkan kode terbaru dari aplikasi autentikator Anda.',
  phone_removed: 'Nomor telepon Anda sudah dihapus.',

  // What stands at the top of pages
  access_limited: 'Beberapa fitur dinonaktifkan untuk akun Anda.',
  you_need: 'Untuk memakai semuanya lagi:',
  verify_now: 'Verifikasi identitas Anda',
  account_coin_transfer_temporarily_disabled:
    'Demi melindungi Anda, untuk sementara Anda tidak bisa menarik atau mengirim uang dan koin. Jika pembeli sudah membayar, Anda tetap bisa menyerahkan koinnya. Anda bisa menarik dan mengirim lagi mulai:',
  // The time follows.
  service_delayed_approval_message: ({ service }: Values<'service'>) =>
    `${service} Anda menunggu persetujuan. Waktu persetujuan:`,
  // The device comes last, after a colon, so a name of any length or form fits without changing
  // the sentence. When no name is known, new_device_unknown can fill the gap: it is in lower case
  // for use within a line and gives "di perangkat baru: perangkat tidak dikenal." An empty value
  // would leave the colon followed directly by the full stop.
  new_device_signed_in: ({ device }: Values<'device'>) => `Akun Anda dibuka di perangkat baru: ${device}.`,
  new_device_unknown: 'perangkat tidak dikenal',
  new_device_check: 'Bukan Anda? Periksa perangkat Anda',
  verify_phone_alert_message_0: 'Verifikasi nomor telepon Anda untuk bertransaksi dan mengirim koin.',
  verify_phone_alert_message_1:
    'Untuk bertransaksi dan mengirim koin, nomor telepon Anda harus terverifikasi. Cukup satu SMS untuk memverifikasinya.',
  verify_phone_alert_message_2: 'Lindungi akun Anda: verifikasi nomor telepon Anda.',
  verify_phone_alert_message_3:
    'Anda belum bisa bertransaksi dengan pengguna lain sebelum nomor telepon Anda terverifikasi.',
  verify_document_alert_message_0: 'Verifikasi identitas Anda untuk bertransaksi dengan pengguna lain.',
  verify_document_alert_message_1:
    'Untuk bertransaksi dengan pengguna lain, verifikasi identitas Anda. Siapkan kartu identitas dan beberapa menit.',
  verify_document_alert_message_2:
    'Pengguna lebih percaya kepada orang yang identitasnya sudah kami periksa. Verifikasi identitas Anda.',
  verify_document_alert_message_3: 'Kartu identitas ada di dekat Anda? Verifikasi identitas Anda sekarang.',
  verify_document_now: 'Verifikasi identitas',

  // Documents
  verify_document: 'Verifikasi kartu identitas Anda',
  verify_document_description:
    'Siapkan kartu identitas, paspor, atau SIM Anda. Butuh sekitar 3 menit, dan hanya petugas yang memeriksa dokumen Anda yang melihatnya.',
  verify_face_description: 'Sekarang perlihatkan wajah Anda. Kurang dari satu menit.',
  document_rejected: 'Dokumen Anda tidak bisa kami terima',
  kyc_rejected_description:
    'Kami tidak bisa menerima dokumen baru dari Anda. Jika menurut Anda ini keliru, layanan pelanggan kami akan memeriksanya lagi bersama Anda.',
  rejected: 'Ditolak',
  rejected_reason: 'Alasan',
  portrait_photo: 'Foto wajah Anda',
  // The number is passed in for this and the other step titles, because not every document route
  // has the same steps. If the PAN card step is left out, the caller can number the remaining ones
  // 1, 2, 3 without a gap. The order of these entries in the table therefore says nothing about
  // the order on the page. Counting has to start at 1 for the reader, so an index that starts at 0
  // needs 1 added.
  select_country_step: ({ number }: Values<'number'>) => `Langkah ${number}: Negara kartu identitas Anda`,
  // This step concerns India, as document_pan_why explains, so the caller has to leave it out for
  // other countries and number the later steps accordingly.
  upload_pan_card_image_step: ({ number }: Values<'number'>) => `Langkah ${number}: Kartu PAN Anda`,
  // The choice of document depends on the country, so this step makes sense after the one that
  // asks for it.
  select_id_type_step: ({ number }: Values<'number'>) => `Langkah ${number}: Jenis kartu identitas`,
  // One title for the whole step, even when both sides of a card are photographed; the separate
  // headers for front and back tell the sides apart.
  upload_id_image_step: ({ number }: Values<'number'>) => `Langkah ${number}: Foto kartu identitas Anda`,
  // Details are typed in at this step and, according to document_about_you_why, must be written
  // exactly as on the identity card. That is easier once the card has been chosen and is at hand.
  enter_personal_info_step: ({ number }: Values<'number'>) => `Langkah ${number}: Data Anda`,
  // For the live check with the camera. The step that takes a still photo has its own title,
  // upload_face_image_step, so the two should not be swapped although both concern the face.
  liveness_detection_step: ({ number }: Values<'number'>) => `Langkah ${number}: Wajah Anda`,
  // Needed when the identity card shows no date of birth, as document_dob_why says. It can
  // therefore turn up late in the process, and its number may not be known until the card is
  // known.
  upload_dob_proof_step: ({ number }: Values<'number'>) => `Langkah ${number}: Tanggal lahir Anda`,
  select_country_document: 'Kartu identitas Anda dari negara mana?',
  select_document_type: 'Kartu identitas yang Anda bawa',
  choose_upload_id_method: 'Bagaimana Anda ingin menambahkan kartu identitas?',
  upload_image_from_device: 'Kirim foto',
  id_photo: 'foto kartu identitas Anda',
  face_photo: 'foto wajah Anda',
  id_acceptable_criteria_1: 'Keempat sudutnya ada di foto.',
  id_acceptable_criteria_2: 'Setiap kata bisa dibaca.',
  id_unacceptable_criteria_1: 'Bukan fotokopi, hasil pindai, atau tangkapan layar.',
  id_unacceptable_criteria_2: 'Jangan ada jari atau pantulan cahaya pada tulisan.',
  id_unacceptable_criteria_3: 'Bukan dokumen yang sudah kedaluwarsa.',
  face_acceptable_criteria_1: 'Seluruh wajah Anda ada di foto, dengan cahaya yang cukup.',
  face_unacceptable_criteria_1: 'Jangan pakai topi, masker, atau kacamata hitam.',
  face_unacceptable_criteria_2: 'Jangan pakai filter atau foto yang diedit.',
  face_unacceptable_criteria_3: 'Jangan memfoto foto atau kartu identitas.',
  good_picture: 'Bagus',
  id_blurred: 'Buram',
  id_covered: 'Tertutup',
  id_glare: 'Silau',
  face_wearing_accessories: 'Wajah tertutup',
  face_blurred: 'Buram',
  face_id_captured: 'Foto kartu identitas',
  verify_id_header: 'Kartu identitas Anda',
  verify_face_header: 'Foto wajah Anda',
  verify_pan_card_header: 'Kartu PAN',
  verify_liveness_detection_face_header: 'Pemeriksaan wajah',
  verify_dob_proof_header: 'Bukti tanggal lahir Anda',
  verify_id_over_paper_header: 'Kartu identitas di atas catatan tulisan tangan',
  verify_front_voter_id_header: 'Sisi depan kartu identitas Anda',
  verify_back_voter_id_header: 'Sisi belakang kartu identitas Anda',
  verify_man_hold_id_video_header: 'Video Anda dengan kartu identitas',
  // What people write by hand: the same in every language.
  id_over_paper_instruction: 'Vantorix',
  change_to_another_verification_method: 'Verifikasi dengan cara lain',
  feedback_placeholder: 'Apa masalahnya? (opsional)',

  // Basic documents, step by step
  upload_face_image_step: ({ number }: Values<'number'>) => `Langkah ${number}: Foto wajah Anda`,
  document_country_why:
    'Setiap negara punya dokumennya sendiri, jadi kami memeriksa dokumen Anda menurut aturan negara itu.',
  document_kind_why: 'Pilih yang masih berlaku dan sedang Anda bawa.',
  document_pan_why: 'India mewajibkan kartu PAN untuk bertransaksi koin. Satu foto saja cukup: hanya butuh satu menit.',
  document_id_why:
    'Dengan ini kami tahu bahwa ini memang Anda, dan hanya petugas pemeriksa yang melihatnya. Satu foto saja cukup: hanya butuh satu menit.',
  document_face_why:
    'Kami membandingkannya dengan foto di kartu identitas Anda, agar tidak ada orang lain yang bisa memakainya. Ini butuh beberapa detik.',
  document_about_you_why: 'Tulis semuanya persis seperti di kartu identitas Anda. Hanya butuh satu menit.',
  document_dob_why:
    'Kartu identitas Anda tidak menunjukkan tanggal lahir. Tambahkan dokumen yang menunjukkannya, misalnya paspor atau akta kelahiran.',
  document_last_name: 'Nama belakang',
  document_first_name: 'Nama depan dan nama tengah',
  document_date_of_birth: 'Tanggal lahir',
  nin_slip: 'Slip NIN',
  documents_hand_in: 'Kirim untuk diperiksa',
  document_received: 'Dokumen Anda sudah kami terima.',
  documents_not_loaded: 'Dokumen Anda gagal dimuat. Periksa koneksi Anda, lalu coba lagi.',
  documents_to_next_level: 'Lanjutkan ke level berikutnya',

  // Documents for level 2
  verify_voter_id_header: 'Kedua sisi kartu identitas Anda',
  documents_asked_first: 'Satu kali pemeriksaan identitas, dan Anda bisa melanjutkan.',
  documents_once_more: 'Kartu identitas Anda diterima. Satu pemeriksaan lagi, dan Anda bisa melanjutkan.',
  document_paper_why:
    'Ini menunjukkan bahwa kartu identitas Anda asli dan ada di tangan Anda hari ini, dan hanya petugas pemeriksa yang melihatnya. Sediakan sekitar 2 menit.',
  document_paper_how:
    'Tulis kata-kata ini dengan tangan di selembar kertas. Letakkan kartu identitas di atasnya, lalu ambil satu foto keduanya.',
  document_voter_id_why:
    'Satu foto untuk tiap sisi sudah cukup: hanya butuh satu menit. Hanya petugas pemeriksa yang melihatnya.',
  document_video_why:
    'Ini menunjukkan bahwa tidak ada orang lain yang memakai kartu identitas Anda, dan hanya petugas pemeriksa yang melihatnya. Beberapa detik sudah cukup.',
  document_new_code: 'Minta kode baru',

  // Photos and videos of documents, before they are sent
  document_take_image: 'Ambil foto',
  document_retake_image: 'Ambil foto lagi',
  document_choose_image: 'Pilih foto',
  document_choose_other_image: 'Pilih foto lain',
  document_take_video: 'Rekam video',
  document_retake_video: 'Rekam video lagi',
  document_choose_video: 'Pilih video',
  document_choose_other_video: 'Pilih video lain',
  document_your_photo: 'Foto Anda',
  document_your_video: 'Video Anda',
  document_no_camera: 'Kamera Anda tidak bisa dipakai. Izinkan di pengaturan, atau pilih foto.',
  document_no_camera_video: 'Kamera Anda tidak bisa dipakai. Izinkan di pengaturan, atau pilih video.',
  document_too_dark: 'Foto ini tampak terlalu gelap untuk dibaca. Ambil lagi di tempat yang lebih terang.',
  document_too_blurred: 'Foto ini tampak buram. Pegang ponsel Anda dengan stabil, lalu ambil lagi.',
  document_too_small: 'Foto ini tampak terlalu kecil untuk dibaca. Dekatkan kamera, atau pilih foto aslinya.',
  document_send_anyway: 'Tetap pakai',
  document_send_again: 'Kirim lagi',
  document_sending: 'Mengirim',
  document_uploaded: 'Terunggah',

  // After the documents were handed in
  documents_checking: 'Dokumen Anda sedang kami periksa',
  documents_checking_leave:
    'Anda boleh meninggalkan halaman ini. Pemeriksaan tetap berjalan, dan kami akan mengabari Anda.',
  documents_checking_go_on: 'Begitu dokumennya diterima, Anda bisa langsung melanjutkan di sini.',
  documents_checking_next: 'Setelah semuanya diterima, Anda bisa bertransaksi dengan pengguna lain.',
  documents_checking_one_more: 'Untuk bertransaksi dengan pengguna lain, Anda juga perlu mengirim dokumen lain.',
  documents_phone_missing:
    'Verifikasi juga nomor telepon Anda: itu diperlukan untuk bertransaksi dengan pengguna lain.',
  documents_accepted: 'Dokumen Anda diterima',
  documents_accepted_next: 'Anda sekarang bisa bertransaksi dengan pengguna lain.',
  documents_accepted_one_more: 'Satu pemeriksaan lagi, dan Anda bisa bertransaksi dengan pengguna lain.',
  documents_refused: 'Beberapa dokumen perlu dikirim ulang',
  documents_refused_next: 'Hanya yang tercantum di sini yang diperlukan lagi. Selebihnya tetap diterima.',
  documents_send_again: 'Kirim lagi',
  documents_see_levels: 'Lihat level Anda',

  // A check of the face
  liveness_reason:
    'Dengan melihat ke kamera, kami tahu bahwa ini memang Anda. Butuh sekitar 20 detik, dan hanya petugas yang memeriksa dokumen Anda yang melihatnya.',
  liveness_start: 'Mulai pemeriksaan wajah',
  liveness_done_here: 'Selesai di perangkat ini',
  liveness_go_back: 'Kembali ke perangkat tempat Anda memulai. Anda bisa melanjutkan di sana.',
  id_show_to_camera: 'Tunjukkan kartu identitas Anda ke kamera',
  id_waiting: 'Kartu identitas Anda sedang kami periksa.',
  liveness_verification_waiting_message: 'Video Anda sedang kami periksa.',
  liveness_verification_error_message:
    'Pemeriksaan tidak berhasil. Coba lagi, atau kirim nomor referensi ini ke layanan pelanggan kami:',
  liveness_verification_not_supported_media:
    'Kami tidak bisa memakai kamera di sini. Lanjutkan di browser lain atau di ponsel yang punya kamera.',
  scan_qr_code_or_copy_link_on_another_device: 'Pindai kode dengan ponsel Anda, atau buka tautan ini di sana',
  ekyc_too_many_failed_message: 'Beberapa kali dicoba tetapi tidak berhasil. Anda bisa memverifikasi dengan cara lain.',
  verify_level_2_documents_guide_1: 'Siapkan kartu identitas Anda: yang asli, bukan fotokopi.',
  verify_level_2_documents_guide_2: 'Cari tempat terang tanpa pantulan cahaya.',
  verify_level_2_documents_guide_3: 'Lepaskan topi, masker, dan kacamata hitam.',
  verify_level_2_documents_guide_4: 'Sediakan sekitar 3 menit. Jangan tutup halamannya sementara itu.',
  verify_level_2_click_verification_button: 'Tekan tombolnya untuk memfoto kartu identitas dan wajah Anda.',
  sumsub_access_token_is_expired: 'Waktu habis. Mulai pemeriksaan lagi.',

  // A check at an outside company
  ekyc_provider_agreement: ({ provider }: Values<'provider'>) =>
    `Saya setuju bahwa ${provider}, perusahaan yang memeriksa dokumen untuk Vantorix, menerima foto kartu identitas dan wajah saya.`,
  ekyc_provider_agreement_missed: 'Centang kotak ini untuk melanjutkan.',
  // Tells the user what the outside company receives, in the voice of the service. The agreement
  // text above says the same in the user's own voice, for a box that is ticked. Both list the
  // photos of the identity card and of the face, so if the data passed on ever changes, the two
  // have to change together, or people would agree to something other than what they were told.
  // The provider's name opens the sentence and is also followed by an explanation, so it should be
  // a bare name.
  ekyc_provider_receives: ({ provider }: Values<'provider'>) =>
    `${provider}, perusahaan yang memeriksa dokumen untuk kami, menerima foto kartu identitas dan wajah Anda.`,
  ekyc_take_photos: 'Ambil foto Anda',
  ekyc_check_failed: 'Pemeriksaan tidak berhasil. Coba sekali lagi, kalau bisa di tempat yang terang.',

  // The app's own camera
  ekyc_face_verification: 'Wajah Anda',
  ekyc_result: 'Hasil',
  ekyc_step_not_support_on_current_version: 'Perbarui aplikasi untuk langkah ini',
  ekyc_capture_side_description: 'Paskan sisi ini ke dalam bingkai:',
  ekyc_frontside_of_identity: 'Sisi depan kartu identitas Anda',
  ekyc_backside_of_identity: 'Sisi belakang kartu identitas Anda',
  ekyc_get_app: 'Unduh aplikasi',
  ekyc_only_reviewers: 'Hanya petugas yang memeriksa dokumen Anda yang melihat ini.',
  ekyc_choose_document: 'Kartu identitas mana yang Anda bawa?',
  ekyc_choose_document_help: 'Gunakan yang asli: fotokopi atau tangkapan layar akan ditolak.',
  ekyc_photo_page: 'Halaman dengan foto Anda',
  ekyc_capture_help:
    'Letakkan di atas permukaan gelap dengan cahaya yang cukup, dan jauhkan jari Anda dari tulisannya.',
  ekyc_check_photo: 'Apakah keempat sudutnya ada di foto, dan setiap kata bisa Anda baca?',
  ekyc_retake: 'Ambil lagi',
  ekyc_use_photo: 'Pakai foto',
  ekyc_change: 'Ubah',
  ekyc_typed_help: 'Kami membandingkannya dengan kartu identitas Anda. Hanya butuh satu menit.',
  ekyc_document_ready: 'Kartu identitas Anda siap',
  ekyc_hand_in: 'Kirim untuk diperiksa',
  ekyc_no_camera: 'Kamera Anda tidak bisa dipakai',
  ekyc_no_camera_help:
    'Izinkan Vantorix memakai kamera, dan tutup aplikasi lain yang memakainya. Lalu coba lagi. Anda juga bisa memverifikasi tanpa kamera.',
  ekyc_open_settings: 'Buka pengaturan',
  ekyc_face_why:
    'Ini menunjukkan bahwa kartu identitas itu milik Anda. Butuh sekitar 5 detik, dan Anda tidak perlu menekan apa pun.',
  ekyc_face_by_hand:
    'Perangkat ini tidak bisa menemukan wajah Anda secara otomatis. Pastikan wajah Anda mengisi lingkaran, lalu mulai: kami mengambil tiga foto dalam tiga detik.',
  ekyc_face_start: 'Ambil foto saya',
  // The parameter is typed as a plain number and not through Values, so a caller cannot pass a
  // formatted string. No case for the singular is needed, as Indonesian uses the same form: 3
  // gives "3 detik" and 1 gives "1 detik". A fraction would be printed in full, so 2.4 has to be
  // rounded beforehand. Zero is printed as "0 detik" and not hidden.
  ekyc_face_seconds: ({ seconds }: { seconds: number }) => `${seconds} detik`,
  ekyc_face_missing: 'Lihat ke dalam lingkaran',
  ekyc_face_not_alone: 'Hanya Anda yang boleh ada di gambar',
  ekyc_face_cut_off: 'Mundur sedikit',
  ekyc_face_found: 'Jangan bergerak',
  ekyc_face_recording: 'Tetap lihat ke sini',
  ekyc_face_outside: 'Arahkan wajah Anda ke dalam lingkaran',
  ekyc_face_ready: 'Foto Anda siap',
  ekyc_face_too_dark: 'Terlalu gelap untuk melihat wajah Anda. Nyalakan lampu, atau hadapkan wajah ke jendela.',
  ekyc_face_not_sent: 'Foto Anda belum terkirim',
  mde_cannot_process_file: 'Foto ini gagal disimpan. Periksa koneksi Anda, lalu coba lagi.',
  wrong_orientation: 'Pegang ponsel Anda tegak.',
  vantorix_ekyc_not_supported:
    'Verifikasi dilakukan dengan kamera aplikasi ponsel kami. Buka Vantorix di ponsel Anda untuk melanjutkan.',
  vantorix_ekyc_only_support_newest_version: 'Perbarui aplikasi untuk memverifikasi identitas Anda.',
  update: 'Perbarui aplikasi',
  upgrade_mobile_app_message: 'Ini tersedia mulai versi aplikasi terbaru. Pembaruannya hanya butuh satu menit.',

  // How far one is
  more_details: 'Detail',
  learn_more: 'Pelajari lebih lanjut',
  kyc_verified_level_at: 'Dicapai sejauh ini:',
  kyc_market_quota_title: 'Membuat iklan',
  kyc_market_quota_desc1: 'Jumlah lebih besar:',
  and: 'dan',
  kyc_market_quota_desc2: '(level lain: jumlah lebih kecil atau belum bisa)',
  kyc_levels_open: 'Yang bisa Anda lakukan',
  kyc_level_0_opens: 'Menerima koin',
  kyc_level_1_opens: 'Deposit dan menarik uang',
  kyc_level_1b_opens: 'Sama. Satu pemeriksaan lagi, dan Anda bisa bertransaksi dengan pengguna lain',
  kyc_level_2_opens: 'Bertransaksi dengan pengguna lain',
  kyc_buying_limits: 'Membeli koin dari pengguna lain',
  // The period is part of the text, so the value has to be a limit per day and include its
  // currency. An account without a limit needs kyc_no_limit instead: there is no special case
  // here, and a missing value would be written out as the word "undefined".
  kyc_buying_limit: ({ amount }: Values<'amount'>) => `Hingga ${amount} per hari`,
  // The level is included in the range: with 2, the text covers level 2 and those above it. Pass
  // the lowest level for which something holds, not the last one for which it does not.
  kyc_levels_from: ({ level }: Values<'level'>) => `Level ${level} ke atas`,
  kyc_no_limit: 'Tanpa limit harian',
  // Takes the level already reached, in contrast to kyc_level above, which wants the next one.
  // Using the same variable for both would either promise too much or ask for something already
  // done.
  kyc_at_level: ({ level }: Values<'level'>) => `Anda di level ${level}`,
  // The number finished comes first and the total second, as in "2 dari 5 selesai". Both have to
  // be counted over the same list: if items that do not apply to an account are left out of the
  // total, they must be left out of the finished ones too, or the line could read "4 dari 3
  // selesai".
  kyc_done_count: ({ done, all }: Values<'done' | 'all'>) => `${done} dari ${all} selesai`,
  kyc_item_phone: 'Nomor telepon',
  kyc_item_documents: 'Kartu identitas Anda',
  kyc_item_full_documents: 'Kartu identitas di atas catatan tulisan tangan',
  kyc_item_bank: 'Rekening bank',
  kyc_item_long_time_trader: 'Pengguna lama',
  kyc_item_peers: 'Dipercaya pengguna lain',
  kyc_next_phone: 'Berikutnya nomor telepon Anda. Anda memerlukannya untuk deposit dan menarik uang.',
  kyc_next_phone_coins:
    'Berikutnya nomor telepon Anda. Anda memerlukannya untuk menarik koin dan bertransaksi dengan pengguna lain.',
  kyc_next_basic_documents:
    'Berikutnya kartu identitas Anda, dalam dua langkah. Anda memerlukan keduanya untuk bertransaksi dengan pengguna lain.',
  kyc_next_documents: 'Berikutnya kartu identitas Anda. Anda memerlukannya untuk bertransaksi dengan pengguna lain.',
  kyc_next_full_documents:
    'Berikutnya satu pemeriksaan kartu identitas lagi. Anda memerlukannya untuk bertransaksi dengan pengguna lain.',
  kyc_next_bank: 'Berikutnya rekening bank Anda. Pengguna lain lalu melihat bahwa rekening itu sudah diperiksa.',
  kyc_refused: 'Dokumen Anda tidak bisa kami terima. Lihat apa yang perlu diubah, lalu kirim lagi.',
  kyc_refused_bank: 'Rekening bank Anda tidak bisa kami verifikasi. Lihat alasannya, lalu coba lagi.',
  kyc_in_review:
    'Kiriman Anda sedang kami periksa. Anda boleh meninggalkan halaman ini: hasilnya akan Anda lihat di sini.',
  kyc_done_for_now:
    'Untuk sekarang sudah selesai. Jika masih ada level berikutnya, level itu tercapai seiring Anda bertransaksi.',
  kyc_verify_bank: 'Verifikasi rekening bank Anda',
  kyc_time_phone: 'Sekitar satu menit. Kami mengirim kode lewat SMS.',
  kyc_time_documents: 'Sekitar 3 menit. Siapkan kartu identitas atau paspor Anda.',
  kyc_time_documents_india: 'Sekitar 4 menit. Siapkan kartu PAN, serta kartu identitas atau paspor Anda.',
  kyc_time_full_documents: 'Sekitar 3 menit. Siapkan kartu identitas, pena, dan kertas.',
  kyc_time_bank: 'Sekitar satu menit. Siapkan nomor rekening Anda.',
  kyc_time_bank_proof: 'Sekitar 3 menit. Siapkan nomor rekening Anda dan bukti bahwa rekening itu milik Anda.',
  kyc_privacy: 'Hanya petugas yang memeriksa dokumen Anda yang melihatnya.',
  kyc_questions: 'Pertanyaan tentang verifikasi',
  kyc_rating_open: 'Ceritakan pengalaman Anda',
  kyc_rating_title: 'Bagaimana proses verifikasi identitas Anda?',
  // The top of the scale is written into the text, so scores have to run up to 5. A rating on
  // another scale must be converted first, so 8 out of 10 becomes 4. If the number of stars
  // changed, this sentence would need changing as well, since the maximum is not a parameter.
  kyc_rating_score: ({ score }: Values<'score'>) => `${score} dari 5 bintang`,
  kyc_rating_comment: 'Apa yang perlu kami perbaiki? (opsional)',
  kyc_rating_send: 'Kirim',
  kyc_rating_thanks: 'Terima kasih. Masukan Anda membantu kami mempermudah proses ini.',
  kyc_rating_not_sent: 'Gagal terkirim. Periksa koneksi Anda, lalu coba lagi.',

  // Your bank account
  bank_not_verifiable_explanation_1: 'Dokumen Anda diterima untuk sementara. Kami masih memeriksanya.',
  bank_not_verifiable_explanation_2: 'Setelah selesai, Anda bisa memverifikasi rekening bank Anda di sini.',
  bank_proof: 'Bukti bahwa rekening ini milik Anda',
  bank_verification_mismatched_warn:
    'Nama di rekening ini berbeda dari nama di kartu identitas Anda. Gunakan rekening atas nama Anda sendiri.',
  bank_verification_mismatched_warns: 'Namanya masih belum cocok. Anda punya satu kesempatan lagi.',
  bank_verification_over_mismatched:
    'Namanya tidak cocok. Hubungi layanan pelanggan kami untuk memverifikasi rekening bank Anda.',
  bank_verification_intro:
    'Rekeningnya harus atas nama Anda sendiri. Kami hanya memeriksa namanya: tidak ada uang yang diambil.',
  // Shows the name from the identity card so that it can be compared with the one on the bank
  // account. Pass the name as it stands on the card and not the one typed in for the account, or
  // the comparison would be with itself and a mismatch would go unnoticed. This matters because
  // the texts around it say that repeated mismatches leave customer service as the only way to get
  // the account verified.
  bank_name_on_id: ({ name }: Values<'name'>) => `Di kartu identitas Anda: ${name}`,
  bank_name_differs:
    'Ini bukan nama di kartu identitas Anda. Setelah beberapa kali salah, hanya layanan pelanggan kami yang bisa memverifikasi rekening Anda.',
  bank_proof_remove: 'Hapus file ini',
  bank_documents_first:
    'Nama di rekening harus cocok dengan kartu identitas Anda. Anda bisa menambahkan rekening di sini setelah kartu identitas Anda terverifikasi.',
  bank_verifying: 'Rekening Anda sedang kami periksa',
  bank_verifying_next: 'Anda boleh meninggalkan halaman ini, pemeriksaan tetap berjalan.',
  bank_verified: 'Rekening bank Anda terverifikasi',
  bank_verified_next: 'Pengguna lain sekarang melihat bahwa Anda punya rekening bank atas nama sendiri.',
  bank_refused: 'Rekening bank Anda tidak bisa kami verifikasi',

  // Sharing the result with another wallet
  share_kyc_title: 'Bagikan hasil Anda',
  share_kyc_result: 'Setuju dan bagikan',
  share_kyc_result_term_1:
    'Aplikasi dompet Anda menanyakan apakah identitas Anda terverifikasi. Kami menjawab ya atau tidak, tanpa pernah memberikan dokumen Anda.',
  share_phone_status_term:
    'Aplikasi dompet Anda menanyakan apakah nomor telepon Anda terverifikasi. Kami menjawab ya atau tidak, tanpa pernah memberikan nomornya.',
  share_kyc_wallet: 'Jawabannya dikirim ke dompet ini:',
  share_kyc_later: 'Jangan sekarang',
  share_kyc_done: 'Selesai. Aplikasi dompet Anda menerima jawabannya begitu kami memilikinya.',
  share_kyc_result_error: 'Hasil Anda gagal dibagikan. Periksa koneksi Anda, lalu coba lagi.',
};
