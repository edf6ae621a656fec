/*
 * Holds the Russian wording for the Artuvo pages: the launchpad, the press pieces, the
 * step-by-step guide and the questions with their answers. Entries with bold words, links or line
 * breaks are functions that return markup, and plain wording is a string. None of the functions
 * takes a value; addresses come from the helpers artuvoDomain, artuvoDocs and helpArticle, called
 * each time an entry is used. The pieces of one guide section share a key prefix: a title,
 * numbered steps and mostly a _details entry that yields an address instead of text.
 */
import type { Translated } from '@/i18n/table';
import { ExternalLink, VText } from '@/ui/markup';
import { artuvoDocs, artuvoDomain, helpArticle } from '@/ui/markup/addresses';
import type { launchpadPages as english } from '../en/launchpadPages';

/**
 * Look entries up by key, not by position. Step 3 of the deposit and step 1 of buying USDT stand
 * near the end, after the later steps of their sections, so walking the table in order would show
 * the steps out of sequence. The same holds for the questions, most of whose answers are separated
 * from them.
 */
export const launchpadPages: Translated<typeof english> = {
  // Artuvo, the marketplace for NFTs
  artuvo_landing_page_header_description: () => (
    <VText>
      Получайте долю дохода фильмов, музыки и искусства. Подробнее – на{' '}
      <ExternalLink href={`https://${artuvoDomain()}`} variant="white">
        {artuvoDomain()}
      </ExternalLink>
    </VText>
  ),
  // The step number is written in the text as well as in the key, here and in the steps that
  // follow. Adding or moving a step means changing both.
  artuvo_register_an_account_in_vantorix_step_1: () => (
    <VText>
      <VText bold>Шаг 1:</VText> Откройте Vantorix и введите адрес почты.
    </VText>
  ),
  // Signing in goes through a link sent by mail, so this step depends on the address entered in
  // step 1.
  artuvo_register_an_account_in_vantorix_step_2: () => (
    <VText>
      <VText bold>Шаг 2:</VText> Откройте ссылку для входа, которую мы пришлём на почту.
    </VText>
  ),
  // The last of three steps; the account is described as ready only once a username is chosen.
  artuvo_register_an_account_in_vantorix_step_3: () => (
    <VText>
      <VText bold>Шаг 3:</VText> Выберите имя пользователя, и аккаунт готов.
    </VText>
  ),
  // Starts the four steps of identity verification. They begin in the account settings, so an
  // account from the section before is assumed.
  artuvo_kyc_process_step_1: () => (
    <VText>
      <VText bold>Шаг 1:</VText> Откройте настройки аккаунта и выберите подтверждение личности.
    </VText>
  ),
  // The phone number comes before the documents of step 3.
  artuvo_kyc_process_step_2: () => (
    <VText>
      <VText bold>Шаг 2:</VText> Подтвердите номер телефона.
    </VText>
  ),
  // The sentence runs over two source lines without a quoted space, because JSX joins lines of
  // plain text with a single space: "шагам на странице".
  artuvo_kyc_process_step_3: () => (
    <VText>
      <VText bold>Шаг 3:</VText> Приготовьте удостоверение личности, паспорт или водительские права и следуйте шагам на
      странице.
    </VText>
  ),
  // Nothing is left for the user to do here; the step tells them to wait for the result.
  artuvo_kyc_process_step_4: () => (
    <VText>
      <VText bold>Шаг 4:</VText> Подождите, пока мы проверим данные. Мы сообщим, как только личность будет подтверждена.
    </VText>
  ),
  // Starts the five deposit steps. The currency is picked first because the wallet chosen here is
  // the one the later steps fill.
  artuvo_fiat_deposit_step_1: () => (
    <VText>
      <VText bold>Шаг 1:</VText> Откройте кошельки и выберите валюту, которую хотите внести.
    </VText>
  ),
  // Only the amount is asked for here. The bank account comes in step 3, whose entry is further
  // down beside the section titles.
  artuvo_fiat_deposit_step_2: () => (
    <VText>
      <VText bold>Шаг 2:</VText> Введите, сколько хотите внести.
    </VText>
  ),
  // Two actions in a fixed order: make the transfer first, then confirm that the money was sent.
  artuvo_fiat_deposit_step_4: () => (
    <VText>
      <VText bold>Шаг 4:</VText> Сделайте банковский перевод точно по данным от Vantorix, затем подтвердите, что деньги
      отправлены.
    </VText>
  ),
  // Closes the deposit section. Buying USDT, the next section, spends this money, so the wait
  // matters.
  artuvo_fiat_deposit_step_5: () => (
    <VText>
      <VText bold>Шаг 5:</VText> Дождитесь, пока деньги поступят в кошелёк.
    </VText>
  ),
  // Follows artuvo_how_to_buy_usdt_step_1 near the end of the table, where the exchange page is
  // opened and the money to spend is chosen.
  artuvo_how_to_buy_usdt_step_2: () => (
    <VText>
      <VText bold>Шаг 2:</VText> Введите сумму, выберите USDT и подтвердите. USDT куплены.
    </VText>
  ),
  // The only step of this section with a link, given as an in-app path, so it stays on the current
  // site.
  artuvo_buy_nft_from_launchpad_step_1: () => (
    <VText>
      <VText bold>Шаг 1:</VText> Откройте <ExternalLink href="/nft/artuvo-projects">лаунчпад</ExternalLink>
    </VText>
  ),
  // Reading about the project comes before the amount and the price.
  artuvo_buy_nft_from_launchpad_step_2: () => (
    <VText>
      <VText bold>Шаг 2:</VText> Выберите проект и прочитайте, что он предлагает.
    </VText>
  ),
  // The number must be whole, as artuvo_whole_nfts tells the user further down.
  artuvo_buy_nft_from_launchpad_step_3: () => (
    <VText>
      <VText bold>Шаг 3:</VText> Введите, сколько NFT хотите купить.
    </VText>
  ),
  // The price is taken from the USDT wallet, which is why the section on buying USDT has to come
  // first. The entry 'project.presale.paid-from-wallet' in the market table says the same, so keep
  // the two in agreement.
  artuvo_buy_nft_from_launchpad_step_4: () => (
    <VText>
      <VText bold>Шаг 4:</VText> Проверьте цену и подтвердите. Мы спишем её из вашего кошелька USDT, и NFT сразу станут
      вашими.
    </VText>
  ),
  // Answers artuvo_faq_3_question near the end. Line breaks in the source become single spaces, so
  // "Шаг" at the end of one line and "1:" on the next read "Шаг 1:". A break meant for the reader
  // is the newline written in braces; it is seen as one only where the styling preserves white
  // space.
  artuvo_faq_3_answer: () => (
    <VText>
      Когда собственная продажа проекта закончится, вы сможете продать свои NFT другим людям на его странице:{'\n'}Шаг
      1: Откройте проект и выберите продажу.{'\n'}Шаг 2: Введите, сколько NFT продаёте, и цену каждого.{'\n'}Шаг 3:
      Проверьте, сколько получите, и подтвердите.{'\n'}Шаг 4: Следите за заявкой на той же странице. Её можно отменить,
      пока никто её не принял.
    </VText>
  ),
  // Answers artuvo_faq_15_question. The list is plain text: a newline in braces and a typed hyphen
  // start each point, so a new point needs both. The total of 100,000,000 is repeated in
  // artuvo_qelta_total, and the two figures must match.
  artuvo_faq_15_answer: () => (
    <VText>
      QELTA – токен экосистемы Artuvo.{'\n'}- С QELTA те, кто инвестирует в Artuvo, и те, кто там работает, вместе
      управляют ею и развивают её.{'\n'}- QELTA для Artuvo – то же, что акции для компании.{'\n'}Всего существует
      100,000,000 QELTA. Вот что даёт QELTA:{'\n'}- QELTA вознаграждает всех, у кого есть NFT проектов.{'\n'}- QELTA
      даёт владельцам голос в управлении экосистемой.{'\n'}- QELTA даёт владельцам долю прибыли.{'\n'}- QELTA можно
      получить, владея NFT Artuvo, или обменять на неё другие монеты.
    </VText>
  ),
  // Opens with "Нет" because artuvo_faq_18_question asks whether this is like a bank deposit.
  // Rewording the question can turn the meaning of the answer around, so change them together.
  artuvo_faq_18_answer: () => (
    <VText>
      Нет. Никто не обещает вам проценты, и то, что вы заплатили, для вас не хранится:{'\n'}- Если проект хорошо
      заработает, ваша доля может оказаться больше, чем вы заплатили.{'\n'}- Если он заработает мало, вы получите
      меньше, чем заплатили, или ничего.{'\n'}- Вы также получаете QELTA. Её стоимость может расти и падать.
    </VText>
  ),
  artuvo_faq_20_answer: () => (
    <VText>
      Больше об Artuvo, его проектах и токене – на <ExternalLink href={artuvoDocs()}>{artuvoDocs()}</ExternalLink>
    </VText>
  ),

  // A project and how to invest
  artuvo_coming_soon_title: 'Скоро',
  artuvo_demo_video: 'Демонстрационное видео',
  artuvo_exclusive_sale: 'Эксклюзивная продажа',
  artuvo_final_sale: 'Последняя продажа',
  artuvo_coming_soon_at: 'Начало продажи:',
  artuvo_date_unknown: 'Сообщим позже',
  artuvo_sale_begins_in: 'Осталось времени',
  artuvo_dont_know_how_to_invest: 'Впервые здесь?',
  artuvo_guide: 'Мы объясним каждый шаг, от аккаунта до первого NFT.',
  artuvo_read_instructions: 'Прочитать руководство',
  artuvo_what_are_qelta_tokens: 'Что такое QELTA?',
  artuvo_qelta_description: 'Токен Artuvo. Его владельцы имеют голос в управлении Artuvo и долю прибыли.',
  artuvo_swap_qelta_at_vantorix: 'На Vantorix можно обменять другие монеты на QELTA.',
  artuvo_investment_guide: 'Как инвестировать',
  artuvo_live_and_detailed_support: 'Каждый шаг и ответы на самые частые вопросы.',
  artuvo_step_details_link: 'Подробнее об этом:',
  table_of_content: 'На этой странице',
  artuvo_buy_order_placed: 'Ваша заявка подана.',
  artuvo_bought: 'Вы купили NFT.',
  artuvo_order_under_way:
    'Ваша прошлая заявка ещё подаётся, поэтому эта не подана. Посмотрите, чем закончилась прошлая, прежде чем подавать новую.',
  project: 'Проект',
  total_price: 'Итого',
  closed: 'Закрыто',
  artuvo_whole_nfts: 'Продаются только целые NFT. Введите целое число.',
  amount_exceeds_limit: 'Можно ввести не больше',

  artuvo_launchpad_title: 'Получайте долю дохода фильма',
  artuvo_launchpad_note:
    'Купите NFT творческого проекта и получайте долю его дохода. Вы можете и потерять то, что заплатили: никто не знает, насколько успешным будет фильм.',
  artuvo_no_projects: 'Сейчас проектов нет. Следующий появится здесь.',
  artuvo_still_unsure: 'Всё ещё сомневаетесь?',
  artuvo_ask_support: 'Спросите службу поддержки, прежде чем покупать. Она отвечает каждый день.',
  artuvo_qelta_shares: 'Как распределяется QELTA',
  artuvo_qelta_formula: 'Ваши QELTA = QELTA месяца × ваши NFT ÷ все NFT',
  artuvo_qelta_total: 'Существует 100,000,000 QELTA. Новых не будет.',

  // What newspapers write
  artuvo_in_the_press: 'В прессе',
  artuvo_news_ferry_title: 'Паром, река и 2,300 владельцев',
  artuvo_news_ferry_text:
    '«Паром 41» снимали на пароме, который ни на день не прекращал работу. За него платят владельцы его NFT, и у большинства их меньше чем на 50 долларов. Наш корреспондент переправился через реку с некоторыми из них и спросил, чего они ждут. Большинство ответило: увидеть своё имя в конце фильма.',
  artuvo_news_owners_title: 'Кому принадлежит песня?',
  artuvo_news_owners_text:
    'Когда звучит альбом «Радио дождя», его владельцам платят. Как это мало за одну песню и как много за целый год песен.',
  artuvo_news_risk_title: 'Прочитайте это, прежде чем покупать долю в фильме',
  artuvo_news_risk_text:
    'Большинство фильмов зарабатывает меньше, чем стоит. Пять вопросов, на которые должен ответить каждый проект, и что значит, если он не может.',

  // The guide: steps by their numbers, and where more can be read
  artuvo_how_to_invest: 'От аккаунта до первого NFT',
  artuvo_questions: 'Вопросы и ответы',
  artuvo_register_an_account_in_vantorix: 'Создайте аккаунт',
  // Those in _details are addresses.
  artuvo_register_an_account_in_vantorix_details: () => helpArticle(2203399, 'en'),
  artuvo_kyc_process: 'Подтвердите личность',
  // Returns an address for a link, not words to show. It is the article that the mining texts also
  // link to for verification.
  artuvo_kyc_process_details: () => helpArticle(2460994, 'en'),
  artuvo_fiat_deposit: 'Внесите деньги',
  // Belongs to the deposit steps; as an address it needs no translation.
  artuvo_fiat_deposit_details: () => helpArticle(2203415, 'en'),
  artuvo_how_to_buy_usdt: 'Купите USDT',
  // Covers buying USDT by exchange, the way described by artuvo_how_to_buy_usdt_step_1 and step_2.
  artuvo_how_to_buy_usdt_details: () => helpArticle(2203420, 'en'),
  artuvo_buy_nft_from_launchpad: 'Купите NFT',
  // The further reading for the four launchpad steps above.
  artuvo_buy_nft_from_launchpad_details: () => helpArticle(7120035, 'en'),
  // Fits between step 2, the amount, and step 4, the transfer, which should leave from the account
  // chosen here.
  artuvo_fiat_deposit_step_3: () => (
    <VText>
      <VText bold>Шаг 3:</VText> Выберите банковский счёт, с которого переводите деньги.
    </VText>
  ),
  // Picks what to pay with; step 2 above then sets the amount and USDT as the coin to receive.
  artuvo_how_to_buy_usdt_step_1: () => (
    <VText>
      <VText bold>Шаг 1:</VText> Откройте страницу обмена и выберите деньги из своего кошелька.
    </VText>
  ),
  // Starts the other way to get USDT, from a person instead of by exchange. It has two steps of
  // its own.
  artuvo_buy_usdt_from_people_step_1: () => (
    <VText>
      <VText bold>Шаг 1:</VText> Откройте рынок USDT и выберите продавца.
    </VText>
  ),
  // The USDT arrive only after the seller confirms the payment, so unlike the exchange this way
  // includes waiting for another person.
  artuvo_buy_usdt_from_people_step_2: () => (
    <VText>
      <VText bold>Шаг 2:</VText> Заплатите продавцу так, как указано в сделке. Когда он подтвердит оплату, USDT будут в
      вашем кошельке.
    </VText>
  ),
  artuvo_faq_1_question: 'Чем я владею, когда у меня есть NFT проекта?',
  artuvo_faq_1_answer:
    'Долей того, что зарабатывает проект. Сам фильм вам не принадлежит: что с ним делать, решают те, кто его создаёт.',
  artuvo_faq_2_question: 'Можно ли потерять деньги?',
  artuvo_faq_2_answer:
    'Да. Многие творческие проекты зарабатывают меньше, чем стоят, и тогда ваши NFT принесут меньше, чем вы заплатили. Вкладывайте только свободные деньги.',
  artuvo_faq_3_question: 'Как продать мои NFT?',
  artuvo_faq_15_question: 'Для чего нужна QELTA?',
  artuvo_faq_18_question: 'Это похоже на вклад в банке?',
  artuvo_faq_20_question: 'Где можно прочитать больше?',
};
