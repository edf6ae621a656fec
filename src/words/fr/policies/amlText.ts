import type { Section } from '@/ui/markup/LongText';

/** On its own, so that a server can read it too. */
export const amlText: Section[] = [
  [
    '1. Notre but',
    "L'argent volé, les pots-de-vin, le produit de tout autre crime et l'argent destiné au terrorisme n'ont pas leur place sur Vantorix. Ces règles expliquent comment nous les tenons à l'écart.",
  ],
  [
    '2. Nous connaissons nos clients',
    "Chacun vérifie son identité avant d'acheter ou de vendre à une autre personne : nom, date de naissance, document officiel et photo du visage. Sans cela, ce que l'on peut nous acheter ou nous vendre est limité. Les entreprises indiquent aussi leurs propriétaires.",
    'Nous comparons nos clients aux listes officielles de sanctions et examinons de plus près les personnes qui exercent de hautes fonctions publiques.',
  ],
  [
    '3. Nous surveillons les paiements',
    "Nos systèmes signalent les montants inhabituels, les petits paiements répétés, les comptes utilisés par plus d'une personne et les cryptos liées à des crimes connus. Notre équipe vérifie ensuite ce qu'ils trouvent.",
    "Nous pouvons demander d'où vient l'argent et retenir un paiement en attendant votre réponse. Sans réponse, nous refusons le paiement.",
  ],
  [
    '4. Limites',
    "Ce que vous pouvez acheter, vendre, déposer et retirer dépend de votre niveau de vérification. Vos limites sont dans l'application.",
  ],
  [
    '5. Nous signalons les crimes',
    'Si nous soupçonnons un crime, nous le signalons aux autorités. La loi ne nous permet pas de le dire à la personne concernée.',
  ],
  [
    '6. Nous conservons les dossiers',
    "Nous conservons les dossiers des vérifications d'identité et des paiements aussi longtemps que la loi l'exige, même après la fermeture d'un compte.",
  ],
  [
    '7. Notre équipe',
    "Toutes les personnes qui travaillent avec les clients ou les paiements sont formées chaque année. La personne responsable de ces règles rend compte directement à la direction et peut arrêter n'importe quel paiement.",
  ],
];
