import type { Translated, Values } from '@/i18n/table';
import type { launchpadMarket as english } from '../en/launchpadMarket';

/** Creative projects and their NFTs. These keys have dots; those of the app have none. */
export const launchpadMarket: Translated<typeof english> = {
  // Used in several places
  'common.buy': 'ຊື້',
  'common.sell': 'ຂາຍ',
  'common.login': 'ເຂົ້າສູ່ລະບົບ',
  'common.confirm': 'ຢືນຢັນ:',
  'common.known-for': 'ເປັນທີ່ຮູ້ຈັກຈາກ',
  'common.cancelling-order': 'ທ່ານກຳລັງຈະຍົກເລີກຄຳສັ່ງນີ້.',
  'common.confirm-place-order': 'ສ່ວນທີ່ຍັງບໍ່ໄດ້ຊື້ຂາຍຈະກັບຄືນກະເປົາເງິນຂອງທ່ານ.',

  // The projects
  'projects.invest-from': 'ລາຄາຕໍ່ NFT:',
  'projects.description': 'ກ່ຽວກັບໂຄງການນີ້',
  'projects.see': 'ເບິ່ງໂຄງການ',
  'projects.closed': 'ປິດການຂາຍແລ້ວ',
  'projects.unknown': 'ພວກເຮົາຈະບອກທ່ານເພີ່ມກ່ຽວກັບໂຄງການນີ້ໃນໄວໆນີ້.',
  'projects.trailer': 'ວິດີໂອຕົວຢ່າງ',
  'projects.interview': 'ສຳພາດ',
  'projects.presale.you-own': 'NFT ທີ່ທ່ານມີ:',
  'projects.presale.nft-of-this-project': '(ໂຄງການນີ້)',
  'projects.presale.on-offer': ({ amount }: Values<'amount'>) => `ໃນຄຳສັ່ງຂາຍຂອງທ່ານ: ${amount}.`,

  // A project's page
  'project.nft-ownership-info': 'ມີ NFT ແລ້ວທ່ານໄດ້ຫຍັງ',
  'project.stats.ete-description-1': 'ແຕ່ລະ NFT ແມ່ນສ່ວນແບ່ງຂອງລາຍໄດ້ໂຄງການ: ຄ່າປີ້, ຄ່າລິຂະສິດ ແລະ ທຸກຢ່າງອື່ນທີ່ຂາຍໄດ້.',
  'project.stats.simple-calculation': 'ສ່ວນແບ່ງຂອງທ່ານ = NFT ຂອງທ່ານ ÷ NFT ທັງໝົດຂອງໂຄງການ',
  'project.stats.ete-description-2': 'ລາຍໄດ້ຈ່າຍເຂົ້າກະເປົາເງິນຂອງທ່ານ. ໂຄງການຈະມີລາຍໄດ້ເທົ່າໃດ, ຫຼື ຈະມີລາຍໄດ້ບໍ່, ບໍ່ມີໃຜສັນຍາໄດ້.',
  'project.references': 'ຜົນງານທີ່ຜ່ານມາ',
  'project.presale.sold-out': 'ຂາຍໝົດແລ້ວ',
  'project.info.about.price-per-nft': 'ລາຄາຕໍ່ NFT',
  'project.classification.nft-amount': 'ຍັງມີ',

  // Buying and selling
  'project.market.bid-component.ongoing': 'ກຳລັງຂາຍ',
  'project.market.bid-component.sell': 'ຂາຍ',
  'project.market.buy-nft': 'ຊື້ NFT',
  'project.market.sell-nft': 'ຂາຍ NFT',
  'project.market.sell-dialog.total-order-price': 'ທ່ານໄດ້',
  'project.market.buy-from': 'ຊື້ໄດ້ແຕ່',
  'project.market.sell-for': 'ຂາຍໄດ້ບໍ່ເກີນ',
  'project.market.buy-dialog.own-price': 'ຕັ້ງລາຄາເອງ',
  'project.market.buy-dialog.total-order-price': 'ທ່ານຈ່າຍ',
  'project.market.waits-for-price': 'ຄຳສັ່ງຂອງທ່ານລໍຖ້າຈົນມີຄົນຮັບໃນລາຄານີ້. ກ່ອນຮອດຕອນນັ້ນ ທ່ານຍົກເລີກໄດ້.',
  'project.market.taken-at-once':
    'NFT ຈະຊື້ຂາຍກັນທັນທີໃຫ້ຫຼາຍທີ່ສຸດເທົ່າທີ່ໄດ້, ໃນລາຄາຂອງທ່ານ ຫຼື ດີກວ່າ. ສ່ວນທີ່ເຫຼືອຂອງຄຳສັ່ງລໍຖ້າຈົນມີຄົນຮັບ. ກ່ອນຮອດຕອນນັ້ນ ທ່ານຍົກເລີກໄດ້.',
  'project.market.buy-worse': ({ percent }: Values<'percent'>) => `ລາຄາຂອງທ່ານສູງກວ່າລາຄາຂາຍທີ່ຖືກທີ່ສຸດ ${percent}%.`,
  'project.market.sell-worse': ({ percent }: Values<'percent'>) => `ລາຄາຂອງທ່ານຕ່ຳກວ່າລາຄາຂອງຜູ້ຊື້ທີ່ດີທີ່ສຸດ ${percent}%.`,
  'project.market.accept-worse': 'ຂ້ອຍຕ້ອງການລາຄານີ້',
  'project.market.costs-more': 'ລາຄາຂຶ້ນແລ້ວ. ກວດຈຳນວນໃໝ່, ແລ້ວຢືນຢັນອີກເທື່ອໜຶ່ງ.',
  'project.market.at-this-price': 'ທ່ານຈ່າຍເທົ່ານີ້ພໍດີ. ຖ້າລາຄາຂຶ້ນກ່ອນ, ຈະບໍ່ຊື້ຫຍັງ.',
  'project.market.not-enough-usdt': 'ທ່ານມີ USDT ທີ່ໃຊ້ໄດ້ບໍ່ພໍ.',
  'project.market.get-usdt': 'ຊື້ USDT',
  'project.presale.paid-from-wallet': 'ພວກເຮົາຕັດຈຳນວນນີ້ຈາກກະເປົາເງິນ USDT ຂອງທ່ານ, ແລະ NFT ເປັນຂອງທ່ານທັນທີ.',

  // Orders
  'project.order-book.order-book': 'ລາຍການຄຳສັ່ງ',
  'project.order-book.buyers': 'ຜູ້ຊື້',
  'project.order-book.sellers': 'ຜູ້ຂາຍ',
  'project.order-book.your-orders': 'ຄຳສັ່ງຂອງທ່ານ',
  'project.order-book.unit': 'ລາຄາເປັນ',
  'project.order-book.amount-nfts': 'ຈຳນວນ NFT',
  'project.order-book.buy-status-pending': ({ count }: Values<'count'>) => `ເປີດຢູ່ (${count})`,
  'project.order-book.sell-status-pending': ({ count }: Values<'count'>) => `ເປີດຢູ່ (${count})`,
  'project.order-book.status-filled': ({ count }: Values<'count'>) => `ຜ່ານມາ (${count})`,
  'project.order-book.empty-user-order-book-guest': 'ເຂົ້າສູ່ລະບົບເພື່ອເບິ່ງຄຳສັ່ງຂອງທ່ານ.',
  'project.order-book.cancel-buy-order': 'ຍົກເລີກຄຳສັ່ງຊື້ບໍ່?',
  'project.order-book.cancel-sell-order': 'ຍົກເລີກຄຳສັ່ງຂາຍບໍ່?',
  'project.order-book.no-longer-open': 'ຄຳສັ່ງນີ້ບໍ່ໄດ້ເປີດແລ້ວ.',
  'success_message.pending-order-cancelled': 'ພວກເຮົາກຳລັງຍົກເລີກຄຳສັ່ງຂອງທ່ານ. ສ່ວນທີ່ຍັງບໍ່ໄດ້ຊື້ຂາຍຈະກັບຄືນກະເປົາເງິນຂອງທ່ານ.',
};
