/** Banks write "TRAN THI LINH" for Trần Thị Linh. */
export const asBanksWrite = (name = '') =>
  name.normalize('NFD').replace(/\p{M}/gu, '').replace(/đ/gi, 'd').replace(/\s+/g, ' ').trim().toUpperCase();

export const isSameName = (one?: string, other?: string) => asBanksWrite(one) === asBanksWrite(other);
