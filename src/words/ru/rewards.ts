/*
 * Holds the Russian wording for referrals, locked balances, vouchers, swap cashback and games in
 * one object, looked up by key. An entry is either a finished string or a small function that puts
 * named values into a template, so calling code has to know which kind a key is. The functions
 * keep no state and neither round, format nor check what they get: numbers, dates and currency
 * names must arrive ready to show. Both imports are type-only and vanish when compiled, so the
 * English table serves here as the shape to check against and is not loaded by this module.
 */
import type { Translated, Values } from '@/i18n/table';
import type { rewards as english } from '../en/rewards';

/** Inviting friends, vouchers and gifts. */
export const rewards: Translated<typeof english> = {
  // Inviting friends
  earn_passive: 'Приглашайте друзей, зарабатывайте вместе с ними',
  refer_friends_profit_text: 'Вы получаете долю нашей комиссии, когда друзья покупают криптовалюту.',
  referral_join_now: 'Пригласить друзей',
  referees_invited: 'Приглашённые друзья',
  grab_your_reward: 'Получить награду',
  remind_trade: 'Напомнить',
  invitation_expired: 'Срок истёк',
  referral_ebook_title: 'Руководство для ваших друзей',
  referral_ebook_desc: 'Оно объясняет криптовалюту с самого начала.',
  referral_change_default_link_successfully: 'Теперь это ваша ссылка.',
  chat_with_them_now: 'Написать им',
  referral_share_via_email: 'Пригласить по почте',
  enter_email: 'Почта друга',
  referralCompleted: 'Готово',
  referral_earn_together: 'Пригласите друга – награда каждому',
  // First of three promises that differ only in the check the friend must pass: none here, then
  // phone number, then identity. USDT is written in the template, so volume is a bare number,
  // while forYou and forFriend carry their own unit. With 10 EUR, 5 EUR, 100 and 30 the text
  // promises 10 EUR to the reader and 5 EUR to the friend for trading 100 USDT within 30 days. The
  // abbreviation "дн." fits after any number, where the full word would change between 1, 2 and 5.
  referral_promise_campaign: ({
    forYou,
    forFriend,
    volume,
    days,
  }: Values<'forYou' | 'forFriend' | 'volume' | 'days'>) =>
    `Вы получите ${forYou}, а ваш друг – ${forFriend}, когда он за ${days} дн. после регистрации купит или продаст за деньги криптовалюту на ${volume} USDT.`,
  referral_promise_phone_verified: ({
    forYou,
    forFriend,
    volume,
    days,
  }: Values<'forYou' | 'forFriend' | 'volume' | 'days'>) =>
    `Вы получите ${forYou}, а ваш друг – ${forFriend}, если он подтвердит номер телефона и за ${days} дн. после регистрации купит или продаст за деньги криптовалюту на ${volume} USDT.`,
  // Asks for a confirmed identity, where the variant above asks for a phone number. The trading
  // condition is worded the same in all three, so a change to it has to be made in each.
  referral_promise_document_verified: ({
    forYou,
    forFriend,
    volume,
    days,
  }: Values<'forYou' | 'forFriend' | 'volume' | 'days'>) =>
    `Вы получите ${forYou}, а ваш друг – ${forFriend}, если он подтвердит личность и за ${days} дн. после регистрации купит или продаст за деньги криптовалюту на ${volume} USDT.`,
  // The percent sign belongs to the template: 20 gives "20%", while passing "20%" would print the
  // sign twice.
  referral_promise_share: ({ percentage }: Values<'percentage'>) =>
    `Вы получаете ${percentage}% нашей комиссии, когда приглашённый вами друг покупает криптовалюту у других людей или обменивает деньги на криптовалюту по рыночной цене.`,
  referral_link: 'ваша ссылка-приглашение',
  referral_share: 'Поделиться ссылкой',
  referral_message: 'Присоединяйся ко мне на Vantorix: здесь люди покупают и продают криптовалюту друг другу.',
  // The sender passes this text on to a friend, so it uses the informal "ты", unlike the promises
  // above, which address the reader as "вы". Here reward is the friend's share, not the sender's,
  // and needs its unit included.
  referral_message_campaign: ({ reward, volume, days }: Values<'reward' | 'volume' | 'days'>) =>
    `Присоединяйся ко мне на Vantorix и получи ${reward}, когда за ${days} дн. после регистрации купишь или продашь за деньги криптовалюту на ${volume} USDT.`,
  referral_message_phone_verified: ({ reward, volume, days }: Values<'reward' | 'volume' | 'days'>) =>
    `Присоединяйся ко мне на Vantorix и получи ${reward}, если подтвердишь номер телефона и за ${days} дн. после регистрации купишь или продашь за деньги криптовалюту на ${volume} USDT.`,
  // Must name the same check as the promise shown to the inviter for an identity campaign,
  // otherwise the two friends would read different conditions.
  referral_message_document_verified: ({ reward, volume, days }: Values<'reward' | 'volume' | 'days'>) =>
    `Присоединяйся ко мне на Vantorix и получи ${reward}, если подтвердишь личность и за ${days} дн. после регистрации купишь или продашь за деньги криптовалюту на ${volume} USDT.`,
  referral_inviters: 'Люди, которые приглашают',
  referral_earned: 'Всего заработано',
  referral_verified: 'Из них с подтверждённой личностью',
  referral_friends_traded: 'Друзья, которые принесли награду',
  referral_friends_waiting: 'Друзья, которых вы ждёте',
  // No currency is added, so amount has to include it, as in "15 USDT".
  referral_amount_waiting: ({ amount }: Values<'amount'>) => `Ожидает: ${amount}`,
  // Addressed to the inviter, so the conditions are in the third person: the friends must meet
  // them. The required volume is mentioned without a figure, which is why only days is taken.
  referral_waiting_referrer: ({ days }: Values<'days'>) =>
    `Ваше, если друзья за ${days} дн. после регистрации пройдут все обязательные проверки и наберут нужный объём сделок`,
  // Same conditions as above, but for the invited person, who must meet them personally; swapping
  // the two would put the duty on the wrong side.
  referral_waiting_referee: ({ days }: Values<'days'>) =>
    `Ваше, если вы за ${days} дн. после регистрации пройдёте все обязательные проверки и наберёте нужный объём сделок`,
  referral_show_friends: 'Мои друзья',
  referral_own_pending: 'Вас ждёт награда',
  referral_own_processed: 'Вы получили награду, потому что вас пригласил друг',
  // Here traded is the progress so far and volume the target, both bare numbers in USDT. With
  // volume 100, days 30 and traded 40, the text asks for 100 USDT within 30 days and ends with
  // "Пока: 40 USDT."
  referral_own_progress_campaign: ({ volume, days, traded }: Values<'volume' | 'days' | 'traded'>) =>
    `Вас пригласил друг. Награда ваша, когда вы за ${days} дн. после регистрации купите или продадите за деньги криптовалюту на ${volume} USDT. Пока: ${traded} USDT.`,
  referral_own_progress_document_verified: ({ volume, days, traded }: Values<'volume' | 'days' | 'traded'>) =>
    `Вас пригласил друг. Награда ваша, если вы подтвердите личность и за ${days} дн. после регистрации купите или продадите за деньги криптовалюту на ${volume} USDT. Пока: ${traded} USDT.`,
  referral_own_progress_phone_verified: ({ volume, days, traded }: Values<'volume' | 'days' | 'traded'>) =>
    `Вас пригласил друг. Награда ваша, если вы подтвердите номер телефона и за ${days} дн. после регистрации купите или продадите за деньги криптовалюту на ${volume} USDT. Пока: ${traded} USDT.`,
  referral_swaps_count: 'Обмены тоже могут учитываться.',
  referral_how: 'Как это работает',
  referral_step_share: 'Поделитесь ссылкой',
  referral_step_share_text: 'Отправьте её друзьям или дайте отсканировать её QR-код.',
  referral_step_join: 'Друг присоединяется',
  referral_step_join_text: 'Он создаёт аккаунт по вашей ссылке и покупает криптовалюту.',
  referral_step_trade: 'Друг присоединяется и заключает сделки',
  referral_step_reward: 'Награда поступает в ваш кошелёк',
  // A label with a colon keeps the noun in one form, so 1, 2 and 5 all read correctly without
  // plural rules. The other friend counts below rely on the same pattern.
  referral_link_friends: ({ count }: Values<'count'>) => `Пришло друзей: ${count}`,
  referral_link_default: 'Используется',
  referral_link_make_default: 'Использовать эту ссылку',
  referral_tier_1: 'Мои друзья',
  referral_tier_2: 'Друзья друзей',
  // A noun instead of a past-tense verb avoids choosing a gender for the friend.
  referral_joined: ({ date }: Values<'date'>) => `Регистрация: ${date}`,
  referral_no_friends: 'Друзей здесь пока нет. Чтобы пригласить их, поделитесь ссылкой.',
  referral_no_friends_here: 'Друзей здесь нет.',
  referral_traded: ({ amount }: Values<'amount'>) => `Сделки: ${amount}`,
  referral_tab_all: 'Все',
  referral_tab_pending: 'Ожидают',
  referral_tab_processed: 'Готово',
  referral_tab_expired: 'Срок истёк',
  // Placing the name after a colon spares it from Russian case endings, which can't be added to an
  // arbitrary username.
  referral_reminded: ({ username }: Values<'username'>) => `Мы отправили напоминание: ${username}.`,

  // Money that is still locked. The amount stands above these.
  frozen_title: ({ coin }: Values<'coin'>) => `${coin} в резерве`,
  frozen_explanation: 'Чего ждёт каждая сумма и когда она освободится.',
  frozen_none: 'В резерве ничего нет.',
  frozen_see_details: 'Подробности',
  frozen_for_trade: 'В сделке, пока она не завершена или не отменена',
  frozen_for_withdrawal: 'В выводе, пока он не отправлен или не отменён',
  frozen_for_order: 'В заявке на обмен, пока она не исполнена или не отменена',
  frozen_for_investment: 'Залог займа или сумма на пути в инвестицию или заём',
  frozen_for_mission: 'Отложено для ваших заданий – до их выполнения, удаления или окончания',
  frozen_for_payment: 'В платеже, который сейчас выполняется',
  frozen_for_gift: 'В подарке, который ещё никто не забрал',
  frozen_for_other: 'Отложено для операции, которая ещё не завершена',
  frozen_deposit_unproved: 'В пополнении, пока не подтверждено, что банковский счёт ваш',
  amount_kovra_locked_on_blockchain: 'В резерве в блокчейне',
  kovra_frozen_description: 'Сначала ваши друзья должны подтвердить личность.',
  pending_referrer_give_away_amount: 'Ваше, как только друзья подтвердят личность',
  referred_friends_without_document_verification: ({ count }: Values<'count'>) =>
    `Друзей, которым ещё нужно подтвердить личность: ${count}`,
  pending_fiat_withdrawal_amount: 'В выводе, пока он не отправлен или не отменён',
  coin_amount_locked_profit_share: 'Ваш бонус после первой сделки',
  // Speaks to the person who was invited; the entry after it speaks to the one who invited. In
  // both, coin is only the name of the currency, with no amount.
  coin_amount_locked_reward_as_refereree: ({ coin, days }: Values<'coin' | 'days'>) =>
    `Ваша награда в ${coin} за регистрацию по приглашению друга, если вы за ${days} дн. после регистрации пройдёте все обязательные проверки и наберёте нужный объём сделок`,
  coin_amount_locked_reward_as_referrer: ({ coin, days }: Values<'coin' | 'days'>) =>
    `Ваша награда в ${coin} за приглашение друзей, если они за ${days} дн. после регистрации пройдут все обязательные проверки и наберут нужный объём сделок`,

  // How to get a reward
  how_to_get_your_reward: 'Как получить награду',
  verify_your_document: 'Подтвердите личность',
  verify_your_phone_number: 'Подтвердите номер телефона',
  successful_setup_profile: 'Готово.',
  please_verify_document: 'Нужны несколько минут и ваш документ.',
  reward_documents_in_review: 'Мы ещё проверяем ваши документы.',
  reward_documents_refused: 'Мы не можем принять от вас новые документы.',
  please_verify_phone: 'Мы отправим вам код.',
  buy_sell_swap_crypto_fiat: 'Купите или продайте криптовалюту за деньги',
  buy_sell_swap_cryptocurrency: 'Купите, продайте или обменяйте криптовалюту',
  landing_buy_now: 'Купить',
  landing_sell_now: 'Продать',
  landing_swap_now: 'Обменять',
  buy_or_sell_total_value: ({ value }: Values<'value'>) => `Общий объём сделок – не меньше ${value} USDT.`,
  // Because fiat follows "между … и", a spelled-out Russian currency name would need the
  // instrumental case. A code such as EUR fits unchanged.
  buy_or_sell_total_value_with_fiat: ({ value, fiat }: Values<'value' | 'fiat'>) =>
    `Общий объём сделок между криптовалютой и ${fiat} – не меньше ${value} USDT.`,
  // The parameter is day, in the singular, whereas the other deadline texts take days; passing
  // days here would leave the number undefined.
  qualified_trade_volume_within_days: ({ day }: Values<'day'>) =>
    `Учитываются только сделки за ${day} дн. после регистрации.`,
  // Expects one list that is already joined, for example "BTC/USDT, ETH/USDT", since the template
  // adds no separators.
  swap_coin_pairs_not_count: ({ pairs }: Values<'pairs'>) => `Обмены в этих парах не учитываются: ${pairs}.`,
  wait_for_friends: ({ count }: Values<'count'>) => `Друзей, которых вы ждёте: ${count}`,
  // Level 1 in the key means a confirmed phone number in the text, and level 2 in the next entry a
  // confirmed identity. The deadline opens the sentence, so it covers both the check and the
  // trading.
  they_need_to_kyc_level_1_and_trade: ({ value, days }: Values<'value' | 'days'>) =>
    `За ${days} дн. после регистрации каждый подтверждает номер телефона и покупает или продаёт за деньги криптовалюту на ${value} USDT.`,
  they_need_to_kyc_level_2_and_trade: ({ value, days }: Values<'value' | 'days'>) =>
    `За ${days} дн. после регистрации каждый подтверждает личность и покупает или продаёт за деньги криптовалюту на ${value} USDT.`,
  they_need_to_trade: ({ value, days }: Values<'value' | 'days'>) =>
    `За ${days} дн. после регистрации каждый покупает или продаёт за деньги криптовалюту на ${value} USDT.`,
  get_free_coin: ({ coin }: Values<'coin'>) => `Получите ${coin}`,
  // Order matters to the reader: own is the reader's part, other the friend's. Each needs its
  // currency, as in "10 EUR вам и 5 EUR вашему другу".
  get_amount_of_dollar_in_coin_for_both: ({ own, other }: Values<'own' | 'other'>) =>
    `${own} вам и ${other} вашему другу`,
  first_trade_bonus_trade: 'Заключите первую сделку',
  first_trade_bonus_paid: 'Бонус поступит в ваш кошелёк',
  // Combines a rate with a ceiling. With 10 and "50 USDT" it reads 10% of the trade, up to 50
  // USDT, so a trade of 800 USDT would be promised 50 rather than 80. Only amount brings its own
  // unit.
  first_trade_bonus_share: ({ percentage, amount }: Values<'percentage' | 'amount'>) =>
    `${percentage}% от суммы сделки, до ${amount}`,
  first_trade_bonus_up_to: ({ amount }: Values<'amount'>) => `До ${amount}`,

  // Vouchers
  reward_center_description: 'Ваши ваучеры и что вы за них получаете.',
  reward_center_list: 'Ваши ваучеры',
  reward_center_valid: 'Действуют',
  reward_center_expired: 'Закончились',
  reward_center_placeholder: 'Код ваучера',
  apply: 'Добавить',
  reward_center_use_now: 'Использовать',
  reward_center_exp: 'Действует до',
  valid_from: 'Действует с',
  // Here least is the smallest swap that counts and most is the cap on the cashback, not on the
  // swap. With 5, "20 USDT" and "10 USDT", a swap of 200 USDT already reaches the cap.
  reward_center_cashback: ({ percentage, least, most }: Values<'percentage' | 'least' | 'most'>) =>
    `Возврат ${percentage}% с обмена от ${least}, но не больше ${most}.`,
  // Describes money still to come: "в ваш кошелёк" is movement into the wallet. The next entry, "в
  // вашем кошельке", says it is already there, so the choice between them depends on whether the
  // voucher has paid out.
  reward_center_brings: ({ amount }: Values<'amount'>) => `${amount} в ваш кошелёк.`,
  reward_center_brought: ({ amount }: Values<'amount'>) => `${amount} в вашем кошельке.`,
  reward_center_used: 'Вы уже использовали этот ваучер.',
  reward_center_lapsed: 'Срок этого ваучера истёк.',
  reward_center_added: ({ title }: Values<'title'>) => `Добавлено к вашим ваучерам: ${title}`,
  reward_center_voucher: 'Ваш ваучер',
  reward_center_none: 'Ваучеров пока нет. Если у вас есть код, добавьте его выше.',
  reward_center_none_expired: 'Использованных и просроченных ваучеров нет.',

  // Cashback of swaps
  cashback_promise: ({ percentage, least }: Values<'percentage' | 'least'>) =>
    `Возврат ${percentage}% с каждого обмена от ${least}, пока средства акции не закончатся.`,
  cashback_left: ({ amount }: Values<'amount'>) => `Сейчас осталось: ${amount}.`,
  // The closing full stop is in the template, so a date ending in its own dot would show two.
  cashback_until: ({ date }: Values<'date'>) => `Закончится: ${date}.`,

  // Games
  ongoing: 'Идут',
  upcoming: 'Скоро',
  ended: 'Закончились',
  gamehub_none: 'Игр сейчас нет. Загляните позже.',
  gamehub_list: 'Игры',
  cano_h1_gamehub: 'Игры',
  gamehub_description: 'Небольшие игры для короткого перерыва.',
};
