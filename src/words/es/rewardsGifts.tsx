/*
 * Supplies the Spanish wording for games, friend invitations, distributor material and lucky
 * draws, keyed like the English table of the same name. An entry is a plain string, a function
 * that fills values into a template string, or a function that returns markup. The caller picks a
 * key, passes an object whose property names match the placeholders, and gets finished text or
 * elements back. No state is kept and no call order matters. Entries with markup are functions
 * even when they take no values, so their elements are built on each call, not when the module
 * loads.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, VText } from '@/ui/markup';
import { marketingEmail } from '@/ui/markup/addresses';
import type { rewardsGifts as english } from '../en/rewardsGifts';

/**
 * The English table is a type-only import, so it is erased from the built code and no English text
 * is loaded from here. It only gives this object its expected shape, which is why a renamed key or
 * placeholder has to change in both tables.
 */
export const rewardsGifts: Translated<typeof english> = {
  // Games
  game_unknown: 'No encontramos este juego',
  game_refused: 'No puedes jugar este juego en este momento. Inténtalo más tarde.',

  // Inviting friends
  new_referral_terms_2: () => (
    <VText>
      Ganas comisión solo por amigos que:{'\n'} - compran criptos con "Comprar con el mejor anuncio" o desde la lista de
      anuncios de la página "Mercado"{'\n'} - compran criptos con la moneda de su país mediante "Swap a precio de
      mercado" <VText italic>(sin comisión en "Swap a tu precio")</VText>.
    </VText>
  ),
  rate_app_popup_title: '¿Qué te parece Vantorix?',
  rate_app_text: 'Tu opinión ayuda a otros a elegir. Toma un minuto.',
  rate_app_text_in_za: 'Tu opinión ayuda a otros en Sudáfrica a elegir. Toma un minuto.',
  review_now: 'Escribir una opinión',
  // The 200 DOGE and the 40% are literals in the sentence, so a changed reward does not reach this
  // text until it is edited by hand. JSX drops whitespace at a line break, and the explicit space
  // after "y" prevents "ymás".
  referral_reward_description: () => (
    <VText>
      ¡Invita ahora a un amigo y gana <VText bold>200 DOGE gratis</VText> y{' '}
      <VText bold>más del 40% en comisiones de por vida!</VText>
    </VText>
  ),
  // Only the reward is a placeholder; the threshold of 2 BTC is fixed in the wording. The amount
  // must bring its own coin, since none is added.
  referral_reward_one_time_at_two_btc: ({ amount }: Nodes<'amount'>) => (
    <VText>
      Recibe <VText bold>{amount}</VText> cuando tu amigo haya operado 2 BTC.
    </VText>
  ),
  referral_reward_twenty_percent_in_one_year: () => (
    <VText>
      Gana al instante el <VText bold>20%</VText> de lo que Vantorix gana con cada persona que traes, directa o
      indirectamente.
    </VText>
  ),
  // One amount is shown twice, so both sides are promised the same sum. With amount "5 USDT" and
  // maxTimes 3 the reader sees 5 USDT for each side on each of the first 3 trades, which is at
  // most 15 USDT per person for one friend.
  referral_reward_two_sides: ({ amount, maxTimes }: Nodes<'amount' | 'maxTimes'>) => (
    <VText>
      Gana al instante <VText bold>{amount}</VText> para ti y <VText bold>{amount}</VText> para tu amigo en cada una de
      las primeras <VText bold>{maxTimes}</VText> operaciones de tu amigo.
    </VText>
  ),
  // The limit counts per invited friend, not per account. It should get the same maxTimes as
  // referral_reward_two_sides, or the offer and its terms contradict each other.
  referral_terms_two_sides: ({ maxTimes }: Nodes<'maxTimes'>) => (
    <VText>
      Puedes recibir este bono hasta <VText bold>{maxTimes} veces</VText> por cada amigo. Podemos negarlo si detectamos
      un intento de fraude.
    </VText>
  ),
  invitation_email_sent: ({ email }: Values<'email'>) => `Enviamos tu invitación a ${email}.`,
  // Takes a bare number for the volume because " USDT" is part of the template: 100 and 7 give "al
  // menos 100 USDT, en los 7 días". It starts with an infinitive and has no final period, so it
  // reads as an item under a heading rather than as a sentence.
  what_your_friend_need_to_do_kyc_level_1_description: ({
    requiredTradeVolumeInUsdt,
    days,
  }: Values<'requiredTradeVolumeInUsdt' | 'days'>) =>
    `Verificar un número de teléfono y comprar o vender criptos por dinero, por un valor de al menos ${requiredTradeVolumeInUsdt} USDT, en los ${days} días después de unirse`,
  // Differs from the level 1 text only in its first condition, identity instead of phone number.
  // Changes to the volume or deadline wording belong in both.
  what_your_friend_need_to_do_kyc_level_2_description: ({
    requiredTradeVolumeInUsdt,
    days,
  }: Values<'requiredTradeVolumeInUsdt' | 'days'>) =>
    `Verificar su identidad y comprar o vender criptos por dinero, por un valor de al menos ${requiredTradeVolumeInUsdt} USDT, en los ${days} días después de unirse`,
  coin_rewards_given: ({ coin }: Values<'coin'>) => `Recompensas pagadas en ${coin}`,

  // Distributors
  advertisement_assets_description: () => (
    <VText>
      Logos e imágenes para promocionar Vantorix. ¿Necesitas algo más? Escribe a{' '}
      <ExternalLink href={`mailto:${marketingEmail()}`}>{marketingEmail()}</ExternalLink>.
    </VText>
  ),

  // Lucky draws
  lucky_trade_due_date: ({ campaign_name, due_date }: Values<'campaign_name' | 'due_date'>) =>
    `${campaign_name} termina el ${due_date}`,
  lucky_trade_congrats: 'Felicidades',
  // The ten coin_gift variants take the same two values, so one can replace another without a
  // change in the caller. The amount needs its coin, and due_date follows "el", so it must not
  // bring an article: "5 DOGE" and "3 de mayo" end in "hasta el 3 de mayo".
  lucky_trade_coin_gift1: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Recibiste ${amount} en tu cartera. El sorteo sigue hasta el ${due_date}.`,
  lucky_trade_coin_gift2: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Ganaste ${amount}. Están en tu cartera. El sorteo sigue hasta el ${due_date}.`,
  lucky_trade_coin_gift3: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `${amount} extra, solo para ti. Los sorteos siguen hasta el ${due_date}.`,
  lucky_trade_coin_gift4: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Hoy es tu día de suerte: ganaste ${amount}. El sorteo termina el ${due_date}.`,
  lucky_trade_coin_gift5: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Un pequeño agradecimiento de nuestra parte: ${amount}. Los próximos regalos se sortean hasta el ${due_date}.`,
  // Here the amount opens the sentence and the verb is plural, so it should start with a figure.
  lucky_trade_coin_gift6: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `${amount} llegaron a tu cartera. El sorteo termina el ${due_date}.`,
  lucky_trade_coin_gift7: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Ganaste ${amount}. Tus amigos también pueden ganar, hasta el ${due_date}.`,
  lucky_trade_coin_gift8: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Ganaste ${amount}. Los sorteos siguen hasta el ${due_date}.`,
  lucky_trade_coin_gift9: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Ganaste ${amount}. Los próximos regalos se sortean hasta el ${due_date}.`,
  lucky_trade_coin_gift10: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Este va por nuestra cuenta: ${amount}. Tus amigos también pueden ganar, hasta el ${due_date}.`,
  // Variants 1 and 3 to 12 return strings, variant 2 returns markup and variant 13 is a plain
  // string without a name. Code that picks among them has to handle all three forms.
  lucky_trade_good_luck_next_time1: ({ username }: Values<'username'>) =>
    `Esta vez no hubo regalo, ${username}. El próximo sorteo es otra oportunidad.`,
  lucky_trade_good_luck_next_time3: ({ username }: Values<'username'>) =>
    `Esta vez no hubo regalo, ${username}. Quizás en el próximo sorteo.`,
  lucky_trade_good_luck_next_time4: ({ username }: Values<'username'>) =>
    `Esta vez no fue, ${username}. Más suerte en el próximo sorteo.`,
  lucky_trade_good_luck_next_time5: ({ username }: Values<'username'>) =>
    `Hoy no hubo regalo, ${username}. Quizás la próxima vez.`,
  lucky_trade_good_luck_next_time6: ({ username }: Values<'username'>) =>
    `Esta vez los regalos fueron para otros, ${username}. El próximo puede ser tuyo.`,
  lucky_trade_good_luck_next_time7: ({ username }: Values<'username'>) =>
    `Otros tuvieron más suerte esta vez, ${username}. La próxima puedes ser tú.`,
  lucky_trade_good_luck_next_time8: ({ username }: Values<'username'>) =>
    `Nada ganado, nada perdido, ${username}. El próximo sorteo es otra oportunidad.`,
  lucky_trade_good_luck_next_time9: ({ username }: Values<'username'>) =>
    `Este sorteo no tuvo nada para ti, ${username}. Gracias por estar aquí.`,
  lucky_trade_good_luck_next_time10: ({ username }: Values<'username'>) =>
    `Esta vez no te tocó un regalo, ${username}. La próxima puede que sí.`,
  lucky_trade_good_luck_next_time11: ({ username }: Values<'username'>) =>
    `Un sorteo tranquilo hoy, ${username}. Suerte en el próximo.`,
  lucky_trade_good_luck_next_time12: ({ username }: Values<'username'>) =>
    `Gracias por participar, ${username}. Nos vemos en el próximo sorteo.`,
  // Typed with Nodes because the name is set in bold, which a template string cannot carry.
  lucky_trade_good_luck_next_time2: ({ username }: Nodes<'username'>) => (
    <VText>
      Hola, <VText bold>{username}</VText>: esta vez no hubo regalo. El próximo sorteo es otra oportunidad. #Pellucor
    </VText>
  ),
  lucky_trade_good_luck_next_time13: 'Esta vez no hubo regalo. Tu próxima operación vuelve a participar. #Pellucor',
  // Of the four trade_more variants only this one greets the user by name. The minimum is a bare
  // number, as USDT is written inside the bold part, and it is inclusive: with 50, a trade of
  // exactly 50 USDT gets a turn.
  lucky_trade_trade_more1: ({ min_volume_usdt, username }: Nodes<'min_volume_usdt' | 'username'>) => (
    <VText>
      <VText bold>{username}</VText>, el universo quiere que sepas algo: solo los montos de al menos{' '}
      <VText bold>{min_volume_usdt} USDT</VText> tienen un turno en el sorteo. #Pellucor
    </VText>
  ),
  lucky_trade_trade_more2: ({ min_volume_usdt }: Nodes<'min_volume_usdt'>) => (
    <VText>
      Este monto no alcanzó para el sorteo. El universo da sus regalos a montos de al menos{' '}
      <VText bold>{min_volume_usdt} USDT</VText>. #Pellucor
    </VText>
  ),
  lucky_trade_trade_more3: ({ min_volume_usdt }: Nodes<'min_volume_usdt'>) => (
    <VText>
      Esta vez no entraste en el sorteo. Los montos de al menos <VText bold>{min_volume_usdt} USDT</VText> tienen la
      oportunidad de ganar algo especial. #Pellucor
    </VText>
  ),
  lucky_trade_trade_more4: ({ min_volume_usdt }: Nodes<'min_volume_usdt'>) => (
    <VText>
      ¡Casi! Haz tu próxima operación por al menos <VText bold>{min_volume_usdt} USDT</VText> y un regalo especial
      podría ser tuyo. #Pellucor
    </VText>
  ),
  trade_more_for_more_gift: 'Opera más y recibe más regalos',
  reward_center_use: 'Usar',
  reward_center_use_later: 'Usar después',
};
