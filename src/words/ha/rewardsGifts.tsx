/*
 * Adds the Hausa reward texts that need markup, along with related plain ones: invitation terms,
 * lucky draw results and advertising material. Functions that build a string take Values, while
 * those that set the value inside VText take Nodes, since an element placed in a template string
 * would lose its markup. Entries with markup and no values are functions too, so callers must call
 * them. Inside the markup, a quoted space keeps the gap at a line end that JSX would drop, and a
 * quoted newline breaks the line.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, VText } from '@/ui/markup';
import { marketingEmail } from '@/ui/markup/addresses';
import type { rewardsGifts as english } from '../en/rewardsGifts';

/**
 * Typed from its own English table, separate from the one behind rewards, so a key moved between
 * the two has to move in English too.
 */
export const rewardsGifts: Translated<typeof english> = {
  // Games
  game_unknown: 'Ba mu ga wannan wasa ba',
  game_refused: 'Ba za ku iya yin wannan wasa yanzu ba. Ku sake gwadawa anjima.',

  // Inviting friends
  new_referral_terms_2: () => (
    <VText>
      Kuna samun kamasho ne kawai kan abokan da suka:{'\n'} - sayi coin da "Saya daga mafi kyawun farashi" ko daga jerin
      talla a shafin "Kasuwa"{'\n'} - sayi coin da kuɗin ƙasarsu ta "Musaya a farashin kasuwa"{' '}
      <VText italic>(babu kamasho kan "Musaya a farashinku")</VText>.
    </VText>
  ),
  rate_app_popup_title: 'Yaya kuke jin Vantorix?',
  rate_app_text: "Ra'ayinku yana taimaka wa wasu su zaɓa. Yana ɗaukar minti ɗaya.",
  rate_app_text_in_za: "Ra'ayinku yana taimaka wa mutanen Afirka ta Kudu su zaɓa. Yana ɗaukar minti ɗaya.",
  review_now: "Rubuta ra'ayi",
  // The 200 DOGE and the 40% are typed into the sentence, so a changed offer means editing the
  // text.
  referral_reward_description: () => (
    <VText>
      Ku gayyato aboki yanzu ku samu <VText bold>200 DOGE kyauta</VText> da{' '}
      <VText bold>kamasho na fiye da 40% har abada!</VText>
    </VText>
  ),
  // Amount brings its unit and may be an element. The 2 BTC threshold is fixed in the wording.
  referral_reward_one_time_at_two_btc: ({ amount }: Nodes<'amount'>) => (
    <VText>
      Ku samu <VText bold>{amount}</VText> da zarar abokinku ya yi cinikin 2 BTC.
    </VText>
  ),
  // Covers people brought directly or through someone else. The 20% is fixed, and the sentence
  // names no period.
  referral_reward_twenty_percent_in_one_year: () => (
    <VText>
      Ku samu <VText bold>20%</VText> nan take na abin da Vantorix yake samu daga duk wanda kuka kawo, kai tsaye ko ta
      hannun wani.
    </VText>
  ),
  // Both sides get the same amount, hence one value placed twice. With '5 USDT' and maxTimes 3,
  // each of the friend's first 3 trades gives 5 USDT to the reader and 5 to the friend, so 15 each
  // at most.
  referral_reward_two_sides: ({ amount, maxTimes }: Nodes<'amount' | 'maxTimes'>) => (
    <VText>
      Nan take ku samu <VText bold>{amount}</VText> naku da <VText bold>{amount}</VText> na abokinku kan kowane ɗaya
      daga cikin cinikin abokinku <VText bold>{maxTimes}</VText> na farko.
    </VText>
  ),
  // The limit is per friend: with maxTimes 3 and two friends, the bonus can come 6 times. Pass the
  // same maxTimes as to referral_reward_two_sides.
  referral_terms_two_sides: ({ maxTimes }: Nodes<'maxTimes'>) => (
    <VText>
      Za ku iya samun wannan bonus har <VText bold>sau {maxTimes}</VText> kan kowane aboki. Za mu iya hana shi idan muka
      gano yunƙurin damfara.
    </VText>
  ),
  // Says the invitation has been sent, so it should wait until sending succeeded.
  invitation_email_sent: ({ email }: Values<'email'>) => `Mun tura gayyatarku zuwa ${email}.`,
  // Speaks about the friend. The volume is a bare number because USDT is in the sentence: 100 and
  // 30 ask for a verified phone number and at least 100 USDT of trades within 30 days of joining.
  what_your_friend_need_to_do_kyc_level_1_description: ({
    requiredTradeVolumeInUsdt,
    days,
  }: Values<'requiredTradeVolumeInUsdt' | 'days'>) =>
    `Ya tabbatar da lambar waya, kuma ya sayi ko ya sayar da coin mai darajar aƙalla ${requiredTradeVolumeInUsdt} USDT da kuɗin ƙasa cikin kwana ${days} da shigowarsa`,
  // Takes the same values as level 1, with verified identity in place of the phone number.
  what_your_friend_need_to_do_kyc_level_2_description: ({
    requiredTradeVolumeInUsdt,
    days,
  }: Values<'requiredTradeVolumeInUsdt' | 'days'>) =>
    `A tabbatar da shaidarsa, kuma ya sayi ko ya sayar da coin mai darajar aƙalla ${requiredTradeVolumeInUsdt} USDT da kuɗin ƙasa cikin kwana ${days} da shigowarsa`,
  // A label for rewards already paid; coin is the name alone.
  coin_rewards_given: ({ coin }: Values<'coin'>) => `Ladan ${coin} da aka biya`,

  // Distributors
  advertisement_assets_description: () => (
    <VText>
      Logo da hotuna don tallata Vantorix. Kuna buƙatar wani abu dabam? Ku rubuto wa{' '}
      <ExternalLink href={`mailto:${marketingEmail()}`}>{marketingEmail()}</ExternalLink>.
    </VText>
  ),

  // Lucky draws
  lucky_trade_due_date: ({ campaign_name, due_date }: Values<'campaign_name' | 'due_date'>) =>
    `${campaign_name} zai ƙare ranar ${due_date}`,
  lucky_trade_congrats: 'Muna taya ku murna',
  // The ten gift texts take the same two values, so one can stand in for another without changing
  // the call. Amount brings its unit, and due_date is the end of the draw, not of the gift.
  lucky_trade_coin_gift1: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `${amount} yana wallet ɗinku. Ana gwada sa'a har zuwa ${due_date}.`,
  lucky_trade_coin_gift2: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Kun lashe ${amount}. Yana wallet ɗinku. Ana gwada sa'a har zuwa ${due_date}.`,
  // Calls the amount an extra, so it suits a reader who has already received something.
  lucky_trade_coin_gift3: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Ƙarin ${amount}, naku ku kaɗai. Za a ci gaba da gwada sa'a har zuwa ${due_date}.`,
  // Says the lucky day is today, so it holds only on the day of the win.
  lucky_trade_coin_gift4: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Yau ranar sa'arku ce: kun lashe ${amount}. Gwajin sa'a zai ƙare ranar ${due_date}.`,
  lucky_trade_coin_gift5: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Ƴar godiya daga gare mu: ${amount}. Akwai kyaututtuka na gaba har zuwa ${due_date}.`,
  lucky_trade_coin_gift6: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `${amount} ya shiga wallet ɗinku. Gwajin sa'a zai ƙare ranar ${due_date}.`,
  lucky_trade_coin_gift7: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Kun lashe ${amount}. Abokai ma za su iya lashewa, har zuwa ${due_date}.`,
  lucky_trade_coin_gift8: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Kun lashe ${amount}. Za a ci gaba da gwada sa'a har zuwa ${due_date}.`,
  lucky_trade_coin_gift9: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Kun lashe ${amount}. Akwai kyaututtuka na gaba har zuwa ${due_date}.`,
  lucky_trade_coin_gift10: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Wannan daga gare mu ne: ${amount}. Abokai ma za su iya lashewa, har zuwa ${due_date}.`,
  // Of the texts for no win, number 2 returns markup, number 13 is a plain string, and the others
  // take a username and return a string. Code that picks by number has to handle all three shapes.
  lucky_trade_good_luck_next_time1: ({ username }: Values<'username'>) =>
    `Babu kyauta a wannan karon, ${username}. Karo na gaba sabuwar dama ce.`,
  lucky_trade_good_luck_next_time3: ({ username }: Values<'username'>) =>
    `Babu kyauta a wannan karon, ${username}. Wataƙila karo na gaba ya kawo ta.`,
  lucky_trade_good_luck_next_time4: ({ username }: Values<'username'>) =>
    `Ba a wannan karon ba, ${username}. Allah ya ba da sa'a a karo na gaba.`,
  // Speaks of today and not of this round, as number 11 does, so it is true only on the day
  // itself.
  lucky_trade_good_luck_next_time5: ({ username }: Values<'username'>) =>
    `Babu kyauta yau, ${username}. Wataƙila wani lokaci.`,
  lucky_trade_good_luck_next_time6: ({ username }: Values<'username'>) =>
    `A wannan karon wasu ne suka samu kyaututtukan, ${username}. Ta gaba za ta iya zama taku.`,
  lucky_trade_good_luck_next_time7: ({ username }: Values<'username'>) =>
    `Wasu sun fi sa'a a wannan karon, ${username}. Wataƙila karo na gaba ku ne.`,
  lucky_trade_good_luck_next_time8: ({ username }: Values<'username'>) =>
    `Ba a lashe komai ba, ba a rasa komai ba, ${username}. Karo na gaba wata dama ce.`,
  lucky_trade_good_luck_next_time9: ({ username }: Values<'username'>) =>
    `Babu komai a gare ku a wannan karon, ${username}. Mun gode da kasancewarku a nan.`,
  lucky_trade_good_luck_next_time10: ({ username }: Values<'username'>) =>
    `Wannan bai kawo kyauta ba, ${username}. Na gaba zai iya kawowa.`,
  lucky_trade_good_luck_next_time11: ({ username }: Values<'username'>) =>
    `Yau shiru ne, ${username}. Allah ya ba da sa'a a karo na gaba.`,
  lucky_trade_good_luck_next_time12: ({ username }: Values<'username'>) =>
    `Mun gode da shigarku, ${username}. Sai karo na gaba.`,
  // Takes Nodes because the name is set in bold inside the sentence.
  lucky_trade_good_luck_next_time2: ({ username }: Nodes<'username'>) => (
    <VText>
      Sannu, <VText bold>{username}</VText>: babu kyauta a wannan karon. Karo na gaba wata dama ce. #Kyautar Sa'a
    </VText>
  ),
  lucky_trade_good_luck_next_time13: "Babu kyauta a wannan karon. Cinikinku na gaba zai sake shiga. #Kyautar Sa'a",
  // For a trade too small to enter the draw. The minimum is a bare number, and reaching it exactly
  // is enough: with 50, a trade of 50 takes part and one of 49 does not. Of the four texts on
  // this, only this one names the reader.
  lucky_trade_trade_more1: ({ min_volume_usdt, username }: Nodes<'min_volume_usdt' | 'username'>) => (
    <VText>
      <VText bold>{username}</VText>, ku sani: adadin da ya kai aƙalla <VText bold>{min_volume_usdt} USDT</VText> ne
      kawai yake shiga gwajin sa'a. #Kyautar Sa'a
    </VText>
  ),
  // Takes the minimum alone, so it also works where no username is at hand.
  lucky_trade_trade_more2: ({ min_volume_usdt }: Nodes<'min_volume_usdt'>) => (
    <VText>
      Wannan adadi ya yi kaɗan, bai shiga gwajin sa'a ba. Ana ba da kyauta ga adadin da ya kai aƙalla{' '}
      <VText bold>{min_volume_usdt} USDT</VText>. #Kyautar Sa'a
    </VText>
  ),
  // Says the reader was not in the draw, so it must not be shown for a draw that was entered and
  // lost.
  lucky_trade_trade_more3: ({ min_volume_usdt }: Nodes<'min_volume_usdt'>) => (
    <VText>
      Ba ku shiga gwajin sa'a a wannan karon ba. Adadin da ya kai aƙalla <VText bold>{min_volume_usdt} USDT</VText> yana
      da damar lashe wani abu na musamman. #Kyautar Sa'a
    </VText>
  ),
  // Looks ahead to the next trade: reaching the minimum brings a chance of a gift, not a sure one.
  lucky_trade_trade_more4: ({ min_volume_usdt }: Nodes<'min_volume_usdt'>) => (
    <VText>
      Saura kaɗan! Idan cinikinku na gaba ya kai <VText bold>{min_volume_usdt} USDT</VText>, kyauta ta musamman za ta
      iya zama taku. #Kyautar Sa'a
    </VText>
  ),
  trade_more_for_more_gift: 'Ku ƙara ciniki, ku ƙara samun kyaututtuka',
  reward_center_use: 'Yi amfani',
  reward_center_use_later: 'Sai anjima',
};
