/*
 * Renders the French text of the trading rules as one long page. The wording sits in a constant
 * array of sections, and the exported component hands that array to LongText, which turns it into
 * markup. Nothing is passed in and no state is kept, so the text changes only when the strings
 * below are edited.
 */
import { LongText, type Section } from '@/ui/markup/LongText';

/**
 * Each entry starts with its heading, followed by one or two paragraphs as separate strings. The
 * position matters: a paragraph put first would take the place of the heading. The numbers are
 * typed into the headings, so adding or moving a section means renumbering those after it.
 */
const sections: Section[] = [
  [
    '1. Avant une transaction',
    "Lisez les conditions de l'annonce, ses limites et le temps que vous avez pour payer. N'ouvrez une transaction que si vous pouvez payer, ou remettre les cryptos, dans ce délai.",
  ],
  [
    '2. Si vous achetez',
    "Envoyez le montant exact en un seul paiement, depuis un compte à votre nom, avec le motif de virement affiché dans la transaction. N'y parlez pas de cryptos si la transaction vous demande de ne pas le faire.",
    "Signalez le paiement dès que vous avez payé, et gardez le reçu. Une transaction dont le paiement n'est pas signalé à temps est annulée, même si vous avez envoyé l'argent. Dans ce cas, ne payez pas une deuxième fois : rouvrez la transaction tout de suite. Si vous ne pouvez pas, écrivez au service client.",
  ],
  [
    '3. Si vous vendez',
    "Vérifiez votre propre compte bancaire avant de confirmer. Une capture d'écran, un e-mail ou un SMS ne prouve rien. Assurez-vous que le montant et le nom de l'expéditeur correspondent à la transaction.",
    "Une fois l'argent arrivé, remettez les cryptos à l'acheteur sans attendre. Si quelqu'un d'autre l'a envoyé, ne les remettez pas. Ouvrez un litige, et le service client vous aidera à renvoyer le paiement.",
  ],
  [
    '4. La discussion',
    "Parlez d'une transaction uniquement dans sa propre discussion. Nous ne pouvons pas vérifier ce que vous convenez ailleurs, et cela ne compte pas en cas de litige. Ne partagez jamais de liens de connexion ni de codes.",
  ],
  [
    '5. Annulation',
    "Une fois les cryptos bloquées, seul l'acheteur peut annuler une transaction. N'annulez jamais après avoir payé. Les personnes qui annulent souvent sont moins visibles, ou perdent le droit de publier des annonces.",
  ],
  [
    '6. Litiges',
    "Ouvrez un litige si l'autre personne ne répond pas, si le montant est faux ou si un paiement semble suspect. Préparez le reçu et un relevé de votre banque, et une courte vidéo de l'application de votre banque si le service client la demande.",
    'Toute personne qui envoie de fausses preuves perd le litige et son compte.',
  ],
  [
    '7. Annonces',
    'Publiez un prix que vous acceptez de payer ou de recevoir, et des comptes de paiement qui sont les vôtres. Nous désactivons les annonces dont le prix est loin de celui du marché ou dont les conditions ne respectent pas ces règles.',
  ],
];

/**
 * Passes the same module-level array on each render, so the order of the array is the reading
 * order of the page.
 */
export const trading_policy = () => <LongText sections={sections} />;
