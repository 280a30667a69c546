/** What an owner reads who has no free enquiries left. */
export const BLOCKER_TEXTS = {
  UPGRADE_TO_BUYERS: 'Upgrade to contact buyers',
  POPULAR: 'Popular',
  VALIDITY: 'Validity',
  OWNER_SOLD: '82% owners sold ',
  FASTER: '3x faster',
  AFTER_UPGRADING: ' after upgrading',
  FREE_ENQUIRY_LIMIT: 'You’ve reached your free enquiry limit.',
  INTERESTED_BUYERS: 'Interested buyers won’t wait. Act now!',
  UPGRADE_TO_POTENTIAL_BUYERS: 'Upgrade to contact your potential buyers',
  // For a feature row, which has no label of its own: 60 gives “Validity: 60 days”.
  VALIDITY_DAYS: (days: number): string => `Validity: ${days} days`,
  // Just the days, for the cards: one layout puts the word Validity above them, the other goes
  // without.
  VALID_DAYS: (days: number): string => `${days} days`,
  VISIBILITY: 'Visibility: ',
} as const;
