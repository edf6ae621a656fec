/*
 * Supplies the French wording for moving a country's money into and out of a wallet, and for
 * agents who trade to help others do so. Text that needs a value is a function taking one object
 * of named values: those typed with Values return a string, while those typed with Nodes, and
 * those without parameters, return markup. Amounts, fees, rates and durations have to arrive ready
 * to print, since nothing here computes, formats or compares them. Titles and explanations of a
 * deposit's state are separate entries, so the calling code has to pick the two that belong to the
 * same state.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { Li, Ul, VText } from '@/ui/markup';
import type { walletMoney as english } from '../en/walletMoney';

/**
 * The keys and argument names follow the English table through its type, which is why names such
 * as suggest_amount keep their underscores here. Renaming one means renaming it in the English
 * table and at the places that call it.
 */
export const walletMoney: Translated<typeof english> = {
  // Depositing and withdrawing a country's money
  deposit_currency: ({ currency }: Values<'currency'>) => `Déposer des ${currency}`,
  // The name closes the label as the bank to be excluded: "ABC" gives "Une autre banque que ABC",
  // which offers a choice other than ABC.
  deposit_other_bank: ({ bankName }: Values<'bankName'>) => `Une autre banque que ${bankName}`,
  // The amount is printed as passed and a full stop follows it. It needs its currency included, as
  // in "500 INR", because no separate currency argument exists.
  fiat_deposit_amount_suggested: ({ suggest_amount }: Values<'suggest_amount'>) => `Déposez plutôt ${suggest_amount}.`,
  // Takes no fee argument, so the claim that depositing is free is fixed text. The decision that
  // it applies has to be made before this entry is chosen. The currency is used twice, and "des"
  // and "en" keep the same form before a vowel or a consonant, so any code fits.
  fiat_deposit_fee_notice: ({ currency }: Values<'currency'>) =>
    `Déposer des ${currency} est gratuit : Vantorix ne prend pas de frais de dépôt en ${currency}. Votre banque peut prendre de petits frais pour le virement.`,
  // The withdrawal twin of the deposit notice above. It also states that there is no fee, so it
  // excludes fiat_withdrawal_costs: showing both for one withdrawal would contradict itself.
  fiat_withdrawal_fee_notice: ({ currency }: Values<'currency'>) =>
    `Retirer des ${currency} est gratuit : Vantorix ne prend pas de frais de retrait en ${currency}. Votre banque peut prendre de petits frais pour le virement.`,
  // For a withdrawal that does cost something. The text says the fee is taken out of the amount,
  // not added on top: with a fee of 10 on a withdrawal of 500, the reader expects 490 to arrive.
  // The subtraction itself is not done here.
  fiat_withdrawal_costs: ({ fee }: Values<'fee'>) => `Un retrait coûte ${fee}. Nous le déduisons du montant.`,
  // The newline is written as an expression because JSX folds an ordinary line break inside text
  // into one space. As an expression the character survives, so the warning about other people's
  // accounts can start on a new line where the styling keeps newlines. The refund period of 2
  // months is fixed text and is repeated in in_virtual_deposit_warning, so both have to change
  // together.
  fiat_deposit_recommendation: () => (
    <VText>
      Nous recevons des milliers de dépôts chaque jour. Envoyez le montant exact avec le motif de virement exact
      affiché, pour que nous puissions créditer le vôtre. Une erreur peut vous coûter votre argent.{'\n'}L'argent qui
      vient d'un compte bancaire qui n'est pas le vôtre demande une vérification de plus. Si nous ne pouvons pas
      vérifier un dépôt, nous le remboursons après 2 mois.
    </VText>
  ),
  exactly_transfer_displaying_amount: 'Virez exactement le montant affiché',
  // Goes on where the words above end.
  accurately_to_digits: ({ number_of_digits }: Values<'number_of_digits'>) =>
    `jusqu'aux ${number_of_digits} derniers chiffres`,
  transaction_not_success_due_to_not_exact_fiat_amount:
    'Virez le montant exact, petite monnaie comprise, pour que nous puissions traiter votre dépôt à temps.',
  // Takes no values but is still a function, so it has to be called to get the markup. The
  // no-break space ties the bold word to "dès", so a line cannot end between them.
  fiat_deposit_trade_pre_completion_message: () => (
    <VText>
      Votre transaction se termine <VText bold>AUTOMATIQUEMENT</VText>&nbsp;dès que l'argent arrive sur le compte
      bancaire dans le délai prévu.
    </VText>
  ),
  // The payment routes, the minimum of 200 INR, the charge of Rs 10 and the 2 months are all fixed
  // text. A change in any of these rules has to be made here by hand, and this wording suits only
  // deposits in that currency. The no-break space keeps 200 and INR on one line.
  in_virtual_deposit_warning: () => (
    <VText>
      <Ul>
        <Li>Payez sur le compte bancaire ci-dessous uniquement par IMPS, NEFT ou RTGS.</Li>
        <Li>
          Ne déposez pas depuis le compte bancaire de quelqu'un d'autre. Si nous ne pouvons pas vérifier un dépôt, nous
          le remboursons après 2 mois.
        </Li>
        <Li>Déposez ou retirez au moins 200&nbsp;INR.</Li>
        <Li>Chaque dépôt ou retrait coûte Rs 10.</Li>
      </Ul>
    </VText>
  ),
  // The address is printed as the account number and the content as the transfer reference, so
  // swapping them would send the reader's money wrong. The explicit space after "motif" is needed
  // because JSX drops a line break next to an element. With 12345 and AB7 it reads "compte numéro
  // 12345 avec exactement le motif AB7".
  dont_change_prefill_memo: ({ address, content }: Nodes<'address' | 'content'>) => (
    <VText>
      Faites un virement sur le compte numéro <VText bold>{address}</VText>&nbsp;avec exactement le motif{' '}
      <VText bold>{content}</VText>, et nous confirmerons votre dépôt automatiquement.
    </VText>
  ),
  // Returns two sibling blocks in a fragment, so the steps have no common wrapper and the place
  // that shows them decides how they are laid out. The space after each colon sits inside the bold
  // element, on the same line as its closing tag, and JSX therefore keeps it.
  pay_qr_code_instruction: () => (
    <>
      <VText>
        <VText bold>Étape 1: </VText>Ouvrez l'application de votre banque
      </VText>
      <VText>
        <VText bold>Étape 2: </VText>Scannez ce code ou une capture d'écran. Tout est rempli d'avance.
      </VText>
    </>
  ),
  // The address follows.
  sending_this_amount: ({ amount }: Values<'amount'>) => `Envoyez ${amount}`,
  // One currency fills both places, the wallet's name and the money to deposit, so the wallet
  // described is also the one to be filled.
  trade_what_is_fiat_wallet_explain: ({ currency }: Values<'currency'>) =>
    `Votre portefeuille ${currency} garde votre argent sur Vantorix. Déposez des ${currency} une fois, et vous pourrez payer et recevoir de l'argent immédiatement.`,
  // Covers two cases in one text: enough money already in the wallet, where the coins come at
  // once, and too little, where a deposit comes first. No balance is passed in, so the reader has
  // to tell which case applies.
  trade_fiat_wallet_when_receive_explain: ({ coin, currency }: Values<'coin' | 'currency'>) =>
    `Si vous avez déjà assez de ${currency} sur Vantorix, vous recevez vos ${coin} tout de suite. Sinon, faites un dépôt dans votre portefeuille Vantorix ${currency} : vous recevez vos ${coin} dès que l'argent arrive.`,
  // Written for the buyer: the coins belong to the seller and the currency is "vos". It answers a
  // question with "Oui", so it only makes sense under a question that can be answered yes.
  trade_fiat_wallet_is_it_safe_to_buy_explain: ({ coin, currency }: Values<'coin' | 'currency'>) =>
    `Oui. Les ${coin} du vendeur et vos ${currency} sont tous deux bloqués sur Vantorix pendant la transaction. Nous confirmons votre paiement et livrons les cryptos dans votre portefeuille.`,
  // The seller's side of the answer above, with ownership turned round: the coins are "vos" and
  // the currency is the buyer's. Passing the two values the wrong way round still gives a fluent
  // sentence, but one that promises the opposite trade.
  trade_fiat_wallet_is_it_safe_to_sell_explain: ({ coin, currency }: Values<'coin' | 'currency'>) =>
    `Vos ${coin} ne sont remis à l'acheteur qu'une fois ses ${currency} arrivés sur Vantorix. Les ${currency} vont ensuite directement dans votre portefeuille.`,
  // The banks follow.
  fiat_wallet_sell_offer_info_description: ({ currency }: Values<'currency'>) =>
    `L'acheteur vous paie de son portefeuille Vantorix vers le vôtre : c'est immédiat s'il y a assez de ${currency}. Vous pouvez ensuite retirer l'argent vers un compte dans ces banques :`,

  // A deposit, by how it stands
  initializing_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Préparation de votre dépôt en ${currency}`,
  // Asks the reader to act, while the titles after it report what happens to the money. It
  // therefore fits only while the payment has still to be made.
  ready_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Envoyez vos ${currency} maintenant`,
  // Here the deposit is being checked, and the subject changes to "nous" because the reader has
  // nothing to send. fiat_deposit_next_verifying gives the matching explanation.
  verifying_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Nous vérifions votre dépôt en ${currency}`,
  // The currency code is treated as a plural noun, hence "sont" here and "arrivés" in the next
  // title. A singular currency name would not agree with the verb.
  awaiting_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Vos ${currency} sont en route`,
  completed_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Vos ${currency} sont arrivés`,
  // The key says locked, but the reader is told that the deposit is on hold. The reason, an
  // examination by the team, is in fiat_deposit_next_locked, so the two belong together.
  locked_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Votre dépôt en ${currency} est en attente`,
  // The reader sees a refusal, not the harsher word in the key. The explanation in
  // fiat_deposit_next_illegal sends them to customer service about the money.
  illegal_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Votre dépôt en ${currency} a été refusé`,
  // States only the outcome. What to do about money already sent is left to
  // fiat_deposit_next_cancelled, which has to be shown with it for that case to be covered.
  cancelled_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Votre dépôt en ${currency} est annulé`,
  // Present tense, because the money is still being returned. The next title uses the past tense
  // for a finished refund, so mixing up the two states would tell the reader that money has been
  // sent back when it has not.
  refunding_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Nous vous renvoyons vos ${currency}`,
  refunded_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Nous vous avons renvoyé vos ${currency}`,
  successful: 'Terminé',
  creation_time: 'Créé',
  investment_ref: 'Référence',
  reason: 'Raison',
  trade_you_received: 'Vous avez reçu',
  go_to_swap: 'Aller au swap',

  // Ordering a deposit
  fiat_deposit_how_much: 'Combien voulez-vous ajouter à votre portefeuille ?',
  fiat_deposit_fee: 'Frais de dépôt',
  fiat_deposit_you_send: 'Vous envoyez',
  fiat_deposit_step_pay: 'Payer',
  // Takes both an amount and a currency because they name different things: what is to be paid,
  // and the wallet that receives it. With "500 INR" and "INR" the reader sees how to pay 500 INR
  // and that it reaches the INR wallet.
  fiat_deposit_method_explained: ({ amount, currency }: Values<'amount' | 'currency'>) =>
    `Ensuite, nous vous montrons comment payer ${amount}. L'argent est en général dans votre portefeuille ${currency} quelques minutes plus tard.`,
  // For an account number reserved for one person, which is why no amount is asked for: the text
  // speaks of any money sent there. fiat_deposit_method_explained is the wording for a single
  // payment of a known amount.
  fiat_deposit_own_account: ({ currency }: Values<'currency'>) =>
    `Ce numéro de compte vous est réservé. L'argent que vous y envoyez est en général dans votre portefeuille ${currency} en quelques minutes.`,
  // The bank's name stands directly after "compte", without "chez", so it reads as a kind of
  // account: "De quel compte ABC payez-vous ?".
  fiat_deposit_from_account: ({ bankName }: Values<'bankName'>) => `De quel compte ${bankName} payez-vous ?`,
  fiat_deposit_choose_account: 'Choisissez votre compte',
  fiat_deposit_add_account_at: ({ bankName }: Values<'bankName'>) => `Votre compte chez ${bankName}`,

  // A deposit: where the money is, what happens next, and when it is there
  fiat_deposit_next_pending: 'Nous préparons un compte pour votre paiement.',
  fiat_deposit_unfinished:
    "Ce dépôt est encore ouvert. Si vous n'avez pas encore payé, payez-le ou annulez-le avant d'en commencer un autre.",
  fiat_deposit_next_ready:
    "Envoyez tout en un seul paiement et dites-nous ici que vous avez payé, dans les 10 minutes après avoir commencé ou réessayé. L'argent est en général dans votre portefeuille quelques minutes plus tard.",
  fiat_deposit_next_ready_online:
    "Payez dans les 10 minutes après avoir commencé ou réessayé. L'argent est en général dans votre portefeuille quelques minutes plus tard.",
  fiat_deposit_next_informed:
    "Nous cherchons votre paiement dans notre banque. L'argent est en général dans votre portefeuille en quelques minutes.",
  fiat_deposit_next_verifying:
    "Nous vérifions votre paiement. L'argent est en général dans votre portefeuille en quelques minutes.",
  fiat_deposit_next_longer:
    "Nous avons reçu l'argent, et la vérification est encore en cours. Vous n'avez rien à faire.",
  fiat_next_unknown:
    'Cette version de Vantorix ne peut pas afficher où cela en est. Ouvrez la plus récente, ou demandez au service client.',
  fiat_deposit_next_ownership:
    "Nous avons reçu l'argent. Nous vérifions votre justificatif ; s'il est accepté, l'argent ira dans votre portefeuille.",
  fiat_deposit_next_locked:
    "Nous avons reçu l'argent. Notre équipe doit l'examiner avant qu'il puisse aller dans votre portefeuille. Vous n'avez rien à faire.",
  fiat_deposit_next_unproven:
    "Nous avons reçu l'argent. Montrez-nous que le compte d'où vous avez payé est à vous. Une fois votre justificatif accepté, l'argent ira dans votre portefeuille.",
  fiat_deposit_next_arriving: "Nous avons reçu l'argent et nous le versons dans votre portefeuille.",
  fiat_deposit_next_cancelled: "N'envoyez plus ce paiement. Si vous l'avez déjà envoyé, contactez le service client.",
  fiat_deposit_next_failed:
    "Nous n'avons reçu aucun paiement. Si vous avez déjà payé, contactez le service client avant de réessayer.",
  fiat_deposit_next_illegal:
    "Nous n'avons pas pu accepter ce paiement. Contactez le service client au sujet de votre argent.",
  fiat_deposit_next_refunding:
    "L'argent vous est renvoyé par le moyen de paiement que vous avez utilisé. Il peut mettre quelques jours à arriver.",
  fiat_deposit_next_refunded:
    "L'argent vous a été renvoyé par le moyen de paiement que vous avez utilisé. Il peut mettre quelques jours à arriver.",
  fiat_deposit_step_check: 'Notre vérification',
  fiat_deposit_step_wallet: 'Dans votre portefeuille',
  fiat_deposit_time: 'Temps écoulé depuis le début',
  fiat_deposit_over_at: 'Terminé le',
  fiat_deposit_try_less:
    'Votre banque a peut-être une limite par paiement. Vous pouvez aussi essayer un montant plus petit :',
  fiat_deposit_not_found: 'Dépôt introuvable. Votre portefeuille les affiche tous.',

  // Where a deposit has to go
  fiat_deposit_details: "Où envoyer l'argent",
  fiat_deposit_instruction: 'Payez depuis un compte à votre nom.',
  deposit_stanbic_notice_message:
    "Un virement vers Stanbic Bank depuis une autre banque peut prendre jusqu'à une journée.",
  account_managed_by_vantorix: 'Compte de Vantorix',
  certified_bank_account: 'Compte bancaire vérifié',
  fiat_deposit_pre_credit_message:
    "Ce compte appartient à Vantorix. Utilisez-le uniquement pour ce dépôt. Commencez un nouveau dépôt à chaque versement, pour que nous sachions que l'argent est à vous.",
  fiat_deposit_amount: 'Montant',
  amount_must_be_exact: 'Exactement ce montant',
  fiat_deposit_memo: 'Motif du virement',
  transfer_with_this_content: "Ceci et rien d'autre",
  fiat_deposit_confirm_amount_and_memo_instruction:
    "Vérifiez d'abord le montant et le motif du virement. Si l'un des deux est différent, votre argent peut mettre des jours à arriver, ou être renvoyé sur le compte d'où il est venu.",
  fiat_deposit_confirm_amount_instruction:
    "Vérifiez d'abord le montant. Si vous en envoyez un autre, l'argent peut être renvoyé sur le compte d'où il est venu.",
  fiat_deposit_banks_rest: "Un virement vers une autre banque fait tard le soir peut n'arriver que le lendemain matin.",
  fiat_deposit_scan: 'Ou scannez le code',
  fiat_deposit_show_code: 'Afficher le code',
  fiat_deposit_hide_code: 'Masquer le code',
  pago_movil: 'Pago móvil',
  fee_details: 'Frais de dépôt',
  // Describes one band of a fee scale, lower bound first. From "1 INR" to "500 INR" with a fee of
  // "5 INR" gives "De 1 INR à 500 INR : 5 INR". The bounds are not checked or sorted.
  fee_limit: ({ fee, from, to }: Values<'fee' | 'from' | 'to'>) => `De ${from} à ${to} : ${fee}`,
  // The last band of the scale, which has no upper bound. It needs its own entry because fee_limit
  // would print "undefined" for a bound that is not there.
  fee_limit_and_more: ({ fee, from }: Values<'fee' | 'from'>) => `À partir de ${from} : ${fee}`,

  // Saying that it is paid, and calling it off
  fiat_deposit_confirm_money_sent: "J'ai payé",
  waiting_for_approval: 'Nous vérifions votre paiement',
  deposit_informed: 'Nous savons que vous avez payé et nous vérifions votre paiement.',
  fiat_deposit_pay_at_partner: 'Payer sur la page de notre partenaire',
  fiat_deposit_cancel_now: 'Annuler le dépôt',
  deposit_cancelled_successfully: 'Votre dépôt est annulé.',
  fiat_deposit_cancel_warning:
    "Vous avez déjà envoyé l'argent ? Alors n'annulez pas : il arrive plus vite quand le dépôt reste ouvert.",
  fiat_deposit_cancel_reason: 'Pourquoi voulez-vous annuler ?',
  // The value opens the line, so it has to bring its own capital letter. Mind the spelling: the
  // argument is send_money, while a nearby entry of this table is called sent_money.
  landing_explain_take_send_money: ({ send_money }: Values<'send_money'>) =>
    `${send_money} : uniquement depuis un compte à votre nom`,
  // The pronoun "la" needs a feminine noun in the value before it. The entry take_of_payment_proof
  // supplies one with "photo", giving "Prenez une photo du reçu : nous vous la demanderons
  // peut-être". Rewording that entry around "reçu" alone would call for "le" here.
  landing_explain_take_payment_proof: ({ take_of_payment_proof }: Values<'take_of_payment_proof'>) =>
    `${take_of_payment_proof} : nous vous la demanderons peut-être`,
  take_of_payment_proof: 'Prenez une photo du reçu',
  sent_money: "Envoyez l'argent",

  // The proof of a payment
  trade_submit_appendix: 'Reçu de paiement',
  fiat_deposit_proof_helps: 'Dites-nous comment vous avez payé, pour que nous trouvions votre argent plus vite.',
  pay_via: 'Comment vous avez payé',
  deposit_mobile_banking: 'Application mobile de la banque',
  deposit_ibank: 'Banque en ligne',
  deposit_mpesa: 'M-PESA',
  deposit_ussd: 'Code USSD',
  offer_payment_method_cash_deposit: 'Espèces en agence',
  sending_account_number: "Compte d'où vous avez payé",
  sending_phone_number: "Numéro de téléphone d'où vous avez payé",
  image_need_to_be_crystal: "Tout doit être bien lisible sur l'image.",

  // Paying through the bank itself
  stitch_payment_authorization: 'Payer avec votre banque',
  fiat_deposit_bank_asks: "Votre banque vous demande d'approuver ce paiement. Vous reviendrez ensuite ici.",
  payment_authorization_has_been_successful: 'Votre banque a approuvé le paiement.',
  payment_authorization_has_failed:
    "Votre banque ne nous a informés d'aucun paiement approuvé. Avant de payer de nouveau, vérifiez que l'argent n'a pas quitté votre compte.",

  // Withdrawals
  select_withdrawal_type: 'Comment devons-nous vous payer ?',
  fiat_withdrawal_add_new_account: 'Ajouter un compte bancaire',
  fiat_withdrawal_order_title: 'Votre retrait',
  fiat_withdrawal_awaiting_title: 'En attente de versement',
  sub_payments: 'Versé en plusieurs fois',
  fiat_withdrawal_how_much: 'Combien voulez-vous retirer ?',
  fiat_withdrawal_to_account: "Sur quel compte devons-nous verser l'argent ?",
  fiat_withdrawal_choose_account: 'Choisissez ou ajoutez le compte qui doit recevoir votre argent.',
  // The amount is what can still be withdrawn, printed as passed, so its currency has to be part
  // of the value.
  fiat_withdrawal_available: ({ amount }: Values<'amount'>) => `Disponible : ${amount}`,
  fiat_withdrawal_check_note: "Vous pourrez tout vérifier encore une fois avant que l'argent parte.",
  fiat_withdrawal_own_name: 'Nous versons uniquement sur des comptes à votre nom.',
  // Takes one value for several banks, so the names have to be joined into readable text first,
  // for example "ABC, DEF". The order given is the order shown.
  fiat_withdrawal_fastest_banks: ({ banks }: Values<'banks'>) => `Les plus rapides en ce moment : ${banks}`,
  fiat_withdrawal_more_accounts: 'Plus de comptes',
  fiat_withdrawal_confirm_account: "Confirmez ce compte pour l'utiliser",
  fiat_withdrawal_delete_account: 'Retirer ce compte de la liste ?',
  fiat_withdrawal_check: 'Vérifier votre retrait',
  fiat_withdrawal_you_get: 'Vous recevez',
  // Repeats the amount in the label, so it has to be passed again whenever the amount changes, or
  // the label would name a sum that no longer applies.
  fiat_withdrawal_submit: ({ amount }: Values<'amount'>) => `Retirer ${amount}`,
  fiat_withdrawal_by_user: 'Me faire payer par un autre utilisateur',
  fiat_withdrawal_by_user_explained:
    "Cette personne vous envoie l'argent depuis sa propre banque. Vous vérifiez votre compte bancaire, puis vous confirmez, et elle reçoit le même montant depuis votre portefeuille.",
  fiat_withdrawal_next_unconfirmed:
    "L'argent est mis de côté dans votre portefeuille. Une fois que vous aurez confirmé le retrait, nous chercherons quelqu'un pour vous payer.",
  fiat_withdrawal_next_awaiting:
    "L'argent est mis de côté dans votre portefeuille. Nous cherchons quelqu'un pour vous payer ; cela peut prendre quelques minutes.",
  fiat_withdrawal_next_trade:
    "Un autre utilisateur est en train de vous payer. Vérifiez votre compte bancaire : une fois l'argent arrivé, confirmez-le dans la transaction.",
  fiat_withdrawal_next_processing:
    "L'argent est mis de côté dans votre portefeuille. Nous préparons le virement vers votre banque.",
  fiat_withdrawal_next_pending: "L'argent est en route vers votre banque.",
  fiat_withdrawal_next_delivered:
    "Nous avons envoyé l'argent sur votre compte. Votre banque peut mettre un moment à l'afficher.",
  fiat_withdrawal_next_paid_by_user: "Un autre utilisateur a envoyé l'argent sur votre compte.",
  fiat_withdrawal_next_cancelled: "Rien n'a été envoyé. L'argent est de retour dans votre portefeuille.",
  fiat_withdrawal_next_error:
    "Nous n'avons pas pu payer sur ce compte. L'argent est de retour dans votre portefeuille. Modifiez le compte pour réessayer.",
  fiat_withdrawal_next_partly:
    "Une partie de l'argent a été envoyée, comme indiqué ci-dessous. Le reste est de retour dans votre portefeuille.",
  fiat_withdrawal_next_rest:
    "Une partie de l'argent a été envoyée, comme indiqué ci-dessous. Le reste est de retour dans votre portefeuille. Modifiez le compte pour renvoyer uniquement le reste.",
  fiat_withdrawal_next_rest_prepared:
    "Une partie de l'argent a été envoyée, comme indiqué ci-dessous. Nous préparons le virement du reste.",
  fiat_withdrawal_next_rest_pending:
    "Une partie de l'argent a été envoyée, comme indiqué ci-dessous. Le reste est en route vers votre banque.",
  // A full stop follows the duration, so a value that ends in an abbreviation with its own stop
  // would show two. It describes the usual time, not a promise; fiat_withdrawal_takes_longer is
  // the wording for when that time has passed.
  fiat_withdrawal_usually: ({ duration }: Values<'duration'>) => `Délai habituel jusqu'à votre banque : ${duration}.`,
  fiat_withdrawal_takes_longer:
    "Cela prend plus de temps que d'habitude. En cas d'inquiétude, contactez le service client.",
  fiat_withdrawal_step_prepare: 'Préparation',
  fiat_withdrawal_step_send: 'En route',
  fiat_withdrawal_step_bank: 'À votre banque',
  fiat_withdrawal_time: 'Temps écoulé depuis le début',
  fiat_withdrawal_open_trade: 'Ouvrir la transaction',
  fiat_withdrawal_not_found: 'Retrait introuvable. Votre portefeuille les affiche tous.',

  // Agents
  deposit_ads: 'Dépôts',
  withdrawal_ads: 'Retraits',
  total_bonus: 'Bonus total',
  include: 'Cela comprend :',
  volume_of_deposits: 'Dépôts, en montant',
  volume_of_withdrawals: 'Retraits, en montant',
  number_of_deposits: 'Dépôts, en nombre',
  number_of_withdrawals: 'Retraits, en nombre',
  transactions: 'paiements',
  // A heading for offers through which others deposit. It takes the currency, not the token,
  // because depositors pay in real money.
  supporting_deposit_ads: ({ currency }: Values<'currency'>) => `Annonces de dépôt en ${currency}`,
  supporting_withdrawal_ads: ({ currency }: Values<'currency'>) => `Annonces de retrait en ${currency}`,
  // Takes the token, unlike the two headings above, because an agent's offer trades the token
  // against the currency.
  please_create_fiat_ads_to_become_agent: ({ fiat_token }: Values<'fiat_token'>) =>
    `Pour devenir agent, créez une annonce en ${fiat_token}`,
  // The word "moins" is fixed, so this reason holds only when your_rate is below avg_rate; nothing
  // here compares them. With a bonus of "5 INR" and rates of "2 %" and "6 %" it reads "5 INR en
  // plus parce que vous annulez moins de transactions : 2 %, contre 6 % en moyenne".
  cpl_commission_by_months_extra_bonus_reason_cancel_rate: ({
    avg_rate,
    bonus,
    your_rate,
  }: Values<'avg_rate' | 'bonus' | 'your_rate'>) =>
    `${bonus} en plus parce que vous annulez moins de transactions : ${your_rate}, contre ${avg_rate} en moyenne`,
  // The reason for a bonus that the team added by hand. It needs no rates, since the text ties the
  // bonus to no measured result.
  cpl_commission_by_months_extra_bonus_reason_manual_add: ({ bonus }: Values<'bonus'>) =>
    `${bonus} en plus, de l'équipe de Vantorix`,
  agency_about: 'À propos',
  agency_offers: 'Mes annonces',
  agency_today: "Aujourd'hui",
  agency_income: 'Revenus',
  agency_banks: 'Mes banques',
  agency_help_deposit: 'Aider aux dépôts',
  // Helping with deposits means selling tokens: the agent gives the token and receives currency by
  // bank transfer. The direction is easy to turn round, because the depositor is the buyer.
  agency_help_deposit_how: ({ currency, fiat_token }: Values<'currency' | 'fiat_token'>) =>
    `Vendez des ${fiat_token} à votre prix. L'acheteur vous paie en ${currency} par virement bancaire.`,
  agency_help_withdraw: 'Aider aux retraits',
  // The mirror of the deposit case: the agent buys tokens and pays out currency. Both entries take
  // the same two arguments, so a swap raises no error but describes the wrong trade.
  agency_help_withdraw_how: ({ currency, fiat_token }: Values<'currency' | 'fiat_token'>) =>
    `Achetez des ${fiat_token} à votre prix. Vous payez le vendeur en ${currency} par virement bancaire.`,
  agency_create_deposit_offer: 'Créer une annonce de dépôt',
  agency_create_withdrawal_offer: 'Créer une annonce de retrait',
  agency_landing_title: ({ currency }: Values<'currency'>) => `Aidez les autres à déposer et à retirer des ${currency}`,
  // The rate of 1 token to 1 currency unit is fixed text, so the two values have to be a matching
  // pair. That rate is also the basis of the profit explained in agency_get_difference.
  agency_landing_text: ({ fiat_token, currency }: Values<'fiat_token' | 'currency'>) =>
    `Les agents achètent et vendent des ${fiat_token}. 1 ${fiat_token} vaut 1 ${currency} dans un portefeuille Vantorix. Vous choisissez votre prix, et la différence est pour vous.`,
  agency_agents: 'Agents',
  agency_deposits: 'Déposé grâce aux agents',
  agency_withdrawals: 'Retiré grâce aux agents',
  // Only the numeral changes, and the colon leads into a step text kept in its own entry. The
  // number passed has to match the step shown after it.
  agency_step: ({ number }: Values<'number'>) => `Étape ${number}:`,
  // First of three steps for an agent who helps with deposits. The offer is a sale, so the bank
  // account named in it is the agent's own, where the money comes in.
  agency_deposit_step_1: ({ fiat_token }: Values<'fiat_token'>) =>
    `Créez une annonce de vente de ${fiat_token}, avec votre prix et le compte bancaire où vous voulez recevoir l'argent.`,
  // The tokens are "vos" because the agent is the seller here. They are held before any money
  // moves, which is why this step comes ahead of checking the bank account.
  agency_deposit_step_2: ({ fiat_token }: Values<'fiat_token'>) =>
    `Quelqu'un répond à votre annonce. Vos ${fiat_token} sont bloqués pendant qu'on vous envoie l'argent.`,
  // The order inside the sentence matters: the agent first checks that the money is there and only
  // then hands over the tokens. Turned round, the agent could give them away unpaid.
  agency_deposit_step_3: ({ fiat_token }: Values<'fiat_token'>) =>
    `Vérifiez que l'argent est sur votre compte bancaire, puis remettez les ${fiat_token} à l'acheteur.`,
  // First of three steps for an agent who helps with withdrawals. The offer is a purchase, so it
  // lists banks the agent can pay to, not an account to be paid on.
  agency_withdrawal_step_1: ({ fiat_token }: Values<'fiat_token'>) =>
    `Créez une annonce d'achat de ${fiat_token}, avec votre prix et les banques vers lesquelles vous pouvez payer.`,
  // "Ses" marks the tokens as the other person's, where the matching deposit step says "vos". They
  // are held before the agent sends any money.
  agency_withdrawal_step_2: ({ fiat_token }: Values<'fiat_token'>) =>
    `Quelqu'un répond à votre annonce. Ses ${fiat_token} sont bloqués pour vous.`,
  // The tokens change hands once the seller confirms the payment, not when the agent sends it.
  agency_withdrawal_step_3: ({ fiat_token }: Values<'fiat_token'>) =>
    `Envoyez l'argent au vendeur depuis votre propre compte bancaire. Dès qu'il le confirme, les ${fiat_token} sont à vous.`,
  agency_what_you_get: 'Ce que vous recevez',
  // Explains the agent's profit as the distance from a price of 1. Selling a token at 1.02 earns
  // 0.02, and buying one at 0.98 earns 0.02 as well. Selling below 1 or buying above it would lose
  // money, so the sentence names only the two profitable directions.
  agency_get_difference: ({ currency, fiat_token }: Values<'currency' | 'fiat_token'>) =>
    `La différence avec 1 ${currency}, pour chaque ${fiat_token} vendu plus cher ou acheté moins cher.`,
  agency_get_points: 'Des points pour chaque dépôt et chaque retrait. Ils décident de votre rang parmi les agents.',
  agency_get_bonus:
    'Un bonus supplémentaire certains mois, par exemple si vous annulez moins de transactions que les autres.',
  agency_read_more: 'Lire la suite',
  agency_bonus_this_month: 'Bonus supplémentaire ce mois-ci',
  agency_no_bonus_yet: "Pas de bonus supplémentaire jusqu'ici.",
  // Has no wording for a month without a bonus, so the value has to exist or be printed as zero by
  // the caller.
  agency_bonus_last_month: ({ bonus }: Values<'bonus'>) => `Mois dernier : ${bonus}`,
  agency_apr: 'Rendement annuel estimé (APR)',
  agency_apr_needs_capital: "Saisissez l'argent avec lequel vous travaillez pour voir votre estimation.",
  agency_apr_meaning:
    "C'est ce que vous gagneriez en un an si chaque jour ressemblait à ceux ci-dessous. Cela peut être plus ou moins.",
  agency_capital: 'Argent avec lequel vous travaillez',
  agency_earned: 'Gagné avec vos annonces',
  agency_days: 'Jours',
  agency_earned_today: "Gagné aujourd'hui",
  agency_nothing_today: "Aucune transaction terminée aujourd'hui pour le moment.",
  // The text fixes the day as today, so a rank from another day would be presented wrongly.
  agency_rank: ({ rank }: Values<'rank'>) => `Votre rang parmi les agents aujourd'hui : ${rank}`,
  // A total, whereas the next two entries give the rates by which points are earned.
  agency_points: ({ points }: Values<'points'>) => `Points : ${points}`,
  // The rate for the size of a payment. With an amount of "100 INR" and 2 points, a payment of 500
  // INR would bring 10 points by this rule.
  agency_points_for: ({ amount, points }: Values<'amount' | 'points'>) => `Points par tranche de ${amount} : ${points}`,
  // The fixed part for the payment itself, which comes on top of the part for the amount. If it is
  // 3, a payment that earns 10 points for its amount brings 13.
  agency_points_for_one: ({ points }: Values<'points'>) => `Points par paiement : ${points}`,
  agency_what_are_points: 'Que sont les points ?',
  agency_points_meaning:
    'Vous recevez des points pour chaque dépôt et chaque retrait auquel vous aidez : une partie pour le montant, une partie pour le paiement lui-même. Ils décident de votre rang parmi les agents.',
  agency_by_day: 'Jours',
  agency_by_week: 'Semaines',
  agency_by_month: 'Mois',
  agency_no_income: 'Pas encore de revenus. Ils commencent avec votre première transaction terminée.',
  // The advice follows from the direction of the trade: someone who withdraws sells tokens, so
  // when nobody is buying, the way out is an offer to sell. The same token fills both sentences.
  withdraw_p2p_error_message: ({ fiat_token }: Values<'fiat_token'>) =>
    `Personne n'achète de ${fiat_token} en ce moment. Réessayez plus tard, ou créez votre annonce de vente de ${fiat_token}.`,

  // Before somebody uses their wallet for a country's money
  fiat_wallet_verify_phone: 'Vérifier votre numéro',
  fiat_wallet_verify_phone_why: ({ currency }: Values<'currency'>) =>
    `Un SMS, et vous pourrez utiliser votre portefeuille ${currency}.`,
  fiat_wallet_verify_documents: "Vérifier plutôt avec votre pièce d'identité",
};
