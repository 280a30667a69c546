/**
 * Holds the flow's texts in English and Hindi and looks one up by language and key. The English
 * object sets the keys: SVTextKey comes from it, and the Hindi record must have a text for each or
 * it won't compile. The texts also serve svRoomPlan as lookup keys, so two keys with the same text
 * would resolve to just one of them.
 */
const english = {
  livingRoom: 'Living Room',
  kitchen: 'Kitchen',
  bedroom: 'Bedroom',
  bathroom: 'Bathroom',
  addPhoto: 'Add photo',
  holdInLandScapeMode: 'Hold your phone sideways to take the photo',
  youAreNotHere: 'You’re not at the property',
  potraitNotHereMsg: 'Photos count only when they are taken at the property. Go there and try again.',
  landscapeNotHereMsg: 'Photos count only when they are taken at the property.',
  verifyLater: 'Verify later',
  tryAgain: 'Try again',
} as const;

export type SVTextKey = keyof typeof english;

/** Rooms are one word where they can be numbered. */
const hindi: Readonly<Record<SVTextKey, string>> = {
  livingRoom: 'बैठक',
  kitchen: 'रसोई',
  bedroom: 'शयनकक्ष',
  bathroom: 'स्नानघर',
  addPhoto: 'फ़ोटो जोड़ें',
  holdInLandScapeMode: 'फ़ोटो लेने के लिए फ़ोन को आड़ा पकड़ें',
  youAreNotHere: 'आप प्रॉपर्टी पर नहीं हैं',
  potraitNotHereMsg: 'फ़ोटो तभी मान्य हैं जब वे प्रॉपर्टी पर ली जाएँ। वहाँ जाकर फिर कोशिश करें।',
  landscapeNotHereMsg: 'फ़ोटो तभी मान्य हैं जब वे प्रॉपर्टी पर ली जाएँ।',
  verifyLater: 'बाद में सत्यापित करें',
  tryAgain: 'फिर कोशिश करें',
};

export const svTranslation = { english, hindi } as const;

export type SVLanguage = keyof typeof svTranslation;

export const getTranslation = (lang: SVLanguage, key: SVTextKey): string => svTranslation[lang][key];
