/*
 * Supplies the French wording for buying and selling coins, from card payments through an outside
 * partner to one-step trades and recurring buys. Fixed wording is mostly held as plain strings.
 * Entries that need data are functions: those typed with Values return a template string, and
 * those typed with Nodes return a VText tree around what they are given. The three card entries
 * take no argument but are still functions, because each builds a link with cardPartner when it is
 * called. Nothing here formats amounts, times or coin names, so they appear just as the caller
 * passes them.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, VText } from '@/ui/markup';
import { cardPartner } from '@/ui/markup/addresses';
import type { buy as english } from '../en/buy';

/**
 * The annotation ties this table to the type of the English one, so the compiler checks keys and
 * parameters against that source; the type-only import leaves no English text behind at run time.
 * In the first entry, JSX drops the line break and indentation after the link but keeps &nbsp;,
 * which is therefore the only space before "pour". The {'\n'} is needed for the same reason: a
 * line break in the source would not survive as one.
 */
export const buy: Translated<typeof english> = {
  // Buying with a card
  simplex_confirm_payment_redirect_simplex_body: () => (
    <VText>
      Après votre confirmation, vous irez sur{' '}
      <ExternalLink href={cardPartner()} variant="simplex">
        simplex.com
      </ExternalLink>
      &nbsp;pour payer.{'\n'}Les paiements par carte sont assurés par <VText color="simplex">Simplex</VText>, une
      plateforme distincte qui appartient à un tiers.
    </VText>
  ),
  // The argument to cardPartner picks the address for the payment status, where the entry above
  // passes none. The {' '} before the link keeps a space that JSX would otherwise trim at the end
  // of the line.
  you_will_receive_detail_simplex_email: () => (
    <VText>
      Si vous avez payé, vous recevrez un e-mail de <VText color="simplex">Simplex</VText> avec les détails. Consultez{' '}
      <ExternalLink href={cardPartner('payment-status')} variant="simplex">
        l'état de votre paiement
      </ExternalLink>
    </VText>
  ),
  // The whole phrase "le service client de Simplex" is the link text, so the sentence still reads
  // properly if the link styling is missing.
  you_can_contact_simplex: () => (
    <VText>
      Des questions ? Contactez{' '}
      <ExternalLink href={cardPartner('support')} variant="simplex">
        le service client de Simplex
      </ExternalLink>
    </VText>
  ),

  // Quick buying and selling
  buy_specific_coin: ({ coin_currency }: Values<'coin_currency'>) => `Acheter des ${coin_currency}`,
  // The coin follows the plural article "des", so a name or symbol fits here but an amount does
  // not: "BTC" gives "Vendre des BTC".
  sell_specific_coin: ({ coin_currency }: Values<'coin_currency'>) => `Vendre des ${coin_currency}`,
  // Both amounts must arrive with their unit, as the sentence adds none. With "R500" and "0.01
  // ETH" it reads "Déposez R500 pour terminer votre achat de 0.01 ETH".
  qbs_deposit_to_complete_buy_order: ({ coin_amount, fiat_amount }: Nodes<'coin_amount' | 'fiat_amount'>) => (
    <VText>
      Déposez <VText bold>{fiat_amount}</VText>&nbsp;pour terminer votre achat de <VText bold>{coin_amount}</VText>
    </VText>
  ),
  // Here the missing deposit is in crypto and fiat_amount is what the sale would bring in, the
  // reverse of the buy entry above. "environ" marks it as an estimate at the current price.
  qbs_deposit_to_complete_sell_order: ({ fiat_amount }: Nodes<'fiat_amount'>) => (
    <VText>
      Déposez les cryptos qui manquent, puis revenez ici pour vendre. Au prix actuel, vous recevriez environ{' '}
      <VText bold>{fiat_amount}</VText>.
    </VText>
  ),
  // JSX joins the wrapped text lines with a single space, so "votre" and "numéro" stay apart
  // without an explicit {' '}.
  qbs_phone_number_otp_verification: ({ userPhoneNumber }: Nodes<'userPhoneNumber'>) => (
    <VText>
      Nous avons envoyé un code au <VText bold>{userPhoneNumber}</VText>. Saisissez-le ci-dessous pour vérifier votre
      numéro.
    </VText>
  ),
  // The bold part takes in "assez de" as well as the currency, so the shortage is stressed and not
  // just the coin.
  qbs_vantorix_wallet_not_enough: ({ currency }: Nodes<'currency'>) => (
    <VText>
      Vous n'avez pas <VText bold>assez de {currency}</VText> dans votre portefeuille Vantorix.
    </VText>
  ),
  you_have_deposited_to_buy_coin: ({
    coinCurrency,
    formattedFiatAmount,
  }: Nodes<'coinCurrency' | 'formattedFiatAmount'>) => (
    <VText>
      Vous avez déposé {formattedFiatAmount} pour acheter des {coinCurrency}.
    </VText>
  ),
  // Arguments are matched by name, so their order in the type does not matter. The sentence names
  // source first: money leaves source and arrives at destination.
  transfer_to_complete_purchase: ({ destination, source }: Nodes<'destination' | 'source'>) => (
    <VText>
      Transférez l'argent de <VText bold>{source}</VText> vers <VText bold>{destination}</VText> pour terminer votre
      achat.
    </VText>
  ),
  transaction_only_accept_coin_currency: ({ coin }: Nodes<'coin'>) => (
    <VText>
      Envoyez uniquement des <VText bold>{coin}</VText> pour cette transaction.
    </VText>
  ),
  // Promises that a short balance buys nothing and pauses the schedule. Keep it in step with
  // recurring_buy_resume_effect below, which says missed purchases are not made up after resuming.
  recurring_buy_payment_info: ({ sourceCoin }: Values<'sourceCoin'>) =>
    `Chaque achat est payé depuis votre portefeuille ${sourceCoin}. S'il n'y a pas assez dedans, rien n'est acheté et votre achat régulier se met en pause.`,

  // Buying and selling in one step
  buy_sell_crypto_directly_with_vantorix: 'Acheter et vendre des cryptos directement avec Vantorix',
  excellent_speed_secured_transaction: "Fait en quelques secondes, et vous vérifiez d'abord le prix",
  trade_directly_with_vantorix: 'Achetez et vendez directement avec Vantorix.',
  vantorix_express_recent_orders: 'Ordres récents',
  no_orders: "Pas encore d'ordre.",
  express_note:
    'Vous achetez et vendez directement avec Vantorix, en quelques secondes, avec le solde de votre portefeuille.',
  express_history: 'Historique',
  // The "1" is part of the text, so the price shown beside it has to be for one whole coin, not
  // for the amount typed in.
  express_buy_at: ({ coin }: Values<'coin'>) => `Prix d'achat pour 1 ${coin}`,
  express_sell_at: ({ coin }: Values<'coin'>) => `Prix de vente pour 1 ${coin}`,
  express_pay: 'Je veux payer',
  express_give: 'Je veux vendre',
  express_get: 'Je reçois environ',
  express_returned: ({ coin }: Values<'coin'>) => `Vos ${coin} sont de retour dans votre portefeuille.`,
  express_in_wallet: ({ amount }: Values<'amount'>) => `Disponible : ${amount}.`,
  express_deposit_rest: "Pas assez ? Déposez le reste à l'étape suivante.",
  // The text says fees are included, so the caller must pass a price that already contains them.
  express_price: ({ price }: Values<'price'>) => `${price}, frais inclus`,
  // The amount here is what the user spends, whereas in express_sell_amount below it is what the
  // user gives up: "Acheter pour R500" against "Vendre 0.01 ETH".
  express_buy_for: ({ amount }: Values<'amount'>) => `Acheter pour ${amount}`,
  express_sell_amount: ({ amount }: Values<'amount'>) => `Vendre ${amount}`,
  express_before_confirm: 'Vous revoyez le prix avant de confirmer.',
  // Pass a bare positive number. The percent sign is added here and "moins bon de" already gives
  // the direction, so 2 reads "moins bon de 2%" while -2 would contradict the wording.
  express_price_impact: ({ percentage }: Values<'percentage'>) =>
    `Avec ce montant, le prix est moins bon de ${percentage}%. Un montant plus petit obtient un meilleur prix.`,
  express_quota: 'Vos limites',
  express_quota_day: 'Par 24 heures',
  express_quota_month: 'Par 30 jours',
  express_quota_verify:
    "C'est plus que ce que vous pouvez échanger avant que nous sachions qui vous êtes. Vérifiez votre identité pour augmenter vos limites.",
  express_quota_waiting:
    "C'est plus que ce que vous pouvez échanger pendant que nous vérifions votre pièce d'identité. Choisissez un montant plus petit, ou revenez une fois qu'elle est vérifiée.",
  express_quota_reached: "C'est plus que vos limites actuelles. Choisissez un montant plus petit.",
  express_change_amount: 'Modifier le montant',
  express_price_with_fee: 'Prix, frais inclus',
  qbs_document_verification: 'Vérifier votre identité',

  // The card partner's form
  simplex_form_info_title: 'À propos de cet achat',
  simplex_seller: 'Vendeur',
  // The type lists max before min, but the text puts min first: min "R100" and max "R5000" give
  // "De R100 à R5000".
  simplex_limit_range: ({ max, min }: Values<'max' | 'min'>) => `De ${min} à ${max}`,
  simplex_you_pay: 'Vous payez',
  simplex_you_get: 'Vous recevez',
  simplex_confirm_title: 'Vérifiez votre achat',
  simplex_email: 'Votre e-mail',
  limit_amount: 'Limite',
  payment_methods: 'Moyens de paiement',
  what_you_can_do_next: 'La suite',
  back_to_home: "Retour à l'accueil",

  // Recurring buys
  create_recurring_buy: 'Programmer un achat régulier',
  edit_recurring_buy: "Modifier l'achat régulier",
  confirm_to_create_recurring_buy_schedule: 'Programmer cet achat régulier ?',
  confirm_to_edit_recurring_buy_schedule: 'Enregistrer ces changements ?',
  create_recurring_buy_schedule_success: 'Votre achat régulier est programmé.',
  edit_recurring_buy_schedule_success: 'Votre achat régulier est modifié.',
  amount_per_period: 'Montant à chaque fois',
  minimum: 'Minimum :',
  frequency: 'Fréquence',
  daily: 'Chaque jour',
  weekly: 'Chaque semaine',
  monthly: 'Chaque mois',
  day_of_week: 'Jour de la semaine',
  monday: 'Lundi',
  tuesday: 'Mardi',
  wednesday: 'Mercredi',
  thursday: 'Jeudi',
  friday: 'Vendredi',
  saturday: 'Samedi',
  sunday: 'Dimanche',
  local_time: 'votre heure locale',
  recurring_buy_time_warning: "Votre achat peut se faire quelques minutes après l'heure.",
  recurring_buy_price_note:
    "Chaque achat se fait au prix du marché à ce moment-là. Les frais sont inclus dans le montant et peuvent changer d'ici là.",
  buying_history: 'Achats passés',
  recurring_buy_schedule_history_empty: "Rien d'acheté pour le moment. Chaque achat apparaît ici une fois fait.",

  // What a recurring buy does
  recurring_buy_intro:
    'Nous achetons pour vous chaque jour, semaine ou mois. Vous pouvez mettre en pause ou arrêter quand vous voulez.',
  recurring_buy_none_ongoing: 'Aucun achat régulier en cours. Ceux en pause sont sous "En pause".',
  recurring_buy_none_paused: 'Aucun achat régulier en pause.',
  recurring_buy_none_cancelled: "Vous n'avez arrêté aucun achat régulier.",
  recurring_buy_coin: 'Crypto',
  recurring_buy_every_day: ({ time }: Values<'time'>) => `Chaque jour à ${time}`,
  // Here day is a weekday name set off by a colon, so "Lundi" and "09:00" give "Chaque semaine :
  // Lundi, 09:00".
  recurring_buy_every_week: ({ day, time }: Values<'day' | 'time'>) => `Chaque semaine : ${day}, ${time}`,
  // The same parameter name now stands for a day of the month: "15" and "09:00" give "Le 15 de
  // chaque mois à 09:00". A weekday name would make no sense in this sentence.
  recurring_buy_every_month: ({ day, time }: Values<'day' | 'time'>) => `Le ${day} de chaque mois à ${time}`,
  recurring_buy_next: 'Prochain achat',
  recurring_buy_spent: "Dépensé jusqu'ici",
  recurring_buy_bought: "Acheté jusqu'ici",

  // How it stands, and what can be done about it
  recurring_buy_ongoing: 'En cours',
  recurring_buy_paused: 'En pause',
  recurring_buy_cancelled: 'Arrêté',
  recurring_buy_pause: 'Mettre en pause',
  recurring_buy_resume: 'Reprendre',
  recurring_buy_cancel: 'Arrêter',
  recurring_buy_leave: 'Ne rien changer',
  recurring_buy_pause_question: 'Mettre cet achat régulier en pause ?',
  recurring_buy_resume_question: 'Reprendre cet achat régulier ?',
  recurring_buy_cancel_question: 'Arrêter cet achat régulier ?',
  recurring_buy_pause_effect: "Rien n'est acheté jusqu'à ce que vous le repreniez.",
  recurring_buy_resume_effect:
    'Nous achetons de nouveau à partir de la prochaine date. Les achats manqués ne sont pas rattrapés.',
  recurring_buy_cancel_effect:
    "Plus rien n'est acheté. Ce que vous avez reste dans votre portefeuille. C'est définitif.",
  confirm_to_pause_recurring_buy_schedule_success: 'Votre achat régulier est en pause',
  confirm_to_resume_recurring_buy_schedule_success: 'Votre achat régulier a repris',
  confirm_to_cancel_recurring_buy_schedule_success: 'Votre achat régulier est arrêté',
};
