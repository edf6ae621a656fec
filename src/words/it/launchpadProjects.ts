import type { Translated } from '@/i18n/table';
import type { launchpadProjects as english } from '../en/launchpadProjects';

/** The creative projects: what they are about and who makes them. */
export const launchpadProjects: Translated<typeof english> = {
  'projects.banner.1': "Traghetto 41: un'ultima traversata",
  'projects.banner.2': 'La nona lanterna: un film disegnato a mano',
  'projects.banner.3': 'È la prima volta qui? Prima leggi la guida',

  'projects.type.film': 'Film',
  'projects.type.animated-film': "Film d'animazione",
  'projects.type.documentary': 'Documentario',
  'projects.type.album': 'Album',
  'projects.role.studio': 'Studio',
  'projects.role.director': 'Regia',
  'projects.role.band': 'Gruppo',
  'projects.role.producer': 'Produzione',
  'projects.role.composer': 'Musica',
  'projects.role.lead': 'Ruolo principale',
  'projects.link.site': 'Sito web',

  'projects.link.cinemas-soon': 'Al cinema: data da definire',

  'projects.ferry.name': 'Traghetto 41',
  'projects.ferry.description-1':
    "Da quarant'anni Tư porta due villaggi da una riva all'altra. Tra una settimana apre il ponte, e tutti vogliono un'ultima traversata.",
  'projects.ferry.description-2':
    'Girato su un traghetto in servizio nel delta del Mekong, con le persone che ci vivono. Le riprese sono finite: gli NFT venduti dai suoi autori pagano il suono, la musica e la strada verso i cinema.',
  'projects.ferry.studio': 'Bến Gió',
  'projects.ferry.studio-about':
    'Quattro amici di Cần Thơ che da undici anni fanno cortometraggi sul fiume. Questo è il loro primo film lungo.',
  'projects.ferry.director': 'Trần Mai Khuê',
  'projects.ferry.director-about':
    'Scrive e dirige. È cresciuta su una casa galleggiante e ancora non riesce a dormire senza il rumore di un motore.',
  'projects.ferry.composer': 'Đỗ Nhật Lam',
  'projects.ferry.composer-about': 'Registra corde, campane e pioggia, e ne fa musica.',
  'projects.ferry.lead': 'Sáu Thạnh',
  'projects.ferry.lead-about': 'Traghettatore per 31 anni, e attore per 40 giorni.',

  'projects.lantern.name': 'La nona lanterna',
  'projects.lantern.description-1':
    "Ogni autunno la città vecchia si allaga, e ogni autunno An ripara le sue lanterne. Quest'anno una di loro le risponde.",
  'projects.lantern.description-2':
    'Novanta minuti, disegnati a mano su carta. Venti sono finiti. Gli NFT pagano gli altri settanta.',
  'projects.lantern.studio': 'Giấy Dó',
  'projects.lantern.studio-about':
    'Undici persone in una soffitta di Hội An che disegnano, ritagliano e colorano tutto da sole.',
  'projects.lantern.director': 'Phan Duy Tường',
  'projects.lantern.director-about': 'Ha disegnato per altri studi per quindici anni. An porta il nome di sua figlia.',

  'projects.salt.name': 'Un anno di sale',
  'projects.salt.description-1':
    'Tre famiglie, una salina, dodici mesi. È un film sul tempo, la pazienza e il prezzo di un chilo.',
  'projects.salt.description-2':
    'Tutti gli NFT di questo film sono venduti. I proprietari si dividono quanto pagano cinema e televisione, e qui possono vendersi gli NFT fra loro.',
  'projects.salt.studio': 'Nắng Hạ',
  'projects.salt.studio-about': 'Fa documentari che durano il tempo che serve. Questo ha richiesto quattro anni.',
  'projects.salt.director': 'Lý Thu Hạnh',
  'projects.salt.director-about':
    'Ha girato da sola, con una sola cinepresa, e ha portato sale nei giorni in cui nessuno voleva parlare.',

  'projects.radio.name': 'Radio Pioggia',
  'projects.radio.description-1':
    'Dodici canzoni di una sola stagione delle piogge, registrate su un tetto di Huế. In ognuna si sente la pioggia.',
  'projects.radio.description-2':
    'La vendita è finita. I proprietari si dividono quanto guadagnano le canzoni ovunque si ascoltino, e qui possono vendere i loro NFT.',
  'projects.radio.band': 'Hiên Nhà',
  'projects.radio.band-about': 'Tre sorelle e un vicino con il contrabbasso.',
  'projects.radio.producer': 'Võ Gia Bình',
  'projects.radio.producer-about': 'Ha portato i microfoni, e i sacchetti di plastica per coprirli.',
};
