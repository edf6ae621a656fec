import type { Translated } from '@/i18n/table';
import type { launchpadProjects as english } from '../en/launchpadProjects';

/** The creative projects: what they are about and who makes them. */
export const launchpadProjects: Translated<typeof english> = {
  'projects.banner.1': 'Balsa 41: a última travessia',
  'projects.banner.2': 'A Nona Lanterna: desenhado à mão',
  'projects.banner.3': 'Primeira vez aqui? Leia o guia antes',

  'projects.type.film': 'Filme',
  'projects.type.animated-film': 'Filme de animação',
  'projects.type.documentary': 'Documentário',
  'projects.type.album': 'Álbum',
  'projects.role.studio': 'Estúdio',
  'projects.role.director': 'Direção',
  'projects.role.band': 'Banda',
  'projects.role.producer': 'Produção',
  'projects.role.composer': 'Música',
  'projects.role.lead': 'Papel principal',
  'projects.link.site': 'Site',

  'projects.link.cinemas-soon': 'Nos cinemas: ainda não definido',

  'projects.ferry.name': 'Balsa 41',
  'projects.ferry.description-1':
    'Há quarenta anos, Tư leva duas aldeias de um lado a outro do rio. Em uma semana a ponte abre, e todos querem uma última travessia.',
  'projects.ferry.description-2':
    'Filmado em uma balsa em serviço no delta do Mekong, com as pessoas que vivem lá. As filmagens terminaram: os NFTs que os criadores vendem pagam o som, a música e o caminho até os cinemas.',
  'projects.ferry.studio': 'Bến Gió',
  'projects.ferry.studio-about':
    'Quatro amigos de Cần Thơ que há onze anos fazem curtas sobre o rio. Este é o primeiro longa deles.',
  'projects.ferry.director': 'Trần Mai Khuê',
  'projects.ferry.director-about':
    'Escreve e dirige. Cresceu em uma casa flutuante e até hoje não dorme sem o barulho de um motor.',
  'projects.ferry.composer': 'Đỗ Nhật Lam',
  'projects.ferry.composer-about': 'Grava cordas, sinos e chuva, e faz música com eles.',
  'projects.ferry.lead': 'Sáu Thạnh',
  'projects.ferry.lead-about': 'Balseiro por 31 anos e ator por 40 dias.',

  'projects.lantern.name': 'A Nona Lanterna',
  'projects.lantern.description-1':
    'Todo outono a cidade antiga alaga, e todo outono An conserta suas lanternas. Este ano, uma delas responde.',
  'projects.lantern.description-2':
    'Noventa minutos, desenhados à mão em papel. Vinte já estão prontos. Os NFTs pagam os outros setenta.',
  'projects.lantern.studio': 'Giấy Dó',
  'projects.lantern.studio-about':
    'Onze pessoas em um sótão em Hội An que desenham, recortam e colorem tudo elas mesmas.',
  'projects.lantern.director': 'Phan Duy Tường',
  'projects.lantern.director-about': 'Desenhou para outros estúdios por quinze anos. An tem o nome da filha dele.',

  'projects.salt.name': 'Um Ano de Sal',
  'projects.salt.description-1':
    'Três famílias, uma salina, doze meses. Um filme sobre o tempo, a paciência e o preço de um quilo.',
  'projects.salt.description-2':
    'Todos os NFTs deste filme foram vendidos. Os donos dividem o que cinemas e televisão pagam e podem vender seus NFTs entre si aqui.',
  'projects.salt.studio': 'Nắng Hạ',
  'projects.salt.studio-about': 'Faz documentários que levam o tempo que levam. Este levou quatro anos.',
  'projects.salt.director': 'Lý Thu Hạnh',
  'projects.salt.director-about':
    'Filmou sozinha, com uma câmera, e carregou sal nos dias em que ninguém queria falar.',

  'projects.radio.name': 'Rádio da Chuva',
  'projects.radio.description-1':
    'Doze músicas de uma estação de chuvas, gravadas em um telhado em Huế. Em cada uma delas se ouve a chuva.',
  'projects.radio.description-2':
    'A venda terminou. Os donos dividem o que as músicas rendem onde quer que toquem e podem vender seus NFTs aqui.',
  'projects.radio.band': 'Hiên Nhà',
  'projects.radio.band-about': 'Três irmãs e um vizinho com um contrabaixo.',
  'projects.radio.producer': 'Võ Gia Bình',
  'projects.radio.producer-about': 'Trouxe os microfones e os sacos plásticos para cobri-los.',
};
