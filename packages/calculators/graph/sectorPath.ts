const MIDDLE = 72;
const OUTER = 71;
const INNER = 45;

/** A part of the ring, clockwise from its top: from and to are parts of the whole. */
export const sectorPath = (from: number, to: number): string => {
  'worklet';
  const size = Math.min(0.9999, to - from);
  if (size <= 0.0001) return 'M0 0';
  const point = (share: number, radius: number): string => {
    const angle = share * 2 * Math.PI;
    const x = MIDDLE + radius * Math.sin(angle);
    const y = MIDDLE - radius * Math.cos(angle);
    return `${x.toFixed(2)} ${y.toFixed(2)}`;
  };
  const long = size > 0.5 ? 1 : 0;
  const end = from + size;
  return (
    `M${point(from, OUTER)}A${OUTER} ${OUTER} 0 ${long} 1 ${point(end, OUTER)}` +
    `L${point(end, INNER)}A${INNER} ${INNER} 0 ${long} 0 ${point(from, INNER)}Z`
  );
};
