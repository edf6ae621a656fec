/*
 * Gives the app its Hausa texts about rewards: invitations, locked money, the steps to a reward,
 * vouchers, swap cashback and games. An entry is either a finished string or a function that
 * places the values it gets into a sentence and returns a string. The functions calculate and
 * format nothing, so amounts, dates and counts must arrive ready to show. The table is checked
 * against a type built from the English one, whose import is type-only, so the English texts are
 * not loaded from here.
 */
import type { Translated, Values } from '@/i18n/table';
import type { rewards as english } from '../en/rewards';

/** Inviting friends, vouchers and gifts. */
export const rewards: Translated<typeof english> = {
  // Inviting friends
  earn_passive: 'Ku gayyato abokai, ku samu kuɗi tare da su',
  refer_friends_profit_text: 'Za ku samu kaso na cajinmu idan abokanku suka sayi coin.',
  referral_join_now: 'Gayyato abokai',
  referees_invited: 'Abokan da aka gayyata',
  grab_your_reward: 'Karɓi ladanku',
  remind_trade: 'Tunatar',
  invitation_expired: 'Lokaci ya ƙare',
  referral_ebook_title: 'Littafin bayani don abokanku',
  referral_ebook_desc: 'Yana bayanin coins tun daga farko.',
  referral_change_default_link_successfully: 'Wannan ne link ɗinku daga yanzu.',
  chat_with_them_now: 'Rubuta musu',
  referral_share_via_email: 'Gayyata ta email',
  enter_email: 'Email ɗin aboki',
  referralCompleted: 'An gama',
  referral_earn_together: 'Ku gayyato aboki, kowa ya samu lada',
  // First of three promises that take the same four values and differ in what the friend must do;
  // here trading alone is enough. The sentence adds USDT after volume, while forYou and forFriend
  // must bring their own unit. With '5 USDT', '3 USDT', volume 100 and days 30, the reader gets 5
  // USDT and the friend 3 USDT once the friend trades coin worth 100 USDT against national
  // currency within 30 days of joining.
  referral_promise_campaign: ({
    forYou,
    forFriend,
    volume,
    days,
  }: Values<'forYou' | 'forFriend' | 'volume' | 'days'>) =>
    `Za ku samu ${forYou}, abokinku kuma zai samu ${forFriend}, da zarar abokinku ya sayi ko ya sayar da coin mai darajar ${volume} USDT da kuɗin ƙasa cikin kwana ${days} da shigowarsa.`,
  // Both conditions are joined, so trading without a verified phone number does not earn the
  // reward.
  referral_promise_phone_verified: ({
    forYou,
    forFriend,
    volume,
    days,
  }: Values<'forYou' | 'forFriend' | 'volume' | 'days'>) =>
    `Za ku samu ${forYou}, abokinku kuma zai samu ${forFriend}, idan abokinku ya tabbatar da lambar wayarsa kuma ya sayi ko ya sayar da coin mai darajar ${volume} USDT da kuɗin ƙasa cikin kwana ${days} da shigowarsa.`,
  // Asks for verified identity in place of the phone number, again together with the trading
  // volume.
  referral_promise_document_verified: ({
    forYou,
    forFriend,
    volume,
    days,
  }: Values<'forYou' | 'forFriend' | 'volume' | 'days'>) =>
    `Za ku samu ${forYou}, abokinku kuma zai samu ${forFriend}, idan abokinku ya tabbatar da shaidarsa kuma ya sayi ko ya sayar da coin mai darajar ${volume} USDT da kuɗin ƙasa cikin kwana ${days} da shigowarsa.`,
  // Percentage goes in without its sign, because the sentence adds it: 20 reads as 20%. The share
  // applies when the friend buys coin from people or swaps money into coin at the market price;
  // nothing is promised for other swaps.
  referral_promise_share: ({ percentage }: Values<'percentage'>) =>
    `Za ku samu ${percentage}% na cajinmu idan abokin da kuka gayyata ya sayi coin daga mutane, ko ya musanya kuɗi zuwa coin a farashin kasuwa.`,
  referral_link: 'link ɗinku na gayyata',
  referral_share: 'Raba link ɗina',
  referral_message: 'Ku same ni a Vantorix: mutane suna saye da sayar da coins a tsakaninsu a nan.',
  // Written for the inviter to send, so "you" here is the friend and reward is the friend's part
  // alone. The days run from the friend's joining, worded as shigowarku where the promises above
  // say shigowarsa.
  referral_message_campaign: ({ reward, volume, days }: Values<'reward' | 'volume' | 'days'>) =>
    `Ku same ni a Vantorix, ku samu ${reward} da zarar kun sayi ko kun sayar da coin mai darajar ${volume} USDT da kuɗin ƙasa cikin kwana ${days} da shigowarku.`,
  // Keep the condition in step with referral_promise_phone_verified, or inviter and friend read
  // different rules.
  referral_message_phone_verified: ({ reward, volume, days }: Values<'reward' | 'volume' | 'days'>) =>
    `Ku same ni a Vantorix, ku samu ${reward} idan kun tabbatar da lambar wayarku kuma kun sayi ko kun sayar da coin mai darajar ${volume} USDT da kuɗin ƙasa cikin kwana ${days} da shigowarku.`,
  // Pairs with referral_promise_document_verified in the same way.
  referral_message_document_verified: ({ reward, volume, days }: Values<'reward' | 'volume' | 'days'>) =>
    `Ku same ni a Vantorix, ku samu ${reward} idan kun tabbatar da shaidarku kuma kun sayi ko kun sayar da coin mai darajar ${volume} USDT da kuɗin ƙasa cikin kwana ${days} da shigowarku.`,
  referral_inviters: 'Masu gayyata',
  referral_earned: 'An samu zuwa yanzu',
  referral_verified: 'Daga cikinsu, an tabbatar da shaida',
  referral_friends_traded: 'Abokan da suka kawo lada',
  referral_friends_waiting: 'Abokan da kuke jira',
  // No unit is added here, so amount brings its own: '5 USDT' reads as Yana jira: 5 USDT.
  referral_amount_waiting: ({ amount }: Values<'amount'>) => `Yana jira: ${amount}`,
  // For the one who invited: the days count from the friends' joining, shigowarsu.
  referral_waiting_referrer: ({ days }: Values<'days'>) =>
    `Naku ne idan abokanku suka yi tabbatarwar da ake buƙata da isasshen ciniki cikin kwana ${days} da shigowarsu`,
  // For the one who was invited: the days count from the reader's own joining, shigowarku.
  // Swapping it with the text above would give the wrong deadline.
  referral_waiting_referee: ({ days }: Values<'days'>) =>
    `Naku ne idan kuka yi tabbatarwar da ake buƙata da isasshen ciniki cikin kwana ${days} da shigowarku`,
  referral_show_friends: 'Duba abokaina',
  referral_own_pending: 'Akwai lada da ke jiran ku',
  referral_own_processed: 'Kun samu lada, saboda aboki ya gayyace ku',
  // Shows target and progress and leaves the subtraction to the reader. Volume 100 and traded 40
  // give a target of 100 USDT and end in Zuwa yanzu: 40 USDT, so traded is the amount done, not
  // what is left.
  referral_own_progress_campaign: ({ volume, days, traded }: Values<'volume' | 'days' | 'traded'>) =>
    `Aboki ya gayyace ku. Naku ne da zarar kun sayi ko kun sayar da coin mai darajar ${volume} USDT da kuɗin ƙasa cikin kwana ${days} da shigowarku. Zuwa yanzu: ${traded} USDT.`,
  // The progress figure covers trading only; whether identity is already verified is not shown.
  referral_own_progress_document_verified: ({ volume, days, traded }: Values<'volume' | 'days' | 'traded'>) =>
    `Aboki ya gayyace ku. Naku ne idan kun tabbatar da shaidarku kuma kun sayi ko kun sayar da coin mai darajar ${volume} USDT da kuɗin ƙasa cikin kwana ${days} da shigowarku. Zuwa yanzu: ${traded} USDT.`,
  // A reader who has not traded yet needs a traded of 0, which still makes a full sentence.
  referral_own_progress_phone_verified: ({ volume, days, traded }: Values<'volume' | 'days' | 'traded'>) =>
    `Aboki ya gayyace ku. Naku ne idan kun tabbatar da lambar wayarku kuma kun sayi ko kun sayar da coin mai darajar ${volume} USDT da kuɗin ƙasa cikin kwana ${days} da shigowarku. Zuwa yanzu: ${traded} USDT.`,
  referral_swaps_count: 'Ana iya lissafa musaya ma.',
  referral_how: 'Yadda ake yi',
  referral_step_share: 'Ku raba link ɗinku',
  referral_step_share_text: 'Ku tura wa abokai, ko ku bari su yi scan ɗin QR code ɗinsa.',
  referral_step_join: 'Abokinku zai shigo',
  referral_step_join_text: 'Zai buɗe account da link ɗinku ya sayi coin.',
  referral_step_trade: 'Abokinku zai shigo ya yi ciniki',
  referral_step_reward: 'Ladan ya shigo wallet ɗinku',
  // The number follows a colon, so 0, 1 and 12 all fit without a separate singular.
  referral_link_friends: ({ count }: Values<'count'>) => `Abokan da suka zo: ${count}`,
  referral_link_default: 'Ana amfani da shi',
  referral_link_make_default: 'Yi amfani da wannan link',
  referral_tier_1: 'Abokaina',
  referral_tier_2: 'Abokan abokai',
  // The word ranar already says "on the day", so date holds just the date.
  referral_joined: ({ date }: Values<'date'>) => `Shigowa ranar ${date}`,
  referral_no_friends: 'Babu abokai a nan tukuna. Don gayyato wasu, ku raba link ɗinku.',
  referral_no_friends_here: 'Babu abokai a nan.',
  // Amount needs its unit here, unlike volume in the promises.
  referral_traded: ({ amount }: Values<'amount'>) => `Ciniki: ${amount}`,
  referral_tab_all: 'Duka',
  referral_tab_pending: 'Suna jira',
  referral_tab_processed: 'An gama',
  referral_tab_expired: 'Lokaci ya ƙare',
  // Says the reminder has been given, so it belongs after sending, not before.
  referral_reminded: ({ username }: Values<'username'>) => `Mun tunatar da ${username}.`,

  // Money that is still locked. The amount stands above these.
  frozen_title: ({ coin }: Values<'coin'>) => `${coin} da yake kulle`,
  frozen_explanation: 'Abin da kowane adadi yake jira, da abin da zai buɗe shi.',
  frozen_none: 'Babu abin da yake kulle.',
  frozen_see_details: 'Duba bayani',
  frozen_for_trade: 'A wani ciniki, har sai an gama shi ko an soke shi',
  frozen_for_withdrawal: 'Ana cirewa, har sai ya fita ko an soke',
  frozen_for_order: 'A odar musaya, har sai an cika ta ko an soke ta',
  frozen_for_investment: 'Jinginar bashi, ko yana hanyar zuwa jari ko bashi',
  frozen_for_mission: 'An ware don ayyukanku, har sai an gama su, an goge su ko sun ƙare',
  frozen_for_payment: 'A biyan da ake yi yanzu',
  frozen_for_gift: 'A kyautar da ba wanda ya karɓa tukuna',
  frozen_for_other: 'An ware don wani abu da har yanzu ake yi',
  frozen_deposit_unproved: 'A kuɗin da aka saka, har sai an tabbatar cewa account ɗin bankin naku ne',
  amount_kovra_locked_on_blockchain: 'A kulle a network',
  kovra_frozen_description: 'Dole abokanku su fara tabbatar da shaidarsu.',
  pending_referrer_give_away_amount: 'Naku ne da zarar abokanku sun tabbatar da shaidarsu',
  // Count is the friends still to verify, not all who joined: of 10 friends with 7 verified, pass
  // 3.
  referred_friends_without_document_verification: ({ count }: Values<'count'>) =>
    `Abokan da saura su tabbatar da shaidarsu: ${count}`,
  pending_fiat_withdrawal_amount: 'Ana cirewa, har sai ya fita ko an soke',
  coin_amount_locked_profit_share: 'Bonus ɗinku, da zarar kun yi cinikinku na farko',
  // For the invited reader, whose own checks and trades release the coin, counted from the
  // reader's joining.
  coin_amount_locked_reward_as_refereree: ({ coin, days }: Values<'coin' | 'days'>) =>
    `Ladanku na ${coin} saboda kun shigo ta hannun aboki, idan kuka yi tabbatarwar da ake buƙata da isasshen ciniki cikin kwana ${days} da shigowarku`,
  // For the inviter; here the friends' checks and trades count, from the day they joined.
  coin_amount_locked_reward_as_referrer: ({ coin, days }: Values<'coin' | 'days'>) =>
    `Ladanku na ${coin} saboda gayyatar abokai, idan suka yi tabbatarwar da ake buƙata da isasshen ciniki cikin kwana ${days} da shigowarsu`,

  // How to get a reward
  how_to_get_your_reward: 'Yadda za ku samu ladanku',
  verify_your_document: 'Ku tabbatar da shaidarku',
  verify_your_phone_number: 'Ku tabbatar da lambar wayarku',
  successful_setup_profile: 'An gama.',
  please_verify_document: 'Yana buƙatar ƴan mintuna da katin shaidarku.',
  reward_documents_in_review: 'Har yanzu muna duba takardunku.',
  reward_documents_refused: 'Ba za mu iya karɓar sababbin takardu daga gare ku ba.',
  please_verify_phone: 'Za mu turo muku code.',
  buy_sell_swap_crypto_fiat: 'Ku saya ko ku sayar da coin da kuɗin ƙasa',
  buy_sell_swap_cryptocurrency: 'Ku saya, ku sayar ko ku yi musayar coin',
  landing_buy_now: 'Saya',
  landing_sell_now: 'Sayar',
  landing_swap_now: 'Musaya',
  // Value is a total over trades, not a size for one trade: with 100, trades of 60 and 40 are
  // enough together.
  buy_or_sell_total_value: ({ value }: Values<'value'>) => `Ku yi cinikin aƙalla ${value} USDT gaba ɗaya.`,
  // Narrows the total to trades between coin and one national currency, named by fiat; value stays
  // in USDT.
  buy_or_sell_total_value_with_fiat: ({ value, fiat }: Values<'value' | 'fiat'>) =>
    `Ku yi cinikin aƙalla ${value} USDT gaba ɗaya, tsakanin coin da ${fiat}.`,
  // The parameter is day, not days as in its neighbours, though it holds a number of days: with
  // 30, a trade 31 days after joining does not count.
  qualified_trade_volume_within_days: ({ day }: Values<'day'>) =>
    `Ana lissafa cinikin da aka yi cikin kwana ${day} da shigowa ne kawai.`,
  // Pairs arrives as one text with its separators in place. An empty one would leave nothing
  // between the colon and the full stop, so show this only when there are pairs.
  swap_coin_pairs_not_count: ({ pairs }: Values<'pairs'>) => `Ba a lissafa musayar waɗannan coins: ${pairs}.`,
  // Counts friends who have not yet done their part; the requirement texts below say what that
  // part is.
  wait_for_friends: ({ count }: Values<'count'>) => `Abokan da kuke jira: ${count}`,
  // Level 1 in the key is a verified phone number in the text. Value 100 and days 30 ask each
  // friend for that check and 100 USDT of trades with national currency within 30 days of joining.
  they_need_to_kyc_level_1_and_trade: ({ value, days }: Values<'value' | 'days'>) =>
    `Cikin kwana ${days} da shigowa, kowa ya tabbatar da lambar wayarsa, kuma ya sayi ko ya sayar da coin mai darajar ${value} USDT da kuɗin ƙasa.`,
  // Level 2 is verified identity; volume and days are worded as for level 1.
  they_need_to_kyc_level_2_and_trade: ({ value, days }: Values<'value' | 'days'>) =>
    `Cikin kwana ${days} da shigowa, kowa ya tabbatar da shaidarsa, kuma ya sayi ko ya sayar da coin mai darajar ${value} USDT da kuɗin ƙasa.`,
  // For campaigns without a check, where volume and time limit are the only conditions.
  they_need_to_trade: ({ value, days }: Values<'value' | 'days'>) =>
    `Cikin kwana ${days} da shigowa, kowa ya sayi ko ya sayar da coin mai darajar ${value} USDT da kuɗin ƙasa.`,
  // Names the coin and no amount, so the text does not promise how much.
  get_free_coin: ({ coin }: Values<'coin'>) => `Karɓi ${coin} ɗinku`,
  // Own is the reader's part and other the friend's. They may differ, and both bring their unit.
  get_amount_of_dollar_in_coin_for_both: ({ own, other }: Values<'own' | 'other'>) =>
    `${own} naku, ${other} kuma na abokinku`,
  first_trade_bonus_trade: 'Ku yi cinikinku na farko',
  first_trade_bonus_paid: 'Bonus ɗin ya shigo wallet ɗinku',
  // Amount is the ceiling of the bonus: with percentage 10 and amount '5 USDT', a trade of 30 USDT
  // gives 3, and one of 80 stops at 5.
  first_trade_bonus_share: ({ percentage, amount }: Values<'percentage' | 'amount'>) =>
    `${percentage}% na cinikin da kuka yi, har zuwa ${amount}`,
  // Gives the ceiling without the percentage, so it is not a sure amount.
  first_trade_bonus_up_to: ({ amount }: Values<'amount'>) => `Har zuwa ${amount}`,

  // Vouchers
  reward_center_description: 'Vouchers ɗinku, da abin da za ku samu da su.',
  reward_center_list: 'Vouchers ɗinku',
  reward_center_valid: 'Suna aiki',
  reward_center_expired: 'Sun ƙare',
  reward_center_placeholder: 'Code na voucher',
  apply: 'Saka',
  reward_center_use_now: 'Yi amfani da shi',
  reward_center_exp: 'Yana aiki har zuwa',
  valid_from: 'Yana aiki daga',
  // Least is the smallest swap that counts and most the ceiling on what comes back. With 10, '50
  // USDT' and '8 USDT', a swap of 40 brings nothing, one of 60 brings 6 and one of 100 stops at 8.
  reward_center_cashback: ({ percentage, least, most }: Values<'percentage' | 'least' | 'most'>) =>
    `Za a mayar muku da ${percentage}% kan musayar da ta kai aƙalla ${least}, har zuwa ${most}.`,
  // Says where the amount will go, so it fits a voucher not yet used.
  reward_center_brings: ({ amount }: Values<'amount'>) => `${amount} zuwa wallet ɗinku.`,
  // The same amount after use; it states that the money is in the wallet, so it must wait for the
  // payment.
  reward_center_brought: ({ amount }: Values<'amount'>) => `${amount} yana wallet ɗinku.`,
  reward_center_used: 'Kun riga kun yi amfani da wannan voucher.',
  reward_center_lapsed: 'Lokacin wannan voucher ya ƙare.',
  // The title stands after a colon, so it need not fit the grammar of the sentence.
  reward_center_added: ({ title }: Values<'title'>) => `An saka a vouchers ɗinku: ${title}`,
  reward_center_voucher: 'Voucher ɗinku',
  reward_center_none: 'Babu vouchers tukuna. Idan kuna da code, ku saka shi a sama.',
  reward_center_none_expired: 'Babu vouchers da aka yi amfani da su ko suka ƙare.',

  // Cashback of swaps
  cashback_promise: ({ percentage, least }: Values<'percentage' | 'least'>) =>
    `Za a mayar muku da ${percentage}% kan kowace musaya da ta kai aƙalla ${least}, muddin akwai sauran kuɗi.`,
  // What remains of the cashback money, with its unit. cashback_promise holds only while some
  // remains, so the two belong together.
  cashback_left: ({ amount }: Values<'amount'>) => `Saura yanzu: ${amount}.`,
  // Takes the day alone, since ranar is already in the sentence.
  cashback_until: ({ date }: Values<'date'>) => `Zai ƙare ranar ${date}.`,

  // Games
  ongoing: 'Ana yi',
  upcoming: 'Nan gaba',
  ended: 'Ya ƙare',
  gamehub_none: 'Babu wasanni yanzu. Ku dawo nan ba da daɗewa ba.',
  gamehub_list: 'Wasanni',
  cano_h1_gamehub: 'Wurin wasanni',
  gamehub_description: 'Ƙananan wasanni don ɗan hutu.',
};
