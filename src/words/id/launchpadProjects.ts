import type { Translated } from '@/i18n/table';
import type { launchpadProjects as english } from '../en/launchpadProjects';

/** The creative projects: what they are about and who makes them. */
export const launchpadProjects: Translated<typeof english> = {
  'projects.banner.1': 'Feri 41: penyeberangan terakhir',
  'projects.banner.2': 'Lentera Kesembilan: digambar dengan tangan',
  'projects.banner.3': 'Baru di sini? Baca panduannya dulu',

  'projects.type.film': 'Film',
  'projects.type.animated-film': 'Film animasi',
  'projects.type.documentary': 'Dokumenter',
  'projects.type.album': 'Album',
  'projects.role.studio': 'Studio',
  'projects.role.director': 'Sutradara',
  'projects.role.band': 'Band',
  'projects.role.producer': 'Produser',
  'projects.role.composer': 'Musik',
  'projects.role.lead': 'Pemeran utama',
  'projects.link.site': 'Situs web',

  'projects.link.cinemas-soon': 'Di bioskop: belum ditentukan',

  'projects.ferry.name': 'Feri 41',
  'projects.ferry.description-1':
    'Selama empat puluh tahun, Tư menyeberangkan warga dua desa. Seminggu lagi jembatannya dibuka, dan semua orang ingin menyeberang untuk terakhir kali.',
  'projects.ferry.description-2':
    'Direkam di atas feri yang masih beroperasi di Delta Mekong, bersama orang-orang yang tinggal di sana. Pengambilan gambarnya sudah selesai: NFT yang dijual para pembuatnya membiayai suara, musik, dan jalan ke bioskop.',
  'projects.ferry.studio': 'Bến Gió',
  'projects.ferry.studio-about':
    'Empat sahabat dari Cần Thơ yang selama sebelas tahun membuat film pendek tentang sungai. Ini film panjang pertama mereka.',
  'projects.ferry.director': 'Trần Mai Khuê',
  'projects.ferry.director-about':
    'Penulis dan sutradara. Ia besar di rumah perahu dan sampai sekarang tidak bisa tidur tanpa suara mesin.',
  'projects.ferry.composer': 'Đỗ Nhật Lam',
  'projects.ferry.composer-about': 'Merekam tali, lonceng, dan hujan, lalu menjadikannya musik.',
  'projects.ferry.lead': 'Sáu Thạnh',
  'projects.ferry.lead-about': 'Tukang feri selama 31 tahun, dan aktor selama 40 hari.',

  'projects.lantern.name': 'Lentera Kesembilan',
  'projects.lantern.description-1':
    'Setiap musim gugur kota tua itu banjir, dan setiap musim gugur An memperbaiki lenteranya. Tahun ini, salah satunya menjawab.',
  'projects.lantern.description-2':
    'Sembilan puluh menit, digambar dengan tangan di atas kertas. Dua puluh menit sudah selesai. NFT-nya membiayai tujuh puluh menit sisanya.',
  'projects.lantern.studio': 'Giấy Dó',
  'projects.lantern.studio-about':
    'Sebelas orang di sebuah loteng di Hội An yang menggambar, memotong, dan mewarnai semuanya sendiri.',
  'projects.lantern.director': 'Phan Duy Tường',
  'projects.lantern.director-about':
    'Lima belas tahun menggambar untuk studio lain. Nama An diambil dari nama putrinya.',

  'projects.salt.name': 'Setahun Garam',
  'projects.salt.description-1':
    'Tiga keluarga, satu tambak garam, dua belas bulan. Film tentang cuaca, kesabaran, dan harga sekilo garam.',
  'projects.salt.description-2':
    'Semua NFT film ini sudah terjual. Pemiliknya berbagi hasil dari bioskop dan televisi, dan bisa saling menjual NFT mereka di sini.',
  'projects.salt.studio': 'Nắng Hạ',
  'projects.salt.studio-about': 'Membuat dokumenter selama waktu yang dibutuhkan. Yang ini butuh empat tahun.',
  'projects.salt.director': 'Lý Thu Hạnh',
  'projects.salt.director-about':
    'Merekam sendirian, dengan satu kamera, dan ikut memikul garam pada hari-hari saat tidak ada yang mau bicara.',

  'projects.radio.name': 'Radio Hujan',
  'projects.radio.description-1':
    'Dua belas lagu dari satu musim hujan, direkam di atas atap di Huế. Suara hujan terdengar di setiap lagunya.',
  'projects.radio.description-2':
    'Penjualannya sudah berakhir. Pemiliknya berbagi hasil lagu di mana pun diputar, dan bisa menjual NFT mereka di sini.',
  'projects.radio.band': 'Hiên Nhà',
  'projects.radio.band-about': 'Tiga saudari dan seorang tetangga dengan kontrabas.',
  'projects.radio.producer': 'Võ Gia Bình',
  'projects.radio.producer-about': 'Membawa mikrofon, dan kantong plastik untuk menutupinya.',
};
