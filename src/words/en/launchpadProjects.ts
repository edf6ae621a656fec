/** The creative projects: what they are about and who makes them. */
export const launchpadProjects = {
  'projects.banner.1': 'Ferry 41: one last crossing',
  'projects.banner.2': 'The Ninth Lantern: drawn by hand',
  'projects.banner.3': 'New here? Read the guide first',

  'projects.type.film': 'Film',
  'projects.type.animated-film': 'Animated film',
  'projects.type.documentary': 'Documentary',
  'projects.type.album': 'Album',
  'projects.role.studio': 'Studio',
  'projects.role.director': 'Director',
  'projects.role.band': 'Band',
  'projects.role.producer': 'Producer',
  'projects.role.composer': 'Music',
  'projects.role.lead': 'Lead role',
  'projects.link.site': 'Website',

  'projects.link.cinemas-soon': 'In cinemas: not settled yet',

  'projects.ferry.name': 'Ferry 41',
  'projects.ferry.description-1':
    'For forty years, Tư has taken two villages across the river. In a week the bridge opens, and everyone wants one last crossing.',
  'projects.ferry.description-2':
    'Filmed on a working ferry in the Mekong Delta, with the people who live there. The filming is done: the NFTs that its makers sell pay for sound, music and the way into cinemas.',
  'projects.ferry.studio': 'Bến Gió',
  'projects.ferry.studio-about':
    'Four friends from Cần Thơ who have made short films about the river for eleven years. This is their first long one.',
  'projects.ferry.director': 'Trần Mai Khuê',
  'projects.ferry.director-about':
    "Writes and directs. She grew up on a houseboat and still can't sleep without the sound of an engine.",
  'projects.ferry.composer': 'Đỗ Nhật Lam',
  'projects.ferry.composer-about': 'Records ropes, bells and rain, and makes music out of them.',
  'projects.ferry.lead': 'Sáu Thạnh',
  'projects.ferry.lead-about': 'A ferryman for 31 years, and an actor for 40 days.',

  'projects.lantern.name': 'The Ninth Lantern',
  'projects.lantern.description-1':
    'Each autumn the old town floods, and each autumn An repairs its lanterns. This year one of them answers her.',
  'projects.lantern.description-2':
    'Ninety minutes, drawn by hand on paper. Twenty of them are finished. The NFTs pay for the other seventy.',
  'projects.lantern.studio': 'Giấy Dó',
  'projects.lantern.studio-about':
    'Eleven people in an attic in Hội An who draw, cut and colour everything themselves.',
  'projects.lantern.director': 'Phan Duy Tường',
  'projects.lantern.director-about': 'Drew for other studios for fifteen years. An is named after his daughter.',

  'projects.salt.name': 'A Year of Salt',
  'projects.salt.description-1':
    'Three families, one salt field, twelve months. It is a film about weather, patience and the price of a kilo.',
  'projects.salt.description-2':
    'All NFTs of this film are sold. Their owners share what cinemas and television pay, and can sell their NFTs to each other here.',
  'projects.salt.studio': 'Nắng Hạ',
  'projects.salt.studio-about': 'Makes documentaries that take as long as they take. This one took four years.',
  'projects.salt.director': 'Lý Thu Hạnh',
  'projects.salt.director-about':
    'Filmed alone, with one camera, and carried salt on the days when nobody wanted to talk.',

  'projects.radio.name': 'Rain Radio',
  'projects.radio.description-1':
    'Twelve songs from one rainy season, recorded on a roof in Huế. The rain can be heard on each of them.',
  'projects.radio.description-2':
    'The sale has ended. Owners share what the songs earn wherever they are played, and can sell their NFTs here.',
  'projects.radio.band': 'Hiên Nhà',
  'projects.radio.band-about': 'Three sisters and a neighbour with a double bass.',
  'projects.radio.producer': 'Võ Gia Bình',
  'projects.radio.producer-about': 'Brought the microphones, and the plastic bags to put over them.',
};
