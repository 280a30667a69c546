/** What the sheet says where our settings don't. */
export const documentStrings = {
  title: 'This payment needs a document',
  why: 'It shows what the money is for. We ask for it once for each payee.',
  accepted: 'One of these will do',
  upload: 'Upload a document',
  formTitle: 'Your document',
  supporting: 'These help us, too',
  kinds: 'JPG, PNG or PDF, up to 2 MB',
  choose: 'Choose a file',
  chooseAnother: 'Choose another file',
  // Names the file, so a screen reader says which one goes: "bill" gives "Remove bill".
  remove: (name: string): string => `Remove ${name}`,
  send: 'Send',
  notSent: 'We couldn’t send your document. Please try again.',
};
