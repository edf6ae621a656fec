/*
 * Builds the Portuguese API terms page by handing a private list of titled sections to LongText
 * through a component that takes no props. The wording lives in the array and the layout in
 * LongText, so a text change does not touch the JSX.
 */
import { LongText, type Section } from '@/ui/markup/LongText';

/**
 * Not exported, so the same name in the privacy file does not clash. Section 6 defers to the
 * Termos de Serviço and the P2P policy by name, so renaming either leaves this sentence out of
 * date.
 */
const sections: Section[] = [
  [
    '1. Para que serve a API',
    'Com uma chave de API, seus próprios programas podem ler sua conta, publicar anúncios e negociar por você. Tudo o que um programa fizer com sua chave conta como feito por você.',
  ],
  [
    '2. Sua chave',
    'Não deixe a chave em nenhum código que outros possam ler. Dê a cada programa sua própria chave e revogue as que não usa mais. Uma chave pode fazer tudo o que você pode.',
    'Se uma chave pode ter vazado, revogue-a imediatamente em Configurações.',
  ],
  [
    '3. Uso justo',
    'Respeite os limites indicados na documentação. Programas que enviam pedidos demais ficam mais lentos e são bloqueados se continuarem.',
  ],
  [
    '4. O que não é permitido',
    'Você não pode usar a API para copiar dados de outras pessoas, para mexer nos preços com ordens que não pretende cumprir, para contornar verificações de identidade ou limites, nem para vender acesso à sua chave.',
  ],
  [
    '5. Mudanças e interrupções',
    'A API pode mudar. Quando for possível, avisamos com antecedência sobre mudanças que possam afetar seus programas. A API também pode ficar fora do ar para manutenção, e seus programas precisam saber lidar com isso.',
  ],
  ['6. Outros termos', 'Os Termos de Serviço e a política de negociação P2P valem para tudo o que for feito pela API.'],
];

/**
 * Passes the same module-level array on every render, so its reference stays stable.
 */
export const api_terms_of_service = () => <LongText sections={sections} />;
