import type { Translated } from '@/i18n/table';
import type { launchpadProjects as english } from '../en/launchpadProjects';

/** The creative projects: what they are about and who makes them. */
export const launchpadProjects: Translated<typeof english> = {
  'projects.banner.1': 'សាឡាង 41៖ ការឆ្លងទន្លេចុងក្រោយ',
  'projects.banner.2': 'គោមទីប្រាំបួន៖ គូរដោយដៃ',
  'projects.banner.3': 'ទើបមកថ្មី? អានការណែនាំជាមុនសិន',

  'projects.type.film': 'ភាពយន្ត',
  'projects.type.animated-film': 'ភាពយន្តគំនូរជីវចល',
  'projects.type.documentary': 'ភាពយន្តឯកសារ',
  'projects.type.album': 'អាល់ប៊ុម',
  'projects.role.studio': 'ស្ទូឌីយោ',
  'projects.role.director': 'អ្នកដឹកនាំរឿង',
  'projects.role.band': 'ក្រុមតន្ត្រី',
  'projects.role.producer': 'ផលិតករ',
  'projects.role.composer': 'តន្ត្រី',
  'projects.role.lead': 'តួឯក',
  'projects.link.site': 'គេហទំព័រ',

  'projects.link.cinemas-soon': 'ចាក់បញ្ចាំងក្នុងរោង៖ មិនទាន់កំណត់',

  'projects.ferry.name': 'សាឡាង 41',
  'projects.ferry.description-1':
    'អស់រយៈពេលសែសិបឆ្នាំ លោក Tư បានដឹកអ្នកភូមិពីរឆ្លងទន្លេ។ មួយសប្ដាហ៍ទៀត ស្ពាននឹងសម្ពោធ ហើយគ្រប់គ្នាចង់ឆ្លងសាឡាងជាលើកចុងក្រោយ។',
  'projects.ferry.description-2':
    'ថតលើសាឡាងដែលកំពុងដំណើរការ នៅតំបន់ដីសណ្ដទន្លេមេគង្គ ជាមួយអ្នកដែលរស់នៅទីនោះ។ ការថតបានចប់ហើយ៖ ប្រាក់ពី NFT ដែលអ្នកផលិតលក់ គឺសម្រាប់សំឡេង តន្ត្រី និងការដាក់បញ្ចាំងក្នុងរោង។',
  'projects.ferry.studio': 'Bến Gió',
  'projects.ferry.studio-about': 'មិត្តបួននាក់ពី Cần Thơ ដែលថតភាពយន្តខ្លីអំពីទន្លេអស់ដប់មួយឆ្នាំហើយ។ នេះជាភាពយន្តវែងដំបូងរបស់ពួកគេ។',
  'projects.ferry.director': 'Trần Mai Khuê',
  'projects.ferry.director-about': 'សរសេររឿង និងដឹកនាំ។ គាត់ធំធាត់លើទូកផ្ទះ ហើយសព្វថ្ងៃនៅតែគេងមិនលក់ បើគ្មានសំឡេងម៉ាស៊ីនទូក។',
  'projects.ferry.composer': 'Đỗ Nhật Lam',
  'projects.ferry.composer-about': 'ថតសំឡេងខ្សែពួរ ជួង និងភ្លៀង ហើយយកមកធ្វើជាតន្ត្រី។',
  'projects.ferry.lead': 'Sáu Thạnh',
  'projects.ferry.lead-about': 'អ្នកបើកសាឡាង 31 ឆ្នាំ និងតារាសម្ដែង 40 ថ្ងៃ។',

  'projects.lantern.name': 'គោមទីប្រាំបួន',
  'projects.lantern.description-1':
    'រាល់រដូវស្លឹកឈើជ្រុះ ទីក្រុងចាស់លិចទឹក ហើយរាល់រដូវស្លឹកឈើជ្រុះ An ជួសជុលគោមរបស់វា។ ឆ្នាំនេះ គោមមួយឆ្លើយតបនាង។',
  'projects.lantern.description-2': 'កៅសិបនាទី គូរដោយដៃលើក្រដាស។ ម្ភៃនាទីបានរួចរាល់ហើយ។ NFT ជួយបង់សម្រាប់ចិតសិបនាទីដែលនៅសល់។',
  'projects.lantern.studio': 'Giấy Dó',
  'projects.lantern.studio-about': 'មនុស្សដប់មួយនាក់លើបន្ទប់ក្រោមដំបូលនៅ Hội An គូរ កាត់ និងផាត់ពណ៌អ្វីៗទាំងអស់ដោយខ្លួនឯង។',
  'projects.lantern.director': 'Phan Duy Tường',
  'projects.lantern.director-about': 'បានគូរឱ្យស្ទូឌីយោផ្សេងអស់ដប់ប្រាំឆ្នាំ។ ឈ្មោះ An យកតាមឈ្មោះកូនស្រីរបស់គាត់។',

  'projects.salt.name': 'មួយឆ្នាំនៃអំបិល',
  'projects.salt.description-1': 'គ្រួសារបី ស្រែអំបិលមួយ ដប់ពីរខែ។ ភាពយន្តនេះនិយាយអំពីអាកាសធាតុ ការអត់ធ្មត់ និងតម្លៃអំបិលមួយគីឡូ។',
  'projects.salt.description-2':
    'NFT ទាំងអស់នៃភាពយន្តនេះលក់អស់ហើយ។ ម្ចាស់ NFT ចែកគ្នានូវប្រាក់ដែលរោងភាពយន្ត និងទូរទស្សន៍បង់ ហើយអាចលក់ NFT ឱ្យគ្នានៅទីនេះ។',
  'projects.salt.studio': 'Nắng Hạ',
  'projects.salt.studio-about': 'ផលិតភាពយន្តឯកសារ ដោយមិនប្រញាប់។ រឿងនេះចំណាយពេលបួនឆ្នាំ។',
  'projects.salt.director': 'Lý Thu Hạnh',
  'projects.salt.director-about': 'ថតម្នាក់ឯងជាមួយកាមេរ៉ាមួយ ហើយជួយលីអំបិលនៅថ្ងៃដែលគ្មាននរណាចង់និយាយ។',

  'projects.radio.name': 'វិទ្យុថ្ងៃភ្លៀង',
  'projects.radio.description-1': 'ចម្រៀងដប់ពីរបទពីរដូវភ្លៀងមួយ ថតលើដំបូលផ្ទះនៅ Huế។ ឮសំឡេងភ្លៀងក្នុងគ្រប់បទ។',
  'projects.radio.description-2':
    'ការលក់បានបញ្ចប់។ ម្ចាស់ NFT ចែកគ្នានូវចំណូលពីចម្រៀង នៅគ្រប់កន្លែងដែលគេចាក់វា ហើយអាចលក់ NFT របស់ខ្លួននៅទីនេះ។',
  'projects.radio.band': 'Hiên Nhà',
  'projects.radio.band-about': 'បងប្អូនស្រីបីនាក់ និងអ្នកជិតខាងម្នាក់ដែលលេងដុបបាស។',
  'projects.radio.producer': 'Võ Gia Bình',
  'projects.radio.producer-about': 'យកមីក្រូហ្វូនមក និងថង់ប្លាស្ទិកសម្រាប់គ្របពីលើវា។',
};
