/** Fields of a listing by their paths. One without a value is left out. */
export type FlatFields = Readonly<Record<string, unknown>>;
