/*
 * Gives the French rules for using an API key as a React element. The text sits in a constant
 * built once when the module loads, and a component without props hands it whole to LongText, so
 * nothing here varies by reader or by key.
 */
import { LongText, type Section } from '@/ui/markup/LongText';

/**
 * The first string of an entry is its title and the rest are paragraphs: section 2 has three
 * strings, so a title and two paragraphs. Numbers are typed into the titles, so a section added in
 * the middle means renumbering those after it.
 */
const sections: Section[] = [
  [
    "1. À quoi sert l'API",
    'Avec une clé API, vos propres programmes peuvent lire votre compte, publier des annonces, et acheter ou vendre pour vous. Tout ce que fait un programme avec votre clé compte comme fait par vous.',
  ],
  [
    '2. Votre clé',
    "Ne mettez pas la clé dans du code que d'autres peuvent lire. Donnez à chaque programme sa propre clé, et révoquez celles que vous n'utilisez plus. Une clé peut faire tout ce que vous pouvez faire.",
    'Si une clé a pu être divulguée, révoquez-la tout de suite dans les paramètres.',
  ],
  [
    '3. Utilisation raisonnable',
    "Respectez les limites indiquées dans la documentation. Les programmes qui envoient trop de requêtes sont ralentis, puis bloqués s'ils continuent.",
  ],
  [
    '4. Ce qui est interdit',
    "Vous ne pouvez pas utiliser l'API pour copier les données d'autres personnes, pour faire bouger les prix avec des ordres que vous ne comptez pas exécuter, pour contourner les vérifications d'identité ou les limites, ni pour vendre l'accès à votre clé.",
  ],
  [
    '5. Changements et interruptions',
    "L'API peut changer. Quand nous le pouvons, nous vous prévenons des changements qui pourraient arrêter vos programmes. L'API peut aussi être indisponible pendant une maintenance, et vos programmes doivent pouvoir y faire face.",
  ],
  [
    '6. Autres conditions',
    "Les Conditions d'utilisation et les Règles des transactions P2P s'appliquent à tout ce qui est fait par l'API.",
  ],
];

/**
 * Section 6 cites two other policies by title, so renaming either means editing this text too.
 */
export const api_terms_of_service = () => <LongText sections={sections} />;
