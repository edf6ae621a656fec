/*
 * Supplies the Hausa wording for campaigns: games, coupons, landing pages, a coin handbook and an
 * investment contest. An entry is a plain string, a function that builds a sentence from named
 * values, or a function that returns elements, and the last two have to be called before there is
 * anything to show. Nothing is calculated or decided here: amounts, dates and percentages are put
 * in as they arrive, and the caller picks the key that fits the situation. The English table is
 * imported as a type, so it shapes this one without being loaded at run time. Keys sharing a
 * prefix can sit in several sections.
 */
import type { Translated, Values } from '@/i18n/table';
import { VText } from '@/ui/kit/VText';
import type { campaigns as english } from '../en/campaigns';

/** Campaigns, each with texts of its own. */
export const campaigns: Translated<typeof english> = {
  // Playing
  request_switch_new_version: 'Ku sabunta app don yin wannan wasa.',

  // Friendship race
  race_title: 'Tseren abokai',
  race_text:
    'Idan abokan da kuka gayyata suka yi musaya, kuna yin gaba. Idan suka ƙara yin musaya, ku ma za ku ƙara nisa.',
  race_swap: 'Yi musaya yanzu',
  race_rules: 'Yadda ake tseren',
  // The number stands after a colon, so one text serves 0, 1 or 25 friends and there is no
  // singular or plural to choose. A count of 3 gives "Abokai: 3".
  race_friends: ({ count }: Values<'count'>) => `Abokai: ${count}`,
  // No currency is added here, so the amount has to bring its own: "R50" gives "Ladanku, a wallet
  // ɗinku: R50", while a bare 50 would show no unit. The words place the reward in the wallet, so
  // they suit one that has already been paid.
  race_reward: ({ amount }: Values<'amount'>) => `Ladanku, a wallet ɗinku: ${amount}`,

  // Lucky wheel
  wheel_title: "TAYAR SA'A",
  wheel_open: 'Nuna tayar',
  wheel_spin: 'Juya tayar',
  // The whole list of gifts goes in as one value after the colon. This text puts no commas or
  // spaces between gifts, so they must be joined in readable form beforehand, as in "R70, R150,
  // R720".
  wheel_gifts: ({ gifts }: Values<'gifts'>) => `Kyaututtukan da ke tayar: ${gifts}`,
  wheel_has_turn: 'Kuna da juyawa ɗaya yau.',
  wheel_no_turn: 'Ba ku da sauran juyawa yanzu. Kowace rana za ku samu sabuwa.',
  // The percent sign belongs to the text, so pass 20 and not 0.2 or "20%": 20 gives "20% zai zama
  // naku". The wording is in the future tense, for a share that still waits for the identity check
  // at level 2. The separate string spin_part_kyc has its own 20% written in, which does not
  // follow the value given here.
  wheel_part_kyc: ({ percent }: Values<'percent'>) =>
    `${percent}% zai zama naku idan an tabbatar da shaidarku zuwa level 2.`,
  // This is the share that waits for a sale of coins for rand, the second condition beside the
  // identity check. It is not worked out from the other share: if the two are meant to make 100,
  // the caller must pass matching numbers, such as 20 there and 80 here. The string spin_part_sale
  // carries a fixed 80% of its own.
  wheel_part_sale: ({ percent }: Values<'percent'>) =>
    `${percent}% zai zama naku idan kuka sayar da coin kuka samu rand.`,
  // Here the share is spoken of as already in the wallet, unlike the two texts above, which
  // promise it for later. Using it before payment would tell people they have money that has not
  // arrived.
  wheel_part_paid: ({ percent }: Values<'percent'>) => `${percent}% yana wallet ɗinku.`,
  // The value follows "har zuwa" (until), so it must be a moment and not a length of time: "18:00"
  // reads well, "3 hours" does not. A full stop comes straight after it, so the value should not
  // end in one. The second sentence warns that whatever part is left cannot be had after that
  // moment.
  wheel_parts_until: ({ time }: Values<'time'>) =>
    `Kuna da lokaci har zuwa ${time}. Bayan haka, ba za ku iya samun abin da ya rage ba.`,
  wheel_next_kyc: 'Tabbatar da shaidarku',
  wheel_next_sale: 'Sayar da coin ku samu rand',
  solvira_win_gift_title: 'Kun lashe',
  solvira_unlock_des: 'Yana wallet ɗinku.',
  solvira_unlock_reward_now: 'Buɗe wallet',

  // Every campaign
  load_more: 'Nuna ƙari',
  solvira_register_with_email: 'Buɗe account da email ɗinku',

  // Coupons
  coupon_code: 'Code na coupon',
  coupon_code_required: 'Ku rubuta code na coupon ɗinku.',
  coupon_use: 'Yi amfani da coupon',
  coupon_use_successfully: 'An yi amfani da coupon. Abin da kuka samu yana wallet ɗinku.',
  coupon_log_in: 'Ku shiga don amfani da coupon ɗinku',
  // Promises that coupons still work up to the date, so it fits a campaign that is running;
  // coupon_over is the wording for one that has ended. The date is not compared with today here,
  // and a past one would be printed just the same.
  coupon_until: ({ date }: Values<'date'>) => `Za ku iya amfani da coupons har zuwa ${date}.`,
  coupon_over: 'Wannan kamfen ya ƙare. Coupons ɗinsa ba sa aiki yanzu.',
  coupon_rules: 'Abin da za ku samu',
  coupon_video: 'Kalli bidiyon',

  // Sell in May
  may_until: ({ date }: Values<'date'>) => `Za ku iya shiga har zuwa ${date}.`,
  may_daily: 'Akwatunan yau',
  may_trade: 'Akwatunan ciniki',
  // Counts the boxes still to be opened, not those already opened: with 5 received and 2 opened,
  // pass 3 to get "Saura a buɗe: 3". Zero has no wording of its own and gives "Saura a buɗe: 0".
  may_left: ({ count }: Values<'count'>) => `Saura a buɗe: ${count}`,
  // The word "a" (at) stands before the value, so it needs a point in time, as in "Sababbi za su
  // zo a 08:00." A remaining duration would turn the meaning around. When no more boxes are coming
  // there is no time to give, and may_last says so instead.
  may_next: ({ time }: Values<'time'>) => `Sababbi za su zo a ${time}.`,
  may_over: 'Wannan kamfen ya ƙare. Abin da kuka lashe ya shiga wallet ɗinku kai tsaye.',
  may_over_without_gifts: 'Wannan kamfen ya ƙare. Ba ku lashe komai ba a wannan karon.',
  may_last: 'Babu sababbin da za su zo.',
  // Two amounts with different roles: least is the size the first trade with someone has to reach,
  // traded is what the reader has traded so far. With "R200" and "R150" it ends "aƙalla R200. Kun
  // yi cinikin R150 zuwa yanzu." Both need their currency included. They are not compared, so the
  // sentence stays the same once the minimum is passed, and swapping them would still read as
  // correct Hausa while stating the wrong condition.
  may_for_trades: ({ least, traded }: Values<'least' | 'traded'>) =>
    `Cinikinku na farko da wani yana kawo ɗaya idan ya kai aƙalla ${least}. Kun yi cinikin ${traded} zuwa yanzu.`,
  may_open: 'Buɗe akwati',
  may_gifts: 'Kyaututtukanku',
  may_no_gifts: 'Babu tukuna. Abin da kuka lashe yana shiga wallet ɗinku kai tsaye.',

  // Spin to win
  spin_business_title: 'A biya ku da coin',
  spin_to_win: 'Juya ku lashe',
  spin_hero_text: 'Kuna buƙatar ZAR da sauri? Ku musanya crypto ɗinku kai tsaye zuwa ZAR cikin sakan 2.',
  spin_join_community: 'Ku shigo cikinmu',
  spin_activities_title: 'Kuna da kasuwanci ko kuna aiki?',
  spin_activities_text:
    'Ko su wane ne ku, Vantorix yana taimaka muku ku ƙara amfana da kuɗinku. Ku duba waɗannan shawarwari',
  spin_discover: 'Duba yanzu',
  spin_handbook: 'Littafin bayanin crypto',
  spin_trusted_title: 'Sun amince da mu',
  spin_trusted_text: 'Muna farin ciki sosai saboda kwastomominmu suna farin ciki.',
  spin_about_title: 'Me ya sa Vantorix',
  spin_about_1: 'Ƙaramin jari',
  spin_about_1_text: 'Zuba jari da sauƙi daga 1 USD kawai',
  spin_about_2: 'App',
  spin_about_2_text: 'Mai sauƙin amfani ga sababbi',
  spin_about_3: 'Wallet ɗin kuɗin ƙasa',
  spin_about_3_text: 'Ku saya ku sayar kai tsaye da kuɗin ƙasarku',
  spin_about_4: 'Dandali',
  spin_about_4_text: 'Labarai da yawa, ilimi kyauta',
  spin_about_5: 'Maki',
  spin_about_5_text: 'Gamsuwar mutane 4.7/5 a Trustpilot',
  spin_about_6: 'Taimako',
  spin_about_6_text: 'Taimako da himma 24/7',
  spin_register_email: 'Rijista a mataki 1 da email',
  spin_rewards_how: 'Bayanin yadda ake karɓar kyauta',
  spin_no_turn: 'Babu sauran juyawa yau. Ku dawo gobe, ku gama duk ayyukan da ke ƙasa don samun wata',
  spin_step_1: 'Mataki 1: Ku buɗe sabon account',
  spin_step_2: 'Mataki 2: Ku samu juyawa ɗaya da kyautar da za ta iya kaiwa daga R70 zuwa R720',
  spin_step_3:
    'Mataki 3: Cikin awa 24 bayan kun karɓi kyautar, ku gama KYC level 2 (dole ne) kuma ku sayar da crypto zuwa ZAR a karon farko don buɗe bonus ɗin',
  spin_part_kyc: '*KYC level 2: buɗe 20%',
  spin_part_sale: '*Ku sayar da crypto ɗinku zuwa ZAR: buɗe 80%',
  wheel_subtitle: 'KYAUTA GA SABABBIN ABOKAI | JUYA KU LASHE',
  spin_business_text: 'Kwastomominku suna biya da wayarsu. Ku kuma kuna samun kuɗin a wallet ɗinku.',
  spin_payday_title: 'Ku zuba jari kaɗan duk ranar albashi',
  spin_payday_text: 'Ku zaɓi coins ɗinku, ku fara da adadin da za ku iya haƙura da shi.',
  spin_rand_title: 'Ku mayar da coin rand',
  spin_rand_text: 'Ku ga abin da za ku samu kafin ku yi musaya, har da caji.',

  // A handbook about coins
  handbook_get: 'Samu littafin',
  handbook_open: 'Buɗe littafin',
  phone_is_required: 'Ku rubuta lambar wayarku.',
  phone_invalid: 'Ku rubuta lambobi kawai, ba tare da sarari ko alama ba.',
  solvira_crypto_handbook_op_1: 'Kafin ku fara',
  solvira_crypto_handbook_op_1_1: 'Mene ne coin',
  solvira_crypto_handbook_op_1_2: 'Inda ake ajiye coins',
  solvira_crypto_handbook_op_1_3: 'Me ya sa farashi yake motsawa',
  solvira_crypto_handbook_op_2: 'Coin ɗinku na farko',
  solvira_crypto_handbook_op_2_1: 'Yadda ake zaɓar talla',
  solvira_crypto_handbook_op_2_2: 'Yadda ake biyan mai sayarwa',
  solvira_crypto_handbook_op_2_3: 'Nawa ake kashewa',
  solvira_crypto_handbook_op_3: 'Ku kare abin da kuke da shi',
  solvira_crypto_handbook_op_3_1: 'Links na shiga da codes',
  solvira_crypto_handbook_op_3_2: 'Yadda ake gane damfara',
  solvira_crypto_handbook_op_3_3: 'Mene ne ƙorafi',
  solvira_crypto_handbook_op_4: 'Matakai na gaba',
  solvira_crypto_handbook_op_4_1: 'Ku sayi kaɗan kowane wata',
  solvira_crypto_handbook_op_4_2: 'Lokacin da za ku sayar',

  // Morvane
  mrv_intro_text: 'Ku koyi game da coins, ku samu riba da su, ku ci gaba tare da masu yin haka.',
  mrv_activities_title: 'Abin da za ku iya yi',
  mrv_activities_content_post_one: 'Ku amsa tambaya a ƙasan wani rubutu.',
  mrv_activities_title_two: "Ku ba da ra'ayi kan rubutu",
  mrv_activities_content_post_two: 'Ku gaya wa wasu abin da kuke tunani a kansa.',
  mrv_join_now: 'Ku shigo',
  mrv_comming_soon: 'Yana zuwa nan ba da daɗewa ba',
  mrv_core_value_title: 'Abin da ya shafa',
  mrv_core_values_01_des: 'Ku fahimci abin da kuke saya kafin ku saya.',
  mrv_slogan: 'Koyo - Riba - Ci gaba',
  mrv_core_values_01_title: 'Koyo',
  mrv_core_values_02_title: 'Riba',
  mrv_core_values_03_title: 'Ci gaba',
  mrv_core_values_02_des: 'Ku samu kuɗi da abin da kuka sani.',
  mrv_core_values_03_des: 'Ku ƙara yin nisa tare da wasu.',
  mrv_about_op_1: 'Ku fara da kaɗan',
  mrv_about_op_1_sub: 'Ku fara da adadin da za ku iya haƙura da shi.',
  mrv_about_op_2: 'App ɗaya',
  mrv_about_op_2_sub: 'Ku saya, ku sayar, ku yi musaya, ku zuba jari a wuri ɗaya.',
  mrv_about_op_3: 'Kuɗin ƙasarku',
  mrv_about_op_3_sub: 'Ku biya kuma a biya ku da kuɗin ƙasarku.',
  mrv_about_op_4: 'Dandali',
  mrv_about_op_4_sub: 'Ku tambaya, ku amsa, ku karanta abin da wasu suka koya.',
  mrv_about_op_5: "Ra'ayoyi",
  mrv_about_op_5_sub: 'Ku ga abin da wasu suke faɗa game da mai ciniki kafin ku yi ciniki.',
  mrv_about_op_6: 'Taimako',
  mrv_about_op_6_sub: 'Customer care ɗinmu suna amsawa dare da rana.',

  // Solvira
  solvira_confidence: 'Ƙarfin gwiwa',
  solvira_self_control: 'Kamun kai',
  solvira_earn_money: 'Samun kuɗi',
  solvira_intro_desc:
    'Don matan da suke yanke hukunci kan kuɗinsu da kansu. Ku koyi game da coins, ku tambayi wasu, ku fara da kaɗan.',
  solvira_join_fb: 'Ku same mu a Facebook',
  solvira_featured_activities: 'Ku shiga',
  solvira_featured_activities_sub_one: 'Kowane aiki yana da rubutu a dandalinmu.',
  solvira_featured_activities_sub_two: 'Yana faɗin yadda ake shiga.',
  solvira_featured_activities_title: 'Gasar hoto',
  solvira_content_post_one: 'Ku nuna da hoto ɗaya abin da samun kuɗin kanku yake nufi a gare ku.',
  solvira_content_post_two_title: 'Hira kai tsaye',
  solvira_content_post_two: 'Matan da suke cinikin coins suna amsa tambayoyinku.',
  solvira_content_post_three_title: 'Tayar Solvira',
  solvira_content_post_three: 'Yadda take aiki, da abin da za ku iya lashewa.',
  solvira_join_now: 'Karanta yadda ake yi',
  solvira_core_value: 'Abin da Solvira ta tsaya a kai',
  solvira_core_value_sub: 'Ku san kuɗinku, ku yanke hukunci da kanku.',
  solvira_core_value_intro_one: 'Ku san kalmomi da matakai kafin ku kashe komai.',
  solvira_core_value_intro_two: 'Ku fara yanke nawa za ku iya haƙura da shi, ku tsaya a kai.',
  solvira_core_value_intro_three: 'Ku sayar a farashin da kuka zaɓa, ku san cajin tun da farko.',
  solvira_crypto_handbook: 'Littafin bayanin coins',
  solvira_about_op_1: 'Daga ƙaramin adadi',
  solvira_about_op_1_sub: 'Ku ne kuke zaɓar nawa.',
  solvira_about_op_2: 'A wayarku',
  solvira_about_op_2_sub: 'Coin ɗinku da cinikinku, a duk inda kuke.',
  solvira_about_op_3: 'Da bankinku',
  solvira_about_op_3_sub: 'Ku biya kuma a biya ku da kuɗin ƙasarku.',
  solvira_about_op_4: 'Tare da wasu',
  solvira_about_op_4_sub: 'Ku karanta ku tambaya a dandalinmu.',
  solvira_about_op_5: 'Da mutanen da kuka zaɓa',
  solvira_about_op_5_sub: "Ku fara karanta ra'ayoyi game da mai ciniki.",
  solvira_about_op_6: 'Da taimako',
  solvira_about_op_6_sub: 'Customer care ɗinmu suna amsawa dare da rana.',

  // Investment contest
  investment_contest_title: 'Gasar zuba jari',
  // Returns elements because parts of the sentence are bold, which a plain string could not carry.
  // The inner pieces are nested in one outer text so that they read as a single sentence. Where
  // the sentence wraps in the source, JSX joins the two lines with one space, so "za ku iya" and
  // "lashe" stay apart. The prize of 4,000 USD is written into the words here and again in the
  // next entry, so a new prize means changing both.
  investment_contest_banner_program_describe: () => (
    <VText>
      <VText>
        Ku shiga gasar cinikin coins ɗinmu <VText bold>ba tare da jari ba</VText>. Ku kaɗai ko a ƙungiya, za ku iya
        lashe <VText bold>kyauta ta gaske ta fiye da 4,000 USD!</VText>
      </VText>
    </VText>
  ),
  // The short form of the same offer: 0 USD put in, more than 4,000 USD to win. Both amounts are
  // fixed and bold, and the spaces before the bold parts are kept because they stand on the same
  // source line as the words around them.
  investment_contest_banner_program_get_more: () => (
    <VText>
      <VText>
        Ku zuba <VText bold>0 USD</VText>, ku samu fiye da <VText bold>4,000 USD</VText>
      </VText>
    </VText>
  ),
  investment_contest_banner_program_join: 'Yi rijista',
  // The value follows "ranar" (on the day), so it has to be a calendar date and not an hour. The
  // sentence is in the past tense, which makes it right only after that date; the caller decides
  // when that is.
  investment_contest_over: ({ date }: Values<'date'>) => `Wannan gasa ta ƙare ranar ${date}.`,
  investment_contest_next: 'Za ku iya yin rijistar ta gaba.',
  investment_contest_capital: 'Ba da kuɗinku ba',
  investment_contest_capital_text: 'Kowa yana farawa da adadi ɗaya. Ba wanda yake biyan sa.',
  investment_contest_profit: 'Wanda ribarsa ta fi yawa a % ne yake nasara',
  investment_contest_profit_text: 'Kowane mako yana da nasa jerin gwanaye, na mutane da na ƙungiyoyi.',
  investment_contest_risk: 'Kafin ku yi ciniki da kuɗinku',
  investment_contest_risk_text:
    'Farashi yana sauka da sauri kamar yadda yake hawa. Abin da ya yi kyau a gasa zai iya sa ku rasa kuɗi daga baya.',
  investment_contest_rule: "Ƙa'idoji",
  investment_contest_rule_participants: 'Wa zai iya shiga',
  investment_contest_rule_participants_condition: 'duk mai account ɗin Vantorix, shi kaɗai ko a ƙungiya',
  investment_contest_rule_registration_period: 'Lokacin rijista',
  // A fragment and not a sentence: it starts in lower case and has no full stop, because it serves
  // as the answer to a label such as investment_contest_rule_registration_period. Giving it a
  // capital or a stop would set it apart from the neighbouring condition text, which is written
  // the same way.
  investment_contest_rule_time_registration: ({ date }: Values<'date'>) => `har zuwa ${date}`,
  investment_contest_rule_learn_more: "Duk ƙa'idoji",
  investment_contest_boards: 'Jerin gwanaye',
  investment_contest_no_boards: 'Ba a fara makon farko ba tukuna.',
  investment_contest_board_users: 'Mutane',
  investment_contest_board_teams: 'Ƙungiyoyi',
  investment_contest_board_name: 'Suna',
  investment_contest_board_members: 'Mambobi',
  investment_contest_board_profit: 'Riba',
  investment_contest_team_challenge: 'Gasar ƙungiyoyi',
  investment_contest_team_challenge_challenge: 'Abin da za a yi',
  investment_contest_team_challenge_reward: 'Abin da ƙungiyarku za ta samu',
  investment_contest_team_challenge_invite_friend: 'Gayyato aboki zuwa ƙungiyar',
  investment_contest_team_challenge_profit: ' (riba)',
  investment_contest_team_challenge_join_now: 'Yi rijista da ƙungiyarku',
  investment_contest_partner: 'Abokan hulɗa',
  investment_contest_about_us: 'Game da Vantorix',
  investment_contest_about_us_established: 'Mutane suna cinikin coins da juna a nan tun 2014.',
  investment_contest_about_us_trading_platform: 'Muna kulle coin ɗin mai sayarwa har sai an tabbatar da biyan kuɗin.',
  investment_contest_about_us_join_now: 'Yi rijista yanzu',
};
