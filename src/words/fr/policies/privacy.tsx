/*
 * Supplies the French privacy policy as data plus a thin component. Each entry of the array goes
 * to LongText in the order written, which takes the reader from what is collected, through who
 * sees it and how long it is kept, to the reader's rights. The wording describes behaviour but
 * controls none of it: editing a sentence changes what users are promised, not what the
 * application does.
 */
import { LongText, type Section } from '@/ui/markup/LongText';

/**
 * Section 3 lists what a public profile shows, so a change to the profile's visible fields needs a
 * matching change here. Sections 5 and 6 depend on each other: deletion on request covers what the
 * law does not oblige the service to keep, and amlText makes the same reservation for identity and
 * payment records. Change the retention wording in one and the others must still agree.
 */
const sections: Section[] = [
  [
    '1. Ce que nous recueillons',
    "Ce que vous nous donnez : votre adresse e-mail, votre nom d'utilisateur, votre numéro de téléphone, vos pièces d'identité, vos comptes de paiement, et ce que vous écrivez dans les discussions et au service client.",
    "Ce qui vient de l'utilisation de Vantorix : vos transactions, vos dépôts et vos retraits, les appareils et les adresses IP de vos connexions, et les erreurs de l'application.",
  ],
  [
    '2. Pourquoi nous en avons besoin',
    "Pour faire fonctionner votre compte et vos transactions, protéger votre argent, repérer les fraudes, régler les litiges, vous aider, et faire ce que la loi exige d'une plateforme d'échange.",
    "Nous vous envoyons des nouvelles et des offres spéciales seulement si vous avez dit oui. Pour les arrêter, utilisez le lien dans n'importe lequel de ces e-mails.",
  ],
  [
    '3. Qui les voit',
    "Tout le monde peut voir votre profil : votre nom d'utilisateur, le nom que vous avez ajouté, votre pays, votre date d'inscription, si vous êtes en ligne, vos avis, le nombre de vos transactions terminées, avec combien de personnes et à quelle vitesse, et si votre numéro de téléphone, votre identité et votre compte bancaire sont vérifiés. On voit aussi le montant de vos transactions, sauf si vous le masquez.",
    'La personne avec qui vous faites une transaction voit aussi ce que vous écrivez et les coordonnées de paiement nécessaires.',
    "Les entreprises qui travaillent pour nous, comme celles qui vérifient des documents ou transmettent des messages, reçoivent seulement ce qu'il leur faut pour leur travail. Les autorités reçoivent des données quand la loi l'exige. Nous ne vendons pas vos données.",
  ],
  [
    '4. Comment nous les protégeons',
    'Vos données sont chiffrées sur leur chemin vers nous. Les documents et les comptes de paiement sont aussi conservés chiffrés, et seules les personnes qui en ont besoin pour leur travail peuvent les ouvrir.',
  ],
  [
    '5. Combien de temps nous les gardons',
    "Aussi longtemps que vous avez un compte, et ensuite aussi longtemps que la loi nous oblige à conserver les dossiers des paiements et des vérifications d'identité. Puis nous les supprimons.",
  ],
  [
    '6. Vos droits',
    'Vous pouvez voir et corriger vos données dans les paramètres. Demandez au service client si vous en voulez une copie, ou si vous voulez que nous supprimions ce que nous ne sommes pas obligés de garder.',
  ],
  [
    '7. Cookies',
    "Le site garde un petit fichier dans votre navigateur pour que vous n'ayez pas à vous reconnecter à chaque visite, et pour retenir votre langue. Nous utilisons des fichiers qui comptent les visites seulement là où vous ou la loi le permettez.",
  ],
  [
    '8. Enfants',
    'Vantorix est réservé aux adultes. Nous fermons les comptes des personnes mineures et supprimons leurs données.',
  ],
];

/**
 * The array stays private to the module, so this component is the way to reach the text from
 * outside.
 */
export const privacy_policy = () => <LongText sections={sections} />;
