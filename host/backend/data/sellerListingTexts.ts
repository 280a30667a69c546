interface Reason {
  id: number;
  name: string;
}

/** Why a seller takes a listing away, or brings it back. The last comes first; 31 is told in the seller's own words. */
export const STATUS_REASONS: Readonly<Record<string, readonly Reason[]>> = {
  DELETED: [
    { id: 31, name: 'Another reason' },
    { id: 94, name: 'Taken down by the team' },
    { id: 103, name: 'I no longer want to sell or let it' },
    { id: 128, name: 'I sold or let it elsewhere' },
    { id: 127, name: 'I sold or let it through Tavreno' },
  ],
  ACTIVE: [
    { id: 107, name: 'It is still on offer' },
    { id: 108, name: 'The tenant or buyer has changed their mind' },
    { id: 109, name: 'I took it down by mistake' },
  ],
};

export const LANGUAGES = [
  { id: 1, name: 'English' },
  { id: 2, name: 'Hindi' },
  { id: 3, name: 'Telugu' },
  { id: 4, name: 'Marathi' },
  { id: 5, name: 'Kannada' },
  { id: 6, name: 'Tamil' },
];

export const HIGHLIGHTS = [
  'Close to the metro',
  'Corner flat',
  'Vastu compliant',
  'Newly painted',
  'Park view',
  'Gated society',
  'Close to schools',
  'Ample parking',
].map((name, index) => ({ id: index + 1, name }));
