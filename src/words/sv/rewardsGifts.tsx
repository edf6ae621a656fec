/*
 * Supplies the Swedish wording for referral rewards, distributor material and prize draws as one
 * table keyed by message name. Entries without values are mostly finished strings; the others are
 * functions that either fill a template and return a string, or return a VText tree when part of
 * the sentence is styled or linked. Template functions take their arguments as Values and markup
 * functions as Nodes, so a caller has to know which form a key has. Nothing here formats numbers,
 * dates or coins, so they must arrive ready to read. The entries share no state and can be used in
 * any order.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, VText } from '@/ui/markup';
import { marketingEmail } from '@/ui/markup/addresses';
import type { rewardsGifts as english } from '../en/rewardsGifts';

/**
 * The annotation ties this object's type to the English table, so add or rename a key in both
 * together. The English import is type-only and disappears at compile time, so its text is not
 * loaded from here.
 */
export const rewardsGifts: Translated<typeof english> = {
  // Games
  game_unknown: 'Vi hittar inte spelet',
  game_refused: 'Du kan inte spela det här spelet just nu. Försök igen senare.',

  // Inviting friends
  new_referral_terms_2: () => (
    <VText>
      Du får provision bara för vänner som:{'\n'} - köper krypto via "Köp till bästa priset" eller från listan med
      annonser på sidan "Marknad"{'\n'} - köper krypto med sitt lands valuta via "Byte till marknadspris"{' '}
      <VText italic>(ingen provision för "Byte till ditt pris")</VText>.
    </VText>
  ),
  rate_app_popup_title: 'Vad tycker du om Vantorix?',
  rate_app_text: 'Ditt omdöme hjälper andra att välja. Det tar en minut.',
  rate_app_text_in_za: 'Ditt omdöme hjälper andra i Sydafrika att välja. Det tar en minut.',
  review_now: 'Skriv ett omdöme',
  // Takes no argument because 200 DOGE and 40% are part of the wording; a change to either figure
  // means editing this text. The explicit {' '} is needed because JSX drops the line break after
  // it, which would join "och" to the bold part.
  referral_reward_description: () => (
    <VText>
      Bjud in en vän nu och tjäna <VText bold>200&nbsp;DOGE gratis</VText>&nbsp;och{' '}
      <VText bold>över 40% i provision livet ut!</VText>
    </VText>
  ),
  // Only the reward varies; the 2 BTC threshold is fixed in the sentence. No unit is added to
  // amount, so pass "50 USDT" rather than 50.
  referral_reward_one_time_at_two_btc: ({ amount }: Nodes<'amount'>) => (
    <VText>
      Få <VText bold>{amount}</VText> när din vän har handlat för 2&nbsp;BTC.
    </VText>
  ),
  referral_reward_twenty_percent_in_one_year: () => (
    <VText>
      Tjäna direkt <VText bold>20%</VText>&nbsp;av det Vantorix tjänar på alla du tar med, direkt eller indirekt.
    </VText>
  ),
  // The same amount is printed for the user and for the friend, so this text cannot describe
  // unequal rewards. With amount "5 USDT" and maxTimes 3, it promises each side 5 USDT on each of
  // the friend's first three trades, 15 USDT apiece at most.
  referral_reward_two_sides: ({ amount, maxTimes }: Nodes<'amount' | 'maxTimes'>) => (
    <VText>
      Tjäna direkt <VText bold>{amount}</VText>&nbsp;till dig själv och <VText bold>{amount}</VText>&nbsp;till din vän
      på var och en av din väns första <VText bold>{maxTimes}</VText>&nbsp;affärer.
    </VText>
  ),
  // The limit counts per friend, not in total: with maxTimes 3, two friends can bring six bonuses.
  // Nothing links this value to the one given to referral_reward_two_sides, so a caller showing
  // both for one offer must pass the same number.
  referral_terms_two_sides: ({ maxTimes }: Nodes<'maxTimes'>) => (
    <VText>
      Du kan få bonusen upp till <VText bold>{maxTimes} gånger</VText>&nbsp;för varje vän. Vi kan neka den om vi
      upptäcker försök till bedrägeri.
    </VText>
  ),
  invitation_email_sent: ({ email }: Values<'email'>) => `Vi har skickat din inbjudan till ${email}.`,
  what_your_friend_need_to_do_kyc_level_1_description: ({
    requiredTradeVolumeInUsdt,
    days,
  }: Values<'requiredTradeVolumeInUsdt' | 'days'>) =>
    `Verifiera ett telefonnummer och köpa eller sälja krypto värd minst ${requiredTradeVolumeInUsdt}\u00a0USDT för pengar inom ${days} dagar efter att ha gått med`,
  // Differs from the level 1 text only in its first requirement, the identity check instead of a
  // phone number. The volume and the deadline are worded the same, so change that part in both.
  what_your_friend_need_to_do_kyc_level_2_description: ({
    requiredTradeVolumeInUsdt,
    days,
  }: Values<'requiredTradeVolumeInUsdt' | 'days'>) =>
    `Klara identitetskontrollen och köpa eller sälja krypto värd minst ${requiredTradeVolumeInUsdt}\u00a0USDT för pengar inom ${days} dagar efter att ha gått med`,
  // The hyphen builds a Swedish compound, so coin must be a bare code: "DOGE" gives "Utbetalda
  // DOGE-belöningar".
  coin_rewards_given: ({ coin }: Values<'coin'>) => `Utbetalda ${coin}-belöningar`,

  // Distributors
  advertisement_assets_description: () => (
    <VText>
      Logotyper och bilder att marknadsföra Vantorix med. Behöver du något annat? Skriv till{' '}
      <ExternalLink href={`mailto:${marketingEmail()}`}>{marketingEmail()}</ExternalLink>.
    </VText>
  ),

  // Lucky draws
  lucky_trade_due_date: ({ campaign_name, due_date }: Values<'campaign_name' | 'due_date'>) =>
    `${campaign_name} slutar ${due_date}`,
  lucky_trade_congrats: 'Grattis',
  // The win messages numbered 1 to 10 all take amount and due_date, so one can replace another
  // without changing the call. The amount must name its coin, since none of them adds a unit.
  lucky_trade_coin_gift1: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `${amount} finns i din plånbok. Dragningen pågår till ${due_date}.`,
  lucky_trade_coin_gift2: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Du vann ${amount}. Det finns i din plånbok. Dragningen pågår till ${due_date}.`,
  lucky_trade_coin_gift3: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `${amount} extra, bara till dig. Dragningarna fortsätter till ${due_date}.`,
  lucky_trade_coin_gift4: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `I dag är din turdag: du vann ${amount}. Dragningen slutar ${due_date}.`,
  lucky_trade_coin_gift5: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Ett litet tack från oss: ${amount}. Fler gåvor lottas ut fram till ${due_date}.`,
  lucky_trade_coin_gift6: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `${amount} hittade till din plånbok. Dragningen slutar ${due_date}.`,
  lucky_trade_coin_gift7: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Du vann ${amount}. Dina vänner kan också vinna, fram till ${due_date}.`,
  lucky_trade_coin_gift8: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Du vann ${amount}. Dragningarna fortsätter till ${due_date}.`,
  lucky_trade_coin_gift9: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Du vann ${amount}. Fler gåvor lottas ut fram till ${due_date}.`,
  lucky_trade_coin_gift10: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Vi bjuder på den här: ${amount}. Dina vänner kan också vinna, fram till ${due_date}.`,
  // The messages for a draw without a prize run from 1 to 13 but come in three forms: number 2
  // returns markup, number 13 is a plain string without a name, and the rest are templates. Code
  // that picks one by number must handle all three.
  lucky_trade_good_luck_next_time1: ({ username }: Values<'username'>) =>
    `Ingen gåva den här gången, ${username}. Nästa dragning är en ny chans.`,
  lucky_trade_good_luck_next_time3: ({ username }: Values<'username'>) =>
    `Ingen gåva den här gången, ${username}. Kanske ger nästa dragning en.`,
  lucky_trade_good_luck_next_time4: ({ username }: Values<'username'>) =>
    `Inte den här gången, ${username}. Lycka till i nästa dragning.`,
  lucky_trade_good_luck_next_time5: ({ username }: Values<'username'>) =>
    `Ingen gåva i dag, ${username}. Kanske nästa gång.`,
  lucky_trade_good_luck_next_time6: ({ username }: Values<'username'>) =>
    `Gåvorna gick till andra den här gången, ${username}. Nästa kan bli din.`,
  lucky_trade_good_luck_next_time7: ({ username }: Values<'username'>) =>
    `Andra hade mer tur den här gången, ${username}. Nästa gång kan det bli du.`,
  lucky_trade_good_luck_next_time8: ({ username }: Values<'username'>) =>
    `Inget vunnet, inget förlorat, ${username}. Nästa dragning är en ny chans.`,
  lucky_trade_good_luck_next_time9: ({ username }: Values<'username'>) =>
    `Den här dragningen hade inget till dig, ${username}. Tack för att du är här.`,
  lucky_trade_good_luck_next_time10: ({ username }: Values<'username'>) =>
    `Den här gav ingen gåva, ${username}. Nästa kan göra det.`,
  lucky_trade_good_luck_next_time11: ({ username }: Values<'username'>) =>
    `En lugn dragning i dag, ${username}. Lycka till i nästa.`,
  lucky_trade_good_luck_next_time12: ({ username }: Values<'username'>) =>
    `Tack för att du var med, ${username}. Vi ses vid nästa dragning.`,
  // The bold name is what makes this variant markup, so it does not fit where only a string is
  // accepted.
  lucky_trade_good_luck_next_time2: ({ username }: Nodes<'username'>) => (
    <VText>
      Hej, <VText bold>{username}</VText>: ingen gåva den här gången. Nästa dragning är en ny chans. #Pellucor
    </VText>
  ),
  lucky_trade_good_luck_next_time13: 'Ingen gåva den här gången. Din nästa affär är med igen. #Pellucor',
  // Of the four messages about too small a trade, only this one also needs username. "Minst" makes
  // the limit inclusive: with min_volume_usdt 10, a trade of exactly 10 USDT is described as
  // taking part.
  lucky_trade_trade_more1: ({ min_volume_usdt, username }: Nodes<'min_volume_usdt' | 'username'>) => (
    <VText>
      <VText bold>{username}</VText>, universum vill att du ska veta: bara belopp på minst{' '}
      <VText bold>{min_volume_usdt}&nbsp;USDT</VText>&nbsp;är med i lyckodragningen. #Pellucor
    </VText>
  ),
  lucky_trade_trade_more2: ({ min_volume_usdt }: Nodes<'min_volume_usdt'>) => (
    <VText>
      Beloppet var för litet för dragningen. Universum ger sina gåvor till belopp på minst{' '}
      <VText bold>{min_volume_usdt}&nbsp;USDT</VText>. #Pellucor
    </VText>
  ),
  // The &nbsp; after the bold part is the only space between "USDT" and "har"; without it the
  // words would run together.
  lucky_trade_trade_more3: ({ min_volume_usdt }: Nodes<'min_volume_usdt'>) => (
    <VText>
      Inte med i dragningen den här gången. Belopp på minst <VText bold>{min_volume_usdt}&nbsp;USDT</VText>&nbsp;har
      chans att vinna något speciellt. #Pellucor
    </VText>
  ),
  lucky_trade_trade_more4: ({ min_volume_usdt }: Nodes<'min_volume_usdt'>) => (
    <VText>
      Nästan! Handla för minst <VText bold>{min_volume_usdt}&nbsp;USDT</VText>&nbsp;nästa gång, så kan en speciell gåva
      bli din. #Pellucor
    </VText>
  ),
  trade_more_for_more_gift: 'Handla mer, få fler gåvor',
  reward_center_use: 'Använd',
  reward_center_use_later: 'Använd senare',
};
