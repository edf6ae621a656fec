/*
 * Holds the Russian wording for game errors, friend invitations, distributor material and lucky
 * draws, as one table keyed by message name. Fixed messages are plain strings; messages with a
 * value are functions that take one object of named values and return either a finished string or
 * markup. Entries built as template strings type their input with Values, and entries that place a
 * value inside markup use Nodes, so the typing tells a caller which kind of result to expect.
 * Nothing is stored between calls and no entry depends on another, but the contact address for
 * advertising is read from marketingEmail() each time its entry is rendered.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, VText } from '@/ui/markup';
import { marketingEmail } from '@/ui/markup/addresses';
import type { rewardsGifts as english } from '../en/rewardsGifts';

/**
 * The annotation ties this table to the English one, so keys and value names have to be changed
 * together with it. The English table comes in through a type import, which is erased at build
 * time, so its texts are not loaded along with the Russian ones.
 */
export const rewardsGifts: Translated<typeof english> = {
  // Games
  game_unknown: 'Не удалось найти эту игру',
  game_refused: 'Сейчас играть в эту игру нельзя. Попробуйте позже.',

  // Inviting friends
  new_referral_terms_2: () => (
    <VText>
      Вознаграждение приносят только друзья, которые:{'\n'}- покупают криптовалюту через «Купить по лучшей цене» или из
      списка объявлений на странице «Рынок»{'\n'}- покупают криптовалюту за валюту своей страны через «Обмен по рыночной
      цене» <VText italic>(за «Обмен по вашей цене» вознаграждения нет)</VText>.
    </VText>
  ),
  rate_app_popup_title: 'Как вам Vantorix?',
  rate_app_text: 'Ваш отзыв поможет другим с выбором. Это займёт минуту.',
  rate_app_text_in_za: 'Ваш отзыв поможет с выбором другим в Южной Африке. Это займёт минуту.',
  review_now: 'Написать отзыв',
  // The 200 DOGE and the 40% are part of the sentence, not values passed in, so a change of the
  // reward means editing the text. The explicit space after «и» is needed because JSX drops
  // whitespace that contains a line break, and the two words would otherwise run together.
  referral_reward_description: () => (
    <VText>
      Пригласите друга сейчас и получите <VText bold>200 DOGE бесплатно</VText> и{' '}
      <VText bold>пожизненное вознаграждение больше 40%!</VText>
    </VText>
  ),
  // Only the reward is passed in; the 2 BTC threshold is fixed in the sentence. The text adds no
  // unit to the reward, so an amount of "50 USDT" must arrive complete.
  referral_reward_one_time_at_two_btc: ({ amount }: Nodes<'amount'>) => (
    <VText>
      Получите <VText bold>{amount}</VText>, когда объём сделок вашего друга достигнет 2 BTC.
    </VText>
  ),
  // The non-breaking spaces keep the short words «на» and «вы» on the same line as the word that
  // follows them. The 20% share is fixed in the text.
  referral_reward_twenty_percent_in_one_year: () => (
    <VText>
      Мгновенно получайте <VText bold>20%</VText> того, что Vantorix зарабатывает на&nbsp;всех, кого вы&nbsp;привели,
      напрямую или через других.
    </VText>
  ),
  // One amount is shown twice, for the user and for the friend, so this wording fits only rewards
  // that are equal on both sides. With amount "5 USDT" and maxTimes 3 it promises 5 USDT to each
  // for up to 3 trades.
  referral_reward_two_sides: ({ amount, maxTimes }: Nodes<'amount' | 'maxTimes'>) => (
    <VText>
      Мгновенно получайте <VText bold>{amount}</VText> себе и <VText bold>{amount}</VText> другу за каждую из первых
      сделок вашего друга (до <VText bold>{maxTimes}</VText>).
    </VText>
  ),
  // The noun «раз» is fixed and follows «до», which suits counts such as 2, 3 or 10. The limit
  // here is per friend, not for the whole account.
  referral_terms_two_sides: ({ maxTimes }: Nodes<'maxTimes'>) => (
    <VText>
      За каждого друга этот бонус можно получить до <VText bold>{maxTimes} раз</VText>. Мы можем отказать, если
      обнаружим попытку мошенничества.
    </VText>
  ),
  invitation_email_sent: ({ email }: Values<'email'>) => `Мы отправили ваше приглашение на ${email}.`,
  // The text supplies the unit USDT and the abbreviation «дн.», so both values are bare numbers:
  // 100 and 7 give «на 100 USDT в течение 7 дн.». The abbreviation avoids choosing between «день»,
  // «дня» and «дней».
  what_your_friend_need_to_do_kyc_level_1_description: ({
    requiredTradeVolumeInUsdt,
    days,
  }: Values<'requiredTradeVolumeInUsdt' | 'days'>) =>
    `Подтвердить номер телефона и купить или продать за деньги криптовалюту не меньше чем на ${requiredTradeVolumeInUsdt} USDT в течение ${days} дн. после регистрации`,
  // Differs from the level 1 text only in its first condition, an identity check in place of a
  // phone number. The part about volume and days is the same and should stay in step with it.
  what_your_friend_need_to_do_kyc_level_2_description: ({
    requiredTradeVolumeInUsdt,
    days,
  }: Values<'requiredTradeVolumeInUsdt' | 'days'>) =>
    `Пройти проверку личности и купить или продать за деньги криптовалюту не меньше чем на ${requiredTradeVolumeInUsdt} USDT в течение ${days} дн. после регистрации`,
  coin_rewards_given: ({ coin }: Values<'coin'>) => `Выплачено наград в ${coin}`,

  // Distributors
  advertisement_assets_description: () => (
    <VText>
      Логотипы и изображения для рекламы Vantorix. Нужно что-то другое? Напишите на{' '}
      <ExternalLink href={`mailto:${marketingEmail()}`}>{marketingEmail()}</ExternalLink>.
    </VText>
  ),

  // Lucky draws
  lucky_trade_due_date: ({ campaign_name, due_date }: Values<'campaign_name' | 'due_date'>) =>
    `${campaign_name}: до ${due_date}`,
  lucky_trade_congrats: 'Поздравляем',
  // The ten gift messages share the same two values, so one can stand in for another without
  // changing the call. The amount has to include its coin, and the date has to read correctly
  // after «до», as "5 мая" does.
  lucky_trade_coin_gift1: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `${amount} в вашем кошельке. Розыгрыш идёт до ${due_date}.`,
  lucky_trade_coin_gift2: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Ваш выигрыш – ${amount}. Он уже в кошельке. Розыгрыш идёт до ${due_date}.`,
  lucky_trade_coin_gift3: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Ещё ${amount}, специально для вас. Розыгрыши продолжаются до ${due_date}.`,
  lucky_trade_coin_gift4: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Сегодня ваш счастливый день: выигрыш ${amount}. Розыгрыш идёт до ${due_date}.`,
  lucky_trade_coin_gift5: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Наше маленькое спасибо: ${amount}. Следующие подарки разыгрываются до ${due_date}.`,
  // The plural verb «нашли» agrees with an amount such as "5 DOGE", which opens the sentence here.
  lucky_trade_coin_gift6: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `${amount} нашли дорогу в ваш кошелёк. Розыгрыш идёт до ${due_date}.`,
  lucky_trade_coin_gift7: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Ваш выигрыш – ${amount}. До ${due_date} выиграть могут и ваши друзья.`,
  lucky_trade_coin_gift8: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Ваш выигрыш – ${amount}. Розыгрыши продолжаются до ${due_date}.`,
  lucky_trade_coin_gift9: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Ваш выигрыш – ${amount}. Следующие подарки разыгрываются до ${due_date}.`,
  lucky_trade_coin_gift10: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Этот подарок от нас: ${amount}. До ${due_date} выиграть могут и ваши друзья.`,
  // Variants 1 and 3 to 12 return a string and need only the username. Variant 2 returns markup
  // and variant 13 is a plain string, so code that picks among them has to handle three shapes.
  lucky_trade_good_luck_next_time1: ({ username }: Values<'username'>) =>
    `В этот раз без подарка, ${username}. Следующий розыгрыш – новый шанс.`,
  lucky_trade_good_luck_next_time3: ({ username }: Values<'username'>) =>
    `В этот раз без подарка, ${username}. Может быть, его принесёт следующий розыгрыш.`,
  lucky_trade_good_luck_next_time4: ({ username }: Values<'username'>) =>
    `Не в этот раз, ${username}. Удачи в следующем розыгрыше.`,
  lucky_trade_good_luck_next_time5: ({ username }: Values<'username'>) =>
    `Сегодня без подарка, ${username}. Может быть, в следующий раз.`,
  lucky_trade_good_luck_next_time6: ({ username }: Values<'username'>) =>
    `В этот раз подарки достались другим, ${username}. Следующий может стать вашим.`,
  lucky_trade_good_luck_next_time7: ({ username }: Values<'username'>) =>
    `В этот раз повезло другим, ${username}. В следующий может повезти вам.`,
  lucky_trade_good_luck_next_time8: ({ username }: Values<'username'>) =>
    `Ничего не выиграно и ничего не потеряно, ${username}. Следующий розыгрыш – ещё один шанс.`,
  lucky_trade_good_luck_next_time9: ({ username }: Values<'username'>) =>
    `В этом розыгрыше для вас ничего не нашлось, ${username}. Спасибо, что вы с нами.`,
  lucky_trade_good_luck_next_time10: ({ username }: Values<'username'>) =>
    `Этот розыгрыш не принёс подарка, ${username}. Следующий может принести.`,
  lucky_trade_good_luck_next_time11: ({ username }: Values<'username'>) =>
    `Сегодня розыгрыш прошёл тихо, ${username}. Удачи в следующем.`,
  lucky_trade_good_luck_next_time12: ({ username }: Values<'username'>) =>
    `Спасибо за участие, ${username}. До встречи в следующем розыгрыше.`,
  // Uses Nodes because the name is set in bold inside markup. The result is an element and can't
  // be joined to other text as a string.
  lucky_trade_good_luck_next_time2: ({ username }: Nodes<'username'>) => (
    <VText>
      <VText bold>{username}</VText>, в этот раз без подарка. Следующий розыгрыш – ещё один шанс. #ПодарокВселенной
    </VText>
  ),
  lucky_trade_good_luck_next_time13: 'В этот раз без подарка. Ваша следующая сделка снова участвует. #ПодарокВселенной',
  // The only one of the four small-amount messages that also needs a username. The minimum is a
  // bare number, since USDT is written in the text.
  lucky_trade_trade_more1: ({ min_volume_usdt, username }: Nodes<'min_volume_usdt' | 'username'>) => (
    <VText>
      <VText bold>{username}</VText>, Вселенная хочет, чтобы вы знали: в розыгрыше участвуют только суммы от{' '}
      <VText bold>{min_volume_usdt} USDT</VText>. #Pellucor
    </VText>
  ),
  // The full stop on its own line still touches the bold amount, because JSX removes the line
  // break and the indentation between them.
  lucky_trade_trade_more2: ({ min_volume_usdt }: Nodes<'min_volume_usdt'>) => (
    <VText>
      Эта сумма слишком мала для розыгрыша. Вселенная дарит подарки суммам от <VText bold>{min_volume_usdt} USDT</VText>
      . #ПодарокВселенной
    </VText>
  ),
  lucky_trade_trade_more3: ({ min_volume_usdt }: Nodes<'min_volume_usdt'>) => (
    <VText>
      В этот раз без участия в розыгрыше. У сумм от <VText bold>{min_volume_usdt} USDT</VText> есть шанс выиграть что-то
      особенное. #ПодарокВселенной
    </VText>
  ),
  // «Не меньше» includes the minimum itself: with 10 passed in, a trade of exactly 10 USDT counts,
  // which agrees with «от» in the other variants.
  lucky_trade_trade_more4: ({ min_volume_usdt }: Nodes<'min_volume_usdt'>) => (
    <VText>
      Почти! Пусть следующая сделка будет не меньше <VText bold>{min_volume_usdt} USDT</VText>, и особый подарок может
      стать вашим. #ПодарокВселенной
    </VText>
  ),
  trade_more_for_more_gift: 'Больше сделок – больше подарков',
  reward_center_use: 'Использовать',
  reward_center_use_later: 'Позже',
};
