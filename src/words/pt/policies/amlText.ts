/*
 * Holds the Portuguese anti-money-laundering policy as plain data: an ordered array whose entries
 * each start with a numbered title followed by one or two paragraphs. Nothing here renders it; the
 * importer has to pass the array to something that does. The import is type-only and erased on
 * compile, so loading this text does not pull in the markup module at run time.
 */
import type { Section } from '@/ui/markup/LongText';

/**
 * Position carries the meaning: the first string of an entry is its title and the strings after it
 * are body paragraphs, so '3. Acompanhamos os pagamentos' is followed by two. The numbers are
 * typed into the titles, so adding or moving an entry means renumbering the later ones by hand.
 */
export const amlText: Section[] = [
  [
    '1. Nosso objetivo',
    'Dinheiro roubado, subornos, dinheiro de qualquer outro crime e dinheiro destinado ao terrorismo não têm lugar no Vantorix. Esta política explica como os mantemos do lado de fora.',
  ],
  [
    '2. Conhecemos nossos clientes',
    'Todos verificam a identidade antes de negociar com outra pessoa: nome, data de nascimento, um documento oficial e uma foto do rosto. Sem isso, há limites para quanto podem comprar de nós ou vender para nós. Empresas também informam quem são seus donos.',
    'Conferimos os clientes com as listas oficiais de sanções e olhamos com mais atenção para quem ocupa altos cargos públicos.',
  ],
  [
    '3. Acompanhamos os pagamentos',
    'Nossos sistemas sinalizam valores incomuns, muitos pagamentos pequenos seguidos, contas usadas por mais de uma pessoa e criptos ligadas a crimes conhecidos. Depois, nossa equipe confere o que os sistemas encontram.',
    'Podemos perguntar de onde vem o dinheiro e reter um pagamento enquanto esperamos sua resposta. Se não a recebermos, recusamos o pagamento.',
  ],
  [
    '4. Limites',
    'Quanto você pode negociar, depositar e sacar depende do seu nível de verificação. Seus limites estão no app.',
  ],
  [
    '5. Comunicamos crimes',
    'Se suspeitarmos de um crime, comunicamos às autoridades. A lei não nos permite avisar a pessoa envolvida.',
  ],
  [
    '6. Guardamos registros',
    'Guardamos os registros das verificações de identidade e dos pagamentos pelo tempo que a lei exigir, mesmo depois que uma conta é encerrada.',
  ],
  [
    '7. Nossa equipe',
    'Todos que trabalham com clientes ou pagamentos recebem treinamento sobre isso todos os anos. A pessoa responsável por esta política responde direto à direção e pode interromper qualquer pagamento.',
  ],
];
