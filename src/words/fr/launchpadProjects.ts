import type { Translated } from '@/i18n/table';
import type { launchpadProjects as english } from '../en/launchpadProjects';

/** The creative projects: what they are about and who makes them. */
export const launchpadProjects: Translated<typeof english> = {
  'projects.banner.1': 'Ferry 41 : la dernière traversée',
  'projects.banner.2': 'La neuvième lanterne : dessiné à la main',
  'projects.banner.3': "Vous débutez ? Lisez d'abord le guide",

  'projects.type.film': 'Film',
  'projects.type.animated-film': "Film d'animation",
  'projects.type.documentary': 'Documentaire',
  'projects.type.album': 'Album',
  'projects.role.studio': 'Studio',
  'projects.role.director': 'Réalisation',
  'projects.role.band': 'Groupe',
  'projects.role.producer': 'Production',
  'projects.role.composer': 'Musique',
  'projects.role.lead': 'Rôle principal',
  'projects.link.site': 'Site web',

  'projects.link.cinemas-soon': 'Au cinéma : date pas encore fixée',

  'projects.ferry.name': 'Ferry 41',
  'projects.ferry.description-1':
    'Depuis quarante ans, Tư fait traverser le fleuve à deux villages. Dans une semaine, le pont ouvre, et tout le monde veut une dernière traversée.',
  'projects.ferry.description-2':
    'Tourné sur un bac en service dans le delta du Mékong, avec les gens qui y vivent. Le tournage est fini : les NFT que vendent ses créateurs paient le son, la musique et la sortie au cinéma.',
  'projects.ferry.studio': 'Bến Gió',
  'projects.ferry.studio-about':
    "Quatre amis de Cần Thơ qui font des courts métrages sur le fleuve depuis onze ans. C'est leur premier long.",
  'projects.ferry.director': 'Trần Mai Khuê',
  'projects.ferry.director-about':
    "Écrit et réalise. Elle a grandi sur une péniche et ne dort toujours pas sans le bruit d'un moteur.",
  'projects.ferry.composer': 'Đỗ Nhật Lam',
  'projects.ferry.composer-about': 'Enregistre des cordes, des cloches et la pluie, et en fait de la musique.',
  'projects.ferry.lead': 'Sáu Thạnh',
  'projects.ferry.lead-about': 'Passeur pendant 31 ans, et acteur pendant 40 jours.',

  'projects.lantern.name': 'La neuvième lanterne',
  'projects.lantern.description-1':
    "Chaque automne, la vieille ville est inondée, et chaque automne, An répare ses lanternes. Cette année, l'une d'elles lui répond.",
  'projects.lantern.description-2':
    'Quatre-vingt-dix minutes, dessinées à la main sur papier. Vingt sont terminées. Les NFT paient les soixante-dix autres.',
  'projects.lantern.studio': 'Giấy Dó',
  'projects.lantern.studio-about':
    'Onze personnes dans un grenier de Hội An qui dessinent, découpent et colorient tout elles-mêmes.',
  'projects.lantern.director': 'Phan Duy Tường',
  'projects.lantern.director-about': "A dessiné pour d'autres studios pendant quinze ans. An porte le nom de sa fille.",

  'projects.salt.name': 'Une année de sel',
  'projects.salt.description-1':
    "Trois familles, un marais salant, douze mois. C'est un film sur le temps qu'il fait, la patience et le prix d'un kilo.",
  'projects.salt.description-2':
    'Tous les NFT de ce film sont vendus. Leurs propriétaires se partagent ce que paient les cinémas et la télévision, et peuvent se vendre leurs NFT ici.',
  'projects.salt.studio': 'Nắng Hạ',
  'projects.salt.studio-about': "Fait des documentaires qui prennent le temps qu'il faut. Celui-ci a pris quatre ans.",
  'projects.salt.director': 'Lý Thu Hạnh',
  'projects.salt.director-about':
    'A filmé seule, avec une caméra, et porté du sel les jours où personne ne voulait parler.',

  'projects.radio.name': 'Radio Pluie',
  'projects.radio.description-1':
    "Douze chansons d'une seule saison des pluies, enregistrées sur un toit de Huế. On entend la pluie dans chacune.",
  'projects.radio.description-2':
    'La vente est terminée. Les propriétaires se partagent ce que rapportent les chansons partout où elles sont diffusées, et peuvent vendre leurs NFT ici.',
  'projects.radio.band': 'Hiên Nhà',
  'projects.radio.band-about': 'Trois sœurs et un voisin avec une contrebasse.',
  'projects.radio.producer': 'Võ Gia Bình',
  'projects.radio.producer-about': 'A apporté les micros, et les sacs en plastique pour les couvrir.',
};
