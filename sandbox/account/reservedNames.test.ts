/*
 * Pins down which names `speaksForUs` catches and which it lets pass, with look-alike letters,
 * digits and country codes among them.
 */
import { speaksForUs } from './reservedNames';

test.each([
  ...['admin', 'admin_vn', 'vn_admin', 'adminvn', 'adm1n_24', 'official.staff', 'cskh', 'cskh_24h', 'cskhvn'],
  ...['kovra', 'k0vra', 'kovra_vn', 'vant0rix', 'vantoriix_', 'team-vantorix', 'supp0rt', 'Hỗ trợ Việt Nam', 'ho_tro'],
  ...['nhan_vien_vn', 'Vаntorix'], // the last one with a Cyrillic "а"
])('nobody can be called %s', name => expect(speaksForUs(name)).toBe(true));

// Near misses: "badminton" contains "admin" but isn't that word, and "vien_nhan" has the words of
// an office in the wrong order.
test.each([
  ...[
    'linh',
    'minhanh',
    'badminton',
    'adminah',
    'Hồ Trọng Nhân',
    'hotrong',
    'Nguyễn Thị Hỗ',
    'vien_nhan',
    'kovalenko',
    'Олена',
  ],
  ...['stafford', 'ecosystem', 'chidi_ng', 'in_ve', 'a1', 'Trần Văn An'],
])('%s is a name like others', name => expect(speaksForUs(name)).toBe(false));
