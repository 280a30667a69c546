export const RATING_COLLECTIONS = {
  THANK_YOU: 'Thank You!',
  HEADING: 'It will be helpful for other home seekers.',
  SUBHEADING: 'Hope you had a great experience. Please rate this property 😊',
  FEEDBACK_HEADING: 'Is this property still available for Buy?',
  HEADER_HEADING_PROJECT: 'How did you like this properties?',
  HEADER_SUBHEADING_PROJECT: 'You have contacted this property before',
  HEADER_HEADING_RESALE_OR_RENT: 'Hope you were able to connect with the Owner',
  HEADER_SUBHEADING_RESALE_OR_RENT: 'Please share your valuable feedback to help others',
} as const;

export const PLAY_STORE_RATING = {
  HEADING: 'Love this App? Express it',
  SUBHEADING: 'Share the joy by rate us 5 stars on ',
  DO_IT_LATER: 'Do it later',
} as const;

/** What a helpful review of a society looks like. */
export const SAMPLE =
  "It is a safe society: every visitor needs a security pass and cameras cover all the common areas. The gym, the clubhouse and the children's play area are well maintained. On the downside, the swimming pool stays closed too often, and food delivery is not allowed up to the flat, so you have to collect your order at the gate.";
