/*
 * Holds the Italian wording that is not tied to one feature: failures, updates, signing in,
 * elapsed time, device dialogs and the price chart. The time texts work in pairs, one for a single
 * unit and one for several, and the choice between them is left to the caller. The functions only
 * insert values into a sentence and keep no state.
 */
import type { Translated, Values } from '@/i18n/table';
import type { core as english } from '../en/core';

/**
 * Some keys are English phrases in quotes, such as 'Missing TouchID Key'. Their capitals and
 * spaces are part of the key, so tidying them would break every lookup by the old phrase.
 */
export const core: Translated<typeof english> = {
  other_internal_server_error: 'Qualcosa è andato storto da parte nostra. Riprova.',
  fetching_data_error: 'Non siamo riusciti a caricare questi dati. Riprova.',

  // When something goes wrong
  other_error: 'Qualcosa è andato storto. Riprova.',
  other_something_went_wrong: 'Qualcosa è andato storto. Riprova.',
  exchange_not_reached: 'Non riusciamo a raggiungere i nostri server. Controlla la connessione e riprova.',
  exchange_too_slow: 'I nostri server impiegano troppo tempo a rispondere. Riprova.',
  network_disconnected: 'Non hai connessione. Ci ricolleghiamo appena la rete torna.',
  document_uploading_time_has_expired:
    'Il tempo è finito prima che i documenti fossero caricati. Ricomincia per avere un nuovo codice.',
  fatal_unexpected_error_occurs: 'Vantorix ha smesso di funzionare',
  fatal_unexpected_error_message:
    "È successo qualcosa di imprevisto. Riavvia l'app, poi controlla se la tua ultima operazione è andata a buon fine.",
  fatal_unexpected_error_action: 'Riavvia',

  // A new version
  keep_app_up_to_date_message: ({ version }: Values<'version'>) => `La versione ${version} è pronta.`,
  use: 'Aggiorna ora',
  // Pass the bare version number, since "La versione" is already in the text: "4.2" gives "La
  // versione 4.2 è pronta da installare."
  update_notice: ({ version }: Values<'version'>) => `La versione ${version} è pronta da installare.`,
  button_update: 'Aggiorna',

  // Signing in
  account_email_is_required: 'Inserisci il tuo indirizzo email.',
  account_invalid_email: 'Inserisci un indirizzo email completo, come nome@example.com.',
  account_logged_in: "Hai effettuato l'accesso.",
  register_or_login_to_continue: 'Accedi o crea un account per continuare.',
  other_login_first: 'Accedi per aprire questa pagina.',
  session_ended: 'La sessione è terminata. Accedi di nuovo per riprendere da dove eri.',
  phone_verified: 'Il tuo numero di telefono è verificato.',

  // Units of time, and how they stand beside their number
  time_format_day: 'giorno',
  time_format_days: 'giorni',
  time_format_hour: 'ora',
  time_format_hours: 'ore',
  time_format_minute: 'minuto',
  time_format_minutes: 'minuti',
  time_format_second: 'secondo',
  time_format_seconds: 'secondi',
  // Does not pick the unit's form. The caller chooses from the pairs above: 1 with "ora", 3 with
  // "ore", and 0 also with the plural.
  time_in_unit: ({ count, unit }: Values<'count' | 'unit'>) => `${count} ${unit}`,

  // How long ago
  time_just_now: 'Adesso',
  time_minute_ago: 'Un minuto fa',
  // For two minutes or more, as in "5 minuti fa". A count of 1 would give "1 minuti fa", so
  // time_minute_ago covers that case.
  time_minutes_ago: ({ count }: Values<'count'>) => `${count} minuti fa`,
  time_hour_ago: "Un'ora fa",
  // Expects whole hours from 2 up; 3 gives "3 ore fa". A single hour has its own text, with the
  // elided article "Un'ora".
  time_hours_ago: ({ count }: Values<'count'>) => `${count} ore fa`,
  time_day_ago: 'Un giorno fa',
  // Days are the largest unit in this group, so longer spans stay in days: 45 gives "45 giorni
  // fa". One day uses time_day_ago.
  time_days_ago: ({ count }: Values<'count'>) => `${count} giorni fa`,

  // What is shown inside a dialog or read with a camera
  qr_code: 'Codice QR',
  embedded_page: 'Pagina web',
  embedded_video: 'Video',

  // Dialogs of the device
  ok: 'OK',
  copy: 'Copia',
  confirm: 'Conferma',
  support: 'Assistenza',
  sign_in_with_account: 'Accedi come',
  choose_date: 'Scegli una data',
  biometrics_not_available: "Questo dispositivo non riconosce l'impronta né il viso.",
  biometrics_not_enrolled: "Prima configura l'impronta o il viso nelle impostazioni del telefono.",
  biometrics_cancelled: 'Conferma annullata.',
  biometrics_failed: 'Non siamo riusciti a riconoscerti. Riprova.',
  'Authentication Required': 'Conferma che sei tu',
  'Authen by Touch ID': "Usa l'impronta o il viso.",
  'Missing TouchID Key':
    "Questo dispositivo non può ancora confermare per te. Prima attiva l'impronta o il viso in Impostazioni.",

  // The price chart
  chart_no_prices: 'Al momento non ci sono prezzi. Continuiamo a provare.',
};
