/*
 * Supplies the English wording that isn't tied to one page: failures, updates, signing in, lengths
 * of time, dialogs of the device and the price chart. Fixed messages are strings, while versions
 * and counts go through small functions that insert them unchanged. There is no plural rule in
 * here: singular and plural are separate entries, and the caller picks one by the count.
 */
import type { Values } from '@/i18n/table';

/**
 * Keys written in quotes, such as 'Missing TouchID Key', have to be looked up exactly, capitals
 * and spaces included. A few keys carry the same sentence, as other_error and
 * other_something_went_wrong do; editing one leaves the other as it was.
 */
export const core = {
  other_internal_server_error: 'Something went wrong on our side. Please try again.',
  fetching_data_error: "We couldn't load this. Please try again.",

  // When something goes wrong
  other_error: 'Something went wrong. Please try again.',
  other_something_went_wrong: 'Something went wrong. Please try again.',
  exchange_not_reached: "We can't reach our servers. Check your connection and try again.",
  exchange_too_slow: 'Our servers are taking too long to respond. Please try again.',
  network_disconnected: "You're offline. We'll reconnect as soon as your network is back.",
  document_uploading_time_has_expired:
    'Time ran out before your documents were uploaded. Start again to get a new code.',
  fatal_unexpected_error_occurs: 'Vantorix stopped working',
  fatal_unexpected_error_message:
    'Something unexpected happened. Restart the app, then check whether your last step went through.',
  fatal_unexpected_error_action: 'Restart',

  // A new version
  keep_app_up_to_date_message: ({ version }: Values<'version'>) => `Version ${version} is ready.`,
  use: 'Update now',
  // Pass the bare number, since the word "Version" is already here: '2.4.0' gives 'Version 2.4.0
  // is ready to install.'
  update_notice: ({ version }: Values<'version'>) => `Version ${version} is ready to install.`,
  button_update: 'Update',

  // Signing in
  account_email_is_required: 'Enter your email address.',
  account_invalid_email: 'Enter a full email address, like name@example.com.',
  account_logged_in: "You're logged in.",
  register_or_login_to_continue: 'Log in or create an account to continue.',
  other_login_first: 'Log in to open this page.',
  session_ended: "You've been logged out. Log in again to pick up where you left off.",
  phone_verified: 'Your phone number is verified.',

  // Units of time, and how they stand beside their number
  time_format_day: 'day',
  time_format_days: 'days',
  time_format_hour: 'hour',
  time_format_hours: 'hours',
  time_format_minute: 'minute',
  time_format_minutes: 'minutes',
  time_format_second: 'second',
  time_format_seconds: 'seconds',
  // Joins the two parts and nothing more, so unit must already agree with count: 1 goes with
  // time_format_day for '1 day', 3 with time_format_days for '3 days'.
  time_in_unit: ({ count, unit }: Values<'count' | 'unit'>) => `${count} ${unit}`,

  // How long ago
  time_just_now: 'Just now',
  time_minute_ago: 'A minute ago',
  // Meant for counts from 2 up, as in '5 minutes ago'; a single minute has time_minute_ago, and
  // anything shorter fits time_just_now.
  time_minutes_ago: ({ count }: Values<'count'>) => `${count} minutes ago`,
  time_hour_ago: 'An hour ago',
  // The count isn't rounded here, so 90 minutes passed as 1.5 would read '1.5 hours ago'. Hand in
  // whole hours, from 2 up.
  time_hours_ago: ({ count }: Values<'count'>) => `${count} hours ago`,
  time_day_ago: 'A day ago',
  // Days are the largest unit in this group, so longer spans stay in days: 45 gives '45 days ago'.
  time_days_ago: ({ count }: Values<'count'>) => `${count} days ago`,

  // What is shown inside a dialog or read with a camera
  qr_code: 'QR code',
  embedded_page: 'Web page',
  embedded_video: 'Video',

  // Dialogs of the device
  ok: 'OK',
  copy: 'Copy',
  confirm: 'Confirm',
  support: 'Support',
  sign_in_with_account: 'Log in as',
  choose_date: 'Choose a date',
  biometrics_not_available: "This device doesn't support fingerprint or face recognition.",
  biometrics_not_enrolled: "Set up fingerprint or face recognition in your phone's settings first.",
  biometrics_cancelled: 'Confirmation cancelled.',
  biometrics_failed: "We couldn't recognise you. Please try again.",
  'Authentication Required': "Confirm it's you",
  'Authen by Touch ID': 'Use your fingerprint or face.',
  'Missing TouchID Key': "This device can't confirm for you yet. Turn on fingerprint or face in Settings first.",

  // The price chart
  chart_no_prices: "No prices right now. We'll keep trying.",
};
