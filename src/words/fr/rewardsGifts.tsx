/*
 * Supplies further French wording for rewards: invitation bonuses, app ratings, promotional
 * material and the messages of the lucky draws. Entries built from Values return strings, while
 * those that need bold text, links or line breaks return JSX and place their values inside it as
 * children. The markup entries can't be joined into a string, so a caller has to render what they
 * return. The contact address comes from marketingEmail, which is called for both the link target
 * and the visible text so that the two agree.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, VText } from '@/ui/markup';
import { marketingEmail } from '@/ui/markup/addresses';
import type { rewardsGifts as english } from '../en/rewardsGifts';

/**
 * Three shapes occur side by side: plain strings, functions returning a string and functions
 * returning an element. Some functions take no argument and exist because their text needs markup;
 * they still have to be called.
 */
export const rewardsGifts: Translated<typeof english> = {
  // Games
  game_unknown: 'Jeu introuvable',
  game_refused: 'Vous ne pouvez pas jouer à ce jeu pour le moment. Réessayez plus tard.',

  // Inviting friends
  new_referral_terms_2: () => (
    <VText>
      Vous gagnez une commission uniquement sur les amis qui :{'\n'} - achètent des cryptos avec "Acheter à la meilleure
      annonce" ou dans la liste des annonces de la page "Marché"{'\n'} - achètent des cryptos dans la monnaie de leur
      pays avec "Swap au prix du marché" <VText italic>(pas de commission avec "Swap à votre prix")</VText>.
    </VText>
  ),
  rate_app_popup_title: 'Que pensez-vous de Vantorix ?',
  rate_app_text: 'Votre avis aide les autres à choisir. Cela prend une minute.',
  rate_app_text_in_za: "Votre avis aide d'autres personnes en Afrique du Sud à choisir. Cela prend une minute.",
  review_now: 'Écrire un avis',
  // The reward and the percentage are written into the text, so a change of offer means an edit
  // here. The explicit space before the line break is needed because JSX drops whitespace at the
  // end of a line, which would join "et" to the next word.
  referral_reward_description: () => (
    <VText>
      Invitez un ami maintenant et recevez <VText bold>200&nbsp;DOGE gratuits</VText>&nbsp;et{' '}
      <VText bold>plus de 40% de commission à vie !</VText>
    </VText>
  ),
  // The threshold of 2 BTC is fixed in the sentence and only the reward varies. A non-breaking
  // space holds the number and its unit on one line.
  referral_reward_one_time_at_two_btc: ({ amount }: Nodes<'amount'>) => (
    <VText>
      Recevez <VText bold>{amount}</VText> quand votre ami a acheté ou vendu pour 2&nbsp;BTC.
    </VText>
  ),
  // The 20% is fixed text and refers to what the platform earns, not to what the invited person
  // trades.
  referral_reward_twenty_percent_in_one_year: () => (
    <VText>
      Recevez tout de suite <VText bold>20%</VText>&nbsp;de ce que Vantorix gagne avec chaque personne que vous amenez,
      directement ou indirectement.
    </VText>
  ),
  // One amount is shown twice, so this wording fits only offers where both sides get the same.
  // With amount '5 USDT' and maxTimes 3, each side is promised 5 USDT for each of the friend's
  // first 3 trades.
  referral_reward_two_sides: ({ amount, maxTimes }: Nodes<'amount' | 'maxTimes'>) => (
    <VText>
      Recevez tout de suite <VText bold>{amount}</VText>&nbsp;pour vous et <VText bold>{amount}</VText>&nbsp;pour votre
      ami, à chacune de ses <VText bold>{maxTimes}</VText>&nbsp;premières transactions.
    </VText>
  ),
  // States the limit behind the two-sided offer, so it should receive the same maxTimes. The limit
  // is per friend: with 3, two friends can bring the bonus six times.
  referral_terms_two_sides: ({ maxTimes }: Nodes<'maxTimes'>) => (
    <VText>
      Vous pouvez recevoir ce bonus <VText bold>{maxTimes} fois</VText>&nbsp;au maximum pour chaque ami. Nous pouvons le
      refuser si nous détectons une tentative de fraude.
    </VText>
  ),
  // Repeats the address so that the sender can spot a typing mistake.
  invitation_email_sent: ({ email }: Values<'email'>) => `Nous avons envoyé votre invitation à ${email}.`,
  // Phrased with infinitives and no final full stop, so it reads as an item under a heading that
  // says who has to act. The volume is a bare number, since USDT follows it, and "au moins" makes
  // it a minimum.
  what_your_friend_need_to_do_kyc_level_1_description: ({
    requiredTradeVolumeInUsdt,
    days,
  }: Values<'requiredTradeVolumeInUsdt' | 'days'>) =>
    `Vérifier un numéro de téléphone et acheter ou vendre des cryptos contre de l'argent, pour une valeur d'au moins ${requiredTradeVolumeInUsdt} USDT, dans les ${days} jours après l'inscription`,
  // Same form and values as level 1, with a passed identity check as the requirement. Keeping the
  // two parallel lets them replace each other in the same place.
  what_your_friend_need_to_do_kyc_level_2_description: ({
    requiredTradeVolumeInUsdt,
    days,
  }: Values<'requiredTradeVolumeInUsdt' | 'days'>) =>
    `Réussir la vérification d'identité et acheter ou vendre des cryptos contre de l'argent, pour une valeur d'au moins ${requiredTradeVolumeInUsdt} USDT, dans les ${days} jours après l'inscription`,
  // The coin is the currency the rewards were paid in, given as a name; the total itself is not
  // part of this phrase.
  coin_rewards_given: ({ coin }: Values<'coin'>) => `Récompenses versées en ${coin}`,

  // Distributors
  advertisement_assets_description: () => (
    <VText>
      Des logos et des images pour faire connaître Vantorix. Besoin d'autre chose ? Écrivez à{' '}
      <ExternalLink href={`mailto:${marketingEmail()}`}>{marketingEmail()}</ExternalLink>.
    </VText>
  ),

  // Lucky draws
  lucky_trade_due_date: ({ campaign_name, due_date }: Values<'campaign_name' | 'due_date'>) =>
    `${campaign_name} se termine le ${due_date}`,
  lucky_trade_congrats: 'Félicitations',
  // The ten winning messages take the same two values, so a caller can pick any of them without
  // changing its arguments. The amount needs its unit and the date must fit after "jusqu'au".
  lucky_trade_coin_gift1: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Dans votre portefeuille : ${amount}. Le tirage dure jusqu'au ${due_date}.`,
  // Says both that the prize was won and that it is in the wallet, so it suits a prize that has
  // been credited.
  lucky_trade_coin_gift2: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Vous avez gagné ${amount}. C'est dans votre portefeuille. Le tirage dure jusqu'au ${due_date}.`,
  // Presents the amount as an extra, and speaks of several draws where the first two messages
  // speak of one.
  lucky_trade_coin_gift3: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `${amount} en plus, rien que pour vous. Les tirages continuent jusqu'au ${due_date}.`,
  // The date follows "le" here and "jusqu'au" in several of the others, so it has to read well
  // after both: '3 mai' does.
  lucky_trade_coin_gift4: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `C'est votre jour de chance : vous avez gagné ${amount}. Le tirage se termine le ${due_date}.`,
  lucky_trade_coin_gift5: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Un petit merci de notre part : ${amount}. D'autres cadeaux sont tirés au sort jusqu'au ${due_date}.`,
  // Like the first two, this one tells the reader that the money is already in the wallet.
  lucky_trade_coin_gift6: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Une surprise dans votre portefeuille : ${amount}. Le tirage se termine le ${due_date}.`,
  // Adds that friends can win as well, which holds only while the draw is open; hence the end date
  // in the same sentence.
  lucky_trade_coin_gift7: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Vous avez gagné ${amount}. Vos amis peuvent gagner aussi, jusqu'au ${due_date}.`,
  lucky_trade_coin_gift8: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Vous avez gagné ${amount}. Les tirages continuent jusqu'au ${due_date}.`,
  lucky_trade_coin_gift9: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Vous avez gagné ${amount}. D'autres cadeaux sont tirés au sort jusqu'au ${due_date}.`,
  // Closes the set of ten. A further variant needs the same two values if callers are to treat it
  // like the others.
  lucky_trade_coin_gift10: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `C'est cadeau : ${amount}. Vos amis peuvent gagner aussi, jusqu'au ${due_date}.`,
  // Eleven of the losing messages, this one and numbers 3 to 12, take a username and return a
  // string. Numbers 2 and 13 have other shapes and stand at the end of the group, so the order
  // here is not the numeric one.
  lucky_trade_good_luck_next_time1: ({ username }: Values<'username'>) =>
    `Pas de cadeau cette fois, ${username}. Le prochain tirage est une nouvelle chance.`,
  lucky_trade_good_luck_next_time3: ({ username }: Values<'username'>) =>
    `Pas de cadeau cette fois, ${username}. Le prochain tirage en apportera peut-être un.`,
  lucky_trade_good_luck_next_time4: ({ username }: Values<'username'>) =>
    `Pas cette fois, ${username}. Bonne chance pour le prochain tirage.`,
  lucky_trade_good_luck_next_time5: ({ username }: Values<'username'>) =>
    `Pas de cadeau aujourd'hui, ${username}. Peut-être la prochaine fois.`,
  // "Le prochain" stands for the next gift, not the next draw, so it depends on the first sentence
  // and can't be used without it.
  lucky_trade_good_luck_next_time6: ({ username }: Values<'username'>) =>
    `Les cadeaux sont allés à d'autres cette fois, ${username}. Le prochain peut être pour vous.`,
  lucky_trade_good_luck_next_time7: ({ username }: Values<'username'>) =>
    `D'autres ont eu plus de chance cette fois, ${username}. La prochaine fois, ce sera peut-être vous.`,
  lucky_trade_good_luck_next_time8: ({ username }: Values<'username'>) =>
    `Rien gagné, rien perdu, ${username}. Le prochain tirage est une autre chance.`,
  // Makes no promise about a next draw, unlike most of its neighbours, so it also fits when none
  // is planned.
  lucky_trade_good_luck_next_time9: ({ username }: Values<'username'>) =>
    `Ce tirage n'avait rien pour vous, ${username}. Merci d'être là.`,
  lucky_trade_good_luck_next_time10: ({ username }: Values<'username'>) =>
    `Celui-ci n'a pas apporté de cadeau, ${username}. Le prochain le fera peut-être.`,
  lucky_trade_good_luck_next_time11: ({ username }: Values<'username'>) =>
    `Un tirage calme aujourd'hui, ${username}. Bonne chance pour le prochain.`,
  lucky_trade_good_luck_next_time12: ({ username }: Values<'username'>) =>
    `Merci de votre participation, ${username}. Rendez-vous au prochain tirage.`,
  // Returns an element because the name is bold. Code that picks a losing message by number must
  // be able to render this as well as a string. Number 13, just below, is a plain string and must
  // not be called.
  lucky_trade_good_luck_next_time2: ({ username }: Nodes<'username'>) => (
    <VText>
      Bonjour, <VText bold>{username}</VText> : pas de cadeau cette fois. Le prochain tirage est une autre chance.
      #Pellucor
    </VText>
  ),
  lucky_trade_good_luck_next_time13:
    'Pas de cadeau cette fois. Votre prochaine transaction participe de nouveau. #Pellucor',
  // Explains that a trade was below the minimum for the draw. The minimum is a bare number, with
  // USDT added in the markup: 50 reads "au moins 50 USDT". Of the four variants, this is the one
  // that uses the name.
  lucky_trade_trade_more1: ({ min_volume_usdt, username }: Nodes<'min_volume_usdt' | 'username'>) => (
    <VText>
      <VText bold>{username}</VText>, l'univers tient à vous le dire : seuls les montants d'au moins{' '}
      <VText bold>{min_volume_usdt}&nbsp;USDT</VText>&nbsp;participent au tirage #Pellucor.
    </VText>
  ),
  // Takes the minimum alone. Passing a username as well would have no effect on the text.
  lucky_trade_trade_more2: ({ min_volume_usdt }: Nodes<'min_volume_usdt'>) => (
    <VText>
      Ce montant était trop petit pour le tirage. L'univers offre ses cadeaux aux montants d'au moins{' '}
      <VText bold>{min_volume_usdt}&nbsp;USDT</VText>. #Pellucor
    </VText>
  ),
  // Says outright that the reader was not in the draw, so it must not be shown to someone who took
  // part and lost.
  lucky_trade_trade_more3: ({ min_volume_usdt }: Nodes<'min_volume_usdt'>) => (
    <VText>
      Cette fois, vous n'avez pas participé au tirage. Les montants d'au moins{' '}
      <VText bold>{min_volume_usdt}&nbsp;USDT</VText>&nbsp;ont une chance de gagner quelque chose de spécial. #Pellucor
    </VText>
  ),
  // In French this is word for word the same as variant 3, so a change to the wording has to be
  // made in both places.
  lucky_trade_trade_more4: ({ min_volume_usdt }: Nodes<'min_volume_usdt'>) => (
    <VText>
      Cette fois, vous n'avez pas participé au tirage. Les montants d'au moins{' '}
      <VText bold>{min_volume_usdt}&nbsp;USDT</VText>&nbsp;ont une chance de gagner quelque chose de spécial. #Pellucor
    </VText>
  ),
  trade_more_for_more_gift: 'Plus de transactions, plus de cadeaux',
  reward_center_use: 'Utiliser',
  reward_center_use_later: 'Utiliser plus tard',
};
