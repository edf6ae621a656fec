/*
 * Supplies the Turkish wording for general states of the app: failures and lost connections,
 * updates, signing in, elapsed time, device dialogs and an empty price chart. Fixed messages are
 * plain strings; only versions and counts come in from the caller and are put into a template.
 * Choosing the entry, such as the one for a single minute or the one for several, is left to the
 * caller, and no entry calls another.
 */
import type { Translated, Values } from '@/i18n/table';
import type { core as english } from '../en/core';

/**
 * Three keys in the dialog group are English phrases in quotes, such as 'Authen by Touch ID'. They
 * are found by that exact text, capitals included, so only the Turkish on the right may be
 * reworded.
 */
export const core: Translated<typeof english> = {
  other_internal_server_error: 'Bizden kaynaklanan bir sorun oluştu. Lütfen tekrar deneyin.',
  fetching_data_error: 'Bu bilgiler yüklenemedi. Lütfen tekrar deneyin.',

  // When something goes wrong
  other_error: 'Bir sorun oluştu. Lütfen tekrar deneyin.',
  other_something_went_wrong: 'Bir sorun oluştu. Lütfen tekrar deneyin.',
  exchange_not_reached: 'Sunucularımıza ulaşılamıyor. Bağlantınızı kontrol edip tekrar deneyin.',
  exchange_too_slow: 'Sunucularımız çok geç yanıt veriyor. Lütfen tekrar deneyin.',
  network_disconnected: 'İnternet bağlantınız yok. Bağlantı gelir gelmez yeniden bağlanacağız.',
  document_uploading_time_has_expired: 'Belgeleriniz yüklenmeden süre doldu. Yeni bir kod almak için baştan başlayın.',
  fatal_unexpected_error_occurs: 'Vantorix çalışmayı durdurdu',
  fatal_unexpected_error_message:
    'Beklenmedik bir sorun oluştu. Uygulamayı yeniden başlatın, sonra son adımınızın gerçekleşip gerçekleşmediğini kontrol edin.',
  fatal_unexpected_error_action: 'Yeniden başlat',

  // A new version
  keep_app_up_to_date_message: ({ version }: Values<'version'>) => `${version} sürümü hazır.`,
  use: 'Şimdi güncelle',
  // The version is followed by "sürümü", which takes the ending, so a bare number fits: '2.5.0'
  // gives "2.5.0 sürümü yüklenmeye hazır."
  update_notice: ({ version }: Values<'version'>) => `${version} sürümü yüklenmeye hazır.`,
  button_update: 'Güncelle',

  // Signing in
  account_email_is_required: 'E-posta adresinizi girin.',
  account_invalid_email: 'E-posta adresini eksiksiz girin, örneğin name@example.com.',
  account_logged_in: 'Giriş yaptınız.',
  register_or_login_to_continue: 'Devam etmek için giriş yapın veya hesap oluşturun.',
  other_login_first: 'Bu sayfayı açmak için giriş yapın.',
  session_ended: 'Oturumunuz kapandı. Kaldığınız yerden devam etmek için tekrar giriş yapın.',
  phone_verified: 'Telefon numaranız doğrulandı.',

  // Units of time, and how they stand beside their number
  time_format_day: 'gün',
  time_format_days: 'gün',
  time_format_hour: 'saat',
  time_format_hours: 'saat',
  time_format_minute: 'dakika',
  time_format_minutes: 'dakika',
  time_format_second: 'saniye',
  time_format_seconds: 'saniye',
  // Joins a number with one of the unit words above, number first: 3 and 'saat' give "3 saat".
  // Turkish keeps the noun singular after a number, which is why the singular and plural unit
  // entries hold the same word and either one is correct here.
  time_in_unit: ({ count, unit }: Values<'count' | 'unit'>) => `${count} ${unit}`,

  // How long ago
  time_just_now: 'Az önce',
  time_minute_ago: '1 dakika önce',
  // With a count of 1 this gives "1 dakika önce", the same text as time_minute_ago, so the border
  // between the two entries can't show a wrong form.
  time_minutes_ago: ({ count }: Values<'count'>) => `${count} dakika önce`,
  time_hour_ago: '1 saat önce',
  // The count is printed as received, so it has to be whole hours already: 90 minutes must be
  // rounded before the call.
  time_hours_ago: ({ count }: Values<'count'>) => `${count} saat önce`,
  time_day_ago: '1 gün önce',
  // There is no upper limit: 400 gives "400 gün önce", since no entry here speaks of weeks, months
  // or years.
  time_days_ago: ({ count }: Values<'count'>) => `${count} gün önce`,

  // What is shown inside a dialog or read with a camera
  qr_code: 'QR kodu',
  embedded_page: 'Web sayfası',
  embedded_video: 'Video',

  // Dialogs of the device
  ok: 'Tamam',
  copy: 'Kopyala',
  confirm: 'Onayla',
  support: 'Destek',
  sign_in_with_account: 'Giriş yapılacak hesap',
  choose_date: 'Tarih seçin',
  biometrics_not_available: 'Bu cihaz parmak izi veya yüz tanımayı desteklemiyor.',
  biometrics_not_enrolled: 'Önce telefonunuzun ayarlarından parmak izi veya yüz tanımayı kurun.',
  biometrics_cancelled: 'Onaylamaktan vazgeçildi.',
  biometrics_failed: 'Sizi tanıyamadık. Lütfen tekrar deneyin.',
  'Authentication Required': 'Siz olduğunuzu onaylayın',
  'Authen by Touch ID': 'Parmak izinizi veya yüzünüzü kullanın.',
  'Missing TouchID Key':
    'Bu cihaz henüz onay için kullanılamıyor. Önce Ayarlar bölümünden parmak izini veya yüz tanımayı açın.',

  // The price chart
  chart_no_prices: 'Şu anda fiyat yok. Denemeye devam edeceğiz.',
};
