/*
 * Supplies the Japanese wording for errors, updates, signing in, elapsed time and device dialogs.
 * The English table is imported purely as a type, so it sets the shape this table is checked
 * against without its text being loaded from here. Fixed messages are plain strings, while
 * messages with a changing part are functions that take an object of named values and return the
 * finished string.
 */
import type { Translated, Values } from '@/i18n/table';
import type { core as english } from '../en/core';

export const core: Translated<typeof english> = {
  other_internal_server_error: 'システムに問題が発生しました。もう一度お試しください。',
  fetching_data_error: '読み込めませんでした。もう一度お試しください。',

  // When something goes wrong
  other_error: '問題が発生しました。もう一度お試しください。',
  other_something_went_wrong: '問題が発生しました。もう一度お試しください。',
  exchange_not_reached: 'サーバーに接続できません。通信環境を確認して、もう一度お試しください。',
  exchange_too_slow: 'サーバーの応答に時間がかかっています。もう一度お試しください。',
  network_disconnected: 'オフラインです。通信が回復すると、自動的に再接続します。',
  document_uploading_time_has_expired:
    '書類のアップロードが終わる前に時間切れになりました。最初からやり直すと、新しいコードが発行されます。',
  fatal_unexpected_error_occurs: 'Vantorixが停止しました',
  fatal_unexpected_error_message:
    '予期しない問題が発生しました。アプリを再起動してから、直前の操作が完了しているか確認してください。',
  fatal_unexpected_error_action: '再起動',

  // A new version
  keep_app_up_to_date_message: ({ version }: Values<'version'>) => `バージョン${version}が利用できます。`,
  use: '今すぐ更新',
  update_notice: ({ version }: Values<'version'>) => `バージョン${version}をインストールできます。`,
  button_update: '更新',

  // Signing in
  account_email_is_required: 'メールアドレスを入力してください。',
  account_invalid_email: 'メールアドレスを最後まで入力してください（例：name@example.com）。',
  account_logged_in: 'ログインしました。',
  register_or_login_to_continue: '続けるには、ログインするか、アカウントを作成してください。',
  other_login_first: 'このページを開くには、ログインしてください。',
  session_ended: 'ログアウトされました。もう一度ログインすると、続きから再開できます。',
  phone_verified: '電話番号を認証しました。',

  // Units of time, and how they stand beside their number
  time_format_day: '日',
  time_format_days: '日',
  time_format_hour: '時間',
  time_format_hours: '時間',
  time_format_minute: '分',
  time_format_minutes: '分',
  time_format_second: '秒',
  time_format_seconds: '秒',
  // The number and unit are joined without a space, as Japanese writes them: count 3 with unit
  // '時間' gives '3時間'. The unit must arrive as a finished word, such as one of the time_format_*
  // entries above, whose singular and plural forms are identical here.
  time_in_unit: ({ count, unit }: Values<'count' | 'unit'>) => `${count}${unit}`,

  // How long ago
  time_just_now: 'たった今',
  time_minute_ago: '1分前',
  // The count is printed exactly as passed, so any rounding has to happen before the call: 5 gives
  // '5分前', but 5.5 would give '5.5分前'.
  time_minutes_ago: ({ count }: Values<'count'>) => `${count}分前`,
  time_hour_ago: '1時間前',
  time_hours_ago: ({ count }: Values<'count'>) => `${count}時間前`,
  time_day_ago: '1日前',
  time_days_ago: ({ count }: Values<'count'>) => `${count}日前`,

  // What is shown inside a dialog or read with a camera
  qr_code: 'QRコード',
  embedded_page: 'ウェブページ',
  embedded_video: '動画',

  // Dialogs of the device
  ok: 'OK',
  copy: 'コピー',
  confirm: '確定',
  support: 'サポート',
  sign_in_with_account: 'ログインするアカウント',
  choose_date: '日付を選択',
  biometrics_not_available: 'この端末は指紋認証・顔認証に対応していません。',
  biometrics_not_enrolled: '先に、スマートフォンの設定で指紋認証か顔認証を登録してください。',
  biometrics_cancelled: '確認をキャンセルしました。',
  biometrics_failed: '認証できませんでした。もう一度お試しください。',
  'Authentication Required': 'ご本人の確認',
  'Authen by Touch ID': '指紋または顔で認証してください。',
  'Missing TouchID Key': 'この端末ではまだ認証できません。先に「設定」で指紋認証か顔認証をオンにしてください。',

  // The price chart
  chart_no_prices: '現在、価格を表示できません。自動的に再取得します。',
};
