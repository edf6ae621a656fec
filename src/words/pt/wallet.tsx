/*
 * Supplies the Portuguese wording for a wallet of cryptos and national currencies, from balances
 * and transfers to fees and amount checks. It is one constant object with no state and no calls
 * between entries: a caller picks a key and gets either finished text or a function to fill in.
 * Functions typed with Values put their values into a template and return a string, while those
 * typed with Nodes return a VText element, since their parts may be markup. No entry formats,
 * rounds or checks what it receives, so amounts, units and times must arrive ready to read.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { VText } from '@/ui/markup';
import type { wallet as english } from '../en/wallet';

/**
 * The English table is brought in with import type, which is erased when the code is built, so its
 * texts are not loaded from here. Keys and the value names inside Values and Nodes are what
 * callers rely on; only the Portuguese wording is free to change. A value passed under another
 * name would be undefined at run time, and a template string would print the word undefined in the
 * sentence.
 */
export const wallet: Translated<typeof english> = {
  // Wallets and their actions
  wallets: 'Carteiras',
  dashboard_menu_wallet: 'Carteiras',
  coin_name: 'Moeda',
  action: 'Ação',
  available: 'Disponível',
  frozen: 'Bloqueado',
  detail: 'Detalhes',
  dashboard_swap: 'Converter',
  supply: 'Emprestar',
  mine_kovra: 'Minerar',
  rewards: 'Recompensas',
  amount_other_coin: 'Escolher outra cripto',
  view_balance: 'Ver seu saldo',
  hide_zero_balances: 'Ocultar vazias',
  swap_to: 'Converter em',
  wallet_all_coins: 'Todas as criptos',
  wallet_total: 'Seu saldo total',
  wallet_own_offers: 'Meus anúncios',
  wallet_other_coin: 'Mostrar em outra cripto',
  wallet_show_balances: 'Mostrar saldos',
  wallet_hide_balances: 'Ocultar saldos',
  wallet_last_day: 'Últimas 24 horas:',
  wallet_liability: 'Você deve',
  wallet_nothing_yet: 'Ainda não há nada aqui. As criptos que você comprar ou receber vão aparecer aqui.',
  wallet_buy_first: 'Comprar suas primeiras criptos',
  wallet_none_found: 'Nenhuma moeda encontrada',
  wallet_not_loaded: 'Não conseguimos carregar seus saldos. Confira sua conexão e tente de novo.',
  wallet_partly_loaded:
    'Não conseguimos carregar todos os seus saldos, então não podemos mostrar o total. Tente de novo em um minuto.',
  wallet_prices_missing: 'Faltam alguns preços atuais, então não podemos mostrar o total.',
  // Covers balances that are still shown although newer ones failed to load, whereas
  // wallet_not_loaded is for having none to show. The time follows "de", so it has to read well
  // there: "14:05" gives "Estes saldos são de 14:05."
  wallet_not_current: ({ time }: Values<'time'>) =>
    `Estes saldos são de ${time}. Não conseguimos carregar os mais novos.`,
  recent_coin_addresses: ({ coin }: Values<'coin'>) => `Endereços recentes de ${coin}`,
  coin_detail_project: 'Ir para o projeto',
  coin_detail_learn_and_earn: 'Aprender e ganhar:',
  // The currency stands after "em" without an article, so a bare code fits: "BRL" ends the
  // sentence as "sua carteira em BRL."
  account_verification_is_required_to_use_fiat: ({ currency }: Values<'currency'>) =>
    `Verifique sua identidade para usar sua carteira em ${currency}.`,
  // JSX drops the line break and indentation after the opening quote, so the quotes sit tight
  // around the bold part: ABC shows as 'ABC'. A space added there would appear inside the quotes,
  // in the very text the user has to write by hand.
  request_unblock_balance_message: ({ handWrittenContent }: Nodes<'handWrittenContent'>) => (
    <VText>
      Para desbloquear seu saldo, tire uma selfie segurando seu documento e uma folha de papel em que você escreveu '
      <VText bold>{handWrittenContent}</VText>'.
    </VText>
  ),
  unblock_title: 'Desbloquear seu saldo',
  unblock_selfie_required: 'Adicione sua selfie.',
  unblock_note: 'Mais alguma coisa que devemos saber? (opcional)',
  unblock_send: 'Enviar pedido',
  unblock_sent: 'Recebemos seu pedido. Vamos analisar sua foto e responder por e-mail.',

  // Money of countries
  money_vnd: 'Dong vietnamita',
  money_ngn: 'Naira nigeriana',
  money_zar: 'Rand sul-africano',
  money_kes: 'Xelim queniano',
  money_ves: 'Bolívar venezuelano',
  money_inr: 'Rupia indiana',
  money_idr: 'Rupia indonésia',
  money_php: 'Peso filipino',
  money_khr: 'Riel cambojano',
  money_lak: 'Kip laosiano',
  money_thb: 'Baht tailandês',
  money_gbp: 'Libra esterlina',
  money_usd: 'Dólar americano',

  // Deposit coins
  deposit_network_notice:
    'Escolha a rede pela qual você vai enviar. Criptos enviadas por qualquer outra rede serão perdidas.',
  withdrawal_network_notice: 'Escolha uma rede que o endereço de destino aceite.',
  deposit_network_question: 'Por qual rede você vai enviar?',
  deposit_same_network:
    'Na carteira de onde você envia, escolha esta mesma rede. Criptos enviadas por qualquer outra rede serão perdidas.',
  // This is a normal state, not an error: no address exists yet for this coin on the chosen
  // network, and create_address labels the way on. A failed request has its own text,
  // deposit_address_not_loaded.
  deposit_no_address: ({ coin }: Values<'coin'>) => `Você ainda não tem um endereço de ${coin} nesta rede.`,
  deposit_address_not_loaded: 'Não conseguimos carregar seu endereço. Tente de novo daqui a pouco.',
  // "Dos seus" and "Eles" agree with each other as masculine plural, so changing one means
  // changing the other. The promise that the page may be closed holds only while deposits are
  // credited without it being open.
  deposit_is_watched: ({ coin }: Values<'coin'>) =>
    `Estamos acompanhando a chegada dos seus ${coin}. Eles aparecem na sua carteira automaticamente, então você pode fechar esta página.`,
  // First of two stages: the deposit has been seen but the network is still confirming it. The
  // sentence has no place for a coin name, so amount must bring its own unit, as in "0.5 BTC a
  // caminho."
  deposit_on_its_way: ({ amount }: Values<'amount'>) => `${amount} a caminho. A rede está confirmando.`,
  // Second stage, for when the coins are in the wallet. Showing it before confirmation would
  // contradict deposit_on_its_way, which says that the network is still at work.
  deposit_has_arrived: ({ amount }: Values<'amount'>) => `${amount} chegaram à sua carteira.`,
  your_deposits: 'Seus depósitos',
  coin_address_of: ({ coin }: Values<'coin'>) => `Seu endereço de ${coin}`,
  // Longer form of coin_address_of for places where the network must be named too. It matters
  // because, as deposit_network_notice warns, coins sent over a different network are lost.
  coin_address_on: ({ coin, network }: Values<'coin' | 'network'>) => `Seu endereço de ${coin} na rede ${network}`,
  copy_address: 'Copiar o endereço',
  create_address: 'Criar endereço',
  new_address: 'Novo endereço',
  old_addresses_work: 'Seus endereços anteriores continuam funcionando.',
  scan_address_elsewhere: 'Vai enviar de outro aparelho? Leia este código com ele.',
  destination_tag_needed:
    'Na carteira de onde você envia, digite este número no campo tag ou memo. Sem ele, suas criptos não vão chegar.',
  // A short label without a full stop, and without a unit of its own: min has to be something like
  // "0.001 BTC", since a bare 0.001 would leave the coin unsaid.
  network_min_deposit: ({ min }: Values<'min'>) => `No mínimo ${min}`,
  network_fee: ({ fee }: Values<'fee'>) => `Taxa: ${fee}`,
  network_closed: 'Indisponível no momento',
  network_of_other_address: 'O endereço não é desta rede',
  your_coin_wallet: ({ coin }: Values<'coin'>) => `Sua carteira em ${coin}`,
  // The same min node is placed twice, so it must be something that can be rendered in two spots.
  // The non-breaking space after the second one keeps "não" on the same line as the amount. The
  // line break before "creditado" collapses to one ordinary space, so reflowing the source there
  // does not alter the text. An amount equal to min is accepted by this wording; only what lies
  // below it is neither credited nor returned.
  deposit_min: ({ min }: Nodes<'min'>) => (
    <VText>
      Deposite no mínimo <VText bold>{min}</VText>. Um depósito abaixo de <VText bold>{min}</VText>&nbsp;não será
      creditado nem devolvido.
    </VText>
  ),
  cancel_withdrawal: 'Cancelar saque',
  cancel_withdrawal_question: 'Cancelar este saque?',
  cancel_withdrawal_result: 'O que ainda não foi enviado fica na sua carteira e volta a ficar disponível.',
  cancel_withdrawal_confirm: 'Cancelar o saque',
  cancel_withdrawal_keep: 'Manter o saque',
  no_deposits: 'Nenhum depósito ainda',
  to: 'Para',
  created_at: 'Data',

  // Withdraw coins
  withdraw_to_address: 'Para um endereço',
  withdraw_to_address_description: 'Sua carteira em outro lugar ou a de outra pessoa',
  withdraw_to_user: 'Para um usuário do Vantorix',
  withdraw_to_user_description: 'Pelo nome de usuário, na hora e de graça',
  withdraw_coin_title: ({ coin }: Values<'coin'>) => `Sacar ${coin}`,
  address: 'Endereço',
  destination_tag: 'Memo/Tag',
  fee: 'Taxa',
  fees_free: 'grátis',
  // The value is named COIN in capitals, unlike the coin of neighbouring entries. Names are
  // case-sensitive, so passing coin instead would print "Taxa de saque (undefined)".
  withdrawal_fee: ({ COIN }: Values<'COIN'>) => `Taxa de saque (${COIN})`,
  button_submit: 'Continuar',
  network_auto_match_notice: 'Encontramos a rede deste endereço.',
  network_manual_match_required: 'Escolha a rede deste endereço. Se não tiver certeza, pergunte a quem vai receber.',
  network_restricted_messsage: 'Esta rede não está disponível no momento. Escolha outra ou tente de novo mais tarde.',
  network_congestion_exclamation: 'Esta rede está congestionada',
  network_congestion_warning: 'Suas criptos podem levar algumas horas para chegar.',
  i_got_it: 'Entendi',
  withdrawal_you_receive: 'O destinatário recebe',
  withdraw_to: 'Para',
  receiver_name: 'Destinatário',
  receiver_name_not_found: 'Não encontramos ninguém neste endereço. Confira e tente de novo.',
  donate_message_title: 'Mensagem',
  donate_phone_number_warning: 'Confira o número de celular. O dono desse número pode resgatar as criptos.',
  do_not_withdraw_to_crowdfund_or_ico:
    'Não envie criptos direto para uma campanha de financiamento coletivo ou venda de tokens. Você não vai receber os tokens.',
  dashboard_wallets_coin_withdraw_confirm_yes: 'Confirmar',
  withdrawal_what_follows: 'Em seguida, podemos pedir um código. Se não pedirmos, as criptos saem na hora.',
  disclaimer: 'Atenção',
  derivative_disclaimer_body:
    'Você está enviando criptos para uma corretora externa de derivativos. Você pode perder tudo o que colocar, e o Vantorix não pode recuperar para você.',
  derivatives_disclaimer_read_and_agreed: 'Li isto e aceito o risco',
  give_coin_gift_req_success: 'Seu presente foi enviado.',
  lucky_gift_not_confirmed_warning: 'Este presente só é enviado depois que você o confirma',
  withdraw_to_any_address: 'Qualquer endereço',
  withdraw_to_derivatives: 'Corretora de derivativos',
  withdraw_lucky_money: 'Presente',
  withdraw_voucher: 'Cupom',
  withdraw_voucher_description: 'Enviamos um código para seu e-mail. Quem digitar o código recebe as criptos.',
  withdrawal_address_paste: 'Cole ou leia o endereço',
  withdrawal_network_missing: 'Escolha a rede.',
  withdrawal_saved_address_missing: 'Escolha um dos seus endereços salvos.',
  // Gives no exact cause, so it can serve for a cut-off address as well as for one that cannot
  // take this coin. An empty network choice is worded separately in withdrawal_network_missing.
  withdrawal_address_wrong: ({ coin }: Values<'coin'>) =>
    `Não podemos enviar ${coin} para este endereço. Confira se ele está completo ou use outro.`,
  withdrawal_address_not_as_pasted: 'Este não é o endereço que você colou. Você colou:',
  withdrawal_address_restore: 'Usar este',
  withdrawal_other_address: 'Outro endereço',
  withdrawal_save_address: 'Salvar este endereço',
  withdrawal_amount_too_large: ({ most, currency }: Values<'most' | 'currency'>) =>
    `Você pode enviar até ${most}\u00a0${currency}.`,
  // For a balance that cannot meet the minimum, so no amount would pass. The values differ in
  // form: most is joined to currency here, while minimum must carry its own unit. With most
  // "0.0004", currency "BTC" and minimum "0.001 BTC", it says that up to 0.0004 BTC can be sent
  // but a withdrawal starts at 0.001 BTC.
  withdrawal_most_below_minimum: ({ most, currency, minimum }: Values<'most' | 'currency' | 'minimum'>) =>
    `Você pode enviar até ${most}\u00a0${currency}. O saque mínimo é de ${minimum}.`,
  // The limit is counted in worth, not in coins, hence "o equivalente a": left should be a sum of
  // money with its unit, such as "250 USD". It is what remains after earlier withdrawals, not the
  // size of the limit.
  withdrawal_over_daily_limit: ({ left }: Values<'left'>) =>
    `O limite vale para cada 24 horas. Agora você ainda pode enviar o equivalente a ${left} em criptos.`,
  // Same sentence as the second half of withdrawal_most_below_minimum and
  // amount_balance_below_minimum, so change the three together to keep the wording alike. An
  // amount of exactly minimum is allowed.
  withdrawal_least: ({ minimum }: Values<'minimum'>) => `O saque mínimo é de ${minimum}.`,
  withdrawal_needs_phone_number: 'Você precisa disso para enviar criptos. Leva um minuto.',
  withdrawal_left_today: 'Restante do seu limite de 24 horas',
  receiver_is_you: 'Este é você. Digite outra pessoa.',
  withdrawal_arrives: 'Chega',
  // Blocks both withdrawing and sending, and time is the end of the block, not its start or its
  // length. It follows "até", so "18:30" reads well while a duration such as "3 horas" would
  // change the meaning.
  money_stopped: ({ time }: Values<'time'>) =>
    `Algo que protege sua conta foi alterado. Por segurança, você não pode sacar nem enviar nada até ${time}.`,
  withdrawal_checked_again: 'Você pode conferir tudo mais uma vez antes do envio.',
  withdrawal_limits: 'Limites',
  withdrawal_limits_text: 'Para um endereço, você precisa enviar pelo menos este valor. Para pessoas, não há mínimo.',
  destination_tag_wrong: 'Este Memo/Tag não existe. Ele é um número até 4294967295.',
  withdrawal_without_tag:
    'Não há Memo/Tag. Se você recebeu um junto com o endereço, volte e digite-o, ou suas criptos podem se perder.',
  scan_address: 'Ler um código QR',
  scan_address_guide: 'Aponte a câmera para o código QR do endereço.',
  // Confirms that the typed username belongs to somebody before anything is sent;
  // receiver_username_unknown is the answer when nobody has it. The name opens the sentence and is
  // shown exactly as passed, without a capital being added.
  receiver_found: ({ username }: Values<'username'>) => `${username} está no Vantorix.`,
  receiver_username_unknown: 'Ninguém tem este nome de usuário. Confira com quem vai receber.',
  receiver_username_wrong: 'Digite o nome de usuário de quem vai receber.',
  receiver_phone_number_wrong: 'Digite o número de celular completo.',
  receiver_username_or_email: 'Nome de usuário ou e-mail',
  receiver_username_or_email_wrong: 'Digite o nome de usuário ou o e-mail de quem vai receber.',

  // Coins that were sent
  sent_coin_unconfirmed_note:
    'Nada sai da sua carteira até você confirmar. Sem confirmação em 30 minutos, o envio é cancelado.',
  sent_coin_signing: 'Enviando',
  sent_coin_signing_note: 'Estamos entregando suas criptos à rede.',
  sent_coin_on_its_way: 'A caminho',
  sent_coin_on_its_way_note: 'A rede está confirmando. Você pode fechar esta página.',
  sent_coin_arrived: 'Enviado',
  sent_coin_back_note: 'As criptos voltaram para sua carteira.',
  sent_gift_waits: 'Aguardando resgate',
  sent_gift_waits_note: 'Se ninguém resgatar em até uma semana após o envio, as criptos voltam para você.',
  sent_gift_claimed: 'Resgatado',
  sent_gift_unclaimed: 'Não resgatado',
  sent_coin_total: 'Sai da sua carteira',
  sent_coin_hash: 'Transação',

  // Saved addresses
  manage_saved_addresses: 'Gerenciar endereços salvos',
  create_saved_address: 'Salvar endereço',
  create_saved_address_successfully: 'O endereço foi salvo.',
  // Here the value is called address_name, while saved_address_delete_text takes the same kind of
  // label as name, so the two calls cannot share one argument object as it is.
  delete_saved_address_successfully: ({ address_name }: Values<'address_name'>) => `${address_name} foi excluído.`,
  saved_addresses_none: 'Você ainda não salvou um endereço para esta cripto.',
  saved_address_code: 'Para salvar o endereço, digite o código do seu app autenticador',
  saved_address_wrong_code: 'O código não estava certo, então o endereço não foi salvo.',
  saved_address_failed:
    'Não conseguimos salvar o endereço. Isso não afeta as criptos que você está enviando. Para conferir, vá a Configurações > Endereços salvos.',
  saved_address_coin: 'Cripto',
  saved_address_choose_coin: 'Escolha uma cripto',
  saved_address_name: 'Nome',
  saved_address_name_example: 'Por exemplo, Minha outra carteira',
  saved_address_tag_info: 'Você recebeu um Memo/Tag com o endereço? Digite aqui, ou suas criptos podem se perder.',
  saved_address_delete: 'Excluir este endereço?',
  // Body for the question in saved_address_delete. The second sentence keeps two things apart:
  // deleting removes only the list entry and does not stop a withdrawal already under way.
  saved_address_delete_text: ({ name }: Values<'name'>) =>
    `${name} sai da sua lista. As criptos que já estão a caminho chegam mesmo assim.`,
  saved_address_every_coin: 'Todas as criptos',
  universal_address_title: 'Um endereço para todas as criptos da rede',
  universal_address_content:
    'Este endereço aparece para todas as criptos da rede dele. Antes de enviar uma cripto, confira se ela pode ser recebida nele.',
  withdrawal_whitelist: 'Sacar só para endereços salvos',
  withdrawal_whitelist_on:
    'Com isto ativado, você só pode sacar criptos para seus endereços salvos e não pode enviar presentes.',
  withdrawal_whitelist_off: 'Com isto desativado, suas criptos podem ir para qualquer endereço.',
  withdrawal_whitelist_reason:
    'Com isto ativado, nem quem conseguir entrar na sua conta pode enviar suas criptos para um endereço próprio.',
  withdrawal_whitelist_more: 'O que muda?',
  withdrawal_whitelist_setting_notice_title: 'Com isto ativado:',
  withdrawal_whitelist_setting_notice_message_1: 'Você só pode sacar criptos para seus endereços salvos.',
  withdrawal_whitelist_setting_notice_message_2:
    'Nas 24 horas depois de salvar um endereço novo, você não pode sacar nem enviar dinheiro ou criptos.',

  // History
  coin_wallet_deposit: 'Depósitos',
  coin_wallet_withdrawal: 'Saques',
  coin_withdrawal: 'Saques',
  coin_gift: 'Presentes',
  changes: 'Movimentações',
  latest_deposits_and_withdrawals: 'Entradas e saídas',
  no_changes: 'Nenhuma movimentação ainda',
  // Returns an element rather than a string because downloadType may be markup, for example a
  // link; a template string would turn an element into "[object Object]". The result therefore
  // cannot go where only text is accepted, such as a title attribute.
  download_all_withdrawals: ({ downloadType }: Nodes<'downloadType'>) => <VText>Tudo em {downloadType}</VText>,
  // Narrower choice than download_all_withdrawals: unfinished withdrawals are left out. The space
  // before downloadType survives because both stand on one source line; breaking the line between
  // them would make JSX drop it.
  download_completed_withdrawals: ({ downloadType }: Nodes<'downloadType'>) => (
    <VText>Só os concluídos em {downloadType}</VText>
  ),
  withdrawal_completion_time: 'Tempo que levou:',
  withdrawal_processing_time: 'Tempo até agora:',
  no_coin_withdrawals: 'Nenhum saque ainda',
  no_coin_gifts: 'Nenhum presente ainda',
  // The receiver can be any readable text, such as a username or an address, because "Para" needs
  // no article and no agreement with what follows.
  history_sent_to: ({ receiver }: Values<'receiver'>) => `Para ${receiver}`,
  history_file_requested: 'Estamos enviando o arquivo para seu e-mail.',
  history_change_account: 'Alterar conta',
  fiat_deposit_ownership_proof_dialog_title: 'Comprove que esta conta é sua',
  fiat_deposit_ownership_proof_instruction:
    'Grave um vídeo curto do app do seu banco que mostre seu nome e este pagamento.',
  add_ownership_proof_success_notice:
    'Recebemos seu vídeo e estamos conferindo. A página do seu depósito mostra o andamento.',
  transaction_trade_operation: 'Negociação P2P',
  transaction_fiat_withdrawal_operation: 'Saque',
  transaction_deposit_fiat_operation: 'Depósito',
  transaction_trade_brought: 'Entrou na sua carteira',
  transaction_coin_withdrawal_operation: 'Saque de criptos',
  transaction_coin_deposit_operation: 'Depósito de criptos',
  transaction_coin_gift_operation: 'Presente em criptos',
  transaction_amm_order_operation: 'Conversão',
  transaction_instant_order_operation: 'Conversão',
  transaction_limit_order_operation: 'Conversão pelo seu preço',
  transaction_add_liquidity_operation: 'Colocado em um pool',
  transaction_remove_liquidity_operation: 'Retirado de um pool',
  transaction_lending_supply_operation: 'Emprestado ao pool',
  transaction_lending_borrow_operation: 'Empréstimo recebido do pool',
  transaction_lending_withdraw_operation: 'Retirado do pool de empréstimos',
  transaction_lending_repay_operation: 'Pagamento de empréstimo',
  transaction_open_investment_operation: 'Investimento aberto',
  transaction_close_investment_operation: 'Investimento encerrado',
  transaction_earn_deposit_operation: 'Aplicado em um fundo',
  transaction_earn_withdrawal_operation: 'Resgatado de um fundo',
  transaction_came_back: 'De volta à sua carteira',
  transaction_fixed_loan_operation: 'Empréstimo',
  transaction_fixed_loan_collateral_operation: 'Garantia de um empréstimo',
  transaction_fixed_loan_repayment_operation: 'Pagamento de empréstimo',
  transaction_fixed_loan_liquidation_operation: 'Garantia vendida',
  transaction_agency_bonus_operation: 'Bônus de agente',
  transaction_cashback_operation: 'Cashback',
  transaction_nft_purchase_operation: 'NFTs comprados',
  transaction_mining_operation: 'KOVRA minerados',
  transaction_mission_operation: 'Missão',
  transaction_referral_reward_operation: 'Recompensa por convite',
  transaction_lae_course_operation: 'Recompensa de curso',
  transaction_lae_credit_operation: 'Pontos trocados',
  received_charge: 'Pagamento recebido',
  paid_charge: 'Pagamento enviado',

  // Fees
  fees_of_trade: 'Taxa de uma negociação',
  fees_in_price: 'Ela já está incluída nos preços que você vê.',
  fees_swap_at_market_price: 'Conversão a preço de mercado',
  fees_swap_at_own_price: 'Conversão pelo seu preço',
  fees_swap_note: 'Você vê a taxa antes de confirmar uma conversão.',
  fees_minimum: 'Mínimo',
  fees_none: 'Grátis',
  deposit_or_withdraw_coin: 'Depositar ou sacar criptos',
  deposit_or_withdraw_fiat: 'Depositar ou sacar –',
  deposit_fee_each_coin: 'Taxas de depósito',
  withdrawal_fee_each_coin: 'Taxas de saque',
  withdraw_fee: 'Taxa de saque',
  withdrawal_fee_varies_by_blockchain_networks_status: 'As taxas dependem do movimento em cada rede.',
  // Speaks only of what the user's bank may charge, so it must not be read as the wallet's own
  // deposit fee, which stands under deposit_fee_each_coin.
  deposit_fee_note: ({ fiat }: Values<'fiat'>) => `Seu banco pode cobrar uma taxa própria para enviar ${fiat}.`,

  // The wallet for a country's money
  deposit_fiat_title: ({ currency }: Values<'currency'>) => `Depositar ${currency}`,
  withdraw_fiat_title: ({ currency }: Values<'currency'>) => `Sacar ${currency}`,
  // The country comes after a colon on purpose: Portuguese would otherwise need "no", "na" or
  // "nos" depending on the name. With "Brasil" or "Índia" the same sentence works, ending "neste
  // país: Brasil." or "neste país: Índia."
  fiat_account_unsupported: ({ country, currency }: Values<'country' | 'currency'>) =>
    `A carteira em ${currency} ainda não está disponível neste país: ${country}.`,
  // A temporary state, so it invites another try later. The case where the country itself is not
  // supported belongs to fiat_account_unsupported, where trying again would not help.
  fiat_account_cant_open: ({ currency }: Values<'currency'>) =>
    `Não é possível depositar ${currency} no momento. Tente de novo mais tarde.`,
  link_account_unsuccessfully: 'Não conseguimos vincular sua conta bancária. Tente de novo.',
  link_account_declined: 'Esta conta bancária não foi vinculada. Você pode fazer isso quando quiser.',
  you_can_buy_currency_now: ({ currency }: Values<'currency'>) => `Agora você pode comprar ${currency}.`,
  you_can_sell_currency_now: ({ currency }: Values<'currency'>) => `Agora você pode vender ${currency}.`,
  go_to_buy_and_sell: 'Ir para o mercado',
  express_continue: 'Continuar sua compra',
  // What a form with an amount says
  amount_exceeds_balance: ({ balance, currency }: Values<'balance' | 'currency'>) =>
    `Seu saldo disponível é de ${balance}\u00a0${currency}. Digite esse valor ou menos.`,
  // Words the zero case apart, since amount_exceeds_balance would say that the balance is 0 and
  // then ask for that amount or less, which nobody can follow.
  amount_none_in_wallet: ({ currency }: Values<'currency'>) => `Você não tem ${currency} disponível.`,
  // Both values bring their own unit here, unlike amount_exceeds_balance, which joins balance and
  // currency itself. With balance "0.0003 BTC" and minimum "0.001 BTC", typing 0.0003 is too
  // little and 0.001 is too much, so the text states both figures and asks for no new amount.
  amount_balance_below_minimum: ({ balance, minimum }: Values<'balance' | 'minimum'>) =>
    `Seu saldo disponível é de ${balance}. O saque mínimo é de ${minimum}.`,
  // Inclusive lower bound: with a minimum of 10, typing 10 is enough. Choose between this entry
  // and the next by the comparison the form really makes, or the user is told to type a number
  // that gets refused.
  amount_greater_equal_minimum_amount: ({ minimum }: Values<'minimum'>) => `Digite ${minimum} ou mais.`,
  // Strict lower bound: with a minimum of 10, typing 10 is still too little and 10.01 passes.
  amount_greater_than_minimum_amount: ({ minimum }: Values<'minimum'>) => `Digite mais que ${minimum}.`,
  // Inclusive upper bound: with a maximum of 100, typing 100 is accepted and 100.01 is not.
  amount_lower_equal_maximum_amount: ({ maximum }: Values<'maximum'>) => `Digite ${maximum} ou menos.`,
  // Compares worth, not the typed amount, so both figures are in currency even if the user typed
  // another coin. With minimum "5", currentValue "3.2" and currency "USD", it asks for 5 USD or
  // more and says that the typed amount is worth 3.2 USD. Both figures must be bare numbers, as
  // the currency is added to each.
  amount_value_greater_equal_min_currency_amount: ({
    currency,
    currentValue,
    minimum,
  }: Values<'currency' | 'currentValue' | 'minimum'>) =>
    `Digite um valor equivalente a ${minimum}\u00a0${currency} ou mais. O seu equivale a ${currentValue}\u00a0${currency}.`,
  // Only fits a conversion, because the sentence opens with "Para converter". A withdrawal or
  // another form needs the neutral wording of the entry above.
  amount_value_greater_than_min_currency_amount: ({
    currency,
    currentValue,
    minimum,
  }: Values<'currency' | 'currentValue' | 'minimum'>) =>
    `Para converter, digite um valor equivalente a pelo menos ${minimum}\u00a0${currency}. O seu equivale a ${currentValue}\u00a0${currency}.`,
  // Upper counterpart with an inclusive limit: maximum "1000" and currentValue "1250" in USD ask
  // for 1000 USD or less and show that the amount is worth 1250 USD.
  amount_value_less_equal_max_currency_amount: ({
    currency,
    currentValue,
    maximum,
  }: Values<'currency' | 'currentValue' | 'maximum'>) =>
    `Digite um valor equivalente a ${maximum}\u00a0${currency} ou menos. O seu equivale a ${currentValue}\u00a0${currency}.`,
  // Both values come formatted with their currency, so none is added here. The limit is strict: a
  // total of exactly "10 USD" against a minimum of "10 USD" still fails, and the text stays true
  // in that case. The minimum is printed first although it is the second value in the parameter
  // list.
  total_amount_value_greater_than_min_currency_amount: ({
    formatted_current_value,
    formatted_minimum_value,
  }: Values<'formatted_current_value' | 'formatted_minimum_value'>) =>
    `O total precisa ser maior que ${formatted_minimum_value}. Agora é ${formatted_current_value}.`,
  // Adds advice to insufficient_coin_balance: convert another crypto into this currency first. Use
  // it only where such a conversion is possible, otherwise the shorter entry below is the right
  // one.
  insufficient_balance_to_perform_action: ({ currency }: Values<'currency'>) =>
    `Você não tem saldo disponível suficiente em ${currency}. Converta antes outra cripto em ${currency}.`,
  insufficient_coin_balance: ({ currency }: Values<'currency'>) =>
    `Você não tem saldo disponível suficiente em ${currency}.`,
  amount_of_coin: ({ coinName }: Values<'coinName'>) => `Quantidade de ${coinName}`,

  input_invalid_format: 'Isto não parece certo. Confira e tente de novo.',
};
