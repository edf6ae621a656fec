/*
 * Holds the French wording for a single offer and the trader behind it: price and fees, limits,
 * protection, the reasons why an offer can't be taken, and the trader's profile. Whichever key is
 * read, the result is text, either directly or from a function that fills in named values; no
 * entry builds markup. The caller decides which sentence fits the reader's side, the payment
 * method and the state of the offer, since no entry tests anything itself.
 */
import type { Translated, Values } from '@/i18n/table';
import type { p2pOffer as english } from '../en/p2pOffer';

/**
 * Some sentences are stored twice under differently styled keys, such as profile_block_explanation
 * and blockExplanation, or profile_error_blocking and profileErrorBlocking. Change both, or the
 * same action will be explained in two ways.
 */
export const p2pOffer: Translated<typeof english> = {
  // An offer on its own page
  offer_price_with_fee: ({ coin }: Values<'coin'>) => `Prix pour 1 ${coin}, frais inclus`,
  // No currency is added after the price, so the value has to bring its own: "100 EUR" and 1 give
  // "100 EUR avant les frais de 1%".
  offer_price_without_fee: ({ price, percent }: Values<'price' | 'percent'>) =>
    `${price} avant les frais de ${percent}%`,
  // No plus sign or word for "above" is added. The value must carry its sign, as in "+2" for "+2%
  // par rapport au marché"; a bare 2 leaves the direction open. For no difference there is
  // offer_price_as_market.
  offer_price_to_market: ({ percent }: Values<'percent'>) => `${percent}% par rapport au marché`,
  offer_price_as_market: 'Au prix du marché',
  offer_you_pay_by: 'Vous payez par',
  offer_you_are_paid_by: 'On vous paie par',
  offer_whole_trade_takes: 'Durée habituelle de la transaction',
  // "min" has no plural form, so 1 and 30 need no separate wording.
  offer_minutes_to_pay: ({ minutes }: Values<'minutes'>) => `${minutes} min`,
  offer_available: 'Disponible',
  offer_still_wanted: "L'acheteur veut encore",
  offer_see_profile: 'Profil',
  // "mis", "bloqués" and "ils" all agree with the coin as a masculine plural. Replacing the coin
  // by "cryptos", which is feminine, means changing each of them.
  explain: ({ coin }: Values<'coin'>) =>
    `Au début d'une transaction, les ${coin} que vous achetez quittent le portefeuille du vendeur et sont mis sous séquestre chez Vantorix. Ils y restent bloqués jusqu'à ce que la transaction soit confirmée ou annulée : le vendeur ne peut donc pas les reprendre pendant que vous payez.`,
  // For payments that a person has to confirm. The last sentence matters because coins are not
  // locked merely by looking at an offer.
  offer_buyer_protection: ({ coin }: Values<'coin'>) =>
    `Nous bloquons les ${coin} du vendeur jusqu'à la confirmation du paiement. Payez seulement quand la transaction vous le demande.`,
  // Here the trigger is a report from the seller's bank, so this text fits only offers whose
  // receiving account is connected that way.
  offer_automatic_buyer_protection: ({ coin }: Values<'coin'>) =>
    `Nous bloquons les ${coin} du vendeur. Vous les recevez automatiquement quand sa banque nous informe de votre paiement. Payez seulement quand la transaction vous le demande.`,
  // For wallet payments: coins and money change hands at the same moment, so no confirmation by
  // the seller is mentioned.
  offer_wallet_seller_protection: ({ coin }: Values<'coin'>) =>
    `Vos ${coin} ne partent chez l'acheteur qu'au moment où son argent arrive dans votre portefeuille.`,
  // Names both parties who can confirm a payment, the seller and customer service. Dropping the
  // second would make a release decided in a dispute look like a broken promise.
  offer_seller_protection: ({ coin }: Values<'coin'>) =>
    `L'acheteur ne reçoit vos ${coin} qu'une fois le paiement confirmé par vous ou par notre service client.`,

  // How much to trade
  offer_you_pay: 'Vous payez',
  offer_you_send: 'Vous envoyez',
  offer_you_receive: 'Vous recevez',
  // The currency is written once, after the upper limit, so both limits are bare amounts: 10, 500
  // and EUR give "De 10 à 500 EUR par transaction".
  offer_limits_range: ({ min, max, currency }: Values<'min' | 'max' | 'currency'>) =>
    `De ${min} à ${max} ${currency} par transaction`,
  // Repeats the limits in the error, so it must get the same pair as offer_limits_range. "de 10 à
  // 500" includes both ends, so 10 and 500 themselves should be accepted.
  offer_amount_out_of_limits: ({ min, max, currency }: Values<'min' | 'max' | 'currency'>) =>
    `Saisissez un montant de ${min} à ${max} ${currency}.`,
  // "déjà déduit" means that the figure shown as received is net of tax. With 100 before tax and 3
  // withheld, the text fits beside 97.
  offer_tax_withheld: ({ amount, currency }: Values<'amount' | 'currency'>) =>
    `L'impôt de ${amount} ${currency} est déjà déduit de ce que vous recevez.`,
  offer_agree: "J'accepte les conditions",
  offer_agree_first: 'Acceptez les conditions pour continuer.',
  // The amount is the money paid, not the quantity of coins: "Acheter pour 50 EUR".
  offer_buy_for: ({ amount, currency }: Values<'amount' | 'currency'>) => `Acheter pour ${amount} ${currency}`,
  // Also counted in money, so switching sides doesn't change the unit of the amount.
  offer_sell_for: ({ amount, currency }: Values<'amount' | 'currency'>) => `Vendre pour ${amount} ${currency}`,
  offer_login_keeps_amount: "Vous allez d'abord vous connecter. Vous n'aurez pas à saisir le montant de nouveau.",
  offer_price_warning: 'Vérifiez le prix',

  // Paying from the wallet
  offer_wallet_lacks_money: ({ amount, currency }: Values<'amount' | 'currency'>) =>
    `Il manque ${amount} ${currency} dans votre portefeuille ${currency} pour cette transaction.`,
  // The amount to top up, to be kept in step with the shortfall named in the entry above. If 100
  // EUR is due and the wallet holds 30, both say 70.
  offer_deposit_money: ({ amount, currency }: Values<'amount' | 'currency'>) => `Déposer ${amount} ${currency}`,
  offer_finish_deposit: 'Terminer votre dépôt',

  // Why an offer cannot be taken
  offer_gone: "Cette annonce n'existe plus.",
  offer_not_loaded: 'Impossible de charger cette annonce. Vérifiez votre connexion et réessayez.',
  offer_see_others: "Voir d'autres annonces",
  offer_switched_off: 'Cette annonce est fermée pour le moment.',
  offer_user_barred:
    'Votre compte ne peut ni acheter ni vendre pour le moment. Notre service client peut vous dire pourquoi.',
  offer_is_yours_off: "C'est votre annonce. Elle est désactivée : personne ne peut y répondre.",
  offer_asks_for_documents:
    "Vous vérifiez d'abord votre identité. L'envoi de vos documents prend quelques minutes, puis nous les vérifions.",
  offer_documents_in_review:
    "Vos documents sont encore en cours de vérification. Vous pourrez acheter et vendre dès qu'ils seront acceptés.",
  // The buyer's counterpart to offer_wallet_seller_protection; both describe one simultaneous
  // exchange and should change together.
  offer_wallet_buyer_protection: ({ coin }: Values<'coin'>) =>
    `Vous payez depuis votre portefeuille et recevez les ${coin} au même moment.`,
  offer_is_yours: "C'est votre annonce : vous ne pouvez pas y répondre vous-même.",
  offer_change: "Modifier l'annonce",

  // Who a trader is
  trader_about: ({ username }: Values<'username'>) => `À propos de ${username}`,
  trader_country: 'Pays',
  trader_phone: 'Numéro de téléphone',
  trader_documents: "Document d'identité",
  trader_bank: 'Compte bancaire',
  trader_peers: "Confiance d'autres utilisateurs",
  trader_bank_known: 'Enregistré',
  trader_verified: 'Vérifié',
  trader_not_verified: 'Non vérifié',
  trader_in_review: 'En cours de vérification',
  trader_rejected: 'Refusé',
  trader_vouched_for: 'Oui',
  trader_not_vouched_for: 'Pas encore',
  trader_good_reviews: 'Bons avis',
  trader_positive: 'Bien',
  trader_neutral: 'Moyen',
  trader_negative: 'Mal',
  // A noun with a colon, where "inscrit" or "inscrite" would need the trader's gender. It starts
  // in lower case, so it suits the middle of a line.
  trader_since: ({ date }: Values<'date'>) => `inscription : ${date}`,
  trader_no_volume: 'Aucune transaction pour le moment',

  // Around an offer and its trader
  offer_title_v2: ({ giftCardType, currency }: Values<'giftCardType' | 'currency'>) =>
    `· ${giftCardType} · ${currency}`,
  // The text has to make sense away from the site, so it carries the coin's name, its code and the
  // price with currency. The type goes in brackets as a loose label and needs no agreement with
  // the words around it.
  offer_sharing_text: ({
    offerType,
    coinName,
    coinCurrency,
    pricePerCoin,
    currency,
  }: Values<'offerType' | 'coinName' | 'coinCurrency' | 'pricePerCoin' | 'currency'>) =>
    `Annonce d'un utilisateur (${offerType}) : ${coinName} (${coinCurrency}) sur Vantorix, ${pricePerCoin} ${currency}`,
  // Concerns what is left in the offer, not what the reader typed: with 5 left and a smallest
  // trade of 10, no amount would work, so the text sends the reader to another offer.
  offer_detail_total_smaller_than_min_amount: ({ coin_currency }: Values<'coin_currency'>) =>
    `Il ne reste pas assez de ${coin_currency} dans cette annonce pour sa plus petite transaction. Choisissez une autre annonce en ${coin_currency}.`,
  // The percentage is measured from the buyer's price, not from the market. A bid of 80 against a
  // market of 100 means the market is 25% higher, although the bid is only 20% below it. The value
  // must use the same base.
  low_bid_rate_confirmation: ({ percent }: Values<'percent'>) =>
    `Le prix du marché est supérieur de plus de ${percent}% à celui de cet acheteur. Vendre quand même ?`,
  // Here the base is the market price: 120 against a market of 100 is 20% above. The wording says
  // "plus de", so the value is a threshold that was passed and not the exact gap.
  high_ask_rate_confirmation: ({ percent }: Values<'percent'>) =>
    `Ce vendeur demande plus de ${percent}% au-dessus du prix du marché. Acheter quand même ?`,
  profile_block: 'Bloquer',
  profile_blocked: 'Vous avez bloqué cet utilisateur.',
  profile_block_explanation: "Vous ne verrez plus les annonces l'un de l'autre.",
  profile_unblock: 'Débloquer',
  profile_unblock_explanation:
    "Vous verrez de nouveau les annonces l'un de l'autre, sauf si cet utilisateur vous bloque aussi.",
  profile_error_blocking: "Cela n'a pas fonctionné. Réessayez.",
  unblock: 'Débloquer',
  blockExplanation: "Vous ne verrez plus les annonces l'un de l'autre.",
  unblockExplanation: "Vous verrez de nouveau les annonces l'un de l'autre, sauf si cet utilisateur vous bloque aussi.",
  tradeVolume: 'Volume des transactions',
  tradeCount: 'Transactions terminées',
  partnerCount: 'Acheteurs et vendeurs différents',
  // "sur" needs no elision, so the username may begin with a vowel or a digit.
  feedbackFor: ({ username }: Values<'username'>) => `Avis sur ${username}`,
  certify_this_account: 'Je connais cette personne et lui fais confiance',
  certified_this_account: 'Vous faites confiance à cette personne',
  certify_explanation: "D'autres s'y fient. Dites-le seulement si vous connaissez vraiment cette personne.",
  offer_payment_time: 'Délai pour payer',
  offers_out_of_sight: 'Personne ne verra vos annonces tant que vous ne pourrez pas de nouveau acheter et vendre.',
  offers_all_paused:
    'Personne ne peut répondre à vos annonces en ce moment. Activez-en une pour recevoir des transactions.',
  offer_more: 'Plus pour cette annonce',
  number_of_uncompleted_trade_tooltip: 'Transactions commencées mais pas encore terminées.',

  price_included_fee: 'Les prix incluent les frais.',
  blockedAccounts: 'Utilisateurs bloqués',
  profileErrorBlocking: "Cela n'a pas fonctionné. Réessayez.",
};
