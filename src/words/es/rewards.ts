/*
 * Supplies the Spanish wording for invitations, locked money, reward steps, vouchers, swap
 * cashback and games. Fixed texts are strings; texts with changing parts are functions that take
 * one object of named values and return the finished sentence. Nothing is calculated or formatted
 * here, so amounts, dates and percentages must arrive ready to show. The English table is imported
 * as a type, which gives this one its shape without loading the English text at run time.
 */
import type { Translated, Values } from '@/i18n/table';
import type { rewards as english } from '../en/rewards';

/**
 * Keys are shared with the English table and stay as they are; translate the values. A string is
 * used as it stands and a function has to be called, so turning one into the other changes what
 * callers must do. Several texts come in pairs, one for the person who invites and one for the
 * person invited, and differ by little more than a verb ending.
 */
export const rewards: Translated<typeof english> = {
  // Inviting friends
  earn_passive: 'Invita amigos y gana con ellos',
  refer_friends_profit_text: 'Recibes una parte de nuestra comisión cuando tus amigos compran criptos.',
  referral_join_now: 'Invitar amigos',
  referees_invited: 'Amigos invitados',
  grab_your_reward: 'Obtener tu recompensa',
  remind_trade: 'Recordar',
  invitation_expired: 'Vencida',
  referral_ebook_title: 'Una guía para tus amigos',
  referral_ebook_desc: 'Explica las criptos desde el principio.',
  referral_change_default_link_successfully: 'Este es tu enlace desde ahora.',
  chat_with_them_now: 'Escribirles',
  referral_share_via_email: 'Invitar por correo',
  enter_email: 'Correo de tu amigo',
  referralCompleted: 'Completada',
  referral_earn_together: 'Invita a un amigo y cada uno recibe una recompensa',
  // The condition here is trading volume alone. The text adds USDT after volume but no unit after
  // the two rewards, so those must carry their own. With forYou "10 USDT", forFriend "5 USDT",
  // volume 100 and days 30 it reads "Tú recibes 10 USDT y tu amigo recibe 5 USDT", then "por un
  // valor de 100 USDT, en los 30 días".
  referral_promise_campaign: ({
    forYou,
    forFriend,
    volume,
    days,
  }: Values<'forYou' | 'forFriend' | 'volume' | 'days'>) =>
    `Tú recibes ${forYou} y tu amigo recibe ${forFriend} cuando tu amigo haya comprado o vendido criptos por dinero, por un valor de ${volume} USDT, en los ${days} días después de unirse.`,
  // Same values as the campaign text, but the friend must also verify a phone number within the
  // same days. Choosing the wrong variant would promise a reward on the wrong terms.
  referral_promise_phone_verified: ({
    forYou,
    forFriend,
    volume,
    days,
  }: Values<'forYou' | 'forFriend' | 'volume' | 'days'>) =>
    `Tú recibes ${forYou} y tu amigo recibe ${forFriend} si, en los ${days} días después de unirse, tu amigo verifica su número de teléfono y compra o vende criptos por dinero, por un valor de ${volume} USDT.`,
  // The strictest of the three promises: identity check and volume, both before the days run out.
  referral_promise_document_verified: ({
    forYou,
    forFriend,
    volume,
    days,
  }: Values<'forYou' | 'forFriend' | 'volume' | 'days'>) =>
    `Tú recibes ${forYou} y tu amigo recibe ${forFriend} si, en los ${days} días después de unirse, tu amigo verifica su identidad y compra o vende criptos por dinero, por un valor de ${volume} USDT.`,
  // A share of the fee, not of the amount traded: with 20, a fee of 5 USDT brings 1 USDT. Pass 20
  // and not 0.2, since the % sign is simply added after the value.
  referral_promise_share: ({ percentage }: Values<'percentage'>) =>
    `Recibes el ${percentage}% de nuestra comisión cuando un amigo que invitaste compra criptos a otras personas, o cambia dinero por criptos a precio de mercado.`,
  referral_link: 'tu enlace de invitación',
  referral_share: 'Compartir mi enlace',
  referral_message: 'Te invito a Vantorix: aquí las personas se compran y venden criptos entre sí.',
  // This and the next two are messages the inviter sends, so they speak to the friend: "unirte"
  // here, where the promises above say "unirse". The reward is the friend's own, not the
  // inviter's.
  referral_message_campaign: ({ reward, volume, days }: Values<'reward' | 'volume' | 'days'>) =>
    `Te invito a Vantorix: recibe ${reward} cuando hayas comprado o vendido criptos por dinero, por un valor de ${volume} USDT, en los ${days} días después de unirte.`,
  // Has to go with the phone promise above, so that both friends read the same condition.
  referral_message_phone_verified: ({ reward, volume, days }: Values<'reward' | 'volume' | 'days'>) =>
    `Te invito a Vantorix: recibe ${reward} si, en los ${days} días después de unirte, verificas tu número de teléfono y compras o vendes criptos por dinero, por un valor de ${volume} USDT.`,
  // Pairs with the identity promise in the same way.
  referral_message_document_verified: ({ reward, volume, days }: Values<'reward' | 'volume' | 'days'>) =>
    `Te invito a Vantorix: recibe ${reward} si, en los ${days} días después de unirte, verificas tu identidad y compras o vendes criptos por dinero, por un valor de ${volume} USDT.`,
  referral_inviters: 'Personas que invitan',
  referral_earned: 'Ganado hasta ahora',
  referral_verified: 'De ellos, con identidad verificada',
  referral_friends_traded: 'Amigos por los que recibiste una recompensa',
  referral_friends_waiting: 'Amigos en espera',
  // No unit is added, so the amount needs its coin: "10 USDT" gives "En espera: 10 USDT".
  referral_amount_waiting: ({ amount }: Values<'amount'>) => `En espera: ${amount}`,
  // For the inviter, about the friends. It names neither a volume nor a kind of check, so it fits
  // whichever of the three conditions applies.
  referral_waiting_referrer: ({ days }: Values<'days'>) =>
    `Tuyo si, en los ${days} días después de unirse, tus amigos operan lo suficiente y hacen la verificación que se les pida`,
  // The same message to the invited person, whose own trades and checks count. Swapping it with
  // the one above would tell the reader that someone else has to act.
  referral_waiting_referee: ({ days }: Values<'days'>) =>
    `Tuyo si, en los ${days} días después de unirte, operas lo suficiente y haces la verificación que se te pida`,
  referral_show_friends: 'Ver a mis amigos',
  referral_own_pending: 'Te espera una recompensa',
  referral_own_processed: 'Recibiste una recompensa porque un amigo te invitó',
  // The invited person's view, with progress at the end. Both volume and traded get USDT from the
  // text, so pass bare numbers in that currency: volume 100 and traded 40 end in "Hasta ahora: 40
  // USDT."
  referral_own_progress_campaign: ({ volume, days, traded }: Values<'volume' | 'days' | 'traded'>) =>
    `Un amigo te invitó. Es tuyo cuando hayas comprado o vendido criptos por dinero, por un valor de ${volume} USDT, en los ${days} días después de unirte. Hasta ahora: ${traded} USDT.`,
  // Progress covers the volume alone. Reaching it is not enough here, as the identity check is a
  // separate condition.
  referral_own_progress_document_verified: ({ volume, days, traded }: Values<'volume' | 'days' | 'traded'>) =>
    `Un amigo te invitó. Es tuyo si, en los ${days} días después de unirte, verificas tu identidad y compras o vendes criptos por dinero, por un valor de ${volume} USDT. Hasta ahora: ${traded} USDT.`,
  // As above, with the phone number in place of the identity document.
  referral_own_progress_phone_verified: ({ volume, days, traded }: Values<'volume' | 'days' | 'traded'>) =>
    `Un amigo te invitó. Es tuyo si, en los ${days} días después de unirte, verificas tu número de teléfono y compras o vendes criptos por dinero, por un valor de ${volume} USDT. Hasta ahora: ${traded} USDT.`,
  referral_swaps_count: 'Los swaps también pueden contar.',
  referral_how: 'Cómo funciona',
  referral_step_share: 'Comparte tu enlace',
  referral_step_share_text: 'Envíalo a tus amigos o deja que escaneen su código QR.',
  referral_step_join: 'Tu amigo se une',
  referral_step_join_text: 'Crea una cuenta con tu enlace y compra criptos.',
  referral_step_trade: 'Tu amigo se une y opera',
  referral_step_reward: 'La recompensa llega a tu cartera',
  // The number stands after a colon so the words need not agree with it: "Amigos que llegaron: 1"
  // reads as well as 0 or 12. Other counts in this table do the same.
  referral_link_friends: ({ count }: Values<'count'>) => `Amigos que llegaron: ${count}`,
  referral_link_default: 'En uso',
  referral_link_make_default: 'Usar este enlace',
  referral_tier_1: 'Mis amigos',
  referral_tier_2: 'Amigos de mis amigos',
  // The date follows "el", so it has to be a calendar date such as "5 de mayo". A relative word
  // like "ayer" would not fit.
  referral_joined: ({ date }: Values<'date'>) => `Se unió el ${date}`,
  referral_no_friends: 'Todavía no hay amigos aquí. Para invitar a alguien, comparte tu enlace.',
  referral_no_friends_here: 'No hay amigos aquí.',
  // Takes the amount with its coin, unlike the progress texts, which add USDT themselves.
  referral_traded: ({ amount }: Values<'amount'>) => `Operado: ${amount}`,
  referral_tab_all: 'Todos',
  referral_tab_pending: 'En espera',
  referral_tab_processed: 'Completados',
  referral_tab_expired: 'Vencidos',
  // Worded in the past tense, so it belongs after the reminder has gone out, not while it is being
  // sent.
  referral_reminded: ({ username }: Values<'username'>) => `Le enviamos un recordatorio a ${username}.`,

  // Money that is still locked. The amount stands above these.
  frozen_title: ({ coin }: Values<'coin'>) => `${coin} bloqueados`,
  frozen_explanation: 'Qué espera cada monto y cuándo vuelve a estar disponible.',
  frozen_none: 'No hay nada bloqueado.',
  frozen_see_details: 'Ver detalles',
  frozen_for_trade: 'En una operación, hasta que se complete o se cancele',
  frozen_for_withdrawal: 'En un retiro, hasta que salga o se cancele',
  frozen_for_order: 'En una orden de swap, hasta que se ejecute o se cancele',
  frozen_for_investment: 'Garantía de un préstamo, o en camino a una inversión o un préstamo',
  frozen_for_mission: 'Apartado para tus misiones, hasta que se completen, venzan o se eliminen',
  frozen_for_payment: 'En un pago que se está haciendo',
  frozen_for_gift: 'En un regalo que nadie ha tomado todavía',
  frozen_for_other: 'Apartado para algo que sigue en proceso',
  frozen_deposit_unproved: 'En un depósito, hasta que quede demostrado que la cuenta bancaria es tuya',
  amount_kovra_locked_on_blockchain: 'Bloqueado en la cadena',
  kovra_frozen_description: 'Primero tus amigos tienen que verificar su identidad.',
  pending_referrer_give_away_amount: 'Tuyo en cuanto tus amigos hayan verificado su identidad',
  // Counts the friends who still have to verify, not those who already have.
  referred_friends_without_document_verification: ({ count }: Values<'count'>) =>
    `Amigos que todavía tienen que verificar su identidad: ${count}`,
  pending_fiat_withdrawal_amount: 'En un retiro, hasta que salga o se cancele',
  coin_amount_locked_profit_share: 'Tu bono, cuando hayas hecho tu primera operación',
  // For the person who was invited. It takes the coin's name and no amount, as the amount stands
  // above it.
  coin_amount_locked_reward_as_refereree: ({ coin, days }: Values<'coin' | 'days'>) =>
    `Tu recompensa en ${coin} por unirte con la invitación de un amigo, si en los ${days} días siguientes operas lo suficiente y haces la verificación que se te pida`,
  // The inviter's counterpart: the days run from when the friends join, and the friends do the
  // trading and the checks.
  coin_amount_locked_reward_as_referrer: ({ coin, days }: Values<'coin' | 'days'>) =>
    `Tu recompensa en ${coin} por invitar amigos, si en los ${days} días después de unirse operan lo suficiente y hacen la verificación que se les pida`,

  // How to get a reward
  how_to_get_your_reward: 'Cómo obtener tu recompensa',
  verify_your_document: 'Verifica tu identidad',
  verify_your_phone_number: 'Verifica tu número de teléfono',
  successful_setup_profile: 'Listo.',
  please_verify_document: 'Toma unos minutos y necesitas tu documento de identidad.',
  reward_documents_in_review: 'Todavía estamos revisando tus documentos.',
  reward_documents_refused: 'No podemos recibir documentos nuevos de tu parte.',
  please_verify_phone: 'Te enviamos un código.',
  buy_sell_swap_crypto_fiat: 'Compra o vende criptos por dinero',
  buy_sell_swap_cryptocurrency: 'Compra, vende o cambia criptos',
  landing_buy_now: 'Comprar',
  landing_sell_now: 'Vender',
  landing_swap_now: 'Swap',
  // A minimum over all trades together, not for each one: with 100, two trades of 60 and 40 USDT
  // are enough.
  buy_or_sell_total_value: ({ value }: Values<'value'>) => `Opera por al menos ${value} USDT en total.`,
  // Narrows the total to trades between crypto and one currency. The value is still in USDT, and
  // fiat just names the currency, as in "entre criptos y EUR".
  buy_or_sell_total_value_with_fiat: ({ value, fiat }: Values<'value' | 'fiat'>) =>
    `Opera por al menos ${value} USDT en total, entre criptos y ${fiat}.`,
  // The value is called day here, while the other texts use days. The names must match, because a
  // value that isn't found would print as "undefined".
  qualified_trade_volume_within_days: ({ day }: Values<'day'>) =>
    `Solo cuentan las operaciones de los ${day} días después de unirte.`,
  // Several pairs go in as one piece of text, already joined. With nothing to list the sentence
  // would end in an empty "no cuentan: .", so show it when there is at least one pair.
  swap_coin_pairs_not_count: ({ pairs }: Values<'pairs'>) => `Los swaps en estos pares no cuentan: ${pairs}.`,
  // Heads the list of what the friends still have to do; the next three texts give the conditions.
  wait_for_friends: ({ count }: Values<'count'>) => `Amigos en espera: ${count}`,
  // Level 1 means the phone number in this wording. "Cada uno" makes the volume a target for each
  // friend, so with 100, two friends at 50 each have not met it.
  they_need_to_kyc_level_1_and_trade: ({ value, days }: Values<'value' | 'days'>) =>
    `En los ${days} días después de unirse, cada uno verifica su número de teléfono y compra o vende criptos por dinero, por un valor de ${value} USDT.`,
  // Level 2 means the identity check. The amount is called value here and volume in the promises,
  // though both are followed by USDT.
  they_need_to_kyc_level_2_and_trade: ({ value, days }: Values<'value' | 'days'>) =>
    `En los ${days} días después de unirse, cada uno verifica su identidad y compra o vende criptos por dinero, por un valor de ${value} USDT.`,
  // No check is mentioned, so this matches the campaign condition, where volume is enough.
  they_need_to_trade: ({ value, days }: Values<'value' | 'days'>) =>
    `En los ${days} días después de unirse, cada uno compra o vende criptos por dinero, por un valor de ${value} USDT.`,
  // "Tus" is plural, so the coin's name is read as a number of coins: "Obtén tus USDT".
  get_free_coin: ({ coin }: Values<'coin'>) => `Obtén tus ${coin}`,
  // The reader's share comes first. Both need their currency: "$5" and "$10" give "$5 para ti y
  // $10 para tu amigo".
  get_amount_of_dollar_in_coin_for_both: ({ own, other }: Values<'own' | 'other'>) =>
    `${own} para ti y ${other} para tu amigo`,
  first_trade_bonus_trade: 'Haz tu primera operación',
  first_trade_bonus_paid: 'El bono llega a tu cartera',
  // The amount is a ceiling on the bonus, not on the trade. With 10 and "50 USDT", trading 200
  // USDT promises 20, and trading 1000 promises 50 rather than 100.
  first_trade_bonus_share: ({ percentage, amount }: Values<'percentage' | 'amount'>) =>
    `${percentage}% de lo que operes, hasta ${amount}`,
  // The ceiling alone, without the percentage, so it shouldn't be read as a fixed payout.
  first_trade_bonus_up_to: ({ amount }: Values<'amount'>) => `Hasta ${amount}`,

  // Vouchers
  reward_center_description: 'Tus cupones y lo que recibes por ellos.',
  reward_center_list: 'Tus cupones',
  reward_center_valid: 'Vigentes',
  reward_center_expired: 'Terminados',
  reward_center_placeholder: 'Código del cupón',
  apply: 'Agregar',
  reward_center_use_now: 'Usarlo',
  reward_center_exp: 'Válido hasta',
  valid_from: 'Válido desde',
  // Least is the smallest swap that counts and most is the cap on what comes back. With 5, "100
  // USDT" and "10 USDT", a swap of 300 USDT would bring 15 but stops at 10.
  reward_center_cashback: ({ percentage, least, most }: Values<'percentage' | 'least' | 'most'>) =>
    `${percentage}% de vuelta en un swap de al menos ${least}, hasta ${most}.`,
  // What the voucher will bring. Once it has been paid out, the next text takes over.
  reward_center_brings: ({ amount }: Values<'amount'>) => `${amount} para tu cartera.`,
  // "Ya" says the money has arrived, so show this after the payout.
  reward_center_brought: ({ amount }: Values<'amount'>) => `${amount} ya en tu cartera.`,
  reward_center_used: 'Ya usaste este cupón.',
  reward_center_lapsed: 'Este cupón venció.',
  // The title is put in unchanged, after a colon, so a title of any length or gender fits.
  reward_center_added: ({ title }: Values<'title'>) => `Agregado a tus cupones: ${title}`,
  reward_center_voucher: 'Tu cupón',
  reward_center_none: 'Todavía no hay cupones. Si tienes un código, agrégalo arriba.',
  reward_center_none_expired: 'No hay cupones usados ni vencidos.',

  // Cashback of swaps
  cashback_promise: ({ percentage, least }: Values<'percentage' | 'least'>) =>
    `${percentage}% de vuelta en cada swap de al menos ${least}, mientras quede.`,
  // What remains of the cashback, which the promise above offers "mientras quede". The amount
  // carries its own coin.
  cashback_left: ({ amount }: Values<'amount'>) => `Quedan ahora: ${amount}.`,
  // Needs a calendar date after "el", as the joining date does.
  cashback_until: ({ date }: Values<'date'>) => `Termina el ${date}.`,

  // Games
  ongoing: 'En curso',
  upcoming: 'Pronto',
  ended: 'Terminado',
  gamehub_none: 'No hay juegos por ahora. Vuelve pronto.',
  gamehub_list: 'Juegos',
  cano_h1_gamehub: 'Juegos',
  gamehub_description: 'Juegos cortos para una pausa.',
};
