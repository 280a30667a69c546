/** Absent, an empty text, an empty list, set or map, or a record without fields. A number or a flag never is. */
export const isEmpty = (value: unknown): boolean => {
  if (value == null || value === '') return true;
  if (typeof value !== 'object') return false;
  if (Array.isArray(value)) return value.length === 0;
  if (value instanceof Set || value instanceof Map) return value.size === 0;
  if (value instanceof Date || value instanceof Error) return false;
  return Object.keys(value).length === 0;
};
