import type { Translated } from '@/i18n/table';
import type { launchpadProjects as english } from '../en/launchpadProjects';

/** The creative projects: what they are about and who makes them. */
export const launchpadProjects: Translated<typeof english> = {
  'projects.banner.1': 'ເຮືອບັກ 41: ຂ້າມເທື່ອສຸດທ້າຍ',
  'projects.banner.2': 'ໂຄມໄຟດວງທີເກົ້າ: ແຕ້ມດ້ວຍມື',
  'projects.banner.3': 'ຫາກໍມາບໍ່? ອ່ານຄູ່ມືກ່ອນ',

  'projects.type.film': 'ຮູບເງົາ',
  'projects.type.animated-film': 'ຮູບເງົາກາຕູນ',
  'projects.type.documentary': 'ສາລະຄະດີ',
  'projects.type.album': 'ອະລະບ້ຳ',
  'projects.role.studio': 'ສະຕູດິໂອ',
  'projects.role.director': 'ຜູ້ກຳກັບ',
  'projects.role.band': 'ວົງດົນຕີ',
  'projects.role.producer': 'ໂປຣດິວເຊີ',
  'projects.role.composer': 'ດົນຕີ',
  'projects.role.lead': 'ນັກສະແດງນຳ',
  'projects.link.site': 'ເວັບໄຊ',

  'projects.link.cinemas-soon': 'ໃນໂຮງຮູບເງົາ: ຍັງບໍ່ກຳນົດ',

  'projects.ferry.name': 'ເຮືອບັກ 41',
  'projects.ferry.description-1': 'ເປັນເວລາສີ່ສິບປີ, Tư ພາຄົນສອງບ້ານຂ້າມແມ່ນ້ຳ. ອີກໜຶ່ງອາທິດຂົວຈະເປີດ, ແລະ ທຸກຄົນຢາກຂ້າມເທື່ອສຸດທ້າຍ.',
  'projects.ferry.description-2':
    'ຖ່າຍທຳໃນເຮືອບັກທີ່ຍັງແລ່ນຢູ່ ໃນເຂດສາມຫຼ່ຽມປາກແມ່ນ້ຳຂອງ, ກັບຄົນທີ່ຢູ່ນັ້ນ. ຖ່າຍທຳສຳເລັດແລ້ວ: ເງິນຈາກ NFT ທີ່ຜູ້ສ້າງຂາຍເອງ ຈະໃຊ້ເປັນຄ່າສຽງ, ດົນຕີ ແລະ ການນຳເຂົ້າໂຮງຮູບເງົາ.',
  'projects.ferry.studio': 'Bến Gió',
  'projects.ferry.studio-about': 'ໝູ່ສີ່ຄົນຈາກ Cần Thơ ທີ່ສ້າງຮູບເງົາສັ້ນກ່ຽວກັບແມ່ນ້ຳມາສິບເອັດປີ. ນີ້ແມ່ນຮູບເງົາຍາວເລື່ອງທຳອິດ.',
  'projects.ferry.director': 'Trần Mai Khuê',
  'projects.ferry.director-about': 'ຂຽນບົດ ແລະ ກຳກັບ. ເຕີບໃຫຍ່ໃນເຮືອນແພ ແລະ ຈົນຮອດດຽວນີ້ ບໍ່ມີສຽງເຄື່ອງຈັກກໍນອນບໍ່ຫຼັບ.',
  'projects.ferry.composer': 'Đỗ Nhật Lam',
  'projects.ferry.composer-about': 'ບັນທຶກສຽງເຊືອກ, ລະຄັງ ແລະ ຝົນ, ແລ້ວເອົາມາເຮັດເປັນດົນຕີ.',
  'projects.ferry.lead': 'Sáu Thạnh',
  'projects.ferry.lead-about': 'ເປັນຄົນຂັບເຮືອບັກ 31 ປີ, ແລະ ເປັນນັກສະແດງ 40 ມື້.',

  'projects.lantern.name': 'ໂຄມໄຟດວງທີເກົ້າ',
  'projects.lantern.description-1':
    'ທຸກລະດູໃບໄມ້ຫຼົ່ນ ເມືອງເກົ່ານ້ຳຖ້ວມ, ແລະ ທຸກລະດູໃບໄມ້ຫຼົ່ນ An ສ້ອມແປງໂຄມໄຟຂອງເມືອງ. ປີນີ້ມີໂຄມໄຟດວງໜຶ່ງຕອບຄືນ.',
  'projects.lantern.description-2': 'ເກົ້າສິບນາທີ, ແຕ້ມດ້ວຍມືໃສ່ເຈ້ຍ. ສຳເລັດແລ້ວຊາວນາທີ. NFT ຈ່າຍຄ່າສ້າງອີກເຈັດສິບນາທີ.',
  'projects.lantern.studio': 'Giấy Dó',
  'projects.lantern.studio-about': 'ສິບເອັດຄົນໃນຫ້ອງໃຕ້ຫຼັງຄາໃນ Hội An ທີ່ແຕ້ມ, ຕັດ ແລະ ລົງສີທຸກຢ່າງເອງ.',
  'projects.lantern.director': 'Phan Duy Tường',
  'projects.lantern.director-about': 'ແຕ້ມໃຫ້ສະຕູດິໂອອື່ນສິບຫ້າປີ. ຊື່ An ມາຈາກຊື່ລູກສາວ.',

  'projects.salt.name': 'ໜຶ່ງປີຂອງເກືອ',
  'projects.salt.description-1': 'ສາມຄອບຄົວ, ນາເກືອໜຶ່ງຕອນ, ສິບສອງເດືອນ. ແມ່ນຮູບເງົາກ່ຽວກັບດິນຟ້າອາກາດ, ຄວາມອົດທົນ ແລະ ລາຄາຕໍ່ກິໂລ.',
  'projects.salt.description-2': 'NFT ຂອງຮູບເງົານີ້ຂາຍໝົດແລ້ວ. ເຈົ້າຂອງແບ່ງເງິນທີ່ໂຮງຮູບເງົາ ແລະ ໂທລະທັດຈ່າຍ, ແລະ ຂາຍ NFT ໃຫ້ກັນຢູ່ນີ້ໄດ້.',
  'projects.salt.studio': 'Nắng Hạ',
  'projects.salt.studio-about': 'ສ້າງສາລະຄະດີທີ່ໃຊ້ເວລາດົນເທົ່າທີ່ຕ້ອງໃຊ້. ເລື່ອງນີ້ໃຊ້ເວລາສີ່ປີ.',
  'projects.salt.director': 'Lý Thu Hạnh',
  'projects.salt.director-about': 'ຖ່າຍທຳຄົນດຽວ, ດ້ວຍກ້ອງໜ່ວຍດຽວ, ແລະ ມື້ທີ່ບໍ່ມີໃຜຢາກລົມ ກໍຊ່ວຍຫາບເກືອ.',

  'projects.radio.name': 'ວິທະຍຸສາຍຝົນ',
  'projects.radio.description-1': 'ສິບສອງເພງຈາກລະດູຝົນໜຶ່ງ, ບັນທຶກສຽງຢູ່ເທິງດາດຟ້າໃນ Huế. ທຸກເພງໄດ້ຍິນສຽງຝົນ.',
  'projects.radio.description-2': 'ປິດການຂາຍແລ້ວ. ເຈົ້າຂອງແບ່ງລາຍໄດ້ຂອງເພງ ບໍ່ວ່າເປີດຢູ່ໃສ, ແລະ ຂາຍ NFT ຢູ່ນີ້ໄດ້.',
  'projects.radio.band': 'Hiên Nhà',
  'projects.radio.band-about': 'ສາມເອື້ອຍນ້ອງ ແລະ ເພື່ອນບ້ານທີ່ຫຼິ້ນດັບເບິລເບສ.',
  'projects.radio.producer': 'Võ Gia Bình',
  'projects.radio.producer-about': 'ເອົາໄມໂຄຣໂຟນມາ, ພ້ອມຖົງຢາງໄວ້ກວມມັນ.',
};
