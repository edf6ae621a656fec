import type { Values } from '@/i18n/table';

export const core = {
  other_internal_server_error: 'Something went wrong on our side. Please try again.',
  fetching_data_error: 'This could not be loaded. Please try again.',

  // When something goes wrong
  other_error: 'Something went wrong. Please try again.',
  other_something_went_wrong: 'Something went wrong. Please try again.',
  exchange_not_reached: 'The exchange cannot be reached. Check your connection and try again.',
  exchange_too_slow: 'The exchange is taking too long to answer. Please try again.',
  network_disconnected: 'You are offline. We will connect again as soon as your network is back.',
  document_uploading_time_has_expired: 'The time to upload your documents is over. Start again to get a new code.',
  fatal_unexpected_error_occurs: 'Vantorix has stopped',
  fatal_unexpected_error_message: 'Something unexpected happened. Your money is safe. Restart the app to go on.',
  fatal_unexpected_error_action: 'Restart',

  // A new version
  keep_app_up_to_date_message: ({ version }: Values<'version'>) => `Version ${version} is ready.`,
  use: 'Use it now',
  update_notice: ({ version }: Values<'version'>) => `Version ${version} is ready to install.`,
  button_update: 'Update',

  // Signing in
  account_email_is_required: 'Enter your email address.',
  account_invalid_email: 'This email address is not complete. It should look like name@example.com.',
  account_logged_in: 'You are logged in.',
  register_or_login_to_continue: 'Log in or create an account to go on.',
  other_login_first: 'Log in first to open this page.',
  session_ended: 'You have been logged out. Log in again to go on where you were.',
  phone_verified: 'Your phone number is verified.',

  // Units of time, after a number
  time_format_day: 'day',
  time_format_days: 'days',
  time_format_hour: 'hour',
  time_format_hours: 'hours',
  time_format_minute: 'minute',
  time_format_minutes: 'minutes',
  time_format_second: 'second',
  time_format_seconds: 'seconds',

  // How long ago
  time_just_now: 'Just now',
  time_minute_ago: 'A minute ago',
  time_minutes_ago: ({ count }: Values<'count'>) => `${count} minutes ago`,
  time_hour_ago: 'An hour ago',
  time_hours_ago: ({ count }: Values<'count'>) => `${count} hours ago`,
  time_day_ago: 'Yesterday',
  time_days_ago: ({ count }: Values<'count'>) => `${count} days ago`,

  // What is shown inside a dialog or read with a camera
  qr_code: 'QR code',
  embedded_page: 'Page from the web',
  embedded_video: 'Video',

  // Dialogs of the device
  ok: 'OK',
  copy: 'Copy',
  confirm: 'Confirm',
  support: 'Support',
  sign_in_with_account: 'Sign in with the account of',
  biometrics_not_available: 'This device has no fingerprint or face recognition.',
  biometrics_not_enrolled: 'Set up fingerprint or face recognition in the settings of your phone first.',
  biometrics_cancelled: 'You cancelled the confirmation.',
  biometrics_failed: 'You were not recognised. Please try again.',
  'Authentication Required': 'Authentication Required',
  'Authen by Touch ID': 'Authen by Touch ID',
  'Missing TouchID Key': 'Missing TouchID Key',

  // The price chart
  chart_no_prices: 'No prices right now. We keep trying.',
};
