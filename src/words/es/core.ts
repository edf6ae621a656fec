/*
 * Supplies the Spanish wording shared across the app: failures, updates, signing in, time, device
 * dialogs and the price chart. Fixed messages are plain strings, while those with a version or a
 * count are functions that take one object and return a finished sentence. Time texts are built
 * from parts, with singular and plural kept in separate entries, so the caller picks the form
 * before asking for the words.
 */
import type { Translated, Values } from '@/i18n/table';
import type { core as english } from '../en/core';

/**
 * Keys come from the English table's type and stay untranslated. The quoted ones near the end,
 * such as 'Authentication Required', are English phrases used as keys, so their spelling and
 * capitals must stay exactly as they are. Different keys may share a sentence, and editing one
 * leaves its twin unchanged.
 */
export const core: Translated<typeof english> = {
  other_internal_server_error: 'Algo falló de nuestro lado. Inténtalo de nuevo.',
  fetching_data_error: 'No pudimos cargar esto. Inténtalo de nuevo.',

  // When something goes wrong
  other_error: 'Algo salió mal. Inténtalo de nuevo.',
  other_something_went_wrong: 'Algo salió mal. Inténtalo de nuevo.',
  exchange_not_reached: 'No logramos conectarnos con nuestros servidores. Revisa tu conexión e inténtalo de nuevo.',
  exchange_too_slow: 'Nuestros servidores están tardando demasiado en responder. Inténtalo de nuevo.',
  network_disconnected: 'No tienes conexión. Nos reconectaremos en cuanto vuelva tu red.',
  document_uploading_time_has_expired:
    'Se acabó el tiempo antes de que se subieran tus documentos. Empieza de nuevo para recibir otro código.',
  fatal_unexpected_error_occurs: 'Vantorix dejó de funcionar',
  fatal_unexpected_error_message:
    'Ocurrió algo inesperado. Reinicia la app y luego verifica si se completó lo último que hiciste.',
  fatal_unexpected_error_action: 'Reiniciar',

  // A new version
  keep_app_up_to_date_message: ({ version }: Values<'version'>) => `La versión ${version} está lista.`,
  use: 'Actualizar ahora',
  // Close to keep_app_up_to_date_message, but this wording adds that the version is ready to
  // install. Version '2.5' gives "La versión 2.5 está lista para instalarse."
  update_notice: ({ version }: Values<'version'>) => `La versión ${version} está lista para instalarse.`,
  button_update: 'Actualizar',

  // Signing in
  account_email_is_required: 'Escribe tu correo electrónico.',
  account_invalid_email: 'Escribe un correo completo, como nombre@ejemplo.com.',
  account_logged_in: 'Iniciaste sesión.',
  register_or_login_to_continue: 'Inicia sesión o crea una cuenta para continuar.',
  other_login_first: 'Inicia sesión para abrir esta página.',
  session_ended: 'Se cerró tu sesión. Vuelve a iniciarla para seguir donde estabas.',
  phone_verified: 'Tu número de teléfono está verificado.',

  // Units of time, and how they stand beside their number
  time_format_day: 'día',
  time_format_days: 'días',
  time_format_hour: 'hora',
  time_format_hours: 'horas',
  time_format_minute: 'minuto',
  time_format_minutes: 'minutos',
  time_format_second: 'segundo',
  time_format_seconds: 'segundos',
  // Joins a number with a unit that is already translated, and does not choose between singular
  // and plural. For 1 pass time_format_hour, giving "1 hora"; for 3 pass time_format_hours, giving
  // "3 horas".
  time_in_unit: ({ count, unit }: Values<'count' | 'unit'>) => `${count} ${unit}`,

  // How long ago
  time_just_now: 'Ahora mismo',
  time_minute_ago: 'Hace un minuto',
  // The plural is fixed, so a count of 1 would read "Hace 1 minutos". One minute has its own entry
  // above, and zero is better served by time_just_now.
  time_minutes_ago: ({ count }: Values<'count'>) => `Hace ${count} minutos`,
  time_hour_ago: 'Hace una hora',
  // For two hours or more: 5 gives "Hace 5 horas". A single hour uses time_hour_ago.
  time_hours_ago: ({ count }: Values<'count'>) => `Hace ${count} horas`,
  time_day_ago: 'Hace un día',
  // The count must already be in days, since nothing is converted here: 48 hours should arrive as
  // 2, giving "Hace 2 días".
  time_days_ago: ({ count }: Values<'count'>) => `Hace ${count} días`,

  // What is shown inside a dialog or read with a camera
  qr_code: 'Código QR',
  embedded_page: 'Página web',
  embedded_video: 'Video',

  // Dialogs of the device
  ok: 'Aceptar',
  copy: 'Copiar',
  confirm: 'Confirmar',
  support: 'Soporte',
  sign_in_with_account: 'Iniciar sesión como',
  choose_date: 'Elige una fecha',
  biometrics_not_available: 'Este dispositivo no tiene reconocimiento de huella ni de rostro.',
  biometrics_not_enrolled: 'Primero configura tu huella o tu rostro en los ajustes del teléfono.',
  biometrics_cancelled: 'Confirmación cancelada.',
  biometrics_failed: 'No pudimos reconocerte. Inténtalo de nuevo.',
  'Authentication Required': 'Confirma que eres tú',
  'Authen by Touch ID': 'Usa tu huella o tu rostro.',
  'Missing TouchID Key':
    'Este dispositivo todavía no puede confirmar por ti. Primero activa la huella o el rostro en Ajustes.',

  // The price chart
  chart_no_prices: 'No hay precios por ahora. Seguiremos intentando.',
};
