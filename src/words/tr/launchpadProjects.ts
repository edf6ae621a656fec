/*
 * Holds the Turkish texts of the launchpad's projects as one flat table of plain strings, with no
 * functions or markup. Banner texts and shared labels for project types, roles and links come
 * first, then a block for each project with its name, two descriptions and the people behind it.
 * The blocks lean on the shared labels: the last part of a key such as 'projects.ferry.composer'
 * is also the last part of 'projects.role.composer', so one role label serves several projects.
 * The English table is used for its type alone.
 */
import type { Translated } from '@/i18n/table';
import type { launchpadProjects as english } from '../en/launchpadProjects';

/**
 * Keys contain dots and hyphens and so must be quoted. A person takes two entries:
 * 'projects.salt.director' is the name, 'projects.salt.director-about' the text on them, and
 * 'projects.role.director' gives the label "Yönetmen". Progress and sale status are written into
 * the prose and do not follow live data: the lantern text says 90 minutes in all, 20 done and 70
 * to go, so an update has to keep 20 + 70 = 90. Two banners repeat the names of the ferry and
 * lantern projects, so renaming either means changing its banner as well.
 */
export const launchpadProjects: Translated<typeof english> = {
  'projects.banner.1': 'Feribot 41: son bir geçiş',
  'projects.banner.2': 'Dokuzuncu Fener: elle çizildi',
  'projects.banner.3': 'Burada yeni misiniz? Önce rehberi okuyun',

  'projects.type.film': 'Film',
  'projects.type.animated-film': 'Animasyon film',
  'projects.type.documentary': 'Belgesel',
  'projects.type.album': 'Albüm',
  'projects.role.studio': 'Stüdyo',
  'projects.role.director': 'Yönetmen',
  'projects.role.band': 'Grup',
  'projects.role.producer': 'Yapımcı',
  'projects.role.composer': 'Müzik',
  'projects.role.lead': 'Başrol',
  'projects.link.site': 'Web sitesi',

  'projects.link.cinemas-soon': 'Sinemalarda: henüz belli değil',

  'projects.ferry.name': 'Feribot 41',
  'projects.ferry.description-1':
    'Tư kırk yıldır iki köyü nehrin karşısına geçiriyor. Bir hafta sonra köprü açılıyor ve herkes son bir geçiş istiyor.',
  'projects.ferry.description-2':
    "Mekong Deltası'nda, çalışan bir feribotta, orada yaşayanlarla çekildi. Çekimler bitti: yapımcıların sattığı NFT'ler ses, müzik ve sinemalara ulaşma masraflarını karşılıyor.",
  'projects.ferry.studio': 'Bến Gió',
  'projects.ferry.studio-about':
    'On bir yıldır nehir hakkında kısa filmler çeken, Cần Thơ kentinden dört arkadaş. Bu onların ilk uzun filmi.',
  'projects.ferry.director': 'Trần Mai Khuê',
  'projects.ferry.director-about': 'Yazıyor ve yönetiyor. Bir tekne evde büyüdü ve hâlâ motor sesi olmadan uyuyamıyor.',
  'projects.ferry.composer': 'Đỗ Nhật Lam',
  'projects.ferry.composer-about': 'Halatları, çanları ve yağmuru kaydedip onlardan müzik yapıyor.',
  'projects.ferry.lead': 'Sáu Thạnh',
  'projects.ferry.lead-about': '31 yıllık feribotçu, 40 günlük oyuncu.',

  'projects.lantern.name': 'Dokuzuncu Fener',
  'projects.lantern.description-1':
    'Eski kenti her sonbahar su basar ve An her sonbahar fenerleri onarır. Bu yıl biri ona yanıt verir.',
  'projects.lantern.description-2':
    "Kâğıt üzerine elle çizilmiş doksan dakika. Yirmisi bitti. Kalan yetmişini NFT'ler karşılıyor.",
  'projects.lantern.studio': 'Giấy Dó',
  'projects.lantern.studio-about':
    'Hội An kentinde bir çatı katında her şeyi kendileri çizen, kesen ve boyayan on bir kişi.',
  'projects.lantern.director': 'Phan Duy Tường',
  'projects.lantern.director-about': 'On beş yıl başka stüdyolar için çizdi. An, adını onun kızından alıyor.',

  'projects.salt.name': 'Tuzla Bir Yıl',
  'projects.salt.description-1':
    'Üç aile, bir tuz tarlası, on iki ay. Hava, sabır ve bir kilonun fiyatı üzerine bir film.',
  'projects.salt.description-2':
    "Bu filmin tüm NFT'leri satıldı. Sahipleri, sinemaların ve televizyonun ödediğini paylaşır ve NFT'lerini burada birbirlerine satabilir.",
  'projects.salt.studio': 'Nắng Hạ',
  'projects.salt.studio-about': 'Ne kadar sürerse o kadar süren belgeseller yapıyor. Bu dört yıl sürdü.',
  'projects.salt.director': 'Lý Thu Hạnh',
  'projects.salt.director-about': 'Tek başına, tek kamerayla çekti; kimsenin konuşmak istemediği günlerde tuz taşıdı.',

  'projects.radio.name': 'Yağmur Radyosu',
  'projects.radio.description-1':
    'Bir yağmur mevsiminden, Huế kentinde bir çatıda kaydedilmiş on iki şarkı. Yağmur her birinde duyulur.',
  'projects.radio.description-2':
    "Satış bitti. Sahipleri, şarkılar nerede çalınırsa çalınsın kazançlarını paylaşır ve NFT'lerini burada satabilir.",
  'projects.radio.band': 'Hiên Nhà',
  'projects.radio.band-about': 'Üç kız kardeş ve kontrbası olan bir komşu.',
  'projects.radio.producer': 'Võ Gia Bình',
  'projects.radio.producer-about': 'Mikrofonları ve üzerlerine geçirilecek naylon torbaları getirdi.',
};
