/*
 * Holds the Indonesian wording that the app needs wherever the user is: failures, updates, signing
 * in, time, device dialogs and the price chart. Plain strings are ready to show, while entries
 * that depend on a version, a count or a unit are functions returning a string. Choosing the right
 * entry, such as minutes or hours, is left to the caller; nothing here compares or rounds.
 */
import type { Translated, Values } from '@/i18n/table';
import type { core as english } from '../en/core';

/**
 * The quoted keys near the end, such as 'Missing TouchID Key', are lookup keys like the others:
 * spelling, capitals and spaces must stay as they are, and only the text after the colon is
 * translated.
 */
export const core: Translated<typeof english> = {
  other_internal_server_error: 'Sistem kami sedang bermasalah. Coba lagi.',
  fetching_data_error: 'Data gagal dimuat. Coba lagi.',

  // When something goes wrong
  other_error: 'Terjadi kesalahan. Coba lagi.',
  other_something_went_wrong: 'Terjadi kesalahan. Coba lagi.',
  exchange_not_reached: 'Server kami tidak terhubung. Periksa koneksi Anda, lalu coba lagi.',
  exchange_too_slow: 'Server kami terlalu lama merespons. Coba lagi.',
  network_disconnected: 'Anda sedang offline. Kami akan menghubungkan kembali begitu ada jaringan.',
  document_uploading_time_has_expired:
    'Waktu habis sebelum dokumen Anda selesai diunggah. Mulai lagi untuk mendapat kode baru.',
  fatal_unexpected_error_occurs: 'Vantorix berhenti bekerja',
  fatal_unexpected_error_message:
    'Terjadi masalah yang tidak terduga. Mulai ulang aplikasi, lalu periksa apakah langkah terakhir Anda sudah berhasil.',
  fatal_unexpected_error_action: 'Mulai ulang',

  // A new version
  keep_app_up_to_date_message: ({ version }: Values<'version'>) => `Versi ${version} sudah tersedia.`,
  use: 'Perbarui sekarang',
  // 'Versi' is already in the sentence, so pass the bare number: '4.2' gives 'Versi 4.2 siap
  // dipasang.'
  update_notice: ({ version }: Values<'version'>) => `Versi ${version} siap dipasang.`,
  button_update: 'Perbarui',

  // Signing in
  account_email_is_required: 'Masukkan alamat email Anda.',
  account_invalid_email: 'Masukkan alamat email lengkap, misalnya nama@example.com.',
  account_logged_in: 'Anda sudah masuk.',
  register_or_login_to_continue: 'Masuk atau buat akun untuk melanjutkan.',
  other_login_first: 'Masuk untuk membuka halaman ini.',
  session_ended: 'Sesi Anda telah berakhir. Masuk lagi untuk melanjutkan.',
  phone_verified: 'Nomor telepon Anda sudah terverifikasi.',

  // Units of time, and how they stand beside their number
  time_format_day: 'hari',
  time_format_days: 'hari',
  time_format_hour: 'jam',
  time_format_hours: 'jam',
  time_format_minute: 'menit',
  time_format_minutes: 'menit',
  time_format_second: 'detik',
  time_format_seconds: 'detik',
  // Number first, then unit: 3 and 'jam' give '3 jam'. Indonesian nouns don't change with the
  // count, which is why the singular and plural unit entries above hold the same word.
  time_in_unit: ({ count, unit }: Values<'count' | 'unit'>) => `${count} ${unit}`,

  // How long ago
  time_just_now: 'Baru saja',
  time_minute_ago: '1 menit lalu',
  // A count of 1 gives the same text as time_minute_ago. Zero would read '0 menit lalu', so the
  // caller has to pick time_just_now itself.
  time_minutes_ago: ({ count }: Values<'count'>) => `${count} menit lalu`,
  time_hour_ago: '1 jam lalu',
  // Expects whole hours already worked out: 90 minutes passed as 1.5 would print '1.5 jam lalu'.
  time_hours_ago: ({ count }: Values<'count'>) => `${count} jam lalu`,
  time_day_ago: '1 hari lalu',
  // No upper limit applies, so 400 reads '400 hari lalu' and is not turned into months or years.
  time_days_ago: ({ count }: Values<'count'>) => `${count} hari lalu`,

  // What is shown inside a dialog or read with a camera
  qr_code: 'Kode QR',
  embedded_page: 'Halaman web',
  embedded_video: 'Video',

  // Dialogs of the device
  ok: 'OK',
  copy: 'Salin',
  confirm: 'Konfirmasi',
  support: 'Bantuan',
  sign_in_with_account: 'Masuk sebagai',
  choose_date: 'Pilih tanggal',
  biometrics_not_available: 'Perangkat ini tidak mendukung sidik jari atau pengenalan wajah.',
  biometrics_not_enrolled: 'Atur dulu sidik jari atau pengenalan wajah di pengaturan ponsel Anda.',
  biometrics_cancelled: 'Konfirmasi dibatalkan.',
  biometrics_failed: 'Kami tidak mengenali Anda. Coba lagi.',
  'Authentication Required': 'Konfirmasi bahwa ini Anda',
  'Authen by Touch ID': 'Gunakan sidik jari atau wajah Anda.',
  'Missing TouchID Key':
    'Perangkat ini belum bisa dipakai untuk konfirmasi. Aktifkan dulu sidik jari atau wajah di Pengaturan.',

  // The price chart
  chart_no_prices: 'Belum ada harga saat ini. Kami akan terus mencoba.',
};
