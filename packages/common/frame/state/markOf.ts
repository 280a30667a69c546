const mix = (hash: number, code: number, prime: number): number => Math.imul(hash ^ code, prime);

/**
 * Tells one login from another without keeping its token, which can't be found from the mark. It runs at each start, so
 * it does without a library.
 */
export const markOf = (token: string): string => {
  let [high, low] = [0xdeadbeef, 0x41c6ce57];
  for (const letter of token) {
    const code = letter.codePointAt(0) ?? 0;
    high = mix(high, code, 2654435761);
    low = mix(low, code, 1597334677);
  }
  high = mix(high, high >>> 16, 2246822507) ^ mix(low, low >>> 13, 3266489909);
  low = mix(low, low >>> 16, 2246822507) ^ mix(high, high >>> 13, 3266489909);
  return [high, low].map((half) => (half >>> 0).toString(36)).join('-');
};
