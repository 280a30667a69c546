const escaped = (text: string): string => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');

/**
 * Puts values in place of their markers, however these are written: "<Offer>" is "<offer>". The map has them in small
 * letters.
 */
export const replaceAll = <Template extends string | undefined>(
  template: Template,
  map: Readonly<Record<string, string | number>>,
): string | Extract<Template, undefined> => {
  if (template === undefined) return template as Extract<Template, undefined>;
  const markers = new RegExp(Object.keys(map).map(escaped).join('|'), 'gi');
  // One pass, so that nothing inside a value is taken for a marker.
  return template.replace(markers, (marker) => String(map[marker.toLowerCase()]));
};
