/*
 * Supplies the Portuguese trading rules as static text in numbered sections. The array is built
 * once at load, and the exported component gives it to the shared long-text layout as it is. No
 * choice of language happens here, so the caller has to pick this component for Portuguese readers
 * itself.
 */
import { LongText, type Section } from '@/ui/markup/LongText';

/**
 * Headings carry hand-typed numbers from 1 to 7, so moving an entry means renumbering its
 * neighbours too. Rules that also appear in the terms of use, such as paying from an account in
 * one's own name, are separate strings there and need matching edits.
 */
const sections: Section[] = [
  [
    '1. Antes de uma negociação',
    'Leia as condições do anúncio, os limites e o prazo para pagar. Só abra uma negociação se puder pagar, ou entregar as criptos, nesse prazo.',
  ],
  [
    '2. Se você está comprando',
    'Envie o valor exato em um só pagamento, de uma conta no seu nome, com a descrição da transferência mostrada na negociação. Não fale de criptos nela se a negociação pedir isso.',
    'Marque a negociação como paga assim que pagar e guarde o comprovante. Uma negociação que não é marcada como paga a tempo é cancelada, mesmo que você tenha enviado o dinheiro. Se isso acontecer, não pague de novo: reabra a negociação imediatamente. Se não conseguir, escreva para o suporte.',
  ],
  [
    '3. Se você está vendendo',
    'Confira sua própria conta bancária antes de confirmar. Uma captura de tela, um e-mail ou um SMS não prova nada. Veja se o valor e o nome de quem enviou correspondem à negociação.',
    'Quando o dinheiro estiver lá, entregue as criptos sem demora. Se outra pessoa o enviou, não as entregue. Abra uma disputa, e o suporte ajuda você a devolver o pagamento.',
  ],
  [
    '4. O chat',
    'Só fale de uma negociação no chat dela. Não podemos conferir o que vocês combinam em outro lugar, e isso não conta em uma disputa. Nunca compartilhe links de acesso nem códigos.',
  ],
  [
    '5. Cancelar',
    'Depois que as criptos são bloqueadas, só o comprador pode cancelar uma negociação. Nunca cancele depois de pagar. Quem cancela muito aparece menos ou perde o direito de publicar anúncios.',
  ],
  [
    '6. Disputas',
    'Abra uma disputa se o outro lado não responder, se o valor estiver errado ou se um pagamento parecer suspeito. Tenha em mãos o comprovante e um extrato do seu banco, e um vídeo curto do app do banco se o suporte pedir.',
    'Quem envia provas falsas perde a disputa e a conta.',
  ],
  [
    '7. Anúncios',
    'Publique um preço que você esteja pronto para pagar ou aceitar e contas de pagamento que sejam suas. Desativamos anúncios muito longe do preço de mercado ou com condições que descumpram estas regras.',
  ],
];

/**
 * The module-level array is passed without a copy, so code that changed it would change later
 * renders too.
 */
export const trading_policy = () => <LongText sections={sections} />;
