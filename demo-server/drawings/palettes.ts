/** The bright and the deep end of a picture's ground. */
export type Palette = readonly [bright: string, deep: string];

/** Three for each category; where a course has several, the first row that fits wins. */
const palettes: [category: number, ...palettes: string[]][] = [
  [1049, '#7c4dff #3a0f8a', '#5b5bf0 #231a78', '#a04df0 #4d0f78'],
  [333221, '#12a5bd #0b3d6e', '#1593d1 #123072', '#10ab9f #0d4a63'],
  [235656, '#ff7a2f #a3260f', '#f2544b #8a1846', '#f79a1c #b23a10'],
  [23967, '#12b3a0 #0b4f66', '#2aa6c9 #12406f', '#1bb57f #0a5560'],
  [333230, '#3d86f0 #15297f', '#4a6cf0 #221a78', '#1b95dd #0e3a74'],
  [333181, '#f0509f #861055', '#f2507a #7a1450', '#cf55e6 #6a1480'],
  [333213, '#f7a01c #a83c12', '#ee6a35 #8c1f45', '#e8850f #9a2d3d'],
  [333220, '#e057c8 #6a1c9a', '#a65cf0 #6b1487', '#f06aa8 #7c1c8c'],
];
const OTHERS = ['#17b07f #0a4f52', '#2fa95c #0b4a3c', '#1ba3a0 #0d4560'];

export function paletteOf(id: number, categories: number[]): Palette {
  const [, ...found] = palettes.find(([category]) => categories.includes(category)) ?? [
    0,
    ...OTHERS,
  ];
  const [bright = '', deep = ''] = found[id % 3]?.split(' ') ?? [];
  return [bright, deep];
}
