type Mark = (position: number) => string;

const markOf = (start: string): Mark | undefined => {
  const [first = ''] = start;
  const dot = start.endsWith('.') ? '.' : '';
  if (/^[A-Za-z]\.?$/.test(start))
    return (position) => String.fromCharCode(first.charCodeAt(0) + position) + dot;
  if (/^\d+\.?$/.test(start)) return (position) => `${Number.parseInt(start, 10) + position}${dot}`;
  if (/^\d+\.\d+$/.test(start)) return (position) => (Number(start) + 0.1 * position).toFixed(1);
  return undefined;
};

/** What stands before a list’s items, from the first on: "A", "a", "1", each also with a dot, or "1.1". */
export const getListIndices = (start = 'A', count = 100, prefix = '', suffix = '.'): string[] => {
  const positions = Array.from({ length: count }, (_item, position) => position);
  if (start === '') return positions.map(() => '');
  const mark = markOf(start);
  return mark ? positions.map((position) => `${prefix}${mark(position)}${suffix}`) : [];
};
