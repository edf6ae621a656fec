import type { Translated, Values } from '@/i18n/table';
import type { launchpadMarket as english } from '../en/launchpadMarket';

/** Creative projects and their NFTs. These keys have dots; those of the app have none. */
export const launchpadMarket: Translated<typeof english> = {
  // Used in several places
  'common.buy': '买入',
  'common.sell': '卖出',
  'common.login': '登录',
  'common.confirm': '确认：',
  'common.known-for': '代表作',
  'common.cancelling-order': '您即将取消此订单。',
  'common.confirm-place-order': '尚未成交的部分会退回您的钱包。',

  // The projects
  'projects.invest-from': '每个 NFT 价格：',
  'projects.description': '关于此项目',
  'projects.see': '查看项目',
  'projects.closed': '发售已结束',
  'projects.unknown': '我们很快会介绍更多关于此项目的内容。',
  'projects.trailer': '预告片',
  'projects.interview': '访谈',
  'projects.presale.you-own': '您拥有的 NFT：',
  'projects.presale.nft-of-this-project': '（此项目）',
  'projects.presale.on-offer': ({ amount }: Values<'amount'>) => `在您的卖单中：${amount}。`,

  // A project's page
  'project.nft-ownership-info': '拥有 NFT，您能得到什么',
  'project.stats.ete-description-1': '每个 NFT 都代表项目收入的一份：门票、授权，以及售出的其他一切。',
  'project.stats.simple-calculation': '您的份额 = 您的 NFT ÷ 项目全部 NFT',
  'project.stats.ete-description-2': '收入会支付到您的钱包。项目能赚多少、会不会赚钱，没有人能保证。',
  'project.references': '以往作品',
  'project.presale.sold-out': '已售罄',
  'project.info.about.price-per-nft': '每个 NFT 价格',
  'project.classification.nft-amount': '可购数量',

  // Buying and selling
  'project.market.bid-component.ongoing': '发售中',
  'project.market.bid-component.sell': '卖出',
  'project.market.buy-nft': '买入 NFT',
  'project.market.sell-nft': '卖出 NFT',
  'project.market.sell-dialog.total-order-price': '您得到',
  'project.market.buy-from': '最低买入价',
  'project.market.sell-for': '最高卖出价',
  'project.market.buy-dialog.own-price': '自己定价',
  'project.market.buy-dialog.total-order-price': '您付款',
  'project.market.waits-for-price': '您的订单会等待，直到有人按此价格成交。在此之前，您可以取消。',
  'project.market.taken-at-once':
    '会立即成交尽可能多的 NFT，价格为您的出价或更优。其余部分等待他人成交。在此之前，您可以取消。',
  'project.market.buy-worse': ({ percent }: Values<'percent'>) => `您的价格比最低卖价高 ${percent}%。`,
  'project.market.sell-worse': ({ percent }: Values<'percent'>) => `您的价格比最高买价低 ${percent}%。`,
  'project.market.accept-worse': '我接受这个价格',
  'project.market.costs-more': '价格已上涨。请核对新金额，然后再次确认。',
  'project.market.at-this-price': '您支付的正是此金额。如果价格先上涨，则不会买入。',
  'project.market.not-enough-usdt': '您的 USDT 可用余额不足。',
  'project.market.get-usdt': '获取 USDT',
  'project.presale.paid-from-wallet': '我们从您的 USDT 钱包扣款，NFT 立即归您所有。',

  // Orders
  'project.order-book.order-book': '订单簿',
  'project.order-book.buyers': '买家',
  'project.order-book.sellers': '卖家',
  'project.order-book.your-orders': '您的订单',
  'project.order-book.unit': '计价单位',
  'project.order-book.amount-nfts': 'NFT 数量',
  'project.order-book.buy-status-pending': ({ count }: Values<'count'>) => `进行中（${count}）`,
  'project.order-book.sell-status-pending': ({ count }: Values<'count'>) => `进行中（${count}）`,
  'project.order-book.status-filled': ({ count }: Values<'count'>) => `已结束（${count}）`,
  'project.order-book.empty-user-order-book-guest': '登录后查看您的订单。',
  'project.order-book.cancel-buy-order': '取消买单？',
  'project.order-book.cancel-sell-order': '取消卖单？',
  'project.order-book.no-longer-open': '此订单已结束。',
  'success_message.pending-order-cancelled': '我们正在取消您的订单。尚未成交的部分会退回您的钱包。',
};
