/*
 * Supplies the Portuguese wording for a trade in progress, from its status and countdowns through
 * payment, proof and disputes to the feedback afterwards. A caller picks an entry by key: fixed
 * wording is a plain string, wording with values is a function the caller must invoke. Functions
 * taking Values build strings with template literals, while those taking Nodes place their
 * arguments inside markup, so the two kinds can't be swapped without changing the caller. Nothing
 * here holds state or decides which message applies; that choice, and the formatting of amounts,
 * happens before an entry is read.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ButtonName, ExternalLink, Li, Ol, Ul, VText } from '@/ui/markup';
import { helpArticle, siteName } from '@/ui/markup/addresses';
import type { p2pTradeRoom as english } from '../en/p2pTradeRoom';
import { p2pTradeNow } from './p2pTradeNow';

/**
 * The type is derived from the English table, which is imported as a type only, so no English text
 * is loaded at run time through this import. The p2pTradeNow entries are spread in first: if a key
 * exists in both places, the one written below wins. Moving the spread to the end would reverse
 * that.
 */
export const p2pTradeRoom: Translated<typeof english> = {
  ...p2pTradeNow,

  // Where a trade stands
  trade_initialize: 'Início',
  trade_seller_deposit: 'Criptos bloqueadas',
  trade_wait_for_buyer: 'O comprador aceita',
  trade_seller_wait_for_payment: 'Comprador paga',
  trade_seller_fiat_token_wait_for_payment: 'Você recebe',
  // Placeholder names are case-sensitive. COIN here and coin in later entries are separate names,
  // so a caller has to pass the spelling that the entry destructures. With COIN set to "BTC" the
  // step reads "Entregar BTC".
  trade_seller_release: ({ COIN }: Values<'COIN'>) => `Entregar ${COIN}`,
  status_aborted: 'Não começou',
  status_processing: 'Em andamento',
  trade_status_stopped: 'Interrompida',
  status_delivered: 'Entregue',
  statusAwaiting: 'Aguardando as criptos',
  statusAwaitingFiat: 'Aguardando o depósito',
  statusUnpaid: 'Aguardando o pagamento',
  statusPaid: 'Marcada como paga',
  statusReleased: 'Concluída',
  processing: 'Conferindo o pagamento',
  money_transfer: 'Envie o dinheiro',
  buyer_notices_payment: 'O comprador diz que pagou',
  trade_decided_by_support: 'Decidida pela nossa equipe de suporte',
  the_buyer_canceled: 'O comprador cancelou',
  trade_canceled_automatically: 'Cancelada automaticamente',
  trade_cancelled_title: 'Esta negociação terminou',
  trade_cancelled_automatically_title: 'O tempo acabou, e esta negociação foi cancelada',
  invalid_recipient: 'a conta do destinatário não existe',
  trade_disputed_title: 'Em disputa',
  trade_seller_unpaid: 'Aguardando o pagamento',
  trade_seller_unpaid_fiat_token: 'Aguardando o pagamento do comprador',
  fiat_deposit_step_complete_title: 'Concluído',
  // Titles for a finished trade when no amount is given. Trades in a fiat token are worded as
  // deposits and withdrawals, trades in a coin as purchases and sales, so the caller has to know
  // both the side and the kind of asset before choosing a key.
  trade_deposit_fiat_token_released_title: ({ coin }: Values<'coin'>) => `Você depositou ${coin}`,
  trade_buy_coin_released_title: ({ coin }: Values<'coin'>) => `Você comprou ${coin}`,
  trade_sell_fiat_token_released_title: ({ coin }: Values<'coin'>) => `Você sacou ${coin}`,
  trade_sell_coin_released_title: ({ coin }: Values<'coin'>) => `Você vendeu ${coin}`,
  trade_deposited_released_title: ({ amount, coin }: Values<'amount' | 'coin'>) =>
    `Você depositou ${amount}\u00a0${coin}`,
  trade_bought_released_title: ({ amount, coin }: Values<'amount' | 'coin'>) => `Você comprou ${amount}\u00a0${coin}`,
  trade_withdrawn_released_title: ({ amount, coin }: Values<'amount' | 'coin'>) => `Você sacou ${amount}\u00a0${coin}`,
  trade_sold_released_title: ({ amount, coin }: Values<'amount' | 'coin'>) => `Você vendeu ${amount}\u00a0${coin}`,
  transaction_successful: 'Concluída',
  transaction_failed: 'Cancelada',
  transaction_processing: 'Em andamento',
  pickingBuyerStatusUnpaid: 'Aceite a negociação',
  pickingBuyerStatusPicked: 'Envie o dinheiro',
  pickingBuyerStatusUnpicked: 'Você não aceitou a negociação',
  pickingSellerStatusUnpaid: 'Aguardando o comprador aceitar',
  pickingSellerStatusPicked: 'O comprador está pagando',
  pickingSellerStatusUnpicked: 'O comprador não aceitou a negociação',

  // What has to happen now, and how long there is
  trade_time_left: 'Tempo restante para pagar',
  time_left_to_transfer: 'Tempo restante para enviar o dinheiro',
  time_left_to_pick: 'Tempo restante para aceitar',
  trade_receiving_time_left: 'Tempo que o comprador tem para pagar',
  trade_receiving_time_left_fiat_token: 'Tempo que o comprador tem para pagar a você',
  trade_confirm_in_time: 'Tempo restante para conferir o pagamento',
  trade_deposit_seller_message: 'Tempo restante para depositar suas criptos',
  // Wording with markup is a function even when it takes no values, so its elements are created
  // when the entry is called and not when the module loads.
  trade_waiting_seller_confirmation_payment: () => (
    <VText>
      <VText bold>Tempo restante</VText> para o vendedor confirmar seu pagamento
    </VText>
  ),
  trade_disputed_buyer_title_message: 'Nossa equipe de suporte está analisando esta negociação.',
  trade_disputed_seller_title_message: 'Nossa equipe de suporte está analisando esta negociação.',
  trade_disputed_buyer_warning:
    'Se você pagou, envie agora no chat uma foto do comprovante de pagamento. Sem ela, as criptos podem voltar para o vendedor. Não combine nada fora deste chat.',
  trade_disputed_only_here: 'Não combine nada fora deste chat.',
  // The sentence opens with the seller's name as passed, with no article before it, so it needs no
  // masculine or feminine form. It also tells the reader that the coins stay locked, so it suits
  // only a trade whose coins are still held.
  trade_seller_banned: ({ seller }: Values<'seller'>) =>
    `${seller} não pode negociar no momento, então nossa equipe de suporte está conferindo esta negociação. As criptos continuam bloqueadas.`,
  // The explicit space after "chegarem," is needed because JSX drops a line break, together with
  // its indentation, between text and the element that follows. Without it the comma would touch
  // the bold words. The text promises automatic release, so it must not be shown where the seller
  // has to release by hand.
  trade_seller_wait_for_buyer_to_deposit_fiat: ({ CURRENCY, coin }: Nodes<'CURRENCY' | 'coin'>) => (
    <VText>
      O comprador está depositando os {CURRENCY} pelos seus {coin}. Assim que chegarem,{' '}
      <VText bold>você recebe automaticamente</VText>. Você não precisa fazer nada.
    </VText>
  ),
  // Only the number is bold; the coin name follows after a non-breaking space, so the two stay
  // together when the line wraps. The address is mentioned as being below, which means the screen
  // has to show it under this text.
  trade_deposit: ({ buyer_username, coin, coin_amount }: Nodes<'buyer_username' | 'coin' | 'coin_amount'>) => (
    <VText>
      Envie <VText bold>{coin_amount}</VText>&nbsp;{coin} para o endereço abaixo, e vamos guardá-los para a negociação.
      Sua negociação com <VText bold>{buyer_username}</VText>&nbsp;começa assim que a rede confirmar o depósito.
    </VText>
  ),
  // Takes the same three values as trade_deposit but says the deposit is needed for the trade to
  // start, where the other says the coins will be kept for it. A change to the facts, such as the
  // wait for network confirmation, belongs in both.
  trade_deposit_time_left: ({
    buyer_username,
    coin,
    coin_amount,
  }: Nodes<'buyer_username' | 'coin' | 'coin_amount'>) => (
    <VText>
      Envie <VText bold>{coin_amount}</VText>&nbsp;{coin} para o endereço abaixo para podermos iniciar a negociação. Sua
      negociação com <VText bold>{buyer_username}</VText>&nbsp;começa assim que a rede confirmar o depósito.
    </VText>
  ),
  // States in advance what happens to late money: the trade is cancelled and the sum goes to the
  // wallet in that currency. deposit_will_be_post_processed repeats that promise once a trade has
  // ended, so the two have to agree.
  trade_please_deposit: ({ CURRENCY }: Values<'CURRENCY'>) =>
    `Deposite seus ${CURRENCY} como mostrado abaixo. Se chegarem tarde, a negociação é cancelada e o dinheiro vai para sua carteira em ${CURRENCY}.`,
  // ButtonName receives the key of the button, not its label, so this sentence holds no copy of
  // the wording and the key must keep existing. payment_window is a bare number because "minutos"
  // is already in the text: 15 gives "Você tem 15 minutos" and, further on, "em 15 minutos".
  mark_as_paid_on_time: ({ coin, payment_window }: Nodes<'coin' | 'payment_window'>) => (
    <VText>
      Você tem {payment_window} minutos para pagar ao vendedor e tocar em <ButtonName of="trade_mark_as_paid" />. Se
      você pagar, mas não tocar em <ButtonName of="trade_mark_as_paid" />
      &nbsp;em {payment_window} minutos, os {coin} voltam para o vendedor e você pode perder seu dinheiro.
    </VText>
  ),
  // The line that follows the button starts with a non-breaking space because JSX would discard an
  // ordinary line break there and join the label to "quando". The warning matters because
  // releasing the coins can't be undone.
  release_when_get_paid: ({ coin }: Nodes<'coin'>) => (
    <VText>
      Só toque em <ButtonName of="trade_release" />
      &nbsp;quando o dinheiro estiver na sua conta. Isso entrega seus {coin} ao comprador e não pode ser desfeito.
    </VText>
  ),
  // The order in the sentence is the order the buyer must follow: send the full amount, add the
  // proof, then press the button. The next two entries split off the later steps for places that
  // show them one at a time.
  trade_unpaid_buyer_warning: () => (
    <VText>
      Primeiro envie o valor total. Depois adicione seu <ButtonName of="upload_proof" />
      &nbsp;e toque em <ButtonName of="trade_mark_as_paid" />
      &nbsp;para a negociação ser concluída a tempo.
    </VText>
  ),
  trade_unpaid_buyer_warning_proof: () => (
    <VText>
      Adicione seu <ButtonName of="upload_proof" /> depois de pagar.
    </VText>
  ),
  // Begins with "Depois", so it reads properly only after trade_unpaid_buyer_warning_proof or
  // another text that names an earlier step.
  trade_unpaid_buyer_warning_submit: () => (
    <VText>
      Depois toque em <ButtonName of="trade_mark_as_paid" /> para o vendedor saber.
    </VText>
  ),
  // Here the label comes from the caller as button_text, so it must match the button really shown
  // below the message. The 15 minutes are part of the sentence, unlike mark_as_paid_on_time, which
  // receives its time limit as a value.
  trade_warning_confirm_payment: ({ button_text }: Nodes<'button_text'>) => (
    <VText>
      Toque em <VText bold>{button_text}</VText>&nbsp;abaixo depois de pagar. Caso contrário, a negociação é cancelada
      automaticamente após 15 minutos, e você pode perder o dinheiro que enviou.
    </VText>
  ),
  // Covers a buyer who paid but whose trade closed before it was marked as paid. The two buttons
  // are named in the order they have to be pressed, and the request not to pay again prevents a
  // second transfer for the same trade.
  trade_reopen_alert: () => (
    <VText>
      Você já pagou? Toque em <ButtonName of="trade_reopen" />
      &nbsp;e depois em <ButtonName of="trade_mark_as_paid" />. Não pague de novo. Se não for mais possível reabrir, ou
      para qualquer outra coisa, toque em <ButtonName of="contact_support" />.
    </VText>
  ),
  trade_only_this_account:
    'Só pague para a conta mostrada nesta negociação. Se uma mensagem ou as condições indicarem outra, não pague para ela.',
  // Marking the trade as paid can't wait for the money to arrive: an overnight transfer may land
  // after the payment window has closed. That is why the text asks for the button right after
  // sending and for a receipt to cover the gap.
  trade_banks_rest_at_night: () => (
    <VText>
      Uma transferência para outro banco tarde da noite pode chegar só na manhã seguinte. Toque em{' '}
      <ButtonName of="trade_mark_as_paid" /> assim que enviar o dinheiro e adicione o comprovante: sem ele, as criptos
      podem voltar para o vendedor antes que seu dinheiro chegue.
    </VText>
  ),
  trade_content_transfer_exactly: () => (
    <VText>
      Copie a descrição da transferência <VText bold>exatamente como está</VText>, para que seu pagamento possa ser
      encontrado.
    </VText>
  ),
  // The non-breaking space after the bold label survives the line break in the source, where a
  // plain space would be lost. The line breaks around "Atenção:" inside its own element are
  // dropped too, so no stray space appears.
  phone_number_warning: ({ phone_number }: Nodes<'phone_number'>) => (
    <VText>
      <VText bold color="danger">
        Atenção:
      </VText>
      &nbsp;só aceite dinheiro da conta ligada ao número de celular {phone_number}. Qualquer outra coisa pode ser golpe.
    </VText>
  ),
  // Asks for the zeros to be counted because a short payment can look right at a glance: 100.000
  // in place of 1.000.000 differs by one digit but is a tenth of the sum. It belongs before the
  // release step, which is final.
  warning_before_release_trade: () => (
    <VText>
      <VText bold>Cuidado com golpes.</VText>&nbsp;Um golpista pode enviar muito menos do que o combinado. Antes de
      entregar qualquer coisa, confira o valor na sua conta e conte cada "0".
    </VText>
  ),
  go_to_merchant_charge: 'Voltar ao seu pagamento',
  go_to_investments: 'Voltar aos seus investimentos',

  // Buttons and their questions
  trade_mark_as_paid: 'Já paguei ao vendedor',
  trade_release: 'Já recebi o pagamento',
  trade_cancel: 'Cancelar a negociação',
  remittance_trade_cancel: 'Cancelar a transferência',
  trade_reopen: 'Reabrir a negociação',
  boolean_yes: 'Sim',
  boolean_no: 'Não',
  other_confirmation: 'Confirme',
  trade_confirm_fully_paid: 'Você enviou o valor total?',
  trade_not_yet_received_payment: 'Não recebi o pagamento',
  view_your_balance: 'Ver seu saldo',
  back_to_your_investment: 'Voltar ao seu investimento',
  // The page name stands after a colon, so the wording doesn't have to choose between "ao" and "à"
  // to match its gender.
  back_to_page: ({ page }: Values<'page'>) => `Voltar: ${page}`,
  complete_your_order: 'Concluir sua ordem',
  trade_remind: 'Avisar',
  trade_remind_username_via: ({ username }: Values<'username'>) => `Como devemos avisar ${username}?`,
  report_a_user: ({ username }: Values<'username'>) => `Denunciar ${username}`,
  reported: 'Denunciado',
  // Tells the reporter that only the support team will read the text. Whoever changes where
  // reports are shown has to change this sentence as well.
  report_dialog_desc: ({ username }: Values<'username'>) =>
    `Conte o que ${username} fez. Só nossa equipe de suporte vai ver isto.`,
  DIALOGS_CLOSE: 'Fechar',
  DIALOGS_NOTIFICATION: 'Aviso',
  fiat_agency_registration: 'Seja um agente',

  // Disputes
  dispute_trade_dispute: 'Abrir uma disputa',
  dispute_trade_confirm_have_problem: 'O que deu errado?',
  dispute_trade_confirm_dont_see_deposit: 'Não recebi o pagamento',
  dispute_trade_confirm_dont_see_depositor_name: 'O nome de quem enviou não aparece ou é diferente',
  dispute_trade_buyer_sent_incorrect_amount: 'O comprador enviou o valor errado',
  dispute_trade_send_money_from_suspicious_account: 'O dinheiro veio de uma conta suspeita',
  dispute_trade_already_paid: 'Paguei, mas o vendedor não entregou as criptos',
  dispute_have_successful_remittance_receipt: 'Tenho um comprovante que mostra que o pagamento foi concluído',
  dispute_trade_already_paid_with_successful_remittance_receipt:
    'Paguei e tenho o comprovante, mas o vendedor não entregou as criptos',
  dispute_trade_information_payment_is_incorrect: 'Os dados de pagamento do vendedor estão errados',
  dispute_trade_dispute_not_to_negotiate:
    'Estou abrindo esta disputa por um problema real, não para renegociar o preço',

  // The coin on its way
  btc_sent_internally: ({ coin }: Values<'coin'>) => `Os ${coin} vão para a carteira Vantorix que você escolheu.`,
  // The key mentions btc, but the name printed is whatever coin is passed. "Seus" and "chegaram"
  // treat it as masculine plural, which suits a code such as "USDT".
  btc_credited: ({ coin }: Values<'coin'>) => `Seus ${coin} chegaram à sua carteira.`,
  coin_withdrawal_will_be_sent_to: ({ coin }: Values<'coin'>) => `Endereço para seus ${coin}`,
  // A label without the duration: the remaining time has to be shown next to it. The same goes for
  // the address that belongs to the labels just above and below.
  btc_will_be_sent_in: ({ coin }: Values<'coin'>) => `Tempo até seus ${coin} serem enviados`,
  trade_btc_withdrew_to: ({ coin }: Values<'coin'>) => `Seus ${coin} foram enviados para este endereço`,
  trade_btc_will_be_withdrawn_to: ({ address, coin }: Nodes<'address' | 'coin'>) => (
    <VText>
      Quando a negociação terminar, seus {coin} serão enviados para <VText bold>{address}</VText>.
    </VText>
  ),
  // A separate entry for networks that need a tag besides the address. The caller chooses between
  // this and trade_btc_will_be_withdrawn_to; passing an empty tag here would leave "com o
  // Memo/Tag" with nothing after it.
  trade_btc_will_be_withdrawn_to_with_destination_tag: ({
    address,
    coin,
    destination_tag,
  }: Nodes<'address' | 'coin' | 'destination_tag'>) => (
    <VText>
      Quando a negociação terminar, seus {coin} serão enviados para <VText bold>{address}</VText> com o Memo/Tag{' '}
      <VText bold>{destination_tag}</VText>.
    </VText>
  ),
  trade_completed_price_receive_confirm: ({ currentPrice, receiveCoin }: Nodes<'currentPrice' | 'receiveCoin'>) => (
    <VText>
      <VText>Preço atual:</VText> {currentPrice}. <VText>Você vai receber {receiveCoin}.</VText>
    </VText>
  ),
  your_coin_withdrawal_address: 'Para onde suas criptos vão',
  // Only the coin name is filled in, so the address itself has to be visible nearby for the
  // comparison to be possible. The risk described is an address replaced in the clipboard between
  // copying and pasting.
  coin_address_virus_warning: ({ COIN }: Values<'COIN'>) =>
    `Confira se este é seu endereço de ${COIN}. Se seu aparelho tiver um vírus, ele pode ter trocado o endereço quando você o copiou.`,
  deposit_address: 'Endereço de depósito',
  choose_network: 'Escolha a rede',
  // Usable only when the network is known, since an empty value would leave the warning without
  // the one fact it exists to give. When it isn't known, trade_deposit_network_unknown is the
  // matching text and tells the user to send nothing.
  trade_deposit_network_warning: ({ coin, network }: Values<'coin' | 'network'>) =>
    `Só envie ${coin} pela rede ${network}. Criptos enviadas por qualquer outra rede serão perdidas.`,
  trade_deposit_network_unknown:
    'Não envie nada ainda. Não sabemos em qual rede está este endereço. Fale primeiro com nossa equipe de suporte.',

  // Facts of a trade
  trade_ref: ({ ref }: Values<'ref'>) => `Negociação ${ref}`,
  trade_ref_title: 'Número da negociação',
  trade_trade_with: 'Negociação com',
  trade_deposit_code: 'Número do depósito',
  withdrawal_code: ({ ref }: Values<'ref'>) => `Saque ${ref}`,
  quantity_sent: 'Você envia',
  quantity_received: 'Você recebe',
  deposit_fee: 'Taxa de depósito',
  estimated_transfer_fee: 'Taxa de transferência estimada',
  transaction_tds_deduction_operation: 'Imposto (TDS)',
  p2p_trade_amount_before_tds_deduction: 'Antes do imposto',
  supported_fiat_point: 'Seu bônus',
  copied_to_clipboard: 'Copiado',
  live_chat: 'Chat',
  trade_to: 'para',
  trade_to_fiat_token: 'para sua carteira',
  trade_fiat_amount_as_buyer: 'Você paga',
  trade_fiat_amount_as_seller: 'Você recebe',
  trade_fiat_amount_as_maker_buyer: 'Você envia',
  trade_fiat_amount_as_taker_buyer: 'Você deposita',
  trade_fiat_amount_as_taker_seller: 'Você saca',
  similar_vtxes: 'Pagamentos que chegaram',
  transaction_amount: 'Valor',
  transaction_description: 'Descrição',

  // Paying
  bank_payment_ref: 'Descrição da transferência',
  // Putting the bank after a colon avoids an article that would have to agree with its name. The
  // advice is conditional because the sentence doesn't assume that the buyer has an account there.
  notice_buyer_same_bank_required: ({ bank_name }: Values<'bank_name'>) =>
    `O vendedor tem conta neste banco: ${bank_name}. Se você também tiver, pague por ele: o dinheiro costuma chegar na hora.`,
  // Needs both names: the bank that can't be used and the one to send to instead. With "Banco A"
  // and "Banco B", it says no account at Banco A can receive the payment and directs the money to
  // Banco B, possibly more slowly.
  mesh_bank_name_failed_auto_suggestion: ({
    bank_name,
    suggested_bank_name,
  }: Values<'bank_name' | 'suggested_bank_name'>) =>
    `Nenhuma conta no ${bank_name} pode receber este pagamento. Envie para ${suggested_bank_name}; pode demorar mais.`,
  // currency sits inside the link text, so the whole wallet name is clickable. The explicit space
  // before the link keeps "sua" from running into it. The address is worked out each time the
  // entry is called.
  suggest_seller_use_fiat_wallet: ({ currency }: Nodes<'currency'>) => (
    <VText>
      Quando você vende pela sua{' '}
      <ExternalLink href={helpArticle(2203411, 'en')}>Carteira Vantorix {currency}</ExternalLink>, a negociação termina
      na hora se o comprador tiver saldo suficiente. Se não tiver, não bloqueamos suas criptos, e você pode vendê-las
      para outra pessoa.
    </VText>
  ),
  // The buyer's counterpart of the text above, using the same help article. It prints currency
  // twice, once in the wallet name and once for the late deposit that is added to the balance, so
  // one value has to read well in both spots.
  suggest_buyer_use_fiat_wallet: ({ currency }: Nodes<'currency'>) => (
    <VText>
      Quando você paga com sua{' '}
      <ExternalLink href={helpArticle(2203411, 'en')}>Carteira Vantorix {currency}</ExternalLink>, sua negociação
      termina na hora, desde que o depósito chegue a tempo. Se atrasar, somamos os {currency} ao seu saldo, e sua
      próxima negociação pode ser na hora.
    </VText>
  ),
  deposit_will_be_post_processed: ({ currency }: Values<'currency'>) =>
    `Esta negociação terminou, mas seu depósito em ${currency} não está perdido. Vamos somá-lo à sua carteira quando chegar.`,
  ready_to_transfer: 'Posso pagar agora',
  i_will_input_amount: 'Vou enviar exatamente',
  i_will_input_memo: 'Vou usar esta descrição',
  please_input: ({ value }: Values<'value'>) => `Digite ${value}`,
  // The memo is bold so that it stands apart from the words not to write. The value passed must
  // itself be free of crypto terms, or the sentence would contradict itself.
  notice_dont_mention_crypto: ({ memo }: Nodes<'memo'>) => (
    <VText>
      Use <VText bold>{memo}</VText>&nbsp;como descrição da transferência e não escreva nada sobre criptomoedas, como
      Vantorix, BTC, USDT ou ETH.
    </VText>
  ),
  bank_transfer_submission_instruction: () => (
    <VText>
      <Ul>
        <Li>Envie o comprovante da transferência do seu banco. Ele precisa mostrar o valor, a data e os dois nomes.</Li>
      </Ul>
    </VText>
  ),
  // Gives the buyer the exact words to write on the receipt. With COIN "BTC", seller "loja7" and
  // ref "T1" they begin "Comprando BTC de loja7 T1 em", followed by the result of siteName(). The
  // phrase has to stay identical to the one in cash_deposit_verification_instruction.
  cash_deposit_submission_instruction: ({ COIN, ref, seller }: Nodes<'COIN' | 'ref' | 'seller'>) => (
    <VText>
      <Ol>
        <Li>
          Escreva no comprovante: "Comprando {COIN} de {seller} {ref} em {siteName()} (IRREVERSÍVEL)"
        </Li>
        <Li>Rasgue o comprovante ao meio.</Li>
        <Li>Tire uma foto nítida das DUAS metades e envie aqui.</Li>
      </Ol>
    </VText>
  ),
  // What the seller checks against the buyer's photo, so it repeats the phrase and the torn halves
  // from cash_deposit_submission_instruction. "Em qualquer idioma" is needed because the buyer may
  // have read the instruction in another language. The fragment groups the intro and the list
  // without adding an element.
  cash_deposit_verification_instruction: ({ COIN, ref, seller }: Nodes<'COIN' | 'ref' | 'seller'>) => (
    <>
      <VText>Só confirme o pagamento se a foto do comprovante mostrar:</VText>
      <Ol>
        <Li>
          as palavras "Comprando {COIN} de {seller} {ref} em {siteName()} (IRREVERSÍVEL)", em qualquer idioma
        </Li>
        <Li>as duas metades do comprovante rasgado, bem visíveis</Li>
      </Ol>
    </>
  ),
  payment_receipt: 'Comprovante de pagamento',

  // Messages and proofs
  message_send_message_to_s: ({ user }: Values<'user'>) => `Escrever para ${user}`,
  upload_proof: 'Comprovante de pagamento',
  chat_picture_seen_by: 'O comprador vê esta imagem, e nossa equipe de suporte também, se houver uma disputa.',
  upload_proof_desc:
    'Uma foto do comprovante ajuda o vendedor a conferir seu pagamento e serve de prova em uma disputa.',
  // Shown with pictures that exist; trade_no_proofs_of is the wording for none. A picture alone
  // isn't proof of payment, so the text sends the reader back to their own account.
  trade_proofs_of: ({ partner }: Values<'partner'>) =>
    `Imagens de ${partner}. Uma imagem pode ser falsificada, então confira se você realmente recebeu o pagamento.`,
  trade_no_proofs_of: ({ partner }: Values<'partner'>) => `${partner} ainda não adicionou uma foto do comprovante.`,
  check_receipt_proof: 'Este é o comprovante do meu pagamento',
  other_proof: 'Isto é outra coisa',
  images_only: 'Só imagens',
  card_code: 'Código do cartão-presente ·',

  // What the two think of each other
  trade_feedback_from: ({ user }: Values<'user'>) => `${user} diz`,
  // Replaces the rating line while there is none, whereas trade_feedback_from introduces one that
  // exists.
  trade_feedback_not_yet_rated: ({ user }: Values<'user'>) => `${user} ainda não avaliou esta negociação.`,
  trade_feedback_positive: 'Boa',
  trade_feedback_neutral: 'Regular',
  trade_feedback_negative: 'Ruim',
  trade_feedback_unrated: 'Sem avaliação',
  trade_feedback_approved: 'Publicada',
  trade_feedback_rejected: 'Não aceita',
  trade_feedback_pending: 'Em análise',
  review_invitation_mobile_app: 'Está gostando do Vantorix? Avalie o app na loja.',

  // Ways to remind
  remind_via_app: 'No app',
  remind_via_phone: 'Por ligação',
};
