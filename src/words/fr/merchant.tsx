/*
 * Supplies the French wording for paying a merchant, taking payments and signing up as a merchant,
 * as one object keyed by message name. Fixed labels are plain strings, while texts that need
 * values or links are functions, so the caller has to call those with the named values. Functions
 * returning a template string yield plain text, and those returning VText yield markup to be
 * rendered. Help and mail addresses and the site name come from helper functions, called when a
 * message is built rather than when the module loads. Messages about one payment come in two
 * voices, one for the payer and one for the merchant, and their promises about where the coins end
 * up have to agree.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, Li, Ol, P, Ul, VText } from '@/ui/markup';
import { businessEmail, helpArticle, merchantHelp, siteName } from '@/ui/markup/addresses';
import type { merchant as english } from '../en/merchant';

/**
 * The type is derived from the English table, so keys and parameter names are shared between
 * languages and only the wording is free here. The English import is type-only and vanishes at
 * runtime. Keys are looked up as they stand, even the quoted one containing a space, so renaming
 * one here alone breaks the match with English.
 */
export const merchant: Translated<typeof english> = {
  // Vantorix Pay for merchants
  become_merchant_guide: ({ landingPage, registerLink }: Nodes<'landingPage' | 'registerLink'>) => (
    <VText>
      Appuyez sur <VText>{registerLink}</VText>&nbsp;pour vous inscrire comme commerçant et vendre vos produits en
      ligne. <VText>{landingPage}</VText>
    </VText>
  ),
  // Both links arrive ready-made from the caller, which therefore decides their labels and
  // targets. The sentence only fixes their order, and each label has to read well after "avec" or
  // the comma.
  payment_gateway_integrate_guide: ({ apiLink, pluginLink }: Nodes<'apiLink' | 'pluginLink'>) => (
    <VText>
      Recevez des paiements sur votre propre site avec <VText>{apiLink}</VText>, <VText>{pluginLink}</VText>
    </VText>
  ),
  // The explicit space before the link is needed because JSX drops whitespace that contains a line
  // break. Without it the text would run together as "lesconditions".
  agree_with_merchant_terms_of_use: () => (
    <VText>
      J'accepte les{' '}
      <ExternalLink href="/merchant-terms-of-use" rel="noopener noreferrer">
        conditions d'utilisation pour les commerçants
      </ExternalLink>
    </VText>
  ),
  // Examples describing the online business choice. The items are bare text without ids or values,
  // so editing one changes what the reader sees and selects nothing.
  merchant_registration_business_type_choice_ecommerce_list: () => (
    <VText>
      <Ul>
        <Li>Boutique en ligne</Li>
        <Li>Services internet</Li>
        <Li>Tourisme, voyages et location</Li>
        <Li>Services aux entreprises</Li>
        <Li>Jeux d'argent</Li>
        <Li>Jeux vidéo</Li>
        <Li>Marketing et développement web</Li>
        <Li>Autre</Li>
      </Ul>
    </VText>
  ),
  // Counterpart of the e-commerce list for the decentralised finance choice, built the same way so
  // that the two descriptions look alike side by side.
  merchant_registration_business_type_choice_defi_list: () => (
    <VText>
      <Ul>
        <Li>Finance décentralisée</Li>
        <Li>NFT</Li>
        <Li>Plateforme d'échange de cryptomonnaies</Li>
      </Ul>
    </VText>
  ),
  // The full stop sits directly against the closing link tag, so no space appears before it. The
  // space in front of the link is explicit because the line ends there.
  payments_and_invoices_description: () => (
    <VText>
      Recevez des paiements en cryptomonnaies avec tout ce qu'offre Vantorix Pay. Inscrivez-vous comme commerçant{' '}
      <ExternalLink href="/vantorix_pay">ici</ExternalLink>.
    </VText>
  ),
  // The link to our support team follows.
  payment_gateway_contact_support_via: () => (
    <VText>
      Lisez notre{' '}
      <ExternalLink href={merchantHelp()} rel="noopener noreferrer">
        FAQ
      </ExternalLink>
      . Contact :
    </VText>
  ),
  // The country follows a colon, so the sentence needs no "en", "au" or "aux", which in French
  // would depend on the country. With "Canada" it reads "dans ce pays : Canada". The mail address
  // is fetched from the same helper for both the link target and the visible text, which keeps the
  // two in step.
  vantorix_payment_gateway_not_supported_message: ({ country }: Values<'country'>) => (
    <VText>
      Vantorix Pay n'est pas encore disponible dans ce pays : {country}. Lisez{' '}
      <ExternalLink href="/forum/post/13683-vantorix-pay-a-z" target="_blank" rel="noopener noreferrer">
        cet article
      </ExternalLink>
      &nbsp;pour en savoir plus, ou écrivez à{' '}
      <ExternalLink href={`mailto:${businessEmail()}`}>{businessEmail()}</ExternalLink>&nbsp;si vous avez des questions.
    </VText>
  ),
  // JSX discards line breaks in the source, so the two newline characters are written as
  // expressions. Together they stand for one empty line between the sentence and the link,
  // wherever the surrounding text element preserves newlines.
  no_invoice: () => (
    <VText>
      Apprenez à créer et à envoyer des factures en cryptomonnaies.{'\n'}
      {'\n'}
      <ExternalLink href="/post/13836-how-to-create-and-send-crypto-invoices">En savoir plus</ExternalLink>
    </VText>
  ),
  // Same layout as the empty invoice list: sentence, two newline characters, link. Here the
  // formatter put the link label on its own line, and JSX trims that indentation, so the label
  // gains no stray spaces.
  no_product: () => (
    <VText>
      Apprenez à recevoir des paiements en cryptomonnaies pour vos produits.{'\n'}
      {'\n'}
      <ExternalLink href="/forum/post/13745-how-to-receive-crypto-payment-without-a-website">
        En savoir plus
      </ExternalLink>
    </VText>
  ),
  // Sends the reader to the same help page as the support message above, through the same helper.
  // The full stop starts its own source line yet still touches the link, because the whitespace
  // before it contains a line break and is dropped.
  common_questions_description: () => (
    <VText>
      Vous trouverez les réponses aux questions fréquentes{' '}
      <ExternalLink href={merchantHelp()} rel="noopener noreferrer">
        ici
      </ExternalLink>
      . Pour toute autre question, écrivez à{' '}
      <ExternalLink href={`mailto:${businessEmail()}`}>{businessEmail()}</ExternalLink>&nbsp;et nous vous aiderons.
    </VText>
  ),
  // Names three ways to be paid: on the merchant's site, through a product page, or by invoice.
  // The subheading description further down lists the same three, so a change to one belongs in
  // both.
  pg_faq_1_answer: () => (
    <VText>
      Avec Vantorix Pay, votre entreprise reçoit des paiements en cryptomonnaies : sur votre site, avec une page de
      paiement pour chaque produit, ou par facture. Lisez-en plus dans{' '}
      <ExternalLink href="/forum/post/13683-vantorix-pay-a-z">cet article</ExternalLink>.
    </VText>
  ),
  // Lists the conditions for joining: approval, account level 1 reached by verifying a phone
  // number, a business certificate and a permitted country. The registration texts near the end
  // ask for the same phone number, certificate and country, so they should change together. The
  // non-breaking space keeps "niveau" and its number on one line.
  pg_faq_2_answer: () => (
    <VText>
      Les entreprises que nous avons approuvées. Il vous faut un compte Vantorix de niveau&nbsp;1 ou plus (vérifiez
      votre numéro de téléphone pour l'atteindre) et votre certificat d'entreprise. Inscrivez-vous{' '}
      <ExternalLink href="/vantorix_pay/merchant_registration_requests/create">ici</ExternalLink>&nbsp;pour devenir
      commerçant. Vantorix Pay est disponible uniquement dans les pays où les paiements en cryptomonnaies sont légaux.
    </VText>
  ),

  // Paying a merchant
  payment_method_info: () => (
    <VText>
      <P>
        <VText bold>Il y a 3 façons de payer. Tous les commerçants ne les acceptent pas toutes.</VText>
      </P>
      {'\n\n'}
      <P>
        <VText bold>1 : Acheter des cryptos</VText>
      </P>
      {'\n'}
      <P>Achetez la crypto que demande le commerçant. Dès que vous l'avez, nous l'utilisons pour faire ce paiement.</P>
      {'\n\n'}
      <P>
        <VText bold>2 : Portefeuille Vantorix</VText>
      </P>
      {'\n'}
      <P>
        Payez avec des cryptos que vous avez déjà. Si le commerçant en demande une autre, nous échangeons les vôtres, et
        vous payez les frais de swap.
      </P>
      {'\n\n'}
      <P>
        <VText bold>3 : Depuis un autre portefeuille</VText>
      </P>
      {'\n'}
      <P>
        Déposez des cryptos dans votre portefeuille Vantorix pour ce paiement. Si le commerçant en demande une autre,
        nous échangeons les vôtres, et vous payez les frais de swap.
      </P>
    </VText>
  ),
  // The currency appears twice, once as the unit of the amount and once as the name of the wallet.
  // With 0.5 and BTC it reads "Nous prendrons 0.5 BTC dans votre portefeuille BTC". The amount
  // must therefore come without its unit, or the unit would be shown twice. The future tense suits
  // a moment before anything has been debited.
  pay_via_vantorix_coin_wallet_confirmation: ({
    coin_amount,
    coin_currency,
  }: Nodes<'coin_amount' | 'coin_currency'>) => (
    <VText>
      Nous prendrons <VText bold>{coin_amount}</VText>&nbsp;{coin_currency} dans votre portefeuille {coin_currency} pour
      faire ce paiement.
    </VText>
  ),
  // Returns a plain string, so the reference has to be text or a number; a React element put into
  // a template string would show as "[object Object]". Goes with the title "Terminez votre
  // paiement" further down.
  pending_payment_resume_message: ({ pendingChargeRef }: Values<'pendingChargeRef'>) =>
    `Le paiement ${pendingChargeRef} n'est pas encore terminé. Reprenez où vous en étiez.`,

  // Common questions
  common_questions_item_1_content: ({ currencyName }: Values<'currencyName'>) =>
    `Choisissez l'annonce d'un autre utilisateur et achetez ou vendez des Bitcoin. Monnaie : ${currencyName}. Vantorix bloque les Bitcoin du vendeur jusqu'à la confirmation du paiement.`,
  // The link target is relative and stays on the current host, while the visible label is put
  // together from the site name and the path. If the path changes, both have to be edited. "Mon
  // espace" is typed in as text, so it does not follow if that label is renamed elsewhere.
  common_questions_item_4_content: () => (
    <VText>
      Pour investir dans d'autres cryptos, allez sur{' '}
      <ExternalLink href="/invest" rel="noopener noreferrer">
        {siteName()}/invest
      </ExternalLink>
      , choisissez une crypto, saisissez un montant et créez votre investissement. Suivez-le dans "Mon espace" et
      fermez-le quand vous voulez.
    </VText>
  ),
  // Uses two forms of one currency: the short form names the wallet and the other is read as a
  // plural noun after "des". With EUR and "euros" it gives "un portefeuille Vantorix EUR" and
  // "déposer des euros". The answer opens with "Oui", so its question has to remain one that can
  // be answered with yes or no.
  common_questions_item_5_content: ({ currency, currencyName }: Nodes<'currency' | 'currencyName'>) => (
    <VText>
      Oui. Avec un portefeuille Vantorix {currency}, vous pouvez déposer des {currencyName} et retirer des{' '}
      {currencyName} vers votre compte bancaire local. Pour déposer et retirer des {currencyName}, suivez les étapes{' '}
      <ExternalLink href={helpArticle(2203411, 'en')} rel="noopener noreferrer">
        ici
      </ExternalLink>
      .
    </VText>
  ),
  // The coin is inserted after "des" and after "vos", neither of which elides, so names starting
  // with a vowel fit as well as others. The time and the customer count are part of the wording,
  // not values passed in, and have to be edited here if they change.
  coin_wallet_instruction_description: ({ coin }: Nodes<'coin'>) => (
    <VText>
      Pourquoi ce portefeuille est fait pour vous :
      <Ol>
        <Li>Prêt en 5 secondes : saisissez votre adresse e-mail et recevez des {coin} tout de suite.</Li>
        <Li>Pensé pour les débutants.</Li>
        <Li>Éprouvé par 100 000 clients de Vantorix.</Li>
        <Li>Sûr : activez une application d'authentification pour protéger encore mieux vos {coin}.</Li>
      </Ol>
    </VText>
  ),
  check_again: 'Vérifier à nouveau',
  login_required_before_making_payment: 'Connectez-vous ou créez un compte pour faire ce paiement.',

  // Paying a merchant
  redirect_to: ({ url }: Values<'url'>) => `Aller sur ${url}`,
  'Stay here': 'Rester ici',
  // The outer element gives the colour and the inner one the weight, so the reward is both
  // green-lit by "success" and bold. The words after it start with a non-breaking space because an
  // ordinary space at the start of a source line would be trimmed and the amount would touch "de".
  first_time_trade_cashback_reward_promo: ({ formattedRewardAmount }: Nodes<'formattedRewardAmount'>) => (
    <VText>
      Recevez{' '}
      <VText color="success">
        <VText bold>{formattedRewardAmount}</VText>
      </VText>
      &nbsp;de cashback si votre première transaction sert à ce paiement.
    </VText>
  ),
  // "des" works before any coin code, so nothing here depends on its first letter: BTC gives
  // "Déposer des BTC".
  deposit_specific_coin: ({ coin_currency }: Values<'coin_currency'>) => `Déposer des ${coin_currency}`,
  // Says "ci-dessus", so it only makes sense below the wallet it speaks of. The warning against
  // sending again matters because the first transfer may still be on its way, and a second one
  // would move the coins twice.
  cannot_find_deposit: ({ currency }: Values<'currency'>) =>
    `Aucun nouveau dépôt n'est encore arrivé dans le portefeuille ${currency} ci-dessus. Un transfert peut prendre du temps : ne le renvoyez pas. S'il n'arrive toujours pas, contactez le service client.`,
  // Names the currency but not the minimum itself, so a reader who needs the figure must get it
  // from elsewhere on the page. The minimum belongs to the currency, which is why another crypto
  // is offered as a way out.
  payment_amount_below_min_deposit_amount: ({ currency }: Values<'currency'>) =>
    `Ce paiement est inférieur au dépôt minimum en ${currency}. Choisissez une autre crypto ou un autre moyen de paiement.`,
  // The limit applies to a single payment, hence the advice to have it split. The text adds no
  // unit, so the amount must bring its own, as in "500 USDT".
  payment_quota_error_and_guide: ({ amount }: Values<'amount'>) =>
    `Vous pouvez payer ${amount} au maximum en un paiement. Demandez au commerçant de le diviser en plusieurs paiements, ou écrivez à notre service client.`,
  // Expects only the level itself, since "niveau" is already in the sentence: 2 gives "jusqu'au
  // niveau 2".
  account_verification_need_message: ({ level }: Values<'level'>) =>
    `Pour continuer, vérifiez votre compte jusqu'au niveau ${level}.`,
  // A fragment in lower case without a full stop, meant to follow a price. The source coin is
  // spoken first although the destination is listed first in the parameters; they are matched by
  // name, so BTC as source and USDT as destination give "échanger des BTC en USDT".
  swap_fee_included: ({ destination_coin, source_coin }: Values<'destination_coin' | 'source_coin'>) =>
    `y compris les frais pour échanger des ${source_coin} en ${destination_coin}`,
  // French "payer" takes the person directly, so no preposition stands before the name.
  merchant_pay_to: ({ name }: Values<'name'>) => `Payer ${name}`,
  merchant_is_verified: 'Commerçant vérifié',
  merchant_is_not_verified: "Nous n'avons pas vérifié ce commerçant. Payez seulement si vous le connaissez.",
  // Same pattern as the entry for the name, but with a sum. The unit has to be part of the amount,
  // as in "Payer 20 USDT".
  merchant_pay_amount: ({ amount }: Values<'amount'>) => `Payer ${amount}`,
  merchant_vantorix_coin_wallet: 'Portefeuille Vantorix',
  merchant_buy_coin: 'Acheter des cryptos maintenant',
  merchant_deposit_coin: 'Depuis un autre portefeuille',
  merchant_network_fee: 'Frais de réseau, payés par le destinataire',
  merchant_receives: 'Le destinataire reçoit',
  // Promises that the payment goes through without the buyer coming back, and sets the one
  // exception: coins arriving too late stay in the buyer's wallet and the merchant gets nothing.
  // The message for late arrivals below tells the same outcome, so the two must not drift apart.
  merchant_buy_guide: ({ name }: Values<'name'>) =>
    `Dès que vous avez les cryptos, nous les utilisons pour payer ${name}. Vous n'avez pas à revenir pour cela. Les cryptos qui arrivent trop tard restent dans votre portefeuille, et ${name} n'est pas payé.`,
  merchant_partner_offers: 'Acheter chez un partenaire',
  merchant_send_exactly: 'Envoyez exactement',
  // Says first that nothing was taken, because the customer has just confirmed and could think the
  // old price was charged. The amount is the new total, not the difference.
  merchant_price_changed: ({ amount }: Values<'amount'>) =>
    `Le taux a changé avant votre confirmation. Rien n'a été pris. Vous payez maintenant ${amount}.`,
  // The abbreviation "s" is the same for one second and for several, so no plural form has to be
  // chosen: both "1 s" and "15 s" are correct.
  merchant_new_rate_in: ({ seconds }: Values<'seconds'>) => `Nouveau taux dans ${seconds} s`,
  // Covers two situations, since the page cannot assume that nothing was sent. Someone with coins
  // under way should wait and not pay twice; anyone else is sent back to pick another way.
  merchant_deposit_closed: ({ coin }: Values<'coin'>) =>
    `Impossible de déposer des ${coin} en ce moment. S'il y en a déjà en route, attendez leur arrivée et ne payez pas une deuxième fois. Sinon, revenez en arrière et choisissez une autre façon de payer.`,
  merchant_coin_sent: "J'ai envoyé les cryptos",
  merchant_other_way: 'Payer autrement',
  merchant_keep_way: 'Continuer à attendre',
  // Shown before the choice is made, hence the opening "Si". It warns that coins still arriving
  // will land in the wallet and no longer count towards this payment.
  merchant_other_way_note: ({ name }: Values<'name'>) =>
    `Si vous choisissez une autre façon de payer maintenant, les cryptos qui arriveront encore iront dans votre portefeuille et ne serviront plus à payer ${name}.`,
  // States the same rule as a fact, without the condition, for someone who has already switched.
  // Change the two together.
  merchant_coins_on_way: ({ name }: Values<'name'>) =>
    `Les cryptos qui arriveront encore iront dans votre portefeuille et ne serviront plus à payer ${name}.`,
  // For the payer. If 10 USDT are due and 8 have come, received is "8 USDT" and missing is "2
  // USDT"; both need their unit. The payment is still open at this point.
  merchant_came_too_little: ({ received, missing }: Values<'received' | 'missing'>) =>
    `Arrivé dans votre portefeuille : ${received}. Il manque encore ${missing} pour ce paiement.`,
  // For the payer. The amount is the excess alone, not everything that arrived: 12 received for a
  // payment of 10 gives 2.
  merchant_came_too_much: ({ amount }: Values<'amount'>) =>
    `Il est arrivé ${amount} de plus que nécessaire. L'excédent a été versé dans votre portefeuille.`,
  // The merchant's view of a payment that is short. It says the customer holds the received part,
  // so that the merchant does not take it for money already earned.
  merchant_got_too_little: ({ missing, received }: Values<'missing' | 'received'>) =>
    `Pas encore payé : le client dispose déjà de ${received} et il lui manque encore ${missing}.`,
  // The merchant's view of an overpayment, again with the excess only. Of 12 for a price of 10,
  // the customer keeps 2.
  merchant_got_too_much: ({ amount }: Values<'amount'>) =>
    `Il est arrivé ${amount} de plus que nécessaire. Le client les garde.`,
  // For the merchant, after time ran out on an incomplete payment. Unlike the overpayment texts,
  // the amount here is all that arrived: 8 out of 10 gives 8, and the customer keeps it.
  merchant_got_too_late: ({ amount }: Values<'amount'>) =>
    `Le paiement a pris fin avant l'arrivée du montant complet. Le client garde les ${amount} arrivés.`,
  // The payer's version of the same ending, with the same amount. It adds that the coins are in
  // the payer's own wallet, which is what the later hint about asking for a new payment builds on.
  merchant_came_too_late: ({ amount }: Values<'amount'>) =>
    `Le paiement a pris fin avant l'arrivée du montant complet. Les ${amount} arrivés ont été versés dans votre portefeuille.`,
  merchant_payment_pending: 'En attente de votre paiement',
  merchant_payment_confirmed: 'En attente de votre paiement',
  merchant_payment_pre_processing: 'Votre paiement est en route',
  merchant_payment_processing: 'Votre paiement est en route',
  merchant_payment_completed: 'Payé',
  merchant_payment_cancelled: 'Ce paiement a été annulé',
  merchant_pay_after_all:
    'Vous voulez quand même payer ? Demandez un nouveau paiement au commerçant : vous pourrez y utiliser les cryptos de votre portefeuille.',
  merchant_open_wallet: 'Ouvrir votre portefeuille',
  merchant_price: 'Prix',
  merchant_paid_with: 'Payé avec',
  merchant_payment_number: 'Numéro de paiement',
  merchant_payment_time: 'Créé le',
  merchant_time_left: 'Temps restant pour payer',
  select_payment_method: 'Comment voulez-vous payer ?',
  select_coin_to_pay: 'Avec quelle crypto payez-vous ?',
  select_coin_to_deposit: 'Quelle crypto déposez-vous ?',
  kyc_now: 'Vérifier maintenant',
  account_verification_need: "Vérifiez d'abord votre compte",
  swap_rate: 'Taux',
  checking: 'Vérification',
  otherwise: 'Ou',
  payment_information: 'Détails du paiement',
  order_information: 'Votre commande',
  pending_payment_resume_title: 'Terminez votre paiement',
  receiver: 'Destinataire',
  merchant_pay: 'Payer',
  merchant_amount_missing: 'Saisissez un montant.',
  merchant_payment_message: 'Message au destinataire (facultatif)',
  merchant_quantity_wrong: 'Saisissez combien vous en voulez, par exemple 2.',

  // Payments and invoices
  payments: 'Paiements',
  no_payment: 'Pas encore de paiement ici.',
  view_details: 'Voir les détails',
  download_charge_history_notice: 'Nous vous enverrons par e-mail la liste des paiements terminés de cette période.',
  create_new_invoice: 'Nouvelle facture',
  create_invoice_successfully: 'Votre facture est envoyée.',
  merchant_invoices: 'Factures',
  merchant_invoice: 'Facture',
  merchant_invoice_payer: "Qui doit payer ? Nom d'utilisateur ou adresse e-mail",
  merchant_invoice_payer_missing: "Saisissez un nom d'utilisateur ou une adresse e-mail.",
  merchant_invoice_description: 'Pour quoi ? (facultatif)',
  merchant_send_invoice: 'Envoyer la facture',
  merchant_check_amount:
    "Vérifiez le montant avant de remettre quoi que ce soit. Une personne qui paie par un lien peut modifier ce qu'il demande.",
  merchant_payer: 'Payeur',

  // A merchant's products and profile
  products: 'Produits',
  add_product_successfully: 'Votre produit est ajouté.',
  update_product_successfully: 'Vos changements sont enregistrés.',
  merchant_profile: 'Profil du commerçant',
  logo: 'Logo',
  uploaded_file: 'Votre fichier',
  preferred_payment_options_field_label: 'Façons de payer',
  preferred_payment_options_field_description:
    "Vos clients peuvent choisir parmi celles-ci. N'en choisissez aucune pour les proposer toutes.",
  merchant_all_ways: 'Toutes',
  vantorix_coin_wallet: 'Portefeuille Vantorix',
  deposit_coin: 'Depuis un autre portefeuille',
  merchant_your_shop: 'Votre boutique',
  merchant_settings: 'Paramètres de votre boutique',
  merchant_timeline_7d: '7 jours',
  merchant_timeline_30d: '30 jours',
  merchant_timeline_90d: '90 jours',
  merchant_new_product: 'Nouveau produit',
  merchant_edit_product: 'Modifier le produit',
  merchant_add_product: 'Ajouter le produit',
  merchant_product: 'Produit',
  merchant_product_name: 'Nom',
  merchant_product_name_missing: 'Saisissez un nom que vos clients reconnaîtront.',
  merchant_product_price_missing: 'Saisissez un prix supérieur à 0.',
  merchant_product_description: 'Description (facultatif)',
  merchant_product_since: 'Ajouté le',
  merchant_product_link: 'Pour vos clients',
  merchant_product_link_guide:
    "Envoyez ce lien ou imprimez le code. Vos clients commandent et paient sur la page qu'il ouvre.",
  merchant_shop_link: 'Se faire payer avec un nom',
  merchant_shop_link_guide:
    'Vos clients scannent ce code à votre caisse, ou ouvrent le lien, et saisissent eux-mêmes le montant.',

  // Becoming a merchant
  website_url: 'Site web',
  website_url_field_description: 'Où vos clients vous trouvent',
  business_location: 'Pays de votre entreprise',
  business_certificate: "Certificat d'entreprise",
  describe_further_about_your_business: 'Que vendez-vous, et à qui ?',
  create_merchant_registration_request_successfully: 'Nous avons reçu votre inscription.',
  merchant_registration_title: 'Devenir commerçant',
  merchant_registration_intro:
    "Parlez-nous de votre entreprise. Vous pourrez recevoir des paiements dès que nous l'aurons approuvée.",
  merchant_registration_send: "Envoyer l'inscription",
  merchant_website_missing: 'Saisissez une adresse comme shop.com.',
  merchant_phone_missing: 'Saisissez un numéro de téléphone où vous joindre.',
  merchant_location_missing: 'Choisissez le pays de votre entreprise.',
  merchant_location_closed: 'Les entreprises de ce pays ne peuvent pas encore recevoir de paiements.',
  merchant_choose_country: 'Choisir un pays',
  merchant_certificate_missing: 'Envoyez le certificat de votre entreprise.',
  enterNumber: 'Numéro de téléphone',
  merchant_registration_result: 'Votre inscription',
  merchant_registration_pending:
    'Nous vérifions votre entreprise. Nous vous préviendrons dès que nous en saurons plus.',
  merchant_registration_approved: 'Vous pouvez maintenant recevoir des paiements.',
  merchant_registration_rejected:
    'Votre entreprise ne peut pas encore recevoir de paiements. Vous pouvez modifier vos informations et vous réinscrire.',
  merchant_open_dashboard: 'Ouvrir votre boutique',
  merchant_register_first:
    'Cette page est pour les boutiques que nous avons approuvées. Inscrivez la vôtre, ou voyez où en est votre inscription.',
  merchant_leave_form: 'Quitter sans enregistrer',
  merchant_register_again: 'Se réinscrire',
  vantorix_payment_gateway: 'Vantorix Pay',
  payment_gateway_description:
    'Recevez des paiements en cryptomonnaies de clients du monde entier, et voyez arriver chacun.',
  payment_gateway_subheading: 'Un seul compte pour toutes vos façons de vendre',
  payment_gateway_subheading_description:
    'Sur votre site, avec une page de paiement pour chaque produit, ou par facture.',
  vantorix_pay_supports_coins_section_heading: 'Vos clients choisissent la crypto',
  vantorix_pay_supports_coins_section_subheading:
    'Vous recevez des USDT, ou la crypto dans laquelle vous fixez votre prix.',
  integration: 'Ajoutez-le à votre boutique',
  integration_description: 'Choisissez ce qui convient à votre façon de vendre.',
  common_questions: 'Questions fréquentes',
  merchant_watch_video: 'Voir comment ça marche',
  merchant_gain_live: "Voyez arriver l'argent",
  merchant_gain_live_description:
    "Votre liste de paiements est en direct : vous savez que l'argent est arrivé pendant que le client est encore là.",
  merchant_gain_product: 'Vendez sans site web',
  merchant_gain_product_description: 'Chaque produit a sa propre page. Envoyez son lien, ou imprimez son code.',
  merchant_gain_money: 'Fixez vos prix dans votre monnaie',
  merchant_gain_money_description:
    'Sur votre site, un prix dans votre monnaie devient le bon montant de cryptos quand le client paie.',
  merchant_gain_invoice: 'Envoyez des factures',
  merchant_gain_invoice_description:
    "Pour les clients qui ont un compte Vantorix : leur nom d'utilisateur ou leur adresse e-mail suffit.",
  merchant_integration_api: 'Connecter votre site',
  merchant_integration_plugin: 'Ajouter un bouton de paiement',
  pg_faq_1_question: "Qu'est-ce que Vantorix Pay ?",
  pg_faq_2_question: 'Qui peut recevoir des paiements ?',
  pg_faq_3_question: 'De quoi mes clients ont-ils besoin ?',
  pg_faq_3_answer:
    "D'un compte Vantorix et, pour les montants élevés, d'une identité vérifiée. Ils paient avec les cryptos qu'ils ont, en achètent au moment de payer, ou en envoient depuis un autre portefeuille.",
  pg_faq_4_question: "Quand est-ce que j'ai l'argent ?",
  pg_faq_4_answer: "Dès qu'un paiement est terminé, ses cryptos sont dans votre portefeuille Vantorix.",
};
