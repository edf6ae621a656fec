import type { Translated, Values } from '@/i18n/table';
import type { launchpadMarket as english } from '../en/launchpadMarket';

/** Creative projects and their NFTs. These keys have dots; those of the app have none. */
export const launchpadMarket: Translated<typeof english> = {
  // Used in several places
  'common.buy': '買入',
  'common.sell': '賣出',
  'common.login': '登入',
  'common.confirm': '確認：',
  'common.known-for': '代表作',
  'common.cancelling-order': '您即將取消此訂單。',
  'common.confirm-place-order': '尚未成交的部分會退回您的錢包。',

  // The projects
  'projects.invest-from': '每個 NFT 價格：',
  'projects.description': '關於此專案',
  'projects.see': '查看專案',
  'projects.closed': '發售已結束',
  'projects.unknown': '我們很快會介紹更多關於此專案的內容。',
  'projects.trailer': '預告片',
  'projects.interview': '訪談',
  'projects.presale.you-own': '您擁有的 NFT：',
  'projects.presale.nft-of-this-project': '（此專案）',
  'projects.presale.on-offer': ({ amount }: Values<'amount'>) => `在您的賣單中：${amount}。`,

  // A project's page
  'project.nft-ownership-info': '擁有 NFT，您能得到什麼',
  'project.stats.ete-description-1': '每個 NFT 都代表專案收入的一份：門票、授權，以及售出的其他一切。',
  'project.stats.simple-calculation': '您的份額 = 您的 NFT ÷ 專案全部 NFT',
  'project.stats.ete-description-2': '收入會支付到您的錢包。專案能賺多少、會不會賺錢，沒有人能保證。',
  'project.references': '以往作品',
  'project.presale.sold-out': '已售完',
  'project.info.about.price-per-nft': '每個 NFT 價格',
  'project.classification.nft-amount': '可購數量',

  // Buying and selling
  'project.market.bid-component.ongoing': '發售中',
  'project.market.bid-component.sell': '賣出',
  'project.market.buy-nft': '買入 NFT',
  'project.market.sell-nft': '賣出 NFT',
  'project.market.sell-dialog.total-order-price': '您得到',
  'project.market.buy-from': '最低買入價',
  'project.market.sell-for': '最高賣出價',
  'project.market.buy-dialog.own-price': '自己定價',
  'project.market.buy-dialog.total-order-price': '您付款',
  'project.market.waits-for-price': '您的訂單會等待，直到有人以此價格成交。在此之前，您可以取消。',
  'project.market.taken-at-once':
    '會立即成交盡可能多的 NFT，價格為您的出價或更好。其餘部分等待他人成交。在此之前，您可以取消。',
  'project.market.buy-worse': ({ percent }: Values<'percent'>) => `您的價格比最低賣價高 ${percent}%。`,
  'project.market.sell-worse': ({ percent }: Values<'percent'>) => `您的價格比最高買價低 ${percent}%。`,
  'project.market.accept-worse': '我接受這個價格',
  'project.market.costs-more': '價格已上漲。請核對新金額，然後再次確認。',
  'project.market.at-this-price': '您支付的正是此金額。如果價格先上漲，則不會買入。',
  'project.market.not-enough-usdt': '您的 USDT 可用餘額不足。',
  'project.market.get-usdt': '取得 USDT',
  'project.presale.paid-from-wallet': '我們從您的 USDT 錢包扣款，NFT 立即歸您所有。',

  // Orders
  'project.order-book.order-book': '訂單簿',
  'project.order-book.buyers': '買家',
  'project.order-book.sellers': '賣家',
  'project.order-book.your-orders': '您的訂單',
  'project.order-book.unit': '計價單位',
  'project.order-book.amount-nfts': 'NFT 數量',
  'project.order-book.buy-status-pending': ({ count }: Values<'count'>) => `進行中（${count}）`,
  'project.order-book.sell-status-pending': ({ count }: Values<'count'>) => `進行中（${count}）`,
  'project.order-book.status-filled': ({ count }: Values<'count'>) => `已結束（${count}）`,
  'project.order-book.empty-user-order-book-guest': '登入後查看您的訂單。',
  'project.order-book.cancel-buy-order': '取消買單？',
  'project.order-book.cancel-sell-order': '取消賣單？',
  'project.order-book.no-longer-open': '此訂單已結束。',
  'success_message.pending-order-cancelled': '我們正在取消您的訂單。尚未成交的部分會退回您的錢包。',
};
