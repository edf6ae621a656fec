/*
 * Collects the Khmer text shared across the app: failures, updates, signing in, time, device
 * dialogs and the price chart. Fixed strings stand beside small functions that insert a version, a
 * count or a unit. Choosing between singular and plural entries is left to the caller, as nothing
 * here inspects the count. Some biometric entries are keyed by English phrases, which must match
 * exactly.
 */
import type { Translated, Values } from '@/i18n/table';
import type { core as english } from '../en/core';

export const core: Translated<typeof english> = {
  other_internal_server_error: 'ប្រព័ន្ធរបស់យើងមានបញ្ហា។ សូមព្យាយាមម្ដងទៀត។',
  fetching_data_error: 'មិនអាចផ្ទុកទិន្នន័យបានទេ។ សូមព្យាយាមម្ដងទៀត។',

  // When something goes wrong
  other_error: 'មានបញ្ហាកើតឡើង។ សូមព្យាយាមម្ដងទៀត។',
  other_something_went_wrong: 'មានបញ្ហាកើតឡើង។ សូមព្យាយាមម្ដងទៀត។',
  exchange_not_reached: 'មិនអាចភ្ជាប់ទៅម៉ាស៊ីនមេរបស់យើងបានទេ។ សូមពិនិត្យអ៊ីនធឺណិត រួចព្យាយាមម្ដងទៀត។',
  exchange_too_slow: 'ម៉ាស៊ីនមេរបស់យើងឆ្លើយតបយឺតពេក។ សូមព្យាយាមម្ដងទៀត។',
  network_disconnected: 'អ្នកគ្មានអ៊ីនធឺណិតទេ។ យើងនឹងភ្ជាប់ឡើងវិញ ពេលមានអ៊ីនធឺណិតភ្លាម។',
  document_uploading_time_has_expired: 'អស់ពេលមុនឯកសាររបស់អ្នកបង្ហោះរួច។ សូមចាប់ផ្ដើមឡើងវិញ ដើម្បីទទួលកូដថ្មី។',
  fatal_unexpected_error_occurs: 'Vantorix ឈប់ដំណើរការ',
  fatal_unexpected_error_message: 'មានបញ្ហាដែលមិនបានរំពឹងទុក។ សូមបើកកម្មវិធីឡើងវិញ រួចពិនិត្យមើលថា អ្វីដែលអ្នកទើបធ្វើបានសម្រេចឬនៅ។',
  fatal_unexpected_error_action: 'បើកឡើងវិញ',

  // A new version
  keep_app_up_to_date_message: ({ version }: Values<'version'>) => `កំណែ ${version} មានហើយ។`,
  use: 'ធ្វើបច្ចុប្បន្នភាពឥឡូវ',
  // The version is inserted without a prefix, after the word for version: 2.4.0 gives "កំណែ 2.4.0
  // អាចដំឡើងបានហើយ។".
  update_notice: ({ version }: Values<'version'>) => `កំណែ ${version} អាចដំឡើងបានហើយ។`,
  button_update: 'ធ្វើបច្ចុប្បន្នភាព',

  // Signing in
  account_email_is_required: 'សូមបញ្ចូលអាសយដ្ឋានអ៊ីមែលរបស់អ្នក។',
  account_invalid_email: 'សូមបញ្ចូលអាសយដ្ឋានអ៊ីមែលឱ្យពេញ ដូចជា name@example.com។',
  account_logged_in: 'អ្នកបានចូលគណនីហើយ។',
  register_or_login_to_continue: 'សូមចូលគណនី ឬបង្កើតគណនី ដើម្បីបន្ត។',
  other_login_first: 'សូមចូលគណនី ដើម្បីបើកទំព័រនេះ។',
  session_ended: 'អ្នកត្រូវបានចេញពីគណនី។ សូមចូលម្ដងទៀត ដើម្បីបន្តពីកន្លែងដែលនៅសល់។',
  phone_verified: 'លេខទូរសព្ទរបស់អ្នកផ្ទៀងផ្ទាត់រួចហើយ។',

  // Units of time, and how they stand beside their number
  time_format_day: 'ថ្ងៃ',
  time_format_days: 'ថ្ងៃ',
  time_format_hour: 'ម៉ោង',
  time_format_hours: 'ម៉ោង',
  time_format_minute: 'នាទី',
  time_format_minutes: 'នាទី',
  time_format_second: 'វិនាទី',
  time_format_seconds: 'វិនាទី',
  // Joins a count to one of the unit words above, with a space between: 3 and ម៉ោង give "3 ម៉ោង".
  // Singular and plural units are identical because Khmer nouns don't change with number, yet both
  // keys must exist for callers that pick by count.
  time_in_unit: ({ count, unit }: Values<'count' | 'unit'>) => `${count} ${unit}`,

  // How long ago
  time_just_now: 'អម្បាញ់មិញ',
  time_minute_ago: '1 នាទីមុន',
  // Meant for counts above one, since time_minute_ago has the 1 written in.
  time_minutes_ago: ({ count }: Values<'count'>) => `${count} នាទីមុន`,
  time_hour_ago: '1 ម៉ោងមុន',
  time_hours_ago: ({ count }: Values<'count'>) => `${count} ម៉ោងមុន`,
  time_day_ago: '1 ថ្ងៃមុន',
  // Days are the largest unit in this group, so an older moment simply gets a bigger count: 45
  // gives "45 ថ្ងៃមុន".
  time_days_ago: ({ count }: Values<'count'>) => `${count} ថ្ងៃមុន`,

  // What is shown inside a dialog or read with a camera
  qr_code: 'កូដ QR',
  embedded_page: 'គេហទំព័រ',
  embedded_video: 'វីដេអូ',

  // Dialogs of the device
  ok: 'យល់ព្រម',
  copy: 'ចម្លង',
  confirm: 'បញ្ជាក់',
  support: 'ជំនួយ',
  sign_in_with_account: 'ចូលគណនីជា',
  choose_date: 'ជ្រើសរើសកាលបរិច្ឆេទ',
  biometrics_not_available: 'ឧបករណ៍នេះមិនអាចស្គាល់ស្នាមម្រាមដៃ ឬផ្ទៃមុខបានទេ។',
  biometrics_not_enrolled: 'សូមរៀបចំស្នាមម្រាមដៃ ឬផ្ទៃមុខ ក្នុងការកំណត់ទូរសព្ទរបស់អ្នកជាមុនសិន។',
  biometrics_cancelled: 'ការបញ្ជាក់ត្រូវបានបោះបង់។',
  biometrics_failed: 'មិនអាចសម្គាល់អ្នកបានទេ។ សូមព្យាយាមម្ដងទៀត។',
  'Authentication Required': 'បញ្ជាក់ថាជាអ្នកមែន',
  'Authen by Touch ID': 'សូមប្រើស្នាមម្រាមដៃ ឬផ្ទៃមុខរបស់អ្នក។',
  'Missing TouchID Key': 'ឧបករណ៍នេះមិនទាន់អាចបញ្ជាក់ជំនួសអ្នកបានទេ។ សូមបើកស្នាមម្រាមដៃ ឬផ្ទៃមុខ នៅក្នុងការកំណត់ជាមុនសិន។',

  // The price chart
  chart_no_prices: 'ឥឡូវមិនទាន់មានតម្លៃទេ។ យើងនឹងបន្តព្យាយាម។',
};
