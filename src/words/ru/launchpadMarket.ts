import type { Translated, Values } from '@/i18n/table';
import type { launchpadMarket as english } from '../en/launchpadMarket';

/** Creative projects and their NFTs. These keys have dots; those of the app have none. */
export const launchpadMarket: Translated<typeof english> = {
  // Used in several places
  'common.buy': 'Купить',
  'common.sell': 'Продать',
  'common.login': 'Войти',
  'common.confirm': 'Подтвердите:',
  'common.known-for': 'Известные работы',
  'common.cancelling-order': 'Вы отменяете эту заявку.',
  'common.confirm-place-order': 'То, что ещё не исполнено, вернётся в ваш кошелёк.',

  // The projects
  'projects.invest-from': 'Цена за NFT:',
  'projects.description': 'Об этом проекте',
  'projects.see': 'Открыть проект',
  'projects.closed': 'Продажа закончена',
  'projects.unknown': 'Скоро мы расскажем больше об этом проекте.',
  'projects.trailer': 'Трейлер',
  'projects.interview': 'Интервью',
  'projects.presale.you-own': 'Ваших NFT:',
  'projects.presale.nft-of-this-project': '(этот проект)',
  'projects.presale.on-offer': ({ amount }: Values<'amount'>) => `В ваших заявках на продажу: ${amount}.`,

  // A project's page
  'project.nft-ownership-info': 'Что вы получаете с NFT',
  'project.stats.ete-description-1':
    'Каждый NFT – доля того, что зарабатывает проект: билеты, лицензии и всё остальное, что продаётся.',
  'project.stats.simple-calculation': 'Ваша доля = ваши NFT ÷ все NFT проекта',
  'project.stats.ete-description-2':
    'Доход выплачивается в ваш кошелёк. Сколько заработает проект и заработает ли вообще, никто обещать не может.',
  'project.references': 'Прежние работы',
  'project.presale.sold-out': 'Всё продано',
  'project.info.about.price-per-nft': 'Цена за NFT',
  'project.classification.nft-amount': 'Доступно',

  // Buying and selling
  'project.market.bid-component.ongoing': 'В продаже',
  'project.market.bid-component.sell': 'Продать',
  'project.market.buy-nft': 'Купить NFT',
  'project.market.sell-nft': 'Продать NFT',
  'project.market.sell-dialog.total-order-price': 'Вы получите',
  'project.market.buy-from': 'Покупка от',
  'project.market.sell-for': 'Продажа до',
  'project.market.buy-dialog.own-price': 'Указать свою цену',
  'project.market.buy-dialog.total-order-price': 'Вы платите',
  'project.market.waits-for-price':
    'Ваша заявка ждёт, пока кто-нибудь примет её по этой цене. До этого её можно отменить.',
  'project.market.taken-at-once':
    'Все NFT, для которых есть вторая сторона, сразу переходят из рук в руки, по вашей цене или лучше. Остаток заявки ждёт, пока её кто-нибудь примет. До этого её можно отменить.',
  'project.market.buy-worse': ({ percent }: Values<'percent'>) =>
    `Ваша цена на ${percent}% выше самого дешёвого предложения.`,
  'project.market.sell-worse': ({ percent }: Values<'percent'>) =>
    `Ваша цена на ${percent}% ниже лучшей цены покупателей.`,
  'project.market.accept-worse': 'Я хочу эту цену',
  'project.market.costs-more': 'Цена выросла. Проверьте новую сумму и подтвердите ещё раз.',
  'project.market.at-this-price': 'Вы заплатите ровно столько. Если цена вырастет раньше, ничего не будет куплено.',
  'project.market.not-enough-usdt': 'У вас не хватает доступных USDT.',
  'project.market.get-usdt': 'Купить USDT',
  'project.presale.paid-from-wallet': 'Мы спишем это из вашего кошелька USDT, и NFT сразу станут вашими.',

  // Orders
  'project.order-book.order-book': 'Книга заявок',
  'project.order-book.buyers': 'Покупатели',
  'project.order-book.sellers': 'Продавцы',
  'project.order-book.your-orders': 'Ваши заявки',
  'project.order-book.unit': 'Цены в',
  'project.order-book.amount-nfts': 'Количество NFT',
  'project.order-book.buy-status-pending': ({ count }: Values<'count'>) => `Открытые (${count})`,
  'project.order-book.sell-status-pending': ({ count }: Values<'count'>) => `Открытые (${count})`,
  'project.order-book.status-filled': ({ count }: Values<'count'>) => `Прошлые (${count})`,
  'project.order-book.empty-user-order-book-guest': 'Войдите, чтобы увидеть свои заявки.',
  'project.order-book.cancel-buy-order': 'Отменить заявку на покупку?',
  'project.order-book.cancel-sell-order': 'Отменить заявку на продажу?',
  'project.order-book.no-longer-open': 'Эта заявка больше не открыта.',
  'success_message.pending-order-cancelled':
    'Мы отменяем вашу заявку. То, что ещё не исполнено, вернётся в ваш кошелёк.',
};
