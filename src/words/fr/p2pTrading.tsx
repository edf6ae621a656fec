/*
 * Supplies the French wording around peer-to-peer trading: opening a trade, quick orders, trade
 * lists, chat, deposits, publishing offers and payment details. It is a flat object of strings and
 * small functions that neither format nor choose; amounts, percentages and names are dropped in as
 * they arrive. Plain values fill template strings, and values typed as Nodes fill JSX. Many
 * entries form mirrored pairs, for buyer and seller or deposit and withdrawal, and the caller must
 * pick the right half. Whether a value has to bring its own currency or percent sign differs from
 * entry to entry, so the sentence has to be checked before a call is changed.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ButtonName, VText } from '@/ui/markup';
import { openTradingPolicy } from '@/ui/markup/addresses';
import type { p2pTrading as english } from '../en/p2pTrading';

/**
 * The object is typed against the English table, of which only the type is used here. A key or
 * placeholder renamed there has to be renamed here as well, and in the calls that use it.
 */
export const p2pTrading: Translated<typeof english> = {
  // Before a trade opens
  account_phone_is_required: 'Vérifiez votre numéro de téléphone pour ouvrir cette transaction.',
  account_verification_is_required_to_buy: 'Vérifiez votre identité pour ouvrir cette transaction.',
  trade_require_kyc_message: 'Vérifiez votre identité pour ouvrir cette transaction.',
  buyer_sending_bank_name_label: 'De quelle banque allez-vous payer ?',
  buyer_sending_bank_name_confirming_label:
    "Ma banque n'est pas celle du vendeur. Je comprends que l'argent peut n'arriver que le prochain jour ouvré.",
  other_bank: 'Autre banque',
  choose_transfer_bank: 'Choisissez votre banque',
  choose_transfer_bank_description:
    "Nous vous montrerons le compte du vendeur qui convient le mieux à votre banque, pour que l'argent arrive plus vite.",
  deposit_from_bank_name: 'Payer depuis',
  // Covers a failure while a buyer or seller was being looked for. The code is shown exactly as
  // received, because it is what the user passes on to support.
  trade_created_error: ({ errorCode }: Nodes<'errorCode'>) => (
    <VText>
      Un problème est survenu pendant que nous cherchions un acheteur ou un vendeur. S'il se répète, donnez cette
      référence à notre service client : <VText bold>{errorCode}</VText>.
    </VText>
  ),

  trade_change_amount: 'Modifier le montant',
  trade_buying_from: ({ username }: Values<'username'>) => `Achat auprès de ${username}`,
  trade_selling_to: ({ username }: Values<'username'>) => `Vente à ${username}`,
  trade_how_it_goes: 'Comment cela se passe',
  trade_ready_to_open: "La transaction peut s'ouvrir",
  trade_open: 'Ouvrir la transaction',
  // The buyer is promised an order of events: the seller's coins are locked when the trade starts,
  // and payment is asked for after that. For a trade that still waits for wallet money,
  // trade_wallet_can_wait has the wording.
  trade_coin_locked_for_you: ({ coin }: Values<'coin'>) =>
    `Nous bloquons les ${coin} du vendeur pour vous quand la transaction commence. Payez seulement quand la transaction vous le demande.`,
  // The seller's view of the same lock. It names two ways a payment can be confirmed, by the
  // seller or by support in a dispute, and the coins reach the buyer only after one of them.
  trade_your_coin_locked: ({ coin }: Values<'coin'>) =>
    `Nous bloquons vos ${coin} avant que l'acheteur ne paie. L'acheteur ne les reçoit qu'une fois le paiement confirmé : par vous ou, en cas de litige, par notre service client.`,
  trade_pay_from_own_account:
    'Payez depuis un compte à votre nom, et ne parlez pas de cryptomonnaies dans le motif du virement.',
  trade_do_not_explain_again: "J'ai compris. Ne plus afficher.",
  // Opening the trade is itself the payment here, so the reader must see this before pressing the
  // button. The amount brings its currency: 50 EUR gives "débité de 50 EUR".
  trade_wallet_pays_now: ({ money }: Values<'money'>) =>
    `Votre portefeuille est débité de ${money} dès que vous ouvrez la transaction.`,
  trade_wallet_gets_coin: ({ coin }: Values<'coin'>) =>
    `Vous recevez les ${coin} tout de suite. Il n'y a rien d'autre à payer.`,
  // Pass minutes as a bare number, since the unit is in the text: 15 gives "jusqu'à 15 minutes".
  // The coins are not locked during this wait, the opposite of what trade_coin_locked_for_you
  // promises, so the two do not belong together.
  trade_wallet_can_wait: ({ minutes }: Values<'minutes'>) =>
    `S'il n'y a pas assez dans votre portefeuille, la transaction attend votre argent jusqu'à ${minutes} minutes. D'ici là, les cryptos ne sont pas bloquées pour vous.`,
  // In a trade paid by wallet the seller has no release step. Where the seller must confirm the
  // payment, trade_your_coin_locked applies instead.
  trade_wallet_coin_goes: ({ coin }: Values<'coin'>) =>
    `Vos ${coin} vont automatiquement à l'acheteur. Vous n'avez pas à les lui remettre.`,
  trade_wallet_gets_money: ({ money }: Values<'money'>) =>
    `Vous recevez ${money} dans votre portefeuille, depuis celui de l'acheteur.`,
  // The seller's half of trade_wallet_can_wait: as long as the buyer's money is missing, the coins
  // still belong to the seller.
  trade_wallet_buyer_can_wait: ({ minutes, coin }: Values<'minutes' | 'coin'>) =>
    `S'il n'y a pas assez dans le portefeuille de l'acheteur, la transaction attend l'argent jusqu'à ${minutes} minutes. D'ici là, vos ${coin} restent à vous.`,
  trade_wallet_pay: ({ money }: Values<'money'>) => `Payer ${money} maintenant`,
  // coins holds the figure and its unit together, as in "Vendre 0.5 BTC", while coin in the other
  // entries is the name alone.
  trade_wallet_sell: ({ coins }: Values<'coins'>) => `Vendre ${coins}`,
  trade_card_to_pay_with: 'Avec quelle carte cadeau allez-vous payer ?',
  trade_card_to_get: 'Quelle carte cadeau voulez-vous ?',
  // The same lock as in trade_coin_locked_for_you, but the buyer hands over a gift card code, so
  // the warning is about sending the code too early.
  trade_card_coin_locked_for_you: ({ coin }: Values<'coin'>) =>
    `Nous bloquons les ${coin} du vendeur pour vous quand la transaction commence. Envoyez le code seulement quand la transaction vous le demande.`,
  trade_card_send_code_there:
    'Envoyez le code de la carte cadeau sur la page de la transaction. Notre service client le voit aussi et peut vous aider.',
  // Two acts must fall within the time, sending the code and confirming it. A code that is sent
  // but not confirmed does not keep the coins from going back to the seller.
  trade_card_time: ({ coin, minutes }: Values<'coin' | 'minutes'>) =>
    `Vous avez ${minutes} minutes pour envoyer le code et le confirmer. Après, les ${coin} sont rendus au vendeur.`,
  // The order matters for the seller: redeem the card, see that its full value arrived, then
  // release. Releasing cannot be undone, so a card that turns out to be worth less has to be
  // noticed before.
  trade_card_redeem_first: ({ coin }: Values<'coin'>) =>
    `Utilisez d'abord la carte cadeau, et remettez vos ${coin} à l'acheteur seulement quand vous avez reçu toute sa valeur. C'est définitif.`,
  trade_open_accepts_terms: 'En ouvrant la transaction, vous acceptez ces conditions.',
  trade_terms_of: ({ username }: Values<'username'>) => `Conditions de ${username}`,
  trade_your_bank: 'Votre banque',
  trade_choose_bank: 'Choisir une banque',
  trade_service_to_pay_with: 'Lequel allez-vous utiliser pour payer ?',
  trade_known_accounts: 'Vos comptes enregistrés :',
  trade_where_you_are_paid: "Où voulez-vous recevoir l'argent ?",
  // Promises that just the partner and support see the account. This holds only as long as the
  // account is not displayed with a public offer.
  trade_where_you_are_paid_description: ({ username }: Values<'username'>) =>
    `Seuls ${username} et notre service client le verront.`,
  offer_publish_needs_phone: 'Vérifiez votre numéro de téléphone pour publier votre annonce.',
  offer_publish_needs_documents:
    'Avant la publication de votre annonce, vérifiez votre identité. Tout ce que vous avez saisi est conservé.',
  trade_search: 'Nom, montant ou numéro de transaction',
  trade_verify_phone: 'Votre numéro de téléphone',
  trade_opening: 'Ouverture de la transaction',
  trade_opening_description: 'Cela prend quelques secondes. Ne payez rien pour le moment.',
  trade_none_prepared: "Il n'y a pas encore de transaction à ouvrir. Choisissez d'abord une annonce.",
  trade_choose_offer: 'Voir les annonces',

  // Trading across countries
  document_type: 'Document',
  note: 'Remarque',
  submit_cross_country_trade_request_success: 'Nous avons reçu votre demande. Vous verrez le résultat ici.',
  document_photo: 'Photo du document',
  document_photo_required: 'Ajoutez une photo du document.',
  passport: 'Passeport',
  driving_license: 'Permis de conduire',
  national_id: "Carte nationale d'identité",
  // The country follows a colon here and stands in brackets in several entries below. French
  // prepositions change with the country ("en France", "au Canada", "aux Pays-Bas"), and this form
  // needs none.
  cross_country_request_title: ({ country }: Values<'country'>) => `Transactions dans un autre pays : ${country}`,
  // Two countries are involved. The one that issued the identity document already allows buy
  // offers; the one passed in is the extra country, for which a document must be sent and checked.
  cross_country_request_description: ({ country }: Values<'country'>) =>
    `Vous pouvez créer des annonces d'achat dans le pays qui a délivré votre pièce d'identité. Pour en créer aussi dans ce pays (${country}), envoyez-nous un document. Nous le vérifierons et vous verrez le résultat ici.`,
  // A request concerns the market that is open, which is why the reader is told to open another
  // country's market before asking for it.
  cross_country_already_allowed: ({ country }: Values<'country'>) =>
    `Vous pouvez déjà acheter et vendre dans ce pays (${country}). Pour en demander un autre, ouvrez d'abord son marché.`,
  cross_country_request_send: 'Envoyer la demande',
  cross_country_request_pending: "En cours d'examen",
  cross_country_request_pending_text:
    'Nous vérifions votre document. Vous pouvez quitter cette page : nous vous préviendrons.',
  cross_country_request_approved: 'Acceptée',
  cross_country_request_approved_text: ({ country }: Values<'country'>) =>
    `Vous pouvez maintenant acheter et vendre dans ce pays : ${country}.`,
  cross_country_request_rejected: 'Refusée',
  cross_country_request_rejected_text: "Nous n'avons pas pu accepter ce document. Vous pouvez en envoyer un autre.",
  cross_country_request_again: 'Envoyer un autre document',
  cross_country_request_sent_at: 'Envoyée',
  cross_country_request_none: ({ country }: Values<'country'>) =>
    `Vous n'avez pas encore fait de demande pour ce pays (${country}).`,
  cross_country_request_ask: 'Faire une demande',
  cross_country_request_not_loaded: 'Impossible de charger votre demande.',

  // Best offers for an amount
  noOffers: 'Aucune annonce pour le moment. Créez la vôtre et laissez les autres venir à vous.',
  // Amount and currency come separately, so the amount must be a bare figure: 100 and EUR give
  // "Aucune annonce pour 100 EUR". The quick_ messages further down take a single amount that
  // already includes its unit.
  noOffersWithAmountAndCurrency: ({ amount, currency }: Values<'amount' | 'currency'>) =>
    `Aucune annonce pour ${amount} ${currency} en ce moment. Essayez un autre montant ou créez votre annonce.`,
  no_ads_text: "Pas encore d'annonce ici",
  create_advertisement: 'Créer une annonce',
  menu_fiat_wallet: ({ currency }: Values<'currency'>) => `Portefeuille ${currency}`,
  secure: 'immédiat',
  upgrade_kyc_guide_message: 'Vérifiez votre identité pour acheter et vendre.',
  price_impact: 'Effet sur le prix',
  price_impact_warning: 'Fort effet sur le prix',
  price_impact_explanation:
    'Les gros ordres font bouger le prix. Voici de combien votre prix est moins bon que celui du marché.',
  // No percent sign is added, so the value must arrive with one: "3%" gives "3% de plus". The
  // words "de plus" here and "de moins" in the selling twin carry the direction, so both need a
  // positive figure; a minus sign would turn the meaning round.
  price_impact_buy_coin_warning: ({ formattedPriceImpactPercentage }: Values<'formattedPriceImpactPercentage'>) =>
    `Vous paieriez ${formattedPriceImpactPercentage} de plus que le prix du marché.`,
  price_impact_sell_coin_warning: ({ formattedPriceImpactPercentage }: Values<'formattedPriceImpactPercentage'>) =>
    `Vous recevriez ${formattedPriceImpactPercentage} de moins que le prix du marché.`,
  agree_to_buy_with_worse_price: "J'accepte d'acheter à ce prix",
  agree_to_sell_with_worse_price: "J'accepte de vendre à ce prix",
  quick_nobody_sells: ({ amount }: Values<'amount'>) => `Aucun autre utilisateur ne vend ${amount} en ce moment.`,
  quick_no_offers: ({ amount }: Values<'amount'>) =>
    `Personne n'accepte ${amount} en ce moment. Essayez un autre montant ou un autre moyen de paiement.`,
  // near is a higher amount that offers do accept. With 5 EUR asked for and 10 EUR near, the text
  // ends "Essayez 10 EUR ou plus." For a lower amount use quick_try_less, or the user would be led
  // away from the offers; quick_no_offers serves when there is no amount to suggest.
  quick_try_more: ({ amount, near }: Values<'amount' | 'near'>) =>
    `Personne n'accepte ${amount} en ce moment. Essayez ${near} ou plus.`,
  quick_try_less: ({ amount, near }: Values<'amount' | 'near'>) =>
    `Personne n'accepte ${amount} en ce moment. Essayez ${near} ou moins.`,
  // Reports that the order is placed, not that it is filled. According to quick_pool_explanation
  // below, the wallet pays and receives when the order is executed.
  amm_swap_quick_buy_order_created_successfully: ({ coinCurrency }: Values<'coinCurrency'>) =>
    `Votre ordre d'achat de ${coinCurrency} est passé.`,
  amm_swap_quick_sell_order_created_successfully: ({ coinCurrency }: Values<'coinCurrency'>) =>
    `Votre ordre de vente de ${coinCurrency} est passé.`,
  // At this point the deposit is merely registered. The money is still to be sent, so the second
  // sentence has to stay.
  fiat_deposit_created_successfully: ({ currency }: Values<'currency'>) =>
    `Nous attendons votre dépôt en ${currency}. Envoyez l'argent pour le terminer.`,

  // Quick trade: the last question
  you_buy_coin: ({ formattedCoinAmount, formattedFiatAmount }: Values<'formattedCoinAmount' | 'formattedFiatAmount'>) =>
    `Vous achetez environ ${formattedCoinAmount} pour ${formattedFiatAmount}.`,
  offer_buy_coin: ({ coin }: Values<'coin'>) => `Acheter des ${coin}`,
  offer_sell_coin: ({ coin }: Values<'coin'>) => `Vendre des ${coin}`,
  // "Environ" marks the side that is an estimate. When selling, the coin amount is exact and the
  // money approximate: 0.01 BTC for about 600 EUR. In you_buy_coin above it is the reverse, about
  // 0.01 BTC for 600 EUR. Moving the word would change what the user is promised.
  you_sell_coin: ({
    formattedCoinAmount,
    formattedFiatAmount,
  }: Values<'formattedCoinAmount' | 'formattedFiatAmount'>) =>
    `Vous vendez ${formattedCoinAmount} pour environ ${formattedFiatAmount}.`,
  quick_pool_fee: 'Frais, inclus',
  quick_pool_explanation:
    "Vous traitez avec Vantorix, pas avec un autre utilisateur. Votre portefeuille paie et reçoit dès que l'ordre est exécuté.",
  quick_see_offer: "Voir toute l'annonce",
  // After "acheter", the "à" means "from", so user is the seller. coinAmount is a bare figure
  // because the currency follows it, while the total brings its own: 0.01, BTC and 600 EUR give
  // "Acheter 0.01 BTC à … pour 600 EUR ?".
  quick_buy_confirmation: ({
    coinCurrency,
    user,
    coinAmount,
    totalAmountFormatted,
  }: Values<'coinCurrency' | 'user' | 'coinAmount' | 'totalAmountFormatted' | 'offerCurrency'>) =>
    `Acheter ${coinAmount} ${coinCurrency} à ${user} pour ${totalAmountFormatted} ?`,
  // After "vendre", the same "à" means "to", so user is now the buyer. The sentence has the same
  // build as the one for buying, and the verb alone tells the direction.
  quick_sell_confirmation: ({
    coinCurrency,
    user,
    coinAmount,
    totalAmountFormatted,
  }: Values<'coinCurrency' | 'user' | 'coinAmount' | 'totalAmountFormatted' | 'offerCurrency'>) =>
    `Vendre ${coinAmount} ${coinCurrency} à ${user} pour ${totalAmountFormatted} ?`,
  // Two different amounts: fiatAmountFormatted is the money sent to the other user,
  // fiatTokenAmountFormatted what the wallet receives. They are separate values and need not be
  // equal, so each must keep its place.
  quick_deposit_confirmation: ({
    fiatAmountFormatted,
    fiatTokenAmountFormatted,
    user,
  }: Values<'fiatAmountFormatted' | 'fiatTokenAmountFormatted' | 'user'>) =>
    `Envoyer ${fiatAmountFormatted} à ${user} et recevoir ${fiatTokenAmountFormatted} dans votre portefeuille ?`,
  // The reverse of the deposit question: the token leaves the wallet and the money arrives, so the
  // two amounts change places in the sentence. It promises a bank account; for another way of
  // being paid, use the next entry.
  quick_withdraw_confirmation: ({
    fiatAmountFormatted,
    fiatTokenAmountFormatted,
    user,
  }: Values<'fiatAmountFormatted' | 'fiatTokenAmountFormatted' | 'user'>) =>
    `Envoyer ${fiatTokenAmountFormatted} de votre portefeuille à ${user} et recevoir ${fiatAmountFormatted} sur votre compte bancaire ?`,
  // The same exchange as above with the payment method named. It follows "par" directly, so the
  // method has to read well without an article.
  quick_withdraw_by_confirmation: ({
    fiatAmountFormatted,
    fiatTokenAmountFormatted,
    method,
    user,
  }: Values<'fiatAmountFormatted' | 'fiatTokenAmountFormatted' | 'method' | 'user'>) =>
    `Envoyer ${fiatTokenAmountFormatted} de votre portefeuille à ${user} et recevoir ${fiatAmountFormatted} par ${method} ?`,
  // No user is named, because in these trades the other side is not another user, as
  // quick_pool_explanation says. The money is exact and the coin amount approximate, as in
  // you_buy_coin.
  amm_swap_quick_buy_confirmation: ({
    formattedCoinAmount,
    formattedFiatAmount,
  }: Values<'formattedCoinAmount' | 'formattedFiatAmount'>) =>
    `Acheter environ ${formattedCoinAmount} pour ${formattedFiatAmount} ?`,
  // When selling, "environ" moves to the money, since the coin amount is the fixed side. It must
  // stay in line with you_sell_coin, which says the same as a statement.
  amm_swap_quick_sell_confirmation: ({
    formattedCoinAmount,
    formattedFiatAmount,
  }: Values<'formattedCoinAmount' | 'formattedFiatAmount'>) =>
    `Vendre ${formattedCoinAmount} pour environ ${formattedFiatAmount} ?`,
  // onPress receives the function itself, so the policy opens when the words are pressed; calling
  // it here would run it while the label is being built. JSX drops the line breaks around the
  // nested element, so the space before it and the no-break space after it keep the words apart.
  agree_terms_checkbox_title: () => (
    <VText type="l2">
      J'ai lu et j'accepte les{' '}
      <VText color="primaryA" onPress={openTradingPolicy}>
        Conditions d'utilisation du P2P
      </VText>
      &nbsp;de Vantorix
    </VText>
  ),
  insufficient_balance: 'Solde insuffisant',
  dont_have_enough_balance: ({ coin }: Values<'coin'>) => `Vous n'avez pas assez de ${coin} disponibles`,
  // totalAmount is what to deposit, including its currency, and coin is what the user wants to buy
  // with it. The purchase is not made by the deposit; it becomes possible once the wallet holds
  // enough.
  explain_deposit_not_enough_blance: ({ coin, totalAmount }: Values<'coin' | 'totalAmount'>) =>
    `Déposez ${totalAmount}. Vous pourrez acheter vos ${coin} dès qu'il y aura assez dans votre portefeuille.`,
  deposit_coin_title: ({ coin }: Values<'coin'>) => `Déposer des ${coin}`,
  kyc_required_notice: 'Vérifiez votre identité pour ouvrir cette transaction.',

  // My trades
  dashboard_escrow_active_trades: 'Transactions en cours',
  dashboard_escrow_disputed_trades: 'Transactions en litige',
  dashboard_escrow_closed_trades: 'Transactions annulées',
  dashboard_escrow_completed_trades: 'Transactions terminées',
  reference: 'Numéro de transaction',
  tradesNotFound: 'Pas encore de transaction ici',
  download_csv_button: 'Recevoir cette liste par e-mail',
  download_trade_history_notice: 'Nous préparons votre liste. Vous la recevrez par e-mail dans quelques minutes.',
  download_trade_history_error: "Nous n'avons pas pu préparer votre liste. Réessayez plus tard.",
  time_remaining: 'Temps restant',
  // With the number behind a colon, the noun does not have to agree with it: 1 gives "Nouveaux
  // messages : 1". banker_open_trades below is built the same way.
  trade_unread_messages: ({ count }: Values<'count'>) => `Nouveaux messages : ${count}`,
  banker_open_trades: ({ count }: Values<'count'>) => `Transactions ouvertes comme agent : ${count}`,
  banker_commission_now: 'Votre commission',
  banker_commission_next: 'Commission avec plus de transactions',
  value: 'Montant',
  tradeValue: 'Valeur',
  time: 'Heure',
  tradePrefixBuyer: '(vous achetez)',
  tradePrefixSeller: '(vous vendez)',

  // Followed trades
  follow: 'Suivre',
  unfollow: 'Ne plus suivre',
  followed_trades: 'Transactions',
  // Shown when nothing is followed yet, so it explains how to begin, and that this is done in a
  // finished trade. The button is named by the key follow, defined just above; the two have to be
  // renamed together.
  followed_none: () => (
    <VText>
      Appuyez sur <ButtonName of="follow" /> dans une transaction terminée, et vous verrez ici ce qu'elle vaudrait
      aujourd'hui.
    </VText>
  ),
  followed_swaps: 'Swaps',
  followed_bought: ({ value }: Values<'value'>) => `Acheté : ${value}`,
  followed_sold: ({ value }: Values<'value'>) => `Vendu : ${value}`,
  followed_worth_now: 'Valeur actuelle',
  followed_buys_now: "Avec cet argent, vous achèteriez aujourd'hui",
  trade_back_now: "Faire l'opération inverse",
  follow_trade_success: 'Vous suivez cette transaction.',
  follow_trade_not_success: "Nous n'avons pas pu suivre cette transaction pour vous. Réessayez.",
  unfollow_trade_success: 'Vous ne suivez plus cette transaction.',
  unfollow_trade_not_success: "Cela n'a pas fonctionné : vous suivez toujours cette transaction. Réessayez.",

  // Where the money of a trade goes
  trade_where_to_pay: 'Payez ici',
  trade_where_you_paid: 'Vous avez payé ici',
  trade_where_you_get_paid: "Vous recevez l'argent ici",
  // Wording for someone looking at the partner's account. The two entries before it address the
  // reader directly, so the caller has to know whose account is on the screen.
  trade_where_partner_gets_paid: ({ partner }: Values<'partner'>) => `${partner} reçoit l'argent ici`,
  trade_deposit_needs_details: 'Donnez-nous plus de détails sur votre virement pour que nous le trouvions',
  trade_faster_next_time: 'Plus vite la prochaine fois',

  // Chat
  chat_with: 'Discussion :',
  quick_our_offer: "L'offre de Vantorix",
  chat_system: 'Système',
  chat_auto_reply: '(réponse automatique)',
  trade_status: 'Transaction',
  opening: 'en cours',
  trade_dispute: 'en litige',
  unknown: 'inconnu',
  view_file: 'Ouvrir le fichier',
  live_chat_enable_placeholder: 'Écrivez un message',
  live_chat_disable_placeholder: 'Cette discussion est fermée',
  // most is the limit and length the size of the reader's message: 500 and 620 give "500
  // caractères au maximum. Le vôtre en a 620." Both must be counted the same way as in the check
  // that rejects the message, or the figures would contradict it.
  chat_too_long: ({ length, most }: Values<'length' | 'most'>) =>
    `Un message peut avoir ${most} caractères au maximum. Le vôtre en a ${length}. Raccourcissez-le ou envoyez-le en deux fois.`,
  chat_support_team: 'Service client',
  chat_message_unreadable: 'Nous ne pouvons pas afficher ce message.',
  chat_unreadable: "Nous ne pouvons pas afficher cette discussion pour le moment. La transaction n'est pas touchée.",
  chat_empty: 'Aucun message pour le moment',
  chat_new_messages: 'Nouveaux messages',
  chat_earlier_messages: 'Messages précédents',
  today: "Aujourd'hui",
  yesterday: 'Hier',
  chat_sending: 'Envoi…',
  chat_not_sent: 'Non envoyé',
  chat_send_again: 'Renvoyer',
  chat_picture: 'Photo de la discussion',
  chat_open_picture: 'Voir la photo entière',
  chat_add_picture: 'Ajouter une photo',
  chat_another_picture: 'Choisir une autre photo',
  chat_contact_warning:
    'Est-ce un numéro de téléphone, une adresse e-mail ou une autre messagerie ? Nous ne pouvons vous aider que pour ce qui est convenu ici.',
  chat_no_contact: "Non, c'est autre chose",

  // Paying for an offer
  deposit_at_partner: 'En ligne, chez notre partenaire de paiement',
  fiat_deposit_select_method: 'Comment voulez-vous payer ?',
  fiat_deposit_sum: ({ amount }: Values<'amount'>) => `Vous déposez ${amount}.`,
  no_deposit_methods_available:
    'Aucun moyen de déposer ce montant pour le moment. Essayez un autre montant ou revenez plus tard.',
  no_deposit_methods_available_or_pick_awaiting_fiat_withdrawal: "Ou payez quelqu'un qui retire ce montant ou moins",
  // Instead of ending at "no method", the text leads on to creating an offer. The button name ends
  // its line and JSX removes that break, so the no-break space is what separates it from "et".
  no_deposit_methods_available_suggest_p2p_fiat: () => (
    <VText>
      Aucun moyen de déposer ce montant pour le moment. Appuyez sur <ButtonName of="escrow_create_offer" />
      &nbsp;et laissez les autres venir à vous.
    </VText>
  ),
  no_deposit_methods_available_suggest_p2p_fiat_or_pick_awaiting_fiat_withdrawal:
    "Ou payez quelqu'un qui retire ce montant ou moins",
  or_pick_awaiting_fiat_withdrawal_to_get_bonus:
    "Ou payez quelqu'un qui fait un retrait. Certains paiements vous rapportent un bonus.",
  link_an_account: 'Associer un compte bancaire',
  // bankName is the bank of the person being paid, not the one the reader pays from. The amount
  // has to include its currency.
  deposit_pay_withdrawal: ({ amount, bankName }: Values<'amount' | 'bankName'>) => `Envoyer ${amount} à ${bankName}`,
  deposit_withdrawal_bonus: ({ amount }: Values<'amount'>) => `Vous recevez un bonus de ${amount}`,
  deposit_no_withdrawals: 'Personne ne retire ce montant ou moins en ce moment.',
  deposit_linked_accounts: 'Vos comptes associés',
  // banks is one finished text with the names already joined; the sentence adds just the colon and
  // the full stop. With an empty value the colon would lead to nothing, so show this only when
  // there is at least one bank.
  deposit_linkable_banks: ({ banks }: Values<'banks'>) => `Vous pouvez associer des comptes de ces banques : ${banks}.`,

  // Publishing an offer
  offer_offer_created_successfully: 'Votre annonce est en ligne.',
  offer_offer_created_successfully_and_adjusted:
    'Votre annonce est en ligne. Nous avons réduit son montant pour respecter votre limite actuelle.',
  offer_offer_created_successfully_and_disabled_due_to_aml:
    'Votre annonce est enregistrée mais désactivée, car vous avez atteint la limite de votre niveau.',
  offer_offer_updated_successfully: 'Votre annonce est enregistrée.',
  offer_offer_updated_successfully_and_adjusted:
    'Votre annonce est enregistrée. Nous avons réduit son montant pour respecter votre limite actuelle.',
  offer_offer_updated_successfully_and_disabled_due_to_aml:
    'Votre annonce est enregistrée mais désactivée, car vous avez atteint la limite de votre niveau.',
  offer_title_sell: ({ coin }: Values<'coin'>) => `Annonce de vente de ${coin}`,
  offer_title_buy: ({ coin }: Values<'coin'>) => `Annonce d'achat de ${coin}`,
  offer_total_amount_sell: 'Combien vous vendez',
  offer_total_amount_buy: 'Combien vous achetez',
  offer_fee: 'Frais',
  // The amount is for the whole offer, not for one trade: 0.5 BTC at 60 000 EUR each gives 30 000
  // EUR. "Actuel" matters, since a price that follows the market can change before everything is
  // sold. The next entry is the same total for a buy offer.
  offer_sells_for: ({ amount }: Values<'amount'>) =>
    `À votre prix actuel, vous recevez ${amount} quand tout est vendu.`,
  offer_buys_for: ({ amount }: Values<'amount'>) => `À votre prix actuel, vous payez ${amount} quand tout est acheté.`,
  // Label for the largest single trade, not for the offer's total. It has to be at least the
  // amount labelled by offer_minimum_amount; offer_largest_below_smallest is the message when it
  // is not.
  offer_maximum_amount: ({ COIN }: Values<'COIN'>) => `Transaction maximale en ${COIN}`,
  offer_largest_below_smallest: "Le maximum est inférieur au minimum. Modifiez l'un des deux.",
  offer_total_below_smallest: "C'est moins que votre transaction minimale. Saisissez plus, ou baissez le minimum.",
  // Four labels for the price of one unit, by side of the offer and by who is looking. Whoever
  // answers a sell offer is a buyer and pays; whoever answers a buy offer is a seller and
  // receives.
  offer_sell_taker_btc_price: ({ coin }: Values<'coin'>) => `Les acheteurs paient pour 1 ${coin}`,
  offer_buy_taker_btc_price: ({ coin }: Values<'coin'>) => `Les vendeurs reçoivent pour 1 ${coin}`,
  // The same two offers seen by their owner, so the verbs swap: selling means receiving, buying
  // means paying. As offer_unit_price_explain says, fees can make this price differ from the one
  // others see.
  offer_sell_maker_btc_price: ({ coin }: Values<'coin'>) => `Vous recevez pour 1 ${coin}`,
  offer_buy_maker_btc_price: ({ coin }: Values<'coin'>) => `Vous payez pour 1 ${coin}`,
  offer_dollar_rate: 'Votre taux pour un dollar américain',
  // Pass the rate without a currency sign, because the sentence names the dollars itself: BTC and
  // 60 000 give "1 BTC vaut 60 000 dollars américains". As the price follows this value, it moves
  // even while the user's own dollar rate stays the same.
  offer_dollar_rate_help: ({ coin, rate }: Values<'coin' | 'rate'>) =>
    `1 ${coin} vaut ${rate} dollars américains en ce moment. Votre prix suit cette valeur.`,
  offer_margin: 'Pourcentage du prix du marché',
  offer_market_price: ({ price }: Values<'price'>) => `Prix du marché : ${price}`,
  offer_seen_by_buyers: 'Ce que voient les acheteurs',
  offer_seen_by_sellers: 'Ce que voient les vendeurs',
  offer_fee_included: 'frais inclus',
  offer_best_now: 'Meilleure annonce actuelle',
  offers_by_side: 'Type',
  offers_by_state: 'État',
  offer_column_offer: 'Annonce',
  offer_column_price: 'Votre prix',
  offer_column_limits: 'Par transaction',
  offer_column_payment: 'Payée par',
  offer_column_seen: 'Visible par les autres',
  // place is the rank by price among count offers, so it should run from 1 to count: 3 and 40 give
  // "Prix : n° 3 sur 40 annonces". offer_place_far says the same without figures for an offer far
  // down.
  offer_place: ({ place, count }: Values<'place' | 'count'>) => `Prix : n° ${place} sur ${count} annonces`,
  offer_place_far: "Beaucoup d'annonces ont un meilleur prix",
  // The offer still exists but stays invisible until the consent at this bank is renewed. The
  // reader has to act, so the bank must be the one where the consent is needed.
  offer_lacks_consent: ({ bank }: Values<'bank'>) =>
    `Personne ne voit cette annonce tant que vous n'avez pas renouvelé votre accord chez ${bank}`,
  // The percent sign is in the text, so pass a bare number. It is the distance from the market
  // price, not a share of it: 1000 typed where the market is at 100 gives 900, the typical result
  // of one digit too many.
  offer_price_far_above: ({ percent }: Values<'percent'>) =>
    `C'est ${percent}% au-dessus du prix du marché. Y a-t-il un chiffre de trop ?`,
  // "En dessous" already gives the direction, so the number must be positive. Typing 10 where the
  // market is at 100 gives 90, which is what one missing digit looks like.
  offer_price_far_below: ({ percent }: Values<'percent'>) =>
    `C'est ${percent}% en dessous du prix du marché. Manque-t-il un chiffre ?`,
  offer_look_again: 'Certains champs ci-dessus sont à revoir.',
  offer_publishing: 'Publication de votre annonce',
  offer_publishing_description: 'Cela prend quelques secondes.',
  offer_none_prepared: "Il n'y a pas encore d'annonce à publier. Créez-en d'abord une.",
  offer_step_1_description: 'Crypto et paiement',
  offer_step_2_description: 'Prix et montant',
  offer_step_3_description: 'Conditions',
  offer_unit_price: 'Prix unitaire',
  offer_enter_your_price: 'Votre prix',
  offer_order_limit: 'Plus petite et plus grande transaction',
  offer_currency: 'Devise du prix',
  offer_unit_price_explain:
    "Ce que vous recevez ou payez pour une unité de crypto. S'il y a des frais, ils s'ajoutent pour les acheteurs et sont déduits pour les vendeurs : les autres peuvent donc voir un prix un peu différent.",
  offer_payment_time_explain:
    "C'est le temps dont disposent les acheteurs pour payer et dire qu'ils ont payé. S'ils le dépassent, la transaction est annulée et les cryptos sont rendues au vendeur.",
  offer_payment_account: "Où vous recevez l'argent",
  offer_choose_banks: 'Choisir des banques',
  offer_bank_missing: 'Choisissez au moins une banque.',
  offer_choose_gift_cards: 'Choisir des cartes cadeaux',
  offer_gift_card_missing: 'Choisissez au moins une carte cadeau.',
  offer_choose_services: 'Choisir des services',
  offer_service_missing: 'Choisissez au moins un service de paiement.',
  offer_payment_account_missing: "Choisissez où vous recevez l'argent, ou ajoutez un nouveau compte.",
  offer_payment_account_forget: 'Retirer ce compte de votre liste ? Vos annonces le gardent.',
  offer_payment_account_new: 'Nouveau compte',
  offer_tags: 'Étiquettes',
  offer_auto_reply: 'Message automatique',
  offer_auto_reply_explain: "L'autre personne le reçoit dès qu'une transaction s'ouvre.",
  // The side in the key is the other person's: when they buy, the reader is the one who must
  // provide the coins. That is why the text speaks of too few coins and not of too little money.
  offer_validate_maximum_quantity_when_buying_coin: ({ coin }: Values<'coin'>) =>
    `Vous n'avez pas autant de ${coin} disponibles. Baissez le montant ou déposez-en plus.`,
  // Here the reader pays with money, so the wallet's limit is expressed in coins: 6 000 EUR at 60
  // 000 EUR each covers 0.1 BTC, and maxQuantity is that 0.1. fiat appears twice, for the wallet
  // and for the money to add.
  offer_validate_maximum_quantity_when_selling_coin: ({
    coin,
    fiat,
    maxQuantity,
  }: Values<'coin' | 'fiat' | 'maxQuantity'>) =>
    `Votre portefeuille ${fiat} couvre ${maxQuantity} ${coin}. Baissez le montant ou déposez plus de ${fiat}.`,
  // Both limits must bring their percent sign: 80% and 120% give "entre 80% et 120% du prix du
  // marché". They are shares of the market price, while offer_price_far_above takes the distance
  // from it, so 120% here corresponds to 20 there.
  offer_validate_margin_limit: ({ max, min }: Values<'max' | 'min'>) =>
    `Choisissez un prix entre ${min} et ${max} du prix du marché.`,
  preview: 'Aperçu',
  offer_form_preview_text: 'Voyez votre annonce comme les autres la verront.',
  offer_price_type_fixed: 'Prix fixe',
  offer_price_type_dynamic: 'Suit le marché',
  offer_max_coin_price: 'Prix le plus haut que vous paierez',
  offer_min_coin_price: 'Prix le plus bas que vous accepterez',
  offer_reference_exchange: 'Prix du marché selon',
  offer_minimum_amount: ({ COIN }: Values<'COIN'>) => `Transaction minimale en ${COIN}`,
  // States the limit with its figure, for example "Au moins 0.1 BTC", while the entry above is
  // only the label of the field. The amount must come without a unit because COIN follows it.
  offers_explain_min_amount: ({ COIN, amount }: Values<'COIN' | 'amount'>) => `Au moins ${amount} ${COIN}`,
  payment_time_limit: 'Délai pour payer',
  // JSX removes the line breaks inside the brackets, so the rate sits tight between them, as in
  // "(60 000)". exchange appears twice, as the source of the rate and as the reason the price
  // moves, so the text suits an offer that follows the market and not one with a fixed price.
  offer_maker_btc_price_explanation: ({ coin, exchange, rate }: Nodes<'coin' | 'exchange' | 'rate'>) => (
    <VText>
      C'est le prix de 1&nbsp;{coin} au taux actuel de {exchange} (
      <VText bold color="primary">
        {rate}
      </VText>
      ). <VText color="base-light">Il change chaque fois que le taux de {exchange} change.</VText>
    </VText>
  ),
  offers_explain_terms: "Dites à l'autre personne ce qui compte pour vous, par exemple les banques que vous acceptez.",
  terms_of_trade_invalid: 'Écrivez vos conditions pour ce moyen de paiement.',
  allow_user_level_from: "Niveau minimum de l'autre personne",
  not_set: 'Tous les niveaux',
  advertisements: 'Annonces',
  market_buy_price: "Prix d'achat du marché",
  market_sell_price: 'Prix de vente du marché',
  accept_bad_buy_price: "J'accepte d'acheter au-dessus du prix du marché",
  accept_bad_sell_price: "J'accepte de vendre en dessous du prix du marché",

  // Payment details
  buy_more_than_missing: 'Vous pouvez aussi acheter plus. Le reste demeure dans votre portefeuille.',
  trade_payment_details: 'Coordonnées de paiement',
  vantorix_wallet: 'Portefeuille Vantorix',
  bank_name: 'Banque',
  bank_account_number: 'Numéro de compte',
  bank_account_name: 'Nom du titulaire',
  payment_method: 'Moyen de paiement',
  ifsc_code: 'Code IFSC',
  document_id_number: "Numéro de la pièce d'identité",
  phone_number: 'Numéro de téléphone',
  account_holder_looking: 'Nous demandons à la banque à qui est ce compte…',
  account_holder_unknown:
    "Nous n'avons pas trouvé le titulaire de ce compte. Vérifiez le numéro, puis saisissez le nom vous-même.",
  linked_account: 'Compte bancaire associé',
  linked_accounts_none: "Aucun de vos comptes bancaires associés n'est utilisable pour le moment.",
  // The example shows the reader what a complete number looks like, so it has to be one that the
  // check itself would accept.
  account_check_phone: ({ example }: Values<'example'>) =>
    `Saisissez le numéro de téléphone complet, comme ${example}.`,
  account_check_email: 'Saisissez une adresse e-mail, comme linh@example.com.',
  trade_check_account_number: "Ce numéro semble incorrect. Copiez-le depuis l'application de votre banque.",
  invalid_bank_account_number: 'Ce numéro de compte semble incorrect. Vérifiez-le et réessayez.',
  add_new: 'Ajouter',
  p2p_banking_notice_info:
    "Choisissez un compte bancaire associé, et nous remettrons vos cryptos à l'acheteur dès que la banque nous informera du paiement.",
  alipay_email: 'Compte Alipay',
  alipay_qr_url: 'Code QR Alipay',
  wechat_qr_url: 'Code QR WeChat',
  offer_alipay_email: 'Compte Alipay',
  offer_alipay_email_explain: "L'e-mail ou le numéro de téléphone de votre compte Alipay",
  offer_alipay_qr_url: 'Code QR Alipay',
  offer_alipay_qr_url_explain: 'Une image du code à scanner pour vous payer',
  offer_wechat_qr_url: 'Code QR WeChat',
  offer_wechat_qr_url_explain: 'Une image du code à scanner pour vous payer',
};
