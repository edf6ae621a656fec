/*
 * Supplies the Hausa wording that is not tied to one feature: failures, updates, signing in, units
 * of time, dialogs of the device and the price chart. Units and elapsed times work as a set, where
 * the caller first picks the key for one or for several and then passes the count. Some keys are
 * English messages in quotes and must keep their exact spelling.
 */
import type { Translated, Values } from '@/i18n/table';
import type { core as english } from '../en/core';

/**
 * Two keys may share one text, as other_error and other_something_went_wrong do; each can be asked
 * for by itself, so a change of wording has to be made in both.
 */
export const core: Translated<typeof english> = {
  other_internal_server_error: 'An samu matsala a wurinmu. Ku sake gwadawa.',
  fetching_data_error: 'Mun kasa buɗe wannan. Ku sake gwadawa.',

  // When something goes wrong
  other_error: 'An samu matsala. Ku sake gwadawa.',
  other_something_went_wrong: 'An samu matsala. Ku sake gwadawa.',
  exchange_not_reached: 'Mun kasa haɗuwa da server ɗinmu. Ku duba intanet ɗinku, sannan ku sake gwadawa.',
  exchange_too_slow: 'Server ɗinmu yana jinkirin amsawa. Ku sake gwadawa.',
  network_disconnected: 'Ba ku da intanet yanzu. Za mu sake haɗa ku da zarar intanet ɗinku ya dawo.',
  document_uploading_time_has_expired: 'Lokaci ya ƙare kafin a ɗora takardunku. Ku sake farawa don samun sabon code.',
  fatal_unexpected_error_occurs: 'Vantorix ya daina aiki',
  fatal_unexpected_error_message:
    'An samu matsalar da ba a zata ba. Ku sake buɗe app ɗin, sannan ku duba ko abin da kuka yi na ƙarshe ya tafi.',
  fatal_unexpected_error_action: 'Sake buɗewa',

  // A new version
  keep_app_up_to_date_message: ({ version }: Values<'version'>) => `Version ${version} ya fito.`,
  use: 'Sabunta yanzu',
  // The word "Version" is already here, so pass the bare number: "5.2" gives "Version 5.2 a shirye
  // yake a saka shi."
  update_notice: ({ version }: Values<'version'>) => `Version ${version} a shirye yake a saka shi.`,
  button_update: 'Sabunta',

  // Signing in
  account_email_is_required: 'Ku rubuta adireshin email ɗinku.',
  account_invalid_email: 'Ku rubuta cikakken adireshin email, kamar suna@example.com.',
  account_logged_in: 'Kun shiga account ɗinku.',
  register_or_login_to_continue: 'Ku shiga ko ku buɗe account don ci gaba.',
  other_login_first: 'Ku shiga account ɗinku don buɗe wannan shafi.',
  session_ended: 'An fitar da ku daga account ɗinku. Ku sake shiga don ci gaba daga inda kuka tsaya.',
  phone_verified: 'An tabbatar da lambar wayarku.',

  // Units of time, and how they stand beside their number
  time_format_day: 'rana',
  time_format_days: 'kwana',
  time_format_hour: 'awa',
  time_format_hours: 'awa',
  time_format_minute: 'minti',
  time_format_minutes: 'minti',
  time_format_second: 'sakan',
  time_format_seconds: 'sakan',
  // Hausa puts the number after the noun, so the unit comes first: 3 and "awa" give "awa 3". The
  // unit must already be in the right form, since 1 takes "rana" but 2 takes "kwana".
  time_in_unit: ({ count, unit }: Values<'count' | 'unit'>) => `${unit} ${count}`,

  // How long ago
  time_just_now: 'Yanzun nan',
  time_minute_ago: 'Minti ɗaya da ya wuce',
  // For two or more, because "suka" is plural; a single minute has time_minute_ago. The count is
  // not rounded, so pass a whole number.
  time_minutes_ago: ({ count }: Values<'count'>) => `Minti ${count} da suka wuce`,
  time_hour_ago: 'Awa ɗaya da ta wuce',
  // Plural as well: 5 gives "Awa 5 da suka wuce". One hour needs its own entry, with the feminine
  // "ta wuce".
  time_hours_ago: ({ count }: Values<'count'>) => `Awa ${count} da suka wuce`,
  time_day_ago: 'Kwana ɗaya da ya wuce',
  // Days are the largest unit in this group, so 400 gives "Kwana 400 da suka wuce".
  time_days_ago: ({ count }: Values<'count'>) => `Kwana ${count} da suka wuce`,

  // What is shown inside a dialog or read with a camera
  qr_code: 'QR code',
  embedded_page: 'Shafin intanet',
  embedded_video: 'Bidiyo',

  // Dialogs of the device
  ok: 'OK',
  copy: 'Kwafa',
  confirm: 'Tabbatar',
  support: 'Taimako',
  sign_in_with_account: 'Shiga da sunan',
  choose_date: 'Zaɓi rana',
  biometrics_not_available: "Wannan na'ura ba ta gane yatsa ko fuska.",
  biometrics_not_enrolled: 'Da farko ku saita yatsa ko fuska a saitunan wayarku.',
  biometrics_cancelled: 'An soke tabbatarwar.',
  biometrics_failed: 'Ba mu gane ku ba. Ku sake gwadawa.',
  'Authentication Required': 'Ku tabbatar da cewa ku ne',
  'Authen by Touch ID': 'Ku yi amfani da yatsa ko fuskarku.',
  'Missing TouchID Key':
    "Wannan na'ura ba ta iya tabbatarwa a madadinku tukuna. Da farko ku kunna tabbatarwa da yatsa ko fuska a Saituna.",

  // The price chart
  chart_no_prices: 'Babu farashi yanzu. Za mu ci gaba da gwadawa.',
};
