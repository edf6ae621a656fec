/*
 * Supplies the French wording for invitations, locked money, reward steps, vouchers, cashback and
 * the games page. Fixed phrases are plain strings, while phrases with changing parts are functions
 * that take one object of named values and return the finished sentence. The functions keep no
 * state and do no formatting: amounts, dates and counts appear just as the caller passes them. The
 * table is typed from its English counterpart, which is imported as a type and so adds no English
 * text at run time.
 */
import type { Translated, Values } from '@/i18n/table';
import type { rewards as english } from '../en/rewards';

/**
 * Keys are shared with the English table through the type, so renaming one here alone breaks the
 * match between the two. A placeholder name is part of that contract too, because callers pass
 * values by name and not by position.
 */
export const rewards: Translated<typeof english> = {
  // Inviting friends
  earn_passive: 'Invitez des amis, gagnez avec eux',
  refer_friends_profit_text: 'Vous recevez une part de nos frais quand vos amis achètent des cryptos.',
  referral_join_now: 'Inviter des amis',
  referees_invited: 'Amis invités',
  grab_your_reward: 'Recevoir votre récompense',
  remind_trade: 'Relancer',
  invitation_expired: 'Expirée',
  referral_ebook_title: 'Un guide pour vos amis',
  referral_ebook_desc: 'Il explique les cryptos depuis le début.',
  referral_change_default_link_successfully: "C'est désormais votre lien.",
  chat_with_them_now: 'Leur écrire',
  referral_share_via_email: 'Inviter par e-mail',
  enter_email: "E-mail de l'ami",
  referralCompleted: 'Terminé',
  referral_earn_together: 'Invitez un ami, une récompense pour chacun',
  // The two rewards must bring their own unit, while the volume must not, since USDT is written
  // after it. With forYou '10 USDT', forFriend '5 USDT', volume 100 and days 30, it promises 10
  // USDT to the reader and 5 USDT to the friend for trades worth 100 USDT within 30 days of
  // signing up.
  referral_promise_campaign: ({
    forYou,
    forFriend,
    volume,
    days,
  }: Values<'forYou' | 'forFriend' | 'volume' | 'days'>) =>
    `Vous recevez ${forYou} et votre ami reçoit ${forFriend} quand il a acheté ou vendu des cryptos contre de l'argent, pour une valeur de ${volume} USDT, dans les ${days} jours après son inscription.`,
  // Same values as the campaign promise, with a phone check added as a second condition. Both the
  // check and the volume are the friend's to fulfil, and the days count from the friend's
  // registration, not from the invitation.
  referral_promise_phone_verified: ({
    forYou,
    forFriend,
    volume,
    days,
  }: Values<'forYou' | 'forFriend' | 'volume' | 'days'>) =>
    `Vous recevez ${forYou} et votre ami reçoit ${forFriend} s'il vérifie son numéro de téléphone et achète ou vend des cryptos contre de l'argent, pour une valeur de ${volume} USDT, dans les ${days} jours après son inscription.`,
  // The stricter sibling of the phone version: the friend has to prove their identity. The three
  // promises take the same four values, so a caller can switch between them without changing its
  // arguments.
  referral_promise_document_verified: ({
    forYou,
    forFriend,
    volume,
    days,
  }: Values<'forYou' | 'forFriend' | 'volume' | 'days'>) =>
    `Vous recevez ${forYou} et votre ami reçoit ${forFriend} s'il vérifie son identité et achète ou vend des cryptos contre de l'argent, pour une valeur de ${volume} USDT, dans les ${days} jours après son inscription.`,
  // The percent sign is in the text, so pass the bare number: 20 gives "20% de nos frais". It is a
  // share of the fees, not of the amount the friend trades.
  referral_promise_share: ({ percentage }: Values<'percentage'>) =>
    `Vous recevez ${percentage}% de nos frais quand un ami que vous avez invité achète des cryptos à des particuliers, ou échange de l'argent contre des cryptos au prix du marché.`,
  referral_link: "votre lien d'invitation",
  referral_share: 'Partager mon lien',
  referral_message: 'Rejoins-moi sur Vantorix : on y achète et on y vend des cryptos entre particuliers.',
  // Written for the user to send to a friend, which is why it says "tu" where the rest of the
  // table says "vous". It names one reward, the friend's, and that value needs its own unit:
  // reward '5 USDT', volume 100, days 30.
  referral_message_campaign: ({ reward, volume, days }: Values<'reward' | 'volume' | 'days'>) =>
    `Rejoins-moi sur Vantorix et reçois ${reward} quand tu auras acheté ou vendu des cryptos contre de l'argent, pour une valeur de ${volume} USDT, dans les ${days} jours après ton inscription.`,
  // Keeps the informal "tu" and adds the phone check. It should state the same conditions as the
  // matching promise, since one is read by the inviter and the other by the invited friend.
  referral_message_phone_verified: ({ reward, volume, days }: Values<'reward' | 'volume' | 'days'>) =>
    `Rejoins-moi sur Vantorix et reçois ${reward} si tu vérifies ton numéro de téléphone et achètes ou vends des cryptos contre de l'argent, pour une valeur de ${volume} USDT, dans les ${days} jours après ton inscription.`,
  // The identity check takes the place of the phone check here; the values and the informal tone
  // stay the same.
  referral_message_document_verified: ({ reward, volume, days }: Values<'reward' | 'volume' | 'days'>) =>
    `Rejoins-moi sur Vantorix et reçois ${reward} si tu vérifies ton identité et achètes ou vends des cryptos contre de l'argent, pour une valeur de ${volume} USDT, dans les ${days} jours après ton inscription.`,
  referral_inviters: 'Personnes qui invitent',
  referral_earned: "Gagné jusqu'ici",
  referral_verified: 'Dont identité vérifiée',
  referral_friends_traded: 'Amis qui ont rapporté une récompense',
  referral_friends_waiting: 'Amis en attente',
  // The amount comes after a colon, so the phrase needs no agreement with it, whether it is zero,
  // one or many. The unit has to be part of the amount.
  referral_amount_waiting: ({ amount }: Values<'amount'>) => `En attente : ${amount}`,
  // Addressed to the person who invited, so the conditions are told in the third person and the
  // days run from the friends' registration. "Éventuellement demandées" lets one sentence serve
  // campaigns with and without a check.
  referral_waiting_referrer: ({ days }: Values<'days'>) =>
    `À vous si vos amis font les vérifications éventuellement demandées et achètent ou vendent assez dans les ${days} jours après leur inscription`,
  // The same condition seen from the invited person's side: "vous" does the checks and the
  // trading, and the days run from the reader's own registration. Mixing it up with the referrer
  // text would put the duty on the wrong person.
  referral_waiting_referee: ({ days }: Values<'days'>) =>
    `À vous si vous faites les vérifications éventuellement demandées et achetez ou vendez assez dans les ${days} jours après votre inscription`,
  referral_show_friends: 'Voir mes amis',
  referral_own_pending: 'Une récompense vous attend',
  referral_own_processed: "Vous avez reçu une récompense grâce à l'invitation d'un ami",
  // Shows the goal and the progress together, both as bare numbers because USDT is written after
  // each. With volume 100, days 30 and traded 40 it asks for 100 USDT within 30 days and ends with
  // "Jusqu'ici : 40 USDT." Nothing is subtracted, so traded is the sum so far and not what is
  // left.
  referral_own_progress_campaign: ({ volume, days, traded }: Values<'volume' | 'days' | 'traded'>) =>
    `Un ami vous a invité. La récompense est à vous quand vous avez acheté ou vendu des cryptos contre de l'argent, pour une valeur de ${volume} USDT, dans les ${days} jours après votre inscription. Jusqu'ici : ${traded} USDT.`,
  // Adds the identity check to the goal. The closing figure still covers the traded volume alone,
  // so a reader can have reached the volume and yet have the check ahead of them.
  referral_own_progress_document_verified: ({ volume, days, traded }: Values<'volume' | 'days' | 'traded'>) =>
    `Un ami vous a invité. La récompense est à vous si vous vérifiez votre identité et achetez ou vendez des cryptos contre de l'argent, pour une valeur de ${volume} USDT, dans les ${days} jours après votre inscription. Jusqu'ici : ${traded} USDT.`,
  // As with the identity version, but for the phone number. The progress figure says nothing about
  // whether the number has been verified.
  referral_own_progress_phone_verified: ({ volume, days, traded }: Values<'volume' | 'days' | 'traded'>) =>
    `Un ami vous a invité. La récompense est à vous si vous vérifiez votre numéro de téléphone et achetez ou vendez des cryptos contre de l'argent, pour une valeur de ${volume} USDT, dans les ${days} jours après votre inscription. Jusqu'ici : ${traded} USDT.`,
  referral_swaps_count: 'Les swaps peuvent compter aussi.',
  referral_how: 'Comment ça marche',
  referral_step_share: 'Partagez votre lien',
  referral_step_share_text: 'Envoyez-le à des amis, ou faites-leur scanner son code QR.',
  referral_step_join: "Votre ami s'inscrit",
  referral_step_join_text: 'Il crée un compte avec votre lien et achète des cryptos.',
  referral_step_trade: "Votre ami s'inscrit, achète ou vend",
  referral_step_reward: 'La récompense arrive dans votre portefeuille',
  // Putting the count after a colon avoids choosing between singular and plural: 0, 1 and 12 all
  // read correctly.
  referral_link_friends: ({ count }: Values<'count'>) => `Amis venus par ce lien : ${count}`,
  referral_link_default: 'Utilisé',
  referral_link_make_default: 'Utiliser ce lien',
  referral_tier_1: 'Mes amis',
  referral_tier_2: "Amis d'amis",
  // The date is printed as received, so it must already be in the form a French reader expects.
  referral_joined: ({ date }: Values<'date'>) => `Inscription : ${date}`,
  referral_no_friends: "Pas encore d'ami ici. Pour inviter quelqu'un, partagez votre lien.",
  referral_no_friends_here: 'Aucun ami ici.',
  // Covers buying and selling in one total. No currency is added here, unlike in the progress
  // texts, so the amount has to include it.
  referral_traded: ({ amount }: Values<'amount'>) => `Acheté ou vendu : ${amount}`,
  referral_tab_all: 'Tous',
  referral_tab_pending: 'En attente',
  referral_tab_processed: 'Terminé',
  referral_tab_expired: 'Expiré',
  // Worded as something already done, so it fits after the reminder has gone out and not as a
  // question beforehand.
  referral_reminded: ({ username }: Values<'username'>) => `Nous avons relancé ${username}.`,

  // Money that is still locked. The amount stands above these.
  frozen_title: ({ coin }: Values<'coin'>) => `${coin} bloqués`,
  frozen_explanation: "Ce qu'attend chaque montant, et ce qui le rend disponible.",
  frozen_none: "Rien n'est bloqué.",
  frozen_see_details: 'Voir les détails',
  frozen_for_trade: "Dans une transaction, jusqu'à sa fin ou son annulation",
  frozen_for_withdrawal: "Dans un retrait, jusqu'à son départ ou son annulation",
  frozen_for_order: "Dans un ordre de swap, jusqu'à son exécution ou son annulation",
  frozen_for_investment: "Garantie d'un prêt, ou en route vers un investissement ou un prêt",
  frozen_for_mission: "Mis de côté pour vos missions, jusqu'à ce qu'elles soient terminées, expirées ou supprimées",
  frozen_for_payment: 'Dans un paiement en cours',
  frozen_for_gift: "Dans un cadeau que personne n'a encore récupéré",
  frozen_for_other: 'Mis de côté pour une opération encore en cours',
  frozen_deposit_unproved: "Dans un dépôt, jusqu'à ce qu'il soit prouvé que le compte bancaire est à vous",
  amount_kovra_locked_on_blockchain: 'Bloqué sur la chaîne',
  kovra_frozen_description: "Vos amis doivent d'abord vérifier leur identité.",
  pending_referrer_give_away_amount: 'À vous dès que vos amis ont vérifié leur identité',
  // Counts friends whose check is still missing, not those who have passed it. The colon again
  // keeps the noun independent of the number.
  referred_friends_without_document_verification: ({ count }: Values<'count'>) =>
    `Amis qui doivent encore vérifier leur identité : ${count}`,
  pending_fiat_withdrawal_amount: "Dans un retrait, jusqu'à son départ ou son annulation",
  coin_amount_locked_profit_share: 'Votre bonus, après votre première transaction',
  // Explains a locked sum to the invited person. The coin is a name without an amount: 'USDT' and
  // 30 give "Votre récompense en USDT" with a limit of 30 days after the reader's registration.
  coin_amount_locked_reward_as_refereree: ({ coin, days }: Values<'coin' | 'days'>) =>
    `Votre récompense en ${coin} grâce à l'invitation d'un ami, si vous faites les vérifications éventuellement demandées et achetez ou vendez assez dans les ${days} jours après votre inscription`,
  // Counterpart for the person who invited: the reward is for their invitations, but its release
  // depends on what the friends do, within days counted from the friends' registration.
  coin_amount_locked_reward_as_referrer: ({ coin, days }: Values<'coin' | 'days'>) =>
    `Votre récompense en ${coin} pour vos invitations, si vos amis font les vérifications éventuellement demandées et achètent ou vendent assez dans les ${days} jours après leur inscription`,

  // How to get a reward
  how_to_get_your_reward: 'Comment recevoir votre récompense',
  verify_your_document: 'Vérifiez votre identité',
  verify_your_phone_number: 'Vérifiez votre numéro de téléphone',
  successful_setup_profile: "C'est fait.",
  please_verify_document: "Il faut quelques minutes et votre pièce d'identité.",
  reward_documents_in_review: 'Vos documents sont encore en cours de vérification.',
  reward_documents_refused: 'Nous ne pouvons plus recevoir de nouveaux documents de votre part.',
  please_verify_phone: 'Nous vous envoyons un code.',
  buy_sell_swap_crypto_fiat: "Achetez ou vendez des cryptos contre de l'argent",
  buy_sell_swap_cryptocurrency: 'Achetez, vendez ou échangez des cryptos',
  landing_buy_now: 'Acheter',
  landing_sell_now: 'Vendre',
  landing_swap_now: 'Échanger',
  // "Au moins" and "au total" make this a minimum reached by adding trades together. With value
  // 100, two trades of 60 and 40 USDT meet it.
  buy_or_sell_total_value: ({ value }: Values<'value'>) => `Achetez ou vendez pour au moins ${value} USDT au total.`,
  // Narrows the previous step to trades between crypto and one currency. The threshold remains in
  // USDT even though the trades are made in that currency, so value 100 with fiat 'EUR' still asks
  // for 100 USDT.
  buy_or_sell_total_value_with_fiat: ({ value, fiat }: Values<'value' | 'fiat'>) =>
    `Achetez ou vendez pour au moins ${value} USDT au total, entre cryptos et ${fiat}.`,
  // The placeholder is named day, in the singular, yet it holds the whole number of days: 30 gives
  // "dans les 30 jours".
  qualified_trade_volume_within_days: ({ day }: Values<'day'>) =>
    `Seules comptent les transactions faites dans les ${day} jours après l'inscription.`,
  // Expects one finished string, such as 'BTC/USDT, ETH/USDT'. Joining the list and choosing its
  // separator is left to the caller.
  swap_coin_pairs_not_count: ({ pairs }: Values<'pairs'>) => `Les swaps de ces paires ne comptent pas : ${pairs}.`,
  // Gives the number of friends still awaited; the conditions they have to meet are told by the
  // three texts that follow.
  wait_for_friends: ({ count }: Values<'count'>) => `Amis en attente : ${count}`,
  // "Chacun" points back to friends already mentioned, so this sentence needs such a line before
  // it. The volume applies to each friend separately: with value 100 and two friends, each one
  // trades 100 USDT, and they can't share the sum.
  they_need_to_kyc_level_1_and_trade: ({ value, days }: Values<'value' | 'days'>) =>
    `Dans les ${days} jours après son inscription, chacun vérifie son numéro de téléphone, et achète ou vend des cryptos contre de l'argent, pour une valeur de ${value} USDT.`,
  // Asks for an identity check where the level 1 text asks for a phone number. The level appears
  // in the key but not in the wording.
  they_need_to_kyc_level_2_and_trade: ({ value, days }: Values<'value' | 'days'>) =>
    `Dans les ${days} jours après son inscription, chacun vérifie son identité, et achète ou vend des cryptos contre de l'argent, pour une valeur de ${value} USDT.`,
  // For rewards with no check: trading is the one condition named.
  they_need_to_trade: ({ value, days }: Values<'value' | 'days'>) =>
    `Dans les ${days} jours après son inscription, chacun achète ou vend des cryptos contre de l'argent, pour une valeur de ${value} USDT.`,
  // "Vos" is plural and stands before the bare coin name, so the value should not include an
  // amount.
  get_free_coin: ({ coin }: Values<'coin'>) => `Recevez vos ${coin}`,
  // Two separate values, because the sides may get different rewards. Each carries its own unit:
  // own '10 USDT' and other '5 USDT'.
  get_amount_of_dollar_in_coin_for_both: ({ own, other }: Values<'own' | 'other'>) =>
    `${own} pour vous, et ${other} pour votre ami`,
  first_trade_bonus_trade: 'Faites votre première transaction',
  first_trade_bonus_paid: 'Le bonus arrive dans votre portefeuille',
  // The percentage is a bare number and the cap is a finished amount. With 10 and '50 USDT', a
  // trade of 200 USDT would bring 20 USDT, while one of 800 would be held at 50 instead of 80. The
  // text states this rule; it does not do the calculation.
  first_trade_bonus_share: ({ percentage, amount }: Values<'percentage' | 'amount'>) =>
    `${percentage}% du montant de votre transaction, jusqu'à ${amount}`,
  // Shows the cap alone, for places where the percentage would be too much detail. It should be
  // the same amount as in the full sentence.
  first_trade_bonus_up_to: ({ amount }: Values<'amount'>) => `Jusqu'à ${amount}`,

  // Vouchers
  reward_center_description: "Vos coupons, et ce qu'ils vous donnent.",
  reward_center_list: 'Vos coupons',
  reward_center_valid: 'Valables',
  reward_center_expired: 'Terminés',
  reward_center_placeholder: 'Code du coupon',
  apply: 'Ajouter',
  reward_center_use_now: "L'utiliser",
  reward_center_exp: "Valable jusqu'au",
  valid_from: 'Valable à partir du',
  // Least is the smallest swap that counts and most is the largest refund, so they limit different
  // things. With percentage 5, least '100 USDT' and most '20 USDT', a swap of 400 USDT reaches the
  // cap and a larger one brings no more.
  reward_center_cashback: ({ percentage, least, most }: Values<'percentage' | 'least' | 'most'>) =>
    `${percentage}% de remboursement sur un swap d'au moins ${least}, jusqu'à ${most}.`,
  // Says what a voucher will give; the next entry says that it has been given. Choose by whether
  // the money has reached the wallet.
  reward_center_brings: ({ amount }: Values<'amount'>) => `${amount} pour votre portefeuille.`,
  // Past form of the previous entry, for an amount that is already in the wallet.
  reward_center_brought: ({ amount }: Values<'amount'>) => `Dans votre portefeuille : ${amount}.`,
  reward_center_used: 'Vous avez déjà utilisé ce coupon.',
  reward_center_lapsed: 'Ce coupon a expiré.',
  // The title goes last, after a colon, so it can be any length and needs no article or agreement.
  reward_center_added: ({ title }: Values<'title'>) => `Ajouté à vos coupons : ${title}`,
  reward_center_voucher: 'Votre coupon',
  reward_center_none: 'Pas encore de coupon. Si vous avez un code, ajoutez-le ci-dessus.',
  reward_center_none_expired: 'Aucun coupon utilisé ou expiré.',

  // Cashback of swaps
  cashback_promise: ({ percentage, least }: Values<'percentage' | 'least'>) =>
    `${percentage}% de remboursement sur chaque swap d'au moins ${least}, tant qu'il en reste.`,
  // Tells how much is left of the cashback that the promise offers "tant qu'il en reste". The unit
  // belongs to the amount.
  cashback_left: ({ amount }: Values<'amount'>) => `Reste actuellement : ${amount}.`,
  // The date follows "le", so it should be a calendar date such as '3 mai' and not a phrase like
  // "demain".
  cashback_until: ({ date }: Values<'date'>) => `Prend fin le ${date}.`,

  // Games
  ongoing: 'En cours',
  upcoming: 'Bientôt',
  ended: 'Terminés',
  gamehub_none: 'Aucun jeu en ce moment. Revenez bientôt.',
  gamehub_list: 'Jeux',
  cano_h1_gamehub: 'Espace jeux',
  gamehub_description: 'De petits jeux pour une courte pause.',
};
