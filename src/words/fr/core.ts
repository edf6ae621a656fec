/*
 * Holds the French wording shared by general parts of the app: failures, updates, sign-in, units
 * of time, dialogs, biometric prompts and the price chart. Times and version numbers are filled in
 * by small functions; the remaining entries are plain strings. The time entries make no choice
 * between singular and plural, so the caller picks the right entry or unit first and then passes
 * the number.
 */
import type { Translated, Values } from '@/i18n/table';
import type { core as english } from '../en/core';

/**
 * Several keys carry identical text, such as other_error and other_something_went_wrong. They
 * remain separate entries, so rewording one leaves the other as it was. Quoted keys like 'Missing
 * TouchID Key' are identifiers despite looking like messages, and must keep their exact spelling.
 */
export const core: Translated<typeof english> = {
  other_internal_server_error: 'Un problème est survenu de notre côté. Réessayez.',
  fetching_data_error: 'Le chargement a échoué. Réessayez.',

  // When something goes wrong
  other_error: 'Un problème est survenu. Réessayez.',
  other_something_went_wrong: 'Un problème est survenu. Réessayez.',
  exchange_not_reached: 'Nos serveurs sont injoignables. Vérifiez votre connexion et réessayez.',
  exchange_too_slow: 'Nos serveurs mettent trop de temps à répondre. Réessayez.',
  network_disconnected: 'Vous êtes hors ligne. La connexion reprendra dès que le réseau sera revenu.',
  document_uploading_time_has_expired:
    "Le temps est écoulé et vos documents n'ont pas été envoyés. Recommencez pour recevoir un nouveau code.",
  fatal_unexpected_error_occurs: "Vantorix s'est arrêté",
  fatal_unexpected_error_message:
    "Un problème inattendu est survenu. Redémarrez l'application, puis vérifiez si votre dernière action a bien été enregistrée.",
  fatal_unexpected_error_action: 'Redémarrer',

  // A new version
  keep_app_up_to_date_message: ({ version }: Values<'version'>) => `La version ${version} est prête.`,
  use: 'Mettre à jour',
  // The words "La version" are supplied here, so the value is the bare number: '3.1' gives "La
  // version 3.1 est prête à être installée."
  update_notice: ({ version }: Values<'version'>) => `La version ${version} est prête à être installée.`,
  button_update: 'Mettre à jour',

  // Signing in
  account_email_is_required: 'Saisissez votre adresse e-mail.',
  account_invalid_email: 'Saisissez une adresse e-mail complète, comme nom@exemple.com.',
  account_logged_in: 'Connexion réussie.',
  register_or_login_to_continue: 'Connectez-vous ou créez un compte pour continuer.',
  other_login_first: 'Connectez-vous pour ouvrir cette page.',
  session_ended: 'Votre session est terminée. Reconnectez-vous pour reprendre où vous en étiez.',
  phone_verified: 'Votre numéro de téléphone est vérifié.',

  // Units of time, and how they stand beside their number
  time_format_day: 'jour',
  time_format_days: 'jours',
  time_format_hour: 'heure',
  time_format_hours: 'heures',
  time_format_minute: 'minute',
  time_format_minutes: 'minutes',
  time_format_second: 'seconde',
  time_format_seconds: 'secondes',
  // Joins number and unit without checking that they agree. The unit has to be chosen beforehand
  // from the time_format_ entries: 1 goes with 'jour' and 3 with 'jours', giving "3 jours". French
  // keeps the singular for anything below 2, zero included.
  time_in_unit: ({ count, unit }: Values<'count' | 'unit'>) => `${count} ${unit}`,

  // How long ago
  time_just_now: "À l'instant",
  time_minute_ago: 'Il y a 1 minute',
  // Written for 2 and above, since "minutes" is fixed in the plural; a count of 1 belongs to
  // time_minute_ago.
  time_minutes_ago: ({ count }: Values<'count'>) => `Il y a ${count} minutes`,
  time_hour_ago: 'Il y a 1 heure',
  // Plural only, like the minutes: 5 gives "Il y a 5 heures", and 1 is covered by time_hour_ago.
  time_hours_ago: ({ count }: Values<'count'>) => `Il y a ${count} heures`,
  time_day_ago: 'Il y a 1 jour',
  // Expects whole days from 2 upwards, with time_day_ago covering a single day.
  time_days_ago: ({ count }: Values<'count'>) => `Il y a ${count} jours`,

  // What is shown inside a dialog or read with a camera
  qr_code: 'Code QR',
  embedded_page: 'Page web',
  embedded_video: 'Vidéo',

  // Dialogs of the device
  ok: 'OK',
  copy: 'Copier',
  confirm: 'Confirmer',
  support: 'Service client',
  sign_in_with_account: 'Se connecter avec le compte',
  choose_date: 'Choisir une date',
  biometrics_not_available: "Cet appareil ne reconnaît ni l'empreinte ni le visage.",
  biometrics_not_enrolled: "Enregistrez d'abord votre empreinte ou votre visage dans les réglages de votre téléphone.",
  biometrics_cancelled: 'Confirmation annulée.',
  biometrics_failed: "Votre empreinte ou votre visage n'a pas été reconnu. Réessayez.",
  'Authentication Required': "Confirmez que c'est vous",
  'Authen by Touch ID': 'Utilisez votre empreinte ou votre visage.',
  'Missing TouchID Key':
    "Cet appareil ne peut pas encore confirmer pour vous. Activez d'abord l'empreinte ou le visage dans les paramètres.",

  // The price chart
  chart_no_prices: 'Aucun prix pour le moment. Nous continuons à chercher.',
};
