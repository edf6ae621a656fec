/*
 * Gathers the Portuguese wording that is not tied to one product: errors, updates, signing in,
 * time, device dialogs and the price chart. Entries with a gap are functions that insert values
 * unchanged. Portuguese plurals are split over separate entries, so the caller picks the singular
 * or plural one from the count before asking for the text.
 */
import type { Translated, Values } from '@/i18n/table';
import type { core as english } from '../en/core';

/**
 * A few dialog keys are English phrases, such as 'Authentication Required'. They must keep their
 * exact spelling, spaces and capitals to be found; only the Portuguese on the right may be
 * reworded.
 */
export const core: Translated<typeof english> = {
  other_internal_server_error: 'Algo deu errado do nosso lado. Tente de novo.',
  fetching_data_error: 'Não conseguimos carregar isto. Tente de novo.',

  // When something goes wrong
  other_error: 'Algo deu errado. Tente de novo.',
  other_something_went_wrong: 'Algo deu errado. Tente de novo.',
  exchange_not_reached: 'Não conseguimos falar com nossos servidores. Confira sua conexão e tente de novo.',
  exchange_too_slow: 'Nossos servidores estão demorando para responder. Tente de novo.',
  network_disconnected: 'Você está sem internet. Vamos reconectar assim que a rede voltar.',
  document_uploading_time_has_expired:
    'O tempo acabou antes de seus documentos serem enviados. Comece de novo para receber outro código.',
  fatal_unexpected_error_occurs: 'O Vantorix parou de funcionar',
  fatal_unexpected_error_message:
    'Aconteceu algo inesperado. Reinicie o app e confira se o que você fez por último foi concluído.',
  fatal_unexpected_error_action: 'Reiniciar',

  // A new version
  keep_app_up_to_date_message: ({ version }: Values<'version'>) => `A versão ${version} está pronta.`,
  use: 'Atualizar agora',
  // Pass the bare number, as "versão" is already in the sentence: "2.1" gives "A versão 2.1 está
  // pronta para instalar."
  update_notice: ({ version }: Values<'version'>) => `A versão ${version} está pronta para instalar.`,
  button_update: 'Atualizar',

  // Signing in
  account_email_is_required: 'Digite seu e-mail.',
  account_invalid_email: 'Digite o e-mail completo, como nome@exemplo.com.',
  account_logged_in: 'Você entrou na sua conta.',
  register_or_login_to_continue: 'Entre ou crie uma conta para continuar.',
  other_login_first: 'Entre na sua conta para abrir esta página.',
  session_ended: 'Sua sessão terminou. Entre de novo para continuar de onde parou.',
  phone_verified: 'Seu número de celular foi verificado.',

  // Units of time, and how they stand beside their number
  time_format_day: 'dia',
  time_format_days: 'dias',
  time_format_hour: 'hora',
  time_format_hours: 'horas',
  time_format_minute: 'minuto',
  time_format_minutes: 'minutos',
  time_format_second: 'segundo',
  time_format_seconds: 'segundos',
  // Never looks at the count, so the unit must already agree with it: 1 with time_format_day gives
  // "1 dia", 3 with time_format_days gives "3 dias".
  time_in_unit: ({ count, unit }: Values<'count' | 'unit'>) => `${count} ${unit}`,

  // How long ago
  time_just_now: 'Agora mesmo',
  time_minute_ago: 'Há um minuto',
  // Meant for two or more; a count of 1 belongs to time_minute_ago. Round first, since a fraction
  // would be printed as it is.
  time_minutes_ago: ({ count }: Values<'count'>) => `Há ${count} minutos`,
  time_hour_ago: 'Há uma hora',
  // Follows the same split: 1 goes to time_hour_ago, 5 gives "Há 5 horas".
  time_hours_ago: ({ count }: Values<'count'>) => `Há ${count} horas`,
  time_day_ago: 'Há um dia',
  // Largest unit in this group, so longer spans stay in days: 45 gives "Há 45 dias".
  time_days_ago: ({ count }: Values<'count'>) => `Há ${count} dias`,

  // What is shown inside a dialog or read with a camera
  qr_code: 'Código QR',
  embedded_page: 'Página da web',
  embedded_video: 'Vídeo',

  // Dialogs of the device
  ok: 'OK',
  copy: 'Copiar',
  confirm: 'Confirmar',
  support: 'Suporte',
  sign_in_with_account: 'Entrar como',
  choose_date: 'Escolha uma data',
  biometrics_not_available: 'Este aparelho não reconhece digital nem rosto.',
  biometrics_not_enrolled: 'Primeiro, cadastre sua digital ou seu rosto nas configurações do celular.',
  biometrics_cancelled: 'Confirmação cancelada.',
  biometrics_failed: 'Não conseguimos reconhecer você. Tente de novo.',
  'Authentication Required': 'Confirme que é você',
  'Authen by Touch ID': 'Use sua digital ou seu rosto.',
  'Missing TouchID Key':
    'Este aparelho ainda não pode confirmar por você. Primeiro, ative a digital ou o rosto em Configurações.',

  // The price chart
  chart_no_prices: 'Sem preços no momento. Vamos continuar tentando.',
};
