/*
 * Publishes one announcement as three posts with fixed ids and slugs, from three text objects in
 * English, Vietnamese and Spanish. A post has room for en and vi, so the second and third posts
 * put the same object in both places, and the text stays in its own language whichever of the two
 * is read. index.ts adds these posts after the other announcements.
 */
import type { WrittenPost } from '../writtenPost';

/**
 * Used once, as the English side of 107295, the one post of the three that isn't unlisted. The
 * object has no annotation, so a missing or misspelt field is reported where the post uses it, not
 * here.
 */
const english = {
  title: 'Vantorix Network (KOVRA) Mainnet Announcement',
  description:
    'Our own network is open. KOVRA is no longer a number in a list: it is a coin that you can hold and swap.',
  content: `From today every KOVRA stands on our own network.

- What you mined before is in your wallet.
- You go on mining as you did: one press, then a countdown.
- You can swap KOVRA for other coins at any time.

There is nothing to install and nothing to confirm. Whoever asks you to send coins first, to "activate" your KOVRA, is not one of us.`,
};

/**
 * Stands in three places: the Vietnamese side of 107295 and both sides of 107294. One edit changes
 * them together.
 */
const vietnamese = {
  title: 'Thông báo khởi chạy Mainnet Vantorix Network (KOVRA)',
  description: 'Mạng của chúng tôi đã mở. KOVRA giờ là coin bạn có thể giữ và swap.',
  content: `Từ hôm nay, mọi KOVRA đều nằm trên mạng của chính chúng tôi.

- KOVRA bạn đã đào trước đây nằm trong ví của bạn.
- Bạn vẫn đào như cũ: nhấn một lần, rồi chờ đếm ngược.
- Bạn có thể swap KOVRA lấy coin khác bất cứ lúc nào.

Bạn không cần cài đặt hay xác nhận gì. Ai yêu cầu bạn gửi coin trước để "kích hoạt" KOVRA đều không phải người của chúng tôi.`,
};

/**
 * Fills both en and vi of 107625, so a reader with either setting gets Spanish. It is not
 * reachable from the listed post's texts, which have no Spanish side.
 */
const spanish = {
  title: 'Anuncio: Vantorix Network (KOVRA) Mainnet',
  description: 'Nuestra propia red está abierta. KOVRA es ahora una moneda que puedes guardar e intercambiar.',
  content: `Desde hoy, cada KOVRA está en nuestra propia red.

- Lo que minaste antes está en tu billetera.
- Sigues minando como siempre: una pulsación y luego una cuenta atrás.
- Puedes intercambiar KOVRA por otras monedas cuando quieras.

No hay nada que instalar ni confirmar. Quien te pida enviar monedas primero para "activar" tu KOVRA no es de los nuestros.`,
};

/** The start of the coin's own network. Each language has a post, and lists show one of them. */
export const kovra: WrittenPost[] = [
  {
    id: 107295,
    slug: 'vantorix-network-kovra-mainnet-announcement',
    cover: 'star',
    en: english,
    vi: vietnamese,
  },
  {
    id: 107294,
    slug: 'vantorix-network-kovra-mainnet-chinh-thuc-khoi-chay',
    cover: 'star',
    isUnlisted: true,
    en: vietnamese,
    vi: vietnamese,
  },
  {
    id: 107625,
    slug: 'vantorix-network-kovra-mainnet-announcement-es',
    cover: 'star',
    isUnlisted: true,
    en: spanish,
    vi: spanish,
  },
];
