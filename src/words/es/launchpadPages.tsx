/*
 * Supplies the Spanish wording for the Artuvo pages: the landing texts, the sale states, the press
 * notes, the investing guide and the questions. Fixed texts are plain strings; entries that need
 * markup or an address from a helper are functions, so helpers such as artuvoDomain run when the
 * entry is called, not when the module loads. A guide topic is split into a heading, numbered
 * steps and, for some topics, a _details address, and a question is kept apart from its answer.
 * Only the key names join these pieces: deposit step 3 and USDT step 1 stand far below their
 * siblings.
 */
import type { Translated } from '@/i18n/table';
import { ExternalLink, VText } from '@/ui/markup';
import { artuvoDocs, artuvoDomain, helpArticle } from '@/ui/markup/addresses';
import type { launchpadPages as english } from '../en/launchpadPages';

/**
 * The annotation ties this table to the type of the English one, so keys are agreed there and not
 * here. That import is type-only and is erased on build, so loading the Spanish words does not
 * pull in the English ones.
 */
export const launchpadPages: Translated<typeof english> = {
  // Artuvo, the marketplace for NFTs
  artuvo_landing_page_header_description: () => (
    <VText>
      Participa en lo que ganan películas, música y arte. Más información en{' '}
      <ExternalLink href={`https://${artuvoDomain()}`} variant="white">
        {artuvoDomain()}
      </ExternalLink>
    </VText>
  ),
  // The step number is part of the text, not computed from a position. Reordering, adding or
  // dropping a step means rewriting "Paso n" in each step after it. The space after the closing
  // bold tag survives because text follows it on the same line.
  artuvo_register_an_account_in_vantorix_step_1: () => (
    <VText>
      <VText bold>Paso 1:</VText> Ve a Vantorix y escribe tu correo electrónico.
    </VText>
  ),
  artuvo_register_an_account_in_vantorix_step_2: () => (
    <VText>
      <VText bold>Paso 2:</VText> Abre el enlace de acceso que te enviamos por correo.
    </VText>
  ),
  artuvo_register_an_account_in_vantorix_step_3: () => (
    <VText>
      <VText bold>Paso 3:</VText> Elige un nombre de usuario y tu cuenta está lista.
    </VText>
  ),
  artuvo_kyc_process_step_1: () => (
    <VText>
      <VText bold>Paso 1:</VText> Abre los ajustes de tu cuenta y elige verificar tu identidad.
    </VText>
  ),
  artuvo_kyc_process_step_2: () => (
    <VText>
      <VText bold>Paso 2:</VText> Verifica tu número de teléfono.
    </VText>
  ),
  // JSX folds the line break inside this sentence into one space, so the source can be wrapped
  // freely without changing what is read.
  artuvo_kyc_process_step_3: () => (
    <VText>
      <VText bold>Paso 3:</VText> Ten a la mano tu documento de identidad, pasaporte o licencia de conducir y sigue los
      pasos de la página.
    </VText>
  ),
  artuvo_kyc_process_step_4: () => (
    <VText>
      <VText bold>Paso 4:</VText> Espera mientras revisamos tus datos. Te avisaremos en cuanto estés verificado.
    </VText>
  ),
  artuvo_fiat_deposit_step_1: () => (
    <VText>
      <VText bold>Paso 1:</VText> Ve a tus carteras y elige la moneda que quieres depositar.
    </VText>
  ),
  artuvo_fiat_deposit_step_2: () => (
    <VText>
      <VText bold>Paso 2:</VText> Escribe cuánto quieres depositar.
    </VText>
  ),
  // The order inside this step matters to the reader: the transfer is made first and only then
  // confirmed as sent. It relies on step 3, where the sending bank account is chosen.
  artuvo_fiat_deposit_step_4: () => (
    <VText>
      <VText bold>Paso 4:</VText> Haz la transferencia bancaria exactamente con los datos que te da Vantorix y luego
      confirma que enviaste el dinero.
    </VText>
  ),
  artuvo_fiat_deposit_step_5: () => (
    <VText>
      <VText bold>Paso 5:</VText> Espera a que el dinero llegue a tu cartera.
    </VText>
  ),
  // Follows step 1 further down, which has already opened the swap page and chosen the money to
  // spend. Read without it, "elige USDT" would not say on which page.
  artuvo_how_to_buy_usdt_step_2: () => (
    <VText>
      <VText bold>Paso 2:</VText> Escribe un monto, elige USDT y confirma. Tus USDT están comprados.
    </VText>
  ),
  // The explicit {' '} is needed because JSX drops whitespace at a line end; without it "la" would
  // run into the link text. The href is a path on this site, so it must change together with that
  // page's route.
  artuvo_buy_nft_from_launchpad_step_1: () => (
    <VText>
      <VText bold>Paso 1:</VText> Abre la{' '}
      <ExternalLink href="/nft/artuvo-projects">Plataforma de lanzamiento</ExternalLink>
    </VText>
  ),
  artuvo_buy_nft_from_launchpad_step_2: () => (
    <VText>
      <VText bold>Paso 2:</VText> Elige un proyecto y lee lo que ofrece.
    </VText>
  ),
  artuvo_buy_nft_from_launchpad_step_3: () => (
    <VText>
      <VText bold>Paso 3:</VText> Escribe cuántos NFT quieres comprar.
    </VText>
  ),
  // The price is taken from the wallet in USDT, which is why the guide also has steps for buying
  // USDT. A reader holding only deposited bank money has to go through those before this step.
  artuvo_buy_nft_from_launchpad_step_4: () => (
    <VText>
      <VText bold>Paso 4:</VText> Revisa el precio y confirma. Lo cobramos de tu cartera en USDT y los NFT son tuyos al
      instante.
    </VText>
  ),
  // This answer carries its own four steps as running text. A line break in JSX source would
  // become a mere space, so each {'\n'} puts a real newline before "Paso". These steps are
  // separate from the numbered step entries and are edited here alone.
  artuvo_faq_3_answer: () => (
    <VText>
      Cuando termina la venta del propio proyecto, puedes vender tus NFT a otras personas en su página:{'\n'}Paso 1:
      Abre el proyecto y elige vender.{'\n'}Paso 2: Escribe cuántos NFT vendes y el precio de cada uno.{'\n'}Paso 3:
      Revisa lo que recibes y confirma.{'\n'}Paso 4: Sigue tu orden en la misma página. Puedes cancelarla hasta que
      alguien la tome.
    </VText>
  ),
  // The total of 100,000,000 is stated again in artuvo_qelta_total, so both have to agree. The
  // dashes are plain characters after a {'\n'}, not list markup, and a new point needs its own
  // newline in front.
  artuvo_faq_15_answer: () => (
    <VText>
      QELTA es el token del ecosistema de Artuvo.{'\n'}- Con QELTA, quienes invierten en Artuvo y quienes trabajan ahí
      lo dirigen y lo hacen crecer juntos.{'\n'}- QELTA es para Artuvo lo que las acciones son para una empresa.{'\n'}
      Hay 100,000,000 QELTA en total. Esto es lo que hace QELTA:{'\n'}- QELTA recompensa a todos los que tienen NFT de
      los proyectos.{'\n'}- QELTA da a quienes lo tienen un voto sobre cómo se dirige el ecosistema.{'\n'}- QELTA da a
      quienes lo tienen una parte de las ganancias.{'\n'}- Recibes QELTA por tener NFT de Artuvo, o cambias otras
      criptos por él.
    </VText>
  ),
  // Opens with "No." because artuvo_faq_18_question asks whether this is like saving in a bank. If
  // that question is reworded, the answer must still fit a no.
  artuvo_faq_18_answer: () => (
    <VText>
      No. Nadie te promete intereses, y lo que pagaste no se guarda para ti:{'\n'}- Si el proyecto gana bien, tu parte
      puede llegar a ser más de lo que pagaste.{'\n'}- Si gana poco, recibes menos de lo que pagaste, o nada.{'\n'}-
      También recibes QELTA. Su valor puede subir y bajar.
    </VText>
  ),
  // The helper is called for both the target and the visible text, so the address the reader sees
  // is the one the link opens.
  artuvo_faq_20_answer: () => (
    <VText>
      Lee más sobre Artuvo, sus proyectos y su token en <ExternalLink href={artuvoDocs()}>{artuvoDocs()}</ExternalLink>
    </VText>
  ),

  // A project and how to invest
  artuvo_coming_soon_title: 'Próximamente',
  artuvo_demo_video: 'Video de muestra',
  artuvo_exclusive_sale: 'Venta exclusiva',
  artuvo_final_sale: 'Venta final',
  artuvo_coming_soon_at: 'Inicio de la venta:',
  artuvo_date_unknown: 'Por anunciar',
  artuvo_sale_begins_in: 'Tiempo restante',
  artuvo_dont_know_how_to_invest: '¿Es tu primera vez?',
  artuvo_guide: 'Te explicamos cada paso, desde tu cuenta hasta tu primer NFT.',
  artuvo_read_instructions: 'Leer la guía',
  artuvo_what_are_qelta_tokens: '¿Qué es QELTA?',
  artuvo_qelta_description:
    'El token de Artuvo. Quien lo tiene recibe un voto sobre cómo se dirige Artuvo y una parte de sus ganancias.',
  artuvo_swap_qelta_at_vantorix: 'Puedes cambiar otras criptos por QELTA en Vantorix.',
  artuvo_investment_guide: 'Cómo invertir',
  artuvo_live_and_detailed_support: 'Cada paso, y respuestas a lo que más se pregunta.',
  artuvo_step_details_link: 'Más sobre esto:',
  table_of_content: 'En esta página',
  artuvo_buy_order_placed: 'Tu orden está registrada.',
  artuvo_bought: 'Compraste los NFT.',
  artuvo_order_under_way:
    'Tu última orden aún se está enviando, así que esta no se ha hecho. Mira cómo fue la última antes de hacer otra.',
  project: 'Proyecto',
  total_price: 'Total',
  closed: 'Cerrado',
  artuvo_whole_nfts: 'Solo se operan NFT enteros. Escribe un número entero.',
  amount_exceeds_limit: 'Lo máximo que puedes escribir',

  artuvo_launchpad_title: 'Participa en lo que gana una película',
  artuvo_launchpad_note:
    'Compra NFT de un proyecto creativo y participa en lo que gana. También puedes perder lo que pagaste: nadie sabe cómo le irá a una película.',
  artuvo_no_projects: 'No hay proyectos por ahora. El próximo aparecerá aquí.',
  artuvo_still_unsure: '¿Todavía tienes dudas?',
  artuvo_ask_support: 'Pregunta a nuestro equipo de soporte antes de comprar. Responde todos los días.',
  artuvo_qelta_shares: 'Cómo se reparten los QELTA',
  artuvo_qelta_formula: 'Tus QELTA = QELTA del mes × tus NFT ÷ todos los NFT',
  artuvo_qelta_total: 'Hay 100,000,000 QELTA. No se crearán más.',

  // What newspapers write
  artuvo_in_the_press: 'En la prensa',
  artuvo_news_ferry_title: 'Un ferry, un río y 2,300 dueños',
  artuvo_news_ferry_text:
    'Ferry 41 se filmó en un ferry que nunca dejó de trabajar. La pagan personas que tienen sus NFT, la mayoría con menos de 50 dólares. Nuestra reportera cruzó el río con algunas de ellas y les preguntó qué esperan. Casi todas dijeron: ver su nombre al final de la película.',
  artuvo_news_owners_title: '¿De quién es una canción?',
  artuvo_news_owners_text:
    'Cuando suena el álbum Radio Lluvia, sus dueños cobran. Qué poco es por una canción, y cuánto por un año de ellas.',
  artuvo_news_risk_title: 'Lee esto antes de comprar una parte de una película',
  artuvo_news_risk_text:
    'La mayoría de las películas gana menos de lo que cuesta. Cinco preguntas que todo proyecto debería poder responder, y qué significa que no pueda.',

  // The guide: steps by their numbers, and where more can be read
  artuvo_how_to_invest: 'Desde tu cuenta hasta tu primer NFT',
  artuvo_questions: 'Preguntas y respuestas',
  artuvo_register_an_account_in_vantorix: 'Crea una cuenta',
  // Those in _details are addresses.
  artuvo_register_an_account_in_vantorix_details: () => helpArticle(2203399, 'en'),
  artuvo_kyc_process: 'Verifica tu identidad',
  // Returns a bare address instead of markup, so the caller has to build the link around it. The
  // language argument is 'en' here as well, so the article asked for is the English one even
  // though the surrounding words are Spanish.
  artuvo_kyc_process_details: () => helpArticle(2460994, 'en'),
  artuvo_fiat_deposit: 'Deposita dinero',
  artuvo_fiat_deposit_details: () => helpArticle(2203415, 'en'),
  artuvo_how_to_buy_usdt: 'Compra USDT',
  artuvo_how_to_buy_usdt_details: () => helpArticle(2203420, 'en'),
  artuvo_buy_nft_from_launchpad: 'Compra NFT',
  artuvo_buy_nft_from_launchpad_details: () => helpArticle(7120035, 'en'),
  // Belongs between steps 2 and 4 of the deposit: the amount is already written, and the transfer
  // that follows is to come from the account chosen here.
  artuvo_fiat_deposit_step_3: () => (
    <VText>
      <VText bold>Paso 3:</VText> Elige la cuenta bancaria desde la que envías el dinero.
    </VText>
  ),
  // Buys USDT by swapping money already in the wallet, so the deposit steps come before it for a
  // reader whose wallet is empty.
  artuvo_how_to_buy_usdt_step_1: () => (
    <VText>
      <VText bold>Paso 1:</VText> Abre la página de swap y elige el dinero de tu cartera.
    </VText>
  ),
  // The other way to get USDT: from a seller on the market instead of by swap. Its two steps have
  // their own numbering and do not continue the swap steps.
  artuvo_buy_usdt_from_people_step_1: () => (
    <VText>
      <VText bold>Paso 1:</VText> Abre el mercado de USDT y elige a un vendedor.
    </VText>
  ),
  // The USDT arrive only after the seller confirms the payment, so paying alone does not finish
  // the purchase.
  artuvo_buy_usdt_from_people_step_2: () => (
    <VText>
      <VText bold>Paso 2:</VText> Paga al vendedor como te indica la operación. Cuando confirme tu pago, los USDT
      estarán en tu cartera.
    </VText>
  ),
  artuvo_faq_1_question: '¿Qué tengo cuando tengo un NFT de un proyecto?',
  artuvo_faq_1_answer:
    'Una parte de lo que gana el proyecto. No eres dueño de la película: qué se hace con ella lo deciden quienes la hacen.',
  artuvo_faq_2_question: '¿Puedo perder dinero?',
  artuvo_faq_2_answer:
    'Sí. Muchos proyectos creativos ganan menos de lo que cuestan, y entonces tus NFT te dan menos de lo que pagaste. Pon solo dinero que no necesites.',
  artuvo_faq_3_question: '¿Cómo vendo mis NFT?',
  artuvo_faq_15_question: '¿Para qué sirve QELTA?',
  artuvo_faq_18_question: '¿Es como ahorrar en un banco?',
  artuvo_faq_20_question: '¿Dónde puedo leer más?',
};
