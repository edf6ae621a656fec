/** What each project is about, drawn in a field of 400 by 600; what matters lies between 200 and 400. */
const sky = (name: string, ...colors: string[]) =>
  `<linearGradient id="${name}" x2="0" y2="1">${colors
    .map((color, at) => `<stop offset="${at / (colors.length - 1)}" stop-color="${color}"/>`)
    .join('')}</linearGradient><path fill="url(#${name})" d="M0 0h400v600H0z"/>`;

/**
 * Joins count drawings into one text; later ones cover earlier ones. Callers derive each position
 * from the index instead of chance, so a scene looks the same on every start. The rain's x is at *
 * 67 % 400: 0, 67, 134 and so on, until the seventh drop is back at 2. Calls can be nested, as for
 * the roof: 7 rows of 11 tiles, every second row shifted by half a tile.
 */
const times = (count: number, draw: (at: number) => string) =>
  Array.from({ length: count }, (_, at) => draw(at)).join('');

/** Somebody far away: a head, and a body down to the ground. */
const figure = (x: number, ground: number, color: string, height = 22) =>
  `<g fill="${color}"><circle cx="${x}" cy="${ground - height}" r="${height / 5}"/><path d="M${x - height / 5} ${ground}v-${height * 0.55}a${height / 5} ${height / 5} 0 0 1 ${height * 0.4} 0V${ground}z"/></g>`;

/** A ferry on a river, in the evening. */
const ferry = `${sky('dusk', '#2B1B4D', '#8C3F6B', '#F08A4B', '#F9C66B')}
<circle cx="276" cy="318" r="44" fill="#FFE9B8"/>
<path fill="#3A1F47" d="M0 352q60-18 130-8t150-4 120 8v12H0z"/>
${times(5, at => `<path stroke="#3A1F47" stroke-width="3" fill="none" d="M${34 + at * 17} 350v-${34 + ((at * 7) % 16)}m-12 6q12-14 12-6q0-8 12 6m-19-8q7-6 7 2q0-8 7-2"/>`)}
<path fill="#5A2F5C" d="M0 360h400v240H0z"/>
${times(9, at => `<path fill="#F9C66B" opacity="${0.7 - at * 0.07}" d="M${232 + at * 2} ${372 + at * 18}h${88 - at * 5}v5h-${88 - at * 5}z"/>`)}
<path fill="#1D1230" d="M70 372h220l-18 36H92z"/><path fill="#2F1D47" d="M92 340h74v32H92zM84 332h90v8H84z"/>
<path fill="#FFE9B8" d="M102 348h12v12h-12zM122 348h12v12h-12zM142 348h12v12h-12z"/>
${times(6, at => figure(184 + at * 16, 372, '#1D1230', 20 + ((at * 5) % 7)))}`;

/**
 * x and y are the middle of the lantern's body, and all measures except the stroke widths follow
 * size, so 13 and 25 give the same form. The glow comes first to lie behind the rest. The string
 * starts 1.8 sizes above the middle, which must meet the cord in the scene: the first small
 * lantern hangs at about 232, so its string begins near 208, where the cord passes at about 210.
 * Moving the cord means changing the sine that places them.
 */
const lamp = (x: number, y: number, size: number, color = '#FF9F45') =>
  `<circle cx="${x}" cy="${y}" r="${size * 2.2}" fill="${color}" opacity=".18"/><path stroke="#F5D7A1" d="M${x} ${y - size * 1.8}v${size}"/><ellipse cx="${x}" cy="${y}" rx="${size}" ry="${size * 0.85}" fill="${color}"/><path stroke="#B3472A" opacity=".6" fill="none" d="M${x - size / 2} ${y - size * 0.7}q-${size / 3} ${size * 0.7} 0 ${size * 1.4}M${x + size / 2} ${y - size * 0.7}q${size / 3} ${size * 0.7} 0 ${size * 1.4}"/><path stroke="#F5D7A1" d="M${x} ${y + size * 0.85}v${size * 0.7}"/>`;

