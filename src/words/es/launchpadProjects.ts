import type { Translated } from '@/i18n/table';
import type { launchpadProjects as english } from '../en/launchpadProjects';

/** The creative projects: what they are about and who makes them. */
export const launchpadProjects: Translated<typeof english> = {
  'projects.banner.1': 'Ferry 41: el último cruce',
  'projects.banner.2': 'El noveno farol: dibujada a mano',
  'projects.banner.3': '¿Es tu primera vez? Lee antes la guía',

  'projects.type.film': 'Película',
  'projects.type.animated-film': 'Película animada',
  'projects.type.documentary': 'Documental',
  'projects.type.album': 'Álbum',
  'projects.role.studio': 'Estudio',
  'projects.role.director': 'Dirección',
  'projects.role.band': 'Banda',
  'projects.role.producer': 'Producción',
  'projects.role.composer': 'Música',
  'projects.role.lead': 'Papel principal',
  'projects.link.site': 'Sitio web',

  'projects.link.cinemas-soon': 'En cines: sin fecha todavía',

  'projects.ferry.name': 'Ferry 41',
  'projects.ferry.description-1':
    'Durante cuarenta años, Tư ha llevado a dos pueblos de una orilla a la otra. En una semana se inaugura el puente, y todos quieren cruzar una última vez.',
  'projects.ferry.description-2':
    'Filmada en un ferry en servicio del delta del Mekong, con la gente que vive allí. El rodaje terminó: los NFT que venden sus creadores pagan el sonido, la música y el camino a los cines.',
  'projects.ferry.studio': 'Bến Gió',
  'projects.ferry.studio-about':
    'Cuatro amigos de Cần Thơ que llevan once años haciendo cortometrajes sobre el río. Este es su primer largometraje.',
  'projects.ferry.director': 'Trần Mai Khuê',
  'projects.ferry.director-about':
    'Escribe y dirige. Creció en una casa flotante y todavía no puede dormir sin el sonido de un motor.',
  'projects.ferry.composer': 'Đỗ Nhật Lam',
  'projects.ferry.composer-about': 'Graba cuerdas, campanas y lluvia, y hace música con ellas.',
  'projects.ferry.lead': 'Sáu Thạnh',
  'projects.ferry.lead-about': 'Barquero durante 31 años y actor durante 40 días.',

  'projects.lantern.name': 'El noveno farol',
  'projects.lantern.description-1':
    'Cada otoño el casco antiguo se inunda, y cada otoño An repara sus faroles. Este año, uno de ellos le responde.',
  'projects.lantern.description-2':
    'Noventa minutos dibujados a mano sobre papel. Veinte ya están terminados. Los NFT pagan los otros setenta.',
  'projects.lantern.studio': 'Giấy Dó',
  'projects.lantern.studio-about':
    'Once personas en un ático de Hội An que dibujan, recortan y colorean todo ellas mismas.',
  'projects.lantern.director': 'Phan Duy Tường',
  'projects.lantern.director-about': 'Dibujó para otros estudios durante quince años. An lleva el nombre de su hija.',

  'projects.salt.name': 'Un año de sal',
  'projects.salt.description-1':
    'Tres familias, una salina, doce meses. Es una película sobre el clima, la paciencia y el precio de un kilo.',
  'projects.salt.description-2':
    'Todos los NFT de esta película están vendidos. Sus dueños comparten lo que pagan los cines y la televisión, y aquí pueden venderse sus NFT entre sí.',
  'projects.salt.studio': 'Nắng Hạ',
  'projects.salt.studio-about': 'Hace documentales que tardan lo que tienen que tardar. Este tardó cuatro años.',
  'projects.salt.director': 'Lý Thu Hạnh',
  'projects.salt.director-about': 'Filmó sola, con una cámara, y cargó sal los días en que nadie quería hablar.',

  'projects.radio.name': 'Radio Lluvia',
  'projects.radio.description-1':
    'Doce canciones de una sola temporada de lluvias, grabadas en una azotea de Huế. La lluvia se oye en todas.',
  'projects.radio.description-2':
    'La venta terminó. Los dueños comparten lo que ganan las canciones dondequiera que suenen, y pueden vender aquí sus NFT.',
  'projects.radio.band': 'Hiên Nhà',
  'projects.radio.band-about': 'Tres hermanas y un vecino con un contrabajo.',
  'projects.radio.producer': 'Võ Gia Bình',
  'projects.radio.producer-about': 'Trajo los micrófonos y las bolsas de plástico para cubrirlos.',
};
