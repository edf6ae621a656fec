/*
 * Supplies the Swedish wording for invitations, locked money, reward conditions, vouchers, swap
 * cashback and the games page. Fixed sentences are plain strings, while those that depend on a
 * figure, coin, name or date are arrow functions that take one object of named values and return
 * the finished sentence. Nothing is calculated, rounded or checked here, so values must arrive
 * ready to display. Where a sentence writes USDT or % itself, the caller passes the bare number;
 * elsewhere an amount has to bring its own unit.
 */
import type { Translated, Values } from '@/i18n/table';
import type { rewards as english } from '../en/rewards';

/** Inviting friends, vouchers and gifts. */
export const rewards: Translated<typeof english> = {
  // Inviting friends
  earn_passive: 'Bjud in vänner, tjäna med dem',
  refer_friends_profit_text: 'Du får en del av vår avgift när dina vänner köper krypto.',
  referral_join_now: 'Bjud in vänner',
  referees_invited: 'Inbjudna vänner',
  grab_your_reward: 'Hämta din belöning',
  remind_trade: 'Påminn',
  invitation_expired: 'Har gått ut',
  referral_ebook_title: 'En guide för dina vänner',
  referral_ebook_desc: 'Den förklarar krypto från början.',
  referral_change_default_link_successfully: 'Det här är din länk från och med nu.',
  chat_with_them_now: 'Skriv till dem',
  referral_share_via_email: 'Bjud in med e-post',
  enter_email: 'Vännens e-post',
  referralCompleted: 'Klart',
  referral_earn_together: 'Bjud in en vän, få varsin belöning',
  referral_promise_campaign: ({
    forYou,
    forFriend,
    volume,
    days,
  }: Values<'forYou' | 'forFriend' | 'volume' | 'days'>) =>
    `Du får ${forYou} och din vän får ${forFriend} när din vän har köpt eller sålt krypto värd ${volume}\u00a0USDT för pengar inom ${days} dagar efter att ha gått med.`,
  // Same values as the campaign promise, with a verified phone number as an added condition. The
  // choice between the variants is made by the caller, since nothing in the values names the
  // condition.
  referral_promise_phone_verified: ({
    forYou,
    forFriend,
    volume,
    days,
  }: Values<'forYou' | 'forFriend' | 'volume' | 'days'>) =>
    `Du får ${forYou} och din vän får ${forFriend} om din vän verifierar sitt telefonnummer och köper eller säljer krypto värd ${volume}\u00a0USDT för pengar inom ${days} dagar efter att ha gått med.`,
  // Here the friend must verify their identity rather than a phone number. The rest of the
  // sentence matches the phone variant, so edits to the shared wording belong in both.
  referral_promise_document_verified: ({
    forYou,
    forFriend,
    volume,
    days,
  }: Values<'forYou' | 'forFriend' | 'volume' | 'days'>) =>
    `Du får ${forYou} och din vän får ${forFriend} om din vän verifierar sin identitet och köper eller säljer krypto värd ${volume}\u00a0USDT för pengar inom ${days} dagar efter att ha gått med.`,
  // Promises a continuing share of the fee rather than a fixed reward, so it needs no volume or
  // deadline. The percentage is a whole figure, not a fraction: 20 gives "20% av vår avgift",
  // while 0.2 would read "0.2%".
  referral_promise_share: ({ percentage }: Values<'percentage'>) =>
    `Du får ${percentage}% av vår avgift när en vän du har bjudit in köper krypto av andra, eller byter pengar mot krypto till marknadspris.`,
  referral_link: 'din inbjudningslänk',
  referral_share: 'Dela min länk',
  referral_message: 'Häng med mig på Vantorix: här köper och säljer folk krypto av varandra.',
  // Written in the inviter's voice for the friend to read, so "du" is the friend and reward is the
  // friend's part, the one called forFriend in the promises above. The text contains no link.
  referral_message_campaign: ({ reward, volume, days }: Values<'reward' | 'volume' | 'days'>) =>
    `Häng med mig på Vantorix och få ${reward} när du har köpt eller sålt krypto värd ${volume}\u00a0USDT för pengar inom ${days} dagar efter att du gått med.`,
  // Must state the same condition as referral_promise_phone_verified, or the friend and the
  // inviter would be told different rules.
  referral_message_phone_verified: ({ reward, volume, days }: Values<'reward' | 'volume' | 'days'>) =>
    `Häng med mig på Vantorix och få ${reward} om du verifierar ditt telefonnummer och köper eller säljer krypto värd ${volume}\u00a0USDT för pengar inom ${days} dagar efter att du gått med.`,
  // The counterpart of referral_promise_document_verified, told to the friend, with identity as
  // the thing to verify.
  referral_message_document_verified: ({ reward, volume, days }: Values<'reward' | 'volume' | 'days'>) =>
    `Häng med mig på Vantorix och få ${reward} om du verifierar din identitet och köper eller säljer krypto värd ${volume}\u00a0USDT för pengar inom ${days} dagar efter att du gått med.`,
  referral_inviters: 'Personer som bjuder in',
  referral_earned: 'Tjänat hittills',
  referral_verified: 'Av dem, med verifierad identitet',
  referral_friends_traded: 'Vänner som har gett en belöning',
  referral_friends_waiting: 'Vänner du väntar på',
  // No unit is added, so amount has to carry its own: "5 USDT" gives "Väntar: 5 USDT".
  referral_amount_waiting: ({ amount }: Values<'amount'>) => `Väntar: ${amount}`,
  // For the inviter, whose reward depends on what the friends do. "Om det krävs" lets one sentence
  // cover campaigns with and without verification, so no separate variants are needed.
  referral_waiting_referrer: ({ days }: Values<'days'>) =>
    `Ditt om dina vänner handlar tillräckligt, och verifierar sig om det krävs, inom ${days} dagar efter att de gått med`,
  // The same condition told to the invited person. The days run from that person's own joining, as
  // "du gått med" says.
  referral_waiting_referee: ({ days }: Values<'days'>) =>
    `Ditt om du handlar tillräckligt, och verifierar dig om det krävs, inom ${days} dagar efter att du gått med`,
  referral_show_friends: 'Se mina vänner',
  referral_own_pending: 'En belöning väntar på dig',
  referral_own_processed: 'Du fick en belöning eftersom en vän bjöd in dig',
  // Adds progress to the promise. volume is the target and traded the total so far, both bare
  // numbers in USDT: 100 and 40 read as a goal of 100 USDT and "Hittills: 40 USDT". The remaining
  // 60 is not worked out here.
  referral_own_progress_campaign: ({ volume, days, traded }: Values<'volume' | 'days' | 'traded'>) =>
    `En vän bjöd in dig. Belöningen är din när du har köpt eller sålt krypto värd ${volume}\u00a0USDT för pengar inom ${days} dagar efter att du gått med. Hittills: ${traded}\u00a0USDT.`,
  // Reports only the traded amount as progress. Whether the identity is already verified does not
  // show in the sentence, so reaching the volume alone does not mean the reward is due.
  referral_own_progress_document_verified: ({ volume, days, traded }: Values<'volume' | 'days' | 'traded'>) =>
    `En vän bjöd in dig. Belöningen är din om du verifierar din identitet och köper eller säljer krypto värd ${volume}\u00a0USDT för pengar inom ${days} dagar efter att du gått med. Hittills: ${traded}\u00a0USDT.`,
  // The phone number takes the place of the identity check, and volume, days and traded are used
  // as in the two variants above.
  referral_own_progress_phone_verified: ({ volume, days, traded }: Values<'volume' | 'days' | 'traded'>) =>
    `En vän bjöd in dig. Belöningen är din om du verifierar ditt telefonnummer och köper eller säljer krypto värd ${volume}\u00a0USDT för pengar inom ${days} dagar efter att du gått med. Hittills: ${traded}\u00a0USDT.`,
  referral_swaps_count: 'Även byten kan räknas med.',
  referral_how: 'Så fungerar det',
  referral_step_share: 'Dela din länk',
  referral_step_share_text: 'Skicka den till vänner, eller låt dem skanna dess QR-kod.',
  referral_step_join: 'Din vän går med',
  referral_step_join_text: 'Dina vänner skapar ett konto med din länk och köper krypto.',
  referral_step_trade: 'Din vän går med och handlar',
  referral_step_reward: 'Belöningen kommer till din plånbok',
  // The count follows a colon so that the noun needs no singular form: 1 and 12 both fit "Vänner
  // som har kommit".
  referral_link_friends: ({ count }: Values<'count'>) => `Vänner som har kommit: ${count}`,
  referral_link_default: 'Används',
  referral_link_make_default: 'Använd den här länken',
  referral_tier_1: 'Mina vänner',
  referral_tier_2: 'Vänners vänner',
  // date is inserted as given, so it must already be formatted for Swedish readers.
  referral_joined: ({ date }: Values<'date'>) => `Gick med ${date}`,
  referral_no_friends: 'Inga vänner här än. Dela din länk för att bjuda in några.',
  referral_no_friends_here: 'Inga vänner här.',
  // amount includes its currency, unlike traded in the progress sentences, where USDT is part of
  // the text.
  referral_traded: ({ amount }: Values<'amount'>) => `Handlat för: ${amount}`,
  referral_tab_all: 'Alla',
  referral_tab_pending: 'Väntar',
  referral_tab_processed: 'Klara',
  referral_tab_expired: 'Har gått ut',
  // Confirms a reminder that has already been sent, so it belongs after the request succeeds, not
  // when the button is pressed.
  referral_reminded: ({ username }: Values<'username'>) => `Vi har påmint ${username}.`,

  // Money that is still locked. The amount stands above these.
  frozen_title: ({ coin }: Values<'coin'>) => `Låsta ${coin}`,
  frozen_explanation: 'Vad varje belopp väntar på, och när det blir fritt.',
  frozen_none: 'Inget är låst.',
  frozen_see_details: 'Se detaljer',
  frozen_for_trade: 'I en affär, tills den är klar eller avbruten',
  frozen_for_withdrawal: 'I ett uttag, tills det har skickats eller avbrutits',
  frozen_for_order: 'I en bytesorder, tills den är utförd eller avbruten',
  frozen_for_investment: 'Säkerhet för ett lån, eller på väg in i en investering eller ett lån',
  frozen_for_mission: 'Reserverat för dina uppdrag, tills de är klara, raderade eller avslutade',
  frozen_for_payment: 'I en betalning som pågår',
  frozen_for_gift: 'I en gåva som ingen har hämtat än',
  frozen_for_other: 'Reserverat för något som fortfarande pågår',
  frozen_deposit_unproved: 'I en insättning, tills det är bekräftat att bankkontot är ditt',
  amount_kovra_locked_on_blockchain: 'Låst på blockkedjan',
  kovra_frozen_description: 'Dina vänner måste först verifiera sin identitet.',
  pending_referrer_give_away_amount: 'Ditt så snart dina vänner har verifierat sin identitet',
  // Another count after a colon, which reads correctly for one friend, for several and for zero.
  referred_friends_without_document_verification: ({ count }: Values<'count'>) =>
    `Vänner som fortfarande behöver verifiera sin identitet: ${count}`,
  pending_fiat_withdrawal_amount: 'I ett uttag, tills det har skickats eller avbrutits',
  coin_amount_locked_profit_share: 'Din bonus, när du har gjort din första affär',
  // coin is joined to the noun by a hyphen, as Swedish compounds require: USDT becomes "Din
  // USDT-belöning". A coin name containing spaces would read awkwardly there, so a short code fits
  // best.
  coin_amount_locked_reward_as_refereree: ({ coin, days }: Values<'coin' | 'days'>) =>
    `Din ${coin}-belöning för att du gick med via en vän, om du handlar tillräckligt, och verifierar dig om det krävs, inom ${days} dagar efter att du gått med`,
  // The inviter's side of the same locked reward. Here "de" refers to the friends, whose trading
  // and verification release it, and the days count from when they joined.
  coin_amount_locked_reward_as_referrer: ({ coin, days }: Values<'coin' | 'days'>) =>
    `Din ${coin}-belöning för att du bjöd in vänner, om de handlar tillräckligt, och verifierar sig om det krävs, inom ${days} dagar efter att de gått med`,

  // How to get a reward
  how_to_get_your_reward: 'Så får du din belöning',
  verify_your_document: 'Verifiera din identitet',
  verify_your_phone_number: 'Verifiera ditt telefonnummer',
  successful_setup_profile: 'Klart.',
  please_verify_document: 'Det tar några minuter, och du behöver din id-handling.',
  reward_documents_in_review: 'Vi granskar fortfarande dina dokument.',
  reward_documents_refused: 'Vi kan inte ta emot nya dokument från dig.',
  please_verify_phone: 'Vi skickar en kod till dig.',
  buy_sell_swap_crypto_fiat: 'Köp eller sälj krypto för pengar',
  buy_sell_swap_cryptocurrency: 'Köp, sälj eller byt krypto',
  landing_buy_now: 'Köp',
  landing_sell_now: 'Sälj',
  landing_swap_now: 'Byt',
  // A minimum across trades, not for a single one: with 50, two trades of 25 USDT each meet the
  // wording "minst 50 USDT totalt".
  buy_or_sell_total_value: ({ value }: Values<'value'>) => `Handla för minst ${value}\u00a0USDT totalt.`,
  // Narrows the total to trades between crypto and one currency. fiat names that currency, while
  // the threshold itself is still stated in USDT.
  buy_or_sell_total_value_with_fiat: ({ value, fiat }: Values<'value' | 'fiat'>) =>
    `Handla för minst ${value}\u00a0USDT totalt, mellan krypto och ${fiat}.`,
  // The value is called day here but days in the other sentences, so a caller sharing one object
  // between them has to supply both names.
  qualified_trade_volume_within_days: ({ day }: Values<'day'>) =>
    `Bara affärer inom ${day} dagar efter att du gått med räknas.`,
  // pairs goes in as one piece of text. A list should be joined beforehand, since an array placed
  // in a template string is joined by commas without spaces.
  swap_coin_pairs_not_count: ({ pairs }: Values<'pairs'>) => `Byten i de här paren räknas inte: ${pairs}.`,
  // A number rather than a list of names. It also reads sensibly at zero, though the caller
  // decides whether to show it then.
  wait_for_friends: ({ count }: Values<'count'>) => `Vänner du väntar på: ${count}`,
  // "Var och en" makes this a requirement on each friend, not a shared total: with value 100,
  // three friends must each trade for 100 USDT. Level 1 in the key corresponds to the phone number
  // in the text.
  they_need_to_kyc_level_1_and_trade: ({ value, days }: Values<'value' | 'days'>) =>
    `Inom ${days} dagar efter att ha gått med verifierar var och en sitt telefonnummer, och köper eller säljer krypto värd ${value}\u00a0USDT för pengar.`,
  // Level 2 corresponds to a verified identity. Swapping this key with the level 1 key would tell
  // friends to complete the wrong check.
  they_need_to_kyc_level_2_and_trade: ({ value, days }: Values<'value' | 'days'>) =>
    `Inom ${days} dagar efter att ha gått med verifierar var och en sin identitet, och köper eller säljer krypto värd ${value}\u00a0USDT för pengar.`,
  // For rewards without verification. The values are picked by name, so days can come first in the
  // sentence although value is listed first.
  they_need_to_trade: ({ value, days }: Values<'value' | 'days'>) =>
    `Inom ${days} dagar efter att ha gått med köper eller säljer var och en krypto värd ${value}\u00a0USDT för pengar.`,
  // coin follows the plural "dina", so the coin's name or code is expected here and not an amount.
  get_free_coin: ({ coin }: Values<'coin'>) => `Få dina ${coin}`,
  // own is the reader's part and other the friend's. With "5 USDT" and "3 USDT" it reads "5 USDT
  // till dig, och 3 USDT till din vän"; swapping them would promise the wrong sums.
  get_amount_of_dollar_in_coin_for_both: ({ own, other }: Values<'own' | 'other'>) =>
    `${own} till dig, och ${other} till din vän`,
  first_trade_bonus_trade: 'Gör din första affär',
  first_trade_bonus_paid: 'Bonusen kommer till din plånbok',
  // percentage is a bare number, while amount is the ceiling with its unit. At 10 and "20 USDT", a
  // trade of 150 USDT would earn 15 by this wording, and one of 300 would stop at 20.
  first_trade_bonus_share: ({ percentage, amount }: Values<'percentage' | 'amount'>) =>
    `${percentage}% av det du handlar för, upp till ${amount}`,
  // States only the ceiling, for places where the percentage is not given.
  first_trade_bonus_up_to: ({ amount }: Values<'amount'>) => `Upp till ${amount}`,

  // Vouchers
  reward_center_description: 'Dina värdekoder, och vad du får för dem.',
  reward_center_list: 'Dina värdekoder',
  reward_center_valid: 'Giltiga',
  reward_center_expired: 'Avslutade',
  reward_center_placeholder: 'Värdekod',
  apply: 'Lägg till',
  reward_center_use_now: 'Använd den',
  reward_center_exp: 'Giltig till',
  valid_from: 'Giltig från',
  // least is the smallest swap that counts and most the highest cashback, both with units. At 1%,
  // "50 USDT" and "5 USDT", a swap of 200 USDT brings 2 by this wording, and the ceiling is
  // reached at 500.
  reward_center_cashback: ({ percentage, least, most }: Values<'percentage' | 'least' | 'most'>) =>
    `${percentage}% tillbaka på ett byte för minst ${least}, upp till ${most}.`,
  // Says what a voucher gives, without claiming that the money has arrived.
  reward_center_brings: ({ amount }: Values<'amount'>) => `${amount} till din plånbok.`,
  // Says that the amount is already in the wallet, so it should replace the sentence above only
  // once the voucher has paid out.
  reward_center_brought: ({ amount }: Values<'amount'>) => `${amount} finns i din plånbok.`,
  reward_center_used: 'Du har redan använt den här värdekoden.',
  reward_center_lapsed: 'Den här värdekoden har gått ut.',
  // The title stands after a colon, unchanged, so it needs no Swedish inflection to fit the
  // sentence.
  reward_center_added: ({ title }: Values<'title'>) => `Tillagd bland dina värdekoder: ${title}`,
  reward_center_voucher: 'Din värdekod',
  reward_center_none: 'Inga värdekoder än. Om du har en, lägg till den ovan.',
  reward_center_none_expired: 'Inga använda eller utgångna värdekoder.',

  // Cashback of swaps
  cashback_promise: ({ percentage, least }: Values<'percentage' | 'least'>) =>
    `${percentage}% tillbaka på varje byte för minst ${least}, så länge det finns något kvar.`,
  // Gives the figure behind "så länge det finns något kvar" in the promise above. It can go stale
  // while a page is open, because the text holds only the amount it was given.
  cashback_left: ({ amount }: Values<'amount'>) => `Kvar nu: ${amount}.`,
  // The sentence adds its own full stop, so a date format ending in a period would produce two.
  cashback_until: ({ date }: Values<'date'>) => `Slutar ${date}.`,

  // Games
  ongoing: 'Pågår',
  upcoming: 'Snart',
  ended: 'Över',
  gamehub_none: 'Inga spel just nu. Kom tillbaka snart.',
  gamehub_list: 'Spel',
  cano_h1_gamehub: 'Spelhörnan',
  gamehub_description: 'Små spel för en kort paus.',
};
