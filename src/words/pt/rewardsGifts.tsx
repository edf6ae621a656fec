/*
 * Holds Portuguese texts for games, invitation rewards, distributor material and lucky draws,
 * including those that need bold type, links or line breaks. Entries come in three forms: plain
 * strings, functions that return a string, and functions that return markup. String functions
 * declare their inputs as Values and markup functions with inputs declare them as Nodes. The
 * distinction matters because a React element placed in a template literal would print as '[object
 * Object]'. Nothing is computed from the inputs, and the caller decides which variant to show.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, VText } from '@/ui/markup';
import { marketingEmail } from '@/ui/markup/addresses';
import type { rewardsGifts as english } from '../en/rewardsGifts';

/**
 * Markup entries are functions even without parameters, so their elements, and the marketing
 * address one of them reads, are produced when the entry is called and not at module load. That
 * address is used for both link target and link text, which keeps the two equal.
 */
export const rewardsGifts: Translated<typeof english> = {
  // Games
  game_unknown: 'Não encontramos este jogo',
  game_refused: 'Você não pode jogar este jogo no momento. Tente de novo mais tarde.',

  // Inviting friends
  new_referral_terms_2: () => (
    <VText>
      Você só ganha comissão por amigos que:{'\n'} - compram criptos com "Comprar no melhor anúncio" ou pela lista de
      anúncios da página "Mercado"{'\n'} - compram criptos com a moeda do país deles usando "Conversão a preço de
      mercado" <VText italic>(sem comissão em "Conversão pelo seu preço")</VText>.
    </VText>
  ),
  rate_app_popup_title: 'Está gostando do Vantorix?',
  rate_app_text: 'Sua avaliação ajuda outras pessoas a escolher. Leva um minuto.',
  rate_app_text_in_za: 'Sua avaliação ajuda outras pessoas na África do Sul a escolher. Leva um minuto.',
  review_now: 'Escrever uma avaliação',
  // The 200 DOGE and the 40% are fixed in the text, so a changed offer means editing this entry.
  // JSX drops a line break together with the spaces around it, which is why {' '} follows 'e';
  // without it the words would run together as 'emais'.
  referral_reward_description: () => (
    <VText>
      Convide um amigo agora e ganhe <VText bold>200&nbsp;DOGE de graça</VText>&nbsp;e{' '}
      <VText bold>mais de 40% de comissão para sempre!</VText>
    </VText>
  ),
  referral_reward_one_time_at_two_btc: ({ amount }: Nodes<'amount'>) => (
    <VText>
      Receba <VText bold>{amount}</VText> quando seu amigo tiver negociado 2&nbsp;BTC.
    </VText>
  ),
  referral_reward_twenty_percent_in_one_year: () => (
    <VText>
      Ganhe na hora <VText bold>20%</VText>&nbsp;do que o Vantorix recebe de todas as pessoas que você traz, direta ou
      indiretamente.
    </VText>
  ),
  // The single amount is shown twice, so both people are promised the same sum, coin included.
  // With 5 USDT and maxTimes 3, the friend's first three trades bring each side 5 USDT apiece, 15
  // in total.
  referral_reward_two_sides: ({ amount, maxTimes }: Nodes<'amount' | 'maxTimes'>) => (
    <VText>
      Ganhe na hora <VText bold>{amount}</VText>&nbsp;para você e <VText bold>{amount}</VText>&nbsp;para seu amigo em
      cada uma das primeiras <VText bold>{maxTimes}</VText>&nbsp;negociações dele.
    </VText>
  ),
  // The small print for the two-sided reward: pass the same maxTimes to both. The limit applies
  // per friend, not to the inviter as a whole.
  referral_terms_two_sides: ({ maxTimes }: Nodes<'maxTimes'>) => (
    <VText>
      Você pode receber este bônus até <VText bold>{maxTimes} vezes</VText>&nbsp;por amigo. Podemos recusá-lo se
      percebermos uma tentativa de fraude.
    </VText>
  ),
  invitation_email_sent: ({ email }: Values<'email'>) => `Enviamos seu convite para ${email}.`,
  // Opens with an infinitive and has no full stop, so it reads as an item in a list of tasks. The
  // volume is a bare number, as USDT is in the text.
  what_your_friend_need_to_do_kyc_level_1_description: ({
    requiredTradeVolumeInUsdt,
    days,
  }: Values<'requiredTradeVolumeInUsdt' | 'days'>) =>
    `Verificar um celular e comprar ou vender no mínimo ${requiredTradeVolumeInUsdt}\u00a0USDT em criptos por dinheiro, em até ${days} dias depois de se cadastrar`,
  // Takes the same arguments as the level 1 entry, with an identity check in place of the phone.
  what_your_friend_need_to_do_kyc_level_2_description: ({
    requiredTradeVolumeInUsdt,
    days,
  }: Values<'requiredTradeVolumeInUsdt' | 'days'>) =>
    `Passar pela verificação de identidade e comprar ou vender no mínimo ${requiredTradeVolumeInUsdt}\u00a0USDT em criptos por dinheiro, em até ${days} dias depois de se cadastrar`,
  coin_rewards_given: ({ coin }: Values<'coin'>) => `Recompensas pagas em ${coin}`,

  // Distributors
  advertisement_assets_description: () => (
    <VText>
      Logotipos e imagens para divulgar o Vantorix. Precisa de outra coisa? Escreva para{' '}
      <ExternalLink href={`mailto:${marketingEmail()}`}>{marketingEmail()}</ExternalLink>.
    </VText>
  ),

  // Lucky draws
  lucky_trade_due_date: ({ campaign_name, due_date }: Values<'campaign_name' | 'due_date'>) =>
    `${campaign_name} termina em ${due_date}`,
  lucky_trade_congrats: 'Parabéns',
  // The ten numbered gift texts take the same two values, so they are interchangeable. amount must
  // include its coin, and due_date is the end of the draw, not a deadline for claiming the gift.
  lucky_trade_coin_gift1: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `${amount} na sua carteira. O sorteio vai até ${due_date}.`,
  lucky_trade_coin_gift2: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Você ganhou ${amount}. Já está na sua carteira. O sorteio vai até ${due_date}.`,
  lucky_trade_coin_gift3: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Mais ${amount}, só para você. Os sorteios continuam até ${due_date}.`,
  lucky_trade_coin_gift4: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Hoje é seu dia de sorte: você ganhou ${amount}. O sorteio termina em ${due_date}.`,
  lucky_trade_coin_gift5: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Um pequeno agradecimento nosso: ${amount}. Os próximos presentes são sorteados até ${due_date}.`,
  lucky_trade_coin_gift6: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `${amount} entraram na sua carteira. O sorteio termina em ${due_date}.`,
  lucky_trade_coin_gift7: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Você ganhou ${amount}. Seus amigos também podem ganhar, até ${due_date}.`,
  lucky_trade_coin_gift8: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Você ganhou ${amount}. Os sorteios continuam até ${due_date}.`,
  lucky_trade_coin_gift9: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Você ganhou ${amount}. Os próximos presentes são sorteados até ${due_date}.`,
  lucky_trade_coin_gift10: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Este é por nossa conta: ${amount}. Seus amigos também podem ganhar, até ${due_date}.`,
  lucky_trade_good_luck_next_time1: ({ username }: Values<'username'>) =>
    `Sem presente desta vez, ${username}. O próximo sorteio é uma nova chance.`,
  lucky_trade_good_luck_next_time3: ({ username }: Values<'username'>) =>
    `Sem presente desta vez, ${username}. Talvez o próximo sorteio traga um.`,
  lucky_trade_good_luck_next_time4: ({ username }: Values<'username'>) =>
    `Não foi desta vez, ${username}. Mais sorte no próximo sorteio.`,
  lucky_trade_good_luck_next_time5: ({ username }: Values<'username'>) =>
    `Sem presente hoje, ${username}. Talvez na próxima.`,
  lucky_trade_good_luck_next_time6: ({ username }: Values<'username'>) =>
    `Os presentes foram para outras pessoas desta vez, ${username}. O próximo pode ser seu.`,
  lucky_trade_good_luck_next_time7: ({ username }: Values<'username'>) =>
    `Outras pessoas tiveram mais sorte desta vez, ${username}. Na próxima, pode ser você.`,
  lucky_trade_good_luck_next_time8: ({ username }: Values<'username'>) =>
    `Nada ganho, nada perdido, ${username}. O próximo sorteio é outra chance.`,
  lucky_trade_good_luck_next_time9: ({ username }: Values<'username'>) =>
    `Este sorteio não tinha nada para você, ${username}. Obrigado por estar aqui.`,
  lucky_trade_good_luck_next_time10: ({ username }: Values<'username'>) =>
    `Este não trouxe presente, ${username}. O próximo pode trazer.`,
  lucky_trade_good_luck_next_time11: ({ username }: Values<'username'>) =>
    `Um sorteio calmo hoje, ${username}. Boa sorte no próximo.`,
  lucky_trade_good_luck_next_time12: ({ username }: Values<'username'>) =>
    `Obrigado por participar, ${username}. Até o próximo sorteio.`,
  // Differs from the other numbered consolation texts: this one returns markup, and number 13
  // below is a plain string without a name. Code that picks a variant by number has to handle all
  // three forms.
  lucky_trade_good_luck_next_time2: ({ username }: Nodes<'username'>) => (
    <VText>
      Oi, <VText bold>{username}</VText>: sem presente desta vez. O próximo sorteio é outra chance. #Pellucor
    </VText>
  ),
  lucky_trade_good_luck_next_time13: 'Sem presente desta vez. Sua próxima negociação participa de novo. #Pellucor',
  // 'A partir de' makes the minimum inclusive: with 10, a trade of 10 USDT enters the draw and one
  // of 9.99 does not. Of the four variants, this one also needs username.
  lucky_trade_trade_more1: ({ min_volume_usdt, username }: Nodes<'min_volume_usdt' | 'username'>) => (
    <VText>
      <VText bold>{username}</VText>, o universo quer que você saiba: só valores a partir de{' '}
      <VText bold>{min_volume_usdt}&nbsp;USDT</VText>&nbsp;participam do sorteio. #Pellucor
    </VText>
  ),
  lucky_trade_trade_more2: ({ min_volume_usdt }: Nodes<'min_volume_usdt'>) => (
    <VText>
      Este valor foi pequeno demais para o sorteio. O universo dá seus presentes para valores a partir de{' '}
      <VText bold>{min_volume_usdt}&nbsp;USDT</VText>. #Pellucor
    </VText>
  ),
  // The non-breaking space opening the last text line is the only gap before 'têm', because JSX
  // discards the line break ahead of it.
  lucky_trade_trade_more3: ({ min_volume_usdt }: Nodes<'min_volume_usdt'>) => (
    <VText>
      Desta vez você não participou do sorteio. Valores a partir de <VText bold>{min_volume_usdt}&nbsp;USDT</VText>
      &nbsp;têm chance de ganhar algo especial. #Pellucor
    </VText>
  ),
  lucky_trade_trade_more4: ({ min_volume_usdt }: Nodes<'min_volume_usdt'>) => (
    <VText>
      Quase! Faça sua próxima negociação de pelo menos <VText bold>{min_volume_usdt}&nbsp;USDT</VText>, e um presente
      especial pode ser seu. #Pellucor
    </VText>
  ),
  trade_more_for_more_gift: 'Negocie mais, ganhe mais presentes',
  reward_center_use: 'Usar',
  reward_center_use_later: 'Usar depois',
};
