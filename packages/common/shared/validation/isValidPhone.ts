/** Three or more digits; an Indian number has exactly ten. */
export const isValidPhone = (phone: string, countryCode = '+91'): boolean =>
  /^\d{3,}$/.test(phone) && (countryCode !== '+91' || phone.length === 10);
