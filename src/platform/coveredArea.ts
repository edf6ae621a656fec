import type { Area } from './pictureCameraRecord';

interface Size {
  width: number;
  height: number;
}

/** How a picture lies behind a view that it covers: in its middle, with what is too much cut off. */
function layBehind(view: Size, picture: Size) {
  const scale = Math.max(view.width / picture.width, view.height / picture.height);
  return { scale, left: (view.width - picture.width * scale) / 2, top: (view.height - picture.height * scale) / 2 };
}

/** The part of the picture that is seen in an area of the view, in whole points of the picture. */
export function pictureArea(seen: Area, view: Size, picture: Size): Area {
  const { scale, left, top } = layBehind(view, picture);
  const x = Math.max(0, Math.round((seen.x - left) / scale));
  const y = Math.max(0, Math.round((seen.y - top) / scale));
  return {
    x,
    y,
    width: Math.min(picture.width - x, Math.round(seen.width / scale)),
    height: Math.min(picture.height - y, Math.round(seen.height / scale)),
  };
}

/** Where a part of the picture is seen in the view. */
export function seenArea(part: Area, view: Size, picture: Size): Area {
  const { scale, left, top } = layBehind(view, picture);
  return {
    x: part.x * scale + left,
    y: part.y * scale + top,
    width: part.width * scale,
    height: part.height * scale,
  };
}
