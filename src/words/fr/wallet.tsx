/*
 * Supplies the French wording for the wallet screens: balances, deposits, withdrawals, saved
 * addresses, history, fees and the messages of amount forms. Fixed texts are plain strings, while
 * texts that depend on a value are functions that take one object of named values and put them
 * into the sentence. Those functions return a string when the values are text and a VText element
 * when a value is markup. Nothing here formats, rounds or compares: the caller picks the entry
 * that fits the situation and passes values ready for display. The table keeps no state and its
 * entries don't call one another, so they can be read in any order.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { VText } from '@/ui/markup';
import type { wallet as english } from '../en/wallet';

/**
 * The type is built from the English table, which is imported as a type, so that module isn't
 * loaded at run time for this one. Keys and placeholder names are therefore a contract shared with
 * the English table and the callers: rename one here alone and the two tables no longer match. The
 * object is created once when the module loads, which is why changing values have to come in
 * through functions. Texts with an apostrophe are in double quotes or backticks, so the apostrophe
 * needs no escape.
 */
export const wallet: Translated<typeof english> = {
  // Wallets and their actions
  wallets: 'Portefeuilles',
  dashboard_menu_wallet: 'Portefeuilles',
  coin_name: 'Devise',
  action: 'Action',
  available: 'Disponible',
  frozen: 'Bloqué',
  detail: 'Détails',
  dashboard_swap: 'Swap',
  supply: 'Prêter',
  mine_kovra: 'Miner',
  rewards: 'Récompenses',
  amount_other_coin: 'Choisir une autre crypto',
  view_balance: 'Voir votre solde',
  hide_zero_balances: 'Masquer les vides',
  swap_to: 'Échanger en',
  wallet_all_coins: 'Toutes les cryptos',
  wallet_total: 'Votre solde total',
  wallet_own_offers: 'Mes annonces',
  wallet_other_coin: 'Afficher dans une autre devise',
  wallet_show_balances: 'Afficher les soldes',
  wallet_hide_balances: 'Masquer les soldes',
  wallet_last_day: 'Dernières 24 heures :',
  wallet_liability: 'Vous devez',
  wallet_nothing_yet: 'Rien ici pour le moment. Les cryptos que vous achetez ou recevez apparaîtront ici.',
  wallet_buy_first: 'Acheter vos premières cryptos',
  wallet_none_found: 'Aucune devise ne correspond',
  wallet_not_loaded: 'Impossible de charger vos soldes. Vérifiez votre connexion et réessayez.',
  wallet_partly_loaded:
    "Nous n'avons pas pu charger tous vos soldes et ne pouvons donc pas afficher de total. Réessayez dans une minute.",
  wallet_prices_missing: 'Il nous manque certains prix actuels : nous ne pouvons donc pas afficher de total.',
  // The time follows "de" directly, so it has to read well there without an article: "14:05" gives
  // "Ces soldes datent de 14:05."
  wallet_not_current: ({ time }: Values<'time'>) =>
    `Ces soldes datent de ${time}. Nous n'avons pas pu en charger de plus récents.`,
  // The coin stands between noun and adjective, an order French needs. That is why the whole
  // phrase is one function and not a prefix joined to a coin by the caller.
  recent_coin_addresses: ({ coin }: Values<'coin'>) => `Adresses ${coin} récentes`,
  coin_detail_project: 'Aller au projet',
  coin_detail_learn_and_earn: 'Apprendre et gagner :',
  // The currency names the wallet, as in "votre portefeuille EUR", so a code or short name fits
  // better than an amount.
  account_verification_is_required_to_use_fiat: ({ currency }: Values<'currency'>) =>
    `Vérifiez votre identité pour utiliser votre portefeuille ${currency}.`,
  // Returns an element because the text the user must copy by hand is set in bold and may itself
  // be markup. JSX drops the line break and indentation after the opening guillemet, so the &nbsp;
  // is the one space left between it and the bold text. It also stops a line from ending on a lone
  // guillemet. An ordinary space at that spot would vanish.
  request_unblock_balance_message: ({ handWrittenContent }: Nodes<'handWrittenContent'>) => (
    <VText>
      Pour débloquer votre solde, prenez un selfie en tenant votre pièce d'identité et une feuille où vous avez écrit
      «&nbsp;
      <VText bold>{handWrittenContent}</VText> ».
    </VText>
  ),
  unblock_title: 'Débloquer votre solde',
  unblock_selfie_required: 'Ajoutez votre selfie.',
  unblock_note: 'Autre chose à nous dire ? (facultatif)',
  unblock_send: 'Envoyer la demande',
  unblock_sent: 'Nous avons reçu votre demande. Nous examinerons votre photo et vous écrirons par e-mail.',

  // Money of countries
  money_vnd: 'Dong vietnamien',
  money_ngn: 'Naira nigérian',
  money_zar: 'Rand sud-africain',
  money_kes: 'Shilling kényan',
  money_ves: 'Bolivar vénézuélien',
  money_inr: 'Roupie indienne',
  money_idr: 'Roupie indonésienne',
  money_php: 'Peso philippin',
  money_khr: 'Riel cambodgien',
  money_lak: 'Kip laotien',
  money_thb: 'Baht thaïlandais',
  money_gbp: 'Livre sterling',
  money_usd: 'Dollar américain',

  // Deposit coins
  deposit_network_notice:
    'Choisissez le réseau depuis lequel vous envoyez. Les cryptos envoyées sur un autre réseau seront perdues.',
  withdrawal_network_notice: "Choisissez un réseau que l'adresse du destinataire accepte.",
  deposit_network_question: 'Sur quel réseau envoyez-vous ?',
  deposit_same_network:
    "Dans le portefeuille d'où vous envoyez, choisissez ce même réseau. Les cryptos envoyées sur un autre réseau seront perdues.",
  // Speaks of one coin on one network, but names just the coin. The network has to be clear from
  // the screen around it, because "ce réseau" points to a choice made there.
  deposit_no_address: ({ coin }: Values<'coin'>) => `Vous n'avez pas encore d'adresse ${coin} sur ce réseau.`,
  deposit_address_not_loaded: 'Impossible de charger votre adresse. Réessayez dans un instant.',
  // The coin is used as a masculine plural: "vos BTC" is taken up again by "Ils" in the next
  // sentence. A change to the first sentence must keep that agreement.
  deposit_is_watched: ({ coin }: Values<'coin'>) =>
    `Nous guettons l'arrivée de vos ${coin}. Ils apparaîtront automatiquement dans votre portefeuille : vous pouvez fermer cette page.`,
  // The amount must bring its own unit, since no coin is passed. "0.5 BTC" gives "En route : 0.5
  // BTC. Le réseau confirme le transfert."
  deposit_on_its_way: ({ amount }: Values<'amount'>) => `En route : ${amount}. Le réseau confirme le transfert.`,
  // Follows the same pattern as the text for a deposit still under way, so one formatted amount,
  // unit included, can serve both stages.
  deposit_has_arrived: ({ amount }: Values<'amount'>) => `Arrivé dans votre portefeuille : ${amount}.`,
  your_deposits: 'Vos dépôts',
  // For places where the network needn't be named; the next entry is the longer form that adds it.
  coin_address_of: ({ coin }: Values<'coin'>) => `Votre adresse ${coin}`,
  // Takes two values, and both are needed: a missing one would be printed as "undefined" in the
  // template. Coin "USDT" and network "Tron" give "Votre adresse USDT sur Tron".
  coin_address_on: ({ coin, network }: Values<'coin' | 'network'>) => `Votre adresse ${coin} sur ${network}`,
  copy_address: "Copier l'adresse",
  create_address: 'Créer une adresse',
  new_address: 'Nouvelle adresse',
  old_addresses_work: 'Vos adresses précédentes fonctionnent toujours.',
  scan_address_elsewhere: 'Vous envoyez depuis un autre appareil ? Scannez-y ce code.',
  destination_tag_needed:
    "Dans le portefeuille d'où vous envoyez, saisissez ce numéro comme tag ou memo. Sans lui, vos cryptos n'arriveront pas.",
  // The limit is inclusive: with "0.001 BTC" the text reads "Au moins 0.001 BTC", so a deposit of
  // exactly that amount meets it. The unit is part of the value.
  network_min_deposit: ({ min }: Values<'min'>) => `Au moins ${min}`,
  // Inserts the fee as it comes, unit included. A fee of zero would be shown as a zero amount,
  // because this function has no separate wording for free.
  network_fee: ({ fee }: Values<'fee'>) => `Frais : ${fee}`,
  network_closed: 'Indisponible pour le moment',
  network_of_other_address: "L'adresse n'est pas sur ce réseau",
  // Here the coin qualifies the wallet, so it comes last, where English would put it before the
  // noun.
  your_coin_wallet: ({ coin }: Values<'coin'>) => `Votre portefeuille ${coin}`,
  // The same minimum is rendered twice, so the node passed in must be one that can appear in two
  // places. With "0.001 BTC" it reads "Déposez au moins 0.001 BTC. Un dépôt inférieur à 0.001 BTC
  // ne sera ni crédité ni remboursé." A deposit equal to the minimum isn't covered by the warning.
  // The &nbsp; keeps "ne" on the same line as the amount before it.
  deposit_min: ({ min }: Nodes<'min'>) => (
    <VText>
      Déposez au moins <VText bold>{min}</VText>. Un dépôt inférieur à <VText bold>{min}</VText>&nbsp;ne sera ni crédité
      ni remboursé.
    </VText>
  ),
  cancel_withdrawal: 'Annuler le retrait',
  cancel_withdrawal_question: 'Annuler ce retrait ?',
  cancel_withdrawal_result: "Ce qui n'a pas encore été envoyé reste dans votre portefeuille et redevient disponible.",
  cancel_withdrawal_confirm: "Oui, l'annuler",
  cancel_withdrawal_keep: 'Le garder',
  no_deposits: 'Pas encore de dépôt',
  to: 'À',
  created_at: 'Date',

  // Withdraw coins
  withdraw_to_address: 'Vers une adresse',
  withdraw_to_address_description: "Votre portefeuille ailleurs, ou celui de quelqu'un d'autre",
  withdraw_to_user: 'À un utilisateur de Vantorix',
  withdraw_to_user_description: "Par nom d'utilisateur, immédiat et gratuit",
  // "des" is fixed in the text, so the coin is read as a plural and must come without an article
  // of its own.
  withdraw_coin_title: ({ coin }: Values<'coin'>) => `Retirer des ${coin}`,
  address: 'Adresse',
  destination_tag: 'Memo/Tag',
  fee: 'Frais',
  fees_free: 'gratuit',
  // The placeholder is spelled in capitals, and property names are case-sensitive: a caller that
  // passes "coin" instead would get "undefined" between the brackets. The function doesn't change
  // the case of the value.
  withdrawal_fee: ({ COIN }: Values<'COIN'>) => `Frais de retrait (${COIN})`,
  button_submit: 'Continuer',
  network_auto_match_notice: 'Nous avons trouvé le réseau de cette adresse.',
  network_manual_match_required: 'Choisissez le réseau de cette adresse. En cas de doute, demandez au destinataire.',
  network_restricted_messsage:
    'Ce réseau est indisponible pour le moment. Choisissez-en un autre ou réessayez plus tard.',
  network_congestion_exclamation: 'Ce réseau est très chargé',
  network_congestion_warning: 'Vos cryptos peuvent mettre quelques heures à arriver.',
  i_got_it: "J'ai compris",
  withdrawal_you_receive: 'Le destinataire reçoit',
  withdraw_to: 'À',
  receiver_name: 'Destinataire',
  receiver_name_not_found: "Nous n'avons trouvé personne à cette adresse. Vérifiez-la et réessayez.",
  donate_message_title: 'Message',
  donate_phone_number_warning:
    'Vérifiez le numéro de téléphone. La personne à qui il appartient pourra recevoir les cryptos.',
  do_not_withdraw_to_crowdfund_or_ico:
    "N'envoyez pas de cryptos directement à une collecte de fonds ou à une vente de jetons. Vous ne recevriez pas les jetons.",
  dashboard_wallets_coin_withdraw_confirm_yes: 'Confirmer',
  withdrawal_what_follows: 'Nous vous demanderons peut-être un code ensuite. Sinon, les cryptos partent tout de suite.',
  disclaimer: 'À savoir',
  derivative_disclaimer_body:
    'Vous envoyez des cryptos à une plateforme extérieure de produits dérivés. Vous pouvez perdre tout ce que vous y mettez, et Vantorix ne pourra pas le récupérer pour vous.',
  derivatives_disclaimer_read_and_agreed: "J'ai lu ceci et j'accepte le risque",
  give_coin_gift_req_success: 'Votre cadeau est envoyé.',
  lucky_gift_not_confirmed_warning: 'Ce cadeau ne part que lorsque vous le confirmez',
  withdraw_to_any_address: "N'importe quelle adresse",
  withdraw_to_derivatives: 'Plateforme de produits dérivés',
  withdraw_lucky_money: 'Cadeau',
  withdraw_voucher: 'Coupon',
  withdraw_voucher_description: 'Nous vous envoyons un code par e-mail. La personne qui le saisit reçoit les cryptos.',
  withdrawal_address_paste: "Collez ou scannez l'adresse",
  withdrawal_network_missing: 'Choisissez le réseau.',
  withdrawal_saved_address_missing: "Choisissez l'une de vos adresses enregistrées.",
  // Names the coin because an address can be well formed and still not fit the coin being sent.
  // The text offers both ways out, checking that the address is complete or using another.
  withdrawal_address_wrong: ({ coin }: Values<'coin'>) =>
    `Impossible d'envoyer des ${coin} à cette adresse. Vérifiez qu'elle est complète ou utilisez-en une autre.`,
  withdrawal_address_not_as_pasted: "Ce n'est pas l'adresse que vous avez collée. Vous avez collé :",
  withdrawal_address_restore: 'Utiliser celle-ci',
  withdrawal_other_address: 'Autre adresse',
  withdrawal_save_address: 'Enregistrer cette adresse',
  // Amount and currency arrive separately and are joined here with a space: most "0.5" and
  // currency "BTC" give "Vous pouvez envoyer 0.5 BTC au maximum." A value of most that already
  // held its unit would show it twice.
  withdrawal_amount_too_large: ({ most, currency }: Values<'most' | 'currency'>) =>
    `Vous pouvez envoyer ${most} ${currency} au maximum.`,
  // Meant for a balance that can't reach the minimum, where asking for a smaller amount wouldn't
  // help. The values are treated differently: the currency is added after most, but not after
  // minimum, which must carry its own unit. With most "0.5", currency "BTC" and minimum "1 BTC"
  // the text ends "Le retrait minimum est de 1 BTC."
  withdrawal_most_below_minimum: ({ most, currency, minimum }: Values<'most' | 'currency' | 'minimum'>) =>
    `Vous pouvez envoyer ${most} ${currency} au maximum. Le retrait minimum est de ${minimum}.`,
  // What is left is a worth and not a quantity of the coin being sent, hence "d'une valeur de". It
  // needs its unit inside the value, for instance "50 USD".
  withdrawal_over_daily_limit: ({ left }: Values<'left'>) =>
    `La limite s'applique par période de 24 heures. Pour le moment, vous pouvez encore envoyer des cryptos d'une valeur de ${left}.`,
  // States the minimum alone, without what the user has. Use the entry with most and currency when
  // the balance itself is below the minimum.
  withdrawal_least: ({ minimum }: Values<'minimum'>) => `Le retrait minimum est de ${minimum}.`,
  withdrawal_needs_phone_number: 'Vous en avez besoin pour envoyer des cryptos. Cela prend une minute.',
  withdrawal_left_today: 'Reste de votre limite sur 24 heures',
  receiver_is_you: "C'est vous. Indiquez quelqu'un d'autre.",
  withdrawal_arrives: 'Arrivée',
  // The time comes after "avant le", so it should start with a day: "12 mai à 14:05" reads well,
  // whereas a bare "14:05" would not. This differs from the text about old balances, where the
  // time follows "de".
  money_stopped: ({ time }: Values<'time'>) =>
    `Une protection de votre compte a été modifiée. Par sécurité, vous ne pouvez rien retirer ni envoyer avant le ${time}.`,
  withdrawal_checked_again: "Vous pourrez tout vérifier encore une fois avant l'envoi.",
  withdrawal_limits: 'Limites',
  withdrawal_limits_text:
    "Vers une adresse, vous devez envoyer au moins ce montant. Pour un envoi à une personne, il n'y a pas de minimum.",
  destination_tag_wrong: "Ce tag n'existe pas. C'est un nombre jusqu'à 4294967295.",
  withdrawal_without_tag:
    "Il n'y a pas de Memo/Tag. Si vous en avez reçu un avec l'adresse, revenez en arrière et saisissez-le, sinon vos cryptos peuvent être perdues.",
  scan_address: 'Scanner un code QR',
  scan_address_guide: "Placez le code QR de l'adresse devant votre appareil photo.",
  // The name opens the sentence and nothing after it agrees in gender or number, so the text holds
  // for whoever is found.
  receiver_found: ({ username }: Values<'username'>) => `${username} est sur Vantorix.`,
  receiver_username_unknown: "Personne n'a ce nom d'utilisateur. Vérifiez-le avec le destinataire.",
  receiver_username_wrong: "Saisissez le nom d'utilisateur du destinataire.",
  receiver_phone_number_wrong: 'Saisissez le numéro de téléphone complet.',
  receiver_username_or_email: "Nom d'utilisateur ou e-mail",
  receiver_username_or_email_wrong: "Saisissez le nom d'utilisateur ou l'e-mail du destinataire.",

  // Coins that were sent
  sent_coin_unconfirmed_note:
    'Rien ne quitte votre portefeuille sans votre confirmation. Si vous ne confirmez pas dans les 30 minutes, tout est annulé.',
  sent_coin_signing: 'Envoi en cours',
  sent_coin_signing_note: 'Nous transmettons vos cryptos au réseau.',
  sent_coin_on_its_way: 'En route',
  sent_coin_on_its_way_note: 'Le réseau confirme le transfert. Vous pouvez fermer cette page.',
  sent_coin_arrived: 'Envoyé',
  sent_coin_back_note: 'Les cryptos sont de retour dans votre portefeuille.',
  sent_gift_waits: "En attente d'être récupéré",
  sent_gift_waits_note: "Si personne ne le récupère dans la semaine qui suit l'envoi, les cryptos vous reviennent.",
  sent_gift_claimed: 'Récupéré',
  sent_gift_unclaimed: 'Non récupéré',
  sent_coin_total: 'Débité de votre portefeuille',
  sent_coin_hash: 'Transaction',

  // Saved addresses
  manage_saved_addresses: 'Gérer les adresses enregistrées',
  create_saved_address: "Enregistrer l'adresse",
  create_saved_address_successfully: "L'adresse est enregistrée.",
  // "Supprimée" is feminine because it agrees with the address, not with the name the user gave
  // it. The colon keeps that name out of the grammar, so free text can't break the sentence. The
  // placeholder uses an underscore and must be passed like that.
  delete_saved_address_successfully: ({ address_name }: Values<'address_name'>) => `Supprimée : ${address_name}.`,
  saved_addresses_none: "Vous n'avez pas encore enregistré d'adresse pour cette crypto.",
  saved_address_code: "Pour enregistrer l'adresse, saisissez le code de votre application d'authentification",
  saved_address_wrong_code: "Ce code n'était pas le bon : l'adresse n'est pas enregistrée.",
  saved_address_failed:
    "L'adresse n'a pas été enregistrée. Cela ne change rien aux cryptos que vous envoyez. Allez dans Paramètres > Adresses enregistrées pour vérifier.",
  saved_address_coin: 'Crypto',
  saved_address_choose_coin: 'Choisir une crypto',
  saved_address_name: 'Nom',
  saved_address_name_example: 'Par exemple, Mon autre portefeuille',
  saved_address_tag_info:
    "Avez-vous reçu un tag ou un memo avec l'adresse ? Saisissez-le ici, sinon vos cryptos peuvent être perdues.",
  saved_address_delete: 'Supprimer cette adresse ?',
  // This text backs the question before deletion, so it is in the future tense. It also settles a
  // likely worry: deleting the entry doesn't affect coins already under way.
  saved_address_delete_text: ({ name }: Values<'name'>) =>
    `${name} ne sera plus dans votre liste. Les cryptos déjà en route arriveront quand même.`,
  saved_address_every_coin: 'Toutes les cryptos',
  universal_address_title: 'Une seule adresse pour toutes les cryptos de son réseau',
  universal_address_content:
    "Vous trouverez cette adresse pour toutes les cryptos de son réseau. Avant d'envoyer une crypto, assurez-vous qu'elle peut y être reçue.",
  withdrawal_whitelist: 'Retirer uniquement vers les adresses enregistrées',
  withdrawal_whitelist_on:
    'Une fois cette option activée, vous ne pouvez retirer des cryptos que vers vos adresses enregistrées, et vous ne pouvez pas envoyer de cadeaux.',
  withdrawal_whitelist_off: "Une fois cette option désactivée, vos cryptos peuvent aller à n'importe quelle adresse.",
  withdrawal_whitelist_reason:
    "Quand cette option est activée, même quelqu'un qui accède à votre compte ne peut pas envoyer vos cryptos à sa propre adresse.",
  withdrawal_whitelist_more: "Qu'est-ce qui change ?",
  withdrawal_whitelist_setting_notice_title: 'Quand cette option est activée :',
  withdrawal_whitelist_setting_notice_message_1:
    'Vous ne pouvez retirer des cryptos que vers vos adresses enregistrées.',
  withdrawal_whitelist_setting_notice_message_2:
    "Pendant les 24 heures qui suivent l'enregistrement d'une nouvelle adresse, vous ne pouvez ni retirer ni envoyer d'argent ou de cryptos.",

  // History
  coin_wallet_deposit: 'Dépôts',
  coin_wallet_withdrawal: 'Retraits',
  coin_withdrawal: 'Retraits',
  coin_gift: 'Cadeaux',
  changes: 'Activité',
  latest_deposits_and_withdrawals: 'Entrées et sorties',
  no_changes: 'Aucune activité pour le moment',
  // Takes a node so that the file type can be more than plain text, such as a link. In a template
  // string an element would turn into "[object Object]", so the result has to be JSX. The space
  // before the brace is kept because both stand on one line.
  download_all_withdrawals: ({ downloadType }: Nodes<'downloadType'>) => <VText>Tout en {downloadType}</VText>,
  // Counterpart of the entry above for finished withdrawals. Both take the same file type node, so
  // the two choices can be built alike.
  download_completed_withdrawals: ({ downloadType }: Nodes<'downloadType'>) => (
    <VText>Seulement ce qui est terminé, en {downloadType}</VText>
  ),
  withdrawal_completion_time: 'Durée :',
  withdrawal_processing_time: 'Temps écoulé :',
  no_coin_withdrawals: 'Pas encore de retrait',
  no_coin_gifts: 'Pas encore de cadeau',
  // The receiver is inserted as given, so a username, an address or another label fits equally
  // well after "À".
  history_sent_to: ({ receiver }: Values<'receiver'>) => `À ${receiver}`,
  history_file_requested: 'Nous envoyons le fichier à votre adresse e-mail.',
  history_change_account: 'Modifier le compte',
  fiat_deposit_ownership_proof_dialog_title: 'Prouver que ce compte est à vous',
  fiat_deposit_ownership_proof_instruction:
    "Filmez une courte vidéo de l'application de votre banque qui montre votre nom et ce paiement.",
  add_ownership_proof_success_notice:
    'Nous avons reçu votre vidéo et la vérifions. La page de votre dépôt vous montrera la suite.',
  transaction_trade_operation: 'Transaction P2P',
  transaction_fiat_withdrawal_operation: 'Retrait',
  transaction_deposit_fiat_operation: 'Dépôt',
  transaction_trade_brought: 'Ajouté à votre portefeuille',
  transaction_coin_withdrawal_operation: 'Retrait de cryptos',
  transaction_coin_deposit_operation: 'Dépôt de cryptos',
  transaction_coin_gift_operation: 'Cadeau en cryptos',
  transaction_amm_order_operation: 'Swap',
  transaction_instant_order_operation: 'Swap',
  transaction_limit_order_operation: 'Swap à votre prix',
  transaction_add_liquidity_operation: 'Ajouté à un pool',
  transaction_remove_liquidity_operation: "Retiré d'un pool",
  transaction_lending_supply_operation: 'Prêté au pool',
  transaction_lending_borrow_operation: 'Emprunté au pool',
  transaction_lending_withdraw_operation: 'Retiré du pool de prêt',
  transaction_lending_repay_operation: "Remboursement d'emprunt",
  transaction_open_investment_operation: 'Investissement ouvert',
  transaction_close_investment_operation: 'Investissement fermé',
  transaction_earn_deposit_operation: 'Versé dans un fonds',
  transaction_earn_withdrawal_operation: "Retiré d'un fonds",
  transaction_came_back: 'De retour dans votre portefeuille',
  transaction_fixed_loan_operation: 'Prêt',
  transaction_fixed_loan_collateral_operation: "Garantie d'un prêt",
  transaction_fixed_loan_repayment_operation: 'Remboursement de prêt',
  transaction_fixed_loan_liquidation_operation: 'Garantie vendue',
  transaction_agency_bonus_operation: "Bonus d'agent",
  transaction_cashback_operation: 'Cashback',
  transaction_nft_purchase_operation: 'NFT achetés',
  transaction_mining_operation: 'KOVRA minés',
  transaction_mission_operation: 'Mission',
  transaction_referral_reward_operation: 'Récompense pour une invitation',
  transaction_lae_course_operation: 'Récompense de cours',
  transaction_lae_credit_operation: 'Points échangés',
  received_charge: 'Paiement reçu',
  paid_charge: 'Paiement envoyé',

  // Fees
  fees_of_trade: "Frais d'une transaction",
  fees_in_price: 'Les prix que vous voyez les incluent déjà.',
  fees_swap_at_market_price: 'Swap au prix du marché',
  fees_swap_at_own_price: 'Swap à votre prix',
  fees_swap_note: 'Vous voyez les frais avant de confirmer un swap.',
  fees_minimum: 'Minimum',
  fees_none: 'Gratuit',
  deposit_or_withdraw_coin: 'Déposer ou retirer des cryptos',
  deposit_or_withdraw_fiat: 'Déposer ou retirer –',
  deposit_fee_each_coin: 'Frais de dépôt',
  withdrawal_fee_each_coin: 'Frais de retrait',
  withdraw_fee: 'Frais de retrait',
  withdrawal_fee_varies_by_blockchain_networks_status: 'Les frais dépendent de la charge de chaque réseau.',
  // Concerns what the user's own bank may charge, which is why it is worded as a possibility and
  // gives no figure.
  deposit_fee_note: ({ fiat }: Values<'fiat'>) =>
    `Votre banque peut prendre ses propres frais pour l'envoi des ${fiat}.`,

  // The wallet for a country's money
  deposit_fiat_title: ({ currency }: Values<'currency'>) => `Déposer des ${currency}`,
  // Differs from the deposit title by its verb alone, so the same currency value works in both.
  withdraw_fiat_title: ({ currency }: Values<'currency'>) => `Retirer des ${currency}`,
  // The country stands in brackets after "votre pays" because French country names need different
  // articles and prepositions. This way the bare name works for each country: "dans votre pays
  // (Kenya)".
  fiat_account_unsupported: ({ country, currency }: Values<'country' | 'currency'>) =>
    `Le portefeuille ${currency} n'est pas encore disponible dans votre pays (${country}).`,
  // Describes a temporary state and invites a retry, unlike the entry above, where the country is
  // the reason and trying again wouldn't help.
  fiat_account_cant_open: ({ currency }: Values<'currency'>) =>
    `Impossible de déposer des ${currency} pour le moment. Réessayez plus tard.`,
  link_account_unsuccessfully: "Nous n'avons pas pu associer votre compte bancaire. Réessayez.",
  link_account_declined: "Ce compte bancaire n'a pas été associé. Vous pouvez le faire quand vous voulez.",
  // The currency is read as a plural after "des", so "EUR" gives "Vous pouvez maintenant acheter
  // des EUR."
  you_can_buy_currency_now: ({ currency }: Values<'currency'>) => `Vous pouvez maintenant acheter des ${currency}.`,
  // Selling has its own full sentence instead of a verb passed in as a value, so that a language
  // can word the two cases freely.
  you_can_sell_currency_now: ({ currency }: Values<'currency'>) => `Vous pouvez maintenant vendre des ${currency}.`,
  go_to_buy_and_sell: 'Aller au marché',
  express_continue: 'Continuer votre achat',
  // What a form with an amount says
  amount_exceeds_balance: ({ balance, currency }: Values<'balance' | 'currency'>) =>
    `Vous pouvez utiliser ${balance} ${currency}. Saisissez ce montant ou moins.`,
  // For a wallet with nothing to spend, where naming a highest amount of zero would be of no use.
  // No number is passed for that reason.
  amount_none_in_wallet: ({ currency }: Values<'currency'>) => `Vous n'avez pas de ${currency} disponible.`,
  // No currency is passed here, so both amounts must contain their unit: balance "0.2 BTC" and
  // minimum "1 BTC". That differs from the entry on exceeding the balance, which adds the currency
  // itself.
  amount_balance_below_minimum: ({ balance, minimum }: Values<'balance' | 'minimum'>) =>
    `Vous pouvez utiliser ${balance}. Le retrait minimum est de ${minimum}.`,
  // Inclusive bound: with "10 EUR" the text says "Saisissez 10 EUR ou plus", so exactly 10 is
  // accepted. Choose it where the check is "at least".
  amount_greater_equal_minimum_amount: ({ minimum }: Values<'minimum'>) => `Saisissez ${minimum} ou plus.`,
  // Strict bound: with "10 EUR" the text says "Saisissez plus de 10 EUR", so exactly 10 is still
  // too little. Swapping it with the entry above would mislead a user who types the limit itself.
  amount_greater_than_minimum_amount: ({ minimum }: Values<'minimum'>) => `Saisissez plus de ${minimum}.`,
  // Inclusive upper bound: the maximum itself may be entered.
  amount_lower_equal_maximum_amount: ({ maximum }: Values<'maximum'>) => `Saisissez ${maximum} ou moins.`,
  // For limits set on what an amount is worth, not on the amount typed. Both numbers share one
  // currency, which is added after each, so they must come without a unit and be converted
  // beforehand. With minimum "10", currentValue "8" and currency "USD" it reads "d'une valeur de
  // 10 USD ou plus. Le vôtre vaut 8 USD."
  amount_value_greater_equal_min_currency_amount: ({
    currency,
    currentValue,
    minimum,
  }: Values<'currency' | 'currentValue' | 'minimum'>) =>
    `Saisissez un montant d'une valeur de ${minimum} ${currency} ou plus. Le vôtre vaut ${currentValue} ${currency}.`,
  // Takes the same values as the entry above, but opens with "Pour un swap", so it doesn't suit a
  // withdrawal or deposit form.
  amount_value_greater_than_min_currency_amount: ({
    currency,
    currentValue,
    minimum,
  }: Values<'currency' | 'currentValue' | 'minimum'>) =>
    `Pour un swap, saisissez un montant d'une valeur d'au moins ${minimum} ${currency}. Le vôtre vaut ${currentValue} ${currency}.`,
  // Upper counterpart of the worth messages, taking maximum in place of minimum. The limit itself
  // is allowed: with maximum "500" and currentValue "620" in "USD", the user is told to enter 500
  // USD or less and that theirs is worth 620 USD.
  amount_value_less_equal_max_currency_amount: ({
    currency,
    currentValue,
    maximum,
  }: Values<'currency' | 'currentValue' | 'maximum'>) =>
    `Saisissez un montant d'une valeur de ${maximum} ${currency} ou moins. Le vôtre vaut ${currentValue} ${currency}.`,
  // Concerns a total and not one amount. The bound is strict: "doit dépasser" means a total equal
  // to the minimum isn't enough. No currency is passed, so both values need their unit already,
  // for example "10 USD" and "7 USD".
  total_amount_value_greater_than_min_currency_amount: ({
    formatted_current_value,
    formatted_minimum_value,
  }: Values<'formatted_current_value' | 'formatted_minimum_value'>) =>
    `Le total doit dépasser ${formatted_minimum_value}. Il est actuellement de ${formatted_current_value}.`,
  // The currency appears twice, first as what is lacking and then as what to swap into. The advice
  // suits a crypto wallet, since it speaks of exchanging "une autre crypto".
  insufficient_balance_to_perform_action: ({ currency }: Values<'currency'>) =>
    `Vous n'avez pas assez de ${currency} disponibles. Échangez d'abord une autre crypto contre des ${currency}.`,
  // Same opening sentence as the entry above without the advice, for places where a swap isn't a
  // useful way out.
  insufficient_coin_balance: ({ currency }: Values<'currency'>) => `Vous n'avez pas assez de ${currency} disponibles.`,
  // A label, not a message: it takes the coin's name under the key coinName, where other entries
  // here use coin or currency.
  amount_of_coin: ({ coinName }: Values<'coinName'>) => `Quantité de ${coinName}`,

  input_invalid_format: 'Ce format semble incorrect. Vérifiez et réessayez.',
};
