/*
 * Provides the Portuguese wording for invitations, locked balances, reward steps, vouchers,
 * cashback and games as one lookup object. Fixed texts are plain strings, while texts with figures
 * or names are functions that take one object of named values and return a finished string.
 * Amounts, dates and lists arrive ready to show: the functions insert them and do no rounding,
 * arithmetic or choice of wording. Picking between similar entries, for example by the
 * verification a campaign asks for, is therefore up to the caller.
 */
import type { Translated, Values } from '@/i18n/table';
import type { rewards as english } from '../en/rewards';

/**
 * Both type imports vanish at compile time, so this table does not load the English one; it only
 * supplies the shape that Translated builds on. Keys and parameter names are what callers use, so
 * a change of wording should leave them alone.
 */
export const rewards: Translated<typeof english> = {
  // Inviting friends
  earn_passive: 'Convide amigos e ganhe com eles',
  refer_friends_profit_text: 'Você recebe uma parte da nossa taxa quando seus amigos compram criptos.',
  referral_join_now: 'Convidar amigos',
  referees_invited: 'Amigos convidados',
  grab_your_reward: 'Receber sua recompensa',
  remind_trade: 'Enviar lembrete',
  invitation_expired: 'Expirado',
  referral_ebook_title: 'Um guia para seus amigos',
  referral_ebook_desc: 'Explica as criptos desde o começo.',
  referral_change_default_link_successfully: 'Este é seu link a partir de agora.',
  chat_with_them_now: 'Escrever para eles',
  referral_share_via_email: 'Convidar por e-mail',
  enter_email: 'E-mail do amigo',
  referralCompleted: 'Concluído',
  referral_earn_together: 'Convide um amigo, e os dois ganham',
  referral_promise_campaign: ({
    forYou,
    forFriend,
    volume,
    days,
  }: Values<'forYou' | 'forFriend' | 'volume' | 'days'>) =>
    `Você ganha ${forYou} e seu amigo ganha ${forFriend} quando ele tiver comprado ou vendido ${volume}\u00a0USDT em criptos por dinheiro, em até ${days} dias depois de se cadastrar.`,
  referral_promise_phone_verified: ({
    forYou,
    forFriend,
    volume,
    days,
  }: Values<'forYou' | 'forFriend' | 'volume' | 'days'>) =>
    `Você ganha ${forYou} e seu amigo ganha ${forFriend} se ele verificar o celular e comprar ou vender ${volume}\u00a0USDT em criptos por dinheiro, em até ${days} dias depois de se cadastrar.`,
  referral_promise_document_verified: ({
    forYou,
    forFriend,
    volume,
    days,
  }: Values<'forYou' | 'forFriend' | 'volume' | 'days'>) =>
    `Você ganha ${forYou} e seu amigo ganha ${forFriend} se ele verificar a identidade e comprar ou vender ${volume}\u00a0USDT em criptos por dinheiro, em até ${days} dias depois de se cadastrar.`,
  // percentage is a bare number because the sign is in the text: 40 gives '40%', whereas '40%'
  // would give '40%%'. The share is taken from the fee, not from the amount traded, so a fee of 2
  // USDT brings the inviter 0.8 USDT.
  referral_promise_share: ({ percentage }: Values<'percentage'>) =>
    `Você ganha ${percentage}% da nossa taxa quando um amigo que você convidou compra criptos de outras pessoas ou converte dinheiro em criptos a preço de mercado.`,
  referral_link: 'seu link de convite',
  referral_share: 'Compartilhar meu link',
  referral_message: 'Venha para o Vantorix comigo: aqui as pessoas compram e vendem criptos entre si.',
  // Written in the inviter's voice for the friend to read, so reward is the friend's share, the
  // figure that the matching promise text calls forFriend.
  referral_message_campaign: ({ reward, volume, days }: Values<'reward' | 'volume' | 'days'>) =>
    `Venha para o Vantorix comigo e ganhe ${reward} quando tiver comprado ou vendido ${volume}\u00a0USDT em criptos por dinheiro, em até ${days} dias depois de se cadastrar.`,
  referral_message_phone_verified: ({ reward, volume, days }: Values<'reward' | 'volume' | 'days'>) =>
    `Venha para o Vantorix comigo e ganhe ${reward} se verificar seu celular e comprar ou vender ${volume}\u00a0USDT em criptos por dinheiro, em até ${days} dias depois de se cadastrar.`,
  referral_message_document_verified: ({ reward, volume, days }: Values<'reward' | 'volume' | 'days'>) =>
    `Venha para o Vantorix comigo e ganhe ${reward} se verificar sua identidade e comprar ou vender ${volume}\u00a0USDT em criptos por dinheiro, em até ${days} dias depois de se cadastrar.`,
  referral_inviters: 'Pessoas que convidam',
  referral_earned: 'Ganho até agora',
  referral_verified: 'Deles, com identidade verificada',
  referral_friends_traded: 'Amigos que renderam uma recompensa',
  referral_friends_waiting: 'Amigos pendentes',
  referral_amount_waiting: ({ amount }: Values<'amount'>) => `Aguardando: ${amount}`,
  // Read by the inviter: the friends must trade and verify. The next entry tells the invited
  // person the same with the verbs turned to 'você', so swapping the two keys would name the wrong
  // person.
  referral_waiting_referrer: ({ days }: Values<'days'>) =>
    `É seu se, em até ${days} dias depois do cadastro, seus amigos negociarem o suficiente e fizerem a verificação que for pedida`,
  referral_waiting_referee: ({ days }: Values<'days'>) =>
    `É seu se, em até ${days} dias depois do cadastro, você negociar o suficiente e fizer a verificação que for pedida`,
  referral_show_friends: 'Ver meus amigos',
  referral_own_pending: 'Uma recompensa está esperando por você',
  referral_own_processed: 'Você recebeu uma recompensa porque um amigo convidou você',
  // volume is the target and traded the progress, both in USDT because the text appends that unit
  // to each. With volume 100 and traded 40 the reader sees '100 USDT' and 'Até agora: 40 USDT';
  // the remaining 60 is not worked out here.
  referral_own_progress_campaign: ({ volume, days, traded }: Values<'volume' | 'days' | 'traded'>) =>
    `Um amigo convidou você. A recompensa é sua quando você tiver comprado ou vendido ${volume}\u00a0USDT em criptos por dinheiro, em até ${days} dias depois de se cadastrar. Até agora: ${traded}\u00a0USDT.`,
  referral_own_progress_document_verified: ({ volume, days, traded }: Values<'volume' | 'days' | 'traded'>) =>
    `Um amigo convidou você. A recompensa é sua se você verificar sua identidade e comprar ou vender ${volume}\u00a0USDT em criptos por dinheiro, em até ${days} dias depois de se cadastrar. Até agora: ${traded}\u00a0USDT.`,
  referral_own_progress_phone_verified: ({ volume, days, traded }: Values<'volume' | 'days' | 'traded'>) =>
    `Um amigo convidou você. A recompensa é sua se você verificar seu celular e comprar ou vender ${volume}\u00a0USDT em criptos por dinheiro, em até ${days} dias depois de se cadastrar. Até agora: ${traded}\u00a0USDT.`,
  referral_swaps_count: 'Conversões também podem contar.',
  referral_how: 'Como funciona',
  referral_step_share: 'Compartilhe seu link',
  referral_step_share_text: 'Envie para amigos ou deixe que leiam o código QR.',
  referral_step_join: 'Seu amigo se cadastra',
  referral_step_join_text: 'Ele cria uma conta pelo seu link e compra criptos.',
  referral_step_trade: 'Seu amigo se cadastra e negocia',
  referral_step_reward: 'A recompensa entra na sua carteira',
  // Putting the count after a colon lets one string serve 0, 1 and 5 without a plural form.
  referral_link_friends: ({ count }: Values<'count'>) => `Amigos que vieram: ${count}`,
  referral_link_default: 'Em uso',
  referral_link_make_default: 'Usar este link',
  referral_tier_1: 'Meus amigos',
  referral_tier_2: 'Amigos de amigos',
  // Pass a date already formatted for Portuguese readers; a Date object would be converted to
  // JavaScript's long English form.
  referral_joined: ({ date }: Values<'date'>) => `Desde ${date}`,
  referral_no_friends: 'Nenhum amigo aqui ainda. Para convidar, compartilhe seu link.',
  referral_no_friends_here: 'Nenhum amigo aqui.',
  referral_traded: ({ amount }: Values<'amount'>) => `Negociado: ${amount}`,
  referral_tab_all: 'Todos',
  referral_tab_pending: 'Aguardando',
  referral_tab_processed: 'Concluídos',
  referral_tab_expired: 'Expirados',
  referral_reminded: ({ username }: Values<'username'>) => `Enviamos um lembrete a ${username}.`,

  // Money that is still locked. The amount stands above these.
  frozen_title: ({ coin }: Values<'coin'>) => `${coin} bloqueados`,
  frozen_explanation: 'O que cada valor espera e o que o desbloqueia.',
  frozen_none: 'Nada está bloqueado.',
  frozen_see_details: 'Ver detalhes',
  frozen_for_trade: 'Em uma negociação, até ela ser concluída ou cancelada',
  frozen_for_withdrawal: 'Em um saque, até ele sair ou ser cancelado',
  frozen_for_order: 'Em uma ordem de conversão, até ela ser executada ou cancelada',
  frozen_for_investment: 'Garantia de um empréstimo, ou a caminho de um investimento ou empréstimo',
  frozen_for_mission: 'Reservado para suas missões, até elas serem concluídas, expirarem ou serem excluídas',
  frozen_for_payment: 'Em um pagamento que está sendo feito',
  frozen_for_gift: 'Em um presente que ninguém resgatou ainda',
  frozen_for_other: 'Reservado para algo que ainda está em andamento',
  frozen_deposit_unproved: 'Em um depósito, até ficar comprovado que a conta bancária é sua',
  amount_kovra_locked_on_blockchain: 'Bloqueado na rede',
  kovra_frozen_description: 'Primeiro, seus amigos precisam verificar a identidade.',
  pending_referrer_give_away_amount: 'Seu assim que seus amigos verificarem a identidade',
  referred_friends_without_document_verification: ({ count }: Values<'count'>) =>
    `Amigos que ainda precisam verificar a identidade: ${count}`,
  pending_fiat_withdrawal_amount: 'Em um saque, até ele sair ou ser cancelado',
  coin_amount_locked_profit_share: 'Seu bônus, depois que você fizer sua primeira negociação',
  // For the invited person, who must act within the deadline. The next entry is for the inviter,
  // with verbs in the plural because the friends must act.
  coin_amount_locked_reward_as_refereree: ({ coin, days }: Values<'coin' | 'days'>) =>
    `Sua recompensa em ${coin} por vir pelo convite de um amigo, se em até ${days} dias depois do cadastro você negociar o suficiente e fizer a verificação que for pedida`,
  coin_amount_locked_reward_as_referrer: ({ coin, days }: Values<'coin' | 'days'>) =>
    `Sua recompensa em ${coin} por convidar amigos, se em até ${days} dias depois do cadastro eles negociarem o suficiente e fizerem a verificação que for pedida`,

  // How to get a reward
  how_to_get_your_reward: 'Como receber sua recompensa',
  verify_your_document: 'Verifique sua identidade',
  verify_your_phone_number: 'Verifique seu celular',
  successful_setup_profile: 'Pronto.',
  please_verify_document: 'Leva alguns minutos, com seu documento em mãos.',
  reward_documents_in_review: 'Ainda estamos conferindo seus documentos.',
  reward_documents_refused: 'Não podemos receber novos documentos seus.',
  please_verify_phone: 'Enviamos um código a você.',
  buy_sell_swap_crypto_fiat: 'Compre ou venda criptos por dinheiro',
  buy_sell_swap_cryptocurrency: 'Compre, venda ou converta criptos',
  landing_buy_now: 'Comprar',
  landing_sell_now: 'Vender',
  landing_swap_now: 'Converter',
  buy_or_sell_total_value: ({ value }: Values<'value'>) => `Negocie no mínimo ${value}\u00a0USDT no total.`,
  // Narrower than the plain total above: trades between crypto and the named currency count. value
  // stays in USDT whatever fiat names, for example 100 with BRL.
  buy_or_sell_total_value_with_fiat: ({ value, fiat }: Values<'value' | 'fiat'>) =>
    `Negocie no mínimo ${value}\u00a0USDT no total, entre criptos e ${fiat}.`,
  qualified_trade_volume_within_days: ({ day }: Values<'day'>) =>
    `Só contam negociações em até ${day} dias depois do cadastro.`,
  // pairs should be one joined string such as 'BTC/USDT, ETH/USDT'. An array would be converted
  // with bare commas and lose the spaces.
  swap_coin_pairs_not_count: ({ pairs }: Values<'pairs'>) => `Conversões nestes pares não contam: ${pairs}.`,
  wait_for_friends: ({ count }: Values<'count'>) => `Amigos pendentes: ${count}`,
  // Level 1 in the key is the phone check in the text, and level 2 below is the identity check.
  // 'Cada um' makes value a requirement per friend: with 100, two friends need 100 USDT each, not
  // 100 together.
  they_need_to_kyc_level_1_and_trade: ({ value, days }: Values<'value' | 'days'>) =>
    `Em até ${days} dias depois de se cadastrar, cada um verifica o celular e compra ou vende ${value}\u00a0USDT em criptos por dinheiro.`,
  they_need_to_kyc_level_2_and_trade: ({ value, days }: Values<'value' | 'days'>) =>
    `Em até ${days} dias depois de se cadastrar, cada um verifica a identidade e compra ou vende ${value}\u00a0USDT em criptos por dinheiro.`,
  they_need_to_trade: ({ value, days }: Values<'value' | 'days'>) =>
    `Em até ${days} dias depois de se cadastrar, cada um compra ou vende ${value}\u00a0USDT em criptos por dinheiro.`,
  get_free_coin: ({ coin }: Values<'coin'>) => `Receba seus ${coin}`,
  get_amount_of_dollar_in_coin_for_both: ({ own, other }: Values<'own' | 'other'>) =>
    `${own} para você e ${other} para seu amigo`,
  first_trade_bonus_trade: 'Faça sua primeira negociação',
  first_trade_bonus_paid: 'O bônus entra na sua carteira',
  // amount is the ceiling, not the reward. With percentage 10 and a ceiling of 20 USDT, trading
  // 150 USDT brings 15, while trading 500 would come to 50 and is held at 20.
  first_trade_bonus_share: ({ percentage, amount }: Values<'percentage' | 'amount'>) =>
    `${percentage}% do que você negociar, até ${amount}`,
  first_trade_bonus_up_to: ({ amount }: Values<'amount'>) => `Até ${amount}`,

  // Vouchers
  reward_center_description: 'Seus cupons e o que eles valem.',
  reward_center_list: 'Seus cupons',
  reward_center_valid: 'Válidos',
  reward_center_expired: 'Encerrados',
  reward_center_placeholder: 'Código do cupom',
  apply: 'Adicionar',
  reward_center_use_now: 'Usar',
  reward_center_exp: 'Válido até',
  valid_from: 'Válido a partir de',
  // least is the smallest swap that qualifies and most caps the refund; both include their coin.
  // With percentage 10, least 50 USDT and most 20 USDT, a swap of 40 earns nothing, one of 100
  // earns 10, and one of 300 is cut from 30 to 20.
  reward_center_cashback: ({ percentage, least, most }: Values<'percentage' | 'least' | 'most'>) =>
    `${percentage}% de volta em uma conversão de no mínimo ${least}, até ${most}.`,
  reward_center_brings: ({ amount }: Values<'amount'>) => `${amount} para sua carteira.`,
  reward_center_brought: ({ amount }: Values<'amount'>) => `${amount} na sua carteira.`,
  reward_center_used: 'Você já usou este cupom.',
  reward_center_lapsed: 'Este cupom expirou.',
  reward_center_added: ({ title }: Values<'title'>) => `Adicionado aos seus cupons: ${title}`,
  reward_center_voucher: 'Seu cupom',
  reward_center_none: 'Nenhum cupom ainda. Se você tem um código, adicione acima.',
  reward_center_none_expired: 'Nenhum cupom usado ou vencido.',

  // Cashback of swaps
  cashback_promise: ({ percentage, least }: Values<'percentage' | 'least'>) =>
    `${percentage}% de volta em cada conversão de no mínimo ${least}, enquanto houver saldo.`,
  // The cashback promise holds while money lasts, and this is what remains of it now, so an old
  // amount would mislead the reader.
  cashback_left: ({ amount }: Values<'amount'>) => `Resta agora: ${amount}.`,
  cashback_until: ({ date }: Values<'date'>) => `Termina em ${date}.`,

  // Games
  ongoing: 'Em andamento',
  upcoming: 'Em breve',
  ended: 'Encerrado',
  gamehub_none: 'Nenhum jogo no momento. Volte em breve.',
  gamehub_list: 'Jogos',
  cano_h1_gamehub: 'Central de jogos',
  gamehub_description: 'Pequenos jogos para uma pausa curta.',
};
