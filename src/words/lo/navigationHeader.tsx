import type { Translated } from '@/i18n/table';
import type { navigationHeader as english } from '../en/navigationHeader';

/** The website's header: its menus, the bell, and the form for support. They open by a press and load with it. */
export const navigationHeader: Translated<typeof english> = {
  buy_crypto: 'ຊື້ຫຼຽນ',
  lending: 'ກູ້ ແລະ ປ່ອຍກູ້',
  menu_learn: 'ຮູ້ຈັກຫຼຽນ',
  menu_buy_with_usd: 'ຊື້ດ້ວຍ USD',
  dashboard_menu_title: 'ກະເປົາເງິນ',
  menu_price_alerts: 'ແຈ້ງເຕືອນລາຄາ',
  dashboard_menu_total_value: 'ມູນຄ່າລວມ',
  dashboard_menu_swap_history: 'ການແລກປ່ຽນ',
  dashboard_menu_swing_history: 'ການລົງທຶນ',
  trading_history: 'ການຊື້ຂາຍ',
  view_profile: 'ເບິ່ງໂປຣໄຟລ໌',
  menu_verify_account: 'ຢືນຢັນຕົວຕົນ',
  menu_referral: 'ຊວນໝູ່',
  header_settings: 'ການຕັ້ງຄ່າ',

  setting_notifications: 'ຕັ້ງຄ່າການແຈ້ງເຕືອນ',

  customer_support_request_submitted: 'ພວກເຮົາໄດ້ຮັບຂໍ້ຄວາມຂອງທ່ານແລ້ວ. ທີມຊ່ວຍເຫຼືອຈະຕອບທາງອີເມວ.',
  chat_request_name: 'ຊື່ຂອງທ່ານ',
  chat_request_name_missing: 'ປ້ອນຊື່ຂອງທ່ານ.',
  chat_request_email: 'ອີເມວສຳລັບຮັບຄຳຕອບ',
  chat_request_content: 'ໃຫ້ພວກເຮົາຊ່ວຍຫຍັງ?',
  chat_request_content_missing: 'ບອກພວກເຮົາວ່າແມ່ນເລື່ອງຫຍັງ.',
  chat_request_another: 'ຂຽນຂໍ້ຄວາມອື່ນ',
  discover: 'ສຳຫຼວດ',
  loyalty_bronze: 'ທອງແດງ',
  loyalty_silver: 'ເງິນ',
  loyalty_gold: 'ຄຳ',
};
