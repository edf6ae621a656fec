/*
 * Supplies the Vietnamese wording for a market in project NFTs: project descriptions, buy and sell
 * dialogs, and the order book. Most entries are fixed strings; the rest are functions that put a
 * count, an amount or a percentage into a template string. None builds markup, so the table needs
 * no JSX. The wording follows an order through its life: a price is chosen, a warning may question
 * it, the order fills or waits, and an unfilled rest can be cancelled and returned to the wallet.
 */
import type { Translated, Values } from '@/i18n/table';
import type { launchpadMarket as english } from '../en/launchpadMarket';

/**
 * Keys contain dots and hyphens, so they are quoted; the table stays flat, and the dots create no
 * nesting. Functions without an annotation get their argument types from Translated. The two
 * 'worse' warnings state the direction in words, so percent is a positive number without a sign: a
 * bid of 110 against a cheapest offer of 100 passes 10 to buy-worse, and an ask of 90 against a
 * best bid of 100 passes 10 to sell-worse. The share formula gives 5 ÷ 200 = 2.5% for 5 of 200
 * NFTs.
 */
export const launchpadMarket: Translated<typeof english> = {
  // Used in several places
  'common.buy': 'Mua',
  'common.sell': 'Bán',
  'common.login': 'Đăng nhập',
  'common.confirm': 'Xác nhận:',
  'common.known-for': 'Tác phẩm nổi bật',
  'common.cancelling-order': 'Bạn sắp hủy lệnh này.',
  'common.confirm-place-order': 'Phần chưa khớp sẽ trở về ví của bạn.',

  // The projects
  'projects.invest-from': 'Giá mỗi NFT:',
  'projects.description': 'Về dự án',
  'projects.see': 'Xem dự án',
  'projects.closed': 'Đã kết thúc',
  'projects.unknown': 'Chúng tôi sẽ sớm giới thiệu thêm về dự án này.',
  'projects.trailer': 'Trailer',
  'projects.interview': 'Phỏng vấn',
  'projects.presale.you-own': 'NFT bạn có:',
  'projects.presale.nft-of-this-project': '(dự án này)',
  'projects.presale.on-offer': ({ amount }) => `Trong lệnh bán của bạn: ${amount}.`,

  // A project's page
  'project.nft-ownership-info': 'Bạn nhận được gì khi có NFT',
  'project.stats.ete-description-1':
    'Mỗi NFT là một phần doanh thu của dự án: tiền vé, tiền bản quyền và mọi khoản bán được khác.',
  'project.stats.simple-calculation': 'Phần của bạn = số NFT của bạn ÷ tổng số NFT của dự án',
  'project.stats.ete-description-2':
    'Doanh thu được trả vào ví của bạn. Không ai có thể hứa trước dự án sẽ có doanh thu hay thu được bao nhiêu.',
  'project.references': 'Tác phẩm trước đây',
  'project.presale.sold-out': 'Đã bán hết',
  'project.info.about.price-per-nft': 'Giá mỗi NFT',
  'project.classification.nft-amount': 'Khả dụng',

  // Buying and selling
  'project.market.bid-component.ongoing': 'Đang mở bán',
  'project.market.bid-component.sell': 'Bán',
  'project.market.buy-nft': 'Mua NFT',
  'project.market.sell-nft': 'Bán NFT',
  'project.market.sell-dialog.total-order-price': 'Bạn nhận được',
  'project.market.buy-from': 'Mua từ',
  'project.market.sell-for': 'Bán được tối đa',
  'project.market.buy-dialog.own-price': 'Tự đặt giá',
  'project.market.buy-dialog.total-order-price': 'Bạn trả',
  'project.market.waits-for-price':
    'Lệnh của bạn chờ đến khi có người chấp nhận giá này. Trước đó bạn có thể hủy lệnh.',
  'project.market.taken-at-once':
    'Những NFT khớp được sẽ khớp ngay, với giá của bạn hoặc tốt hơn. Phần còn lại của lệnh chờ đến khi có người chấp nhận. Trước đó bạn có thể hủy.',
  'project.market.buy-worse': ({ percent }: Values<'percent'>) => `Giá của bạn cao hơn giá bán rẻ nhất ${percent}%.`,
  'project.market.sell-worse': ({ percent }: Values<'percent'>) => `Giá của bạn thấp hơn giá mua tốt nhất ${percent}%.`,
  'project.market.accept-worse': 'Tôi muốn giá này',
  'project.market.costs-more': 'Giá đã tăng. Hãy xem số tiền mới rồi xác nhận lại.',
  'project.market.at-this-price':
    'Bạn trả đúng số tiền này. Nếu giá tăng trước khi khớp, lệnh sẽ không được thực hiện.',
  'project.market.not-enough-usdt': 'Bạn không có đủ USDT khả dụng.',
  'project.market.get-usdt': 'Nạp thêm USDT',
  'project.presale.paid-from-wallet': 'Chúng tôi trừ số tiền này từ ví USDT của bạn và NFT thuộc về bạn ngay.',

  // Orders
  'project.order-book.order-book': 'Sổ lệnh',
  'project.order-book.buyers': 'Bên mua',
  'project.order-book.sellers': 'Bên bán',
  'project.order-book.your-orders': 'Lệnh của bạn',
  'project.order-book.unit': 'Giá tính bằng',
  'project.order-book.amount-nfts': 'Số lượng NFT',
  'project.order-book.buy-status-pending': ({ count }) => `Đang chờ (${count})`,
  'project.order-book.sell-status-pending': ({ count }) => `Đang chờ (${count})`,
  'project.order-book.status-filled': ({ count }) => `Đã xong (${count})`,
  'project.order-book.empty-user-order-book-guest': 'Đăng nhập để xem lệnh của bạn.',
  'project.order-book.cancel-buy-order': 'Hủy lệnh mua?',
  'project.order-book.cancel-sell-order': 'Hủy lệnh bán?',
  'project.order-book.no-longer-open': 'Lệnh này không còn chờ khớp nữa.',
  'success_message.pending-order-cancelled': 'Đang hủy lệnh của bạn. Phần chưa khớp sẽ về lại ví.',
};
