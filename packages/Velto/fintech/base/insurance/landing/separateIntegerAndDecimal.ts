/** A price before and after its point. One that can't be read has neither. */
export const separateIntegerAndDecimal = (
  value?: number | string | null,
): Record<'integer' | 'decimal', string> => {
  const [whole = '', rest = ''] = String(value || '').split('.');
  const integer = parseInt(whole, 10);
  if (Number.isNaN(integer)) return { integer: '', decimal: '' };
  return { integer: String(integer), decimal: rest.replace(/0+$/, '') };
};
