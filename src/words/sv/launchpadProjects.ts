import type { Translated } from '@/i18n/table';
import type { launchpadProjects as english } from '../en/launchpadProjects';

/** The creative projects: what they are about and who makes them. */
export const launchpadProjects: Translated<typeof english> = {
  'projects.banner.1': 'Färja 41: en sista överfart',
  'projects.banner.2': 'Den nionde lyktan: tecknad för hand',
  'projects.banner.3': 'Ny här? Läs guiden först',

  'projects.type.film': 'Film',
  'projects.type.animated-film': 'Animerad film',
  'projects.type.documentary': 'Dokumentär',
  'projects.type.album': 'Album',
  'projects.role.studio': 'Studio',
  'projects.role.director': 'Regi',
  'projects.role.band': 'Band',
  'projects.role.producer': 'Producent',
  'projects.role.composer': 'Musik',
  'projects.role.lead': 'Huvudroll',
  'projects.link.site': 'Webbplats',

  'projects.link.cinemas-soon': 'På bio: inte bestämt än',

  'projects.ferry.name': 'Färja 41',
  'projects.ferry.description-1':
    'I fyrtio år har Tư tagit folk från två byar över floden. Om en vecka öppnar bron, och alla vill göra en sista överfart.',
  'projects.ferry.description-2':
    'Inspelad på en färja i trafik i Mekongdeltat, med människorna som bor där. Inspelningen är klar: de NFT som filmskaparna själva säljer betalar ljud, musik och vägen till biograferna.',
  'projects.ferry.studio': 'Bến Gió',
  'projects.ferry.studio-about':
    'Fyra vänner från Cần Thơ som har gjort kortfilmer om floden i elva år. Det här är deras första långfilm.',
  'projects.ferry.director': 'Trần Mai Khuê',
  'projects.ferry.director-about':
    'Skriver och regisserar. Hon växte upp på en husbåt och kan fortfarande inte sova utan ljudet av en motor.',
  'projects.ferry.composer': 'Đỗ Nhật Lam',
  'projects.ferry.composer-about': 'Spelar in rep, klockor och regn, och gör musik av dem.',
  'projects.ferry.lead': 'Sáu Thạnh',
  'projects.ferry.lead-about': 'Färjkarl i 31 år, och skådespelare i 40 dagar.',

  'projects.lantern.name': 'Den nionde lyktan',
  'projects.lantern.description-1':
    'Varje höst svämmar den gamla staden över, och varje höst lagar An dess lyktor. I år svarar en av dem henne.',
  'projects.lantern.description-2':
    'Nittio minuter, tecknade för hand på papper. Tjugo av dem är klara. NFT:erna betalar de andra sjuttio.',
  'projects.lantern.studio': 'Giấy Dó',
  'projects.lantern.studio-about': 'Elva personer på en vind i Hội An som tecknar, klipper och färglägger allt själva.',
  'projects.lantern.director': 'Phan Duy Tường',
  'projects.lantern.director-about': 'Tecknade för andra studior i femton år. An är uppkallad efter hans dotter.',

  'projects.salt.name': 'Ett år av salt',
  'projects.salt.description-1':
    'Tre familjer, ett saltfält, tolv månader. Det är en film om väder, tålamod och priset på ett kilo.',
  'projects.salt.description-2':
    'Alla NFT för filmen är sålda. Ägarna delar på det som biografer och tv betalar, och kan sälja sina NFT till varandra här.',
  'projects.salt.studio': 'Nắng Hạ',
  'projects.salt.studio-about': 'Gör dokumentärer som får ta den tid de tar. Den här tog fyra år.',
  'projects.salt.director': 'Lý Thu Hạnh',
  'projects.salt.director-about': 'Filmade ensam, med en kamera, och bar salt de dagar då ingen ville prata.',

  'projects.radio.name': 'Regnradio',
  'projects.radio.description-1':
    'Tolv låtar från en regnperiod, inspelade på ett tak i Huế. Regnet hörs på varje låt.',
  'projects.radio.description-2':
    'Försäljningen är avslutad. Ägarna delar på det låtarna tjänar var de än spelas, och kan sälja sina NFT här.',
  'projects.radio.band': 'Hiên Nhà',
  'projects.radio.band-about': 'Tre systrar och en granne med kontrabas.',
  'projects.radio.producer': 'Võ Gia Bình',
  'projects.radio.producer-about': 'Tog med mikrofonerna, och plastpåsarna att sätta över dem.',
};
