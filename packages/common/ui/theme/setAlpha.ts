/** "#rrggbb" with an opacity in percent. An alpha that the colour already has is replaced. */
export const setAlpha = (color: string, percent: number): string => {
  // Clamped first, then floored: 10 gives 25.5, so 25, "19" in hex. Full opacity ends at 254,
  // "fe".
  const alpha = Math.floor(Math.min(100, Math.max(0, percent)) * 2.55);
  // Padding keeps two digits for small values: 0 becomes "00".
  return color.slice(0, 7) + alpha.toString(16).padStart(2, '0');
};

/**
 * Takes exactly six digits, with or without "#"; anything else gives null.
 */
export const hexToRgb = (color: string): { r: number; g: number; b: number } | null => {
  const digits = /^#?([0-9a-f]{6})$/i.exec(color)?.[1];
  if (!digits) return null;
  const channel = (from: number) => parseInt(digits.slice(from, from + 2), 16);
  return { r: channel(0), g: channel(2), b: channel(4) };
};

export const isHexCode = (color = ''): boolean => /^#[0-9a-f]{6}$/i.test(color);

export const isRGB = (color = ''): boolean => {
  const channels = /rgba?\((\d{1,3}), ?(\d{1,3}), ?(\d{1,3})/.exec(color)?.slice(1);
  return channels?.every((channel) => Number(channel) <= 255) ?? false;
};
