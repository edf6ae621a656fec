/*
 * Russian wording for paying merchants, invoicing, selling products and registering as a merchant,
 * held in one table under message keys. A fixed text is a plain string. A text with gaps is a
 * function that takes its values by name and returns either a finished string or, where it needs
 * links, bold type or lists, markup. Nothing here reads state or does arithmetic: amounts, names
 * and limits arrive ready from the caller, while some addresses come from helpers that are called
 * when the text is built.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, Li, Ol, P, Ul, VText } from '@/ui/markup';
import { businessEmail, helpArticle, merchantHelp, siteName } from '@/ui/markup/addresses';
import type { merchant as english } from '../en/merchant';

/**
 * The type is derived from the English table, so the keys and the gaps are checked against it.
 * That table is imported as a type only, so its texts are not loaded through here. When a gap
 * changes there, change it here too.
 */
export const merchant: Translated<typeof english> = {
  // Vantorix Pay for merchants
  become_merchant_guide: ({ landingPage, registerLink }: Nodes<'landingPage' | 'registerLink'>) => (
    <VText>
      Нажмите <VText>{registerLink}</VText>, чтобы зарегистрировать магазин и продавать товары онлайн.{' '}
      <VText>{landingPage}</VText>
    </VText>
  ),
  // Both gaps stand after "через", which takes the accusative, so the words inside the links
  // passed in have to fit that case.
  payment_gateway_integrate_guide: ({ apiLink, pluginLink }: Nodes<'apiLink' | 'pluginLink'>) => (
    <VText>
      Принимайте платежи на своём сайте через <VText>{apiLink}</VText>, <VText>{pluginLink}</VText>
    </VText>
  ),
  // Markup is needed because part of the sentence is a link. JSX drops the line break before the
  // link, so the explicit {' '} keeps a space between "принимаю" and "условия".
  agree_with_merchant_terms_of_use: () => (
    <VText>
      Я принимаю{' '}
      <ExternalLink href="/merchant-terms-of-use" rel="noopener noreferrer">
        условия использования для магазинов
      </ExternalLink>
    </VText>
  ),
  // The items are display text only: none carries a value that a form could send. The catch-all
  // "Другое" stands last, so put a new kind of business above it.
  merchant_registration_business_type_choice_ecommerce_list: () => (
    <VText>
      <Ul>
        <Li>Интернет-магазин</Li>
        <Li>Интернет-услуги</Li>
        <Li>Туризм, поездки и аренда</Li>
        <Li>Услуги для бизнеса</Li>
        <Li>Азартные игры</Li>
        <Li>Игры</Li>
        <Li>Веб-маркетинг и разработка</Li>
        <Li>Другое</Li>
      </Ul>
    </VText>
  ),
  // Unlike the e-commerce list, this one has no catch-all item at the end.
  merchant_registration_business_type_choice_defi_list: () => (
    <VText>
      <Ul>
        <Li>Децентрализованные финансы</Li>
        <Li>NFT</Li>
        <Li>Криптобиржа</Li>
      </Ul>
    </VText>
  ),
  // The full stop sits directly after the closing tag so that it touches the link word. On a line
  // of its own it would still join up, since JSX trims line breaks, but a {' '} there would push
  // it away.
  payments_and_invoices_description: () => (
    <VText>
      Принимайте оплату криптовалютой со всеми возможностями Vantorix Pay. Зарегистрировать магазин можно{' '}
      <ExternalLink href="/vantorix_pay">здесь</ExternalLink>.
    </VText>
  ),
  // The link to our support team follows.
  payment_gateway_contact_support_via: () => (
    <VText>
      Прочитайте{' '}
      <ExternalLink href={merchantHelp()} rel="noopener noreferrer">
        вопросы и ответы
      </ExternalLink>
      . Связь:
    </VText>
  ),
  // The country follows a colon so that its name can stay in the nominative; after "в" it would
  // need another ending, which a filled-in value can't supply. The article is asked to open in a
  // new tab, which keeps the current page open, and noopener denies the new page a handle on this
  // one.
  vantorix_payment_gateway_not_supported_message: ({ country }: Values<'country'>) => (
    <VText>
      Vantorix Pay пока недоступен в этой стране: {country}. Узнайте больше в{' '}
      <ExternalLink href="/forum/post/13683-vantorix-pay-a-z" target="_blank" rel="noopener noreferrer">
        этой статье
      </ExternalLink>{' '}
      или напишите нам на <ExternalLink href={`mailto:${businessEmail()}`}>{businessEmail()}</ExternalLink>, если есть
      вопросы.
    </VText>
  ),
  // Line breaks in JSX source vanish, so the two '\n' strings are what put an empty line between
  // the sentence and the link. Removing one leaves a single line break.
  no_invoice: () => (
    <VText>
      Узнайте, как создавать и отправлять счета в криптовалюте.{'\n'}
      {'\n'}
      <ExternalLink href="/post/13836-how-to-create-and-send-crypto-invoices">Подробнее</ExternalLink>
    </VText>
  ),
  // Built like no_invoice, with the same two newlines before the link. Keep the two alike if they
  // are to look the same.
  no_product: () => (
    <VText>
      Узнайте, как принимать оплату криптовалютой за свои товары.{'\n'}
      {'\n'}
      <ExternalLink href="/forum/post/13745-how-to-receive-crypto-payment-without-a-website">Подробнее</ExternalLink>
    </VText>
  ),
  // The help address and the mail address come from helpers, not from this text. businessEmail()
  // fills both the mailto link and the words shown, so the address a reader sees is the one the
  // mail goes to.
  common_questions_description: () => (
    <VText>
      Ответы на частые вопросы –{' '}
      <ExternalLink href={merchantHelp()} rel="noopener noreferrer">
        здесь
      </ExternalLink>
      . Если вашего вопроса там нет, напишите на{' '}
      <ExternalLink href={`mailto:${businessEmail()}`}>{businessEmail()}</ExternalLink>, и мы поможем.
    </VText>
  ),
  // Answers pg_faq_1_question, which stands near the end of the table. Answers 1 and 2 are
  // functions because they hold links; answers 3 and 4 are plain strings beside their questions.
  // The shared number is what pairs them, so renumber both together.
  pg_faq_1_answer: () => (
    <VText>
      С Vantorix Pay ваш бизнес принимает оплату криптовалютой: на сайте, через страницу оплаты каждого товара или по
      счёту. Подробнее – в <ExternalLink href="/forum/post/13683-vantorix-pay-a-z">этой статье</ExternalLink>.
    </VText>
  ),
  // The conditions are written out as fixed text: approval, account level 1 or higher, a confirmed
  // phone number and a company certificate. If the rules for merchants change, this answer has to
  // be edited by hand, along with the registration messages further down that ask for the phone
  // number and the certificate.
  pg_faq_2_answer: () => (
    <VText>
      Компании, которые мы одобрили. Нужны аккаунт Vantorix уровня 1 или выше (для него подтвердите номер телефона) и
      свидетельство о регистрации компании. Зарегистрировать магазин можно{' '}
      <ExternalLink href="/vantorix_pay/merchant_registration_requests/create">здесь</ExternalLink>. Vantorix Pay
      доступен только в странах, где оплата криптовалютой законна.
    </VText>
  ),

  // Paying a merchant
  payment_method_info: () => (
    <VText>
      <P>
        <VText bold>Есть 3 способа оплаты. Не каждый магазин принимает все.</VText>
      </P>
      {'\n\n'}
      <P>
        <VText bold>1: Купить криптовалюту</VText>
      </P>
      {'\n'}
      <P>Купите монету, которую просит магазин. Как только она будет у вас, мы оплатим ею этот платёж.</P>
      {'\n\n'}
      <P>
        <VText bold>2: Кошелёк Vantorix</VText>
      </P>
      {'\n'}
      <P>
        Заплатите криптовалютой, которая у вас уже есть. Если магазин просит другую монету, мы обменяем вашу, а вы
        заплатите комиссию за обмен.
      </P>
      {'\n\n'}
      <P>
        <VText bold>3: Из другого кошелька</VText>
      </P>
      {'\n'}
      <P>
        Внесите криптовалюту для этого платежа в кошелёк Vantorix. Если магазин просит другую монету, мы обменяем вашу,
        а вы заплатите комиссию за обмен.
      </P>
    </VText>
  ),
  // The currency is filled in twice, once after the amount and once to name the wallet. With 25
  // and USDT it reads "спишем 25 USDT из вашего кошелька USDT". Only the amount is bold.
  pay_via_vantorix_coin_wallet_confirmation: ({
    coin_amount,
    coin_currency,
  }: Nodes<'coin_amount' | 'coin_currency'>) => (
    <VText>
      Для этого платежа мы спишем <VText bold>{coin_amount}</VText> {coin_currency} из вашего кошелька {coin_currency}.
    </VText>
  ),
  // Returns a string, not markup, so the reference must be something that reads well as text; an
  // element put here would show as "[object Object]". The matching heading is
  // pending_payment_resume_title.
  pending_payment_resume_message: ({ pendingChargeRef }: Values<'pendingChargeRef'>) =>
    `Платёж ${pendingChargeRef} не завершён. Продолжите с того же места.`,

  // Common questions
  common_questions_item_1_content: ({ currencyName }: Values<'currencyName'>) =>
    `Выберите объявление другого пользователя и купите или продайте биткоины за ${currencyName}. Vantorix держит биткоины продавца в резерве, пока оплата не подтверждена.`,
  // The link itself is relative, so it stays on the host that serves the page, while the words
  // shown put siteName() before the path. The path "/invest" is therefore written twice, and both
  // have to change together.
  common_questions_item_4_content: () => (
    <VText>
      Чтобы инвестировать в альткойны, откройте{' '}
      <ExternalLink href="/invest" rel="noopener noreferrer">
        {siteName()}/invest
      </ExternalLink>
      , выберите монету, введите сумму и создайте инвестицию. Следите за ней в кабинете и закройте, когда захотите.
    </VText>
  ),
  // The name of the currency is used three times, each time as the object of "вносить" or
  // "выводить". One accusative form therefore fits all three; a new sentence that needs another
  // case can't reuse this gap.
  common_questions_item_5_content: ({ currency, currencyName }: Nodes<'currency' | 'currencyName'>) => (
    <VText>
      Да. С кошельком {currency} на Vantorix вы можете вносить {currencyName} и выводить {currencyName} на свой
      банковский счёт. Как вносить и выводить {currencyName}, описано{' '}
      <ExternalLink href={helpArticle(2203411, 'en')} rel="noopener noreferrer">
        здесь
      </ExternalLink>
      .
    </VText>
  ),
  // The coin is filled in twice, both times as the object of a verb, so one form serves. The 5
  // seconds and the number of customers are part of the wording and are not calculated, so they
  // change only when someone edits them here.
  coin_wallet_instruction_description: ({ coin }: Nodes<'coin'>) => (
    <VText>
      Почему этот кошелёк вам подойдёт:
      <Ol>
        <Li>Готов за 5 секунд: введите адрес почты и сразу начните получать {coin}.</Li>
        <Li>Создан для начинающих.</Li>
        <Li>Проверен временем: им пользуются 100,000 клиентов Vantorix.</Li>
        <Li>Защищён: включите приложение-аутентификатор, чтобы защитить {coin} ещё лучше.</Li>
      </Ol>
    </VText>
  ),
  check_again: 'Проверить снова',
  login_required_before_making_payment: 'Войдите или создайте аккаунт, чтобы сделать этот платёж.',

  // Paying a merchant
  redirect_to: ({ url }: Values<'url'>) => `Перейти на ${url}`,
  'Stay here': 'Остаться здесь',
  // The amount arrives already formatted and is wrapped twice, for colour outside and for weight
  // inside. The comma opens the next line of source, yet it touches the amount, because JSX trims
  // the break between them.
  first_time_trade_cashback_reward_promo: ({ formattedRewardAmount }: Nodes<'formattedRewardAmount'>) => (
    <VText>
      Получите кешбэк{' '}
      <VText color="success">
        <VText bold>{formattedRewardAmount}</VText>
      </VText>
      , если ваша первая сделка будет для этого платежа.
    </VText>
  ),
  // Short label with the currency as the object of the verb, for example "Внести USDT". Currency
  // codes don't change their ending, so the code can be filled in as it is.
  deposit_specific_coin: ({ coin_currency }: Values<'coin_currency'>) => `Внести ${coin_currency}`,
  // The words "указанный выше" mean that this message has to appear below the wallet it speaks of.
  // It asks the payer not to send again because a slow first transfer could still arrive beside a
  // second one.
  cannot_find_deposit: ({ currency }: Values<'currency'>) =>
    `Новых поступлений в указанный выше кошелёк ${currency} пока нет. Перевод может занять время, поэтому не отправляйте его снова. Если он так и не придёт, напишите в поддержку.`,
  // Names the coin but not the minimum itself, since the caller passes only the currency. The way
  // out it offers is another coin or another way to pay, not a larger payment.
  payment_amount_below_min_deposit_amount: ({ currency }: Values<'currency'>) =>
    `Этот платёж меньше минимального пополнения ${currency}. Выберите другую монету или другой способ оплаты.`,
  // The upper counterpart of the minimum above: here the limit itself is shown. The amount is the
  // most that one payment may be, not the sum the payer tried, so a limit of 500 USDT reads "до
  // 500 USDT".
  payment_quota_error_and_guide: ({ amount }: Values<'amount'>) =>
    `Одним платежом можно заплатить до ${amount}. Попросите магазин разделить его на несколько или напишите в службу поддержки.`,
  // The level is the one the payer has to reach, not the one they have now. With 2 it reads "до
  // уровня 2".
  account_verification_need_message: ({ level }: Values<'level'>) =>
    `Чтобы продолжить, подтвердите аккаунт до уровня ${level}.`,
  // Starts in lower case and has no full stop because it is a fragment meant to continue other
  // text, such as a price. The source coin is named first: from BTC to USDT gives "обмен BTC на
  // USDT". The gaps are passed by name, so their order in the parameter doesn't matter.
  swap_fee_included: ({ destination_coin, source_coin }: Values<'destination_coin' | 'source_coin'>) =>
    `включая комиссию за обмен ${source_coin} на ${destination_coin}`,
  // The colon keeps the name in the nominative. "Заплатить" with a recipient would need the
  // dative, so a shop called "Ромашка" would have to become "Ромашке".
  merchant_pay_to: ({ name }: Values<'name'>) => `Оплата: ${name}`,
  merchant_is_verified: 'Проверенный магазин',
  merchant_is_not_verified: 'Мы не проверяли этот магазин. Платите, только если знаете его.',
  // The same verb as merchant_pay, with the amount added; change the two together so that the
  // action keeps one name.
  merchant_pay_amount: ({ amount }: Values<'amount'>) => `Заплатить ${amount}`,
  merchant_vantorix_coin_wallet: 'Кошелёк Vantorix',
  merchant_buy_coin: 'Купить криптовалюту сейчас',
  merchant_deposit_coin: 'Из другого кошелька',
  merchant_network_fee: 'Комиссия сети, платит получатель',
  merchant_receives: 'Получатель получит',
  // The name stands once after a colon and once as the subject, so the nominative fits both. The
  // text makes two promises: coins that come in time are used without the payer returning, and
  // coins that come too late stay in the payer's wallet.
  merchant_buy_guide: ({ name }: Values<'name'>) =>
    `Как только криптовалюта будет у вас, мы оплатим ею платёж. Получатель: ${name}. Возвращаться для этого не нужно. Криптовалюта, которая поступит слишком поздно, останется в вашем кошельке, и ${name} не получит оплату.`,
  merchant_partner_offers: 'Купить у партнёра',
  merchant_send_exactly: 'Отправьте ровно',
  // The amount is the new one to pay; the old one isn't passed in. The text states that nothing
  // was charged, so it may be shown only when the charge really did not happen.
  merchant_price_changed: ({ amount }: Values<'amount'>) =>
    `Курс изменился до вашего подтверждения. Ничего не списано. Теперь вы платите ${amount}.`,
  // The abbreviation "с" avoids the plural forms of "секунда", which differ after 1, 2 and 5, so a
  // countdown reads correctly at each step.
  merchant_new_rate_in: ({ seconds }: Values<'seconds'>) => `Новый курс через ${seconds} с`,
  // Covers two cases in one text because the payer alone knows which applies: coins already sent
  // should be waited for, and only a payer who has sent nothing is told to pick another way.
  merchant_deposit_closed: ({ coin }: Values<'coin'>) =>
    `Сейчас внести ${coin} нельзя. Если криптовалюта уже в пути, дождитесь её и не платите снова. Если нет, вернитесь и выберите другой способ оплаты.`,
  merchant_coin_sent: 'Криптовалюта отправлена',
  merchant_other_way: 'Заплатить иначе',
  merchant_keep_way: 'Ждать дальше',
  // Shown before the choice is made, hence the opening condition. The future tense "не получит"
  // doesn't show gender, so it suits a name of any kind.
  merchant_other_way_note: ({ name }: Values<'name'>) =>
    `Если сейчас выбрать другой способ, криптовалюта, которая ещё поступит, останется в вашем кошельке: ${name} её уже не получит.`,
  // The same warning as merchant_other_way_note without its condition, for when there is no longer
  // a choice to weigh. Keep the shared wording equal in both.
  merchant_coins_on_way: ({ name }: Values<'name'>) =>
    `Криптовалюта, которая ещё поступит, останется в вашем кошельке: ${name} её уже не получит.`,
  // Both sums come from the caller; nothing is subtracted here. For a payment of 50 USDT of which
  // 30 arrived, received is 30 USDT and missing is 20 USDT.
  merchant_came_too_little: ({ received, missing }: Values<'received' | 'missing'>) =>
    `Поступило ${received}, они в вашем кошельке. Для этого платежа не хватает ещё ${missing}.`,
  // The amount is the surplus, not the total: if 55 USDT came for a payment of 50, pass 5 USDT.
  // Passing the total would make the sentence false.
  merchant_came_too_much: ({ amount }: Values<'amount'>) =>
    `Поступило на ${amount} больше, чем нужно. Излишек зачислен в ваш кошелёк.`,
  // The merchant's view of merchant_came_too_little. In these pairs "came" speaks to the payer
  // about "ваш кошелёк", and "got" speaks to the merchant about "клиент". Mixing them up would
  // tell a merchant that the client's coins are theirs.
  merchant_got_too_little: ({ missing, received }: Values<'missing' | 'received'>) =>
    `Ещё не оплачено: у клиента готово ${received}, не хватает ещё ${missing}.`,
  // The merchant's view of merchant_came_too_much. The amount is again only the surplus, which
  // stays with the client.
  merchant_got_too_much: ({ amount }: Values<'amount'>) =>
    `Поступило на ${amount} больше, чем нужно. Излишек остаётся у клиента.`,
  // Here the amount is what arrived in all, unlike the surplus in the message above. If 30 of 50
  // USDT came before the payment closed, it is 30 USDT, and it stays with the client.
  merchant_got_too_late: ({ amount }: Values<'amount'>) =>
    `Платёж был закрыт раньше, чем поступила полная сумма. Поступившие ${amount} остаются у клиента.`,
  // The payer's view of merchant_got_too_late, with the same amount. Only the last words differ:
  // the coins are credited to the reader's own wallet.
  merchant_came_too_late: ({ amount }: Values<'amount'>) =>
    `Платёж был закрыт раньше, чем поступила полная сумма. Поступившие ${amount} зачислены в ваш кошелёк.`,
  merchant_payment_pending: 'Ждём вашу оплату',
  merchant_payment_confirmed: 'Ждём вашу оплату',
  merchant_payment_pre_processing: 'Ваш платёж в пути',
  merchant_payment_processing: 'Ваш платёж в пути',
  merchant_payment_completed: 'Оплачено',
  merchant_payment_cancelled: 'Этот платёж отменён',
  merchant_pay_after_all:
    'Всё ещё хотите заплатить? Попросите у магазина новый платёж: для него подойдёт криптовалюта из вашего кошелька.',
  merchant_open_wallet: 'Открыть кошелёк',
  merchant_price: 'Цена',
  merchant_paid_with: 'Чем оплачено',
  merchant_payment_number: 'Номер платежа',
  merchant_payment_time: 'Создан',
  merchant_time_left: 'Осталось времени на оплату',
  select_payment_method: 'Как вы хотите заплатить?',
  select_coin_to_pay: 'Какой монетой вы платите?',
  select_coin_to_deposit: 'Какую монету вы вносите?',
  kyc_now: 'Подтвердить сейчас',
  account_verification_need: 'Сначала подтвердите аккаунт',
  swap_rate: 'Курс',
  checking: 'Проверяется',
  otherwise: 'Или',
  payment_information: 'Подробности платежа',
  order_information: 'Ваш заказ',
  pending_payment_resume_title: 'Завершите платёж',
  receiver: 'Получатель',
  merchant_pay: 'Заплатить',
  merchant_amount_missing: 'Введите сумму.',
  merchant_payment_message: 'Сообщение получателю (необязательно)',
  merchant_quantity_wrong: 'Введите количество, например 2.',

  // Payments and invoices
  payments: 'Платежи',
  no_payment: 'Платежей здесь пока нет.',
  view_details: 'Подробности',
  download_charge_history_notice: 'Мы пришлём на почту завершённые платежи за этот период.',
  create_new_invoice: 'Новый счёт',
  create_invoice_successfully: 'Счёт отправлен.',
  merchant_invoices: 'Счета',
  merchant_invoice: 'Счёт',
  merchant_invoice_payer: 'Кто должен заплатить? Имя пользователя или почта',
  merchant_invoice_payer_missing: 'Введите имя пользователя или адрес почты.',
  merchant_invoice_description: 'За что? (необязательно)',
  merchant_send_invoice: 'Отправить счёт',
  merchant_check_amount:
    'Проверьте сумму, прежде чем что-либо отдавать. Кто платит по ссылке, может изменить сумму в ней.',
  merchant_payer: 'Плательщик',

  // A merchant's products and profile
  products: 'Товары',
  add_product_successfully: 'Товар добавлен.',
  update_product_successfully: 'Изменения сохранены.',
  merchant_profile: 'Профиль магазина',
  logo: 'Логотип',
  uploaded_file: 'Ваш файл',
  preferred_payment_options_field_label: 'Способы оплаты',
  preferred_payment_options_field_description:
    'Ваши клиенты смогут выбирать из них. Не отмечайте ничего, чтобы предложить все.',
  merchant_all_ways: 'Все',
  vantorix_coin_wallet: 'Кошелёк Vantorix',
  deposit_coin: 'Из другого кошелька',
  merchant_your_shop: 'Ваш магазин',
  merchant_settings: 'Настройки магазина',
  merchant_timeline_7d: '7 дней',
  merchant_timeline_30d: '30 дней',
  merchant_timeline_90d: '90 дней',
  merchant_new_product: 'Новый товар',
  merchant_edit_product: 'Изменить товар',
  merchant_add_product: 'Добавить товар',
  merchant_product: 'Товар',
  merchant_product_name: 'Название',
  merchant_product_name_missing: 'Введите название, которое узнают ваши клиенты.',
  merchant_product_price_missing: 'Введите цену больше 0.',
  merchant_product_description: 'Описание (необязательно)',
  merchant_product_since: 'Добавлен',
  merchant_product_link: 'Для ваших клиентов',
  merchant_product_link_guide:
    'Отправьте эту ссылку или распечатайте код. Клиенты заказывают и платят на странице, которая откроется.',
  merchant_shop_link: 'Оплата по имени',
  merchant_shop_link_guide: 'Клиенты сканируют этот код на кассе или открывают ссылку и сами вводят сумму.',

  // Becoming a merchant
  website_url: 'Сайт',
  website_url_field_description: 'Где вас находят клиенты',
  business_location: 'Страна вашей компании',
  business_certificate: 'Свидетельство о регистрации компании',
  describe_further_about_your_business: 'Что и кому вы продаёте?',
  create_merchant_registration_request_successfully: 'Ваша регистрация получена.',
  merchant_registration_title: 'Зарегистрировать магазин',
  merchant_registration_intro: 'Расскажите о своей компании. Вы сможете принимать платежи, как только мы её одобрим.',
  merchant_registration_send: 'Отправить на проверку',
  merchant_website_missing: 'Введите адрес, например shop.com.',
  merchant_phone_missing: 'Введите номер телефона для связи с вами.',
  merchant_location_missing: 'Выберите страну вашей компании.',
  merchant_location_closed: 'Компании из этой страны пока не могут принимать платежи.',
  merchant_choose_country: 'Выберите страну',
  merchant_certificate_missing: 'Загрузите свидетельство о регистрации компании.',
  enterNumber: 'Номер телефона',
  merchant_registration_result: 'Ваша регистрация',
  merchant_registration_pending: 'Мы проверяем вашу компанию. Как только узнаем больше, сообщим вам.',
  merchant_registration_approved: 'Теперь вы можете принимать платежи.',
  merchant_registration_rejected:
    'Пока мы не можем разрешить вашей компании принимать платежи. Вы можете изменить данные и зарегистрироваться снова.',
  merchant_open_dashboard: 'Открыть магазин',
  merchant_register_first:
    'Это для магазинов, которые мы одобрили. Зарегистрируйте свой или посмотрите, на каком этапе регистрация.',
  merchant_leave_form: 'Выйти без сохранения',
  merchant_register_again: 'Зарегистрировать снова',
  vantorix_payment_gateway: 'Vantorix Pay',
  payment_gateway_description:
    'Принимайте оплату криптовалютой от клиентов из любой точки мира и следите за каждым поступлением.',
  payment_gateway_subheading: 'Один аккаунт для любых продаж',
  payment_gateway_subheading_description: 'На сайте, через страницу оплаты каждого товара или по счёту.',
  vantorix_pay_supports_coins_section_heading: 'Монету выбирают ваши клиенты',
  vantorix_pay_supports_coins_section_subheading: 'Вы получаете USDT или ту монету, в которой указали цену.',
  integration: 'Подключите к своему магазину',
  integration_description: 'Выберите то, что подходит для ваших продаж.',
  common_questions: 'Частые вопросы',
  merchant_watch_video: 'Посмотреть, как это работает',
  merchant_gain_live: 'Видно, как приходят деньги',
  merchant_gain_live_description: 'Список платежей обновляется сразу: вы знаете об оплате, пока клиент ещё рядом.',
  merchant_gain_product: 'Продажи без сайта',
  merchant_gain_product_description: 'У каждого товара своя страница. Отправьте ссылку на неё или распечатайте код.',
  merchant_gain_money: 'Цены в вашей валюте',
  merchant_gain_money_description:
    'На сайте цена в ваших деньгах превращается в нужную сумму криптовалюты, когда клиент платит.',
  merchant_gain_invoice: 'Отправляйте счета',
  merchant_gain_invoice_description: 'Для клиентов с аккаунтом Vantorix: достаточно имени пользователя или почты.',
  merchant_integration_api: 'Подключить сайт',
  merchant_integration_plugin: 'Добавить кнопку оплаты',
  pg_faq_1_question: 'Что такое Vantorix Pay?',
  pg_faq_2_question: 'Кто может принимать платежи?',
  pg_faq_3_question: 'Что нужно моим клиентам?',
  pg_faq_3_answer:
    'Аккаунт Vantorix. Для крупных сумм нужно ещё подтвердить личность. Клиенты платят криптовалютой, которая у них есть, покупают её при оплате или отправляют из другого кошелька.',
  pg_faq_4_question: 'Когда я получу деньги?',
  pg_faq_4_answer: 'Как только платёж завершён, криптовалюта уже в вашем кошельке Vantorix.',
};
