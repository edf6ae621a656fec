/*
 * Holds the French wording for the marketplace screens as one flat table: shared labels, the
 * project list, a project's page, the buying and selling dialogs and the order book. An entry is
 * either a finished string or, where a figure has to go in, a function that takes a named value
 * and returns the filled-in string. The English table is imported as a type only, so that import
 * is erased on compiling and serves just to check this table against the English one. The
 * functions keep no state and can be called in any order.
 */
import type { Translated, Values } from '@/i18n/table';
import type { launchpadMarket as english } from '../en/launchpadMarket';

/**
 * The keys are flat: 'project.market.buy-nft' is one property name with dots in it, not a path
 * through nested objects. Percentages go in as bare figures, because the text supplies the sign
 * and the direction: 3 gives "3% au-dessus" in buy-worse and "3% en dessous" in sell-worse, so a
 * negative number would contradict the words. Counts stand in brackets after their label, and zero
 * simply shows as "Ouverts (0)". Several texts promise how orders behave, for instance that the
 * unfilled part returns to the wallet, and have to change together with that behaviour.
 */
export const launchpadMarket: Translated<typeof english> = {
  // Used in several places
  'common.buy': 'Acheter',
  'common.sell': 'Vendre',
  'common.login': 'Se connecter',
  'common.confirm': 'Confirmer :',
  'common.known-for': 'Connu pour',
  'common.cancelling-order': 'Vous allez annuler cet ordre.',
  'common.confirm-place-order': "Ce qui n'est pas encore exécuté revient dans votre portefeuille.",

  // The projects
  'projects.invest-from': 'Prix par NFT :',
  'projects.description': 'À propos de ce projet',
  'projects.see': 'Voir le projet',
  'projects.closed': 'Vente terminée',
  'projects.unknown': 'Nous vous en dirons bientôt plus sur ce projet.',
  'projects.trailer': 'Bande-annonce',
  'projects.interview': 'Entretien',
  'projects.presale.you-own': 'NFT que vous possédez :',
  'projects.presale.nft-of-this-project': '(ce projet)',
  'projects.presale.on-offer': ({ amount }: Values<'amount'>) => `Dans vos ordres de vente : ${amount}.`,

  // A project's page
  'project.nft-ownership-info': 'Ce que vous recevez avec un NFT',
  'project.stats.ete-description-1':
    'Chaque NFT est une part de ce que rapporte le projet : billets, licences et tout ce qui est vendu.',
  'project.stats.simple-calculation': 'Votre part = vos NFT ÷ tous les NFT du projet',
  'project.stats.ete-description-2':
    "Les revenus sont versés dans votre portefeuille. Combien un projet rapportera, et s'il rapportera, personne ne peut le promettre.",
  'project.references': 'Travaux précédents',
  'project.presale.sold-out': 'Tout est vendu',
  'project.info.about.price-per-nft': 'Prix par NFT',
  'project.classification.nft-amount': 'Disponibles',

  // Buying and selling
  'project.market.bid-component.ongoing': 'En vente',
  'project.market.bid-component.sell': 'Vendre',
  'project.market.buy-nft': 'Acheter des NFT',
  'project.market.sell-nft': 'Vendre des NFT',
  'project.market.sell-dialog.total-order-price': 'Vous recevez',
  'project.market.buy-from': 'Achat dès',
  'project.market.sell-for': "Se vend jusqu'à",
  'project.market.buy-dialog.own-price': 'Fixer mon prix',
  'project.market.buy-dialog.total-order-price': 'Vous payez',
  'project.market.waits-for-price':
    "Votre ordre attend que quelqu'un l'accepte à ce prix. Vous pouvez l'annuler jusque-là.",
  'project.market.taken-at-once':
    "Le plus de NFT possible changent de main tout de suite, à votre prix ou à un meilleur. Le reste de votre ordre attend que quelqu'un l'accepte. Vous pouvez l'annuler jusque-là.",
  'project.market.buy-worse': ({ percent }: Values<'percent'>) =>
    `Votre prix est ${percent}% au-dessus de l'offre la moins chère.`,
  'project.market.sell-worse': ({ percent }: Values<'percent'>) =>
    `Votre prix est ${percent}% en dessous de celui du meilleur acheteur.`,
  'project.market.accept-worse': 'Je veux ce prix',
  'project.market.costs-more': 'Le prix a monté. Vérifiez le nouveau montant, puis confirmez à nouveau.',
  'project.market.at-this-price': "Vous payez exactement ceci. Si le prix monte avant, rien n'est acheté.",
  'project.market.not-enough-usdt': "Vous n'avez pas assez de USDT disponibles.",
  'project.market.get-usdt': 'Obtenir des USDT',
  'project.presale.paid-from-wallet':
    'Nous prenons ce montant dans votre portefeuille USDT, et les NFT sont à vous tout de suite.',

  // Orders
  'project.order-book.order-book': "Carnet d'ordres",
  'project.order-book.buyers': 'Acheteurs',
  'project.order-book.sellers': 'Vendeurs',
  'project.order-book.your-orders': 'Vos ordres',
  'project.order-book.unit': 'Prix en',
  'project.order-book.amount-nfts': 'Nombre de NFT',
  'project.order-book.buy-status-pending': ({ count }: Values<'count'>) => `Ouverts (${count})`,
  'project.order-book.sell-status-pending': ({ count }: Values<'count'>) => `Ouverts (${count})`,
  'project.order-book.status-filled': ({ count }: Values<'count'>) => `Passés (${count})`,
  'project.order-book.empty-user-order-book-guest': 'Connectez-vous pour voir vos ordres.',
  'project.order-book.cancel-buy-order': "Annuler l'ordre d'achat ?",
  'project.order-book.cancel-sell-order': "Annuler l'ordre de vente ?",
  'project.order-book.no-longer-open': "Cet ordre n'est plus ouvert.",
  'success_message.pending-order-cancelled':
    "Nous annulons votre ordre. Ce qui n'est pas encore exécuté revient dans votre portefeuille.",
};
