import type { Translated, Values } from '@/i18n/table';
import type { launchpadMarket as english } from '../en/launchpadMarket';

/** Creative projects and their NFTs. These keys have dots; those of the app have none. */
export const launchpadMarket: Translated<typeof english> = {
  // Used in several places
  'common.buy': '購入',
  'common.sell': '売却',
  'common.login': 'ログイン',
  'common.confirm': '確定：',
  'common.known-for': '代表作',
  'common.cancelling-order': 'この注文をキャンセルしようとしています。',
  'common.confirm-place-order': 'まだ成立していない分は、ウォレットに戻ります。',

  // The projects
  'projects.invest-from': 'NFT1個の価格：',
  'projects.description': 'この作品について',
  'projects.see': '作品を見る',
  'projects.closed': '販売終了',
  'projects.unknown': 'この作品の詳細は、まもなくお知らせします。',
  'projects.trailer': '予告編',
  'projects.interview': 'インタビュー',
  'projects.presale.you-own': '保有しているNFT：',
  'projects.presale.nft-of-this-project': '（この作品）',
  'projects.presale.on-offer': ({ amount }: Values<'amount'>) => `売り注文中：${amount}。`,

  // A project's page
  'project.nft-ownership-info': 'NFTで得られるもの',
  'project.stats.ete-description-1':
    'NFT1個が、作品の収益の持ち分になります。チケット、使用許諾など、販売されるすべてが対象です。',
  'project.stats.simple-calculation': '持ち分 = 保有するNFT ÷ 作品の全NFT',
  'project.stats.ete-description-2':
    '収益はウォレットに支払われます。作品がいくらの収益を上げるか、そもそも収益が出るかは、誰にも約束できません。',
  'project.references': 'これまでの作品',
  'project.presale.sold-out': '完売',
  'project.info.about.price-per-nft': 'NFT1個の価格',
  'project.classification.nft-amount': '購入可能',

  // Buying and selling
  'project.market.bid-component.ongoing': '販売中',
  'project.market.bid-component.sell': '売却',
  'project.market.buy-nft': 'NFTを購入',
  'project.market.sell-nft': 'NFTを売却',
  'project.market.sell-dialog.total-order-price': '受け取る額',
  'project.market.buy-from': '最低購入価格',
  'project.market.sell-for': '最高売却価格',
  'project.market.buy-dialog.own-price': '自分で価格を決める',
  'project.market.buy-dialog.total-order-price': '支払う額',
  'project.market.waits-for-price': '注文は、この価格で誰かが応じるまで待機します。それまではキャンセルできます。',
  'project.market.taken-at-once':
    'できるだけ多くのNFTが、指定した価格かそれより有利な価格で、すぐに売買されます。注文の残りは、誰かが応じるまで待機します。それまではキャンセルできます。',
  'project.market.buy-worse': ({ percent }: Values<'percent'>) =>
    `指定した価格は、最も安い売値より${percent}%高くなっています。`,
  'project.market.sell-worse': ({ percent }: Values<'percent'>) =>
    `指定した価格は、最も高い買値より${percent}%安くなっています。`,
  'project.market.accept-worse': 'この価格にする',
  'project.market.costs-more': '価格が上がりました。新しい額を確認して、もう一度確定してください。',
  'project.market.at-this-price': '支払うのはこの額ちょうどです。先に価格が上がった場合は、何も購入されません。',
  'project.market.not-enough-usdt': '利用可能なUSDTが足りません。',
  'project.market.get-usdt': 'USDTを入手',
  'project.presale.paid-from-wallet': 'この額がUSDTウォレットから引き落とされ、NFTはすぐにお客様のものになります。',

  // Orders
  'project.order-book.order-book': '注文板',
  'project.order-book.buyers': '買い手',
  'project.order-book.sellers': '売り手',
  'project.order-book.your-orders': '自分の注文',
  'project.order-book.unit': '価格の単位',
  'project.order-book.amount-nfts': 'NFTの数',
  'project.order-book.buy-status-pending': ({ count }: Values<'count'>) => `未完了（${count}）`,
  'project.order-book.sell-status-pending': ({ count }: Values<'count'>) => `未完了（${count}）`,
  'project.order-book.status-filled': ({ count }: Values<'count'>) => `過去（${count}）`,
  'project.order-book.empty-user-order-book-guest': '注文を見るにはログインしてください。',
  'project.order-book.cancel-buy-order': '買い注文をキャンセルしますか？',
  'project.order-book.cancel-sell-order': '売り注文をキャンセルしますか？',
  'project.order-book.no-longer-open': 'この注文はすでに終了しています。',
  'success_message.pending-order-cancelled':
    '注文をキャンセルしています。まだ成立していない分は、ウォレットに戻ります。',
};
