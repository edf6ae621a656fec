/*
 * Holds the French wording for a single peer-to-peer trade, from status labels and countdowns
 * through payment instructions and disputes to coin delivery, proofs and ratings. The table is one
 * flat object: fixed sentences are strings, sentences with plain values are functions returning a
 * template string, and sentences with bold words, links, lists or button names return JSX. Nothing
 * here decides which sentence applies; the caller picks the key and passes the values. Several
 * instructions point to a button by its key, which ties them to the labels further down. The
 * English table is imported as a type only, so its text is not loaded from here.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ButtonName, ExternalLink, Li, Ol, Ul, VText } from '@/ui/markup';
import { helpArticle, siteName } from '@/ui/markup/addresses';
import type { p2pTradeRoom as english } from '../en/p2pTradeRoom';
import { p2pTradeNow } from './p2pTradeNow';

/**
 * The spread comes first, so an entry written below replaces one of the same name from
 * p2pTradeNow. With the spread at the end, the imported entry would win instead. Placeholder names
 * are case-sensitive: COIN and coin are different properties, and a template string that misses
 * its value prints the word "undefined".
 */
export const p2pTradeRoom: Translated<typeof english> = {
  ...p2pTradeNow,

  // Where a trade stands
  trade_initialize: 'Début',
  trade_seller_deposit: 'Cryptos bloquées',
  trade_wait_for_buyer: "L'acheteur accepte",
  trade_seller_wait_for_payment: "L'acheteur paie",
  trade_seller_fiat_token_wait_for_payment: "Vous recevez l'argent",
  // The plural "des" needs no elision before a vowel, so BTC gives "Remise des BTC" and ETH gives
  // "Remise des ETH".
  trade_seller_release: ({ COIN }: Values<'COIN'>) => `Remise des ${COIN}`,
  status_aborted: 'Pas commencée',
  status_processing: 'En cours',
  trade_status_stopped: 'Arrêtée',
  status_delivered: 'Livré',
  statusAwaiting: 'En attente des cryptos',
  statusAwaitingFiat: 'En attente du dépôt',
  statusUnpaid: 'En attente du paiement',
  statusPaid: 'Paiement déclaré',
  statusReleased: 'Terminée',
  processing: 'Vérification du paiement',
  money_transfer: "Envoyez l'argent",
  buyer_notices_payment: "L'acheteur dit avoir payé",
  trade_decided_by_support: 'Tranchée par notre service client',
  the_buyer_canceled: "L'acheteur a annulé",
  trade_canceled_automatically: 'Annulée automatiquement',
  trade_cancelled_title: 'Cette transaction est terminée',
  trade_cancelled_automatically_title: 'Le temps est écoulé : cette transaction a été annulée',
  invalid_recipient: "le compte du destinataire n'existe pas",
  trade_disputed_title: 'En litige',
  trade_seller_unpaid: 'En attente du paiement',
  trade_seller_unpaid_fiat_token: "En attente du paiement de l'acheteur",
  fiat_deposit_step_complete_title: 'Terminé',
  // Four titles without an amount, then four with one. A fiat token is "déposé" or "retiré", a
  // coin is "acheté" or "vendu", so the caller has to choose by both the side of the trade and the
  // kind of asset.
  trade_deposit_fiat_token_released_title: ({ coin }: Values<'coin'>) => `Vous avez déposé des ${coin}`,
  trade_buy_coin_released_title: ({ coin }: Values<'coin'>) => `Vous avez acheté des ${coin}`,
  trade_sell_fiat_token_released_title: ({ coin }: Values<'coin'>) => `Vous avez retiré des ${coin}`,
  trade_sell_coin_released_title: ({ coin }: Values<'coin'>) => `Vous avez vendu des ${coin}`,
  // The amount stands directly before the coin, so it must be the bare figure: 0.5 and BTC give
  // "Vous avez déposé 0.5 BTC". An amount that already carried its unit would show the unit twice.
  trade_deposited_released_title: ({ amount, coin }: Values<'amount' | 'coin'>) => `Vous avez déposé ${amount} ${coin}`,
  trade_bought_released_title: ({ amount, coin }: Values<'amount' | 'coin'>) => `Vous avez acheté ${amount} ${coin}`,
  trade_withdrawn_released_title: ({ amount, coin }: Values<'amount' | 'coin'>) => `Vous avez retiré ${amount} ${coin}`,
  trade_sold_released_title: ({ amount, coin }: Values<'amount' | 'coin'>) => `Vous avez vendu ${amount} ${coin}`,
  transaction_successful: 'Terminée',
  transaction_failed: 'Annulée',
  transaction_processing: 'En cours',
  pickingBuyerStatusUnpaid: 'Accepter la transaction',
  pickingBuyerStatusPicked: "Envoyez l'argent",
  pickingBuyerStatusUnpicked: "Vous n'avez pas accepté la transaction",
  pickingSellerStatusUnpaid: "En attente de l'accord de l'acheteur",
  pickingSellerStatusPicked: "L'acheteur est en train de payer",
  pickingSellerStatusUnpicked: "L'acheteur n'a pas accepté la transaction",

  // What has to happen now, and how long there is
  trade_time_left: 'Temps restant pour payer',
  time_left_to_transfer: "Temps restant pour envoyer l'argent",
  time_left_to_pick: 'Temps restant pour accepter',
  trade_receiving_time_left: "Temps restant à l'acheteur pour payer",
  trade_receiving_time_left_fiat_token: "Temps restant à l'acheteur pour vous payer",
  trade_confirm_in_time: 'Temps restant pour vérifier le paiement',
  trade_deposit_seller_message: 'Temps restant pour déposer vos cryptos',
  // The duration is not part of the text, so the countdown has to be shown beside it. Although it
  // takes no values, the entry is a function, and the JSX is built when it is called instead of
  // when the module loads.
  trade_waiting_seller_confirmation_payment: () => (
    <VText>
      <VText bold>Temps restant</VText> au vendeur pour confirmer votre paiement
    </VText>
  ),
  trade_disputed_buyer_title_message: 'Notre service client examine cette transaction.',
  trade_disputed_seller_title_message: 'Notre service client examine cette transaction.',
  trade_disputed_buyer_warning:
    'Si vous avez payé, envoyez maintenant une photo de votre reçu dans la discussion. Sans elle, les cryptos peuvent être rendues au vendeur. Ne convenez de rien en dehors de cette discussion.',
  trade_disputed_only_here: 'Ne convenez de rien en dehors de cette discussion.',
  trade_seller_banned: ({ seller }: Values<'seller'>) =>
    `${seller} ne peut pas faire de transactions pour le moment. Notre service client vérifie donc celle-ci. Les cryptos restent bloquées.`,
  // The seller has no step to take here, because the payout follows the deposit automatically. The
  // wording does not fit a trade in which the seller confirms the payment by hand. JSX drops the
  // line break after "arrivent,", so the explicit space is needed before the bold words.
  trade_seller_wait_for_buyer_to_deposit_fiat: ({ CURRENCY, coin }: Nodes<'CURRENCY' | 'coin'>) => (
    <VText>
      L'acheteur dépose les {CURRENCY} pour vos {coin}. Dès qu'ils arrivent,{' '}
      <VText bold>vous recevez l'argent automatiquement</VText>. Vous n'avez rien à faire.
    </VText>
  ),
  // The address is not among the values; the text says "ci-dessous", so the screen must show it
  // underneath. A no-break space keeps the amount and its coin on one line. The trade starts when
  // the network has confirmed the deposit, not when the coins are sent.
  trade_deposit: ({ buyer_username, coin, coin_amount }: Nodes<'buyer_username' | 'coin' | 'coin_amount'>) => (
    <VText>
      Envoyez <VText bold>{coin_amount}</VText>&nbsp;{coin} à l'adresse ci-dessous, et nous les garderons pour la
      transaction. Votre transaction avec <VText bold>{buyer_username}</VText>&nbsp;commence dès que le réseau a
      confirmé le dépôt.
    </VText>
  ),
  trade_deposit_time_left: ({
    buyer_username,
    coin,
    coin_amount,
  }: Nodes<'buyer_username' | 'coin' | 'coin_amount'>) => (
    <VText>
      Envoyez <VText bold>{coin_amount}</VText>&nbsp;{coin} à l'adresse ci-dessous pour que la transaction puisse
      commencer. Votre transaction avec <VText bold>{buyer_username}</VText>&nbsp;commence dès que le réseau a confirmé
      le dépôt.
    </VText>
  ),
  // CURRENCY names both the money to deposit and the wallet that receives it when it comes too
  // late. With EUR, a late deposit cancels the trade and ends up in the "portefeuille EUR".
  trade_please_deposit: ({ CURRENCY }: Values<'CURRENCY'>) =>
    `Déposez vos ${CURRENCY} comme indiqué ci-dessous. S'ils arrivent en retard, la transaction est annulée et l'argent va dans votre portefeuille ${CURRENCY}.`,
  // payment_window must be a bare number, since "minutes" follows it both times: 30 gives "Vous
  // avez 30 minutes" and "dans les 30 minutes". What saves the buyer is pressing the button in
  // time, not paying alone. The no-break space that opens the last line is needed because JSX
  // removes the line break after the button name, and the words would otherwise touch.
  mark_as_paid_on_time: ({ coin, payment_window }: Nodes<'coin' | 'payment_window'>) => (
    <VText>
      Vous avez {payment_window} minutes pour payer le vendeur et appuyer sur <ButtonName of="trade_mark_as_paid" />. Si
      vous payez sans appuyer sur <ButtonName of="trade_mark_as_paid" />
      &nbsp;dans les {payment_window} minutes, les {coin} sont rendus au vendeur et vous pourriez perdre votre argent.
    </VText>
  ),
  // Releasing is final, so the money has to be in the account before the button is pressed. The
  // button is named by its key, trade_release, whose label stands in the button section below; a
  // renamed key has to be changed here too.
  release_when_get_paid: ({ coin }: Nodes<'coin'>) => (
    <VText>
      Appuyez sur <ButtonName of="trade_release" />
      &nbsp;seulement quand l'argent est sur votre compte. Vos {coin} seront alors remis à l'acheteur, et c'est
      définitif.
    </VText>
  ),
  // Sets the buyer's order of steps: pay in full, add the receipt, then report the payment. The
  // next two entries give the last two steps as separate sentences, so a change of order concerns
  // all three.
  trade_unpaid_buyer_warning: () => (
    <VText>
      Envoyez d'abord le montant complet. Ajoutez ensuite votre <ButtonName of="upload_proof" />
      &nbsp;et appuyez sur <ButtonName of="trade_mark_as_paid" />, pour que la transaction aboutisse à temps.
    </VText>
  ),
  trade_unpaid_buyer_warning_proof: () => (
    <VText>
      Ajoutez votre <ButtonName of="upload_proof" /> une fois que vous avez payé.
    </VText>
  ),
  trade_unpaid_buyer_warning_submit: () => (
    <VText>
      Appuyez ensuite sur <ButtonName of="trade_mark_as_paid" /> pour prévenir le vendeur.
    </VText>
  ),
  // The label comes in as a value here, not by key as in the neighbouring entries, so the caller
  // must pass the exact words of the button shown below the text.
  trade_warning_confirm_payment: ({ button_text }: Nodes<'button_text'>) => (
    <VText>
      Une fois que vous avez payé, appuyez sur <VText bold>{button_text}</VText>&nbsp;ci-dessous. Sinon, la transaction
      est annulée automatiquement après 15 minutes, et vous pourriez perdre l'argent envoyé.
    </VText>
  ),
  // For a buyer who has already paid. The order of the buttons matters: the trade is reopened
  // first, and the payment reported after that. Support is the way out when reopening is no longer
  // possible.
  trade_reopen_alert: () => (
    <VText>
      Vous avez déjà payé ? Appuyez sur <ButtonName of="trade_reopen" />, puis sur{' '}
      <ButtonName of="trade_mark_as_paid" />. Ne payez pas une deuxième fois. Si la transaction ne peut plus être
      rouverte, ou pour toute autre question, appuyez sur <ButtonName of="contact_support" />.
    </VText>
  ),
  trade_only_this_account:
    "Payez uniquement sur le compte affiché dans cette transaction. Si un message ou les conditions en indiquent un autre, n'y envoyez rien.",
  // Separates reporting the payment from its arrival. A late transfer may take until morning,
  // while the button has to be pressed as soon as the money is sent; the receipt covers the gap,
  // because without it the coins may go back first.
  trade_banks_rest_at_night: () => (
    <VText>
      Un virement vers une autre banque fait tard le soir peut n'arriver que le lendemain matin. Appuyez sur{' '}
      <ButtonName of="trade_mark_as_paid" /> dès que vous avez envoyé l'argent, et ajoutez le reçu : sans lui, les
      cryptos peuvent revenir au vendeur avant l'arrivée de votre argent.
    </VText>
  ),
  // The reference is what the payment is found by, so it has to be copied character for character.
  // It is not part of this text and must be shown next to it.
  trade_content_transfer_exactly: () => (
    <VText>
      Copiez le motif du virement <VText bold>exactement tel quel</VText>, pour que votre paiement puisse être retrouvé.
    </VText>
  ),
  // JSX trims the line breaks around "Attention :", so the no-break space after the nested element
  // is what separates it from the warning. phone_number is the one linked to the account the money
  // must come from.
  phone_number_warning: ({ phone_number }: Nodes<'phone_number'>) => (
    <VText>
      <VText bold color="danger">
        Attention :
      </VText>
      &nbsp;acceptez seulement l'argent qui vient du compte lié au numéro de téléphone {phone_number}. Tout autre envoi
      peut être une arnaque.
    </VText>
  ),
  // The warning is about the amount, not just the arrival. If 1 000 000 is due and 100 000
  // arrives, the two figures look alike at a glance and differ by a single zero.
  warning_before_release_trade: () => (
    <VText>
      <VText bold>Méfiez-vous des arnaques.</VText> Un escroc peut vous envoyer beaucoup moins que prévu. Avant de
      remettre quoi que ce soit, vérifiez le montant sur votre compte et comptez chaque "0".
    </VText>
  ),
  go_to_merchant_charge: 'Retour à votre paiement',
  go_to_investments: 'Retour à vos investissements',

  // Buttons and their questions
  trade_mark_as_paid: "J'ai payé le vendeur",
  trade_release: "J'ai reçu le paiement",
  trade_cancel: 'Annuler la transaction',
  remittance_trade_cancel: 'Annuler le transfert',
  trade_reopen: 'Rouvrir la transaction',
  boolean_yes: 'Oui',
  boolean_no: 'Non',
  other_confirmation: 'Confirmation',
  trade_confirm_fully_paid: 'Avez-vous envoyé le montant complet ?',
  trade_not_yet_received_payment: "Je n'ai pas reçu le paiement",
  view_your_balance: 'Voir votre solde',
  back_to_your_investment: 'Retour à votre investissement',
  // The page name follows a colon, so it needs no article or preposition that would have to agree
  // with it.
  back_to_page: ({ page }: Values<'page'>) => `Retour : ${page}`,
  complete_your_order: 'Terminer votre ordre',
  trade_remind: 'Relancer',
  trade_remind_username_via: ({ username }: Values<'username'>) => `Comment relancer ${username} ?`,
  report_a_user: ({ username }: Values<'username'>) => `Signaler ${username}`,
  reported: 'Signalé',
  // This promises that nobody but support sees the report, so what is entered must not reach the
  // reported user.
  report_dialog_desc: ({ username }: Values<'username'>) =>
    `Dites-nous ce que ${username} a fait. Seul notre service client le verra.`,
  DIALOGS_CLOSE: 'Fermer',
  DIALOGS_NOTIFICATION: 'Information',
  fiat_agency_registration: 'Devenir agent',

  // Disputes
  dispute_trade_dispute: 'Ouvrir un litige',
  dispute_trade_confirm_have_problem: 'Quel est le problème ?',
  dispute_trade_confirm_dont_see_deposit: "Je n'ai pas reçu le paiement",
  dispute_trade_confirm_dont_see_depositor_name: "Le nom de l'expéditeur manque ou est différent",
  dispute_trade_buyer_sent_incorrect_amount: "L'acheteur a envoyé un mauvais montant",
  dispute_trade_send_money_from_suspicious_account: "L'argent vient d'un compte suspect",
  dispute_trade_already_paid: "J'ai payé, mais le vendeur ne m'a pas remis les cryptos",
  dispute_have_successful_remittance_receipt: "J'ai un reçu qui montre que le paiement a abouti",
  dispute_trade_already_paid_with_successful_remittance_receipt:
    "J'ai payé et j'ai le reçu, mais le vendeur ne m'a pas remis les cryptos",
  dispute_trade_information_payment_is_incorrect: 'Les coordonnées de paiement du vendeur sont fausses',
  dispute_trade_dispute_not_to_negotiate: "J'ouvre ce litige pour un vrai problème, pas pour renégocier le prix",

  // The coin on its way
  btc_sent_internally: ({ coin }: Values<'coin'>) =>
    `Les ${coin} vont dans le portefeuille Vantorix que vous avez choisi.`,
  // The coin is treated as a masculine plural here and in the entries around it ("vos", "arrivés",
  // "envoyés"), which suits a code such as BTC. Despite the btc in the key, any coin can be
  // passed.
  btc_credited: ({ coin }: Values<'coin'>) => `Vos ${coin} sont arrivés dans votre portefeuille.`,
  coin_withdrawal_will_be_sent_to: ({ coin }: Values<'coin'>) => `Adresse pour vos ${coin}`,
  btc_will_be_sent_in: ({ coin }: Values<'coin'>) => `Temps avant l'envoi de vos ${coin}`,
  trade_btc_withdrew_to: ({ coin }: Values<'coin'>) => `Vos ${coin} ont été envoyés à cette adresse`,
  trade_btc_will_be_withdrawn_to: ({ address, coin }: Nodes<'address' | 'coin'>) => (
    <VText>
      Une fois la transaction terminée, vos {coin} seront envoyés à <VText bold>{address}</VText>.
    </VText>
  ),
  // Variant for a destination that needs a memo or tag besides the address. Where many accounts
  // share one address, the tag tells whose coins they are, so both parts have to be shown
  // together.
  trade_btc_will_be_withdrawn_to_with_destination_tag: ({
    address,
    coin,
    destination_tag,
  }: Nodes<'address' | 'coin' | 'destination_tag'>) => (
    <VText>
      Une fois la transaction terminée, vos {coin} seront envoyés à <VText bold>{address}</VText>&nbsp;avec le Memo/Tag{' '}
      <VText bold>{destination_tag}</VText>.
    </VText>
  ),
  // The text adds no units, so both values must bring their own: 60 000 EUR and 0.01 BTC read
  // "Prix actuel : 60 000 EUR. Vous recevrez 0.01 BTC."
  trade_completed_price_receive_confirm: ({ currentPrice, receiveCoin }: Nodes<'currentPrice' | 'receiveCoin'>) => (
    <VText>
      <VText>Prix actuel :</VText> {currentPrice}. <VText>Vous recevrez {receiveCoin}.</VText>
    </VText>
  ),
  your_coin_withdrawal_address: 'Où iront vos cryptos',
  coin_address_virus_warning: ({ COIN }: Values<'COIN'>) =>
    `Vérifiez que c'est bien votre adresse ${COIN}. Si votre appareil a un virus, il a pu la remplacer quand vous l'avez copiée.`,
  deposit_address: 'Adresse de dépôt',
  choose_network: 'Choisissez le réseau',
  // Both values are needed, because the same coin can exist on several networks and coins sent
  // over another one are lost. For an address whose network is not known, the next entry tells the
  // reader to send nothing.
  trade_deposit_network_warning: ({ coin, network }: Values<'coin' | 'network'>) =>
    `Envoyez uniquement des ${coin}, et uniquement sur le réseau ${network}. Les cryptos envoyées sur un autre réseau seront perdues.`,
  trade_deposit_network_unknown:
    "N'envoyez rien pour le moment. Nous ne savons pas sur quel réseau se trouve cette adresse. Contactez d'abord notre service client.",

  // Facts of a trade
  trade_ref: ({ ref }: Values<'ref'>) => `Transaction ${ref}`,
  trade_ref_title: 'Numéro de transaction',
  trade_trade_with: 'Transaction avec',
  trade_deposit_code: 'Numéro de dépôt',
  withdrawal_code: ({ ref }: Values<'ref'>) => `Retrait ${ref}`,
  quantity_sent: 'Vous envoyez',
  quantity_received: 'Vous recevez',
  deposit_fee: 'Frais de dépôt',
  estimated_transfer_fee: 'Frais de transfert estimés',
  transaction_tds_deduction_operation: 'Impôt (TDS)',
  p2p_trade_amount_before_tds_deduction: 'Avant impôt',
  supported_fiat_point: 'Votre bonus',
  copied_to_clipboard: 'Copié',
  live_chat: 'Discussion',
  trade_to: 'à',
  trade_to_fiat_token: 'dans votre portefeuille',
  trade_fiat_amount_as_buyer: 'Vous payez',
  trade_fiat_amount_as_seller: 'Vous recevez',
  trade_fiat_amount_as_maker_buyer: 'Vous envoyez',
  trade_fiat_amount_as_taker_buyer: 'Vous déposez',
  trade_fiat_amount_as_taker_seller: 'Vous retirez',
  similar_vtxes: 'Paiements arrivés',
  transaction_amount: 'Montant',
  transaction_description: 'Motif',

  // Paying
  bank_payment_ref: 'Motif du virement',
  notice_buyer_same_bank_required: ({ bank_name }: Values<'bank_name'>) =>
    `Le vendeur est client de ${bank_name}. Si vous l'êtes aussi, payez depuis cette banque : l'argent arrive en général tout de suite.`,
  // bank_name is the bank that cannot receive this payment, suggested_bank_name the one to use
  // instead. If the two were swapped, the sentence would still read well but send the buyer to the
  // wrong bank.
  mesh_bank_name_failed_auto_suggestion: ({
    bank_name,
    suggested_bank_name,
  }: Values<'bank_name' | 'suggested_bank_name'>) =>
    `Aucun compte chez ${bank_name} ne peut recevoir ce paiement. Envoyez-le à ${suggested_bank_name} ; cela peut prendre plus de temps.`,
  suggest_seller_use_fiat_wallet: ({ currency }: Nodes<'currency'>) => (
    <VText>
      Quand vous vendez avec votre{' '}
      <ExternalLink href={helpArticle(2203411, 'en')}>Portefeuille Vantorix {currency}</ExternalLink>, la transaction
      est immédiate si l'acheteur a un solde suffisant. Sinon, nous ne bloquons pas vos cryptos : vous pouvez les vendre
      à quelqu'un d'autre.
    </VText>
  ),
  // A late deposit is added to the balance and can make the next trade immediate. This hint and
  // the one for sellers above link to the same help article, so its number has to be changed in
  // both.
  suggest_buyer_use_fiat_wallet: ({ currency }: Nodes<'currency'>) => (
    <VText>
      Quand vous payez depuis votre{' '}
      <ExternalLink href={helpArticle(2203411, 'en')}>Portefeuille Vantorix {currency}</ExternalLink>, votre transaction
      est immédiate si votre dépôt arrive à temps. S'il est en retard, nous ajoutons les {currency} à votre solde, et
      votre prochaine transaction pourra être immédiate.
    </VText>
  ),
  deposit_will_be_post_processed: ({ currency }: Values<'currency'>) =>
    `Cette transaction est terminée, mais votre dépôt en ${currency} n'est pas perdu. Nous l'ajouterons à votre portefeuille quand il arrivera.`,
  ready_to_transfer: 'Je peux payer maintenant',
  i_will_input_amount: "J'enverrai exactement",
  i_will_input_memo: "J'utiliserai ce motif de virement",
  // The value follows the verb directly and must bring its own article, as in "Saisissez un
  // montant".
  please_input: ({ value }: Values<'value'>) => `Saisissez ${value}`,
  // memo is the reference to use word for word. The names at the end are examples of what must
  // stay out of it, so a memo containing one of them would contradict its own sentence.
  notice_dont_mention_crypto: ({ memo }: Nodes<'memo'>) => (
    <VText>
      Indiquez <VText bold>{memo}</VText>&nbsp;comme motif du virement, et n'écrivez rien sur les cryptomonnaies, comme
      Vantorix, BTC, USDT ou ETH.
    </VText>
  ),
  bank_transfer_submission_instruction: () => (
    <VText>
      <Ul>
        <Li>
          Envoyez la confirmation du virement par votre banque. Elle doit montrer le montant, la date et les deux noms.
        </Li>
      </Ul>
    </VText>
  ),
  // The list follows the order of the work: the words are written before the receipt is torn, and
  // it is torn before the photo is taken, so one picture shows both. The site name is fetched each
  // time the text is built.
  cash_deposit_submission_instruction: ({ COIN, ref, seller }: Nodes<'COIN' | 'ref' | 'seller'>) => (
    <VText>
      <Ol>
        <Li>
          Écrivez sur le reçu : « Achat de {COIN} de {seller} {ref} sur {siteName()} (IRREVERSIBLE) »
        </Li>
        <Li>Déchirez le reçu en deux.</Li>
        <Li>Prenez une photo nette des DEUX moitiés et envoyez-la ici.</Li>
      </Ol>
    </VText>
  ),
  // The seller's half of cash_deposit_submission_instruction. The quoted phrase has to match in
  // both, or the seller would look for words the buyer was not told to write. "N'importe quelle
  // langue" allows for a buyer who read the instruction in another language.
  cash_deposit_verification_instruction: ({ COIN, ref, seller }: Nodes<'COIN' | 'ref' | 'seller'>) => (
    <>
      <VText>Confirmez le paiement seulement si la photo du reçu montre :</VText>
      <Ol>
        <Li>
          les mots « Achat de {COIN} de {seller} {ref} sur {siteName()} (IRREVERSIBLE) », dans n'importe quelle langue
        </Li>
        <Li>les deux moitiés du reçu déchiré, bien visibles</Li>
      </Ol>
    </>
  ),
  payment_receipt: 'Reçu de paiement',

  // Messages and proofs
  message_send_message_to_s: ({ user }: Values<'user'>) => `Écrire à ${user}`,
  upload_proof: 'Reçu de paiement',
  chat_picture_seen_by: "L'acheteur voit cette photo, et notre service client aussi en cas de litige.",
  upload_proof_desc: 'Une photo du reçu aide le vendeur à vérifier votre paiement, et sert de preuve en cas de litige.',
  // The caution belongs with the photos: a picture can be forged, so the money in the account is
  // what counts before releasing.
  trade_proofs_of: ({ partner }: Values<'partner'>) =>
    `Photos de ${partner}. Une photo peut être falsifiée : vérifiez que vous avez bien reçu l'argent.`,
  trade_no_proofs_of: ({ partner }: Values<'partner'>) => `${partner} n'a pas encore ajouté de photo du reçu.`,
  check_receipt_proof: "C'est le reçu de mon paiement",
  other_proof: "C'est autre chose",
  images_only: 'Photos uniquement',
  card_code: 'Code de la carte cadeau ·',

  // What the two think of each other
  trade_feedback_from: ({ user }: Values<'user'>) => `L'avis de ${user}`,
  trade_feedback_not_yet_rated: ({ user }: Values<'user'>) => `${user} n'a pas encore noté cette transaction.`,
  trade_feedback_positive: 'Bien',
  trade_feedback_neutral: 'Moyen',
  trade_feedback_negative: 'Mal',
  trade_feedback_unrated: 'Pas de note',
  trade_feedback_approved: 'Publié',
  trade_feedback_rejected: 'Non accepté',
  trade_feedback_pending: "En cours d'examen",
  review_invitation_mobile_app: "Vantorix vous plaît ? Notez l'application dans le store.",

  // Ways to remind
  remind_via_app: "Dans l'application",
  remind_via_phone: 'Par téléphone',
};
