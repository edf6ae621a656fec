/*
 * Serves one fixed Vietnamese page that lists partners for cash, with their place and banks. The
 * page is built once from the list when the module loads.
 */
import type { SandboxFeature } from '../core/sandbox';

/**
 * The fields go into the HTML as they stand, so a character such as & or < has to be written here
 * as an entity.
 */
const partners = [
  { name: 'hanoi_exchange', place: 'Hà Nội', banks: 'Vietcombank, Techcombank' },
  { name: 'saigon_coin', place: 'TP. Hồ Chí Minh', banks: 'ACB, Sacombank' },
  { name: 'danang_tien_mat', place: 'Đà Nẵng', banks: 'MB Bank, Viettel Money' },
];

/** A page of the exchange's own site, which the apps only show: who pays fiat money in and out. */
export const partnerNetwork: SandboxFeature = ({ api }) => {
  // `page` is declared further down. That works because the handler reads it only when a request
  // comes, long after the module has loaded.
  api.get('/home/vn/fiat-partner-network', async (_, reply) => reply.type('text/html; charset=utf-8').send(page));
};

const page = `<!doctype html><html lang="vi"><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>Mạng lưới đối tác tiền mặt</title>
<style>
body{margin:0;padding:16px;font:14px/20px system-ui,sans-serif;color:#2F2839;background:#F6F4F8}
main{max-width:640px;margin:auto}
h1{margin:0 0 12px;font-size:20px;line-height:28px}
li{padding:16px;margin-bottom:8px;border-radius:4px;background:#fff}
ul{margin:0;padding:0;list-style:none}
b{display:block;font-size:16px;line-height:24px}
span{color:#6E6779}
</style>
<main><h1>Nạp và rút tiền đồng qua đối tác</h1>
<ul>${partners.map(({ name, place, banks }) => `<li><b>${name}</b><span>${place} · ${banks}</span></li>`).join('')}</ul></main>`;
