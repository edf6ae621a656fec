/*
 * Holds the French terms of use and the component that shows them. The sections run from joining,
 * through trading, disputes and withdrawals, to closing an account and changes to the terms, and
 * LongText receives them in that order. The data is fixed at module load and shared by every
 * render, so it must be treated as read-only.
 */
import { LongText, type Section } from '@/ui/markup/LongText';

/**
 * Strings that contain a French apostrophe use double quotes, which saves escaping it; a
 * single-quoted string would end at the first one. An entry may be short, as section 7 with a
 * title and one paragraph, or longer, as section 4 with a title and three. Section 4 also fixes an
 * order the trade flow has to match: crypto is locked, the buyer pays, the seller confirms, then
 * it is released, or it goes back to the seller on cancellation. Section 10 states a delay of 30
 * days, so a closure requested on 1 March takes effect on 31 March.
 */
const sections: Section[] = [
  [
    '1. Ce que couvrent ces conditions',
    "Ces conditions sont l'accord entre vous et Vantorix pour le site, les applications et tout ce que vous y faites. En ouvrant un compte, vous les acceptez.",
    "Vantorix est une place de marché. Vous achetez et vendez des cryptos avec d'autres personnes et, dans certains pays, avec nous. Nous bloquons les cryptos de chaque transaction jusqu'à la confirmation du paiement, gardons vos portefeuilles et réglons les litiges.",
  ],
  [
    '2. Qui peut utiliser Vantorix',
    "Vous devez être majeur là où vous vivez et avoir le droit d'y posséder et d'y échanger des cryptos. Chaque personne peut avoir un seul compte, à son propre nom.",
    "Nous pouvons vous demander de vérifier votre identité avant d'acheter, de vendre, de déposer ou de retirer, et de nouveau plus tard si la loi ou la sécurité de votre compte le demande.",
  ],
  [
    '3. Votre compte',
    "Gardez votre e-mail, votre application d'authentification et vos appareils pour vous. Toute personne qui les a peut déplacer votre argent. Si vous en perdez un ou si quelqu'un d'autre a pu y accéder, bloquez tout de suite votre compte dans les paramètres, puis écrivez au service client.",
    'Nous ne vous demanderons jamais un lien de connexion ni un code, ni par téléphone ni dans une discussion.',
  ],
  [
    '4. Transactions',
    "Si vous publiez une annonce, elle vous engage, dans ses limites et ses conditions. Les cryptos du vendeur sont bloquées avant que l'acheteur paie. Elles vont à l'acheteur quand le vendeur confirme le paiement, et reviennent au vendeur si la transaction est annulée.",
    "Payez uniquement depuis un compte à votre nom, et uniquement sur le compte affiché dans la transaction. Signalez un paiement seulement une fois que vous avez payé, et confirmez un paiement seulement une fois l'argent arrivé.",
    "Une fois les cryptos remises à l'acheteur, vous ne pouvez pas les récupérer.",
  ],
  [
    '5. Litiges',
    'Chaque côté peut ouvrir un litige. Notre service client examine alors les relevés de paiement, la discussion et les preuves des deux côtés, et décide qui reçoit les cryptos bloquées. Répondez dans le délai que vous donne le service client. Sinon, nous trancherons avec ce que nous avons.',
  ],
  [
    '6. Portefeuilles, dépôts et retraits',
    "Envoyez des cryptos uniquement sur le réseau indiqué avec l'adresse. Les cryptos envoyées sur un autre réseau ou à une mauvaise adresse seront perdues, et nous ne pourrons pas les récupérer.",
    "Une fois transmis à son réseau, un retrait ne peut plus être arrêté. Nous pouvons retenir un dépôt ou un retrait pendant que nous vérifions d'où vient l'argent.",
  ],
  ['7. Frais', 'Vous voyez tous nos frais avant de confirmer. Les réseaux et les banques peuvent prendre les leurs.'],
  [
    '8. Risques',
    "Les prix des cryptos bougent vite, et vous pouvez perdre ce que vous y mettez. Rien sur Vantorix n'est un conseil financier. N'utilisez que l'argent que vous pouvez vous permettre de perdre.",
  ],
  [
    '9. Ce qui est interdit',
    "Vous ne pouvez pas utiliser Vantorix pour le produit d'un crime, pour une fraude, pour le compte de quelqu'un d'autre, pour attaquer le service ni pour contourner ses limites. Nous fermons les comptes qui le font, et les signalons là où la loi le prévoit.",
  ],
  [
    "10. Fermeture d'un compte",
    "Vous pouvez fermer votre compte dans les paramètres. D'abord, terminez vos transactions et retirez tout votre argent et toutes vos cryptos : une fois la fermeture demandée, ce ne sera peut-être plus possible. Nous le fermons 30 jours plus tard. Nous pouvons bloquer ou fermer un compte qui ne respecte pas ces conditions. Ce qui est à vous reste à vous, sauf décision contraire d'un tribunal ou de la loi.",
  ],
  [
    '11. Ce dont nous sommes responsables',
    "Nous faisons de notre mieux pour que le service fonctionne et que votre argent soit protégé. Nous ne sommes pas responsables des pertes causées par les variations de prix, par d'autres utilisateurs, des banques ou des réseaux, ni par un appareil ou un compte que vous n'avez pas protégé.",
  ],
  [
    '12. Changements',
    'Si ces conditions changent de façon importante, nous vous demanderons de les lire et de les accepter de nouveau. La version et sa date sont en haut de cette page.',
  ],
];

/**
 * The name starts with a lowercase letter, and JSX reads such a tag as an HTML element. Call it as
 * a function, or assign it to a capitalised name before using it as a tag. Section 12 tells
 * readers that the version and date are at the top of the page; this component passes just the
 * sections, so neither is set here.
 */
export const terms_of_service = () => <LongText sections={sections} />;
