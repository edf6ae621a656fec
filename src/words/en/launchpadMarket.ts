import type { Values } from '@/i18n/table';

/** Creative projects and their NFTs. These keys have dots; those of the app have none. */
export const launchpadMarket = {
  // Used in several places
  'common.buy': 'Buy',
  'common.sell': 'Sell',
  'common.login': 'Log in',
  'common.confirm': 'Confirm:',
  'common.known-for': 'Known for',
  'common.cancelling-order': "You're about to cancel this order.",
  'common.confirm-place-order': "What isn't filled yet goes back to your wallet.",

  // The projects
  'projects.invest-from': 'Price per NFT:',
  'projects.description': 'About this project',
  'projects.see': 'See the project',
  'projects.closed': 'Sale ended',
  'projects.unknown': "We'll tell you more about this project soon.",
  'projects.trailer': 'Trailer',
  'projects.interview': 'Interview',
  'projects.presale.you-own': 'NFTs you own:',
  'projects.presale.nft-of-this-project': '(this project)',
  'projects.presale.on-offer': ({ amount }: Values<'amount'>) => `In your sell orders: ${amount}.`,

  // A project's page
  'project.nft-ownership-info': 'What you get with an NFT',
  'project.stats.ete-description-1':
    'Each NFT is a share of what the project earns: tickets, licences and everything else that is sold.',
  'project.stats.simple-calculation': 'Your share = your NFTs ÷ all NFTs of the project',
  'project.stats.ete-description-2':
    'Earnings are paid into your wallet. How much a project will earn, and whether it will, no one can promise.',
  'project.references': 'Earlier work',
  'project.presale.sold-out': 'Sold out',
  'project.info.about.price-per-nft': 'Price per NFT',
  'project.classification.nft-amount': 'Available',

  // Buying and selling
  'project.market.bid-component.ongoing': 'On sale',
  'project.market.bid-component.sell': 'Sell',
  'project.market.buy-nft': 'Buy NFT',
  'project.market.sell-nft': 'Sell NFT',
  'project.market.sell-dialog.total-order-price': 'You get',
  'project.market.buy-from': 'Buy from',
  'project.market.sell-for': 'Sells for up to',
  'project.market.buy-dialog.own-price': 'Set my own price',
  'project.market.buy-dialog.total-order-price': 'You pay',
  'project.market.waits-for-price':
    'Your order waits until someone takes it at this price. You can cancel it until then.',
  'project.market.taken-at-once':
    'As many NFTs as possible change hands right away, at your price or a better one. The rest of your order waits until someone takes it. You can cancel it until then.',
  'project.market.buy-worse': ({ percent }: Values<'percent'>) => `Your price is ${percent}% above the cheapest offer.`,
  'project.market.sell-worse': ({ percent }: Values<'percent'>) => `Your price is ${percent}% below the best buyer's.`,
  'project.market.accept-worse': 'I want this price',
  'project.market.costs-more': 'The price has risen. Check the new amount, then confirm again.',
  'project.market.at-this-price': 'You pay exactly this. If the price rises first, nothing is bought.',
  'project.market.not-enough-usdt': "You don't have enough USDT available.",
  'project.market.get-usdt': 'Get USDT',
  'project.presale.paid-from-wallet': 'We take this from your USDT wallet, and the NFTs are yours right away.',

  // Orders
  'project.order-book.order-book': 'Order book',
  'project.order-book.buyers': 'Buyers',
  'project.order-book.sellers': 'Sellers',
  'project.order-book.your-orders': 'Your orders',
  'project.order-book.unit': 'Prices in',
  'project.order-book.amount-nfts': 'Number of NFTs',
  'project.order-book.buy-status-pending': ({ count }: Values<'count'>) => `Open (${count})`,
  'project.order-book.sell-status-pending': ({ count }: Values<'count'>) => `Open (${count})`,
  'project.order-book.status-filled': ({ count }: Values<'count'>) => `Past (${count})`,
  'project.order-book.empty-user-order-book-guest': 'Log in to see your orders.',
  'project.order-book.cancel-buy-order': 'Cancel buy order?',
  'project.order-book.cancel-sell-order': 'Cancel sell order?',
  'project.order-book.no-longer-open': 'This order is no longer open.',
  'success_message.pending-order-cancelled':
    "We're cancelling your order. What isn't filled yet goes back to your wallet.",
};
