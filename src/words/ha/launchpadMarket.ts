import type { Translated, Values } from '@/i18n/table';
import type { launchpadMarket as english } from '../en/launchpadMarket';

/** Creative projects and their NFTs. These keys have dots; those of the app have none. */
export const launchpadMarket: Translated<typeof english> = {
  // Used in several places
  'common.buy': 'Saya',
  'common.sell': 'Sayar',
  'common.login': 'Shiga',
  'common.confirm': 'Ku tabbatar:',
  'common.known-for': 'An san shi da',
  'common.cancelling-order': 'Kuna gab da soke wannan oda.',
  'common.confirm-place-order': 'Abin da ba a cika ba tukuna zai koma wallet ɗinku.',

  // The projects
  'projects.invest-from': 'Farashin NFT ɗaya:',
  'projects.description': 'Game da wannan aiki',
  'projects.see': 'Duba aikin',
  'projects.closed': 'Sayarwa ta ƙare',
  'projects.unknown': 'Za mu ƙara gaya muku game da wannan aiki nan ba da daɗewa ba.',
  'projects.trailer': 'Trailer',
  'projects.interview': 'Hira',
  'projects.presale.you-own': 'NFTs ɗinku:',
  'projects.presale.nft-of-this-project': '(wannan aiki)',
  'projects.presale.on-offer': ({ amount }: Values<'amount'>) => `A odarku ta sayarwa: ${amount}.`,

  // A project's page
  'project.nft-ownership-info': 'Abin da za ku samu da NFT',
  'project.stats.ete-description-1':
    'Kowane NFT kaso ne na abin da aikin yake samu: tikiti, lasisi da duk abin da ake sayarwa.',
  'project.stats.simple-calculation': 'Kasonku = NFTs ɗinku ÷ duk NFTs na aikin',
  'project.stats.ete-description-2':
    'Ana biyan ribar a wallet ɗinku. Nawa aikin zai samu, ko zai samu, ba wanda zai iya yin alkawari.',
  'project.references': 'Ayyukan baya',
  'project.presale.sold-out': 'An sayar da duka',
  'project.info.about.price-per-nft': 'Farashin NFT ɗaya',
  'project.classification.nft-amount': 'Akwai',

  // Buying and selling
  'project.market.bid-component.ongoing': 'Ana sayarwa',
  'project.market.bid-component.sell': 'Sayar',
  'project.market.buy-nft': 'Sayi NFT',
  'project.market.sell-nft': 'Sayar da NFT',
  'project.market.sell-dialog.total-order-price': 'Za ku samu',
  'project.market.buy-from': 'Saya daga',
  'project.market.sell-for': 'Ana sayarwa har zuwa',
  'project.market.buy-dialog.own-price': 'Saka farashina',
  'project.market.buy-dialog.total-order-price': 'Za ku biya',
  'project.market.waits-for-price':
    'Odarku za ta jira har sai wani ya karɓe ta a wannan farashi. Za ku iya soke ta kafin nan.',
  'project.market.taken-at-once':
    'Za a yi cinikin NFTs iya yadda zai yiwu nan take, a farashinku ko wanda ya fi shi kyau. Sauran odarku za ta jira har sai wani ya karɓe ta. Za ku iya soke ta kafin nan.',
  'project.market.buy-worse': ({ percent }: Values<'percent'>) => `Farashinku ya fi na mafi arha da ${percent}%.`,
  'project.market.sell-worse': ({ percent }: Values<'percent'>) =>
    `Farashinku ya yi ƙasa da na mai saye mafi kyau da ${percent}%.`,
  'project.market.accept-worse': 'Ina son wannan farashi',
  'project.market.costs-more': 'Farashin ya hau. Ku duba sabon adadin, sannan ku sake tabbatarwa.',
  'project.market.at-this-price': 'Daidai wannan za ku biya. Idan farashin ya hau kafin nan, ba za a saya komai ba.',
  'project.market.not-enough-usdt': 'USDT da za ku iya amfani da shi yanzu bai isa ba.',
  'project.market.get-usdt': 'Samu USDT',
  'project.presale.paid-from-wallet':
    'Za mu cire wannan daga wallet ɗinku na USDT, kuma NFTs ɗin za su zama naku nan take.',

  // Orders
  'project.order-book.order-book': 'Jerin oda',
  'project.order-book.buyers': 'Masu saye',
  'project.order-book.sellers': 'Masu sayarwa',
  'project.order-book.your-orders': 'Odarku',
  'project.order-book.unit': 'Farashi da',
  'project.order-book.amount-nfts': 'Yawan NFTs',
  'project.order-book.buy-status-pending': ({ count }: Values<'count'>) => `Suna jira (${count})`,
  'project.order-book.sell-status-pending': ({ count }: Values<'count'>) => `Suna jira (${count})`,
  'project.order-book.status-filled': ({ count }: Values<'count'>) => `Na baya (${count})`,
  'project.order-book.empty-user-order-book-guest': 'Ku shiga don ganin odarku.',
  'project.order-book.cancel-buy-order': 'A soke odar saye?',
  'project.order-book.cancel-sell-order': 'A soke odar sayarwa?',
  'project.order-book.no-longer-open': 'Wannan oda ta riga ta ƙare.',
  'success_message.pending-order-cancelled': 'Muna soke odarku. Abin da ba a cika ba tukuna zai koma wallet ɗinku.',
};
