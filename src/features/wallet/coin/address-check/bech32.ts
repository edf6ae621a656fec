export const BECH32 = 'qpzry9x8gf2tvdw0s3jn54khce6mua7l';
const GENERATORS = [0x3b6a57b2, 0x26508e6d, 0x1ea119fa, 0x3d4233dd, 0x2a1462b3];
const CHECKSUM_LETTERS = 6;

/** What the checksum of a whole address comes to: newer addresses (bech32m) have another number. */
export const SUM = { bech32: 1, bech32m: 0x2bc830a3 };

const sumOf = (values: number[]) =>
  values.reduce((sum, value) => {
    const next = ((sum & 0x1ffffff) << 5) ^ value;
    return GENERATORS.reduce((all, one, bit) => ((sum >>> (25 + bit)) & 1 ? all ^ one : all), next);
  }, 1);

export const bech32Sum = (prefix: string, values: number[]) => {
  const codes = [...prefix].map(letter => letter.charCodeAt(0));
  return sumOf([...codes.map(code => code >> 5), 0, ...codes.map(code => code & 31), ...values]);
};

/** Takes an address like "bc1q…" apart: its letters as numbers, without the checksum, and what that comes to. */
function readBech32(address: string, prefix: string) {
  const text = address === address.toUpperCase() ? address.toLowerCase() : address;
  if (!text.startsWith(`${prefix}1`)) return;
  const values = [...text.slice(prefix.length + 1)].map(letter => BECH32.indexOf(letter));
  if (values.includes(-1) || values.length <= CHECKSUM_LETTERS) return;
  return { values: values.slice(0, -CHECKSUM_LETTERS), sum: bech32Sum(prefix, values) };
}

/** Letters that 20 and 32 bytes take. */
const KEY = 32;
const SCRIPT = 52;

/** Bitcoin's newer addresses. Those of a version that nobody can spend from yet are none. */
export function isSegwit(address: string, prefix: string) {
  const { values = [], sum } = readBech32(address, prefix) ?? {};
  const [version, ...program] = values;
  if (version === 0) return sum === SUM.bech32 && (program.length === KEY || program.length === SCRIPT);
  return version === 1 && sum === SUM.bech32m && program.length === SCRIPT;
}

/** Chains with bech32 for all that they have. */
export const isPlainBech32 = (address: string, prefix: string) => {
  const { values = [], sum } = readBech32(address, prefix) ?? {};
  return sum === SUM.bech32 && values.length >= KEY;
};
