/*
 * Holds the Portuguese wording for the promotional screens: the friendship race, the lucky wheel,
 * coupons, the May boxes, the spin page, the handbook, two community pages and the investment
 * contest. A fixed text is a plain string, a text with a gap is a function that receives its
 * values by name, and two contest texts are functions that return VText elements because part of
 * the sentence is bold. No entry branches or keeps state, so the caller decides which text applies
 * and passes values already worded for the reader. Both table imports are type-only and vanish at
 * build time, leaving VText as the one runtime import.
 */
import type { Translated, Values } from '@/i18n/table';
import { VText } from '@/ui/kit/VText';
import type { campaigns as english } from '../en/campaigns';

/**
 * The annotation checks this table against the type of the English one, so a key or a value name
 * has to be changed with that table in view. An entry's shape matters as much as its key: a string
 * is read, while a function has to be called, so turning one into the other also changes the code
 * that uses it. The group comments only help the reader; wheel_subtitle, for instance, sits among
 * the spin texts.
 */
export const campaigns: Translated<typeof english> = {
  // Playing
  request_switch_new_version: 'Atualize o app para jogar este jogo.',

  // Friendship race
  race_title: 'Corrida da amizade',
  race_text:
    'Quando amigos que você convidou convertem, você avança. Quanto mais eles convertem, mais longe você chega.',
  race_swap: 'Converter agora',
  race_rules: 'Como funciona a corrida',
  // Putting the number after a colon avoids having to agree with it: 1 gives "Amigos: 1" and 5
  // gives "Amigos: 5", so no separate singular is needed, and 0 reads correctly too.
  race_friends: ({ count }: Values<'count'>) => `Amigos: ${count}`,
  // The amount is printed exactly as it arrives, with no rounding and no currency added. It should
  // come formatted with its unit, so that "R50" gives "Sua recompensa, na sua carteira: R50".
  race_reward: ({ amount }: Values<'amount'>) => `Sua recompensa, na sua carteira: ${amount}`,

  // Lucky wheel
  wheel_title: 'ROLETA DA SORTE',
  wheel_open: 'Mostrar a roleta',
  wheel_spin: 'Girar a roleta',
  // Whatever is passed lands after the colon as text. If it names several gifts, join them into
  // one string first, because an array inside a template literal is joined by commas without
  // spaces.
  wheel_gifts: ({ gifts }: Values<'gifts'>) => `Presentes na roleta: ${gifts}`,
  wheel_has_turn: 'Você tem um giro hoje.',
  wheel_no_turn: 'Você não tem mais giros por enquanto. Todo dia você ganha um novo.',
  // The percent sign is part of the sentence, so pass 20 and not 0.2 or "20%". With 20 it begins
  // "20% são seus quando sua identidade...". The fixed text spin_part_kyc also states 20% and does
  // not follow this argument, so a change of share means editing that string as well.
  wheel_part_kyc: ({ percent }: Values<'percent'>) =>
    `${percent}% são seus quando sua identidade estiver verificada no nível 2.`,
  // Counterpart of wheel_part_kyc for the share tied to the first sale. With the figures written
  // in spin_part_kyc and spin_part_sale, 20 and 80, the two shares add up to 100, the whole gift.
  // Nothing here checks that sum; it depends on the values passed in.
  wheel_part_sale: ({ percent }: Values<'percent'>) => `${percent}% são seus quando você vender criptos por rands.`,
  // Describes a share as already paid, where the two entries above describe shares still waiting
  // on a condition. The caller has to pick the right one, since the text cannot tell which state a
  // share is in.
  wheel_part_paid: ({ percent }: Values<'percent'>) => `${percent}% estão na sua carteira.`,
  // The sentence supplies both "até" and the full stop, so the value should carry neither a
  // preposition nor closing punctuation. The second sentence warns that the unpaid rest is lost
  // after that moment, which makes this wording fit only while some share is still open.
  wheel_parts_until: ({ time }: Values<'time'>) =>
    `Você tem até ${time}. Depois disso, não pode mais receber o que faltar.`,
  wheel_next_kyc: 'Verificar sua identidade',
  wheel_next_sale: 'Vender criptos por rands',
  solvira_win_gift_title: 'Você ganhou',
  solvira_unlock_des: 'Está na sua carteira.',
  solvira_unlock_reward_now: 'Abrir carteira',

  // Every campaign
  load_more: 'Mostrar mais',
  solvira_register_with_email: 'Criar conta com seu e-mail',

  // Coupons
  coupon_code: 'Código do cupom',
  coupon_code_required: 'Digite o código do seu cupom.',
  coupon_use: 'Usar cupom',
  coupon_use_successfully: 'Cupom usado. O que você ganhou está na sua carteira.',
  coupon_log_in: 'Entre para usar seu cupom',
  // The value follows "até" directly, so it must read well without an article: "sexta-feira" gives
  // "Você pode usar cupons até sexta-feira." Once the campaign has ended, coupon_over is the
  // matching text; this function compares nothing with the clock and would go on announcing a past
  // day.
  coupon_until: ({ date }: Values<'date'>) => `Você pode usar cupons até ${date}.`,
  coupon_over: 'Esta campanha terminou. Os cupons dela não funcionam mais.',
  coupon_rules: 'O que você ganha',
  coupon_video: 'Ver o vídeo',

  // Sell in May
  may_until: ({ date }: Values<'date'>) => `Você pode participar até ${date}.`,
  may_daily: 'Caixas do dia',
  may_trade: 'Caixas por negociações',
  // Same colon form as race_friends, so 1 and 4 both read correctly. Zero gives "Restam para
  // abrir: 0", which is valid wording if the caller chooses to show it.
  may_left: ({ count }: Values<'count'>) => `Restam para abrir: ${count}`,
  // Here the value follows "em" and should be a waiting time, not a point in time: "3 horas" gives
  // "Chegam novas em 3 horas." The feminine "novas" stands for "caixas", as does "nenhuma" in
  // may_last, the text for when no further boxes will come. If the word for the boxes changes,
  // both endings must change too.
  may_next: ({ time }: Values<'time'>) => `Chegam novas em ${time}.`,
  may_over: 'Esta campanha terminou. O que você ganhou foi direto para sua carteira.',
  may_over_without_gifts: 'Esta campanha terminou. Desta vez você não ganhou nada.',
  may_last: 'Não vai chegar mais nenhuma.',
  // Takes two amounts by name, so their order in the call does not matter. Both should be
  // formatted the same way, because the reader compares them: R200 as the least and R150 as traded
  // ends in "no mínimo R200. Você já negociou R150." The words "no mínimo" include the limit
  // itself, so a first trade of exactly R200 counts by this sentence. The comparison is left to
  // the reader; the text stays the same when the second amount is the larger.
  may_for_trades: ({ least, traded }: Values<'least' | 'traded'>) =>
    `Sua primeira negociação com alguém traz uma caixa se for de no mínimo ${least}. Você já negociou ${traded}.`,
  may_open: 'Abrir uma caixa',
  may_gifts: 'Seus presentes',
  may_no_gifts: 'Nenhum ainda. O que você ganha vai direto para sua carteira.',

  // Spin to win
  spin_business_title: 'Receba em criptos',
  spin_to_win: 'Gire e ganhe',
  spin_hero_text: 'Precisa de ZAR já? Converta suas criptos direto em ZAR em 2 segundos.',
  spin_join_community: 'Participe da nossa comunidade',
  spin_activities_title: 'Você tem um negócio ou trabalha em um?',
  spin_activities_text:
    'Seja qual for seu caso, o Vantorix ajuda você a fazer mais com seu dinheiro. Veja as dicas a seguir',
  spin_discover: 'Descobrir agora',
  spin_handbook: 'Manual das criptomoedas',
  spin_trusted_title: 'Eles confiaram em nós',
  spin_trusted_text: 'Estamos muito felizes porque temos clientes felizes.',
  spin_about_title: 'Por que o Vantorix',
  spin_about_1: 'Pouco capital',
  spin_about_1_text: 'Investimento fácil a partir de só 1\u00a0USD',
  spin_about_2: 'App',
  spin_about_2_text: 'Fácil de usar, mesmo para iniciantes',
  spin_about_3: 'Carteira na sua moeda',
  spin_about_3_text: 'Compre e venda direto com a moeda do seu país',
  spin_about_4: 'Fórum',
  spin_about_4_text: 'Muitas notícias e conhecimento de graça',
  spin_about_5: 'Avaliação',
  spin_about_5_text: 'Satisfação de 4.7/5 no Trustpilot',
  spin_about_6: 'Suporte',
  spin_about_6_text: 'Atendimento dedicado 24/7',
  spin_register_email: 'Cadastro em 1 passo com seu e-mail',
  spin_rewards_how: 'Como receber os prêmios',
  spin_no_turn: 'Você não tem mais giros hoje. Volte amanhã e conclua todas as missões abaixo para ganhar',
  spin_step_1: 'Passo 1: Crie uma conta nova',
  spin_step_2: 'Passo 2: Ganhe um giro com um presente sorteado de R70 a R720',
  spin_step_3:
    'Passo 3: Em até 24 horas depois de receber o presente, conclua o KYC nível 2 (obrigatório) e faça sua primeira venda de criptos por ZAR para desbloquear o bônus',
  spin_part_kyc: '*KYC nível 2: desbloqueia 20%',
  spin_part_sale: '*Venda suas criptos por ZAR: desbloqueia 80%',
  wheel_subtitle: 'PRESENTES PARA NOVOS AMIGOS | GIRE E GANHE',
  spin_business_text: 'Seus clientes pagam com o celular. Você recebe o dinheiro na sua carteira.',
  spin_payday_title: 'Invista um pouco a cada salário',
  spin_payday_text: 'Escolha suas criptos e comece com um valor que não vai fazer falta.',
  spin_rand_title: 'Transforme criptos em rands',
  spin_rand_text: 'Veja quanto recebe antes de converter, taxa incluída.',

  // A handbook about coins
  handbook_get: 'Receber o manual',
  handbook_open: 'Abrir o manual',
  phone_is_required: 'Digite seu número de celular.',
  phone_invalid: 'Digite só algarismos, sem espaços nem sinais.',
  solvira_crypto_handbook_op_1: 'Antes de começar',
  solvira_crypto_handbook_op_1_1: 'O que é uma cripto',
  solvira_crypto_handbook_op_1_2: 'Onde as criptos ficam guardadas',
  solvira_crypto_handbook_op_1_3: 'Por que os preços variam',
  solvira_crypto_handbook_op_2: 'Suas primeiras criptos',
  solvira_crypto_handbook_op_2_1: 'Como escolher um anúncio',
  solvira_crypto_handbook_op_2_2: 'Como pagar ao vendedor',
  solvira_crypto_handbook_op_2_3: 'Quanto custa',
  solvira_crypto_handbook_op_3: 'Proteja o que é seu',
  solvira_crypto_handbook_op_3_1: 'Links de acesso e códigos',
  solvira_crypto_handbook_op_3_2: 'Como reconhecer um golpe',
  solvira_crypto_handbook_op_3_3: 'O que é uma disputa',
  solvira_crypto_handbook_op_4: 'Os próximos passos',
  solvira_crypto_handbook_op_4_1: 'Compre um pouco todo mês',
  solvira_crypto_handbook_op_4_2: 'Quando vender',

  // Morvane
  mrv_intro_text: 'Aprenda sobre criptos, ganhe com elas e cresça com pessoas que fazem o mesmo.',
  mrv_activities_title: 'O que você pode fazer',
  mrv_activities_content_post_one: 'Responda a uma pergunta em uma publicação.',
  mrv_activities_title_two: 'Avalie uma publicação',
  mrv_activities_content_post_two: 'Conte aos outros o que você achou.',
  mrv_join_now: 'Participar',
  mrv_comming_soon: 'Em breve',
  mrv_core_value_title: 'Do que se trata',
  mrv_core_values_01_des: 'Entenda o que você compra antes de comprar.',
  mrv_slogan: 'Aprender - Ganhar - Crescer',
  mrv_core_values_01_title: 'Aprender',
  mrv_core_values_02_title: 'Ganhar',
  mrv_core_values_03_title: 'Crescer',
  mrv_core_values_02_des: 'Ganhe com o que você sabe.',
  mrv_core_values_03_des: 'Vá mais longe junto com outras pessoas.',
  mrv_about_op_1: 'Comece com pouco',
  mrv_about_op_1_sub: 'Comece com um valor que não vai fazer falta.',
  mrv_about_op_2: 'Um só app',
  mrv_about_op_2_sub: 'Compre, venda, converta e invista no mesmo lugar.',
  mrv_about_op_3: 'Sua própria moeda',
  mrv_about_op_3_sub: 'Pague e receba no dinheiro do seu país.',
  mrv_about_op_4: 'Fórum',
  mrv_about_op_4_sub: 'Pergunte, responda e leia o que outros aprenderam.',
  mrv_about_op_5: 'Avaliações',
  mrv_about_op_5_sub: 'Veja o que dizem sobre uma pessoa antes de negociar com ela.',
  mrv_about_op_6: 'Suporte',
  mrv_about_op_6_sub: 'Nossa equipe de suporte atende dia e noite.',

  // Solvira
  solvira_confidence: 'Confiança',
  solvira_self_control: 'Autocontrole',
  solvira_earn_money: 'Ganhar dinheiro',
  solvira_intro_desc:
    'Para mulheres que decidem sobre o próprio dinheiro. Aprenda sobre criptos, pergunte, comece com pouco.',
  solvira_join_fb: 'Participe no Facebook',
  solvira_featured_activities: 'Participe',
  solvira_featured_activities_sub_one: 'Cada atividade tem uma publicação no nosso fórum.',
  solvira_featured_activities_sub_two: 'Ela explica como participar.',
  solvira_featured_activities_title: 'Concurso de fotos',
  solvira_content_post_one: 'Mostre em uma foto o que ter seu próprio dinheiro significa para você.',
  solvira_content_post_two_title: 'Conversas ao vivo',
  solvira_content_post_two: 'Mulheres que negociam criptos respondem às suas perguntas.',
  solvira_content_post_three_title: 'A roleta Solvira',
  solvira_content_post_three: 'Como funciona e o que você pode ganhar.',
  solvira_join_now: 'Ver como',
  solvira_core_value: 'O que Solvira defende',
  solvira_core_value_sub: 'Conheça seu dinheiro e decida por si mesma.',
  solvira_core_value_intro_one: 'Conheça as palavras e os passos antes de gastar qualquer coisa.',
  solvira_core_value_intro_two: 'Decida primeiro quanto não vai fazer falta e respeite esse limite.',
  solvira_core_value_intro_three: 'Venda pelo preço que você escolher e saiba a taxa antes.',
  solvira_crypto_handbook: 'Manual sobre criptos',
  solvira_about_op_1: 'Com pouco dinheiro',
  solvira_about_op_1_sub: 'Você escolhe quanto.',
  solvira_about_op_2: 'No seu celular',
  solvira_about_op_2_sub: 'Suas criptos e negociações, onde você estiver.',
  solvira_about_op_3: 'Com seu próprio banco',
  solvira_about_op_3_sub: 'Pague e receba na sua própria moeda.',
  solvira_about_op_4: 'Com outras pessoas',
  solvira_about_op_4_sub: 'Leia e pergunte no nosso fórum.',
  solvira_about_op_5: 'Com quem você escolher',
  solvira_about_op_5_sub: 'Leia primeiro as avaliações da pessoa.',
  solvira_about_op_6: 'Com ajuda',
  solvira_about_op_6_sub: 'Nossa equipe de suporte atende dia e noite.',

  // Investment contest
  investment_contest_title: 'Concurso de investimentos',
  // Returns elements instead of a string because the bold words sit inside the sentence. It takes
  // no values but must still be called; React does not render a bare function given as a child.
  // JSX joins the wrapped lines with one space, so "Por conta" and "própria" stay apart, but a
  // line break directly beside a bold tag would drop the space there. The non-breaking space keeps
  // the amount and USD on one line.
  investment_contest_banner_program_describe: () => (
    <VText>
      <VText>
        Aceite os desafios do nosso concurso de negociação de criptos <VText bold>sem nenhum capital</VText>. Por conta
        própria ou em equipe, você pode ganhar <VText bold>um prêmio real de mais de 4,000&nbsp;USD!</VText>
      </VText>
    </VText>
  ),
  // A shorter version of the same offer, built the same way. The comma and the words between the
  // two amounts stay outside the bold tags, so only the figures stand out. The prize of 4,000 is
  // written out here and in the entry above, so both need editing if it changes.
  investment_contest_banner_program_get_more: () => (
    <VText>
      <VText>
        Invista <VText bold>0&nbsp;USD</VText>, ganhe mais de <VText bold>4,000&nbsp;USD</VText>
      </VText>
    </VText>
  ),
  investment_contest_banner_program_join: 'Inscrever-se',
  // The value follows "em" and the sentence adds the full stop, so pass the day alone. It states
  // the end as a fact without checking it, which leaves the caller to use it only after the
  // contest has closed.
  investment_contest_over: ({ date }: Values<'date'>) => `Este concurso terminou em ${date}.`,
  investment_contest_next: 'Você pode se inscrever no próximo.',
  investment_contest_capital: 'Sem dinheiro próprio',
  investment_contest_capital_text: 'Todos começam com o mesmo valor. Ninguém precisa pagá-lo.',
  investment_contest_profit: 'Vence quem tiver o maior lucro em porcentagem',
  investment_contest_profit_text: 'Cada semana tem suas próprias classificações, para pessoas e para equipes.',
  investment_contest_risk: 'Antes de negociar com seu próprio dinheiro',
  investment_contest_risk_text:
    'Os preços caem tão rápido quanto sobem. O que deu certo em um concurso pode custar seu dinheiro depois.',
  investment_contest_rule: 'Regras',
  investment_contest_rule_participants: 'Quem pode participar',
  investment_contest_rule_participants_condition: 'qualquer pessoa com uma conta Vantorix, sozinha ou em equipe',
  investment_contest_rule_registration_period: 'Prazo de inscrição',
  // Starts in lower case and has no full stop because it is a fragment, made to complete the label
  // "Prazo de inscrição". The text on who can take part is written the same way, so the rules read
  // alike.
  investment_contest_rule_time_registration: ({ date }: Values<'date'>) => `até ${date}`,
  investment_contest_rule_learn_more: 'Todas as regras',
  investment_contest_boards: 'Classificações',
  investment_contest_no_boards: 'A primeira semana ainda não começou.',
  investment_contest_board_users: 'Pessoas',
  investment_contest_board_teams: 'Equipes',
  investment_contest_board_name: 'Nome',
  investment_contest_board_members: 'Membros',
  investment_contest_board_profit: 'Lucro',
  investment_contest_team_challenge: 'Desafio em equipe',
  investment_contest_team_challenge_challenge: 'O que fazer',
  investment_contest_team_challenge_reward: 'O que sua equipe ganha',
  investment_contest_team_challenge_invite_friend: 'Convide um amigo para a equipe',
  investment_contest_team_challenge_profit: ' (lucro)',
  investment_contest_team_challenge_join_now: 'Inscrever-se com sua equipe',
  investment_contest_partner: 'Parceiros',
  investment_contest_about_us: 'Sobre o Vantorix',
  investment_contest_about_us_established: 'Desde 2014, as pessoas negociam criptos entre si aqui.',
  investment_contest_about_us_trading_platform:
    'As criptos do vendedor ficam bloqueadas até o pagamento ser confirmado.',
  investment_contest_about_us_join_now: 'Inscrever-se agora',
};
