/*
 * Holds the Turkish texts for a launchpad's project pages, its buy and sell dialogs and its order
 * book, as one constant object. Most entries are fixed strings; those that show a runtime number
 * are arrow functions that take a single object of named values and return the finished sentence
 * from a template literal. Nothing is rounded, translated or formatted on the way, so a value
 * appears exactly as the caller passes it. There is no state and no required order of calls. Both
 * imports are type-only and vanish at build time, so the English table contributes its type but
 * none of its text.
 */
import type { Translated, Values } from '@/i18n/table';
import type { launchpadMarket as english } from '../en/launchpadMarket';

/**
 * The annotation is built from the type of the English table, so a key or parameter changed there
 * has to be looked at here too. Keys are flat strings: the dots are ordinary characters, not
 * nested objects. In Turkish the percent sign stands before the number, so the first character of
 * %${percent} is literal text and a percent of 5 reads "%5 yüksek"; callers pass the bare number.
 * Counts stand after a colon or in parentheses, where no Turkish suffix has to agree with them, so
 * 0, 1 and 3 all fit the same wording, as in "Açık (3)".
 */
export const launchpadMarket: Translated<typeof english> = {
  // Used in several places
  'common.buy': 'Al',
  'common.sell': 'Sat',
  'common.login': 'Giriş yap',
  'common.confirm': 'Onaylayın:',
  'common.known-for': 'Tanındığı işler',
  'common.cancelling-order': 'Bu emri iptal etmek üzeresiniz.',
  'common.confirm-place-order': 'Henüz gerçekleşmeyen kısım cüzdanınıza geri döner.',

  // The projects
  'projects.invest-from': 'NFT fiyatı:',
  'projects.description': 'Bu proje hakkında',
  'projects.see': 'Projeyi gör',
  'projects.closed': 'Satış bitti',
  'projects.unknown': 'Bu proje hakkında yakında daha fazlasını anlatacağız.',
  'projects.trailer': 'Fragman',
  'projects.interview': 'Röportaj',
  'projects.presale.you-own': 'Sahip olduğunuz NFT:',
  'projects.presale.nft-of-this-project': '(bu proje)',
  'projects.presale.on-offer': ({ amount }: Values<'amount'>) => `Satış emirlerinizde: ${amount}.`,

  // A project's page
  'project.nft-ownership-info': 'Bir NFT ile ne alırsınız',
  'project.stats.ete-description-1':
    'Her NFT, projenin kazancından bir paydır: biletler, lisanslar ve satılan diğer her şey.',
  'project.stats.simple-calculation': "Payınız = NFT'leriniz ÷ projenin tüm NFT'leri",
  'project.stats.ete-description-2':
    'Kazanç cüzdanınıza ödenir. Bir projenin ne kadar kazanacağını, hatta kazanıp kazanmayacağını kimse vaat edemez.',
  'project.references': 'Önceki işler',
  'project.presale.sold-out': 'Tükendi',
  'project.info.about.price-per-nft': 'NFT fiyatı',
  'project.classification.nft-amount': 'Satışta olan',

  // Buying and selling
  'project.market.bid-component.ongoing': 'Satışta',
  'project.market.bid-component.sell': 'Sat',
  'project.market.buy-nft': 'NFT al',
  'project.market.sell-nft': 'NFT sat',
  'project.market.sell-dialog.total-order-price': 'Alacağınız',
  'project.market.buy-from': 'En düşük alış fiyatı',
  'project.market.sell-for': 'En yüksek satış fiyatı',
  'project.market.buy-dialog.own-price': 'Kendi fiyatımı belirle',
  'project.market.buy-dialog.total-order-price': 'Ödeyeceğiniz',
  'project.market.waits-for-price':
    'Emriniz, biri bu fiyattan kabul edene kadar bekler. O zamana kadar iptal edebilirsiniz.',
  'project.market.taken-at-once':
    'Olabildiğince çok NFT hemen, sizin fiyatınızdan veya daha iyisinden el değiştirir. Emrin kalanı, biri kabul edene kadar bekler. O zamana kadar iptal edebilirsiniz.',
  'project.market.buy-worse': ({ percent }: Values<'percent'>) => `Fiyatınız en ucuz tekliften %${percent} yüksek.`,
  'project.market.sell-worse': ({ percent }: Values<'percent'>) =>
    `Fiyatınız en iyi alıcının fiyatından %${percent} düşük.`,
  'project.market.accept-worse': 'Bu fiyatı istiyorum',
  'project.market.costs-more': 'Fiyat yükseldi. Yeni tutarı kontrol edip tekrar onaylayın.',
  'project.market.at-this-price': 'Tam olarak bunu ödersiniz. Fiyat önce yükselirse hiçbir şey alınmaz.',
  'project.market.not-enough-usdt': 'Yeterli kullanılabilir USDT bakiyeniz yok.',
  'project.market.get-usdt': 'USDT al',
  'project.presale.paid-from-wallet': "Bunu USDT cüzdanınızdan alırız ve NFT'ler hemen sizin olur.",

  // Orders
  'project.order-book.order-book': 'Emir defteri',
  'project.order-book.buyers': 'Alıcılar',
  'project.order-book.sellers': 'Satıcılar',
  'project.order-book.your-orders': 'Emirleriniz',
  'project.order-book.unit': 'Fiyat birimi',
  'project.order-book.amount-nfts': 'NFT sayısı',
  'project.order-book.buy-status-pending': ({ count }: Values<'count'>) => `Açık (${count})`,
  'project.order-book.sell-status-pending': ({ count }: Values<'count'>) => `Açık (${count})`,
  'project.order-book.status-filled': ({ count }: Values<'count'>) => `Geçmiş (${count})`,
  'project.order-book.empty-user-order-book-guest': 'Emirlerinizi görmek için giriş yapın.',
  'project.order-book.cancel-buy-order': 'Alış emri iptal edilsin mi?',
  'project.order-book.cancel-sell-order': 'Satış emri iptal edilsin mi?',
  'project.order-book.no-longer-open': 'Bu emir artık açık değil.',
  'success_message.pending-order-cancelled':
    'Emriniz iptal ediliyor. Henüz gerçekleşmeyen kısım cüzdanınıza geri döner.',
};
