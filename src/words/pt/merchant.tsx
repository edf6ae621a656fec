/*
 * Holds the Portuguese wording for merchant payments, from a shop's sign-up, products and invoices
 * to the customer's checkout and the common questions. An entry is either a finished string or a
 * function that takes an object of named values and returns a string or JSX. Entries share no
 * state and don't call one another, so their order carries no meaning. The business email, the
 * site name and the merchant help link come from helpers that run when an entry is called. Several
 * checkout events have two wordings, one for the customer and one for the merchant, and a change
 * to one usually needs the same change in the other.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, Li, Ol, P, Ul, VText } from '@/ui/markup';
import { businessEmail, helpArticle, merchantHelp, siteName } from '@/ui/markup/addresses';
import type { merchant as english } from '../en/merchant';

/**
 * The annotation builds this table's type from the English one, so keys and placeholder names are
 * checked against that table when compiling. The English table is imported as a type, which leaves
 * no import of it at run time. Keys are what callers look up and stay untranslated, even one with
 * a space such as 'Stay here', which is why it is quoted.
 */
export const merchant: Translated<typeof english> = {
  // Vantorix Pay for merchants
  become_merchant_guide: ({ landingPage, registerLink }: Nodes<'landingPage' | 'registerLink'>) => (
    <VText>
      Toque em <VText>{registerLink}</VText>&nbsp;para se cadastrar como lojista e vender seus produtos online.{' '}
      <VText>{landingPage}</VText>
    </VText>
  ),
  // Both links arrive as ready nodes, so their labels and targets are the caller's concern. The
  // sentence ends with the second link and has no full stop, so text placed after it would run on.
  payment_gateway_integrate_guide: ({ apiLink, pluginLink }: Nodes<'apiLink' | 'pluginLink'>) => (
    <VText>
      Receba pagamentos no seu próprio site com <VText>{apiLink}</VText>, <VText>{pluginLink}</VText>
    </VText>
  ),
  // Worded in the first person because it is the merchant's own statement of consent. The {' '}
  // before the link is needed: JSX drops a line break and its indentation, and "os" would
  // otherwise touch "termos".
  agree_with_merchant_terms_of_use: () => (
    <VText>
      Aceito os{' '}
      <ExternalLink href="/merchant-terms-of-use" rel="noopener noreferrer">
        termos de uso para lojistas
      </ExternalLink>
    </VText>
  ),
  // Examples of what belongs to the e-commerce choice of business type. The items are display text
  // without values or ids, so rewording or reordering them changes nothing that gets submitted
  // from here.
  merchant_registration_business_type_choice_ecommerce_list: () => (
    <VText>
      <Ul>
        <Li>Loja online</Li>
        <Li>Serviços de internet</Li>
        <Li>Turismo, viagens e aluguel</Li>
        <Li>Serviços para empresas</Li>
        <Li>Apostas</Li>
        <Li>Jogos</Li>
        <Li>Marketing e desenvolvimento web</Li>
        <Li>Outros</Li>
      </Ul>
    </VText>
  ),
  // Counterpart of the e-commerce list for the other business type. A kind of business should
  // appear in one of the two lists, or an applicant can't tell which type to choose.
  merchant_registration_business_type_choice_defi_list: () => (
    <VText>
      <Ul>
        <Li>Finanças descentralizadas</Li>
        <Li>NFT</Li>
        <Li>Corretora de criptomoedas</Li>
      </Ul>
    </VText>
  ),
  // The full stop sits right after the closing link tag, so it stays outside the clickable text
  // without a gap before it.
  payments_and_invoices_description: () => (
    <VText>
      Receba pagamentos em criptomoedas com tudo o que o Vantorix Pay oferece. Cadastre-se como lojista{' '}
      <ExternalLink href="/vantorix_pay">aqui</ExternalLink>.
    </VText>
  ),
  // The link to our support team follows.
  payment_gateway_contact_support_via: () => (
    <VText>
      Leia nossas{' '}
      <ExternalLink href={merchantHelp()} rel="noopener noreferrer">
        perguntas frequentes
      </ExternalLink>
      . Fale com:
    </VText>
  ),
  // The country name follows a colon instead of a preposition, which avoids choosing between "no",
  // "na" and "em" for each country. The article opens in a new tab, and noopener keeps that page
  // from reaching back through window.opener. The address is read from businessEmail() for both
  // the mailto link and the visible text, so the two can't differ.
  vantorix_payment_gateway_not_supported_message: ({ country }: Values<'country'>) => (
    <VText>
      O Vantorix Pay ainda não está disponível neste país: {country}. Leia{' '}
      <ExternalLink href="/forum/post/13683-vantorix-pay-a-z" target="_blank" rel="noopener noreferrer">
        este artigo
      </ExternalLink>
      &nbsp;para saber mais ou escreva para{' '}
      <ExternalLink href={`mailto:${businessEmail()}`}>{businessEmail()}</ExternalLink>&nbsp;se tiver dúvidas.
    </VText>
  ),
  // Line breaks in JSX source don't reach the output, so the blank line before the link is written
  // as two '\n' strings. Removing them would join the link to the sentence.
  no_invoice: () => (
    <VText>
      Aprenda a criar e enviar cobranças em criptomoedas.{'\n'}
      {'\n'}
      <ExternalLink href="/post/13836-how-to-create-and-send-crypto-invoices">Mais informações</ExternalLink>
    </VText>
  ),
  // Same layout as the text for an empty invoice list: one sentence, an empty line, then the link.
  // Keep the two alike when changing either.
  no_product: () => (
    <VText>
      Aprenda a receber pagamentos em criptomoedas pelos seus produtos.{'\n'}
      {'\n'}
      <ExternalLink href="/forum/post/13745-how-to-receive-crypto-payment-without-a-website">
        Mais informações
      </ExternalLink>
    </VText>
  ),
  // The link's closing tag and the full stop are on separate lines, but JSX removes that break, so
  // the text reads "aqui." without a space. The merchant help link here is the same one the
  // support contact text uses.
  common_questions_description: () => (
    <VText>
      As respostas às dúvidas mais comuns estão{' '}
      <ExternalLink href={merchantHelp()} rel="noopener noreferrer">
        aqui
      </ExternalLink>
      . Para qualquer outra coisa, escreva para{' '}
      <ExternalLink href={`mailto:${businessEmail()}`}>{businessEmail()}</ExternalLink>, e nós ajudamos.
    </VText>
  ),
  // The three ways to sell named here, on a site, by product page or by invoice, are repeated in
  // payment_gateway_subheading_description. Adding or dropping a way means changing both.
  pg_faq_1_answer: () => (
    <VText>
      Com o Vantorix Pay, seu negócio recebe pagamentos em criptomoedas: no seu site, com uma página de pagamento para
      cada produto, ou por cobrança. Leia mais{' '}
      <ExternalLink href="/forum/post/13683-vantorix-pay-a-z">neste artigo</ExternalLink>.
    </VText>
  ),
  // States the conditions together: approval, an account at level 1 or above, a company
  // registration and a country where crypto payments are legal. Level 1 is explained as verifying
  // a phone, so this text must change if that step does.
  pg_faq_2_answer: () => (
    <VText>
      Empresas que aprovamos. Você precisa de uma conta Vantorix no nível 1 ou acima (verifique seu celular para chegar
      a ele) e do registro da sua empresa. Cadastre-se{' '}
      <ExternalLink href="/vantorix_pay/merchant_registration_requests/create">aqui</ExternalLink>&nbsp;para ser
      lojista. O Vantorix Pay só está disponível em países onde pagamentos em criptomoedas são legais.
    </VText>
  ),

  // Paying a merchant
  payment_method_info: () => (
    <VText>
      <P>
        <VText bold>Há 3 formas de pagar. Nem toda loja aceita todas.</VText>
      </P>
      {'\n\n'}
      <P>
        <VText bold>1: Comprar criptos</VText>
      </P>
      {'\n'}
      <P>Compre a cripto que a loja pede. Assim que você a tiver, nós a usamos para fazer este pagamento.</P>
      {'\n\n'}
      <P>
        <VText bold>2: Carteira Vantorix</VText>
      </P>
      {'\n'}
      <P>
        Pague com criptos que você já tem. Se a loja pedir outra cripto, convertemos a sua, e você paga a taxa de
        conversão.
      </P>
      {'\n\n'}
      <P>
        <VText bold>3: De outra carteira</VText>
      </P>
      {'\n'}
      <P>
        Deposite criptos na sua carteira Vantorix para este pagamento. Se a loja pedir outra cripto, convertemos a sua,
        e você paga a taxa de conversão.
      </P>
    </VText>
  ),
  // The coin is inserted twice, once after the amount and once to name the wallet. With 25 and
  // USDT it reads "Vamos tirar 25 USDT da sua carteira em USDT". The non-breaking space keeps
  // amount and coin on one line.
  pay_via_vantorix_coin_wallet_confirmation: ({
    coin_amount,
    coin_currency,
  }: Nodes<'coin_amount' | 'coin_currency'>) => (
    <VText>
      Vamos tirar <VText bold>{coin_amount}</VText>&nbsp;{coin_currency} da sua carteira em {coin_currency} para fazer
      este pagamento.
    </VText>
  ),
  // Returns a plain string, so the reference has to be text or a number. A React element put into
  // a template string would show up as "[object Object]".
  pending_payment_resume_message: ({ pendingChargeRef }: Values<'pendingChargeRef'>) =>
    `O pagamento ${pendingChargeRef} ainda não terminou. Continue de onde parou.`,

  // Common questions
  common_questions_item_1_content: ({ currencyName }: Values<'currencyName'>) =>
    `Escolha o anúncio de outro usuário e compre ou venda Bitcoin por ${currencyName}. O Vantorix bloqueia o Bitcoin do vendedor até o pagamento ser confirmado.`,
  // The visible address is put together from siteName() and "/invest", while the href is the
  // relative path alone. A change of site name therefore alters what is read but not where the
  // link leads, and a change of path must be made in both places.
  common_questions_item_4_content: () => (
    <VText>
      Para investir em outras criptos, vá a{' '}
      <ExternalLink href="/invest" rel="noopener noreferrer">
        {siteName()}/invest
      </ExternalLink>
      , escolha uma, digite um valor e crie seu investimento. Acompanhe no seu painel e encerre quando quiser.
    </VText>
  ),
  // Takes a currency and its name separately because the sentence needs both: the first names the
  // wallet, the second is what gets deposited and withdrawn. With VND and "dong" it speaks of a
  // wallet "em VND" and of depositing "dong".
  common_questions_item_5_content: ({ currency, currencyName }: Nodes<'currency' | 'currencyName'>) => (
    <VText>
      Sim. Com uma carteira Vantorix em {currency}, você pode depositar {currencyName} e sacar {currencyName} para sua
      conta bancária local. Para depositar e sacar {currencyName}, siga os passos{' '}
      <ExternalLink href={helpArticle(2203411, 'en')} rel="noopener noreferrer">
        aqui
      </ExternalLink>
      .
    </VText>
  ),
  // The coin appears in the first and last items, after "receber" and after "seus". The masculine
  // plural "seus" is fixed, so the inserted name has to fit it. The numbered list sits inside the
  // same VText as its lead-in sentence.
  coin_wallet_instruction_description: ({ coin }: Nodes<'coin'>) => (
    <VText>
      Por que esta é a carteira certa para você:
      <Ol>
        <Li>Pronta em 5 segundos: digite seu e-mail e comece a receber {coin} na hora.</Li>
        <Li>Feita para iniciantes.</Li>
        <Li>Testada e aprovada por 100,000 clientes do Vantorix.</Li>
        <Li>Segura: ative um app autenticador para proteger ainda mais seus {coin}.</Li>
      </Ol>
    </VText>
  ),
  check_again: 'Conferir de novo',
  login_required_before_making_payment: 'Entre ou crie uma conta para fazer este pagamento.',

  // Paying a merchant
  redirect_to: ({ url }: Values<'url'>) => `Ir para ${url}`,
  'Stay here': 'Ficar aqui',
  // The outer VText gives the success colour and the inner one the bold weight, so both apply to
  // the amount alone. The amount comes already formatted, currency included, since the sentence
  // adds no unit.
  first_time_trade_cashback_reward_promo: ({ formattedRewardAmount }: Nodes<'formattedRewardAmount'>) => (
    <VText>
      Ganhe{' '}
      <VText color="success">
        <VText bold>{formattedRewardAmount}</VText>
      </VText>
      &nbsp;de cashback se sua primeira negociação for para este pagamento.
    </VText>
  ),
  // The caller passes the name of the coin without an article, as in "Depositar USDT".
  deposit_specific_coin: ({ coin_currency }: Values<'coin_currency'>) => `Depositar ${coin_currency}`,
  // The word "acima" assumes the wallet is shown higher on the same page. Moving this message
  // above the wallet would make it wrong. It asks the customer not to send again because a slow
  // transfer may still arrive and a second one would be extra.
  cannot_find_deposit: ({ currency }: Values<'currency'>) =>
    `Nenhum depósito novo chegou à carteira em ${currency} acima ainda. Uma transferência pode demorar, então não envie de novo. Se ele continuar sem aparecer, fale com o suporte.`,
  // The placeholder is the coin, not the minimum itself: with USDT it reads "depósito mínimo de
  // USDT". The customer gets two ways out, another coin or another way to pay.
  payment_amount_below_min_deposit_amount: ({ currency }: Values<'currency'>) =>
    `Este pagamento está abaixo do depósito mínimo de ${currency}. Escolha outra cripto ou forma de pagamento.`,
  // The amount is the most that a single payment may be, not what is left over or what was asked.
  // With a limit of 500 USDT and a price of 800 USDT, pass "500 USDT"; the shop could then split
  // the price in two.
  payment_quota_error_and_guide: ({ amount }: Values<'amount'>) =>
    `Você pode pagar até ${amount} em um pagamento. Peça à loja para dividir em vários pagamentos ou escreva para nossa equipe de suporte.`,
  // Pass the bare level, since the word "nível" is already in the sentence: 2 gives "até o nível
  // 2". It is the level to reach, not the one the account has now.
  account_verification_need_message: ({ level }: Values<'level'>) =>
    `Para continuar, verifique sua conta até o nível ${level}.`,
  // The direction matters: the source is the coin the customer holds and the destination is the
  // one the shop gets. BTC as source and USDT as destination give "converter BTC em USDT". It
  // starts in lower case without a full stop, so it reads as an addition to a price.
  swap_fee_included: ({ destination_coin, source_coin }: Values<'destination_coin' | 'source_coin'>) =>
    `incluindo a taxa para converter ${source_coin} em ${destination_coin}`,
  // Takes the merchant's name, while the similar entry merchant_pay_amount takes a sum. Nothing in
  // the wording would reveal a mix-up except the result on screen.
  merchant_pay_to: ({ name }: Values<'name'>) => `Pagar a ${name}`,
  merchant_is_verified: 'Lojista verificado',
  merchant_is_not_verified: 'Não verificamos este lojista. Só pague se você o conhece.',
  // The amount must bring its own unit, as in "Pagar 10 USDT", because none is added here.
  merchant_pay_amount: ({ amount }: Values<'amount'>) => `Pagar ${amount}`,
  merchant_vantorix_coin_wallet: 'Carteira Vantorix',
  merchant_buy_coin: 'Comprar criptos agora',
  merchant_deposit_coin: 'De outra carteira',
  merchant_network_fee: 'Taxa de rede, paga por quem recebe',
  merchant_receives: 'O destinatário recebe',
  // Tells the customer that paying happens without them once the coins are there, and what happens
  // when they come too late: they stay in the customer's wallet and the shop gets nothing. The
  // name is used for both statements.
  merchant_buy_guide: ({ name }: Values<'name'>) =>
    `Assim que você tiver as criptos, nós as usamos para pagar a ${name}. Você não precisa voltar aqui para isso. Criptos que chegarem tarde demais ficam na sua carteira, e ${name} não recebe.`,
  merchant_partner_offers: 'Comprar de um parceiro',
  merchant_send_exactly: 'Envie exatamente',
  // The amount is the new price, after the rate moved. If it was 10 USDT and is now 10.2 USDT,
  // pass "10.2 USDT". "Nada foi retirado" holds only when this is shown before any money is taken.
  merchant_price_changed: ({ amount }: Values<'amount'>) =>
    `A cotação mudou antes de você confirmar. Nada foi retirado. Agora você paga ${amount}.`,
  // The unit follows the number directly, so pass bare seconds: 15 gives "15s".
  merchant_new_rate_in: ({ seconds }: Values<'seconds'>) => `Nova cotação em ${seconds}s`,
  // Separates two cases to prevent paying twice. Someone who has already sent coins should wait
  // for them, and someone who hasn't should go back and choose another way.
  merchant_deposit_closed: ({ coin }: Values<'coin'>) =>
    `Não é possível depositar ${coin} no momento. Se você enviou algo que ainda não chegou, espere chegar e não pague de novo. Se não, volte e escolha outra forma de pagar.`,
  merchant_coin_sent: 'Já enviei as criptos',
  merchant_other_way: 'Pagar de outra forma',
  merchant_keep_way: 'Continuar esperando',
  // A warning to show before the customer switches, hence the conditional "Se você escolher". The
  // next entry states the same outcome without the condition.
  merchant_other_way_note: ({ name }: Values<'name'>) =>
    `Se você escolher outra forma agora, as criptos que ainda chegarem vão para sua carteira e não servem mais para pagar a ${name}.`,
  // The outcome alone, for when the choice no longer lies ahead. Coins that still arrive go to the
  // wallet and no longer count towards this payment.
  merchant_coins_on_way: ({ name }: Values<'name'>) =>
    `As criptos que ainda chegarem vão para sua carteira e não servem mais para pagar a ${name}.`,
  // Both values need their unit. For a price of 10 USDT with 8 arrived, received is "8 USDT" and
  // missing is "2 USDT". The coins already here are described as being in the customer's wallet,
  // not as lost or passed on.
  merchant_came_too_little: ({ received, missing }: Values<'received' | 'missing'>) =>
    `${received} chegaram e estão na sua carteira. Para este pagamento, ainda faltam ${missing}.`,
  // The amount is the surplus, not the total: 12 USDT sent for a price of 10 USDT means passing "2
  // USDT".
  merchant_came_too_much: ({ amount }: Values<'amount'>) =>
    `Chegaram ${amount} a mais do que o necessário. O excedente foi para sua carteira.`,
  // The merchant's view of a payment that is short, so it speaks of "o cliente" and opens by
  // saying that it is unpaid. With 8 of 10 USDT in, received is 8 and missing is 2, as in the
  // customer's version.
  merchant_got_too_little: ({ missing, received }: Values<'missing' | 'received'>) =>
    `Ainda não pago: o cliente tem ${received} prontos e ainda precisa de ${missing}.`,
  // Again the surplus alone, told to the merchant. It says that the customer keeps it, so the
  // merchant doesn't count it as income.
  merchant_got_too_much: ({ amount }: Values<'amount'>) =>
    `Chegaram ${amount} a mais do que o necessário. O cliente fica com eles.`,
  // Here the amount is everything that arrived before closing, not a surplus or a shortfall. If 6
  // of 10 USDT came in, pass "6 USDT"; the customer keeps them and the merchant gets none.
  merchant_got_too_late: ({ amount }: Values<'amount'>) =>
    `O pagamento foi encerrado antes de o valor total chegar. O cliente fica com os ${amount} que chegaram.`,
  // The customer's version of the same event, with the same amount. It says where the coins are
  // now, which is the customer's own wallet.
  merchant_came_too_late: ({ amount }: Values<'amount'>) =>
    `O pagamento foi encerrado antes de o valor total chegar. Os ${amount} que chegaram foram para sua carteira.`,
  merchant_payment_pending: 'Aguardando seu pagamento',
  merchant_payment_confirmed: 'Aguardando seu pagamento',
  merchant_payment_pre_processing: 'Seu pagamento está a caminho',
  merchant_payment_processing: 'Seu pagamento está a caminho',
  merchant_payment_completed: 'Pago',
  merchant_payment_cancelled: 'Este pagamento foi cancelado',
  merchant_pay_after_all: 'Ainda quer pagar? Peça um novo pagamento à loja: você pode usar as criptos da sua carteira.',
  merchant_open_wallet: 'Abrir sua carteira',
  merchant_price: 'Preço',
  merchant_paid_with: 'Pago com',
  merchant_payment_number: 'Número do pagamento',
  merchant_payment_time: 'Criado em',
  merchant_time_left: 'Tempo restante para pagar',
  select_payment_method: 'Como você quer pagar?',
  select_coin_to_pay: 'Com qual cripto você paga?',
  select_coin_to_deposit: 'Qual cripto você vai depositar?',
  kyc_now: 'Verificar agora',
  account_verification_need: 'Verifique sua conta primeiro',
  swap_rate: 'Cotação',
  checking: 'Conferindo',
  otherwise: 'Ou',
  payment_information: 'Detalhes do pagamento',
  order_information: 'Seu pedido',
  pending_payment_resume_title: 'Conclua seu pagamento',
  receiver: 'Destinatário',
  merchant_pay: 'Pagar',
  merchant_amount_missing: 'Digite um valor.',
  merchant_payment_message: 'Mensagem para quem recebe (opcional)',
  merchant_quantity_wrong: 'Digite quantos você quer, por exemplo 2.',

  // Payments and invoices
  payments: 'Pagamentos',
  no_payment: 'Nenhum pagamento aqui ainda.',
  view_details: 'Ver detalhes',
  download_charge_history_notice: 'Vamos enviar para seu e-mail os pagamentos concluídos deste período.',
  create_new_invoice: 'Nova cobrança',
  create_invoice_successfully: 'Sua cobrança foi enviada.',
  merchant_invoices: 'Cobranças',
  merchant_invoice: 'Cobrança',
  merchant_invoice_payer: 'Quem deve pagar? Nome de usuário ou e-mail',
  merchant_invoice_payer_missing: 'Digite um nome de usuário ou um e-mail.',
  merchant_invoice_description: 'Do que se trata? (opcional)',
  merchant_send_invoice: 'Enviar cobrança',
  merchant_check_amount:
    'Confira o valor antes de entregar qualquer coisa. Quem paga por um link pode mudar o valor pedido.',
  merchant_payer: 'Quem paga',

  // A merchant's products and profile
  products: 'Produtos',
  add_product_successfully: 'Seu produto foi adicionado.',
  update_product_successfully: 'Suas alterações foram salvas.',
  merchant_profile: 'Perfil do lojista',
  logo: 'Logotipo',
  uploaded_file: 'Seu arquivo',
  preferred_payment_options_field_label: 'Formas de pagar',
  preferred_payment_options_field_description:
    'Seus clientes podem escolher entre estas. Não escolha nenhuma para oferecer todas.',
  merchant_all_ways: 'Todas',
  vantorix_coin_wallet: 'Carteira Vantorix',
  deposit_coin: 'De outra carteira',
  merchant_your_shop: 'Sua loja',
  merchant_settings: 'Configurações da sua loja',
  merchant_timeline_7d: '7 dias',
  merchant_timeline_30d: '30 dias',
  merchant_timeline_90d: '90 dias',
  merchant_new_product: 'Novo produto',
  merchant_edit_product: 'Editar produto',
  merchant_add_product: 'Adicionar produto',
  merchant_product: 'Produto',
  merchant_product_name: 'Nome',
  merchant_product_name_missing: 'Digite um nome que seus clientes reconheçam.',
  merchant_product_price_missing: 'Digite um preço acima de 0.',
  merchant_product_description: 'Descrição (opcional)',
  merchant_product_since: 'Adicionado em',
  merchant_product_link: 'Para seus clientes',
  merchant_product_link_guide:
    'Envie este link ou imprima o código. Seus clientes pedem e pagam na página que ele abre.',
  merchant_shop_link: 'Receba pelo seu nome',
  merchant_shop_link_guide:
    'Seus clientes leem este código no seu caixa ou abrem o link e digitam o valor eles mesmos.',

  // Becoming a merchant
  website_url: 'Site',
  website_url_field_description: 'Onde seus clientes encontram você',
  business_location: 'País da sua empresa',
  business_certificate: 'Registro da empresa',
  describe_further_about_your_business: 'O que você vende, e para quem?',
  create_merchant_registration_request_successfully: 'Recebemos seu cadastro.',
  merchant_registration_title: 'Seja um lojista',
  merchant_registration_intro: 'Conte sobre seu negócio. Você pode receber pagamentos assim que aprovarmos.',
  merchant_registration_send: 'Enviar cadastro',
  merchant_website_missing: 'Digite um endereço como shop.com.',
  merchant_phone_missing: 'Digite um telefone em que possamos falar com você.',
  merchant_location_missing: 'Escolha o país da sua empresa.',
  merchant_location_closed: 'Empresas deste país ainda não podem receber pagamentos.',
  merchant_choose_country: 'Escolha um país',
  merchant_certificate_missing: 'Envie o registro da sua empresa.',
  enterNumber: 'Telefone',
  merchant_registration_result: 'Seu cadastro',
  merchant_registration_pending: 'Estamos analisando sua empresa. Avisamos assim que houver novidades.',
  merchant_registration_approved: 'Agora você pode receber pagamentos.',
  merchant_registration_rejected:
    'Ainda não podemos permitir que sua empresa receba pagamentos. Você pode alterar seus dados e se cadastrar de novo.',
  merchant_open_dashboard: 'Abrir sua loja',
  merchant_register_first: 'Isto é para lojas que aprovamos. Cadastre a sua ou veja como está seu cadastro.',
  merchant_leave_form: 'Sair sem salvar',
  merchant_register_again: 'Cadastrar de novo',
  vantorix_payment_gateway: 'Vantorix Pay',
  payment_gateway_description: 'Receba pagamentos em criptomoedas de clientes de qualquer lugar e veja cada um chegar.',
  payment_gateway_subheading: 'Uma conta para todas as formas de vender',
  payment_gateway_subheading_description:
    'No seu site, com uma página de pagamento para cada produto, ou por cobrança.',
  vantorix_pay_supports_coins_section_heading: 'Seus clientes escolhem a cripto',
  vantorix_pay_supports_coins_section_subheading: 'Você recebe USDT ou a cripto em que definiu seu preço.',
  integration: 'Coloque na sua loja',
  integration_description: 'Escolha o que combina com seu jeito de vender.',
  common_questions: 'Dúvidas comuns',
  merchant_watch_video: 'Ver como funciona',
  merchant_gain_live: 'Veja o dinheiro chegar',
  merchant_gain_live_description:
    'Sua lista de pagamentos é ao vivo: você sabe que recebeu enquanto o cliente ainda está aí.',
  merchant_gain_product: 'Venda sem ter um site',
  merchant_gain_product_description: 'Cada produto tem sua própria página. Envie o link ou imprima o código.',
  merchant_gain_money: 'Defina preços na sua moeda',
  merchant_gain_money_description:
    'No seu site, um preço na sua moeda vira a quantidade certa de criptos quando o cliente paga.',
  merchant_gain_invoice: 'Envie cobranças',
  merchant_gain_invoice_description: 'Para clientes com conta no Vantorix: basta o nome de usuário ou o e-mail.',
  merchant_integration_api: 'Conectar seu site',
  merchant_integration_plugin: 'Adicionar um botão de pagamento',
  pg_faq_1_question: 'O que é o Vantorix Pay?',
  pg_faq_2_question: 'Quem pode receber pagamentos?',
  pg_faq_3_question: 'Do que meus clientes precisam?',
  pg_faq_3_answer:
    'De uma conta Vantorix e, para valores maiores, da identidade verificada. Eles pagam com criptos que já têm, compram na hora de pagar ou enviam de outra carteira.',
  pg_faq_4_question: 'Quando recebo o dinheiro?',
  pg_faq_4_answer: 'Assim que um pagamento é concluído, as criptos estão na sua carteira Vantorix.',
};
