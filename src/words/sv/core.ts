/*
 * Swedish wording that is not tied to one feature: failures, app updates, signing in, time spans,
 * device dialogs and the price chart. Most entries are fixed strings; the functions only insert a
 * version, a number or a unit into a template. None of them chooses between singular and plural,
 * so the caller must pick the right entry for its count. Three dialog keys are English phrases
 * with capitals and spaces, and must be looked up exactly as written.
 */
import type { Translated, Values } from '@/i18n/table';
import type { core as english } from '../en/core';

export const core: Translated<typeof english> = {
  other_internal_server_error: 'Något gick fel hos oss. Försök igen.',
  fetching_data_error: 'Det gick inte att läsa in sidan. Försök igen.',

  // When something goes wrong
  other_error: 'Något gick fel. Försök igen.',
  other_something_went_wrong: 'Något gick fel. Försök igen.',
  exchange_not_reached: 'Vi når inte våra servrar. Kontrollera anslutningen och försök igen.',
  exchange_too_slow: 'Våra servrar svarar inte i tid. Försök igen.',
  network_disconnected: 'Du är offline. Vi ansluter igen så snart nätet är tillbaka.',
  document_uploading_time_has_expired:
    'Tiden gick ut innan dina dokument var uppladdade. Börja om för att få en ny kod.',
  fatal_unexpected_error_occurs: 'Vantorix har slutat fungera',
  fatal_unexpected_error_message:
    'Något oväntat hände. Starta om appen och kontrollera sedan om det du gjorde sist gick igenom.',
  fatal_unexpected_error_action: 'Starta om',

  // A new version
  keep_app_up_to_date_message: ({ version }: Values<'version'>) => `Version ${version} är klar.`,
  use: 'Uppdatera nu',
  // "Version" is already in the text, so pass the number alone: 2.4.0 gives "Version 2.4.0 är klar
  // att installeras."
  update_notice: ({ version }: Values<'version'>) => `Version ${version} är klar att installeras.`,
  button_update: 'Uppdatera',

  // Signing in
  account_email_is_required: 'Ange din e-postadress.',
  account_invalid_email: 'Ange en fullständig e-postadress, till exempel name@example.com.',
  account_logged_in: 'Du är inloggad.',
  register_or_login_to_continue: 'Logga in eller skapa ett konto för att fortsätta.',
  other_login_first: 'Logga in för att öppna sidan.',
  session_ended: 'Du har loggats ut. Logga in igen för att fortsätta där du var.',
  phone_verified: 'Ditt telefonnummer är verifierat.',

  // Units of time, and how they stand beside their number
  time_format_day: 'dag',
  time_format_days: 'dagar',
  time_format_hour: 'timme',
  time_format_hours: 'timmar',
  time_format_minute: 'minut',
  time_format_minutes: 'minuter',
  time_format_second: 'sekund',
  time_format_seconds: 'sekunder',
  // The unit must already agree with the count, using the words above: 1 with "dag" gives "1 dag",
  // 3 with "dagar" gives "3 dagar".
  time_in_unit: ({ count, unit }: Values<'count' | 'unit'>) => `${count} ${unit}`,

  // How long ago
  time_just_now: 'Just nu',
  time_minute_ago: 'För en minut sedan',
  // Meant for two or more. A count of 1 would give "För 1 minuter sedan", which is why the
  // singular has its own entry above; hours and days are split the same way.
  time_minutes_ago: ({ count }: Values<'count'>) => `För ${count} minuter sedan`,
  time_hour_ago: 'För en timme sedan',
  time_hours_ago: ({ count }: Values<'count'>) => `För ${count} timmar sedan`,
  time_day_ago: 'För en dag sedan',
  time_days_ago: ({ count }: Values<'count'>) => `För ${count} dagar sedan`,

  // What is shown inside a dialog or read with a camera
  qr_code: 'QR-kod',
  embedded_page: 'Webbsida',
  embedded_video: 'Video',

  // Dialogs of the device
  ok: 'OK',
  copy: 'Kopiera',
  confirm: 'Bekräfta',
  support: 'Kundtjänst',
  sign_in_with_account: 'Logga in som',
  choose_date: 'Välj datum',
  biometrics_not_available: 'Enheten har inte stöd för fingeravtryck eller ansiktsigenkänning.',
  biometrics_not_enrolled: 'Ställ först in fingeravtryck eller ansiktsigenkänning i telefonens inställningar.',
  biometrics_cancelled: 'Bekräftelsen avbröts.',
  biometrics_failed: 'Vi kände inte igen dig. Försök igen.',
  'Authentication Required': 'Bekräfta att det är du',
  'Authen by Touch ID': 'Använd ditt fingeravtryck eller ansikte.',
  'Missing TouchID Key':
    'Den här enheten kan inte bekräfta åt dig än. Slå först på fingeravtryck eller ansikte i inställningarna.',

  // The price chart
  chart_no_prices: 'Inga priser just nu. Vi fortsätter att försöka.',
};
