/*
 * Holds the Indonesian wording for missions, the small paid jobs that one person offers and
 * another carries out, and for job openings with us. The texts follow a mission from application
 * and start through handing in proof to payment or cancellation. Many of them come in pairs, one
 * for the person who does the work and one for the person who pays, so the caller has to know
 * which side is reading as well as the status. Texts with a changing part are functions returning
 * a string, apart from one that returns JSX because it names a button.
 */
import type { Translated, Values } from '@/i18n/table';
import { ButtonName, VText } from '@/ui/markup';
import type { missions as english } from '../en/missions';

/** Small jobs that people offer and take, and jobs with us. */
export const missions: Translated<typeof english> = {
  // What is asked for
  mission_offer_upload_proof: 'Tunjukkan bahwa Anda mampu',
  mission_offer_uploaded_files: 'File Anda akan dilihat oleh pemberi misi ini.',
  mission_offer_other_file: 'Salah file? Anda bisa mengirim yang lain sebelum ada jawaban.',
  action_verification_submitted: 'Sudah terkirim.',
  mission_offer_reviewing_application: 'Lamaran Anda sedang dibaca.',
  mission_offer_approved_application: 'Anda terpilih. Segera mulai: tempat baru menjadi milik Anda setelah Anda mulai.',
  mission_offer_rejected_application: 'Kali ini Anda tidak terpilih.',
  delete_mission_offer_confirmation:
    'Hapus misi ini? Ini tidak bisa dibatalkan. Uang yang masih dikunci untuk misi ini akan tersedia lagi di dompet Anda.',
  no_applicants: 'Belum ada pelamar.',
  reject_applicant: 'Tolak',
  approve_applicant: 'Pilih',
  applicant_reject_confirmation: 'Tolak pelamar ini?',
  applicant_approve_confirmation: 'Izinkan pelamar ini mengerjakan misinya?',
  started_mission: 'Sudah mulai',
  not_yet_started_mission: 'Belum mulai',
  view: 'Lihat',
  submitting: 'Mengirim',
  reminded: 'Sudah diingatkan',
  remind: 'Ingatkan',
  mission_offer: 'Misi',
  mission_offer_needs_application: 'Perlu melamar dulu',
  mission_offer_places_left: 'Sisa tempat',
  mission_offer_full: 'Penuh',
  mission_offer_full_text: 'Semua tempat di misi ini sudah terisi.',
  // For someone who was picked but did not start in time. Being chosen does not hold a place;
  // starting does, as mission_offer_approved_application warns beforehand. The last part repeats
  // that rule: if a place opens up again, it goes to whoever starts first.
  mission_offer_full_chosen: ({ requester }: Values<'requester'>) =>
    `${requester} memilih Anda, tetapi yang lain lebih cepat: semua tempat sudah terisi. Jika ada yang mundur, Anda bisa mulai di sini, kecuali ada yang lebih cepat lagi.`,
  mission_offer_over: 'Berakhir',
  mission_offer_over_text: 'Misi ini sudah berakhir dan tidak bisa dimulai lagi.',
  mission_offer_for_you: 'Yang Anda dapat setelah pekerjaan Anda diterima',
  mission_offer_for_each: 'Yang didapat setiap orang yang mengerjakannya',
  // Tells the worker that the money is already set aside but becomes theirs on acceptance, not on
  // starting or handing in. The requester's name opens the sentence, so an empty value would leave
  // it without a subject.
  mission_offer_money_locked: ({ requester }: Values<'requester'>) =>
    `${requester} sudah mengunci uang ini di Vantorix. Uangnya menjadi milik Anda begitu pekerjaan Anda diterima.`,
  mission_offer_by: 'Pemberi misi',
  mission_offer_time_for_work: 'Waktu pengerjaan',
  mission_offer_log_in: 'Masuk untuk ikut',
  mission_offer_start: 'Mulai misi ini',
  mission_offer_own_mission: 'Buka misi Anda',
  mission_offer_applicants: 'Yang ingin mengerjakannya',
  uploaded: 'Diunggah',

  // A mission at work
  mission_requirements: 'Yang harus dikerjakan',
  mission_status: 'Status',
  deadline_for_work_submission: 'Serahkan sebelum',
  mission_cancel_confirmation: 'Batalkan misi ini? Anda tidak dibayar untuk misi ini dan tidak bisa memulainya lagi.',
  confirm_mission_completion:
    'Terima pekerjaan ini? Uangnya langsung dibayarkan kepada yang mengerjakannya dan tidak bisa Anda ambil kembali.',
  in_progress: 'Sedang dikerjakan',
  changes_requested: 'Perlu perbaikan',
  status_reviewing: 'Sedang diperiksa',
  status_changes_requested: 'Perlu perbaikan',
  mission_done_by: 'Diambil oleh',
  mission_request_review: 'Minta diperiksa',
  // The button is given by its key, mission_request_review, and not by its words, so this sentence
  // does not hold a second copy of the label. If that key is renamed, it has to be renamed here as
  // well. The &nbsp; keeps a gap after the button, where JSX would trim an ordinary space at the
  // start of the line.
  mission_request_review_reminder_message: () => (
    <VText>
      Setelah mengunggah bukti, tekan tombol <ButtonName of="mission_request_review" />
      &nbsp;agar pemberi misi menilai dan membayar pekerjaan Anda.
    </VText>
  ),
  mission_request_changes: 'Minta perbaikan',
  mission_complete: 'Terima dan bayar',
  mission_cancel: 'Batalkan misi',
  mission_changes_which: 'Apa yang perlu diperbaiki?',
  mission_accepted_at: 'Dianggap diterima mulai',
  mission_report: 'Laporkan masalah',
  mission_report_reason: 'Ceritakan apa yang terjadi',
  mission_reported: 'Layanan pelanggan kami akan memeriksa misi ini dan menjawab di pesannya.',
  // Whose turn it is, for the one who does the work and for the one who pays
  mission_tasker_in_progress: ({ requester }: Values<'requester'>) =>
    `Kerjakan yang tertulis di bawah, lalu kirim buktinya kepada ${requester} lewat pesan. Setelah itu, minta pekerjaan Anda diperiksa sebelum waktunya habis. Jika tidak, misi dibatalkan dan Anda tidak dibayar.`,
  // Tells the worker what happens if the requester stays silent: payment after 7 days. The number
  // is written into the text here and again in mission_requester_reviewing, so if the period
  // changes, both sentences must change with it.
  mission_tasker_reviewing: ({ requester }: Values<'requester'>) =>
    `${requester} sedang memeriksa pekerjaan Anda. Uangnya tetap terkunci di Vantorix, dan Anda dibayar setelah 7 hari jika tidak ada jawaban.`,
  // The time limit still runs while changes are being made. As in mission_tasker_in_progress, the
  // worker has to ask for a check before it ends, or the mission is cancelled without pay. What
  // has to change is not passed in; the text sends the reader to the messages for it.
  mission_tasker_changes_requested: ({ requester }: Values<'requester'>) =>
    `${requester} meminta perbaikan. Rinciannya ada di pesan. Setelah memperbaikinya, minta pekerjaan Anda diperiksa sebelum waktunya habis. Jika tidak, misi dibatalkan dan Anda tidak dibayar.`,
  mission_tasker_completed: 'Pekerjaan Anda diterima. Uangnya sudah masuk ke dompet Anda.',
  // From here the reader is the person who pays, so the placeholder turns from requester to
  // tasker. Nothing is asked of them at this stage; they are told where the proof will appear.
  mission_requester_in_progress: ({ tasker }: Values<'tasker'>) =>
    `${tasker} sedang mengerjakannya. Buktinya akan ada di pesan.`,
  // The one stage at which the requester has to act: pay or ask for changes. It also warns that
  // silence counts as acceptance after 7 days, the same rule the worker reads in
  // mission_tasker_reviewing. The name is used twice, at the start and for who gets paid.
  mission_requester_reviewing: ({ tasker }: Values<'tasker'>) =>
    `${tasker} sudah selesai. Periksa buktinya di pesan, lalu bayar atau minta perbaikan. Setelah 7 hari, pekerjaan dianggap diterima dan ${tasker} dibayar.`,
  // The turn is back with the worker, so this just reports progress. Its partner
  // mission_tasker_changes_requested carries the deadline and what happens if it is missed.
  mission_requester_changes_requested: ({ tasker }: Values<'tasker'>) =>
    `${tasker} sedang mengerjakan perbaikan yang Anda minta.`,
  // Confirms both acceptance and payment, so it fits once the money has gone to the worker. Before
  // that, mission_requester_reviewing is the text that applies.
  mission_requester_completed: ({ tasker }: Values<'tasker'>) => `Pekerjaan diterima, dan ${tasker} sudah dibayar.`,
  mission_cancelled: 'Misi ini dibatalkan. Tidak ada yang dibayar.',
  missions_offered: 'Dipasang',
  missions_at_work: 'Dikerjakan',
  missions_none: 'Tidak ada misi di sini',
  missions_find: 'Cari misi',
  missions_wip_tab: 'Sedang dikerjakan',
  missions_changes_requested_tab: 'Perlu perbaikan',
  missions_reviewing_tab: 'Sedang diperiksa',
  missions_completed_tab: 'Selesai',
  missions_cancelled_tab: 'Dibatalkan',

  // Offering a mission
  missions: 'Misi',
  filters: 'Filter',
  no_mission_offers: 'Belum ada misi di sini.',
  by_countries: 'Menurut negara',
  mission_offers_show: 'Tampilkan',
  delete_mission_offer_successfully: 'Misi Anda sudah dihapus.',
  title: 'Judul',
  requirements: 'Yang harus dikerjakan',
  total_slots: 'Untuk berapa orang',
  work_submission_in_hour: 'Waktu pengerjaan (jam)',
  require_application_uploading: 'Apakah pelamar harus mengirim file?',
  deadline_for_starting_mission: 'Mulai sebelum',
  category: 'Kategori',
  create_mission_offer: 'Buat misi',
  mission_offer_create_confirm_message:
    'Bayaran untuk semua tempat akan dikunci di dompet Anda. Bagian yang tidak dibayarkan untuk pekerjaan akan tersedia lagi sesudahnya.',
  mission_offer_not_allowed: 'Anda belum bisa memasang misi.',
  create_mission_offer_successfully: 'Misi Anda sudah tayang.',
  mission_offer_update_confirm_message: 'Simpan perubahan ini? Bagi yang sudah mulai, ketentuan lama tetap berlaku.',
  update_mission_offer_successfully: 'Perubahan Anda sudah disimpan.',
  offer_location: 'Negara',
  leave_blank_to_select_all_countries: 'Kosongkan untuk semua negara',
  mission_offer_title_missing: 'Beri judul untuk misi Anda.',
  mission_offer_price_missing: 'Masukkan bayaran per orang: 0.01\u00a0USDT atau lebih.',
  mission_offer_slots_missing: 'Masukkan berapa orang yang bisa ikut, misalnya 20.',
  // The count is the number of places already taken and also the lowest number allowed. With 8
  // taken it asks for "8 atau lebih": 8 is accepted and closes the mission to newcomers, while 7
  // would leave someone who has started without a place.
  mission_offer_slots_taken: ({ count }: Values<'count'>) =>
    `Masukkan ${count} atau lebih. Sebanyak itu tempat yang sudah terisi.`,
  // The lower end of 1 hour is fixed in the words and the upper end comes from the caller. With 72
  // it reads "Masukkan 1 sampai 72 jam", both ends included. Pass the limit in hours and without a
  // unit, since "jam" follows it.
  mission_offer_hours_missing: ({ most }: Values<'most'>) => `Masukkan 1 sampai ${most} jam.`,
  mission_offer_deadline_wrong: 'Pilih waktu dalam 6 bulan ke depan.',
  mission_offer_category_missing: 'Pilih kategori.',
  mission_offer_check_fields: 'Ada yang belum lengkap. Periksa kolom yang ditandai di atas.',
  mission_offer_edit: 'Ubah misi',
  mission_offer_save: 'Simpan perubahan',
  mission_offer_total: 'Dikunci di dompet Anda',

  // Jobs with us
  no_jobs_available: 'Saat ini belum ada lowongan.',
  full_time: 'Penuh waktu',
  remote_working: 'Dari mana saja',
  apply_now: 'Lamar',
  we_are_also_looking_for: 'Kami juga mencari',
  part_time: 'Paruh waktu',
  office_working: 'Di kantor kami',
  careers_see_positions: 'Lihat lowongan',
  careers_how_to_apply: 'Pilih lowongan untuk membaca tugasnya dan cara melamar.',
  careers_other_department: 'Pekerjaan lain',
  // Returns plain text, so the address is shown but is not a link by itself. Whoever displays it
  // has to add a mailto: link if one is wanted.
  careers_apply_by_email: ({ email }: Values<'email'>) => `Lamaran Anda dikirim lewat email ke ${email}.`,
};