/** Nine lanterns above a flooded street. */
const lantern = `${sky('night', '#0D1440', '#1E2A6B', '#3D3B85')}
<circle cx="318" cy="120" r="34" fill="#F4F0DC"/><circle cx="304" cy="112" r="30" fill="#141D52"/>
<path fill="#0A0F30" d="M0 290l40-26 44 22 36-34 52 30 30-22 56 28 44-30 52 26 46-18v150H0z"/>
${times(7, at => `<path fill="#FFCB77" opacity=".8" d="M${26 + at * 54} ${322 + ((at * 13) % 18)}h12v18h-12z"/>`)}
<path fill="#16205C" d="M0 396h400v204H0z"/>
<path stroke="#F5D7A1" stroke-width="1.5" fill="none" d="M0 196q200 96 400 0"/>
${times(8, at => lamp(32 + at * 48, 222 + 40 * Math.sin(((32 + at * 48) / 400) * Math.PI), 13))}
${lamp(206, 348, 25, '#FFD166')}
${times(8, at => `<path fill="#FF9F45" opacity=".35" d="M${22 + at * 48} ${420 + ((at * 31) % 60)}h22v3h-22z"/>`)}
<path fill="#FFD166" opacity=".6" d="M176 416h60v4h-60zM186 432h40v4h-40zM194 448h24v3h-24z"/>`;

/**
 * ground is the height of the foot, and the peak lies 1.1 sizes above it: size 15 on 334 reaches
 * 317.5 and is 30 wide. The grey part covers the right side, as if the light came from the left.
 * Callers draw small heaps high up first and large ones low down last, so that the near ones cover
 * the far ones.
 */
const heap = (x: number, ground: number, size: number) =>
  `<path fill="#FFF" d="M${x - size} ${ground}L${x} ${ground - size * 1.1}L${x + size} ${ground}z"/><path fill="#C9D6DF" d="M${x} ${ground - size * 1.1}L${x + size} ${ground}H${x + size * 0.2}z"/>`;

/** Heaps of salt on a field under a wide sky, and somebody who carries more. */
const salt = `${sky('noon', '#7FB7D1', '#CFE6EC', '#FBEFD9')}
<path fill="#8AA6B0" d="M0 300l70-28 60 18 80-36 90 34 100-20v40H0z"/>
<path fill="#DCE9EC" d="M0 304h400v296H0z"/>
${times(6, at => `<path stroke="#A9C3CB" stroke-width="2" d="M0 ${318 + at * at * 9}h400M${200 + (at - 2.5) * 60} 304L${200 + (at - 2.5) * 260} 600"/>`)}
${times(6, at => heap(28 + at * 70, 334, 15))}${times(4, at => heap(50 + at * 104, 388, 28))}${times(3, at => heap(60 + at * 150, 500, 52))}
${figure(216, 386, '#34495A', 62)}
<path stroke="#34495A" stroke-width="3" d="M164 346q52-14 104 0M168 346l-10 26M168 346l10 26M264 346l-10 26M264 346l10 26"/>
<path fill="#B5824E" d="M154 370h28l-5 12h-18zM250 370h28l-5 12h-18z"/><path fill="#D9B36C" d="M196 326l20-14 20 14z"/>`;

/** A radio on a roof, in the rain. */
const radio = `${sky('rain', '#22343C', '#45666B', '#8CA79B')}
${times(60, at => `<path stroke="#D8E6E2" opacity=".35" d="M${(at * 67) % 400} ${(at * 113) % 600}l-7 26"/>`)}
<path fill="#7A3B2E" d="M0 380h400v220H0z"/>
${times(7, row => times(11, at => `<path fill="none" stroke="#54261E" stroke-width="3" d="M${at * 40 - (row % 2) * 20} ${384 + row * 30}q20 26 40 0"/>`))}
<path stroke="#E9DFC7" stroke-width="4" stroke-linecap="round" d="M274 262l42-74"/><circle cx="317" cy="186" r="5" fill="#E9DFC7"/>
<rect x="98" y="262" width="204" height="122" rx="14" fill="#E0A33E"/><rect x="98" y="262" width="204" height="26" rx="13" fill="#F2C368"/>
<circle cx="156" cy="334" r="36" fill="#5B3A1B"/><circle cx="156" cy="334" r="24" fill="#83562B"/><circle cx="156" cy="334" r="8" fill="#5B3A1B"/>
<rect x="210" y="304" width="74" height="26" rx="4" fill="#FFF4D6"/><path stroke="#C62F2F" stroke-width="3" d="M248 304v26"/>
<circle cx="226" cy="354" r="10" fill="#5B3A1B"/><circle cx="266" cy="354" r="10" fill="#5B3A1B"/>`;

/**
 * Finished texts, put together once on loading, without an outer svg element: whoever uses one
 * must supply it with a view of 400 by 600. The gradients are named dusk, night, noon and rain; a
 * new scene needs a name of its own, because ids count for a whole document and two scenes on one
 * page would otherwise share a sky.
 */
export const scenes = { ferry, lantern, salt, radio };
/**
 * Follows the keys above, so a new scene is accepted as soon as it is added there, and removing
 * one makes the compiler point out each project or banner that still uses it.
 */
export type SceneName = keyof typeof scenes;
