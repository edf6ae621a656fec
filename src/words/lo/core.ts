/*
 * Supplies the Lao wording shared across the app: failures, new versions, signing in, time, device
 * dialogs and the empty price chart. Plain strings stand for fixed messages, and small functions
 * put a version, a count or a unit into a sentence. The functions do no rounding and pick no
 * plural, so the caller chooses the entry and passes a value ready to show.
 */
import type { Translated, Values } from '@/i18n/table';
import type { core as english } from '../en/core';

/**
 * Some keys are quoted English phrases, such as 'Missing TouchID Key'. A key is an exact property
 * name, capitals and spaces included, so reword the Lao value and leave the key alone. other_error
 * and other_something_went_wrong hold the same sentence, so a new wording has to go into both to
 * keep them alike.
 */
export const core: Translated<typeof english> = {
  other_internal_server_error: 'ລະບົບຂອງພວກເຮົາມີບັນຫາ. ກະລຸນາລອງໃໝ່.',
  fetching_data_error: 'ໂຫຼດຂໍ້ມູນບໍ່ໄດ້. ກະລຸນາລອງໃໝ່.',

  // When something goes wrong
  other_error: 'ມີບາງຢ່າງຜິດພາດ. ກະລຸນາລອງໃໝ່.',
  other_something_went_wrong: 'ມີບາງຢ່າງຜິດພາດ. ກະລຸນາລອງໃໝ່.',
  exchange_not_reached: 'ຕິດຕໍ່ເຊີບເວີຂອງພວກເຮົາບໍ່ໄດ້. ກວດອິນເຕີເນັດ ແລ້ວລອງໃໝ່.',
  exchange_too_slow: 'ເຊີບເວີຂອງພວກເຮົາຕອບຊ້າເກີນໄປ. ກະລຸນາລອງໃໝ່.',
  network_disconnected: 'ທ່ານບໍ່ມີອິນເຕີເນັດ. ພວກເຮົາຈະເຊື່ອມຕໍ່ໃຫ້ໃໝ່ ເມື່ອອິນເຕີເນັດກັບມາ.',
  document_uploading_time_has_expired: 'ໝົດເວລາກ່ອນອັບໂຫຼດເອກະສານຂອງທ່ານແລ້ວ. ເລີ່ມໃໝ່ ເພື່ອຮັບລະຫັດໃໝ່.',
  fatal_unexpected_error_occurs: 'Vantorix ຢຸດເຮັດວຽກ',
  fatal_unexpected_error_message: 'ເກີດບັນຫາທີ່ບໍ່ຄາດຄິດ. ເປີດແອັບຄືນໃໝ່ ແລ້ວກວດເບິ່ງວ່າ ລາຍການຫຼ້າສຸດຂອງທ່ານສຳເລັດ ຫຼື ບໍ່.',
  fatal_unexpected_error_action: 'ເປີດຄືນໃໝ່',

  // A new version
  keep_app_up_to_date_message: ({ version }: Values<'version'>) => `ເວີຊັນ ${version} ພ້ອມແລ້ວ.`,
  use: 'ອັບເດດດຽວນີ້',
  // Close to keep_app_up_to_date_message, but this one says the version is ready to be installed.
  update_notice: ({ version }: Values<'version'>) => `ເວີຊັນ ${version} ພ້ອມໃຫ້ຕິດຕັ້ງແລ້ວ.`,
  button_update: 'ອັບເດດ',

  // Signing in
  account_email_is_required: 'ປ້ອນທີ່ຢູ່ອີເມວຂອງທ່ານ.',
  account_invalid_email: 'ປ້ອນທີ່ຢູ່ອີເມວໃຫ້ຄົບ ເຊັ່ນ name@example.com.',
  account_logged_in: 'ທ່ານເຂົ້າສູ່ລະບົບແລ້ວ.',
  register_or_login_to_continue: 'ເຂົ້າສູ່ລະບົບ ຫຼື ສ້າງບັນຊີ ເພື່ອສືບຕໍ່.',
  other_login_first: 'ເຂົ້າສູ່ລະບົບ ເພື່ອເປີດໜ້ານີ້.',
  session_ended: 'ທ່ານຖືກອອກຈາກລະບົບແລ້ວ. ເຂົ້າສູ່ລະບົບອີກຄັ້ງ ເພື່ອເຮັດຕໍ່ຈາກບ່ອນທີ່ຄ້າງໄວ້.',
  phone_verified: 'ເບີໂທຂອງທ່ານຢືນຢັນແລ້ວ.',

  // Units of time, and how they stand beside their number
  time_format_day: 'ມື້',
  time_format_days: 'ມື້',
  time_format_hour: 'ຊົ່ວໂມງ',
  time_format_hours: 'ຊົ່ວໂມງ',
  time_format_minute: 'ນາທີ',
  time_format_minutes: 'ນາທີ',
  time_format_second: 'ວິນາທີ',
  time_format_seconds: 'ວິນາທີ',
  // Number first, then the unit, with a space between. The caller picks the unit from the entries
  // above; singular and plural are the same word in Lao, so count 1 or 3 with time_format_day or
  // time_format_days reads equally well.
  time_in_unit: ({ count, unit }: Values<'count' | 'unit'>) => `${count} ${unit}`,

  // How long ago
  time_just_now: 'ຫວ່າງກີ້ນີ້',
  time_minute_ago: '1 ນາທີກ່ອນ',
  // Count 1 gives the same text as time_minute_ago, so a caller that skips the singular entry
  // still reads correctly in Lao.
  time_minutes_ago: ({ count }: Values<'count'>) => `${count} ນາທີກ່ອນ`,
  time_hour_ago: '1 ຊົ່ວໂມງກ່ອນ',
  // Expects whole hours already worked out: 7,200 seconds have to arrive as 2.
  time_hours_ago: ({ count }: Values<'count'>) => `${count} ຊົ່ວໂມງກ່ອນ`,
  time_day_ago: '1 ມື້ກ່ອນ',
  // Nothing here caps the count, so 400 days reads as 400 days and not as a year.
  time_days_ago: ({ count }: Values<'count'>) => `${count} ມື້ກ່ອນ`,

  // What is shown inside a dialog or read with a camera
  qr_code: 'ລະຫັດ QR',
  embedded_page: 'ໜ້າເວັບ',
  embedded_video: 'ວິດີໂອ',

  // Dialogs of the device
  ok: 'ຕົກລົງ',
  copy: 'ສຳເນົາ',
  confirm: 'ຢືນຢັນ',
  support: 'ຊ່ວຍເຫຼືອ',
  sign_in_with_account: 'ເຂົ້າສູ່ລະບົບດ້ວຍ',
  choose_date: 'ເລືອກວັນທີ',
  biometrics_not_available: 'ອຸປະກອນນີ້ບໍ່ຮອງຮັບການສະແກນລາຍນິ້ວມື ຫຼື ໃບໜ້າ.',
  biometrics_not_enrolled: 'ຕັ້ງຄ່າລາຍນິ້ວມື ຫຼື ໃບໜ້າ ໃນການຕັ້ງຄ່າຂອງໂທລະສັບກ່ອນ.',
  biometrics_cancelled: 'ຍົກເລີກການຢືນຢັນແລ້ວ.',
  biometrics_failed: 'ກວດລາຍນິ້ວມື ຫຼື ໃບໜ້າບໍ່ຜ່ານ. ກະລຸນາລອງໃໝ່.',
  'Authentication Required': 'ຢືນຢັນວ່າແມ່ນທ່ານ',
  'Authen by Touch ID': 'ໃຊ້ລາຍນິ້ວມື ຫຼື ໃບໜ້າຂອງທ່ານ.',
  'Missing TouchID Key': 'ອຸປະກອນນີ້ຍັງຢືນຢັນແທນທ່ານບໍ່ໄດ້. ເປີດໃຊ້ລາຍນິ້ວມື ຫຼື ໃບໜ້າ ໃນການຕັ້ງຄ່າກ່ອນ.',

  // The price chart
  chart_no_prices: 'ຕອນນີ້ຍັງບໍ່ມີລາຄາ. ພວກເຮົາຈະພະຍາຍາມໂຫຼດຕໍ່ໄປ.',
};
