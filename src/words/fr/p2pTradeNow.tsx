/*
 * Words a trade in French from its opening to its end, for the buyer and for the seller: what the
 * present status means, who has to act, how long is left, and what cancelling or releasing will
 * do. The caller picks the entry by role, status and payment method; nothing here checks that the
 * choice fits. Many statuses have one text per side, and the two must tell the same story, or one
 * party will act on something the other was told differently. Sentences that mention a button are
 * built as markup, the others as strings.
 */
import type { Translated, Values } from '@/i18n/table';
import { ButtonName, VText } from '@/ui/markup';
import type { p2pTradeNow as english } from '../en/p2pTradeNow';

/**
 * The common set of values for status texts, so a caller can hand over one object whichever text
 * it selects. Each entry unpacks only what it uses. The money value includes its currency, since
 * the sentences add none: "100 EUR", not 100.
 */
type Facts = Values<'partner' | 'coin' | 'money'>;

/**
 * A button inside a sentence is referred to by its key, not by its French label. Renaming such a
 * key means searching the sentences below as well as the label itself.
 */
export const p2pTradeNow: Translated<typeof english> = {
  // Titles where a status has no other
  trade_title_buyer_awaiting: 'Ne payez pas encore',
  trade_title_buyer_stopped: 'Ne payez pas',
  trade_title_buyer_aborted: "Cette transaction n'a pas commencé",
  trade_title_buyer_awaiting_fiat: "Ajoutez de l'argent à votre portefeuille",
  trade_title_buyer_aborted_fiat: "Cette transaction n'a pas commencé",
  // The one title here that needs a value. Code that looks titles up by status must therefore
  // accept a function as well as a string.
  trade_title_seller_awaiting: ({ coin }: Facts) => `Déposez les ${coin} que vous vendez`,
  trade_title_seller_aborted: "Cette transaction n'a pas commencé",
  trade_title_seller_awaiting_fiat: "En attente de l'argent de l'acheteur",
  trade_title_seller_paid: "Vérifiez que vous avez reçu l'argent",
  trade_title_seller_card_given: 'Utilisez la carte cadeau',
  trade_title_seller_aborted_fiat: "Cette transaction n'a pas commencé",

  // What happens next, and who has to act
  trade_now_buyer_awaiting: ({ partner, coin }: Facts) =>
    `${partner} doit encore déposer les ${coin}. Dès qu'ils seront bloqués pour vous, nous vous dirons comment payer.`,
  // The wallet is charged when the coins arrive, not when the trade opens. A balance that was
  // sufficient at the start may have been spent by then, which is what the last sentence warns
  // about.
  trade_now_buyer_awaiting_from_wallet: ({ partner, coin, money }: Facts) =>
    `${partner} doit encore déposer les ${coin}. Dès qu'ils arrivent, vous les recevez et ${money} sont prélevés sur votre portefeuille. Veillez à ce que cette somme y soit disponible à ce moment-là.`,
  // Aborted means the coins were never locked, so nothing goes back to anyone. The cancelled texts
  // further down cover coins that were locked and then returned.
  trade_now_buyer_aborted: ({ coin }: Facts) => `Les ${coin} n'ont jamais été bloqués pour vous : ne payez rien.`,
  // Here the money is what's missing, and the seller's coins are not set aside meanwhile. The
  // promise therefore depends on the seller still having them; without that condition it would say
  // too much.
  trade_now_buyer_awaiting_fiat: ({ partner, coin, money }: Facts) =>
    `Vous payez ${money} depuis votre portefeuille, mais il n'y a pas encore assez d'argent disponible. Dès qu'il y en aura assez, vous recevrez les ${coin}, si ${partner} les a encore à ce moment-là.`,
  trade_now_buyer_aborted_fiat:
    "Nous n'avons rien pris dans votre portefeuille. Si vous avez déjà envoyé un dépôt, il y arrivera.",
  // "ce montant" and "ci-dessous" point at things outside the sentence, so it has to be shown with
  // the amount and above the account details.
  trade_now_buyer_unpaid: () => (
    <VText>
      Envoyez exactement ce montant sur le compte ci-dessous, puis appuyez sur <ButtonName of="trade_mark_as_paid" />.
    </VText>
  ),
  // After a reopening the buyer may already have paid. The question comes first so that nobody
  // sends the money twice; only those who haven't paid go on to the last sentence.
  trade_now_buyer_reopened: () => (
    <VText>
      Vous avez déjà payé ? Ne payez pas une deuxième fois, appuyez simplement sur{' '}
      <ButtonName of="trade_mark_as_paid" />. Sinon, payez d'abord exactement ce montant.
    </VText>
  ),
  // Announces that payment details follow the terms, so it makes no sense next to account details
  // that are already visible.
  trade_now_buyer_terms: ({ partner }: Facts) =>
    `Lisez d'abord les conditions de ${partner}. Ensuite, nous vous dirons comment payer.`,
  trade_now_buyer_to_confirm: "Remplissez d'abord le formulaire ci-dessous. Ensuite, nous vous dirons comment payer.",
  // Word for word the same as trade_now_buyer_unpaid, for a trade the buyer had to accept first.
  // Change both together.
  trade_now_buyer_picked: () => (
    <VText>
      Envoyez exactement ce montant sur le compte ci-dessous, puis appuyez sur <ButtonName of="trade_mark_as_paid" />.
    </VText>
  ),
  trade_now_buyer_pickable:
    'Acceptez seulement si vous pouvez envoyer ce montant maintenant. Ensuite, nous vous dirons où payer.',
  // Two kinds of reader share this text: those who haven't paid owe nothing, and those who have
  // must press the button before time runs out. The button's label is the entry just below.
  trade_now_buyer_stopped: ({ partner }: Facts) => (
    <VText>
      Nous avons arrêté cette transaction avec {partner} : vous ne devez rien. Vous avez déjà payé ? Appuyez sur{' '}
      <ButtonName of="trade_paid_already" /> avant que le temps soit écoulé, et notre service client tranchera.
    </VText>
  ),
  trade_paid_already: "J'ai déjà payé",
  trade_now_buyer_unpicked: 'Les cryptos ne sont plus bloquées pour vous : ne payez rien.',
  // The receipt is mentioned because customer service takes over if the time passes without a
  // confirmation.
  trade_now_buyer_paid: ({ partner, coin }: Facts) =>
    `${partner} doit vérifier que l'argent est arrivé, puis vous remettre vos ${coin}. Gardez votre reçu jusque-là. Si le temps s'écoule avant, notre service client s'en occupe.`,
  // "S'il" refers to "notre service client" and "bloqués" to the coins. A feminine noun such as
  // "équipe" in place of the first would need another pronoun.
  trade_now_buyer_disputed: ({ coin }: Facts) =>
    `Notre service client examine cette transaction et tranchera. D'ici là, les ${coin} restent bloqués. S'il vous pose des questions, répondez-y dans la discussion.`,
  trade_now_buyer_released: ({ coin }: Facts) => `Les ${coin} sont à vous.`,
  // The shop payment may have closed while the trade was running, so its settlement stays
  // conditional; only the arrival of the coins is stated as fact.
  trade_now_buyer_released_for_shop: ({ coin }: Facts) =>
    `Les ${coin} sont là. Si votre paiement au commerçant est encore ouvert, nous les utilisons pour le régler.`,
  // The same pattern for an investment, which may no longer be waiting once the coins arrive.
  trade_now_buyer_released_for_investment: ({ coin }: Facts) =>
    `Les ${coin} sont là. Si votre investissement les attend encore, nous les utilisons pour cela.`,
  // Says that the payment was found, because the coins were released by a decision and not by the
  // seller.
  trade_now_buyer_decided_released: ({ coin }: Facts) =>
    `Notre service client a retrouvé votre paiement. Les ${coin} sont à vous.`,
  // The decision may go against a buyer who did pay. The last sentence leaves that buyer a way on:
  // send the receipt if the money hasn't come back.
  trade_now_buyer_decided_cancelled: ({ partner, coin }: Facts) =>
    `Notre service client a décidé de rendre les ${coin} à ${partner}. Si vous avez payé et que votre argent ne vous a pas été rendu, envoyez votre reçu au service client.`,
  trade_now_buyer_cancelled: ({ partner, coin }: Facts) =>
    `Ne payez plus rien. Les ${coin} ont été rendus à ${partner}.`,
  // Names the cause, a payment not confirmed in time, which sets it apart from
  // trade_now_buyer_cancelled. Values are matched by name, so the different order in the braces
  // has no effect.
  trade_now_buyer_cancelled_automatically: ({ coin, partner }: Facts) =>
    `Le temps s'est écoulé avant que vous confirmiez votre paiement : les ${coin} ont été rendus à ${partner}. Ne payez plus rien.`,

  // The order is the message: the coins are locked first, and only then does the buyer pay.
  trade_now_seller_awaiting: ({ partner }: Facts) =>
    `Envoyez ce montant à l'adresse ci-dessous. Nous le bloquons, puis ${partner} vous paie.`,
  // The wallet balance has come to cover the trade while a deposit was being asked for, so a
  // transfer now would be superfluous. The button helps if the trade doesn't start by itself.
  trade_now_seller_covered: () => (
    <VText>
      Le solde de votre portefeuille suffit maintenant : n'envoyez rien. Si la transaction ne commence pas d'ici
      quelques instants, appuyez sur <ButtonName of="trade_try_start" />.
    </VText>
  ),
  // A deposit sent before the trade ended can still arrive later, so the text says where it will
  // turn up.
  trade_now_seller_aborted: ({ coin }: Facts) =>
    `Vos ${coin} sont toujours à vous. Si vous les avez déjà envoyés à l'adresse de cette transaction, ils arriveront dans votre portefeuille.`,
  // The seller's view of trade_now_buyer_awaiting_fiat. The coins stay freely at the seller's
  // disposal, so the sale depends on their still being there when the money comes.
  trade_now_seller_awaiting_fiat: ({ partner, coin }: Facts) =>
    `${partner} doit encore ajouter de l'argent à son portefeuille. Vous le recevrez dès qu'il y sera, si vous avez encore les ${coin} à ce moment-là. D'ici là, les ${coin} restent à vous.`,
  trade_now_seller_aborted_fiat: ({ coin }: Facts) => `Vous n'avez rien reçu, et nous n'avons pas pris vos ${coin}.`,
  // The last sentence recurs in the reopened, picked and gift card texts for the seller. It names
  // who can confirm a payment, so a change of that rule touches all of them.
  trade_now_seller_unpaid: ({ partner, coin }: Facts) =>
    `${partner} doit vous envoyer ce montant. Vos ${coin} ne lui seront remis qu'une fois le paiement confirmé par vous ou par notre service client.`,
  // "peut-être" matters: reopening suggests a payment but doesn't prove one, so the coins still
  // wait for a confirmation.
  trade_now_seller_reopened: ({ partner, coin }: Facts) =>
    `${partner} a rouvert cette transaction et a peut-être déjà payé. Vos ${coin} ne lui seront remis qu'une fois le paiement confirmé par vous ou par notre service client.`,
  trade_now_seller_picked: ({ partner, coin }: Facts) =>
    `${partner} a accepté et vous envoie ce montant. Vos ${coin} ne lui seront remis qu'une fois le paiement confirmé par vous ou par notre service client.`,
  // The buyer hasn't accepted yet, so the payment is put in the future; the text for an accepted
  // trade says the money is being sent.
  trade_now_seller_pickable: ({ partner }: Facts) =>
    `${partner} doit d'abord accepter la transaction, puis vous enverra ce montant.`,
  // The exception for a buyer who already paid matches the button offered in
  // trade_now_buyer_stopped. Without it, the seller would count on coins that may stay locked.
  trade_now_seller_stopped: ({ partner, coin }: Facts) =>
    `Nous avons arrêté cette transaction et demandé à ${partner} de ne pas payer. Vos ${coin} reviennent dans votre portefeuille, sauf si ${partner} a déjà payé.`,
  trade_now_seller_unpicked: ({ coin }: Facts) => `Vos ${coin} sont de retour dans votre portefeuille.`,
  // "dit avoir envoyé" reports a claim. The seller is to confirm from the account itself and for
  // the exact amount, because a confirmation hands over the coins.
  trade_now_seller_paid: ({ partner }: Facts) =>
    `${partner} dit avoir envoyé l'argent. Vérifiez le compte où vous recevez l'argent, et confirmez seulement quand vous y voyez exactement ce montant. Si le temps s'écoule avant, notre service client s'en occupe.`,
  // Asks the seller to speak up only if the money is missing, and says where questions will be
  // put, so answers end up in the trade's own discussion.
  trade_now_seller_disputed: ({ coin }: Facts) =>
    `Notre service client examine cette transaction et tranchera. D'ici là, vos ${coin} restent bloqués. Si vous n'avez pas reçu l'argent, dites-le dans la discussion et répondez aux questions que notre équipe y pose.`,
  trade_now_seller_released: ({ partner, coin }: Facts) => `Vous avez l'argent, et ${partner} a les ${coin}.`,
  // The decision went to the buyer. A seller who never saw the payment is told whom to contact.
  trade_now_seller_decided_released: ({ partner, coin }: Facts) =>
    `Notre service client a retrouvé le paiement : ${partner} a reçu les ${coin}. Si vous n'avez pas reçu ce paiement, contactez notre service client.`,
  // Honesty is asked for in the other direction: the seller has the coins back and may hold the
  // money as well.
  trade_now_seller_decided_cancelled: ({ coin }: Facts) =>
    `Notre service client a décidé de vous rendre vos ${coin} : ils sont revenus dans votre portefeuille. Si vous avez reçu l'argent, dites-le à notre service client.`,
  trade_now_seller_cancelled: ({ coin }: Facts) =>
    `Vos ${coin} sont de retour dans votre portefeuille. Si vous avez quand même reçu l'argent, dites-le à notre service client.`,
  // Late money is possible even after the time has run out, so the text ends with the same request
  // as the ordinary cancellation.
  trade_now_seller_cancelled_automatically: ({ partner, coin }: Facts) =>
    `${partner} n'a pas confirmé de paiement à temps : vos ${coin} sont de retour dans votre portefeuille. Si vous avez quand même reçu l'argent, dites-le à notre service client.`,
  trade_now_withdrawer_unpaid:
    "La suite est indiquée dans votre retrait. Si vous avez quand même reçu l'argent de cette transaction, dites-le à notre service client.",
  // This reader is selling as part of a withdrawal. The text leaves the next step to the
  // withdrawal's own page instead of promising that coins return to the wallet.
  trade_now_withdrawer_stopped: ({ partner }: Facts) =>
    `Nous avons arrêté cette transaction et demandé à ${partner} de ne pas payer. La suite est indiquée dans votre retrait.`,
  trade_see_withdrawal: 'Voir votre retrait',

  // Paid to an account whose bank tells us of payments
  trade_title_arrived: "L'argent est arrivé",
  trade_title_paid_to_bank: 'En attente de la banque',
  // The bank's report releases the coins here, so the buyer must give the transfer reference and
  // use an account in their own name. JSX joins the source lines with single spaces, but the one
  // before the partner's name has to be written out.
  trade_now_buyer_unpaid_to_bank: ({ partner, coin }: Facts) => (
    <VText>
      Envoyez exactement ce montant sur le compte ci-dessous, avec le motif du virement et depuis un compte à votre nom.
      Appuyez ensuite sur <ButtonName of="trade_mark_as_paid" />. Vous recevrez les {coin} dès que la banque de{' '}
      {partner} nous informera de votre paiement.
    </VText>
  ),
  // Waits for the bank and not for the seller, unlike trade_now_buyer_paid; mixing them up would
  // have the buyer chase the wrong party.
  trade_now_buyer_paid_to_bank: ({ coin, partner }: Facts) =>
    `Vous recevrez les ${coin} dès que la banque de ${partner} nous informera de votre paiement. Gardez votre reçu jusque-là.`,
  trade_now_buyer_arrived: ({ partner, coin }: Facts) =>
    `La banque de ${partner} nous a informés de votre paiement. Les ${coin} seront à vous dans quelques secondes.`,
  // The coins go out on the bank's report without the seller pressing anything, and "pour vous"
  // says so in advance.
  trade_now_seller_unpaid_to_bank: ({ partner, coin }: Facts) =>
    `${partner} doit vous envoyer ce montant. Dès que votre banque nous en informe, nous remettons les ${coin} à l'acheteur pour vous.`,
  // Both ways of release are open: the bank's report, or the seller acting earlier after seeing
  // the exact amount.
  trade_now_seller_paid_to_bank: ({ partner, coin }: Facts) =>
    `${partner} dit avoir envoyé l'argent. Nous remettons les ${coin} à l'acheteur dès que votre banque nous informe du paiement. Si vous voyez exactement ce montant sur votre compte avant, vous pouvez les remettre vous-même.`,
  trade_now_seller_arrived: ({ partner, coin }: Facts) =>
    `Selon votre banque, exactement ce montant est arrivé. ${partner} recevra les ${coin} dans quelques secondes.`,
  // A payment has reached the seller but couldn't be tied to this trade with certainty. The buyer
  // is kept from paying again and confirms with the ordinary button, as the trade is still
  // running.
  trade_now_buyer_may_have_paid: ({ partner }: Facts) => (
    <VText>
      {partner} a reçu un paiement qui est peut-être le vôtre. Si c'est le cas, ne renvoyez pas l'argent : appuyez sur{' '}
      <ButtonName of="trade_mark_as_paid" />, et demandez à {partner} dans la discussion.
    </VText>
  ),
  // The same doubt once the trade is over. Marking as paid no longer applies, so the button is the
  // one that reopens, with customer service as the fallback.
  trade_now_buyer_paid_after_end: ({ partner }: Facts) => (
    <VText>
      {partner} a reçu un paiement qui est peut-être le vôtre. Si c'est le cas, ne renvoyez pas l'argent : appuyez sur{' '}
      <ButtonName of="trade_reopen" />. Si ce n'est plus possible, contactez notre service client.
    </VText>
  ),
  // The buyer hasn't declared a payment yet, so the seller is told to ask and wait, not to
  // release.
  trade_now_seller_may_have_paid: ({ partner, coin }: Facts) =>
    `Votre banque nous a informés d'un paiement qui vient peut-être de ${partner}. Posez-lui la question dans la discussion. Une fois que ${partner} aura confirmé ici avoir payé, vous déciderez si vous lui remettez les ${coin}.`,
  // Here the seller can already confirm, so the advice changes from asking the buyer to checking
  // the bank account.
  trade_now_seller_may_be_paid: ({ partner }: Facts) =>
    `Votre banque nous a informés d'un paiement qui vient peut-être de ${partner}. Vérifiez votre compte bancaire, et confirmez seulement quand vous y voyez exactement ce montant. Si le temps s'écoule avant, notre service client s'en occupe.`,
  similar_vtxes_buyer: ({ partner }: Facts) =>
    `Ce paiement est arrivé sur le compte de ${partner}. Nous ne savons pas s'il correspond à cette transaction : ${partner} doit le vérifier.`,
  similar_vtxes_seller: ({ partner }: Facts) =>
    `C'est peut-être le paiement de ${partner}. Comparez-le avec cette transaction, et vérifiez-le sur votre compte.`,
  similar_vtxes_sender: ({ name }: Values<'name'>) => `De : ${name}`,
  // Meant for a sender whose name differs from the partner's, so the comparison has to happen
  // before this entry is chosen. It asks for a pause before release because released coins don't
  // come back.
  similar_vtxes_other_sender: ({ partner }: Values<'partner'>) =>
    `Ce n'est pas le nom de ${partner} : c'est peut-être une arnaque. En cas de doute, demandez à notre service client avant de remettre quoi que ce soit.`,

  // The same for gift cards
  trade_now_buyer_card_reopened: () => (
    <VText>
      Vous avez déjà envoyé le code ? N'en envoyez pas un autre, appuyez simplement sur{' '}
      <ButtonName of="trade_mark_as_paid" />. Sinon, saisissez-le d'abord ci-dessous.
    </VText>
  ),
  // The card's name comes from the offer, but its value is only called "ce montant", so the amount
  // must be visible nearby.
  trade_now_buyer_card: ({ card }: Values<'card'>) => (
    <VText>
      Saisissez ci-dessous le code de votre carte cadeau {card}. La carte doit valoir ce montant. Appuyez ensuite sur{' '}
      <ButtonName of="trade_mark_as_paid" />.
    </VText>
  ),
  // Shown before acceptance: the buyer should already own the card, since the code is asked for
  // right after.
  trade_now_buyer_card_pickable: ({ card }: Values<'card'>) =>
    `Acceptez seulement si vous avez déjà une carte cadeau ${card} de ce montant. Vous pourrez ensuite saisir son code ici.`,
  trade_now_seller_card: ({ partner, card, coin }: Values<'partner' | 'card' | 'coin'>) =>
    `${partner} doit vous envoyer le code d'une carte cadeau ${card} de ce montant. Vos ${coin} ne lui seront remis qu'une fois le paiement confirmé par vous ou par notre service client.`,
  // A code that was sent is not yet money received. The seller redeems the card first and confirms
  // only once its full value has arrived.
  trade_now_seller_card_given: ({ partner, card }: Values<'partner' | 'card'>) =>
    `${partner} dit avoir envoyé le code de la carte cadeau ${card}. Utilisez-la d'abord, et confirmez seulement quand vous avez reçu toute sa valeur.`,
  // Keeping the card and the receipt gives the buyer something to show if customer service has to
  // step in.
  trade_now_buyer_card_given: ({ partner, coin }: Facts) =>
    `${partner} doit utiliser la carte cadeau, puis vous remettre vos ${coin}. Gardez la carte et son reçu jusque-là. Si le temps s'écoule avant, notre service client s'en occupe.`,
  trade_now_seller_card_released: ({ partner, coin }: Facts) =>
    `La carte cadeau est à vous, et ${partner} a les ${coin}.`,
  // Reads the code back together with the amount, so a typing mistake or a card of the wrong value
  // is noticed while it can still be corrected.
  trade_card_confirm_code: ({ partner, code, money }: Values<'partner' | 'code' | 'money'>) =>
    `Vous avez envoyé à ${partner} le code ${code}. Cette carte cadeau vaut-elle bien ${money} ?`,
  trade_card_cancel_not_when_sent: "N'annulez pas si vous avez déjà envoyé le code.",
  // Cancelling the trade does nothing to the code, which the seller already knows. The buyer could
  // end up with neither card nor coins, hence the advice to open a dispute.
  trade_card_cancel_after_paying: ({ partner }: Facts) =>
    `Si vous avez envoyé le bon code, n'annulez pas : ${partner} peut encore utiliser la carte cadeau après l'annulation. Ouvrez plutôt un litige, et notre service client vous aidera.`,
  trade_card_why_unused: "Qu'est devenue la carte cadeau ?",
  trade_card_not_sent: "Je n'ai jamais envoyé le bon code.",
  trade_card_not_redeemed: "Le code n'a pas été utilisé.",
  // A statement made by the buyer in the first person. It carries the full amount, so a partly
  // used card doesn't meet it.
  trade_card_still_full: ({ money }: Facts) =>
    `J'ai vérifié que la carte cadeau contient toujours la somme entière de ${money}`,
  trade_card_payment: 'Paiement par carte cadeau',
  trade_card_send_code: 'Envoyer le code',
  trade_card_code_sent: ({ code }: Values<'code'>) => `Code envoyé : ${code}`,
  trade_card_is_redeemed: ({ money }: Values<'money'>) => `J'ai utilisé la carte, et elle valait ${money}`,

  // Steps of the buyer
  trade_buyer_step_locked: ({ coin }: Values<'coin'>) => `${coin} bloqués`,
  trade_buyer_step_money: 'Argent prêt',
  trade_buyer_step_accept: 'Vous acceptez',
  trade_buyer_step_pay: 'Vous payez',
  trade_buyer_step_get: ({ coin }: Values<'coin'>) => `Vous recevez des ${coin}`,

  // Around the coin
  trade_locked_for_you: 'Bloqué pour vous',
  // Holds only while the coins are locked; shown earlier, it would invite a payment that nothing
  // backs yet.
  trade_buyer_is_safe: ({ partner, coin }: Facts) =>
    `Nous avons bloqué les ${coin} : ${partner} ne peut pas les reprendre pendant que vous payez.`,
  trade_disputed_buyer_is_safe: ({ partner, coin }: Facts) =>
    `${partner} ne peut pas reprendre les ${coin} tant que notre service client n'a pas tranché.`,
  // If no confirmation comes in time, customer service steps in and the coins are not simply
  // handed back.
  trade_paid_buyer_is_safe: ({ coin }: Facts) =>
    `Les ${coin} restent bloqués. Si le paiement n'est pas confirmé à temps, notre service client intervient.`,
  // A label for a countdown; the remaining time itself isn't among the values.
  trade_time_seller_deposits: ({ partner }: Facts) => `Temps restant à ${partner} pour déposer les cryptos`,
  // The wait is on the seller's bank. When the reader is the seller, trade_time_own_bank_reports
  // says the same about their own bank.
  trade_time_bank_reports: ({ partner }: Facts) =>
    `Temps restant à la banque de ${partner} pour nous informer de votre paiement`,
  trade_time_own_bank_reports: 'Temps restant à votre banque pour nous informer du paiement',
  trade_buyer_time_to_add_money: "Temps restant à l'acheteur pour ajouter l'argent",
  trade_buyer_time_to_accept: "Temps restant à l'acheteur pour accepter",
  // Follows a finished deposit. "Vos" and "sont" treat the money as a plural, as in "Vos 100 EUR
  // sont dans votre portefeuille".
  trade_go_on_to_coin: ({ money, coin }: Values<'money' | 'coin'>) =>
    `Vos ${money} sont dans votre portefeuille. Acheter des ${coin} avec cet argent ?`,
  trade_add_money: "Ajouter de l'argent",
  trade_time_add_money: "Temps restant pour ajouter l'argent",
  trade_given_for_it: ({ given, time }: Values<'given' | 'time'>) => `Vous avez envoyé ${given}. Durée : ${time}.`,

  // The money of somebody who took it out of their wallet
  trade_payout_delivered: 'Sur votre compte bancaire',
  trade_payout_cancelled: 'De retour dans votre portefeuille',
  trade_payout_failed: 'Refusé, de retour dans votre portefeuille',
  trade_payout_on_its_way: 'En route vers votre banque',

  // Depositing a coin for a trade
  trade_try_start: 'Vérifier maintenant',

  // Questions before something final
  trade_something_wrong: 'Un problème ?',
  trade_do_not_accept: 'Je ne peux pas payer maintenant',
  trade_command_under_way:
    "Cela prend plus de temps que d'habitude. Nous y travaillons toujours : inutile d'appuyer de nouveau.",
  trade_keep: 'Garder la transaction',
  // The partner is the seller here. The two headings differ only in the verb, because French uses
  // "à" both for buying from and for selling to somebody.
  trade_open_buyer: ({ partner, coin }: Values<'partner' | 'coin'>) => `Vous achetez des ${coin} à ${partner}`,
  trade_open_seller: ({ partner, coin }: Values<'partner' | 'coin'>) => `Vous vendez des ${coin} à ${partner}`,
  trade_next: ({ partner, money }: Facts) => `Ensuite : ${partner}, ${money}`,
  trade_not_released: ({ coin }: Facts) => `Les ${coin} n'ont pas été remis et sont toujours bloqués.`,
  // "à" marks money going out to the seller: "50 EUR à" and the name.
  trade_open_money_buyer: ({ amount, partner }: Values<'amount' | 'partner'>) => `${amount} à ${partner}`,
  // "de" marks money coming in from the buyer. Swapping the two would reverse who pays.
  trade_open_money_seller: ({ amount, partner }: Values<'amount' | 'partner'>) => `${amount} de ${partner}`,
  // The count is what remains beyond those shown, not the total: with 5 trades and 2 on display,
  // pass 3.
  trade_open_more: ({ count }: Values<'count'>) => `Encore ${count}`,
  trade_task_pay: 'Payez maintenant',
  trade_task_say_paid: 'Confirmez que vous avez payé',
  trade_task_release: "Vérifiez que l'argent est là, puis remettez les cryptos",
  trade_task_redeem: 'Utilisez la carte cadeau, puis remettez les cryptos',
  trade_task_deposit: 'Déposez vos cryptos',
  trade_task_prove: 'Ajoutez votre reçu de paiement',
  trade_may_be_old:
    'Nos serveurs sont injoignables pour le moment : ceci a peut-être changé. Nous continuons à essayer.',
  trade_not_found: "Cette transaction n'existe pas dans votre compte. Vérifiez son numéro.",
  trade_confirm_sent_to: ({ money, account }: Values<'money' | 'account'>) =>
    `Avez-vous envoyé ${money} à ${account} ?`,
  // Spells out both results of cancelling: the seller gets the coins, the reader gets nothing.
  trade_cancel_explanation: ({ partner, coin }: Facts) =>
    `Les ${coin} seront rendus à ${partner}, et vous ne recevrez rien.`,
  trade_cancel_before_start: "Rien n'est encore bloqué. La transaction prendra fin, et chacun gardera ce qu'il a.",
  trade_cancel_not_when_paid: "N'annulez pas si vous avez déjà envoyé l'argent.",
  // A payment has been declared, so cancelling could cost the buyer the money and the coins. The
  // dispute is named as the alternative.
  trade_cancel_after_paying: ({ partner }: Facts) =>
    `Le paiement de cette transaction a été déclaré. Si ${partner} a votre argent, n'annulez pas. Ouvrez plutôt un litige, et notre service client vous aidera.`,
  // A dispute is already open, so this version doesn't suggest opening one.
  trade_cancel_in_dispute: ({ partner }: Facts) =>
    `Si ${partner} a reçu l'argent, n'annulez pas. Notre service client examine déjà cette transaction.`,
  trade_where_is_money: 'Où est votre argent maintenant ?',
  trade_money_not_sent: "Sur mon compte. Je ne l'ai jamais envoyé.",
  trade_money_returned: 'Il est revenu sur mon compte.',
  // "y" stands for the account, so the sentence needs a line before it that names the account.
  trade_see_full_amount: ({ money }: Facts) => `J'y vois la somme entière de ${money}`,
  // The memo is the transfer reference the buyer was asked to include, so the seller confirms
  // having searched for that exact text.
  trade_looked_for_message: ({ memo }: Values<'memo'>) => `J'ai cherché un virement avec le motif ${memo}`,
  trade_release_question: ({ coin }: Facts) => `Remettre les ${coin} à l'acheteur ?`,
  trade_release_later: 'Pas encore',
  trade_release_confirm: ({ coin }: Facts) => `Remettre les ${coin}`,
  // Stands before a step that can't be undone: once released, the coins can't be called back from
  // the buyer. Any softer wording would hide that.
  trade_release_is_final: ({ partner, coin }: Facts) =>
    `${partner} recevra les ${coin} tout de suite. C'est définitif : vous ne pourrez pas les récupérer.`,
  // The seller vouches for having looked at the account, not merely for having been told. The full
  // amount is part of the statement.
  trade_money_is_there: ({ money }: Facts) =>
    `J'ai vérifié le compte où je reçois l'argent, et ${money} y sont bien arrivés`,
  trade_remind_partner: ({ username }: Values<'username'>) => `Relancer ${username}`,
  trade_what_happened: "Que s'est-il passé ?",

  // What they think of each other
  trade_feedback_question: ({ user }: Values<'user'>) => `Comment s'est passée votre transaction avec ${user} ?`,
  trade_feedback_words: 'Votre commentaire, visible par tous (facultatif)',
  trade_feedback_send: 'Envoyer',
  survey: 'Enquête',
};
