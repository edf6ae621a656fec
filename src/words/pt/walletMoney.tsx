/*
 * Holds the Brazilian Portuguese wording for moving a country's money into and out of a wallet:
 * deposits, withdrawals, proofs of payment and the agents who help with both. Fixed text without
 * markup is a plain string; text that takes values or needs markup is a function that returns a
 * string or JSX. Nothing here fetches, formats or decides: amounts, rates and names go into the
 * sentence as handed over, and the caller picks the entry that fits the state of the deposit or
 * withdrawal. The functions share no state and can be called in any order. The English table is
 * imported for its type alone and adds nothing at run time.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { Li, Ul, VText } from '@/ui/markup';
import type { walletMoney as english } from '../en/walletMoney';

/**
 * The annotation is computed from the type of the English object, so a new, renamed or differently
 * parameterised entry starts there. Callers pass one object of named values, which leaves each
 * sentence free to place them in the order Portuguese needs. A template string turns whatever it
 * gets into text: a missing value would read "undefined" and a JSX element "[object Object]".
 * Entries that set a value in bold return JSX instead, where an element can stand as a child.
 */
export const walletMoney: Translated<typeof english> = {
  // Depositing and withdrawing a country's money
  deposit_currency: ({ currency }: Values<'currency'>) => `Depositar ${currency}`,
  // bankName is the bank being left out, not the one being offered: X gives "Outro banco que não
  // seja X". Passing the user's own choice here would turn the meaning round.
  deposit_other_bank: ({ bankName }: Values<'bankName'>) => `Outro banco que não seja ${bankName}`,
  // "Em vez disso" needs an earlier amount to contrast with, so this sentence cannot open a
  // message. No currency is added: 500 gives "Deposite 500 em vez disso.", and the unit has to
  // come inside suggest_amount.
  fiat_deposit_amount_suggested: ({ suggest_amount }: Values<'suggest_amount'>) =>
    `Deposite ${suggest_amount} em vez disso.`,
  // That the deposit is free is part of the words and depends on no value, so this suits only
  // currencies without a deposit fee. Next to in_virtual_deposit_warning, which states a cost of
  // Rs 10, or next to the fee_limit rows, it would contradict them.
  fiat_deposit_fee_notice: ({ currency }: Values<'currency'>) =>
    `Depositar ${currency} é grátis: o Vantorix não cobra taxa de depósito em ${currency}. Seu banco pode cobrar uma pequena taxa pela transferência.`,
  fiat_withdrawal_fee_notice: ({ currency }: Values<'currency'>) =>
    `Sacar ${currency} é grátis: o Vantorix não cobra taxa de saque em ${currency}. Seu banco pode cobrar uma pequena taxa pela transferência.`,
  // The opposite of the free-withdrawal notice, so the two exclude each other. The fee comes out
  // of the amount and is not added on top: withdrawing 100 at a fee of 2 leaves 98 to arrive. The
  // sentence only says so; the subtraction has to be done wherever the final amount is shown.
  fiat_withdrawal_costs: ({ fee }: Values<'fee'>) => `Um saque custa ${fee}. Descontamos do valor.`,
  // Takes no values but is still a function, so the JSX is built when a screen asks for it and not
  // while the module loads. JSX folds the line breaks of the source into single spaces; only the
  // explicit newline separates the advice on exact amounts from the part about other people's
  // accounts. The refund period of 2 months is written out here and again in
  // in_virtual_deposit_warning, so a change to that rule has to reach both.
  fiat_deposit_recommendation: () => (
    <VText>
      Recebemos milhares de depósitos por dia. Envie o valor exato com a descrição exata que mostramos, para
      conseguirmos creditar o seu. Um erro pode custar seu dinheiro.{'\n'}Dinheiro de uma conta bancária que não é sua
      passa por uma verificação extra. Se não conseguirmos verificar um depósito, devolvemos o dinheiro depois de 2
      meses.
    </VText>
  ),
  exactly_transfer_displaying_amount: 'Transfira exatamente o valor mostrado',
  // Goes on where the words above end.
  accurately_to_digits: ({ number_of_digits }: Values<'number_of_digits'>) =>
    `até os últimos ${number_of_digits} dígitos`,
  transaction_not_success_due_to_not_exact_fiat_amount:
    'Transfira o valor exato, com os centavos, para processarmos seu depósito a tempo.',
  // The non-breaking space after the bold word supplies the gap and keeps the next word on the
  // same line. "Dentro do prazo" points to a time limit that this text does not give, so the limit
  // has to be visible elsewhere on the screen.
  fiat_deposit_trade_pre_completion_message: () => (
    <VText>
      Sua negociação termina <VText bold>AUTOMATICAMENTE</VText>&nbsp;quando o dinheiro chega à conta bancária dentro do
      prazo.
    </VText>
  ),
  // The transfer types, the minimum of 200 and the charge of 10 are fixed in the words, so this
  // list fits Indian rupees only and must be edited by hand when one of them changes. The
  // non-breaking spaces hold each number and its unit together, so a line never ends between "200"
  // and "INR".
  in_virtual_deposit_warning: () => (
    <VText>
      <Ul>
        <Li>Pague na conta bancária abaixo só por IMPS, NEFT ou RTGS.</Li>
        <Li>
          Não deposite da conta bancária de outra pessoa. Se não conseguirmos verificar um depósito, devolvemos o
          dinheiro depois de 2 meses.
        </Li>
        <Li>Deposite ou saque no mínimo 200&nbsp;INR.</Li>
        <Li>Cada depósito ou saque custa Rs&nbsp;10.</Li>
      </Ul>
    </VText>
  ),
  // Takes nodes because both values are set in bold inside the sentence. The explicit space after
  // "descrição" is needed: JSX drops a space that stands before a line break, and the word would
  // run into the memo. The comma stays outside the bold part, so it does not look like something
  // to type into the transfer.
  dont_change_prefill_memo: ({ address, content }: Nodes<'address' | 'content'>) => (
    <VText>
      Transfira para a conta número <VText bold>{address}</VText>&nbsp;exatamente com a descrição{' '}
      <VText bold>{content}</VText>, e confirmamos seu depósito automaticamente.
    </VText>
  ),
  // Returns two sibling blocks in a fragment, not one text like the entries before it, so the
  // parent decides how the steps are spaced. The blank after each colon sits inside the bold
  // element, on the same line as the closing tag, and therefore survives.
  pay_qr_code_instruction: () => (
    <>
      <VText>
        <VText bold>Passo 1: </VText>Abra o app do seu banco
      </VText>
      <VText>
        <VText bold>Passo 2: </VText>Leia este código ou uma captura de tela dele. Tudo já vem preenchido.
      </VText>
    </>
  ),
  // The address follows.
  sending_this_amount: ({ amount }: Values<'amount'>) => `Envie ${amount}`,
  trade_what_is_fiat_wallet_explain: ({ currency }: Values<'currency'>) =>
    `Sua carteira em ${currency} guarda seu dinheiro no Vantorix. Deposite ${currency} uma vez, e você pode pagar e receber na hora.`,
  // Covers both cases in one text, so the caller need not know the balance. With BTC and BRL it
  // says that enough BRL brings the BTC at once, and that otherwise the BTC come as soon as a
  // deposit arrives. coin and currency are easy to swap, and the result would still read as a
  // sentence.
  trade_fiat_wallet_when_receive_explain: ({ coin, currency }: Values<'coin' | 'currency'>) =>
    `Se você já tem ${currency} suficiente no Vantorix, recebe seus ${coin} na hora. Se não, deposite na sua carteira Vantorix em ${currency}: você recebe seus ${coin} assim que o dinheiro chegar.`,
  // Answers the buyer: coin is the seller's and currency is the reader's, and both are said to be
  // locked during the trade. The selling counterpart takes the same two values with the owners
  // reversed, so the entries cannot stand in for each other.
  trade_fiat_wallet_is_it_safe_to_buy_explain: ({ coin, currency }: Values<'coin' | 'currency'>) =>
    `Sim. Os ${coin} do vendedor e seus ${currency} ficam bloqueados no Vantorix durante a negociação. Confirmamos seu pagamento e colocamos as criptos na sua carteira.`,
  // Here the reader owns the coin and the other side owes the currency. The order in the text is
  // the assurance itself: the buyer's money is there first, then the coins are handed over, then
  // the money goes to the seller's wallet.
  trade_fiat_wallet_is_it_safe_to_sell_explain: ({ coin, currency }: Values<'coin' | 'currency'>) =>
    `Seus ${coin} só são entregues quando os ${currency} do comprador estão no Vantorix. Depois, os ${currency} vão direto para sua carteira.`,
  // The banks follow.
  fiat_wallet_sell_offer_info_description: ({ currency }: Values<'currency'>) =>
    `Você recebe da carteira Vantorix do comprador direto na sua: na hora, se ele tiver ${currency} suficiente. Depois, você pode sacar para uma conta destes bancos:`,

  // A deposit, by how it stands
  initializing_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Preparando seu depósito em ${currency}`,
  // Of the deposit titles, only this one tells the user to act; the others report. "Seus" makes
  // the currency a masculine plural here and in several titles below, which suits a code such as
  // BRL, while a feminine name such as "rupias" would break the agreement.
  ready_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Envie seus ${currency} agora`,
  verifying_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Estamos conferindo seu depósito em ${currency}`,
  awaiting_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Seus ${currency} estão a caminho`,
  // The good ending of a deposit. There is no fiat_deposit_next text named after it: the nearest,
  // fiat_deposit_next_arriving, still speaks of money on its way into the wallet. Titles and
  // next-step texts are therefore not matched one to one by name, and a screen cannot derive one
  // key from the other.
  completed_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Seus ${currency} chegaram`,
  locked_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Seu depósito em ${currency} está retido`,
  // Says that the deposit was refused, which differs from the held deposit above: there the money
  // may still reach the wallet after a check, while fiat_deposit_next_illegal sends the user to
  // support.
  illegal_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Seu depósito em ${currency} foi recusado`,
  cancelled_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Seu depósito em ${currency} foi cancelado`,
  // Present tense for money still on its way back; the next title uses the past for money already
  // sent. The matching step texts both warn that it can take some days to arrive, so the past form
  // does not promise that the bank shows it yet.
  refunding_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Estamos devolvendo seus ${currency}`,
  refunded_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Devolvemos seus ${currency}`,
  successful: 'Concluído',
  creation_time: 'Criado em',
  investment_ref: 'Referência',
  reason: 'Motivo',
  trade_you_received: 'Você recebeu',
  go_to_swap: 'Ir para a conversão',

  // Ordering a deposit
  fiat_deposit_how_much: 'Quanto você quer colocar na sua carteira?',
  fiat_deposit_fee: 'Taxa de depósito',
  fiat_deposit_you_send: 'Você envia',
  fiat_deposit_step_pay: 'Pagar',
  // currency only names the wallet, and amount must carry its own unit. An amount of "100 BRL"
  // with BRL gives "mostramos como pagar 100 BRL" and then "sua carteira em BRL"; a bare 100 would
  // leave the user without a unit in the first sentence.
  fiat_deposit_method_explained: ({ amount, currency }: Values<'amount' | 'currency'>) =>
    `Em seguida, mostramos como pagar ${amount}. Depois disso, o dinheiro costuma entrar na sua carteira em ${currency} em alguns minutos.`,
  // Only for an account number that belongs to this one user and can be paid into repeatedly.
  // fiat_deposit_pre_credit_message describes the opposite arrangement, an account of the service
  // that serves a single deposit, so showing the wrong one could make people reuse a number they
  // must not.
  fiat_deposit_own_account: ({ currency }: Values<'currency'>) =>
    `Este número de conta é só seu. O dinheiro enviado para ele costuma entrar na sua carteira em ${currency} em alguns minutos.`,
  fiat_deposit_from_account: ({ bankName }: Values<'bankName'>) => `De qual conta ${bankName} você vai pagar?`,
  fiat_deposit_choose_account: 'Escolha sua conta',
  // The contraction "no" treats the bank's name as masculine, as in "Sua conta no Banco X". The
  // question above puts the name straight after "conta" and has no such condition.
  fiat_deposit_add_account_at: ({ bankName }: Values<'bankName'>) => `Sua conta no ${bankName}`,

  // A deposit: where the money is, what happens next, and when it is there
  fiat_deposit_next_pending: 'Estamos preparando uma conta para seu pagamento.',
  fiat_deposit_unfinished:
    'Este depósito ainda está aberto. Se ainda não pagou, pague ou cancele antes de iniciar outro.',
  fiat_deposit_next_ready:
    'Envie tudo em um só pagamento e avise aqui que pagou, em até 10 minutos depois de começar ou tentar de novo. O dinheiro costuma entrar na sua carteira alguns minutos depois.',
  fiat_deposit_next_ready_online:
    'Pague em até 10 minutos depois de começar ou tentar de novo. O dinheiro costuma entrar na sua carteira alguns minutos depois.',
  fiat_deposit_next_informed:
    'Estamos procurando seu pagamento no nosso banco. Ele costuma entrar na sua carteira em alguns minutos.',
  fiat_deposit_next_verifying:
    'Estamos conferindo seu pagamento. Ele costuma entrar na sua carteira em alguns minutos.',
  fiat_deposit_next_longer: 'O dinheiro está com a gente, e ainda estamos conferindo. Você não precisa fazer nada.',
  fiat_next_unknown:
    'Esta versão do Vantorix não consegue mostrar a situação. Abra a mais recente ou pergunte ao suporte.',
  fiat_deposit_next_ownership:
    'O dinheiro está com a gente. Estamos conferindo sua comprovação. Se pudermos aceitá-la, o dinheiro entra na sua carteira.',
  fiat_deposit_next_locked:
    'O dinheiro está com a gente. Nossa equipe precisa conferi-lo antes que ele possa entrar na sua carteira. Você não precisa fazer nada.',
  fiat_deposit_next_unproven:
    'O dinheiro está com a gente. Comprove que a conta de onde você pagou é sua. Quando aceitarmos a comprovação, o dinheiro entra na sua carteira.',
  fiat_deposit_next_arriving: 'Recebemos o dinheiro e estamos colocando na sua carteira.',
  fiat_deposit_next_cancelled: 'Não envie mais este pagamento. Se já enviou, fale com o suporte.',
  fiat_deposit_next_failed:
    'Nenhum pagamento chegou até nós. Se você já pagou, fale com o suporte antes de tentar de novo.',
  fiat_deposit_next_illegal: 'Não pudemos aceitar este pagamento. Fale com o suporte sobre seu dinheiro.',
  fiat_deposit_next_refunding:
    'O dinheiro está voltando pelo mesmo meio que você usou para pagar. Pode levar alguns dias para chegar.',
  fiat_deposit_next_refunded:
    'O dinheiro foi devolvido pelo mesmo meio que você usou para pagar. Pode levar alguns dias para chegar.',
  fiat_deposit_step_check: 'Conferência',
  fiat_deposit_step_wallet: 'Na sua carteira',
  fiat_deposit_time: 'Tempo desde o início',
  fiat_deposit_over_at: 'Terminou em',
  fiat_deposit_try_less: 'Seu banco pode ter um limite por pagamento. Você também pode tentar um valor menor:',
  fiat_deposit_not_found: 'Não encontramos este depósito. Sua carteira mostra todos eles.',

  // Where a deposit has to go
  fiat_deposit_details: 'Para onde enviar o dinheiro',
  fiat_deposit_instruction: 'Pague de uma conta no seu nome.',
  deposit_stanbic_notice_message: 'Transferências de outro banco para o Stanbic Bank podem levar até um dia.',
  account_managed_by_vantorix: 'Conta do Vantorix',
  certified_bank_account: 'Conta bancária verificada',
  fiat_deposit_pre_credit_message:
    'Esta conta é do Vantorix. Use-a só para este depósito. Inicie um novo cada vez que quiser depositar, para sabermos que o dinheiro é seu.',
  fiat_deposit_amount: 'Valor',
  amount_must_be_exact: 'Exatamente este valor',
  fiat_deposit_memo: 'Descrição da transferência',
  transfer_with_this_content: 'Isto e mais nada',
  fiat_deposit_confirm_amount_and_memo_instruction:
    'Confira primeiro o valor e a descrição da transferência. Se algum deles for diferente, seu dinheiro pode levar dias para chegar, ou pode voltar para a conta de onde veio.',
  fiat_deposit_confirm_amount_instruction:
    'Confira primeiro o valor. Se você enviar outro, o dinheiro pode voltar para a conta de onde veio.',
  fiat_deposit_banks_rest: 'Uma transferência para outro banco tarde da noite pode chegar só na manhã seguinte.',
  fiat_deposit_scan: 'Ou leia o código',
  fiat_deposit_show_code: 'Mostrar o código',
  fiat_deposit_hide_code: 'Ocultar o código',
  pago_movil: 'Pago móvil',
  fee_details: 'Taxas de depósito',
  // One row of a fee table with both limits known. The text puts the range before the fee,
  // whatever the order in the parameter list: from 0, to 100 and fee 2 read "De 0 a 100: 2". All
  // three come ready formatted, units included.
  fee_limit: ({ fee, from, to }: Values<'fee' | 'from' | 'to'>) => `De ${from} a ${to}: ${fee}`,
  // The last row, for a range without an upper limit. "A partir de" includes its starting value,
  // so if the row before ends at 100 and this one begins at 100, an amount of exactly 100 reads as
  // belonging to both.
  fee_limit_and_more: ({ fee, from }: Values<'fee' | 'from'>) => `A partir de ${from}: ${fee}`,

  // Saying that it is paid, and calling it off
  fiat_deposit_confirm_money_sent: 'Já paguei',
  waiting_for_approval: 'Estamos conferindo seu pagamento',
  deposit_informed: 'Já sabemos do seu pagamento e estamos conferindo.',
  fiat_deposit_pay_at_partner: 'Pagar na página do nosso parceiro',
  fiat_deposit_cancel_now: 'Cancelar depósito',
  deposit_cancelled_successfully: 'Seu depósito foi cancelado.',
  fiat_deposit_cancel_warning:
    'Você já enviou o dinheiro? Então não cancele: ele chega mais rápido com o depósito aberto.',
  fiat_deposit_cancel_reason: 'Por que você quer cancelar?',
  // Puts a heading and its condition on one line, with the heading passed in. Given the words of
  // sent_money it reads "Envie o dinheiro: só de uma conta no seu nome". The placeholder is
  // spelled send_money, the entry sent_money.
  landing_explain_take_send_money: ({ send_money }: Values<'send_money'>) =>
    `${send_money}: só de uma conta no seu nome`,
  // The placeholder has the same name as the entry below, but nothing links them: the caller has
  // to look up those words and pass them in. With them the line reads "Tire uma foto do
  // comprovante: podemos pedir que você mostre".
  landing_explain_take_payment_proof: ({ take_of_payment_proof }: Values<'take_of_payment_proof'>) =>
    `${take_of_payment_proof}: podemos pedir que você mostre`,
  take_of_payment_proof: 'Tire uma foto do comprovante',
  sent_money: 'Envie o dinheiro',

  // The proof of a payment
  trade_submit_appendix: 'Comprovante de pagamento',
  fiat_deposit_proof_helps: 'Conte como você pagou, para encontrarmos seu dinheiro mais rápido.',
  pay_via: 'Como você pagou',
  deposit_mobile_banking: 'App do banco',
  deposit_ibank: 'Internet banking',
  deposit_mpesa: 'M-PESA',
  deposit_ussd: 'Código USSD',
  offer_payment_method_cash_deposit: 'Dinheiro na agência',
  sending_account_number: 'Conta de onde você pagou',
  sending_phone_number: 'Celular de onde você pagou',
  image_need_to_be_crystal: 'Tudo na imagem precisa estar fácil de ler.',

  // Paying through the bank itself
  stitch_payment_authorization: 'Pagar com seu banco',
  fiat_deposit_bank_asks: 'Seu banco vai pedir que você aprove este pagamento. Depois você volta para cá.',
  payment_authorization_has_been_successful: 'Seu banco aprovou o pagamento.',
  payment_authorization_has_failed:
    'Seu banco não informou nenhum pagamento aprovado. Antes de pagar de novo, confira se não saiu dinheiro da sua conta.',

  // Withdrawals
  select_withdrawal_type: 'Como devemos pagar a você?',
  fiat_withdrawal_add_new_account: 'Adicionar uma conta bancária',
  fiat_withdrawal_order_title: 'Seu saque',
  fiat_withdrawal_awaiting_title: 'Aguardando pagamento',
  sub_payments: 'Pago em partes',
  fiat_withdrawal_how_much: 'Quanto você quer sacar?',
  fiat_withdrawal_to_account: 'Para qual conta devemos pagar?',
  fiat_withdrawal_choose_account: 'Escolha ou adicione a conta para a qual devemos pagar.',
  fiat_withdrawal_available: ({ amount }: Values<'amount'>) => `Disponível: ${amount}`,
  fiat_withdrawal_check_note: 'Você pode conferir tudo mais uma vez antes de o dinheiro sair.',
  fiat_withdrawal_own_name: 'Só pagamos para contas no seu nome.',
  // Expects one finished list such as "A, B"; the template adds no separators of its own. An empty
  // value would leave the line ending at its colon, so it belongs on screen only when there is a
  // bank to name.
  fiat_withdrawal_fastest_banks: ({ banks }: Values<'banks'>) => `Mais rápidos no momento: ${banks}`,
  fiat_withdrawal_more_accounts: 'Mais contas',
  fiat_withdrawal_confirm_account: 'Confirme esta conta para usá-la',
  fiat_withdrawal_delete_account: 'Remover esta conta?',
  fiat_withdrawal_check: 'Confira seu saque',
  fiat_withdrawal_you_get: 'Você recebe',
  // Repeats the amount on the action itself, so the user sees what is about to leave the wallet.
  // It has to be the same figure that the check before it shows.
  fiat_withdrawal_submit: ({ amount }: Values<'amount'>) => `Sacar ${amount}`,
  fiat_withdrawal_by_user: 'Receber de outro usuário',
  fiat_withdrawal_by_user_explained:
    'A pessoa envia o dinheiro do banco dela para você. Você confere sua conta bancária, confirma, e ela recebe o mesmo valor da sua carteira.',
  fiat_withdrawal_next_unconfirmed:
    'O dinheiro está reservado na sua carteira. Depois que você confirmar o saque, procuramos alguém para pagar a você.',
  fiat_withdrawal_next_awaiting:
    'O dinheiro está reservado na sua carteira. Estamos procurando alguém para pagar a você; isso pode levar alguns minutos.',
  fiat_withdrawal_next_trade:
    'Outro usuário está pagando a você. Confira sua conta bancária: quando o dinheiro estiver lá, confirme na negociação.',
  fiat_withdrawal_next_processing:
    'O dinheiro está reservado na sua carteira. Estamos preparando a transferência para seu banco.',
  fiat_withdrawal_next_pending: 'O dinheiro está a caminho do seu banco.',
  fiat_withdrawal_next_delivered: 'Enviamos o dinheiro para sua conta. Seu banco pode demorar um pouco para mostrá-lo.',
  fiat_withdrawal_next_paid_by_user: 'Outro usuário enviou o dinheiro para sua conta.',
  fiat_withdrawal_next_cancelled: 'Nada foi enviado. O dinheiro voltou para sua carteira.',
  fiat_withdrawal_next_error:
    'Não conseguimos pagar para esta conta. O dinheiro voltou para sua carteira. Altere a conta para tentar de novo.',
  fiat_withdrawal_next_partly:
    'Uma parte do dinheiro foi enviada, como você vê abaixo. O resto voltou para sua carteira.',
  fiat_withdrawal_next_rest:
    'Uma parte do dinheiro foi enviada, como você vê abaixo. O resto voltou para sua carteira. Altere a conta para enviar de novo só o resto.',
  fiat_withdrawal_next_rest_prepared:
    'Uma parte do dinheiro foi enviada, como você vê abaixo. Estamos preparando a transferência do resto.',
  fiat_withdrawal_next_rest_pending:
    'Uma parte do dinheiro foi enviada, como você vê abaixo. O resto está a caminho do seu banco.',
  // The full stop is part of the text, so duration comes without one: "2 horas" gives "Tempo
  // normal até seu banco: 2 horas." Whether a withdrawal has gone past that time is for the caller
  // to work out; fiat_withdrawal_takes_longer then has the words for it.
  fiat_withdrawal_usually: ({ duration }: Values<'duration'>) => `Tempo normal até seu banco: ${duration}.`,
  fiat_withdrawal_takes_longer: 'Está demorando mais que o normal. Em caso de dúvida, fale com o suporte.',
  fiat_withdrawal_step_prepare: 'Em preparação',
  fiat_withdrawal_step_send: 'A caminho',
  fiat_withdrawal_step_bank: 'No seu banco',
  fiat_withdrawal_time: 'Tempo desde o início',
  fiat_withdrawal_open_trade: 'Abrir a negociação',
  fiat_withdrawal_not_found: 'Não encontramos este saque. Sua carteira mostra todos eles.',

  // Agents
  deposit_ads: 'Depósitos',
  withdrawal_ads: 'Saques',
  total_bonus: 'Bônus total',
  include: 'Isto inclui:',
  volume_of_deposits: 'Depósitos, por valor',
  volume_of_withdrawals: 'Saques, por valor',
  number_of_deposits: 'Depósitos, por quantidade',
  number_of_withdrawals: 'Saques, por quantidade',
  transactions: 'pagamentos',
  supporting_deposit_ads: ({ currency }: Values<'currency'>) => `Anúncios de depósito em ${currency}`,
  supporting_withdrawal_ads: ({ currency }: Values<'currency'>) => `Anúncios de saque em ${currency}`,
  // fiat_token and currency are two different values in the agent texts: the token that is traded,
  // and the money paid through a bank. agency_landing_text ties them together at one to one within
  // a wallet, but offers are made for the token, as here.
  please_create_fiat_ads_to_become_agent: ({ fiat_token }: Values<'fiat_token'>) =>
    `Para ser agente, crie um anúncio de ${fiat_token}`,
  // Nothing here compares the rates, yet the words say that the user cancels less than others, so
  // this reason is true only when your_rate is below avg_rate. A bonus of 5 with rates of 2% and
  // 6% gives "5 a mais porque você cancela menos negociações: 2%, contra 6% em média".
  cpl_commission_by_months_extra_bonus_reason_cancel_rate: ({
    avg_rate,
    bonus,
    your_rate,
  }: Values<'avg_rate' | 'bonus' | 'your_rate'>) =>
    `${bonus} a mais porque você cancela menos negociações: ${your_rate}, contra ${avg_rate} em média`,
  // For a bonus granted by the team and not earned through a rate. It has no slot for a reason, so
  // any explanation has to come separately.
  cpl_commission_by_months_extra_bonus_reason_manual_add: ({ bonus }: Values<'bonus'>) =>
    `${bonus} a mais da equipe do Vantorix`,
  agency_about: 'Sobre',
  agency_offers: 'Meus anúncios',
  agency_today: 'Hoje',
  agency_income: 'Ganhos',
  agency_banks: 'Meus bancos',
  agency_help_deposit: 'Ajude pessoas a depositar',
  // Helping somebody deposit means selling to them: the agent gives the token and receives bank
  // money. The withdrawal text runs the other way, with the agent buying the token and paying
  // through the bank. Swapping the two would send agents to the wrong side of a trade.
  agency_help_deposit_how: ({ currency, fiat_token }: Values<'currency' | 'fiat_token'>) =>
    `Venda ${fiat_token} pelo seu preço. O comprador paga ${currency} a você por transferência bancária.`,
  agency_help_withdraw: 'Ajude pessoas a sacar',
  agency_help_withdraw_how: ({ currency, fiat_token }: Values<'currency' | 'fiat_token'>) =>
    `Compre ${fiat_token} pelo seu preço. Você paga ${currency} ao vendedor por transferência bancária.`,
  agency_create_deposit_offer: 'Criar anúncio de depósito',
  agency_create_withdrawal_offer: 'Criar anúncio de saque',
  agency_landing_title: ({ currency }: Values<'currency'>) => `Ajude outras pessoas a depositar e sacar ${currency}`,
  // The agent's earning is the gap between the chosen price and one unit of the currency. Buying
  // at 0.98 and selling at 1.02 leaves 0.04 for each token that goes both ways.
  agency_landing_text: ({ fiat_token, currency }: Values<'fiat_token' | 'currency'>) =>
    `Agentes compram e vendem ${fiat_token}. 1 ${fiat_token} é 1 ${currency} em uma carteira Vantorix. Você escolhe seu preço, e a diferença é sua.`,
  agency_agents: 'Agentes',
  agency_deposits: 'Depositado por agentes',
  agency_withdrawals: 'Sacado por agentes',
  // Only the label; the sentence for the step comes from the agency_deposit_step or
  // agency_withdrawal_step entries. The number is not taken from those keys, so the caller must
  // count from 1 in their order.
  agency_step: ({ number }: Values<'number'>) => `Passo ${number}:`,
  agency_deposit_step_1: ({ fiat_token }: Values<'fiat_token'>) =>
    `Crie um anúncio para vender ${fiat_token}, com seu preço e a conta bancária em que quer receber.`,
  // The locked tokens are the agent's own, and it is the other person who sends money. In the
  // withdrawal steps the roles change: there the tokens set aside are the other person's, and the
  // agent is the one who pays.
  agency_deposit_step_2: ({ fiat_token }: Values<'fiat_token'>) =>
    `Alguém aceita seu anúncio. Seus ${fiat_token} ficam bloqueados enquanto a pessoa envia o dinheiro a você.`,
  // "Só então" carries the rule of this step: the tokens are locked until the agent hands them
  // over, so the money must be seen in the bank account first. A shorter wording that lost this
  // order would invite agents to release against a payment that never came.
  agency_deposit_step_3: ({ fiat_token }: Values<'fiat_token'>) =>
    `Confira se o dinheiro está na sua conta bancária e só então entregue os ${fiat_token}.`,
  agency_withdrawal_step_1: ({ fiat_token }: Values<'fiat_token'>) =>
    `Crie um anúncio para comprar ${fiat_token}, com seu preço e os bancos para os quais você pode pagar.`,
  agency_withdrawal_step_2: ({ fiat_token }: Values<'fiat_token'>) =>
    `Alguém aceita seu anúncio. Os ${fiat_token} dessa pessoa ficam reservados para você.`,
  // The agent pays before owning the tokens, which is acceptable to ask only because the step
  // before has them reserved. They change hands when the seller confirms, not when the transfer is
  // sent.
  agency_withdrawal_step_3: ({ fiat_token }: Values<'fiat_token'>) =>
    `Envie o dinheiro ao vendedor da sua própria conta bancária. Quando ele confirmar, os ${fiat_token} são seus.`,
  agency_what_you_get: 'O que você ganha',
  // States the gain for each token, measured against 1. Selling at 1.02 earns 0.02, and buying at
  // 0.97 earns 0.03; a price of exactly 1 earns nothing.
  agency_get_difference: ({ currency, fiat_token }: Values<'currency' | 'fiat_token'>) =>
    `A diferença para 1 ${currency}, em cada ${fiat_token} que você vender por mais ou comprar por menos.`,
  agency_get_points: 'Pontos por cada depósito e saque. Eles definem sua posição entre os agentes.',
  agency_get_bonus: 'Um bônus extra em alguns meses, por exemplo por cancelar menos negociações que os outros.',
  agency_read_more: 'Ler mais',
  agency_bonus_this_month: 'Bônus extra deste mês',
  agency_no_bonus_yet: 'Nenhum bônus extra até agora.',
  // Needs an actual bonus. For none there are separate words in agency_no_bonus_yet, so an empty
  // value should not be passed here, where it would leave the line hanging after the colon.
  agency_bonus_last_month: ({ bonus }: Values<'bonus'>) => `Mês passado: ${bonus}`,
  agency_apr: 'Rendimento anual estimado (APR)',
  agency_apr_needs_capital: 'Digite o dinheiro com que você trabalha para ver sua estimativa.',
  agency_apr_meaning:
    'É o que você ganharia em um ano se todos os dias fossem como os dias abaixo. Pode ser mais ou menos.',
  agency_capital: 'Dinheiro com que você trabalha',
  agency_earned: 'Ganho com seus anúncios',
  agency_days: 'Dias',
  agency_earned_today: 'Ganho hoje',
  agency_nothing_today: 'Nenhuma negociação concluída hoje ainda.',
  agency_rank: ({ rank }: Values<'rank'>) => `Sua posição entre os agentes hoje: ${rank}`,
  agency_points: ({ points }: Values<'points'>) => `Pontos: ${points}`,
  // One of two rates that add up, as agency_points_meaning explains; the next entry is the one for
  // each payment. With 1 point for every 100 and 2 points for a payment, a payment of 300 brings 3
  // + 2 = 5.
  agency_points_for: ({ amount, points }: Values<'amount' | 'points'>) => `Pontos a cada ${amount}: ${points}`,
  agency_points_for_one: ({ points }: Values<'points'>) => `Pontos por pagamento: ${points}`,
  agency_what_are_points: 'O que são pontos?',
  agency_points_meaning:
    'Você ganha pontos por cada depósito e saque em que ajuda: alguns pelo valor, outros pelo pagamento em si. Eles definem sua posição entre os agentes.',
  agency_by_day: 'Dias',
  agency_by_week: 'Semanas',
  agency_by_month: 'Meses',
  agency_no_income: 'Nenhum ganho ainda. Ele começa com sua primeira negociação concluída.',
  // Shown to somebody who wants to sell the token to get money out, so the missing side is the
  // buyers. The way out is to place an offer of their own, which is again an offer to sell; both
  // mentions take the same token.
  withdraw_p2p_error_message: ({ fiat_token }: Values<'fiat_token'>) =>
    `Ninguém está comprando ${fiat_token} no momento. Tente de novo mais tarde ou crie seu próprio anúncio para vender ${fiat_token}.`,

  // Before somebody uses their wallet for a country's money
  fiat_wallet_verify_phone: 'Verificar seu celular',
  fiat_wallet_verify_phone_why: ({ currency }: Values<'currency'>) =>
    `Um SMS, e você já pode usar sua carteira em ${currency}.`,
  fiat_wallet_verify_documents: 'Verificar com seu documento',
};
