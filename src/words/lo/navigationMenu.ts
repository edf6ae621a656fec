/*
 * Supplies the Lao labels for the menu, the panel and the QR pages, as plain strings except for
 * menu_locked, which is a function. Keys such as 'App Version' contain spaces, so they are quoted
 * here and have to be read with brackets, spelled exactly as in the English table that types this
 * object.
 */
import type { Translated, Values } from '@/i18n/table';
import type { navigationMenu as english } from '../en/navigationMenu';

/** The phone's menu, the panel above its tabs, and the pages that only they lead to. */
export const navigationMenu: Translated<typeof english> = {
  menu_nfts: 'ໂຄງການສ້າງສັນ',
  menu_invest: 'ລົງທຶນ',
  menu_news: 'ຂ່າວ',
  menu_blog: 'ບລັອກ',
  menu_mining: 'ຂຸດ KOVRA',
  menu_pools: 'ກອງສະພາບຄ່ອງ',
  menu_public_profile: 'ໂປຣໄຟລ໌ສາທາລະນະຂອງທ່ານ',
  menu_welcome: 'ເຂົ້າສູ່ລະບົບ ເພື່ອຊື້ຂາຍ ແລະ ເບິ່ງກະເປົາເງິນຂອງທ່ານ.',
  menu_new: 'ໃໝ່',
  // Adds no unit of its own: '5 USDT' gives 'ລັອກໄວ້ 5 USDT', while a bare 5 would leave the
  // reader guessing the coin.
  menu_locked: ({ amount }: Values<'amount'>) => `ລັອກໄວ້ ${amount}`,
  menu_more: 'ເພີ່ມເຕີມ',
  menu_get_the_app: 'ດາວໂຫຼດແອັບ',
  menu_loyalty: 'ໂຄງການລູກຄ້າປະຈຳ',
  'App Version': 'ເວີຊັນແອັບ',
  'Unique ID': 'ເລກປະຈຳເຄື່ອງ',
  Device: 'ອຸປະກອນ',
  System: 'ລະບົບ',
  'FCM Token': 'ໂທເຄັນ FCM',
  'Available Features': 'ຄຸນສົມບັດທີ່ໃຊ້ໄດ້',
  'Install Source': 'ແຫຼ່ງຕິດຕັ້ງ',

  panel_new_offer: 'ລົງປະກາດ',
  panel_chart: 'ກຣາຟລາຄາ',
  panel_qr_code: 'ລະຫັດ QR',
  panel_invite: 'ຊວນໝູ່',
  panel_verify: 'ຢືນຢັນ',

  qr_your_code: 'ໃຫ້ຄົນອື່ນສະແກນລະຫັດນີ້ ເພື່ອສົ່ງ USDT ໃຫ້ທ່ານ.',
  qr_show: 'ລະຫັດຂອງຂ້ອຍ',
  qr_scan: 'ສະແກນ',
  qr_point_at_code: 'ສ່ອງກ້ອງໃສ່ລະຫັດ QR ຂອງ Vantorix.',
  qr_no_camera: 'ໃຊ້ກ້ອງຂອງທ່ານບໍ່ໄດ້. ອະນຸຍາດໃນການຕັ້ງຄ່າ ແລ້ວລອງໃໝ່.',
  invalid_qr_code: 'ລະຫັດ QR ນີ້ໃຊ້ຢູ່ນີ້ບໍ່ໄດ້',
  invalid_qr_code_description: 'ມັນບໍ່ແມ່ນລະຫັດຂອງ Vantorix. ຂໍລະຫັດອື່ນ ແລ້ວສະແກນໃໝ່.',
  qr_share: 'ແຊຣ໌ລິ້ງ',
};
