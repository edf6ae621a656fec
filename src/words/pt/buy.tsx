/*
 * Supplies the Portuguese wording for three ways of buying: by card through Simplex, directly with
 * Vantorix at a quoted price, and by a recurring schedule. Entries are finished strings or
 * functions that set the caller's values into a sentence, typed against the English table. The
 * values arrive already formatted, since nothing here rounds, converts or adds a currency.
 * Addresses at the card partner come from cardPartner, which is called when a text is built and
 * not when the module loads.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, VText } from '@/ui/markup';
import { cardPartner } from '@/ui/markup/addresses';
import type { buy as english } from '../en/buy';

/**
 * In the first entry, {'\n'} is what starts a new line of text; an ordinary line break in JSX
 * would be folded into a space. That entry calls cardPartner without an argument, while the next
 * two name a page.
 */
export const buy: Translated<typeof english> = {
  // Buying with a card
  simplex_confirm_payment_redirect_simplex_body: () => (
    <VText>
      Depois de confirmar, você vai para{' '}
      <ExternalLink href={cardPartner()} variant="simplex">
        simplex.com
      </ExternalLink>
      &nbsp;para pagar.{'\n'}Os pagamentos com cartão são feitos pela <VText color="simplex">Simplex</VText>, uma
      plataforma separada, de outra empresa.
    </VText>
  ),
  // Opens with "Se você pagou" because it can be read by someone who left the payment unfinished.
  // It promises details by e-mail just for those who paid and offers the status page to check.
  you_will_receive_detail_simplex_email: () => (
    <VText>
      Se você pagou, vai receber um e-mail da <VText color="simplex">Simplex</VText>&nbsp;com os detalhes. Confira{' '}
      <ExternalLink href={cardPartner('payment-status')} variant="simplex">
        o status do seu pagamento
      </ExternalLink>
    </VText>
  ),
  // The article "o" stays outside the link, so the link text is just the name of the help desk.
  // The {' '} before it is needed because the line ends there.
  you_can_contact_simplex: () => (
    <VText>
      Alguma dúvida? Fale com o{' '}
      <ExternalLink href={cardPartner('support')} variant="simplex">
        atendimento da Simplex
      </ExternalLink>
    </VText>
  ),

  // Quick buying and selling
  buy_specific_coin: ({ coin_currency }: Values<'coin_currency'>) => `Comprar ${coin_currency}`,
  // Pairs with buy_specific_coin. The verb takes the coin without an article, so a ticker such as
  // BTC fits either of them.
  sell_specific_coin: ({ coin_currency }: Values<'coin_currency'>) => `Vender ${coin_currency}`,
  // The money comes first in the sentence and the coin second, the reverse of the parameter list;
  // this is harmless because the values are picked by name. With fiat_amount "R$ 300" and
  // coin_amount "0,001 BTC" it reads "Deposite R$ 300 para concluir sua ordem de compra de 0,001
  // BTC".
  qbs_deposit_to_complete_buy_order: ({ coin_amount, fiat_amount }: Nodes<'coin_amount' | 'fiat_amount'>) => (
    <VText>
      Deposite <VText bold>{fiat_amount}</VText>&nbsp;para concluir sua ordem de compra de{' '}
      <VText bold>{coin_amount}</VText>
    </VText>
  ),
  // Here the missing deposit is in coins, while the one value is the money a sale would bring.
  // "Cerca de" and "pelo preço de agora" mark it as an estimate; keep both, as the price can move
  // before the coins arrive.
  qbs_deposit_to_complete_sell_order: ({ fiat_amount }: Nodes<'fiat_amount'>) => (
    <VText>
      Deposite as criptos que faltam e volte aqui para vender. Pelo preço de agora, você receberia cerca de{' '}
      <VText bold>{fiat_amount}</VText>.
    </VText>
  ),
  // Showing the number lets the reader spot a typing mistake before waiting for a code. "Digite-o
  // abaixo" requires the input field to be displayed under this text.
  qbs_phone_number_otp_verification: ({ userPhoneNumber }: Nodes<'userPhoneNumber'>) => (
    <VText>
      Enviamos um código para <VText bold>{userPhoneNumber}</VText>. Digite-o abaixo para verificar seu número.
    </VText>
  ),
  // The bold part covers the currency and "suficiente" together. That adjective has one form for
  // both genders, so the sentence agrees with whatever currency is inserted.
  qbs_vantorix_wallet_not_enough: ({ currency }: Nodes<'currency'>) => (
    <VText>
      Você não tem <VText bold>{currency} suficiente</VText> na sua carteira Vantorix.
    </VText>
  ),
  // The two values get no bold type here, unlike in the neighbouring entries. Being nodes, they
  // can bring their own styling.
  you_have_deposited_to_buy_coin: ({
    coinCurrency,
    formattedFiatAmount,
  }: Nodes<'coinCurrency' | 'formattedFiatAmount'>) => (
    <VText>
      Você depositou {formattedFiatAmount} para comprar {coinCurrency}.
    </VText>
  ),
  // The direction matters: source follows "de" and destination follows "para", although the
  // parameters list them the other way round. Swapping the two would tell the buyer to move the
  // money out of the place it should reach.
  transfer_to_complete_purchase: ({ destination, source }: Nodes<'destination' | 'source'>) => (
    <VText>
      Transfira o dinheiro de <VText bold>{source}</VText> para <VText bold>{destination}</VText> para concluir sua
      compra.
    </VText>
  ),
  // A warning about which coin to send, with the coin in bold because a transfer of another one is
  // the mistake it is there to prevent.
  transaction_only_accept_coin_currency: ({ coin }: Nodes<'coin'>) => (
    <VText>
      Envie só <VText bold>{coin}</VText> nesta transação.
    </VText>
  ),
  // Tells the reader what happens on an empty wallet: that purchase is skipped and the schedule is
  // paused, not retried. The sentence merely describes this, so it must be kept in step with how
  // recurring purchases behave.
  recurring_buy_payment_info: ({ sourceCoin }: Values<'sourceCoin'>) =>
    `Cada compra é paga com sua carteira em ${sourceCoin}. Se não houver saldo suficiente, nada é comprado e sua compra recorrente é pausada.`,

  // Buying and selling in one step
  buy_sell_crypto_directly_with_vantorix: 'Compre e venda criptos direto com o Vantorix',
  excellent_speed_secured_transaction: 'Pronto em segundos, e você confere o preço antes',
  trade_directly_with_vantorix: 'Negocie direto com o Vantorix.',
  vantorix_express_recent_orders: 'Ordens recentes',
  no_orders: 'Nenhuma ordem ainda.',
  express_note: 'Você negocia direto com o Vantorix, em segundos, com o saldo da sua carteira.',
  express_history: 'Histórico',
  express_buy_at: ({ coin }: Values<'coin'>) => `Preço para comprar 1\u00a0${coin}`,
  // The selling counterpart, with the same fixed quantity of one coin, so the two prices can be
  // compared directly.
  express_sell_at: ({ coin }: Values<'coin'>) => `Preço para vender 1\u00a0${coin}`,
  express_pay: 'Quero pagar',
  express_give: 'Quero vender',
  express_get: 'Recebo cerca de',
  // "Seus" and "voltaram" are plural, so the value should be a ticker without a number, as in
  // "Seus BTC voltaram para sua carteira."
  express_returned: ({ coin }: Values<'coin'>) => `Seus ${coin} voltaram para sua carteira.`,
  // The full stop is added here, so the amount should not bring one.
  express_in_wallet: ({ amount }: Values<'amount'>) => `Disponível: ${amount}.`,
  express_deposit_rest: 'Não é suficiente? Deposite o resto no próximo passo.',
  // States that the fee is already inside the price, so the caller must pass the price after the
  // fee and not add a separate charge next to it.
  express_price: ({ price }: Values<'price'>) => `${price}, taxa incluída`,
  // Names the money spent, introduced by "por": "R$ 100" gives "Comprar por R$ 100".
  express_buy_for: ({ amount }: Values<'amount'>) => `Comprar por ${amount}`,
  // Names the quantity given up, so there is no "por": "0,01 BTC" gives "Vender 0,01 BTC". Passing
  // the money amount here would change the meaning.
  express_sell_amount: ({ amount }: Values<'amount'>) => `Vender ${amount}`,
  express_before_confirm: 'Você vê o preço de novo antes de confirmar.',
  // The percent sign is part of the template, so the value is a bare number on the percent scale:
  // "1,5" gives "1,5%". A fraction such as 0,015 would understate the effect a hundredfold.
  express_price_impact: ({ percentage }: Values<'percentage'>) =>
    `Esta quantidade piora o preço em ${percentage}%. Com uma menor, o preço melhora.`,
  express_quota: 'Seus limites',
  express_quota_day: 'A cada 24 horas',
  express_quota_month: 'A cada 30 dias',
  express_quota_verify:
    'Isto é mais do que você pode negociar antes de sabermos quem você é. Verifique sua identidade para aumentar seus limites.',
  express_quota_waiting:
    'Isto é mais do que você pode negociar enquanto conferimos seu documento. Escolha um valor menor ou volte quando ele estiver verificado.',
  express_quota_reached: 'Isto é mais do que seus limites permitem no momento. Escolha um valor menor.',
  express_change_amount: 'Alterar valor',
  express_price_with_fee: 'Preço, taxa incluída',
  qbs_document_verification: 'Verifique sua identidade',

  // The card partner's form
  simplex_form_info_title: 'Sobre esta compra',
  simplex_seller: 'Vendedor',
  // The lower limit comes first whatever the order of the parameters: min "50" and max "900" give
  // "50 a 900". No unit is added, so the values must include it if one is needed.
  simplex_limit_range: ({ max, min }: Values<'max' | 'min'>) => `${min} a ${max}`,
  simplex_you_pay: 'Você paga',
  simplex_you_get: 'Você recebe',
  simplex_confirm_title: 'Confira sua compra',
  simplex_email: 'Seu e-mail',
  limit_amount: 'Limite',
  payment_methods: 'Formas de pagamento',
  what_you_can_do_next: 'O que acontece agora',
  back_to_home: 'Voltar ao início',

  // Recurring buys
  create_recurring_buy: 'Criar compra recorrente',
  edit_recurring_buy: 'Alterar compra recorrente',
  confirm_to_create_recurring_buy_schedule: 'Criar esta compra recorrente?',
  confirm_to_edit_recurring_buy_schedule: 'Salvar estas alterações?',
  create_recurring_buy_schedule_success: 'Sua compra recorrente foi criada.',
  edit_recurring_buy_schedule_success: 'Sua compra recorrente foi alterada.',
  amount_per_period: 'Valor de cada compra',
  minimum: 'Mínimo:',
  frequency: 'Com que frequência',
  daily: 'Todo dia',
  weekly: 'Toda semana',
  monthly: 'Todo mês',
  day_of_week: 'Dia da semana',
  monday: 'Segunda-feira',
  tuesday: 'Terça-feira',
  wednesday: 'Quarta-feira',
  thursday: 'Quinta-feira',
  friday: 'Sexta-feira',
  saturday: 'Sábado',
  sunday: 'Domingo',
  local_time: 'no seu horário local',
  recurring_buy_time_warning: 'Sua compra pode acontecer alguns minutos depois da hora marcada.',
  recurring_buy_price_note:
    'Cada compra é feita ao preço de mercado daquele momento. A taxa está incluída no valor e pode mudar até lá.',
  buying_history: 'Compras anteriores',
  recurring_buy_schedule_history_empty: 'Nada comprado ainda. Cada compra aparece aqui depois de feita.',

  // What a recurring buy does
  recurring_buy_intro:
    'Compramos para você todo dia, toda semana ou todo mês. Você pode pausar ou parar quando quiser.',
  recurring_buy_none_ongoing: 'Nenhuma compra recorrente ativa. As que você pausou estão em "Pausada".',
  recurring_buy_none_paused: 'Nenhuma compra recorrente pausada.',
  recurring_buy_none_cancelled: 'Você não parou nenhuma compra recorrente.',
  recurring_buy_coin: 'Cripto',
  // One of three schedule descriptions, each needing different values. A daily schedule needs just
  // the time, which follows "às" and should be a clock time such as "09:00".
  recurring_buy_every_day: ({ time }: Values<'time'>) => `Todo dia às ${time}`,
  // The colon avoids choosing between "na segunda-feira" and "no sábado", as the article changes
  // with the day. The day names listed earlier fit here as they are: "Toda semana: Sábado, 09:00".
  recurring_buy_every_week: ({ day, time }: Values<'day' | 'time'>) => `Toda semana: ${day}, ${time}`,
  // Here the day is a number within the month and not a weekday name: "15" and "09:00" give "No
  // dia 15 de cada mês às 09:00".
  recurring_buy_every_month: ({ day, time }: Values<'day' | 'time'>) => `No dia ${day} de cada mês às ${time}`,
  recurring_buy_next: 'Próxima compra',
  recurring_buy_spent: 'Gasto até agora',
  recurring_buy_bought: 'Comprado até agora',

  // How it stands, and what can be done about it
  recurring_buy_ongoing: 'Ativa',
  recurring_buy_paused: 'Pausada',
  recurring_buy_cancelled: 'Encerrada',
  recurring_buy_pause: 'Pausar',
  recurring_buy_resume: 'Retomar',
  recurring_buy_cancel: 'Parar',
  recurring_buy_leave: 'Deixar como está',
  recurring_buy_pause_question: 'Pausar esta compra recorrente?',
  recurring_buy_resume_question: 'Retomar esta compra recorrente?',
  recurring_buy_cancel_question: 'Parar esta compra recorrente?',
  recurring_buy_pause_effect: 'Nada é comprado até você retomar.',
  recurring_buy_resume_effect:
    'Voltamos a comprar a partir da próxima data. O que ficou para trás não é comprado depois.',
  recurring_buy_cancel_effect: 'Nada mais é comprado. O que você tem fica na sua carteira. Isso não pode ser desfeito.',
  confirm_to_pause_recurring_buy_schedule_success: 'Sua compra recorrente está pausada',
  confirm_to_resume_recurring_buy_schedule_success: 'Sua compra recorrente está ativa de novo',
  confirm_to_cancel_recurring_buy_schedule_success: 'Sua compra recorrente foi encerrada',
};
