/** Marks of a JPG: what stands alone among them, and what ends the picture. All others say how long they are. */
const isAlone = (mark: number) => mark < 2 || mark === 0xff || (mark >= 0xd0 && mark <= 0xd8);
const END = 0xd9;

function isWholeJpg(file: Uint8Array, view: DataView) {
  for (let at = file.indexOf(0xff, 2); at >= 0 && at + 2 <= file.length; at = file.indexOf(0xff, at)) {
    const mark = view.getUint8(at + 1);
    if (mark === END) return true;
    if (!isAlone(mark) && at + 4 > file.length) return false;
    // One filling byte can follow another.
    at += mark === 0xff ? 1 : isAlone(mark) ? 2 : 2 + view.getUint16(at + 2);
  }
  return false;
}

/** The name of a PNG's last part: "IEND". */
const LAST_PART = 0x49454e44;

function isWholePng(view: DataView) {
  for (let at = 8; at + 12 <= view.byteLength; at += 12 + view.getUint32(at))
    if (view.getUint32(at + 4) === LAST_PART) return true;
  return false;
}

/**
 * Whether the end of a picture is missing, as after a download that broke off: programs still open it, with grey where
 * the rest should be. Phones write films and notes behind the picture, so the last bytes alone tell nothing.
 */
export function isCutOff(file: Uint8Array, type: string) {
  const view = new DataView(file.buffer, file.byteOffset, file.byteLength);
  if (type === 'image/jpeg') return !isWholeJpg(file, view);
  if (type === 'image/png') return !isWholePng(view);
  return type === 'image/webp' && view.getUint32(4, true) + 8 > file.length;
}
